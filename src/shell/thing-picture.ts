// Things that stand on a screen, in the finish of all things: hard tones, a lit side and a dark edge.
import type { Context } from '../art/canvas.ts'
import { SS } from '../art/pen.ts'
import { keptPixels } from '../art/pixel-art.ts'
import { finishProp, SPARE } from '../art/prop-pixels.ts'

/** Draws what `paint` makes of flat shapes in a box of w × h pixels, with the box's corner at (x, y). `key` names the picture. */
export function drawThing(
  c: Context,
  key: string,
  x: number,
  y: number,
  w: number,
  h: number,
  paint: (g: Context) => void,
): void {
  const canvas = keptPixels(
    `thing|${key}|${w}|${h}`,
    w + 2 * SPARE,
    h + 2 * SPARE,
    (g) => {
      // A quarter of a pixel aside: lines on whole coordinates would lie on two pixels each.
      g.translate(SS * SPARE + 1, SS * SPARE + 1)
      g.scale(SS, SS)
      paint(g)
    },
    (pixels, width) => finishProp(pixels, width, -1),
  )
  c.drawImage(canvas, Math.round(x) - SPARE, Math.round(y) - SPARE)
}
