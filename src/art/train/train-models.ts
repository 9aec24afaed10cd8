// The train Rudazara as 3-D models: the locomotive and a car, each along the z axis with its nose toward +z.
import * as R3 from '../raster/r3.ts'
import { LIVERY } from './livery.ts'

const BODY = '#b4b0a8'
const SHOULDER = '#9896a0'
const ROOF = '#7a7882'
const SKIRT = '#26262e'
const FRAME = '#2e2a32'

/** The cross-section of a car, counter-clockwise from its lower left corner. */
export const CAR_P: R3.Outline = [
  [-1.25, 0],
  [1.25, 0],
  [1.25, 1.55],
  [1.13, 2.2],
  [0.62, 2.55],
  [-0.62, 2.55],
  [-1.13, 2.2],
  [-1.25, 1.55],
]

const bodySide = (i: number): string => (i === 0 ? SKIRT : i === 4 ? ROOF : i === 3 || i === 5 ? SHOULDER : BODY)

/** A rectangle in the plane at `x` that faces +x for a positive `side` and −x otherwise. */
export function sideQ(
  m: R3.Mesh,
  x: number,
  side: number,
  y0: number,
  y1: number,
  z0: number,
  z1: number,
  col: R3.Colour,
  o: { emit?: number } = {},
): void {
  const [left, right] = side > 0 ? [z1, z0] : [z0, z1]
  R3.quad(m, [x, y0, left, x, y0, right, x, y1, right, x, y1, left], col, o)
}

function wheel(m: R3.Mesh, x: number, y: number, z: number): void {
  const own = R3.mesh()
  R3.cyl(own, 0, -0.06, 0, 0.3, 0.3, 0.12, 7, '#1e1e26', { sm: false, capCol: '#6a6a76' })
  R3.merge(m, own, R3.M.of(R3.M.t(x, y, z), R3.M.rz(Math.PI / 2)))
}

/** Bands, windows and doors on both sides of a body. */
function carSides(m: R3.Mesh, z0: number, z1: number, windows: readonly number[], door?: number): void {
  for (const side of [-1, 1]) {
    const x = side * 1.262
    sideQ(m, x, side, 0.04, 0.13, z0, z1, LIVERY.gold, { emit: 0.6 })
    sideQ(m, x, side, 1.46, 1.51, z0, z1, LIVERY.gold, { emit: 0.45 })
    for (const z of windows) {
      // The frame leaves the pane free: two sheets so close together would show through each other.
      sideQ(m, side * 1.265, side, 0.72, 0.78, z - 0.5, z + 0.5, FRAME)
      sideQ(m, side * 1.265, side, 1.34, 1.4, z - 0.5, z + 0.5, FRAME)
      sideQ(m, side * 1.265, side, 0.72, 1.4, z - 0.5, z - 0.43, FRAME)
      sideQ(m, side * 1.265, side, 0.72, 1.4, z + 0.43, z + 0.5, FRAME)
      sideQ(m, side * 1.28, side, 0.77, 1.35, z - 0.44, z + 0.44, LIVERY.pane, { emit: 1 })
    }
    if (door !== undefined) sideQ(m, side * 1.27, side, 0.14, 1.44, door - 0.5, door + 0.5, '#4a464e')
  }
}

function buildCar(): R3.Mesh {
  const m = R3.mesh()
  R3.loft(m, CAR_P, -3.1, CAR_P, 3.1, BODY, { sideCol: bodySide, capCol: '#8a8680' })
  R3.box(m, 0, -0.2, 0, 2.3, 0.4, 5.6, SKIRT)
  carSides(m, -3.1, 3.1, [-2.3, -1.15, 0, 1.15], 2.45)
  const gangway = CAR_P.map(([x, y]) => [x * 0.96, y * 0.99] as const)
  R3.loft(m, gangway, 3.1, gangway, 3.45, '#34323c', { cap: false })
  R3.box(m, 0, -0.2, 3.275, 2.2, 0.4, 0.95, SKIRT)
  for (const z of [-2.35, -1.6, 1.6, 2.35]) {
    wheel(m, -0.98, -0.34, z)
    wheel(m, 0.98, -0.34, z)
  }
  for (const x of [-0.5, 0.5]) R3.cyl(m, x, 2.1, 3.15, 0.07, 0.07, 0.4, 6, LIVERY.gold)
  return m
}

function buildLoco(): R3.Mesh {
  const m = R3.mesh()
  R3.loft(m, CAR_P, -2.5, CAR_P, 1.6, BODY, { sideCol: bodySide, capCol: '#8a8680' })
  const tip = CAR_P.map(([x, y]) => [x * 0.7, 0.3 + 0.78 * y] as const)
  const noseSide = (i: number): string => (i === 0 ? SKIRT : i === 4 ? '#9c9488' : '#c4bcae')
  R3.loft(m, CAR_P, 1.6, tip, 2.5, '#c4bcae', { sideCol: noseSide, capCol: '#2c2a34' })
  R3.box(m, 0, -0.2, -0.3, 2.3, 0.4, 4.2, SKIRT)
  carSides(m, -2.5, 1.6, [-1.4, -0.1])
  R3.disc(m, 0, 1.25, 2.5, 0.62, 0.06, 12, LIVERY.gold, { emit: 0.25 })
  R3.disc(m, 0, 1.25, 2.56, 0.48, 0.03, 12, '#2a2630')
  R3.disc(m, 0, 1.25, 2.59, 0.32, 0.03, 10, LIVERY.lens, { emit: 1 })
  R3.box(m, 0, 2.02, 2.56, 0.18, 0.56, 0.14, LIVERY.gold, { emit: 0.2 })
  for (const side of [-1, 1]) {
    for (const y of [0.86, 1.62]) R3.box(m, side * 0.72, y, 2.53, 0.2, 0.08, 0.08, LIVERY.gold, { emit: 0.2 })
  }
  const wide: R3.Outline = [
    [-1.1, -0.42],
    [1.1, -0.42],
    [0.9, 0.3],
    [-0.9, 0.3],
  ]
  const narrow: R3.Outline = [
    [-0.5, -0.42],
    [0.5, -0.42],
    [0.36, 0.02],
    [-0.36, 0.02],
  ]
  R3.loft(m, wide, 2.2, narrow, 3, LIVERY.bronze, { capCol: LIVERY.gold })
  for (const z of [-1.8, -1, 0.6, 1.4]) {
    wheel(m, -0.98, -0.34, z)
    wheel(m, 0.98, -0.34, z)
  }
  return m
}

let models: { loco: R3.Mesh; car: R3.Mesh } | undefined

/** The two models, built once. */
export function trainModels(): { readonly loco: R3.Mesh; readonly car: R3.Mesh } {
  models ??= { loco: buildLoco(), car: buildCar() }
  return models
}
