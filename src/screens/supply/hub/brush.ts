// Plain shapes for the small paintings of the hub: the medal of the pass and the chests of the contracts.
import { type Context, oval } from '../../../art/canvas.ts'

type Paint = string | CanvasGradient

export function rect(c: Context, paint: Paint, x: number, y: number, w: number, h: number): void {
  c.fillStyle = paint
  c.fillRect(x, y, w, h)
}

export function disc(c: Context, paint: Paint, x: number, y: number, rx: number, ry = rx): void {
  oval(c, x, y, rx, ry)
  c.fillStyle = paint
  c.fill()
}

/** The corners as x0, y0, x1, y1, … */
export function poly(c: Context, paint: Paint, corners: readonly number[]): void {
  c.beginPath()
  for (let i = 0; i < corners.length; i += 2) c.lineTo(corners[i], corners[i + 1])
  c.fillStyle = paint
  c.fill()
}

export function rhombus(c: Context, paint: Paint, x: number, y: number, rx: number, ry = rx): void {
  poly(c, paint, [x, y - ry, x + rx, y, x, y + ry, x - rx, y])
}

/** Gives a gradient its colours, evenly spaced. */
export function shaded(gradient: CanvasGradient, ...colours: string[]): CanvasGradient {
  colours.forEach((colour, i) => {
    gradient.addColorStop(i / (colours.length - 1), colour)
  })
  return gradient
}

/** Lets `paint` draw about the point (x, y), turned by `angle`. */
export function placed(c: Context, x: number, y: number, angle: number, paint: () => void): void {
  c.save()
  c.translate(x, y)
  c.rotate(angle)
  paint()
  c.restore()
}
