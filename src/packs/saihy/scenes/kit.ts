// All that the pack's own films and pictures are made of: `import * as Saihy from './kit.ts'`.
export { COMBO_FEET } from '../../../cine/cut-ins/art/combo-strokes.ts'
export * from '../../../draws/intros/props/forces.ts'
export * from '../../../draws/intros/props/town-nights.ts'
export * from '../../../draws/intros/props/town-things.ts'
export { addEntrance, intro5 } from '../../scene-kit.ts'
export * from './calling.ts'
export * from './planes.ts'
