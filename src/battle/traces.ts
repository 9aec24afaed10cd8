// What the levels of abilities, the trace nodes and the eidolons of a hero change in battle.
import type { AbilityDef } from '../core/content/abilities.ts'
import { extend } from '../core/extend.ts'
import { clamp } from '../core/math.ts'
import { traceKitRatio, traceRatio, traceScaleAb } from '../core/trace-levels.ts'
import { Battle } from './battle.ts'
import type { ActionKind } from './hit-options.ts'
import type { BattleUnit } from './unit.ts'

/** Heroes are expected to start on their traces at this level and to be done with them at that. Until then they are worth less. */
const FIRST = 15
const LAST = 80
const UNTAUGHT = 0.54

/** New foes have come: a whole wave or a single one. They bear as much as heroes of their level deal. */
export function traceFoe(battle: Battle, foes: readonly BattleUnit[]): void {
  const taught = battle.allies.some(({ tr }) => tr)
  for (const foe of taught ? foes : []) {
    const share = UNTAUGHT + (1 - UNTAUGHT) * clamp((foe.lvl - FIRST) / (LAST - FIRST), 0, 1)
    foe.maxHp = Math.max(1, Math.round(foe.maxHp * share))
    foe.hp = foe.maxHp
    foe.base.hp = foe.maxHp
  }
  battle.tell('foes', foes)
}

/** The ability at the hero's level. */
export function traceAb({ tr, charId }: BattleUnit, ab: AbilityDef, kind: ActionKind): AbilityDef {
  const ability = kind === 'skill' || kind === 'ult' ? kind : 'basic'
  return tr ? traceScaleAb(ab, ability, tr[ability], charId) : ab
}

const traces = extend(Battle, {
  /** Whether a bonus ability (`a2`, `a4`, `a6`) is unlocked. Units without traces have them all. */
  hasBonus(u: BattleUnit, node: string): boolean {
    return u.tr ? u.tr.on.includes(node) : !u.summon
  },

  eidOn(u: BattleUnit, n: number): boolean {
    return u.eid >= n
  },

  /** What the talent's numbers are multiplied by. */
  traceTalent({ tr, charId }: BattleUnit): number {
    return tr ? (traceKitRatio(charId, 'talent', tr.talent) ?? traceRatio('talent', tr.talent)) : 1
  },
})

type Traces = typeof traces
declare module './battle.ts' {
  interface Battle extends Traces {}
}
