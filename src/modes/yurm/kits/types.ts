// What a kit of the auto-chess can say. `s` is the star of its unit as an index of its lists: see `starOf`.
import type { Battle } from '../../../battle/battle.ts'
import type { ActionKind, HitOptions } from '../../../battle/hit-options.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import type { Steps } from '../types.ts'

type U = BattleUnit

export type KitAct = (battle: Battle, u: U, s: number) => void
export type KitBlow = (battle: Battle, u: U, target: U, o: HitOptions, s: number, dmg: number) => void
type KitNumber = (battle: Battle, u: U, s: number) => number

/** What a unit does in its place. Only those beside the field have a turn, energy and an ultimate here. */
export interface KitSpec {
  /** In place of what the role would do, and what energy that brings. */
  readonly act?: KitAct
  readonly gainAct?: number
  /** It never takes a turn. */
  readonly passive?: true
  /** Beside the field: factors on the speed. */
  readonly spd?: Steps
  readonly ult?: KitAct
  /** At the start, and at the turn of every ally on the field. */
  readonly energy?: number
  readonly gainTurn?: number
  readonly start?: KitAct
  /** On the field: its own turn begins, or it has acted. */
  readonly turn?: KitAct
  readonly after?: (battle: Battle, u: U, kind: ActionKind, s: number) => void
  /** Beside the field: an ally's turn on the field begins, or that ally has acted. */
  readonly fieldTurn?: (battle: Battle, u: U, s: number, ally: U) => void
  readonly fieldAfter?: (battle: Battle, u: U, s: number, ally: U, kind: ActionKind) => void
  /** On the field: after a blow of its own. Blows dealt here cause no further ones. */
  readonly hit?: KitBlow
  /** After damage over time that it has set. */
  readonly dot?: KitBlow
  /** Added to the damage of its own blows. */
  readonly amp?: (battle: Battle, u: U, target: U, o: HitOptions, s: number) => number
  /** A foe has fallen below half of its health; an elite or a boss below each quarter. */
  readonly cross?: (battle: Battle, u: U, foe: U, s: number) => void
  /** The unit is about to fall: true when this has saved it. */
  readonly near?: (battle: Battle, u: U, s: number) => boolean
  /** How much of the countdown its rescue from death costs. */
  readonly nearMul?: number
  /** Added to what the hero's own rules answer. */
  readonly fx?: Partial<Record<'healBonus' | 'lordAdj', KitNumber>>
  /** Beside the field: time passes. `t` is how much has passed. */
  readonly tick?: (battle: Battle, u: U, s: number, t: number) => void
}

interface Luck {
  readonly ch?: number
  readonly dmg?: number
}

/** A unit's kit. What isn't in `on` or `off` holds wherever the unit is. */
export interface KitRow {
  readonly on?: KitSpec
  readonly off?: KitSpec
  /** An action on the field has spent skill points. */
  readonly sp?: (battle: Battle, u: U, spent: number, s: number) => void
  /** Somebody of the board has struck a foe. */
  readonly hitAny?: (battle: Battle, u: U, s: number, hitter: U, target: U) => void
  readonly dot?: KitBlow
  /** Added to everybody's damage: while the unit is beside the field, and always. */
  readonly squad?: KitNumber
  readonly squadAmp?: (battle: Battle, u: U, s: number, hitter: U, target: U) => number
  readonly pow?: (battle: Battle, u: U) => number
  /** The unit has felled a foe; anybody has. */
  readonly kill?: (battle: Battle, u: U, foe: U) => void
  readonly killAny?: (battle: Battle, u: U, s: number, foe: U) => void
  readonly broke?: (battle: Battle, u: U, breaker: U, foe: U, s: number) => void
  readonly enemyTurn?: (battle: Battle, u: U, s: number, foe: U) => void
  /** A debuff has reached a foe. */
  readonly debuff?: (battle: Battle, u: U, src: U | null, foe: U, s: number) => void
  /** A foe's blow has reached an ally. */
  readonly allyHurt?: (battle: Battle, u: U, s: number, ally: U, foe: U) => void
  readonly wave?: (battle: Battle, u: U, s: number, foes: readonly U[]) => void
  readonly lucky?: (battle: Battle, u: U, s: number, hitter: U) => Luck | undefined
  /** Anybody of the board is about to fall: true when this has saved them. */
  readonly nearAny?: (battle: Battle, u: U, s: number, falling: U) => boolean
  /** Somebody was saved from death. */
  readonly nearAfter?: (battle: Battle, u: U, s: number, saved: U) => void
  /** Old anomalies burst when new ones land. */
  readonly chaos?: true
  /** The lightning spirit that the unit has called has acted. */
  readonly lordAct?: KitAct
}
