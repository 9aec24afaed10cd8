// The cars of the train. A car is hardly larger than the view, and is painted in one go.
import { context2d, mkCanvas } from '../../art/canvas.ts'
import { pen } from '../../art/tile-pen.ts'
import { type Live, paintFlatDecor, placeDecor } from '../decor.ts'
import { type Glass, type MapLayer, TILE_U, type TileMap } from '../layer.ts'
import { Car } from './car.ts'
import { CARS } from './car-palettes.ts'
import { floorTile } from './floors.ts'
import { KIT } from './kit.ts'
import { faceTile, roofTile } from './walls.ts'

export function buildLayer(map: TileMap): MapLayer {
  const { def } = map
  // A car name without a palette of its own gets the colours of the parlour.
  const pal = CARS[def.car ?? ''] ?? CARS.parlor
  const cv = mkCanvas(map.w * TILE_U, map.h * TILE_U)
  const P = pen(context2d(cv))
  const car = new Car(map)
  const glass: Glass[] = []
  for (let y = 0; y < map.h; y++) {
    for (let x = 0; x < map.w; x++) {
      // The tile painters draw in coordinates from 0 to 15, so the origin has to move before each
      // of them.
      P.at(x * TILE_U, y * TILE_U)
      const role = car.role(x, y)
      if (!role) floorTile(P, pal, x, y, car)
      else {
        // Only window tiles give back a pane; the others return undefined and add nothing to the
        // list.
        const pane = role === 'roof' ? roofTile(P, pal, x, y, car) : faceTile(P, pal, role, x, y, car)
        if (pane) glass.push(pane)
      }
    }
  }
  const live: Live = { sprites: [], lights: [], overs: [] }
  // This paints on the canvas of the tiles and so has to follow them. placeDecor fills the lists
  // in live, which are spread into the result below.
  paintFlatDecor(def, KIT, pal, P)
  placeDecor(def, KIT, pal, live)
  return { cv, th: def.theme ?? '', anims: [], glass, ...live, tint: pal.tint }
}
