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

/** Of the figures; a portrait stands where none of them fits. */
const SCALES = [3, 2, 1.5]

interface Extent {
  left: number
  right: number
  /** From the sole to the top of the hat. */
  h: number
}

const extents = new WeakMap<Look, Extent>()

/** What somebody takes of the figure's grid. */
function measure(look: Look): Extent {
  const { data } = context2d(Gfx.figureCanvas(look, 1)).getImageData(0, 0, FIG_W, FOOT)
  const extent = { left: FIG_W, right: 0, h: 0 }
  for (let at = 0; at < FIG_W * FOOT; at++) {
    if (!data[4 * at + 3]) continue
    extent.h ||= FOOT - Math.floor(at / FIG_W)
    extent.left = Math.min(extent.left, at % FIG_W)
    extent.right = Math.max(extent.right, (at % FIG_W) + 1)
  }
  extents.set(look, extent)
  return extent
}

/** Stands whole in the niche, as large as it allows; a low one shows head and shoulders. */
function drawGuest(c: Context, look: Look, x: number, y: number, w: number, h: number): void {
  const extent = extents.get(look) ?? paintSoon(() => measure(look))
  if (!extent) return
  const { left, right } = extent
  const scale = SCALES.find((one) => one * extent.h <= h - 16 && one * (right - left) <= w)
  if (!scale) return void Gfx.drawPortraitSoon(c, look, x - w / 2, y + h - w, w)
  if (!isPainted(look, `f${Math.floor(scale)}`) && !paintSoon(() => Gfx.figureCanvas(look, Math.floor(scale)))) return
  ell(c, 'rgba(220, 230, 255, 0.16)', x, y + h - 12, 40, 9)
  Gfx.drawFigure(c, look, x + (scale * (FIG_W - left - right)) / 2, y + h - 12, scale)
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
    drawGuest(c, look, left + w / 2, y, w, h)
  })
  ui.frameLine(left - 1, y - 1, w + 2, h + 2, '#04050d')
  ui.frameLine(left, y, w, h, C.brass)
}
