// Peretrain: the storm strikes his polearm, and he brings the storm down.
import type { Context } from '../../../art/canvas.ts'
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'

const { bolt, eIn, hx, lerp, placed, poly, rect, seg, shine, skyOf, stageEdges } = Kit

/** The sky strikes the blade; the blade strikes the ground. */
const STRUCK = 0.32
const LEAPS = 0.5
const SLAM = 0.85
export const SPARK = '#e0b0ff'

/** A bank of clouds from below: each tone lies higher in its bulges. Lightning lights up all but the rim. */
const CLOUDS = ['#171024', '#2c2244', '#45365f', '#65548a'] as const
const LIT_CLOUDS = ['#2c2048', '#6c50a8', '#b094ec', '#f0e4ff'] as const

/** A pass high in the mountains. */
function pass(g: Context): void {
  const [left, right] = stageEdges(g)
  skyOf(g, '#120c20', '#4a3c70', [0.6, '#3a2c5c'])
  for (const [ink, lit, y, high] of [
    ['#2c2448', '#54467c', 176, 84],
    ['#1c1630', '#3c3260', 186, 46],
  ] as const)
    for (let x = left - 40, i = 0; x < right + 60; x += 52, i++) {
      const top = y - high * (0.45 + 0.6 * hx(i, high, 3))
      poly(g, ink, [x - 50, y, x - 8, top, x + 12, top + 14, x + 56, y])
      poly(g, lit, [x - 8, top, x + 12, top + 14, x + 8, top + 34, x - 2, top + 20])
    }
  Kit.vgrad(g, 174, Kit.LH, [
    [0, '#4c4468'],
    [1, '#17122a'],
  ])
  for (let i = 0; i < 40; i++) {
    const [x, y] = [lerp(left, right, hx(i, 1, 4)), 178 + 40 * hx(i, 2, 4)]
    poly(g, i % 2 ? '#2c2644' : '#645c84', [x, y, x + 5 + 8 * hx(i, 3, 4), y - 2, x + 14, y + 2, x + 4, y + 3])
  }
}

function storm({ g, T }: Kit.CineStage, lit: number): void {
  const [left, right] = stageEdges(g)
  for (const [row, y] of [34, 16].entries())
    for (const [i, ink] of (lit > 0.4 ? LIT_CLOUDS : CLOUDS).entries()) {
      g.fillStyle = ink
      g.beginPath()
      for (let x = left - 20 + 13 * row, n = 0; x < right + 30; x += 26, n++) {
        const r = (15 + 15 * hx(n, row, 3)) * (1 - 0.2 * i)
        const [cx, cy] = [x + 5 * Math.sin(0.8 * T + n) - 2 * i, y + 7 * hx(n, row, 4) - 4 * i]
        g.moveTo(cx + 1.3 * r, cy)
        g.ellipse(cx, cy, 1.3 * r, r, 0, 0, 2 * Math.PI)
      }
      g.fill()
    }
}

/** The fist is at the point, a third of its length from the end. */
const polearm = Kit.thing((g) => {
  rect(g, '#3c3854', -52, -2.4, 116, 4.8)
  rect(g, '#b0a8c8', -52, -2.4, 116, 1.4)
  for (const band of [-50, -14, 12, 58]) rect(g, '#a868f0', band, -3.2, 5, 6.4)
  poly(g, '#686484', [62, -5, 84, -9, 112, -3, 122, 4, 104, 16, 78, 18, 66, 8])
  poly(g, '#eae4fc', [122, 4, 104, 16, 78, 18, 66, 8, 88, 9])
  poly(g, '#a868f0', [72, -2, 92, -4, 86, 4, 74, 4])
})

const HOLDS = poseOf([-6, -8, [-44, 50], [50, 104], [-20, -6], [20, 2]], 'holds it to the sky')

function slamThePolearm(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t } = S
  const v = { ...Kit.unarmed(P), mood: 'stern' } as const
  bgLayer(g, 'peretrain pass', pass)
  S.lamp({ at: [170, 20], colour: '#dcc8ff', reach: 150, shadow: '#140e28', depth: 0.6 })
  const tipOf = (hand: Kit.Point, rot: number, s: number): Kit.Point => ({
    x: hand.x + 96 * s * Math.cos(rot),
    y: hand.y + 96 * s * Math.sin(rot),
  })
  if (t < LEAPS) {
    const lit = Kit.dying(t, STRUCK, LEAPS)
    storm(S, lit)
    const rot = -1.46
    const hand = Kit.wielding(S, P, [104, 278, { k: 2.2, pose: HOLDS, v }], (at) => polearm(S, at!.x, at!.y, 0.9, rot))
    const tip = tipOf(hand, rot, 0.9)
    if (t > STRUCK) {
      bolt(g, tip.x + 40, 24, tip.x, tip.y, Math.floor(12 * t), P.col, 7)
      for (const i of [0, 1, 2]) bolt(g, tip.x, tip.y, hand.x + 24 * i - 10, hand.y + 30 * i, Math.floor(14 * t) + i, P.col, 1)
      Kit.impact(g, tip.x, tip.y, 46, seg(t, STRUCK, LEAPS + 0.1), SPARK, 2)
    }
    shine(g, tip.x, tip.y, 20 + 60 * lit, P.col, 0.8)
    Kit.flare(S, SPARK, 0.5, STRUCK, 0.36)
    return
  }
  const blow = t - SLAM
  const white = Kit.dying(t, SLAM, SLAM + 0.14)
  storm(S, blow > 0 ? Kit.dying(t, SLAM, 1.25) : 0)
  Kit.jolted(S, SLAM, 6, () => {
    // For a moment the flash is behind them all.
    if (white > 0) Kit.flash(g, '#e8d8ff', 0.9 * white)
    const aim = Kit.victims(S, P, 258, 206, SLAM, 1.02)
    const down = blow >= 0
    const k = seg(t, LEAPS, SLAM)
    const [x, y] = [lerp(40, 106, k), 212 - (down ? 0 : 24 * Math.sin(Math.PI * Math.min(1, 1.1 * k)))]
    const rot = down ? 0.5 : lerp(-1.9, -0.4, eIn(k))
    Kit.shadow(g, x, 212, 52)
    const hand = Kit.wielding(S, P, [x, y, { k: 2, s: 0.84, pose: down ? 'strike' : 'leap', v: { ...v, mouth: 'open' } }], (at) =>
      polearm(S, at!.x, at!.y, 0.7, rot),
    )
    const tip = tipOf(hand, rot, 0.7)
    if (!down) {
      for (const i of [0, 1]) bolt(g, tip.x, tip.y, tip.x - 26 + 40 * i, tip.y - 24, Math.floor(16 * t) + i, P.col, 1)
      shine(g, tip.x, tip.y, 40, P.col, 0.9)
      return
    }
    // The ground opens up to them, and the sky comes down there.
    for (let i = 0; i < 9; i++) {
      const up = 40 * Math.sin(Math.PI * seg(blow, 0.01 * i, 0.3 + 0.02 * i)) * (0.4 + hx(i, 1, 6))
      placed(g, lerp(tip.x, aim.x + 50, i / 8), 207 - up, 5 * blow + i, 1, () =>
        poly(g, i % 2 ? '#5c5480' : '#8c84b0', [-6, -3, 2, -5, 6, 0, 0, 5, -5, 3]),
      )
    }
    if (blow < 0.3) bolt(g, aim.x - 44, 24, aim.x - 34, 204, Math.floor(10 * blow), P.col, 10 * (1 - blow / 0.4))
    Kit.impact(g, aim.x - 34, 202, 50, seg(blow, 0, 0.4), SPARK, 5)
  })
}

export const peretrainUlt = {
  ult: {
    line: 'Дальше — никому.',
    side: 'l',
    d: 1.35,
    sfx: [
      [0.1, 'tech'],
      [0.38, 'rumble'],
      [0.85, 'break'],
    ],
    act: slamThePolearm,
  },
} satisfies Partial<Kit.HeroFilms>
