// The stars of a result land one after the other.
import type { Context } from '../art/canvas.ts'
import { glow, rect } from '../art/shapes.ts'
import { clamp } from '../core/math.ts'
import { C } from '../shell/constants.ts'
import type { UI } from '../shell/ui.ts'

const STAR = '#ffe08a'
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
  if (earned) glow(c, x, y, small + 27, STAR, 0.3 * landed)
  ui.starMark(x, y, earned ? large - (large - small) * landed : small, earned)
  c.restore()
  if (!fresh || landed < 1) return
  // A tag on its shoulder.
  const [left, top, w] = [Math.round(x + 0.45 * small), Math.round(y - small - 5), Math.ceil(ui.measure('Новая!', 10, true)) + 10]
  rect(c, C.ok, left, top, w, 16)
  rect(c, '#0c2a1c', left + 1, top + 1, w - 2, 14)
  ui.text('Новая!', left + w / 2, top + 2, { size: 10, bold: true, align: 'center', col: C.ok })
}
