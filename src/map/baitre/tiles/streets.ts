// Streets and squares: cobbles, flags, trodden earth, boards.
import { mix } from '../../../art/colours.ts'
import type { TilePen, Tones } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import { reach } from '../../lands/edges.ts'
import type { TileEnv } from '../../lands/kit.ts'
import type { TownPalette } from '../lands.ts'

const { floor, min } = Math

/** Stones of `w` × `h` with their joints; some are paler, some have gone. */
export function stones(P: TilePen, { x, y }: TileEnv, [base, lit, dark]: Tones, w: number, h: number, seed: number): void {
  P(0, 0, 16, 16, dark)
  for (let row = 1; row < 16; row += h) {
    const shift = ((row - 1) / h) % 2 ? floor(w / 2) : 0
    for (let column = shift - 1 - (shift ? w : 0); column < 16; column += w) {
      const left = Math.max(0, column)
      const width = min(16, column + w - 1) - left
      if (width <= 0) continue
      const k = hash(5 * x + column, 5 * y + row, seed)
      const height = min(h - 1, 16 - row)
      P(left, row, width, height, k > 0.75 ? lit : k < 0.08 ? mix(base, dark, 0.5) : base)
      if (k >= 0.08) P(left, row, width, 1, k > 0.75 ? mix(lit, '#ffffff', 0.3) : lit)
    }
  }
}

/** Here and there something grows between the stones. */
function weeds(P: TilePen, { grass: [base, lit, dark], bloom }: TownPalette, { x, y }: TileEnv): void {
  const r = (n: number): number => hash(13 * x + n, 7 * y + 3 * n, 219)
  if (r(1) < 0.84) return
  for (let i = 0; i < 5; i++) {
    const [wx, wy] = [3 + floor(9 * r(i + 2)), 4 + floor(8 * r(i + 8))]
    P(wx, wy, 1, 3, dark)
    P(wx + 1, wy - 1, 1, 3, i % 2 ? lit : base)
  }
  if (r(1) > 0.95) P(7, 5, 2, 2, bloom[floor(r(14) * bloom.length)])
}

function square(P: TilePen, [base, lit, dark]: Tones, { x, y }: TileEnv): void {
  P(0, 0, 16, 16, base)
  P(0, 0, 16, 1, lit)
  P(0, 0, 1, 16, lit)
  P(15, 0, 1, 16, dark)
  P(0, 15, 16, 1, dark)
  if ((x + y) % 2) P.tri([8, 3, 13, 8, 8, 13, 3, 8], lit)
}

/** Trodden earth, which ends raggedly between the cobbles. */
function street(P: TilePen, [base, lit, dark]: Tones, [cobble, , joint]: Tones, { x, y, same, floorAt }: TileEnv): void {
  const r = (n: number): number => hash(13 * x + n, 7 * y + 3 * n, 213)
  P(0, 0, 16, 16, base)
  for (let i = 0; i < 6; i++) P(floor(14 * r(i)) + 1, floor(14 * r(i + 7)) + 1, 2, 1, i % 2 ? lit : dark)
  for (let i = 0; i < 16; i++) {
    const tone = i % 5 ? cobble : joint
    if (!same.u && floorAt(0, -1)) P(i, 0, 1, reach(16 * x + i, y), tone)
    if (!same.d && floorAt(0, 1)) P(i, 16 - reach(16 * x + i, y + 1), 1, 5, tone)
    if (!same.l && floorAt(-1, 0)) P(0, i, reach(16 * y + i, x + 0.5), 1, tone)
    if (!same.r && floorAt(1, 0)) P(16 - reach(16 * y + i, x + 1.5), i, 5, 1, tone)
  }
}

function boards(P: TilePen, [base, lit, dark]: Tones, { x }: TileEnv): void {
  P(0, 0, 16, 16, base)
  for (let row = 0; row < 16; row += 4) {
    P(0, row, 16, 1, lit)
    P(0, row + 3, 16, 1, dark)
    P(((7 * x + row) % 12) + 2, row + 1, 1, 2, dark)
  }
}

/** False for what a town has in common with the open country. */
export function townFloor(P: TilePen, Z: TownPalette, kind: string, e: TileEnv): boolean {
  if (kind === 'floor') {
    stones(P, e, Z.cobble, 5, 4, 215)
    if (!Z.dungeon) weeds(P, Z, e)
  } else if (kind === 'road') stones(P, e, Z.flag, 8, 8, 217)
  else if (kind === 'floor5') square(P, Z.flag, e)
  else if (kind === 'floor2') street(P, Z.street, Z.cobble, e)
  else if (kind === 'floor4') boards(P, Z.wood, e)
  else return false
  return true
}
