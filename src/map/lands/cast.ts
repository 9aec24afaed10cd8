// Shadows by day: whatever stands on the ground throws its own outline to the side.
import { context2d, mkCanvas } from '../../art/canvas.ts'
import type { Area, TilePen } from '../../art/tile-pen.ts'
import { eachTile, type LayerSprite, TILE_U, type TileMap } from '../layer.ts'

/** How far a shadow runs to the right and towards the viewer, measured by the height of what throws it. */
const [ASIDE, NEARER] = [0.62, 0.3]

/** Houses and gates are too tall: their shadows would lie over whole streets. */
const TALLEST = 72

/** Pictures end with the shadow right under their foot. */
const SOLE = 3

let sheet: HTMLCanvasElement | undefined

/** Paints them in this colour onto all ground that `lies` there. Two that meet are no darker than one. */
export function castShadows(
  map: TileMap,
  sprites: readonly LayerSprite[],
  colour: string,
  lies: (x: number, y: number) => boolean,
): (P: TilePen, tiles: Area) => void {
  const casters = (): LayerSprite[] => sprites.filter((s) => !s.if && s.h * TILE_U + s.up <= TALLEST)
  let known: LayerSprite[] | undefined
  return ({ g }, [left, top, right, bottom]) => {
    known ??= casters()
    const near = known.filter(({ x, y, w, h, up }) => {
      const tall = h + up / TILE_U
      return x < right && x + w + ASIDE * tall > left && y < bottom && y + h + NEARER * tall > top
    })
    if (!near.length) return
    const [w, h] = [TILE_U * (right - left), TILE_U * (bottom - top)]
    sheet ??= mkCanvas(1, 1)
    sheet.width = w
    sheet.height = h
    const s = context2d(sheet)
    s.imageSmoothingEnabled = false
    for (const { x, y, h: rows, cv } of near) {
      const foot = cv.height - SOLE
      const [atX, atY] = [TILE_U * (x - left), TILE_U * (y + rows - top) - SOLE]
      s.setTransform(1, 0, -ASIDE, -NEARER, atX + ASIDE * foot, atY + NEARER * foot)
      s.drawImage(cv, 0, 0, cv.width, foot, 0, 0, cv.width, foot)
    }
    s.resetTransform()
    s.globalCompositeOperation = 'source-in'
    s.fillStyle = colour
    s.fillRect(0, 0, w, h)
    eachTile(map, (x, y) => !lies(x, y) && s.clearRect(TILE_U * (x - left), TILE_U * (y - top), TILE_U, TILE_U), [
      left,
      top,
      right,
      bottom,
    ])
    g.drawImage(sheet, TILE_U * left, TILE_U * top)
  }
}
