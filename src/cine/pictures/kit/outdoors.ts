// Land and sky: hills, stars, the moon, grass.
import type { Context } from '../../../art/canvas.ts'
import { hx, LW } from '../../../art/numbers.ts'
import { line, poly } from '../../../art/shapes.ts'
import { clipDisc, dot, TAU } from './strokes.ts'

/** A ridge from edge to edge through x, y, x, y, …, filled down to the row `base`. */
export const hills = (g: Context, col: string, base: number, crest: readonly number[]): void =>
  poly(g, col, [...crest, LW, base, 0, base])

export interface StarDust {
  n: number
  col: string
  /** The rows that it covers. */
  h: number
  /** Opacity of the faintest and of the brightest. */
  light: readonly [number, number]
  /** What the hash is given for a star's light, column and row, and its seed. */
  keys: readonly [number, number, number, number]
}

export function starDust(g: Context, { n, col, h, light: [dim, bright], keys: [a, x, y, seed] }: StarDust): void {
  for (let i = 0; i < n; i++) dot(g, col, dim + (bright - dim) * hx(i, a, seed), LW * hx(i, x, seed), h * hx(y, i, seed))
}

/** A disc with a bite out of it, which is a pixel smaller and lies `dx` to the right and `dy` lower. */
export function crescent(g: Context, col: string, x: number, y: number, r: number, dx: number, dy: number): void {
  clipDisc(g, x, y, r, () => {
    g.beginPath()
    g.rect(x - r, y - r, 2 * r, 2 * r)
    g.moveTo(x + dx, y + dy)
    g.arc(x + dx, y + dy, r - 1, 0, TAU)
    g.fillStyle = col
    g.fill('evenodd')
  })
}

/** Tufts of three blades, strewn from the row `y` down; the near ones are taller. */
export function tufts(g: Context, col: string, n: number, y: number, seed: number): void {
  for (let i = 0; i < n; i++) {
    const near = hx(i, 2, seed)
    const [x, root, h] = [LW * hx(i, 1, seed), y + (242 - y) * near, 3 + 4 * near]
    for (const lean of [-3, 0.5, 4]) line(g, col, 1, x + lean / 5, root, x + lean, root - h + Math.abs(lean) / 2)
  }
}
