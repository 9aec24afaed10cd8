// Ponds, their shores, and the bridges over them.
import type { TilePen } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { TileEnv } from '../../lands/kit.ts'
import type { TownPalette } from '../lands.ts'

const { floor } = Math

/** A bank above, sand on all other sides. */
export function water(P: TilePen, { water, cliff, grass, sand }: TownPalette, { x, y, same: { u, d, l, r } }: TileEnv): void {
  const at = (n: number): number => hash(13 * x + n, 7 * y + 3 * n, 211)
  const [base, foam, dark, deep] = water
  P(0, 0, 16, 16, base)
  if (u && d && l && r) P.dither(0, 0, 16, 16, dark, x + y)
  for (let i = 0; i < 2; i++) P(floor(10 * at(i)) + 1, 3 + floor(10 * at(i + 3)), 4 + floor(3 * at(i + 6)), 1, foam)
  if (!u) {
    P(0, 0, 16, 4, cliff[0])
    P(0, 0, 16, 1, grass[0])
    P(0, 1, 16, 1, grass[2])
    P(0, 4, 16, 1, deep)
    P(0, 5, 16, 1, dark)
  }
  if (!l) {
    P(0, 0, 2, 16, sand[0])
    P(2, 0, 1, 16, foam)
  }
  if (!r) {
    P(14, 0, 2, 16, sand[0])
    P(13, 0, 1, 16, foam)
  }
  if (d) return
  P(0, 13, 16, 3, sand[0])
  P(0, 12, 16, 1, foam)
}

/** A deck of planks between two rails. */
export function bridge(P: TilePen, { water, wood: [wood, lit, dark] }: TownPalette, { bridgeV }: TileEnv): void {
  P(0, 0, 16, 16, water[0])
  const Q = (at: number, across: number, length: number, width: number, colour: string): void => {
    if (bridgeV) P(across, at, width, length, colour)
    else P(at, across, length, width, colour)
  }
  Q(0, 1, 16, 14, wood)
  for (let at = 0; at < 16; at += 4) {
    Q(at, 1, 1, 14, lit)
    Q(at + 3, 1, 1, 14, dark)
  }
  Q(0, 1, 16, 1, dark)
  Q(0, 14, 16, 1, dark)
}
