// Outlines that are moved inward, for faces inside their darker edges.
import type { Point, Points } from './pen.ts'

/** The outline moved inward by `rim` (outward when negative), for a fill that leaves an even rim. */
export function inset(points: Points, rim: number): number[] {
  const count = points.length / 2
  const at = (i: number): Point => {
    const k = ((i + count) % count) * 2
    return [points[k]!, points[k + 1]!]
  }
  const normal = ([x0, y0]: Point, [x1, y1]: Point): Point => {
    const length = Math.hypot(x1 - x0, y1 - y0) || 1
    return [(y0 - y1) / length, (x1 - x0) / length]
  }
  let area = 0
  for (let i = 0; i < count; i++) {
    const [x, y] = at(i)
    const [nextX, nextY] = at(i + 1)
    area += x * nextY - nextX * y
  }
  const inward = area > 0 ? rim : -rim
  const moved: number[] = []
  for (let i = 0; i < count; i++) {
    const [x, y] = at(i)
    const [ax, ay] = normal(at(i - 1), at(i))
    const [bx, by] = normal(at(i), at(i + 1))
    // Sharp corners would run far beyond their sides.
    const reach = inward / Math.max(0.5, 1 + ax * bx + ay * by)
    moved.push(x + (ax + bx) * reach, y + (ay + by) * reach)
  }
  return moved
}
