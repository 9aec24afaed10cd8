// The snow planet.
import { MAPS } from '../../tables.ts'
import { backwater } from './backwater.ts'
import { bloreho } from './bloreho.ts'
import { cable } from './cable.ts'
import { camp } from './camp.ts'
import { clinic } from './clinic.ts'
import { club } from './club.ts'
import { fissures } from './fissures.ts'
import { florist } from './florist.ts'
import { fort } from './fort.ts'
import { grandhotel } from './grandhotel.ts'
import { gumbrel } from './gumbrel.ts'
import { hotel } from './hotel.ts'
import { mabreska } from './mabreska.ts'
import { mine } from './mine.ts'
import { museum } from './museum.ts'
import { pathspace } from './pathspace.ts'
import { pazuren } from './pazuren.ts'
import { pillars } from './pillars.ts'
import { plains } from './plains.ts'
import { pregulast } from './pregulast.ts'
import { restricted } from './restricted.ts'
import { rivet } from './rivet.ts'
import { rivet2 } from './rivet2.ts'
import { rivet3 } from './rivet3.ts'
import { settle } from './settle.ts'
import { settle1 } from './settle1.ts'
import { workshop } from './workshop.ts'

Object.assign(MAPS, {
  j_plains: plains,
  j_mabreska: mabreska,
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
  u_rivet: rivet,
  u_rivet2: rivet2,
  u_rivet3: rivet3,
  u_settle: settle,
  u_settle1: settle1,
  u_pazuren: pazuren,
})
