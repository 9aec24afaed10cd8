// What never moves on a page that does: painted once, and laid on from then on.
import { type Context, context2d, mkCanvas } from '../art/canvas.ts'
import { paintSoon } from '../art/first-sight.ts'
import { canvasCache } from '../core/cache.ts'
import { getLang } from '../core/language.ts'
import { HGT } from './constants.ts'
import type { Point, UI } from './ui.ts'

type Place = Readonly<Record<'bx' | 'by' | 'bw' | 'bh', number>>

const layers = canvasCache(10)

/** The box as `paint` fills it, at `scale` pixels to one, with its corner `shift` pixels from the canvas's. */
function layerOf(ui: UI, key: string, box: Place, scale: number, shift: Point, paint: (g: Context) => void): HTMLCanvasElement {
  const { bx, by, bw, bh } = box
  return layers.get(`${key}|${bx}|${by}|${bw}|${bh}|${scale}|${getLang()}|${ui.options.bigText}`, () => {
    const canvas = mkCanvas(Math.round(bw * scale), Math.round(bh * scale))
    const g = context2d(canvas)
    g.setTransform(scale, 0, 0, scale, shift.x - bx * scale, shift.y - by * scale)
    g.imageSmoothingEnabled = false
    ui.drawInto(g, () => paint(g))
    // A layer can't wait, so the heroes who were never painted do.
    paintSoon(() => {}, Number.POSITIVE_INFINITY)
    return canvas
  })
}

/**
 * What never moves is painted once, in the pixels of the display, and laid on from then on. `key` names all that it shows
 * besides the box and the language. Texts and widgets land on the layer too; zones for the mouse don't belong in it.
 */
export function still(ui: UI, c: Context, key: string, box: Place, paint: (g: Context) => void): void {
  const { a: scale, d, e, f } = c.getTransform()
  const [x, y] = [box.bx * scale + e, box.by * d + f]
  const [left, top] = [Math.round(x), Math.round(y)]
  const layer = layerOf(ui, key, box, scale, { x: x - left, y: y - top }, paint)
  c.save()
  c.resetTransform()
  c.drawImage(layer, left, top)
  c.restore()
}

/** The same for a sheet that is turned as a whole: twice as fine, so that its letters stay sharp at any angle. */
export function swaying(ui: UI, c: Context, key: string, box: Place, paint: (g: Context) => void): void {
  const layer = layerOf(ui, key, box, (2 * ui.canvas.height) / HGT, { x: 0, y: 0 }, paint)
  c.save()
  c.imageSmoothingEnabled = true
  c.drawImage(layer, box.bx, box.by, box.bw, box.bh)
  c.restore()
}
