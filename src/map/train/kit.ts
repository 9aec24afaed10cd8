// All that can stand, lie or hang in the cars of the train.
import type { DecorKit } from '../decor.ts'
import type { CarPalette } from './car-palettes.ts'
import { BAR } from './decor/bar.ts'
import { CABINETS } from './decor/cabinets.ts'
import { FITTINGS } from './decor/fittings.ts'
import { ON_FLOORS } from './decor/floors.ts'
import { MACHINES } from './decor/machines.ts'
import { PLANTS } from './decor/plants.ts'
import { SEATS } from './decor/seats.ts'
import { SERVICES } from './decor/services.ts'
import { ON_WALLS } from './decor/walls.ts'

/**
 * Where two tables share a name, the one spread later wins: ON_WALLS over ON_FLOORS, and FITTINGS
 * over all before it. buildLayer hands this kit to both paintFlatDecor and placeDecor, so flat and
 * standing things come from one place.
 */
export const KIT: DecorKit<CarPalette> = {
  id: 'train',
  lanterns: true,
  LAYER: { ...ON_FLOORS, ...ON_WALLS },
  DECOR: { ...SEATS, ...PLANTS, ...SERVICES, ...MACHINES, ...CABINETS, ...BAR, ...FITTINGS },
}
