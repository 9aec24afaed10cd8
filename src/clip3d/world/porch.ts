// The porch: a flight of steps between a pillared wall and a carved post.
import type { Builder } from '../p3d/builder.ts'
import { backdrop, boxAt, COL, ellAt, floor, standing } from './pieces.ts'

export const porchGround = (builder: Builder): void => floor(builder, [-4, -0.1], [4, 4], 0, 0.22, 5, 3)

export function buildPorch(builder: Builder): void {
  steps(builder)
  wall(builder)
  post(builder)
  gardenWall(builder)
}

function steps(builder: Builder): void {
  for (let i = 0; i < 5; i++) {
    const tall = (i + 1) * 0.17
    const face = -0.05 - 0.34 * i
    standing(builder, -1, face - 0.6, [4.2, tall, 1.2], i % 2 ? COL.stoneMid : COL.stoneLight)
    boxAt(builder, [-1, tall - 0.006, face + 0.01], [4.22, 0.014, 0.02], 0xf2e8d2)
  }
}

function wall(builder: Builder): void {
  boxAt(builder, [-1.2, 2.2, -2.3], [4.4, 3, 0.4], COL.stoneShade)
  for (let i = 0; i < 9; i++) boxAt(builder, [-3.2 + 0.5 * i, i % 2 ? 1.72 : 1.6, -2.08], [0.46, 0.2, 0.02], 0x48443e)
  for (const x of [-2.35, -0.15]) boxAt(builder, [x, 1.9, -1.6], [0.6, 3.4, 0.5], COL.stoneMid)
  boxAt(builder, [-0.15, 1.9, -1.33], [0.5, 3.4, 0.04], COL.stoneLight)
}

function post(builder: Builder): void {
  const x = 0.24
  const z = -0.45
  standing(builder, x, z, [0.66, 0.24, 0.66], COL.stoneMid)
  boxAt(builder, [x, 0.27, z], [0.6, 0.08, 0.6], COL.stoneLight)
  boxAt(builder, [x, 1.6, z], [0.5, 2.6, 0.5], COL.stoneLight)
  boxAt(builder, [x, 1.45, -0.195], [0.3, 1.9, 0.02], COL.stoneDark)
  boxAt(builder, [x, 1.45, -0.185], [0.24, 1.8, 0.02], 0xc0b294)
  ellAt(builder, [x, 2.4, -0.195], [0.15, 0.15, 0.02], 12, 4, COL.stoneDark)
}

function gardenWall(builder: Builder): void {
  const groove = 0xb8a888
  standing(builder, 3, -0.6, [2.6, 1.5, 0.4], COL.stoneLight)
  for (let i = 0; i < 5; i++) boxAt(builder, [1.95 + 0.5 * i, 0.75, -0.39], [0.02, 1.5, 0.02], groove)
  boxAt(builder, [3, 0.38, -0.39], [2.6, 0.02, 0.02], groove)
}

/** Trees above the low wall. */
export const porchTree = (builder: Builder): void => backdrop(builder, [1.1, 2], [4.7, -0.3], -2, 0.3)
