// The place at a window's side where somebody stands: whom the window is about, or who asks.
import { type Context, clipped, context2d } from '../../art/canvas.ts'
import { paintSoon } from '../../art/first-sight.ts'
import { Gfx } from '../../art/gfx.ts'
import { FIG_W, FOOT } from '../../art/people/figure/bodies.ts'
import type { Look } from '../../art/people/look.ts'
import { isPainted } from '../../art/people/memo.ts'
import { ell, vgrad } from '../../art/shapes.ts'
import { C } from '../constants.ts'
import type { UI } from '../ui.ts'

/** How much of a window's width the niche takes, and how far it stays from the frame. */
export const NICHE = { w: 100, inset: 12 }

const heights = new WeakMap<Look, number>()

/** From the sole to the top of the hat, in lines of the figure's grid. */
function measure(look: Look): number {
  const { data } = context2d(Gfx.figureCanvas(look, 1)).getImageData(0, 0, FIG_W, FOOT)
  const height = FOOT - Math.floor(data.findIndex((value, i) => i % 4 === 3 && value > 0) / 4 / FIG_W)
  heights.set(look, height)
  return height
}

/** Whoever is taller than the niche shows head and shoulders; whoever is small is drawn larger. */
function drawGuest(c: Context, look: Look, x: number, y: number, h: number): void {
  const tall = heights.get(look) ?? paintSoon(() => measure(look))
  if (!tall) return
  const scale = 3 * tall <= h - 20 ? 3 : 2
  if (!isPainted(look, `f${scale}`) && !paintSoon(() => Gfx.figureCanvas(look, scale))) return
  Gfx.drawFigure(c, look, x, y + Math.max(h - 12, 8 + tall * scale), scale)
}

/** At the left of a window's content that begins at `y`. */
export function drawNiche(ui: UI, c: Context, look: Look, x: number, y: number, h: number): void {
  const w = NICHE.w - NICHE.inset
  const left = x + NICHE.inset
  clipped(c, { x: left, y, w, h }, () => {
    vgrad(
      c,
      y,
      y + h,
      [
        [0, '#33438c'],
        [0.7, '#1a2154'],
        [1, '#10143a'],
      ],
      left,
      w,
    )
    ell(c, 'rgba(220, 230, 255, 0.16)', left + w / 2, y + h - 12, 40, 9)
    drawGuest(c, look, left + w / 2, y, h)
  })
  ui.frameLine(left - 1, y - 1, w + 2, h + 2, '#04050d')
  ui.frameLine(left, y, w, h, C.brass)
}
