// Indoors: the hall with its tiled floor, and the carved sofa.
import { tube } from '../kit.ts'
import type { Builder } from '../p3d/builder.ts'
import { M4 } from '../p3d/math.ts'
import type { Vec3 } from '../types.ts'
import { boxAt, COL, part, texQuad, UP } from './pieces.ts'

/** The floor lies askew, its tiles running away from the eye. */
export function hallFloor(builder: Builder): void {
  const far = 7 * Math.SQRT2
  texQuad(
    builder,
    [
      [0, 0, -far],
      [far, 0, 0],
      [0, 0, far],
      [-far, 0, 0],
    ],
    0.22,
    UP,
    part(0, 0, 5, 5),
  )
}

export function hallFurniture(builder: Builder): void {
  builder.push(M4.translate(-1.6, 0, -3.6), M4.rotY(0.32))
  chestOfDrawers(builder)
  builder.pop()
  boxAt(builder, [0.2, 0.62, -3.2], [0.9, 1.25, 0.5], COL.wood, M4.rotY(-0.5))
}

function chestOfDrawers(builder: Builder): void {
  boxAt(builder, [0, 0.62, 0], [1.6, 0.9, 0.55], COL.wood)
  boxAt(builder, [0, 1.09, 0.02], [1.66, 0.05, 0.6], COL.woodDark)
  boxAt(builder, [0, 0.19, 0.02], [1.62, 0.06, 0.58], COL.woodDark)
  for (const x of [-0.74, 0.74]) {
    for (const z of [-0.22, 0.22]) {
      const leg: Vec3[] = [
        [x, 0.17, z],
        [x, 0.08, z],
        [x * 1.01, 0, z],
      ]
      tube(builder, leg, [0.045, 0.03, 0.04], 6, COL.woodDark)
    }
  }
  for (const y of [0.4, 0.65, 0.9]) boxAt(builder, [0, y, 0.275], [1.5, 0.02, 0.02], COL.woodDark)
}

/** The sofa's back from its high left end down to the right. */
const backHeight = (x: number): number => 0.78 - 0.18 * Math.max(0, (x + 0.2) / 1.4) + 0.06 * Math.sin(2 * x)

export function sofaBack(builder: Builder): void {
  for (let i = 0; i < 10; i++) {
    const [x0, x1] = [-1.6 + 0.32 * i, -1.28 + 0.32 * i]
    texQuad(
      builder,
      [
        [x0, backHeight(x0), -0.42],
        [x1, backHeight(x1), -0.42],
        [x1, 0.05, -0.2],
        [x0, 0.05, -0.2],
      ],
      0.12,
      [0, 0.3, 0.95],
      part(0.3 * i, 0, 0.3 * (i + 1), 1),
    )
  }
}

export function sofaSeat(builder: Builder): void {
  boxAt(builder, [0, -0.12, 0.2], [3.4, 0.3, 1], COL.velvet)
  boxAt(builder, [0, 0.04, 0.2], [3.3, 0.06, 0.96], 0xc42234)
  boxAt(builder, [-1.45, 0.25, 0.15], [0.32, 0.55, 0.95], COL.velvet, M4.rotZ(-0.25))
  const rail: Vec3[] = [
    [-1.62, 0.5, 0.65],
    [-1.62, 0.62, 0.2],
    [-1.62, 0.55, -0.3],
  ]
  tube(builder, rail, [0.07, 0.08, 0.07], 8, COL.woodGold)
  const gilded = crestLine(-0.02, 0.06)
  tube(
    builder,
    gilded,
    gilded.map(() => 0.025),
    6,
    COL.woodGoldDark,
  )
  boxAt(builder, [0, 0.5, -0.6], [5, 2, 0.1], 0x1e1416)
}

/** The top line of the back, `dy` above it and `dz` before it. */
const crestLine = (dy: number, dz: number): Vec3[] =>
  Array.from({ length: 15 }, (_, i) => {
    const x = -1.6 + (3.2 * i) / 14
    return [x, backHeight(x) + 0.07 + dy, -0.43 + dz]
  })

/** The carved board along it. */
export function sofaCrest(builder: Builder): void {
  const upper = crestLine(0.2, -0.02)
  const lower = crestLine(-0.02, 0.05)
  for (let i = 0; i < 14; i++) {
    const corners = [upper[i], upper[i + 1], lower[i + 1], lower[i]] as const
    texQuad(builder, corners, 0.15, [0, 0.4, 0.9], part(0.25 * i, 0, 0.25 * (i + 1), 1))
  }
}
