// Zibek's tears, and her failures.
import { floatAt } from '../../../battle/screen/apply-event.ts'
import { gauge } from '../../../battle/screen/details/status-row.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'
import { TUNING } from '../../../core/tuning.ts'

onScreen('zibek', {
  pips: (u) => ({ lit: u.dTears ?? u.flags.tears ?? 0, most: TUNING.tearsMax, col: '#8ad0ff' }),
  events: {
    fail(ui, { u }) {
      floatAt(ui, u, 'Провал!', '#9ad0ff', 15)
      ui.sfx('deny')
    },

    tears(_ui, { u, v }) {
      u.dTears = v
    },
  },
  holds: { fail: 0.45 },
  states: ({ flags }) => [
    gauge('Слёзы', flags.tears, TUNING.tearsMax, 'Копятся от провалов. Усиливают лечение и удары по нечисти.'),
  ],
  marks: {
    wet: () => 'Лёд наверняка заморозит цель, а босса и элиту с базовым шансом 50%.',
  },
})

declare module '../../../battle/unit.ts' {
  interface BattleUnit {
    dTears?: number
  }
}
