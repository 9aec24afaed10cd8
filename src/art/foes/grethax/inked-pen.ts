// The pen of the sky ship's foes: shapes with a rim of ink, and the golden leaves that grow through the overgrown.
import type { Pen, Point, Points } from '../../pen.ts'
import { bez, curve, leaf, mass, seg, shard } from '../kit.ts'

/** From, drawn toward, to. */
export type Bend = readonly [x0: number, y0: number, cx: number, cy: number, x1: number, y1: number]
export type Span = readonly [x0: number, y0: number, x1: number, y1: number]
export type Oval = readonly [cx: number, cy: number, rx: number, ry: number]

const GINKGO = { leaf: '#f0b84a', light: '#f8dc6a', shade: '#c07030' }

/** A flat list, so many numbers at a time. */
export const groups = (list: readonly number[], size: number): number[][] =>
  Array.from({ length: list.length / size }, (_, i) => list.slice(i * size, (i + 1) * size))

export const onOval = ([cx, cy, rx, ry]: Oval, angle: number): Point => [cx + rx * Math.cos(angle), cy + ry * Math.sin(angle)]

export const arcOf = (oval: Oval, from: number, to: number, steps = 18): Point[] =>
  Array.from({ length: steps + 1 }, (_, i) => onOval(oval, from + ((to - from) * i) / steps))

/** The polygon between two arcs. */
export const bandOf = (outer: Oval, inner: Oval, from: number, to: number, steps = 24): number[] =>
  [...arcOf(outer, from, to, steps), ...arcOf(inner, to, from, steps)].flat()

export function middleOf(points: Points): Point {
  const corners = groups(points, 2)
  const mean = (axis: number): number => corners.reduce((sum, corner) => sum + corner[axis], 0) / corners.length
  return [mean(0), mean(1)]
}

export function scaled(points: Points, factor: number): number[] {
  const middle = middleOf(points)
  return points.map((at, i) => middle[i % 2] + (at - middle[i % 2]) * factor)
}

export interface SpiralShape {
  steps: number
  /** Radians from its outer end to its inner one; negative winds the other way. */
  turn: number
  /** The step at which it would reach its middle. */
  shrink: number
  start: number
  squash: number
}

export const spiral = (x: number, y: number, r: number, { steps, turn, shrink, start, squash }: SpiralShape): Point[] =>
  Array.from({ length: steps + 1 }, (_, k) => {
    const reach = r * (1 - k / shrink)
    return onOval([x, y, reach, reach * squash], start + (turn * k) / steps)
  })

export class InkedPen {
  readonly p: Pen
  readonly ink: string

  constructor(p: Pen, ink: string) {
    this.p = p
    this.ink = ink
  }

  /** A polygon with its rim, and the lights and shades that lie inside it. */
  mass(colour: string, points: Points, ...patches: (readonly [colour: string, points: Points])[]): void {
    mass(this.p, this.ink, colour, points)
    if (!patches.length) return
    this.p.clipPoly(points, () => {
      for (const patch of patches) this.p.poly(...patch)
    })
  }

  /** A polygon with a finer rim. */
  thin(colour: string, points: Points, rim = 0.5): void {
    mass(this.p, this.ink, colour, points, rim)
  }

  disc(colour: string, x: number, y: number, rx: number, ry = rx, rim = 0.6): void {
    this.p.ell(this.ink, x, y, rx + rim, ry + rim)
    this.p.ell(colour, x, y, rx, ry)
  }

  /** An open line through the points. */
  line(colour: string, points: Points, w0: number, w1 = w0): void {
    curve(this.p, colour, groups(points, 2) as unknown as Point[], w0, w1)
  }

  /** Separate strokes, four numbers each. */
  lines(colour: string, w: number, spans: Points): void {
    for (const span of groups(spans, 4)) this.line(colour, span, w)
  }

  arc(colour: string, bend: Bend, w0: number, w1 = w0): void {
    curve(this.p, colour, bez(...bend, 10), w0, w1)
  }

  /** A bent stroke with its rim. */
  bough(colour: string, bend: Bend, w0: number, w1: number, rim = 0.8): void {
    this.arc(this.ink, bend, w0 + rim, w1 + rim)
    this.arc(colour, bend, w0, w1)
  }

  /** A jointed tube: x, y and width of each point. */
  limb(colour: string, joints: Points, rim = 1.6): void {
    const points = groups(joints, 3)
    for (const [fill, more] of [
      [this.ink, rim],
      [colour, 0],
    ] as const) {
      points.slice(1).forEach(([x, y, w], i) => {
        const [x0, y0, w0] = points[i]
        seg(this.p, fill, x0, y0, x, y, w0 + more, w + more)
        if (i) this.p.ell(fill, x0, y0, (w0 + more) / 2, (w0 + more) / 2)
      })
    }
  }

  spike(
    colour: string,
    light: string | undefined,
    x: number,
    y: number,
    length: number,
    angle: number,
    w: number,
    longer = 1,
    wider = 0.7,
  ): void {
    shard(this.p, this.ink, undefined, x, y, length + longer, angle, w + wider)
    shard(this.p, colour, light, x, y, length, angle, w)
  }

  /** Spikes from base to tip: x0, y0, x1, y1 and half-width of each. */
  thorns(colour: string, light: string | undefined, list: Points, longer = 1.4, wider = 0.9): void {
    for (const [x0, y0, x1, y1, w] of groups(list, 5)) {
      this.spike(colour, light, x0, y0, Math.hypot(x1 - x0, y1 - y0), Math.atan2(y1 - y0, x1 - x0), w, longer, wider)
    }
  }

  /** A leaf with its rim, lit on one side. */
  leaflet(colour: string, light: string | undefined, span: Span, h: number, lit = 1): void {
    leaf(this.p, this.ink, ...span, h + 0.7, h + 0.7)
    leaf(this.p, colour, ...span, h, h)
    if (light) leaf(this.p, light, ...span, 0, lit * h)
  }

  /** Fan-shaped leaves: x and y of the stalk, radius and angle of each. */
  ginkgo(leaves: Points, dy = 0): void {
    for (const [x, stalk, r, angle] of groups(leaves, 4)) {
      const y = stalk + dy
      const rim = Array.from({ length: 7 }, (_, i) => {
        const reach = i === 3 ? 0.72 * r : r
        return onOval([x, y, reach, reach], angle + 0.25 * (i - 3))
      })
      const fan = [x, y, ...rim.flat()]
      this.p.poly(
        GINKGO.shade,
        fan.map((at, i) => at + (i % 2 ? 0.6 : 0.4)),
      )
      this.p.poly(GINKGO.leaf, fan)
      this.p.poly(GINKGO.light, fan.slice(0, 10))
    }
  }
}
