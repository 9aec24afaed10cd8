import type { Looks } from '../../look.ts'
import { decorSheet, type Variants } from '../test-decor.ts'
import { KIT } from './kit.ts'

/** Those that have looks of their own. */
const VARIANTS: Variants = {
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
  packing: [null, 'cake'],
  bunk: [null, 'r'],
  capsule: [null, 'empty'],
  orbdais: [null, 'empty'],
}

export default {
  'station-decor': decorSheet(KIT.DECOR, VARIANTS, '#4c5870'),
} satisfies Looks
