// Full figures: people from head to foot, as menus, scenes and results show them.
import { extend } from '../../../core/extend.ts'
import { GfxKit } from '../../gfx.ts'
import { faceEye } from '../head/face-shape.ts'
import type { Look } from '../look.ts'
import { buildOf, FIG_H, FIG_W, FOOT, onFigure } from './bodies.ts'
import { figureBuild } from './figure-canvas.ts'
import { orbOf } from './worn/back-acc.ts'

const figures = extend(GfxKit, {
  /** The figure as a canvas of 48k × 96k pixels; its feet stand in the middle of the line 93k. Nobody paints into it. */
  figureCanvas(look: Look, k = 1): HTMLCanvasElement {
    return figureBuild(look, k)
  },

  /** Draws the figure with the middle of its feet at (x, y), mirrored when `flip` is set. */
  drawFigure(
    g: CanvasRenderingContext2D,
    look: Look,
    x: number,
    y: number,
    scale = 2,
    { alpha, flip }: { alpha?: number; flip?: boolean } = {},
  ): void {
    const canvas = this.figureCanvas(look)
    const size = scale || 2
    const [w, h] = [FIG_W * size, FIG_H * size]
    g.save()
    g.imageSmoothingEnabled = false
    if (alpha !== undefined) g.globalAlpha = alpha
    const top = Math.round(y - FOOT * size)
    if (flip) {
      g.translate(Math.round(x), 0)
      g.scale(-1, 1)
      g.drawImage(canvas, -w / 2, top, w, h)
    } else {
      g.drawImage(canvas, Math.round(x - w / 2), top, w, h)
    }
    g.restore()
  },

  /** The middle of an eye on the figure's grid of 48 × 96 units, whose feet stand on line 93: −1 is the viewer's left. */
  figEye(look: Look, side: -1 | 1): { x: number; y: number } {
    const eye = faceEye(look, side)
    return onFigure(buildOf(look), eye.x, eye.y)
  },

  /** The middle of a magic staff's orb on the same grid. */
  staffOrb(look: Look): { x: number; y: number } {
    return orbOf(buildOf(look).shW)
  },
})

type Figures = typeof figures
declare module '../../gfx.ts' {
  interface GfxKit extends Figures {}
}
