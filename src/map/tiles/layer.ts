// Maps without a zone, a land or a car: every tile painted by its kind, in the colours of the map's theme.
import { context2d, mkCanvas } from '../../art/canvas.ts'
import { tileKindAt } from '../kinds.ts'
import { type AnimCell, type MapLayer, TILE_U, type TileMap } from '../layer.ts'
import { tilePainter } from '../pen.ts'
import { themeOf } from '../themes.ts'
import { isAnimated } from './anims.ts'
import { tileEnv, WALLISH } from './env.ts'
import { groundTile } from './ground.ts'

export function buildLayer(map: TileMap): MapLayer {
  const th = map.def.theme ?? ''
  const T = themeOf(th)
  const cv = mkCanvas(map.w * TILE_U, map.h * TILE_U)
  const P = tilePainter(context2d(cv))
  const anims: AnimCell[] = []
  for (let y = 0; y < map.h; y++) {
    for (let x = 0; x < map.w; x++) {
      const kind = tileKindAt(map, x, y)
      P.at(x * TILE_U, y * TILE_U)
      if (WALLISH.has(kind)) P(0, 0, TILE_U, TILE_U, T.top[0])
      else groundTile(P, T, th, kind, tileEnv(map, x, y, T, kind))
      if (isAnimated(kind)) anims.push({ x, y, kind })
    }
  }
  return { cv, th, anims, sprites: [], lights: [], glass: [], overs: [] }
}
