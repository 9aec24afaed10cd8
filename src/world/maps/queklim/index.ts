// The snow planet.
import { MAPS } from '../../tables.ts'
import { backwater } from './backwater.ts'
import { camp } from './camp.ts'
import { clinic } from './clinic.ts'
import { club } from './club.ts'
import { florist } from './florist.ts'
import { fort } from './fort.ts'
import { grandhotel } from './grandhotel.ts'
import { gumbrel } from './gumbrel.ts'
import { hotel } from './hotel.ts'
import { mabreska } from './mabreska.ts'
import { mine } from './mine.ts'
import { pazuren } from './pazuren.ts'
import { plains } from './plains.ts'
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
