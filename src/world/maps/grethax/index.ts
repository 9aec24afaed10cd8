// The ship-city under sail: its harbour, its fair, its commissions, and the sea in its hold.
import { MAPS } from '../../tables.ts'
import { alchemy } from './alchemy.ts'
import { alley } from './alley.ts'
import { artisan } from './artisan.ts'
import { astrum } from './astrum.ts'
import { cloud } from './cloud.ts'
import { delve } from './delve.ts'
import { divination } from './divination.ts'
import { evemist } from './evemist.ts'
import { haven } from './haven.ts'
import { matrix } from './matrix.ts'
import { navalia } from './navalia.ts'
import { roots } from './roots.ts'
import { sanctum } from './sanctum.ts'
import { scale } from './scale.ts'
import { seat } from './seat.ts'
import { terrace } from './terrace.ts'
import './grethax.en.ts'

Object.assign(MAPS, {
  lf_cloud: cloud,
  lf_haven: haven,
  lf_seat: seat,
  lf_divination: divination,
  lf_matrix: matrix,
  lf_sanctum: sanctum,
  lf_alley: alley,
  lf_artisan: artisan,
  lf_delve: delve,
  lf_navalia: navalia,
  lf_astrum: astrum,
  lf_alchemy: alchemy,
  lf_evemist: evemist,
  lf_terrace: terrace,
  lf_scale: scale,
  lf_roots: roots,
})
