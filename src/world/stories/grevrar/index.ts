// The squad exchange: a call, a dinner that is signed for, three jobs, and a machine that was woken too punctually.
import { QUESTS } from '../../../core/content/quests.ts'
import { addScripts, SCRIPTS } from '../../tables.ts'
import { precede } from '../talk.ts'
import { aboard } from './aboard.ts'
import { around } from './around.ts'
import { arrival } from './arrival.ts'
import { farewell } from './farewell.ts'
import { home } from './home.ts'
import { jobs } from './jobs.ts'
import { people } from './people.ts'
import { quests } from './quests.ts'
import './aboard.en.ts'
import './around.en.ts'
import './arrival.en.ts'
import './farewell.en.ts'
import './home.en.ts'
import './jobs.en.ts'
import './people.en.ts'
import './quests.en.ts'

Object.assign(QUESTS, quests)
addScripts(arrival, jobs, farewell, people, around, aboard, home)

precede('hidreskan_talk', { '?ks_q1=talk': 'ks_signal_talk' })
// Whoever only wants to get off does as before.
addScripts({ ks_usual_door: SCRIPTS.exp_car_door })
// The train stands in this meadow until the squads are exchanged back, whatever else waits for it.
precede('exp_car_door', {
  'ks_land&!ks_done': 'ks_door',
  '?ks_q1=fly&?grethax_q1=meet': 'ks_turn',
  '?ks_q1=fly': 'ks_fly',
})
precede('quainyk_talk', { 'ks_land&!ks_done&!departed': 'ks_wait_quainyk' })
precede('lablun_talk', { 'ks_land&!ks_done&?grethax_q1=lablun': 'ks_wait_lablun' })
precede('exp_rest', { 'ks_land&!ks_done&departed&!queklim_arrive': 'ks_rest' })

precede('ax_luna', { '?ks_q3=card': 'ks_card_talk' })
precede('ax_dinner', { '?ks_q4=dinner': 'ks_dinner_deal' })
