// All that an eidolon picture paints with: every hero's own place, which comes together as a jigsaw and lives when it is whole.
//
// A new picture
//   It is the picture.ts of its hero's room and calls `addScene` (model: packs/crew/dashas/picture.ts). A later picture of the same
//   hero replaces the earlier, and a hidden hero's stays out of lists by itself. `table.ts` beside this file tells what a record holds.
//
//   - The raster is 320 × 240 in both layouts. The hero stands before it with the feet at (153, 222) and covers x 117…189, y 82…226.
//   - The six fragments' objects stand at (112, 165), (112, 105), (144, 45), (176, 45), (208, 105) and (208, 165), in cells of 32 × 30.
//   - `paint` runs once and may be rich. With `live` it leaves out what `life` draws in motion.
//   - `decor` and `life` run in every frame: a few dozen shapes, no canvas, no state; all is a function of `t` and `hx`.
//     What is costly and doesn't change goes into a `layer`.
//   - A fragment's name has at most 25 letters and its line at most 77. Read in order, the lines tell what the dossier doesn't.
//
// An outfit's own picture is the `eidolon` of its row in `OUTFIT_CUTS`. Screens show pictures through `gallery.ts`.
//
// Looking at it
//   npm run look -- pictures/dashas --size 2       still with the six cells marked, with decor, and living with the hero
//   npm run look -- 'picture-life/dashas'          six moments of the living picture
//   npm run look -- picture-wall                   all of them on one sheet
//   npm run look -- gallery-assembly --frames 12 --every 0.7
//   npm test -- eidolons                           paints every picture of the table, and measures its texts
export type { Context } from '../../art/canvas.ts'
export { shade } from '../../art/canvas.ts'
export { wrap } from '../../art/numbers.ts'
export { layer } from '../kit/pictures.ts'
export * from '../kit.ts'
export * from './kit/furniture.ts'
export * from './kit/lights.ts'
export * from './kit/motion.ts'
export * from './kit/outdoors.ts'
export * from './kit/props.ts'
export * from './kit/rooms.ts'
export * from './kit/strokes.ts'
export * from './kit/town.ts'
export { expressSide, kaiskynStation } from './kit/vehicles.ts'
export { addScene, type EidolonScene, type SceneKit } from './table.ts'
