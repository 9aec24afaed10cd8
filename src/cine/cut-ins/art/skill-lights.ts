// The small lights and marks of the skills' films: beams, lightning, threads, motes, a breath, a blush, a healing.
import type { Context } from '../../../art/canvas.ts'
import { rgba } from '../../../art/numbers.ts'
import { ell, lighter, line } from '../../../art/shapes.ts'
import type { CineStage } from '../../stage.ts'
import { addGlow, bolt } from './props.ts'
import { crossMark } from './skill-props.ts'
import type { Point } from './staging.ts'

/** A line of light. */
export function lightBeam(g: Context, col: string, w: number, from: Point, to: Point, a: number): void {
  if (a > 0) lighter(g, () => line(g, rgba(col, a), w, from.x, from.y, to.x, to.y))
}

/** Lightning that takes a new shape thirty times a second; `i` tells bolts apart. */
export function crackle({ g, T }: CineStage, col: string, w: number, from: Point, to: Point, i = 0): void {
  bolt(g, from.x, from.y, to.x, to.y, Math.floor(30 * T) + i, col, w)
}

/** A thread or a rope that is drawn toward `bend`. */
export function slack(g: Context, col: string, w: number, from: Point, bend: Point, to: Point): void {
  g.strokeStyle = col
  g.lineWidth = w
  g.beginPath()
  g.moveTo(from.x, from.y)
  g.quadraticCurveTo(bend.x, bend.y, to.x, to.y)
  g.stroke()
}

/** A thread that has come the share `k` of its way, in a bow `high` pixels above its start. */
export const thread = (g: Context, col: string, from: Point, to: Point, high: number, k: number): void => {
  if (k > 0)
    slack(
      g,
      col,
      1,
      from,
      { x: (from.x + to.x) / 2, y: from.y - high },
      { x: from.x + k * (to.x - from.x), y: from.y + k * (to.y - from.y) },
    )
}

/** A bright core of radius `r` in its glow. */
export function mote(g: Context, { x, y }: Point, r: number, col: string, core: string, a = 1): void {
  addGlow(g, x, y, 4 * r, col, 0.9 * a)
  ell(g, rgba(core, a), x, y, r, r)
}

/** A small cloud that rises and thins out as `k` runs from 0 to 1. */
export function breath(g: Context, x: number, y: number, k: number, col = '#ffffff', a = 0.4): void {
  if (!(k > 0 && k < 1)) return
  const r = 4 + 4 * k
  for (const side of [-1, 0, 1]) ell(g, rgba(col, a * (1 - k)), x + 0.7 * r * side, y - 10 * k - (side ? 0 : 2), r, 0.7 * r)
}

/** Both cheeks of a face whose nose is at the point. */
export function blush(g: Context, col: string, x: number, y: number, a: number): void {
  for (const side of [-1, 1]) ell(g, rgba(col, 0.85 * a), x + 6 * side, y, 3, 1.5)
}

/** The green glow and the plus of a healing; `k` is how far it has swelled. */
export function healMark(g: Context, { x, y }: Point, k: number, a: number): void {
  addGlow(g, x, y, 30 * k, '#60ff90', a)
  lighter(g, () => crossMark(g, x, y, 8 * k, '#c0ffd0', a))
}
