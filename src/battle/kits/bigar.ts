// Bigar: while he is one with his swords, they follow his attacks.
import { kit, techniques } from '../kit.ts'
import { alive } from '../stats.ts'

kit('bigar', {
  encore(battle, u, kind, hits) {
    if (!u.flags.sync || kind === 'fusion') return
    const foe = hits.find(alive)
    if (!foe || !battle.rng.chance(u.flags.syncChance ?? 0.5)) return
    battle.outOfTurn(u, { name: 'Удар мечей', fid: 'vantrel' }, () => {
      battle.hit(u, foe, 0.5 * battle.traceTalent(u), { e: 'ice', tough: 5, kind: 'follow' })
      battle.tryFreeze(u, foe, 0.65)
      battle.gainEnergy(u, 10)
      return [foe]
    })
  },
})

techniques({
  bigarTech(battle, src) {
    battle.addBuff(src, { s: 'vsHigh', v: 0.3, turns: 2, name: 'Заточено с утра' })
  },
})

declare module '../unit.ts' {
  interface UnitFlags {
    /** One with the swords, and the chance that they follow. */
    sync?: boolean
    syncChance?: number
  }
}
