// Cones of the Path Vagren in battle.
import { alive } from '../stats.ts'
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
})

declare module '../../core/content/stats.ts' {
  interface Stats {
    greetingsP: true
  }
}
