// Everything that one walks on around Baitre.
import type { TilePen, Tones } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { TileEnv } from '../../lands/kit.ts'
import type { TownPalette } from '../lands.ts'
import { fringe, grass } from './meadow.ts'
import { roomFloor, rug } from './rooms.ts'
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

function earth(P: TilePen, [base, lit, dark]: Tones, r: Scatter): void {
  P(0, 0, 16, 16, base)
  for (let i = 0; i < 3; i++) {
    const [x, y] = [floor(13 * r(i)) + 1, floor(13 * r(i + 4)) + 1]
    P(x, y, 2, 1, lit)
    P(x, y + 1, 2, 1, dark)
  }
  for (let i = 0; i < 6; i++) P(floor(16 * r(i + 20)), floor(16 * r(i + 27)), 1, 1, i % 2 ? dark : lit)
}

/** Furrows with young green in them. */
function crops(P: TilePen, Z: TownPalette, { x }: TileEnv): void {
  const [base, lit, dark] = Z.field
  P(0, 0, 16, 16, base)
  for (let row = 1; row < 16; row += 4) {
    P(0, row, 16, 1, dark)
    P(0, row + 1, 16, 1, lit)
  }
  for (let row = 2; row < 16; row += 4) {
    for (let column = 2 + ((x + row) % 3); column < 15; column += 5) {
      P(column - 1, row - 1, 3, 2, Z.grass[2])
      P(column - 1, row - 2, 1, 2, Z.grass[0])
      P(column + 1, row - 2, 1, 2, Z.grass[1])
      P(column, row - 1, 1, 1, Z.grass[1])
    }
  }
}

function specks(P: TilePen, [base, lit, dark]: Tones, n: number, w: number, r: Scatter): void {
  P(0, 0, 16, 16, base)
  for (let i = 0; i < n; i++) P(floor((17 - w) * r(i)), floor(15 * r(i + 7)), w, 1, i % 2 ? lit : dark)
}

function steps(P: TilePen, { cliff: [base, lit, dark], turf }: TownPalette, { same }: TileEnv): void {
  for (let row = 0; row < 16; row += 4) {
    P(0, row, 16, 4, base)
    P(0, row, 16, 1, lit)
    P(0, row + 3, 16, 1, dark)
  }
  if (!same.l) P(0, 0, 2, 16, turf[2])
  if (!same.r) P(14, 0, 2, 16, turf[2])
}

function sill(P: TilePen, [base, lit, dark]: Tones): void {
  P(0, 0, 16, 16, dark)
  P(2, 0, 12, 16, base)
  P(3, 0, 1, 16, lit)
}

export function floorPaint(P: TilePen, Z: TownPalette, kind: string, e: TileEnv): void {
  if (Z.inside) return roomFloor(P, Z, kind, e)
  if (Z.dungeon && kind === 'floor3') return rug(P, Z.rug, e)
  if (Z.town && townFloor(P, Z, kind, e)) return
  const r: Scatter = (n) => hash(13 * e.x + n, 7 * e.y + 3 * n, 211)
  switch (kind) {
    case 'floor3':
      earth(P, Z.dirt, r)
      return fringe(P, Z, e)
    case 'floor4':
      // A field ends before its fence.
      return e.k === 'fence' ? grass(P, Z, e) : crops(P, Z, e)
    case 'floor5':
      specks(P, Z.sand, 4, 1, r)
      return fringe(P, Z, e)
    case 'road':
      specks(P, Z.path, 5, 2, r)
      return fringe(P, Z, e)
    case 'chasm':
      return water(P, Z, e)
    case 'bridge':
      return bridge(P, Z, e)
    case 'stairs':
      return steps(P, Z, e)
    case 'door':
      return sill(P, Z.door)
    default:
      grass(P, Z, e)
      if (kind === 'floor2') flowers(P, Z, r)
  }
}
