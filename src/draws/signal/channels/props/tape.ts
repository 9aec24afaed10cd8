// Home-made and played tapes: a hand that holds the camera, and what a recorder writes into the picture.
import type { Context } from '../../../../art/canvas.ts'
import { ell } from '../../../../art/shapes.ts'
import { caption } from './texts.ts'

/** True for every other part of a second, `rate` parts a second. */
export const blink = (t: number, rate = 2): boolean => Math.floor(rate * t) % 2 === 1

/** A camera in somebody's hands: it has swayed by `x` and `y` pixels while `paint` draws. Still backdrops need spare edges. */
export function handheld(g: Context, x: number, y: number, paint: () => void): void {
  g.save()
  g.translate(Math.round(x), Math.round(y))
  paint()
  g.restore()
}

export const playing = (g: Context): void => caption(g, '► PLAY', 12, 214, { size: 16 })

/** The red light of a camera that records, with its word. */
export function recording(g: Context, t: number, x: number, y: number, col?: string): void {
  if (!blink(t)) return
  ell(g, '#ff3030', x, y, 5, 5)
  caption(g, 'REC', x + 10, y - 8, { size: 15, col })
}
