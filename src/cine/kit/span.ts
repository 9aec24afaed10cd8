// For sets without edges: they fill whatever part of the stage shows, be it a film, a picture or a banner.
import type { Context } from '../../art/canvas.ts'
import { hx, LW, rect, vgrad } from '../kit.ts'

/** From where to where the stage shows on the canvas. */
function spanOf(g: Context): readonly [left: number, right: number] {
  const { a: scale, e: shift } = g.getTransform()
  return [-shift / scale, (g.canvas.width - shift) / scale]
}

/** A band from side to side, its colours evenly apart. */
export function band(g: Context, top: number, bottom: number, ...colours: readonly string[]): void {
  const [left, right] = spanOf(g)
  if (colours.length === 1) rect(g, colours[0], left, top, right - left, bottom - top)
  else {
    const stops = colours.map((col, i) => [i / (colours.length - 1), col] as const)
    vgrad(g, top, bottom, stops, left, right - left)
  }
}

/** Calls `paint` for things that stand `step` apart from side to side; the one numbered 0 stands at `first`. */
export function inRow(g: Context, first: number, step: number, paint: (x: number, i: number) => void): void {
  const [left, right] = spanOf(g)
  for (let i = Math.floor((left - first) / step); first + step * (i - 1) < right; i++) paint(first + step * i, i)
}

/** Calls `paint` for things strewn from side to side, `n` to a stage's width. `chance` is each one's own number below 1. */
export function strewn(g: Context, n: number, seed: number, paint: (x: number, chance: number, i: number) => void): void {
  const step = LW / n
  inRow(g, 0, step, (x, i) => paint(x + step * hx(i + 500, seed, 1), hx(seed, i + 500, 2), i + 500))
}
