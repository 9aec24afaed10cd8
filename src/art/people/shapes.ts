// Small shapes that the painters of people share. Points are flat lists on the 64-unit grid of the bust.
import { dark, light } from '../colours.ts'
import { inset } from '../outline.ts'
import type { Pen, Points } from '../pen.ts'
import type { Colour } from './look.ts'

/** The same shape on the other side of the face. */
export const mirror = (points: Points): Points => points.map((value, i) => (i % 2 ? value : 64 - value))

/** The shape as it stands and on the other side, with the side: −1 is the viewer's left. */
export function both(points: Points, paint: (points: Points, side: -1 | 1) => void): void {
  paint(points, -1)
  paint(mirror(points), 1)
}

export const moved = (points: Points, dx: number, dy: number): Points => points.map((value, i) => value + (i % 2 ? dy : dx))

/** A shape in `edge` with its face in `colour` inside. */
export function edged(p: Pen, colour: Colour, edge: Colour, points: Points, by = 1): void {
  p.poly(edge, points)
  p.poly(colour, inset(points, by))
}

/** A band of width `w` along a line, on the right-hand side of its direction when `w` is positive. */
export function ribbon(p: Pen, colour: Colour, line: Points, w: number): void {
  const last = line.length - 2
  const side: number[] = []
  const back: number[] = []
  for (let i = 0; i <= last; i += 2) {
    const before = Math.max(0, i - 2)
    const after = Math.min(last, i + 2)
    const dx = line[after]! - line[before]!
    const dy = line[after + 1]! - line[before + 1]!
    const length = Math.hypot(dx, dy) || 1
    side.push(line[i]! - (dy / length) * w, line[i + 1]! + (dx / length) * w)
    back.unshift(line[i]!, line[i + 1]!)
  }
  p.poly(colour, [...side, ...back])
}

/** A thin line with the given line in its middle. */
export function line(p: Pen, colour: Colour, points: Points, w: number): void {
  ribbon(p, colour, points, w / 2)
  ribbon(p, colour, points, -w / 2)
}

export function heartAt(p: Pen, colour: Colour, x: number, y: number, r: number): void {
  const half = [-1, -0.05, -0.95, -0.62, -0.5, -1]
  const other = [0.5, -1, 0.95, -0.62, 1, -0.05]
  p.poly(
    colour,
    [0, 1, ...half, 0, -0.6, ...other].map((value, i) => (i % 2 ? y : x) + value * r),
  )
}

export const lozenge = (x: number, y: number, rx: number, ry: number): Points => [x, y - ry, x + rx, y, x, y + ry, x - rx, y]

/** Round petals about a centre, the first at the angle `from`. */
export function petals(
  p: Pen,
  colour: Colour,
  x: number,
  y: number,
  distance: number,
  radius: number,
  from = -Math.PI / 2,
  count = 5,
): void {
  for (let i = 0; i < count; i++) {
    const angle = from + (i / count) * Math.PI * 2
    p.ell(colour, x + distance * Math.cos(angle), y + distance * Math.sin(angle), radius, radius)
  }
}

/** A star of five points. */
export function star(x: number, y: number, r: number, inner = 0.45): Points {
  return Array.from({ length: 10 }, (_, i) => {
    const angle = -Math.PI / 2 + (i * Math.PI) / 5
    const reach = i % 2 ? r * inner : r
    return [x + reach * Math.cos(angle), y + reach * Math.sin(angle)]
  }).flat()
}

/** Two loops and a knot. */
export function bow(p: Pen, colour: Colour, x: number, y: number, w: number, h: number, knot = light(colour, 0.25)): void {
  for (const side of [-1, 1]) {
    p.poly(dark(colour, 0.22), [x, y, x + side * w, y - h * 0.8, x + side * w * 0.9, y + h])
    p.poly(colour, [x, y - h * 0.15, x + side * w, y - h, x + side * w * 0.92, y + h * 0.55])
  }
  p.ell(knot, x, y, Math.max(0.9, w * 0.22), Math.max(0.9, h * 0.42))
}
