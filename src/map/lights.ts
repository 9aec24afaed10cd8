// What lies over a painted map and everybody on it: glowing lights, hanging lanterns, dusk and a tint.
import { type Context, context2d, crisp, mkCanvas } from '../art/canvas.ts'
import { rgb } from '../art/colours.ts'
import type { Area } from '../art/tile-pen.ts'
import { canvasCache, makeKept } from '../core/cache.ts'
import { clamp } from '../core/math.ts'
import { lanternSprite } from './lanterns.ts'
import { drawPart, type LayerLight, type MapLayer } from './layer.ts'
import { type Patchwork, patchwork } from './patchwork.ts'

/** Field pixels by which lanterns hang above the middle of their tile. */
const LIFT = 70

const glows = canvasCache(2)

/** A round glow in a colour of six hex digits, twice `r` wide. */
export const glowSprite = (r: number, colour: string): HTMLCanvasElement =>
  glows.get(`${r}${colour}`, () => {
    const canvas = mkCanvas(2 * r, 2 * r)
    const g = context2d(canvas)
    const channels = rgb(colour).join(', ')
    const glow = g.createRadialGradient(r, r, 0, r, r, r)
    glow.addColorStop(0, `rgba(${channels}, 1)`)
    glow.addColorStop(0.35, `rgba(${channels}, 0.45)`)
    glow.addColorStop(1, `rgba(${channels}, 0)`)
    g.fillStyle = glow
    g.fillRect(0, 0, 2 * r, 2 * r)
    return canvas
  })

const isSteady = ({ pulse, if: cond }: LayerLight): boolean => !pulse && !cond

interface Steady extends Patchwork {
  /** Layer pixels by which the light reaches past the map on all sides. */
  readonly rim: number
  /** Where anything shines. */
  readonly lit: readonly Area[]
}

/** Rows of so many layer pixels are searched for light. */
const ROW = 16

/** The parts of a picture that the lights reach, row by row from the left. */
function litAreas(w: number, h: number, rim: number, lights: readonly LayerLight[]): Area[] {
  const areas: [number, number, number, number][] = []
  for (let top = 0; top < h; top += ROW) {
    const bottom = Math.min(h, top + ROW)
    const spans = lights.flatMap(({ x, y, r }) => {
      const away = clamp(y + rim, top, bottom) - (y + rim)
      const half = Math.sqrt(r * r - away * away)
      return half > 0 ? [[Math.max(0, Math.floor(x + rim - half)), Math.min(w, Math.ceil(x + rim + half))] as const] : []
    })
    let last: (typeof areas)[number] | undefined
    for (const [left, right] of spans.sort(([a], [b]) => a - b)) {
      if (last && left <= last[2]) last[2] = Math.max(last[2], right)
      else {
        last = [left, top, right, bottom]
        areas.push(last)
      }
    }
  }
  return areas
}

/** What neither pulses nor goes out is painted together once, in layer pixels. */
const steadies = new WeakMap<MapLayer, Steady | null>()

function steadyLight(layer: MapLayer): Steady | null {
  const known = steadies.get(layer)
  if (known !== undefined) return known
  const lights = layer.lights.filter(isSteady)
  const { width, height } = layer.cv
  const rim = Math.ceil(Math.max(0, ...lights.map(({ x, y, r }) => r - Math.min(x, y, width - x, height - y))))
  const paint = (g: Context, [x0, y0, x1, y1]: Area): void => {
    g.globalCompositeOperation = 'lighter'
    for (const { x, y, r, col, a } of lights) {
      const [left, top] = [x - r + rim, y - r + rim]
      if (left >= x1 || top >= y1 || left + 2 * r <= x0 || top + 2 * r <= y0) continue
      g.globalAlpha = clamp(a, 0, 1)
      g.drawImage(glowSprite(r, col), left, top)
    }
    for (const [left, top, right, bottom] of layer.unlit ?? []) {
      if (left + rim < x1 && top + rim < y1 && right + rim > x0 && bottom + rim > y0)
        g.clearRect(left + rim, top + rim, right - left, bottom - top)
    }
  }
  const [w, h] = [width + 2 * rim, height + 2 * rim]
  const steady = lights.length ? { ...patchwork(w, h, paint, 0), rim, lit: litAreas(w, h, rim, lights) } : null
  steadies.set(layer, steady)
  return steady
}

/** Layer pixels of one pixel of the dusk. */
const DUSK_U = 2

/** How far a light keeps the dusk away, measured by its glow. */
const CLEARS = 1.7

interface Dusk {
  readonly colour: string
  readonly shining: string
  readonly cv: HTMLCanvasElement
}

/** The dusk of a map, kept until a light goes on or out. */
const dusks = new WeakMap<readonly LayerLight[], Dusk>()

function duskOf(
  { cv: { width, height }, lights }: MapLayer,
  colour: string,
  holds: (cond: string) => boolean,
): HTMLCanvasElement {
  let shining = ''
  for (const light of lights) if (light.if) shining += holds(light.if) ? 1 : 0
  const known = dusks.get(lights)
  if (known?.colour === colour && known.shining === shining) return known.cv
  const cv = makeKept(() => {
    const shade = mkCanvas(Math.ceil(width / DUSK_U), Math.ceil(height / DUSK_U))
    const g = context2d(shade)
    g.fillStyle = colour
    g.fillRect(0, 0, shade.width, shade.height)
    g.globalCompositeOperation = 'destination-out'
    for (const { x, y, r, a, if: cond } of lights) {
      if (cond && !holds(cond)) continue
      const reach = (CLEARS * r) / DUSK_U
      g.globalAlpha = clamp(0.2 + 2 * a, 0, 1)
      g.drawImage(glowSprite(64, '#ffffff'), x / DUSK_U - reach, (y + 6) / DUSK_U - reach, 2 * reach, 2 * reach)
    }
    return shade
  })
  dusks.set(lights, { colour, shining, cv })
  return cv
}

function drawDusk(
  c: Context,
  layer: MapLayer,
  colour: string,
  cx: number,
  cy: number,
  vw: number,
  vh: number,
  holds: (cond: string) => boolean,
): void {
  const shade = duskOf(layer, colour, holds)
  const [w, h] = [2 * layer.cv.width, 2 * layer.cv.height]
  crisp(c, () => c.drawImage(shade, -cx, -cy, 2 * DUSK_U * shade.width, 2 * DUSK_U * shade.height))
  if (cx >= 0 && cy >= 0 && cx + vw <= w && cy + vh <= h) return
  // Beside the map.
  c.beginPath()
  c.rect(0, 0, vw, vh)
  c.rect(-cx, -cy, w, h)
  c.fillStyle = colour
  c.fill('evenodd')
}

/** Draws the lights of a layer over a view of `vw` × `vh` field pixels. `holds` tests their conditions. */
export function drawFx(
  c: Context,
  layer: MapLayer,
  cx: number,
  cy: number,
  t: number,
  vw = 640,
  vh = 480,
  holds: (cond: string) => boolean = () => true,
): void {
  const { lights, overs, tint, dusk } = layer
  c.save()
  c.globalCompositeOperation = 'lighter'
  c.imageSmoothingEnabled = false
  const steady = steadyLight(layer)
  if (steady) drawPart(c, steady, cx + 2 * steady.rim, cy + 2 * steady.rim, vw, vh, steady.lit)
  for (const light of lights) {
    if (isSteady(light)) continue
    const { x, y, r, col, a, pulse, ph, if: cond } = light
    const sx = 2 * x - cx
    const sy = 2 * y - cy
    const size = 2 * r
    if (sx < -size || sy < -size || sx > vw + size || sy > vh + size || (cond && !holds(cond))) continue
    c.globalAlpha = clamp(pulse ? a * (0.8 + 0.2 * Math.sin(2.2 * t + ph)) : a, 0, 1)
    c.drawImage(glowSprite(r, col), sx - size, sy - size, 2 * size, 2 * size)
  }
  c.globalAlpha = 0.16
  for (const { x, y } of overs) {
    c.drawImage(glowSprite(64, '#ffd890'), 2 * x - cx + 16 - 60, 2 * y - cy + 16 - LIFT - 40, 120, 80)
  }
  c.globalCompositeOperation = 'source-over'
  c.globalAlpha = 0.78
  for (const { k, x, y } of overs) {
    const cv = lanternSprite(k)
    const px = 2 * x - cx + 16 - cv.width
    const py = 2 * y - cy + 16 - LIFT - cv.height + Math.round(2 * Math.sin(0.9 * t + x))
    if (px + 2 * cv.width > 0 && px < vw && py < vh) c.drawImage(cv, px, py, 2 * cv.width, 2 * cv.height)
  }
  c.restore()
  if (dusk) drawDusk(c, layer, dusk, cx, cy, vw, vh, holds)
  if (!tint) return
  c.fillStyle = tint
  c.fillRect(0, 0, vw, vh)
}
