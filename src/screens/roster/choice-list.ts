// A list from which one row is chosen: the keys keep the selection centred, and a click on the selected row takes it.
import { clamp } from '../../core/math.ts'
import { W } from '../../shell/constants.ts'
import { kept } from '../../shell/kept.ts'
import type { Key } from '../../shell/keys.ts'
import type { Screen } from '../../shell/screen.ts'
import type { UI } from '../../shell/ui.ts'
import type { ListItem, ListOptions, ScrollState } from '../../shell/widgets/lists.ts'

export interface Choices<T> {
  /** Asked again whenever the state may have changed. */
  items(): readonly T[]
  row(item: T): ListItem
  take(item: T): void
}

export class ChoiceList<T> {
  sel = 0
  readonly items: () => readonly T[]

  protected readonly ui: UI
  private readonly choices: Choices<T>
  private readonly rows: () => ListItem[]
  private readonly scroll: ScrollState = {}

  constructor(ui: UI, choices: Choices<T>) {
    this.ui = ui
    this.choices = choices
    this.items = kept(ui, choices.items)
    this.rows = kept(ui, () => this.items().map(choices.row))
  }

  current(): T | undefined {
    const items = this.items()
    this.sel = clamp(this.sel, 0, Math.max(0, items.length - 1))
    return items[this.sel]
  }

  /** Up, down, ok and back, which closes the screen. */
  key(key: Key | undefined, _code?: string): void {
    if (this.ui.listNav(this, key, this.items().length)) this.scroll.sel = undefined
    else if (key === 'ok') this.take()
    else if (key === 'back') this.ui.pop()
  }

  drawList(x: number, y: number, w: number, options: ListOptions): void {
    this.ui.list(x, y, w, this.rows(), this.sel, { ...options, scroll: this.scroll, onClick: (row) => this.click(row) })
  }

  private take(): void {
    const item = this.current()
    if (item !== undefined) this.choices.take(item)
  }

  private click(row: number): void {
    if (row === this.sel) return this.take()
    this.sel = row
    // The row stays under the pointer, for the second click.
    this.scroll.sel = row
    this.ui.sfx('select')
  }
}

export interface ChoiceBox<T> extends Choices<T> {
  name: string
  title: string
  /** What Enter does, for the hints. */
  verb: string
  /** `frame` is the window's height without its rows. */
  size: { y: number; w: number; frame: number; rowH: number; visible: number }
}

/** Such a list alone in a centred window. */
export class ChoiceWindow<T> extends ChoiceList<T> implements Screen {
  readonly asks = true
  readonly name: string
  readonly still = true
  private readonly box: ChoiceBox<T>

  constructor(ui: UI, box: ChoiceBox<T>) {
    super(ui, box)
    this.name = box.name
    this.box = box
  }

  draw(): void {
    const { ui } = this
    const { title, verb, size } = this.box
    const { y, w, frame, rowH, visible } = size
    if (this.current() === undefined) return
    const x = (W - w) / 2
    const h = frame + rowH * Math.min(visible, this.items().length)
    ui.win(x, y, w, h, { title: ui.clip(title, w - 84, 12, true, true) })
    ui.closeBtn(x + w - 30, y - 10, () => ui.pop())
    this.drawList(x + 14, y + 22, w - 28, { rowH, max: visible })
    const hints = [
      ['Enter', verb],
      ['Esc', 'Назад'],
    ] as const
    ui.hints(hints, W / 2 + 6, y + h - 26, { align: 'center' })
  }
}
