// Blainupan's series.
import { floatAt } from '../../../battle/screen/apply-event.ts'
import { gauge } from '../../../battle/screen/details/status-row.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { TUNING } from '../../../core/tuning.ts'

const VOLT = '#d8f040'

const shown = (u: BattleUnit): number => u.dSeries ?? u.flags.series ?? 0

onScreen('blainupan', {
  firstTags: (u) => [shown(u) >= TUNING.seriesMax && 'Гром'],
  pips: (u) => ({ lit: shown(u), most: TUNING.seriesMax, col: VOLT }),
  events: {
    series(ui, { u, v }) {
      u.dSeries = v
      if (v < TUNING.seriesMax) return
      floatAt(ui, u, `Серия ${v}`, VOLT, 11)
      ui.sfx('buff')
    },
  },
  states: ({ flags: { series, zaryad } }) => [
    gauge('Серия', series, TUNING.seriesMax, 'Растёт от обычных атак. Полная открывает Гром, а навык снимает больше стойкости.'),
    zaryad && { name: 'Вторая сторона', count: `×${zaryad}`, text: 'Обычная атака и Гром наносят на 45% больше урона.' },
  ],
})

declare module '../../../battle/unit.ts' {
  interface BattleUnit {
    dSeries?: number
  }
}
