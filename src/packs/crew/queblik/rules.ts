// Queblik: his attacks leave a wind that goes on.
import './row.ts'
import './row.en.ts'
import './texts.ts'
import './dossier.ts'
import './dossier.en.ts'
import { detonate } from '../../../battle/abilities/statuses.ts'
import type { Battle } from '../../../battle/battle.ts'
import { kit } from '../../../battle/kit.ts'
import { alive, atkOf } from '../../../battle/stats.ts'
import { again, dmgM, lands, suffers } from '../../../battle/trace-tools.ts'
import type { BattleUnit } from '../../../battle/unit.ts'

/** Leaves the wind on a foe, with luck. */
function queblikShear(battle: Battle, u: BattleUnit, foe: BattleUnit, chance: number): void {
  if (!alive(foe) || !lands(battle, u, foe, chance)) return
  const m = 0.5 * battle.traceTalent(u) * (battle.eidOn(u, 6) ? 1.3 : 1)
  battle.addDot(u, foe, 'shear', atkOf(u) * m, battle.hasBonus(u, 'a2') ? 3 : 2)
}

kit('queblik', {
  after(battle, u, kind, hits) {
    for (const foe of hits) {
      if (kind === 'skill' && battle.eidOn(u, 4)) detonate(battle, u, foe, 0.3, 'shear')
      queblikShear(battle, u, foe, 0.65)
    }
  },

  act(battle, u, kind, _targets, _ab, hits) {
    if (kind === 'ult' && battle.hasBonus(u, 'a4')) battle.gainEnergy(u, 10)
    if (kind === 'skill' && battle.eidOn(u, 1)) again(battle, u, dmgM(u, 'skill'), { e: 'wind', tough: 5, kind }, hits)
  },

  kill(battle, u, target) {
    if (!suffers(target, 'shear') || !battle.eidOn(u, 2)) return
    for (const foe of battle.living) queblikShear(battle, u, foe, 1)
  },

  takenCut: (battle, u, foe) => (suffers(foe, 'shear') && battle.hasBonus(u, 'a6') ? 0.15 : 0),
})
