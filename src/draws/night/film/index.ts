// The night channel's film.
import './film.en.ts'
import { FAMILIES } from '../../screen/families.ts'
import { CARD, CRUSH, cutLen, MIDNIGHT_CINE, MIDNIGHT_CUTS, MIDNIGHT_SHOTS, QUOTES, RCOL } from './cuts.ts'
import { MidnightShow } from './show.ts'

/** @public */
export const MidnightKit = { RCOL, CARD, CRUSH, QUOTES, cutLen }
export { MIDNIGHT_CINE, MIDNIGHT_CUTS, MIDNIGHT_SHOTS, MidnightShow }

Object.assign(FAMILIES.mid, {
  film: MidnightShow,
  cine: MIDNIGHT_CINE,
})
