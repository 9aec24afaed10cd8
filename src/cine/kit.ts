// The drawing kit of the cut-scenes, as films use it: `import * as Kit from '…/cine/kit.ts'`.

export { BAR, cl, eIn, eOut, hx, LH, LW, lerp, rgba, seg, sm, WIDE_SHIFT } from '../art/numbers.ts'
export * from '../art/shapes.ts'
export { BG } from './backdrops.ts'
export * from './kit/effects.ts'
export * from './kit/people.ts'
export { corners, tinted } from './kit/pictures.ts'
export { daylight, prop, type Thing, thing } from './kit/prop.ts'
export { engine, engineArm } from './props/engine.ts'
export { planet } from './props/planet.ts'
export { capsule, drone, expressSide, kaiskynStation } from './props/vehicles.ts'
