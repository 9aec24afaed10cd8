// All that other screens ask of the gallery: `import * as Eidolons from '…/eidolons/gallery/eidolons.ts'`.
export { has, SCENES } from '../table.ts'
export { Assembly, STAGE, skipAsm, stageGift, stageName, syncAsm, tickAsm, view } from './assembly.ts'
export { AURA, aura } from './auras.ts'
export { backdrop, shade } from './backdrop.ts'
export { figure, scene } from './figure.ts'
export { COLS, nodes, outline, ROWS, SC, SLOTS, slotPts, slotRect } from './jigsaw.ts'
export { keyOf, pic, sceneOf } from './picture.ts'
