// Mitolar's Karma.
import { gauge } from '../../../battle/screen/details/status-row.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'
import { KARMA_COLOUR, karmaCap } from './row.ts'

onScreen('mitolar', {
  // A dKarma of 0 still wins over the flag, because ?? passes over only null and undefined. The
  // gauge below reads the flag alone, but both take their limit from karmaCap.
  pips: (u) => ({ lit: u.dKarma ?? u.flags.karma ?? 0, most: karmaCap(u.flags), col: KARMA_COLOUR }),
  states: ({ flags }) => [
    gauge('Карма', flags.karma, karmaCap(flags), 'Копится, когда отряд снимает стойкость. При полной Карме цепи бьют 3 раза.'),
  ],
})

declare module '../../../battle/unit.ts' {
  interface BattleUnit {
    dKarma?: number
  }
}
