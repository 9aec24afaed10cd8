// How the still pictures fill the margins of the wide layout.
import type { Context } from '../../art/canvas.ts'
import { LW } from '../../art/numbers.ts'

/** Where walls, ridges and floor lines begin and end: at the stage's edges, or `more` pixels further out. */
export const edges = (g: Context, more: number): readonly [left: number, right: number] =>
  g._wide ? [-more, LW + more] : [0, LW]

/** Repeats something `count` times, and `more` times further on either side in the wide layout. */
export function repeat(g: Context, count: number, more: number, paint: (i: number) => void): void {
  const extra = g._wide ? more : 0
  for (let i = -extra; i < count + extra; i++) paint(i)
}
