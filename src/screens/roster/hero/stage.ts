// Heroes who stand on the roster's screens.
import type { Context } from '../../../art/canvas.ts'
import { paintSoon } from '../../../art/first-sight.ts'
import { Gfx } from '../../../art/gfx.ts'
import type { Look } from '../../../art/people/look.ts'
import { isPainted } from '../../../art/people/memo.ts'
import { FIGURE_SCALE } from '../../../art/stage.ts'

/** A figure's first painting takes at least this long: one to a frame. */
const FIGURE_MS = 10

/** One that is seen for the first time may come a frame or two later. */
export function drawStanding(c: Context, look: Look, x: number, y: number): void {
  const draw = (): void => Gfx.drawFigure(c, look, x, y, FIGURE_SCALE)
  if (isPainted(look, 'f1')) draw()
  else paintSoon(draw, FIGURE_MS)
}
