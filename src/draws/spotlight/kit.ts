// All that a guest's turn in the spotlight is painted with: `import * as Kit from '…/draws/spotlight/kit.ts'`.
// Where a prop of the entrances has the name of one of the film's, this is the film's own.

export type { Context } from '../../art/canvas.ts'
export { heartPath } from '../../art/outlines.ts'
export type { Look } from '../../art/people/look.ts'
export { lookWithout } from '../../art/people/look-of.ts'
export { FONT, SERIF } from '../../art/stage.ts'
export { crossMark as plus } from '../../cine/cut-ins/kit.ts'
export { bgLayer, layer } from '../../cine/kit/pictures.ts'
export { CHARS } from '../../core/content/heroes.ts'
export { coin } from '../blast/props/things.ts'
export * from '../intros/kit.ts'
export { wand } from '../intros/props/gadgets.ts'
export { BAR, BEAT, CUT_LINES, CUT_WHO, CUTS, PAINTERS, QUOTES } from './cuts.ts'
export * from './props/hall.ts'
export { HER, heroine, lookOf, RCOL, RHOT } from './props/heroines.ts'
export { audience, bustAt, guestHand, gynoidAt, hand, kid, tresodrunAt, wink } from './props/people.ts'
export { beam, CX, CY, camFlashes, motes, POSE, pathStencil, poseShot, stageFloor } from './props/stage.ts'
export {
  blade,
  bonds,
  brush,
  catSticker,
  chains,
  cup,
  diamondBurst,
  easel,
  giftBox,
  hammer,
  hat,
  heartAt,
  mark,
  phone,
  seatBack,
  suitcase,
  syringe,
  tablet,
  tile,
} from './props/things.ts'
