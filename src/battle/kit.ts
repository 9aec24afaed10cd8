// How a hero's own rules reach the battle: its answers to moments, the effects of its abilities, and its technique.
import { addRules } from '../core/add-rules.ts'
import type { AbilityEffect, EffectKinds } from '../core/content/abilities.ts'
import type { Battle } from './battle.ts'
import type { EffectRule } from './hit-options.ts'
import { answers, type HeroRules } from './moments.ts'
import type { Draft } from './turns/preview-rows.ts'
import type { BattleUnit } from './unit.ts'

/** Adds a hero's rules, or those of a summon. */
export function kit(id: string, rules: HeroRules): void {
  answers('kit', id, rules)
}

type Effects = { [K in keyof EffectKinds]?: (battle: Battle, ...args: Parameters<EffectRule>) => void }

/** What the effects of abilities do, by kind. */
export const EFFECTS: Effects = {}

/** Adds effects that only certain heroes' abilities have. */
export function effects(rules: Effects): void {
  addRules('effect', EFFECTS, rules)
}

type Previews = { [K in keyof EffectKinds]?: (battle: Battle, effect: AbilityEffect, src: BattleUnit, draft: Draft) => void }

/** What the effects of single heroes add to a preview, by kind. */
export const PREVIEWS: Previews = {}

export function previews(rules: Previews): void {
  addRules('preview', PREVIEWS, rules)
}

type Technique = (battle: Battle, src: BattleUnit) => void

/** What prepared techniques do as a battle begins, by the effect that a hero's `tech` names. */
export const TECHNIQUES: Record<string, Technique> = {}

export function techniques(rules: Record<string, Technique>): void {
  addRules('technique', TECHNIQUES, rules)
}
