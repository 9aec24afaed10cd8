// The floating lotuses, which open and close as they breathe.
import { type Brush, glowing, leaf } from '../kit.ts'
import type { FoePainter } from '../table.ts'

/**
 * Builds a painter from a set of colours, with the petal shapes shared by both flowers. Back
 * petals, fire, front petals, flames and star are laid over each other in that order, and the fire
 * and the dots appear only when their colours are given. In the second frame the petal tips move
 * outwards while their roots and the star stay still.
 */
const { PI } = Math

export interface Lotus {
  ink: string
  /** The petals behind: fill, shade and rim. */
  back: string
  backD: string
  backR: string
  /** The petals in front. */
  fill: string
  fillD: string
  rim: string
  /** Their stripe, its light, and the shares of the petal before and after it. */
  mark: string
  markL: string
  markAt: readonly [from: number, to: number]
  /** A fire behind the star, from dark to bright. */
  glow?: readonly [string, string, string]
  star: string
  starD: string
  starL: string
  /** Dots of this colour on a rounder star. */
  dot?: string
}

/**
 * The root comes first and the tip second; w is the full width and is halved before drawing.
 */
type Petal = readonly [x0: number, y0: number, x1: number, y1: number, w: number]

const BACK: readonly Petal[] = [
  [50, 48, 51, 22, 11],
  [47, 50, 24, 30, 14],
  [55, 48, 66, 17, 13],
  [56, 55, 96, 37, 16],
  [44, 59, 3, 65, 15],
  [53, 62, 80, 80, 16],
  [46, 63, 27, 95, 16],
]
const FRONT: readonly Petal[] = [
  [46, 52, 37, 14, 15],
  [55, 52, 69, 16, 14],
  [44, 56, 10, 37, 14],
  [46, 62, 12, 64, 11],
  [58, 57, 82, 42, 11],
  [56, 63, 73, 77, 12],
  [50, 63, 44, 82, 12],
]

/** The points of a star of five rays, lying down a little. */
function rays(x: number, y: number, outer: number, inner: number): (readonly [x: number, y: number])[] {
  return Array.from({ length: 10 }, (_, i) => {
    // Starts straight up and turns by 36 degrees, with even steps on the outer radius and odd ones
    // on the inner.
    const a = -PI / 2 + (i * PI) / 5
    const r = i % 2 ? inner : outer
    return [x + Math.cos(a) * r, y + 0.84 * Math.sin(a) * r] as const
  })
}

export const lotus =
  (c: Lotus): FoePainter =>
  (p, frame) => {
    const open = frame ? 1.6 : 0

    const petal = ([x0, y0, tx, ty, w]: Petal, fill: string, shade: string, rim: string, stripe?: Lotus['markAt']): void => {
      // Pushes the tip straight away from (50, 54), so no tip may lie on that point. With open =
      // 1.6 the tip (51, 22) goes to about (51.05, 20.4).
      const out = Math.hypot(tx - 50, ty - 54)
      const x1 = tx + (open * (tx - 50)) / out
      const y1 = ty + (open * (ty - 54)) / out
      const length = Math.hypot(x1 - x0, y1 - y0)
      const [ux, uy] = [(x1 - x0) / length, (y1 - y0) / length]
      const h = w / 2
      /** A leaf along the petal, from one distance to another. */
      const along = (p: Brush, colour: string, from: number, to: number, far: number, near = far): void =>
        leaf(p, colour, x0 + from * ux, y0 + from * uy, x0 + to * ux, y0 + to * uy, far, near)
      // Ink, rim and fill shrink step by step, and what each leaves uncovered is the border; the
      // ink also reaches one unit past both ends.
      along(p, c.ink, -1, length + 1, h + 0.9)
      along(p, rim, 0, length, h)
      along(p, fill, 0, length - 1.8, h - 1.5)
      along(p, shade, 0, length - 1.8, 0, h - 1.5)
      if (!stripe) return
      // Both shares are cut off the length: [0.24, 0.2] on a petal 50 long gives a stripe from 12
      // to 40. The lighter stripe is shortened by another 0.14, so the shares must add up to less
      // than 0.86.
      const [from, to] = [stripe[0] * length, (1 - stripe[1]) * length]
      along(p, c.mark, from, to, h / 2)
      along(p, c.markL, from + 0.06 * length, to - 0.08 * length, 0.26 * h)
    }

    for (const at of BACK) petal(at, c.back, c.backD, c.backR)
    if (c.glow) {
      p.ell(c.glow[0], 50, 56, 23, 17)
      p.ell(c.glow[1], 50, 56, 16, 12)
      p.ell(c.glow[2], 50, 57, 10, 7.6)
    }
    for (const at of FRONT) petal(at, c.fill, c.fillD, c.rim, c.markAt)
    if (c.glow) {
      // Three rings of ten flames, longest first, so that the shorter and brighter ones stay on
      // top.
      for (const [colour, r, w] of [
        [c.glow[1], 18, 4.4],
        ['#f0602a', 13, 3.4],
        [c.glow[2], 9, 2.6],
      ] as const) {
        for (let i = 0; i < 10; i++) {
          const a = -PI / 2 + PI / 10 + (i * PI) / 5
          leaf(p, colour, 50, 54, 50 + r * Math.cos(a), 54 + 0.78 * r * Math.sin(a), w, w)
        }
      }
    }

    const round = c.dot !== undefined
    const star = rays(50, 53, 13, round ? 8.6 : 6.6).flat()
    glowing(p, c.ink, 0.9, (p) => p.poly(c.star, star))
    // Points 2 to 6 run from the right-hand ray round to the lower left; closed through (50, 55),
    // they shade only the star's lower part.
    const shaded = rays(50.8, 54, 11.4, round ? 7.6 : 5.6).slice(2, 7)
    p.poly(c.starD, [...shaded.flatMap(([x, y]) => [x, y + 1.4]), 50, 55])
    p.poly(c.starL, rays(49.2, 52, 8, round ? 5.4 : 4).flat())
    if (c.dot) {
      for (let i = 0; i < 5; i++) {
        // Places the five dots towards the notches between the rays, the first 54 degrees above
        // the right-hand side.
        const a = -PI / 2 + PI / 5 + 0.4 * PI * i
        p.ell(c.dot, 50 + 5.2 * Math.cos(a), 53 + 4.4 * Math.sin(a), 1.2, 1.1)
      }
      p.ell(c.dot, 50, 53, 1.6, 1.4)
    }
  }

export const peachLotus = lotus({
  ink: '#7a3315',
  back: '#f1bb97',
  backD: '#dba272',
  backR: '#f79e5b',
  fill: '#f9c89a',
  fillD: '#f0af7e',
  rim: '#f79e5b',
  mark: '#f4c85c',
  markL: '#fefd8f',
  markAt: [0.24, 0.2],
  star: '#fce287',
  starD: '#f4b85d',
  starL: '#fefd8f',
  dot: '#e9905b',
})

export const crimsonLotus = lotus({
  ink: '#1e0806',
  back: '#53150f',
  backD: '#3a0e0a',
  backR: '#cd9f78',
  fill: '#84130d',
  fillD: '#53150f',
  rim: '#eebc7c',
  mark: '#fea05b',
  markL: '#f9d79b',
  markAt: [0.12, 0.32],
  glow: ['#84130d', '#ce1e0f', '#fea05b'],
  star: '#f6d2bc',
  starD: '#e0a080',
  starL: '#fff0e4',
})
