import type { Looks } from '../../look.ts'
import { spr } from '../lands/layer.ts'
import { decorSheet, propSheet, type Variants } from '../test-decor.ts'
import { DECOR, KIT } from './kit.ts'

/** Those that have looks of their own. */
const VARIANTS: Variants = {
  hall: [null, 'dry'],
  tinbear: [null, 'waltz'],
  bigmech: [null, 'new', 'whole'],
  sofa: [null, 'red'],
  snowman: [null, 'melted'],
  flowerstand: [null, 'live', 'onions'],
  wishfountain: [null, 'ice'],
  gong: [null, 'bare'],
  desk: [null, 'iron'],
  bed: [null, 'blue'],
  flowerbox: [null, 'cold'],
  camera: [null, 'pro'],
  vitrine: 'meteor ore radio lamp bottle jewel case bedroll oillamp craft component device papers bat lance'.split(' '),
  exhibit: [null, 'spider', 'beetle'],
  specimen: ['a', 'b', 'c', 'd'],
  wanted: ['grobrax', 'veklaith', 'dashas', 'queblik2'],
  kiosk: [null, 'news'],
  ore: [null, 'dead'],
  brazier: [null, 'kettle'],
  jamb: ['L', 'Lp', 'Rp'],
  car: [null, 'red'],
  railcar: [null, 'bronze', 'beacon', 'lantern'],
  powerbox: [null, 'on'],
  terminal: [null, 'screen', 'mine'],
  automaton: [null, 'gold', 'civil'],
  ruintower: [0, 1, 2],
  frozen: [0, 1, 2],
  coalsack: [null, 'leaf'],
  wilted: [null, 'open'],
}

export default {
  'snow-decor': decorSheet(DECOR, VARIANTS, '#7c8698', spr),
  'snow-props': propSheet(KIT, ['city', 'cavern', 'settle']),
} satisfies Looks
