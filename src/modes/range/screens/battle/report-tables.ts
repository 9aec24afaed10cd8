// The two tables of the report: who did how much damage of which kind, and what the foes did.
import type { Context } from '../../../../art/canvas.ts'
import { dark } from '../../../../art/colours.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { rect } from '../../../../art/shapes.ts'
import { ENEMIES } from '../../../../core/content/foes.ts'
import { CHARS } from '../../../../core/content/heroes.ts'
import { ELEMENTS } from '../../../../core/elements.ts'
import { fmt } from '../../../../core/format.ts'
import { inLang, t } from '../../../../core/language.ts'
import { C, W } from '../../../../shell/constants.ts'
import type { UI } from '../../../../shell/ui.ts'
import type { TextStyle } from '../../../../shell/widgets/text.ts'
import { isFoe, nameOf } from '../../foes.ts'
import { DMG_KINDS } from '../../tables.ts'
import type { RangeFoeStat, RangeHeroStat, RangeReport } from '../../types.ts'
import { RANGE } from '../palette.ts'
import { foeFace } from '../parts.ts'

type Head = readonly [text: string, x: number, align?: TextStyle['align']]

const LEFT = 12
const HEROES = { y: 108, step: 24, most: 5 }
const BAR = { x: 234, w: 150 }
const HERO_HEADS: readonly Head[] = [
  ['Герой', 38, 'left'],
  ['Урон', 196],
  ['%', 226],
  ['Виды урона', BAR.x, 'left'],
  ['Макс.', 430],
  ['Крит', 462],
  ['Ход', 488],
  ['Абс.', 514],
  ['Лечение', 560],
  ['Получил', 606],
  ['Пал', 630],
]
const FOE = { step: 21 }
const FOE_HEADS: readonly Head[] = [
  ['Враг', 38, 'left'],
  ['Получил', 246],
  ['Пробит', 290],
  ['Пал', 318],
  ['Ходов', 356],
  ['Навыки по порядку', 366, 'left'],
]

const percent = (part: number, whole: number): number => (whole ? Math.round((100 * part) / whole) : 0)

function drawHeads(ui: UI, heads: readonly Head[], y: number): void {
  for (const [text, x, align = 'right'] of heads) ui.text(text, x, y, { size: 9, align, col: RANGE.dim })
}

function stripe(c: Context, i: number, y: number, h: number): void {
  rect(c, i % 2 ? 'rgba(0, 0, 0, 0.25)' : 'rgba(255, 255, 255, 0.045)', 0, y, W, h)
}

/** A bar of the kinds of damage; the strongest hero's is full. */
function drawKinds(c: Context, { kinds }: RangeHeroStat, most: number, y: number): void {
  let { x } = BAR
  rect(c, '#05020a', BAR.x - 1, y - 1, BAR.w + 2, 12)
  for (const { key, col } of DMG_KINDS) {
    const dealt = kinds.get(key)
    if (!dealt) continue
    const w = Math.max(1, Math.round((BAR.w * dealt) / most))
    rect(c, col, x, y, Math.min(w, BAR.x + BAR.w - x), 10)
    x += w
  }
}

function drawHero(ui: UI, c: Context, hero: RangeHeroStat, y: number, total: number, most: number): void {
  const { id, name, dmg, max, crits, hits, turns, ults, heal, taken, down } = hero
  if (Object.hasOwn(CHARS, id)) {
    rect(c, dark(ELEMENTS[CHARS[id].elem].col, 0.6), LEFT, y + 1, 21, 21)
    Gfx.drawPortraitSoon(c, lookOf(id, ui.game), LEFT, y + 1, 21)
  }
  ui.text(name, 38, y + 5, { size: 11, bold: true, col: RANGE.light, within: 100, stop: true })
  const numbers: readonly (readonly [text: string, x: number, col?: string])[] = [
    [fmt(dmg), 196, RANGE.number],
    [`${percent(dmg, total)}`, 226],
    [fmt(max), 430],
    [`${percent(crits, hits)}%`, 462],
    [`${turns}`, 488],
    [`${ults}`, 514],
    [fmt(heal), 560],
    [fmt(taken), 606],
    [`${down}`, 630, down ? C.bad : undefined],
  ]
  for (const [text, x, col = RANGE.light] of numbers) {
    ui.text(text, x, y + 6, { size: 10, bold: col === RANGE.number, align: 'right', col })
  }
  drawKinds(c, hero, most, y + 6)
}

function drawLegend(ui: UI, c: Context, heroes: readonly RangeHeroStat[], total: number, y: number): void {
  let x = LEFT
  for (const { key, label, col } of DMG_KINDS) {
    const dealt = heroes.reduce((sum, { kinds }) => sum + (kinds.get(key) ?? 0), 0)
    if (!dealt) continue
    const text = `${inLang(label)} ${percent(dealt, total)}%`
    rect(c, col, x, y + 2, 8, 8)
    ui.text(text, x + 11, y, { size: 10, col: RANGE.light })
    x += 11 + ui.measure(text, 10) + 9
  }
}

function drawFoe(ui: UI, c: Context, { id, name, taken, breaks, kills, acts }: RangeFoeStat, y: number): void {
  if (isFoe(id)) foeFace(c, id, LEFT, y + 1, 18)
  ui.text(isFoe(id) ? nameOf(ENEMIES[id]) : name, 38, y + 3, { size: 11, col: RANGE.light, within: 156, stop: true })
  const numbers = [
    [fmt(taken), 246],
    [`${breaks}`, 290],
    [`${kills}`, 318],
    [`${acts.length}`, 356],
  ] as const
  for (const [text, x] of numbers) ui.text(text, x, y + 4, { size: 10, align: 'right', col: RANGE.light })
  const used = acts.length ? acts.map(inLang).join(', ') : 'не ходил'
  ui.text(used, 366, y + 4, { size: 10, col: acts.length ? RANGE.light : RANGE.dim, within: W - 12 - 366 })
}

/** Returns the y under it. */
export function rangeHeroTable(ui: UI, c: Context, { heroes, total }: RangeReport): number {
  const shown = heroes.slice(0, HEROES.most)
  const most = Math.max(1, shown[0]?.dmg ?? 0)
  drawHeads(ui, HERO_HEADS, HEROES.y - 14)
  shown.forEach((hero, i) => {
    const y = HEROES.y + HEROES.step * i
    stripe(c, i, y, HEROES.step - 1)
    drawHero(ui, c, hero, y, total, most)
  })
  const y = HEROES.y + HEROES.step * shown.length + 4
  drawLegend(ui, c, heroes, total, y)
  return y + 20
}

/** As many rows as fit above `foot`; the others are counted. */
export function rangeFoeTable(ui: UI, c: Context, { foes }: RangeReport, top: number, foot: number): void {
  const from = top + 14
  const room = Math.floor((foot - from) / FOE.step)
  const shown = foes.length > room ? foes.slice(0, room - 1) : foes
  drawHeads(ui, FOE_HEADS, top)
  shown.forEach((foe, i) => {
    const y = from + FOE.step * i
    stripe(c, i, y, FOE.step - 1)
    drawFoe(ui, c, foe, y)
  })
  const rest = foes.length - shown.length
  if (!rest) return
  const told = t(`И ещё врагов: ${rest}`, `More foes: ${rest}`)
  ui.text(told, 38, from + FOE.step * shown.length + 3, { size: 11, col: RANGE.dim })
}
