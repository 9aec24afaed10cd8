// Zyzeth's frost, and the flame of ice on her foes.

import type { Context } from '../../../art/canvas.ts'
import { TUNING } from '../../../core/tuning.ts'
import type { UI } from '../../../shell/ui.ts'
import type { BattleUnit } from '../../unit.ts'
import { gauge } from '../details/status-row.ts'
import { onScreen } from '../on-screen.ts'

/** How far the flame of ice has grown on a foe. Its pips run from `right` to the left. */
function icefirePips(ui: UI, _c: Context, u: BattleUnit, right: number, y: number): void {
  const battle = ui.game?.battle ?? ui.lastBattle
  if (!battle?.allies.some(({ charId }) => charId === 'zyzeth')) return
  const grown = u.dIce ?? u.flags.icefire ?? 0
  const { frostbitten } = ui.conditionOf(u)
  for (let i = 0; i < TUNING.icefireMax; i++) {
    ui.diamond(right - 9 * i, y, 3, frostbitten ? '#ffffff' : i < grown ? '#7ad8ff' : '#203048', '#0a1020')
  }
}

onScreen('zyzeth', {
  pips: (u) => ({ lit: u.dFrost ?? u.flags.frost ?? 0, most: TUNING.frostMax, col: '#bfe8ff', end: 58 }),
  foeGauge: icefirePips,
  events: {
    frost(ui, { u, v, add }) {
      u.dFrost = v
      if (add > 0) ui.floatAt(u, `Изморозь +${add}`, '#bfe8ff', 10)
    },

    icefire(ui, { u, v }) {
      u.dIce = v
      if (v) ui.floatAt(u, `Ледяное пламя ${v}`, '#8ad8ff', 10)
    },
  },
  states: ({ flags }) => [gauge('Изморозь', flags.frost, TUNING.frostMax, 'Каждые 2 заряжают обычную атаку на уровень.')],
  stats: {
    zyzethP: { what: 'Урон заряженных атак', icon: 'dmgP' },
  },
})

declare module '../../unit.ts' {
  interface BattleUnit {
    dFrost?: number
    dIce?: number
  }
}
