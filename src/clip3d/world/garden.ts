// The garden: its wrought gate with the brick wall, and the front of the mansion behind.
import { tube } from '../kit.ts'
import type { Builder } from '../p3d/builder.ts'
import { M4 } from '../p3d/math.ts'
import type { Vec3 } from '../types.ts'
import { backdrop, boxAt, bronzeBar, COL, ellAt, FRONT, floor, part, standing, texQuad, UP } from './pieces.ts'

/** A leaf of the gate, hinged at x 0 and reaching to −x; its arch is highest at the hinge. */
function gateLeaf(builder: Builder, width: number, height: number): void {
  for (let i = 0; i <= 12; i++) {
    const x = -0.08 - (i * (width - 0.16)) / 12
    const top = height + 0.12 * Math.sin((Math.PI * i) / 12)
    bronzeBar(builder, [x, 0.06, 0], [x, top, 0], 0.014)
    ellAt(builder, [x, top + 0.03, 0], [0.018, 0.035, 0.018], 6, 4, COL.bronzeLight)
  }
  for (const y of [0.08, 0.5, 1, 1.25]) bronzeBar(builder, [-0.05, y, 0], [-width + 0.05, y, 0], y === 0.08 ? 0.022 : 0.015)
  bronzeBar(builder, [-0.05, 0, 0], [-0.05, height + 0.45, 0], 0.03)
  bronzeBar(builder, [-width + 0.05, 0, 0], [-width + 0.05, height + 0.1, 0], 0.03)

  const along = (u: number): number => -0.05 - (width - 0.1) * u
  const arch = Array.from({ length: 15 }, (_, i): Vec3 => {
    const u = i / 14
    return [along(u), height + 0.12 + 0.35 * (1 - u) + 0.12 * Math.sin(Math.PI * u), 0]
  })
  tube(
    builder,
    arch,
    arch.map(() => 0.02),
    6,
    COL.bronzeLight,
  )
  for (let k = 0; k < 8; k++) {
    const u = (k + 0.5) / 8
    const y = height + 0.2 + 0.3 * (1 - u) + 0.1 * Math.sin(Math.PI * u)
    const scroll = Array.from({ length: 10 }, (_, j): Vec3 => {
      const a = k + (1.7 * Math.PI * j) / 9
      const r = 0.09 * (1 - j / 15)
      return [along(u) + Math.cos(a) * r, y + Math.sin(a) * r, 0]
    })
    tube(
      builder,
      scroll,
      scroll.map(() => 0.012),
      5,
      COL.bronzeLight,
    )
  }
}

function hungLeaf(builder: Builder, [x, y, z]: Vec3, turn: number, width: number, height: number): void {
  builder.push(M4.translate(x, y, z), M4.rotY(turn))
  gateLeaf(builder, width, height)
  builder.pop()
}

/** It has many bars, and pauses before its wall. */
export function* buildGate(builder: Builder): Generator<void> {
  standing(builder, 0.57, -0.6, [0.6, 3, 0.6], COL.brick)
  boxAt(builder, [0.57, 3.04, -0.6], [0.68, 0.1, 0.68], COL.stoneLight)
  boxAt(builder, [0.57, 0.14, -0.6], [0.66, 0.28, 0.66], COL.stoneMid)
  hungLeaf(builder, [0.27, 0, -0.6], -0.18, 1.5, 1.95)
  yield
  gardenWall(builder)
  lampPost(builder)
}

/** Nine sections of brick that recede to the back left. */
function gardenWall(builder: Builder): void {
  const turn = M4.rotY(-0.58)
  for (let i = 0; i < 9; i++) {
    const x = -1.9 - 1.15 * i
    const z = -1.3 - 0.75 * i
    standing(builder, x, z, [1.2, 1.5, 0.3], COL.brick, turn)
    boxAt(builder, [x, 1.53, z], [1.22, 0.06, 0.34], COL.stoneLight, turn)
    standing(builder, x + 0.5, z + 0.33, [0.3, 1.9, 0.36], COL.brick, turn)
    boxAt(builder, [x + 0.5, 1.93, z + 0.33], [0.36, 0.08, 0.42], COL.stoneLight, turn)
  }
}

function lampPost(builder: Builder): void {
  standing(builder, 1.2, 1.4, [0.09, 2.4, 0.09], 0x2a2420)
  boxAt(builder, [1.16, 1, 1.4], [0.05, 0.6, 0.12], 0x3a3026)
  ellAt(builder, [1.13, 0.95, 1.45], [0.04, 0.04, 0.008], 10, 4, 0x6a5434)
}

export function gatePath(builder: Builder): void {
  texQuad(
    builder,
    [
      [-1.5, 0, -1.2],
      [8, 0, -3],
      [8, 0, 4],
      [-3.5, 0, 4],
    ],
    0.2,
    UP,
    [
      [0, 0],
      [7, -1.4],
      [7, 4],
      [-1.4, 4],
    ],
  )
}

export const gateLawn = (builder: Builder): void => floor(builder, [-16, -16], [16, 4], -0.005, 0.25, 12, 8)

export function gateTrees(builder: Builder): void {
  const stand = (top0: Vec3, top1: Vec3, bottom: number, left: number, top: number, right: number): void => {
    const corners = [top0, top1, [top1[0], bottom, top1[2]], [top0[0], bottom, top0[2]]] as const
    texQuad(builder, corners, 0.3, FRONT, part(left, top, right, 1))
  }
  stand([-12, 5, -12], [-2, 5, -10], -0.2, 0, 0, 1)
  stand([0.5, 5.2, -9], [8.5, 5.2, -8], -0.2, 0.4, 0, 1.4)
  stand([-3.4, 0.9, -1], [-1.6, 0.9, -0.9], -0.05, 0, 0.65, 0.3)
  stand([1.6, 0.8, -2.6], [3.6, 0.8, -2.4], -0.05, 0.5, 0.65, 0.85)
}

export const mansionFacade = (builder: Builder): void => backdrop(builder, [-6, 6.2], [3, 0], -6, 0.22)

export function buildMansion(builder: Builder): void {
  boxAt(builder, [-1.5, 6.6, -6.3], [9.5, 1, 1], 0x4a8a72, M4.rotX(0.5))
  boxAt(builder, [-4.4, 7.2, -5.9], [1.2, 2, 0.4], 0xc8b898)
  standing(builder, 1.25, -0.75, [0.42, 3, 0.42], COL.brick)
  boxAt(builder, [1.25, 3.02, -0.75], [0.5, 0.1, 0.5], COL.stoneLight)
  hungLeaf(builder, [1.04, 0, -0.8], 0.1, 1.1, 1.85)
}

export const mansionTrees = (builder: Builder): void => backdrop(builder, [0, 3.4], [4, -0.2], -3.5, 0.3, part(0, 0.1, 0.6, 1))
