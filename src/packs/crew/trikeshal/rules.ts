// Trikeshal: the first deadly blow does not bring him down.
import './row.ts'
import './row.en.ts'
import './texts.ts'
import './dossier.ts'
import './dossier.en.ts'
import { purify } from '../../../battle/abilities/statuses.ts'
import { kit } from '../../../battle/kit.ts'
import { round3 } from '../../../battle/stats.ts'
import { gift } from '../../../battle/trace-tools.ts'
import { makeBuff } from '../../../battle/unit.ts'

kit('trikeshal', {
  rise(battle, u) {
    if (u.flags.revived) return false
    u.flags.revived = true
    u.hp = Math.min(u.maxHp, Math.max(1, Math.round(u.maxHp * 0.5 * battle.traceTalent(u))))
    purify(u)
    battle.tell('revived', u)
    battle.push({ t: 'revive', u, hp: u.hp, text: 'Непоколебимость!' })
    return true
  },

  start(battle, u) {
    if (battle.hasBonus(u, 'a2')) u.buffs.push(makeBuff({ perm: true, ...gift(u, 'a2', 'aggro', 2, 999) }))
    if (battle.hasBonus(u, 'a6')) {
      u.buffs.push(
        makeBuff({ perm: true, ...gift(u, 'a6', 'atkP', round3((0.35 * (u.base.def ?? 0)) / (u.base.atk ?? 0)), 999) }),
      )
    }
    if (!battle.eidOn(u, 4)) return
    for (const ally of battle.allies) ally.buffs.push(makeBuff({ perm: true, ...gift(u, 4, 'res', 0.2, 999) }))
  },

  revived(battle, u) {
    if (battle.hasBonus(u, 'a4')) u.energy = u.maxEnergy
    if (!battle.eidOn(u, 6)) return
    u.hp = u.maxHp
    battle.hasten(u, 1)
  },

  chanceUp: (battle, u, { k }, kind) => (k === 'freeze' && kind === 'skill' && battle.eidOn(u, 1) ? 0.35 : 0),

  thawed(battle, u, foe) {
    if (battle.eidOn(u, 2)) battle.addBuff(foe, { debuff: true, ...gift(u, 2, 'spdP', -0.2, 1) })
  },
})

declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    revived?: boolean
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** The talent has brought him back. */
    revived(): void
  }
}
