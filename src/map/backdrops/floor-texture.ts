// A piece of a theme's floor, for the ground of scene backdrops.
import { context2d, mkCanvas } from '../../art/canvas.ts'
import { tilePainter } from '../../art/tile-pen.ts'
import { canvasCache } from '../../core/cache.ts'
import { TILE_U } from '../layer.ts'
import { themeOf } from '../themes.ts'
import { loneTile } from '../tiles/env.ts'
import { groundTile } from '../tiles/ground.ts'

const textures = canvasCache(0.25)

/** How many tiles, and the first row. A meadow is as wide as its light and dark drifts, which leaves no seam between two. */
const sizeOf = (theme: string): readonly [columns: number, rows: number, top: number] =>
  theme === 'meadow' ? [24, 8, 8] : [4, 4, 9]

/** Some tiles of the floor of a theme, to be laid side by side. */
export const floorTexture = (theme: string): HTMLCanvasElement =>
  textures.get(theme, () => {
    const [columns, rows, top] = sizeOf(theme)
    const canvas = mkCanvas(columns * TILE_U, rows * TILE_U)
    const P = tilePainter(context2d(canvas))
    const T = themeOf(theme)
    for (let y = 0; y < rows; y++) {
      for (let x = 0; x < columns; x++) {
        P.at(x * TILE_U, y * TILE_U)
        const e = loneTile(x + 5, y + top, (3 * x + 5 * y) % 4, T)
        if (T.tex) T.tex(P, e)
        else groundTile(P, T, theme, 'floor', e)
      }
    }
    return canvas
  })
