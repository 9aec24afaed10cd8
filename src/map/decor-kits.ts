// The pieces of decor that each map is furnished with, and the tiles on which they stand.
import type { DecorPlacement, MapDef } from '../world/map-def.ts'
import { KIT as TOWN } from './baitre/kit.ts'
import { KIT as SHIP } from './grethax/kit.ts'
import { KIT as SNOW } from './queklim/kit.ts'
import { KIT as STATION } from './station/kit.ts'
import { KIT as TRAIN } from './train/kit.ts'

export function decorKit({ car, land }: MapDef) {
  if (car) return TRAIN
  if (!land) return STATION
  return [SHIP, TOWN].find(({ LANDS }) => Object.hasOwn(LANDS, land)) ?? SNOW
}

/** How many tiles a piece takes; none for what is painted flat. */
export function footprint(def: MapDef, [key, , , v]: DecorPlacement): readonly [w: number, h: number] {
  const decor = decorKit(def).DECOR[key]
  return decor ? (decor.size?.(v) ?? [decor.w, decor.h]) : [0, 0]
}
