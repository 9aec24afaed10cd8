// Light, blows and marks in the air. `a` is an opacity.
import type { Context } from '../../../art/canvas.ts'
import * as Art from '../../../cine/cut-ins/kit.ts'
import { billow, lightning, SMOKE, swoosh, type Tones } from '../../../cine/kit/elements.ts'
import { star4 as star } from '../../intros/ticket.ts'
import { pinned } from './stage.ts'

const { ell, hx, rect, rgba } = Art

/** A star with four points; `thin` is its waist as a share of them. */
export function star4(g: Context, x: number, y: number, r: number, col: string, a = 1, thin = 0.16): void {
  if (r > 0 && a > 0) star(g, x, y, r, rgba(col, a), thin)
}

export function heart(g: Context, x: number, y: number, s: number, a = 1): void {
  if (a > 0) Art.heartFx(g, x, y, s, a)
}

export { runeCircle as rune2d, stealHand as hand } from '../../../cine/cut-ins/kit.ts'

/** The dust of a road. */
export const DUST: Tones = ['#8a7850', '#b8a478', '#e4d6b0']

/** An explosion while `k` runs from 0 to 1. */
export function blast2d(g: Context, T: number, x: number, y: number, k: number, col: string): void {
  if (k <= 0 || k >= 1) return
  Art.boom(g, x, y, k, col)
  Art.sparks(g, T, x, y, 24, 13, '#ffb050', 140)
}

/** Smoke that goes on rising from the point, `wide` at its top. */
export function fumes(g: Context, T: number, x: number, y: number, wide: number, height: number, tones: Tones = SMOKE): void {
  for (let i = 0; i < 5; i++) {
    const rise = (0.3 * T + i / 5) % 1
    const at = x + 0.6 * wide * rise * (hx(i, 1, 47) - 0.5)
    billow(g, at, y - height * rise, wide * (0.16 + 0.34 * rise), tones, {
      k: 0.3 + 0.5 * rise,
      a: Math.min(1, 3 * (1 - rise)),
      seed: i + 2,
    })
  }
}

/** Lightning; every seed is another zigzag. */
export function bolt(g: Context, x0: number, y0: number, x1: number, y1: number, col: string, a: number, seed: number): void {
  if (a <= 0) return
  const opacity = g.globalAlpha
  g.globalAlpha = opacity * Math.min(1, a)
  lightning(g, x0, y0, x1, y1, seed, col, 1.4)
  g.globalAlpha = opacity
}

/** Water that flies `lift` pixels high and falls at `to`; it has come so far when `k` runs from 0 to 1. */
export function jet(g: Context, T: number, from: Art.Point, to: Art.Point, lift: number, k = 1): void {
  if (k <= 0) return
  const drop = (way: number, off: number, size: number, col: string): void => {
    const { x, y } = Art.thrown(from, to, way, lift)
    rect(g, col, Math.round(x + off * way), Math.round(y + off * way), size, size)
  }
  for (const [i, col] of ['#1c5ab0', '#4aa4ec', '#a8e4ff', '#ffffff'].entries()) {
    const size = [7, 5, 3, 2][i]
    for (let n = 0; n < 46; n++) {
      const way = (0.9 * T + n / 46) % 1
      if (way < k) drop(way, (size - 4) * 0.5 + 16 * (hx(n, i, 63) - 0.5), way > 0.7 ? size - 1 : size, col)
    }
  }
  if (k < 1) return
  for (let i = 0; i < 9; i++) {
    const [splash, angle] = [(1.6 * T + i / 9) % 1, -Math.PI * (0.15 + 0.7 * hx(i, 2, 63))]
    const [x, y] = [to.x + 24 * splash * Math.cos(angle), to.y + 24 * splash * Math.sin(angle) + 18 * splash * splash]
    rect(g, i % 2 ? '#a8e4ff' : '#ffffff', Math.round(x), Math.round(y), 2, 2)
  }
}

/** The trail of a swing between two angles, with its head at the second. */
export function smear(g: Context, x: number, y: number, r: number, a0: number, a1: number, a: number): void {
  if (a <= 0) return
  for (const [i, col] of ['#9ad0ff', '#e8f4ff', '#ffffff'].entries())
    swoosh(g, rgba(col, a * (0.5 + 0.25 * i)), r * (0.3 - 0.1 * i), x, y, r, r, a0 + 0.1 * i * (a1 - a0), a1)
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
