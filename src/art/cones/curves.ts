// Curves as flat lists of points, for the brush to fill or to stroke.
import type { Point, Points } from '../pen.ts'

/** `steps` + 1 points, for `t` from 0 to 1. */
export function trace(steps: number, at: (t: number, i: number) => Point): number[] {
  const points: number[] = []
  for (let i = 0; i <= steps; i++) points.push(...at(i / steps, i))
  return points
}

/** A piece of an upright ellipse between two angles; 0 is at the right, and they run clockwise. */
export const arc = (x: number, y: number, rx: number, ry: number, from: number, to: number, steps = 16): number[] =>
  trace(steps, (t) => [x + rx * Math.cos(from + (to - from) * t), y + ry * Math.sin(from + (to - from) * t)])

/** Every point put somewhere else. */
export function mapped(points: Points, move: (x: number, y: number) => Point): number[] {
  const result: number[] = []
  for (let i = 0; i < points.length; i += 2) result.push(...move(points[i]!, points[i + 1]!))
  return result
}

export const moved = (points: Points, dx: number, dy: number): number[] => mapped(points, (x, y) => [x + dx, y + dy])

export const scaled = (points: Points, cx: number, cy: number, sx: number, sy = sx): number[] =>
  mapped(points, (x, y) => [cx + (x - cx) * sx, cy + (y - cy) * sy])

/** The same on the other half of the card. */
export const mirrored = (points: Points): number[] => mapped(points, (x, y) => [100 - x, y])

function reversed(points: Points): number[] {
  const result: number[] = []
  for (let i = points.length - 2; i >= 0; i -= 2) result.push(points[i]!, points[i + 1]!)
  return result
}

/** The polygon between two edges that run the same way. */
export const band = (one: Points, other: Points): number[] => [...one, ...reversed(other)]

export const diamond = (x: number, y: number, rx: number, ry: number): number[] => [x, y - ry, x + rx, y, x, y + ry, x - rx, y]

/** A quadratic curve: its start, the point that pulls it, its end. */
export type Bow = readonly [x0: number, y0: number, qx: number, qy: number, x1: number, y1: number]

/** The point of a bow at `t`, and its direction there as a vector of length 1. */
export function onBow([x0, y0, qx, qy, x1, y1]: Bow, t: number): { x: number; y: number; ux: number; uy: number } {
  const rest = 1 - t
  const [dx, dy] = [rest * (qx - x0) + t * (x1 - qx), rest * (qy - y0) + t * (y1 - qy)]
  const length = Math.hypot(dx, dy) || 1
  return {
    x: rest * rest * x0 + 2 * rest * t * qx + t * t * x1,
    y: rest * rest * y0 + 2 * rest * t * qy + t * t * y1,
    ux: dx / length,
    uy: dy / length,
  }
}

/** The points of a bow, each moved `aside` of it: two of these make the `band` of a lock, a flame or a ribbon. */
export const alongBow = (bow: Bow, steps: number, aside: (t: number) => number = () => 0): number[] =>
  trace(steps, (t) => {
    const { x, y, ux, uy } = onBow(bow, t)
    const off = aside(t)
    return [x - uy * off, y + ux * off]
  })

/** A flat list in twos or in threes: the places of alike things, or their places and sizes. */
export function each(list: Points, size: 2): Point[]
export function each(list: Points, size: 3): (readonly [x: number, y: number, size: number])[]
export function each(list: Points, size: number): Points[] {
  return Array.from({ length: list.length / size }, (_, i) => list.slice(i * size, (i + 1) * size))
}

/** A line or a polygon with its corners rounded off. */
export function rounded(points: Points, closed = true): number[] {
  let corners = each(points, 2)
  for (let pass = 0; pass < 2; pass++) {
    const cut = corners.flatMap(([x, y], i): Point[] => {
      const next = corners[closed ? (i + 1) % corners.length : i + 1]
      return next ? [0.25, 0.75].map((t) => [x + (next[0] - x) * t, y + (next[1] - y) * t]) : []
    })
    corners = closed ? cut : [corners[0]!, ...cut, corners.at(-1)!]
  }
  return corners.flat()
}
