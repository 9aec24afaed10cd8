// Peretrain: the less health he has, the harder he hits.
import './row.ts'
import './row.en.ts'
import './dossier.ts'
import './dossier.en.ts'
import { cleanse } from '../../../battle/abilities/statuses.ts'
import { kit } from '../../../battle/kit.ts'
import { defOf } from '../../../battle/stats.ts'
import { half } from '../../../battle/trace-tools.ts'

kit('peretrain', {
  start(battle, u) {
    if (half(u) && battle.hasBonus(u, 'a6')) battle.giveShield(u, defOf(u) * 0.4, 2)
  },

  dmg(battle, u, _foe, { kind }) {
    const rage = 0.72 * battle.traceTalent(u) * (1 - u.hp / u.maxHp)
    if (!half(u)) return rage
    return rage + (kind === 'skill' && battle.eidOn(u, 1) ? 0.1 : kind === 'ult' && battle.eidOn(u, 6) ? 0.2 : 0)
  },

  adjM: (battle, u, { m = 0, adj }) => (adj && half(u) && battle.eidOn(u, 6) ? m : 0),
  dotRes: (battle, u) => (battle.hasBonus(u, 'a4') ? 0.5 : 0),

  act(battle, u, kind) {
    if ((kind === 'skill' || kind === 'ult') && battle.eidOn(u, 2)) cleanse(battle, u)
  },

  kill(battle, u) {
    if (u.hp <= u.maxHp * 0.3 && battle.hasBonus(u, 'a2')) battle.heal(u, u, u.maxHp * 0.2)
  },

  survive(battle, u) {
    if (u.flags.almost || !battle.eidOn(u, 4)) return false
    u.flags.almost = true
    u.hp = Math.max(1, Math.round(u.maxHp * 0.25))
    battle.push({ t: 'revive', u, hp: u.hp, text: 'Почти!' })
    return true
  },

  auto: (_battle, u) => ({ skill: u.hp > u.maxHp * 0.3 }),
})

declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** He has stayed on his feet once. */
    almost?: boolean
  }
}
