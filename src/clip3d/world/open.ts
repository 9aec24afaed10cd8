// Under the open sky: the dome and its caps, the meadow's ground, the bowl on it and the hills around the field.
import type { Builder } from '../p3d/builder.ts'
import type { Colour, Vec3 } from '../types.ts'
import { type Corners, FRONT, floor, part, texQuad } from './pieces.ts'

/** Keeps the picture's top row from mixing with its bottom row. */
const INSET = 1 / 256

/** A painted ring around the place, its picture repeated `times`, seen from within. */
function ring(
  builder: Builder,
  segments: number,
  radius: number,
  bottom: number,
  top: number,
  times: number,
  glow: number,
): void {
  const at = (i: number, y: number): Vec3 => {
    const a = (i / segments) * 2 * Math.PI
    return [radius * Math.sin(a), y, -radius * Math.cos(a)]
  }
  for (let i = 0; i < segments; i++) {
    const corners: Corners<Vec3> = [at(i, top), at(i + 1, top), at(i + 1, bottom), at(i, bottom)]
    texQuad(builder, corners, glow, FRONT, part((i / segments) * times, INSET, ((i + 1) / segments) * times, 1 - INSET))
  }
}

export const skyDome = (builder: Builder): void => ring(builder, 32, 60, -8, 42, 6, 1)

/** Closes the dome in the colour of its sky's top. */
export const skyCap =
  (colour: Colour) =>
  (builder: Builder): void => {
    builder.disc(61, 32, colour, 41.9)
  }

/** Fields across the ground, and how often the grass repeats on each. */
const FIELDS = 18
const REPEATS = 5

/** The meadow, in fields so that the haze grows with the distance. */
export function groundMesh(builder: Builder): void {
  const at = (i: number): number => -60 + (i * 120) / FIELDS
  for (let i = 0; i < FIELDS; i++) {
    for (let j = 0; j < FIELDS; j++) floor(builder, [at(i), at(j)], [at(i + 1), at(j + 1)], 0, 0.25, REPEATS, REPEATS)
  }
}

export function buildBowl(builder: Builder): void {
  const wood = 0x9a5a2a
  const rim = 0xb8763a
  builder.prism(24, 0.21, 0.21, 0, 0.25, 0.25, 0.06, wood, { capTop: false })
  builder.prism(24, 0.25, 0.25, 0.06, 0.225, 0.225, 0.065, rim, { capTop: false })
  builder.disc(0.226, 24, [0xf6 / 255, 0xe2 / 255, 0xcc / 255, 0.3], 0.05)
}

export const buildField = (builder: Builder): void => ring(builder, 28, 40, -0.5, 9, 4, 0.45)
