// Houses of the ship-city: tiled roofs rimmed with plaster, white fronts between wooden posts, lattice windows, red doors.
import type { TilePen } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { Sides } from '../../kinds.ts'
import type { FaceRole, TileEnv } from '../../lands/kit.ts'
import { windowLit } from '../../lands/layer.ts'
import type { ShipPalette } from '../lands/palette.ts'

const { floor } = Math

export function roofTile(P: TilePen, Z: ShipPalette, { y }: TileEnv, open: Sides, eave: boolean): void {
  const [tile, lit, dark] = Z.roof
  const [, plaster, shade] = Z.face
  P(0, 0, 16, 16, tile)
  for (let x = 0; x < 16; x += 4) {
    P(x, 0, 1, 16, dark)
    P(x + 2, 0, 1, 16, lit)
  }
  for (let row = y % 2 ? 5 : 2; row < 16; row += 6) P(0, row, 16, 1, dark)
  if (open.u) {
    P(0, 0, 16, 3, plaster)
    P(0, 3, 16, 1, shade)
    P(0, 4, 16, 1, dark)
  }
  if (open.l) {
    P(0, 0, 3, 16, plaster)
    P(3, 0, 1, 16, shade)
  }
  if (open.r) {
    P(13, 0, 3, 16, plaster)
    P(12, 0, 1, 16, shade)
  }
  if (!eave) return
  P(0, 10, 16, 3, dark)
  for (let x = 1; x < 16; x += 4) {
    P(x, 10, 2, 1, lit)
    P(x, 11, 2, 1, tile)
  }
  P(0, 13, 16, 2, Z.trim[0])
  P(0, 15, 16, 1, Z.trim[1])
}

/** A pane of `w` × `h` behind a lattice. */
export function lattice(P: TilePen, Z: ShipPalette, x0: number, y0: number, w: number, h: number, lit: boolean): void {
  P(x0 - 1, y0 - 1, w + 2, h + 2, Z.post[0])
  P(x0, y0, w, h, lit ? Z.lit : Z.glass[0])
  if (!lit) P(x0, y0, 2, h, Z.glass[1])
  for (let x = x0 + 2; x < x0 + w; x += 3) P(x, y0, 1, h, Z.frame)
  for (let y = y0 + 2; y < y0 + h; y += 3) P(x0, y, w, 1, Z.frame)
}

function gate(P: TilePen, Z: ShipPalette, y: number, h: number): void {
  P(1, y, 14, h, Z.frame)
  for (let x = 2; x < 16; x += 3) P(x, y, 1, h, Z.jade)
}

function upperStorey(P: TilePen, Z: ShipPalette, kind: string, { x, y, top }: TileEnv): void {
  if (top) {
    P(0, 0, 16, 3, Z.trim[0])
    P(0, 3, 16, 1, Z.trim[1])
    if (x % 4 === 0) P(2, 1, 12, 1, Z.jade)
  }
  if (kind === 'window') lattice(P, Z, 4, top ? 6 : 3, 8, 10, windowLit(Z, x, y))
  else if (kind === 'housedoor') {
    const [leaf, lit, dark] = Z.door
    P(2, 6, 12, 10, dark)
    P(3, 7, 10, 9, leaf)
    P(3, 7, 10, 1, lit)
    P(7, 7, 2, 9, dark)
    P(3, 4, 10, 2, Z.gold)
  } else if (kind === 'gate') gate(P, Z, 4, 12)
}

function groundStorey(P: TilePen, Z: ShipPalette, kind: string, { x, y }: TileEnv): void {
  P(0, 13, 16, 3, Z.base)
  P(0, 13, 16, 1, Z.face[2])
  if (kind === 'window') lattice(P, Z, 4, 1, 8, 9, windowLit(Z, x, y))
  else if (kind === 'housedoor') {
    const [leaf, lit, dark] = Z.door
    P(2, 0, 12, 13, dark)
    P(3, 0, 10, 13, leaf)
    P(3, 0, 10, 1, lit)
    P(7, 0, 2, 13, dark)
    P(5, 6, 1, 2, Z.gold)
    P(10, 6, 1, 2, Z.gold)
  } else if (kind === 'gate') gate(P, Z, 0, 13)
}

export function faceTile(P: TilePen, Z: ShipPalette, role: FaceRole, kind: string, e: TileEnv, sides: Sides): void {
  const r = (i: number): number => hash(23 * e.x + i, 9 * e.y + i, 321)
  const [plaster, lit, dark] = Z.face
  const [post, postLit] = Z.post
  P(0, 0, 16, 16, plaster)
  if (r(2) > 0.6) P(floor(11 * r(3)), floor(11 * r(4)), 5, 2, lit)
  if (r(5) > 0.72) P.dither(floor(10 * r(6)), 4 + floor(6 * r(7)), 5, 5, dark, 1)
  if (!sides.l) {
    P(0, 0, 2, 16, post)
    P(0, 0, 1, 16, postLit)
    P(2, 0, 1, 16, dark)
  }
  if (!sides.r) {
    P(14, 0, 2, 16, post)
    P(15, 0, 1, 16, postLit)
    P(13, 0, 1, 16, dark)
  }
  if (role === 'high') upperStorey(P, Z, kind, e)
  else groundStorey(P, Z, kind, e)
}
