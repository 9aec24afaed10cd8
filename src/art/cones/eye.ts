// An eye that is large enough to be the subject of a card.
import type { Look } from '../people/look.ts'
import { paletteOf } from '../people/palette.ts'
import type { ConeBrush } from './brush.ts'
import { mapped } from './curves.ts'

export interface EyeOptions {
  /** How far the upper lid is lowered, from 0 to 1. */
  lid?: number
  /** Where the outer corner is: 1 at the right, −1 at the left. */
  side?: -1 | 1
  closed?: boolean
  lash?: string
}

export function paintEye(b: ConeBrush, look: Look, x: number, y: number, w: number, options: EyeOptions): void {
  const { lid = 0, side = 1, closed, lash = '#1e1418' } = options
  const tones = paletteOf(look)
  const h = 0.82 * w
  /** Points in widths and heights of the eye, from its middle line at the height `from`. */
  const across = (from: number, points: number[]): number[] => mapped(points, (dx, dy) => [x + dx * w, from + dy * h])

  b.ell(tones.skin, x, y + 0.22 * h, 0.8 * w, 0.95 * h)
  if (closed) return b.line(tones.hairDk, across(y, [-0.55, 0, 0, 0.18, 0.55, -0.02]), 0.12 * w)

  // The white, the iris and two glints.
  const iris = x + 0.04 * side * w
  b.ell('#fbf8f6', x, y + 0.08 * h, 0.5 * w, 0.42 * h)
  b.ell(tones.eyeDk, iris, y + 0.06 * h, 0.3 * w, 0.44 * h)
  b.ell(tones.eye, iris, y + 0.14 * h, 0.25 * w, 0.34 * h)
  b.ell(tones.eye2, iris, y + 0.28 * h, 0.18 * w, 0.16 * h)
  b.ell(tones.eyeDk, iris, y + 0.02 * h, 0.1 * w, 0.16 * h)
  b.rect('#ffffff', x - 0.12 * side * w - 0.06 * w, y - 0.16 * h, 0.12 * w, 0.14 * h)
  b.rect('#ffffff', x + 0.14 * side * w, y + 0.22 * h, 0.06 * w, 0.06 * w)

  // The lids.
  const top = y - 0.32 * h + 0.36 * h * lid
  if (lid) b.rect(tones.skinSh, x - 0.56 * w, top - 0.2 * h, 1.12 * w, 0.2 * h)
  const flick = 0.68 * side
  b.poly(lash, across(top, [-0.56, 0.06, -0.3, -0.06, 0.1, -0.1, 0.5, -0.02, flick, -0.16, 0.56, 0.08, 0.1, 0.04, -0.36, 0.08]))
  b.line(tones.skinDk, across(y, [-0.36, 0.5, 0.36, 0.48]), 0.05 * w)
}
