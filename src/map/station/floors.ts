// The station's floors: plates, glass, striped lanes, gratings, mats, stairs, doors, and the railings along holes.
import type { TilePen } from '../../art/tile-pen.ts'
import { hash } from '../../core/math.ts'
import type { Ground } from '../ground.ts'
import type { Sides } from '../kinds.ts'
import type { Zone } from './zones.ts'

/**
 * Fills one tile of 16 by 16. The flags in same tell which neighbours have the same floor, and r
 * gives the tile's own repeatable noise for a number i.
 */
type Painter = (P: TilePen, Z: Zone, x: number, y: number, same: Sides, r: (i: number) => number) => void

/**
 * A kind without an entry here is painted as plates.
 */
const FLOORS: Readonly<Record<string, Painter | undefined>> = {
  floor2(P, { glass: [base, lit, dark] }, x, y, same, r) {
    P(0, 0, 16, 16, dark)
    P(1, 1, 14, 14, base)
    P.dither(1, 1, 14, 14, dark, (x + y) % 2)
    P(1, 7, 14, 1, lit)
    P(7, 1, 1, 14, lit)
    // Some tiles get a white spot. With r from 0 to just below 1 it lands on 3 to 12, clear of the
    // border; 0.5 gives 8.
    if (r(1) > 0.6) P.dot(3 + Math.floor(10 * r(2)), 3 + Math.floor(10 * r(3)), '#ffffff')
    // An edge is drawn only where the floor changes, so tiles of one kind join into a single
    // framed area.
    if (!same.u) P(0, 0, 16, 1, lit)
    if (!same.d) P(0, 15, 16, 1, lit)
    if (!same.l) P(0, 0, 1, 16, lit)
    if (!same.r) P(15, 0, 1, 16, lit)
  },
  floor3(P, { accent: [base, lit, dark], trim, trimDk }, _x, _y, same) {
    P(0, 0, 16, 16, base)
    for (const row of [3, 7, 11, 15]) P(0, row, 16, 1, dark)
    // Lit on every tile; the next line replaces it with trim where the area ends, so it must come
    // first.
    P(0, 0, 16, 1, lit)
    if (!same.u) P(0, 0, 16, 1, trim)
    if (!same.d) P(0, 15, 16, 1, trimDk)
    if (!same.l) P(0, 0, 1, 16, trimDk)
    if (!same.r) P(15, 0, 1, 16, trimDk)
  },
  floor4(P, { metal: [base, lit, dark] }, _x, _y, same) {
    P(0, 0, 16, 16, dark)
    // Odd rows start at column 0 and even rows at 1, which staggers the squares: row 1 has 0, 3,
    // 6, row 4 has 1, 4, 7.
    for (const row of [1, 4, 7, 10, 13]) for (let col = row % 2 ? 0 : 1; col < 16; col += 3) P(col, row, 2, 2, base)
    P(0, 0, 16, 1, lit)
    if (!same.l) P(0, 0, 1, 16, lit)
  },
  floor5(P, { mat: [base, lit, dark] }, x, y, same) {
    P(0, 0, 16, 16, base)
    P.dither(0, 0, 16, 16, dark, (x + y) % 2)
    if (!same.u) P(0, 0, 16, 1, lit)
    if (!same.d) P(0, 15, 16, 1, dark)
  },
  stairs(P, { metal: [base, lit, dark], trim }) {
    for (let row = 0; row < 16; row += 4) {
      P(0, row, 16, 4, base)
      P(0, row, 16, 1, lit)
      P(0, row + 3, 16, 1, dark)
    }
    P(0, 0, 1, 16, trim)
    P(15, 0, 1, 16, trim)
  },
  door(P, { floor: [base, lit], metal, strip, seam }) {
    P(0, 0, 16, 16, base)
    P(2, 0, 12, 16, lit)
    P(0, 0, 1, 16, metal[0])
    P(15, 0, 1, 16, metal[0])
    P(1, 0, 1, 16, strip)
    P(14, 0, 1, 16, strip)
    for (const row of [2, 6, 10, 14]) P(5, row, 6, 1, seam)
  },
}

const plates: Painter = (P, { floor: [base, lit, dark], seam, strip }, x, y, _same, r) => {
  P(0, 0, 16, 16, base)
  P(0, 0, 16, 1, lit)
  P(0, 0, 1, 16, lit)
  P(15, 0, 1, 16, dark)
  P(0, 15, 16, 1, dark)
  P(0, 8, 16, 1, seam)
  P(8, 0, 1, 16, seam)
  // One draw decides between a fitting, a short bright line and nothing, so a plate never has
  // both.
  const k = r(4)
  if (k > 0.86) {
    P(3, 3, 3, 3, seam)
    P.dot(4, 4, strip)
  } else if (k > 0.74) P(10, 10, 4, 1, lit)
  // Darkens one tile in seven along a row, moved three to the left with each row down: x 0, 7, 14
  // for y 0, then 4, 11 for y 1.
  if ((x + 3 * y) % 7 === 0) P(9, 9, 6, 6, dark)
}

const BAR = 'rgba(170, 225, 255, 0.55)'

/** Railings where the floor ends at a hole. */
function railings(P: TilePen, { metal: [, post], strip }: Zone, x: number, y: number, ground: Ground): void {
  // Posts stand on every second tile, and only along the upper and lower edges; the sides have a
  // continuous rail.
  const posts = x % 2 === 0
  if (ground.isVoid(x, y + 1)) {
    P(0, 11, 16, 1, BAR)
    P(0, 14, 16, 2, post)
    P(0, 14, 16, 1, strip)
    if (posts) P(1, 9, 2, 5, post)
  }
  if (ground.isVoid(x, y - 1)) {
    P(0, 0, 16, 2, post)
    P(0, 2, 16, 1, BAR)
    if (posts) P(1, 0, 2, 5, post)
  }
  if (ground.isVoid(x - 1, y)) {
    P(0, 0, 2, 16, post)
    P(2, 0, 1, 16, BAR)
  }
  if (ground.isVoid(x + 1, y)) {
    P(14, 0, 2, 16, post)
    P(13, 0, 1, 16, BAR)
  }
}

/** An open tile with its shadows. */
export function floorTile(P: TilePen, Z: Zone, x: number, y: number, ground: Ground): void {
  const kind = ground.floorKind(x, y)
  const same = (dx: number, dy: number): boolean => ground.sameFloor(x + dx, y + dy, kind)
  const paint = FLOORS[kind] ?? plates
  // The noise depends on nothing but the tile and i, so painting a tile again gives the same
  // picture. For tile (2, 3), r(1) is hash(27, 24, 57).
  paint(P, Z, x, y, { u: same(0, -1), d: same(0, 1), l: same(-1, 0), r: same(1, 0) }, (i) => hash(13 * x + i, 7 * y + 3 * i, 57))
  // Shadows lie on the finished floor, and the railings follow them so as not to be darkened.
  if (ground.isWall(x, y - 1)) {
    P(0, 0, 16, 3, 'rgba(0, 0, 0, 0.35)')
    P(0, 3, 16, 2, 'rgba(0, 0, 0, 0.15)')
  }
  if (ground.role(x - 1, y) === 'roof') P(0, 0, 2, 16, 'rgba(0, 0, 0, 0.3)')
  if (ground.role(x + 1, y) === 'roof') P(14, 0, 2, 16, 'rgba(0, 0, 0, 0.3)')
  railings(P, Z, x, y, ground)
}

/** The depth of a shaft. */
export function shaftTile(P: TilePen, { glass, strip }: Zone, x: number, y: number, ground: Ground): void {
  P.dither(0, 0, 16, 16, '#0a1424', (x + y) % 2)
  const depth = hash(x, y, 71)
  // Only a high draw gives a strip, and the same number places it: 0.9 puts it at row 10.
  if (depth > 0.82) P(2, Math.floor(12 * depth), 12, 1, strip)
  // The rest is the edge of the floor above, which shows only in the topmost tile of a shaft.
  if (ground.isVoid(x, y - 1)) return
  P(0, 0, 16, 4, '#1a2a3a')
  P(0, 4, 16, 1, glass[0])
  P(0, 6, 16, 1, 'rgba(255, 208, 64, 0.4)')
}
