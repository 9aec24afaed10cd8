// For foes that rise and sink as a whole, and for those that would reach over the edge of their picture.
import { type Pen, pen } from '../pen.ts'
import type { FoePainter } from './table.ts'

/** A pen that draws everything moved by (dx, dy). */
export const movedPen = (p: Pen, dx: number, dy: number): Pen => pen(p.g, p.u, p.X(dx), p.Y(dy))

/** The same foe `share` as large, with its feet in their place. */
export const withMargin =
  (paint: FoePainter, share = 0.95): FoePainter =>
  (p, frame) =>
    paint(pen(p.g, p.u * share, p.X(50 * (1 - share)), p.Y(97 * (1 - share))), frame)
