// The passives of the convention's four-star cones. Those of the three signature cones are read by their heroes' rules.
import { passives } from '../../battle/cones/passives.ts'
import { coneSkill, healthiest } from '../../battle/stats.ts'
import type { BattleUnit } from '../../battle/unit.ts'

/** A hero without a bar of energy lacks none. */
const charge = ({ energy, maxEnergy }: BattleUnit): number => (maxEnergy ? energy / maxEnergy : 1)

passives({
  dusaithgorilla: {
    fed(battle, w, [, v]) {
      const foe = healthiest(battle)
      if (foe) battle.addBuff(foe, { s: 'vuln', v, turns: 3, name: coneSkill(w), debuff: true, src: w })
    },
  },

  dusaithbadge: {
    fed(battle, _w, [, energy]) {
      const emptiest = battle.livingAllies.reduce((best, u) => (charge(u) < charge(best) ? u : best))
      battle.gainEnergy(emptiest, energy)
    },
  },

  dusaithstandee: {
    dmg: (_battle, _w, [, v], { side, hp, maxHp }) => (side === 'enemy' && hp > maxHp * 0.8 ? v : 0),
  },
})
