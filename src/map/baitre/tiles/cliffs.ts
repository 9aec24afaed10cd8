// Hills of earth with grass on top.
import { mix } from '../../../art/colours.ts'
import type { TilePen } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { FaceRole, TileEnv } from '../../lands/kit.ts'
import type { TownPalette } from '../lands.ts'
import { grass } from './meadow.ts'

const { floor, max, min } = Math

export function rockFace(P: TilePen, Z: TownPalette, role: FaceRole, { x, y, capTop }: TileEnv): void {
  const r = (n: number): number => hash(5 * x + n, 11 * y + n, 221)
  const [base, lit, dark, deep] = Z.cliff
  const [turf, turfLit, turfDark] = Z.turf
  P(0, 0, 16, 16, mix(base, dark, 0.75))
  // Weathered blocks of earth: each course has its own joints.
  for (const [course, row] of [0, 5, 11].entries()) {
    const h = course ? 5 : 4
    for (let column = -floor(4 * r(course)) - 1; column < 16; ) {
      const w = 4 + floor(5 * hash(16 * x + column, 3 * y + course, 222))
      const sag = floor(2 * hash(16 * x + column, 3 * y + course, 223))
      const [left, right] = [max(0, column), min(16, column + w - 1)]
      const age = hash(16 * x + column, 3 * y + course, 224)
      const tone = age > 0.65 ? mix(base, lit, 0.5) : age < 0.3 ? mix(base, dark, 0.3) : base
      if (right > left) {
        P(left, row + sag, right - left, h, tone)
        P(left + (column < 0 ? 0 : 1), row + sag, max(1, right - left - 2), 1, lit)
        P(left, row + sag + h - 1, right - left, 1, mix(tone, dark, 0.45))
      }
      column += w
    }
  }
  if (r(9) > 0.6) {
    const [sx, sy] = [floor(9 * r(1)) + 3, floor(8 * r(4)) + 4]
    P.oval(sx, sy + 1, 3, 2, deep)
    P.oval(sx, sy, 3, 2, Z.stone[2])
    P.oval(sx - 1, sy - 1, 1, 0, Z.stone[1])
  }
  if (role === 'low') {
    P(0, 13, 16, 3, dark)
    P(0, 15, 16, 1, deep)
    for (const column of [1, 4, 7, 10, 13]) if (r(column + 7) > 0.4) P(column, 13, 1, 3, Z.grass[2])
  }
  if (role !== 'high' && !capTop) return
  P(0, 0, 16, 3, turf)
  P(0, 0, 16, 1, turfLit)
  for (let column = 0; column < 16; column++) {
    const h = floor(4 * r(column + 11))
    P(column, 3, 1, h, turf)
    P(column, 3 + h, 1, 1, turfDark)
  }
}

/** The same grass as below, nearer to the sun. */
export function rockTop(P: TilePen, Z: TownPalette, e: TileEnv): void {
  const [turf, lit, dark] = Z.turf
  grass(P, { grass: [turf, lit, dark, Z.grass[3]] }, e)
}
