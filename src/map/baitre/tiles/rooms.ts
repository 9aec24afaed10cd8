// Inside the houses of Baitre: floors of wood, tiles and straw, rugs, panelled walls, and the beams above them.
import { mix } from '../../../art/colours.ts'
import type { TilePen, Tones } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { Sides } from '../../kinds.ts'
import type { FaceRole, TileEnv } from '../../lands/kit.ts'
import type { TownPalette } from '../lands.ts'
import { stones } from './streets.ts'

const { floor } = Math

const scatter =
  ({ x, y }: TileEnv) =>
  (n: number): number =>
    hash(13 * x + n, 7 * y + 3 * n, 221)

function planks(P: TilePen, [base, lit, dark]: Tones, e: TileEnv): void {
  const r = scatter(e)
  P(0, 0, 16, 16, base)
  for (let row = 0; row < 16; row += 4) {
    P(0, row, 16, 1, lit)
    P(0, row + 3, 16, 1, dark)
    P((5 * e.x + 3 * (4 * e.y + row)) % 16, row, 1, 4, dark)
  }
  if (r(1) > 0.85) P.dot(floor(14 * r(2)) + 1, floor(14 * r(3)) + 1, dark)
}

/** Runs on over all its tiles; only its outer edge has a border. */
function rug(P: TilePen, [base, lit, dark]: Tones, { x, y, same }: TileEnv): void {
  P(0, 0, 16, 16, base)
  if (!same.u) {
    P(0, 0, 16, 2, dark)
    P(0, 2, 16, 1, lit)
  }
  if (!same.d) {
    P(0, 13, 16, 1, lit)
    P(0, 14, 16, 2, dark)
  }
  if (!same.l) {
    P(0, 0, 2, 16, dark)
    P(2, 0, 1, 16, lit)
  }
  if (!same.r) {
    P(13, 0, 1, 16, lit)
    P(14, 0, 2, 16, dark)
  }
  if ((x + y) % 2 === 0) P.tri([8, 5, 11, 8, 8, 11, 5, 8], lit)
}

function straw(P: TilePen, [base, lit, dark]: Tones, e: TileEnv): void {
  const r = scatter(e)
  P(0, 0, 16, 16, base)
  for (let i = 0; i < 9; i++) {
    const [sx, sy] = [floor(14 * r(i)), floor(15 * r(i + 9))]
    P.line(sx, sy, sx + 2 + floor(3 * r(i + 18)), sy + (i % 3) - 1, i % 2 ? lit : dark)
  }
}

export function roomFloor(P: TilePen, Z: TownPalette, kind: string, e: TileEnv): void {
  if (kind === 'floor2') stones(P, e, Z.tile, 8, 8, 223)
  else if (kind === 'floor3') rug(P, Z.rug, e)
  else if (kind === 'floor4') straw(P, Z.straw, e)
  else planks(P, kind === 'floor5' ? Z.panel : Z.plank, e)
}

/** The room is open above: its walls are seen as dark boards with a lit rim. */
export function ceiling(
  P: TilePen,
  { panel: [panel, lit, dark] }: TownPalette,
  { x }: TileEnv,
  open: Sides,
  eave: boolean,
): void {
  const [board, joint, beam] = [0.5, 0.72, 0.3].map((shade) => mix(dark, '#140c10', shade))
  P(0, 0, 16, 16, board)
  for (let column = 0; column < 16; column += 8) P(column, 0, 1, 16, joint)
  if (x % 4 === 0) P(3, 0, 3, 16, beam)
  if (open.l) {
    P(0, 0, 3, 16, panel)
    P(0, 0, 1, 16, lit)
    P(3, 0, 1, 16, dark)
  }
  if (open.r) {
    P(13, 0, 3, 16, panel)
    P(15, 0, 1, 16, lit)
    P(12, 0, 1, 16, dark)
  }
  if (open.u) {
    P(0, 0, 16, 3, panel)
    P(0, 0, 16, 1, lit)
    P(0, 3, 16, 1, dark)
  }
  if (!eave) return
  P(0, 12, 16, 4, panel)
  P(0, 12, 16, 1, lit)
  P(0, 15, 16, 1, dark)
}

const SKY = '#bfe2f6'

export function roomFace(P: TilePen, Z: TownPalette, role: FaceRole, kind: string, { x }: TileEnv, sides: Sides): void {
  const [panel, lit, dark] = Z.panel
  const [leaf, leafLit, leafDark] = Z.door
  const isDoor = kind === 'housedoor' || kind === 'gate'
  P(0, 0, 16, 16, Z.plaster[0])
  if (!sides.l) P(0, 0, 2, 16, dark)
  if (!sides.r) P(14, 0, 2, 16, dark)
  if (role === 'high') {
    P(0, 0, 16, 3, panel)
    P(0, 2, 16, 1, dark)
    if (x % 4 === 0) {
      P(7, 3, 2, 13, panel)
      P(7, 3, 1, 13, lit)
    }
    if (kind === 'window') {
      P(3, 4, 10, 11, dark)
      P(4, 5, 8, 9, SKY)
      P(4, 5, 8, 2, '#ffffff')
      P(7, 5, 2, 9, dark)
      P(4, 9, 8, 1, dark)
      P(2, 14, 12, 2, panel)
    } else if (isDoor) {
      P(3, 4, 10, 12, dark)
      P(4, 5, 8, 11, leaf)
      P(4, 5, 8, 1, leafLit)
      P(7, 5, 2, 11, leafDark)
    }
    return
  }
  P(0, 4, 16, 12, panel)
  P(0, 4, 16, 1, lit)
  P(0, 5, 16, 1, dark)
  for (const column of [1, 6, 11]) {
    P(column, 7, 4, 6, lit)
    P(column + 1, 8, 2, 4, panel)
  }
  P(0, 15, 16, 1, '#000000')
  if (kind === 'window') {
    P(3, 0, 10, 5, dark)
    P(4, 0, 8, 4, SKY)
    P(7, 0, 2, 4, dark)
  } else if (isDoor) {
    P(3, 0, 10, 15, dark)
    P(4, 0, 8, 15, leaf)
    P(7, 0, 2, 15, leafDark)
    P(10, 7, 1, 2, '#c8a050')
  }
}
