// What a fight of the auto-chess gives to a unit for good.

import { type BattleUnit, makeBuff } from '../../../battle/unit.ts'
import type { Stat } from '../../../core/content/stats.ts'

/** Lasts the whole fight and makes no show of itself. */
export function lasting(u: BattleUnit, name: string, s: Stat, v: number, debuff = false, src?: BattleUnit): void {
  u.buffs.push(makeBuff({ s, v, name, turns: 999, perm: true, debuff, src }))
}
