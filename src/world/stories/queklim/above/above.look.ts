import type { Looks, Scene } from '../../../../look.ts'
import { standing } from '../../../maps/test-standing.ts'

const CITY = 'queklim_arrive plains_met mabreska_intro fled returned finale_open'

/** The player stands below somebody, and has just spoken to them. */
const speaking = (map: string, x: number, y: number, flags = ''): Scene => ({
  ...standing(map, x, y, `${CITY} ${flags}`, 'up'),
  play: '4 Enter 4',
})

/** People and papers above the ground of the snow planet. */
export default {
  'above-museum': speaking('j_museum', 19, 13),
  'above-cloakroom': speaking('j_museum', 11, 18),
  'above-paper': speaking('j_mabreska', 40, 20),
  'above-mother': speaking('j_mabreska', 38, 39),
  'above-stove': speaking('j_mabreska', 23, 22),
  'above-tenant': speaking('j_backwater', 44, 9, 'bp_in brigevro ending'),
  'above-radio': speaking('j_plains', 54, 14, 'departed'),
  'above-jobs': speaking('j_workshop', 8, 5),
  'above-guests': speaking('j_hotel', 21, 13),
} satisfies Looks
