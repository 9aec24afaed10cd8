// The colours and the small shapes that the pack's overlays share.
import type { Context } from '../../art/canvas.ts'
import type { Spot } from '../../battle/screen/placement.ts'
import { clamp } from '../../core/math.ts'
import type { Point } from '../../shell/ui.ts'

export const THIEF = '#ff3a5a'
export const SHINE = '#ffd850'
export const PINK = '#ff8ac8'
export const HEART = '#ff5aa0'
export const PLABROM = '#7ab4ff'
export const SCAN = '#6ccefb'

export const TURN = 2 * Math.PI

export const unit = (v: number): number => clamp(v, 0, 1)
export const ease = (k: number): number => 1 - (1 - unit(k)) ** 2

export const chestOf = ({ x, y, s }: Spot): Point => ({ x, y: y - 0.45 * s })

/** Draws at a share of the present opacity, and leaves the context as it was. */
export function faded(c: Context, alpha: number, draw: () => void): void {
  c.save()
  c.globalAlpha *= unit(alpha)
  draw()
  c.restore()
}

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
