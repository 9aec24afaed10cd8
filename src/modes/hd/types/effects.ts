// Effects on a unit, and the hooks through which rules take part in the simulation.
import type { ElementId } from '../../../core/elements.ts'
import type { Arena } from '../arena/arena.ts'
import type { HdAlly, HdFoe, HdHero, HdUnit } from './units.ts'
import type { HdActive, HdAttack, HdPoint } from './words.ts'

/** The kinds are listed where they are read; a kind that the arena doesn't know is a mark for the kits. */
export interface HdEffect {
  /**
   * What it is known by on its unit: a second effect of the name refreshes the first. It is never shown. Write it out or join
   * it while the file loads: the content tables change their texts with the language, and the players of a table may differ.
   */
  n: string
  k: string
  v: number
  /** Seconds left. */
  t: number
  /** Seconds to the next tick. */
  tickT?: number
  /** Most stacks; without it the effect never stacks. */
  max?: number
  stacks?: number
  /** Credit key of what ticks. */
  from?: string
  src?: HdUnit
  /** Damage and healing a second. */
  dps?: number
  hps?: number
  elem?: ElementId
  elems?: readonly ElementId[]
  /** An immunity that the first stun uses up. */
  once?: boolean
  /** Hits take no toughness off its foe. */
  guard?: boolean
  /** A debuff whatever its kind. */
  deb?: boolean
  /** Belongs to the equipment. */
  eq?: boolean
  /** The kit that laid it. */
  by?: string
}

export type HdFollowUp = (A: Arena, t: HdUnit, dealt: number) => void

/** The options of one hit. */
export interface HdHit {
  /** Fixed damage; otherwise `m` × the source's attack. */
  amt?: number
  m?: number
  type?: HdAttack
  elem?: ElementId
  /** `basic`, `q`, `e`, `t`, `r`, `dot`, `break`, `redirect`, `item`, `skill`, or a kit's own word. */
  kind?: string
  basic?: boolean
  /** Toughness damage. */
  tough?: number
  crit?: number
  critD?: number
  pen?: number
  noCrit?: boolean
  noTough?: boolean
  /** Full toughness damage without a weakness too. */
  forceTough?: boolean
  /** Run when a basic attack or a shot has landed; chain with `after`. */
  after?: HdFollowUp
}

/** What a cast was aimed at. */
export interface HdAim extends HdPoint {
  id?: number
  t?: HdUnit
}

/**
 * A bag of hooks. The arena calls each one as a method of its bag. Arguments are told after the arena and the hero whose bag it
 * is; "each hero" means each living one, in seat order.
 */
export interface HdMod {
  /** Credit key of what the bag does. */
  hd?: string
  /** It comes from equipment. */
  eq?: boolean
  /** Its results are added by `fold`, not multiplied. */
  add?: boolean
  /** The values of a cone. */
  V?: Readonly<Record<string, number>>

  /** Once a step while the hero lives. */
  tick?(A: Arena, u: HdHero): void
  /** A foe's toughness came back. Each hero. */
  onFoeRecover?(A: Arena, u: HdHero, foe: HdFoe): void
  /** Every check of a cast passed. */
  preCast?(A: Arena, u: HdHero, slot: HdActive): void
  /** The cast went off; cost and cooldown come after. */
  onCast?(A: Arena, u: HdHero, slot: HdActive, aim: HdAim): void
  /** True replaces the basic attack. */
  // biome-ignore lint/suspicious/noConfusingVoidType: most of them answer nothing
  basicSwap?(A: Arena, u: HdHero, t: HdUnit, o: HdHit): boolean | undefined | void
  /** Before a basic attack; may change the hit. */
  basicPre?(A: Arena, u: HdHero, t: HdUnit, o: HdHit): void
  /** After a melee basic hit. */
  basicPost?(A: Arena, u: HdHero, t: HdUnit, o: HdHit): void
  /** Added to the chance and damage of a crit, and to the armour ignored. */
  critBonus?(A: Arena, u: HdHero, t: HdUnit, o: HdHit): number
  critDBonus?(A: Arena, u: HdHero, t: HdUnit, o: HdHit): number
  penBonus?(A: Arena, u: HdHero, t: HdUnit, o: HdHit): number
  /** Factor of a hit that can crit; of an `eq` bag, of every hit but those of the kinds `break` and `redirect`. */
  dmgMul?(A: Arena, u: HdHero, t: HdUnit, o: HdHit): number
  /** A foe hits another ally: the damage that the ally still takes. */
  redirect?(A: Arena, u: HdHero, ally: HdAlly, dealt: number): number
  /** The hero lost hit points, by a hit or as a cost. */
  onLose?(A: Arena, u: HdHero, amount: number, paid?: boolean): void
  /** A foe hit this hero. */
  onHurt?(A: Arena, u: HdHero, foe: HdFoe, dealt: number, o: HdHit): void
  /** A foe hit any ally; the damage counts what a shield took. Each hero. */
  onAllyHurt?(A: Arena, u: HdHero, ally: HdAlly, foe: HdFoe, dealt: number): void
  /** Any ally hit a foe, by a kind other than `dot` and `break`. Each hero. */
  onAllyAttack?(A: Arena, u: HdHero, ally: HdAlly, foe: HdFoe, o: HdHit): void
  /** A foe was hit and lives. Each hero. */
  onFoeHurt?(A: Arena, u: HdHero, foe: HdFoe, before: number, s: HdUnit | undefined, o: HdHit): void
  /** A foe broke; the break may have killed it. Each hero. */
  onAnyBreak?(A: Arena, u: HdHero, foe: HdFoe, s: HdUnit | undefined): void
  /** This hero's hit landed. */
  onHit?(A: Arena, u: HdHero, t: HdUnit, o: HdHit, dealt: number): void
  /** True keeps the dying unit alive. Asked of each hero that lives or is the unit. */
  saveAlly?(A: Arena, u: HdHero, dying: HdAlly): boolean
  /** This hero killed a foe. */
  onKill?(A: Arena, u: HdHero, foe: HdFoe, o: HdHit): void
  /** A foe died. Every hero, dead ones too. */
  onFoeDie?(A: Arena, u: HdHero, foe: HdFoe, s: HdUnit | undefined, o: HdHit): void
  /** This hero healed more than 0. */
  onHeal?(A: Arena, u: HdHero, t: HdUnit, amount: number): void
  /** Factor of this hero's healing. */
  healMul?(A: Arena, u: HdHero, t: HdUnit): number
  onRespawn?(A: Arena, u: HdHero): void
  /** A wave starts, was cleared; a break begins after a wave. Every hero, dead ones too. */
  onWave?(A: Arena, u: HdHero): void
  onWaveEnd?(A: Arena, u: HdHero): void
  onBreakStart?(A: Arena, u: HdHero): void
}
