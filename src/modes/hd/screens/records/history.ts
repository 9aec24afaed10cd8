// The last games of the arena, each with its result.
import type { Context } from '../../../../art/canvas.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { rect } from '../../../../art/shapes.ts'
import { CHARS } from '../../../../core/content/heroes.ts'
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
import { drawExpress, drawPlatform } from '../kit/platform.ts'
import { openHdResult } from '../result/result.ts'

const LIST = { x: 16, y: 70, w: W - 32, h: 374, most: 30 }
const HEADS = [
  ['Дата', 24],
  ['Сложность', 100],
  ['Герой', 212],
  ['Волна', 346],
  ['Итог', 392],
  ['Rudazara', 458],
  ['Звёзды', 540],
] as const
const FACE_X = 182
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

  private drawRow(c: Context, entry: HdHistoryEntry, i: number, step: number): void {
    const { ui } = this
    const { x, w } = LIST
    const row = Math.round(LIST.y + step * i)
    const h = Math.round(LIST.y + step * (i + 1)) - row
    const y = row + Math.round(h / 2) - 6
    const { date, diff, hero, crew, wave, win, base, stars, sum } = entry
    if (i === this.sel) markRow(c, x, row, w, h)
    else if (i % 2 === 0) rect(c, 'rgba(255, 255, 255, 0.035)', x, row, w, h)
    ui.portraitCard(c, lookOf(hero, ui.game), FACE_X, row + 1, h - 2, {
      soon: true,
      elem: CHARS[hero]?.elem,
      border: win ? C.brass : '#6a3040',
    })
    const name = inLang(heroName(hero, ui.game)) + (crew ? t(' · экипаж', ' · crew') : '')
    const texts = [
      dateOf(date),
      diffName(diff),
      ui.clip(name, 128, 11),
      String(wave),
      win ? 'удержан' : sum.left ? 'оставлен' : 'пал',
      fmt(base),
    ]
    texts.forEach((text, column) => {
      const col = column === 4 ? (win ? C.ok : C.bad) : win ? C.cream : LOST
      ui.text(text, HEADS[column][1], y, { size: 11, col })
    })
    hdStars(c, HEADS[6][1] + 6, y + 6, stars, 5)
    ui.hit(x, row, w, h, () => {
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
    if (!entries.length) {
      drawPlatform(c, LIST.x, LIST.y, LIST.w, LIST.h - 6, 120, () => drawExpress(c, 540, 406))
      ui.frameLine(LIST.x, LIST.y, LIST.w, LIST.h - 6, C.brass)
      ui.text('Партий ещё не было', W / 2, 150, { size: 20, bold: true, serif: true, align: 'center', col: C.cream })
    }
    const step = Math.min(LIST.most, LIST.h / entries.length)
    entries.forEach((entry, i) => {
      this.drawRow(c, entry, i, step)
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
