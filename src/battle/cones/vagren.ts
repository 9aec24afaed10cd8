// Cones of the Path of Vagren in battle.
import { withCone } from '../moments.ts'
import { alive, coneP, coneSkill } from '../stats.ts'
import { boost, boostAll, buffSum, bySummon, commandOf, isMemoHit, passives } from './passives.ts'

passives({
  greetings: {
    ult: (battle, w, [, v, turns]) => boost(battle, w, 'greetingsP', v, turns),
  },

  blink: {
    summonActs: (battle, w, [, dmgP, turns]) => boostAll(battle, w, 'dmgP', dmgP, turns, true),
    armed(battle, w, [, dmgP, turns], give, _kind, _ability, { ally, allies }) {
      if ((!ally && !allies.length) || !battle.summons.some((u) => u.owner === w && alive(u))) return
      for (const u of battle.livingAllies) give(u, { s: 'dmgP', v: dmgP, turns, name: coneSkill(w) }, true)
    },
  },

  shrine: {
    after(battle, w, [, step, turns, most], kind) {
      if (kind !== 'skill' && kind !== 'ult') return
      const name = coneSkill(w)
      const lasts = w.buffs.some((buff) => buff.name === name && buff.s === 'iceP')
      w.flags.shrine = Math.min(most, (lasts ? (w.flags.shrine ?? 0) : 0) + 1)
      boost(battle, w, 'iceP', step * w.flags.shrine, turns, true)
    },
  },
})

// What summons do counts for their owners.
withCone('greetings')({
  dmg(_battle, src, _tgt, o) {
    const counts = src.side === 'ally' && (commandOf(o.kind) === 'basic' || bySummon(src, o))
    return counts ? buffSum(src.owner ?? src, 'greetingsP') : 0
  },
})

withCone('feglax')({
  hitOver(battle, src, tgt, o) {
    const w = src.owner ?? src
    if (w.cone?.fx !== 'feglax' || !alive(w) || !isMemoHit(battle, src, tgt, o)) return
    boost(battle, w, 'healP', coneP(w, 'feglax', 2), coneP(w, 'feglax', 3), true)
  },
})

withCone('masquerade')({
  dmg({ summons }, src) {
    const w = src.owner ?? src
    return w.cone?.fx === 'masquerade' && summons.some((u) => u.owner === w && alive(u)) ? coneP(w, 'masquerade', 2) : 0
  },
})

withCone('shozhi')({
  critD: (_battle, src, _tgt, o) => (bySummon(src, o) ? coneP(src.owner ?? src, 'shozhi', 2) : 0),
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
