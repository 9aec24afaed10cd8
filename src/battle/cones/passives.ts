// How the passives of cones reach the battle: the moments at which a worn cone is asked, and the table of those that answer.
import { addRules } from '../../core/add-rules.ts'
import type { AbilityDef } from '../../core/content/abilities.ts'
import type { Stat } from '../../core/content/stats.ts'
import type { Battle } from '../battle.ts'
import type { ActionKind, HitOptions, TargetSet } from '../hit-options.ts'
import { coneSkill } from '../stats.ts'
import type { Command } from '../turns/commands.ts'
import type { BattleDotType, BattleUnit } from '../unit.ts'

/**
 * The moments. Each is about the wearer, who stands, unless it says otherwise; `each` asks every living wearer in party order.
 * A number is added to what the engine has; nothing adds nothing.
 */
export interface ConeMoments {
  /** The battle begins: first of all and for the fallen too; then for those who stand. */
  equip(): void
  start(): void
  /** The party has eaten and everybody's own starts are done; the same, after what the whole party has from one wearer. */
  ready(): void
  go(): void
  /** As the battle begins and whenever an action or turn is settled, for the fallen too. */
  settle(): void
  /** The wearer's turn begins, even that of a fallen one; it ends. */
  turn(): void
  endTurn(): void
  /** A summon of the wearer's acts. */
  summonTurn(): void
  /** Before the first effect of an ability. */
  beforeAct(kind: ActionKind, ability: AbilityDef, targets: TargetSet): void
  /** An action is over: before the talents answer it, and after the wearer's own. */
  acted(kind: ActionKind, attacked: boolean): void
  talent(kind: ActionKind): void
  /** After an action that hit these foes, the fallen ones too. */
  after(kind: ActionKind, hits: readonly BattleUnit[]): void
  /** each: an ally's action has left one of the foes that it hit standing. */
  teamAfter(hits: readonly BattleUnit[]): void
  /** An ultimate is over, in this order: before the packs answer it, after them, after everything. The wearer may have fallen at the first and last. */
  ultDone(ability: AbilityDef): void
  ult(): void
  ultOver(): void

  /** Damage before everything that multiplies it; the damage bonus; crit rate; crit damage. */
  base(target: BattleUnit, o: HitOptions): number
  dmg(target: BattleUnit, o: HitOptions): number
  critR(target: BattleUnit): number
  critD(target: BattleUnit, o: HitOptions): number
  /** The damage bonus of the wearer and of its summons alike; that of bursts of anomalies. */
  ownDmg(): number
  burst(): number
  /** The wearer's blow has landed on a foe, and nobody has reacted yet. */
  blow(target: BattleUnit): void
  /** The wearer struck a foe, and may have fallen since. */
  hit(target: BattleUnit, o: HitOptions, crit: boolean): void
  /** A summon struck a foe for the wearer. */
  summonHit(): void
  /** The wearer put something harmful on a foe, broke one, beat one. */
  debuff(): void
  break(): void
  kill(): void
  /** each: a foe is broken, has fallen, whoever did it. */
  teamBreak(): void
  teamKill(foe: BattleUnit): void

  /** Added to the healing that the wearer gives by an action of this kind; `ally` was given `amount` of it. */
  heal(kind: ActionKind | null): number
  healed(ally: BattleUnit, amount: number): void

  /** Share by which damage to the wearer is cut. */
  takenCut(): number
  /** The action of a foe that struck the wearer is over. */
  attacked(foe: BattleUnit): void
  /** The wearer covers the party no longer. */
  coverEnd(): void
  /** The wearer was hurt, the first time in this action. */
  hurt(): void
  /** So much health is gone, whatever took it. */
  hpLost(lost: number): void

  /** The Glaiklor Path: before and after the wearer's skill; added to its Glaiklor, and to the defence that its hits ignore. */
  elSkill(): void
  elSkillDone(): void
  elDmg(): number
  elDefIgnore(): number
}

type Moment = keyof ConeMoments
type Args<M extends Moment> = Parameters<ConeMoments[M]>
type Answer<M extends Moment> = ReturnType<ConeMoments[M]>

/** A cone's rules: any of the moments, each told the battle, the wearer and the numbers of the cone's superimposition. */
type ConeRules = { [M in Moment]?: (battle: Battle, w: BattleUnit, p: readonly number[], ...args: Args<M>) => Answer<M> }

type AnyRules = Partial<Record<Moment, (battle: Battle, w: BattleUnit, p: readonly number[], ...args: unknown[]) => unknown>>

/** The rules by the name of the passive. */
const PASSIVES: Record<string, ConeRules> = Object.create(null)

export function passives(cones: Record<string, ConeRules>): void {
  for (const [fx, rules] of Object.entries(cones))
    addRules('passive', PASSIVES, { [fx]: Object.assign(Object.create(null), rules) })
}

/** Asks the cone that `w` wears. */
export function askCone<M extends Moment>(battle: Battle, w: BattleUnit, moment: M, ...args: Args<M>): Answer<M> | undefined
export function askCone(battle: Battle, w: BattleUnit, moment: Moment, a?: unknown, b?: unknown, c?: unknown): unknown {
  const { cone } = w
  return cone ? (PASSIVES[cone.fx] as AnyRules | undefined)?.[moment]?.(battle, w, cone.p, a, b, c) : undefined
}

/** The wearer gets a buff that is called like the passive. */
export function boost(battle: Battle, w: BattleUnit, s: Stat, v: number, turns: number, quiet?: boolean): void {
  battle.addBuff(w, { s, v, turns, name: coneSkill(w) }, quiet)
}

/** The same for the whole party. */
export function boostAll(battle: Battle, w: BattleUnit, s: Stat, v: number, turns: number, quiet?: boolean): void {
  for (const u of battle.livingAllies) battle.addBuff(u, { s, v, turns, name: coneSkill(w) }, quiet)
}

/** Takes back what the passive gave to a stat of its wearer. */
export function drop(w: BattleUnit, s: Stat): void {
  const name = coneSkill(w)
  w.buffs = w.buffs.filter((buff) => buff.name !== name || buff.s !== s)
}

/** Puts a buff in the place of the one that the passive gave before, without a word. */
export function renew(w: BattleUnit, s: Stat, v: number, turns = 999): void {
  drop(w, s)
  w.buffs.push({ s, v, turns, name: coneSkill(w), perm: turns >= 999 })
}

/** The passive gives a skill point, unless there are enough. */
export function givePoint(battle: Battle, w: BattleUnit): void {
  if (battle.sp >= battle.spMax) return
  battle.sp++
  battle.push({ t: 'status', u: w, text: `${coneSkill(w)}: +1 очко навыка` })
}

/** Whether a hit is that of a basic attack or a skill. */
export const isPlain = ({ kind }: HitOptions): boolean => kind === 'basic' || kind === 'enhanced' || kind === 'skill'

/** The command that an action belongs to; an enhanced attack is a basic one. */
export function commandOf(kind: ActionKind | undefined): Command | undefined {
  if (kind === 'enhanced') return 'basic'
  return kind === 'basic' || kind === 'skill' || kind === 'ult' ? kind : undefined
}

/** What the buffs of a unit add to a stat, whether their conditions hold or not. */
export function buffSum(u: BattleUnit | null | undefined, s: Stat): number {
  let sum = 0
  for (const buff of u?.buffs ?? []) if (buff.s === s) sum += buff.v
  return sum
}

/** Whether a foe bears damage over time of one of these kinds. */
export const suffers = ({ side, dots }: BattleUnit, ...types: readonly BattleDotType[]): boolean =>
  side === 'enemy' && dots.some(({ type }) => types.includes(type))

const SUMMONED = new Set<ActionKind | undefined>(['vebre', 'gynoid', 'summon'])

/** Whether a hit is a summon's own, whoever is named as its source. */
export const bySummon = (src: BattleUnit, { kind }: HitOptions): boolean => src.summon || SUMMONED.has(kind)

/** Whether a hit on a foe comes from a summon, or while one acts for the source. */
export function isMemoHit(
  { acting }: Battle,
  src: BattleUnit | null | undefined,
  target: BattleUnit | null | undefined,
  o: HitOptions,
): boolean {
  if (!src || target?.side !== 'enemy' || o.isDot) return false
  return bySummon(src, o) || (!!acting?.summon && acting.owner === (src.owner ?? src))
}

declare module '../hit-options.ts' {
  interface ActionKinds {
    gynoid: true
  }
}
