// The text entry dialog: a field, a grid of characters, and a row of buttons under it.
import type { Context } from '../../art/canvas.ts'
import { rect } from '../../art/shapes.ts'
import { clipboardText } from '../clipboard.ts'
import { C, W } from '../constants.ts'
import { isDirection, isRepeat, type Key, physicalCode } from '../keys.ts'
import type { Screen } from '../screen.ts'
import { shadeStage } from '../stage.ts'
import { typedText } from '../typed-text.ts'
import type { UI } from '../ui.ts'
import type { EntryPage, TextEntryOptions } from './options.ts'
import type { EntryResult } from './result.ts'
import { showSoftKeyboard } from './soft-keyboard.ts'

interface BottomButton {
  label: string
  /** From the grid's left edge. */
  x: number
  w: number
  /** The label is a sample of letters, the same in every language. */
  sample?: boolean
  press(): void
}

const TOP = 70
const WIDTH = 380
const GRID = { x: 22, y: TOP + 84, w: 336, pitch: 24 }
const FIELD = { x: 20, y: TOP + 34, w: 340, h: 24, fill: '#04061a', edge: '#3a4070' }
/** Longer values don't get a box for each character. */
const MOST_BOXES = 16
const NOTE = { y: TOP + 64, ok: '#8fe08a', bad: '#ff9a8a' }
const ON_LIT_BUTTON = '#2e1d06'

export class TextEntry implements Screen {
  readonly name = 'text-entry'
  readonly still = true
  value: string
  /** The cells of the grid, then the bottom buttons. */
  sel: number
  note: EntryResult | undefined
  page = 0

  private readonly ui: UI
  private readonly options: TextEntryOptions
  private readonly pages: readonly EntryPage[]
  private readonly size: number
  private readonly rows: number
  private hideKeyboard: (() => void) | undefined

  constructor(ui: UI, options: TextEntryOptions) {
    this.ui = ui
    this.options = options
    this.pages = options.pages ?? [{ label: '', grid: options.grid ?? [] }]
    this.size = this.pages[0].grid.length
    this.rows = Math.ceil(this.size / options.cols)
    this.value = this.cut(options.value ?? '')
    this.sel = this.submitAt()
  }

  private cut(text: string): string {
    return [...text].slice(0, this.options.max).join('')
  }

  private submitAt(): number {
    return this.size + this.buttons().length - 1
  }

  private buttons(): BottomButton[] {
    const erase = { label: '←', press: () => this.erase() }
    const clear = { label: 'Очистить', press: () => this.change('') }
    const submit = { label: this.options.okLabel, press: () => this.submit() }
    if (this.pages.length > 1) {
      const next = (this.page + 1) % this.pages.length
      const turn = (): void => {
        this.page = next
        this.ui.sfx('select')
      }
      return [
        { ...erase, x: 0, w: 40 },
        { label: 'Пробел', press: () => this.type(' '), x: 44, w: 74 },
        { label: this.pages[next].label, sample: true, press: turn, x: 122, w: 44 },
        { ...clear, x: 170, w: 76 },
        { ...submit, x: 250, w: 86 },
      ]
    }
    if (this.options.paste) {
      return [
        { ...erase, x: 0, w: 40 },
        { ...clear, x: 44, w: 84 },
        { label: 'Вставить', press: () => this.pasteClipboard(), x: 132, w: 84 },
        { ...submit, x: 220, w: 116 },
      ]
    }
    return [
      { ...erase, x: 0, w: 60 },
      { ...clear, x: 67, w: 110 },
      { ...submit, x: 184, w: 150 },
    ]
  }

  // Editing

  private change(value: string): void {
    this.value = value
    this.note = undefined
    this.ui.sfx('select')
  }

  private refuse(text?: string): void {
    if (text !== undefined) this.note = { ok: false, text }
    this.ui.sfx('deny')
  }

  private type(character: string): void {
    if ([...this.value].length >= this.options.max) this.refuse()
    else this.change(this.value + character)
  }

  private erase(): void {
    if (this.value) this.change([...this.value].slice(0, -1).join(''))
    else this.refuse()
  }

  takeText(text: string): void {
    const { paste, pasteMiss = '' } = this.options
    if (!paste) return
    this.hideKeyboard?.()
    const value = this.cut(paste(text))
    if (!value) return this.refuse(pasteMiss)
    this.change(value)
    this.sel = this.submitAt()
  }

  private pasteClipboard(): void {
    clipboardText().then(
      (text) => this.whileOpen(() => this.takeText(text)),
      () => this.whileOpen(() => this.refuse('Браузер не дал доступ к буферу. Нажмите Ctrl+V.')),
    )
  }

  /** For what arrives on its own time, when the dialog may be gone. */
  private whileOpen(action: () => void): void {
    if (this.ui.top() === this) this.ui.handle(action)
  }

  private submit(): void {
    const { submit, okSfx = 'chest', closeOnOk } = this.options
    const result = submit(this.value)
    this.note = result
    if (result.wait) return
    this.ui.sfx(result.ok ? okSfx : 'deny')
    if (!result.ok) return
    this.value = ''
    if (closeOnOk) this.ui.drop(this)
  }

  private press(i: number): void {
    this.sel = i
    if (i < this.size) this.type(this.pages[this.page].grid[i])
    else this.buttons()[i - this.size].press()
  }

  // A phone's own keyboard

  /** What the dialog's keys would have made of this text. */
  private typeable(text: string): string {
    const typed = [...text].map((key) => {
      const code = physicalCode({ key })
      return this.options.read(code, new KeyboardEvent('keydown', { key, code })) ?? ''
    })
    return this.cut(typed.join(''))
  }

  private showKeyboard(): void {
    this.sel = this.submitAt()
    this.hideKeyboard = showSoftKeyboard(this.ui.root, {
      value: this.value,
      edit: (text) => {
        this.whileOpen(() => this.change(this.typeable(text)))
        return this.value
      },
      enter: () => this.whileOpen(() => this.submit()),
    })
  }

  onClose(): void {
    this.hideKeyboard?.()
  }

  // Keys

  key(key: Key | undefined, code: string, event?: Event): void {
    const press = event instanceof KeyboardEvent ? event : undefined
    const character = this.options.read(code, press)
    if (character !== undefined) {
      if (!character || isRepeat(event)) return
      this.type(character)
      this.sel = this.submitAt()
    } else if (code === 'Backspace') this.erase()
    else if (key === 'back') this.ui.pop()
    else if (key === 'ok') this.press(this.sel)
    else if (isDirection(key)) {
      const to = this.sel < this.size ? this.stepInGrid(key) : this.stepInButtons(key)
      if (to !== this.sel) this.ui.sfx('select')
      this.sel = to
    }
  }

  private stepInGrid(key: Key): number {
    const { sel, size } = this
    const { cols } = this.options
    const column = sel % cols
    if (key === 'left') return column ? sel - 1 : sel
    if (key === 'right') return column < cols - 1 && sel < size - 1 ? sel + 1 : sel
    if (key === 'up') return sel >= cols ? sel - cols : sel
    return sel + cols < size ? sel + cols : size + Math.floor((column / cols) * this.buttons().length)
  }

  private stepInButtons(key: Key): number {
    const { sel, size } = this
    const { cols } = this.options
    if (key === 'left') return Math.max(size, sel - 1)
    if (key === 'right') return Math.min(this.submitAt(), sel + 1)
    if (key === 'down' || !size) return sel
    const column = Math.floor(((sel - size + 0.5) / this.buttons().length) * cols)
    return Math.min(size - 1, (this.rows - 1) * cols + column)
  }

  // Drawing

  draw(c: Context): void {
    const { ui } = this
    const { title, side, max, hints = [] } = this.options
    const [x, h] = [side ? 18 : 130, 134 + GRID.pitch * this.rows]
    shadeStage(ui, c, 0.6, '2, 3, 14')
    ui.win(x, TOP, WIDTH, h, { title, alpha: 1 })
    ui.closeBtn(x + WIDTH - 30, TOP + 7, () => ui.pop())
    if (max <= MOST_BOXES) this.drawBoxes(c, x + FIELD.x)
    else this.drawLine(c, x + FIELD.x)
    ui.hit(x + FIELD.x, FIELD.y, FIELD.w, FIELD.h, () => ui.touchTap && this.showKeyboard())
    this.drawNote(x + WIDTH / 2)
    this.drawGrid(x + GRID.x)
    this.drawButtons(x + GRID.x)
    side?.(c, x + WIDTH + 8, TOP, W - 2 * x - WIDTH - 8, h)
    // The hints of the screen below stand on the same line.
    rect(c, C.night, ui.left, 458, ui.vw, 22)
    ui.hints(hints, 14, 462)
  }

  private drawBoxes(c: Context, left: number): void {
    const { max } = this.options
    const characters = [...this.value]
    const w = Math.floor(FIELD.w / max)
    for (let i = 0; i < max; i++) {
      const x = left + Math.floor((FIELD.w - w * max) / 2) + i * w
      rect(c, FIELD.fill, x + 1, FIELD.y, w - 2, FIELD.h)
      this.ui.frameLine(x + 1, FIELD.y, w - 2, FIELD.h, i === characters.length ? C.brassHi : FIELD.edge)
      typedText(this.ui, characters[i] ?? '', x + w / 2, FIELD.y + 6, w, { size: 13, bold: true, align: 'center', col: C.gold })
    }
  }

  private drawLine(c: Context, x: number): void {
    const { ui, value } = this
    rect(c, FIELD.fill, x, FIELD.y, FIELD.w, FIELD.h)
    ui.frameLine(x, FIELD.y, FIELD.w, FIELD.h, C.brassHi)
    typedText(ui, `${value}_`, x + 7, FIELD.y + 6, FIELD.w - 50, { size: 13, bold: true, col: C.gold, keepEnd: true })
    ui.text(`${[...value].length}/${this.options.max}`, x + FIELD.w - 6, FIELD.y + 7, { size: 10, align: 'right', col: C.sub })
  }

  private drawNote(middle: number): void {
    const { ui, note } = this
    const text = note?.text ?? this.options.hint ?? ''
    const [bold, room] = [!!note, WIDTH - 20]
    const size = [11, 10].find((px) => ui.measure(text, px, bold) <= room) ?? 9
    const col = note ? (note.ok ? NOTE.ok : NOTE.bad) : C.sub
    ui.text(ui.clip(text, room, size, bold), middle, NOTE.y, { size, bold, align: 'center', col })
  }

  /** A button whose label is not translated. */
  private drawKey(i: number, label: string, x: number, y: number, w: number, h: number): void {
    const active = i === this.sel
    this.ui.button(x, y, w, h, '', () => this.press(i), { active })
    const col = active ? ON_LIT_BUTTON : C.cream
    typedText(this.ui, label, x + w / 2, y + h / 2 - 6, w, { bold: true, align: 'center', col, shadow: !active })
  }

  private drawGrid(left: number): void {
    const { cols } = this.options
    const w = Math.floor(GRID.w / cols)
    this.pages[this.page].grid.forEach((character, i) => {
      this.drawKey(i, character, left + (i % cols) * w, GRID.y + Math.floor(i / cols) * GRID.pitch, w - 2, GRID.pitch - 2)
    })
  }

  private drawButtons(left: number): void {
    const y = GRID.y + this.rows * GRID.pitch + 6
    const size = this.pages.length > 1 ? 11 : 12
    this.buttons().forEach(({ label, x, w, sample }, n, { length }) => {
      const i = this.size + n
      if (sample) this.drawKey(i, label, left + x, y, w, 28)
      else
        this.ui.button(left + x, y, w, 28, label, () => this.press(i), { size, bold: n === length - 1, active: i === this.sel })
    })
  }
}
