// Walking sprites: people on the field and in scenes, small, from four sides, in four steps.
import { extend } from '../../../core/extend.ts'
import type { Dir } from '../../../world/map-def.ts'
import { context2d } from '../../canvas.ts'
import { GfxKit } from '../../gfx.ts'
import type { Look } from '../look.ts'
import { memo } from '../memo.ts'
import { spriteBody } from './body.ts'
import { Cells } from './cells.ts'
import { spriteSpecial } from './creatures.ts'

interface SpriteOptions {
  /** Lies over the whole person; an opaque one leaves a silhouette. */
  readonly tint?: string
}

const sprites = extend(GfxKit, {
  /** The sprite as a canvas, two pixels for each of its own. Frames 1 and 3 lift a foot. Nobody paints into it. */
  spriteCanvas(look: Look, dir: Dir, frame: number, how?: SpriteOptions): HTMLCanvasElement {
    const tint = how?.tint
    if (!tint) return memo(look, `s${dir}${frame}`, () => spriteBuild(look, dir, frame))
    return memo(look, `s${dir}${frame}${tint}`, () => {
      const canvas = spriteBuild(look, dir, frame)
      const g = context2d(canvas)
      g.globalCompositeOperation = 'source-atop'
      g.fillStyle = tint
      g.fillRect(0, 0, canvas.width, canvas.height)
      return canvas
    })
  },

  /** Draws the sprite on the field tile whose top left corner is (x, y). */
  drawSprite(g: CanvasRenderingContext2D, look: Look, dir: Dir, frame: number, x: number, y: number, how?: SpriteOptions): void {
    const canvas = this.spriteCanvas(look, dir, frame, how)
    g.drawImage(canvas, Math.round(x) + 16 - canvas.width / 2, Math.round(y) + 34 - canvas.height)
  },
})

function spriteBuild(look: Look, dir: Dir, frame: number): HTMLCanvasElement {
  const cells = look.style === 'tresodrun' ? new Cells(24, 34) : new Cells(16, 24)
  if (look.style) spriteSpecial(cells, look, dir, frame)
  else spriteBody(cells, look, dir, frame)
  return cells.picture()
}

type Sprites = typeof sprites
declare module '../../gfx.ts' {
  interface GfxKit extends Sprites {}
}
