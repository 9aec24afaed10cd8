// Forms that the creatures share: a ball or a bar at its place, and skins over a rounded surface.
import { C, S } from '../kit.ts'
import { type Builder, M4, rgb, V3 } from '../p3d/index.ts'
import { basisM } from '../rig/index.ts'
import type { Colour, Matrix, Vec3 } from '../types.ts'

const SIDES = [1, -1] as const

/** Left, then right. */
export const bothSides = (build: (side: 1 | -1) => void): void => SIDES.forEach(build)

export function ball(b: Builder, at: Vec3, [rx, ry, rz]: Vec3, seg: number, rings: number, col: Colour, turn?: Matrix): void {
  b.push(M4.translate(...at), turn ?? M4.ident())
  b.ellipsoid(rx, ry, rz, seg, rings, col)
  b.pop()
}

export function bar(b: Builder, at: Vec3, [w, h, d]: Vec3, col: Colour, turn?: Matrix): void {
  b.push(M4.translate(...at), turn ?? M4.ident())
  b.box(w, h, d, col)
  b.pop()
}

/** The point of a body that lies toward azimuth `a` (0 ahead, growing to its left) and pitch `p` (up). */
export type Surface = (a: number, p: number) => Vec3

export const toward = (a: number, p: number): Vec3 => [S(a) * C(p), S(p), C(a) * C(p)]

const NEAR = 0.004

function tangents(surface: Surface, a: number, p: number): { up: Vec3; normal: Vec3 } {
  const along = V3.sub(surface(a + NEAR, p), surface(a - NEAR, p))
  const up = V3.sub(surface(a, p + NEAR), surface(a, p - NEAR))
  return { up, normal: V3.norm(V3.cross(along, up)) }
}

/** Where a mark sits on the surface: x to the side, y up along it, z out of it. */
export function spot(surface: Surface, a: number, p: number): Matrix {
  const { up, normal } = tangents(surface, a, p)
  const y = V3.norm(up)
  return basisM(surface(a, p), V3.cross(y, normal), y, normal)
}

type Span = readonly [from: number, to: number, steps: number]

export function skin(b: Builder, surface: Surface, [a0, a1, nu]: Span, [p0, p1, nv]: Span, colour: (n: Vec3) => Colour): void {
  const grid = Array.from({ length: nu + 1 }, (_, i) =>
    Array.from({ length: nv + 1 }, (_, j) => {
      const a = a0 + ((a1 - a0) * i) / nu
      const p = p0 + ((p1 - p0) * j) / nv
      return { point: surface(a, p), normal: tangents(surface, a, p).normal, col: rgb(colour(toward(a, p))) }
    }),
  )
  for (let i = 0; i < nu; i++) {
    for (let j = 0; j < nv; j++) {
      const cell = [grid[i][j], grid[i + 1][j], grid[i + 1][j + 1], grid[i][j + 1]]
      const [c0, c1, c2, c3] = cell.map(({ point }) => point)
      const colours = cell.map(({ col }) => col)
      const normals = cell.map(({ normal }) => normal)
      b.quad(c0, c1, c2, c3, colours, undefined, normals)
    }
  }
}
