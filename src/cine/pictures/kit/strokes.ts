// Small strokes and clips that the films' kit lacks.
import { type Context, clipped } from '../../../art/canvas.ts'
import { rgba } from '../../../art/numbers.ts'
import { disc, glow, lighter, rect, type Stop, vgrad } from '../../../art/shapes.ts'

export const TAU = Math.PI * 2

export const white = (a: number): string => rgba('#ffffff', a)
export const black = (a: number): string => rgba('#000000', a)

/** One pixel, on the grid. */
export const dot = (g: Context, hex: string, a: number, x: number, y: number): void =>
  rect(g, rgba(hex, a), Math.floor(x), Math.floor(y), 1, 1)

/** A glow that adds its light. */
export const halo = (g: Context, x: number, y: number, r: number, hex: string, a: number): void =>
  lighter(g, () => glow(g, x, y, r, hex, a))

/** A vertical gradient from `top` to `bottom`, over the whole width unless a place is given. */
export function fade(g: Context, y0: number, y1: number, top: string, bottom: string, x?: number, w?: number): void {
  const stops: Stop[] = [
    [0, top],
    [1, bottom],
  ]
  vgrad(g, y0, y1, stops, x, w)
}

/** Strokes the path that `trace` lays. */
export function stroke(g: Context, col: string, w: number, trace: () => void): void {
  g.strokeStyle = col
  g.lineWidth = w
  g.beginPath()
  trace()
  g.stroke()
}

/** A curve from the first point to the last: quadratic with one control point between them, cubic with two. */
export function curve(g: Context, col: string, w: number, p: readonly number[]): void {
  stroke(g, col, w, () => {
    g.moveTo(p[0], p[1])
    if (p.length > 6) g.bezierCurveTo(p[2], p[3], p[4], p[5], p[6], p[7])
    else g.quadraticCurveTo(p[2], p[3], p[4], p[5])
  })
}

/** The outline of an ellipse, or an arc of it. */
export function loop(
  g: Context,
  col: string,
  w: number,
  x: number,
  y: number,
  rx: number,
  ry: number,
  rot = 0,
  from = 0,
  to = TAU,
): void {
  stroke(g, col, w, () => g.ellipse(x, y, rx, ry, rot, from, to))
}

/** What `paint` draws shows only inside the path that `trace` lays. */
export function clipPath(g: Context, trace: () => void, paint: () => void): void {
  g.save()
  g.beginPath()
  trace()
  g.clip()
  paint()
  g.restore()
}

export const clipRect = (g: Context, x: number, y: number, w: number, h: number, paint: () => void): void =>
  clipped(g, { x, y, w, h }, paint)

export const clipDisc = (g: Context, x: number, y: number, r: number, paint: () => void): void =>
  clipPath(g, () => g.arc(x, y, r, 0, TAU), paint)

/** A rectangle topped by a half disc, `h` high in all. */
export function arch(g: Context, x: number, y: number, w: number, h: number, col: string): void {
  rect(g, col, x, y + w / 2, w, h - w / 2)
  disc(g, col, x + w / 2, y + w / 2, w / 2)
}

export function clipArch(g: Context, x: number, y: number, w: number, h: number, paint: () => void): void {
  const trace = (): void => {
    g.moveTo(x, y + h)
    g.arc(x + w / 2, y + w / 2, w / 2, Math.PI, 0)
    g.lineTo(x + w, y + h)
  }
  clipPath(g, trace, paint)
}

/** A rectangle on the nearest whole pixels. */
export const chip = (g: Context, hex: string, a: number, x: number, y: number, w = 1, h = w): void =>
  rect(g, rgba(hex, a), Math.round(x), Math.round(y), w, h)

/** Words with their middle on the point. */
export function centred(g: Context, text: string, x: number, y: number, font: string, col: string): void {
  g.font = font
  g.fillStyle = col
  g.textAlign = 'center'
  g.textBaseline = 'middle'
  g.fillText(text, x, y)
}
