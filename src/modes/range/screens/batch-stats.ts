// What a batch came to: how its fights ended, how long they took, and who did the damage.
import type { Context } from '../../../art/canvas.ts'
import { dark } from '../../../art/colours.ts'
import { Gfx } from '../../../art/gfx.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { rect } from '../../../art/shapes.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { ELEMENTS } from '../../../core/elements.ts'
import { fmt } from '../../../core/format.ts'
import { inLang, t } from '../../../core/language.ts'
import type { UI } from '../../../shell/ui.ts'
import type { RangeBatchResult } from '../types.ts'
import { RANGE } from './palette.ts'
import { decimal, signed } from './parts.ts'

/**
 * The order here is the order of the bar's pieces and of the legend, from left to right. The first
 * member of an entry is also the key into the counted kinds.
 */
const OUTCOMES = [
  ['win', 'Победы', RANGE.weak],
  ['left', 'Враг ушёл', RANGE.changed],
  ['lose', 'Поражения', RANGE.boss],
  ['limit', 'Предел', RANGE.number],
] as const
const [LEFT, ROOM] = [14, 612]
const RIGHT = LEFT + ROOM
const HEROES = { y: 152, step: 30, most: 5 }
/**
 * The x values are repeated by hand where the hero rows are drawn, so a column has to be moved in
 * both places.
 */
const HEADS = [
  ['Герой', 50, 'left'],
  ['Урон за бой', 300, 'right'],
  ['Доля', 360, 'right'],
  ['Падал в боях', 470, 'right'],
] as const

/**
 * A hacked batch is never compared, even if a delta is there. The part about damage per cycle is
 * left out when that number is null, and hyphens become true minus signs at the end.
 */
function deltaText({ hacked, delta }: RangeBatchResult): string {
  if (hacked) return 'ХАКИ: без сравнения'
  if (!delta) return ''
  const { winPct, perCycle } = delta
  const each = perCycle === null ? '' : t(`, за цикл ${signed(perCycle)}%`, `, per cycle ${signed(perCycle)}%`)
  const told = t(`К прошлому: побед ${signed(winPct)}%`, `Against the last: wins ${signed(winPct)}%`) + each
  return told.replaceAll('-', '−')
}

function drawOutcomes(ui: UI, c: Context, { n, kinds }: RangeBatchResult): void {
  // Keeps the divisions below from dividing by zero when no fight was counted.
  const all = Math.max(1, n)
  rect(c, '#000000', LEFT - 1, 41, ROOM + 2, 20)
  // Two separate cursors: x runs along the bar by share, while at runs along the legend by the
  // width of its texts.
  let [x, at] = [LEFT, LEFT]
  for (const [kind, label, col] of OUTCOMES) {
    // With 75 wins in 100 fights the piece is 612 * 75 / 100 = 459 pixels wide.
    const w = (ROOM * kinds[kind]) / all
    rect(c, col, x, 42, w, 18)
    rect(c, 'rgba(255, 255, 255, 0.25)', x, 42, w, 2)
    x += w
    // Each percentage is rounded alone, so three equal outcomes show 33% each and add up to 99%.
    const text = `${inLang(label)} ${kinds[kind]} (${Math.round((100 * kinds[kind]) / all)}%)`
    rect(c, col, at, 72, 9, 9)
    ui.text(text, at + 14, 69, { size: 11, col: RANGE.light })
    at += 14 + ui.measure(text, 11) + 16
  }
}

function drawFacts(ui: UI, result: RangeBatchResult): void {
  const { min, avg, max } = result.cycles
  const facts = [
    ['Циклы мин.', `${min}`],
    ['средн.', decimal(avg)],
    ['макс.', `${max}`],
    ['Урон за цикл', fmt(result.perCycle)],
  ] as const
  // Moves on by the measured width of each label and value; bold values must be measured as bold.
  // What is left up to RIGHT becomes the room for the comparison.
  let x = LEFT
  for (const [label, value] of facts) {
    ui.text(label, x, 98, { size: 11, col: RANGE.dim })
    x += ui.measure(label, 11) + 5
    ui.text(value, x, 98, { size: 11, bold: true, col: RANGE.number })
    x += ui.measure(value, 11, true) + 12
  }
  const told = deltaText(result)
  ui.text(told, RIGHT, 98, { size: 11, bold: true, align: 'right', col: RANGE.changed, within: RIGHT - x })
}

export function rangeBatchDraw(ui: UI, c: Context, result: RangeBatchResult): void {
  const { n, seed0, ms, heroes } = result
  drawOutcomes(ui, c, result)
  drawFacts(ui, result)
  for (const [text, x, align] of HEADS) ui.text(text, x, 132, { size: 10, align, col: RANGE.dim })
  heroes.slice(0, HEROES.most).forEach(({ id, name, dmg, share, downPct }, i) => {
    const y = HEROES.y + HEROES.step * i
    const right = { align: 'right', col: RANGE.light } as const
    rect(c, i % 2 ? 'rgba(0, 0, 0, 0.25)' : 'rgba(255, 255, 255, 0.05)', LEFT, y, ROOM, HEROES.step - 2)
    // An id that is not among the known heroes keeps its row but gets no portrait, as its element
    // and colour could not be looked up.
    if (Object.hasOwn(CHARS, id)) {
      rect(c, dark(ELEMENTS[CHARS[id].elem].col, 0.6), 18, y + 2, 24, 24)
      Gfx.drawPortraitSoon(c, lookOf(id, ui.game), 18, y + 2, 24)
    }
    ui.text(ui.fitText(name, 12, 170, true), 50, y + 7, { bold: true, col: RANGE.light })
    ui.text(fmt(dmg), 300, y + 7, { ...right, bold: true, col: RANGE.number })
    ui.text(`${share}%`, 360, y + 7, right)
    rect(c, '#000000', 368, y + 11, 40, 6)
    // The share fills a track of 40 pixels, so 25% is 10 pixels.
    rect(c, RANGE.accent, 368, y + 11, (40 * share) / 100, 6)
    ui.text(`${downPct}%`, 470, y + 7, { ...right, col: downPct ? RANGE.boss : RANGE.light })
  })
  const time = decimal(ms / 1000, 2)
  // The last seed is counted in: 100 fights from seed 1 read as 1–100.
  const told = t(
    `Боёв ${n}, сиды ${seed0}–${seed0 + n - 1}, ${time} с`,
    `${n} fights, seeds ${seed0}–${seed0 + n - 1}, ${time} s`,
  )
  ui.text(told, LEFT, 412, { size: 11, col: RANGE.dim })
}
