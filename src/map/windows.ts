// What is seen through the window panes of a map: a wide picture of the world outside, which moves slower than the room.
// When the train runs, the road passes by. Light falls in as bright as it is outside.
import { context2d, crisp, mkCanvas } from '../art/canvas.ts'
import { rgb } from '../art/colours.ts'
import { canvasCache } from '../core/cache.ts'
import { clamp, hash } from '../core/math.ts'
import type { Beam, MapLayer, TileMap } from './layer.ts'
import { glowSprite } from './lights.ts'
import { harbourView } from './outside/harbour.ts'
import { meadowView } from './outside/meadow.ts'
import { farSky, LAMPS, LOOP, nearLights, rocks } from './outside/road.ts'
import { blueView, iceView, stationView } from './outside/space.ts'
import { pen, type TilePen } from './pen.ts'

type Context = CanvasRenderingContext2D

/** Paints a picture of W × H layer pixels. */
export type View = (P: TilePen, W: number, H: number) => void

/** The view from the running train. */
export const ROAD = 'road'

interface Outside {
  readonly view: View
  /** The light that falls in, and how strong it is. */
  readonly light: string
  readonly a: number
  /** Rows by which the windows of a car look lower, to where there is something to see. */
  readonly low: number
}

const STATION: Outside = { view: stationView, light: '#8a9cff', a: 0.14, low: 13 }
const VIEWS: Readonly<Record<string, Outside | undefined>> = {
  grevrar: { view: meadowView, light: '#ffe2a0', a: 0.3, low: 72 },
  grethax: { view: harbourView, light: '#7ae0d0', a: 0.18, low: -7 },
  queklim: { view: iceView, light: '#b8d4ff', a: 0.2, low: -7 },
  blue: { view: blueView, light: '#8ab4ff', a: 0.16, low: 0 },
}

/** From the far to the near, with layer pixels a second. */
const ROAD_VIEWS: readonly (readonly [view: View, speed: number])[] = [
  [farSky, 5],
  [rocks, 46],
  [nearLights, 300],
]
const ROAD_HEIGHT = 48
const LAMP_SPEED = ROAD_VIEWS[2][1]

/** The last views, 16 MB of them. */
const views = canvasCache(4)

const painted = (key: string, view: View, W: number, H: number): HTMLCanvasElement =>
  views.get(`${key}|${W}x${H}`, () => {
    const canvas = mkCanvas(W, H)
    view(pen(context2d(canvas)), W, H)
    return canvas
  })

/** Light on the floor under a window pane, slanting to the right. */
const beamSprite = (w: number, colour: string): HTMLCanvasElement =>
  views.get(`beam${w}${colour}`, () => {
    const height = 44
    const canvas = mkCanvas(w + height / 2, height)
    const g = context2d(canvas)
    const channels = rgb(colour).join(', ')
    for (let y = 0; y < height; y++) {
      g.fillStyle = `rgba(${channels}, ${(1 - y / height) ** 1.4})`
      g.fillRect(y >> 1, y, w, 1)
    }
    return canvas
  })

function drawBeams(c: Context, beams: readonly Beam[], { light, a }: Outside, cx: number, cy: number, vw: number): void {
  c.save()
  c.globalCompositeOperation = 'lighter'
  c.globalAlpha = a
  for (const { x, y, w, end } of beams) {
    const sx = 2 * x - cx
    const cv = beamSprite(w, light)
    const seen = Math.min(cv.width, end - x)
    if (sx > vw || sx + 2 * seen < 0) continue
    c.drawImage(cv, 0, 0, seen, cv.height, sx, 2 * y - cy, 2 * seen, 2 * cv.height)
  }
  c.restore()
}

/** A lamp of the road lights the floor while it passes a window. */
function drawPassing(c: Context, beams: readonly Beam[], shift: number, cx: number, cy: number, t: number, vw: number): void {
  c.save()
  c.globalCompositeOperation = 'lighter'
  // Where on the map the lamps are seen now.
  const first = (((shift - 300 - LAMP_SPEED * t) % LAMPS) + LAMPS) % LAMPS
  for (let x = first - LAMPS; 2 * x - cx < vw + 200; x += LAMPS) {
    let open = 0
    let floor = 0
    for (const beam of beams) {
      open += clamp(1.2 - Math.abs(beam.x + beam.w / 2 - x) / 20, 0, 1)
      floor = beam.y
    }
    if (!open || 2 * x - cx < -200) continue
    c.globalAlpha = 0.34 * Math.min(1, open / 2)
    c.drawImage(glowSprite(64, '#ffbe70'), 2 * x - cx - 110, 2 * floor - cy - 70, 260, 190)
  }
  c.restore()
}

/** Fills the panes of a layer. `outside` counts where the layer names no view. */
export function drawWindows(
  c: Context,
  { glass, beams, outside: own }: MapLayer,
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
  const runs = id === ROAD
  const world = VIEWS[id] ?? STATION
  const shift = Math.round(0.375 * cx)
  const low = beams && !runs ? world.low : 0
  // A picture of the road is longer than its loop by a pane, so that none is cut at the seam.
  const pictures = runs
    ? ROAD_VIEWS.map(([view, speed], i) => ({ cv: painted(`road${i}`, view, LOOP + 16, ROAD_HEIGHT), by: speed * t }))
    : [{ cv: painted(id, world.view, 16 * map.w + 320, 16 * map.h), by: 0 }]
  crisp(c, () => {
    for (const { x, y, w, h } of glass) {
      const sx = 2 * x - cx
      const sy = 2 * y - cy
      if (sx > vw + 40 || sy > vh + 40 || sx + 2 * w < -40 || sy + 2 * h < -40) continue
      for (const { cv, by } of pictures) {
        const u = x + 300 - shift
        const from = runs ? Math.floor((((u + by) % LOOP) + LOOP) % LOOP) : clamp(u, 0, cv.width - w)
        c.drawImage(cv, from, clamp(y + low, 0, cv.height - h), w, h, sx, sy, 2 * w, 2 * h)
      }
      c.fillStyle = 'rgba(160, 200, 255, 0.07)'
      c.fillRect(sx + 2, sy, 3, 2 * h)
      if (runs || Math.sin(1.3 * t + 0.7 * x) <= 0.96) continue
      c.fillStyle = 'rgba(255, 255, 255, 0.8)'
      c.fillRect(sx + Math.floor(hash(x, y, 5) * (2 * w - 2)), sy + Math.floor(hash(y, x, 6) * (2 * h - 2)), 2, 2)
    }
    if (beams) drawBeams(c, beams, world, cx, cy, vw)
  })
  if (runs && beams) drawPassing(c, beams, shift, cx, cy, t, vw)
}
