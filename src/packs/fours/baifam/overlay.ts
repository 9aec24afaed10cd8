// Who holds Baifam's Survival.
import { onScreen } from '../../../battle/screen/on-screen.ts'
import { holds } from '../../tools.ts'
import { SURVIVAL } from './row.ts'

onScreen('baifam', {
  allyTags: (u) => [holds(u, SURVIVAL) && 'Выживание'],
  anyStates: (u) => [u.flags.debuffBlock && holds(u, SURVIVAL) && { name: SURVIVAL, text: 'Отразит следующее ослабление.' }],
})
