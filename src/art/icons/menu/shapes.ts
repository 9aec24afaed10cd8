// Shapes and accents that the menu icons have in common.
import type { Pen } from '../../pen.ts'

/** Paints an icon in the tint that the screen chose. */
export type MenuPainter = (p: Pen, tint: string) => void

/** What reads as cut into the shape, on every background. */
export const CUT = '#10142a'
export const PAPER = '#f6f0e0'
export const SPARK = '#fff2b0'
export const TRIM = '#f0bc48'
export const CYAN = '#68dcf0'
export const PINK = '#f47c9c'

/** A person from the shoulders up; (x, y) is the middle of the head. */
export function person(p: Pen, col: string, x: number, y: number, s: number): void {
  p.ell(col, x, y, 4.2 * s, 4.6 * s)
  p.poly(
    col,
    [-7, 15, -7, 10.5, -4.8, 7.2, -2, 6, 2, 6, 4.8, 7.2, 7, 10.5, 7, 15].map((v, i) => (i % 2 ? y : x) + v * s),
  )
}

export function heart(p: Pen, col: string, x: number, y: number, r: number): void {
  p.ell(col, x - r * 0.5, y - r * 0.3, r * 0.56, r * 0.56)
  p.ell(col, x + r * 0.5, y - r * 0.3, r * 0.56, r * 0.56)
  p.poly(col, [x - r * 1.02, y - r * 0.1, x, y - r * 0.3, x + r * 1.02, y - r * 0.1, x, y + r])
}

export const diamond = (p: Pen, col: string, x: number, y: number, r: number, ry = r): void =>
  p.poly(col, [x, y - ry, x + r, y, x, y + ry, x - r, y])

/** A ring with the face `face`. */
export function ring(p: Pen, col: string, x: number, y: number, r: number, w: number, face = CUT): void {
  p.ell(col, x, y, r, r)
  p.ell(face, x, y, r - w, r - w)
}

/** The points of a shape, placed at (x, y), turned by quarters and scaled. */
export function placed(points: readonly number[], x: number, y: number, s = 1, quarters = 0): number[] {
  const out: number[] = []
  for (let i = 0; i < points.length; i += 2) {
    let [a, b] = [points[i]! * s, points[i + 1]! * s]
    for (let q = 0; q < quarters; q++) [a, b] = [-b, a]
    out.push(x + a, y + b)
  }
  return out
}

/** An arrow that points right, 12 units long; `quarters` turns it clockwise. */
export const arrow = (p: Pen, col: string, x: number, y: number, s = 1, quarters = 0): void =>
  p.poly(col, placed([-6, -2, 0, -2, 0, -5.5, 6, 0, 0, 5.5, 0, 2, -6, 2], x, y, s, quarters))

/** A shield of six corners. */
export const SHIELD = [16, 2.5, 27.5, 7.5, 27.5, 19, 16, 30, 4.5, 19, 4.5, 7.5]
