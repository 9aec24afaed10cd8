// The painter of every foe.
import { beetle, hound, spider } from './automatons.ts'
import { commander } from './commander.ts'
import { fieldGuard, securityGuard } from './corporate-guards.ts'
import { quaiblox, zheklera } from './crystal-horrors.ts'
import { cannoneer, gunner, incinerator, kyful, lieutenant, soldier } from './guards.ts'
import { prowler, stormbringer } from './ice-beasts.ts'
import { drazushan } from './ice-lance.ts'
import { crimsonLotus, peachLotus } from './lotuses.ts'
import { mask, weaver } from './masks.ts'
import { derizo, vedezedari } from './orbs.ts'
import { decaying, guardian } from './shade-ladies.ts'
import { fireSpawn, iceSpawn, thunderSpawn, windSpawn } from './spawns.ts'
import { shobail, skuglitem } from './sting-beetles.ts'
import type { FoePainter } from './table.ts'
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
}
