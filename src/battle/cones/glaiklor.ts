// Cones of the Path of Glaiklor in battle.
import { PINK } from '../glaiklor/formulas.ts'
import { alive, coneSkill } from '../stats.ts'
import { makeBuff } from '../unit.ts'
import { drop, passives } from './passives.ts'

passives({
  grory: {
    glaiklorSkill(battle, w, [, v, turns]) {
      for (const foe of battle.living)
        battle.addBuff(foe, { s: 'glaiklorVuln', v, turns, name: coneSkill(w), debuff: true, src: w })
    },
  },

  goodluck: {
    glaiklorSkillDone(battle, w, [step]) {
      if (!alive(w)) return
      w.flags.goodluck = Math.min(2, (w.flags.goodluck ?? 0) + 1)
      const v = step * w.flags.goodluck
      const name = coneSkill(w)
      drop(w, 'glaiklor')
      w.buffs.push(makeBuff({ s: 'glaiklor', v, turns: 999, name }))
      battle.push({ t: 'status', u: w, text: `${name}: Глайклор +${Math.round(v * 100)}%`, col: PINK })
    },
  },

  sneering: {
    glaiklorBonus: ({ glaiklor: el }, _w, [v]) => (el && el.tally !== null ? v : 0),
  },

  getaway: {
    glaiklorDefIgnore: (battle, w, [, v]) => (battle.glaiklorActor === w ? v : 0),
  },

  vaizo: {
    glaiklorDefIgnore: (_battle, _w, [, , v]) => v,
    /** After a good theft. */
    dmg: (_battle, w, [, , , v]) => (w.flags.vaizo ? v : 0),
  },
})

declare module '../unit.ts' {
  interface UnitFlags {
    /** Steps of `goodluck`. */
    goodluck?: number
  }
}
