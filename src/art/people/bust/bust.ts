// The portrait bust: head and shoulders in a square, as dialogues, menus and cards show them.
import { extend } from '../../../core/extend.ts'
import { crisp } from '../../canvas.ts'
import { paintGradually } from '../../first-sight.ts'
import { GfxKit } from '../../gfx.ts'
import type { Look } from '../look.ts'
import { isPainted } from '../memo.ts'
import { bustCanvas } from './bust-canvas.ts'

/** Milliseconds that the first painting of a face takes at the least. */
const LEAST_COST = 2

const busts = extend(GfxKit, {
  /** The bust at a size in whole pixels, unscaled. */
  drawPortrait(g: CanvasRenderingContext2D, look: Look, x: number, y: number, size: number): void {
    g.drawImage(bustCanvas(look, Math.round(size)), Math.round(x), Math.round(y))
  },

  /**
   * The same for screens that meet many new faces at once: what is not painted yet is painted over the next frames, and
   * shows a shadow until then. Call it again in every frame; true when the face was drawn.
   */
  drawPortraitSoon(g: CanvasRenderingContext2D, look: Look, x: number, y: number, size: number): boolean {
    const side = Math.round(size)
    const painted = isPainted(look, `b${side}`) || paintGradually(() => bustCanvas(look, side), LEAST_COST)
    if (painted) this.drawPortrait(g, look, x, y, size)
    else drawShadow(g, Math.round(x), Math.round(y), size)
    return !!painted
  },

  /** The bust of 64 pixels, enlarged with hard edges. */
  drawBust(g: CanvasRenderingContext2D, look: Look, x: number, y: number, scale = 2): void {
    const size = 64 * scale
    crisp(g, () => g.drawImage(bustCanvas(look, 64), Math.round(x), Math.round(y), size, size))
  },
})

function drawShadow(g: CanvasRenderingContext2D, x: number, y: number, size: number): void {
  const u = size / 64
  g.save()
  g.globalAlpha *= 0.35
  g.fillStyle = '#150e1c'
  g.beginPath()
  g.ellipse(x + 32 * u, y + 28 * u, 15 * u, 18 * u, 0, 0, Math.PI * 2)
  g.ellipse(x + 32 * u, y + 64 * u, 30 * u, 15 * u, 0, Math.PI, Math.PI * 2)
  g.fill()
  g.restore()
}

type Busts = typeof busts
declare module '../../gfx.ts' {
  interface GfxKit extends Busts {}
}
