// Todrem's three quests after the morning. Messages begin them, and their scenes go before what people usually say.
import { QUESTS } from '../../../../core/content/quests.ts'
import { addScripts } from '../../../tables.ts'
import { precede } from '../../talk.ts'
import { ALL_ASKED, foreman } from './foreman.ts'
import { gift } from './gift.ts'
import { quests } from './quests.ts'
import { treasure } from './treasure.ts'
import './foreman.en.ts'
import './gift.en.ts'
import './quests.en.ts'
import './treasure.en.ts'

// Writes into the shared QUESTS table in place, so whoever already holds that table sees these
// quests too. An entry with the same id would be replaced without warning.
Object.assign(QUESTS, quests)
addScripts(foreman, treasure, gift)

// The order of the rows matters. A bare '?hook_foreman' holds at every step while the quest is
// under way, so it stands below the rows for single steps and catches what they leave over. At
// step ask, for example, hf_verdict needs ALL_ASKED as well, and until then the talk falls through
// to hf_hurry. The last row leaves out the step talk, so at that step no hook_gift row holds and
// the usual conversation remains.
precede('u_hook_talk', {
  '?hook_foreman=mine': 'hf_mine',
  '?hook_foreman=hook': 'hf_hook',
  '?hook_foreman=shelter': 'hf_shelter',
  [`?hook_foreman=ask&${ALL_ASKED}`]: 'hf_verdict',
  '?hook_foreman': 'hf_hurry',
  '?hook_treasure=talk': 'ht_talk',
  '?hook_treasure=meet': 'ht_meet',
  '?hook_treasure=find': 'ht_find',
  '?hook_treasure': 'ht_hurry',
  '?hook_gift=tell': 'hg_tell',
  '?hook_gift=party': 'hg_party',
  '?hook_gift&!?hook_gift=talk': 'hg_waiting',
})
// Each row names one exact step and there is no bare row, so between these steps the usual talk
// comes back. The steps wrap and advice belong to different outcomes: the playthroughs in
// quests.test.ts pass through one or the other, depending on the answers given.
precede('u_vaiho', {
  '?hook_foreman=clinic': 'hf_clinic',
  '?hook_treasure=clinic': 'ht_clinic',
  '?hook_gift=bear': 'hg_bear',
  '?hook_gift=wrap': 'hg_wrap',
  '?hook_gift=advice': 'hg_advice',
})
// The exact step comes first, because the bare condition is true at that step as well. During the
// rest of the quest hf_waiting is played.
precede('u_blosakai', { '?hook_foreman=blosakai': 'hf_blosakai', '?hook_foreman': 'hf_waiting' })
precede('u_tofex', { '?hook_foreman=talk': 'hf_talk' })
precede('u_novran', { '?hook_foreman=novran': 'hf_novran' })

// The negated flag takes a row out of play once it is set, so a suspect or buyer already dealt
// with is not counted twice, and the others can be visited in any order. At step ask without
// hf_q_cook the cook plays hf_ask_cook; with the flag set the row no longer matches. The buyers
// step works the same way through the hg_b_ flags.
precede('u_cook', { '?hook_foreman=ask&!hf_q_cook': 'hf_ask_cook', '?hook_gift=buyers&!hg_b_weird': 'hg_weird' })
precede('u_tailor', { '?hook_foreman=ask&!hf_q_tailor': 'hf_ask_tailor', '?hook_gift=buyers&!hg_b_gem': 'hg_gem' })
precede('u_helper', { '?hook_foreman=ask&!hf_q_helper': 'hf_ask_helper', '?hook_gift=buyers&!hg_b_quiet': 'hg_quiet' })
// The merchant is the fourth suspect but has no buyers row, so there are four flags to collect at
// step ask and three at step buyers.
precede('u_merchant', { '?hook_foreman=ask&!hf_q_merchant': 'hf_ask_merchant' })
// One object serves two steps of the quest, and the step alone decides which scene it opens.
precede('u_tent', { '?hook_foreman=clues': 'hf_clues', '?hook_foreman=crates': 'hf_crates' })
precede('u_auction', { '?hook_gift=auction': 'hg_auction', '?hook_gift=bid': 'hg_bid' })
// Step names and scene names do not always match: staff2 plays hg_staff. A scene's name therefore
// cannot be worked out from the step, and renaming either side means editing this row.
precede('u_auctioneer', { '?hook_gift=staff2': 'hg_staff', '?hook_gift=return': 'hg_return' })
precede('u_miner', { '?hook_gift=miner': 'hg_miner' })
