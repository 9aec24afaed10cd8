// All that screens ask of the eidolon pictures: `import * as Eidolons from '…/cine/pictures/gallery.ts'`.

export { Assembly, STAGE, skipAsm, stageGift, stageName, syncAsm, tickAsm, view } from './assembly.ts'
export { AURA, aura } from './auras.ts'
export { backdrop, shade } from './backdrop.ts'
export { figure, scene } from './figure.ts'
export { COLS, nodes, outline, ROWS, SC, SLOTS, slotPts, slotRect } from './jigsaw.ts'
export { keyOf, pic, sceneOf } from './picture.ts'
export { has, SCENES } from './table.ts'
