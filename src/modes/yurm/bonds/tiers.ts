// How far a bond is in force in a fight, for whom, and what that is worth.
import type { Battle } from '../../../battle/battle.ts'
import { alive } from '../../../battle/stats.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { member } from '../battle/units.ts'
import type { BondKey } from '../tables/bonds.ts'
import type { BondId, Steps } from '../types.ts'

/** The tier of a bond, from 0; −1 when it isn't in force. */
export function yurmTier(battle: Battle, bond: BondId): number {
  return battle.yurm?.tiers[bond] ?? -1
}

/** The value of a bond's tier; 0 while the bond isn't in force. */
export function yurmAt(battle: Battle, bond: BondKey, values: Steps): number {
  const tier = yurmTier(battle, bond)
  return tier < 0 ? 0 : values[tier]
}

/** The same for its members; 0 for everybody else. */
export function yurmOwn(battle: Battle, w: BattleUnit, bond: BondKey, values: Steps): number {
  return member(w, bond) ? yurmAt(battle, bond, values) : 0
}

/** The living members of a bond in force. */
export function yurmMembers(battle: Battle, bond: BondId): BattleUnit[] {
  return (battle.yurmInfo?.units ?? []).filter((u) => alive(u) && member(u, bond))
}
