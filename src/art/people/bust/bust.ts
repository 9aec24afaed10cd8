// The portrait bust: head and shoulders in a square, as dialogues, menus and cards show them.
import { extend } from '../../../core/extend.ts'
import { GfxKit } from '../../gfx.ts'
import type { Look } from '../look.ts'
import { bustCanvas } from './bust-canvas.ts'

const busts = extend(GfxKit, {
  /** The bust at a size in whole pixels, unscaled. */
  drawPortrait(g: CanvasRenderingContext2D, look: Look, x: number, y: number, size: number): void {
    g.drawImage(bustCanvas(look, Math.round(size)), Math.round(x), Math.round(y))
  },

  /** The bust of 64 pixels, enlarged with hard edges. */
  drawBust(g: CanvasRenderingContext2D, look: Look, x: number, y: number, scale = 2): void {
    const smooth = g.imageSmoothingEnabled
    g.imageSmoothingEnabled = false
    const size = 64 * scale
    g.drawImage(bustCanvas(look, 64), Math.round(x), Math.round(y), size, size)
    g.imageSmoothingEnabled = smooth
  },
})

type Busts = typeof busts
declare module '../../gfx.ts' {
  interface GfxKit extends Busts {}
}
