// A piece of a theme's floor, for the ground of scene backdrops.
import { context2d, mkCanvas } from '../../art/canvas.ts'
import { tilePainter } from '../../art/tile-pen.ts'
import { canvasCache } from '../../core/cache.ts'
import { TILE_U } from '../layer.ts'
import { themeOf } from '../themes.ts'
import { loneTile } from '../tiles/env.ts'
import { groundTile } from '../tiles/ground.ts'

const textures = canvasCache(0.25)

/** Tiles on each side. */
const SIDE = 4

/** Some tiles of the floor of a theme, to be laid side by side. */
export const floorTexture = (theme: string): HTMLCanvasElement =>
  textures.get(theme, () => {
    const canvas = mkCanvas(SIDE * TILE_U, SIDE * TILE_U)
    const P = tilePainter(context2d(canvas))
    const T = themeOf(theme)
    for (let y = 0; y < SIDE; y++) {
      for (let x = 0; x < SIDE; x++) {
        P.at(x * TILE_U, y * TILE_U)
        const e = loneTile(x + 5, y + 9, (3 * x + 5 * y) % 4, T)
        if (T.tex) T.tex(P, e)
        else groundTile(P, T, theme, 'floor', e)
      }
    }
    return canvas
  })
