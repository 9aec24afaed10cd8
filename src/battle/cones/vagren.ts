// Cones of the Path of Vagren in battle.
import { alive, coneSkill } from '../stats.ts'
import { boost, boostAll, passives } from './passives.ts'

passives({
  greetings: {
    ult: (battle, w, [, v, turns]) => boost(battle, w, 'greetingsP', v, turns),
  },

  feglax: {
    summonHit: (battle, w, [, healP, turns]) => boost(battle, w, 'healP', healP, turns, true),
  },

  blink: {
    summonTurn: (battle, w, [, dmgP, turns]) => boostAll(battle, w, 'dmgP', dmgP, turns, true),
    beforeAct(battle, w, [, dmgP, turns], _kind, _ability, { ally, allies }) {
      const helps = !!ally || allies.length > 0
      if (helps && battle.summons.some((u) => u.owner === w && alive(u))) boostAll(battle, w, 'dmgP', dmgP, turns, true)
    },
  },

  masquerade: {
    ownDmg: (battle, w, [, v]) => (battle.summons.some((u) => u.owner === w && alive(u)) ? v : 0),
  },

  shrine: {
    talent(battle, w, [, step, turns, most], kind) {
      if (kind !== 'skill' && kind !== 'ult') return
      const name = coneSkill(w)
      const lasts = w.buffs.some((buff) => buff.name === name && buff.s === 'iceP')
      w.flags.shrine = Math.min(most, (lasts ? (w.flags.shrine ?? 0) : 0) + 1)
      boost(battle, w, 'iceP', step * w.flags.shrine, turns, true)
    },
  },
})

declare module '../../core/content/stats.ts' {
  interface Stats {
    greetingsP: true
  }
}
declare module '../unit.ts' {
  interface UnitFlags {
    /** Steps of `shrine`. */
    shrine?: number
  }
}
