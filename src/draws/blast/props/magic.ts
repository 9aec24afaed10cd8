// Light, blows and marks in the air. `a` is an opacity.
import type { Context } from '../../../art/canvas.ts'
import * as Art from '../../../cine/cut-ins/kit.ts'
import { star4 as star } from '../../intros/ticket.ts'
import { pinned } from './stage.ts'

const { arc, ell, eOut, glow, hx, lighter, path, rect, rgba, ring } = Art

/** A star with four points; `thin` is its waist as a share of them. */
export function star4(g: Context, x: number, y: number, r: number, col: string, a = 1, thin = 0.16): void {
  if (r > 0 && a > 0) star(g, x, y, r, rgba(col, a), thin)
}

export function heart(g: Context, x: number, y: number, s: number, a = 1): void {
  if (a > 0) Art.heartFx(g, x, y, s, a)
}

export { runeCircle as rune2d, stealHand as hand } from '../../../cine/cut-ins/kit.ts'

/** An explosion while `k` runs from 0 to 1. */
export function blast2d(g: Context, T: number, x: number, y: number, k: number, col: string): void {
  if (k <= 0 || k >= 1) return
  const r = 16 + 150 * eOut(k)
  lighter(g, () => {
    glow(g, x, y, 1.4 * r, '#ff6a20', 0.9 * (1 - 0.6 * k))
    glow(g, x, y, 0.8 * r, col, 0.6 * (1 - 0.5 * k))
    glow(g, x, y, 0.5 * r, '#fff4d0', 1 - k)
    ring(g, rgba('#ffd8a0', 1 - k), 3, x, y, r)
  })
  for (let i = 0; i < 7; i++) {
    const smoke = rgba(i % 2 ? '#5a3a2a' : '#8a5a3a', 0.55 * (1 - 0.8 * k))
    const [left, top] = [x + 1.2 * r * (hx(i, 3, 41) - 0.5), y - 0.3 * r - 60 * k * hx(i, 4, 41)]
    ell(g, smoke, left, top, 0.4 * r * (0.6 + hx(i, 5, 41)), 0.3 * r)
  }
  Art.sparks(g, T, x, y, 24, 13, '#ffb050', 140)
}

/** A thin jagged line; every seed is another zigzag. */
export function bolt(g: Context, x0: number, y0: number, x1: number, y1: number, col: string, a: number, seed: number): void {
  if (a <= 0) return
  const points = [x0, y0]
  for (let i = 1; i < 7; i++) {
    points.push(Art.lerp(x0, x1, i / 7) + 14 * (hx(seed, i, 3) - 0.5), Art.lerp(y0, y1, i / 7) + 8 * (hx(seed, i, 4) - 0.5))
  }
  path(g, rgba(col, a), 1, [...points, x1, y1])
}

/** The trail of a swing between two angles. */
export function smear(g: Context, x: number, y: number, r: number, a0: number, a1: number, a: number): void {
  if (a <= 0) return
  lighter(g, () => {
    for (let i = 0; i < 4; i++) {
      const col = rgba(i ? '#fff0c0' : '#ffffff', a * (1 - 0.22 * i))
      arc(g, col, 5 - i, x, y, r - 5 * i, r - 5 * i, Math.min(a0, a1), Math.max(a0, a1))
    }
  })
}

/** An eighth note with its head at the point. */
export function note(g: Context, x: number, y: number, s: number, col: string, a = 1): void {
  if (a <= 0) return
  const ink = rgba(col, a)
  pinned(g, x, y, s, 0, () => {
    ell(g, ink, 0, 0, 3, 2.2, -0.4)
    rect(g, ink, 2, -9, 1, 9)
    Art.poly(g, ink, [2, -9, 6, -6, 6, -3.5, 2, -6.5])
  })
}
