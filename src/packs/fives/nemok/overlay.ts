// Nemok's matrix, the Knowledge that it gives, and the charges of her self-heal.
import { gauge } from '../../../battle/screen/details/status-row.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'
import { TUNING } from '../../../core/tuning.ts'
import { LILAC, turnsOf } from '../stage.ts'
import { GUARD, KNOWLEDGE, MATRIX } from '../titles.ts'

onScreen('nemok', {
  passing: [GUARD],
  anyCard(_ui, _c, u, _x, _y, tags) {
    // A card has no room for it beside another tag.
    if (!tags.length && turnsOf(u, KNOWLEDGE)) tags.push(KNOWLEDGE)
  },
  pips: (u) => ({ lit: u.dNmHeal ?? u.flags.nmCharges ?? 0, most: TUNING.nmChargeMax, col: LILAC }),
  firstTags(u) {
    const turns = turnsOf(u, MATRIX)
    return [turns && `Матрица ${turns}`]
  },
  states: ({ flags }) => [
    gauge('Самолечение', flags.nmCharges, TUNING.nmChargeMax, 'На половине здоровья заряд возвращает почти всё потерянное.'),
  ],
  named: { [MATRIX]: 'Немок берёт на себя 65% урона союзников со Знанием.' },
  extra: {
    [KNOWLEDGE]: 'Уходит вслед за Матрицей.',
    [GUARD]: 'Пока Немок в строю.',
  },
})

declare module '../../../battle/unit.ts' {
  interface BattleUnit {
    dNmHeal?: number
  }
}
