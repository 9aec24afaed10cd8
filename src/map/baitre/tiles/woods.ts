// The edge of a forest: crowns from above, trunks in the shade below them.
import type { TilePen } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { Sides } from '../../kinds.ts'
import type { FaceRole, TileEnv } from '../../lands/kit.ts'
import type { TownPalette } from '../lands.ts'

const { floor } = Math

export function canopy(P: TilePen, { leaf }: TownPalette, { x, y }: TileEnv, open: Sides, eave: boolean): void {
  const r = (n: number): number => hash(17 * x + n, 5 * y + n, 225)
  const [base, lit, dark, sun] = leaf
  P(0, 0, 16, 16, dark)
  for (let i = 0; i < 4; i++) {
    const [cx, cy, size] = [floor(12 * r(i)) + 2, floor(12 * r(i + 4)) + 2, 3 + floor(3 * r(i + 8))]
    P.oval(cx, cy, size, size - 1, base)
    P.oval(cx - 1, cy - 1, size - 2, size - 2, lit)
    P.dot(cx - 2, cy - 2, sun)
  }
  if (open.u) {
    P(0, 0, 16, 2, dark)
    for (let column = 2; column < 16; column += 4) P.oval(column, 3, 3, 2, base)
  }
  if (open.l) P(0, 0, 1, 16, dark)
  if (open.r) P(15, 0, 1, 16, dark)
  if (!eave) return
  for (let column = 0; column < 16; column += 3) P(column, 14, 2, 1 + floor(2 * r(column + 30)), base)
}

export function forestFace(P: TilePen, Z: TownPalette, role: FaceRole, { x, y }: TileEnv): void {
  const r = (n: number): number => hash(23 * x + n, 9 * y + n, 227)
  const [leaf, leafLit, leafDark] = Z.leaf
  if (role === 'high') {
    P(0, 0, 16, 16, leafDark)
    for (let i = 0; i < 3; i++) {
      const [cx, cy] = [floor(14 * r(i)) + 1, floor(8 * r(i + 3)) + 2]
      P.oval(cx, cy, 4, 3, leaf)
      P.oval(cx - 1, cy - 1, 2, 1, leafLit)
    }
    for (let column = 0; column < 16; column += 3) P(column, 13, 2, 3, '#14301a')
    return
  }
  const [bark, barkLit, barkDark] = Z.bark
  const trunk = floor(9 * r(7)) + 2
  P(0, 0, 16, 16, '#16301a')
  P(trunk, 0, 4, 16, bark)
  P(trunk, 0, 1, 16, barkLit)
  P(trunk + 3, 0, 1, 16, barkDark)
  if (r(8) > 0.5) P((trunk + 8) % 13, 0, 2, 14, barkDark)
  P(0, 0, 16, 3, leaf)
  for (let column = 2; column < 16; column += 4) P.oval(column, 3, 2, 1, leaf)
  P(0, 13, 16, 3, Z.grass[3])
  for (let column = 1; column < 16; column += 2) P(column, 13 - floor(3 * r(column + 12)), 1, 3, Z.grass[2])
}
