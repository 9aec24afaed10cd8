// Paths, and what fills and outlines them.
import type { Context } from './canvas.ts'

export function fill(c: Context, colour: string | CanvasGradient): void {
  c.fillStyle = colour
  c.fill()
}

export function stroke(c: Context, colour: string, width: number): void {
  c.strokeStyle = colour
  c.lineWidth = width
  c.stroke()
}

/** The path through points given as x, y, x, y. */
export function polygon(c: Context, points: readonly number[]): void {
  c.beginPath()
  for (let i = 0; i < points.length; i += 2) c.lineTo(points[i], points[i + 1])
  c.closePath()
}

export function heartPath(c: Context, x: number, y: number, r: number): void {
  c.beginPath()
  c.moveTo(x, y + 0.95 * r)
  c.bezierCurveTo(x - 1.35 * r, y + 0.05 * r, x - 0.95 * r, y - 1.05 * r, x, y - 0.4 * r)
  c.bezierCurveTo(x + 0.95 * r, y - 1.05 * r, x + 1.35 * r, y + 0.05 * r, x, y + 0.95 * r)
  c.closePath()
}

export function heart(c: Context, x: number, y: number, r: number, colour: string): void {
  heartPath(c, x, y, r)
  fill(c, colour)
}
