// What a hit carries besides its source, target and multiplier, and the words that actions are told apart by.
import type { AbilityDef, AbilityEffect } from '../core/content/abilities.ts'
import type { ElementId } from '../core/elements.ts'
import type { Battle } from './battle.ts'
import type { BattleUnit } from './unit.ts'

/** The kinds of action. Features add theirs by merging. */
export interface ActionKinds {
  basic: true
  skill: true
  /** A stronger form of the basic attack or skill. */
  enhanced: true
  ult: true
  fusion: true
  tech: true
  contact: true
  /** The leader's strike from the field. */
  first: true
  /** An attack out of turn. */
  follow: true
  enemy: true
  summon: true
}
export type ActionKind = keyof ActionKinds

/** What a hit deals, at least 1. */
export type Formula = (battle: Battle, src: BattleUnit, tgt: BattleUnit, m: number, o: HitOptions, crit: boolean) => number

export interface HitOptions {
  /** The source's own when absent. */
  e?: ElementId
  kind?: ActionKind
  /** An amount in place of multiplier and stat; the rest of the formula applies. */
  fixed?: number
  /** The final amount. */
  raw?: number
  /** Takes the place of the usual formula. */
  formula?: Formula
  /** What the multiplier scales with in place of the attack. */
  stat?: 'def' | 'hp'
  /** Further multipliers of the source's defence and max hit points. */
  plusDef?: number
  hpM?: number
  /** Health that the same action is about to cost. */
  hpToPay?: number
  /** Added to the damage bonus. */
  extraBonus?: number
  /** A tick of damage over time. */
  dot?: boolean
  /** Not a blow: it never crits, and nobody reacts to it. */
  isDot?: boolean
  defIgnore?: number
  resPen?: number
  alwaysCrit?: boolean
  tough?: number
  /** Toughness falls whatever the target's weaknesses. */
  anyTough?: boolean
  /** Shown with the damage. */
  label?: string
  /** Caused by an echo, and causing no further one. */
  echo?: boolean
  /** Who counts as the striker for a seal; the source's key when absent. */
  side?: string
}

/** Whom an ability reaches. */
export interface TargetSet {
  main: BattleUnit | null
  /** The neighbours of `main`. */
  adj: BattleUnit[]
  /** Every foe, for abilities that strike them all. */
  all: BattleUnit[]
  ally: BattleUnit | null
  allies: BattleUnit[]
  /** `ally` has fallen and gets up. */
  revive: boolean
}

/** An ability as it is being carried out; its effects get it. */
export interface Action {
  actor: BattleUnit
  ability: AbilityDef
  kind: ActionKind
  targets: TargetSet
  /** Everybody hit so far. */
  hits: Set<BattleUnit>
}

/** Whether a damage effect strikes the neighbours of its target too. */
export const reachesBeside = ({ adj, adjDef, adjHp }: AbilityEffect): boolean => !!(adj || adjDef || adjHp)

/** Carries out one effect. `src` is the unit whose numbers count: the actor, or the member that the effect names. */
export type EffectRule = (effect: AbilityEffect, src: BattleUnit, action: Action) => void
