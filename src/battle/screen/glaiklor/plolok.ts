// What the details tell of the party's humour, and of the hit that it leaves with a hero.
import { isGlaiklor } from '../../glaiklor/formulas.ts'
import { onScreen } from '../on-screen.ts'
import { mulText } from './view.ts'

onScreen('plolok', {
  anyStates(u, battle) {
    if (!u.plolok && !isGlaiklor(u)) return []
    const punch = battle.punchOf()
    const held = battle.bangerOf(u)
    const turns = Math.max(0, ...(u.flags.banger ?? []).map(({ t }) => t))
    return [
      { name: 'Юмор', icon: 'glaiklor', count: `${punch} · ${mulText(punch)}`, text: 'Усиливает урон в Миг Плолок.' },
      held && {
        group: 'buff',
        name: 'Настоящий хит',
        icon: 'glaiklor',
        stacks: held,
        turns,
        text: 'Способности героя добавляют урон Глайклор.',
      },
    ]
  },
})
