// What heroes without a programme do in their own picture: one move each, and what comes of it.
import type { Context } from '../../../art/canvas.ts'
import type { PoseName } from '../../../art/people/figure/pose.ts'
import type { Look } from '../../../art/people/look.ts'
import { Ragefleth } from '../../../cine/spirits/ragefleth.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { smugCabbage } from '../../blast/props/creatures.ts'
import { bat } from '../../blast/props/things.ts'
import * as Forces from '../../intros/props/forces.ts'
import { crowd } from '../../intros/props/town-things.ts'
import * as Trades from '../../intros/props/trades.ts'
import * as Kit from './kit.ts'

const { ell, eOut, hx, LH, lerp, lighter, line, path, placed, poly, rect, rgba, ring, seg, shine } = Kit
const { cos, sin, PI } = Math
const WHITE = '#ffffff'

export interface Done {
  readonly g: Context
  readonly S: Kit.CineStage
  readonly T: number
  /** Seconds since it was done; less than 0 before. */
  readonly t: number
  /** Runs from 0 to 1 in the first half second. */
  readonly k: number
  /** The hand that does it, and the middle of the breast. */
  readonly hand: Kit.Point
  readonly x: number
  readonly y: number
}

type Paint = (D: Done) => void

export interface Deed {
  readonly from?: PoseName
  readonly to: PoseName
  readonly x?: number
  readonly v?: Look
  /** What they look like once it is done. */
  readonly then?: () => Look
  readonly behind?: Paint
  readonly before?: Paint
}

/** A blink of light at the moment itself. */
const blink = (g: Context, col: string, t: number): void => {
  if (t >= 0) Kit.flash(g, col, 0.7 * (1 - t / 0.25))
}

/** Whoever signed for an inner double calls it: the card breaks, and it steps out of the picture to the point. */
const called =
  (id: string, at: number): Paint =>
  ({ g, T, t, k }) => {
    if (t < 0) return
    const { ART, baseOf, draw } = Ragefleth
    const spirit = baseOf(id) ?? ''
    shine(g, at, 110, 130 * k, ART[spirit].col, 0.8)
    draw(g, spirit, at, 224 + 3 * sin(2 * T), lerp(90, 178, k), { t: T, flip: at > 160 })
    Kit.shards(g, 0.5 * t, at, 120, 14, 4, '#a8d0ff', 90)
  }

const card: Paint = ({ g, t, hand }) => {
  if (t < 0.12) placed(g, hand.x, hand.y - 14, 0, 1.8, () => Kit.rageflethCard(g, 0, 0, Math.max(0, t + 0.5), 0.5))
}

/** Rings that run out from the point. */
function waves(g: Context, T: number, x: number, y: number, r: number, col: string): void {
  lighter(g, () => {
    for (let i = 0; i < 3; i++) {
      const k = (0.8 * T + i / 3) % 1
      ring(g, rgba(col, 0.8 * (1 - k)), 3, x, y, 12 + r * k)
    }
  })
}

/** Things that rise, or fall with a `speed` below 0, all over the picture. */
function many(T: number, n: number, speed: number, paint: (x: number, y: number, i: number) => void): void {
  for (let i = 0; i < n; i++) {
    const k = (((speed * T + hx(i, 1, 77)) % 1) + 1) % 1
    paint(340 * hx(i, 2, 77) - 10 + 8 * sin(2 * T + i), LH * (1 - k), i)
  }
}

const staff = (g: Context, T: number, col: string): void => {
  for (let row = 0; row < 5; row++) {
    const points: number[] = []
    for (let x = -10; x <= 330; x += 20) points.push(x, 74 + 9 * row + 14 * sin(0.024 * x + 2 * T))
    path(g, rgba(col, 0.7), 1.5, points)
  }
  for (let i = 0; i < 9; i++) {
    const x = ((40 * i + 60 * T) % 360) - 20
    const y = 74 + 9 * (i % 5) + 14 * sin(0.024 * x + 2 * T)
    ell(g, '#fff0d0', x, y, 6, 4.5, -0.4)
    line(g, '#fff0d0', 2, x + 5, y - 1, x + 5, y - 22)
  }
}

export const DEEDS: Readonly<Record<string, Deed>> = {
  grobrax: {
    from: 'raise',
    to: 'strike',
    x: 92,
    v: { mouth: 'open' },
    before({ g, T, t, hand }) {
      bat(g, hand.x, hand.y, lerp(-0.9, 1.5, seg(t, -0.12, 0)), 1.8)
      // A star comes in, and goes back to where it belongs.
      const met = { x: 192, y: 118 }
      const k = t < 0 ? seg(t, -0.6, 0) : seg(t, 0.05, 0.5)
      const [x, y] = t < 0 ? [lerp(330, met.x, k), lerp(20, met.y, k)] : [lerp(met.x, 262, k), lerp(met.y, 44, eOut(k))]
      shine(g, x, y, 46, '#ffe070', 0.9)
      if (t >= 0) {
        lighter(g, () => {
          line(g, rgba('#ffe070', 0.9 * (1 - seg(t, 0.3, 0.8))), 7, met.x, met.y, x, y)
          ring(g, rgba(WHITE, 1 - seg(t, 0, 0.5)), 4, met.x, met.y, 10 + 150 * t)
        })
      }
      Kit.star5(g, x, y, 15 + 2 * sin(8 * T), t < 0 ? 9 * T : 0.2, '#fff2b0')
      blink(g, WHITE, t)
    },
  },
  grobrax_p: {
    from: 'raise',
    to: 'kneel',
    x: 150,
    v: { mood: 'serious' },
    behind({ g, T, k }) {
      Kit.flash(g, '#180818', 0.55)
      for (let row = 0; row < 5 && k > 0; row++) {
        for (let column = 0; column < 9; column++) {
          const plate = rgba(hx(column, row, 3) > 0.5 ? '#ffd070' : '#d87820', 0.6 * k)
          poly(g, plate, Kit.hexCorners(40 * column + (row % 2 ? 20 : 0), 50 + 35 * row + 60 * (1 - k), 20))
        }
      }
      Forces.fireWall(g, T, -10, 330, 232, 130 * k, 0.9)
    },
    before({ g, T, t, k }) {
      Kit.embers(g, T, 40, 5, 0, 320, 240)
      Forces.fireWall(g, T, -10, 90, 248, 60 * k, 0.9)
      Forces.fireWall(g, T, 230, 330, 248, 60 * k, 0.9)
      blink(g, '#ffa040', t)
    },
  },
  scar: {
    to: 'reach',
    x: 116,
    v: { mood: 'stern' },
    behind({ S, g, T, k, x }) {
      // The fire is behind him, and what he dreams stands up in it.
      shine(g, 190, 130, 190, '#ff7a20', 0.5 + 0.4 * k)
      Forces.fireWall(g, T, 60, 330, 216, 60 + 60 * k, 0.8)
      if (k > 0) S.foe('lithux_nightmare', 226, 232, 220, { a: k, tint: '#14060c', ta: 0.55 })
      shine(g, x, 110, 70, '#ffc080', 0.5)
    },
    before({ g, T, t, hand }) {
      Kit.embers(g, T, 30, 5, 0, 320, 240)
      placed(g, hand.x, hand.y, -0.3, 1, () => {
        poly(g, '#e8e4f0', [0, -3, 44, -1, 52, 2, 0, 3])
        Kit.rect(g, '#c83038', -6, -3, 10, 6)
      })
      blink(g, '#ffb060', t)
    },
  },
  skazhegy: {
    from: 'reach',
    to: 'lift',
    x: 206,
    v: { mood: 'stern' },
    behind({ g, x, k }) {
      // The moon is near, so that he stands out from it.
      ell(g, '#e8402c', x + 14, 86, 92, 92)
      ell(g, '#ff7048', x + 6, 78, 78, 78)
      shine(g, x + 14, 86, 150, '#ff5030', 0.3 + 0.4 * k)
    },
    before({ g, T, t, k, hand }) {
      placed(g, hand.x, hand.y, 0, 1.5, () => Kit.crackBlade(g, 0, 0, lerp(0.2, -1.45, k), 74, 1, k))
      shine(g, hand.x + 4, hand.y - 50, 60 * k, '#50ffb0', 0.6)
      many(T, 22, 0.2, (x, y, i) => ell(g, i % 2 ? '#ff8060' : '#ffe0d0', x, y, 2, 2))
      blink(g, '#a0ffd0', t)
    },
  },
  shozhim: {
    to: 'cheer',
    x: 150,
    then: () => CHARS.shozhim.pinkLook ?? {},
    behind({ g, T, k, x }) {
      if (k <= 0) return
      Kit.flash(g, '#8a1060', 0.75 * k)
      lighter(g, () => {
        for (let i = 0; i < 12; i++) {
          const a = (PI * i) / 6 + 0.3 * T
          poly(g, rgba('#ff50a8', 0.4 * k), [
            x,
            120,
            x + 300 * cos(a),
            120 + 300 * sin(a),
            x + 300 * cos(a + 0.2),
            120 + 300 * sin(a + 0.2),
          ])
        }
      })
      Kit.heart(g, x, 112, 84 * k, '#fff0f8', 0.95)
    },
    before({ g, T, t, k }) {
      if (k > 0) Forces.hearts(g, T, 16, k)
      blink(g, WHITE, t)
    },
  },
  blipefor: {
    to: 'lift',
    x: 190,
    v: { mood: 'sly' },
    behind({ g, T, k }) {
      for (const [i, foot] of [40, 290].entries()) {
        const top = 160 + 90 * sin(0.9 * T + 2 * i)
        lighter(g, () => poly(g, rgba('#fff0b0', 0.35 * k), [foot - 4, 240, foot + 4, 240, top + 40, 0, top - 40, 0]))
      }
    },
    before({ g, T, t, k, hand }) {
      if (t < 0) return
      shine(g, hand.x, hand.y - 16, 50, '#ffd860', 0.9)
      placed(g, hand.x, hand.y - 12, 0.1 * sin(3 * T), 1.5, () => {
        poly(g, '#ffd050', [-12, -18, 12, -18, 8, 0, 3, 5, -3, 5, -8, 0])
        Kit.rect(g, '#d89020', -2, 4, 4, 6)
        Kit.rect(g, '#a86818', -8, 9, 16, 4)
        for (const side of [-1, 1]) Kit.arc(g, '#ffd050', 3, 12 * side, -11, 5, 6)
        Kit.rect(g, '#fff4c0', -7, -16, 3, 12)
      })
      // The receipt that she leaves.
      placed(g, lerp(hand.x, 70, k), lerp(hand.y, 150, k) + 30 * ((0.3 * t) % 1), 0.5 * sin(3 * T), 1.4, () => {
        Kit.rect(g, '#f8f4e4', -13, -17, 26, 34)
        for (let i = 0; i < 3; i++) Kit.rect(g, '#8a8078', -9, -12 + 6 * i, 18 - 5 * (i % 2), 2)
        ell(g, '#d82838', 2, 10, 5, 4)
        poly(g, '#d82838', [-3, 8, -2, 1, 2, 6, 6, 1, 7, 8])
      })
    },
  },
  klidryfax: {
    to: 'aim',
    x: 96,
    v: { mood: 'stern', mouth: 'open' },
    before({ g, T, t, hand }) {
      placed(g, hand.x + 4, hand.y - 2, 0, 1.5, () => {
        Kit.rect(g, '#e04858', -4, -5, 16, 7)
        Kit.rect(g, '#f0e8ff', 12, -4, 8, 4)
        ell(g, '#60e0ff', 21, -2, 3, 4)
        Kit.rect(g, '#303868', -2, 1, 5, 8)
      })
      if (t < 0) return
      const shot = 1 - ((1.6 * t) % 1)
      lighter(g, () => {
        for (const [col, w] of [
          ['#40c0ff', 14 * shot],
          [WHITE, 5 * shot],
        ] as const)
          line(g, rgba(col, 0.9), w, hand.x + 36, hand.y - 4, 330, hand.y - 4)
      })
      waves(g, T, hand.x + 40, hand.y - 4, 30, '#80e8ff')
      shine(g, 300, hand.y - 4, 70 * shot, '#60d0ff', 1)
    },
  },
  beplar: { from: 'reach', to: 'cheer', x: 216, v: { mouth: 'open' }, behind: called('beplar', 104), before: card },
  pazhaglyn: { from: 'reach', to: 'lift', x: 200, v: { mood: 'serious' }, behind: called('pazhaglyn', 84), before: card },
  plugris: { from: 'pounce', to: 'thrust', x: 190, v: { mouth: 'open' }, behind: called('plugris', 84), before: card },
  tregegli: {
    to: 'open',
    x: 206,
    v: { mood: 'smile' },
    behind: called('tregegli', 92),
    before(D) {
      card(D)
      if (D.t >= 0) Forces.petals(D.g, D.T, 26, 5, '#ff8ab0')
    },
  },
  bredipal: {
    from: 'raise',
    to: 'strike',
    x: 110,
    v: { mouth: 'open' },
    before({ g, T, t, k, hand }) {
      const points: number[] = []
      for (let i = 0; i <= 40 * k; i++) {
        const a = 0.42 * i + T
        points.push(hand.x + 4.4 * i, hand.y + (10 + 0.9 * i) * sin(a))
      }
      if (points.length < 4) return
      lighter(g, () => path(g, rgba('#ffc030', 0.5), 8, points))
      path(g, '#ffe890', 3, points)
      const [x, y] = points.slice(-2)
      placed(g, x, y, 0.4 * cos(5 * T), 1.4, () => poly(g, WHITE, [-6, -3, 34, 0, -6, 3]))
      shine(g, x, y, 40, '#ffe890', 0.8)
      blink(g, '#ffe0a0', t)
    },
  },
  drefledux: {
    to: 'lift',
    x: 150,
    v: { mood: 'serious' },
    behind({ g, T, k, x }) {
      // A pillar of water, and the dragon's light in it.
      lighter(g, () => {
        for (const [half, a] of [
          [70, 0.25],
          [46, 0.3],
          [20, 0.4],
        ])
          Kit.rect(g, rgba('#50e8d8', a * k), x - half, 0, 2 * half, 230)
      })
      for (let i = 0; i < 6 && k > 0; i++)
        Kit.arc(g, rgba('#c8fff4', 0.8 * k), 3, x, 220 - ((60 * T + 40 * i) % 230), 78, 16, PI, 2 * PI)
    },
    before({ g, T, t, k, x }) {
      if (k <= 0) return
      for (let i = 0; i < 6; i++) Kit.arc(g, rgba('#c8fff4', 0.9 * k), 3, x, 220 - ((60 * T + 40 * i) % 230), 78, 16, 0, PI)
      many(T, 30, 0.7, (dropX, y) => ell(g, '#d8fff8', dropX, y, 2, 4))
      blink(g, '#a0fff0', t)
    },
  },
  flyhusi: {
    to: 'open',
    x: 160,
    v: { mood: 'smile' },
    behind: ({ g, T, k, x }) => Kit.web(g, x, 100, 150 * k, k, 0.05 * T),
    before({ g, S, T, t, k, hand, x }) {
      if (k <= 0) return
      const other = 2 * x - hand.x
      for (const from of [hand.x, other])
        for (let i = 0; i < 4; i++)
          line(g, rgba('#f0c0ff', 0.9), 1.5, from, hand.y + 4, from + 34 * (i - 1.5) + 4 * sin(6 * T + i), -4)
      for (const [i, at] of [30, 290].entries())
        Kit.bolt(g, at, -4, at + 20, 236, Math.floor(9 * T) + i, '#c070ff', 5 * (sin(7 * T + 2 * i) > -0.2 ? 1 : 0.3))
      blink(g, '#e0a0ff', t)
      if (t < 0.4) S.shake(t, 3)
    },
  },
  fytry: {
    from: 'raise',
    to: 'reach',
    x: 150,
    v: { mood: 'stern' },
    behind({ g, T, k }) {
      if (k > 0)
        placed(g, 0, 0, 0, 1, () => {
          g.globalAlpha *= k
          staff(g, T, '#ffb0a0')
        })
    },
    before({ g, T, t, hand }) {
      line(g, '#a02030', 4, hand.x - 4, hand.y + 2, hand.x + 40, hand.y - 22)
      shine(g, hand.x + 40, hand.y - 22, 26, '#ffb0a0', 0.9)
      Forces.petals(g, T, 24, 8, '#ff3048', seg(t, 0, 0.4))
    },
  },
  geglamain: {
    from: 'raise',
    to: 'strike',
    x: 110,
    v: { mood: 'stern' },
    before({ g, T, t, k }) {
      if (k <= 0) return
      const cut = 1 - 0.6 * seg(t, 0.4, 1.2)
      lighter(g, () => {
        Kit.crescent(g, 176, 130, 104 * k, -0.5, '#80c8ff', 0.9 * cut)
        Kit.crescent(g, 182, 130, 84 * k, -0.5, WHITE, cut)
      })
      many(T, 34, -0.25, (x, y) => ell(g, WHITE, x, y, 2, 2))
      blink(g, '#c0e0ff', t)
    },
  },
  greplek: {
    to: 'open',
    x: 140,
    v: { mood: 'sly' },
    before({ g, T, t, k }) {
      if (k <= 0) return
      many(T, 26, -0.45, (x, y, i) => Trades.coin(g, x, y, 8, 5 * T + i))
      placed(g, 244, 206 - 34 * Math.abs(sin(4 * T)), 0.15 * sin(4 * T), 2.6, () => Kit.dethain(g, 0, 0, 1))
      blink(g, '#ffd860', t)
    },
  },
  grorax: {
    to: 'lift',
    x: 96,
    v: { mouth: 'open' },
    behind({ g, T, t, k }) {
      if (t < 0) return
      Kit.boom(g, 226, 150, Math.min(0.55, 0.9 * t), '#ff7a20')
      shine(g, 226, 150, 190 * k, '#ffb040', 0.9)
      ell(g, '#ffe8a0', 226, 150, 44 * k, 50 * k)
      poly(g, '#ffc860', [212, 150, 240, 150, 250, 60, 202, 60])
      ell(g, '#ff9a40', 226, 56, 64 * k, 28 * k)
      ell(g, '#ffd890', 222, 50, 46 * k, 18 * k)
      waves(g, T, 226, 150, 170, '#ffe0a0')
    },
    before({ g, S, T, t, hand }) {
      if (t < 0) Kit.circles(g, T, 226, 150, 4, 1 + t, 1)
      else S.shake(t, 5 * (1 - seg(t, 0, 1)))
      shine(g, hand.x, hand.y - 40, 44, '#ff5030', 0.8)
      blink(g, '#fff0c0', t)
    },
  },
  klehogyth: {
    from: 'raise',
    to: 'thrust',
    x: 96,
    v: { mood: 'serious' },
    behind({ g, k, T, x, y }) {
      // Against the flash of his own thunder.
      rect(g, rgba('#08041c', 0.55 * k), 0, 0, Kit.LW, LH)
      shine(g, x, y - 10, 90 + 40 * k, '#c8a0ff', 0.5 + 0.4 * k + 0.1 * sin(9 * T))
    },
    before({ g, S, T, t, k, hand }) {
      if (k <= 0) return
      const tip = { x: hand.x + 62, y: hand.y }
      const flicker = Math.floor(10 * T)
      Kit.bolt(g, tip.x - 14, -4, tip.x, tip.y, flicker, '#d8b0ff', 9)
      for (const [i, y] of [70, 130, 214].entries())
        Kit.bolt(g, tip.x, tip.y, 324, y, flicker + 3 * i, '#b878ff', i === 1 ? 9 : 4)
      shine(g, tip.x, tip.y, 46 + 8 * sin(20 * T), '#ffffff', 0.9)
      if (t < 0.4) S.shake(t, 4)
      blink(g, '#e8c8ff', t)
    },
  },
  kusaith: {
    from: 'guard',
    to: 'reach',
    x: 116,
    v: { mood: 'pout' },
    behind({ g, T, k }) {
      if (k <= 0) return
      shine(g, 230, 120, 130 * k, '#30ffa0', 0.7)
      placed(g, 230, 214, 0.06 * sin(3 * T), 1.7 * k, () => {
        const sway = 6 * sin(4 * T)
        poly(g, '#20b878', [
          -34,
          0,
          -40,
          -54,
          -18 + sway,
          -112,
          -6,
          -78,
          12 + sway,
          -126,
          20,
          -76,
          40,
          -50,
          32,
          0,
          14,
          -12,
          0,
          2,
          -16,
          -12,
        ])
        poly(g, '#60f0b0', [-24, -8, -28, -50, -10 + sway, -92, 4, -66, 14 + sway, -98, 28, -48, 22, -8, 8, -18, -10, -18])
        for (const side of [-1, 1]) poly(g, '#0a2a1c', [4 * side, -48, 20 * side, -58, 18 * side, -44])
        poly(g, '#0a2a1c', [-20, -36, -10, -30, 0, -34, 10, -30, 20, -36, 12, -20, -12, -20])
      })
    },
    before({ g, T, k }) {
      for (let i = 0; i < 5 && k > 0; i++) Kit.foxfire(g, 30 + 64 * i, 60 + 16 * sin(2 * T + 2 * i), 0.7, T + i, k)
    },
  },
  nefeth: {
    to: 'lift',
    x: 150,
    v: { mood: 'smile' },
    behind({ g, T, k, x }) {
      lighter(g, () => {
        for (let i = 0; i < 10; i++) {
          const a = (PI * i) / 5 + 0.2 * T
          poly(g, rgba('#ff7090', 0.35 * k), [
            x,
            90,
            x + 260 * cos(a),
            90 + 260 * sin(a),
            x + 260 * cos(a + 0.25),
            90 + 260 * sin(a + 0.25),
          ])
        }
      })
    },
    before({ g, T, t, k, hand }) {
      placed(g, hand.x, hand.y - 8, 0, 1, () => Kit.rose(g, 0, 0, 9 + 9 * k, '#ff3050'))
      if (k > 0) Forces.petals(g, T, 40, 8, '#ff5070')
      blink(g, '#ffd0d8', t)
    },
  },
  nemok: {
    to: 'open',
    x: 160,
    v: { mood: 'serious' },
    behind({ g, T, k, x }) {
      if (k <= 0) return
      for (const [i, r] of [70, 100, 128].entries())
        Kit.tickedRing(g, rgba(i % 2 ? '#ffc0f0' : '#ffe080', 0.9 * k), x, 96, r * k, r * k, (i % 2 ? 1 : -1) * 0.6 * T, 0.88, 24)
      // The third eye opens over her.
      const open = 16 * k
      shine(g, x, 26, 70, '#ff90e0', 0.9 * k)
      poly(g, '#fff0fa', [x - 44, 26, x - 20, 26 - open, x + 20, 26 - open, x + 44, 26, x + 20, 26 + open, x - 20, 26 + open])
      ell(g, '#ff60c0', x, 26, 13, open)
      ell(g, '#40103a', x, 26, 5, 0.7 * open)
    },
    before: ({ g, t }) => blink(g, '#ffc0f0', t),
  },
  quavrol: {
    to: 'open',
    x: 130,
    v: { mood: 'smile' },
    behind({ g, T, k }) {
      if (k <= 0) return
      // The coffin is open: a garden comes out.
      shine(g, 262, 130, 120 * k, '#fff0a0', 0.8)
      poly(g, '#fff8d0', [250, 76, 274, 76, 286, 112, 276, 204, 248, 204, 238, 112])
      for (let i = 0; i < 16; i++) {
        const [a, r] = [hx(i, 1, 5) * 2 * PI, (30 + 60 * hx(i, 2, 5)) * k]
        Kit.flower(g, 262 + 0.6 * r * cos(a), 134 + r * sin(a), 8 + 5 * hx(i, 3, 5), T + i, i % 3 ? WHITE : '#ffd860', 1)
      }
    },
    before({ g, T, t, k }) {
      if (k > 0) Forces.petals(g, T, 26, 3, '#f4ffe8')
      blink(g, '#fff8d0', t)
    },
  },
  rageplo: {
    from: 'guard',
    to: 'open',
    x: 150,
    v: { mood: 'smile', blush: true },
    before({ g, S, T, t, x }) {
      // The cabbages of her fields fly at her, and she would not miss one of them.
      for (let i = 0; i < 5; i++) {
        const k = (0.9 * T + 0.2 * i) % 1
        const side = i % 2 ? 1 : -1
        const hit = k > 0.6
        const way = hit ? 1 + (k - 0.6) : k / 0.6
        const from = x + side * 200
        const [cx, cy] = hit
          ? [x + side * (34 + 260 * (k - 0.6)), 100 + 20 * i - 120 * (k - 0.6)]
          : [lerp(from, x + side * 34, way), 100 + 20 * i]
        smugCabbage(g, cx, cy, 2.6, side * (hit ? 6 * k : -0.3))
        if (hit) Kit.spark(g, x + side * 30, 100 + 20 * i, 30, '#fff0a0', 1 - (k - 0.6) / 0.3)
      }
      if (t > 0) S.shake(T, 1.5)
    },
  },
  ratio: {
    to: 'thrust',
    x: 92,
    v: { mood: 'stern', mouth: 'open' },
    before({ g, T, t, k, hand }) {
      if (k <= 0) return
      const [x, y] = [236, 112]
      shine(g, x, y, 100 * k, '#ffd060', 0.6)
      lighter(g, () => {
        for (const [r, sides, turn] of [
          [70, 3, 0.5],
          [70, 4, -0.4],
          [50, 6, 0.8],
        ]) {
          const points = Array.from({ length: sides + 1 }, (_, i) => turn * T + (2 * PI * i) / sides).flatMap((a) => [
            x + r * k * cos(a),
            y + r * k * sin(a),
          ])
          path(g, '#ffe8a0', 2.5, points)
        }
        ring(g, '#ffe8a0', 3, x, y, 72 * k)
        line(g, rgba(WHITE, 1 - seg(t, 0.1, 0.6)), 5, hand.x, hand.y, x, y)
      })
      Kit.star5(g, x, y, 12, T, WHITE)
      blink(g, '#ffe8a0', t)
    },
  },
  rise: {
    to: 'lift',
    x: 160,
    v: { mouth: 'open', blush: true },
    behind({ g, T, k, x }) {
      for (const [i, foot] of [40, 110, 210, 280].entries())
        lighter(g, () =>
          poly(g, rgba(['#ff70c8', '#80d0ff', '#ffe070', '#c080ff'][i], 0.6 * k), [
            foot + 30 * sin(T + i),
            0,
            x - 70 + 36 * i,
            230,
            x - 38 + 36 * i,
            230,
          ]),
        )
    },
    before({ g, T, t, k }) {
      if (k > 0) Forces.hearts(g, T, 14, k)
      crowd(g, T, 222)
      blink(g, '#ffc0e8', t)
    },
  },
  rotodram: {
    to: 'open',
    x: 150,
    v: { mood: 'smile' },
    behind({ g, T, k, x }) {
      if (k <= 0) return
      shine(g, x, 110, 130 * k, '#80f0ff', 0.5)
      for (let i = 0; i < 6; i++)
        Kit.crystal(
          g,
          x + 70 * k * cos((PI * i) / 3 + 0.2 * T),
          106 + 70 * k * sin((PI * i) / 3 + 0.2 * T),
          46 * k,
          (PI * i) / 3 + 0.2 * T,
          0.95,
        )
    },
    before({ g, T, t, k }) {
      if (k > 0)
        for (let i = 0; i < 14; i++)
          Kit.flower(g, 340 * hx(i, 1, 9) - 10 + 10 * sin(T + i), LH * ((0.2 * T + hx(i, 2, 9)) % 1), 7, T + i, '#ffd0e0', 1)
      blink(g, '#d0f8ff', t)
    },
  },
  skofyblak: {
    to: 'thrust',
    x: 100,
    v: { mood: 'sly' },
    behind: ({ g, k, x, y }) => shine(g, x, y, 90 * k, '#30c0ff', 0.8),
    before({ g, T, t, k }) {
      if (k <= 0) return
      for (const [i, [x, y]] of [
        [196, 40],
        [236, 78],
        [186, 116],
        [246, 142],
      ].entries())
        if (t > 0.13 * i) Kit.hackWin(g, x, y, 92, 52, i % 2 ? 'WIN' : 'HACK', i % 2 ? '#ff50c0' : '#40e0ff', 1, i, T)
      Kit.glitch(g, T, 0, 0, 320, 240, 0.5, 3)
    },
  },
  vegyx: {
    from: 'raise',
    to: 'strike',
    x: 116,
    v: { mood: 'stern' },
    before({ g, T, t, k }) {
      if (k <= 0) return
      const cut = 1 - 0.5 * seg(t, 0.4, 1.2)
      lighter(g, () => {
        Kit.crescent(g, 180, 128, 100 * k, -0.4, '#a050ff', cut)
        Kit.crescent(g, 186, 128, 80 * k, -0.4, '#f0d8ff', cut)
      })
      for (let i = 0; i < 12; i++)
        Kit.butterfly(
          g,
          190 + (40 + 60 * hx(i, 1, 4)) * cos(T + i),
          110 + (30 + 60 * hx(i, 2, 4)) * sin(0.8 * T + 2 * i),
          9,
          8 * T + i,
          i % 2 ? '#d8a0ff' : '#9060ff',
          0.95,
        )
      blink(g, '#d0a0ff', t)
    },
  },
  zibek: {
    to: 'cheer',
    x: 160,
    v: { mouth: 'open' },
    behind({ g, T, k, x }) {
      if (k <= 0) return
      for (const side of [-1, 1])
        for (let jet = 0; jet < 3; jet++) {
          const points: number[] = []
          for (let i = 0; i <= 12; i++)
            points.push(x + side * (20 + (8 + 3 * jet) * i), 220 - (200 - 30 * jet) * k * sin((PI * i) / 12) + 2 * sin(9 * T + i))
          lighter(g, () => path(g, rgba('#a0e8ff', 0.5), 10, points))
          path(g, '#f0fcff', 3, points)
        }
      Kit.arc(g, rgba('#ff9090', 0.7 * k), 6, x, 190, 150, 150, PI, 2 * PI)
      Kit.arc(g, rgba('#ffe890', 0.7 * k), 6, x, 190, 144, 144, PI, 2 * PI)
      Kit.arc(g, rgba('#90e8c0', 0.7 * k), 6, x, 190, 138, 138, PI, 2 * PI)
    },
    before({ g, T, t, k }) {
      if (k > 0) many(T, 30, -0.6, (x, y) => ell(g, '#e0f8ff', x, y, 2, 4))
      blink(g, '#d0f4ff', t)
    },
  },
}
