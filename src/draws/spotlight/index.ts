// The film of the convention's banners, and its place in their family. A guest's own turn is the spotlight.ts of its room.
import './spotlight.en.ts'
import { FAMILIES } from '../screen/families.ts'
import { SPOT_CINE, SPOT_FILM_AT, SpotlightShow } from './show.ts'

Object.assign(FAMILIES.con, {
  film: SpotlightShow,
  songAt: SPOT_FILM_AT,
  cine: SPOT_CINE,
})
