// Maps without a zone, a land or a car: every tile painted by its kind, in the colours of the map's theme.
import { context2d, mkCanvas } from '../../art/canvas.ts'
import { tilePainter } from '../../art/tile-pen.ts'
import { baseFloor, tileKindAt } from '../kinds.ts'
import { type AnimCell, type MapLayer, TILE_U, type TileMap } from '../layer.ts'
import { themeOf } from '../themes.ts'
import { isAnimated } from './anims.ts'
import { tileEnv, WALLISH } from './env.ts'
import { floorTile, shadowTile } from './floors.ts'
import { isProp, propTile } from './props.ts'
import { wallTile } from './walls.ts'

export function buildLayer(map: TileMap): MapLayer {
  const th = map.def.theme ?? ''
  const T = themeOf(th)
  const cv = mkCanvas(map.w * TILE_U, map.h * TILE_U)
  const P = tilePainter(context2d(cv))
  const under = baseFloor(map.def)
  const anims: AnimCell[] = []
  const tiles = (paint: (kind: string, x: number, y: number) => void): void => {
    for (let y = 0; y < map.h; y++) {
      for (let x = 0; x < map.w; x++) {
        P.at(x * TILE_U, y * TILE_U)
        paint(tileKindAt(map, x, y), x, y)
      }
    }
  }
  tiles((kind, x, y) => {
    const e = tileEnv(map, x, y, T, kind)
    if (WALLISH.has(kind)) wallTile(P, T, th, kind, e)
    else {
      floorTile(P, T, th, isProp(kind) ? under : kind, e)
      if (kind !== 'chasm') shadowTile(P, e)
    }
    if (isAnimated(kind)) anims.push({ x, y, kind })
  })
  // Props reach into the tile above: everything behind them is finished by now.
  tiles((kind, x, y) => {
    if (isProp(kind)) propTile(P, T, th, kind, tileEnv(map, x, y, T, kind))
  })
  return { cv, th, anims, sprites: [], lights: [], glass: [], overs: [] }
}
