// The night channel's film, its six scenes, and a hero without one.
import type { Looks } from '../../../look.ts'
import { filmLooks } from '../../film/test-films.ts'
import { MIDNIGHT_CUTS } from './cuts.ts'
import { MidnightShow } from './show.ts'

export default filmLooks('night', MidnightShow, [...Object.keys(MIDNIGHT_CUTS), 'lablun', 'dashas']) satisfies Looks
