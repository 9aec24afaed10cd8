import { filmLooks } from '../film/test-films.ts'
import { CUTS } from './cuts.ts'
import { SpotlightShow } from './show.ts'

export default filmLooks('spot', SpotlightShow, [...Object.keys(CUTS), 'vegyx'])
