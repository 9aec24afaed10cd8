// Tiles that move by themselves: glints on water, lamps, blinking consoles, lit windows.
import type { Context } from '../../art/canvas.ts'
import { hash } from '../../core/math.ts'
import type { AnimCell, AnimKind } from '../layer.ts'
import { themeOf } from '../themes.ts'

/** Paints the tile whose corner is at (px, py); `phase` differs from tile to tile. */
type Anim = (c: Context, theme: string, cell: AnimCell, px: number, py: number, t: number, phase: number) => void

/**
 * Draws one frame of the moving part of a tile straight onto the canvas. drawAnim picks the
 * painter by the cell's kind and gives it a phase made from the cell's place, so equal tiles don't
 * move in step. Nothing is kept between frames: the time, the theme and the cell decide the
 * picture. isAnimated asks the same record, so the two can't disagree about the kinds.
 */
const WATER = new Set(['snow', 'ice', 'hill'])

/**
 * `box` is x, y, width and height. Beyond `r` the canvas goes on with the last colour, so that one
 * must have zero alpha, or the corners of the box would show.
 */
function glow(c: Context, colours: readonly [string, string], x: number, y: number, r: number, box: readonly number[]): void {
  const light = c.createRadialGradient(x, y, 1, x, y, r)
  light.addColorStop(0, colours[0])
  light.addColorStop(1, colours[1])
  c.fillStyle = light
  c.fillRect(box[0], box[1], box[2], box[3])
}

const ANIMS: Readonly<Record<AnimKind, Anim>> = {
  chasm(c, theme, { x, y }, px, py, t, phase) {
    if (WATER.has(theme)) {
      // Runs from 0 to 1 and starts again. The glint drifts 16 pixels to the right meanwhile, and
      // its opacity is 0 at both ends, which hides the jump back; at k = 0.5 it is 0.5.
      const k = (0.6 * t + phase) % 1
      c.fillStyle = `rgba(232, 246, 255, ${0.5 * Math.sin(Math.PI * k)})`
      c.fillRect(px + 4 + Math.floor(16 * k), py + 12 + Math.floor(10 * hash(x, y, 2)), 8, 2)
    } else if (Math.sin(2 * t + phase) > 0.7) {
      c.fillStyle = '#c8d0f0'
      c.fillRect(px + Math.floor(28 * hash(x, y, 4)), py + Math.floor(28 * hash(y, x, 5)), 2, 2)
    }
  },
  lamp(c, _theme, _cell, px, py, t, phase) {
    // Stays between 0.5 and 1, so a lamp dims but doesn't go out.
    const k = 0.75 + 0.25 * Math.sin(3 * t + phase)
    const colours = [`rgba(255, 230, 160, ${0.55 * k})`, 'rgba(255, 200, 120, 0)'] as const
    glow(c, colours, px + 16, py - 7, 30, [px - 14, py - 37, 60, 60])
  },
  console(c, theme, { x, y }, px, py, t, phase) {
    if (Math.sin(5 * t + phase) <= 0.3) return
    c.fillStyle = themeOf(theme).light
    c.fillRect(px + 6 + Math.floor(16 * hash(x, y, 7)), py + 10, 4, 2)
  },
  crystal(c, theme, _cell, px, py, t, phase) {
    const k = 0.5 + 0.5 * Math.sin(2 * t + phase)
    const colour = theme === 'station' || theme === 'station2' ? '200, 120, 255' : '140, 230, 255'
    glow(c, [`rgba(${colour}, ${0.35 * k})`, `rgba(${colour}, 0)`], px + 18, py + 16, 22, [px - 4, py - 6, 44, 44])
    if (k <= 0.85) return
    c.fillStyle = '#ffffff'
    c.fillRect(px + 18, py + 2, 2, 2)
  },
  window(c, theme, { x, y }, px, py, t, phase) {
    if (theme === 'rivet') return
    if (theme !== 'express') {
      c.fillStyle = `rgba(255, 220, 140, ${0.1 + 0.08 * Math.sin(2 * t + phase)})`
      c.fillRect(px + 4, py + 6, 24, 22)
    } else if (Math.sin(1.5 * t + phase) > 0.6) {
      c.fillStyle = '#ffffff'
      c.fillRect(px + 8 + Math.floor(16 * hash(x, y, 3)), py + 10 + Math.floor(12 * hash(y, x, 4)), 2, 2)
    }
  },
}

/**
 * Looks at own keys only; `in` would also accept inherited names such as toString.
 */
export const isAnimated = (kind: string): kind is AnimKind => Object.hasOwn(ANIMS, kind)

export const drawAnim = (c: Context, theme: string, cell: AnimCell, px: number, py: number, t: number): void =>
  ANIMS[cell.kind](c, theme, cell, px, py, t, 6.28 * hash(cell.x, cell.y, 9))
