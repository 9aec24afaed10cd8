// All that an entrance is painted with: `import * as Kit from '…/draws/intros/kit.ts'`.
// Where a prop of the entrances has the name of one of the cut-ins, this is the entrances' own.
export * from '../../cine/cut-ins/kit.ts'
export * from './motion.ts'
export { across } from './path-fx.ts'
export * from './props/grethax.ts'
export * from './props/home.ts'
export { brackets, card } from './props/marks.ts'
export * from './props/queklim.ts'
export { guitar, shards } from './props/queklim.ts'
export * from './props/rooms.ts'
export * from './props/scatter.ts'
export * from './table.ts'
export * from './ticket.ts'
