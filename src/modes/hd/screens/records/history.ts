// The last games of the arena, each with its result.
import type { Context } from '../../../../art/canvas.ts'
import { rect } from '../../../../art/shapes.ts'
import { fmt } from '../../../../core/format.ts'
import { inLang, t } from '../../../../core/language.ts'
import { C, W } from '../../../../shell/constants.ts'
import { keptPage } from '../../../../shell/kept-page.ts'
import type { Key } from '../../../../shell/keys.ts'
import type { OpenScreen, Screen } from '../../../../shell/screen.ts'
import type { UI } from '../../../../shell/ui.ts'
import { hd } from '../../run/record.ts'
import type { HdHistoryEntry } from '../../run/types.ts'
import { META } from '../../tables/progress.ts'
import { hdStars } from '../kit/crt.ts'
import { dateOf } from '../kit/formats.ts'
import { diffName, heroName } from '../kit/names.ts'
import { darkPage, markRow } from '../kit/pages.ts'
import { openHdResult } from '../result/result.ts'

const LIST = { x: 16, y: 72, w: W - 32, step: 18.5 }
const HEADS = [
  ['Дата', 24],
  ['Сложность', 100],
  ['Герой', 184],
  ['Волна', 346],
  ['Итог', 392],
  ['Rudazara', 458],
  ['Звёзды', 540],
] as const
const LOST = '#d8a8a8'

class HdHistory implements Screen {
  readonly name = 'arena history'
  readonly full = true
  readonly hd = true
  readonly hist = true
  sel = 0
  private readonly ui: UI
  readonly draw: Screen['draw']

  constructor(ui: UI) {
    this.ui = ui
    this.draw = keptPage(ui, (c) => this.paint(c))
  }

  private entries(): readonly HdHistoryEntry[] {
    return hd(this.ui.game!).hist
  }

  private open(): void {
    const sum = this.entries()[this.sel]?.sum
    if (sum) openHdResult(this.ui, sum, true)
    else this.ui.sfx('deny')
  }

  key(key: Key | undefined): void {
    const { ui } = this
    if (ui.listNav(this, key, this.entries().length)) return
    if (key === 'ok') this.open()
    else if (key === 'back') ui.pop()
  }

  private drawRow(c: Context, entry: HdHistoryEntry, i: number): void {
    const { ui } = this
    const { x, w, step } = LIST
    const y = Math.round(LIST.y + step * i)
    const { date, diff, hero, crew, wave, win, base, stars } = entry
    if (i === this.sel) markRow(c, x, y - 3, w, 18)
    const name = inLang(heroName(hero, ui.game)) + (crew ? inLang(' · экипаж') : '')
    const texts = [dateOf(date), diffName(diff), name, String(wave), win ? 'удержан' : 'пал', fmt(base)]
    texts.forEach((text, column) => {
      const col = column === 4 ? (win ? C.ok : C.bad) : win ? C.cream : LOST
      ui.text(text, HEADS[column][1], y, { size: 11, col, within: 150 })
    })
    hdStars(c, HEADS[6][1] + 6, y + 6, stars, 5)
    ui.hit(x, y - 3, w, 18, () => {
      if (i === this.sel) return this.open()
      this.sel = i
      ui.sfx('select')
    })
  }

  private paint(c: Context): void {
    const { ui } = this
    const note = t(`Последние ${META.hist} партий · Enter открывает итог`, `Last ${META.hist} games · Enter opens the result`)
    darkPage(ui, c, 'История партий', note)
    for (const [label, x] of HEADS) ui.text(label, x, 46, { size: 10, col: C.dim })
    rect(c, 'rgba(154, 166, 208, 0.25)', LIST.x, 62, LIST.w, 1)
    const entries = this.entries()
    if (!entries.length) ui.text('Партий ещё не было', W / 2, 230, { size: 13, align: 'center', col: C.sub })
    entries.forEach((entry, i) => {
      this.drawRow(c, entry, i)
    })
    const hints = [
      ['↑↓', t('Партия', 'Game')],
      ['Enter', 'Итог'],
      ['Esc', 'Назад'],
    ] as const
    ui.hints(hints, W / 2, 458, { align: 'center' })
  }
}

export function openHdHistory(ui: UI): OpenScreen<HdHistory> {
  return ui.push(new HdHistory(ui))
}
