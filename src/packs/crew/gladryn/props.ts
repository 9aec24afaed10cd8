// What both films of Gladryn show.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { arc, ell } = Kit
const { placed, poly, rgba, ring } = Kit

export const VIOLET = '#c07aff'
export const DIAL = '#c8b0ff'

/**
 * Hands and hour marks share one set of coordinates centred on (160, 120). The quarter turn back
 * in placed makes angle 0 point at twelve; without it zero would lie at three.
 */
export function clock(g: Context, r: number, angle: number, racing: boolean): void {
  placed(g, 160, 120, -Math.PI / 2, 1, () => {
    ell(g, rgba('#12082a', 0.5), 0, 0, r, r)
    ring(g, DIAL, 2, 0, 0, r)
    ring(g, '#6a4aa8', 1, 0, 0, r - 6)
    for (let hour = 0; hour < 12; hour++) {
      // Hours 0, 3, 6 and 9 leave no remainder and get the larger mark.
      const size = hour % 3 ? 1.5 : 3
      ell(g, DIAL, (r - 14) * Math.cos((Math.PI * hour) / 6), (r - 14) * Math.sin((Math.PI * hour) / 6), size, size)
    }
    if (racing) arc(g, rgba(VIOLET, 0.22), 0.8 * r, 0, 0, 0.4 * r, 0.4 * r, angle - 0.7, angle)
    // The short hand turns at a twelfth of the angle, so a full turn of the long one moves it by
    // PI / 6, exactly one hour mark.
    for (const [turned, len] of [
      [angle, 0.82 * r],
      [angle / 12, 0.5 * r],
    ]) {
      placed(g, 0, 0, turned, 1, () => poly(g, '#f4ecff', [-8, 0, 8, -3, len, 0, 8, 3]))
    }
    ell(g, '#f2d070', 0, 0, 3, 3)
  })
}
