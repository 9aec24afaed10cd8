// The ship-city as it is painted: its lands, tiles, and all that can stand or lie on them.
import type { DecorDef, Overlay } from '../decor.ts'
import type { LandKit } from '../lands/kit.ts'
import { rockFace, rockTop } from '../queklim/tiles/rocks.ts'
import { ALCHEMY } from './decor/alchemy.ts'
import { BOOKCARPET, BOOKS } from './decor/books.ts'
import { LYING } from './decor/fallen.ts'
import { FLAT } from './decor/flat.ts'
import { HALLS } from './decor/halls.ts'
import { HARBOUR } from './decor/harbour.ts'
import { MACHINES } from './decor/machines.ts'
import { PLANTS } from './decor/plants.ts'
import { STONES } from './decor/stones.ts'
import { STREETS } from './decor/streets.ts'
import { TELESCOPE } from './decor/telescope.ts'
import { WATERS } from './decor/waters.ts'
import { LANDS } from './lands/lands.ts'
import type { ShipPalette } from './lands/palette.ts'
import { floorPaint } from './tiles/floors.ts'
import { faceTile, roofTile } from './tiles/houses.ts'
import { propSprite } from './tiles/props.ts'

/** Features with a place of their own in the city add their decor. */
export const DECOR: Record<string, DecorDef> = {
  ...HALLS,
  ...HARBOUR,
  ...STREETS,
  ...MACHINES,
  ...ALCHEMY,
  ...STONES,
  ...PLANTS,
  ...WATERS,
  ...LYING,
  ...BOOKS,
  telescope: TELESCOPE,
}
export const LAYER: Record<string, Overlay<ShipPalette>> = { ...FLAT, bookcarpet: BOOKCARPET }

export const KIT: LandKit<ShipPalette> = {
  id: 'grethax',
  LANDS,
  fallback: 'grx_haven',
  BUILD: new Set(['house', 'window', 'housedoor', 'gate']),
  PROPS: new Set(['tree', 'crate', 'fence', 'lamp', 'statue', 'table', 'console', 'block']),
  outside: 'kaiskyn',
  LAYER,
  DECOR,
  floorPaint,
  roofTile,
  rockTop,
  rockFace,
  faceTile,
  propSprite,
}
