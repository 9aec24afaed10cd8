// The painter of every foe.

import { beetle, hound, spider } from './automatons.ts'
import { dazazar } from './coin-eater.ts'
import { commander } from './commander.ts'
import { fieldGuard, securityGuard } from './corporate-guards.ts'
import { quaiblox, zheklera } from './crystal-horrors.ts'
import { cannoneer, gunner, incinerator, kyful, lieutenant, soldier } from './guards.ts'
import { prowler, stormbringer } from './ice-beasts.ts'
import { drazushan } from './ice-lance.ts'
import { iceQueen } from './ice-queen.ts'
import { darkThequenes, thequenes } from './lotus-lady.ts'
import { crimsonLotus, peachLotus } from './lotuses.ts'
import { mask, weaver } from './masks.ts'
import { doomsday, nightmare } from './nightmares.ts'
import { derizo, vedezedari } from './orbs.ts'
import { grizzly, gynoid } from './robots.ts'
import { decaying, guardian } from './shade-ladies.ts'
import { ethereal, laikly, mimic } from './shadows.ts'
import { vebre } from './singer.ts'
import { fireSpawn, iceSpawn, thunderSpawn, windSpawn } from './spawns.ts'
import { shobail, skuglitem } from './sting-beetles.ts'
import { taizeth } from './swarm-ruler.ts'
import type { FoePainter } from './table.ts'
import { tresodrunArt } from './tresodrun.ts'
import { vagrant } from './vagrant.ts'
import { distorter } from './void-ranger.ts'
import { eliminator, reaver, trampler } from './void-warriors.ts'
import { direwolf, searing } from './wolves.ts'

/** By art id. Later files add rows to it and to `FOE_META`; every row there without a `figure` needs its painter here. */
export const FOE_ART: Record<string, FoePainter> = {
  reaver,
  eliminator,
  trampler,
  blyhynir: fireSpawn,
  quaine: iceSpawn,
  rezuteth: thunderSpawn,
  votroth: windSpawn,
  beetle,
  hound,
  spider,
  soldier,
  gunner,
  cannoneer,
  lieutenant,
  vaspel: lieutenant,
  kyful,
  incinerator,
  vagrant,
  stormbringer,
  prowler,
  derizo,
  vedezedari,
  direwolf,
  searing,
  zheklera,
  quaiblox,
  decaying,
  guardian,
  lotus_ga: peachLotus,
  lotus_sh: crimsonLotus,
  gadrigru_field: fieldGuard,
  gadrigru_security: securityGuard,
  gadrigru_leader: commander,
  drazushan,
  distorter,
  mask,
  weaver,
  shobail,
  skuglitem,
  taizeth,
  taizeth_e: taizeth,
  taizeth_e2: taizeth,
  thequenes,
  thequenes2: darkThequenes,
  dazazar,
  doomsday,
  lithux_nightmare: nightmare,
  grizzly,
  gynoid,
  ethereal,
  laikly,
  mimic,
  vebre,
  trirasom2: iceQueen,
  tresodrun_b: tresodrunArt,
}
