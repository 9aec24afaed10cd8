// Backdrops as small pictures, for sleeves and snapshots. They come one after another.
import { type Context, crisp } from '../../art/canvas.ts'
import { paintSoon } from '../../art/first-sight.ts'
import { Gfx } from '../../art/gfx.ts'
import { rect } from '../../art/shapes.ts'
import { canvasCache } from '../../core/cache.ts'

const UNDEVELOPED = '#1c1a26'
const pictures = canvasCache(0.5)

/** True once the picture is there. */
export function drawSmallBackdrop(c: Context, id: string, x: number, y: number, w: number, h: number): boolean {
  const key = `${id} ${w} ${h}`
  const picture = pictures.peek(key) ?? paintSoon(() => pictures.get(key, () => Gfx.bgCanvas(id, w, h)), 5)
  if (picture) crisp(c, () => c.drawImage(picture, x, y))
  else rect(c, UNDEVELOPED, x, y, w, h)
  return !!picture
}
