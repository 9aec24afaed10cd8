// Skazhegy's Hellscape and the gift that grows with his wounds.
import { floatAt } from '../../../battle/screen/apply-event.ts'
import { gauge } from '../../../battle/screen/details/status-row.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { TUNING } from '../../../core/tuning.ts'
import { inHell } from './rules.ts'

const mostOf = ({ flags }: BattleUnit): number => flags.pidrazemMax ?? TUNING.pidrazemMax

onScreen('skazhegy', {
  refusal: { skill: 'В Адском пейзаже навык недоступен.' },
  tags(u) {
    const hell = inHell(u)
    return [hell && `Ад ${hell.turns}`]
  },
  pips: (u) => ({ lit: u.dPidrazem ?? u.flags.pidrazem ?? 0, most: mostOf(u), col: '#7affc0' }),
  events: {
    pidrazem(ui, { u, v }) {
      u.dPidrazem = v
      if (v >= mostOf(u)) floatAt(ui, u, 'Дар Пидразем!', '#7affc0', 12)
    },
  },
  holds: { pidrazem: 0.05 },
  states: (u) => [gauge('Дар Пидразем', u.flags.pidrazem, mostOf(u), 'Копится от потерь HP. Полный бьёт всех врагов.')],
  extra: {
    'Адский пейзаж': 'Навык недоступен, обычная атака усилена.',
  },
})

declare module '../../../battle/unit.ts' {
  interface BattleUnit {
    dPidrazem?: number
  }
}
