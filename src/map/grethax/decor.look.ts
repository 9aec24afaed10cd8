import type { Looks, Painting } from '../../look.ts'
import type { Variant } from '../decor.ts'
import { drawDecor } from '../draw.ts'
import { spr } from '../lands/layer.ts'
import { DECOR, LAYER } from './kit.ts'
import { LANDS } from './lands/lands.ts'
import { propSprite } from './tiles/props.ts'

/** Those that have looks of their own. */
const VARIANTS: Readonly<Record<string, readonly Variant[] | undefined>> = {
  stage: [1, 2, 3, 4],
  litter: 'blade tag grenade iron clay paper ad tea'.split(' '),
  glyphs: [1, 2],
  gatebar: [null, 1],
  arbortree: [null, 1],
  forge: [null, 1],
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

function alone(key: string, v: Variant): Painting & { label: string } {
  const def = DECOR[key]
  const [w, h] = def.size?.(v) ?? [def.w, def.h]
  return {
    label: v === null ? key : `${key} ${v}`,
    size: [32 * w + 16, 32 * h + 2 * def.up + 16],
    back: '#6c7686',
    paint(g) {
      drawDecor(g, { up: def.up, cv: spr(16 * w, 16 * h, def.up, (P) => def.draw(P, v)) }, 8, 8 + 2 * def.up)
    },
  }
}

const PROPS = ['tree', 'lamp', 'crate', 'fence', 'statue', 'table', 'console', 'block']

export default {
  'ship-decor': () => Object.keys(DECOR).flatMap((key) => (VARIANTS[key] ?? [null]).map((v) => alone(key, v))),
  'ship-inlays': () =>
    Object.entries(LAYER).flatMap(([key, { w, h, draw }]) =>
      ['grx_haven', 'grx_div'].map((land) => ({
        label: `${key} ${land}`,
        size: [32 * w, 32 * h] as const,
        back: LANDS[land].ground[0],
        paint(g: CanvasRenderingContext2D) {
          drawDecor(g, { up: 0, cv: spr(16 * w, 16 * h, 0, (P) => draw(P, null, LANDS[land])) }, 0, 0)
        },
      })),
    ),
  'ship-props': () =>
    ['grx_haven', 'grx_night', 'grx_sea'].flatMap((land) =>
      PROPS.map((kind) => ({
        label: `${kind} ${land}`,
        size: [64, 112] as const,
        back: LANDS[land].ground[0],
        paint(g: CanvasRenderingContext2D) {
          drawDecor(g, propSprite(kind, LANDS[land], land, 3, 5)!, 16, 72)
        },
      })),
    ),
} satisfies Looks
