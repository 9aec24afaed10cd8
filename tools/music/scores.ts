// Every composed track.
import type { Score } from './compose.ts'
import * as battle from './scores/battle.ts'
import * as bosses from './scores/bosses.ts'
import * as journey from './scores/journey.ts'
import * as station from './scores/station.ts'
import * as voyage from './scores/voyage.ts'
import * as winter from './scores/winter.ts'

export { packOf } from '../../src/shell/content-packs.ts'
export { check } from './check.ts'
export { measure } from './measure.ts'

export const scores = (): Score[] =>
  [journey, station, battle, winter, voyage, bosses].flatMap((place) => Object.values(place).map((compose) => compose()))
