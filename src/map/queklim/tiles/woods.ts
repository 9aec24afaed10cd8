// The shade under trees: the denser the wood, the bluer its snow.

import type { TilePen } from '../../../art/tile-pen.ts'
import type { LandPalette } from '../../lands/kit.ts'
import { TILE_U, type TileMap } from '../../layer.ts'

export function woodShade(
  P: TilePen,
  { inside, cap }: LandPalette,
  { w, h }: TileMap,
  kindAt: (x: number, y: number) => string,
): void {
  if (inside) return
  const shade = cap ? 'rgba(60, 90, 150, 0.04)' : 'rgba(10, 6, 12, 0.04)'
  P.at(0, 0)
  for (let y = 0; y < h; y++) {
    for (let x = 0; x < w; x++) {
      if (kindAt(x, y) !== 'tree') continue
      for (const r of [11, 17, 24]) P.ell(TILE_U * x + 10, TILE_U * y + 12, r, 0.65 * r, shade)
    }
  }
}
