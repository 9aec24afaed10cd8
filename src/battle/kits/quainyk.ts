// Quainyk: three broken weaknesses heat the boiler enough for a strike at everybody.
import { kit } from '../kit.ts'

const FULL = 3

kit('quainyk', {
  opening(_battle, u) {
    u.flags.charges = 1
  },

  break(_battle, u) {
    u.flags.charges = Math.min(FULL, (u.flags.charges ?? 0) + 1)
  },

  followUp(battle, u) {
    if ((u.flags.charges ?? 0) < FULL) return false
    u.flags.charges = 0
    battle.outOfTurn(u, { name: 'Полный пар', fid: 'victory' }, () => {
      const foes = battle.living
      const m = 1.4 * battle.traceTalent(u)
      for (const foe of foes) battle.hit(u, foe, m, { e: 'fire', tough: 10, kind: 'follow' })
      battle.gainEnergy(u, 10)
      battle.kitFx(u, 'rush')
      return foes
    })
    return true
  },
})

declare module '../unit.ts' {
  interface UnitFlags {
    charges?: number
  }
}
