// The film of the summons, and the scenes of the heroes who have one of their own.
import type { Looks } from '../../look.ts'
import { filmLooks } from '../film/test-films.ts'
import { ConveneShow } from './convene-show.ts'
import { CUTS } from './cuts.ts'

export default {
  ...filmLooks('convene', ConveneShow, [...Object.keys(CUTS), 'lablun', 'hook']),
} satisfies Looks
