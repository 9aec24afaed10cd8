// Meshes of the 3-D scenes: lists of vertices and triangles that builders append to.
// A triangle shows the side from which its corners run counter-clockwise.
import type { Matrix } from './matrix.ts'
import { type Colour, type Rgb, rgb, type Texture } from './texture.ts'

export interface Face {
  readonly a: number
  readonly b: number
  readonly c: number
  readonly col: Rgb
  /** Texel coordinates of the three corners: u, v, u, v, u, v. */
  readonly uv: readonly number[] | null
  readonly tex: Texture | null
  /** Light of its own: 0 none, 1 shown at its plain colour. */
  readonly emit: number
  /** Shown from both sides. */
  readonly two: boolean
  /** Lit at each corner from the vertex normals; otherwise once for the whole face. */
  readonly sm: boolean
}

export interface Mesh {
  /** Positions, three numbers a vertex. */
  readonly v: number[]
  /** Normals, three numbers a vertex; a zero normal is allowed. */
  readonly n: number[]
  /** Drawn in this order. */
  readonly f: Face[]
}

export interface FaceOptions {
  readonly tex?: Texture | null
  readonly emit?: number
  readonly two?: boolean
  readonly sm?: boolean
}

export interface QuadOptions extends FaceOptions {
  /** Texel coordinates of the four corners; by default the whole picture, upright from the lower left corner. */
  readonly uv?: readonly number[]
}

export const mesh = (): Mesh => ({ v: [], n: [], f: [] })

/** A new mesh with what `build` appends to it. */
export function built(build: (m: Mesh) => void): Mesh {
  const m = mesh()
  build(m)
  return m
}

/** Appends a vertex and returns its index. */
export function vert(m: Mesh, x: number, y: number, z: number, nx = 0, ny = 0, nz = 0): number {
  m.v.push(x, y, z)
  m.n.push(nx, ny, nz)
  return m.v.length / 3 - 1
}

export function face(
  m: Mesh,
  a: number,
  b: number,
  c: number,
  col: Colour,
  o: FaceOptions = {},
  uv: readonly number[] | null = null,
): void {
  m.f.push({ a, b, c, col: rgb(col), uv, tex: (uv && o.tex) || null, emit: o.emit || 0, two: !!o.two, sm: !!o.sm })
}

/** Two triangles over four corners (twelve numbers), counter-clockwise as seen from the front. */
export function quad(m: Mesh, p: readonly number[], col: Colour, o: QuadOptions = {}): void {
  const a = vert(m, p[0], p[1], p[2])
  const b = vert(m, p[3], p[4], p[5])
  const c = vert(m, p[6], p[7], p[8])
  const d = vert(m, p[9], p[10], p[11])
  if (!o.tex) {
    face(m, a, b, c, col, o)
    face(m, a, c, d, col, o)
    return
  }
  const { w, h } = o.tex
  const uv = o.uv ?? [0, h, w, h, w, 0, 0, 0]
  face(m, a, b, c, col, o, [uv[0], uv[1], uv[2], uv[3], uv[4], uv[5]])
  face(m, a, c, d, col, o, [uv[0], uv[1], uv[4], uv[5], uv[6], uv[7]])
}

/** Appends a transformed copy of another mesh. */
export function merge(dst: Mesh, src: Mesh, mat: Matrix): Mesh {
  const first = dst.v.length / 3
  for (let i = 0; i < src.v.length; i += 3) {
    const x = src.v[i]
    const y = src.v[i + 1]
    const z = src.v[i + 2]
    dst.v.push(
      mat[0] * x + mat[1] * y + mat[2] * z + mat[3],
      mat[4] * x + mat[5] * y + mat[6] * z + mat[7],
      mat[8] * x + mat[9] * y + mat[10] * z + mat[11],
    )
    const nx = mat[0] * src.n[i] + mat[1] * src.n[i + 1] + mat[2] * src.n[i + 2]
    const ny = mat[4] * src.n[i] + mat[5] * src.n[i + 1] + mat[6] * src.n[i + 2]
    const nz = mat[8] * src.n[i] + mat[9] * src.n[i + 1] + mat[10] * src.n[i + 2]
    const length = Math.hypot(nx, ny, nz) || 1
    dst.n.push(nx / length, ny / length, nz / length)
  }
  for (const f of src.f) dst.f.push({ ...f, a: f.a + first, b: f.b + first, c: f.c + first })
  return dst
}
