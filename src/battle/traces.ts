// What the levels of abilities, the trace nodes and the eidolons of a hero change in battle.
import type { AbilityDef } from '../core/content/abilities.ts'
import { extend } from '../core/extend.ts'
import { Battle } from './battle.ts'
import type { ActionKind } from './hit-options.ts'
import type { BattleUnit } from './unit.ts'

const traces = extend(Battle, {
  /** Whether a bonus ability (`a2`, `a4`, `a6`) is unlocked. Units without traces have them all. */
  hasBonus(u: BattleUnit, node: string): boolean {
    return u.tr ? u.tr.on.includes(node) : !u.summon
  },

  eidOn(u: BattleUnit, n: number): boolean {
    return u.eid >= n
  },

  /** What the talent's numbers are multiplied by. */
  traceTalent(_u: BattleUnit): number {
    return 1
  },

  /** The ability at the hero's level. */
  traceAb(_u: BattleUnit, ab: AbilityDef, _kind: ActionKind): AbilityDef {
    return ab
  },

  /** New foes have come: a whole wave or a single one. Modes tune them here. */
  traceFoe(_foes: readonly BattleUnit[]): void {},
})

type Traces = typeof traces
declare module './battle.ts' {
  interface Battle extends Traces {}
}
