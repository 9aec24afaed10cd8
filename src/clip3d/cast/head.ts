// The head: a sphere drawn in to a jaw and a chin. Its points are named by yaw (0 in front, toward the figure's own left)
// and pitch (0 at the middle, up to the crown).
import { clamp } from '../../core/math.ts'
import type { Builder } from '../p3d/builder.ts'
import { V3 } from '../p3d/math.ts'
import type { CastPalette, Colour, Vec3 } from '../types.ts'
import { type Corner, face } from './shapes.ts'

/** Yaw from and to, pitch from and to. */
export type HeadPatch = readonly [number, number, number, number]

/** What the painted eyes and the painted mouth cover. */
export const EYE_PATCH: HeadPatch = [-0.95, 0.95, -0.44, 0.26]
export const MOUTH_PATCH: HeadPatch = [-0.7, 0.7, -0.95, -0.4]

/** What is left open at the crown and under the chin. */
const POLE = 0.02

/** The paintings lie this much outside the head. */
const PATCH_SCALE = 1.004

function headPoint(R: number, yaw: number, pitch: number): Vec3 {
  const low = clamp((-pitch - 0.05) / 1.25, 0, 1)
  const front = clamp(Math.cos(yaw), 0, 1)
  const back = clamp(-Math.cos(yaw), 0, 1)
  const cheek = 0.05 * front * Math.exp(-((pitch + 0.25) ** 2) / 0.06)
  const chin = 0.16 * front ** 4 * low * (1 - low)
  return [
    Math.sin(yaw) * Math.cos(pitch) * 0.95 * R * (1 - 0.46 * low ** 1.4 + cheek),
    Math.sin(pitch) * 0.93 * R * (1 - 0.04 * low),
    Math.cos(yaw) * Math.cos(pitch) * 0.9 * R * (1 + chin - 0.12 * (1 - front) * low + 0.06 * back * (1 - low)),
  ]
}

/** A point of the head; `sc` above 1 lifts it off. */
export const hp = (R: number, yaw: number, pitch: number, sc = 1): Vec3 => V3.mul(headPoint(R, yaw, pitch), sc)

interface HeadGridOptions {
  /** White, with the picture's places on it, unless it names a colour. */
  colour?(yaw: number, pitch: number): Colour
  scale?: number
}

/** A piece of the head's surface as `nu` by `nv` quads. */
export function headGrid(b: Builder, R: number, patch: HeadPatch, nu: number, nv: number, options: HeadGridOptions = {}): void {
  const [yaw0, yaw1, pitch0, pitch1] = patch
  const { colour, scale = 1 } = options
  const yaw = (u: number): number => yaw0 + (yaw1 - yaw0) * u
  const pitch = (v: number): number => pitch0 + (pitch1 - pitch0) * v
  const point = (u: number, v: number): Vec3 => hp(R, yaw(u), pitch(v), scale)
  const corner = (i: number, j: number): Corner => {
    const [u, v] = [i / nu, j / nv]
    const across = V3.sub(point(u + 0.01, v), point(u - 0.01, v))
    const along = V3.sub(point(u, v + 0.01), point(u, v - 0.01))
    const normal = V3.cross(across, along)
    return {
      p: point(u, v),
      n: V3.norm(V3.len(normal) < 1e-9 ? point(u, v) : normal),
      uv: [u, v],
      colour: colour?.(yaw(u), pitch(v)) ?? 0xffffff,
    }
  }
  const grid = Array.from({ length: nu + 1 }, (_, i) => Array.from({ length: nv + 1 }, (_, j) => corner(i, j)))
  for (let i = 0; i < nu; i++) {
    for (let j = 0; j < nv; j++) face(b, grid[i][j], grid[i + 1][j], grid[i + 1][j + 1], grid[i][j + 1])
  }
}

/** Skin, and hair where the cap lies. It pauses between its quarters. */
export function* head(b: Builder, { dim, hair, skin }: CastPalette): Generator<void> {
  const colour = (yaw: number, pitch: number): Colour => (pitch > 0.4 || Math.abs(yaw) > 1.5 ? hair : skin)
  for (let quarter = -2; quarter < 2; quarter++) {
    const [from, to] = [quarter, quarter + 1].map((k) => (k * Math.PI) / 2)
    headGrid(b, dim.head, [from, to, POLE - Math.PI / 2, Math.PI / 2 - POLE], 6, 16, { colour })
    yield
  }
}

export const eyePatch = (b: Builder, R: number): void => headGrid(b, R, EYE_PATCH, 16, 8, { scale: PATCH_SCALE })
export const mouthPatch = (b: Builder, R: number): void => headGrid(b, R, MOUTH_PATCH, 12, 8, { scale: PATCH_SCALE })
