// Walls and floors.
import type { Context } from '../../../art/canvas.ts'
import { LH, LW, rgba } from '../../../art/numbers.ts'
import { line, poly, rect } from '../../../art/shapes.ts'
import { wash } from '../../kit.ts'
import { black, fade, white } from './strokes.ts'

/** Where the lines of every floor meet, behind the hero. */
export const MIDDLE = 153

/** The lines of a floor, `n` on either side of the middle one: `far` apart at the wall and `near` at the picture's edge. */
export function floorLines(g: Context, y0: number, col: string, n: number, far: number, near: number): void {
  for (let i = -n; i <= n; i++) line(g, col, 1, MIDDLE + far * i, y0, MIDDLE + near * i, LH)
}

export function carpet(g: Context, y0: number, top: string, bottom: string, trim: string): void {
  fade(g, y0, LH, top, bottom)
  floorLines(g, y0, rgba(trim, 0.3), 7, 18, 70)
  for (let row = 0; row < 4; row++) {
    const y = y0 + 12 + 18 * row
    for (let i = -5; i <= 5; i++) {
      const x = MIDDLE + i * (36 + 12 * row)
      poly(g, rgba(trim, 0.38), [x, y - 3, x + 5, y, x, y + 3, x - 5, y])
    }
  }
}

/** A tiled floor. */
export function perspFloor(g: Context, y0: number, top: string, bottom: string, col: string, a: number): void {
  fade(g, y0, LH, top, bottom)
  floorLines(g, y0, rgba(col, a), 9, 14, 58)
  for (let i = 1; i <= 6; i++) {
    const y = y0 + (i / 7) ** 1.6 * (LH - y0)
    line(g, rgba(col, a), 1, 0, y, LW, y)
  }
}

export function plankFloor(g: Context, y0: number, top: string, bottom: string, seam: string): void {
  fade(g, y0, LH, top, bottom)
  floorLines(g, y0, seam, 10, 16, 54)
}

export function panelWall(g: Context, x: number, y: number, w: number, h: number, col: string, step: number): void {
  for (let px = x; px < x + w; px += step) {
    rect(g, col, px + 1, y, step - 2, h)
    rect(g, white(0.06), px + 1, y, step - 2, 1)
  }
}

export function woodWall(g: Context, top: string, bottom: string, plank: string, seam: string): void {
  fade(g, 0, LH, top, bottom)
  for (let x = 0; x < LW; x += 22) {
    rect(g, plank, x, 24, 20, 136)
    rect(g, seam, x + 20, 24, 2, 136)
    rect(g, white(0.05), x, 24, 1, 136)
  }
}

/** The violet wall of the station's own rooms. */
export function kaiskynWall(g: Context): void {
  wash(g, '#0e0818', '#24143a', 0.6, '#0c0614')
  for (let x = 0; x < LW; x += 20) {
    rect(g, black(0.2), x, 20, 1, 136)
    rect(g, rgba('#c8a0ff', 0.05), x + 1, 20, 1, 136)
  }
}
