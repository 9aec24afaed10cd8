// Two children call the robot, and its hand comes down.

import { COMBO_FEET, shock } from '../../../../cine/cut-ins/art/combo-strokes.ts'
import * as Kit from '../../../../cine/cut-ins/kit.ts'

const { eIn, eOut, fig, FLOOR, lerp, line, rgba, ring, seg, addGlow } = Kit
const SLAM = 1.2
const MARKS = [
  [60, 70],
  [126, 100],
  [192, 70],
  [258, 100],
] as const

function robotInCharge(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [bigroth, hook] = P.m
  const swooped = eIn(seg(t, 0.95, SLAM))
  const after = seg(t, SLAM, 1.8)

  // Comes before the drawing, and starts with the impact at SLAM, not with the swoop of the hand.
  if (t > SLAM && t < 1.45) S.shake(t, 3)
  Kit.backdrop(S, P, 0.62, '#0a0614')
  // The robot climbs 170 from below, is in place at 0.9, and the swoop of the hand follows at
  // 0.95.
  Kit.tresodrun(g, 164, lerp(FLOOR + 210, FLOOR + 40, eOut(seg(t, 0.2, 0.9))), 1, T, seg(t, 0.7, 0.95))
  fig(S, bigroth, 84, COMBO_FEET)
  fig(S, hook, 246, COMBO_FEET)
  addGlow(g, 262, 92, 22 + 5 * Math.sin(12 * T), '#ff7a20', 0.95)
  // Progress stays at 1 after the slam, so the hand rests at (172, 146) for the remainder of the
  // film.
  if (swooped > 0) Kit.tresodrunHand(g, lerp(300, 172, swooped), lerp(-30, 146, swooped), 1.2)
  // All that follows belongs to the time after the impact. Anything that should be visible earlier
  // has to go above this line.
  if (after <= 0) return
  shock(g, 172, 200, 130, after, '#ff7a20', '#ffd0a0')
  Kit.sparks(g, T, 172, 196, 26, 5, '#ffb050', 110)
  // The marks appear from 1.2 to 1.4 and fade over the last 0.3 of after, which is from t = 1.62
  // to 1.8.
  const ink = rgba('#ff4a8a', seg(t, SLAM, 1.4) * (1 - seg(after, 0.7, 1)))
  for (const [x, y] of MARKS) {
    ring(g, ink, 2, x, y, 9)
    line(g, ink, 1, x - 14, y, x + 14, y)
    line(g, ink, 1, x, y - 14, x, y + 14)
  }
  Kit.flare(S, '#ffd0a0', 0.6, SLAM, 1.32)
}

Kit.addFusionFilm('f_kids', {
  lines: [
    [1, 'Великий Мрак велит: робота!'],
    [0, 'Тресодрун просит всех отойти.'],
  ],
  swap: 0.8,
  d: 1.8,
  sfx: [
    [0.1, 'confirm'],
    [0.4, 'rumble'],
    [0.85, 'steam'],
    [1.2, 'break'],
    [1.28, 'crit'],
  ],
  act: robotInCharge,
})
