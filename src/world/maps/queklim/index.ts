// The snow planet: its city, the wilds beyond the wall, and the towns below.
import { MAPS } from '../../tables.ts'
import { camp } from './below/camp.ts'
import { clinic } from './below/clinic.ts'
import { club } from './below/club.ts'
import { grandhotel } from './below/grandhotel.ts'
import { gumbrel } from './below/gumbrel.ts'
import { mine } from './below/mine.ts'
import { pazuren } from './below/pazuren.ts'
import { rivet } from './below/rivet.ts'
import { rivet2 } from './below/rivet2.ts'
import { rivet3 } from './below/rivet3.ts'
import { settle } from './below/settle.ts'
import { settle1 } from './below/settle1.ts'
import { backwater } from './city/backwater.ts'
import { cable } from './city/cable.ts'
import { florist } from './city/florist.ts'
import { fort } from './city/fort.ts'
import { hotel } from './city/hotel.ts'
import { mabreska, SPRING_PARK } from './city/mabreska.ts'
import { museum } from './city/museum.ts'
import { workshop } from './city/workshop.ts'
import { thawing } from './thawing.ts'
import { bloreho } from './wilds/bloreho.ts'
import { fissures } from './wilds/fissures.ts'
import { pathspace } from './wilds/pathspace.ts'
import { pillars } from './wilds/pillars.ts'
import { plains } from './wilds/plains.ts'
import { pregulast } from './wilds/pregulast.ts'
import { restricted } from './wilds/restricted.ts'
import './below/below.en.ts'
import './below/gumbrel.en.ts'
import './city/city.en.ts'
import './city/mabreska.en.ts'
import './wilds/wilds.en.ts'

Object.assign(MAPS, {
  j_plains: plains,
  j_mabreska: thawing(mabreska, 'spring', SPRING_PARK),
  j_fort: fort,
  j_hotel: hotel,
  j_florist: florist,
  j_workshop: workshop,
  j_backwater: backwater,
  j_museum: museum,
  j_cable: cable,
  j_restricted: restricted,
  j_fissures: fissures,
  j_pregulast: pregulast,
  j_bloreho: bloreho,
  j_pathspace: pathspace,
  j_pillars: pillars,
  u_gumbrel: gumbrel,
  u_clinic: clinic,
  u_club: club,
  u_grandhotel: grandhotel,
  u_mine: mine,
  u_camp: camp,
  u_rivet: thawing(rivet),
  u_rivet2: rivet2,
  u_rivet3: thawing(rivet3),
  u_settle: settle,
  u_settle1: settle1,
  u_pazuren: pazuren,
})
