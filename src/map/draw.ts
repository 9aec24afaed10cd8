// Drawing a painted map: what the view shows of its ground, what moves on it, and its decor.
import { type Context, crisp } from '../art/canvas.ts'
import { Gfx } from '../art/gfx.ts'
import type { Look } from '../art/people/look.ts'
import type { Dir, MarkKinds } from '../world/map-def.ts'
import { drawPart, type Picture, type TileMap } from './layer.ts'
import { mapLayer } from './painted-maps.ts'
import { themeOf } from './themes.ts'
import { drawAnim } from './tiles/anims.ts'
import { drawWindows } from './windows.ts'

/**
 * Draws the ground of a map whose field pixel (cx, cy) is the view's top left corner. `outside` is what its windows show
 * when the map does not say so itself.
 */
export function drawMap(c: Context, map: TileMap, cx: number, cy: number, t: number, vw = 640, vh = 480, outside?: string): void {
  const layer = mapLayer(map)
  const { th, anims } = layer
  c.fillStyle = themeOf(th).bg
  c.fillRect(0, 0, vw, vh)
  drawPart(c, layer, cx, cy, vw, vh)
  drawWindows(c, layer, map, cx, cy, t, vw, vh, outside)
  for (const cell of anims) {
    const px = 32 * cell.x - cx
    const py = 32 * cell.y - cy
    if (px >= -48 && py >= -64 && px <= vw + 16 && py <= vh + 16) drawAnim(c, th, cell, px, py, t)
  }
}

/** Draws a picture whose footprint begins at the field pixel (x, y). */
export function drawDecor(c: Context, { cv, up }: Picture, x: number, y: number): void {
  crisp(c, () => c.drawImage(cv, x, y - 2 * up, 2 * cv.width, 2 * cv.height))
}

/** Draws somebody on the tile whose top left corner is (x, y), as their mark has them stand or lie. */
export function drawPerson(c: Context, look: Look, npc: MarkKinds['npc'], dir: Dir, frame: number, x: number, y: number): void {
  if (!npc.abed) {
    Gfx.drawSprite(c, look, dir, frame, x, y - (npc.seat ?? 0))
    return
  }
  // The blanket covers all but the head on the pillow.
  c.save()
  c.beginPath()
  c.rect(x - 8, y - 56, 48, 46)
  c.clip()
  Gfx.drawSprite(c, look, 'down', 0, x, y - 20)
  c.restore()
}
