// Fog that drifts over the ground of a map and runs down from its edges, and the columns of smoke and fire that feed it.
import { type Context, context2d, mkCanvas, TS } from '../../art/canvas.ts'
import { makeKept } from '../../core/cache.ts'
import { hash } from '../../core/math.ts'
import { tileKindAt } from '../../map/kinds.ts'
import type { TileMap } from '../../map/layer.ts'
import { HGT } from '../../shell/constants.ts'
import type { UI } from '../../shell/ui.ts'
import type { MapDef } from '../../world/map-def.ts'
import { grethaxFogLevel } from '../../world/regions/grethax/field.ts'
import type { FogDef } from '../../world/regions/grethax/types.ts'

const SHEET = { w: 160, h: 120 }
/** Stage pixels for one of the sheet. */
const GRAIN = 4

/** Thresholds of a 4×4 ordered dither. */
const BAYER = [
  [0, 8, 2, 10],
  [12, 4, 14, 6],
  [3, 11, 1, 9],
  [15, 7, 13, 5],
].map((row) => row.map((value) => value / 16))

/** Two layers: their drift in pixels a second, and their share of the fog. */
const LAYERS = [
  [9, 3, 0.55],
  [-6, 5, 0.4],
] as const

function paintSheet(): HTMLCanvasElement {
  const { w, h } = SHEET
  const sheet = mkCanvas(w, h)
  const c = context2d(sheet)
  const image = c.createImageData(w, h)
  for (let y = 0; y < h; y++) {
    const v = (y / h) * 2 * Math.PI
    for (let x = 0; x < w; x++) {
      const u = (x / w) * 2 * Math.PI
      const n = Math.sin(2 * u + 1.6 * Math.sin(v)) + Math.sin(3 * v + 1.2 * Math.sin(2 * u)) + 0.8 * Math.sin(u + 2 * v)
      const a = Math.floor(Math.max(0, (n + 0.7) / 2.6) * 4 + BAYER[y % 4][x % 4]) / 4
      if (a > 0) image.data.set([186, 244, 206, Math.round(255 * Math.min(0.9, a))], 4 * (y * w + x))
    }
  }
  c.putImageData(image, 0, 0)
  return sheet
}

/** How many pixels of the sheet a tile measures. */
const CELL = TS / GRAIN

/** Where fog lies: on all that one can stand on, and a little way down from there. */
function paintGround(map: TileMap): HTMLCanvasElement {
  const ground = mkCanvas(CELL * map.w, CELL * map.h)
  const c = context2d(ground)
  const isAbyss = (x: number, y: number): boolean => tileKindAt(map, x, y) === 'chasm'
  const fill = (x: number, y: number, w: number, h: number, alpha: number): void => {
    c.fillStyle = `rgba(0, 0, 0, ${alpha})`
    c.fillRect(x, y, w, h)
  }
  for (let y = 0; y < map.h; y++) {
    for (let x = 0; x < map.w; x++) {
      const [left, top] = [CELL * x, CELL * y]
      if (!isAbyss(x, y)) fill(left, top, CELL, CELL, 1)
      else if (y > 0 && !isAbyss(x, y - 1)) {
        for (let i = 0; i < CELL; i++) {
          const far = 5 + Math.floor(14 * hash((left + i) >> 1, y, 71))
          for (let row = 0; row < far; row++) fill(left + i, top + row, 1, 1, 1 - row / far)
        }
      }
    }
  }
  return ground
}

const grounds = new WeakMap<MapDef, HTMLCanvasElement>()

function groundOf(map: TileMap): HTMLCanvasElement {
  const ground = grounds.get(map.def) ?? makeKept(() => paintGround(map))
  grounds.set(map.def, ground)
  return ground
}

const around = (value: number, size: number): number => ((value % size) + size) % size

/** Draws what lies on the ground: people and things stand above it. */
export function grethaxDrawFog(ui: UI, c: Context, cx: number, cy: number): void {
  const game = ui.game!
  const level = grethaxFogLevel(game)
  if (level <= 0) return
  const { w, h } = SHEET
  ui.grethaxFog ??= { sheet: makeKept(paintSheet), view: mkCanvas(1, 1) }
  const { sheet, view } = ui.grethaxFog
  const [left, top] = [Math.floor((cx + ui.left) / GRAIN), Math.floor(cy / GRAIN)]
  const size = [Math.ceil((ui.right - ui.left) / GRAIN) + 1, Math.ceil(HGT / GRAIN) + 1]
  if (view.width !== size[0] || view.height !== size[1]) [view.width, view.height] = size
  const v = context2d(view)
  v.clearRect(0, 0, view.width, view.height)
  for (const [vx, vy, weight] of LAYERS) {
    v.globalAlpha = Math.min(1, level * weight)
    const [ox, oy] = [around(Math.round((ui.t * vx) / GRAIN) + left, w), around(Math.round((ui.t * vy) / GRAIN) + top, h)]
    for (let x = -ox; x < view.width; x += w) for (let y = -oy; y < view.height; y += h) v.drawImage(sheet, x, y)
  }
  v.globalAlpha = 1
  v.globalCompositeOperation = 'destination-in'
  v.drawImage(groundOf(game.map), -left, -top)
  v.globalCompositeOperation = 'source-over'
  c.save()
  c.imageSmoothingEnabled = false
  c.drawImage(view, GRAIN * left - cx, GRAIN * top - cy, GRAIN * view.width, GRAIN * view.height)
  c.restore()
}

/** Draws the columns that rise over everybody. */
export function grethaxDrawSmoke(ui: UI, c: Context, { smoke = [], fire }: FogDef, cx: number, cy: number): void {
  const { flags } = ui.game!.state
  for (const [x, y, flag] of smoke) if (!flags[flag]) grethaxColumn(ui, c, x * TS - cx + 16, y * TS - cy, drawPuff, 8)
  if (fire) grethaxColumn(ui, c, fire[0] * TS - cx + 16, fire[1] * TS - cy, drawFlame, 12)
}

/** A column over a place, unless it is out of sight. */
function grethaxColumn(ui: UI, c: Context, x: number, y: number, draw: Puff, count: number): void {
  if (x < ui.left - 60 || x > ui.right + 60 || y < -40 || y > HGT + 160) return
  c.save()
  for (let i = 0; i < count; i++) draw(c, x, y, ui.t, i, count)
  c.restore()
}

type Puff = (c: Context, x: number, y: number, t: number, i: number, count: number) => void

const drawPuff: Puff = (c, x, y, t, i, count) => {
  const k = (t * 0.35 + i / count) % 1
  const size = Math.round(8 + 20 * k)
  c.globalAlpha = 0.5 * (1 - k)
  c.fillStyle = i % 2 ? '#c8ffd8' : '#70d696'
  const middle = x + Math.sin(t + 2 * i) * (4 + 14 * k)
  c.fillRect(Math.round(middle - size / 2), Math.round(y - 120 * k), size, Math.round(0.7 * size))
}

const drawFlame: Puff = (c, x, y, t, i, count) => {
  const k = (t * 0.9 + i / count) % 1
  const w = Math.round(22 * (1 - k) + 6)
  c.globalAlpha = 0.85 * (1 - 0.8 * k)
  c.fillStyle = k < 0.3 ? '#fff4b8' : k < 0.6 ? '#ffd060' : '#ff8a30'
  c.fillRect(Math.round(x + Math.sin(3 * t + 1.7 * i) * 16 * k - w / 2), Math.round(y - 150 * k), w, 10)
}

declare module '../../shell/ui.ts' {
  interface UI {
    /** The fog, and what the view shows of it. */
    grethaxFog?: { readonly sheet: HTMLCanvasElement; readonly view: HTMLCanvasElement }
  }
}
