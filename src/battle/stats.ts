// What a unit is worth at this moment: its own stats and what its buffs change.
import { addRules } from '../core/add-rules.ts'
import type { BuffCondition } from '../core/content/abilities.ts'
import { CONES } from '../core/content/cones.ts'
import type { Stat } from '../core/content/stats.ts'
import { inRussian } from '../core/english/switch.ts'
import type { Battle } from './battle.ts'
import type { BattleUnit } from './unit.ts'

export const alive = (u: BattleUnit | null | undefined): u is BattleUnit => !!u && !u.dead && !u.gone && u.hp > 0

type Conditions = { [C in BuffCondition]?: (u: BattleUnit) => boolean }

const CONDITIONS: Conditions = {
  hp50: (u) => u.hp <= u.maxHp * 0.5,
  hp30up: (u) => u.hp >= u.maxHp * 0.3,
}

/** Adds states of single heroes that buffs can depend on. */
export function conditions(rules: Conditions): void {
  addRules('condition', CONDITIONS, rules)
}

/** Whether the condition of a buff holds for its bearer. */
export const condOk = (u: BattleUnit, cond: BuffCondition): boolean => !!CONDITIONS[cond]?.(u)

/** What the buffs of a unit add to a stat. */
export function bsum(u: BattleUnit, key: Stat): number {
  let sum = 0
  for (const buff of u.buffs) if (buff.s === key && (!buff.cond || condOk(u, buff.cond))) sum += buff.v
  return sum
}

/** A stat with what the buffs add to it. */
export const sv = (u: BattleUnit, key: Stat): number => (u.base[key] ?? 0) + bsum(u, key)

export const atkOf = (u: BattleUnit): number => Math.max(0, (u.base.atk ?? 0) * (1 + bsum(u, 'atkP')))
export const defOf = (u: BattleUnit): number => Math.max(0, (u.base.def ?? 0) * (1 + bsum(u, 'defP')))
/** Never below a tenth of the unit's own speed. */
export const spdOf = (u: BattleUnit): number => Math.max(1, 0.1 * u.base.spd, u.base.spd * (1 + bsum(u, 'spdP')) + bsum(u, 'spd'))

/** Parameter `n`, counted from 1, of the worn cone when its passive is `fx`; else 0. */
export function coneP(u: BattleUnit | null | undefined, fx: string, n: number): number {
  const cone = u?.cone
  return cone && cone.fx === fx ? (cone.p[n - 1] ?? 0) : 0
}

/** What the worn cone's passive is called. */
export const coneSkill = (u: BattleUnit): string => {
  const def = u.cone && CONES[u.cone.id]
  return def ? inRussian(def.skill ?? def.name) : ''
}

export const slowed = ({ buffs }: BattleUnit): boolean => buffs.some(({ s, v }) => s === 'spdP' && v < 0)

/** The unit that scores highest, the earlier one of equals. */
export function best(units: readonly BattleUnit[], score: (u: BattleUnit) => number): BattleUnit | undefined {
  let found: BattleUnit | undefined
  for (const u of units) if (!found || score(u) > score(found)) found = u
  return found
}

/** Who has lost the largest share of health. */
export const leastHealthy = (units: readonly BattleUnit[]): BattleUnit | undefined => best(units, ({ hp, maxHp }) => -hp / maxHp)

/** The living foe with the most hit points. */
export const healthiest = ({ living }: Pick<Battle, 'living'>): BattleUnit | null => best(living, ({ hp }) => hp) ?? null

/** Buffs that come from a talent are given to three decimals. */
export const round3 = (v: number): number => Math.round(v * 1000) / 1000

/** The stat functions that the modes and kits share. @public */
export const battleStat = { alive, atkOf, defOf, spdOf, sv, condOk }
