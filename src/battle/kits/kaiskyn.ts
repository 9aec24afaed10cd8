// Kaiskyn: her doll strikes whenever a foe is half beaten.
import { kit } from '../kit.ts'

kit('kaiskyn', {
  followUp(battle, u) {
    if (!battle.crossed.size) return false
    battle.crossed.clear()
    battle.outOfTurn(u, { name: 'Кукла Кайскин', fid: 'doll' }, () => {
      const foes = battle.living
      const m = 0.4 * battle.traceTalent(u)
      for (const foe of foes) battle.hit(u, foe, m, { e: 'ice', tough: 5, kind: 'follow' })
      battle.gainEnergy(u, 5)
      battle.kitFx(u, 'rush')
      return foes
    })
    return true
  },
})
