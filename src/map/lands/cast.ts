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

/** Of every picture that stands somewhere, its outline as it lies on the ground. */
const outlines = new WeakMap<HTMLCanvasElement, HTMLCanvasElement>()

function outline(cv: HTMLCanvasElement): HTMLCanvasElement {
  const known = outlines.get(cv)
  if (known) return known
  const foot = cv.height - SOLE
  const lying = mkCanvas(cv.width + Math.ceil(ASIDE * foot), Math.ceil(NEARER * foot))
  const g = context2d(lying)
  g.imageSmoothingEnabled = false
  g.setTransform(1, 0, -ASIDE, -NEARER, ASIDE * foot, NEARER * foot)
  g.drawImage(cv, 0, 0, cv.width, foot, 0, 0, cv.width, foot)
  outlines.set(cv, lying)
  return lying
}

let sheet: HTMLCanvasElement | undefined

/** Paints them in this colour onto all ground that `lies` there. Two that meet are no darker than one. */
export function castShadows(
  map: TileMap,
  sprites: readonly LayerSprite[],
  colour: string,
  lies: (x: number, y: number) => boolean,
): (P: TilePen, tiles: Area) => void {
  let casters: LayerSprite[] | undefined
  return ({ g }, tiles) => {
    casters ??= sprites.filter((s) => !s.if && s.h * TILE_U + s.up <= TALLEST)
    const [left, top, right, bottom] = tiles
    const near = casters.filter(({ x, y, w, h, up }) => {
      const tall = h + up / TILE_U
      return x < right && x + w + ASIDE * tall > left && y < bottom && y + h + NEARER * tall > top
    })
    if (!near.length) return
    const [w, h] = [TILE_U * (right - left), TILE_U * (bottom - top)]
    sheet ??= mkCanvas(1, 1)
    sheet.width = w
    sheet.height = h
    const s = context2d(sheet)
    for (const { x, y, h: rows, cv } of near)
      s.drawImage(outline(cv), Math.round(TILE_U * (x - left)), Math.round(TILE_U * (y + rows - top)) - SOLE)
    s.globalCompositeOperation = 'source-in'
    s.fillStyle = colour
    s.fillRect(0, 0, w, h)
    eachTile(map, (x, y) => !lies(x, y) && s.clearRect(TILE_U * (x - left), TILE_U * (y - top), TILE_U, TILE_U), tiles)
    g.drawImage(sheet, TILE_U * left, TILE_U * top)
  }
}
