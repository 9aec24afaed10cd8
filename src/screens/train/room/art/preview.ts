// The room itself as its screens show it: the field view without people, and a trophy from close by.
import { type Context, clipped, context2d, crisp, memoryCanvas, mkCanvas, TS } from '../../../../art/canvas.ts'
import { ell, rect } from '../../../../art/shapes.ts'
import { canvasCache } from '../../../../core/cache.ts'
import { clamp } from '../../../../core/math.ts'
import { picture } from '../../../../map/decor.ts'
import { drawMap } from '../../../../map/draw.ts'
import { TILE_U, type TileMap } from '../../../../map/layer.ts'
import { drawFx } from '../../../../map/lights.ts'
import { mapLayer } from '../../../../map/painted-maps.ts'
import { KIT } from '../../../../map/train/kit.ts'
import { HGT } from '../../../../shell/constants.ts'
import { cameraOn, type DepthEntry, outsideTrain } from '../../../../shell/field/view.ts'
import type { UI } from '../../../../shell/ui.ts'
import { mapLayout } from '../../../../world/field/layout.ts'
import type { Game } from '../../../../world/game.ts'
import type { Tile } from '../../../../world/map-def.ts'
import { ROOM_MAP } from '../rules/map-decor.ts'
import { ROOM_SLOTS, type RoomItemDef, type RoomSlotDef } from '../tables/index.ts'
import { curioCanvas } from './curios.ts'

const MIDDLE: Tile = { x: 18, y: 8 }

/** In the room it is the loaded map: a map has one painted layer, and two records of it would paint it in turns. */
export const getPreviewMap = (game: Game): TileMap => (game.map?.id === ROOM_MAP ? game.map : mapLayout(ROOM_MAP)!)

/** Fills the visible band with the room around a tile. `at` holds the tile at that x or y of the stage, past the map's edge too. */
export function drawRoomPreview(ui: UI, c: Context, cam: Tile = MIDDLE, at: Partial<Tile> = {}): void {
  const game = ui.game!
  const map = getPreviewMap(game)
  const layer = mapLayer(map)
  let [cx, cy] = cameraOn(ui, map, cam.x, cam.y)
  if (at.x) cx = TS * (cam.x + 0.5) - at.x
  if (at.y) cy = TS * (cam.y + 0.5) - at.y
  const inBand = (draw: (left: number) => void): void => {
    c.save()
    c.translate(ui.left, 0)
    draw(cx - ui.ox())
    c.restore()
  }
  inBand((left) => drawMap(c, map, left, cy, ui.t, ui.vw, HGT, outsideTrain(ui)))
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
  drawMap(unseen, map, 0, 0, ui.t, width, HGT, outsideTrain(ui))
  yield
  drawFx(unseen, layer, 0, 0, ui.t, width, HGT, (cond) => game.cond(cond))
  for (const sprite of layer.sprites.filter((sprite) => game.cond(sprite.if))) {
    yield
    unseen.drawImage(sprite.cv, 0, 0)
  }
}

const CARD_GROUND = '#94684a'

/** What stands in the slot with this variant. Pillows are shown on their bed. */
function pieceArt(slot: string, v: string): Context {
  const defs = (slot === 'pillow' ? ['rm_bed', 'rm_pillow'] : [`rm_${slot}`]).map((key) => KIT.DECOR[key]!)
  const { w, h, up: top } = defs[0]
  const g = context2d(memoryCanvas(TILE_U * w, TILE_U * h + top))
  for (const { up, draw } of defs)
    g.drawImage(
      picture(TILE_U * w, TILE_U * h, up, (P) => draw(P, v)),
      0,
      top - up,
    )
  return g
}

/** The part of the pictures in which they differ. */
function choiceIn(arts: readonly Context[]): Record<'x' | 'y' | 'w' | 'h', number> {
  const { width, height } = arts[0].canvas
  const [first, ...others] = arts.map((g) => new Uint32Array(g.getImageData(0, 0, width, height).data.buffer))
  const differing = [...first.keys()].filter((i) => others.some((art) => art[i] !== first[i]))
  const [columns, rows] = [differing.map((i) => i % width), differing.map((i) => Math.floor(i / width))]
  const [x, y] = [Math.min(...columns), Math.min(...rows)]
  return { x, y, w: Math.max(...columns) + 1 - x, h: Math.max(...rows) + 1 - y }
}

const rows = canvasCache(4)

/** The pictures of a slot's variants side by side, from so near that what is chosen fills its box. */
function thumbRow({ id: slot, items }: RoomSlotDef, w: number, h: number): HTMLCanvasElement {
  const arts = items.map(({ id }) => pieceArt(slot, id))
  const choice = choiceIn(arts)
  const zoom = clamp(Math.floor(Math.min(w / choice.w, h / choice.h)), 2, 4)
  const left = Math.round(w / 2 - (choice.x + choice.w / 2) * zoom)
  const top = Math.round(h / 2 - (choice.y + choice.h / 2) * zoom)
  const g = context2d(mkCanvas(w * items.length, h))
  rect(g, CARD_GROUND, 0, 0, w * items.length, h)
  for (const [i, { canvas }] of arts.entries()) {
    clipped(g, { x: w * i, y: 0, w, h }, () => {
      crisp(g, () => g.drawImage(canvas, w * i + left, top, canvas.width * zoom, canvas.height * zoom))
    })
  }
  return g.canvas
}

/** A variant of a slot as it looks in the room. */
export function drawItemThumb(c: Context, slotId: string, item: RoomItemDef, x: number, y: number, w: number, h: number): void {
  const slot = ROOM_SLOTS.find(({ id }) => id === slotId)!
  const row = rows.get(`${slotId} ${w} ${h}`, () => thumbRow(slot, w, h))
  c.drawImage(row, w * slot.items.indexOf(item), 0, w, h, x, y, w, h)
}

/** A trophy on its lit stand, whose top is `foot`. Without one the stand is empty. */
export function drawTrophyArt(c: Context, id: string | undefined, cx: number, foot: number): void {
  const cone = c.createLinearGradient(0, foot - 150, 0, foot + 12)
  cone.addColorStop(0, 'rgba(255, 232, 170, 0.42)')
  cone.addColorStop(1, 'rgba(255, 232, 170, 0.06)')
  c.fillStyle = cone
  c.beginPath()
  c.moveTo(cx - 16, foot - 150)
  c.lineTo(cx + 16, foot - 150)
  c.lineTo(cx + 92, foot + 10)
  c.lineTo(cx - 92, foot + 10)
  c.fill()
  rect(c, '#f2dc9a', cx - 18, foot - 154, 36, 4)
  ell(c, 'rgba(0, 0, 0, 0.45)', cx, foot + 34, 104, 9)
  // Velvet on wood, with a brass edge.
  rect(c, '#4a2c1c', cx - 88, foot + 8, 176, 26)
  rect(c, '#6a4028', cx - 88, foot + 8, 176, 5)
  rect(c, '#d2ac64', cx - 92, foot + 5, 184, 4)
  ell(c, '#5a1a34', cx, foot + 3, 88, 8)
  ell(c, '#8a2c50', cx, foot + 1, 82, 6)
  rect(c, '#d2ac64', cx - 26, foot + 18, 52, 10)
  rect(c, '#7a5a24', cx - 20, foot + 22, 40, 2)
  const picture = id && curioCanvas(id, SIZE)
  if (!picture) return
  ell(c, 'rgba(0, 0, 0, 0.4)', cx, foot + 1, 0.42 * SIZE, 5)
  c.drawImage(picture, Math.round(cx - SIZE / 2), foot - SIZE + 4)
}

const SIZE = 128
