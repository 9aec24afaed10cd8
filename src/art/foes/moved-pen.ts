// For foes that rise and sink as a whole.
import { type Pen, pen } from '../pen.ts'

/** A pen that draws everything moved by (dx, dy). */
export const movedPen = (p: Pen, dx: number, dy: number): Pen => pen(p.g, p.u, p.X(dx), p.Y(dy))
