// What is seen through the window panes of a map: a wide picture of the world outside, which moves slower than the room.
import { context2d, crisp, mkCanvas } from '../art/canvas.ts'
import { canvasCache } from '../core/cache.ts'
import { clamp, hash } from '../core/math.ts'
import type { MapLayer, TileMap } from './layer.ts'
import { harbourView } from './outside/harbour.ts'
import { meadowView } from './outside/meadow.ts'
import { blueView, iceView, stationView } from './outside/space.ts'
import { pen, type TilePen } from './pen.ts'

/** Paints a picture of W × H layer pixels. */
export type View = (P: TilePen, W: number, H: number) => void

const VIEWS: Readonly<Record<string, View | undefined>> = {
  grevrar: meadowView,
  grethax: harbourView,
  queklim: iceView,
  blue: blueView,
}

/** The last views, 16 MB of them. */
const views = canvasCache(4)

const panorama = (id: string, W: number, H: number): HTMLCanvasElement =>
  views.get(`${id}|${W}x${H}`, () => {
    const canvas = mkCanvas(W, H)
    const paint = VIEWS[id] ?? stationView
    paint(pen(context2d(canvas)), W, H)
    return canvas
  })

/** Fills the panes of a layer. `outside` counts where the layer names no view. */
export function drawWindows(
  c: CanvasRenderingContext2D,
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
  const view = panorama(own ?? outside, 16 * map.w + 320, 16 * map.h)
  const shift = Math.round(0.375 * cx)
  crisp(c, () => {
    for (const { x, y, w, h } of glass) {
      const sx = 2 * x - cx
      const sy = 2 * y - cy
      if (sx > vw + 40 || sy > vh + 40 || sx + 2 * w < -40 || sy + 2 * h < -40) continue
      c.drawImage(view, clamp(x + 300 - shift, 0, view.width - w), y, w, h, sx, sy, 2 * w, 2 * h)
      c.fillStyle = 'rgba(160, 200, 255, 0.07)'
      c.fillRect(sx + 2, sy, 3, 2 * h)
      if (Math.sin(1.3 * t + 0.7 * x) <= 0.96) continue
      c.fillStyle = 'rgba(255, 255, 255, 0.8)'
      c.fillRect(sx + Math.floor(hash(x, y, 5) * (2 * w - 2)), sy + Math.floor(hash(y, x, 6) * (2 * h - 2)), 2, 2)
    }
  })
}
