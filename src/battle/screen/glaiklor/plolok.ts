// What the details tell of the party's humour, and of the hit that it leaves with a hero.
import { Gfx } from '../../../art/gfx.ts'
import { isGlaiklor } from '../../glaiklor/formulas.ts'
import { bangerOf, punchOf } from '../../glaiklor/humour.ts'
import { onScreen } from '../on-screen.ts'
import { mulText } from './view.ts'

onScreen('plolok', {
  frame: '#ff9ae0',
  face(_ui, c, _u, x, y, size) {
    const fill = c.createLinearGradient(0, y, 0, y + size)
    fill.addColorStop(0, '#ff7ad0')
    fill.addColorStop(1, '#4a1a6a')
    c.fillStyle = fill
    c.fillRect(x, y, size, size)
    Gfx.plolokMask(c, 'plolok', x + 0.08 * size, y + 0.06 * size, 0.84 * size)
  },
  anyStates(u, battle) {
    if (u.id !== 'plolok' && !isGlaiklor(u)) return []
    const punch = punchOf(battle)
    const held = bangerOf(u)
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
