/*
 * Exports one look, train-decor, which hands the kit's decor and a table of variants to
 * decorSheet. A null in the table stands beside the named variants as a piece without a value.
 */
import type { Looks } from '../../look.ts'
import { decorSheet, type Variants } from '../test-decor.ts'
import { KIT } from './kit.ts'

/** Those that have looks of their own. */
const VARIANTS: Variants = {
  armchair: ['u', 'd', 'r', null],
  sofa: ['u', null],
  lounge: ['u', null],
  lawnbed: [null, 't'],
  planter: [null, 3],
  modeterm: ['jade', 'yurm', 'hd', 'range', 'warp', null],
  kiosk: [null, 'sim'],
  curtain: ['6 red', '4 navy'],
  cdoor: [null, 'open'],
  door: ['end', null],
  crewbed: ['quainyk', 'lablun', null],
  rm_rug: ['4x3 plum', '5x3 red'],
}

export default {
  'train-decor': decorSheet(KIT.DECOR, VARIANTS, '#5c4038'),
} satisfies Looks
