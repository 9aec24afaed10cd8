// The shade under trees: the denser the wood, the bluer its snow.
import type { Area, TilePen } from '../../../art/tile-pen.ts'
import type { LandPalette } from '../../lands/kit.ts'
import { TILE_U } from '../../layer.ts'
import { grown } from '../../patchwork.ts'

export function woodShade(P: TilePen, { inside, cap }: LandPalette, tiles: Area, kindAt: (x: number, y: number) => string): void {
  if (inside) return
  const shade = cap ? 'rgba(60, 90, 150, 0.04)' : 'rgba(10, 6, 12, 0.04)'
  P.at(0, 0)
  // A tree's shade reaches two tiles far.
  const [x0, y0, x1, y1] = grown(tiles, 1)
  for (let y = y0; y < y1; y++) {
    for (let x = x0; x < x1; x++) {
      if (kindAt(x, y) !== 'tree') continue
      for (const r of [11, 17, 24]) P.ell(TILE_U * x + 10, TILE_U * y + 12, r, 0.65 * r, shade)
    }
  }
}
