// All that can stand, lie or hang in the cars of the train.
import type { DecorKit } from '../decor.ts'
import { BAR } from './decor/bar.ts'
import { CABINETS } from './decor/cabinets.ts'
import { PLANTS } from './decor/plants.ts'
import { SEATS } from './decor/seats.ts'
import { SERVICES } from './decor/services.ts'

export const KIT: DecorKit = {
  id: 'train',
  lanterns: true,
  LAYER: {},
  DECOR: { ...SEATS, ...PLANTS, ...SERVICES, ...CABINETS, ...BAR },
}
