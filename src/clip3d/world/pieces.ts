// What the clip's sets are put together from: plain blocks, painted faces and bronze bars.
import { tube } from '../kit.ts'
import type { Builder } from '../p3d/builder.ts'
import type { Colour, Matrix, Vec3 } from '../types.ts'

export const COL = {
  stoneLight: 0xe8dcc4,
  stoneMid: 0xd2c4a8,
  stoneDark: 0x9a8c74,
  stoneShade: 0x5c564c,
  brick: 0xb05a40,
  bronze: 0x8a6634,
  bronzeLight: 0xc8a050,
  wood: 0x4a2618,
  woodDark: 0x3a1c12,
  woodGold: 0xb87a34,
  woodGoldDark: 0x7a4a1c,
  velvet: 0xb81c2c,
  plaster: 0xeee6d8,
  gold: 0xc8a048,
}

export const UP: Vec3 = [0, 1, 0]
export const FRONT: Vec3 = [0, 0, 1]

/** White that lets a painted surface shine by itself, `glow` from 0 to 1. */
export const lit = (glow: number): Colour => [1, 1, 1, glow]

function placed(builder: Builder, [x, y, z]: Vec3, turn: Matrix | undefined, build: (builder: Builder) => void): void {
  builder.at(x, y, z, () => {
    if (turn) builder.push(turn)
    build(builder)
    if (turn) builder.pop()
  })
}

/** A block around `centre`. */
export function boxAt(builder: Builder, centre: Vec3, [w, h, d]: Vec3, colour: Colour, turn?: Matrix): void {
  placed(builder, centre, turn, () => builder.box(w, h, d, colour))
}

/** A block that stands on the floor. */
export function standing(builder: Builder, x: number, z: number, [w, h, d]: Vec3, colour: Colour, turn?: Matrix): void {
  boxAt(builder, [x, h / 2, z], [w, h, d], colour, turn)
}

export function ellAt(
  builder: Builder,
  centre: Vec3,
  [rx, ry, rz]: Vec3,
  segments: number,
  rings: number,
  colour: Colour,
  turn?: Matrix,
): void {
  placed(builder, centre, turn, () => builder.ellipsoid(rx, ry, rz, segments, rings, colour))
}

export type Uv = readonly [number, number]
export type Corners<T> = readonly [T, T, T, T]

const WHOLE: Corners<Uv> = [
  [0, 0],
  [1, 0],
  [1, 1],
  [0, 1],
]

/** The part of a picture from its left, top, right and bottom edge. */
export const part = (left: number, top: number, right: number, bottom: number): Corners<Uv> => [
  [left, top],
  [right, top],
  [right, bottom],
  [left, bottom],
]

/**
 * A painted face. Corners run top left, top right, bottom right, bottom left as seen from its front; `uvs` count in
 * pictures from the top left corner of the painting.
 */
export function texQuad(
  builder: Builder,
  [a, b, c, d]: Corners<Vec3>,
  glow: number,
  normal: Vec3,
  uvs: Corners<Uv> = WHOLE,
): void {
  const flipped = uvs.map(([u, v]): Uv => [u, 1 - v])
  builder.quad(a, b, c, d, lit(glow), flipped, [normal, normal, normal, normal])
}

/** A painted floor between two corners, far left and near right; the picture repeats `across` and `deep` times. */
export function floor(builder: Builder, [x0, z0]: Uv, [x1, z1]: Uv, y: number, glow: number, across: number, deep: number): void {
  const corners: Corners<Vec3> = [
    [x0, y, z0],
    [x1, y, z0],
    [x1, y, z1],
    [x0, y, z1],
  ]
  texQuad(builder, corners, glow, UP, part(0, 0, across, deep))
}

/** An upright painted face between its top left and bottom right corner. */
export function backdrop(builder: Builder, [x0, y0]: Uv, [x1, y1]: Uv, z: number, glow: number, uvs?: Corners<Uv>): void {
  const corners: Corners<Vec3> = [
    [x0, y0, z],
    [x1, y0, z],
    [x1, y1, z],
    [x0, y1, z],
  ]
  texQuad(builder, corners, glow, FRONT, uvs)
}

export function bronzeBar(builder: Builder, from: Vec3, to: Vec3, radius: number): void {
  tube(builder, [from, to], [radius, radius], 6, COL.bronze)
}
