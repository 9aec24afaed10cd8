// The main story of the third world, from the guest on the sofa to the punched ticket, and the five missions of Veklaith.
import { MISSION_CHAPTERS } from '../../../../core/content/missions.ts'
import { QUESTS } from '../../../../core/content/quests.ts'
import { addScripts } from '../../../tables.ts'
import { precede } from '../../talk.ts'
import { freight } from './freight.ts'
import { gardener } from './gardener.ts'
import { heir } from './heir.ts'
import { invitation } from './invitation.ts'
import { lesson } from './lesson.ts'
import { mast } from './mast.ts'
import { passenger } from './passenger.ts'
import { question } from './question.ts'
import { quests } from './quests.ts'
import { waiting } from './waiting.ts'
import './freight.en.ts'
import './gardener.en.ts'
import './heir.en.ts'
import './invitation.en.ts'
import './lesson.en.ts'
import './mast.en.ts'
import './passenger.en.ts'
import './question.en.ts'
import './quests.en.ts'
import './waiting.en.ts'

/**
 * Shared by the three main chapters below, so a change here renames the act for all of them at
 * once. The errands chapter carries a label of its own and is not touched by it.
 */
const LABEL = 'Акт II: Гретакс Рупагар'

// Writes into the shared table in place, so whoever imports MISSION_CHAPTERS sees these entries
// once this module has run. A key that is already there is replaced without any error, which
// matters for short ones like 'wander' and 'tower'. The type separates the two kinds of chapter:
// three are 'grobrax' under the act's label, and the errands are 'adv'.
Object.assign(MISSION_CHAPTERS, {
  wander: { type: 'grobrax', label: LABEL, name: 'Город под парусом' },
  tower: { type: 'grobrax', label: LABEL, name: 'Комиссии не спят' },
  karmic: { type: 'grobrax', label: LABEL, name: 'Берег' },
  adv_grethax: { type: 'adv', label: 'Приключения: Гретакс Рупагар', name: 'Поручения на борту' },
})
// Merges the same way: a quest whose key is already in QUESTS is replaced silently, so keys have
// to be unique across all the stories. This is also why quests is not among the arguments of
// addScripts below: it goes into a different table.
Object.assign(QUESTS, quests)
// A new chapter of the story needs three edits here: the import of its scripts, the bare import of
// its English, and its name in this call. Leaving out the last one gives no error for the
// forgotten scripts beyond an unused import.
addScripts(invitation, freight, question, mast, lesson, heir, gardener, passenger, waiting)

// The crew, while the train makes up its mind. The conductor first tells whoever comes from the snow planet what is wrong there.
precede('hidreskan_talk', { 'queklim_done&!fm_call&!fm0_done': 'exp_return_time' })
// Traces the first quest at one stage: while grethax_q1 stands at 'quainyk', her own talk leads to
// the scene that matters, and her cabin door, Hidreskan's aside and Lablun's mood each get a line
// for the same stage. Rename the stage and all four places have to follow, because the conditions
// are plain strings that the compiler does not compare with the quest.
precede('quainyk_talk', { '?grethax_q1=quainyk': 'grethax_q1_quainyk' })
// The target ends in 'go', not in the stage name 'lablun', so it can't be worked out from the
// condition; look it up in the scripts before renaming either one.
precede('lablun_talk', { '?grethax_q1=lablun': 'grethax_q1_go' })
// A remark keeps no other errand waiting.
precede('hidreskan_aside', {
  '?grethax_q1=quainyk': 'grethax_q1_hidreskan1',
  '?grethax_q1=veklaith': 'grethax_q1_hidreskan2',
  '?grethax_q1=lablun': 'grethax_q1_hidreskan3',
  '?grethax_veklaith1=board': 'grethax_veklaith_hidreskan',
})
// There is no entry for the stage 'quainyk' because quainyk_talk already takes it. The first two
// conditions can't hold together, since one quest has one stage at a time; the third asks about a
// different quest and is independent of them.
precede('quainyk_mood', {
  '?grethax_q1=veklaith': 'grethax_q1_quainyk2',
  '?grethax_q1=lablun': 'grethax_q1_quainyk3',
  '?grethax_veklaith1=board': 'grethax_veklaith_quainyk',
})
// The stage 'lablun' is absent for the same reason as with Quainyk: at that point lablun_talk
// carries the quest itself, and a mere remark would only compete with it.
precede('lablun_mood', { '?grethax_q1=quainyk': 'grethax_q1_lablun1', '?grethax_q1=veklaith': 'grethax_q1_lablun2' })
// Serves two quests: grethax_q1 comes here twice, at 'veklaith' for the talk among the shelves and
// at 'vote' for the meeting, and grethax_veklaith1 comes here at 'board' for his departure.
precede('veklaith_talk', {
  '?grethax_q1=veklaith': 'grethax_q1_veklaith1',
  '?grethax_q1=vote': 'grethax_q1_veklaith2',
  '?grethax_veklaith1=board': 'grethax_veklaith_leave',
})

// The door answers only while the quest stands at 'quainyk'. At the next stage, 'veklaith', the
// condition no longer matches and he is met through veklaith_talk instead.
precede('exp_door_quainyk', { '?grethax_q1=quainyk': 'grethax_q1_door' })
// The departure scene hangs both here and on veklaith_talk, so either the car door or Veklaith
// himself can start it. Both entries test the same stage, 'board', and must be changed together,
// or one of the two ways would stop leading to the scene.
precede('exp_car_door', { '?grethax_q1=meet': 'grethax_q1_meet', '?grethax_veklaith1=board': 'grethax_veklaith_leave' })

// The people of the city, and the things that a mission leads to.
precede('lf_quadyk', { '?grethax_q2=dock': 'grethax_q2_dock' })
// From the harbour on, the target is the quest and its stage joined by an underscore:
// '?grethax_q2=lanes' gives 'grethax_q2_lanes'. The crew's entries above don't follow this, with
// names such as 'grethax_q1_go' and 'grethax_veklaith_leave', so the pattern can't be relied on
// there.
precede('lf_gate_guard', { '?grethax_q2=lanes': 'grethax_q2_lanes' })
precede('lf_taiplo', { '?grethax_q2=fair': 'grethax_q2_fair' })
precede('lf_seat_guard', { '?grethax_q3=fair': 'grethax_q3_fair' })
// Both quests call their stage 'seat', and only the quest's name in the condition tells the two
// visits apart. Shortening the condition to the stage would mix up the third quest with the
// twelfth.
precede('lf_klehogyth', { '?grethax_q3=seat': 'grethax_q3_seat', '?grethax_q12=seat': 'grethax_q12_seat' })
// The stage 'hall' turns up again in grethax_q6 with Lovos. Stage names are unique only within
// their quest, so search for the quest and stage together when changing one.
precede('lf_nemok', { '?grethax_q4=hall': 'grethax_q4_hall' })
precede('lf_answers', { '?grethax_q4=question': 'grethax_q4_question' })
precede('lf_greglair_talk', { '?grethax_q5=row': 'grethax_q5_row' })
precede('lf_catalogue', { '?grethax_q5=archive': 'grethax_q5_archive' })
// One person, two quests: 'hall' belongs to the sixth and 'dog' to the seventh. A replaced first
// entry must not take the second with it, as they share nothing but the place where they start.
precede('lf_lovos', { '?grethax_q6=hall': 'grethax_q6_hall', '?grethax_q7=dog': 'grethax_q7_dog' })
precede('lf_sap', { '?grethax_q6=forge': 'grethax_q6_forge' })
precede('lf_alch_guard', { '?grethax_q7=yard': 'grethax_q7_yard' })
// The eighth quest is split between a person and a thing: 'glaho' is taken up in this talk and
// 'furnace' at lf_elixir just below. The two conditions exclude each other, so at most one of the
// two places carries the quest at a given moment.
precede('lf_glaho_talk', { '?grethax_q8=glaho': 'grethax_q8_glaho' })
precede('lf_elixir', { '?grethax_q8=furnace': 'grethax_q8_furnace' })
precede('lf_box', { '?grethax_q9=crate': 'grethax_q9_crate' })
precede('lf_heart', { '?grethax_q11=heart': 'grethax_q11_heart' })

// Continues the quest that began aboard: grethax_veklaith1 is at 'board' in the train's entries
// and at 'yard' here. Unlike the scenes on the train, this target keeps the quest's number.
precede('lf_vaglol', { '?grethax_veklaith1=yard': 'grethax_veklaith1_yard' })
precede('lf_shore_log', { '?grethax_veklaith2=astrum': 'grethax_veklaith2_astrum' })
// Two separate missions meet at the same person, the second at 'terrace' and the fifth at 'home'.
// The texts follow that order, first the missing hat and the gap in the file, later the throne and
// the scarf.
precede('lf_zhiragan', {
  '?grethax_veklaith2=terrace': 'grethax_veklaith2_terrace',
  '?grethax_veklaith5=home': 'grethax_veklaith5_home',
})
// The altar serves two stages of the third mission, 'altar' and then the fight at 'duel', and one
// of the fifth, where the sword gets its name. As 'altar' and 'duel' are values of one quest, they
// can't match at the same time, so the fight can't start from the entry meant for the arrival.
precede('lf_water_altar', {
  '?grethax_veklaith3=altar': 'grethax_veklaith3_altar',
  '?grethax_veklaith3=duel': 'grethax_veklaith3_duel',
  '?grethax_veklaith5=sword': 'grethax_veklaith5_sword',
})
// The fourth mission is spread over two spots by the water: 'name' is told at this one, and 'sea'
// waits at lf_sea_edge. Each spot tests a single stage, so neither can play the other's scene.
precede('lf_heir_shore', { '?grethax_veklaith4=name': 'grethax_veklaith4_name' })
precede('lf_sea_edge', { '?grethax_veklaith4=sea': 'grethax_veklaith4_sea' })
