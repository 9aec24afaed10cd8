import type { Looks, Painting } from '../../look.ts'
import type { Variant } from '../decor.ts'
import { drawDecor } from '../draw.ts'
import { spr } from '../lands/layer.ts'
import { DECOR, LANDS } from './kit.ts'
import { propSprite } from './tiles/props.ts'

/** Those that have looks of their own. */
const VARIANTS: Readonly<Record<string, readonly Variant[] | undefined>> = {
  sofa: [null, 'red'],
  desk: [null, 'iron'],
  bed: [null, 'blue'],
  flowerbox: [null, 'cold'],
  camera: [null, 'pro'],
  vitrine: 'meteor ore radio lamp bottle jewel case bedroll oillamp craft component device papers bat lance'.split(' '),
  exhibit: [null, 'spider', 'beetle'],
  specimen: ['a', 'b', 'c', 'd'],
  wanted: ['grobrax', 'veklaith', 'dashas', 'queblik2'],
  kiosk: [null, 'news'],
  jamb: ['L', 'Lp', 'Rp'],
  car: [null, 'red'],
  railcar: [null, 'bronze', 'beacon', 'lantern'],
  powerbox: [null, 'on'],
  terminal: [null, 'screen', 'mine'],
  automaton: [null, 'gold', 'civil'],
  ruintower: [0, 1, 2],
  frozen: [0, 1, 2],
}

function alone(key: string, v: Variant): Painting & { label: string } {
  const def = DECOR[key]
  const [w, h] = def.size?.(v) ?? [def.w, def.h]
  return {
    label: v === null ? key : `${key} ${v}`,
    size: [32 * w + 16, 32 * h + 2 * def.up + 16],
    back: '#7c8698',
    paint(g) {
      drawDecor(g, { up: def.up, cv: spr(16 * w, 16 * h, def.up, (P) => def.draw(P, v)) }, 8, 8 + 2 * def.up)
    },
  }
}

const PROPS = ['tree', 'lamp', 'crate', 'pipe', 'crystal', 'fence', 'statue', 'table', 'shelf', 'console', 'block']

export default {
  'snow-decor': () => Object.keys(DECOR).flatMap((key) => (VARIANTS[key] ?? [null]).map((v) => alone(key, v))),
  'snow-props': () =>
    ['city', 'cavern', 'settle'].flatMap((land) =>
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
