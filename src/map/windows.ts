// What is seen through the window panes of a map: a wide picture of the world outside, which moves slower than the room.
import { type Context, crisp } from '../art/canvas.ts'
import { pen, type TilePen } from '../art/tile-pen.ts'
import { Cache } from '../core/cache.ts'
import { clamp, hash } from '../core/math.ts'
import type { MapLayer, TileMap } from './layer.ts'
import { harbourView } from './outside/harbour.ts'
import { meadowView } from './outside/meadow.ts'
import { blueView, iceView, stationView, swarmView } from './outside/space.ts'
import { type Patchwork, patchwork } from './patchwork.ts'

/** Paints a picture of W × H layer pixels. */
export type View = (P: TilePen, W: number, H: number) => void

const VIEWS: Readonly<Record<string, View | undefined>> = {
  grevrar: meadowView,
  grethax: harbourView,
  queklim: iceView,
  swarm: swarmView,
  blue: blueView,
}

/** The last views, 16 MB of them. */
const views = new Cache<Patchwork>(4e6, ({ cv }) => cv.width * cv.height)

/** A sky is too costly to be filled whole for every patch. */
const ROOM = 64

const painted = (key: string, view: View, W: number, H: number): Patchwork =>
  views.get(`${key}|${W}x${H}`, () => patchwork(W, H, (g, area) => view(pen(g, 0, 0, area), W, H), ROOM))

/** Fills the panes of a layer. `outside` counts where the layer names no view. */
export function drawWindows(
  c: Context,
  { glass, outside: own }: MapLayer,
  map: TileMap,
  cx: number,
  cy: number,
  t: number,
  vw: number,
  vh: number,
  outside = 'kaiskyn',
): void {
  if (!glass.length) return
  const id = own ?? outside
  const view = VIEWS[id] ?? stationView
  const shift = Math.round(0.375 * cx)
  const { cv, finish } = painted(id, view, 16 * map.w + 320, 16 * map.h)
  const panes = glass.flatMap(({ x, y, w, h }) => {
    const sx = 2 * x - cx
    const sy = 2 * y - cy
    if (sx > vw + 40 || sy > vh + 40 || sx + 2 * w < -40 || sy + 2 * h < -40) return []
    const from = clamp(x + 300 - shift, 0, cv.width - w)
    return { x, y, w, h, sx, sy, from }
  })
  // Between two rows of windows nobody sees the world outside.
  for (const row of new Set(panes.map((pane) => pane.y))) {
    const seen = panes.filter((pane) => pane.y === row)
    finish?.([
      Math.min(...seen.map(({ from }) => from)),
      row,
      Math.max(...seen.map(({ from, w }) => from + w)),
      row + Math.max(...seen.map(({ h }) => h)),
    ])
  }
  crisp(c, () => {
    for (const { x, y, w, h, sx, sy, from } of panes) {
      c.drawImage(cv, from, y, w, h, sx, sy, 2 * w, 2 * h)
      c.fillStyle = 'rgba(160, 200, 255, 0.07)'
      c.fillRect(sx + 2, sy, 3, 2 * h)
      if (Math.sin(1.3 * t + 0.7 * x) <= 0.96) continue
      c.fillStyle = 'rgba(255, 255, 255, 0.8)'
      c.fillRect(sx + Math.floor(hash(x, y, 5) * (2 * w - 2)), sy + Math.floor(hash(y, x, 6) * (2 * h - 2)), 2, 2)
    }
  })
}
