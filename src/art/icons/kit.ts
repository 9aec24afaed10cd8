// Shapes that icon painters share, in the units of the pen that they are given.
import { dark, light } from '../colours.ts'
import type { Pen, Points } from '../pen.ts'
import type { Halo, Rays } from './marks.ts'
import type { IconPen } from './raster.ts'

/** Runs only for icons of 32 pixels and more: details of a unit would make smaller ones muddy. */
export function fine(p: Pen, paint: () => void): void {
  if (p.u >= 0.99) paint()
}

/** A dithered glow behind the icon. */
export function halo(p: IconPen, col: string, cx: number, cy: number, r: number, opts: Partial<Halo> = {}): void {
  p.marks?.push({ col, x: p.X(cx), y: p.Y(cy), r: r * p.u, ring: 0, step: 2, ...opts })
}

/** Beams behind the icon, from radius `r0` to `r1`. */
export function rays(
  p: IconPen,
  col: string,
  cx: number,
  cy: number,
  r0: number,
  r1: number,
  n: number,
  opts: Partial<Rays> = {},
): void {
  p.marks?.push({ col, x: p.X(cx), y: p.Y(cy), r: r1 * p.u, r0: r0 * p.u, n, rot: 0, ...opts })
}

/** Erases an ellipse from all that was painted so far. */
export function hole(p: Pen, x: number, y: number, rx: number, ry: number, rot = 0): void {
  const before = p.g.globalCompositeOperation
  p.g.globalCompositeOperation = 'destination-out'
  p.ell('#000000', x, y, rx, ry, rot)
  p.g.globalCompositeOperation = before
}

/** A four-pointed sparkle: `r` is the length of its points, `t` its waist. */
export function star4(p: Pen, col: string, x: number, y: number, r: number, t: number): void {
  p.poly(col, [x, y - r, x + t, y - t, x + r, y, x + t, y + t, x, y + r, x - t, y + t, x - r, y, x - t, y - t])
}

/** The sparkles of materials, by tier. */
export function glint(p: Pen, tier: number): void {
  if (tier >= 2) star4(p, '#ffffff', 26, 5, 2.6 + 0.5 * tier, 0.8)
  if (tier >= 3) star4(p, '#fff0b8', 5, 25, 2.4, 0.7)
}

/** A faceted gem of half-diagonal `r`. */
export function gem(p: Pen, col: string, x: number, y: number, r: number): void {
  p.poly(dark(col, 0.4), [x, y - r, x + r, y, x, y + r, x - r, y])
  p.poly(col, [x, y - r, x + 0.7 * r, y, x, y + 0.7 * r, x - 0.7 * r, y])
  p.poly(light(col, 0.6), [x, y - 0.8 * r, x + 0.35 * r, y - 0.1 * r, x - 0.2 * r, y - 0.1 * r])
}

/** A polygon with its shadow below and, where `hiPts` is given, its lit face. */
export function shade3(p: Pen, col: string, pts: Points, hiPts?: Points): void {
  p.poly(
    dark(col, 0.45),
    pts.map((v, i) => v + (i % 2 ? 1.2 : 0.8)),
  )
  p.poly(col, pts)
  if (hiPts) p.poly(light(col, 0.4), hiPts)
}

/** The corners of a straight stroke of half-width `hw`. */
export function slab(x0: number, y0: number, x1: number, y1: number, hw: number): number[] {
  const length = Math.hypot(x1 - x0, y1 - y0) || 1
  const nx = (-(y1 - y0) / length) * hw
  const ny = ((x1 - x0) / length) * hw
  return [x0 + nx, y0 + ny, x1 + nx, y1 + ny, x1 - nx, y1 - ny, x0 - nx, y0 - ny]
}

/** A line of width `w` with round ends and joints. */
export function thick(p: Pen, col: string, pts: Points, w: number): void {
  p.ell(col, pts[0]!, pts[1]!, w / 2, w / 2)
  for (let i = 2; i < pts.length; i += 2) {
    p.poly(col, slab(pts[i - 2]!, pts[i - 1]!, pts[i]!, pts[i + 1]!, w / 2))
    p.ell(col, pts[i]!, pts[i + 1]!, w / 2, w / 2)
  }
}

/** A shape over its shadow, which lies `by` to the right and down. */
export function solid(p: Pen, col: string, pts: Points, shade = dark(col, 0.45), by = 0.6): void {
  p.poly(
    shade,
    pts.map((v) => v + by),
  )
  p.poly(col, pts)
}

/** The same for an ellipse. */
export function disc(p: Pen, col: string, x: number, y: number, rx: number, ry = rx, rot = 0, shade = dark(col, 0.45)): void {
  p.ell(shade, x + 0.6, y + 0.6, rx, ry, rot)
  p.ell(col, x, y, rx, ry, rot)
}

/** A ball lit from the upper left. */
export function ball(p: Pen, col: string, x: number, y: number, r: number): void {
  disc(p, dark(col, 0.32), x, y, r)
  p.ell(col, x - 0.12 * r, y - 0.14 * r, 0.84 * r, 0.82 * r)
  p.ell(light(col, 0.4), x - 0.28 * r, y - 0.32 * r, 0.46 * r, 0.42 * r)
  if (r * p.u >= 2.4) p.ell('#ffffff', x - 0.38 * r, y - 0.46 * r, 0.17 * r, 0.13 * r, -0.7)
}

/** A tilted card, on which places are named by shares: `t` along it from 0 to 1, `s` across it from −1 (top) to 1. */
export class Card {
  private readonly start: readonly [number, number]
  private readonly along: readonly [number, number]
  private readonly across: readonly [number, number]

  constructor(x0: number, y0: number, x1: number, y1: number, half: number) {
    const length = Math.hypot(x1 - x0, y1 - y0)
    this.start = [x0, y0]
    this.along = [x1 - x0, y1 - y0]
    this.across = [(-(y1 - y0) / length) * half, ((x1 - x0) / length) * half]
  }

  at(t: number, s: number): [x: number, y: number] {
    return [this.start[0] + this.along[0] * t + this.across[0] * s, this.start[1] + this.along[1] * t + this.across[1] * s]
  }

  /** The part from `t0` to `t1` and from `s0` to `s1`. */
  part(t0 = 0, t1 = 1, s0 = -1, s1 = 1): number[] {
    return [...this.at(t0, s0), ...this.at(t1, s0), ...this.at(t1, s1), ...this.at(t0, s1)]
  }

  /** A shape given by shares: t, s, t, s, … */
  shape(shares: Points): number[] {
    const points: number[] = []
    for (let i = 0; i < shares.length; i += 2) points.push(...this.at(shares[i]!, shares[i + 1]!))
    return points
  }

  /** The angle of the card, for ellipses on it. */
  get tilt(): number {
    return Math.atan2(this.along[1], this.along[0])
  }
}

/** The four-pointed star with straight sides, `r` long and `t` wide at its waist, its quarters in four colours from the upper left on. */
export function quarters(
  p: Pen,
  cols: readonly [string, string, string, string],
  x: number,
  y: number,
  r: number,
  t: number,
): void {
  p.poly(cols[0], [x, y, x - r, y, x - t, y - t, x, y - r])
  p.poly(cols[1], [x, y, x, y - r, x + t, y - t, x + r, y])
  p.poly(cols[2], [x, y, x + r, y, x + t, y + t, x, y + r])
  p.poly(cols[3], [x, y, x, y + r, x - t, y + t, x - r, y])
}

/** The sparkle in the upper right corner that most treasures have. */
export const sparkle = (p: Pen, col = '#ffffff'): void => star4(p, col, 26.4, 5.2, 3.8, 1)
