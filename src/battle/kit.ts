// How a hero's own rules reach the battle: the named moments that the engine fires, and the table of those who answer.

import { addRules } from '../core/add-rules.ts'
import type { AbilityDef, AbilityEffect, EffectKinds } from '../core/content/abilities.ts'
import type { Battle } from './battle.ts'
import type { ActionKind, EffectRule, HitOptions, TargetSet } from './hit-options.ts'
import type { Draft } from './turns/preview-rows.ts'
import type { BattleBuff, BattleDotType, BattleUnit } from './unit.ts'

/** An ability and the kind of action that it counts as. */
export interface AbilityChoice {
  ab: AbilityDef
  kind: ActionKind
}

/** What a hero does on auto-battle. */
export interface AutoChoice {
  skill: boolean
  target?: BattleUnit | null
}

/**
 * The moments at which a hero's kit is asked. `own` is the hero that the moment is about, `each` every living ally in party order.
 * Those that only a hero's own mechanics ask are declared in its file.
 * A number is read as answer or default: 0 and nothing change nothing. A yes acts only when it is true.
 */
export interface KitMoments {
  // The battle begins.
  /** each: before anything else. */
  opening(): void
  /** each, one after another: the heroes' own starts, after the first action values. */
  shozhamStart(): void
  maiskaizoStart(): void
  shaskanStart(): void
  baitreStart(): void
  /** own, of everybody: traces and eidolons, after the packs' starts. */
  start(): void

  // Turns.
  /** own: an ally's turn begins, even one that is then skipped. */
  turn(): void
  /** each: the turn of `ally` begins. */
  allyTurn(ally: BattleUnit): void
  /** own: the same turn, after `allyTurn` and the packs. */
  turnReady(): void
  /** own, of the effect's source: damage over time ticked on `unit`. */
  dotTick(unit: BattleUnit, type: BattleDotType): void
  /** own, of the freezer. */
  thaw(unit: BattleUnit): void
  /** own, of the buff's source: `buff` on `unit` has run out and is about to go. */
  expire(unit: BattleUnit, buff: BattleBuff): void
  /** own: the command is done and the turn about to end. */
  turnOver(): void
  /** own: an extra turn that was earned begins, `after` an ultimate or a whole turn. */
  resurge(after: 'ult' | 'turn'): void

  /** own, of a summon, whose kit has the summon's id: its turn; its owner has fallen. True when the kit has seen to it. */
  summonTurn(): boolean
  ownerDown(): boolean

  // Commands.
  /** own: the ability that a command uses now, when it is not the usual one. */
  ability(kind: 'basic' | 'skill' | 'ult'): AbilityChoice | undefined
  /** own: a skill was chosen among several, the `same` one perhaps. */
  chosen(index: number, same: boolean): void
  /** own: the command was accepted, and the special form that it uses is paid for. */
  pay(choice: AbilityChoice): void
  /** own: the ultimate's readiness, for heroes without energy. */
  ultReady(): boolean | undefined
  /** each: an ultimate or combo attack of `actor` is over. */
  cadenzaNext(actor: BattleUnit): void
  /** own: before the first effect of an ability, and after the last one. */
  begin(choice: AbilityChoice): void
  done(choice: AbilityChoice): void
  /** own: the multiplier of a damage effect; `preview` when nothing really happens. */
  mult(effect: AbilityEffect, target: BattleUnit, m: number, preview: boolean): number
  /** own: what the toughness damage of an effect is multiplied by. */
  toughMult(effect: AbilityEffect): number
  /** own: share of the defence that the hits of an action of this kind ignore. */
  ultDefIgnore(kind: ActionKind): number
  /** own, of whose numbers count: adds to a hit's options what the hero's own fields of the effect ask. Previews ask too. */
  aimed(effect: AbilityEffect, o: HitOptions, beside: boolean): void
  /** own: the multiplier on the neighbours of a blast. */
  adjM(effect: AbilityEffect): number
  /** own: an ally's ability reached this hero. */
  aided(by: BattleUnit): void
  /** own: after the effects of an ability. */
  act(kind: ActionKind, targets: TargetSet): void

  // After an action of an ally.
  /** own: first of all. */
  acted(kind: ActionKind, attacked: boolean): void
  /** own */
  after(kind: ActionKind, attacked: boolean): void
  /** each but the actor. `hits` are the foes hit, the fallen ones too. */
  allyAfter(actor: BattleUnit, kind: ActionKind, hits: readonly BattleUnit[]): void
  /** own: the talent's answer to what was hit. */
  talent(kind: ActionKind, hits: readonly BattleUnit[]): void
  /** own: an attack that follows at once. */
  encore(kind: ActionKind, hits: readonly BattleUnit[]): void
  /**
   * own, of every living hero who has it, in the order of kits/index.ts: an attack out of turn whose condition has built up.
   * True when it happened; then everybody is asked again.
   */
  followUp(): boolean

  // A foe attacks.
  /** own, of each candidate: multiplies how likely `foe` picks this ally. */
  aggro(foe: BattleUnit): number
  /** own: share by which a blow on this hero is cut. */
  takenCut(foe: BattleUnit): number
  /** own: true cancels the blow. */
  guard(foe: BattleUnit, o: HitOptions): boolean
  /** own: multiplies all damage that this hero takes from `src`. */
  taken(src: BattleUnit): number
  /** own: a blow was dealt, and `lost` of the health is gone. */
  hurt(foe: BattleUnit, lost: number): void
  /** own: a blow was dealt to this hero, who still stands. */
  struck(foe: BattleUnit): void
  /** own: health was lost, whatever the cause. */
  hpLost(lost: number): void
  /** each: the same of `ally`. */
  teamHpLost(ally: BattleUnit, lost: number): void
  /** each: the foe's action is over; `shielded` are those of `hit` who stood behind a shield. */
  guardCounter(foe: BattleUnit, hit: readonly BattleUnit[], shielded: readonly BattleUnit[]): void
  /** own, of everybody hit. */
  attacked(foe: BattleUnit): void
  /** each */
  teamAttacked(hit: readonly BattleUnit[], foe: BattleUnit): void
  /** each: last of all. */
  counter(foe: BattleUnit, hit: readonly BattleUnit[]): void

  // Hits and breaks.
  /** own: added to the crit rate, the damage bonus. */
  crit(target: BattleUnit, o: HitOptions): number
  dmg(target: BattleUnit, o: HitOptions): number
  /** own: share of its toughness damage that a crit deals against a foe who is not weak to it. */
  critTough(target: BattleUnit): number
  critToughUp(): number
  /** own: this hero struck a foe; before the others react to it. */
  blow(target: BattleUnit, o: HitOptions): void
  /** own: `dealt` includes what a shield took. */
  hit(target: BattleUnit, o: HitOptions, dealt: number, crit: boolean): void
  /** each: an ally struck a foe. */
  teamHit(src: BattleUnit, target: BattleUnit, o: HitOptions, dealt: number): void
  /** own, of who marked `target`. */
  markHit(target: BattleUnit, o: HitOptions): void
  /** each: `target` is broken and took the break damage. */
  spiral(target: BattleUnit, src: BattleUnit): void
  /** each: after the effects of a break. */
  break(target: BattleUnit, src: BattleUnit): void

  // Defeat. A true answer means that the unit does not fall.
  /** own */
  rise(): boolean
  lastStand(): boolean
  survive(): boolean
  /** each, the falling one included: revives `ally`. */
  elixir(ally: BattleUnit): boolean
  /** each but the falling one. */
  allySurvive(ally: BattleUnit): boolean
  /** own: this hero has fallen; stands again. */
  down(): void
  back(): void
  /** own: `fresh` when the foe pays for the first time. */
  kill(target: BattleUnit, fresh: boolean): void
  /** each but the killer. */
  allyKill(killer: BattleUnit, target: BattleUnit): void
  /** own, of who revives: added to the share of health. */
  reviveUp(): number

  // Effects.
  /** own: true refuses a debuff. */
  blockDebuff(buff: BattleBuff): boolean
  /** own: share of the freeze chance that is taken off. */
  ccRes(): number
  /** each: true keeps `ally` from being frozen. */
  ccBlock(ally: BattleUnit): boolean
  /** own: chance to resist damage over time. */
  dotRes(): number
  /** each: `src` put damage over time on a foe. */
  teamAnomaly(src: BattleUnit, target: BattleUnit, type: BattleDotType): void
  /** own: share by which the heals of this hero's abilities are larger, before every other bonus. */
  healUp(): number
  /** own: added to the healing that this hero gives to `ally`, who has `hp` left. */
  healBonus(ally: BattleUnit, hp: number): number
  healed(ally: BattleUnit, amount: number, restored: number): void

  // Auto-battle.
  /** own: what to do, for heroes with rules of their own. True when the kit has acted itself. */
  auto(hurt: BattleUnit, target: BattleUnit): AutoChoice | true | undefined
  /** own: the foe that this hero prefers. */
  autoTarget(foes: readonly BattleUnit[]): BattleUnit | undefined

  /** own: added to the base chance of an effect of its abilities, and to the turns that it lasts. */
  chanceUp(effect: AbilityEffect, kind: ActionKind): number
  turnsUp(effect: AbilityEffect, kind: ActionKind): number
}

export type Moment = keyof KitMoments
type Args<M extends Moment> = Parameters<KitMoments[M]>
type Answer<M extends Moment> = ReturnType<KitMoments[M]>

/** A hero's rules: any of the moments, each told the battle and the hero first. */
export type Kit = { [M in Moment]?: (battle: Battle, u: BattleUnit, ...args: Args<M>) => Answer<M> }

/** A kit as the engine asks it. */
export type AnyKit = Partial<Record<Moment, (...args: unknown[]) => unknown>>

/** The rules by kit id. The engine reads them here each time, so a moment that is set later counts at once. */
export const FX: Record<string, Kit> = Object.create(null)

const PLACES = new Map<string, number>()

/** Adds a hero's rules. */
export function kit(id: string, rules: Kit): void {
  // Most moments find nobody who answers, and an object without a prototype says so fastest.
  addRules('kit', FX, { [id]: Object.assign(Object.create(null), rules) })
  PLACES.set(id, PLACES.size)
}

/** The kits of a party that attack out of turn, in the order in which they were added. */
export function followersOf(party: readonly BattleUnit[]): string[] {
  const ids: string[] = []
  for (const { charId } of party) if (FX[charId]?.followUp && !ids.includes(charId)) ids.push(charId)
  return ids.length > 1 ? ids.sort((a, b) => (PLACES.get(a) ?? 0) - (PLACES.get(b) ?? 0)) : ids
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
