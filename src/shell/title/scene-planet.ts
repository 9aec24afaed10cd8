// The planet of the title: its surface and its clouds, made of noise once.
import type * as R3 from '../../art/raster/r3.ts'
import { textureOf } from '../../art/raster/texture.ts'
import { clamp } from '../../core/math.ts'

const smooth = (k: number): number => k * k * (3 - 2 * k)

interface Noise {
  readonly octaves: number
  readonly seed: number
  /** The lattice cell that each octave was in last, and the values at its eight corners. */
  readonly cells: Int32Array
  readonly corners: Float64Array
}

const noiseOf = (octaves: number, seed: number): Noise => ({
  octaves,
  seed,
  cells: new Int32Array(octaves * 3).fill(1e9),
  corners: new Float64Array(octaves * 8),
})

/** The same number as `hash` gives, in whole numbers throughout. */
function scatter(h: number): number {
  h = Math.imul(h ^ (h >>> 13), 1274126177)
  return ((h ^ (h >>> 16)) >>> 0) / 4294967296
}

/** Several octaves of value noise, from 0 to 1. Neighbouring points mostly share their cell of the lattice. */
function fbm({ octaves, seed, cells, corners }: Noise, x: number, y: number, z: number): number {
  let sum = 0
  let total = 0
  let share = 1
  for (let octave = 0; octave < octaves; octave++) {
    const ix = Math.floor(x)
    const iy = Math.floor(y)
    const iz = Math.floor(z)
    const cell = octave * 3
    const c = octave * 8
    if (cells[cell] !== ix || cells[cell + 1] !== iy || cells[cell + 2] !== iz) {
      cells[cell] = ix
      cells[cell + 1] = iy
      cells[cell + 2] = iz
      const first =
        (Math.imul(ix, 374761393) + Math.imul(iy, 668265263) + Math.imul(131 * iz + seed + 17 * octave, 982451653)) | 0
      for (let k = 0; k < 8; k++) {
        corners[c + k] = scatter((first + (k & 1) * 374761393 + ((k >> 1) & 1) * 668265263 + (k >> 2) * 131 * 982451653) | 0)
      }
    }
    const fx = smooth(x - ix)
    const fy = smooth(y - iy)
    const a = corners[c] + (corners[c + 1] - corners[c]) * fx
    const b = corners[c + 2] + (corners[c + 3] - corners[c + 2]) * fx
    const d = corners[c + 4] + (corners[c + 5] - corners[c + 4]) * fx
    const e = corners[c + 6] + (corners[c + 7] - corners[c + 6]) * fx
    const near = a + (b - a) * fy
    sum += (near + (d + (e - d) * fy - near) * smooth(z - iz)) * share
    total += share
    share /= 2
    x *= 2.03
    y *= 2.03
    z *= 2.03
  }
  return sum / total
}

/** Red, green, blue and alpha of the point at hand. */
type Paint = (x: number, y: number, z: number, out: Float64Array) => void

const PATCH_W = 16
const PATCH_H = 16

interface Patch {
  readonly x: number
  readonly y: number
  /** The direction of its middle from the planet's centre. */
  readonly middle: R3.Vec3
}

/** How far a patch of a picture of 512 × 256 reaches from its middle, as a share of the radius. */
export const PATCH_REACH = 0.14

/** A picture laid around a sphere, the north pole in its first row. Each patch is painted when it first comes into view. */
export class SphereMap {
  readonly tex: R3.Texture
  private readonly paint: Paint
  private hidden: Patch[] = []

  constructor(w: number, h: number, paint: Paint) {
    this.tex = textureOf(w, h, new Uint8ClampedArray(w * h * 4))
    this.paint = paint
    for (let y = 0; y < h; y += PATCH_H) {
      for (let x = 0; x < w; x += PATCH_W) {
        this.hidden.push({ x, y, middle: this.direction(x + PATCH_W / 2, y + PATCH_H / 2) })
      }
    }
  }

  /** Paints the patches whose middle passes the test. */
  reveal(shows: (middle: R3.Vec3) => boolean): void {
    const stillHidden = this.hidden.filter((patch) => {
      if (!shows(patch.middle)) return true
      this.paintPatch(patch)
      return false
    })
    if (stillHidden.length < this.hidden.length) this.hidden = stillHidden
  }

  private direction(x: number, y: number): R3.Vec3 {
    const lat = (0.5 - y / this.tex.h) * Math.PI
    const lon = (x / this.tex.w) * 2 * Math.PI
    return [Math.cos(lat) * Math.sin(lon), Math.sin(lat), Math.cos(lat) * Math.cos(lon)]
  }

  private paintPatch({ x: left, y: top }: Patch): void {
    const { w, h, d } = this.tex
    const columns = Array.from({ length: PATCH_W }, (_, i) => this.direction(left + i + 0.5, h / 2))
    const out = new Float64Array(4)
    for (let y = top; y < top + PATCH_H; y++) {
      const lat = (0.5 - (y + 0.5) / h) * Math.PI
      const up = Math.sin(lat)
      const around = Math.cos(lat)
      let at = (y * w + left) * 4
      for (let i = 0; i < PATCH_W; i++) {
        out[3] = 255
        this.paint(around * columns[i][0], up, around * columns[i][2], out)
        for (let channel = 0; channel < 4; channel++) d[at++] = out[channel]
      }
    }
  }
}

function mix(out: Float64Array, to: R3.Rgb, k: number): void {
  out[0] += (to[0] - out[0]) * k
  out[1] += (to[1] - out[1]) * k
  out[2] += (to[2] - out[2]) * k
}

const DEEP: R3.Rgb = [10, 24, 58]
const SHALLOW: R3.Rgb = [30, 62, 116]
const SHORE: R3.Rgb = [116, 152, 198]
const SNOW: R3.Rgb = [214, 230, 248]
const ROCK: R3.Rgb = [84, 88, 108]
const CAP: R3.Rgb = [240, 246, 252]

/** Dark seas with drift ice, snowfields with bare rock, white poles. */
export function planetSurface(w: number, h: number): SphereMap {
  const lands = noiseOf(5, 11)
  const grains = noiseOf(2, 23)
  const tones = noiseOf(3, 31)
  return new SphereMap(w, h, (x, y, z, out) => {
    const land = fbm(lands, 1.9 * x + 3, 1.9 * y, 1.9 * z)
    const grain = fbm(grains, 9 * x, 9 * y, 9 * z)
    if (land < 0.49) {
      const k = clamp((land - 0.32) / 0.17, 0, 1)
      out.set(DEEP)
      mix(out, SHALLOW, k * k)
      if (grain > 0.6 + 1.5 * (0.49 - land)) mix(out, SHORE, 0.4)
    } else {
      const k = clamp((land - 0.49) / 0.16, 0, 1)
      const tone = fbm(tones, 4.5 * x + 9, 4.5 * y, 4.5 * z)
      out.set(SHORE)
      mix(out, SNOW, 0.3 + 0.7 * k)
      mix(out, ROCK, clamp((tone - 0.56) / 0.12, 0, 1) * 0.45 * (1 - 0.5 * k))
    }
    mix(out, CAP, smooth(clamp((Math.abs(y) - 0.8 + 0.3 * (grain - 0.5)) / 0.1, 0, 1)))
    for (let i = 0; i < 3; i++) out[i] += 22 * (grain - 0.5)
  })
}

/** White bands stretched along the latitudes. */
export function planetClouds(w: number, h: number): SphereMap {
  const bands = noiseOf(5, 47)
  const swirls = noiseOf(3, 53)
  return new SphereMap(w, h, (x, y, z, out) => {
    const n = fbm(bands, 2.6 * x + 11, 6.5 * y, 2.6 * z)
    const clear = n < 0.42
    const swirl = clear ? 0 : fbm(swirls, 5 * x, 5 * y, 5 * z)
    out.fill(255)
    out[3] = clear ? 0 : 230 * smooth(clamp((n + 0.3 * (swirl - 0.5) - 0.57) / 0.12, 0, 1))
  })
}
