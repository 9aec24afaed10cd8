// Pictures as large as a map. Each patch is painted when it is first drawn, so a map of any size opens at the cost of one view.
import { type Context, clipped, context2d, mkCanvas } from '../art/canvas.ts'
import type { Area } from '../art/tile-pen.ts'
import { lasting, makeKept } from '../core/cache.ts'

export interface Patchwork {
  cv: HTMLCanvasElement
  /** Paints what is still missing of these pixels, or of all. Whoever reads `cv` calls it first; a finished picture has none. */
  finish?(area?: Area): void
}

/** The side of a patch in pixels. */
const PATCH = 64
/** So many missing patches of a row are painted together: more would hold up a frame. */
const RUN = 2

/** Milliseconds that must be left between two frames for a patch that will soon be seen. */
const IDLE_MS = 5

const workbench = lasting(() => mkCanvas(1, 1))

/**
 * Clean room for a patch and what is around it. The size is set anew each time, because wiping what was drawn before would copy all
 * of it first. It only grows: another size is new memory, which costs more than the patch.
 */
function cleared(w: number, h: number): HTMLCanvasElement {
  const bench = workbench()
  bench.width = Math.max(bench.width, w)
  bench.height = Math.max(bench.height, h)
  return bench
}

/** So far beside a patch things are painted whole. Where a smooth shape is cut, its edge comes out differently: a seam. */
const AROUND = 128

/**
 * `paint` draws, in the pixels of the whole picture, all that touches an area. What it draws beside it is thrown away, and cut off
 * `room` pixels from it. Nothing is painted where it `isEmpty`.
 */
export function patchwork(
  w: number,
  h: number,
  paint: (g: Context, area: Area) => void,
  room = AROUND,
  isEmpty?: (area: Area) => boolean,
): Patchwork {
  const cv = mkCanvas(w, h)
  const columns = Math.ceil(w / PATCH)
  const done = new Uint8Array(columns * Math.ceil(h / PATCH))
  const inside = ([x0, y0, x1, y1]: Area): Area => [Math.max(0, x0), Math.max(0, y0), Math.min(w, x1), Math.min(h, y1)]

  function sew(area: Area): void {
    if (isEmpty?.(area)) return
    const [x0, y0, x1, y1] = area
    const [left, top, right, bottom] = inside(grown(area, room))
    const box = [x0, y0, x1 - x0, y1 - y0] as const
    const g = context2d(cleared(right - left, bottom - top))
    g.translate(-left, -top)
    clipped(g, { x: left, y: top, w: right - left, h: bottom - top }, () => paint(g, area))
    context2d(cv).drawImage(g.canvas, x0 - left, y0 - top, x1 - x0, y1 - y0, ...box)
  }

  const patches = (area: Area): Area => inCells(inside(area), PATCH)
  let asked = false

  /** Whoever walks on finds the next patches painted: a row of them would hold up a frame. */
  function paintAhead(near: Area): void {
    if (asked || !globalThis.requestIdleCallback) return
    const [x0, y0, x1, y1] = patches(near)
    const missing: number[] = []
    for (let y = y0; y < y1; y++) for (let x = x0; x < x1; x++) if (!done[y * columns + x]) missing.push(y * columns + x)
    if (!missing.length) return
    asked = true
    requestIdleCallback((idle) => {
      asked = false
      for (const patch of missing) {
        if (idle.timeRemaining() < IDLE_MS) return
        const [x, y] = [patch % columns, Math.floor(patch / columns)]
        finish([x * PATCH, y * PATCH, x * PATCH + 1, y * PATCH + 1], true)
      }
    })
  }

  function finish(area: Area = [0, 0, w, h], ahead = false): void {
    const [x0, y0, x1, y1] = patches(area)
    for (let y = y0; y < y1; y++) {
      for (let x = x0; x < x1; x++) {
        if (done[y * columns + x]) continue
        let right = x + 1
        while (right < Math.min(x1, x + RUN) && !done[y * columns + right]) right++
        makeKept(() => sew(inside([x * PATCH, y * PATCH, right * PATCH, (y + 1) * PATCH])), true)
        done.fill(1, y * columns + x, y * columns + right)
      }
    }
    if (!ahead) paintAhead(grown(area, PATCH))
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
