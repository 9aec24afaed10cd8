/*
 * Builds the sheets on which one map's decor, ground inlays and props can be looked at. The decor
 * and the props go to the shared sheet builders, the first with `VARIANTS`, which lists the
 * variants for a key. The inlays are put together here, one picture for each pairing of a `LAYER`
 * entry with one of two lands, and nothing is drawn until a picture's `paint` is called.
 */
import type { Looks } from '../../look.ts'
import { drawDecor } from '../draw.ts'
import { spr } from '../lands/layer.ts'
import { decorSheet, propSheet, type Variants } from '../test-decor.ts'
import { DECOR, KIT, LAYER } from './kit.ts'
import { LANDS } from './lands/lands.ts'

/** Those that have looks of their own. */
const VARIANTS: Variants = {
  skiffframe: [null, 'whole'],
  stage: [1, 2, 3, 4],
  litter: 'blade tag grenade iron clay paper ad tea'.split(' '),
  glyphs: [1, 2],
  gatebar: [null, 1],
  arbortree: [null, 1],
  forge: [null, 1, 'out', 'out1'],
  shoots: [null, 'boot'],
  elixirfurnace: [null, 'class', 1],
  waylight: ['grx_mist'],
  maple: [null, 1],
  blackroot: [null, 1],
  crucible: [null, 1],
  coral: [null, 1],
  stonepillar: [null, 1],
  seacover: [1],
  seawall: [null, 1, 2],
  muralstone: [null, 1, 2, 3],
  fallen: [null, 1, 2],
  gable: ['grx_haven', 'grx_night'],
  pine: ['grx_haven', 'grx_night'],
  skiff: ['grx_port', 'grx_night'],
  palace: ['grx_haven', 'grx_night'],
  stall: ['grx_haven', 'grx_dusk'],
  lantern: ['grx_haven', 'grx_night'],
  bookpile: [0, 1],
}

export default {
  'ship-decor': decorSheet(DECOR, VARIANTS, '#6c7686', spr),
  'ship-inlays': () =>
    Object.entries(LAYER).flatMap(([key, { w, h, draw }]) =>
      ['grx_haven', 'grx_div'].map((land) => ({
        label: `${key} ${land}`,
        size: [32 * w, 32 * h] as const,
        back: LANDS[land].ground[0],
        // The land itself is handed over as the palette, with null as the variant. The sprite is
        // asked for at 16 pixels a tile, in a picture of 32.
        paint(g: CanvasRenderingContext2D) {
          drawDecor(g, { up: 0, cv: spr(16 * w, 16 * h, 0, (P) => draw(P, null, LANDS[land])) }, 0, 0)
        },
      })),
    ),
  'ship-props': propSheet(KIT, ['grx_haven', 'grx_night', 'grx_sea']),
} satisfies Looks
