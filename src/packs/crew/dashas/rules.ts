// Dashas: a blow at a shielded ally is answered at once, a few times a turn.
import './row.ts'
import './row.en.ts'
import './texts.ts'
import './dossier.ts'
import './dossier.en.ts'
import { worstOff } from '../../../battle/abilities/abilities.ts'
import { cleanse } from '../../../battle/abilities/statuses.ts'
import { kit } from '../../../battle/kit.ts'
import { alive, defOf } from '../../../battle/stats.ts'
import { outOfTurn } from '../../../battle/turns/after.ts'
import { grow } from '../../../core/growth.ts'

// `turn` and `guardCounter` work through one shared number, flags.counters: the first fills it,
// the second spends it, and the overlay shows what is left.
kit('dashas', {
  turn(battle, u) {
    // The number is set, not added to, so answers left unused do not pile up from turn to turn.
    u.flags.counters = battle.eidOn(u, 4) ? 3 : 2
  },

  // One blow can earn several answers, one for each shielded ally it struck. If it hits three and
  // two answers are left, two are given and the third pass returns.
  guardCounter(battle, u, _hit, foe, shielded) {
    for (const _ of shielded) {
      // Checked again on each pass, since an earlier answer may have felled the foe or ended the
      // battle. An unset counter counts as none, so she gives no answers before `turn` has run
      // once.
      if (battle.over || !alive(foe) || !alive(u) || !u.flags.counters) return
      // Paid for before the answer is handed over, so the next pass sees the lower number whether
      // or not the callback has run by then.
      u.flags.counters--
      // The fid selects the ice arrow registered in follow-up.ts.
      outOfTurn(battle, u, { name: 'Вспышка', fid: 'girlpower' }, () => {
        const plusDef = battle.eidOn(u, 4) ? 0.3 : 0
        // Half of ATK is scaled by the talent's level: a factor of 1.2 would make it 0.6. The
        // fourth version's 30% of DEF goes in separately as plusDef and is not multiplied here.
        battle.hit(u, foe, 0.5 * battle.traceTalent(u), { e: 'ice', tough: 10, kind: 'follow', plusDef })
        battle.gainEnergy(u, 5)
        return [foe]
      })
    }
  },

  start(battle, u) {
    // Without the second version there is no candidate, and the null skips the shield.
    const ally = battle.eidOn(u, 2) ? worstOff(battle.livingAllies) : null
    // The share comes from her own DEF, not the ally's, and the flat part grows with her level.
    // With DEF 500 and a growth factor of 2 it is 120 + 32 = 152.
    if (ally) battle.giveShield(ally, defOf(u) * 0.24 + 16 * grow(u.lvl), 3)
  },

  allyTurn(battle, u, ally) {
    // The amount is 4% of the ally's own Max HP, so 120 for one with 3000. An ally whose shield is
    // gone gets nothing.
    if (ally.shield && battle.eidOn(u, 6)) battle.heal(u, ally, ally.maxHp * 0.04)
  },

  // Raises the Ultimate's base chance from the 0.5 in row.ts to 0.65; the check on `kind` keeps
  // other sources of freezing out of it.
  chanceUp: (battle, u, { k }, kind) => (k === 'freeze' && kind === 'ult' && battle.hasBonus(u, 'a6') ? 0.15 : 0),

  // Lengthens the shield from 3 turns to 4. The В кадре buff from the same Skill is of another
  // `k`, so it stays at 3.
  turnsUp: (battle, u, { k }, kind) => (k === 'shield' && kind === 'skill' && battle.hasBonus(u, 'a4') ? 1 : 0),

  act(battle, u, kind, { ally }) {
    if (kind === 'skill' && ally && battle.hasBonus(u, 'a2')) cleanse(battle, ally)
    // Counts whoever is frozen at this moment, including those frozen earlier by something else.
    // Three of them give 18 energy.
    if (kind === 'ult' && battle.eidOn(u, 1)) battle.gainEnergy(u, 6 * battle.living.filter(({ frozen }) => frozen).length)
  },
})

/**
 * Adds her counter to the flags shared by all units. It is optional because it does not exist
 * until her first turn, which is why its readers allow for undefined.
 */
declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    counters?: number
  }
}
