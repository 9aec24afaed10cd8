// All that a channel's clip is painted with: `import * as Kit from '…/draws/signal/channels/kit.ts'`.
//
//   SHOWS.lablun = [
//     { key: 'news', ch: '06', len: 2.6, light: '#9060ff', fx: { noise: 0.06, ghost: 0.22, chroma: 1, wobble: 0.4 }, paint: news },
//     …
//   ]
//   function news({ g, t }: Kit.CineStage, hero: Kit.Look): void { … }
//
// The tube shows one pixel for each two by two of the clip, so lines are 2 pixels wide and letters 13 high or more.
export type { Look } from '../../../art/people/look.ts'
export * from '../../intros/kit.ts'
export * from './props/broadcast.ts'
export * from './props/crowd.ts'
export * from './props/tape.ts'
export * from './props/texts.ts'
export * from './props/things.ts'
export { type ChannelClip, SHOWS } from './table.ts'
