// All about one unit: what its stars bring, what it does in a fight, and what it likes to wear.

import type { Context } from '../../../../art/canvas.ts'
import { inTurn } from '../../../../art/first-sight.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { rect } from '../../../../art/shapes.ts'
import { inLang, t } from '../../../../core/language.ts'
import { clamp } from '../../../../core/math.ts'
import { C, HGT, W } from '../../../../shell/constants.ts'
import { kept } from '../../../../shell/kept.ts'
import { KeptPiece } from '../../../../shell/kept-piece.ts'
import type { OpenScreen } from '../../../../shell/screen.ts'
import { shadeStage } from '../../../../shell/stage.ts'
import type { UI } from '../../../../shell/ui.ts'
import { linesOf } from '../../../../shell/widgets/paragraph.ts'
import { yurmItemName, yurmRec } from '../../items/inventory.ts'
import { KIT_TEXT, KITS } from '../../kits/table.ts'
import { yurmRun } from '../../run/record.ts'
import { costOf } from '../../run/units.ts'
import { bondName, bondOf } from '../../tables/bonds.ts'
import { COST_COL, HEAL_POW, POS, ROLE, SHIELD_POW, STARS, UNITS } from '../../tables/units.ts'
import type { YurmUnit } from '../../types.ts'
import { unitName } from '../board/names.ts'
import { trackButton } from '../goals/tracking.ts'
import { yurmItemIcon } from '../kit/items.ts'
import { K } from '../kit/palette.ts'
import { yurmCostChip, yurmStars } from '../kit/widgets.ts'
import { yurmSpecialCardButton, yurmSpecialLines } from '../special/marks.ts'

export type CardUnit = Pick<YurmUnit, 'id' | 'star'> & Partial<YurmUnit>

const BOX = { x: 40, y: 30, w: 560, h: 420 }
/** The window with its title and its corners. */
const PIECE = { x: BOX.x - 6, y: BOX.y - 14, w: BOX.w + 12, h: BOX.h + 20 }
const BUST = { x: BOX.x + 12, y: BOX.y + 20, s: 132 }
const TEXT = { x: BOX.x + 162, w: BOX.w - 180, step: 14, rows: 17 }
const TABLE = { y: BOX.y + 20, step: 13, first: 96, column: 64 }
const GEAR = { y: BOX.y + 356, step: 150, worn: 28 }

const percent = (share: number): string => `+${Math.round(100 * share)}%`

/** The table's rows: a name, then a value for each star. */
function starRows(unit: CardUnit): readonly (readonly [name: string, values: readonly string[]])[] {
  const { hpHero, role } = UNITS[unit.id]
  const cost = costOf(unit)
  const { hp, hpH, pow, powH, spd } = STARS[cost]
  const rows: [string, string[]][] = [
    ['НР', (hpHero ? hpH : hp).map(percent)],
    [t('Сила', 'Power'), (hpHero ? powH : pow).map(String)],
    ['Скорость', spd.map(percent)],
  ]
  if (role === 'l') rows.push(['Исцеление', HEAL_POW[cost].map(String)])
  if (role === 's') rows.push(['Щит', SHIELD_POW[cost].map(String)])
  return rows
}

/** Gives where the table ends. */
function drawTable(ui: UI, unit: CardUnit): number {
  const rows = starRows(unit)
  const right = (star: number): number => TEXT.x + TABLE.first + TABLE.column * star
  const cell = (text: string, star: number, y: number, head = false): void => {
    const own = star === unit.star
    ui.text(text, right(star), y, { size: 11, bold: own, align: 'right', col: own ? K.gold : head ? C.sub : C.cream })
  }
  ui.text('Звёзды', TEXT.x, TABLE.y, { size: 11, col: C.sub })
  rows[0][1].forEach((_, i) => {
    cell(`${i + 1}★`, i + 1, TABLE.y, true)
  })
  rows.forEach(([name, values], row) => {
    const y = TABLE.y + TABLE.step * (row + 1)
    ui.text(name, TEXT.x, y, { size: 11 })
    values.forEach((value, i) => {
      cell(value, i + 1, y)
    })
  })
  return TABLE.y + TABLE.step * (rows.length + 1)
}

function drawWho(ui: UI, c: Context, unit: CardUnit): void {
  const { kitOn, pos, role, bonds } = UNITS[unit.id]
  const { x, s } = BUST
  rect(c, '#04081c', x, BUST.y, s, s)
  const look = lookOf(kitOn, ui.game)
  inTurn(look, 'bust', () => Gfx.drawBust(c, look, x + 2, BUST.y + 2, 2), true)
  ui.frameLine(x, BUST.y, s, s, '#3a4470')
  let y = BUST.y + s + 6
  yurmCostChip(ui, x, y, costOf(unit))
  yurmStars(ui, x + 20, y + 7, unit.star, 5)
  y += 18
  ui.text(`${inLang(POS[pos])} · ${inLang(ROLE[role])}`, x, y, { size: 10, col: C.sub, within: s })
  y += 18
  for (const key of bonds) {
    const bond = bondOf(key)
    Gfx.yurmBondIcon(c, key, x, y, 14, bond?.col)
    ui.text(bondName(key), x + 20, y + 1, { size: 11, bold: !!bond, col: bond?.col ?? C.dim, within: s - 20 })
    y += 18
  }
  const run = ui.game && yurmRun(ui.game)
  if (!run) return
  yurmSpecialCardButton(ui, run, unit, x, y + 2)
  trackButton(ui, run, unit.id, x, y + 26)
}

function drawGear(ui: UI, c: Context, { id, items = [] }: CardUnit): void {
  const { y, step, worn } = GEAR
  const left = BOX.x + 12
  const liked = yurmRec(id).slice(0, 6)
  const two = liked.length > 3
  const s = two ? 16 : 22
  const title = { size: 10, bold: true, col: K.gold }
  const wornX = BOX.x + BOX.w - 12 - worn * Math.max(2, items.length)
  const columns = items.length ? (wornX - left - 8) / 3 : step
  ui.text('Рекомендованное снаряжение', left, y, title)
  liked.forEach((item, i) => {
    const x = left + Math.min(step, columns) * (i % 3)
    const top = y + 15 + 19 * Math.floor(i / 3)
    yurmItemIcon(ui, c, { id: item, sp: false }, x + 1, top, s)
    const room = Math.min(120, columns - s - 10)
    const name = linesOf(ui, yurmItemName({ id: item, sp: false }), room, two ? 1 : 2, { size: 10 })
    name.forEach((line, n) => {
      ui.text(line, x + s + 6, top + (s - 11 * name.length) / 2 - 1 + 11 * n, { size: 10 })
    })
  })
  if (!items.length) return
  ui.text('Надето', wornX, y, title)
  items.forEach((item, i) => {
    yurmItemIcon(ui, c, item, wornX + worn * i, y + 15, 22)
  })
}

/** Of a unit of the run, or of one that could be bought. */
export function openYurmCard(ui: UI, unit: CardUnit | null | undefined): OpenScreen | undefined {
  if (!unit || !UNITS[unit.id]) return undefined
  const { id } = unit
  const lines = kept(ui, () =>
    [...(KIT_TEXT[id] ?? []), ...yurmSpecialLines(unit)].flatMap((text) => ['', ...ui.wrap(text, TEXT.w - 14)]).slice(1),
  )
  const view = { top: 0 }
  const scroll = (by: number): void => {
    view.top = clamp(Math.round(view.top) + by, 0, Math.max(0, lines().length - TEXT.rows))
  }
  const paint = (c: Context): void => {
    const { x, y, w, h } = BOX
    ui.hit(x, y, w, h, () => {})
    ui.win(x, y, w, h, { title: unitName(ui.game!, id), border: COST_COL[costOf(unit)], alpha: 1 })
    drawWho(ui, c, unit)
    const from = drawTable(ui, unit) + 4
    ui.text('Совершенствование', TEXT.x, from, { size: 11, bold: true, col: K.gold })
    scroll(0)
    const all = lines()
    const { top } = view
    const last = Math.min(all.length, top + TEXT.rows)
    all.slice(top, last).forEach((line, i) => {
      ui.text(line, TEXT.x, from + 17 + TEXT.step * i, { col: KITS[id] ? C.cream : C.dim })
    })
    if (all.length > TEXT.rows) {
      ui.text(`${top + 1}-${last} / ${all.length}`, TEXT.x + TEXT.w, from, { size: 10, align: 'right', col: C.sub })
      ui.scrollBar(TEXT.x + TEXT.w - 8, from + 16, TEXT.step * TEXT.rows, view, all.length, TEXT.rows)
    }
    ui.wheelZone(TEXT.x, from, TEXT.w, TEXT.step * TEXT.rows, (dir) => scroll(2 * dir))
    drawGear(ui, c, unit)
    ui.hints(
      [
        ['↑↓', 'Листать'],
        ['Esc', 'Закрыть'],
      ],
      W / 2,
      y + h - 18,
      { align: 'center' },
    )
  }
  const piece = new KeptPiece()
  return ui.push({
    name: 'unit card',
    yurm: true as const,
    still: true,
    draw: (c) => {
      shadeStage(ui, c, 0.6)
      // A click beside the window closes it.
      ui.hit(0, 0, W, HGT, () => ui.pop())
      piece.draw(ui, c, PIECE, [ui.revision, view.top], paint)
    },
    key: (key, code) => {
      if (key === 'up' || key === 'down') scroll(key === 'up' ? -2 : 2)
      else if (key === 'ok' || key === 'back' || code === 'KeyC') ui.pop()
    },
  })
}
