// What Plugris's crits do besides damage.
import { pct } from '../../../battle/formats.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'

onScreen('plugris', {
  states: (u, battle) => [
    {
      name: 'Колесница',
      text: `Криты по врагам без уязвимости ко льду наносят ${pct(battle.sum('critTough', u, u))} обычного урона стойкости.`,
    },
  ],
})
