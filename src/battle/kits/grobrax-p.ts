// The player's hero on the second Path: magma for a heavier blow, and a shield for everybody after each action.
import { grow } from '../../core/growth.ts'
import { effects, kit } from '../kit.ts'
import { defOf } from '../stats.ts'

/** Magma that the enhanced attack takes. */
const COST = 4

kit('grobrax_p', {
  ability(_battle, { kit, flags }, kind) {
    if (kind !== 'basic' || !kit.enhanced || (flags.magma ?? 0) < COST) return undefined
    return { ab: kit.enhanced, kind: 'enhanced' }
  },

  pay(_battle, { flags }, { kind }) {
    if (kind === 'enhanced') flags.magma = Math.max(0, (flags.magma ?? 0) - COST)
  },

  talent(battle, u, kind) {
    if (kind !== 'basic' && kind !== 'skill' && kind !== 'ult' && kind !== 'enhanced') return
    const bonus = battle.kitFx(u, 'shieldBonus') || 0
    const amount = defOf(u) * 0.06 * battle.traceTalent(u) + 20 * grow(u.lvl) + bonus
    for (const ally of battle.livingAllies) battle.giveShield(ally, amount, 2)
  },
})

effects({
  magma(_battle, { v }, { flags }) {
    flags.magma = (flags.magma ?? 0) + Number(v)
  },
})

declare module '../unit.ts' {
  interface UnitFlags {
    magma?: number
  }
}
