// The pen that bends what it paints with the limbs of a pose.
import { Pen, type Points, SS } from '../../pen.ts'
import { type Build, FOOT } from './bodies.ts'
import type { Skeleton } from './pose.ts'

/** Lines are bent every so many units. */
const STRIDE = 1.6

export class PosedPen extends Pen {
  /** Everything is painted in this colour: the back of a garment has none of its front's details. */
  flat: string | undefined
  /** Nothing lies on the ground. */
  aloft = false
  private readonly k: number
  private readonly bones: Skeleton
  private readonly b: Build
  /** The arm inside whose outline the pen paints. */
  private inside = 0

  constructor(g: CanvasRenderingContext2D, k: number, bones: Skeleton, b: Build, u = k, ox = 0, oy = 0) {
    super(g, u, ox, oy)
    this.k = k
    this.bones = bones
    this.b = b
  }

  override sub(u: number, ox: number, oy: number): Pen {
    return new PosedPen(this.g, this.k, this.bones, this.b, u, ox, oy)
  }

  override poly(colour: string, points: Points): void {
    super.poly(this.flat ?? colour, points)
  }

  override ell(colour: string, x: number, y: number, rx: number, ry: number, rot = 0): void {
    const [sin, cos] = [Math.sin(rot), Math.cos(rot)]
    const points = Array.from({ length: 20 }, (_, i) => {
      const [dx, dy] = [rx * Math.cos((i * Math.PI) / 10), ry * Math.sin((i * Math.PI) / 10)]
      return [x + dx * cos - dy * sin, y + dx * sin + dy * cos]
    })
    this.poly(colour, points.flat())
  }

  override rect(colour: string, x: number, y: number, w: number, h: number): void {
    this.poly(colour, [x, y, x + w, y, x + w, y + h, x, y + h])
  }

  /** At least a pixel wide and high. */
  override snap(colour: string, x: number, y: number, w: number, h: number): void {
    const least = 1.15 / this.u
    this.rect(colour, x + Math.min(0, w - least) / 2, y + Math.min(0, h - least) / 2, Math.max(w, least), Math.max(h, least))
  }

  override clipPoly(points: Points, paint: () => void): void {
    const before = this.inside
    this.inside = this.sideOf(points) || before
    super.clipPoly(points, paint)
    this.inside = before
  }

  override clip(from: number, paint: () => void): void {
    this.band(from, 200, paint)
  }

  override band(from: number, to: number, paint: () => void): void {
    if (this.part !== 'arms') return this.clipPoly([-60, from, 110, from, 110, to, -60, to], paint)
    // One strip across each arm.
    const { shW, armW } = this.b
    const { g } = this
    const [near, far] = [shW - armW - 3, shW + 5]
    g.save()
    g.beginPath()
    for (const side of [-1, 1])
      this.outline([24 + side * near, from, 24 + side * far, from, 24 + side * far, to, 24 + side * near, to])
    g.clip()
    paint()
    g.restore()
  }

  /** The side on which a shape lies wholly; 0 when it spans the middle. */
  private sideOf(points: Points): number {
    let [left, right] = [Infinity, -Infinity]
    for (let i = 0; i < points.length; i += 2) {
      const x = this.X(points[i]!) / this.k
      left = Math.min(left, x)
      right = Math.max(right, x)
    }
    return left > 22.6 ? 1 : right < 26 ? -1 : 0
  }

  protected override trace(points: Points): void {
    this.g.beginPath()
    this.outline(points)
  }

  private outline(points: Points): void {
    const { g, k, bones, part } = this
    const side = this.sideOf(points)
    const onArm = this.isArm(points, side)
    const arm = (side || this.inside) > 0 ? 1 : 0
    const free = this.aloft || (onArm && !points.some((value, i) => i % 2 && this.Y(value) / k > this.b.wrist + this.b.hand + 4))
    const bend = (x: number, y: number): readonly [number, number] => {
      if (part === 'hung') return bones.trunk(x, y)
      if (part === 'spear') return bones.spear(x, y)
      if (part === 'shaft') return bones.shaft(x, y)
      if (part === 'leftHand' || part === 'rightHand') return bones.held(part === 'leftHand' ? 0 : 1, x, y)
      if (onArm) return bones.arm(arm, x, y)
      if (side && part === 'slung') return bones.trunk(x, y)
      if (side) return y <= this.b.hip - 1 ? bones.trunk(x, y) : bones.leg(side > 0 ? 1 : 0, x, y)
      return bones.both(x, y, part !== 'legs')
    }
    for (let i = 0; i < points.length; i += 2) {
      const next = (i + 2) % points.length
      const [x0, y0] = [this.X(points[i]!) / k, this.Y(points[i + 1]!) / k]
      const [x1, y1] = [this.X(points[next]!) / k, this.Y(points[next + 1]!) / k]
      const bends = Math.min(60, Math.max(1, Math.ceil(Math.hypot(x1 - x0, y1 - y0) / STRIDE)))
      for (let n = 0; n < bends; n++) {
        const [x, y] = bend(x0 + ((x1 - x0) * n) / bends, y0 + ((y1 - y0) * n) / bends)
        // What is longer than the way to the ground lies on it, but for a hand that reaches over an edge.
        const place = [x * k * SS, (free ? y : Math.min(y, FOOT + 0.5)) * k * SS] as const
        if (i || n) g.lineTo(...place)
        else g.moveTo(...place)
      }
    }
    g.closePath()
  }

  /** What is worn belongs to an arm where it lies on one, or hangs from its hand. */
  private isArm(points: Points, side: number): boolean {
    if (this.part === 'arms') return true
    if (this.part !== 'worn' || !side) return false
    const { shW, armW, sh, waist, wrist, hand } = this.b
    let [sum, top, foot] = [0, Infinity, 0]
    for (let i = 0; i < points.length; i += 2) {
      const y = this.Y(points[i + 1]!) / this.k
      top = Math.min(top, y)
      foot = Math.max(foot, y)
      sum += this.X(points[i]!) / this.k
    }
    const aside = Math.abs((2 * sum) / points.length - 24)
    if (foot <= wrist + hand + 4) return top >= sh - 2 && aside > shW - armW
    return top > waist - 5 && top < wrist + hand + 4 && aside > shW - 0.4 * armW
  }
}
