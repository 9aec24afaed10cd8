// All that the pack's ultimates and pictures are made of: `import * as Fours from './kit.ts'`.

/** The row of a hero's feet in an ultimate: the figure shows from the thighs up. */
export { COMBO_FEET } from '../../../cine/cut-ins/art/combo-strokes.ts'
export { cloud, shadow } from '../../../draws/intros/kit.ts'
export * from '../../../draws/intros/props/trades.ts'
export * from '../../keepsakes.ts'
export * from './sets.ts'
