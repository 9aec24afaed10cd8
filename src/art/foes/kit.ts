// The shapes that foes are made of. Widths are full widths, angles radians that turn clockwise, and a shape's far side is the
// one to the right of its direction.
import { inset } from '../outline.ts'
import type { Pen, Point, Points } from '../pen.ts'

/** What the painters of foes may draw with inside `glowing`. */
export type Brush = Pick<Pen, 'poly' | 'ell' | 'rect' | 'snap'>

/** Direction, length and the normal to the right of it. */
function axis(x0: number, y0: number, x1: number, y1: number) {
  const dx = x1 - x0
  const dy = y1 - y0
  const length = Math.hypot(dx, dy) || 1
  return { dx, dy, length, nx: -dy / length, ny: dx / length }
}

/** A curve from the first to the last point, drawn toward the middle one, as n + 1 points. */
export function bez(x0: number, y0: number, cx: number, cy: number, x1: number, y1: number, n: number): Point[] {
  const points: Point[] = []
  for (let i = 0; i <= n; i++) {
    const t = i / n
    const u = 1 - t
    points.push([u * u * x0 + 2 * u * t * cx + t * t * x1, u * u * y0 + 2 * u * t * cy + t * t * y1])
  }
  return points
}

/** A bar whose width runs from w0 to w1. */
export function seg(p: Brush, colour: string, x0: number, y0: number, x1: number, y1: number, w0: number, w1 = w0): void {
  const { nx, ny } = axis(x0, y0, x1, y1)
  const a = w0 / 2
  const b = w1 / 2
  p.poly(colour, [x0 + a * nx, y0 + a * ny, x1 + b * nx, y1 + b * ny, x1 - b * nx, y1 - b * ny, x0 - a * nx, y0 - a * ny])
}

/** A line through points whose width runs from w0 to w1. */
export function curve(p: Brush, colour: string, points: readonly Point[], w0: number, w1: number): void {
  const pieces = points.length - 1
  for (let i = 0; i < pieces; i++) {
    const [x0, y0] = points[i]!
    const [x1, y1] = points[i + 1]!
    seg(p, colour, x0, y0, x1, y1, w0 + ((w1 - w0) * i) / pieces, w0 + ((w1 - w0) * (i + 1)) / pieces)
  }
}

/** A part of an elliptic ring, w wide inward from its radii. */
export function ringBand(
  p: Brush,
  colour: string,
  cx: number,
  cy: number,
  rx: number,
  ry: number,
  w: number,
  a0: number,
  a1: number,
): void {
  const points: number[] = []
  const edge = (i: number, inward: number): void => {
    const a = a0 + ((a1 - a0) * i) / 40
    points.push(cx + Math.cos(a) * (rx - inward), cy + Math.sin(a) * (ry - inward))
  }
  for (let i = 0; i <= 40; i++) edge(i, 0)
  for (let i = 40; i >= 0; i--) edge(i, w)
  p.poly(colour, points)
}

/** A pointed splinter, 2w wide at its base, with an optional gleam on its far side. */
export function shard(
  p: Brush,
  colour: string,
  gleam: string | undefined,
  x: number,
  y: number,
  length: number,
  angle: number,
  w: number,
): void {
  const dx = Math.cos(angle)
  const dy = Math.sin(angle)
  const tip = [x + length * dx, y + length * dy] as const
  p.poly(colour, [x - w * dy, y + w * dx, ...tip, x + w * dy, y - w * dx, x - 0.7 * w * dx, y - 0.7 * w * dy])
  if (gleam) p.poly(gleam, [x - 0.15 * w * dy, y + 0.15 * w * dx, ...tip, x - 0.9 * w * dy, y + 0.9 * w * dx])
}

/** A star of four points at the distance r, with its inner corners at (±t, ±t). */
export function star(p: Brush, colour: string, x: number, y: number, r: number, t: number): void {
  p.poly(colour, [x, y - r, x + t, y - t, x + r, y, x + t, y + t, x, y + r, x - t, y + t, x - r, y, x - t, y - t])
}

/** A disc of the radius r in a ring. */
export function gem(p: Brush, core: string, ring: string, x: number, y: number, r: number): void {
  p.ell(ring, x, y, 1.7 * r, 1.7 * r)
  p.ell(core, x, y, r, r)
}

/** The outline of an ellipse. */
export function circle(cx: number, cy: number, rx: number, ry = rx, n = 20): number[] {
  const points: number[] = []
  for (let i = 0; i < n; i++) {
    const a = (2 * Math.PI * i) / n
    points.push(cx + Math.cos(a) * rx, cy + Math.sin(a) * ry)
  }
  return points
}

/** A shoe from above the line y to just below it; its toe points to the side of `dir`. */
export function foot(p: Brush, colour: string, x: number, y: number, w: number, dir: number): void {
  const right = dir > 0 ? 3 : 0
  const left = dir < 0 ? 3 : 0
  p.poly(colour, [x - w / 2, y - 3, x + w / 2, y - 3, x + w / 2 + right, y + 1, x - w / 2 - left, y + 1])
}

const LEAF = Array.from({ length: 11 }, (_, i) => Math.sin(Math.PI * Math.min(1, 0.092 * i + 0.08)) ** 0.8)

/** A leaf, petal or feather with a blunt base and a sharp tip; `far` and `near` are its half-widths on either side. */
export function leaf(p: Brush, colour: string, x0: number, y0: number, x1: number, y1: number, far: number, near: number): void {
  const { dx, dy, nx, ny } = axis(x0, y0, x1, y1)
  const points: number[] = []
  const edge = (i: number, w: number): void => {
    points.push(x0 + (dx * i) / 10 + nx * w * LEAF[i]!, y0 + (dy * i) / 10 + ny * w * LEAF[i]!)
  }
  for (let i = 0; i <= 10; i++) edge(i, far)
  for (let i = 10; i >= 0; i--) edge(i, -near)
  p.poly(colour, points)
}

/** Draws everything in one colour, moved by (dx, dy). */
const shadowOf = (p: Brush, colour: string, dx: number, dy: number): Brush => ({
  poly: (_, points: Points) =>
    p.poly(
      colour,
      points.map((at, i) => at + (i % 2 ? dy : dx)),
    ),
  ell: (_, x, y, rx, ry, rot) => p.ell(colour, x + dx, y + dy, rx, ry, rot),
  rect: (_, x, y, w, h) => p.rect(colour, x + dx, y + dy, w, h),
  snap: (_, x, y, w, h) => p.snap(colour, x + dx, y + dy, w, h),
})

/** What `draw` draws, with a rim of the width w around it. `draw` is called several times. */
export function glowing(p: Brush, colour: string, w: number, draw: (p: Brush) => void): void {
  for (const [dx, dy] of [
    [-w, 0],
    [w, 0],
    [0, -w],
    [0, w],
  ] as const) {
    draw(shadowOf(p, colour, dx, dy))
  }
  draw(p)
}

/** A crystal from end to end, w wide at the share `t` of its length: its far half is lit. */
export function crystal(
  p: Brush,
  edge: string,
  x0: number,
  y0: number,
  x1: number,
  y1: number,
  w: number,
  lit: string,
  dim: string,
  t = 0.4,
): void {
  const { dx, dy, length, nx, ny } = axis(x0, y0, x1, y1)
  const mx = x0 + t * dx
  const my = y0 + t * dy
  const ex = (0.8 * dx) / length
  const ey = (0.8 * dy) / length
  const out = w / 2 + 0.7
  p.poly(edge, [x0 - ex, y0 - ey, mx + out * nx, my + out * ny, x1 + ex, y1 + ey, mx - out * nx, my - out * ny])
  p.poly(lit, [x0, y0, mx + (w / 2) * nx, my + (w / 2) * ny, x1, y1])
  p.poly(dim, [x0, y0, x1, y1, mx - (w / 2) * nx, my - (w / 2) * ny])
}

/** A plate with an even rim of the width d. */
export function plate(p: Brush, rim: string, face: string, points: Points, d = 1): void {
  p.poly(rim, points)
  p.poly(face, inset(points, d))
}

/** A shape with a dark rim around it: what `glowing` does, in two strokes. */
export function mass(p: Brush, rim: string, colour: string, points: Points, w = 0.8): void {
  const outline: number[] = []
  const copy = (dx: number, dy: number): void => {
    for (let i = 0; i <= points.length; i += 2) {
      const at = i % points.length
      outline.push(points[at]! + dx, points[at + 1]! + dy)
    }
  }
  const [x, y] = points as [number, number]
  copy(-w, 0)
  copy(w, 0)
  copy(0, -w)
  copy(0, w)
  // Back by the same way, so that nothing lies between the copies.
  outline.push(x, y - w, x + w, y)
  p.poly(rim, outline)
  p.poly(colour, points)
}
