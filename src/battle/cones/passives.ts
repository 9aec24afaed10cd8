// How the passives of cones reach the battle, and what they share.
import type { Stat } from '../../core/content/stats.ts'
import type { Battle } from '../battle.ts'
import type { ActionKind, HitOptions } from '../hit-options.ts'
import { answers, type GearRules } from '../moments.ts'
import { alive, best, coneP, coneSkill } from '../stats.ts'
import type { Command } from '../turns/commands.ts'
import { type BattleDotType, type BattleUnit, makeBuff } from '../unit.ts'

/** Adds the passives of cones by their names. Each is told the battle, its wearer and the numbers of the cone's superimposition. */
export function passives(cones: Record<string, GearRules>): void {
  for (const [fx, rules] of Object.entries(cones)) answers('passive', fx, rules)
}

/** Whether a wearer gives the party the most of those who stand: number `n` of their cones. The first of equals does. */
export const leads = ({ allies }: Battle, w: BattleUnit, n: number): boolean =>
  best(allies.filter(alive), (u) => coneP(u, w.cone?.fx ?? '', n)) === w

/** A buff for some allies that lasts through the battle, without a word. That of another wearer gives way. */
export function share(w: BattleUnit, s: Stat, v: number, to: readonly BattleUnit[], perm = true): void {
  for (const u of to) {
    drop(w, s, u)
    u.buffs.push(makeBuff({ s, v, turns: 999, name: coneSkill(w), perm }))
  }
}

/** The wearer gets a buff that is called like the passive. */
export function boost(battle: Battle, w: BattleUnit, s: Stat, v: number, turns: number, quiet?: boolean): void {
  battle.addBuff(w, { s, v, turns, name: coneSkill(w) }, quiet)
}

/** The same for the whole party. */
export function boostAll(battle: Battle, w: BattleUnit, s: Stat, v: number, turns: number, quiet?: boolean): void {
  for (const u of battle.livingAllies) battle.addBuff(u, { s, v, turns, name: coneSkill(w) }, quiet)
}

/** Takes back what the passive gave to a stat, of its wearer or of somebody else. */
export function drop(w: BattleUnit, s: Stat, u = w): void {
  const name = coneSkill(w)
  u.buffs = u.buffs.filter((buff) => buff.name !== name || buff.s !== s)
}

/** Puts a buff in the place of the one that the passive gave before, without a word. */
export function renew(w: BattleUnit, s: Stat, v: number, turns = 999): void {
  drop(w, s)
  w.buffs.push(makeBuff({ s, v, turns, name: coneSkill(w), perm: turns >= 999 }))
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

/** Kinds of hits that summons deal in their owners' names. A hero with such a summon adds its own. */
export const OF_SUMMONS = new Set<ActionKind | undefined>(['summon'])

/** Whether a hit is a summon's own, whoever is named as its source. */
export const bySummon = (src: BattleUnit, { kind }: HitOptions): boolean => src.summon || OF_SUMMONS.has(kind)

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
