// The pack's record: nine heroes of four stars from the snow planet and the sky city.
import { addEnTables } from '../../core/english/tables.ts'
import { addPack } from '../pack.ts'
import { baifam, baifamTraces } from './baifam/row.ts'
import { bethoth, bethothTraces } from './bethoth/row.ts'
import { bloklovar, bloklovarTraces } from './bloklovar/row.ts'
import { fusions } from './fusions.ts'
import { greglair, greglairTraces, SUITS } from './greglair/row.ts'
import { mitolar, mitolarTraces } from './mitolar/row.ts'
import { plagyl, plagylTraces } from './plagyl/row.ts'
import { quadyk, quadykTraces } from './quadyk/row.ts'
import { taiplo, taiploTraces } from './taiplo/row.ts'
import { vaglol, vaglolTraces } from './vaglol/row.ts'

export const FOURS = addPack({
  KITS: { baifam, bloklovar, quadyk, mitolar, taiplo, bethoth, greglair, vaglol, plagyl },
  TRACES: {
    baifam: baifamTraces,
    bloklovar: bloklovarTraces,
    quadyk: quadykTraces,
    mitolar: mitolarTraces,
    taiplo: taiploTraces,
    bethoth: bethothTraces,
    greglair: greglairTraces,
    vaglol: vaglolTraces,
    plagyl: plagylTraces,
  },
  FUSIONS: fusions,
  SPEAKERS: {
    quadyk: { name: quadyk.name, char: 'quadyk' },
    mitolar: { name: mitolar.name, char: 'mitolar' },
    taiplo: { name: taiplo.name, char: 'taiplo' },
    bethoth: { name: bethoth.name, char: 'bethoth' },
    greglair: { name: greglair.name, char: 'greglair' },
    vaglol: { name: vaglol.name, char: 'vaglol' },
    plagyl: { name: plagyl.name, char: 'plagyl' },
  },
})

addEnTables({ SUITS })
