// The player's hero on the second Path: magma for a heavier blow, and a shield for everybody after each action.
import './row.ts'
import './row.en.ts'
import { effects, kit } from '../../../battle/kit.ts'
import { alive, defOf } from '../../../battle/stats.ts'
import { gift, giftName, setBuff } from '../../../battle/trace-tools.ts'
import { grow } from '../../../core/growth.ts'

/** Magma that the enhanced attack takes. */
const COST = 4

kit('grobrax_p', {
  ability(_battle, { kit, flags }, kind) {
    if (kind !== 'basic' || !kit.enhanced || (flags.magma ?? 0) < COST) return undefined
    return { ab: kit.enhanced, kind: 'enhanced' }
  },

  paid(_battle, { flags }, { kind }) {
    if (kind === 'enhanced') flags.magma = Math.max(0, (flags.magma ?? 0) - COST)
  },

  after(battle, u, kind) {
    if (kind !== 'basic' && kind !== 'skill' && kind !== 'ult' && kind !== 'enhanced') return
    const bonus = battle.sum('shieldBonus', u)
    const amount = defOf(u) * 0.06 * battle.traceTalent(u) + 20 * grow(u.lvl) + bonus
    for (const ally of battle.livingAllies) battle.giveShield(ally, amount, 2)
  },

  start(battle, u) {
    if (battle.eidOn(u, 4)) u.flags.magma = COST
  },

  turn(battle, u) {
    if (u.shield && battle.hasBonus(u, 'a6')) battle.gainEnergy(u, 5)
  },

  shieldBonus: (battle, u) => (battle.eidOn(u, 2) ? defOf(u) * 0.02 + 10 * grow(u.lvl) : 0),

  act(battle, u, kind, { main }) {
    const strong = kind === 'enhanced'
    if (kind === 'skill' && battle.hasBonus(u, 'a2')) {
      for (const ally of battle.livingAllies) battle.addBuff(ally, gift(u, 'a2', 'dr', 0.15, 1), true)
    }
    if (strong && battle.hasBonus(u, 'a4')) battle.heal(u, u, u.maxHp * 0.05)
    if ((strong || kind === 'ult') && battle.eidOn(u, 6)) {
      u.flags.e6 = Math.min(3, (u.flags.e6 ?? 0) + 1)
      setBuff(u, giftName(u, 6), 'defP', 0.1 * u.flags.e6)
    }
    if ((strong || kind === 'basic') && alive(main) && battle.eidOn(u, 1)) {
      battle.hit(u, main, 0, { plusDef: strong ? 0.5 : 0.25, e: 'fire', kind: 'basic' })
    }
  },
})

effects({
  magma(_battle, { v }, { flags }) {
    flags.magma = (flags.magma ?? 0) + Number(v)
  },
})

declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    magma?: number
    /** How often the sixth eidolon has hardened the hero. */
    e6?: number
  }
}
declare module '../../../core/content/abilities.ts' {
  interface EffectKinds {
    /** Gathers `v` magma. */
    magma: true
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** Added to the talent's shield. */
    shieldBonus(): number
  }
}
