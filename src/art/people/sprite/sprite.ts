// Walking sprites: people on the field and in scenes, small, from four sides, in four steps.
import { extend } from '../../../core/extend.ts'
import type { Dir } from '../../../world/map-def.ts'
import { GfxKit } from '../../gfx.ts'
import type { Look } from '../look.ts'
import { memo } from '../memo.ts'
import { spriteBody } from './body.ts'
import { Cells } from './cells.ts'
import { spriteSpecial } from './creatures.ts'

const sprites = extend(GfxKit, {
  /** The sprite as a canvas, two pixels for each of its own. Frames 1 and 3 lift a foot. Nobody paints into it. */
  spriteCanvas(look: Look, dir: Dir, frame: number): HTMLCanvasElement {
    return memo(look, `s${dir}${frame}`, () => {
      const cells = look.style === 'tresodrun' ? new Cells(24, 34) : new Cells(16, 24)
      if (look.style) spriteSpecial(cells, look, dir, frame)
      else spriteBody(cells, look, dir, frame)
      return cells.picture()
    })
  },

  /** Draws the sprite on the field tile whose top left corner is (x, y). */
  drawSprite(g: CanvasRenderingContext2D, look: Look, dir: Dir, frame: number, x: number, y: number): void {
    const canvas = this.spriteCanvas(look, dir, frame)
    g.drawImage(canvas, Math.round(x) + 16 - canvas.width / 2, Math.round(y) + 34 - canvas.height)
  },
})

type Sprites = typeof sprites
declare module '../../gfx.ts' {
  interface GfxKit extends Sprites {}
}
