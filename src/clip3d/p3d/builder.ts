// Collects the triangles of a mesh, placed by a stack of matrices.
import type { Colour, Matrix, Rgba, Vec3 } from '../types.ts'
import { M4, rgb, V3 } from './math.ts'

type Uv = readonly [number, number]
/** One for all corners, or one for each. */
type Colours = Colour | readonly Colour[]

/** Position, normal, colour with its own light, place in the texture. */
export const FLOATS_PER_VERTEX = 12

const QUAD_UVS: readonly Uv[] = [
  [0, 0],
  [1, 0],
  [1, 1],
  [0, 1],
]

/** The corners of a quad's two triangles. */
const HALVES = [
  [0, 1, 2],
  [0, 2, 3],
]

/**
 * Normal of the plane through three corners, pointing at whoever sees them run counter-clockwise:
 * (0,0,0), (1,0,0), (0,1,0) give (0,0,1). Corners on one line give a zero vector.
 */
const faceNormal = (a: Vec3, b: Vec3, c: Vec3): Vec3 => V3.norm(V3.cross(V3.sub(b, a), V3.sub(c, a)))

type Face = 'front' | 'back' | 'right' | 'left' | 'top' | 'bottom'

export interface BoxOptions {
  /** Stands on its origin, not around it. */
  base?: boolean
  /** Colours of single faces; a face without colour isn't built. */
  faces?: Partial<Record<Face, Colour | null | false>>
  /** Repeats of the texture for each unit of length. */
  uvScale?: number
}

export interface PrismOptions {
  phase?: number
  topColor?: Colour
  flat?: boolean
  /** Sides to leave out. */
  skip?: readonly number[]
  capTop?: boolean
  capBottom?: boolean
}

export interface EllipsoidOptions {
  colorAt?(position: Vec3): Colour
  flat?: boolean
}

/**
 * A single colour may be a list too, so the first entry decides: in [1, 0, 0] it is a number, and
 * the whole list goes to every corner. A list with one colour for each corner therefore can't
 * begin with a plain number.
 */
const colourOf = (colours: Colours, corner: number): Colour =>
  typeof colours !== 'number' && typeof colours[0] === 'object' ? (colours as readonly Colour[])[corner] : (colours as Colour)

export class Builder {
  /**
   * Corners are stored already placed, so later changes to `m` don't move them.
   */
  data: number[] = []
  m: Matrix = M4.ident()
  stack: Matrix[] = []

  get count(): number {
    return this.data.length / FLOATS_PER_VERTEX
  }

  /**
   * The new placements work inside the current one, and the last one given touches a point first:
   * `push(translate, rotY)` turns, then moves.
   */
  push(...placement: Matrix[]): this {
    this.stack.push(this.m)
    this.m = M4.chain(this.m, ...placement)
    return this
  }

  /**
   * With nothing left on the stack the current matrix stays.
   */
  pop(): this {
    this.m = this.stack.pop() ?? this.m
    return this
  }

  /**
   * `build` must pop whatever it pushes, since only one level is taken back here.
   */
  at(x: number, y: number, z: number, build: (builder: this) => void): this {
    this.push(M4.translate(x, y, z))
    build(this)
    return this.pop()
  }

  vert(p: Vec3, n: Vec3, col: Colour, uv?: Uv): void {
    this.put(p, n, rgb(col), uv?.[0] ?? 0, uv?.[1] ?? 0)
  }

  /** Meshes have tens of thousands of corners: this makes no lists for them. */
  private put([x, y, z]: Vec3, [nx, ny, nz]: Vec3, [r, g, b, e]: Rgba, u: number, v: number): void {
    const { m } = this
    const nX = m[0] * nx + m[4] * ny + m[8] * nz
    const nY = m[1] * nx + m[5] * ny + m[9] * nz
    const nZ = m[2] * nx + m[6] * ny + m[10] * nz
    // A scaling matrix changes the normal's length, and this sets it back to 1; a zero normal
    // stays zero instead of causing a division by zero.
    const k = 1 / (Math.sqrt(nX * nX + nY * nY + nZ * nZ) || 1)
    this.data.push(
      m[0] * x + m[4] * y + m[8] * z + m[12],
      m[1] * x + m[5] * y + m[9] * z + m[13],
      m[2] * x + m[6] * y + m[10] * z + m[14],
      nX * k,
      nY * k,
      nZ * k,
      r,
      g,
      b,
      e,
      u,
      v,
    )
  }

  /** Its corners run counter-clockwise as seen from outside. */
  tri(a: Vec3, b: Vec3, c: Vec3, col: Colours, uvs?: readonly Uv[], normals?: readonly Vec3[]): this {
    const face = normals ? undefined : faceNormal(a, b, c)
    this.vert(a, face ?? normals![0], colourOf(col, 0), uvs?.[0])
    this.vert(b, face ?? normals![1], colourOf(col, 1), uvs?.[1])
    this.vert(c, face ?? normals![2], colourOf(col, 2), uvs?.[2])
    return this
  }

  quad(a: Vec3, b: Vec3, c: Vec3, d: Vec3, col: Colours, uvs = QUAD_UVS, normals?: readonly Vec3[]): this {
    const corners = [a, b, c, d]
    // Converted once here, because corners 0 and 2 are used by both triangles.
    const colours = [0, 1, 2, 3].map((corner) => rgb(colourOf(col, corner)))
    for (const half of HALVES) {
      // Each half gets its own normal, so four corners that don't lie in one plane show a crease.
      const face = normals ? undefined : faceNormal(corners[half[0]], corners[half[1]], corners[half[2]])
      for (const i of half) this.put(corners[i], face ?? normals![i], colours[i], uvs[i][0], uvs[i][1])
    }
    return this
  }

  box(sx: number, sy: number, sz: number, col: Colour, { base, faces, uvScale }: BoxOptions = {}): this {
    const x = sx / 2
    const z = sz / 2
    const y0 = base ? 0 : -sy / 2
    const y1 = y0 + sy
    const face = (name: Face, w: number, h: number, a: Vec3, b: Vec3, c: Vec3, d: Vec3): void => {
      // `in` tells a face listed as null, which is left out, from one that isn't listed, which
      // takes `col`. The number 0 is left out too; black has to be given as [0, 0, 0].
      const colour = faces && name in faces ? faces[name] : col
      if (!colour) return
      const u = w * (uvScale ?? 0)
      const v = h * (uvScale ?? 0)
      // A face 3 wide with `uvScale` 2 repeats the texture 6 times across; without a scale,
      // `undefined` makes `quad` stretch it once over the face.
      this.quad(a, b, c, d, colour, uvScale ? [[0, 0], [u, 0], [u, v], [0, v]] : undefined) // biome-ignore format: four corners
    }
    face('front', sx, sy, [-x, y0, z], [x, y0, z], [x, y1, z], [-x, y1, z])
    face('back', sx, sy, [x, y0, -z], [-x, y0, -z], [-x, y1, -z], [x, y1, -z])
    face('right', sz, sy, [x, y0, z], [x, y0, -z], [x, y1, -z], [x, y1, z])
    face('left', sz, sy, [-x, y0, -z], [-x, y0, z], [-x, y1, z], [-x, y1, -z])
    face('top', sx, sz, [-x, y1, z], [x, y1, z], [x, y1, -z], [-x, y1, -z])
    face('bottom', sx, sz, [-x, y0, -z], [x, y0, -z], [x, y0, z], [-x, y0, z])
    return this
  }

  /** An elliptic frustum between two heights; angle 0 looks to +z. */
  prism(
    sides: number,
    r0x: number,
    r0z: number,
    y0: number,
    r1x: number,
    r1z: number,
    y1: number,
    color: Colour,
    { phase = 0, topColor = color, flat, skip, capTop = true, capBottom }: PrismOptions = {},
  ): this {
    const corner = (i: number, rx: number, rz: number, y: number): Vec3 => {
      const a = (i / sides) * 2 * Math.PI + phase
      return [Math.sin(a) * rx, y, Math.cos(a) * rz]
    }
    // The loss of radius per unit of height tilts the normals: from 2 to 1 over a height of 3
    // gives 1/3, so they lean upward. Equal heights give 0, because the sign is 0.
    const slope = ((r0x - r1x) / Math.max(1e-4, Math.abs(y1 - y0))) * Math.sign(y1 - y0)
    const normal = (p: Vec3): Vec3 => V3.norm([p[0] / Math.max(r0x, 1e-4), slope, p[2] / Math.max(r0z, 1e-4)])
    // In the order in which `quad` gets the corners below: two of the lower ring, then two of the
    // upper.
    const colours = [color, color, topColor, topColor].map((one) => rgb(one))
    for (let i = 0; i < sides; i++) {
      const ring0 = [corner(i, r0x, r0z, y0), corner(i + 1, r0x, r0z, y0)]
      const ring1 = [corner(i, r1x, r1z, y1), corner(i + 1, r1x, r1z, y1)]
      // `skip` drops only the wall; the caps keep their slice.
      if (!skip?.includes(i)) {
        const [a, b, c, d] = [ring0[0], ring0[1], ring1[1], ring1[0]]
        this.quad(a, b, c, d, colours, undefined, flat ? undefined : [a, b, c, d].map(normal))
      }
      if (capTop) this.tri([0, y1, 0], ring1[0], ring1[1], topColor)
      // The ring runs the other way here, so that the lower cap faces down.
      if (capBottom) this.tri([0, y0, 0], ring0[1], ring0[0], color)
    }
    return this
  }

  ellipsoid(rx: number, ry: number, rz: number, seg: number, rings: number, col: Colour, options: EllipsoidOptions = {}): this {
    // The last column repeats the place of the first, so `i + 1` needs no wrapping below.
    const grid = Array.from({ length: seg + 1 }, (_, i) =>
      Array.from({ length: rings + 1 }, (_, j) => {
        const theta = (j / rings) * Math.PI
        const phi = (i / seg) * 2 * Math.PI
        const n: Vec3 = [Math.sin(theta) * Math.sin(phi), Math.cos(theta), Math.sin(theta) * Math.cos(phi)]
        const p: Vec3 = [n[0] * rx, n[1] * ry, n[2] * rz]
        // Dividing the unit direction by the radii keeps the normal at right angles to the
        // stretched surface. `colorAt` sees the position before the matrix is applied.
        return { p, n: V3.norm([n[0] / rx, n[1] / ry, n[2] / rz]), colour: rgb(options.colorAt?.(p) ?? col) }
      }),
    )
    for (let i = 0; i < seg; i++) {
      for (let j = 0; j < rings; j++) {
        const [a, b, c, d] = [grid[i][j], grid[i][j + 1], grid[i + 1][j + 1], grid[i + 1][j]]
        // At the poles one of the two triangles has no area, yet it is stored: 8 segments and 6
        // rings always make 96.
        for (const corners of [
          [a, b, c],
          [a, c, d],
        ]) {
          this.tri(
            corners[0].p,
            corners[1].p,
            corners[2].p,
            corners.map(({ colour }) => colour),
            undefined,
            options.flat ? undefined : corners.map(({ n }) => n),
          )
        }
      }
    }
    return this
  }

  /** Lies flat and faces up. */
  disc(r: number, sides: number, color: Colour, y = 0): this {
    const rim = (i: number): Vec3 => {
      const a = (i / sides) * 2 * Math.PI
      return [Math.sin(a) * r, y, Math.cos(a) * r]
    }
    // A fan around the middle; going from +z toward +x makes it counter-clockwise from above.
    for (let i = 0; i < sides; i++) this.tri([0, y, 0], rim(i), rim(i + 1), color)
    return this
  }
}
