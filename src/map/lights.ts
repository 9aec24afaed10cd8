// What lies over a painted map and everybody on it: glowing lights, hanging lanterns and a tint.
import { type Context, context2d, mkCanvas } from '../art/canvas.ts'
import { rgb } from '../art/colours.ts'
import type { Area } from '../art/tile-pen.ts'
import { canvasCache } from '../core/cache.ts'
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
  const near = ([x0, y0, x1, y1]: Area): LayerLight[] =>
    lights.filter(({ x, y, r }) => x - r + rim < x1 && y - r + rim < y1 && x + r + rim > x0 && y + r + rim > y0)
  const paint = (g: Context, area: Area): void => {
    g.globalCompositeOperation = 'lighter'
    for (const { x, y, r, col, a } of near(area)) {
      g.globalAlpha = clamp(a, 0, 1)
      g.drawImage(glowSprite(r, col), x - r + rim, y - r + rim)
    }
  }
  const [w, h] = [width + 2 * rim, height + 2 * rim]
  const steady = lights.length
    ? { ...patchwork(w, h, paint, 0, (area) => !near(area).length), rim, lit: litAreas(w, h, rim, lights) }
    : null
  steadies.set(layer, steady)
  return steady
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
  const { lights, overs, tint } = layer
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
  if (!tint) return
  c.fillStyle = tint
  c.fillRect(0, 0, vw, vh)
}
