// Gladryn's lightning marks the place, and Zyzeth cuts it while the snow stands still.

import { COMBO_FEET, type Segment, shock, sky, slash } from '../../../../cine/cut-ins/art/combo-strokes.ts'
import * as Kit from '../../../../cine/cut-ins/kit.ts'

const { eOut, fig, lerp, seg } = Kit
const MIDDLE = { x: 170, y: 130 }
/** The moment that stands still. */
const STOP = 0.9
/**
 * When motion returns: the snow goes on, the shock bursts, and the ring and the crystals begin to
 * fade.
 */
const GO = 1.25
const CUTS: readonly (readonly [number, Segment])[] = [
  [0.95, [-10, 190, 350, 70]],
  [1.05, [0, 56, 340, 204]],
]

function stoppedMoment(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [zyzeth, gladryn] = P.m
  const { x, y } = MIDDLE
  const opened = eOut(seg(t, 0.2, 0.6))
  const burst = seg(t, GO, 1.8)
  // During the stop the amount taken off grows as fast as t does: at 1.1 it is 0.2. If T keeps
  // pace with t, the clock stands still. After GO it stays 0.35 behind, so the snow goes on from
  // where it stopped instead of leaping ahead.
  const snowClock = T - (GO - STOP) * seg(t, STOP, GO)

  sky(g, '#060818', '#1a1c48', '#3a3870')
  Kit.vgrad(g, 184, Kit.LH, [
    [0, '#b8c4e8'],
    [1, '#5a68a0'],
  ])
  Kit.shockRing(g, '#d0b0ff', 2, x, y, 80 * opened, 0.9 * (1 - burst))
  if (t > 0.55 && t < 1) {
    for (const side of [-1, 1])
      Kit.bolt(g, x + 44 * side, 20, x + 10 * side, 190, Math.floor(22 * snowClock) + 9 * side, '#a06aff', 3)
  }
  if (t < 1.05) fig(S, zyzeth, 78, COMBO_FEET, { a: 1 - seg(t, 0.95, 1.05) })
  Kit.snowfall(g, snowClock, 80, 4, { speed: 60 })
  for (const [at, cut] of CUTS) {
    const [x0, y0, x1, y1] = cut
    // A cut is drawn in 0.06, holds, and fades from 0.18 to 0.3 after its start. The first is thus
    // still visible when the second begins.
    slash(g, cut, '#6ac8ff', 8, seg(t, at, at + 0.06), 1 - seg(t, at + 0.18, at + 0.3))
    for (const along of [0.25, 0.45, 0.72]) {
      // Crystals further along a cut start to grow a little later, but the delay counts from STOP
      // and not from at, so both cuts sprout at the same moments. They shrink again from GO to
      // 1.4.
      const flared = seg(t, STOP + 0.1 * along, 1.15) * (1 - seg(t, GO, 1.4))
      // Placed on the line of the cut itself: at 0.25 of the first one, that is x = 80, y = 160.
      Kit.crystal(g, lerp(x0, x1, along), lerp(y0, y1, along), 30 * flared, -2.4 + 1.8 * along, 0.95)
    }
  }
  shock(g, x, y, 160, burst, '#ff6ac0', '#ffd8f0', '#8adfff')
  if (burst > 0) Kit.sparks(g, T, x, y, 28, 6, '#ffc8f0', 120)
  // Drawn after the shock and the sparks, so that they pass behind Gladryn.
  fig(S, gladryn, 248, COMBO_FEET, { flip: true })
  Kit.flare(S, '#fff0fa', 0.6, GO, 1.36)
}

Kit.addFusionFilm('f_maiskaizo', {
  lines: [
    [1, 'Шутка. Гром через секунду.'],
    [0, 'Спасибо за терпение. Следующая.'],
  ],
  swap: 0.8,
  d: 1.8,
  sfx: [
    [0.1, 'confirm'],
    [0.35, 'glint'],
    [0.6, 'break'],
    [0.95, 'swing'],
    [1.05, 'swing'],
    [1.25, 'crit'],
    [1.3, 'break'],
  ],
  act: stoppedMoment,
})
