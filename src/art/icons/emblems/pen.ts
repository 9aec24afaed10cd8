// The pen that paints emblems, in a grid of 32 × 32 units, and the one that only writes their outlines down.
import { sample } from './curve.ts'

const DEG = Math.PI / 180

/** Colours of an emblem. What has none is cut out. */
export interface EmblemTones {
  /** Main colour. */
  c: string
  /** Dark or secondary colour. */
  lo: string
  mid: string | null
  dk: string | null
  hi: string | null
  deep: string | null
}

type Tone = string | null

/** Angles are in degrees: 0 points right, and they grow clockwise. Only ellipses are turned by radians. */
export abstract class EmblemPen {
  abstract fill(col: Tone, d: string): void
  /** A stroke of width `w` with round ends. */
  abstract line(col: Tone, d: string, w: number): void
  /** A straight stroke with flat ends. */
  abstract bar(col: Tone, x1: number, y1: number, x2: number, y2: number, w: number): void
  abstract poly(col: Tone, points: readonly number[]): void
  abstract ell(col: Tone, x: number, y: number, rx: number, ry: number, rot?: number): void
  abstract rect(col: Tone, x: number, y: number, w: number, h: number): void
  abstract arc(col: Tone, x: number, y: number, r: number, w: number, a0: number, a1: number): void
  /** A band along a curve, as wide as `w0`, `wm` and `w1` at its start, middle and end. */
  abstract ribbon(col: Tone, d: string, w0: number, wm: number, w1: number): void
  /** Paints turned about the middle. */
  abstract turn(angle: number, paint: () => void): void
  protected abstract flipped(paint: () => void): void

  /** A star of `n` points, the first of them at the angle `a0`. */
  star(col: Tone, n: number, R: number, r: number, a0 = -90, cx = 16, cy = 16): void {
    const points: number[] = []
    for (let i = 0; i < 2 * n; i++) {
      const angle = (a0 + (i * 180) / n) * DEG
      const radius = i % 2 ? r : R
      points.push(cx + Math.cos(angle) * radius, cy + Math.sin(angle) * radius)
    }
    this.poly(col, points)
  }

  spin(n: number, paint: (i: number) => void): void {
    for (let i = 0; i < n; i++) this.turn((i * 360) / n, () => paint(i))
  }

  /** Paints both halves of something symmetric. */
  mirror(paint: (mirrored: boolean) => void): void {
    paint(false)
    this.flipped(() => paint(true))
  }
}

export class CanvasEmblemPen extends EmblemPen {
  private readonly g: CanvasRenderingContext2D

  constructor(g: CanvasRenderingContext2D) {
    super()
    this.g = g
  }

  fill(col: Tone, d: string): void {
    this.paint(col, () => this.g.fill(new Path2D(d)))
  }

  line(col: Tone, d: string, w: number): void {
    this.stroke(col, w, 'round', new Path2D(d))
  }

  bar(col: Tone, x1: number, y1: number, x2: number, y2: number, w: number): void {
    this.stroke(col, w, 'butt', new Path2D(`M${x1} ${y1}L${x2} ${y2}`))
  }

  poly(col: Tone, points: readonly number[]): void {
    this.fill(col, `M${points.join(' ')}Z`)
  }

  ell(col: Tone, x: number, y: number, rx: number, ry: number, rot = 0): void {
    const path = new Path2D()
    path.ellipse(x, y, rx, ry, rot, 0, Math.PI * 2)
    this.paint(col, () => this.g.fill(path))
  }

  rect(col: Tone, x: number, y: number, w: number, h: number): void {
    this.paint(col, () => this.g.fillRect(x, y, w, h))
  }

  arc(col: Tone, x: number, y: number, r: number, w: number, a0: number, a1: number): void {
    const path = new Path2D()
    path.arc(x, y, r, a0 * DEG, a1 * DEG)
    this.stroke(col, w, 'butt', path)
  }

  ribbon(col: Tone, d: string, w0: number, wm: number, w1: number): void {
    const points = sample(d)
    const last = points.length / 2 - 1
    const left: number[] = []
    const right: number[] = []
    for (let i = 0; i <= last; i++) {
      const u = i / last
      const half = (u < 0.5 ? w0 + (wm - w0) * 2 * u : wm + (w1 - wm) * 2 * (u - 0.5)) / 2
      const [before, after] = [Math.max(0, i - 1) * 2, Math.min(last, i + 1) * 2]
      const dx = points[after]! - points[before]!
      const dy = points[after + 1]! - points[before + 1]!
      const length = Math.hypot(dx, dy) || 1
      const [x, y] = [points[2 * i]!, points[2 * i + 1]!]
      left.push(x + (dy / length) * half, y - (dx / length) * half)
      right.unshift(x - (dy / length) * half, y + (dx / length) * half)
    }
    this.poly(col, [...left, ...right])
    if (w1 > 1) this.ell(col, points[2 * last]!, points[2 * last + 1]!, w1 / 2, w1 / 2)
  }

  turn(angle: number, paint: () => void): void {
    const { g } = this
    g.save()
    g.translate(16, 16)
    g.rotate(angle * DEG)
    g.translate(-16, -16)
    paint()
    g.restore()
  }

  protected flipped(paint: () => void): void {
    const { g } = this
    g.save()
    g.translate(32, 0)
    g.scale(-1, 1)
    paint()
    g.restore()
  }

  private stroke(col: Tone, w: number, cap: CanvasLineCap, path: Path2D): void {
    const { g } = this
    this.paint(col, () => {
      g.lineWidth = w
      g.lineCap = cap
      g.lineJoin = 'round'
      g.stroke(path)
    })
  }

  private paint(col: Tone, shape: () => void): void {
    const { g } = this
    const before = g.globalCompositeOperation
    if (col === null) g.globalCompositeOperation = 'destination-out'
    g.fillStyle = col ?? '#000000'
    g.strokeStyle = g.fillStyle
    shape()
    g.globalCompositeOperation = before
  }
}

/** One outline of an emblem. */
export interface EmblemShape {
  pts: [x: number, y: number][]
  /** Whoever traces it sets a node at every so many points. */
  every: number
  /** The outline does not return to its first point. */
  open: boolean
}

type Place = (x: number, y: number) => [x: number, y: number]

/** Writes the outlines of an emblem down; colours and widths don't matter. */
export class OutlinePen extends EmblemPen {
  readonly shapes: EmblemShape[] = []
  private place: Place = (x, y) => [x, y]

  fill(_col: Tone, d: string): void {
    this.add(sample(d, 6), 4, false)
  }

  line(_col: Tone, d: string): void {
    this.add(sample(d, 6), 4, true)
  }

  bar(_col: Tone, x1: number, y1: number, x2: number, y2: number): void {
    this.add([x1, y1, x2, y2], 1, true)
  }

  poly(_col: Tone, points: readonly number[]): void {
    this.add(points, 1, false)
  }

  ell(_col: Tone, x: number, y: number, rx: number, ry: number, rot = 0): void {
    const points: number[] = []
    for (let i = 0; i < 24; i++) {
      const angle = (i * 15 - 90) * DEG
      const [a, b] = [Math.cos(angle) * rx, Math.sin(angle) * ry]
      points.push(x + a * Math.cos(rot) - b * Math.sin(rot), y + a * Math.sin(rot) + b * Math.cos(rot))
    }
    this.add(points, 6, false)
  }

  rect(_col: Tone, x: number, y: number, w: number, h: number): void {
    this.add([x, y, x + w, y, x + w, y + h, x, y + h], 1, false)
  }

  arc(_col: Tone, x: number, y: number, r: number, _w: number, a0: number, a1: number): void {
    const points: number[] = []
    for (let i = 0; i <= 12; i++) {
      const angle = (a0 + ((a1 - a0) * i) / 12) * DEG
      points.push(x + Math.cos(angle) * r, y + Math.sin(angle) * r)
    }
    this.add(points, 4, true)
  }

  ribbon(col: Tone, d: string): void {
    this.line(col, d)
  }

  turn(angle: number, paint: () => void): void {
    const [cos, sin] = [Math.cos(angle * DEG), Math.sin(angle * DEG)]
    this.within((x, y) => [16 + (x - 16) * cos - (y - 16) * sin, 16 + (x - 16) * sin + (y - 16) * cos], paint)
  }

  protected flipped(paint: () => void): void {
    this.within((x, y) => [32 - x, y], paint)
  }

  private within(place: Place, paint: () => void): void {
    const outer = this.place
    this.place = (x, y) => outer(...place(x, y))
    paint()
    this.place = outer
  }

  private add(points: readonly number[], every: number, open: boolean): void {
    const pts: EmblemShape['pts'] = []
    for (let i = 0; i + 1 < points.length; i += 2) pts.push(this.place(points[i]!, points[i + 1]!))
    if (pts.length > 1) this.shapes.push({ pts, every, open })
  }
}

/** Paints an emblem. `level` is 0 for small pictures, 1 for middling and 2 for large ones. */
export type EmblemPainter = (p: EmblemPen, tones: EmblemTones, level: number) => void
