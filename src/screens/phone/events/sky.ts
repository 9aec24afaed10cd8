// The night that the pages of the standing events share.
import type { Context } from '../../../art/canvas.ts'
import { hash } from '../../../core/math.ts'

export interface Box {
  x: number
  y: number
  w: number
  h: number
}

/** Stars of which the brightest has the opacity `most`. */
export function scatterStars(c: Context, { x, y, w, h }: Box, count: number, most: number): void {
  c.fillStyle = '#fff'
  for (let i = 0; i < count; i++) {
    const side = hash(i, 4, 9) > 0.88 ? 2 : 1
    c.globalAlpha = most * (0.3 + 0.7 * hash(i, 3, 9))
    c.fillRect(x + Math.floor(hash(i, 1, 9) * (w - 2)), y + Math.floor(hash(2, i, 9) * (h - 2)), side, side)
  }
  c.globalAlpha = 1
}
