// All that the pack's own films and pictures are made of: `import * as Saihy from '../scenes/kit.ts'`.
export { FEET } from '../../../cine/cut-ins/combos/strokes.ts'
export { addEntrance, intro5 } from '../../scene-kit.ts'
export * from './calling.ts'
export * from './forces.ts'
export * from './props.ts'
export * from './sets.ts'
