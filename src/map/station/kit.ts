// All that can stand or lie in the station's rooms.
import type { DecorKit } from '../decor.ts'
import { BELONGINGS } from './decor/belongings.ts'
import { DISPLAYS } from './decor/displays.ts'
import { FLAT } from './decor/flat.ts'
import { FURNITURE } from './decor/furniture.ts'
import { MACHINES } from './decor/machines.ts'
import { MUSEUM } from './decor/museum.ts'
import { SIGHTS } from './decor/sights.ts'
import type { Zone } from './zones.ts'

/**
 * The flat pieces stay apart in LAYER, while the others are merged into one table. If two of the
 * merged tables share a name, the later one wins, so names should be unique among them.
 */
export const KIT: DecorKit<Zone> = {
  id: 'station',
  LAYER: FLAT,
  DECOR: { ...FURNITURE, ...BELONGINGS, ...DISPLAYS, ...MUSEUM, ...MACHINES, ...SIGHTS },
}
