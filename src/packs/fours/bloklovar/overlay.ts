// Bloklovar's Will.
import { gauge } from '../../../battle/screen/details/status-row.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'
import { TUNING } from '../../../core/tuning.ts'
import { WILL_COLOUR } from './row.ts'

onScreen('bloklovar', {
  passing: ['На одном мясе'],
  pips: (u) => ({ lit: u.dWill ?? u.flags.will ?? 0, most: TUNING.willMax, col: WILL_COLOUR }),
  states: ({ flags }) => [gauge('Воля', flags.will, TUNING.willMax, 'За 2 Воли обычная атака становится серией с апперкотом.')],
})

declare module '../../../battle/unit.ts' {
  interface BattleUnit {
    dWill?: number
  }
}
