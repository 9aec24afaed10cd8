// The painter of every foe.
import { brumlek, orvanth, pelmork, tavrisk } from './arena/garrison.ts'
import { gorvanel, grodhak } from './arena/great-marks.ts'
import { drossik, mirrund, plintar, quorvex, skelbory, vantrel } from './arena/marks.ts'
import { brakkum, kruvvel, nibbash, stegrim, zarnip } from './arena/railway.ts'
import { koltrav, lumbrod, yskarn } from './arena/snow.ts'
import { gator, toad } from './baitre/beasts.ts'
import { goblin, maskedDoll } from './baitre/goblins.ts'
import { stoneSpider, turret, walkingFortress } from './baitre/stone-guards.ts'
import { alchemist } from './grethax/alchemist.ts'
import { ape } from './grethax/ape.ts'
import { ebon } from './grethax/black-deer.ts'
import { dragonfish, geskomom } from './grethax/clockwork-beasts.ts'
import { spectral, zaskam } from './grethax/clockwork-guards.ts'
import { quesuk } from './grethax/flying-sword.ts'
import { glaho } from './grethax/glaho.ts'
import { lupus, skotrykle } from './grethax/hounds.ts'
import { drigryhu } from './grethax/lantern-toad.ts'
import { ballista, shifter, tolvesh } from './grethax/overgrown.ts'
import { patroller } from './grethax/patroller.ts'
import { twigBloom, twigFruit, twigLeaf, twigWind } from './grethax/saplings.ts'
import { commander } from './humans/commander.ts'
import { fieldGuard, securityGuard } from './humans/corporate-guards.ts'
import { cannoneer, gunner, incinerator, kyful, lieutenant, soldier } from './humans/guards.ts'
import { vagrant } from './humans/vagrant.ts'
import { prowler, stormbringer } from './ice/beasts.ts'
import { quaiblox, zheklera } from './ice/crystal-horrors.ts'
import { drazushan } from './ice/lance.ts'
import { iceQueen } from './ice/queen.ts'
import { decaying, guardian } from './ice/shade-ladies.ts'
import { beetle, hound, spider } from './machines/automatons.ts'
import { grizzly, gynoid } from './machines/robots.ts'
import { tresodrunArt } from './machines/tresodrun.ts'
import { direwolf, searing } from './machines/wolves.ts'
import { withMargin } from './moved-pen.ts'
import { dazazar } from './spirits/coin-eater.ts'
import { darkThequenes, thequenes } from './spirits/lotus-lady.ts'
import { crimsonLotus, peachLotus } from './spirits/lotuses.ts'
import { mask, weaver } from './spirits/masks.ts'
import { ethereal, laikly, mimic } from './spirits/shadows.ts'
import { vebre } from './spirits/singer.ts'
import { fireSpawn, iceSpawn, thunderSpawn, windSpawn } from './spirits/spawns.ts'
import { shobail, skuglitem } from './swarm/beetles.ts'
import { taizeth } from './swarm/ruler.ts'
import type { FoePainter } from './table.ts'
import { doomsday, nightmare } from './void/nightmares.ts'
import { derizo, vedezedari } from './void/orbs.ts'
import { distorter } from './void/ranger.ts'
import { eliminator, reaver, trampler } from './void/warriors.ts'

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
  lf_undying1: thequenes,
  lf_undying2: darkThequenes,
  lf_undying3: darkThequenes,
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
  mara: tolvesh,
  glaho,
  ascended: glaho,
  shifter,
  ballista,
  lupus,
  skotrykle,
  ape,
  geskomom,
  dragonfish,
  zaskam,
  spectral,
  drigryhu,
  alchemist,
  patroller,
  ebon,
  ebon_r: ebon,
  quesuk,
  twig_wind: twigWind,
  twig_leaf: twigLeaf,
  twig_bloom: twigBloom,
  twig_fruit: twigFruit,
  ks_toad: toad({ main: '#4a8a3a', hi: '#8ac85a', dk: '#24481e' }),
  ks_toad_blue: toad({ main: '#3a6aa8', hi: '#6a9ad8', dk: '#1c3458' }),
  ks_toad_gold: toad({ main: '#c8a030', hi: '#f0d060', dk: '#6a4c14' }, true),
  ks_gator: gator({ main: '#4a6a32', hi: '#6a8a48', dk: '#263a1a' }),
  ks_gator_big: gator({ main: '#3a4a2a', hi: '#5a6a40', dk: '#1c2614' }, true),
  ks_goblin: goblin('#6a9a3a', '#7a5a3a'),
  ks_goblin_shaman: goblin('#5a8a4a', '#5a4a6a', true),
  ks_doll: maskedDoll,
  ks_turret: turret,
  ks_spider: stoneSpider,
  ks_proto: walkingFortress,
  quorvex,
  plintar,
  drossik,
  vantrel,
  skelbory: withMargin(skelbory),
  mirrund,
  grodhak,
  gorvanel,
  tavrisk,
  pelmork,
  brumlek,
  orvanth,
  zarnip,
  kruvvel,
  nibbash: withMargin(nibbash),
  stegrim,
  brakkum: withMargin(brakkum),
  lumbrod,
  koltrav: withMargin(koltrav),
  yskarn: withMargin(yskarn),
  pimbrel: dazazar,
  pimbrel_big: dazazar,
}
