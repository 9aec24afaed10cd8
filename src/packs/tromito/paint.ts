// The colours and the small shapes that the pack's overlays share.
import type { Context } from '../../art/canvas.ts'
import type { Spot } from '../../battle/screen/placement.ts'
import { clamp } from '../../core/math.ts'
import type { Point } from '../../shell/ui.ts'

export { fill, heart, heartPath, polygon, stroke } from '../../art/outlines.ts'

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
