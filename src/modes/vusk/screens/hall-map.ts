// The map of a series: its stages as a path of crystals that winds upwards.
import type { Context } from '../../../art/canvas.ts'
import { glow, line } from '../../../art/shapes.ts'
import { C } from '../../../shell/constants.ts'
import { moving } from '../../../shell/kept-page.ts'
import { lockGlyph } from '../../../shell/widgets/marks.ts'
import { vuskRec, vuskSeriesOpen } from '../teams.ts'
import type { VuskStage } from '../types.ts'
import type { MemoryHall } from './hall.ts'
import { opensWhen } from './marks.ts'
import { MEMORY, ROMAN } from './palette.ts'
import { vuskCrystal } from './widgets.ts'

/** Stages in a tier of the map. */
export const TIER = 5

const CRYSTAL = { locked: ['#1a1e36', '#2a2e4a'], cleared: ['#3a7ac8', '#9ad8ff'], open: ['#24346a', '#4a6ab0'] } as const

const RIM = [
  [-1, 0],
  [1, 0],
  [0, -1],
  [0, 1],
  [1, 1],
]

/** Where the stage at a place of its series stands. Every other tier runs from right to left. */
export function nodePos(i: number): { x: number; y: number } {
  const [tier, at] = [Math.floor((i - 1) / TIER), (i - 1) % TIER]
  const back = tier % 2 === 1
  return { x: 54 + 74 * (back ? TIER - 1 - at : at) + (back ? 18 : 0), y: 318 - 104 * tier }
}

function drawStage(hall: MemoryHall, { n, i }: VuskStage, state: keyof typeof CRYSTAL): void {
  const { ui, game } = hall
  const { x, y } = nodePos(i)
  const selected = n === hall.sel
  const [body, facet] = CRYSTAL[state]
  vuskCrystal(ui, x, y, selected ? 20 : 17, body, facet)
  if (state === 'locked') lockGlyph(ui, x - 5, y - 7, C.sub)
  else {
    const size = i < 10 ? 12 : 10
    const [top, style] = [y - size / 2 - 2, { size, bold: true, align: 'center', shadow: false } as const]
    // A dark rim keeps the numeral readable on the bright facet.
    for (const [dx, dy] of RIM) ui.text(ROMAN[i - 1], x + dx, top + dy, { ...style, col: '#0c1c44' })
    ui.text(ROMAN[i - 1], x, top, { ...style, col: selected ? '#fff' : MEMORY.ice })
  }
  const stars = vuskRec(game, n)?.stars
  for (let k = 0; k < 3; k++) ui.starMark(x + 12 * (k - 1), y + 27, 4.5, stars?.[k])
}

export function drawMap(hall: MemoryHall, c: Context): void {
  const { ui, game, series } = hall
  const { stages } = series
  const cleared = ({ n }: VuskStage): boolean => !!vuskRec(game, n)?.clear
  for (const stage of stages.slice(0, -1)) {
    const [from, to] = [nodePos(stage.i), nodePos(stage.i + 1)]
    line(c, cleared(stage) ? 'rgba(122, 200, 255, 0.7)' : 'rgba(80, 90, 140, 0.4)', 2, from.x, from.y, to.x, to.y)
  }
  series.regions.forEach((name, tier) => {
    ui.text(name, 20, 272 - 104 * tier, { size: 11, bold: true, serif: true, col: MEMORY.blue })
  })
  for (const stage of stages) {
    const { x, y } = nodePos(stage.i)
    const state = hall.locked(stage) ? 'locked' : cleared(stage) ? 'cleared' : 'open'
    if (stage.n === hall.sel) {
      moving(() => {
        glow(c, x, y, 34, MEMORY.blue, 0.35 + 0.15 * Math.sin(4 * ui.t))
        drawStage(hall, stage, state)
      })
    } else drawStage(hall, stage, state)
    ui.hit(x - 22, y - 22, 44, 56, () => hall.pick(stage))
  }
  if (vuskSeriesOpen(game, series)) return
  const lines = ui.wrap(opensWhen(series), 340, 14, true, true)
  const top = 110 - 9 * lines.length
  lines.forEach((text, k) => {
    ui.text(text, 210, top + 18 * k, { size: 14, bold: true, serif: true, align: 'center', col: C.gold })
  })
}
