// The edge of a forest: crowns from above, trunks in the shade below them.
import { context2d, mkCanvas } from '../../../art/canvas.ts'
import { pen, type TilePen } from '../../../art/tile-pen.ts'
import { canvasCache } from '../../../core/cache.ts'
import { hash } from '../../../core/math.ts'
import type { Sides } from '../../kinds.ts'
import type { FaceRole, TileEnv } from '../../lands/kit.ts'
import type { Four, TownPalette } from '../lands.ts'

const { floor, max } = Math

const clumps = canvasCache(0.1)

/** A clump of leaves with the sun on its upper left. Woods have thousands of them. */
export function clump(P: TilePen, [base, lit, dark, sun]: Four, x: number, y: number, r: number): void {
  const picture = clumps.get(`${r}${base}${lit}`, () => {
    const canvas = mkCanvas(2 * r + 2, 2 * r + 1)
    const Q = pen(context2d(canvas), r, r)
    Q.oval(1, 1, r, r - 1, dark)
    Q.oval(0, 0, r, r - 1, base)
    Q.oval(-1, -1, r - 2, max(1, r - 3), lit)
    Q(-2, 1 - r + 1, 2, 1, sun)
    Q(r - 2, 1, 1, 1, dark)
    return canvas
  })
  P.g.drawImage(picture, P.ox + x - r, P.oy + y - r)
}

function leaves(P: TilePen, { leaf }: TownPalette, r: (n: number) => number): void {
  P(0, 0, 16, 16, leaf[2])
  for (let i = 0; i < 5; i++) clump(P, leaf, floor(15 * r(i)), 1 + floor(13 * r(i + 5)), 4 + floor(2 * r(i + 10)))
}

export function canopy(P: TilePen, Z: TownPalette, { x, y }: TileEnv, open: Sides): void {
  leaves(P, Z, (n) => hash(17 * x + n, 5 * y + n, 225))
  if (open.u) P(0, 0, 16, 1, Z.leaf[2])
}

export function forestFace(P: TilePen, Z: TownPalette, role: FaceRole, { x, y }: TileEnv): void {
  const r = (n: number): number => hash(23 * x + n, 9 * y + n, 227)
  if (role === 'high') return leaves(P, Z, r)
  const [bark, barkLit, barkDark] = Z.bark
  const shade = '#16301a'
  P(0, 0, 16, 16, shade)
  const trunk = floor(9 * r(7)) + 2
  if (r(8) > 0.5) P((trunk + 8) % 13, 0, 2, 14, barkDark)
  P(trunk, 0, 4, 14, bark)
  P(trunk, 0, 1, 14, barkLit)
  P(trunk + 3, 0, 1, 14, barkDark)
  P(trunk - 1, 12, 6, 2, barkDark)
  P(0, 13, 16, 3, Z.grass[3])
  for (let column = 1; column < 16; column += 2)
    P(column, 12 - floor(4 * r(column + 12)), 1, 5, Z.grass[column % 4 === 1 ? 2 : 3])
}
