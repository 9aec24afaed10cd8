// Moves and effects of moves that only some foes have.
import { addRules } from '../../core/add-rules.ts'
import type { EnemyEffect, EnemySkill } from '../../core/content/foes.ts'
import type { Battle } from '../battle.ts'
import type { BattleUnit } from '../unit.ts'

type FoeEffect = (battle: Battle, foe: BattleUnit, effect: EnemyEffect) => void
type FoeMove = (battle: Battle, foe: BattleUnit, skill: EnemySkill) => void

/** What a foe does to itself or to the whole battle, by the kind of an effect with `self`. */
export const FOE_EFFECTS: Record<string, FoeEffect | undefined> = {}

export function foeEffects(rules: Record<string, FoeEffect>): void {
  addRules('effect of a foe', FOE_EFFECTS, rules)
}

/** By the kind of the move. */
export const FOE_MOVES: Record<string, FoeMove | undefined> = {}

export function foeMoves(rules: Record<string, FoeMove>): void {
  addRules('move of a foe', FOE_MOVES, rules)
}
