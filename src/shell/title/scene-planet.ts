// The planet of the title: its surface and its clouds, made of noise once.
import type * as R3 from '../../cine/raster/r3.ts'
import { textureOf } from '../../cine/raster/texture.ts'
import { clamp, hash } from '../../core/math.ts'

const smooth = (k: number): number => k * k * (3 - 2 * k)

/**
 * Several octaves of value noise, from 0 to 1. Neighbouring points share their lattice cell most of the time,
 * so each octave keeps the corners of its last one.
 */
function noise(octaves: number, seed: number): (x: number, y: number, z: number) => number {
  const cells = new Float64Array(octaves * 11).fill(Number.NaN)
  let total = 0
  for (let octave = 0; octave < octaves; octave++) total += 0.5 ** octave
  return (x, y, z) => {
    let sum = 0
    let share = 1
    for (let octave = 0, c = 0; octave < octaves; octave++, c += 11) {
      const ix = Math.floor(x)
      const iy = Math.floor(y)
      const iz = Math.floor(z)
      if (cells[c] !== ix || cells[c + 1] !== iy || cells[c + 2] !== iz) {
        cells[c] = ix
        cells[c + 1] = iy
        cells[c + 2] = iz
        const s = seed + 17 * octave
        for (let k = 0; k < 8; k++) {
          cells[c + 3 + k] = hash(ix + (k & 1), iy + ((k >> 1) & 1), 131 * (iz + (k >> 2)) + s)
        }
      }
      const fx = smooth(x - ix)
      const fy = smooth(y - iy)
      const fz = smooth(z - iz)
      const a = cells[c + 3] + (cells[c + 4] - cells[c + 3]) * fx
      const b = cells[c + 5] + (cells[c + 6] - cells[c + 5]) * fx
      const d = cells[c + 7] + (cells[c + 8] - cells[c + 7]) * fx
      const e = cells[c + 9] + (cells[c + 10] - cells[c + 9]) * fx
      const near = a + (b - a) * fy
      const far = d + (e - d) * fy
      sum += (near + (far - near) * fz) * share
      share /= 2
      x *= 2.03
      y *= 2.03
      z *= 2.03
    }
    return sum / total
  }
}

/** Red, green, blue and alpha of the point at hand. */
type Paint = (x: number, y: number, z: number, out: Float64Array) => void

/** A picture laid around a sphere: its first row is the north pole. */
function sphereTex(w: number, h: number, paint: Paint): R3.Texture {
  const pixels = new Uint8ClampedArray(w * h * 4)
  const out = new Float64Array(4)
  const sin = Float64Array.from({ length: w }, (_, x) => Math.sin(((x + 0.5) / w) * 2 * Math.PI))
  const cos = Float64Array.from({ length: w }, (_, x) => Math.cos(((x + 0.5) / w) * 2 * Math.PI))
  for (let y = 0, at = 0; y < h; y++) {
    const lat = (0.5 - (y + 0.5) / h) * Math.PI
    const up = Math.sin(lat)
    const around = Math.cos(lat)
    for (let x = 0; x < w; x++, at += 4) {
      out[3] = 255
      paint(around * sin[x], up, around * cos[x], out)
      pixels[at] = out[0]
      pixels[at + 1] = out[1]
      pixels[at + 2] = out[2]
      pixels[at + 3] = out[3]
    }
  }
  return textureOf(w, h, pixels)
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
export function planetSurface(w: number, h: number): R3.Texture {
  const lands = noise(5, 11)
  const grains = noise(2, 23)
  const tones = noise(3, 31)
  return sphereTex(w, h, (x, y, z, out) => {
    const land = lands(1.9 * x + 3, 1.9 * y, 1.9 * z)
    const grain = grains(9 * x, 9 * y, 9 * z)
    if (land < 0.49) {
      const k = clamp((land - 0.32) / 0.17, 0, 1)
      out.set(DEEP)
      mix(out, SHALLOW, k * k)
      if (grain > 0.6 + 1.5 * (0.49 - land)) mix(out, SHORE, 0.4)
    } else {
      const k = clamp((land - 0.49) / 0.16, 0, 1)
      const tone = tones(4.5 * x + 9, 4.5 * y, 4.5 * z)
      out.set(SHORE)
      mix(out, SNOW, 0.3 + 0.7 * k)
      mix(out, ROCK, clamp((tone - 0.56) / 0.12, 0, 1) * 0.45 * (1 - 0.5 * k))
    }
    mix(out, CAP, smooth(clamp((Math.abs(y) - 0.8 + 0.3 * (grain - 0.5)) / 0.1, 0, 1)))
    for (let i = 0; i < 3; i++) out[i] += 22 * (grain - 0.5)
  })
}

/** White bands stretched along the latitudes. */
export function planetClouds(w: number, h: number): R3.Texture {
  const bands = noise(5, 47)
  const swirls = noise(3, 53)
  return sphereTex(w, h, (x, y, z, out) => {
    const n = bands(2.6 * x + 11, 6.5 * y, 2.6 * z)
    const swirl = swirls(5 * x, 5 * y, 5 * z)
    out.fill(255)
    out[3] = 230 * smooth(clamp((n + 0.3 * (swirl - 0.5) - 0.57) / 0.12, 0, 1))
  })
}
