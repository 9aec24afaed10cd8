// The pens of all map art: whole pixels on a canvas, from an origin that moves from tile to tile.
import { lasting } from '../core/cache.ts'
import { hash } from '../core/math.ts'
import { type Context, context2d, mkCanvas } from './canvas.ts'

/** The outline under everything that has a front. */
export const OUT = '#0a0c16'
/** The shadow of what stands on the ground. */
const SHADE = 'rgba(6, 8, 22, 0.34)'

/** The colours of one material. */
export type Tones = readonly [base: string, highlight: string, dark: string]

/** From the first column and row up to, and without, the second. */
export type Area = readonly [x0: number, y0: number, x1: number, y1: number]

/** Called itself, it fills a rectangle. Colours with alpha blend over what is below; nothing is clipped to the tile. */
export interface TilePainter {
  (x: number, y: number, w: number, h: number, colour: string): void
  /** The canvas's own context, for gradients and the like. */
  readonly g: Context
  /** The pixel of the canvas at its origin. */
  readonly ox: number
  readonly oy: number
  /** Moves the origin to this pixel of the canvas. */
  at(ox: number, oy: number): void
  dot(x: number, y: number, colour: string): void
  /** Every second pixel, as on a checkerboard: those where column + row + phase is even, counted from the corner. */
  dither(x: number, y: number, w: number, h: number, colour: string, phase?: number): void
  /** A filled polygon: x0, y0, x1, y1, … */
  tri(points: readonly number[], colour: string): void
  /** A filled ellipse with smooth edges. */
  ell(x: number, y: number, rx: number, ry: number, colour: string): void
}

/** A pen for furniture and machines: everything in whole pixels. */
export interface TilePen extends TilePainter {
  /** A filled ellipse. */
  oval(cx: number, cy: number, rx: number, ry: number, colour: string): void
  ring(cx: number, cy: number, rx: number, ry: number, colour: string): void
  /** A part of a ring, between two angles in radians. */
  arc(cx: number, cy: number, rx: number, ry: number, from: number, to: number, colour: string): void
  line(x0: number, y0: number, x1: number, y1: number, colour: string, width?: number): void
  /** A block seen from above and in front: its top, a front of height `d`, a lit edge. */
  box(x: number, y: number, w: number, h: number, d: number, top: string, front: string, rim?: string): void
  /** The shadow on the ground. */
  shadow(cx: number, cy: number, rx: number, ry: number): void
  /** A monitor with lines of text; the seed decides how they run. */
  screen(x: number, y: number, w: number, h: number, colour?: string, seed?: number): void
}

const checkers = lasting(() => new Map<string, CanvasPattern>())

/** A checkerboard of one colour whose pixels have an even (0) or an odd (1) sum of column and row. */
function checker(g: Context, colour: string, parity: number): CanvasPattern {
  const key = `${colour}${parity}`
  const kept = checkers()
  const known = kept.get(key)
  if (known) return known
  const canvas = mkCanvas(2, 2)
  const c = context2d(canvas)
  c.fillStyle = colour
  c.fillRect(parity, 0, 1, 1)
  c.fillRect(1 - parity, 1, 1, 1)
  const pattern = g.createPattern(canvas, 'repeat')!
  if (kept.size > 400) kept.clear()
  kept.set(key, pattern)
  return pattern
}

/** With `wanted`, it spares itself the rectangles that lie beside these pixels of the canvas. */
export function tilePainter(g: Context, ox = 0, oy = 0, wanted?: Area): TilePainter {
  const beside = (x: number, y: number, w: number, h: number): boolean =>
    !!wanted && w > 0 && h > 0 && (x >= wanted[2] || y >= wanted[3] || x + w <= wanted[0] || y + h <= wanted[1])
  const fill = (x: number, y: number, w: number, h: number, colour: string): void => {
    if (beside(ox + x, oy + y, w, h)) return
    g.fillStyle = colour
    g.fillRect(ox + x, oy + y, w, h)
  }
  const painter = Object.assign(fill, {
    g,
    ox,
    oy,
    at(x: number, y: number): void {
      ox = painter.ox = x
      oy = painter.oy = y
    },
    dot: (x: number, y: number, colour: string): void => fill(x, y, 1, 1, colour),
    dither(x: number, y: number, w: number, h: number, colour: string, phase = 0): void {
      if (beside(ox + x, oy + y, w, h)) return
      g.fillStyle = checker(g, colour, (ox + x + oy + y + phase) & 1)
      g.fillRect(ox + x, oy + y, w, h)
    },
    tri(points: readonly number[], colour: string): void {
      g.fillStyle = colour
      g.beginPath()
      for (let i = 0; i < points.length; i += 2) g.lineTo(ox + points[i], oy + points[i + 1])
      g.fill()
    },
    ell(x: number, y: number, rx: number, ry: number, colour: string): void {
      g.fillStyle = colour
      g.beginPath()
      g.ellipse(ox + x, oy + y, rx, ry, 0, 0, Math.PI * 2)
      g.fill()
    },
  })
  return painter
}

export function pen(g: Context, ox = 0, oy = 0, wanted?: Area): TilePen {
  const P = tilePainter(g, ox, oy, wanted)
  const { round } = Math
  const oval = (cx: number, cy: number, rx: number, ry: number, colour: string): void => {
    for (let y = -ry; y <= ry; y++) {
      const half = round(rx * Math.sqrt(Math.max(0, 1 - (y / (ry || 1)) ** 2)))
      P(round(cx - half), round(cy + y), 2 * half + 1, 1, colour)
    }
  }
  const along = (cx: number, cy: number, rx: number, ry: number, angle: number, colour: string): void =>
    P(round(cx + rx * Math.cos(angle)), round(cy + ry * Math.sin(angle)), 1, 1, colour)
  return Object.assign(P, {
    oval,
    ring(cx: number, cy: number, rx: number, ry: number, colour: string): void {
      const n = Math.max(12, round(3 * (rx + ry)))
      for (let i = 0; i < n; i++) along(cx, cy, rx, ry, (2 * Math.PI * i) / n, colour)
    },
    arc(cx: number, cy: number, rx: number, ry: number, from: number, to: number, colour: string): void {
      const n = Math.max(8, round((rx + ry) * Math.abs(to - from)))
      for (let i = 0; i <= n; i++) along(cx, cy, rx, ry, from + ((to - from) * i) / n, colour)
    },
    line(x0: number, y0: number, x1: number, y1: number, colour: string, width = 1): void {
      const n = Math.max(Math.abs(x1 - x0), Math.abs(y1 - y0), 1)
      for (let i = 0; i <= n; i++) {
        P(round(x0 + ((x1 - x0) * i) / n), round(y0 + ((y1 - y0) * i) / n), width, width, colour)
      }
    },
    box(x: number, y: number, w: number, h: number, d: number, top: string, front: string, rim?: string): void {
      P(x, y, w, h, top)
      P(x, y + h, w, d, front)
      if (rim) P(x, y, w, 1, rim)
      P(x, y + h + d - 1, w, 1, OUT)
    },
    shadow: (cx: number, cy: number, rx: number, ry: number): void => oval(cx, cy, rx, ry, SHADE),
    screen(x: number, y: number, w: number, h: number, colour = '#103a6a', seed = 0): void {
      P(x, y, w, h, '#06101e')
      P(x + 1, y + 1, w - 2, h - 2, colour)
      for (let j = y + 2; j < y + h - 2; j += 2) {
        const length = Math.max(1, Math.floor(hash(j, seed, 91) * (w - 4)))
        P(x + 2, j, length, 1, hash(j, seed + 1, 92) > 0.7 ? '#ffd890' : '#8ad8ff')
      }
      P(x, y, w, 1, '#2a4a6a')
    },
  })
}
