// The software 3-D renderer: a small picture with a depth buffer, drawn on the processor, then dithered and enlarged.
// Vertices snap to whole pixels and textures are neither filtered nor corrected for perspective: that is its look.
import { clamp } from '../../core/math.ts'
import { context2d, crisp, memoryCanvas } from '../canvas.ts'
import { ADD, BLEND, CORNER, fillTriangle, type Mode, OPAQUE, type Target, wordOf } from './fill.ts'
import { ditherPixels, ditherTable, haze, type SpotShape, shaft, spot, stars } from './lights.ts'
import type { Matrix, Vec3 } from './matrix.ts'
import type { Face, Mesh } from './mesh.ts'
import { type Colour, type Rgb, rgb, type Texture } from './texture.ts'

/** The nearest depth that is drawn. */
export const NEAR = 0.05

export interface PointLight {
  readonly p: Vec3
  /** Factors of light, 1 for full. */
  readonly c: Rgb
  /** Its reach. */
  readonly r: number
}

export interface Fog {
  readonly near: number
  readonly far: number
  readonly col: Rgb
  /** Its strength at `far` and beyond; 1 when absent. */
  readonly max?: number
}

export interface LightOptions {
  readonly amb?: Rgb
  /** Toward the sun; need not have unit length. */
  readonly dir?: Vec3
  /** The sun's light; null for no sun. */
  readonly sun?: Rgb | null
  readonly pts?: readonly PointLight[]
  readonly fog?: Fog | null
  /** Steps of light as [threshold, level], the highest first. */
  readonly toon?: readonly (readonly [number, number])[] | null
}

export interface DrawOptions {
  /** False shows the plain colours. */
  readonly lit?: boolean
  readonly mode?: 'add' | 'alpha'
  /** The strength of the modes "add" and "alpha". */
  readonly alpha?: number
  /** Multiplies every colour. */
  readonly tint?: Colour
  /** Light of its own, added to that of the faces. */
  readonly emit?: number
  /** False shows back faces too. */
  readonly cull?: boolean
  /** False leaves the depth buffer as it is. */
  readonly zw?: boolean
}

export interface SpotOptions {
  readonly shape?: SpotShape
  readonly a?: number
  readonly mode?: 'add' | 'alpha'
}

export interface GlowOptions extends SpotOptions {
  /** False shows it through everything. */
  readonly depth?: boolean
  /** Its smallest radius in pixels. */
  readonly min?: number
}

export interface StreakOptions {
  /** The width is in world units instead of pixels. */
  readonly world?: boolean
  readonly depth?: boolean
  readonly a?: number
}

export type Snapshot = Pick<Target, 'words' | 'zb'>

const unit = (x: number, y: number, z: number): [number, number, number] => {
  const length = Math.hypot(x, y, z) || 1
  return [x / length, y / length, z / length]
}

const dot = (a: Vec3, b: Vec3): number => a[0] * b[0] + a[1] * b[1] + a[2] * b[2]

const WHITE: Rgb = [255, 255, 255]
const DITHER = ditherTable(255)

// Corners of the triangle at hand: before the near plane, after it, and projected.
const corners = new Float64Array(3 * CORNER)
const clipped = new Float64Array(4 * CORNER)
const projected = new Float64Array(4 * CORNER)
// The point to be lit: its unit normal, its place and its own light. As arguments, these numbers would be allocated.
const surface = new Float64Array(7)
const EMIT = 6

export class Raster implements Target {
  readonly w: number
  readonly h: number
  readonly px: Uint8ClampedArray<ArrayBuffer>
  readonly words: Uint32Array
  readonly zb: Float32Array
  /** Projected vertices are rounded to whole pixels. */
  snap = true

  eye: Vec3 = [0, 0, 5]
  fw: Vec3 = [0, 0, -1]
  rt: Vec3 = [1, 0, 0]
  up: Vec3 = [0, 1, 0]
  /** The focal length in pixels. */
  fl = 1
  readonly cx: number
  readonly cy: number
  fog: Fog | null = null

  /** Pixels a unit without perspective; 0 with it. */
  private flatScale = 0
  private amb: Rgb = [0.4, 0.4, 0.45]
  private sunDir: Vec3 = [0, 1, 0]
  private sun: Rgb | null = null
  private pts: readonly PointLight[] = []
  private toon: LightOptions['toon'] = null

  // World position, view position and world normal of the mesh at hand, three numbers a vertex.
  private world = new Float32Array(3 * 64)
  private seen = new Float32Array(3 * 64)
  private normals = new Float32Array(3 * 64)
  /** For each vertex, a bit for every bound of the view that it lies beyond. */
  private outside = new Uint8Array(64)

  private canvas?: HTMLCanvasElement
  private context?: CanvasRenderingContext2D
  private image?: ImageData

  constructor(w: number, h: number) {
    this.w = w
    this.h = h
    this.px = new Uint8ClampedArray(w * h * 4)
    this.words = new Uint32Array(this.px.buffer)
    this.zb = new Float32Array(w * h)
    this.cx = w / 2
    this.cy = h / 2
    this.look([0, 0, 5], [0, 0, 0])
    this.light()
  }

  /** Its own canvas, for `bake` and for painting on top of it. */
  get cv(): HTMLCanvasElement {
    this.canvas ??= memoryCanvas(this.w, this.h)
    return this.canvas
  }

  get g(): CanvasRenderingContext2D {
    this.context ??= context2d(this.cv)
    return this.context
  }

  /** Sets all lights; whatever is left out returns to its default. */
  light({ amb = [0.4, 0.4, 0.45], dir = [0.3, 0.8, 0.5], sun, pts = [], fog = null, toon = null }: LightOptions = {}): void {
    this.amb = amb
    this.sunDir = unit(...dir)
    this.sun = sun === null ? null : (sun ?? [0.8, 0.78, 0.7])
    this.pts = pts
    this.fog = fog
    this.toon = toon
  }

  /** Sets the camera: a vertical field of view in degrees, a roll in radians, pixels a unit for a view without perspective. */
  look(eye: Vec3, at: Vec3, fov = 50, roll = 0, flat = 0): void {
    this.eye = [eye[0], eye[1], eye[2]]
    const f = unit(at[0] - eye[0], at[1] - eye[1], at[2] - eye[2])
    const r: Vec3 = Math.hypot(f[0], f[2]) < 1e-5 ? [1, 0, 0] : unit(-f[2], 0, f[0])
    const u: Vec3 = [r[1] * f[2] - r[2] * f[1], r[2] * f[0] - r[0] * f[2], r[0] * f[1] - r[1] * f[0]]
    const c = Math.cos(roll)
    const s = Math.sin(roll)
    this.fw = f
    this.rt = [r[0] * c + u[0] * s, r[1] * c + u[1] * s, r[2] * c + u[2] * s]
    this.up = [u[0] * c - r[0] * s, u[1] * c - r[1] * s, u[2] * c - r[2] * s]
    this.fl = this.cy / Math.tan(((fov || 50) * Math.PI) / 360)
    this.flatScale = flat
  }

  /** The point as the camera has it: to the right, up, and its depth. */
  view([x, y, z]: Vec3): [number, number, number] {
    const d: Vec3 = [x - this.eye[0], y - this.eye[1], z - this.eye[2]]
    return [dot(d, this.rt), dot(d, this.up), dot(d, this.fw)]
  }

  /** Where a point shows, with its depth; null when it lies behind the near plane. */
  project(p: Vec3): [number, number, number] | null {
    const [x, y, depth] = this.view(p)
    if (depth < NEAR) return null
    const k = this.flatScale || this.fl / depth
    return [this.cx + k * x, this.cy - k * y, depth]
  }

  /** Empties the picture: a vertical gradient, or transparent black for null. */
  clear(top: Colour | null, bottom: Colour | null = top, middle?: Colour | null): void {
    this.zb.fill(0)
    if (top === null) {
      this.px.fill(0)
      return
    }
    const { w, h, words } = this
    const a = rgb(top)
    const b = rgb(bottom ?? top)
    const m = middle ? rgb(middle) : null
    for (let y = 0; y < h; y++) {
      const t = h > 1 ? y / (h - 1) : 0
      const upper = t < 0.5
      const from = m && !upper ? m : a
      const to = m && upper ? m : b
      const k = m ? (upper ? t * 2 : t * 2 - 1) : t
      const colour = wordOf(from[0] + (to[0] - from[0]) * k, from[1] + (to[1] - from[1]) * k, from[2] + (to[2] - from[2]) * k)
      words.fill(colour, y * w, (y + 1) * w)
    }
  }

  /** What is drawn so far, with its depths. */
  snapshot(): Snapshot {
    return { words: this.words.slice(), zb: this.zb.slice() }
  }

  /** Goes on from a snapshot of a raster of the same size. */
  restore({ words, zb }: Snapshot): void {
    this.words.set(words)
    this.zb.set(zb)
  }

  stars(n: number, seed: number, a: number, drift = 0): void {
    stars(this, n, seed, a, drift)
  }

  /** Draws a mesh, face by face in its order. */
  draw(m: Mesh, mat: Matrix, o: DrawOptions = {}): void {
    const mode: Mode = o.mode === 'add' ? ADD : o.mode === 'alpha' ? BLEND : OPAQUE
    const alpha = o.alpha ?? 1
    const tint = o.tint ? rgb(o.tint) : WHITE
    const writesDepth = mode === OPAQUE && o.zw !== false
    const lit = o.lit !== false && mode !== ADD
    const shown = o.cull === false
    this.transform(m, mat)
    const { eye, world, outside } = this
    for (const face of m.f) {
      const a = face.a * 3
      const b = face.b * 3
      const c = face.c * 3
      if (outside[face.a] & outside[face.b] & outside[face.c]) continue
      const ux = world[b] - world[a]
      const uy = world[b + 1] - world[a + 1]
      const uz = world[b + 2] - world[a + 2]
      const vx = world[c] - world[a]
      const vy = world[c + 1] - world[a + 1]
      const vz = world[c + 2] - world[a + 2]
      const nx = uy * vz - uz * vy
      const ny = uz * vx - ux * vz
      const nz = ux * vy - uy * vx
      const front = nx * (eye[0] - world[a]) + ny * (eye[1] - world[a + 1]) + nz * (eye[2] - world[a + 2]) > 0
      if (!front && !face.two && !shown) continue
      const side = front ? 1 : -1
      const emit = Math.min(1, face.emit + (o.emit ?? 0))
      const cr = (face.col[0] * tint[0]) / 255
      const cg = (face.col[1] * tint[1]) / 255
      const cb = (face.col[2] * tint[2]) / 255
      for (let k = 0; k < 3 * CORNER; k += CORNER) {
        corners[k + 3] = cr
        corners[k + 4] = cg
        corners[k + 5] = cb
      }
      surface[EMIT] = emit
      const shaded = lit && emit !== 1
      if (shaded && face.sm) {
        this.shadeVertex(a, side, 0)
        this.shadeVertex(b, side, CORNER)
        this.shadeVertex(c, side, 2 * CORNER)
      } else if (shaded) {
        const length = side / (Math.sqrt(nx * nx + ny * ny + nz * nz) || 1)
        surface[0] = nx * length
        surface[1] = ny * length
        surface[2] = nz * length
        for (let k = 0; k < 3; k++) surface[3 + k] = (world[a + k] + world[b + k] + world[c + k]) / 3
        this.shade(0)
        for (let k = 3; k < 6; k++) corners[CORNER + k] = corners[2 * CORNER + k] = corners[k]
      }
      this.place(face, 0, a, mode)
      this.place(face, 1, b, mode)
      this.place(face, 2, c, mode)
      this.triangle(face.tex, mode, alpha, writesDepth)
    }
  }

  private transform(m: Mesh, mat: Matrix): void {
    const count = m.v.length
    if (this.world.length < count) {
      this.world = new Float32Array(count * 2)
      this.seen = new Float32Array(count * 2)
      this.normals = new Float32Array(count * 2)
      this.outside = new Uint8Array((count * 2) / 3)
    }
    const { eye, rt, up, fw, world, seen, normals, outside, cx, cy, fl, flatScale } = this
    const [m0, m1, m2, m3, m4, m5, m6, m7, m8, m9, m10, m11] = mat
    for (let i = 0; i < count; i += 3) {
      const x = m.v[i]
      const y = m.v[i + 1]
      const z = m.v[i + 2]
      const wx = m0 * x + m1 * y + m2 * z + m3
      const wy = m4 * x + m5 * y + m6 * z + m7
      const wz = m8 * x + m9 * y + m10 * z + m11
      world[i] = wx
      world[i + 1] = wy
      world[i + 2] = wz
      const dx = wx - eye[0]
      const dy = wy - eye[1]
      const dz = wz - eye[2]
      seen[i] = dx * rt[0] + dy * rt[1] + dz * rt[2]
      seen[i + 1] = dx * up[0] + dy * up[1] + dz * up[2]
      seen[i + 2] = dx * fw[0] + dy * fw[1] + dz * fw[2]
      const depth = seen[i + 2]
      // What a pixel measures at this depth; the bounds lie a pixel outside, as vertices snap.
      const pixel = flatScale ? 1 / flatScale : depth / fl
      const side = (cx + 1) * pixel
      const top = (cy + 1) * pixel
      outside[i / 3] =
        (depth < NEAR ? 1 : 0) |
        (seen[i] < -side ? 2 : 0) |
        (seen[i] > side ? 4 : 0) |
        (seen[i + 1] < -top ? 8 : 0) |
        (seen[i + 1] > top ? 16 : 0)
      const nx = m.n[i]
      const ny = m.n[i + 1]
      const nz = m.n[i + 2]
      const px = m0 * nx + m1 * ny + m2 * nz
      const py = m4 * nx + m5 * ny + m6 * nz
      const pz = m8 * nx + m9 * ny + m10 * nz
      const length = Math.sqrt(px * px + py * py + pz * pz) || 1
      normals[i] = px / length
      normals[i + 1] = py / length
      normals[i + 2] = pz / length
    }
  }

  private shadeVertex(v: number, side: number, to: number): void {
    for (let k = 0; k < 3; k++) {
      surface[k] = this.normals[v + k] * side
      surface[3 + k] = this.world[v + k]
    }
    this.shade(to)
  }

  /** Multiplies the colour of the corner that begins at `to` by the light on `surface`. */
  private shade(to: number): void {
    const nx = surface[0]
    const ny = surface[1]
    const nz = surface[2]
    const emit = surface[EMIT]
    let lr = this.amb[0]
    let lg = this.amb[1]
    let lb = this.amb[2]
    const { sun, sunDir, toon, pts } = this
    if (sun) {
      const d = nx * sunDir[0] + ny * sunDir[1] + nz * sunDir[2]
      if (d > 0) {
        lr += sun[0] * d
        lg += sun[1] * d
        lb += sun[2] * d
      }
    }
    for (let i = 0; i < pts.length; i++) {
      const light = pts[i]
      const dx = light.p[0] - surface[3]
      const dy = light.p[1] - surface[4]
      const dz = light.p[2] - surface[5]
      const distance = Math.sqrt(dx * dx + dy * dy + dz * dz) || 1
      const reach = 1 - distance / light.r
      if (reach <= 0) continue
      const d = (nx * dx + ny * dy + nz * dz) / distance
      const k = ((d > 0 ? d : 0) * 0.75 + 0.25) * reach * reach
      lr += light.c[0] * k
      lg += light.c[1] * k
      lb += light.c[2] * k
    }
    if (toon) {
      const grey = (lr + lg + lb) / 3
      const step = toon.find((pair) => grey >= pair[0])
      lr = lg = lb = step ? step[1] : grey
    }
    corners[to + 3] *= lr + (1 - lr) * emit
    corners[to + 4] *= lg + (1 - lg) * emit
    corners[to + 5] *= lb + (1 - lb) * emit
  }

  private place(face: Face, corner: number, v: number, mode: Mode): void {
    const to = corner * CORNER
    const { seen, fog } = this
    const depth = seen[v + 2]
    corners[to] = seen[v]
    corners[to + 1] = seen[v + 1]
    corners[to + 2] = depth
    corners[to + 6] = face.uv ? face.uv[corner * 2] : 0
    corners[to + 7] = face.uv ? face.uv[corner * 2 + 1] : 0
    if (!fog || mode === ADD) return
    const k = clamp((depth - fog.near) / (fog.far - fog.near), 0, 1) * (fog.max ?? 1)
    for (let channel = 0; channel < 3; channel++) {
      corners[to + 3 + channel] += (fog.col[channel] - corners[to + 3 + channel]) * k
    }
  }

  /** Cuts the triangle at hand at the near plane and fills what is left. */
  private triangle(tex: Texture | null, mode: Mode, alpha: number, writesDepth: boolean): void {
    let from = corners
    let count = 3
    if (corners[2] < NEAR || corners[CORNER + 2] < NEAR || corners[2 * CORNER + 2] < NEAR) {
      from = clipped
      count = 0
      for (let p = 0; p < 3 * CORNER; p += CORNER) {
        const q = (p + CORNER) % (3 * CORNER)
        const inFront = corners[p + 2] >= NEAR
        if (inFront) {
          for (let i = 0; i < CORNER; i++) clipped[count * CORNER + i] = corners[p + i]
          count++
        }
        if (inFront === corners[q + 2] >= NEAR) continue
        const t = (NEAR - corners[p + 2]) / (corners[q + 2] - corners[p + 2])
        for (let i = 0; i < CORNER; i++) clipped[count * CORNER + i] = corners[p + i] + (corners[q + i] - corners[p + i]) * t
        count++
      }
      if (count < 3) return
    }
    for (let i = 0; i < count * CORNER; i += CORNER) {
      const depth = from[i + 2]
      const k = this.flatScale || this.fl / depth
      const x = this.cx + k * from[i]
      const y = this.cy - k * from[i + 1]
      projected[i] = this.snap ? Math.floor(x + 0.5) : x
      projected[i + 1] = this.snap ? Math.floor(y + 0.5) : y
      projected[i + 2] = 1 / depth
      for (let j = 3; j < CORNER; j++) projected[i + j] = from[i + j]
    }
    for (let i = 1; i < count - 1; i++) {
      fillTriangle(this, projected, 0, i * CORNER, (i + 1) * CORNER, tex, mode, alpha, writesDepth)
    }
  }

  /** A spot of light at a point of the world, with its radius in world units. */
  glow(p: Vec3, radius: number, col: Colour, o: GlowOptions = {}): void {
    const [x, y, depth] = this.view(p)
    if (depth < NEAR) return
    const k = this.fl / depth
    const size = Math.max(o.min ?? 0.6, radius * k)
    const iz = o.depth === false ? 0 : 1 / depth
    spot(this, this.cx + x * k, this.cy - y * k, size, rgb(col), o.a ?? 1, o.shape ?? 'glow', iz, o.mode === 'alpha')
  }

  /** The same spot at a point of the picture, in front of everything. */
  flat(x: number, y: number, radius: number, col: Colour, o: SpotOptions = {}): void {
    spot(this, x, y, radius, rgb(col), o.a ?? 1, o.shape ?? 'glow', 0, o.mode === 'alpha')
  }

  /** A streak of light between two points of the world. */
  streak(from: Vec3, to: Vec3, width: number, colFrom: Colour, colTo: Colour = colFrom, o: StreakOptions = {}): void {
    const a = this.view(from)
    const b = this.view(to)
    if (a[2] < NEAR && b[2] < NEAR) return
    let ca = rgb(colFrom)
    let cb = rgb(colTo)
    if (a[2] < NEAR) ca = cutAtNear(a, b, ca, cb)
    else if (b[2] < NEAR) cb = cutAtNear(b, a, cb, ca)
    const ka = this.fl / a[2]
    const kb = this.fl / b[2]
    const wa = o.world ? Math.max(0.6, width * ka) : width
    const wb = o.world ? Math.max(0.6, width * kb) : width
    const iza = o.depth === false ? 1e9 : 1 / a[2]
    const izb = o.depth === false ? 1e9 : 1 / b[2]
    this.beam(
      this.cx + a[0] * ka,
      this.cy - a[1] * ka,
      this.cx + b[0] * kb,
      this.cy - b[1] * kb,
      wa,
      wb,
      ca,
      cb,
      iza,
      izb,
      o.a ?? 1,
    )
  }

  /** A band of light between two points of the picture; an inverse depth of 1e9 puts an end in front of everything. */
  band(
    sa: readonly [number, number],
    sb: readonly [number, number],
    wa: number,
    wb: number,
    ca: Rgb,
    cb: Rgb,
    iza: number,
    izb: number,
    a: number,
  ): void {
    this.beam(sa[0], sa[1], sb[0], sb[1], wa, wb, ca, cb, iza, izb, a)
  }

  private beam(
    ax: number,
    ay: number,
    bx: number,
    by: number,
    wa: number,
    wb: number,
    ca: Rgb,
    cb: Rgb,
    iza: number,
    izb: number,
    a: number,
  ): void {
    const dx = bx - ax
    const dy = by - ay
    const length = Math.sqrt(dx * dx + dy * dy)
    if (length < 0.01) {
      spot(this, ax, ay, Math.max(0.7, wa), ca, a, 'glow', iza, false)
      return
    }
    const nx = -dy / (2 * length)
    const ny = dx / (2 * length)
    this.beamCorner(0, ax + nx * wa, ay + ny * wa, iza, ca)
    this.beamCorner(CORNER, ax - nx * wa, ay - ny * wa, iza, ca)
    this.beamCorner(2 * CORNER, bx - nx * wb, by - ny * wb, izb, cb)
    this.beamCorner(3 * CORNER, bx + nx * wb, by + ny * wb, izb, cb)
    fillTriangle(this, projected, 0, CORNER, 2 * CORNER, null, ADD, a, false)
    fillTriangle(this, projected, 0, 2 * CORNER, 3 * CORNER, null, ADD, a, false)
  }

  private beamCorner(at: number, x: number, y: number, iz: number, col: Rgb): void {
    projected[at] = x
    projected[at + 1] = y
    projected[at + 2] = iz
    projected[at + 3] = col[0]
    projected[at + 4] = col[1]
    projected[at + 5] = col[2]
  }

  shaft(x: number, halfWidth: number, col: Colour, a: number): void {
    shaft(this, x, halfWidth, rgb(col), a)
  }

  haze(y0: number, y1: number, col: Colour, a: number): void {
    haze(this, y0, y1, rgb(col), a)
  }

  /** Dithers the picture and draws it into a rectangle. */
  finish(context: CanvasRenderingContext2D, x: number, y: number, w: number, h: number): void {
    const picture = this.dithered()
    crisp(context, () => context.drawImage(picture, x, y, w, h))
  }

  /** The same picture on the raster's own canvas. */
  dithered(): HTMLCanvasElement {
    ditherPixels(this.px, this.w, this.h, DITHER)
    return this.bake()
  }

  /** The picture as it is, on the raster's own canvas. */
  bake(): HTMLCanvasElement {
    this.image ??= new ImageData(this.px, this.w, this.h)
    this.g.putImageData(this.image, 0, 0)
    return this.cv
  }
}

/** Moves the end `p` of a line to the near plane; the answer is its colour there. */
function cutAtNear(p: [number, number, number], q: Vec3, colour: Rgb, other: Rgb): Rgb {
  const t = (NEAR - p[2]) / (q[2] - p[2])
  for (let i = 0; i < 3; i++) p[i] += (q[i] - p[i]) * t
  return [colour[0] + (other[0] - colour[0]) * t, colour[1] + (other[1] - colour[1]) * t, colour[2] + (other[2] - colour[2]) * t]
}
