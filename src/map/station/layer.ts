// The rooms of the space station.
import { context2d, mkCanvas } from '../../art/canvas.ts'
import { pen } from '../../art/tile-pen.ts'
import { type Live, paintFlatDecor, placeDecor } from '../decor.ts'
import { Ground } from '../ground.ts'
import { eachTile, type Glass, groundPicture, type MapLayer, TILE_U, type TileMap } from '../layer.ts'
import { floorTile, shaftTile } from './floors.ts'
import { KIT } from './kit.ts'
import { faceTile, roofTile } from './walls.ts'
import { ZONES } from './zones.ts'

export function buildLayer(map: TileMap): MapLayer {
  const { def } = map
  // A map without a zone, or with an unknown one, gets the look of the control zone.
  const Z = ZONES[def.zone ?? ''] ?? ZONES.control
  const ground = new Ground(map)
  const isHole = (x: number, y: number): boolean => ground.isVoid(x, y) || ground.kind(x, y) === 'marvel'

  const glass: Glass[] = []
  // The painter of a window tells where its pane is.
  const aside = pen(context2d(mkCanvas(1, 1)))
  // Collects the panes for the whole map, apart from the painting below, which handles just the
  // tiles it is given. What faceTile draws here goes to a canvas of one pixel; only the pane it
  // returns counts.
  eachTile(map, (x, y) => {
    // A hole is a pane as large as its tile, except in a shaft, where shaftTile paints the depth
    // instead.
    if (isHole(x, y) && def.void !== 'shaft') glass.push({ x: x * TILE_U, y: y * TILE_U, w: TILE_U, h: TILE_U })
    const role = ground.role(x, y)
    if (!role || role === 'roof' || ground.kind(x, y) !== 'window') return
    aside.at(x * TILE_U, y * TILE_U)
    const pane = faceTile(aside, Z, role, x, y, ground)
    if (pane) glass.push(pane)
  })

  const picture = groundPicture(map, (P, tiles) => {
    // Gathered anew on each call and painted after the floors, walls and flat decor.
    const roofs: [x: number, y: number][] = []
    const tile = (x: number, y: number): void => {
      P.at(x * TILE_U, y * TILE_U)
      const role = ground.role(x, y)
      if (isHole(x, y)) {
        P(0, 0, TILE_U, TILE_U, Z.void)
        if (def.void === 'shaft') shaftTile(P, Z, x, y, ground)
      } else if (!role) floorTile(P, Z, x, y, ground)
      else if (role === 'roof') roofs.push([x, y])
      else faceTile(P, Z, role, x, y, ground)
    }
    eachTile(map, tile, tiles)
    paintFlatDecor(def, KIT, Z, P)
    // Last, so that the light of a room stays in it.
    for (const [x, y] of roofs) {
      // The pen has moved on since this roof was noted, so it must be set to the tile again.
      P.at(x * TILE_U, y * TILE_U)
      roofTile(P, Z, x, y, ground)
    }
  })
  const live: Live = { sprites: [], lights: [], overs: [] }
  // Fills the lists in live, so it has to run before they are spread into the result.
  placeDecor(def, KIT, Z, live)
  return { ...picture, th: def.theme ?? '', anims: [], glass, ...live, outside: def.outside ?? 'blue', tint: Z.tint }
}
