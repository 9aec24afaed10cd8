// The track of the title scene: a rail that climbs past the viewer and bends away far behind the train.
import type { Vec3 } from '../../art/raster/matrix.ts'
import { clamp } from '../../core/math.ts'

const STEP = 0.5
const AHEAD = 8
const BEHIND = 360
const PITCH = 0.16
const COUNT = (AHEAD + BEHIND) / STEP
const GAUGE = 0.98

type Point = [number, number, number]

/** A place on the track: its position and the directions forward, right and up. */
export interface TrackFrame {
  readonly p: Point
  readonly f: Point
  readonly r: Point
  readonly u: Point
}

/** Where both rails and the middle between them run at a place of the track. */
export interface RailSample {
  readonly s: number
  readonly l: Vec3
  readonly c: Vec3
  readonly rr: Vec3
}

const points = new Float64Array((COUNT + 1) * 3)

function layTrack(): void {
  const heading = (s: number): number => (s > 0 ? 0.008 * s : -0.45 * (1 - Math.exp(s / 40)))
  const advance = (from: number, to: number, s: number, step: number): void => {
    const yaw = heading(s)
    points[to] = points[from] + step * Math.sin(yaw) * Math.cos(PITCH)
    points[to + 1] = points[from + 1] + step * Math.sin(PITCH)
    points[to + 2] = points[from + 2] + step * Math.cos(yaw) * Math.cos(PITCH)
  }
  const origin = BEHIND / STEP
  for (let i = origin + 1; i <= COUNT; i++) advance(3 * (i - 1), 3 * i, (i - origin) * STEP - STEP / 2, STEP)
  for (let i = origin - 1; i >= 0; i--) advance(3 * (i + 1), 3 * i, (i - origin) * STEP + STEP / 2, -STEP)
}
layTrack()

/** The point at the distance `s` along the track; 0 is the head of the train. */
export function at(s: number, out: Point = [0, 0, 0]): Point {
  const q = clamp((s + BEHIND) / (AHEAD + BEHIND), 0, 1) * COUNT
  const i = Math.min(COUNT - 1, Math.floor(q))
  for (let axis = 0; axis < 3; axis++) {
    const from = points[3 * i + axis]
    out[axis] = from + (points[3 * i + 3 + axis] - from) * (q - i)
  }
  return out
}

const ahead: Point = [0, 0, 0]
const behind: Point = [0, 0, 0]

export const newFrame = (): TrackFrame => ({ p: [0, 0, 0], f: [0, 0, 0], r: [0, 0, 0], u: [0, 0, 0] })

/** How something that touches the track at `s + half` and `s − half` stands on it. */
export function frame(s: number, half: number, out = newFrame()): TrackFrame {
  const { p, f, r, u } = out
  at(s + half, ahead)
  at(s - half, behind)
  const x = ahead[0] - behind[0]
  const y = ahead[1] - behind[1]
  const z = ahead[2] - behind[2]
  const length = Math.sqrt(x * x + y * y + z * z) || 1
  const level = Math.sqrt(x * x + z * z) || 1
  f[0] = x / length
  f[1] = y / length
  f[2] = z / length
  r[0] = z / level
  r[1] = 0
  r[2] = -x / level
  u[0] = f[1] * r[2] - f[2] * r[1]
  u[1] = f[2] * r[0] - f[0] * r[2]
  u[2] = f[0] * r[1] - f[1] * r[0]
  for (let axis = 0; axis < 3; axis++) p[axis] = (ahead[axis] + behind[axis]) / 2
  return out
}

/** The point `right` and `up` of a place on the track. */
export function beside({ p, r, u }: TrackFrame, right: number, up: number, out: Point = [0, 0, 0]): Point {
  for (let axis = 0; axis < 3; axis++) out[axis] = p[axis] + r[axis] * right + u[axis] * up
  return out
}

/** Both rails from in front of the train to the far end, closer together near the viewer. */
export function railSamples(): RailSample[] {
  const samples: RailSample[] = []
  for (let s = 6; s > -359; s -= s > -40 ? 1 : s > -140 ? 3 : 6) {
    const here = frame(s, 0.5)
    samples.push({ s, l: beside(here, -GAUGE, 0), c: here.p, rr: beside(here, GAUGE, 0) })
  }
  return samples
}
