// Shapes that the pictures of items share, on their grid of 32 × 32 units.
import { dark, light } from '../../../art/colours.ts'
import { sample } from '../../../art/icons/emblems/curve.ts'
import { disc, solid, thick } from '../../../art/icons/kit.ts'
import type { Pen } from '../../../art/pen.ts'

export const STEEL = '#d8e0ee'
export const STEEL_LOW = '#8c98b4'
export const NIGHT = '#241c38'
export const GOLD = '#ffcf4a'

/** The outline of a curve written as text. */
export const curve = (d: string): number[] => sample(d, 8)

/** The corners of a star with `n` points around (x, y), the first of them at the top. */
export function starPoints(x: number, y: number, n: number, long: number, short: number, turn = 0): number[] {
  const points: number[] = []
  for (let i = 0; i < 2 * n; i++) {
    const angle = turn + (i * Math.PI) / n - Math.PI / 2
    const r = i % 2 ? short : long
    points.push(x + Math.cos(angle) * r, y + Math.sin(angle) * r)
  }
  return points
}

/** The corners of a regular shape, the first of them at `turn` radians. */
export function corners(x: number, y: number, n: number, r: number, turn = 0): number[] {
  return Array.from({ length: n }, (_, i) => turn + (i * 2 * Math.PI) / n).flatMap((angle) => [
    x + Math.cos(angle) * r,
    y + Math.sin(angle) * r,
  ])
}

/** A cut gem: its body, the facet on the left and the table on top. */
export function gemShape(p: Pen, body: string, facet: string, table: string, x: number, y: number, r: number): void {
  p.poly(body, [x - r, y - 0.2 * r, x - 0.5 * r, y - 0.8 * r, x + 0.5 * r, y - 0.8 * r, x + r, y - 0.2 * r, x, y + r])
  p.poly(facet, [x - r, y - 0.2 * r, x - 0.5 * r, y - 0.8 * r, x, y - 0.2 * r, x, y + r])
  p.poly(table, [x - 0.5 * r, y - 0.8 * r, x + 0.5 * r, y - 0.8 * r, x + 0.25 * r, y - 0.2 * r, x - 0.25 * r, y - 0.2 * r])
}

/** A flash of lightning from the upper right to the lower left, within a box of `s` units around (x, y). */
export function bolt(p: Pen, col: string, x: number, y: number, s: number, rim?: string): void {
  const points = [0.15, -0.5, -0.32, 0.08, -0.04, 0.08, -0.18, 0.5, 0.34, -0.12, 0.06, -0.12, 0.3, -0.5].map(
    (v, i) => (i % 2 ? y : x) + v * s,
  )
  if (rim) solid(p, col, points, rim)
  else p.poly(col, points)
}

/** A boot that points to the right, its sole at y 23. */
export function boot(p: Pen, col: string, cuff: string, sole: string): void {
  solid(p, col, curve('M8 4 L18 4 L18 12 C22 13.4 28.6 14 28.6 20 L28.6 22 L7 22 L7 14 Z'))
  p.poly(dark(col, 0.3), [7, 18.6, 28.4, 18.6, 28.6, 22, 7, 22])
  p.poly(light(col, 0.45), curve('M15 5 L17.4 5 L17.4 12.6 C20 13.6 24 14.2 26 16.4 C21 16 16 15.6 15 12 Z'))
  p.rect(cuff, 7.4, 3.6, 11.2, 3.8)
  p.rect(sole, 6.2, 21.6, 22.8, 2.8)
}

/** A blade from its guard at (x0, y0) to its point, half as wide as `half` says, with a lit and a dark side. */
export function blade(
  p: Pen,
  cols: readonly [string, string],
  from: readonly number[],
  to: readonly number[],
  half: number,
): void {
  const [x0, y0] = from as [number, number]
  const [x1, y1] = to as [number, number]
  const length = Math.hypot(x1 - x0, y1 - y0)
  const [dx, dy] = [(x1 - x0) / length, (y1 - y0) / length]
  const [nx, ny] = [-dy * half, dx * half]
  const [tx, ty] = [x1 - dx * half * 1.6, y1 - dy * half * 1.6]
  solid(p, cols[0], [x0 + nx, y0 + ny, tx + nx, ty + ny, x1, y1, tx - nx, ty - ny, x0 - nx, y0 - ny])
  p.poly(cols[1], [x0, y0, x0 + nx, y0 + ny, tx + nx, ty + ny, x1, y1])
}

/** A straight rod with a rim. */
export function rod(p: Pen, col: string, points: readonly number[], w: number, rim = NIGHT): void {
  thick(p, rim, points, w + 2.2)
  thick(p, col, points, w)
}

/** A flower of `n` round petals. */
export function blossom(p: Pen, petal: string, heart: string, x: number, y: number, r: number, n = 5): void {
  const at = corners(x, y, n, r, -Math.PI / 2)
  for (let i = 0; i < at.length; i += 2) disc(p, petal, at[i]!, at[i + 1]!, 0.66 * r)
  for (let i = 0; i < at.length; i += 2) p.ell(petal, at[i]!, at[i + 1]!, 0.66 * r, 0.66 * r)
  p.ell(dark(heart, 0.35), x, y + 0.1 * r, 0.56 * r, 0.56 * r)
  p.ell(heart, x, y, 0.46 * r, 0.46 * r)
}
