// Hills of earth with grass on top.
import type { TilePen } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { Sides } from '../../kinds.ts'
import type { FaceRole, TileEnv } from '../../lands/kit.ts'
import type { TownPalette } from '../lands.ts'

const { floor } = Math

export function rockFace(P: TilePen, Z: TownPalette, role: FaceRole, { x, y, capTop }: TileEnv): void {
  const r = (n: number): number => hash(5 * x + n, 11 * y + n, 221)
  const [base, lit, dark, deep] = Z.cliff
  P(0, 0, 16, 16, base)
  for (const row of [3, 8, 13]) {
    P(0, row, 16, 1, dark)
    P(0, row + 1, 16, 1, lit)
  }
  for (let i = 0; i < 2; i++) {
    const [sx, sy] = [floor(12 * r(i)) + 1, floor(12 * r(i + 3)) + 1]
    P(sx, sy, 3, 2, Z.stone[2])
    P(sx, sy, 3, 1, Z.stone[1])
  }
  if (role === 'low') {
    P(0, 13, 16, 3, dark)
    P(0, 15, 16, 1, deep)
    for (const column of [1, 4, 7, 10, 13]) if (r(column + 7) > 0.4) P(column, 13, 1, 2, Z.grass[2])
  }
  if (role !== 'high' && !capTop) return
  const [turf, turfLit, turfDark] = Z.turf
  P(0, 0, 16, 3, turf)
  P(0, 0, 16, 1, turfLit)
  for (let column = 0; column < 16; column += 2) P(column, 3, 1, 1 + floor(3 * r(column + 11)), turfDark)
}

export function rockTop(P: TilePen, { turf: [turf, lit, dark], cliff }: TownPalette, { x, y, deep }: TileEnv, open: Sides): void {
  const r = (n: number): number => hash(7 * x + n, 3 * y + n, 223)
  P(0, 0, 16, 16, turf)
  if (deep) P.dither(0, 0, 16, 16, dark, x + y)
  for (let i = 0; i < 3; i++) {
    const [tx, ty] = [floor(14 * r(i)) + 1, floor(13 * r(i + 4)) + 2]
    P(tx, ty, 1, 2, dark)
    P(tx + 1, ty - 1, 1, 2, lit)
  }
  if (open.l) {
    P(0, 0, 2, 16, cliff[0])
    P(0, 0, 1, 16, cliff[3])
  }
  if (open.r) {
    P(14, 0, 2, 16, cliff[0])
    P(15, 0, 1, 16, cliff[3])
  }
  if (!open.u) return
  P(0, 0, 16, 1, cliff[3])
  P(0, 1, 16, 1, lit)
}
