// Rageplo's ecstasy, and the cover that can be taught to anybody.
import { turnsLeft } from '../../../battle/abilities/statuses.ts'
import { floatAt } from '../../../battle/screen/apply-event.ts'
import { gauge } from '../../../battle/screen/details/status-row.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'
import { TUNING } from '../../../core/tuning.ts'

onScreen('rageplo', {
  allyTags: ({ flags }) => [flags.cover && 'Прикрытие'],
  pips: (u) => ({ lit: u.dEcst ?? u.flags.ecstasy ?? 0, most: TUNING.ecstasyMax, col: '#ff8ac8' }),
  events: {
    ecstasy(ui, { u, v, add }) {
      u.dEcst = v
      if (v >= TUNING.ecstasyMax && add > 0) floatAt(ui, u, 'Восторг!', '#ff9ad0', 12)
    },
  },
  anyStates: (u) => [
    u.flags.cover && {
      name: 'Прикрытие',
      turns: turnsLeft(u, 'cover', u.flags.cover),
      text: 'Берёт на себя часть урона союзников.',
    },
  ],
  states: ({ flags }) => [
    gauge('Восторг', flags.ecstasy, TUNING.ecstasyMax, 'Копится от ударов по ней. Полный усиливает обычную атаку.'),
  ],
})

declare module '../../../battle/unit.ts' {
  interface BattleUnit {
    dEcst?: number
  }
}
