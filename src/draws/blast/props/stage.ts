// What the blast's film does to its whole stage, and where its props stand on it.
import type { Context } from '../../../art/canvas.ts'
import { LH, LW, placed } from '../../../cine/cut-ins/kit.ts'

/** What `paint` draws has its origin at the point, in whole pixels. */
export const pinned = (g: Context, x: number, y: number, s: number, angle: number, paint: () => void): void =>
  placed(g, Math.round(x), Math.round(y), angle, s, paint)

/** Shakes all that is drawn after it in this frame. It also comes a little nearer, so that no edge of the set shows. */
export function shake(g: Context, T: number, amp: number): void {
  if (amp <= 0) return
  g.translate(Math.round(Math.sin(61 * T) * amp), Math.round(Math.cos(47 * T) * amp))
  zoom(g, 1 + amp / 100, LW / 2, LH / 2)
}

/** All that is drawn after it is `z` times as large, seen from the point. */
export function zoom(g: Context, z: number, x: number, y: number): void {
  g.translate(x, y)
  g.scale(z, z)
  g.translate(-x, -y)
}

/** A clock that halts for `d` seconds at each of the hits. */
export function freeze(t: number, hits: readonly number[], d: number): number {
  let lost = 0
  for (const hit of hits) {
    if (t >= hit + d) lost += d
    else if (t > hit) return hit - lost
  }
  return t - lost
}
