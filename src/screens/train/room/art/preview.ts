// The room itself as its screens show it: the field view without people, and a trophy from close by.
import { type Context, context2d, crisp, mkCanvas, TS } from '../../../../art/canvas.ts'
import { ell, rect } from '../../../../art/shapes.ts'
import { clamp } from '../../../../core/math.ts'
import { drawMap } from '../../../../map/draw.ts'
import type { TileMap } from '../../../../map/layer.ts'
import { drawFx } from '../../../../map/lights.ts'
import { mapLayer } from '../../../../map/painted-maps.ts'
import { HGT, W } from '../../../../shell/constants.ts'
import { cameraOn, type DepthEntry } from '../../../../shell/field/view.ts'
import type { UI } from '../../../../shell/ui.ts'
import { mapLayout } from '../../../../world/field/layout.ts'
import type { Game } from '../../../../world/game.ts'
import type { Tile } from '../../../../world/map-def.ts'
import { expressWorld } from '../../../../world/travel/areas.ts'
import { ROOM_MAP } from '../rules/map-decor.ts'

const MIDDLE: Tile = { x: 18, y: 8 }

/** In the room it is the loaded map: a map has one painted layer, and two records of it would paint it in turns. */
export const getPreviewMap = (game: Game): TileMap => (game.map?.id === ROOM_MAP ? game.map : mapLayout(ROOM_MAP)!)

/**
 * Fills the visible band with the room around a tile. Where controls cover so much of the stage's right or lower end, the view
 * goes on past the map's, or the furniture there would stay behind them.
 */
export function drawRoomPreview(ui: UI, c: Context, cam: Tile = MIDDLE, right = 0, below = 0): void {
  const game = ui.game!
  const map = getPreviewMap(game)
  const layer = mapLayer(map)
  const [x, y] = cameraOn(ui, map, cam.x, cam.y)
  const [cx, cy] = [clamp(TS * (cam.x + 0.5) - W / 2, x, x + right), clamp(TS * (cam.y + 0.5) - HGT / 2, y, y + below)]
  const inBand = (draw: (left: number) => void): void => {
    c.save()
    c.translate(ui.left, 0)
    draw(cx - ui.ox())
    c.restore()
  }
  inBand((left) => drawMap(c, map, left, cy, ui.t, ui.vw, HGT, expressWorld(ui.game!).id))
  const depth: DepthEntry[] = []
  ui.addDecor(depth, layer, cx, cy)
  for (const { paint } of depth.sort((a, b) => a.y - b.y)) paint()
  inBand((left) => drawFx(c, layer, left, cy, ui.t, ui.vw, HGT, (cond) => game.cond(cond)))
}

/** Paints what the first preview would have to, a piece at each step, on a canvas that nobody sees. */
export function* rehearsePreview(ui: UI, game: Game): Generator<void> {
  const map = getPreviewMap(game)
  const layer = mapLayer(map)
  const [unseen, width] = [context2d(mkCanvas(1, 1)), TS * map.w]
  yield
  drawMap(unseen, map, 0, 0, ui.t, width, HGT, expressWorld(ui.game!).id)
  yield
  drawFx(unseen, layer, 0, 0, ui.t, width, HGT, (cond) => game.cond(cond))
  for (const sprite of layer.sprites.filter((sprite) => game.cond(sprite.if))) {
    yield
    unseen.drawImage(sprite.cv, 0, 0)
  }
}

const ZOOM = 4
/** In pixels of a trophy's picture: the row under its feet, and from its middle object to the outer ones. */
const FOOT_ROW = 2
const SPREAD = 16

function plinth(c: Context, cx: number, cy: number): void {
  ell(c, 'rgba(0,0,0,0.4)', cx, cy + 32, 34, 8)
  rect(c, '#3a3444', cx - 26, cy + 22, 52, 10)
  rect(c, '#d2ac64', cx - 28, cy + 20, 56, 3)
}

/** A trophy's three objects, each on a plinth whose top is at `cy` + 20. An unknown one leaves one empty plinth. */
export function drawTrophyArt(c: Context, game: Game, id: string, cx: number, cy: number): void {
  const shownBy = `%rm_stand_1_${id}`
  const sprite = mapLayer(getPreviewMap(game)).sprites.find((candidate) => candidate.if === shownBy)
  plinth(c, cx, cy)
  if (!sprite) return
  for (const side of [-1, 1]) plinth(c, cx + side * SPREAD * ZOOM, cy)
  const { cv, up } = sprite
  const top = cy + 20 - (up + FOOT_ROW) * ZOOM
  crisp(c, () => c.drawImage(cv, cx - (cv.width * ZOOM) / 2, top, cv.width * ZOOM, cv.height * ZOOM))
}
