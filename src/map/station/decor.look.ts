import type { Looks, Painting } from '../../look.ts'
import { picture, type Variant } from '../decor.ts'
import { drawDecor } from '../draw.ts'
import { KIT } from './kit.ts'

/** Those that have looks of their own. */
const VARIANTS: Readonly<Record<string, readonly Variant[] | undefined>> = {
  planter: [null, 'g'],
  ctrldesk: [null, 'r'],
  kiosk: [null, 'a'],
  hazardbox: [null, 'o'],
  specimen: [null, 'p'],
  curiocase: [...Array(13).keys()],
  exhibit: ['shard', 'bell', 'ticket', 'mask'],
  glasscab: [null, 'cone'],
  bigscreen: [null, 'map'],
  crate: [null, 'steel', 'two'],
  luggage: [null, 'one'],
  bunk: [null, 'r'],
  capsule: [null, 'empty'],
  orbdais: [null, 'empty'],
}

function alone(key: string, v: Variant): Painting & { label: string } {
  const def = KIT.DECOR[key]!
  const { w, h, up } = def
  return {
    label: v === null ? key : `${key} ${v}`,
    size: [32 * w + 16, 32 * h + 2 * up + 16],
    back: '#4c5870',
    paint(g) {
      drawDecor(g, { up, cv: picture(16 * w, 16 * h, up, (P) => def.draw(P, v)) }, 8, 8 + 2 * up)
    },
  }
}

export default {
  'station-decor': () => Object.keys(KIT.DECOR).flatMap((key) => (VARIANTS[key] ?? [null]).map((v) => alone(key, v))),
} satisfies Looks
