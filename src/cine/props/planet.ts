// A planet seen from space: coasts, woods and clouds pixel by pixel, and its night side in steps.
import type { Context } from '../../art/canvas.ts'
import { rgb } from '../../art/colours.ts'
import { hx } from '../../art/numbers.ts'
import { glow, lighter } from '../../art/shapes.ts'
import { layer } from '../kit/pictures.ts'

interface World {
  readonly air: string
  /** From the deepest sea to the highest mountain, each up to a height from 0 to 1. */
  readonly ground: readonly (readonly [upTo: number, colour: string])[]
  readonly cloud: string
  /** How much of the sky is free of them. */
  readonly clear: number
  readonly seed: number
}

const WORLDS: Readonly<Record<string, World>> = {
  blue: {
    air: '#6ab0ff',
    ground: [[0.44, '#1c4c98'], [0.52, '#2a68b8'], [0.57, '#4a94d8'], [0.6, '#8ad0e0'], [0.66, '#5a9a6a'], [0.74, '#8aa86a'], [1, '#c8c0a0']], // biome-ignore format: one scale
    cloud: '#eef8ff',
    clear: 0.56,
    seed: 3,
  },
  green: {
    air: '#6ad8ff',
    ground: [[0.4, '#1a4c9c'], [0.46, '#2670bc'], [0.49, '#48a8d8'], [0.505, '#e0d090'], [0.55, '#5cac48'], [0.61, '#3c8c3c'], [0.67, '#2a6a38'], [0.72, '#a8a058'], [0.78, '#8a7458'], [1, '#f4f4f0']], // biome-ignore format: one scale
    cloud: '#ffffff',
    clear: 0.6,
    seed: 8,
  },
  queklim: {
    air: '#b8e0ff',
    ground: [[0.4, '#4a78a8'], [0.46, '#6a98c4'], [0.5, '#98c0dc'], [0.58, '#c4dcec'], [0.66, '#e4f0f8'], [0.73, '#a8b8cc'], [1, '#ffffff']], // biome-ignore format: one scale
    cloud: '#ffffff',
    clear: 0.62,
    seed: 5,
  },
}

const LATTICE = Float32Array.from({ length: 4096 }, (_, i) => hx(i, 5, 211))
const soft = (k: number): number => k * k * (3 - 2 * k)

/** A number from 0 to 1 that changes slowly from place to place: a blend of the eight corners around it. */
function drift(x: number, y: number, z: number): number {
  // Called so often that lists of its numbers would be felt.
  const ix = Math.floor(x)
  const iy = Math.floor(y)
  const iz = Math.floor(z)
  const kx = soft(x - ix)
  const ky = soft(y - iy)
  const kz = soft(z - iz)
  const n = ix * 73 + iy * 157 + iz * 311
  const a = LATTICE[n & 4095]!
  const b = LATTICE[(n + 157) & 4095]!
  const c = LATTICE[(n + 311) & 4095]!
  const d = LATTICE[(n + 468) & 4095]!
  const near = a + (LATTICE[(n + 73) & 4095]! - a) * kx
  const below = b + (LATTICE[(n + 230) & 4095]! - b) * kx
  const far = c + (LATTICE[(n + 384) & 4095]! - c) * kx
  const farBelow = d + (LATTICE[(n + 541) & 4095]! - d) * kx
  return (near + (below - near) * ky) * (1 - kz) + (far + (farBelow - far) * ky) * kz
}

/** The same with finer and finer detail. */
const rough = (x: number, y: number, z: number): number =>
  (8 * drift(x, y, z) + 4 * drift(2 * x, 2 * y, 2 * z) + 2 * drift(4 * x, 4 * y, 4 * z) + drift(8 * x, 8 * y, 8 * z)) / 15

/** Shares of the sunlight, and how neighbouring pixels round to them. */
const STEPS = [0.12, 0.3, 0.52, 0.76, 1] as const
const DITHER = [0, 8, 2, 10, 12, 4, 14, 6, 3, 11, 1, 9, 15, 7, 13, 5] as const

function paint(g: Context, kind: string, r: number): void {
  const { ground, cloud, clear, seed } = WORLDS[kind] ?? WORLDS.queklim!
  const tones = ground.map(([upTo, colour]) => [upTo, rgb(colour)] as const)
  const white = rgb(cloud)
  const size = 2 * r
  const picture = g.createImageData(size, size)
  const veil = new Float32Array(size * size)
  const shadow = Math.max(1, Math.round(0.03 * r)) * (size + 1)
  for (let row = 0; row < size; row++) {
    for (let column = 0; column < size; column++) {
      const [x, y] = [(column + 0.5 - r) / r, (row + 0.5 - r) / r]
      const deep = 1 - x * x - y * y
      if (deep < 0) continue
      const z = Math.sqrt(deep)
      const high = rough(2.3 * x + seed, 2.3 * y + seed, 2.3 * z + 4)
      // Clouds lie in belts, and throw a shadow to the lower right.
      const pixel = row * size + column
      veil[pixel] = rough(2.2 * x + 9, 6.4 * (y + 0.12 * Math.sin(4 * x)) + seed, 2.2 * z)
      const clouded = veil[pixel] > clear
      const shaded = !clouded && veil[pixel - shadow]! > clear
      const sun = -0.56 * x - 0.46 * y + 0.69 * z
      const grain = (DITHER[4 * (row & 3) + (column & 3)]! / 16 - 0.5) * 0.09
      const light = STEPS[Math.max(0, Math.min(4, Math.floor(5 * (sun * 0.98 + 0.1 + grain))))]! * (shaded ? 0.74 : 1)
      const [, colour] = clouded ? [0, white] : (tones.find(([upTo]) => high < upTo) ?? tones.at(-1)!)
      // The air shines round the lit edge.
      const rim = z < 0.26 && sun > 0.08 ? 46 : 0
      const to = 4 * pixel
      for (let i = 0; i < 3; i++) picture.data[to + i] = colour[i]! * light + rim + (2 - i) * -4 * (1 - light)
      picture.data[to + 3] = 255
    }
  }
  g.putImageData(picture, 0, 0)
}

/** Whoever comes nearer sees few pictures, each a little smaller than it was painted. */
const FINE = 8

/** "blue" is an ocean world, "green" one of woods and meadows, and every other kind one of ice. The sun is on its upper left. */
export function planet(g: Context, x: number, y: number, r: number, kind: string): void {
  const { air } = WORLDS[kind] ?? WORLDS.queklim!
  lighter(g, () => glow(g, x - 0.06 * r, y - 0.05 * r, 1.22 * r, air, 0.5))
  const painted = Number.isInteger(r) ? r : FINE * Math.ceil(r / FINE)
  const picture = layer(`planet|${kind}|${painted}`, 2 * painted, 2 * painted, (own) => paint(own, kind, painted))
  g.save()
  g.imageSmoothingEnabled = painted !== r
  g.drawImage(picture, Math.round(x - r), Math.round(y - r), 2 * r, 2 * r)
  g.restore()
}
