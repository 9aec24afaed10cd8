// Fogor charts a course by the stars, and Kaiskyn's ice leaves the station's orbit along it.
import type { Context } from '../../../../art/canvas.ts'
import { COMBO_FEET, slash, TURN } from '../../../../cine/cut-ins/art/combo-strokes.ts'
import * as Kit from '../../../../cine/cut-ins/kit.ts'

const { eIn, fig, lerp, line, rgba, seg, addGlow } = Kit
const STATION = { x: 164, y: 92 }
const STARS = [
  [20, 66],
  [42, 44],
  [68, 56],
  [96, 42],
  [116, 60],
] as const

function constellation(g: Context, t: number, T: number): void {
  for (const [i, [x, y]] of STARS.entries()) {
    const lit = seg(t, 0.08 * (i + 1), 0.08 * (i + 1) + 0.14)
    const [fromX, fromY] = STARS[Math.max(0, i - 1)]
    line(g, rgba('#ffd8a0', 0.7 * lit), 1, fromX, fromY, lerp(fromX, x, lit), lerp(fromY, y, lit))
    addGlow(g, x, y, 13, '#ffb060', 0.8 * lit)
    Kit.star5(g, x, y, 5 * lit, T + i, '#fff2b0')
  }
}

/** The crystals before the station, or those behind it. */
function orbit(g: Context, t: number, T: number, front: boolean): void {
  const flown = eIn(seg(t, 1.1, 1.45))
  for (let i = 0; i < 12; i++) {
    const angle = (TURN * i) / 12 + 1.6 * T
    if (Math.sin(angle) > 0 !== front) continue
    const dx = lerp(90, 330, flown) * Math.cos(angle)
    const dy = lerp(26, 116, flown) * Math.sin(angle)
    const [x, y] = [STATION.x + dx, STATION.y + dy]
    const a = seg(t, 0.5, 0.9) * (1 - seg(t, 1.45, 1.6))
    if (t > 1.1) addGlow(g, x, y, 18, '#ff8a30', 0.8 * a)
    Kit.crystal(g, x, y, front ? 18 : 13, Math.atan2(dy, dx), a)
  }
}

function launchFromOrbit(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [kaiskyn, fogor] = P.m

  S.bg('space', T, { drift: 12 })
  constellation(g, t, T)
  orbit(g, t, T, false)
  Kit.kaiskynStation(S, STATION.x, STATION.y, { s: 0.8 })
  orbit(g, t, T, true)
  fig(S, fogor, 70, COMBO_FEET)
  fig(S, kaiskyn, 254, COMBO_FEET, { flip: true })
  for (let i = 0; i < 7; i++) {
    const swept = seg(t, 1.2 + 0.04 * i, 1.5 + 0.04 * i)
    const x = lerp(380, -220, swept)
    const y = 46 + 25 * ((3 * i) % 7)
    if (swept > 0 && swept < 1) slash(g, [x, y, x + 160, y], '#8adfff', 3, 1, 0.9)
  }
  Kit.flare(S, '#c8e8ff', 0.45, 1.2, 1.5)
}

Kit.addFusionFilm('f_station', {
  lines: [
    [1, 'Звёзды запишите на меня!'],
    [0, 'Два слова. Лёд. Пошёл.'],
  ],
  swap: 0.8,
  d: 1.75,
  team: 'speed',
  sfx: [
    [0.12, 'glint'],
    [0.35, 'glint'],
    [0.6, 'tech'],
    [1.1, 'break'],
    [1.2, 'star4'],
  ],
  act: launchFromOrbit,
})
