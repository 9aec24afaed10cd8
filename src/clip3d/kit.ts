// What all parts of the closing clip share: curves over time, surfaces, texture painters, a shaking hand.
import { clamp, lerp } from '../core/math.ts'
import { type Builder, M4, type Renderer, rand, V3 } from './p3d/index.ts'
import type { PassRect } from './p3d/renderer.ts'
import type { Colour, DrawOptions, MeshHandle, RenderEnv, TexturePainter, Vec3 } from './types.ts'

export const PI = Math.PI
export const S = Math.sin
export const C = Math.cos
export const frac = (x: number): number => x - Math.floor(x)

export function ease(x: number): number {
  const k = clamp(x, 0, 1)
  return k * k * (3 - 2 * k)
}

export const DIGITS = '0123456789abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ'

/** A curve kept as one digit a sample, 0 to Z for 0 to 1. */
export function envelope(digits: string, rate: number): (t: number) => number {
  const sample = (i: number): number => Math.max(0, DIGITS.indexOf(digits[i])) / 61
  return (t) => {
    const x = t * rate
    const i = Math.floor(x)
    return i < 0 || i >= digits.length - 1 ? 0 : lerp(sample(i), sample(i + 1), x - i)
  }
}

type Key<T> = readonly [time: number, value: T]

/** Moves from key to key, at rest at each. */
export function keys(list: readonly Key<number>[]): (t: number) => number
export function keys(list: readonly Key<Vec3>[]): (t: number) => Vec3
export function keys(list: readonly Key<readonly number[]>[]): (t: number) => readonly number[]
export function keys(list: readonly Key<number | readonly number[]>[]): (t: number) => number | readonly number[] {
  return (t) => {
    const next = list.findIndex(([time]) => time > t)
    if (next === 0 || next < 0) return list.at(next)![1]
    const [[t0, a], [t1, b]] = [list[next - 1], list[next]]
    const k = ease((t - t0) / (t1 - t0))
    return typeof a === 'number' ? lerp(a, b as number, k) : a.map((from, i) => lerp(from, (b as readonly number[])[i], k))
  }
}

/** A patch of an ellipsoid; yaw 0 faces +z, pitch grows upward. */
export function spherePatch(
  b: Builder,
  rx: number,
  ry: number,
  rz: number,
  yaw0: number,
  yaw1: number,
  pitch0: number,
  pitch1: number,
  nu: number,
  nv: number,
  col: Colour,
  uvs?: readonly [number, number],
): Builder {
  const corner = (i: number, j: number): { p: Vec3; n: Vec3; uv: readonly [number, number] } => {
    const yaw = lerp(yaw0, yaw1, i / nu)
    const pitch = lerp(pitch0, pitch1, j / nv)
    const n = [S(yaw) * C(pitch), S(pitch), C(yaw) * C(pitch)]
    return {
      p: [n[0] * rx, n[1] * ry, n[2] * rz],
      n: V3.norm([n[0] / rx, n[1] / ry, n[2] / rz]),
      uv: uvs ? [(i / nu) * uvs[0], (j / nv) * uvs[1]] : [0, 0],
    }
  }
  for (let i = 0; i < nu; i++) {
    for (let j = 0; j < nv; j++) {
      const cell = [corner(i, j), corner(i + 1, j), corner(i + 1, j + 1), corner(i, j + 1)]
      const [p0, p1, p2, p3] = cell.map(({ p }) => p)
      b.quad(
        p0,
        p1,
        p2,
        p3,
        col,
        uvs && cell.map(({ uv }) => uv),
        cell.map(({ n }) => n),
      )
    }
  }
  return b
}

/** An upright disc that faces +z. @public */
export function discXY(b: Builder, x: number, y: number, z: number, radius: number, n: number, col: Colour): Builder {
  const front: Vec3 = [0, 0, 1]
  for (let i = 0; i < n; i++) {
    const [a0, a1] = [i, i + 1].map((k) => (k / n) * 2 * PI)
    b.tri(
      [x, y, z],
      [x + C(a0) * radius, y + S(a0) * radius, z],
      [x + C(a1) * radius, y + S(a1) * radius, z],
      col,
      [
        [0.5, 0.5],
        [0.5 + 0.5 * C(a0), 0.5 + 0.5 * S(a0)],
        [0.5 + 0.5 * C(a1), 0.5 + 0.5 * S(a1)],
      ],
      [front, front, front],
    )
  }
  return b
}

/** Straight pipes from point to point, open at both ends. */
export function tube(b: Builder, points: readonly Vec3[], radii: readonly number[], sides: number, col: Colour): Builder {
  for (let i = 0; i < points.length - 1; i++) {
    const dir = V3.norm(V3.sub(points[i + 1], points[i]))
    const across = V3.cross(dir, [0, 1, 0])
    const side = V3.len(across) < 1e-3 ? ([1, 0, 0] as const) : V3.norm(across)
    const up = V3.cross(side, dir)
    const normals = Array.from({ length: sides + 1 }, (_, k) => {
      const beta = (k / sides) * 2 * PI
      return V3.add(V3.mul(side, C(beta)), V3.mul(up, S(beta)))
    })
    const [start, end] = [i, i + 1].map((j) => normals.map((n) => V3.add(points[j], V3.mul(n, radii[j]))))
    for (let k = 0; k < sides; k++) {
      const around = [normals[k], normals[k + 1], normals[k + 1], normals[k]]
      b.quad(start[k], start[k + 1], end[k + 1], end[k], col, undefined, around)
    }
  }
  return b
}

/** A mesh that `fn` builds when it is first drawn, or before that when the clip warms up. */
export const mesh = (renderer: Renderer, fn: (builder: Builder) => void): MeshHandle => renderer.mesh(fn)

/** Paints `base` strewn with dark and light specks. @public */
export function noiseTex(base: string, seed: number, amount: number, specks = 0): TexturePainter {
  return (c, w, h) => {
    c.fillStyle = base
    c.fillRect(0, 0, w, h)
    const next = rand(seed)
    const count = Math.ceil(w * h * (specks || 0.35))
    for (let i = 0; i < count; i++) {
      const tone = next() < 0.5 ? '0,0,0' : '255,255,255'
      c.fillStyle = `rgba(${tone},${next() * amount})`
      const x = Math.floor(next() * w)
      const y = Math.floor(next() * h)
      c.fillRect(x, y, 1 + Math.floor(next() * 2), 1)
    }
  }
}

/** Paints in units of its own on a texture of any size. @public */
export function textCanvas(w: number, h: number, draw: TexturePainter): TexturePainter {
  return (c, width, height) => {
    c.clearRect(0, 0, width, height)
    c.save()
    c.scale(width / w, height / h)
    draw(c, w, h)
    c.restore()
  }
}

export interface OverlayPass {
  quad: MeshHandle
  begin(rect?: PassRect, colorM?: readonly number[], colorAdd?: Vec3): void
  rect(x: number, y: number, rw: number, rh: number, options?: DrawOptions): void
}

const OVERLAY_LIGHT: RenderEnv = {
  sunDir: [0, -1, 0],
  sunColor: [0, 0, 0],
  ambTop: [1, 1, 1],
  ambBottom: [1, 1, 1],
  fogColor: [0, 0, 0],
  fogNear: 1000,
  fogFar: 2000,
}

/** Flat rectangles over a finished frame, on a screen of `w` by `h` units from its top left corner. */
export function overlay(renderer: Renderer, w: number, h: number): OverlayPass {
  const front: Vec3 = [0, 0, 1]
  const quad = mesh(renderer, (b) =>
    b.quad([0, 0, 0], [1, 0, 0], [1, 1, 0], [0, 1, 0], [1, 1, 1, 1], undefined, [front, front, front, front]),
  )
  const proj = M4.mul(M4.translate(-1, 1, 0), M4.scale(2 / w, -2 / h, -1))
  const view = M4.ident()
  return {
    quad,
    begin: (rect, colorM, colorAdd) => renderer.begin(OVERLAY_LIGHT, { proj, view, colorM, colorAdd }, rect, true),
    rect: (x, y, rw, rh, options) =>
      renderer.draw(quad, M4.mul(M4.translate(x, y + rh, 0), M4.scale(rw, -rh, 1)), { noFog: true, ...options }),
  }
}

/** The sway of a camera held by hand, `amp` at most to each side. */
export function wobble(t: number, amp: number, seed = 0): Vec3 {
  const s = seed
  return [
    (S(1.31 * t + s) * 0.6 + S(2.7 * t + 2 * s) * 0.3 + S(5.3 * t + s) * 0.1) * amp,
    (S(1.07 * t + 3 * s) * 0.6 + S(3.1 * t + s) * 0.3 + S(6.1 * t + 5 * s) * 0.1) * amp,
    (S(0.83 * t + 7 * s) * 0.5 + S(2.3 * t + s) * 0.5) * amp,
  ]
}
