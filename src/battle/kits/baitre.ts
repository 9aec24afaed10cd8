// The cones that were made for the party of Baitre.
import { extend } from '../../core/extend.ts'
import { TUNING } from '../../core/tuning.ts'
import { Battle } from '../battle.ts'
import { alive, coneP } from '../stats.ts'
import type { BattleUnit } from '../unit.ts'

const baitre = extend(Battle, {
  /** What they add to an ally's damage: after a good theft, and for the joy of the knight who wears one. */
  baitreConeDmg(src: BattleUnit): number {
    if (src.side !== 'ally') return 0
    const theft = src.flags.vaizo ? coneP(src, 'vaizo', 4) : 0
    for (const u of this.allies) {
      const step = u.cone?.fx === 'adamant' && alive(u) ? coneP(u, 'adamant', 2) : 0
      if (step) return theft + step * Math.min(TUNING.ecstasyMax, u.flags.ecstasy ?? 0)
    }
    return theft
  },
})

type Baitre = typeof baitre
declare module '../battle.ts' {
  interface Battle extends Baitre {}
}
