// The stars of a result land one after the other.
import type { Context } from '../art/canvas.ts'
import { clamp } from '../core/math.ts'
import { C } from '../shell/constants.ts'
import type { UI } from '../shell/ui.ts'

/** Seconds that a star takes. */
const LANDING = 1 / 3

/** When star `k` begins to land. */
export const landsAt = (k: number): number => 0.3 + 0.35 * k

export interface Landing {
  /** Seconds since the result is on show. */
  time: number
  earned: boolean
  /** It was never earned before. */
  fresh: boolean
}

/** An earned star shrinks from the large size to the small one; any other only fades in. */
export function drawLanding(
  ui: UI,
  c: Context,
  k: number,
  x: number,
  y: number,
  [small, large]: readonly [number, number],
  { time, earned, fresh }: Landing,
): void {
  const landed = clamp((time - landsAt(k)) / LANDING, 0, 1)
  c.save()
  c.globalAlpha *= 0.25 + 0.75 * landed
  ui.starMark(x, y, earned ? large - (large - small) * landed : small, earned)
  c.restore()
  if (fresh && landed === 1) ui.text('Новая!', x, y - small - 19, { size: 12, bold: true, align: 'center', col: C.ok })
}
