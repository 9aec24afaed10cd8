// Strokes that many scenes share.
import { hash } from '../../core/math.ts'
import type { Point } from '../pen.ts'
import type { ConeBrush } from './brush.ts'
import { alongBow, type Bow, band } from './curves.ts'

/** The point at an angle from (x, y); 0 is at the right, and angles run clockwise. */
export const polar = (x: number, y: number, angle: number, rx: number, ry = rx): Point => [
  x + rx * Math.cos(angle),
  y + ry * Math.sin(angle),
]

/** The polygon along a bow that is `half` wide to each side, its middle moved aside by `sway`: a lock, a flame, a ribbon. */
export const tapered = (bow: Bow, steps: number, half: (t: number) => number, sway: (t: number) => number = () => 0): number[] =>
  band(
    alongBow(bow, steps, (t) => sway(t) + half(t)),
    alongBow(bow, steps, (t) => sway(t) - half(t)),
  )

/** A stroke that is pointed at both ends: a leaf, a petal, a wisp of steam. */
export const spindle = (bow: Bow, half: number): number[] => tapered(bow, 10, (t) => half * Math.sin(Math.PI * t))

/** Dots spread evenly over an oval. `colourOf` is told how far out each lies, along `rx`. */
export function stipple(
  b: ConeBrush,
  count: number,
  seed: number,
  [x, y, rx, ry]: readonly [x: number, y: number, rx: number, ry: number],
  colourOf: (i: number, radius: number) => string,
): void {
  for (let i = 0; i < count; i++) {
    const out = Math.sqrt(hash(i, seed, 2))
    b.rect(colourOf(i, rx * out), ...polar(x, y, 2 * Math.PI * hash(i, seed, 1), rx * out, ry * out), 0.7, 0.7)
  }
}

/** Calls `paint` for places scattered over a box. */
export function scatter(
  count: number,
  seed: number,
  [x, y, w, h]: readonly [x: number, y: number, w: number, h: number],
  paint: (x: number, y: number, i: number) => void,
): void {
  for (let i = 0; i < count; i++) paint(x + w * hash(i, seed, 1), y + h * hash(i, seed, 2), i)
}

/** Petals around a heart. */
export function blossom(b: ConeBrush, x: number, y: number, r: number, petal: string, heart: string, petals = 5): void {
  for (let i = 0; i < petals; i++) {
    const angle = (2 * Math.PI * i) / petals - Math.PI / 2
    b.ell(petal, ...polar(x, y, angle, 0.56 * r), 0.48 * r, (1.9 * r) / petals, angle)
  }
  b.ell(heart, x, y, 0.32 * r, 0.32 * r)
}

/** What `paint` draws is seen through. For the back layer: the front one keeps nothing that is less than half opaque. */
export function faint(b: ConeBrush, opacity: number, paint: () => void): void {
  const { g } = b
  g.save()
  g.globalAlpha *= opacity
  paint()
  g.restore()
}

/** A small lightning from (x, y) down. */
export const zigzag = (b: ConeBrush, colour: string, x: number, y: number): void =>
  b.line(colour, [x, y, x + 3, y + 4, x + 1, y + 5, x + 4, y + 10], 0.8)
