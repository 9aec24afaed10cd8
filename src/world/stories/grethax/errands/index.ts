// Errands aboard the ship-city.
import { QUESTS } from '../../../../core/content/quests.ts'
import { addScripts } from '../../../tables.ts'
import { precede } from '../../talk.ts'
import { card } from './card.ts'
import { quests } from './quests.ts'
import { viewer } from './viewer.ts'
import './card.en.ts'
import './quests.en.ts'
import './viewer.en.ts'

// Puts the errands into the running game as a side effect of being imported: quests are merged
// into the shared QUESTS object, scripts are registered, and then existing conversations and
// places get conditional entries leading into the errands. Each entry pairs a condition on flags
// and quest stages with the name of a script. The stage names in those conditions tie the entries
// together, so renaming a stage in a quest means changing it here as well. Object.assign replaces
// silently, so an errand whose id is already in QUESTS would overwrite that quest.
Object.assign(QUESTS, quests)
addScripts(viewer, card)

// The two conditions divide this conversation by stage. The first opens the errand while it is
// neither under way nor done, and again at stage watch; that stage needs its own alternative after
// the bar, since the chain before it demands that lg_viewer has not begun. The second covers
// bucket and show, when the player has something to do elsewhere, and leads to the waiting script
// instead. A new stage of lg_viewer would match neither condition until it is named in one of
// them.
precede('lf_plagyl', {
  // Quadyk has to be there.
  'lf_cloud_in&!?drelm_tale=tell&!?lg_viewer&!?lg_viewer=done|?lg_viewer=watch': 'lg_viewer_start',
  '?lg_viewer=bucket|?lg_viewer=show': 'lg_viewer_wait',
})
// Stage bucket is answered in two places: here it leads to the errand's own step, while lf_plagyl
// gives the waiting script for the same stage.
precede('lf_bucket', { '?lg_viewer=bucket': 'lg_viewer_bucket' })
// The offer needs lf_q6_done and is held back while grethax_veklaith1 stands at board. Both tests
// on lg_card are there so that it is made once: one rules out an errand already under way, the
// other a finished one.
precede('lf_greglair_talk', { 'lf_q6_done&!?grethax_veklaith1=board&!?lg_card&!?lg_card=done': 'lg_card_start' })
// After the offer the errand moves from the talk to the table. With lg_card at game this entry
// applies; at card it no longer does, so the game cannot be entered from here again once the stage
// has moved on.
precede('lf_free_table', { '?lg_card=game': 'lg_card_game' })
// The closing step hangs on the catalogue and waits for stage card, so a player who comes here
// while lg_card is still at game does not get the errand's script.
precede('lf_catalogue', { '?lg_card=card': 'lg_card_card' })
