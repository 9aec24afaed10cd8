// Fogor charges Peretrain's polearm, and he brings it down.
import type { Context } from '../../../../art/canvas.ts'
import { COMBO_FEET, veil } from '../../../../cine/cut-ins/art/combo-strokes.ts'
import * as Kit from '../../../../cine/cut-ins/kit.ts'

const { eIn, eOut, fig, lerp, lighter, poly, rect, rgba, seg, addGlow } = Kit
const GOLD = '#ffd060'
const SLAM = 1.1
const REACH = 116

/** How the polearm is held, and the hand that gives its light. */
const HOLDS = Kit.poseOf([0, 0, [0, 0], [24, 74], [0, 0], [0, 0]], 'holds a polearm up')
const GIVES = Kit.poseOf([0, 0, [0, 0], [26, 152], [0, 0], [0, 0]], 'gives light')

function blessing(g: Context, T: number, k: number): void {
  lighter(g, () => {
    Kit.arc(g, rgba(GOLD, 0.9 * k), 2, 104, 200, 48 * k, 9 * k)
    for (const [i, x] of [62, 78, 130, 146].entries()) {
      const risen = (1.3 * T + 0.37 * i) % 1
      const y = 196 - 56 * risen
      poly(g, rgba(GOLD, k * (1 - risen)), [x, y - 8, x + 6, y, x + 2, y, x + 2, y + 8, x - 2, y + 8, x - 2, y, x - 6, y])
    }
  })
}

function chargedSlam(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [peretrain, fogor] = P.m
  const angle = lerp(-1.35, 0.3, eIn(seg(t, 0.98, SLAM)))
  const spent = seg(t, SLAM, 1.5)
  const seed = Math.floor(24 * T)

  S.bg('station', T, { kind: 'hall' })
  veil(g, '#04040e', 0.45)
  const grip = Kit.acted(S, peretrain, 104, t < SLAM ? COMBO_FEET : COMBO_FEET + 6, { v: Kit.unarmed(peretrain), pose: HOLDS })
  const tip = [grip.x + REACH * Math.cos(angle), grip.y + REACH * Math.sin(angle)] as const
  blessing(g, T, eOut(seg(t, 0.2, 0.55)))
  Kit.placed(g, grip.x, grip.y, angle, 1, () => {
    rect(g, '#2a2834', -36, -2, 128, 4)
    rect(g, '#b8b0d0', -36, -2, 128, 1)
    poly(g, '#d8d4f0', [86, 0, 94, -6, REACH, 0, 94, 6])
    rect(g, peretrain.col, 82, -5, 4, 10)
  })
  fig(S, fogor, 248, COMBO_FEET, { flip: true, pose: GIVES })
  addGlow(g, 222, 110, 17 + 3 * Math.sin(10 * T), GOLD, 0.95)
  if (t > 0.55 && t < 0.8) Kit.bolt(g, 222, 110, ...tip, seed, GOLD, 2)
  if (t < SLAM) addGlow(g, ...tip, 40 * seg(t, 0.5, SLAM), peretrain.col, 0.9)
  if (t > 0.5 && t < SLAM) Kit.sparks(g, T, ...tip, 16, 3, '#e0c8ff', 26)
  for (let i = 0; i < 6 && t >= SLAM && spent < 1; i++) {
    const [fan, reach] = [-3 + 0.45 * i, 180 * eOut(spent)]
    Kit.bolt(g, 300, 190, 300 + reach * Math.cos(fan), 190 + reach * Math.sin(fan), seed + i, peretrain.col, 2)
  }
  Kit.flare(S, '#e0c8ff', 0.5, SLAM, 1.5)
}

Kit.addFusionFilm('f_guards', {
  lines: [
    [1, 'Простите, я прибавлю ток!'],
    [0, 'Принял. Бью.'],
  ],
  swap: 0.75,
  d: 1.6,
  team: 'buff',
  sfx: [
    [0.1, 'confirm'],
    [0.3, 'buff'],
    [0.55, 'rumble'],
    [1.1, 'break'],
  ],
  act: chargedSlam,
})
