// What both films of Rageplo show.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { ell } = Kit
const { poly, rgba, shine } = Kit

/** Somebody in the dark who has eyes for her alone. */
export function angryEyes(g: Context, at: Kit.Point, a: number): void {
  if (a <= 0) return
  for (const [col, more] of [
    ['#7a2430', 1.5],
    ['#14080e', 0],
  ] as const) {
    const body = rgba(col, a)
    ell(g, body, at.x, at.y + 40, 24 + more, 30 + more)
    for (const side of [-1, 1])
      poly(g, body, [
        at.x + 4 * side,
        at.y - 8 - more,
        at.x + (19 + more) * side,
        at.y - 22 - more,
        at.x + (13 + more) * side,
        at.y + 2,
      ])
    ell(g, body, at.x, at.y, 15 + more, 13 + more)
  }
  shine(g, at.x, at.y, 20, '#ff3030', 0.6 * a)
  for (const side of [-1, 1]) {
    const [x, y] = [at.x + 7 * side, at.y]
    poly(g, rgba('#ffd0b0', a), [x - 5 * side, y + 2, x + 5 * side, y - 4, x + 3 * side, y + 3])
  }
}
