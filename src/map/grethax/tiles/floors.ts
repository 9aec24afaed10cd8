// Everything that one walks on aboard the ship-city: pavement, gilded inlays, planks, lacquer, sand, and what lies below its quays.
import type { TilePainter, TilePen, Tones } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { TileEnv } from '../../lands/kit.ts'
import type { ShipPalette } from '../lands/palette.ts'
import { paintSea } from './water.ts'

type Place = Pick<TileEnv, 'x' | 'y'>
type Floor = (P: TilePen, Z: ShipPalette, e: TileEnv) => void

const { floor } = Math

/** Long slabs, shifted by half a slab on every other row. */
export function slabs(P: TilePainter, { ground: [stone, lit, dark], seam }: ShipPalette, { x, y }: Place): void {
  const odd = y % 2
  P(0, 0, 16, 16, stone)
  P(0, 15, 16, 1, dark)
  P(odd ? 7 : 15, 0, 1, 15, dark)
  P(odd ? 8 : 0, 0, 7, 1, lit)
  if (hash(3 * x + odd, y, 301) > 0.7) {
    P(2 + floor(9 * hash(3 * x + odd, y, 301)), 4 + floor(8 * hash(x, y, 303)), 3, 1, lit)
    P(1 + floor(11 * hash(x, y, 305)), 10, 2, 1, dark)
  }
  if (!seam) return
  if (x % 6 === 0) P(7, 0, 2, 16, seam)
  if (y % 6 === 0) P(0, 7, 16, 2, seam)
}

function cracked(P: TilePen, { ground: [stone, lit, dark], seam, jade }: ShipPalette, { x, y }: Place): void {
  const r = (i: number): number => hash(11 * x + i, 17 * y + i, 391)
  P(0, 0, 16, 16, stone)
  if (r(1) > 0.5) P(0, 0, 16, 1, lit)
  if (r(2) > 0.55) P(0, 3 + floor(10 * r(3)), 16, 1, dark)
  if (r(4) > 0.55) P(3 + floor(10 * r(5)), 0, 1, 16, dark)
  if (r(6) > 0.74) {
    const [x0, y0] = [floor(8 * r(7)), floor(8 * r(8))]
    P.line(x0, y0, 8 + floor(7 * r(9)), 8 + floor(7 * r(10)), seam ?? jade)
  }
  if (r(11) > 0.86) P(2 + floor(9 * r(12)), 3 + floor(9 * r(13)), 4, 2, lit)
}

function sandy(P: TilePen, { ground2: [sand, lit, dark] }: ShipPalette, { x, y, same }: TileEnv): void {
  const r = (i: number): number => hash(7 * x + i, 13 * y + i, 393)
  P(0, 0, 16, 16, sand)
  for (let i = 0; i < 6; i++) P(floor(15 * r(i)), floor(15 * r(i + 7)), 2, 1, i % 2 ? lit : dark)
  if (!same.u) P(0, 0, 16, 2, lit)
}

function planks(P: TilePen, [wood, lit, dark]: Tones, { x, y }: Place): void {
  P(0, 0, 16, 16, wood)
  for (let row = 0; row < 16; row += 4) {
    P(0, row, 16, 1, lit)
    P(0, row + 3, 16, 1, dark)
    P((5 * x + 3 * (4 * y + row)) % 16, row, 1, 4, dark)
  }
}

/** A mosaic; a field of it is framed in gold as a whole. */
function inlaid(P: TilePen, { ground2: [stone, lit, dark], gold }: ShipPalette, { x, y, same }: TileEnv): void {
  P(0, 0, 16, 16, stone)
  P(0, 15, 16, 1, dark)
  P(15, 0, 1, 16, dark)
  if ((x + y) % 2 === 0) {
    for (let i = 0; i < 4; i++) {
      P(8 - i, 5 + i, 2 * i + 1, 1, lit)
      P(8 - i, 11 - i, 2 * i + 1, 1, lit)
    }
    P(7, 7, 2, 2, dark)
  }
  if (!same.u) {
    P(0, 0, 16, 1, gold)
    P(0, 1, 16, 1, lit)
  }
  if (!same.d) {
    P(0, 14, 16, 1, lit)
    P(0, 15, 16, 1, gold)
  }
  if (!same.l) {
    P(0, 0, 1, 16, gold)
    P(1, 0, 1, 16, lit)
  }
  if (!same.r) {
    P(14, 0, 1, 16, lit)
    P(15, 0, 1, 16, gold)
  }
}

const decking: Floor = (P, Z, e) => {
  const [lit, dark] = Z.trim
  planks(P, Z.wood, e)
  if (!e.same.u) {
    P(0, 0, 16, 2, dark)
    P(0, 0, 16, 1, lit)
  }
  if (!e.same.d) {
    P(0, 14, 16, 2, dark)
    P(0, 14, 16, 1, lit)
  }
}

const lacquered: Floor = (P, { lacquer: [base, lit, dark], gold }, { x, y }) => {
  P(0, 0, 16, 16, base)
  P(0, 0, 16, 1, lit)
  P(0, 0, 1, 16, lit)
  P(15, 0, 1, 16, dark)
  P(0, 15, 16, 1, dark)
  if ((x + y) % 2) return
  for (let i = 0; i < 5; i++) {
    P(8 - i, 4 + i, 2 * i + 1, 1, gold)
    P(8 - i, 12 - i, 2 * i + 1, 1, gold)
  }
}

const road: Floor = (P, { road: [stone, lit, dark] }, { x, y }) => {
  P(0, 0, 16, 16, dark)
  P(1, 1, 14, 14, hash(x, y, 313) > 0.6 ? lit : stone)
  P(1, 1, 14, 1, lit)
  if (hash(13 * x + 1, 7 * y + 3, 311) > 0.8) P(4, 6, 5, 1, dark)
}

const stairs: Floor = (P, { road: [stone, lit, dark], trim }, { same }) => {
  P(0, 0, 16, 16, stone)
  for (let y = 0; y < 16; y += 4) {
    P(0, y, 16, 1, lit)
    P(0, y + 3, 16, 1, dark)
  }
  if (!same.l) P(0, 0, 2, 16, trim[0])
  if (!same.r) P(14, 0, 2, 16, trim[0])
}

const bridge: Floor = (P, Z, e) => {
  planks(P, Z.wood, e)
  P(0, 0, 16, 2, Z.trim[1])
  P(0, 14, 16, 2, Z.trim[1])
}

const doorstep: Floor = (P, { door: [leaf, lit, dark] }) => {
  P(0, 0, 16, 16, dark)
  P(2, 0, 12, 16, leaf)
  P(3, 0, 1, 16, lit)
}

/** By day the sea of air has swells; at night there are stars in it. */
const chasm: Floor = (P, Z, { x, y, same }) => {
  const r = (i: number): number => hash(13 * x + i, 7 * y + 3 * i, 311)
  const [depth, light, dark] = Z.drop
  if (Z.night > 0.3) {
    P(0, 0, 16, 16, depth)
    P.dither(0, 0, 16, 16, dark, x + y)
    if (!Z.noStars && r(1) > 0.72) P.dot(floor(15 * r(2)), floor(15 * r(3)), r(4) > 0.6 ? '#ffffff' : light)
  } else paintSea(P, Z.drop, x, y)
  if (same.u) return
  const [edge, shade] = Z.lip
  P(0, 0, 16, 5, edge)
  P(0, 1, 16, 1, shade)
  P(0, 5, 16, 1, shade)
}

const pavement: Floor = (P, Z, e) => (Z.crack ? cracked : slabs)(P, Z, e)

const FLOORS: Readonly<Record<string, Floor | undefined>> = {
  floor: pavement,
  floor2: (P, Z, e) => (Z.sand ? sandy : inlaid)(P, Z, e),
  floor3: (P, Z, e) => planks(P, Z.ground3, e),
  floor4: decking,
  floor5: lacquered,
  road,
  stairs,
  bridge,
  door: doorstep,
  chasm,
}

export const floorPaint = (P: TilePen, Z: ShipPalette, kind: string, e: TileEnv): void => (FLOORS[kind] ?? slabs)(P, Z, e)
