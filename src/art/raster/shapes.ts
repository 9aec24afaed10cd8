// The solids that 3-D scenes are built from. All of them face outward.
import { M } from './matrix.ts'
import { type FaceOptions, face, type Mesh, merge, mesh, type QuadOptions, quad, vert } from './mesh.ts'
import type { Colour, Texture } from './texture.ts'

export interface BoxOptions {
  /** Colours of the front, back, right, left, top and bottom side; the box's colour where one is missing. */
  readonly cols?: readonly (Colour | null | undefined)[]
  readonly emit?: number
  readonly two?: boolean
  /** More options for the front side alone, such as a picture. */
  readonly front?: QuadOptions
  readonly top?: QuadOptions
}

/** A box around its centre. */
export function box(
  m: Mesh,
  cx: number,
  cy: number,
  cz: number,
  w: number,
  h: number,
  d: number,
  col: Colour,
  o: BoxOptions = {},
): void {
  const x0 = cx - w / 2
  const x1 = cx + w / 2
  const y0 = cy - h / 2
  const y1 = cy + h / 2
  const z0 = cz - d / 2
  const z1 = cz + d / 2
  const all = { emit: o.emit, two: o.two }
  const side = (k: number, p: readonly number[], own?: QuadOptions): void =>
    quad(m, p, o.cols?.[k] || col, own ? { ...all, ...own } : all)
  side(0, [x0, y0, z1, x1, y0, z1, x1, y1, z1, x0, y1, z1], o.front)
  side(1, [x1, y0, z0, x0, y0, z0, x0, y1, z0, x1, y1, z0])
  side(2, [x1, y0, z1, x1, y0, z0, x1, y1, z0, x1, y1, z1])
  side(3, [x0, y0, z0, x0, y0, z1, x0, y1, z1, x0, y1, z0])
  side(4, [x0, y1, z1, x1, y1, z1, x1, y1, z0, x0, y1, z0], o.top)
  side(5, [x0, y0, z0, x1, y0, z0, x1, y0, z1, x0, y0, z1])
}

export interface CylinderOptions {
  /** Turns the first corner about the axis, in radians. */
  readonly rot?: number
  readonly sm?: boolean
  readonly emit?: number
  readonly two?: boolean
  /** False leaves both ends open. */
  readonly cap?: boolean
  /** False leaves the lower end open. */
  readonly bottom?: boolean
  readonly capCol?: Colour
  readonly capEmit?: number
}

/** A cylinder, frustum or cone that stands on its base centre. */
export function cyl(
  m: Mesh,
  cx: number,
  cy: number,
  cz: number,
  r0: number,
  r1: number,
  h: number,
  seg: number,
  col: Colour,
  o: CylinderOptions = {},
): void {
  const b: number[] = []
  const t: number[] = []
  for (let i = 0; i <= seg; i++) {
    const a = (i / seg) * Math.PI * 2 + (o.rot || 0)
    const x = Math.sin(a)
    const z = Math.cos(a)
    b.push(vert(m, cx + r0 * x, cy, cz + r0 * z, x, 0, z))
    t.push(vert(m, cx + r1 * x, cy + h, cz + r1 * z, x, 0, z))
  }
  const side: FaceOptions = { sm: o.sm !== false, emit: o.emit, two: o.two }
  for (let i = 0; i < seg; i++) {
    face(m, b[i], b[i + 1], t[i + 1], col, side)
    face(m, b[i], t[i + 1], t[i], col, side)
  }
  if (o.cap === false) return
  const top = vert(m, cx, cy + h, cz)
  const bottom = vert(m, cx, cy, cz)
  const capCol = o.capCol || col
  const cap: FaceOptions = { emit: o.capEmit ?? o.emit }
  for (let i = 0; i < seg; i++) {
    if (r1 > 0) face(m, top, t[i], t[i + 1], capCol, cap)
    if (r0 > 0 && o.bottom !== false) face(m, bottom, b[i + 1], b[i], capCol, cap)
  }
}

/** A flat cylinder whose axis points at the viewer, from z to z + h. */
export function disc(
  m: Mesh,
  x: number,
  y: number,
  z: number,
  r: number,
  h: number,
  seg: number,
  col: Colour,
  o: CylinderOptions = {},
): void {
  const own = mesh()
  cyl(own, 0, 0, 0, r, r, h, seg, col, { ...o, sm: o.sm ?? false })
  merge(m, own, M.of(M.t(x, y, z), M.rx(Math.PI / 2)))
}

export interface EllipsoidOptions {
  readonly sm?: boolean
  readonly emit?: number
  readonly two?: boolean
  /** A picture projected on the front, on the triangles beyond this share of the depth radius. */
  readonly face?: { readonly tex: Texture; readonly z: number }
}

/** An ellipsoid with `na` segments around and `nr` rings from pole to pole. */
export function ell(
  m: Mesh,
  cx: number,
  cy: number,
  cz: number,
  rx: number,
  ry: number,
  rz: number,
  na: number,
  nr: number,
  col: Colour,
  o: EllipsoidOptions = {},
): void {
  const first = m.v.length / 3
  for (let j = 0; j <= nr; j++) {
    const lat = -Math.PI / 2 + (j * Math.PI) / nr
    for (let i = 0; i <= na; i++) {
      const lon = (i * 2 * Math.PI) / na
      const x = rx * Math.cos(lat) * Math.sin(lon)
      const y = ry * Math.sin(lat)
      const z = rz * Math.cos(lat) * Math.cos(lon)
      const nx = x / (rx * rx)
      const ny = y / (ry * ry)
      const nz = z / (rz * rz)
      const length = Math.hypot(nx, ny, nz) || 1
      vert(m, cx + x, cy + y, cz + z, nx / length, ny / length, nz / length)
    }
  }
  const options: FaceOptions = { sm: o.sm !== false, emit: o.emit, two: o.two, tex: o.face?.tex }
  const picture = o.face
  const onFront = (k: number): boolean => picture !== undefined && m.v[3 * k + 2] - cz > picture.z * rz
  const triangle = (a: number, b: number, c: number): void => {
    const uv =
      picture && onFront(a) && onFront(b) && onFront(c)
        ? [a, b, c].flatMap((k) => [
            (((m.v[3 * k] - cx) / rx) * 0.5 + 0.5) * picture.tex.w,
            (0.5 - ((m.v[3 * k + 1] - cy) / ry) * 0.5) * picture.tex.h,
          ])
        : null
    face(m, a, b, c, col, options, uv)
  }
  for (let j = 0; j < nr; j++) {
    for (let i = 0; i < na; i++) {
      const a = first + j * (na + 1) + i
      const d = a + na + 1
      if (j > 0) triangle(a, a + 1, d + 1)
      if (j < nr - 1) triangle(a, d + 1, d)
    }
  }
}

export type Outline = readonly (readonly [number, number])[]

export interface LoftOptions extends QuadOptions {
  /** The colour of the side that starts at corner `i`; the solid's colour where it gives none. */
  readonly sideCol?: (i: number) => Colour | null | undefined
  /** False leaves both ends open. */
  readonly cap?: boolean
  readonly capCol?: Colour
  readonly backCol?: Colour
  readonly capEmit?: number
}

/** A prism or frustum between two convex outlines of equal length, counter-clockwise as seen from the front. */
export function loft(m: Mesh, pa: Outline, za: number, pb: Outline, zb: number, col: Colour, o: LoftOptions = {}): void {
  const n = pa.length
  for (let i = 0; i < n; i++) {
    const j = (i + 1) % n
    const p = [pa[i][0], pa[i][1], za, pa[j][0], pa[j][1], za, pb[j][0], pb[j][1], zb, pb[i][0], pb[i][1], zb]
    quad(m, p, o.sideCol?.(i) || col, o)
  }
  if (o.cap === false) return
  const cap: FaceOptions = { emit: o.capEmit ?? o.emit }
  const triangle = (p: Outline, z: number, i: number, j: number, colour: Colour): void => {
    const a = vert(m, p[0][0], p[0][1], z)
    const b = vert(m, p[i][0], p[i][1], z)
    const c = vert(m, p[j][0], p[j][1], z)
    face(m, a, b, c, colour, cap)
  }
  for (let i = 1; i < n - 1; i++) {
    triangle(pb, zb, i, i + 1, o.capCol || col)
    triangle(pa, za, i + 1, i, o.backCol || o.capCol || col)
  }
}

export interface GridOptions extends QuadOptions {
  /** The colour of every second cell. */
  readonly check?: Colour
  /** How often a texture repeats over the floor. */
  readonly rep?: number
}

/** A floor of nx × nz cells facing up; the first row is the one nearest the viewer. */
export function grid(
  m: Mesh,
  x0: number,
  z0: number,
  x1: number,
  z1: number,
  y: number,
  nx: number,
  nz: number,
  col: Colour,
  o: GridOptions = {},
): void {
  const rep = o.rep ?? 1
  const u = (o.tex?.w ?? 0) * rep
  const v = (o.tex?.h ?? 0) * rep
  for (let j = 0; j < nz; j++) {
    const near = z1 - ((z1 - z0) * j) / nz
    const far = z1 - ((z1 - z0) * (j + 1)) / nz
    for (let i = 0; i < nx; i++) {
      const left = x0 + ((x1 - x0) * i) / nx
      const right = x0 + ((x1 - x0) * (i + 1)) / nx
      const u0 = (i / nx) * u
      const u1 = ((i + 1) / nx) * u
      const v0 = (1 - j / nz) * v
      const v1 = (1 - (j + 1) / nz) * v
      const colour = (i + j) % 2 ? (o.check ?? col) : col
      quad(m, [left, y, near, right, y, near, right, y, far, left, y, far], colour, {
        ...o,
        uv: [u0, v0, u1, v0, u1, v1, u0, v1],
      })
    }
  }
}
