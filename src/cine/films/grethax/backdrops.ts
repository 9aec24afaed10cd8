// The places of the ship-city, by the names that its films call them.
import { BG } from '../../backdrops.ts'
import * as hall from './halls.ts'
import * as sky from './skies.ts'

Object.assign(BG, {
  lf_prison: hall.prison,
  lf_void: sky.deep,
  lf_hangar: hall.hangar,
  lf_forge: hall.forge,
  lf_furnace: hall.furnace,
  lf_altar: sky.altar,
  lf_ocean: sky.ocean,
  lf_skyharbor: sky.skyHarbour,
  lf_rootsbg: hall.roots,
  lf_delve: hall.delve,
  lf_matrix: hall.matrix,
  lf_plaza: sky.plaza,
  lf_sky: sky.daySky,
} satisfies typeof BG)
