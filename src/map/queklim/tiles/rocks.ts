// Rock: its face toward the viewer, and its top with stones and snow. Other regions paint theirs with these too.
import type { TilePen } from '../../../art/tile-pen.ts'
import type { Sides } from '../../kinds.ts'
import type { FaceRole, LandPalette, TileEnv } from '../../lands/kit.ts'
import { scatter } from './scatter.ts'

const { floor } = Math

const onFace = scatter(5, 11, 1, 1, 151)
const onTop = scatter(7, 3, 1, 1, 153)

export function rockFace(P: TilePen, Z: LandPalette, role: FaceRole, e: TileEnv): void {
  const r = onFace(e)
  const [stone, lit, dark] = Z.rock
  P(0, 0, 16, 16, stone)
  for (let i = 0; i < 3; i++) {
    const w = 3 + floor(4 * r(i + 1))
    const [x, y] = [floor(12 * r(i + 4)), floor(14 * r(i + 7))]
    P(x, y, w, 1, dark)
    P(x + 1, y + 1, 2, 1, lit)
  }
  if (role === 'low') {
    P(0, 13, 16, 3, dark)
    P(0, 15, 16, 1, '#000000')
  }
  if (!Z.cap || (role !== 'high' && !e.capTop)) return
  const [snow, white, shadow] = Z.rockCap
  P(0, 0, 16, 3, snow)
  P(0, 0, 16, 1, white)
  P(floor(8 * r(10)), 3, 6, 1, shadow)
  P(floor(10 * r(11)), 3, 3, 2, snow)
}

export function rockTop(P: TilePen, Z: LandPalette, e: TileEnv, open: Sides): void {
  const r = onTop(e)
  const { x, y } = e
  const [stone, lit, dark] = Z.rock
  const [top, white, shadow] = Z.rockCap
  P(0, 0, 16, 16, top)
  if (Z.cap) {
    if (e.deep) P.dither(0, 0, 16, 16, shadow, x + y)
    if (r(1) > 0.45) {
      const [sx, sy] = [floor(10 * r(2)), floor(11 * r(3))]
      P(sx, sy, 5, 3, lit)
      P(sx, sy, 5, 1, white)
      P(sx + 1, sy + 3, 4, 1, dark)
    }
    if (r(6) > 0.7) P(floor(12 * r(7)), floor(15 * r(8)), 4, 1, white)
  } else {
    P.dither(0, 0, 16, 16, white, x + y)
    if (r(6) > 0.85) P(floor(14 * r(7)), floor(14 * r(8)), 2, 2, lit)
  }
  if (open.l) {
    P(0, 0, 3, 16, stone)
    P(0, 0, 1, 16, dark)
  }
  if (open.r) {
    P(13, 0, 3, 16, stone)
    P(15, 0, 1, 16, dark)
  }
  if (open.u) {
    P(0, 0, 16, 2, Z.cap ? '#ffffff' : lit)
    P(0, 2, 16, 1, lit)
  }
}
