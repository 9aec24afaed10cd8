// The brush that the scenes of cones are painted with, on a grid of 100 × 140 units whatever the size of the picture.
import { hash } from '../../core/math.ts'
import type { Context } from '../canvas.ts'
import { mix } from '../colours.ts'
import { Gfx } from '../gfx.ts'
import { type Point, type Points, SS } from '../pen.ts'
import { bustCanvas } from '../people/bust/bust-canvas.ts'
import { FIG_H, FIG_W } from '../people/figure/bodies.ts'
import type { Look } from '../people/look.ts'
import { mapped, moved } from './curves.ts'
import { type EyeOptions, paintEye } from './eye.ts'

/** Paints the whole picture of a cone, the same every time. */
export type ConeScene = (b: ConeBrush) => void

export interface SpriteOptions {
  alpha?: number
  /** Radians about its centre, after the mirroring. */
  rot?: number
  flip?: boolean
}

/** What is done to a group of shapes: mirrored first, then scaled and turned clockwise. */
export interface Pose {
  turn?: number
  scale?: number
  flip?: boolean
}

const TAU = Math.PI * 2
const TWINKLE = [0, -1, 0.25, -0.25, 1, 0, 0.25, 0.25, 0, 1, -0.25, 0.25, -1, 0, -0.25, -0.25]

export class ConeBrush {
  /** The layer that is being painted. Its pixels are a quarter of the picture's. */
  g: Context
  /** Pixels of a layer per unit, across and down. */
  readonly k: number
  readonly kh: number
  /** Whether the front layer was begun. */
  used = false
  private readonly w: number
  private readonly h: number
  private readonly fore: Context

  constructor(back: Context, w: number, h: number, fore: Context) {
    this.g = back
    this.fore = fore
    this.w = w
    this.h = h
    this.k = w / 100
    this.kh = h / 140
  }

  /** All that follows lies on the front layer, which gets a dark outline and keeps only what is at least half opaque. */
  front(): void {
    this.g = this.fore
    this.used = true
  }

  /** Fills the layer with a gradient from top to bottom. */
  sky(stops: readonly string[]): void {
    const gradient = this.g.createLinearGradient(0, 0, 0, this.h)
    for (const [i, colour] of stops.entries()) gradient.addColorStop(i / (stops.length - 1), colour)
    this.g.fillStyle = gradient
    this.g.fillRect(0, 0, this.w, this.h)
  }

  poly(colour: string, points: Points): void {
    this.path(points)
    this.fill(colour)
  }

  ell(colour: string, x: number, y: number, rx: number, ry: number, rot = 0): void {
    const { g, k, kh } = this
    g.beginPath()
    g.ellipse(x * k, y * kh, Math.max(0.3, rx * k), Math.max(0.3, ry * kh), rot, 0, TAU)
    this.fill(colour)
  }

  rect(colour: string, x: number, y: number, w: number, h: number): void {
    const { g, k, kh } = this
    g.fillStyle = colour
    g.fillRect(x * k, y * kh, w * k, h * kh)
  }

  line(colour: string, points: Points, width: number): void {
    this.path(points)
    this.stroke(colour, width)
  }

  ring(colour: string, x: number, y: number, rx: number, ry: number, width: number, rot = 0): void {
    const { g, k, kh } = this
    g.beginPath()
    g.ellipse(x * k, y * kh, rx * k, ry * kh, rot, 0, TAU)
    this.stroke(colour, width)
  }

  /** A polygon with an edge. */
  shape(colour: string, edge: string, points: Points, width = 0.8): void {
    this.poly(colour, points)
    this.line(edge, [...points, points[0]!, points[1]!], width)
  }

  /** A round light that fades to nothing at `r`. */
  glow(x: number, y: number, r: number, colour: string): void {
    const { g, k, kh } = this
    const [cx, cy, radius] = [x * k, y * kh, r * k]
    const gradient = g.createRadialGradient(cx, cy, 0, cx, cy, radius)
    gradient.addColorStop(0, colour)
    gradient.addColorStop(1, 'rgba(0,0,0,0)')
    g.fillStyle = gradient
    g.fillRect(cx - radius, cy - radius, 2 * radius, 2 * radius)
  }

  /** Single pixels of the picture between two heights; grey ones without a colour. */
  stars(count: number, seed: number, y0: number, y1: number, colour?: string): void {
    for (let i = 0; i < count; i++) {
      const column = Math.floor((hash(i, seed, 2) * this.w) / SS)
      const row = Math.floor(((y0 + hash(seed, i, 3) * (y1 - y0)) * this.kh) / SS)
      this.g.fillStyle = colour ?? mix('#000000', '#ffffff', 0.4 + 0.6 * hash(i, seed, 1))
      this.g.fillRect(column * SS, row * SS, SS, SS)
    }
  }

  /** Squares anywhere on the card: the grain of a large picture, which a small one does without. */
  specks(count: number, seed: number, size: number, colourOf: (i: number) => string): void {
    for (let i = 0; i < count; i++) this.rect(colourOf(i), 100 * hash(i, seed, 1), 140 * hash(i, seed, 2), size, size)
  }

  /** A star of four points. */
  twinkle(x: number, y: number, r: number, colour: string): void {
    this.poly(
      colour,
      mapped(TWINKLE, (dx, dy) => [x + dx * r, y + dy * r]),
    )
  }

  cloud(colour: string, x: number, y: number, r: number): void {
    this.ell(colour, x, y, 1.6 * r, 0.7 * r)
    this.ell(colour, x - 0.8 * r, y + 0.1 * r, 0.9 * r, 0.6 * r)
    this.ell(colour, x + 0.9 * r, y - 0.2 * r, r, 0.7 * r)
  }

  /** A thick stroke with an edge, and a highlight along all but its last piece. */
  limb(points: Points, width: number, base: string, highlight: string | null | undefined, edge: string): void {
    this.line(edge, points, width + 0.9)
    this.line(base, points, width)
    if (highlight && points.length > 4)
      this.line(highlight, moved(points.slice(0, -2), -0.18 * width, -0.22 * width), 0.35 * width)
  }

  /** Joints that grow thinner toward the tip. */
  finger(points: Points, width: number, [base, highlight, edge]: readonly [string, string, string], nail?: string): void {
    for (let i = 0; 2 * i + 2 < points.length; i++) {
      this.limb(points.slice(2 * i, 2 * i + 4), width * (1 - 0.16 * i), base, highlight, edge)
    }
    if (nail) this.ell(nail, points.at(-2)!, points.at(-1)!, 0.32 * width, 0.3 * width)
  }

  eye(look: Look, x: number, y: number, w: number, options: EyeOptions = {}): void {
    paintEye(this, look, x, y, w, options)
  }

  /** A canvas around (x, y), at a size in pixels of the layer. */
  sprite(canvas: HTMLCanvasElement, x: number, y: number, w: number, h: number, options: SpriteOptions = {}): void {
    const { g } = this
    g.save()
    g.imageSmoothingEnabled = false
    g.globalAlpha *= options.alpha ?? 1
    g.translate(Math.round(x * this.k), Math.round(y * this.kh))
    g.rotate(options.rot ?? 0)
    if (options.flip) g.scale(-1, 1)
    g.drawImage(canvas, Math.round(-w / 2), Math.round(-h / 2), w, h)
    g.restore()
  }

  /** Head and shoulders in a square of `size` around (x, y). */
  bust(look: Look, x: number, y: number, size: number, options?: SpriteOptions): void {
    const side = Math.max(12, Math.round(size * this.k))
    this.sprite(bustCanvas(look, side), x, y, side, side, options)
  }

  /** Where a point of the bust's grid of 64 units lies on the card. */
  bustAt(x: number, y: number, size: number, bx: number, by: number): Point {
    return [x - size / 2 + (bx * size) / 64, y - size / 2 + (by * size) / 64]
  }

  /** Somebody from head to foot, `height` tall around (x, y), but never smaller than a figure is. */
  figure(look: Look, x: number, y: number, height: number, options?: SpriteOptions): void {
    const scale = Math.max(1, (height * this.kh) / FIG_H)
    this.sprite(Gfx.figureCanvas(look, 1), x, y, Math.round(FIG_W * scale), Math.round(FIG_H * scale), options)
  }

  /** What `paint` draws around (0, 0) is put at (x, y). */
  at(x: number, y: number, { turn = 0, scale = 1, flip }: Pose, paint: () => void): void {
    const { g } = this
    g.save()
    g.translate(x * this.k, y * this.kh)
    g.rotate(turn)
    g.scale(flip ? -scale : scale, scale)
    paint()
    g.restore()
  }

  /** What `paint` draws is turned or scaled about (x, y). */
  about(x: number, y: number, pose: Pose, paint: () => void): void {
    this.at(x, y, pose, () => this.at(-x, -y, {}, paint))
  }

  /** What `paint` draws shows only inside the polygon. */
  clipped(points: Points, paint: () => void): void {
    const { g } = this
    g.save()
    this.path(points)
    g.clip()
    paint()
    g.restore()
  }

  private path(points: Points): void {
    const { g, k, kh } = this
    g.beginPath()
    for (let i = 0; i < points.length; i += 2) g.lineTo(points[i]! * k, points[i + 1]! * kh)
  }

  private fill(colour: string): void {
    this.g.fillStyle = colour
    this.g.fill()
  }

  private stroke(colour: string, width: number): void {
    const { g } = this
    g.strokeStyle = colour
    g.lineWidth = Math.max(0.6, width * this.k)
    g.lineCap = 'round'
    g.lineJoin = 'round'
    g.stroke()
  }
}
