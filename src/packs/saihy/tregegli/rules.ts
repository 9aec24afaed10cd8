// Tregegli: the burns of foes heal her friends.
import './row.ts'
import './row.en.ts'
import './dossier.ts'
import './dossier.en.ts'
import './texts.ts'
import { worstOff } from '../../../battle/abilities/abilities.ts'
import { passives } from '../../../battle/cones/passives.ts'
import { effects, kit } from '../../../battle/kit.ts'
import { alive, atkOf } from '../../../battle/stats.ts'
import { lands } from '../../../battle/trace-tools.ts'
import { TUNING, tuning } from '../../../core/tuning.ts'
import { saihy } from '../tools.ts'

/**
 * Holds the battle rules of one hero, plus a healing wave effect and a passive for damage over
 * time. A burn's tick enters through the saihy hook, asks her burnHealAll whether one ally or all
 * the hurt are healed, and then tells burnTick, which may give energy. The declarations at the end
 * add the names used here to the shared types.
 */
const numbers = tuning({ tregegliBurnHeal: 0.04 })

saihy({
  burn(battle, _foe, tick) {
    const u = tick && battle.ally('tregegli')
    if (!u) return
    // With 1000 max HP the share is 40, then scaled by the talent's level. TUNING is read at each
    // tick.
    const amount = u.maxHp * TUNING.tregegliBurnHeal * battle.traceTalent(u)
    const hurt = battle.livingAllies.filter(({ hp, maxHp }) => hp < maxHp)
    // With nobody hurt, the check on ally skips the heal, yet burnTick is still told.
    for (const ally of battle.ask('burnHealAll', u) ? hurt : [worstOff(hurt)]) if (ally) battle.heal(u, ally, amount)
    battle.tell('burnTick', u)
  },
})

kit('tregegli', {
  act(battle, u, kind, { main, ally }) {
    if (kind === 'basic' && alive(main) && battle.hasBonus(u, 'a2') && lands(battle, u, main, 0.6, true)) {
      battle.addDot(u, main, 'burn', atkOf(u) * 0.5, 2)
    }
    if (kind === 'skill' && battle.hasBonus(u, 'a4')) {
      // The skill's own target is left out because the skill itself has already healed it.
      for (const other of battle.livingAllies) if (other !== ally) battle.heal(u, other, u.maxHp * 0.04)
    }
  },

  dmg: (battle, u, _foe, { dot, kind }) =>
    (dot && battle.hasBonus(u, 'a6') ? 0.25 : 0) + (kind === 'ult' && battle.eidOn(u, 1) ? 0.3 : 0),

  allySurvive(battle, u, ally) {
    // The flag allows one save a battle, and overlay.ts reads it to drop the reserve from the
    // screen.
    if (u.flags.lateCheckout || !battle.eidOn(u, 2)) return false
    u.flags.lateCheckout = true
    // A max HP of 130 gives 32.5, rounded to 33; the floor of 1 keeps a tiny maximum from rounding
    // to zero.
    ally.hp = Math.max(1, Math.round(ally.maxHp * 0.25))
    battle.push({ t: 'revive', u: ally, hp: ally.hp, text: 'Поздний выезд!' })
    return true
  },

  burnTick(battle, u) {
    if (battle.eidOn(u, 4)) battle.gainEnergy(u, 2)
  },

  burnHealAll: (battle, u) => battle.eidOn(u, 6),
})

effects({
  wave(battle, { m = 0, turns }, src) {
    for (const u of battle.livingAllies) {
      // The amount is fixed when the buff is given, from the receiver's own max HP.
      battle.addBuff(u, { s: 'hotMark', v: 0, hot: Math.round(u.maxHp * m), turns, name: 'Целебная волна', src }, true)
    }
  },
})

passives({
  quyhak: { dmg: (_battle, _w, [, v], _foe, { dot }) => (dot ? v : 0) },
})

type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../../../core/content/abilities.ts' {
  interface EffectKinds {
    /** Every ally heals `m` of its own max hit points at the start of its next `turns`. */
    wave: true
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** True lets a burn heal everybody who is hurt; a burn has ticked. */
    burnHealAll(): boolean
    burnTick(): void
  }
}
declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** She has kept an ally from falling. */
    lateCheckout?: boolean
  }
}
