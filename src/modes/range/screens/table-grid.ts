// The rows of the edited wave with their numbers.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { rect } from '../../../art/shapes.ts'
import { ENEMIES } from '../../../core/content/foes.ts'
import { fmt } from '../../../core/format.ts'
import { inLang } from '../../../core/language.ts'
import { W } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import type { TextStyle } from '../../../shell/widgets/text.ts'
import { rangePreview } from '../fight.ts'
import { mulText } from '../foe-texts.ts'
import { nameOf, tierOf } from '../foes.ts'
import { rangeOf } from '../record.ts'
import { rangeRows } from '../rows.ts'
import { TUN } from '../tables.ts'
import type { RangePreview, RangeRow } from '../types.ts'
import { numOf } from '../values.ts'
import { RANGE, TIER_COL, TIER_TAG } from './palette.ts'
import { box, foeFace, toughText } from './parts.ts'
import type { RangeTable } from './table.ts'
import { type RangeZone, ROW } from './zones.ts'

const GRID = { x: 0, y: 168, w: W, h: 130 }
/** Head, and where its column ends. */
const HEADS: readonly (readonly [text: string, x: number, align?: TextStyle['align']])[] = [
  ['№', 14, 'center'],
  ['Враг', 46, 'left'],
  ['Ур.', 250],
  ['HP×', 296],
  ['HP', 358],
  ['АТК×', 404],
  ['АТК', 454],
  ['ЗАЩ×', 495],
  ['СКР', 530],
  ['СТК', 570],
  ['Слаб.', 578, 'left'],
]
const NUMBERS = [
  ['hp', 296],
  ['atk', 404],
  ['def', 495],
  ['spd', 530],
] as const

const isCell = ({ id, kind }: RangeZone): boolean => kind === 'add' || /^c\d_/.test(id)

function drawRow(ui: UI, c: Context, row: RangeRow, seen: RangePreview | undefined, i: number, chosen: boolean): void {
  const foe = ENEMIES[row.id]
  const y = ROW.y + ROW.h * i
  const at = y + 4
  const right = (text: string, x: number, style: TextStyle): void => ui.text(text, x, at, { size: 11, align: 'right', ...style })
  const tier = tierOf(foe)
  ui.text(`${i + 1}`, 14, at, { size: 11, bold: true, align: 'center', col: chosen ? RANGE.accent : RANGE.dim })
  foeFace(c, row.id, 26, y + 1, 18)
  ui.text(ui.fitText(nameOf(foe), 12, 152, chosen), 46, at - 1, { bold: chosen, col: RANGE.light })
  ui.text(TIER_TAG[tier], 208, at, { size: 11, bold: true, align: 'center', col: TIER_COL[tier] })
  ui.text(`${row.lvl}`, 250, at - 2, { size: 14, bold: true, align: 'right', col: RANGE.number })
  for (const [key, x] of NUMBERS) {
    const value = numOf(row, key)
    right(key === 'spd' ? `${value}` : mulText(value), x, { col: row[key] === undefined ? RANGE.number : RANGE.changed })
  }
  right(toughText(numOf(row, 'tough')), 570, { col: row.tough === undefined ? RANGE.number : RANGE.changed })
  right(fmt(seen?.hp ?? 0), 358, { col: RANGE.light })
  right(fmt(seen?.atk ?? 0), 454, { col: RANGE.light })
  if (row.weak) rect(c, RANGE.changed, 575, y + 4, 2, 13)
  ;(row.weak ?? foe.weak).forEach((elem, k) => {
    Gfx.elemIcon(c, elem, 583 + 8 * k, y + 10, 3.5)
  })
}

export function rangeGrid(ui: UI, c: Context, screen: RangeTable): void {
  const { game, items, cur } = screen
  const rows = rangeRows(game)
  const preview = rangePreview(game)[rangeOf(game).wave] ?? []
  box(ui, GRID)
  for (const [text, x, align = 'right'] of HEADS) ui.text(text, x, 173, { size: 10, align, col: RANGE.dim })
  rows.forEach((row, i) => {
    const y = ROW.y + ROW.h * i
    const chosen = i === screen.row
    if (chosen) rect(c, 'rgba(255, 122, 216, 0.1)', 0, y, W, 21)
    else if (i % 2) rect(c, 'rgba(255, 255, 255, 0.025)', 0, y, W, 21)
    drawRow(ui, c, row, preview[i], i, chosen)
  })
  if (rows.length < TUN.maxRows) {
    ui.text(inLang('+ добавить врага'), 46, ROW.y + ROW.h * rows.length + 4, { size: 11, col: RANGE.dim })
  }
  for (const zone of items) {
    if (!isCell(zone)) continue
    const { x, y, w, h } = zone
    if (zone.id === cur.id) ui.frameLine(x, y, w, h, RANGE.accent)
    ui.hit(x, y, w, h, () => screen.click(zone))
    if ('key' in zone) ui.wheelZone(x, y, w, h, (step) => screen.turn(zone, step))
  }
}
