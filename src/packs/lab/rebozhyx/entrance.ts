// Rebozhyx's entrance: three of her wait for the pass, while a letter gets away.
import type { Context } from '../../../art/canvas.ts'
import { hx, LH, path, poly, shadow } from '../../../cine/cut-ins/kit.ts'
import { DEEDS } from '../../../draws/intros/deeds.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { addEntrance, intro5 } from '../../scene-kit.ts'
import * as Lab from '../scenes/props.ts'

const { sin } = Math

/** The meadow that she came over, with a cottage that still waits for its letter. */
function hills(g: Context, T: number): void {
  for (const [i, [top, col, edge]] of (
    [
      [128, '#8c7c3c', '#d8b860'],
      [146, '#6c7c34', '#b8b450'],
      [176, '#4c6c30', '#8ca848'],
    ] as const
  ).entries()) {
    const ridge = Array.from({ length: 45 }, (_, n) => [10 * n - 60, top + 9 * sin(0.018 * (10 * n) + 2.1 * i)]).flat()
    poly(g, edge, [...ridge, 384, LH, -64, LH])
    poly(g, col, [...ridge.map((at, n) => (n % 2 ? at + 2 : at)), 384, LH, -64, LH])
  }
  shadow(g, 268, 184, 90)
  Lab.toyHouse(g, 268, 184, { s: 1.1, open: 1 })
  for (let i = 0; i < 70; i++) {
    const [x, near] = [440 * hx(i, 1, 57) - 60, hx(i, 2, 57)]
    const y = 150 + 84 * near
    path(g, i % 2 ? '#8cb04c' : '#3c5828', 1, [x, y, x + 2 * sin(2 * T + i), y - 4 - 6 * near])
    if (i % 3 === 0) Lab.petalFlower(g, x + 2 * sin(2 * T + i), y - 5 - 6 * near, 2.5 + 2.5 * near, 1)
  }
}

addEntrance(
  'rebozhyx',
  intro5({
    line: 'Вам посылка! Это я. Простите, что так долго шла!',
    col: '#ffd890',
    trail: '#fff4d8',
    from: [20, 20],
    to: [160, 150],
    sfx: [
      [0.2, 'select'],
      [0.85, 'sparkle'],
      [1.55, 'whoosh'],
      [2.2, 'glint'],
      [2.8, 'star5'],
    ],
    scene(g, T, shot, S, P) {
      Lab.goldSky(g, T, shot === 2 ? 150 : 172)
      if (shot === 2) hills(g, T)
      else Lab.seeds(g, T, 10, 175, 0.9)
      if (shot === 0) {
        for (const x of [110, 160, 210]) {
          shadow(g, x, 176, 26)
          S.fig(P.look, x, 176, { tint: '#6a3414', ta: 0.8, flip: x === 210 })
        }
        Lab.letter(g, ((40 * T) % 360) - 20, 60 + 8 * sin(2 * T), 1, 0.3 * sin(3 * T))
      }
    },
    holds: (g, T, { x, y }) => Lab.letter(g, x - 6, y - 8, 1.5, -0.1 + 0.06 * sin(2 * T)),
  }),
)

// The letter arrives. It was worth the wait.
DEEDS.rebozhyx = {
  from: 'run',
  to: 'reach',
  x: 104,
  at: [262, 200],
  v: { mood: 'smile', mouth: 'open' },
  behind({ S, g, t }) {
    const glad = t > 0.45
    shadow(g, 236, 226, 60)
    S.fig('xz_granny', 236, 226, {
      k: 2,
      s: 0.84,
      flip: true,
      pose: glad ? 'cheer' : t > 0 ? 'reach' : 'stand',
      v: glad ? { mood: 'smile', blush: true } : { mood: 'flat' },
    })
  },
  before({ g, t, T, hand }) {
    const given = Kit.eOut(Kit.seg(t, 0.2, 0.45))
    Lab.letter(g, Kit.lerp(hand.x + 10, 232, given), Kit.lerp(hand.y - 4, 54, given), Kit.lerp(2.6, 1.9, given), 0.1 * sin(3 * T))
    for (let i = 0; i < 12 && t > 0.45; i++) {
      const k = (0.5 * (t - 0.45) + i / 12) % 1
      Kit.heart(
        g,
        236 + 90 * (Kit.hx(i, 1, 4) - 0.5) + 8 * sin(3 * T + i),
        150 - 130 * k,
        6 + (i % 3),
        '#ff8a80',
        Math.min(1, 3 - 3 * k),
      )
    }
  },
}
