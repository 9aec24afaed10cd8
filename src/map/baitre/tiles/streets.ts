// Streets and squares: cobbles, flags, trodden earth, boards.
import type { TilePen, Tones } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { TileEnv } from '../../lands/kit.ts'
import type { TownPalette } from '../lands.ts'

const { floor, max, min } = Math

/** Stones of `w` × `h` with their joints; some are paler, some have gone. */
export function stones(P: TilePen, { x, y }: TileEnv, [base, lit, dark]: Tones, w: number, h: number, seed: number): void {
  P(0, 0, 16, 16, dark)
  for (let row = 0; 1 + row * h < 16; row++) {
    const top = 1 + row * h
    const shift = row % 2 ? floor(w / 2) : 0
    for (let column = -1; column * w + shift < 16; column++) {
      const left = max(0, column * w + shift)
      const width = min(16, (column + 1) * w + shift - 1) - left
      if (width <= 0) continue
      const k = hash(5 * x + column, 5 * y + row, seed)
      P(left, top, width, min(h - 1, 16 - top), k > 0.75 ? lit : k < 0.2 ? dark : base)
      P(left, top, width, 1, k > 0.75 ? '#e4dccc' : lit)
    }
  }
}

function square(P: TilePen, [base, lit, dark]: Tones, { x, y }: TileEnv): void {
  P(0, 0, 16, 16, base)
  P(0, 0, 16, 1, lit)
  P(0, 0, 1, 16, lit)
  P(15, 0, 1, 16, dark)
  P(0, 15, 16, 1, dark)
  if ((x + y) % 2) P.tri([8, 3, 13, 8, 8, 13, 3, 8], lit)
}

function street(P: TilePen, [base, lit, dark]: Tones, { x, y }: TileEnv): void {
  const r = (n: number): number => hash(13 * x + n, 7 * y + 3 * n, 213)
  P(0, 0, 16, 16, base)
  for (let i = 0; i < 6; i++) P(floor(14 * r(i)) + 1, floor(14 * r(i + 7)) + 1, 2, 1, i % 2 ? lit : dark)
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
  if (kind === 'floor') stones(P, e, Z.cobble, 5, 4, 215)
  else if (kind === 'road') stones(P, e, Z.flag, 8, 8, 217)
  else if (kind === 'floor5') square(P, Z.flag, e)
  else if (kind === 'floor2') street(P, Z.street, e)
  else if (kind === 'floor4') boards(P, Z.wood, e)
  else return false
  return true
}
