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
  /** What they wear and the deed paints by itself. */
  readonly free?: string
  /** How much of their picture's left side is left out, where something stands in the way. */
  readonly see?: number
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

/** The outline of a ghostly flame on the point 0, 0, whose tips flicker. */
function tongues(T: number, size: number): number[] {
  const points: number[] = []
  for (let i = 0; i <= 16; i++) {
    const a = PI + (PI * i) / 16
    const tip = i % 2 ? 1 : 0.72
    const high = (118 - 50 * Math.abs(cos(a))) * tip * (1 + 0.12 * sin(9 * T + 2.3 * i + 5 * size))
    points.push(40 * size * cos(a) * (i % 2 ? 1.1 : 0.95) + (i % 2 ? 3 * sin(5 * T + i) : 0), -20 + high * size * sin(a))
  }
  for (let i = 1; i < 6; i++) points.push(size * (40 - 13.3 * i), -20 + size * (i % 2 ? 22 : 8))
  return points
}

/** Fire of uneven height, white at its heart, with its foot on the row `y`. */
function fire(g: Context, T: number, left: number, right: number, y: number, height: number): void {
  shine(g, (left + right) / 2, y - 0.4 * height, 0.6 * (right - left), '#ff6a20', 0.45)
  for (const [layer, col] of ['#b82810', '#ff6a1c', '#ffb838', '#fff0a0'].entries()) {
    const points = [left, y]
    for (let x = left; x <= right; x += 4) {
      const swell = 0.6 + 0.25 * sin(0.045 * x + 1.1 * T) + 0.15 * sin(0.1 * x - 2.3 * T)
      const tip = 1 - Math.abs(sin(0.075 * x + 0.9 * sin(0.03 * x + 2 * T) + 0.3 * layer))
      const lick = 1 - Math.abs(sin(0.19 * x - 3 * T + layer))
      points.push(x + 5 * sin(5 * T + 0.08 * x) * tip, y - swell * (0.2 + 0.6 * tip + 0.2 * lick) * height * (1 - 0.24 * layer))
    }
    poly(g, col, [...points, right, y])
  }
}

export const DEEDS: Readonly<Record<string, Deed>> = {
  grobrax: {
    from: 'raise',
    to: 'strike',
    x: 92,
    free: 'bat',
    v: { mouth: 'open' },
    before({ g, S, T, t, hand }) {
      // A star comes in, stays on the bat for the length of the blow, and goes back to where it belongs.
      const met = { x: 232, y: 124 }
      const k = t < 0 ? seg(t, -0.6, 0) : seg(t, 0.7, 1.8)
      const [x, y] = t < 0 ? [lerp(330, met.x, k), lerp(20, met.y, k)] : [lerp(met.x, 290, k), lerp(met.y, 40, k)]
      if (t >= 0) {
        const left = 1 - seg(t, 1.2, 2.4)
        lighter(g, () => {
          for (let i = 0; i < 11; i++) {
            const a = 0.57 * i + 0.2
            const [near, far] = [22 + 30 * seg(t, 0, 1), (i % 2 ? 56 : 84) * eOut(seg(t, 0, 0.3))]
            if (far > near)
              line(
                g,
                rgba('#ffe8a0', left),
                5,
                met.x + near * cos(a),
                met.y + near * sin(a),
                met.x + far * cos(a),
                met.y + far * sin(a),
              )
          }
          line(g, rgba('#ffe070', 0.8 * left), 9, met.x, met.y, x, y)
        })
        if (t < 0.5) S.shake(t, 4 * (1 - 2 * t))
      }
      bat(g, hand.x, hand.y, lerp(-0.9, 1.5, seg(t, -0.12, 0)), 1.8)
      shine(g, x, y, 60, '#ffe070', 1)
      Kit.star5(g, x, y, (t >= 0 && t < 0.7 ? 22 : 17) + 2 * sin(8 * T), t < 0 ? 9 * T : 0.2, '#fff2b0')
      blink(g, WHITE, t)
    },
  },
  grobrax_p: {
    from: 'raise',
    to: 'kneel',
    x: 150,
    v: { mood: 'serious' },
    behind({ g, T, k }) {
      Kit.flash(g, '#180818', 0.3)
      fire(g, T, -10, 330, 232, 80 + 110 * k)
      // The shield bends round him, and keeps a dark place free of the fire.
      ell(g, rgba('#2a0c10', 0.75 * k), 150, 226, 112, 150)
      shine(g, 150, 130, 120, '#ffb050', 0.7 * k)
    },
    before({ g, T, t, k }) {
      const glare = 0.7 + 0.3 * sin(6 * T)
      for (let row = 0; row < 2 && k > 0; row++) {
        const n = 13 + row
        for (let i = 0; i < n; i++) {
          const a = PI + (PI * (i + 0.5)) / n
          const up = seg(k, 0.6 * Math.abs(i / n - 0.5), 0.7 + 0.6 * Math.abs(i / n - 0.5))
          const [x, y] = [150 + (112 + 22 * row) * cos(a), 228 + (150 + 24 * row) * sin(a)]
          const hit = hx(i, row, 3 + Math.floor(4 * T)) > 0.7
          poly(g, rgba(hit ? '#fff0b0' : i % 2 ? '#ffc050' : '#e88828', up * (hit ? 0.95 : 0.75)), Kit.hexCorners(x, y, 14))
          lighter(g, () =>
            path(g, rgba('#fff0c0', 0.7 * up * glare), 2, [...Kit.hexCorners(x, y, 14), ...Kit.hexCorners(x, y, 14).slice(0, 2)]),
          )
        }
      }
      fire(g, T + 3, -10, 50, 246, 100 * k)
      fire(g, T + 5, 256, 330, 246, 110 * k)
      Kit.embers(g, T, 40, 5, 0, 320, 240)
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
      fire(g, T, 40, 330, 220, 90 + 70 * k)
      if (k > 0) S.foe('lithux_nightmare', 226, 232, 220, { a: k, tint: '#14060c', ta: 0.55 })
      shine(g, x, 110, 70, '#ffc080', 0.5)
    },
    before({ g, T, t, k, hand }) {
      Kit.embers(g, T, 30, 5, 0, 320, 240)
      placed(g, hand.x, hand.y, -0.3, 1, () => {
        poly(g, '#e8e4f0', [0, -3, 44, -1, 52, 2, 0, 3])
        Kit.rect(g, '#c83038', -6, -3, 10, 6)
      })
      // Where the point meets the dream it cracks, and light comes out.
      const [x, y] = [hand.x + 50, hand.y - 14]
      shine(g, x, y, 64 * k, '#ffe0a0', 1)
      for (let i = 0; i < 7 && k > 0; i++) {
        const a = 0.9 * i + 0.3
        const [r, bend] = [(30 + 34 * hx(i, 2, 6)) * k, a + 0.5 - hx(i, 1, 6)]
        const crack = [x, y, x + 0.5 * r * cos(a), y + 0.5 * r * sin(a), x + r * cos(bend), y + r * sin(bend)]
        lighter(g, () => path(g, '#ff8030', 5, crack))
        path(g, '#fff4d0', 2, crack)
      }
      Kit.spark(g, x, y, 30 + 6 * sin(20 * T), WHITE, k)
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
    behind({ g, T, k, hand }) {
      // The beams look for her, left and right of where she stands.
      for (const [i, foot] of [20, 300].entries()) {
        const top = (i ? 290 : 70) + 40 * sin(0.9 * T + 2 * i)
        lighter(g, () => poly(g, rgba('#fff0b0', 0.3 * k), [foot - 4, 240, foot + 4, 240, top + 34, 0, top - 34, 0]))
      }
      shine(g, hand.x + 12, hand.y - 30, 60 * k, '#ffd860', 1)
    },
    before({ g, T, t, k, hand }) {
      if (t < 0) return
      placed(g, hand.x + 9, hand.y - 18, 0.25 + 0.1 * sin(3 * T), 1.5, () => {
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
    x: 128,
    see: 140,
    v: { mood: 'stern', mouth: 'open' },
    behind({ g, S, x, k }) {
      Kit.flash(g, '#060a24', 0.35)
      shine(g, x, 110, 100, '#6090ff', 0.3 + 0.3 * k)
      // Her squad stands behind her.
      for (const [i, from] of [78, 34].entries()) S.foe('gynoid', from, 214 + 8 * i, 150 + 16 * i)
    },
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
  plugris: { from: 'pounce', to: 'thrust', x: 220, see: 130, v: { mouth: 'open' }, behind: called('plugris', 76), before: card },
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
    see: 60,
    v: { mouth: 'open' },
    behind({ g, x }) {
      // The lamp over the shelves: brown stands before gold.
      shine(g, x + 40, 90, 180, '#ffb040', 0.6)
    },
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
    behind({ g, T, k, x }) {
      // A cool dark falls on the stage, so that the wine-red is hers alone.
      Kit.flash(g, '#061430', 0.62)
      shine(g, x, 110, 110, '#90c0ff', 0.55)
      Kit.web(g, x, 100, 150 * k, k, 0.05 * T)
    },
    before({ g, S, T, t, k, hand, x }) {
      if (k <= 0) return
      const other = 2 * x - hand.x
      for (const from of [hand.x, other])
        for (let i = 0; i < 4; i++)
          line(g, rgba('#f0c0ff', 0.9), 1.5, from, hand.y + 4, from + 34 * (i - 1.5) + 4 * sin(6 * T + i), -4)
      for (const [i, at] of [30, 290].entries())
        Kit.bolt(g, at, -4, at + 20, 236, Math.floor(9 * T) + i, '#c070ff', 2 * (sin(7 * T + 2 * i) > -0.2 ? 1 : 0.3))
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
    behind({ g, S, T, k }) {
      if (k <= 0) return
      shine(g, 230, 130, 150 * k, '#30ffa0', 0.9)
      S.lamp({ at: [230, 90], colour: '#a0ffd0', reach: 200, shadow: '#04241c', depth: 0.7 })
      placed(g, 230, 216, 0.04 * sin(3 * T), 1.7 * k, () => {
        for (const [size, col] of [
          [1, '#0c8a58'],
          [0.82, '#28d890'],
          [0.62, '#a0ffc8'],
          [0.4, '#f4fff0'],
        ] as const)
          poly(g, col, tongues(T, size))
        for (const side of [-1, 1]) {
          poly(g, '#06281c', [4 * side, -46, 19 * side, -58 + 2 * sin(5 * T), 17 * side, -42])
          ell(g, '#fff0a0', 13 * side, -48, 2, 2)
        }
        ell(g, '#06281c', 0, -26, 9, 5 + 3 * sin(6 * T))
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
    x: 120,
    see: 135,
    v: { mood: 'smile', blush: true },
    before({ g, S, T, t, hand }) {
      const edge = { x: hand.x + 34, y: hand.y - 34 }
      // The cabbages of her fields fly at her, and she would not miss one of them.
      for (let i = 0; i < 5; i++) {
        const k = (0.9 * T + 0.2 * i) % 1
        // They come from the right, meet the blade and fly off over her head.
        const hit = seg(k, 0.5, 1)
        const [cx, cy] = hit
          ? [edge.x + 150 * hit - 14, edge.y - 130 * hit + 200 * hit * hit]
          : [lerp(350, edge.x, 2 * k), lerp(150 + 12 * i, edge.y, 2 * k)]
        smugCabbage(g, cx, cy, 2.6, hit ? 9 * hit : -0.3)
        if (hit) Kit.spark(g, edge.x, edge.y, 34, '#fff0a0', 1 - 3 * hit)
      }
      if (t > 0) S.shake(T, 1.5)
    },
  },
  ratio: {
    to: 'thrust',
    x: 92,
    see: 100,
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
    from: 'poise',
    to: 'thrust',
    x: 104,
    v: { mood: 'stern' },
    behind({ g, x, k }) {
      // The wall behind her stands in the light of her blade.
      shine(g, x + 30, 110, 190, '#9050ff', 0.7)
      shine(g, x, 120, 90, '#c890ff', 0.2 * k)
    },
    before({ g, T, t, k }) {
      if (k <= 0) return
      // Two short cuts, one over the other.
      for (const [i, way] of [1, -1].entries()) {
        const cut = seg(t, 0.16 * i, 0.16 * i + 0.12)
        const [x, y] = [232, 118]
        const [dx, dy] = [74 * cut, 62 * cut * way]
        lighter(g, () => poly(g, '#8040f0', [x - dx, y - dy, x + 9, y - 9 * way, x + dx, y + dy, x - 9, y + 9 * way]))
        poly(g, '#fff0ff', [x - dx, y - dy, x + 4, y - 4 * way, x + dx, y + dy, x - 4, y + 4 * way])
      }
      shine(g, 232, 118, 70, '#d0a0ff', 0.8 * k)
      for (let i = 0; i < 12; i++) {
        const [a, r] = [0.52 * i + 0.3 * T, (40 + 60 * hx(i, 1, 4)) * k]
        Kit.butterfly(g, 232 + r * cos(a), 118 + 0.9 * r * sin(a), 9, 8 * T + i, i % 2 ? '#d8a0ff' : '#9060ff', 0.95)
      }
      blink(g, '#d0a0ff', t)
    },
  },
  zibek: {
    to: 'cheer',
    x: 160,
    v: { mouth: 'open' },
    behind({ g, T, k, x }) {
      if (k <= 0) return
      // Each jet rises, bends and breaks into drops.
      for (const side of [-1, 1])
        for (let jet = 0; jet < 3; jet++) {
          const [foot, wide, high] = [54 + 14 * jet, 34 + 16 * jet, (190 - 46 * jet) * k]
          const at = (u: number): [x: number, y: number] => [x + side * (foot + wide * u * (1 + u)), 222 - high * 4 * u * (1 - u)]
          const stream = Array.from({ length: 15 }, (_, i) => at(0.042 * i)).flat()
          path(g, '#6ac4f8', 8 - 1.5 * jet, stream)
          path(g, '#e8faff', 3, stream)
          for (let i = 0; i < 26; i++) {
            const u = 0.5 + (0.5 * (i + ((12 * T) % 1))) / 26
            const [dropX, y] = at(u)
            const off = 44 * (u - 0.5) * (hx(i, jet, 8) - 0.5)
            ell(g, i % 3 ? '#8ad4ff' : '#f4fdff', dropX + off, y + 0.5 * off, 3.6 - 2 * u, 5.4 - 2.4 * u)
          }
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
