import type { Looks, Scene } from '../../../look.ts'
import { standing as at } from '../test-standing.ts'

const LANDED = 'queklim_arrive'
const BELOW = 'underworld hook_met club moles'

/** The tram has just come in. */
const tramStop = ({ show, play }: Scene): Scene => ({
  async show(ui) {
    await show(ui)
    ui.game!.tram = { map: 'j_mabreska', y: 27, dir: 1, wait: 9 }
  },
  play,
})

/** The soldier of the lane has lost already. */
const beaten = ({ show, play }: Scene): Scene => ({
  async show(ui) {
    await show(ui)
    for (const ent of ui.game!.map.ents) if (ent.kind === 'enemy' && ent.ch === '4') ent.dead = true
  },
  play,
})

/** What the player sees of the snow planet, place by place. */
export default {
  'snow-landing': at('j_plains', 12, 40, LANDED),
  'snow-buffer': at('j_plains', 23, 38, LANDED, 'up'),
  'snow-flower': at('j_plains', 27, 21, LANDED, 'up'),
  'snow-bridge': at('j_plains', 27, 16, `${LANDED} calyx_seen`, 'up'),
  'snow-tent': at('j_plains', 50, 15, `${LANDED} calyx_seen`, 'up'),
  'snow-ruin': at('j_plains', 45, 25, `${LANDED} calyx_seen`, 'up'),
  'snow-gate': at('j_plains', 43, 13, `${LANDED} calyx_seen drift_seen`, 'up'),
  'snow-hunted': at('j_mabreska', 31, 27, 'plains_met mabreska_intro fort_met leaf_torn fled', 'up'),
  'snow-frost': at('j_mabreska', 31, 27, 'plains_met mabreska_intro fort_met leaf_torn fled returned', 'up'),
  'snow-flight': beaten(at('j_mabreska', 7, 34, 'plains_met mabreska_intro fort_met leaf_torn fled')),
  'snow-stoves': at('j_mabreska', 31, 23, 'plains_met mabreska_intro fort_met leaf_torn fled returned finale_open', 'up'),
  'snow-feast': at('j_mabreska', 31, 27, 'plains_met mabreska_intro fort_met leaf_torn fled returned finale_open ending', 'up'),
  'snow-feast-fort': at('j_mabreska', 31, 13, 'plains_met mabreska_intro leaf_torn finale_open ending', 'up'),
  'snow-feast-park': at('j_mabreska', 52, 40, 'plains_met mabreska_intro leaf_torn finale_open ending'),
  'snow-feast-lanes': at('j_mabreska', 12, 34, 'plains_met mabreska_intro leaf_torn finale_open ending'),
  'snow-city-gate': at('j_mabreska', 32, 47, 'plains_met mabreska_intro', 'up'),
  'snow-square': at('j_mabreska', 31, 25, 'plains_met mabreska_intro', 'up'),
  'snow-fort-door': at('j_mabreska', 31, 14, 'plains_met mabreska_intro', 'up'),
  'snow-park': at('j_mabreska', 55, 41, 'plains_met mabreska_intro'),
  'snow-museum': at('j_mabreska', 44, 11, 'plains_met mabreska_intro', 'up'),
  'snow-lanes': at('j_mabreska', 12, 42, 'plains_met mabreska_intro'),
  'snow-tram': tramStop(at('j_mabreska', 46, 32, 'plains_met mabreska_intro', 'right')),
  'snow-vordulin': at('j_backwater', 33, 13, 'fled bp_in', 'up'),
  'snow-leisure': at('j_backwater', 18, 26, 'fled bp_in mf_vordulin', 'up'),
  'snow-stripe': at('j_backwater', 18, 25, 'fled bp_in mf_vordulin pump_on', 'up'),
  'snow-alley': at('j_backwater', 16, 9, 'fled bp_in mf_vordulin pump_on', 'left'),
  'snow-neon': at('j_backwater', 11, 10, 'fled bp_in mf_vordulin pump_on brigevro', 'up'),
  'snow-fort-hall': at('j_fort', 15, 8, 'mabreska_intro fort_met', 'up'),
  'snow-brigevro': at('u_gumbrel', 29, 22, BELOW, 'up'),
  'snow-gang': at('u_gumbrel', 49, 24, BELOW, 'up'),
  'snow-lift': at('u_gumbrel', 33, 38, BELOW, 'up'),
  'snow-mine': at('u_mine', 34, 24, `${BELOW} vegyx_trial mf_mine`),
  'snow-shelter': at('u_camp', 22, 14, `${BELOW} mine_done`, 'up'),
  'snow-terrace': at('u_grandhotel', 13, 8, `${BELOW} mine_done`, 'up'),
  'snow-kemrith-thawed': at('u_rivet', 30, 25, `${BELOW} rivet_intro ending`, 'up'),
  'snow-kemrith-orphanage': at('u_rivet', 48, 24, `${BELOW} rivet_intro ending`, 'up'),
  'snow-kemrith-roofs': at('u_rivet3', 20, 11, `${BELOW} rivet_intro ending`, 'up'),
  'snow-kemrith': at('u_rivet', 32, 25, `${BELOW} rivet_intro`, 'up'),
  'snow-kemrith-dead': at('u_rivet', 34, 26, `${BELOW} night_talk kemrith_seen`, 'up'),
  'snow-kemrith-window': at('u_rivet', 47, 23, `${BELOW} night_talk kemrith_seen`, 'up'),
  'snow-foundry': at('u_settle1', 18, 13, `${BELOW} settle_in`, 'up'),
  'snow-livekta': at('j_restricted', 17, 16, 'finale_open', 'up'),
  'snow-bridge-east': at('j_restricted', 36, 20, 'finale_open', 'right'),
  'snow-forks': at('j_fissures', 27, 50, 'fissures_intro', 'up'),
  'snow-summit': at('j_bloreho', 19, 11, 'cor_done dawn_done', 'right'),
  'snow-dates': at('j_pathspace', 12, 44, 'dawn_done', 'up'),
  'snow-giant': at('j_pillars', 33, 11, 'queklim_done', 'left'),
} satisfies Looks
