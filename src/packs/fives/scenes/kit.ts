// All that the pack's own films and pictures are made of: `import * as Fives from './kit.ts'`.

/** The row of a hero's feet in an ultimate or a combo: the figure shows from the thighs up. */
export { COMBO_FEET } from '../../../cine/cut-ins/art/combo-strokes.ts'
export * from '../../../cine/kit/span.ts'
export { brush, chain, coffin, stamp, tile } from '../../../draws/intros/props/trades.ts'
export * from '../../keepsakes.ts'
export { addEntrance, intro5 } from '../../scene-kit.ts'
export * from './banner.ts'
export * from './props.ts'
export * from './sets.ts'
