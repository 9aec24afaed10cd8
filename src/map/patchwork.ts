// Pictures as large as a map. Each patch is painted when it is first drawn, so a map of any size opens at the cost of one view.
import { type Context, clipped, context2d, mkCanvas } from '../art/canvas.ts'
import type { Area } from '../art/tile-pen.ts'
import { makeKept } from '../core/cache.ts'

export interface Patchwork {
  cv: HTMLCanvasElement
  /** Paints what is still missing of these pixels, or of all. Whoever reads `cv` calls it first; a finished picture has none. */
  finish?(area?: Area): void
}

/** The side of a patch in pixels. */
const PATCH = 64

let bench: HTMLCanvasElement | undefined

/**
 * Clean room for a patch at its own place: moved, smooth edges would be rounded apart and leave seams. The size is set anew each
 * time, because wiping what was drawn elsewhere would copy all of it first.
 */
function workbench(w: number, h: number): HTMLCanvasElement {
  bench ??= mkCanvas(1, 1)
  bench.width = w
  bench.height = h
  return bench
}

/**
 * `paint` draws, in the pixels of the whole picture, all that touches an area. What it draws beside it is thrown away, and
 * cut off `room` pixels from it: that saves work, but a smooth shape that is cut comes out a little differently.
 */
export function patchwork(w: number, h: number, paint: (g: Context, area: Area) => void, room = Infinity): Patchwork {
  const cv = mkCanvas(w, h)
  const columns = Math.ceil(w / PATCH)
  const done = new Uint8Array(columns * Math.ceil(h / PATCH))
  const inside = ([x0, y0, x1, y1]: Area): Area => [Math.max(0, x0), Math.max(0, y0), Math.min(w, x1), Math.min(h, y1)]

  function sew(area: Area): void {
    const [x0, y0, x1, y1] = area
    const [left, top, right, bottom] = inside(grown(area, room))
    const box = [x0, y0, x1 - x0, y1 - y0] as const
    const g = context2d(workbench(right, bottom))
    clipped(g, { x: left, y: top, w: right - left, h: bottom - top }, () => paint(g, area))
    context2d(cv).drawImage(g.canvas, ...box, ...box)
  }

  function finish(area: Area = [0, 0, w, h]): void {
    const [x0, y0, x1, y1] = inCells(inside(area), PATCH)
    for (let y = y0; y < y1; y++) {
      for (let x = x0; x < x1; x++) {
        if (done[y * columns + x]) continue
        // Missing patches of a row are painted together.
        let right = x + 1
        while (right < x1 && !done[y * columns + right]) right++
        makeKept(() => sew(inside([x * PATCH, y * PATCH, right * PATCH, (y + 1) * PATCH])), true)
        done.fill(1, y * columns + x, y * columns + right)
      }
    }
  }
  return { cv, finish }
}

export const grown = ([x0, y0, x1, y1]: Area, by: number): Area => [x0 - by, y0 - by, x1 + by, y1 + by]

/** The cells of a grid that an area touches. */
export const inCells = ([x0, y0, x1, y1]: Area, side: number): Area => [
  Math.floor(x0 / side),
  Math.floor(y0 / side),
  Math.ceil(x1 / side),
  Math.ceil(y1 / side),
]
