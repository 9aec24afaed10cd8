// The green land around Baitre as it is painted: its lands, tiles, and all that can stand or lie on them.
import type { TilePen, Tones } from '../../art/tile-pen.ts'
import type { DecorDef } from '../decor.ts'
import type { Sides } from '../kinds.ts'
import { EXPRESS } from '../lands/express.ts'
import type { FaceRole, LandKit, TileEnv } from '../lands/kit.ts'
import { buildLayer as buildLand } from '../lands/layer.ts'
import type { MapLayer, TileMap } from '../layer.ts'
import { GROWTH, STREWN } from './decor/country.ts'
import { MACHINE } from './decor/machine.ts'
import { SIGHTS } from './decor/sights.ts'
import { SIGNS } from './decor/signs.ts'
import { SQUARE } from './decor/square.ts'
import { STONEWORK } from './decor/stonework.ts'
import { TAVERN } from './decor/tavern.ts'
import { LANDS, ROOFS, type TownPalette } from './lands.ts'
import { BUILD, roofComponents } from './roofs.ts'
import { rockFace, rockTop } from './tiles/cliffs.ts'
import { floorPaint } from './tiles/floors.ts'
import { tileRoof, timberFace } from './tiles/houses.ts'
import { propSprite } from './tiles/props.ts'
import { ceiling, roomFace } from './tiles/rooms.ts'
import { caveTop, stoneFace, wallTop } from './tiles/walls.ts'
import { canopy, forestFace } from './tiles/woods.ts'

/**
 * Joins the tables and painters of this land into the kit from which its map layers are built. Two
 * functions choose a painter for the tops and the faces of walls by the flags of the palette, and
 * buildLayer adds the roof colours of one map before it hands over to the shared builder. In the
 * merged tables a later spread wins if a name occurs twice.
 */
export const DECOR: Readonly<Record<string, DecorDef>> = {
  express: EXPRESS,
  ...STONEWORK,
  ...SQUARE,
  ...TAVERN,
  ...GROWTH,
  ...MACHINE,
  ...SIGHTS,
}

/**
 * The order of the tests decides. A dungeon comes first, so lovraim gets cave tops for houses as
 * well; in btrtown a plain wall ends at wallTop, anything else at tileRoof. Without a clay the
 * first of ROOFS is used.
 */
function roofTile(P: TilePen, Z: TownPalette, e: TileEnv, open: Sides, eave: boolean, clay: Tones = ROOFS[0]): void {
  const isPlain = e.k === 'wall'
  if (Z.dungeon) caveTop(P, Z, e, open, eave)
  else if (isPlain && Z.wall === 'forest') canopy(P, Z, e, open, eave)
  else if (!isPlain && Z.house === 'timber') tileRoof(P, clay, e, open, eave)
  else if (Z.inside) ceiling(P, Z, e, open, eave)
  else wallTop(P, Z, open, eave)
}

/**
 * There is no test for a dungeon here, so lovraim falls through to stoneFace.
 */
function faceTile(P: TilePen, Z: TownPalette, role: FaceRole, kind: string, e: TileEnv, sides: Sides): void {
  const isPlain = kind === 'wall'
  if (isPlain && Z.wall === 'forest') forestFace(P, Z, role, e)
  else if (!isPlain && Z.house === 'timber') timberFace(P, Z, role, kind, e, sides)
  else if (Z.inside) roomFace(P, Z, role, kind, e, sides)
  else stoneFace(P, Z, role, kind, e, sides)
}

export const KIT: LandKit<TownPalette> = {
  id: 'baitre',
  LANDS,
  fallback: 'meadow',
  BUILD,
  PROPS: new Set(['tree', 'crate', 'fence', 'lamp', 'statue', 'table', 'shelf', 'block']),
  outside: 'grevrar',
  LAYER: { ...SIGNS, ...STREWN },
  DECOR,
  floorPaint,
  roofTile,
  rockTop,
  rockFace,
  faceTile,
  propSprite,
}

export function buildLayer(map: TileMap): MapLayer {
  const clayOf = roofComponents(map)
  // A copy, so that KIT itself never holds the colours of one map. Only roofTile is replaced, to
  // look up the clay by the tile's position.
  const kit: typeof KIT = { ...KIT, roofTile: (P, Z, e, open, eave) => roofTile(P, Z, e, open, eave, clayOf(e.x, e.y)) }
  return buildLand(map, kit)
}
