// The pen that paints a head turned to a side.
import { Pen } from '../../pen.ts'
import type { Look } from '../look.ts'
import { turnedX } from './face-shape.ts'

export class TurnedPen extends Pen {
  override readonly X: (x: number) => number

  constructor(of: Pen, to: -1 | 1) {
    super(of.g, of.u, of.X(0), of.Y(0))
    const left = of.X(0)
    this.fig = of.fig
    this.X = (x) => left + turnedX(x, to) * this.u
  }

  override ell(colour: string, x: number, y: number, rx: number, ry: number, rot = 0): void {
    const [sin, cos] = [Math.sin(rot), Math.cos(rot)]
    const points: number[] = []
    for (let i = 0; i < 28; i++) {
      const [dx, dy] = [rx * Math.cos((i * Math.PI) / 14), ry * Math.sin((i * Math.PI) / 14)]
      points.push(x + dx * cos - dy * sin, y + dx * sin + dy * cos)
    }
    this.poly(colour, points)
  }

  override rect(colour: string, x: number, y: number, w: number, h: number): void {
    this.poly(colour, [x, y, x + w, y, x + w, y + h, x, y + h])
  }

  /** So many pixels wide is a feature that begins at a coordinate: the far eye is the narrow one. */
  override wide(x: number, w: number): number {
    return Math.min(w * this.u, this.X(x + w) - this.X(x))
  }
}

/** The pen for the head of somebody who may look aside. */
export const headPen = (p: Pen, { gaze }: Look): Pen => (gaze ? new TurnedPen(p, gaze) : p)
