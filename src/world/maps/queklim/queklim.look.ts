import type { Looks } from '../../../look.ts'
import { standing as at } from '../standing.ts'

const LANDED = 'queklim_arrive'

/** What the player sees of the snow planet, place by place. */
export default {
  'snow-landing': at('j_plains', 12, 40, LANDED),
  'snow-buffer': at('j_plains', 23, 38, LANDED, 'up'),
  'snow-flower': at('j_plains', 27, 21, LANDED, 'up'),
  'snow-bridge': at('j_plains', 26, 20, `${LANDED} calyx_seen`, 'up'),
  'snow-tent': at('j_plains', 49, 15, `${LANDED} calyx_seen`, 'up'),
  'snow-ruin': at('j_plains', 45, 29, `${LANDED} calyx_seen`, 'up'),
  'snow-gate': at('j_plains', 43, 13, `${LANDED} calyx_seen drift_seen`, 'up'),
  'snow-city-gate': at('j_mabreska', 32, 46, 'plains_met mabreska_intro', 'up'),
  'snow-square': at('j_mabreska', 31, 25, 'plains_met mabreska_intro', 'up'),
  'snow-fort-door': at('j_mabreska', 31, 14, 'plains_met mabreska_intro', 'up'),
  'snow-park': at('j_mabreska', 55, 41, 'plains_met mabreska_intro'),
  'snow-lanes': at('j_mabreska', 12, 42, 'plains_met mabreska_intro'),
  'snow-tram': at('j_mabreska', 45, 23, 'plains_met mabreska_intro', 'right'),
  'snow-vordulin': at('j_backwater', 33, 13, 'fled bp_in', 'up'),
  'snow-leisure': at('j_backwater', 17, 24, 'fled bp_in mf_vordulin', 'up'),
  'snow-neon': at('j_backwater', 11, 10, 'fled bp_in mf_vordulin pump_on brigevro', 'up'),
} satisfies Looks
