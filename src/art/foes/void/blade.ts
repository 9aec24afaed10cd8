// The curved blade of the void's warriors: a violet crescent whose point turns to gold.
import { type Brush, bez } from '../kit.ts'

/**
 * Along a curve from the hilt (x0, y0) to the point (x1, y1); its edge lies on the far side of the curve, or on the near
 * one when `side` is −1.
 */
export function voidBlade(
  p: Brush,
  x0: number,
  y0: number,
  cx: number,
  cy: number,
  x1: number,
  y1: number,
  w: number,
  side: number,
): void {
  const spine = bez(x0, y0, cx, cy, x1, y1, 16)
  /** The place beside the point i of the curve; 1 is the edge and −1 the back. */
  const at = (i: number, k: number): [x: number, y: number] => {
    const [ax, ay] = spine[Math.max(0, i - 1)]!
    const [bx, by] = spine[Math.min(16, i + 1)]!
    const [x, y] = spine[i]!
    const length = Math.hypot(bx - ax, by - ay)
    const out = k * side * w * Math.max(0, Math.sin(Math.PI * (0.12 + (0.88 * i) / 16))) ** 0.7
    return [x - ((by - ay) / length) * out, y + ((bx - ax) / length) * out]
  }
  const strip = (colour: string, from: number, to: number, k0: number, k1: number): void => {
    const points: number[] = []
    for (let i = from; i <= to; i++) points.push(...at(i, k0))
    for (let i = to; i >= from; i--) points.push(...at(i, k1))
    p.poly(colour, points)
  }
  const disc = (colour: string, i: number, k: number, r: number): void => p.ell(colour, ...at(i, k), r, r)

  const edge = '#121219'
  const steel = '#70728a'
  const purple = '#36287e'
  const gem = '#7cc4ff'

  const [nextX, nextY] = spine[1]!
  const step = Math.hypot(nextX - x0, nextY - y0)
  const dx = (w * (nextX - x0)) / step
  const dy = (w * (nextY - y0)) / step
  const spike = (back: number, out: number): void => {
    p.poly(edge, [...at(1, Math.sign(out)), x0 - back * dx - out * dy, y0 - back * dy + out * dx, ...at(1, 0)])
  }
  spike(1.3, 0.2 * side)
  spike(0.8, -1.1 * side)
  for (const [i, e] of [
    [2, 1.5],
    [4, 1.1],
    [6, 0.7],
  ] as const) {
    p.poly(edge, [...at(i, -0.9), ...at(i + 1, -0.9), ...at(i - 1, -1.2 - e)])
  }
  strip(edge, 0, 16, 1.15, -1.15)
  strip('#2e2e3e', 0, 15, -0.55, -0.95)
  strip(steel, 1, 12, -0.8, -0.93)
  strip(purple, 0, 8, 0.95, -0.55)
  strip('#5646bc', 1, 6, 0.75, -0.1)
  strip('#eea43a', 7, 16, 0.95, -0.55)
  strip('#ffd46a', 8, 16, 0.95, 0)
  strip('#fff4c4', 10, 15, 0.92, 0.55)
  disc(gem, 3, 0.35, 0.55 * w)
  disc(purple, 3, 0.35, 0.3 * w)
  disc(gem, 3, 0.35, 0.12 * w)
  for (const [i, k] of [
    [1, 0.3],
    [5, 0.55],
    [6, -0.05],
    [11, 0.1],
    [13, 0.4],
  ] as const) {
    p.snap(i < 8 ? '#d8d0ff' : '#fffbe8', ...at(i, k), 1, 1)
  }
}
