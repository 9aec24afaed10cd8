// How a hero's own rules reach the battle: its answers to moments, the effects of its abilities, and its technique.
//
// What a hero's abilities are stands in the row.ts of its room, and all else that is its own is declared in rules.ts beside it
// (packs/pack.ts). The engine names none of it. packs/crew/skofyblak/rules.ts shows most of this:
//
//   const numbers = tuning({ bugTurns: 3 })              read as `TUNING.bugTurns`
//   unitFields({ implant: null })                        a field of every unit; `battleFields` for one of the battle
//   conditions({ nightmare: (u) => … })                  a state that buffs depend on
//   kit('skofyblak', { turn(battle, u) { … } })          answers to moments
//   effects({ implant(battle, f, src, action) { … } })   effect kinds; `previews` for what they show beforehand
//   techniques({ skofyblakTech(battle, src) { … } })
//   glaiklorRuns({ pugrigreRps })                        the routine of a Glaiklor skill (glaiklor/runners.ts)
//   always({ aged(battle, u) { … } })                    rules that hold without their hero
//
// The types follow at the end of the file, each merged into its interface with `declare module`:
//
//   core/tuning.ts              Tuning (extends `typeof numbers`)
//   core/content/abilities.ts   EffectKinds, AbilityEffect (fields of its effects), BuffConditions
//   core/content/heroes.ts      CharDef (further abilities)
//   core/content/stats.ts       Stats (keys of its own buffs and marks)
//   unit.ts, fields.ts          UnitFlags; UnitFields, BattleFields
//   moments.ts                  OwnMoments (those that only its own mechanics ask)
//   hit-options.ts, events.ts, turns/preview-rows.ts   HitOptions, ActionKinds; BattleEvents; PreviewRow
//
// - moments.ts tells when each moment comes and what its answer does. Talents, traces and eidolons of a hero answer side by side.
//   A summon has a kit under its own id. A rule `withHero` hears of everybody, in battles with this hero.
// - A moment costs nothing in battles without the hero. Rules for what lasts on others, outlives the hero or can be taught hold
//   `always`: they run in every battle, and first look whether they have anything to do. Where no moment serves, the engine gets a
//   general one; it never hears a hero's name.
// - What a hero remembers goes into `u.flags`, where absent means none. A field is for what is asked of every unit all the time.
// - `battle.hasBonus(u, 'a4')` and `battle.eidOn(u, 2)` ask for a bonus ability and an eidolon. What they say stands in
//   its row.ts, and trace-tools.ts has what their effects share. Effect kinds that many share: abilities/effects.ts.
// - What other heroes call too is an exported function, and has a file of its own in abilities/ (`collapse`).
// - What the battle screen and its details show of a hero is declared in the same way: screen/on-screen.ts.
// - Every random number comes from `battle.rng`. Where it matters which hero answers first, the pack's tools.ts says so.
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
