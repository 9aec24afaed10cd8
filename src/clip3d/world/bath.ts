// The bath house: the pool before its rim of stones, the ceiling as the water sees it, and the pool's floor.
import { tube } from '../kit.ts'
import type { Builder } from '../p3d/builder.ts'
import type { Vec3 } from '../types.ts'
import { backdrop, boxAt, COL, ellAt, floor, standing, texQuad } from './pieces.ts'

export function buildBath(builder: Builder): void {
  boxAt(builder, [0, 2, -1.6], [6, 4.4, 0.2], COL.plaster)
  boxAt(builder, [0, 0.28, -1.2], [6, 0.12, 0.7], 0xd0c6b0)
  boxAt(builder, [0, 0.4, -1.42], [6, 0.12, 0.3], 0xc4b8a0)
  for (let i = 0; i < 11; i++) standing(builder, -2.5 + 0.5 * i, -0.04, [0.48, 0.22, 0.3], i % 2 ? 0xb8b0a0 : 0xc6bea8)
  boxAt(builder, [0, 0.2, -0.6], [6, 0.02, 1], 0xc8bca6)
  wallPieces(builder)
  washStand(builder)
  fountain(builder)
}

function wallPieces(builder: Builder): void {
  boxAt(builder, [-1.38, 1.5, -1.5], [0.26, 3, 0.08], COL.stoneMid)
  boxAt(builder, [-1.38, 2.3, -1.44], [0.06, 0.3, 0.06], COL.gold)
  ellAt(builder, [-1.38, 2.5, -1.42], [0.05, 0.08, 0.05], 8, 6, [1, 0xe8 / 255, 0xa0 / 255, 0.9])
  boxAt(builder, [0.3, 1.4, -1.49], [0.36, 0.7, 0.02], COL.gold)
  boxAt(builder, [0.3, 1.4, -1.48], [0.28, 0.62, 0.02], 0xe8e0cc)
}

function washStand(builder: Builder): void {
  const [x, z] = [1.75, -1]
  boxAt(builder, [x, 0.5, z], [0.75, 0.6, 0.6], COL.stoneLight)
  boxAt(builder, [x, 0.82, z], [0.8, 0.05, 0.65], 0xf6f2ea)
  const urn = [0.84, 0.95, 1.15, 1.32, 1.42].map((y): Vec3 => [x, y, z])
  tube(builder, urn, [0.1, 0.18, 0.2, 0.12, 0.11], 12, 0x7a7c78)
  for (const side of [-1, 1]) {
    const handle: Vec3[] = [
      [x + 0.12 * side, 1.36, z],
      [x + 0.22 * side, 1.32, z],
      [x + 0.2 * side, 1.15, z],
    ]
    tube(builder, handle, [0.018, 0.018, 0.018], 5, 0x6a6c68)
  }
}

/** From its side a head spits the water out. */
function fountain(builder: Builder): void {
  const [x, z] = [-1.6, 0.45]
  standing(builder, x, z, [0.6, 1.6, 0.6], 0x9a9282)
  boxAt(builder, [x, 1.65, z], [0.7, 0.12, 0.7], 0xaaa290)
  boxAt(builder, [x, 2.4, z], [0.5, 1.4, 0.5], 0x8e8676)
  ellAt(builder, [-1.3, 0.55, 0.62], [0.16, 0.2, 0.14], 10, 8, 0x7a7466)
  ellAt(builder, [-1.2, 0.48, 0.68], [0.08, 0.05, 0.06], 8, 6, 0x3a2a24)
}

export const bathPlaque = (builder: Builder): void => backdrop(builder, [-0.92, 1.85], [-0.42, 1.35], -1.49, 0.3)

export const bathWater = (builder: Builder): void => floor(builder, [-4, 0.12], [4, 4], 0.02, 0.35, 3, 1.5)

export function bathSpout(builder: Builder): void {
  const stream: Vec3[] = [
    [-1.18, 0.48, 0.72],
    [-1.08, 0.36, 0.85],
    [-1, 0.15, 0.95],
    [-0.96, 0.02, 1],
  ]
  tube(builder, stream, [0.04, 0.05, 0.06, 0.07], 8, [0xb8 / 255, 0xdc / 255, 0xc0 / 255, 0.4])
}

export function buildLookup(builder: Builder): void {
  texQuad(
    builder,
    [
      [-3, 2.6, 1],
      [3, 2.6, 1],
      [3, 2.6, -3],
      [-3, 2.6, -3],
    ],
    0.3,
    [0, -1, 0],
  )
}

export function buildLookupTrim(builder: Builder): void {
  for (const side of [-1, 1]) {
    boxAt(builder, [1.35 * side, 1.4, -1.2], [0.2, 3, 0.2], 0xb0a690)
    boxAt(builder, [1.25 * side, 2.4, -1.2], [0.05, 0.4, 2.5], COL.gold)
  }
  boxAt(builder, [0, 2.55, -2.5], [3, 0.1, 0.1], COL.gold)
}

export const underwaterFloor = (builder: Builder): void => floor(builder, [-4, -4], [4, 3], -0.6, 0.5, 3, 3)
