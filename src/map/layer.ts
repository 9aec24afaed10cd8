// What the painters make of a map: a picture of the ground, and what is drawn live on it. Layer pixels are 1/16 of a tile,
// field pixels 1/32: one layer pixel is drawn as 2×2 field pixels.
import { crisp } from '../art/canvas.ts'
import { type Area, pen, type TilePen } from '../art/tile-pen.ts'
import type { MapLayout } from '../world/field.ts'
import { grown, inCells, type Patchwork, patchwork } from './patchwork.ts'

/** Layer pixels of a tile. */
export const TILE_U = 16

/** A map as painters read it; the loaded map is one. */
export type TileMap = Pick<MapLayout, 'id' | 'def' | 'w' | 'h' | 'tiles'>

/** A picture that stands on the ground: its last row lies on the last row of its footprint. */
export interface Picture {
  cv: HTMLCanvasElement
  /** Layer pixels that it reaches above its footprint. */
  up: number
}

/** A piece of decor, positioned and measured in tiles. */
export interface LayerSprite extends Picture {
  x: number
  y: number
  w: number
  h: number
  /** Its row in the depth order: who stands on this row or below is drawn over it. */
  sort: number
  /** Shown while this condition holds. */
  if?: string
}

/** A glow, in layer pixels. */
export interface LayerLight {
  x: number
  y: number
  r: number
  /** Six hex digits after a number sign. */
  col: string
  /** Opacity at the centre. */
  a: number
  pulse: boolean
  /** The phase of the pulse in radians. */
  ph: number
  if?: string
}

/** A window pane in layer pixels: what lies outside is seen through it. */
export interface Glass {
  x: number
  y: number
  w: number
  h: number
}

/** A lantern that hangs above everybody; x and y are its tile's corner in layer pixels. */
export interface Lantern {
  k: string
  x: number
  y: number
}

export type AnimKind = 'chasm' | 'lamp' | 'console' | 'crystal' | 'window'

/** A tile that moves by itself. */
export interface AnimCell {
  x: number
  y: number
  kind: AnimKind
}

/** Painted once for a map and never changed: what depends on the game's state is a sprite or a light with a condition. */
export interface MapLayer extends Patchwork {
  /** The theme key of the map. */
  th: string
  anims: readonly AnimCell[]
  sprites: readonly LayerSprite[]
  lights: readonly LayerLight[]
  glass: readonly Glass[]
  overs: readonly Lantern[]
  /** The view behind the glass; without one, the one that the viewer names. */
  outside?: string
  /** A colour with alpha that lies over the whole view. */
  tint?: string | null
}

/** Visits the tiles of an area that lie on the map, or all of them, row by row. */
export function eachTile({ w, h }: TileMap, visit: (x: number, y: number) => void, [x0, y0, x1, y1]: Area = [0, 0, w, h]): void {
  for (let y = Math.max(0, y0); y < Math.min(h, y1); y++) for (let x = Math.max(0, x0); x < Math.min(w, x1); x++) visit(x, y)
}

/**
 * The ground of a map, painted as it comes into view. `paint` gets an area of tiles, and may get a tile more than once: it
 * only paints, and what it paints for a tile reaches no farther than the tiles around it.
 */
export const groundPicture = ({ w, h }: TileMap, paint: (P: TilePen, tiles: Area) => void): Patchwork =>
  patchwork(w * TILE_U, h * TILE_U, (g, area) => paint(pen(g, 0, 0, area), grown(inCells(area, TILE_U), 1)))

/** Draws what the view shows of a picture as large as the map; `areas` are those with anything in them. */
export function drawPart(
  c: CanvasRenderingContext2D,
  { cv, finish }: Patchwork,
  cx: number,
  cy: number,
  vw: number,
  vh: number,
  areas: readonly Area[] = [[0, 0, cv.width, cv.height]],
): void {
  const [x0, y0] = [Math.max(0, Math.floor(cx / 2)), Math.max(0, Math.floor(cy / 2))]
  // One pixel more than half the view: at odd places the last one is cut.
  const [x1, y1] = [Math.min(cv.width, x0 + Math.ceil(vw / 2) + 1), Math.min(cv.height, y0 + Math.ceil(vh / 2) + 1)]
  if (x0 >= x1 || y0 >= y1) return
  finish?.([x0, y0, x1, y1])
  for (const area of areas) {
    const [left, top] = [Math.max(x0, area[0]), Math.max(y0, area[1])]
    const [w, h] = [Math.min(x1, area[2]) - left, Math.min(y1, area[3]) - top]
    if (w <= 0 || h <= 0) continue
    crisp(c, () => c.drawImage(cv, left, top, w, h, 2 * left - cx, 2 * top - cy, 2 * w, 2 * h))
  }
}
