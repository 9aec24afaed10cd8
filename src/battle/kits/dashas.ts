// Dashas: a blow at a shielded ally is answered at once, a few times a turn.
import { kit } from '../kit.ts'
import { alive } from '../stats.ts'

kit('dashas', {
  turn(battle, u) {
    u.flags.counters = battle.eidOn(u, 4) ? 3 : 2
  },

  guardCounter(battle, u, foe, _hit, shielded) {
    for (const _ of shielded) {
      if (battle.over || !alive(foe) || !alive(u) || !u.flags.counters) return
      u.flags.counters--
      battle.outOfTurn(u, { name: 'Вспышка', fid: 'girlpower' }, () => {
        const plusDef = battle.eidOn(u, 4) ? 0.3 : 0
        battle.hit(u, foe, 0.5 * battle.traceTalent(u), { e: 'ice', tough: 10, kind: 'follow', plusDef })
        battle.gainEnergy(u, 5)
        return [foe]
      })
    }
  },
})

declare module '../unit.ts' {
  interface UnitFlags {
    counters?: number
  }
}
