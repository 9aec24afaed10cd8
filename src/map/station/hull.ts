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

type Box = (x: number, y: number, w: number, h: number, colour: string) => void

/** What one sees of the rooms below: a sleeper in his cabin, a hothouse, a pond with two carps. */
const BELOW: readonly (readonly [lamp: string, paint: (Q: Box) => void])[] = [
  [
    '#ffc070',
    (Q) => {
      Q(7, 8, 34, 17, '#7a4a2c')
      Q(19, 9, 20, 15, '#c88848')
      Q(24, 11, 12, 11, '#f4c078')
      Q(28, 14, 4, 4, '#fff4c8')
      Q(9, 10, 8, 13, '#a83c48')
      Q(9, 10, 8, 5, '#fff8e8')
      Q(11, 11, 4, 4, '#5a3020')
    },
  ],
  [
    '#a0ffb0',
    (Q) => {
      Q(7, 8, 34, 17, '#1c4a3a')
      for (const y of [10, 16]) {
        for (let x = 9; x < 38; x += 6) {
          Q(x, y, 5, 5, '#3c8a4c')
          Q(x + 1, y, 3, 2, '#a0e070')
          if (x % 4 === 1) Q(x + 2, y + 3, 2, 2, '#ff80a8')
        }
      }
    },
  ],
  [
    '#80d8ff',
    (Q) => {
      Q(7, 8, 34, 17, '#1c6a9c')
      Q(9, 10, 30, 13, '#2c8cc0')
      for (const [x, y, w] of [
        [11, 12, 7],
        [29, 13, 8],
        [17, 21, 9],
      ])
        Q(x, y, w, 1, '#a8e8ff')
      for (const [x, y] of [
        [15, 16],
        [26, 18],
      ]) {
        Q(x, y, 6, 2, '#ff8a3c')
        Q(x + 6, y - 1, 2, 4, '#ffc080')
      }
    },
  ],
]

/** A plate whole on the hull may be a window onto a room below. Each of its tiles shows its part. */
export function skylight(P: TilePen, { metal: [plate, lit, dark] }: Zone, x: number, y: number, isHull: Where): void {
  const [left, top] = [x - (x % 3), y - (y % 2)]
  const k = hash(left, top, 352)
  if (k >= 0.12 || top % 9 === 4 || top % 9 === 3) return
  for (let i = 0; i < 6; i++) if (!isHull(left + (i % 3), top + Math.floor(i / 3))) return
  const [lamp, paint] = BELOW[Math.floor(25 * k)]
  const [dx, dy] = [16 * (left - x), 16 * (top - y)]
  const Q: Box = (px, py, w, h, colour) => {
    const [x0, y0] = [Math.max(0, px + dx), Math.max(0, py + dy)]
    const [x1, y1] = [Math.min(16, px + dx + w), Math.min(16, py + dy + h)]
    if (x1 > x0 && y1 > y0) P(x0, y0, x1 - x0, y1 - y0, colour)
  }
  for (const rim of [6, 5, 4, 3]) Q(6 - rim, 7 - rim, 36 + 2 * rim, 19 + 2 * rim, `${lamp}12`)
  Q(4, 5, 40, 23, dark)
  Q(4, 5, 40, 1, lit)
  Q(5, 6, 38, 21, plate)
  Q(6, 7, 36, 19, '#0c0e1c')
  paint(Q)
  // The pane mirrors the sky.
  for (let i = 0; i < 17; i++) Q(34 - i, 8 + i, 4, 1, 'rgba(255, 255, 255, 0.28)')
  Q(23, 8, 2, 17, plate)
  Q(23, 8, 1, 17, lit)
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
