// Gladryn: two stances, and old anomalies that burst.
import { techniques } from '../kit.ts'
import { atkOf } from '../stats.ts'

techniques({
  gladrynTech(battle, src) {
    for (const foe of battle.living) battle.addDot(src, foe, 'shock', atkOf(src) * 0.6, 2)
  },
})
