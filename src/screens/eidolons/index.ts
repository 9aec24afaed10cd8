// The gallery of eidolon pictures: every hero's own place, which comes together as a jigsaw and lives when it is whole.
//
// A new picture
//   It is one file, `scenes/HOME/ID.ts`, which calls `addScene` (model: scenes/express/dashas.ts). Its English stands beside it, and
//   both files are named in `scenes/index.ts`. A pack keeps it in its hero's folder as `picture.ts` and `picture.en.ts`, named in the
//   pack's `index.ts`; a later picture of the same hero replaces the earlier, and a hidden hero's stays out of lists by itself.
//   `src/cine/pictures/kit.ts` has all that a picture paints with, the films' kit included; `table.ts` beside it tells what a record
//   holds.
//
//   - The raster is 320 × 240 in both layouts. The hero stands before it with the feet at (153, 222) and covers x 117…189, y 82…226.
//   - The six fragments' objects stand at (112, 165), (112, 105), (144, 45), (176, 45), (208, 105) and (208, 165), in cells of 32 × 30.
//   - `paint` runs once and may be rich. With `live` it leaves out what `life` draws in motion.
//   - `decor` and `life` run in every frame: a few dozen shapes, no canvas, no state; all is a function of `t` and `hx`.
//     What is costly and doesn't change goes into a `layer`.
//   - A fragment's name has at most 25 letters and its line at most 77. Read in order, the lines tell what the dossier doesn't.
//
// An outfit's own picture is the `eidolon` of its row in `OUTFIT_CUTS`. Screens show pictures through `src/cine/pictures/gallery.ts`.
//
// Looking at it
//   npm run look -- pictures/dashas --size 2       still with the six cells marked, with decor, and living with the hero
//   npm run look -- 'picture-life/dashas'          six moments of the living picture
//   npm run look -- picture-wall                   all of them on one sheet
//   npm run look -- gallery-assembly --frames 12 --every 0.7
//   npm test -- eidolons                           paints every picture of the table, and measures its texts
import './scenes/index.ts'
