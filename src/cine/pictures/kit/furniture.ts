// What stands in the rooms and hangs on their walls.
import type { Context } from '../../../art/canvas.ts'
import { hx } from '../../../art/numbers.ts'
import { ell, rect } from '../../../art/shapes.ts'
import { black, clipRect, white } from './strokes.ts'

/** A picture frame with an empty mat. */
export function frameBox(g: Context, x: number, y: number, w: number, h: number, wood: string, mat = '#f4ecd8'): void {
  rect(g, '#1a0c08', x - 1, y - 1, w + 2, h + 2)
  rect(g, wood, x, y, w, h)
  rect(g, white(0.25), x, y, w, 1)
  rect(g, mat, x + 2, y + 2, w - 4, h - 4)
}

type BoxPainter = (x: number, y: number, w: number, h: number) => void

/** An instant photo; `paint` is told the box of its picture. */
export function photo(g: Context, x: number, y: number, w: number, h: number, paint: BoxPainter): void {
  rect(g, '#1a1418', x - 1, y - 1, w + 2, h + 2)
  rect(g, '#f6f2e8', x, y, w, h)
  clipRect(g, x + 1, y + 1, w - 2, h - 4, () => paint(x + 1, y + 1, w - 2, h - 4))
}

export function sofa(g: Context, x: number, y: number, w: number, col: string, hi: string): void {
  rect(g, '#1a0a08', x - 1, y - 1, w + 2, 34)
  rect(g, col, x, y, w, 22)
  rect(g, hi, x + 2, y - 6, w - 4, 8)
  rect(g, black(0.25), x, y + 14, w, 8)
  rect(g, '#b8904a', x, y + 22, w, 2)
  for (const leg of [x + 3, x + w - 7]) rect(g, '#3a1a10', leg, y + 24, 4, 8)
}

export function crate(g: Context, x: number, y: number, w: number, h: number, col: string, band = '#b8964e'): void {
  rect(g, '#0c0e16', x - 1, y - 1, w + 2, h + 2)
  rect(g, col, x, y, w, h)
  rect(g, white(0.16), x, y, w, 1)
  rect(g, black(0.28), x, y + h - 2, w, 2)
  rect(g, band, x, y + 3, w, 2)
  rect(g, band, x, y + h - 6, w, 2)
  rect(g, black(0.2), x + w - 3, y, 3, h)
}

export function monitor(g: Context, x: number, y: number, w: number, h: number, screen: string, frame = '#3a4258'): void {
  rect(g, '#0a0c14', x - 1, y - 1, w + 2, h + 2)
  rect(g, frame, x, y, w, h)
  rect(g, screen, x + 2, y + 2, w - 4, h - 4)
  rect(g, white(0.18), x + 2, y + 2, w - 4, 1)
}

function books(g: Context, from: number, to: number, shelf: number, seed: number, bindings: readonly string[]): void {
  for (let i = 0, x = from; x < to; i++) {
    if (hx(i, seed, 8) > 0.9) {
      x += 4
      continue
    }
    const w = 3 + Math.floor(4 * hx(i, seed, 5))
    const h = 10 + Math.floor(7 * hx(i, seed, 6))
    rect(g, bindings[Math.floor(hx(i, seed, 7) * bindings.length)], x, shelf - h, w, h)
    rect(g, white(0.2), x, shelf - h, 1, h)
    rect(g, black(0.25), x + w - 1, shelf - h, 1, h)
    x += w + 1
  }
}

export function bookshelf(
  g: Context,
  x: number,
  y: number,
  w: number,
  h: number,
  seed: number,
  bindings: readonly string[],
): void {
  rect(g, '#1c120a', x - 1, y, w + 2, h)
  rect(g, '#4a3220', x, y, w, h)
  for (let row = 0; 22 * row + 22 <= h - 2; row++) {
    const shelf = y + 21 + 22 * row
    rect(g, '#160e08', x + 3, shelf - 18, w - 6, 18)
    books(g, x + 4, x + w - 7, shelf, row + seed, bindings)
    rect(g, '#6a4a2a', x + 1, shelf, w - 2, 3)
    rect(g, '#8a6a40', x + 1, shelf, w - 2, 1)
  }
}

/** A cane with its foot at the point. */
export function cane(g: Context, x: number, y: number, h: number, col: string, head: string): void {
  rect(g, col, x - 1, y - h, 2, h)
  rect(g, white(0.25), x - 1, y - h, 1, h)
  ell(g, head, x + 2, y - h, 4, 2)
  rect(g, head, x - 2, y - h, 4, 3)
}
