// The edge of a forest: crowns from above, trunks in the shade below, and leaves that hang out over the meadow.
import type { Area, TilePen } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { Sides } from '../../kinds.ts'
import type { FaceRole, TileEnv } from '../../lands/kit.ts'
import { TILE_U } from '../../layer.ts'
import type { TownPalette } from '../lands.ts'

const { floor } = Math

/** A clump of leaves with the sun on its upper left. */
function clump(P: TilePen, { leaf: [base, lit, dark, sun] }: TownPalette, x: number, y: number, r: number): void {
  P.oval(x + 1, y + 1, r, r - 1, dark)
  P.oval(x, y, r, r - 1, base)
  P.oval(x - 1, y - 1, r - 2, Math.max(1, r - 2), lit)
  P(x - 2, y - 2, 2, 1, sun)
}

export function canopy(P: TilePen, Z: TownPalette, { x, y }: TileEnv, open: Sides, eave: boolean): void {
  const r = (n: number): number => hash(17 * x + n, 5 * y + n, 225)
  const [base, , dark] = Z.leaf
  P(0, 0, 16, 16, dark)
  for (let i = 0; i < 4; i++) clump(P, Z, floor(12 * r(i)) + 2, floor(12 * r(i + 4)) + 2, 3 + floor(3 * r(i + 8)))
  if (open.u) {
    P(0, 0, 16, 2, dark)
    for (const column of [2, 6, 10, 14]) P.oval(column, 3, 3, 2, base)
  }
  if (!eave) return
  for (let column = 0; column < 16; column += 3) P(column, 14, 2, 1 + floor(2 * r(column + 30)), base)
}

export function forestFace(P: TilePen, Z: TownPalette, role: FaceRole, { x, y }: TileEnv): void {
  const r = (n: number): number => hash(23 * x + n, 9 * y + n, 227)
  const [base, lit, dark] = Z.leaf
  if (role === 'high') {
    P(0, 0, 16, 16, dark)
    for (let i = 0; i < 3; i++) {
      const [cx, cy] = [floor(14 * r(i)) + 1, floor(8 * r(i + 3)) + 2]
      P.oval(cx, cy, 4, 3, base)
      P.oval(cx - 1, cy - 1, 2, 1, lit)
    }
    for (let column = 0; column < 16; column += 3) P(column, 13, 2, 3, '#14301a')
    return
  }
  const [bark, barkLit, barkDark] = Z.bark
  P(0, 0, 16, 16, '#16301a')
  if (r(8) > 0.5) P((floor(9 * r(7)) + 10) % 13, 0, 2, 14, barkDark)
  const trunk = floor(9 * r(7)) + 2
  P(trunk, 0, 4, 16, bark)
  P(trunk, 0, 1, 16, barkLit)
  P(trunk + 3, 0, 1, 16, barkDark)
  P(0, 0, 16, 3, base)
  for (const column of [2, 6, 10, 14]) P.oval(column, 3, 2, 1, base)
  P(0, 13, 16, 3, Z.grass[3])
  for (let column = 1; column < 16; column += 2) P(column, 13 - floor(3 * r(column + 12)), 1, 3, Z.grass[2])
}

/** Leaves over the straight edges between wood and meadow, once all tiles are painted. */
export function forestEdge(P: TilePen, Z: TownPalette, tiles: Area, kindAt: (x: number, y: number) => string): void {
  if (Z.wall !== 'forest') return
  const [x0, y0, x1, y1] = tiles
  const isOpen = (x: number, y: number): boolean => kindAt(x, y) !== 'wall'
  for (let y = y0; y < y1; y++) {
    for (let x = x0; x < x1; x++) {
      if (isOpen(x, y)) continue
      const r = (n: number): number => hash(17 * x + n, 5 * y + n, 241)
      P.at(TILE_U * x, TILE_U * y)
      // The lowest row of a wood shows trunks, not leaves.
      const low = isOpen(x, y + 1)
      for (const side of [-1, 1]) {
        if (!isOpen(x + side, y)) continue
        const edge = side < 0 ? 0 : 15
        if (!low)
          for (let i = 0; i < 2; i++) clump(P, Z, edge + side * floor(3 * r(i + side + 2)), 4 + 8 * i, 4 + floor(2 * r(i + 6)))
        else clump(P, Z, edge, 12, 4)
      }
      if (isOpen(x, y - 1)) for (let i = 0; i < 3; i++) clump(P, Z, 2 + 5 * i, 1 - floor(3 * r(i + 9)), 4)
      if (low)
        for (let i = 0; i < 6; i++) P(floor(16 * r(i + 12)), 14 + floor(2 * r(i + 20)), 1, 4, i % 2 ? Z.grass[2] : Z.grass[0])
    }
  }
}
