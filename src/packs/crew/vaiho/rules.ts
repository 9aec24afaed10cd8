// Vaiho: heals best whoever is nearly gone.
import './row.ts'
import './row.en.ts'
import './dossier.ts'
import './dossier.en.ts'
import { cleanse } from '../../../battle/abilities/statuses.ts'
import { kit } from '../../../battle/kit.ts'
import { alive } from '../../../battle/stats.ts'
import { gift } from '../../../battle/trace-tools.ts'
import { type BattleUnit, makeBuff } from '../../../battle/unit.ts'
import { grow } from '../../../core/growth.ts'

const worn = ({ hp, maxHp }: BattleUnit): boolean => hp <= maxHp * 0.3

kit('vaiho', {
  start(battle, u) {
    if (battle.hasBonus(u, 'a4')) u.buffs.push(makeBuff({ perm: true, ...gift(u, 'a4', 'healP', 0.1, 999) }))
  },

  healBonus: (battle, u, ally, hp) => (hp <= ally.maxHp * 0.3 ? 0.5 * battle.traceTalent(u) : 0),

  turnsUp: (battle, u, { k }, kind) => (k === 'hot' && kind === 'skill' && battle.hasBonus(u, 'a6') ? 1 : 0),

  act(battle, u, kind, { main, ally }) {
    if (kind === 'skill' && ally && battle.hasBonus(u, 'a2')) cleanse(battle, ally)
    if (kind === 'ult' && battle.eidOn(u, 2)) {
      const hot = Math.round(u.maxHp * 0.06 + 11 * grow(u.lvl))
      for (const other of battle.livingAllies) if (worn(other)) battle.addBuff(other, { hot, ...gift(u, 2, 'hotMark', 0, 1) })
    }
    if (kind === 'basic' && alive(main) && battle.eidOn(u, 6)) battle.hit(u, main, 0, { hpM: 0.4, e: 'phys', kind })
  },

  struck(battle, u) {
    if (u.flags.selfHealed || !worn(u) || !battle.eidOn(u, 1)) return
    u.flags.selfHealed = true
    battle.heal(u, u, u.maxHp * 0.15)
  },

  attacked(battle, u) {
    if (battle.eidOn(u, 4)) battle.gainEnergy(u, 5)
  },
})

declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** She has used her own medicine. */
    selfHealed?: boolean
  }
}
