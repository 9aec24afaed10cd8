// Fogor charts a course by the stars, and Kaiskyn's station fires all its ice along it.
import type { Context } from '../../../../art/canvas.ts'
import { onPlanet, TURN } from '../../../../cine/cut-ins/art/combo-strokes.ts'
import * as Kit from '../../../../cine/cut-ins/kit.ts'

const { eIn, lerp, line, rgba, seg, shine } = Kit
/** The row of the station's middle, and of the tip of its spire. */
const [STATION, TIP] = [66, 98]
const ICE = ['#2f6ea8', '#6fb6e4', '#c4ecfc', '#ffffff']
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
    shine(g, x, y, 13, '#ffb060', 0.8 * lit)
    Kit.star5(g, x, y, 5 * lit, T + i, '#fff2b0')
  }
}

/** The crystals before the station, or those behind it, until it has drawn them all in. */
function orbit(g: Context, x: number, t: number, T: number, front: boolean): void {
  const drawn = eIn(seg(t, 0.95, 1.2))
  if (drawn === 1) return
  for (let i = 0; i < 8; i++) {
    const angle = (TURN * i) / 8 + (1.6 + drawn) * T
    if (Math.sin(angle) > 0 !== front) continue
    const [dx, dy] = [78 * (1 - drawn) * Math.cos(angle), 26 * (1 - drawn) * Math.sin(angle)]
    Kit.crystal(g, x + dx, lerp(STATION, TIP, drawn) + dy, front ? 22 : 15, Math.atan2(dy, dx), seg(t, 0.4, 0.7))
  }
}

function launchFromOrbit(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [kaiskyn, fogor] = P.m
  const strike = 1.24

  onPlanet(S, 12)
  constellation(g, t, T)
  // It hangs right over the foes.
  const over = t < 0.8 ? 184 : 136
  orbit(g, over, t, T, false)
  Kit.kaiskynStation(S, over, STATION, { s: 0.62 })
  orbit(g, over, t, T, true)
  shine(g, over, TIP, 60 * seg(t, 0.95, strike), '#bfeaff', t < 1.6 ? 1 : 0)
  const how = (i: number): Kit.FigureOptions =>
    i
      ? { pose: t < 0.5 ? 'stand' : t < 1.08 ? 'reach' : 'thrust', v: { mood: 'stern', mouth: t > 0.8 ? 'open' : undefined } }
      : {
          pose: t < 0.14 ? 'stand' : t < 0.6 ? 'lift' : t < 1.1 ? 'raise' : 'strike',
          v: { mouth: t < 0.6 || t > 1 ? 'open' : undefined },
        }
  Kit.onBothSides(S, [fogor, kaiskyn], t < 0.8 ? 0 : 1, how, (x) => {
    const fired = eIn(seg(t, strike - 0.1, strike))
    const left = 1 - seg(t, 1.5, 1.66)
    Kit.beaten(S, P, x, 206, strike)
    Kit.pillar(g, x, TIP, lerp(TIP, 200, fired), 52 * fired * left, T, ICE)
    for (const [i, aside] of [-40, 42, 0].entries())
      Kit.billow(g, x + aside, 204, 30, Kit.STEAM, { k: seg(t, strike + 0.03 * i, 1.72), a: 1 - seg(t, 1.5, 1.72), seed: i })
  })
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
