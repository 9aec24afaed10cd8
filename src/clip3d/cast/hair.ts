// Hair: a cap over the upper head, and locks that run along curves over and around it.
import { lerp } from '../../core/math.ts'
import { type Builder, rgb, V3 } from '../p3d/index.ts'
import type { CastPalette, Colour, Vec3 } from '../types.ts'
import { hp } from './head.ts'
import { type Corner, face } from './shapes.ts'

/** A smooth curve through all points, `per` samples from each to the next. */
function spline(points: readonly Vec3[], per: number): Vec3[] {
  const last = points.length - 1
  const samples: Vec3[] = []
  for (let i = 0; i < last; i++) {
    const [p1, p2] = [points[i], points[i + 1]]
    const [p0, p3] = [points[i - 1] ?? p1, points[i + 2] ?? p2]
    const at = (t: number) => (a: number, axis: number) => {
      const [b, c, d] = [p1[axis], p2[axis], p3[axis]]
      return 0.5 * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t ** 2 + (3 * b - a - 3 * c + d) * t ** 3)
    }
    for (let k = 0; k < per; k++) {
      const t = k / per
      samples.push(last === 1 ? V3.lerp(p1, p2, t) : (p0.map(at(t)) as unknown as Vec3))
    }
  }
  return [...samples, points[last]]
}

interface LockOptions {
  /** Its flat side looks away from here; the middle of the head if left out. */
  center?: Vec3
  /** Where its flat side looks, in place of `center`. */
  out?(p: Vec3): Vec3
  /** Its colour at the end. */
  tip?: Colour
  /** Ends broad, not in a point. */
  blunt?: boolean
  /** How early it grows thin: below 1 late, above 1 early. */
  taper?: number
  swell?: number
  /** Its width at the root against that of the rest. */
  rootW?: number
}

const SIDES = 6
const SAMPLES = 4

/** A lock along a curve, `w` wide on the head and `t` thick. */
export function lock(b: Builder, path: readonly Vec3[], w: number, t: number, colour: Colour, options: LockOptions = {}): void {
  const {
    center = [0, 0, 0],
    out = (p: Vec3) => V3.sub(p, center),
    tip = colour,
    blunt,
    taper = 0.85,
    swell = 0,
    rootW = 1,
  } = options
  const curve = spline(path, SAMPLES)
  const end = curve.length - 1
  const rings = curve.map((p, i) => {
    const s = i / end
    const along = V3.norm(V3.sub(curve[Math.min(end, i + 1)], curve[Math.max(0, i - 1)]))
    const away = out(p)
    const rest = V3.sub(away, V3.mul(along, V3.dot(away, along)))
    const outward = V3.norm(V3.len(rest) < 1e-6 ? V3.cross(along, [1, 0, 0]) : rest)
    const side = V3.cross(along, outward)
    const shape = blunt ? 1 - 0.55 * s : (1 - s) ** taper
    const wide = Math.max(0.0008, w * shape * (1 + swell * Math.sin(Math.PI * s)) * lerp(rootW, 1, Math.min(1, 4 * s)))
    const thick = Math.max(0.0006, t * (1 - 0.6 * s))
    const shade = blend(colour, tip, s)
    return Array.from({ length: SIDES }, (_, k): Corner => {
      const [c, d] = [Math.cos((k / SIDES) * 2 * Math.PI), Math.sin((k / SIDES) * 2 * Math.PI)]
      return {
        p: V3.add(p, V3.add(V3.mul(side, c * wide), V3.mul(outward, d * thick))),
        n: V3.norm(V3.add(V3.mul(side, c * thick), V3.mul(outward, d * wide))),
        colour: shade,
      }
    })
  })
  for (let i = 0; i < end; i++) {
    for (let k = 0; k < SIDES; k++) {
      const next = (k + 1) % SIDES
      face(b, rings[i][k], rings[i][next], rings[i + 1][next], rings[i + 1][k])
    }
  }
}

function blend(from: Colour, to: Colour, k: number): Colour {
  const end = rgb(to)
  return rgb(from).map((part, i) => lerp(part, end[i], k))
}

interface Cap {
  scale: number
  /** Its lower edge in front and behind, as pitch. */
  edge: readonly [number, number]
  /** The part of its height that lies in the darker shade. */
  shaded: number
}

export function capGrid(b: Builder, { dim, hair, hairMid }: CastPalette, { scale, edge, shaded }: Cap): void {
  const [columns, rows] = [24, 9]
  const grid = Array.from({ length: columns + 1 }, (_, i) => {
    const yaw = (i / columns) * 2 * Math.PI - Math.PI
    const low = lerp(...edge, ((1 - Math.cos(yaw)) / 2) ** 0.8)
    return Array.from({ length: rows + 1 }, (_, j): Corner => {
      const p = hp(dim.head, yaw, lerp(low, Math.PI / 2 - 0.01, j / rows), scale)
      return { p, n: V3.norm(p), colour: j / rows < shaded ? hairMid : hair }
    })
  })
  for (let i = 0; i < columns; i++) {
    for (let j = 0; j < rows; j++) face(b, grid[i][j], grid[i + 1][j], grid[i + 1][j + 1], grid[i][j + 1])
  }
}

/** How far to the side it hangs, how far down (0..1), how wide, how much it sweeps aside. */
type Bang = readonly [yaw: number, len: number, w: number, curl: number]

export function* bangs(b: Builder, { dim: { head: R }, hair, hairMid }: CastPalette, list: readonly Bang[]): Generator<void> {
  for (const [yaw, len, w, curl] of list) {
    const path = [
      hp(R, 0.35 * yaw, 1.05),
      hp(R, 0.8 * yaw + 0.15 * curl, 0.6, 1.09),
      hp(R, yaw + 0.25 * curl, lerp(0.35, 0.05, len), 1.07),
      hp(R, yaw + 0.4 * curl, lerp(0.3, -0.05, len), 1.03),
    ]
    lock(b, path, w, 0.012, hair, { tip: hairMid, taper: 1.1, rootW: 1.4 })
    yield
  }
}
