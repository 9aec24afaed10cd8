// The snow planet as it is painted: its lands, tiles, and all that can stand or lie on them.
import type { DecorDef } from '../decor.ts'
import type { LandKit, LandPalette } from '../lands/kit.ts'
import { CITY } from './decor/city.ts'
import { CITYWALL } from './decor/citywall.ts'
import { COUNTRY } from './decor/country.ts'
import { FLAT } from './decor/flat.ts'
import { FURNITURE } from './decor/furniture.ts'
import { GROUND } from './decor/ground.ts'
import { HEIGHTS } from './decor/heights.ts'
import { LANDMARKS } from './decor/landmarks.ts'
import { MACHINES } from './decor/machines.ts'
import { ROOMS } from './decor/rooms.ts'
import { STREETS } from './decor/streets.ts'
import { UNDERGROUND } from './decor/underground.ts'
import { VEHICLES } from './decor/vehicles.ts'
import { INTERIORS } from './lands/interiors.ts'
import { OUTDOORS } from './lands/outdoors.ts'
import { floorPaint } from './tiles/floors.ts'
import { faceTile, roofTile } from './tiles/houses.ts'
import { propSprite } from './tiles/props.ts'
import { rockFace, rockTop } from './tiles/rocks.ts'

/**
 * Maps name a land by its key here. On a clash the later spread, INTERIORS, would win without a
 * word; as they stand, the two sets share no name.
 */
export const LANDS: Readonly<Record<string, LandPalette>> = { ...OUTDOORS, ...INTERIORS }

/**
 * The spread order decides as well: a key that turned up in two sets would take its definition
 * from the lower one in this list.
 */
export const DECOR: Readonly<Record<string, DecorDef>> = {
  ...FURNITURE,
  ...STREETS,
  ...VEHICLES,
  ...MACHINES,
  ...LANDMARKS,
  ...COUNTRY,
  ...CITY,
  ...CITYWALL,
  ...ROOMS,
  ...UNDERGROUND,
  ...HEIGHTS,
}

/**
 * The fallback must be a key of LANDS, because a map with an unknown land is painted with it:
 * 'atlantis' comes out pixel for pixel as 'city'. In LAYER, GROUND overrides FLAT on an equal key.
 */
export const KIT: LandKit = {
  id: 'queklim',
  LANDS,
  fallback: 'city',
  BUILD: new Set(['house', 'window', 'housedoor', 'gate']),
  PROPS: new Set(['tree', 'crate', 'pipe', 'console', 'lamp', 'fence', 'statue', 'table', 'crystal', 'shelf', 'block']),
  outside: 'queklim',
  LAYER: { ...FLAT, ...GROUND },
  DECOR,
  floorPaint,
  roofTile,
  rockTop,
  rockFace,
  faceTile,
  propSprite,
}
