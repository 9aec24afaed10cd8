// Drawing a painted map: what the view shows of its ground, what moves on it, and its decor.
import { crisp } from '../art/canvas.ts'
import type { Picture, TileMap } from './layer.ts'
import { mapLayer } from './layers.ts'
import { themeOf } from './themes.ts'
import { drawAnim } from './tiles/anims.ts'
import { drawWindows } from './windows.ts'

type Context = CanvasRenderingContext2D

/**
 * Draws the ground of a map whose field pixel (cx, cy) is the view's top left corner. `outside` is what its windows show
 * when the map does not say so itself.
 */
export function drawMap(c: Context, map: TileMap, cx: number, cy: number, t: number, vw = 640, vh = 480, outside?: string): void {
  const layer = mapLayer(map)
  const { cv, th, anims } = layer
  c.fillStyle = themeOf(th).bg
  c.fillRect(0, 0, vw, vh)
  const x = Math.floor(cx / 2)
  const y = Math.floor(cy / 2)
  const left = Math.max(0, x)
  const top = Math.max(0, y)
  // One pixel more than half the view: at odd places the last one is cut.
  const w = Math.min(cv.width - left, Math.ceil(vw / 2) + 1)
  const h = Math.min(cv.height - top, Math.ceil(vh / 2) + 1)
  if (w > 0 && h > 0) crisp(c, () => c.drawImage(cv, left, top, w, h, 2 * left - cx, 2 * top - cy, 2 * w, 2 * h))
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
