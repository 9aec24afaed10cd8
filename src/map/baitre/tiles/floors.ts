// Everything that one walks on around Baitre.
import type { TilePen, Tones } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { TileEnv } from '../../lands/kit.ts'
import type { TownPalette } from '../lands.ts'
import { fringe, grass } from './meadow.ts'
import { roomFloor } from './rooms.ts'
import { townFloor } from './streets.ts'
import { bridge, water } from './water.ts'

const { floor } = Math

type Scatter = (n: number) => number

function flowers(P: TilePen, { bloom, grass: [, , stem] }: TownPalette, r: Scatter): void {
  for (let i = 0; i < 3; i++) {
    const [x, y] = [floor(12 * r(i)) + 2, floor(11 * r(i + 5)) + 3]
    const petals = bloom[floor(r(i + 10) * bloom.length)]
    P(x, y + 1, 1, 2, stem)
    P(x - 1, y, 3, 1, petals)
    P(x, y - 1, 1, 3, petals)
    P(x, y, 1, 1, petals === '#ffe060' ? '#c87a1a' : '#ffe060')
  }
}

function earth(P: TilePen, [base, lit, dark]: Tones, { x, y }: TileEnv, r: Scatter): void {
  P(0, 0, 16, 16, base)
  P.dither(0, 0, 16, 16, dark, 3 * x + y)
  for (let i = 0; i < 3; i++) {
    const [cx, cy] = [floor(13 * r(i)) + 1, floor(13 * r(i + 4)) + 1]
    P(cx, cy, 2, 1, lit)
    P(cx, cy + 1, 2, 1, dark)
  }
}

/** Furrows with sprouts in them. */
function crops(P: TilePen, { field: [base, lit, dark], grass }: TownPalette, { x }: TileEnv): void {
  P(0, 0, 16, 16, base)
  for (let row = 1; row < 16; row += 4) {
    P(0, row, 16, 1, dark)
    P(0, row + 1, 16, 1, lit)
  }
  for (let row = 2; row < 16; row += 4) {
    for (let column = 2 + ((x + row) % 3); column < 16; column += 5) {
      P(column, row - 2, 1, 2, grass[2])
      P(column + 1, row - 3, 1, 2, grass[1])
    }
  }
}

function sand(P: TilePen, [base, lit, dark]: Tones, r: Scatter): void {
  P(0, 0, 16, 16, base)
  for (let i = 0; i < 4; i++) P.dot(floor(16 * r(i)), floor(16 * r(i + 6)), i % 2 ? lit : dark)
}

function path(P: TilePen, [base, lit, dark]: Tones, { x, y }: TileEnv, r: Scatter): void {
  P(0, 0, 16, 16, base)
  for (let i = 0; i < 5; i++) P(floor(14 * r(i)) + 1, floor(14 * r(i + 7)) + 1, 2, 1, i % 2 ? lit : dark)
  if ((x + y) % 3) return
  P.dot(3, 7, dark)
  P.dot(11, 3, dark)
  P(9, 12, 2, 1, lit)
}

function steps(P: TilePen, { cliff: [base, lit, dark], turf }: TownPalette): void {
  for (let row = 0; row < 16; row += 4) {
    P(0, row, 16, 4, base)
    P(0, row, 16, 1, lit)
    P(0, row + 3, 16, 1, dark)
  }
  P(0, 0, 2, 16, turf[2])
  P(14, 0, 2, 16, turf[2])
}

function sill(P: TilePen, [base, lit, dark]: Tones): void {
  P(0, 0, 16, 16, dark)
  P(2, 0, 12, 16, base)
  P(3, 0, 1, 16, lit)
}

export function floorPaint(P: TilePen, Z: TownPalette, kind: string, e: TileEnv): void {
  if (Z.inside) return roomFloor(P, Z, kind, e)
  if (Z.town && townFloor(P, Z, kind, e)) return
  const r: Scatter = (n) => hash(13 * e.x + n, 7 * e.y + 3 * n, 211)
  switch (kind) {
    case 'floor3':
      earth(P, Z.dirt, e, r)
      return fringe(P, Z, e)
    case 'floor4':
      return crops(P, Z, e)
    case 'floor5':
      sand(P, Z.sand, r)
      return fringe(P, Z, e)
    case 'road':
      path(P, Z.path, e, r)
      return fringe(P, Z, e)
    case 'chasm':
      return water(P, Z, e)
    case 'bridge':
      return bridge(P, Z, e)
    case 'stairs':
      return steps(P, Z)
    case 'door':
      return sill(P, Z.door)
    default:
      grass(P, Z, e)
      if (kind === 'floor2') flowers(P, Z, r)
  }
}
