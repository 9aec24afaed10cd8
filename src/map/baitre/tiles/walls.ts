// Walls of ashlar with battlements, and the roof of a cave.
import type { TilePen } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { Sides } from '../../kinds.ts'
import type { FaceRole, TileEnv } from '../../lands/kit.ts'
import type { TownPalette } from '../lands.ts'

const { floor } = Math

export function wallTop(P: TilePen, { stone: [base, lit, dark, deep] }: TownPalette, open: Sides, eave: boolean): void {
  P(0, 0, 16, 16, base)
  for (let row = 0; row < 16; row += 4) {
    P(0, row, 16, 1, dark)
    for (let column = row % 8 ? 0 : 4; column < 16; column += 8) P(column, row, 1, 4, dark)
  }
  if (open.u) {
    P(0, 0, 16, 2, lit)
    P(0, 2, 16, 1, dark)
  }
  if (open.l) P(0, 0, 1, 16, deep)
  if (open.r) P(15, 0, 1, 16, deep)
  if (!eave) return
  P(0, 13, 16, 3, lit)
  P(0, 15, 16, 1, dark)
}

function battlements(P: TilePen, [base, lit, dark, deep]: readonly string[]): void {
  P(0, 0, 16, 6, base)
  P(6, 0, 4, 4, dark)
  P(6, 3, 4, 1, deep)
  for (const x of [0, 10]) {
    P(x, 0, 6, 1, lit)
    P(x, 0, 1, 5, lit)
    P(x + 5, 1, 1, 4, dark)
  }
  P(0, 5, 16, 1, dark)
}

export function stoneFace(P: TilePen, Z: TownPalette, role: FaceRole, kind: string, e: TileEnv, sides: Sides): void {
  const { x, y, top } = e
  const r = (n: number): number => hash(29 * x + n, 3 * y + n, 229)
  const [base, lit, dark, deep] = Z.stone
  const isHigh = role === 'high'
  P(0, 0, 16, 16, base)
  for (let row = 0; row < 16; row += 4) {
    P(0, row, 16, 1, lit)
    P(0, row + 3, 16, 1, dark)
    for (let column = (row + 4 * y) % 8 ? 2 : 6; column < 16; column += 8) P(column, row, 1, 3, dark)
  }
  if (r(1) > 0.7) {
    const column = floor(10 * r(2)) + 2
    P(column, 12, 4, 1, Z.moss)
    P(column + 1, 13, 2, 1, Z.moss)
  }
  if (!sides.l) P(0, 0, 2, 16, deep)
  if (!sides.r) P(14, 0, 2, 16, deep)
  if (isHigh && top && !Z.dungeon) battlements(P, Z.stone)
  if (kind === 'window') {
    const row = isHigh ? 5 : 3
    P(6, row - 1, 4, 1, lit)
    P(7, row, 2, 7, '#1a1410')
  } else if (kind === 'housedoor') {
    const [leaf, leafLit, leafDark] = Z.door
    const row = isHigh ? 5 : 1
    P(4, row, 8, 16 - row, leaf)
    P(4, row, 8, 1, leafLit)
    P(7, row + 1, 2, 15 - row, leafDark)
  }
  if (isHigh) return
  P(0, 14, 16, 2, deep)
  for (let column = 0; column < 16; column += 3) if (r(column + 9) > 0.5) P(column, 13, 1, 2, Z.grass[2])
}

/** Nothing but the dark, and the edge that the lamps reach. */
export function caveTop(
  P: TilePen,
  { stone: [, lit, dark, deep] }: TownPalette,
  { x, y }: TileEnv,
  open: Sides,
  eave: boolean,
): void {
  const r = (n: number): number => hash(19 * x + n, 7 * y + n, 239)
  P(0, 0, 16, 16, '#121218')
  for (let i = 0; i < 4; i++) P(floor(14 * r(i)), floor(14 * r(i + 5)), 2, 1, '#1e1e28')
  if (open.l) P(0, 0, 2, 16, deep)
  if (open.r) P(14, 0, 2, 16, deep)
  if (open.u) P(0, 0, 16, 2, deep)
  if (!eave) return
  P(0, 13, 16, 3, dark)
  P(0, 13, 16, 1, lit)
}
