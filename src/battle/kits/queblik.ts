// Queblik: his attacks leave a wind that goes on.
import { kit } from '../kit.ts'
import { alive, atkOf } from '../stats.ts'

kit('queblik', {
  talent(battle, u, _kind, hits) {
    for (const foe of hits) {
      if (!alive(foe)) continue
      if (battle.rng.chance(battle.effectChance(u, foe, 0.65))) {
        battle.addDot(u, foe, 'shear', atkOf(u) * 0.5 * battle.traceTalent(u), 2)
      } else battle.resisted(u)
    }
  },
})
