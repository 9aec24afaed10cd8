// Snow that has blown over the edge of what lies beside it, so that paths and ice have no corners.
import type { TilePen } from '../../../art/tile-pen.ts'
import { CORNERS, corner, reach } from '../../lands/edges.ts'
import type { LandPalette, TileEnv } from '../../lands/kit.ts'

/** What has straight edges. */
const CLEAR = new Set(['floor', 'bridge', 'stairs', 'door', 'rail', 'floor4', 'floor5'])

/** Trodden earth runs out between the stones beside it. */
export function earthRim(P: TilePen, Z: LandPalette, { x, y, floorAt }: TileEnv): void {
  const [stone, , joint] = Z.ground
  const isStone = (dx: number, dy: number): boolean => floorAt(dx, dy) === 'floor'
  const [u, d, l, r] = [isStone(0, -1), isStone(0, 1), isStone(-1, 0), isStone(1, 0)]
  for (let i = 0; i < 16 && (u || d || l || r); i++) {
    const tone = (16 * x + i) % 6 && (16 * y + i) % 4 ? stone : joint
    if (u) P(i, 0, 1, reach(16 * x + i, y), tone)
    if (d) P(i, 16 - reach(16 * x + i, y + 1), 1, 6, tone)
    if (l) P(0, i, reach(16 * y + i, x + 0.5), 1, tone)
    if (r) P(16 - reach(16 * y + i, x + 1.5), i, 6, 1, tone)
  }
  for (const [dx, dy] of CORNERS) {
    if (!(dx < 0 ? l : r) || !(dy < 0 ? u : d)) continue
    corner(dx, dy, 2, (cx, cy, w) => P(cx, cy, w, 1, cy % 4 ? stone : joint))
  }
}

export function snowRim(P: TilePen, Z: LandPalette, kind: string, { x, y, floorAt }: TileEnv): void {
  const [snow, lit] = Z.ground
  if (kind === 'floor') {
    // What runs past on two sides cuts the corner between them.
    for (const [dx, dy] of CORNERS) {
      const beside = floorAt(dx, 0)
      if (!beside || CLEAR.has(beside) || floorAt(0, dy) !== beside || floorAt(dx, dy) !== beside) continue
      const [base, , dark] =
        beside === 'road' ? Z.road : beside === 'chasm' ? [Z.drop[0], '', Z.drop[1]] : [Z.ground2[0], '', Z.ground2[0]]
      corner(dx, dy, 0, (cx, cy, w) => {
        P(cx, cy, w, 1, base)
        P.dither(cx, cy, w, 1, dark, beside === 'road' ? 0 : 2 * x)
      })
    }
    return
  }
  if (CLEAR.has(kind)) return
  const shade = kind === 'chasm' ? Z.drop[2] : Z.road[2]
  // A path that runs along an abyss has a lip of snow as well.
  const isSnow = (dx: number, dy: number): boolean => {
    const beside = floorAt(dx, dy)
    return beside === 'floor' || (kind === 'chasm' && beside === 'road')
  }
  const [u, d, l, r] = [isSnow(0, -1), isSnow(0, 1), isSnow(-1, 0), isSnow(1, 0)]
  for (let i = 0; i < 16 && (u || d || l || r); i++) {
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
    if (l) P(0, i, reach(16 * y + i, x + 0.5), 1, snow)
    if (r) {
      const w = reach(16 * y + i, x + 1.5)
      P(16 - w, i, w, 1, snow)
    }
  }
  for (const [dx, dy] of CORNERS) {
    if (!(dx < 0 ? l : r) || !(dy < 0 ? u : d)) continue
    corner(dx, dy, 2, (cx, cy, w) => P(cx, cy, w, 1, snow))
  }
}
