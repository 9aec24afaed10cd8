// Where the station ends: farther from its rooms than their walls are thick, there is open space.
import { mix } from '../../art/colours.ts'
import type { TilePen } from '../../art/tile-pen.ts'
import { hash } from '../../core/math.ts'
import type { Ground } from '../ground.ts'
import type { Zone } from './zones.ts'

export type Where = (x: number, y: number) => boolean

/** The hull is two tiles thick, and above a room it has room for the face of the wall. */
const [AROUND, ABOVE] = [2, 3]

/** Tells open space from the hull. */
export function spaceAround(ground: Ground): Where {
  const { w, h } = ground.map
  const hull = new Uint8Array(w * h)
  for (let y = 0; y < h; y++) {
    for (let x = 0; x < w; x++) {
      if (ground.isWall(x, y)) continue
      const [left, right] = [Math.max(0, x - AROUND), Math.min(w, x + AROUND + 1)]
      for (let ty = Math.max(0, y - ABOVE); ty <= Math.min(h - 1, y + AROUND); ty++) hull.fill(1, ty * w + left, ty * w + right)
    }
  }
  const isFree: Where = (x, y) => ground.inside(x, y) && !hull[y * w + x]
  // Nothing shows in a mere crack between two rooms.
  const isWide = (x: number, y: number, dx: number, dy: number): boolean =>
    isFree(x + dx, y) && isFree(x, y + dy) && isFree(x + dx, y + dy)
  return (x, y) => isFree(x, y) && [-1, 1].some((dx) => isWide(x, y, dx, -1) || isWide(x, y, dx, 1))
}

/** What is bolted onto the plates. */
function fitting(P: TilePen, { roof, roofHi, strip }: Zone, x: number, y: number): void {
  const k = hash(x, y, 61)
  if (k > 0.94) {
    P(3, 4, 10, 8, roofHi)
    for (const row of [5, 7, 9]) P(4, row, 8, 1, roof)
  } else if (k > 0.91) {
    P(6, 6, 4, 4, roofHi)
    P(7, 7, 2, 2, strip)
  } else if (k < 0.12) P(3, 11, 9, 1, roofHi)
}

/** The plates of the hull, and the pipes that run over them. */
export function hullTile(P: TilePen, Z: Zone, x: number, y: number): void {
  const { roof, roofHi, metal } = Z
  P(0, 0, 16, 16, roof)
  // Plates of three by two tiles, with a bevel and rivets.
  const [isLeft, isTop] = [x % 3 === 0, y % 2 === 0]
  if (isTop) {
    P(0, 0, 16, 1, 'rgba(0, 0, 0, 0.4)')
    P(0, 1, 16, 1, roofHi)
  }
  if (isLeft) {
    P(0, 0, 1, 16, 'rgba(0, 0, 0, 0.4)')
    P(1, isTop ? 1 : 0, 1, isTop ? 15 : 16, roofHi)
  }
  if (isTop) for (const rivet of [4, 12]) P(rivet, 3, 1, 1, roofHi)
  if (hash(Math.floor(x / 3), y >> 1, 62) > 0.55) P(0, 0, 16, 16, 'rgba(160, 180, 255, 0.045)')
  if (y % 9 === 4) {
    P(0, 5, 16, 3, mix(roof, metal[2], 0.5))
    P(0, 5, 16, 1, metal[2])
    P(0, 8, 16, 2, 'rgba(0, 0, 0, 0.4)')
    if (x % 3 === 0) P(6, 4, 3, 5, roofHi)
  } else fitting(P, Z, x, y)
}

/** Its outer edge, in the light of the stars; below one sees its flank with the windows of others. */
export function hullRim(P: TilePen, { roof, roofHi, metal, trim, strip }: Zone, x: number, y: number, isSpace: Where): void {
  const [plate, lit, dark] = metal
  if (isSpace(x, y + 1)) {
    P(0, 5, 16, 1, lit)
    P(0, 6, 16, 10, dark)
    P(0, 6, 16, 4, plate)
    P(0, 10, 16, 1, roofHi)
    P(0, 14, 16, 2, roof)
    for (const left of [2, 7, 12]) if (hash(x, left, 63) > 0.45) P(left, 11, 2, 2, hash(left, x, 64) > 0.3 ? trim : strip)
    if (x % 4 === 0) P(0, 6, 1, 10, roof)
  }
  if (isSpace(x, y - 1)) {
    P(0, 0, 16, 1, lit)
    P(0, 1, 16, 2, dark)
  }
  if (isSpace(x - 1, y)) {
    P(0, 0, 1, 16, lit)
    P(1, 0, 2, 16, dark)
  }
  if (isSpace(x + 1, y)) {
    P(15, 0, 1, 16, plate)
    P(13, 0, 2, 16, dark)
  }
}
