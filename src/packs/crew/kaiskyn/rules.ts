// Kaiskyn: her doll strikes whenever a foe is half beaten.
import './row.ts'
import './row.en.ts'
import './dossier.ts'
import './dossier.en.ts'
import { kit } from '../../../battle/kit.ts'
import { alive } from '../../../battle/stats.ts'
import { gift, giftName, half, setBuff } from '../../../battle/trace-tools.ts'
import { outOfTurn } from '../../../battle/turns/after.ts'
import { withKaiskyn } from '../tools.ts'

// Holds the battle rules of the heroine and her doll. strike answers foes that have crossed the
// half-health mark with an attack out of turn, which then tells rush, and rush raises her crit
// chance. The other hooks add an extra hit, buffs and damage shares, depending on which upgrades
// she has.
withKaiskyn({
  strike(battle) {
    const u = battle.ally('kaiskyn')
    if (!u || battle.over || !battle.enemies.some(alive) || !battle.crossed.size) return false
    // Emptied before the attack is set up, so one batch of crossings buys one strike: two foes
    // that cross together still bring the doll out once.
    battle.crossed.clear()
    outOfTurn(battle, u, { name: 'Кукла Кайскин', fid: 'doll' }, () => {
      const foes = battle.living
      const m = 0.4 * battle.traceTalent(u)
      for (const foe of foes) battle.hit(u, foe, m, { e: 'ice', tough: 5, kind: 'follow' })
      battle.gainEnergy(u, 5)
      battle.tell('rush', u)
      return foes
    })
    return true
  },
})

kit('kaiskyn', {
  act(battle, u, kind, { main }) {
    if (kind === 'basic' && alive(main) && half(main) && battle.eidOn(u, 1)) battle.hit(u, main, 0.4, { e: 'ice', kind })
    if (kind === 'ult' && battle.eidOn(u, 6)) battle.addBuff(u, gift(u, 6, 'atkP', 0.25, 1))
  },

  rush(battle, u) {
    if (!battle.eidOn(u, 2)) return
    u.flags.rushes = Math.min(5, (u.flags.rushes ?? 0) + 1)
    // The buff gets the whole sum, not one more step: 0.03 after the first strike, 0.15 from the
    // fifth on, where the count stops.
    setBuff(u, giftName(u, 2), 'critR', 0.03 * u.flags.rushes)
  },

  ccRes: (battle, u) => (battle.hasBonus(u, 'a4') ? 0.35 : 0),

  dmg(battle, u, foe, { kind }) {
    if (kind === 'skill') return foe.hp >= foe.maxHp / 2 && battle.hasBonus(u, 'a2') ? 0.25 : 0
    if (kind === 'ult') return foe.frozen && battle.hasBonus(u, 'a6') ? 0.2 : 0
    return kind === 'follow' && battle.eidOn(u, 4) ? 0.1 : 0
  },
})

declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** Attacks of the doll that have made her crits likelier. */
    rushes?: number
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** The doll has struck. */
    rush(): void
  }
}
