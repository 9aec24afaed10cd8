// What the backdrops of the showcases are painted with.
import type { Context } from '../../../../art/canvas.ts'
import { poly, rect, type Stop, vgrad } from '../../../../art/shapes.ts'
import { hash } from '../../../../core/math.ts'

export { rgba } from '../../../../art/numbers.ts'
export { ell, glow, line, path, placed, poly, rect, ring } from '../../../../art/shapes.ts'
export { hash }

/** Covers the whole canvas. */
export type ScenePainter = (g: Context, w: number, h: number) => void

export const WHITE = '#ffffff'
export const { PI } = Math

/** A band across the canvas through the colours, which stand evenly apart. */
export function wash(g: Context, w: number, top: number, bottom: number, ...colours: string[]): void {
  const stops = colours.map((col, i): Stop => [i / (colours.length - 1), col])
  vgrad(g, Math.floor(top), Math.ceil(bottom), stops, 0, w)
}

/** A box on whole pixels. */
export const block = (g: Context, col: string, x: number, y: number, w: number, h: number): void =>
  rect(g, col, Math.round(x), Math.round(y), Math.round(w), Math.round(h))

export const disc = (g: Context, col: string, x: number, y: number, r: number): void => wedge(g, col, x, y, r, 0, 2 * PI)

export function wedge(g: Context, col: string, x: number, y: number, r: number, from: number, to: number): void {
  g.fillStyle = col
  g.beginPath()
  g.moveTo(x, y)
  g.arc(x, y, r, from, to)
  g.fill()
}

export function times(n: number, paint: (i: number) => void): void {
  for (let i = 0; i < n; i++) paint(i)
}

/** Scatters `n` things over the band that is `h` high from `top`. */
export function scatter(n: number, salt: number, w: number, top: number, h: number, paint: Spot): void {
  times(n, (i) => paint(Math.floor(hash(i, 1, salt) * w), Math.floor(top + hash(i, 2, salt) * h), i))
}
type Spot = (x: number, y: number, i: number) => void

/** Tiny things whose colours take turns. */
export const specks =
  (g: Context, colours: readonly string[], w = 1, h = 1): Spot =>
  (x, y, i) =>
    rect(g, colours[i % colours.length], x, y, w, h)

export function stars(g: Context, n: number, salt: number, w: number, h: number): void {
  scatter(n, salt, w, 0, h, (x, y, i) => rect(g, `rgba(255,255,255,${0.4 + 0.6 * hash(i, 3, salt)})`, x, y, 1, 1))
}

/** Hills or roofs: all between the line `top` and `bottom`. */
export function ridge(g: Context, col: string, w: number, step: number, bottom: number, top: (x: number) => number): void {
  const points = [0, bottom]
  for (let x = 0; x < w + step; x += step) points.push(x, top(x))
  poly(g, col, [...points, w + step, bottom])
}

export function lettering(g: Context, text: string, col: string, size: number, x: number, y: number): void {
  g.font = `bold ${size}px sans-serif`
  g.fillStyle = col
  g.fillText(text, x, y)
}
