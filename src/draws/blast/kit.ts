// All that a hero's scene is painted with: `import * as Kit from '…/draws/blast/kit.ts'`.
// Where a prop of this film has the name of another film's, this is this film's own.
export type { Context } from '../../art/canvas.ts'
export type { Look } from '../../art/people/look.ts'
export { SERIF } from '../../art/stage.ts'
export { shards } from '../../cine/kit/effects.ts'
export * from '../intros/kit.ts'
export {
  can,
  chain,
  coffin,
  counter,
  fan,
  firework,
  gauntlet,
  hoop,
  kite,
  lanternR,
  phoenix,
  ropes,
  tent,
  tile,
} from '../intros/props/trades.ts'
export * from './card.ts'
export * from './comic.ts'
export { CUTS, LINES, PAINTERS, QUOTES } from './cuts.ts'
export {
  arch,
  cabbageField,
  dusk,
  guildBack,
  hillBack,
  lakeBack,
  lightShaft,
  openSky,
  plainBack,
  smokeBack,
  stableBack,
} from './props/backdrops.ts'
export { clinic } from './props/clinic.ts'
export { cabbage, drillBot, gator, laiduth, smugCabbage, type ToadOptions, teddy, toad } from './props/creatures.ts'
export { hearts, snorts, sweat } from './props/feelings.ts'
export { rockStage } from './props/gig.ts'
export { blast2d, bolt, hand, heart, note, rune2d, smear, star4 } from './props/magic.ts'
export { actor, bustAt, crowd, mug, rimFigure, shout, tears } from './props/people.ts'
export { poseBack } from './props/pose-back.ts'
export { freeze, pinned, shake, zoom } from './props/stage.ts'
export {
  bat,
  cage,
  candy,
  choco,
  coffeePot,
  coin,
  cup,
  flower,
  gear,
  gourd,
  greatsword,
  guitar,
  iceSword,
  moleHat,
  sheet,
  suitcase,
  syringe,
  trashCan,
} from './props/things.ts'
