// All that an entrance is painted with: `import * as Kit from '…/draws/intros/kit.ts'`.
// Where a prop of the entrances has the name of one of the cut-ins, this is the entrances' own.
//
// The entrance of a drawn hero is the entrance.ts of the hero's room, with its English beside it:
//
//   addEntrance('lablun', { d: 4.2, line: '…', sfx: [[0.1, 'whoosh'], …], act: Kit.shots([1.4, 2.8], [arrival, closeUp, finale]) })
//
// The pass flies into the hero's world, the hero notices it in a close-up, and stands with it (`settle`, `stand`, `pose`, `held`).
// Draw the hero by `P.look`. Pictures are painted ahead by themselves, as long as busts keep their size and tints their strength.
// `npm run look -- entrance/ID` is the act as a strip in both layouts, `draw-hero/ID` the film's screen, `entrance-props` the props.
// A hero without one comes in plainly.
export * from '../../cine/cut-ins/kit.ts'
export * from './motion.ts'
export { across } from './path-fx.ts'
export { card } from './props/adventurer-card.ts'
export * from './props/grethax.ts'
export * from './props/home.ts'
export * from './props/queklim.ts'
export { guitar, shards } from './props/queklim.ts'
export * from './props/rooms.ts'
export * from './props/scatter.ts'
export * from './table.ts'
export * from './ticket.ts'
