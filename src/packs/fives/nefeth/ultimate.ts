// Nefeth's ultimate: he bows to the garden, and all its roses go with his lance.
import type { Context } from '../../../art/canvas.ts'
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { eOut, hx, lerp, placed, poly, seg, shine } = Kit

const RISES = 0.4
const THRUSTS = 0.95
const CHARGES = poseOf([22, -14, [-56, -20], [82, 88], [-44, -56], [60, -6]], 'charges')
const ROSES = ['#ffd0dc', '#ff7a98', '#d8304c', '#a01838'] as const

/** A petal that is bent along its middle. */
function petal(g: Context, x: number, y: number, s: number, turn: number, ink: number): void {
  placed(g, x, y, turn, s, () => {
    const flat = 0.3 + 0.7 * Math.abs(Math.cos(1.7 * turn))
    poly(g, ROSES[ink % 4]!, [-5, 0, -1, -3.4 * flat, 5, -1.4 * flat, 4, 1.8 * flat, -1, 3.4 * flat])
    poly(g, ROSES[(ink + 3) % 4]!, [-5, 0, 5, -1.4 * flat, -1, 3.4 * flat])
  })
}

function thrustOfRoses(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  Fives.garden(g, 190)
  S.lamp({ at: [110, 30], colour: '#ffe0b8', reach: 150, shadow: '#2c1430', depth: 0.5 })
  if (t < RISES) {
    // A prayer among the roses, which begin to rise.
    Fives.beam(g, 120, 110, '#ffd8b0', 0.3)
    shine(g, 120, 110, 110, '#ffb0a0', 0.35)
    S.fig(P.look, 128, 250, { k: 2.6, pose: 'kneel', v: { closed: true, mood: 'gentle' } })
    placed(g, 0, 14, 0, 1, () => Fives.roseBed(g, T, Kit.FLOOR - 4, 11))
    for (let i = 0; i < 34; i++) {
      const up = seg(t, 0.008 * i, 0.3 + 0.01 * i)
      if (up > 0) petal(g, 330 * hx(i, 1, 5) - 5 + 20 * Math.sin(5 * up + i), 216 - 170 * up * hx(i, 2, 5), 1.2, 4 * T + i, i)
    }
    return
  }
  const out = eOut(seg(t, THRUSTS, 1.16))
  const gone = seg(t, THRUSTS, 1.6)
  Kit.jolted(S, THRUSTS + 0.06, 3, () => {
    const aim = Kit.victims(S, P, 258, 204, 1.1, 1.28)
    const charging = t > THRUSTS - 0.06
    const x = lerp(58, 92, out)
    Kit.shadow(g, x, 212, 56)
    const o = {
      k: 2,
      s: 0.86,
      pose: charging ? CHARGES : 'raise',
      v: { mood: 'stern', mouth: charging ? 'open' : undefined },
    } as const
    S.fig(P.look, x, 214, o)
    const hand = Kit.handOf(S, P.look, x, 214, o)
    Fives.roseBed(g, T, Kit.FLOOR + 2, 9)
    // They gather round the head of the lance, and then they are its thrust.
    const tip = charging ? { x: hand.x + 50, y: hand.y } : { x: hand.x + 18, y: hand.y - 34 }
    for (let i = 0; i < 150; i++) {
      const [lane, late] = [hx(i, 1, 9), hx(i, 2, 9)]
      const turn = 9 * T + 2.4 * i
      if (charging) {
        const k = 1.2 * late + 3.4 * (t - THRUSTS) - 0.9
        const wide = 6 + 42 * Math.min(1, k) * lane
        if (k > 0 && k < 1.3) petal(g, lerp(tip.x, 330, k), lerp(tip.y, 152, k) + wide * Math.sin(turn), 1.1 + lane, turn, i)
      } else if (i < 70) {
        const k = seg(t, RISES + 0.1 * late, THRUSTS)
        const r = lerp(150, 16, eOut(k)) * (0.6 + 0.6 * lane)
        petal(g, tip.x + r * Math.cos(turn), tip.y + 0.5 * r * Math.sin(turn), 1.2, turn, i)
      }
    }
    shine(g, tip.x, tip.y, 34, '#ffb0c0', charging ? 1 - gone : 0.8 * seg(t, 0.6, THRUSTS))
    Kit.impact(g, aim.x - 26, 152, 42, seg(t, 1.08, 1.44), '#ff8aa0', 4)
  })
  Kit.flare(S, '#ffd0d8', 0.4, THRUSTS, 1.03)
}

export const nefethUlt = {
  ult: {
    line: 'Пока не увижу это сияние ещё раз...',
    side: 'r',
    d: 1.6,
    sfx: [
      [0.1, 'glint'],
      [0.4, 'strum'],
      [0.95, 'swing'],
      [1.1, 'crit'],
      [1.3, 'break'],
    ],
    act: thrustOfRoses,
  },
} satisfies Partial<Kit.HeroFilms>
