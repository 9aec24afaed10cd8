// Snow that has blown over the edge of what lies beside it, so that paths and ice have no corners.
import type { LandPalette, TileEnv } from '../../lands/kit.ts'
import type { TilePen } from '../../pen.ts'

const { round, sin, sqrt } = Math

/** How far the snow reaches at this pixel of the whole map. */
const reach = (at: number, across: number): number =>
  round(1.9 + 1.3 * sin(0.37 * at + 2.1 * across) + 0.9 * sin(0.91 * at + across))

const ROUND = 6
/** The pixels that a round corner takes of each row. */
const CORNER = Array.from({ length: ROUND }, (_, y) => round(ROUND - sqrt(ROUND ** 2 - (ROUND - y - 0.5) ** 2)))

/** Kinds that the snow leaves free. */
const CLEAR = new Set(['floor', 'chasm', 'bridge', 'stairs', 'door', 'rail'])

export function snowRim(P: TilePen, Z: LandPalette, kind: string, { x, y, floorAt }: TileEnv): void {
  if (CLEAR.has(kind)) return
  const [snow, lit] = Z.ground
  const shade = Z.road[2]
  const isSnow = (dx: number, dy: number): boolean => floorAt(dx, dy) === 'floor'
  const [u, d, l, r] = [isSnow(0, -1), isSnow(0, 1), isSnow(-1, 0), isSnow(1, 0)]
  if (u || d) {
    for (let i = 0; i < 16; i++) {
      if (u) {
        const h = reach(16 * x + i, y)
        P(i, 0, 1, h, snow)
        P(i, h, 1, 1, shade)
      }
      if (d) {
        const h = reach(16 * x + i, y + 1)
        P(i, 16 - h, 1, h, snow)
        P(i, 16 - h, 1, 1, lit)
      }
    }
  }
  if (l || r) {
    for (let i = 0; i < 16; i++) {
      if (l) P(0, i, reach(16 * y + i, x + 0.5), 1, snow)
      if (r) {
        const w = reach(16 * y + i, x + 1.5)
        P(16 - w, i, w, 1, snow)
      }
    }
  }
  for (let i = 0; i < ROUND; i++) {
    const w = CORNER[i] + 2
    if (u && l) P(0, i, w, 1, snow)
    if (u && r) P(16 - w, i, w, 1, snow)
    if (d && l) P(0, 15 - i, w, 1, snow)
    if (d && r) P(16 - w, 15 - i, w, 1, snow)
  }
}
