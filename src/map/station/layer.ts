// The rooms of the space station.
import { context2d, mkCanvas } from '../../art/canvas.ts'
import { pen } from '../../art/tile-pen.ts'
import { type Live, placeDecor } from '../decor.ts'
import { Ground } from '../ground.ts'
import { type Glass, type MapLayer, TILE_U, type TileMap } from '../layer.ts'
import { floorTile, shaftTile } from './floors.ts'
import { KIT } from './kit.ts'
import { faceTile, roofTile } from './walls.ts'
import { ZONES } from './zones.ts'

export function buildLayer(map: TileMap): MapLayer {
  const { def } = map
  const Z = ZONES[def.zone ?? ''] ?? ZONES.control
  const cv = mkCanvas(map.w * TILE_U, map.h * TILE_U)
  const P = pen(context2d(cv))
  const ground = new Ground(map)
  const glass: Glass[] = []
  const roofs: [x: number, y: number][] = []
  for (let y = 0; y < map.h; y++) {
    for (let x = 0; x < map.w; x++) {
      P.at(x * TILE_U, y * TILE_U)
      const kind = ground.kind(x, y)
      const role = ground.role(x, y)
      if (kind === 'chasm' || kind === 'marvel') {
        P(0, 0, TILE_U, TILE_U, Z.void)
        if (def.void === 'shaft') shaftTile(P, Z, x, y, ground)
        else glass.push({ x: x * TILE_U, y: y * TILE_U, w: TILE_U, h: TILE_U })
      } else if (!role) floorTile(P, Z, x, y, ground)
      else if (role === 'roof') roofs.push([x, y])
      else {
        const pane = faceTile(P, Z, role, x, y, ground)
        if (pane) glass.push(pane)
      }
    }
  }
  const live: Live = { sprites: [], lights: [], overs: [] }
  placeDecor(def, KIT, Z, P, live)
  // Last, so that the light of a room stays in it.
  for (const [x, y] of roofs) {
    P.at(x * TILE_U, y * TILE_U)
    roofTile(P, Z, x, y, ground)
  }
  return { cv, th: def.theme ?? '', anims: [], glass, ...live, outside: def.outside ?? 'blue', tint: Z.tint }
}
