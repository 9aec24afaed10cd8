// The pictures of the star map: space, the worlds, the rails between them and the little train.
import { type Context, context2d, memoryCanvas } from '../../../art/canvas.ts'
import { paintSoon } from '../../../art/first-sight.ts'
import { type Point, SS } from '../../../art/pen.ts'
import { hasPicture, keptPicture, pixelArt } from '../../../art/pixel-art.ts'
import { pixelOf } from '../../../art/pixels.ts'
import { BAYER } from '../../../art/raster/lights.ts'
import { ell, line, path, poly, rect, ring } from '../../../art/shapes.ts'
import { HGT, W } from '../../../art/stage.ts'
import { clamp, hash, lerp } from '../../../core/math.ts'

const TURN = 2 * Math.PI

const smooth = (f: number): number => f * f * (3 - 2 * f)

function vnoise(x: number, y: number, seed: number): number {
  const col = Math.floor(x)
  const row = Math.floor(y)
  const across = smooth(x - col)
  const upper = lerp(hash(col, row, seed), hash(col + 1, row, seed), across)
  const lower = lerp(hash(col, row + 1, seed), hash(col + 1, row + 1, seed), across)
  return lerp(upper, lower, smooth(y - row))
}

const fbm = (x: number, y: number, seed: number): number =>
  0.6 * vnoise(x, y, seed) + 0.3 * vnoise(2.1 * x, 2.1 * y, seed + 1) + 0.1 * vnoise(4.3 * x, 4.3 * y, seed + 2)

/** From -0.5 to 0.5. */
const dither = (x: number, y: number): number => BAYER[(y % 4) * 4 + (x % 4)] / 16 - 0.5

/** A picture made pixel by pixel; 0 leaves one clear. */
function shaded(w: number, h: number, pixel: (x: number, y: number) => number): HTMLCanvasElement {
  const image = new ImageData(w, h)
  const pixels = new Uint32Array(image.data.buffer)
  for (let y = 0; y < h; y++) for (let x = 0; x < w; x++) pixels[y * w + x] = pixel(x, y)
  const canvas = memoryCanvas(w, h)
  context2d(canvas).putImageData(image, 0, 0)
  return canvas
}

const shades = (...colours: string[]): number[] => colours.map(pixelOf)

/** The nebula is made of blocks of 2 × 2 pixels, in strips that are this many blocks high. */
const STRIP = 16
const STRIP_TOPS = Array.from({ length: HGT / 2 / STRIP }, (_, i) => i * STRIP)

function paintNebula(w: number, top: number): HTMLCanvasElement {
  const ox = (w - W) / 2
  const [faint, middle, bright] = shades('#121c44', '#1a2854', '#243468')
  return shaded(w / 2, STRIP, (col, down) => {
    const row = top + down
    const band = 1 - Math.abs((2 * col - ox) * 0.62 + 2 * row - 470) / 170
    const grain = dither(col, row) * 0.18
    // The noise never exceeds 1, so it needn't be asked at the band's edges.
    if (band + grain <= 0.5) return 0
    const v = fbm(col / 35, row / 35, 5) * band + grain
    return v > 0.66 ? bright : v > 0.58 ? middle : v > 0.5 ? faint : 0
  })
}

const nebulaStrip = (w: number, top: number): HTMLCanvasElement => keptPicture(`nebula|${w}|${top}`, () => paintNebula(w, top))

function stars(g: Context, w: number): void {
  for (let i = 0; i < 220; i++) {
    const [x, y, h] = [Math.floor(hash(i, 1, 7) * w), Math.floor(hash(i, 2, 7) * HGT), hash(i, 3, 7)]
    rect(g, h < 0.7 ? '#8a94c0' : h < 0.9 ? '#e8ecff' : '#ffe0a0', x, y, 1, 1)
    if (h <= 0.97) continue
    rect(g, '#c8d0ff', x - 1, y, 3, 1)
    rect(g, '#c8d0ff', x, y - 1, 1, 3)
  }
}

function orbit(g: Context, col: string, [cx, cy]: Point, [rx, ry]: Point, tilt: number, spacing: number): void {
  const dots = Math.round((Math.PI * (rx + ry)) / spacing)
  const [cos, sin] = [Math.cos(tilt), Math.sin(tilt)]
  for (let i = 0; i < dots; i++) {
    const [x, y] = [rx * Math.cos((i / dots) * TURN), ry * Math.sin((i / dots) * TURN)]
    rect(g, col, Math.round(cx + x * cos - y * sin), Math.round(cy + x * sin + y * cos), 2, 2)
  }
}

function brassBorder(g: Context, w: number): void {
  g.lineWidth = 1
  for (const [inset, col] of [
    [8.5, '#6a5328'],
    [11.5, '#2a2214'],
  ] as const) {
    g.strokeStyle = col
    g.strokeRect(inset, inset, w - 2 * inset, HGT - 2 * inset)
  }
  for (const x of [8, w - 8]) {
    for (const y of [8, HGT - 8]) {
      ring(g, '#8a6c34', 1, x, y, 14)
      ring(g, '#4a3a1c', 1, x, y, 9)
    }
  }
}

const spaceCanvas = (w: number): HTMLCanvasElement =>
  keptPicture(`space|${w}`, () => {
    const canvas = memoryCanvas(w, HGT)
    const g = context2d(canvas)
    const wide = w > W
    const ox = (w - W) / 2
    const depth = g.createLinearGradient(0, 0, w, HGT)
    depth.addColorStop(0, '#03050f')
    depth.addColorStop(0.55, '#081030')
    depth.addColorStop(1, '#0c1a40')
    g.fillStyle = depth
    g.fillRect(0, 0, w, HGT)
    g.imageSmoothingEnabled = false
    for (const top of STRIP_TOPS) g.drawImage(nebulaStrip(w, top), 0, 2 * top, w, 2 * STRIP)
    stars(g, w)
    orbit(g, '#4a3e26', [322 + ox, 250], [wide ? 360 : 300, 190], -0.12, 7)
    orbit(g, '#3e3420', [(wide ? 298 : 322) + ox, 190], [wide ? 210 : 180, 120], 0.2, 6)
    orbit(g, '#2e2818', [(wide ? 86 : 150) + ox, 292], [96, 96], 0, 8)
    brassBorder(g, w)
    return canvas
  })

/** The backdrop for a stage of this width. Its noise is spread over a few frames, in which there is none yet. */
export function spaceSoon(w: number): HTMLCanvasElement | undefined {
  if (hasPicture(`space|${w}`)) return spaceCanvas(w)
  for (const top of STRIP_TOPS) if (!hasPicture(`nebula|${w}|${top}`) && !paintSoon(() => nebulaStrip(w, top))) return undefined
  return paintSoon(() => spaceCanvas(w))
}

const SEA = shades('#0c2046', '#1a4686', '#3674bc', '#62a2e2', '#a4d0ff')
const ICE = shades('#1a2a52', '#3a5890', '#86a4cc', '#d8e2f0', '#ffffff')
const LAND = shades('#1e3a1a', '#2e6a2a', '#4e9a3a', '#7ec24e', '#b8e07a')
const CLOUD = shades('#4a5a7a', '#8a9ab8', '#c8d4e6', '#eef4fb', '#ffffff')

/** A globe lit from the upper left. `surface` gives the five shades of what lies at a longitude and latitude. */
function planet(rimLight: string, surface: (lon: number, lat: number) => number[]): HTMLCanvasElement {
  const [middle, radius] = [38, 35]
  const canvas = shaded(2 * middle, 2 * middle, (x, y) => {
    const nx = (x + 0.5 - middle) / radius
    const ny = (y + 0.5 - middle) / radius
    if (nx * nx + ny * ny > 1) return 0
    const nz = Math.sqrt(1 - nx * nx - ny * ny)
    const lit = Math.max(0, -0.55 * nx - 0.5 * ny + 0.67 * nz)
    return surface(Math.atan2(nx, nz), Math.asin(ny))[clamp(Math.floor(lit * 4.4 + 0.45 + dither(x, y) * 0.9), 0, 4)]
  })
  const g = context2d(canvas)
  for (let i = 0; i < 64; i++) {
    const [cos, sin] = [Math.cos((i / 64) * TURN), Math.sin((i / 64) * TURN)]
    if (-0.55 * cos - 0.5 * sin >= 0.1) rect(g, rimLight, Math.round(middle + 35.6 * cos), Math.round(middle + 35.6 * sin), 1, 1)
  }
  return canvas
}

const queklimCanvas = (): HTMLCanvasElement =>
  planet('rgba(168, 216, 255, 0.8)', (lon, lat) => {
    const n = fbm(lon * 3.4 + 2, lat * 3.8 + 5, 17)
    return Math.abs(n - 0.5) < 0.045 || n > 0.66 ? SEA : ICE
  })

const grevrarCanvas = (): HTMLCanvasElement =>
  planet('rgba(168, 236, 200, 0.8)', (lon, lat) => {
    if (fbm(lon * 5 + 3, lat * 7, 29) > 0.64) return CLOUD
    return fbm(lon * 2.6 + 7, lat * 3.2 + 1, 23) > 0.52 ? LAND : SEA
  })

/** Pixel art that is drawn in its own pixels, with the plain context. */
const vectorArt = (key: string, size: number, draw: (g: Context) => void): HTMLCanvasElement =>
  pixelArt(key, size, size, (_, g) => {
    g.scale(SS, SS)
    draw(g)
  })

const kaiskynCanvas = (): HTMLCanvasElement =>
  vectorArt('nav|kaiskyn', 84, (g) => {
    const halfRing = (col: string, from: number): void => {
      g.beginPath()
      g.ellipse(42, 46, 34, 11, -0.38, from, from + Math.PI)
      g.strokeStyle = col
      g.lineWidth = 4
      g.stroke()
    }
    halfRing('#8a96ac', Math.PI)
    // The spire, its lit edge and its tip.
    poly(g, '#5a667c', [12, 76, 66, 10, 71, 14, 18, 80])
    poly(g, '#e2e8f0', [12, 76, 66, 10, 68, 12, 15, 78])
    poly(g, '#f8fbff', [66, 10, 76, 2, 71, 14])
    // The hub.
    ell(g, '#7a8498', 42, 46, 14, 14)
    ell(g, '#c8d0dc', 40, 44, 12, 12)
    ell(g, '#f2f6fb', 36, 40, 6, 4, -0.5)
    // Solar panels.
    for (const [x, y] of [
      [4, 50],
      [68, 30],
    ]) {
      rect(g, '#2a4a9a', x, y, 12, 6)
      rect(g, '#5a88d8', x + 1, y + 1, 10, 2)
    }
    halfRing('#e8eef6', 0)
    // Windows.
    for (const [x, y] of [
      [44, 50],
      [48, 44],
      [38, 52],
      [30, 58],
      [55, 30],
    ])
      rect(g, '#60d0ff', x, y, 2, 2)
  })

const grethaxCanvas = (): HTMLCanvasElement =>
  vectorArt('nav|grethax', 84, (g) => {
    const shape = (col: string, outline: string): void => {
      g.fillStyle = col
      g.fill(new Path2D(outline))
    }
    // The hull and the deck.
    shape('#1e4a3a', 'M6 54 Q40 80 80 36 L70 38 Q40 62 12 50Z')
    shape('#2e6a52', 'M12 50 Q40 62 70 38 L62 36 Q40 52 16 46Z')
    // The tall sail, its lit facet, the small sail.
    poly(g, '#3a7a60', [40, 50, 48, 14, 56, 44])
    poly(g, '#4e9474', [48, 14, 52, 30, 46, 32])
    poly(g, '#24584a', [24, 48, 30, 30, 36, 50])
  })

const PLANETS: Record<string, () => HTMLCanvasElement> = {
  kaiskyn: kaiskynCanvas,
  queklim: queklimCanvas,
  grevrar: grevrarCanvas,
}

export const planetCanvas = (world: string): HTMLCanvasElement => keptPicture(`planet|${world}`, PLANETS[world] ?? grethaxCanvas)

export const expressSprite = (): HTMLCanvasElement =>
  keptPicture('nav|express', () => {
    const canvas = memoryCanvas(26, 11)
    const g = context2d(canvas)
    // The car: outline, body, roof, stripe, windows.
    rect(g, '#1a0a0a', 2, 1, 19, 8)
    rect(g, '#7a1c22', 3, 2, 17, 6)
    rect(g, '#3a1010', 4, 1, 15, 1)
    rect(g, '#d8b060', 3, 6, 17, 1)
    for (const x of [5, 9, 13, 17]) rect(g, '#ffe8a0', x, 3, 2, 2)
    // The engine's front, its face and its buffer; the wheels.
    rect(g, '#1a1a22', 20, 3, 3, 6)
    rect(g, '#a8acb8', 20, 4, 3, 4)
    rect(g, '#6a6e7a', 23, 6, 2, 3)
    for (const x of [5, 10, 15]) rect(g, '#20202a', x, 9, 3, 2)
    return canvas
  })

/** `count` + 1 points of a curve from `a` to `b` that bulges sideways by `bend`. */
export function bezier([ax, ay]: Point, [bx, by]: Point, bend: number, count: number): Point[] {
  const cx = (ax + bx) / 2 - bend * (by - ay)
  const cy = (ay + by) / 2 + bend * (bx - ax)
  return Array.from({ length: count + 1 }, (_, i) => {
    const k = i / count
    return [lerp(lerp(ax, cx, k), lerp(cx, bx, k), k), lerp(lerp(ay, cy, k), lerp(cy, by, k), k)]
  })
}

export function drawRail(g: Context, points: readonly Point[], rail: string, tie: string): void {
  const aside = (i: number, by: number): Point => {
    const [before, after] = [points[i - 1] ?? points[i], points[i + 1] ?? points[i]]
    const [dx, dy] = [after[0] - before[0], after[1] - before[1]]
    const length = Math.hypot(dx, dy) || 1
    return [points[i][0] - (dy / length) * by, points[i][1] + (dx / length) * by]
  }
  for (let i = 0; i < points.length; i += 2) line(g, tie, 2, ...aside(i, -5), ...aside(i, 5))
  for (const by of [-3, 3])
    path(
      g,
      rail,
      1,
      points.flatMap((_, i) => aside(i, by)),
    )
}
