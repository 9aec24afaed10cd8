// Buffs, damage over time, freezing, healing and shields.
import { ELEMENTS } from '../../core/elements.ts'
import { extend } from '../../core/extend.ts'
import { Battle } from '../battle.ts'
import { disorder } from '../foes/anomalies.ts'
import type { ActionKind, HitOptions } from '../hit-options.ts'
import type { Give } from '../moments.ts'
import { alive, atkOf, sv } from '../stats.ts'
import {
  type BattleBuff,
  type BattleDot,
  type BattleDotType,
  type BattleUnit,
  changesWait,
  makeBuff,
  type NewBuff,
} from '../unit.ts'
import { DOT_ELEM, DOT_NAME } from './dots.ts'

/** Whether an ally keeps a buff through its fall. */
export const lasts = ({ turns, debuff }: BattleBuff): boolean => turns >= 999 && !debuff

const keyOf = ({ name, s }: BattleBuff): string => `${name}: ${s}`

/** Gives for good what a preview of the same moment only lends. */
export const giver =
  (battle: Battle): Give =>
  (u, buff, quiet) =>
    battle.addBuff(u, buff, quiet)

/** The same effect is replaced, whatever is left of it. */
function place({ buffs }: BattleUnit, buff: BattleBuff): void {
  const at = buffs.findIndex(({ name, s }) => name === buff.name && s === buff.s)
  if (at < 0) buffs.push(buff)
  else buffs[at] = buff
}

function putBuff(battle: Battle, u: BattleUnit, given: NewBuff, quiet?: boolean): void {
  const buff = makeBuff(given)
  const debuff = !!buff.debuff
  // Whoever has fallen gets up with what lasts, like those who have stood.
  if (u.dead && !u.gone && u.side === 'ally' && lasts(buff)) place(u, buff)
  if (!alive(u)) return
  if (debuff && u.side === 'ally' && battle.ask('wards', u)) {
    battle.push({ t: 'status', u, text: 'Ослабление отражено' })
    return
  }
  // What lifts a foe for its coming move ends with the turn.
  if (u === battle.current || u === battle.acting || (debuff && u === battle.foeOnTurn)) buff.skip = true
  if (buff.skip && (u === battle.current || u === battle.foeOnTurn)) cameNow(u, keyOf(buff))
  place(u, buff)
  if (!quiet) battle.push({ t: 'status', u, text: buff.name, debuff })
  if (debuff && u.side === 'enemy') {
    const src = buff.src ?? (battle.acting?.side === 'ally' ? battle.acting : null)
    if (src) battle.tell('debuff', src, giver(battle))
  }
}

function putDot(
  battle: Battle,
  src: BattleUnit,
  target: BattleUnit,
  type: BattleDotType,
  dmg: number,
  turns: number,
  stackMax?: number,
): void {
  if (!alive(target)) return
  if (target.side === 'ally') {
    const chance = battle.sum('dotRes', target)
    if (chance && battle.rng.chance(chance)) return resisted(battle, src)
  }
  let dot = target.dots.find((other) => other.type === type)
  if (!dot) {
    disorder(battle, src, target, type)
    if (!alive(target)) return
    dot = target.dots.find((other) => other.type === type)
  }
  if (dot) {
    dot.turns = Math.max(dot.turns, turns)
    dot.dmg = Math.max(dot.dmg, dmg)
    dot.src = src
    if (stackMax) dot.stacks = Math.max(dot.stacks, Math.min(stackMax, dot.stacks + 1))
  } else target.dots.push({ type, dmg, turns, src, stacks: 1 })
  battle.push({ t: 'status', u: target, text: DOT_NAME[type], col: ELEMENTS[DOT_ELEM[type]].col, debuff: true })
  if (src.side === 'ally' && target.side === 'enemy') {
    battle.tell('anomaly', src, target, type)
    battle.tell('debuff', src, giver(battle))
  }
}

/** Puts a unit in ice, which deals `thaw` as it melts. */
export function freeze(battle: Battle, src: BattleUnit | null, target: BattleUnit, thaw: number): void {
  target.frozen = 1
  target.frozenDmg = thaw
  target.frozenSrc = src
  battle.push({ t: 'status', u: target, text: 'Заморозка', debuff: true })
}

/** Something has gone wrong for a unit: an effect did not take hold, a blow missed, a foe has swallowed it. */
export function mishap(battle: Battle, u: BattleUnit | null, why?: string): void {
  battle.tell('mishap', u)
  battle.tell('funny', u, why)
}

/** The hit that a share of some damage over time deals at once. */
export function detonation({ type, dmg, stacks }: BattleDot, ratio: number): HitOptions {
  return { fixed: dmg * stacks * ratio, e: DOT_ELEM[type], isDot: true, dot: true, label: `${DOT_NAME[type]}: детонация` }
}

/** How many debuffs a unit bears. Damage over time, ice and a stun count too: whatever speaks of debuffs means them all. */
export function debuffCount(u: BattleUnit): number {
  let count = u.dots.length + Number(!!u.frozen) + Number(!!u.stun)
  for (const { debuff } of u.buffs) if (debuff) count++
  return count
}

const melt = (u: BattleUnit): void => void Object.assign(u, { frozen: 0, frozenDmg: 0, frozenSrc: null })

/** Whether a unit bears a debuff that can be taken off. */
export const curable = ({ buffs, dots, frozen, stun }: BattleUnit): boolean =>
  !!(dots.length || frozen || stun) || buffs.some(({ debuff, perm }) => debuff && !perm)

/** Takes the oldest debuff off a unit, or else the oldest damage over time. Lasting ones stay. */
export function cleanseFirst(battle: Battle, u: BattleUnit): boolean {
  const at = u.buffs.findIndex(({ debuff, perm }) => debuff && !perm)
  if (at >= 0) u.buffs.splice(at, 1)
  else if (!u.dots.shift()) return false
  battle.push({ t: 'status', u, text: 'Очищение' })
  return true
}

/** The same, or else what takes its turn. */
export function cleanse(battle: Battle, u: BattleUnit): boolean {
  if (cleanseFirst(battle, u)) return true
  if (u.frozen) melt(u)
  else if (u.stun) u.stun = 0
  else return false
  battle.push({ t: 'status', u, text: 'Очищение' })
  return true
}

/** Takes all debuffs off whoever gets up from a fall or begins anew, lasting ones too. */
export function purify(u: BattleUnit): void {
  u.buffs = u.buffs.filter(({ debuff }) => !debuff)
  u.dots = []
  u.stun = 0
  melt(u)
}

/** Damage over time on a foe deals a share of its damage at once, and stays. */
export function detonate(battle: Battle, src: BattleUnit, target: BattleUnit, ratio: number, only?: BattleDotType): void {
  if (target.side !== 'enemy' || !alive(target)) return
  const dots = target.dots.filter(({ type }) => !only || type === only)
  if (!dots.length) return
  battle.push({ t: 'status', u: target, text: 'Детонация', debuff: true })
  for (const dot of dots) {
    battle.hit(dot.src ?? src, target, 0, detonation(dot, ratio))
    if (dot.type === 'burn') battle.tell('burn', target, false)
    if (!alive(target)) return
  }
}

/**
 * The turn ends after which so many turns of a unit have passed: the running one does not count, nor one that ends unused. An effect
 * that has more of them `left` keeps those.
 */
export function turnEnds(battle: Battle, u: BattleUnit, effect: string, turns: number, left = 0): number {
  const running = u === battle.current || u === battle.ending
  const ends = running ? turns + 1 : turns
  if (ends <= left) return left
  if (running) cameNow(u, effect)
  return ends
}

/** An extra turn has no end of its own. */
function cameNow({ flags }: BattleUnit, effect: string): void {
  if (!flags.inExtra) flags.fresh = [...(flags.fresh ?? []), effect]
}

/** The turns that a player counts where so many ends are left: what came in the running turn has them all ahead. */
export function turnsLeft({ flags: { fresh } }: BattleUnit, effect: string, ends: number): number {
  return fresh?.includes(effect) ? ends - 1 : ends
}

/** The same for a buff. One that came between the unit's turns may outlive an end more; a change of speed counts the waits. */
export function buffTurns({ flags: { fresh } }: BattleUnit, buff: BattleBuff): number {
  return buff.skip && !changesWait(buff.s) && !fresh?.includes(keyOf(buff)) ? buff.turns + 1 : buff.turns
}

/** What healing of `src`, by an action of this kind, is multiplied by for a unit with `hp` left. */
export function healFactor(battle: Battle, src: BattleUnit | null, u: BattleUnit, hp: number, kind: ActionKind | null): number {
  const factor = 1 + sv(u, 'healIn')
  return src ? factor + sv(src, 'healP') + battle.sum('healBonus', src, u, hp, kind) : factor
}

/** Takes back the max hit points that came with a buff. */
export function dropHp(battle: Battle, u: BattleUnit, buff: BattleBuff): void {
  if (!buff.hpAdd) return
  u.maxHp = Math.max(1, u.maxHp - buff.hpAdd)
  buff.hpAdd = 0
  u.hp = Math.min(u.hp, u.maxHp)
  battle.push({ t: 'heal', u, v: 0, hp: u.hp })
}

/** An effect of `src` did not take hold. */
export function resisted(battle: Battle, src: BattleUnit | null): void {
  if (!src) return
  battle.push({ t: 'status', u: src, text: 'Эффект не прошёл', debuff: true })
  mishap(battle, src, 'эффект не прошёл')
}

/** Freezes a unit, which then loses its next turn. */
export function tryFreeze(battle: Battle, src: BattleUnit | null, target: BattleUnit, chance: number, sure?: boolean): boolean {
  if (!alive(target)) return false
  if (!sure) {
    const shielded = target.side === 'ally' && battle.ask('ccBlock', target)
    const lands = !shielded && battle.rng.chance(battle.effectChance(src, target, chance) * (1 - battle.sum('ccRes', target)))
    if (!lands) {
      resisted(battle, src)
      return false
    }
  }
  if (!target.frozen && src) {
    disorder(battle, src, target, 'freeze')
    if (!alive(target)) return false
  }
  freeze(battle, src, target, src ? 0.3 * atkOf(src) : 0)
  if (src?.side === 'ally') {
    battle.tell('frozen', src, target)
    if (target.side === 'enemy') battle.tell('debuff', src, giver(battle))
  }
  return true
}

/** Foes must attack this ally for so many of its turns. */
export function taunt(battle: Battle, u: BattleUnit, turns: number): void {
  u.taunt = turnEnds(battle, u, 'taunt', turns, u.taunt)
  battle.push({ t: 'status', u, text: 'Провокация' })
}

/** Whether a buff can be taken off a foe. */
export const removable = ({ debuff, perm }: BattleBuff): boolean => !debuff && !perm

/** Takes the latest buff off a unit. */
export function dispel(battle: Battle, u: BattleUnit): boolean {
  const at = u.buffs.findLastIndex(removable)
  if (at < 0) return false
  dropHp(battle, u, u.buffs[at])
  u.buffs.splice(at, 1)
  battle.push({ t: 'status', u, text: 'Усиление снято', debuff: true })
  return true
}

const statuses = extend(Battle, {
  /** Gives a buff or debuff. One of the same name and stat is replaced. */
  addBuff(u: BattleUnit, given: NewBuff, quiet?: boolean): void {
    putBuff(this, u, given, quiet)
    if (given.debuff && u.side === 'enemy') this.tell('weakened', u, this.acting ?? this.current, null)
  },

  /** Whether an effect of `src` takes hold, from its base chance. */
  effectChance(src: BattleUnit | null, target: BattleUnit, chance: number): number {
    return chance * (1 + (src ? sv(src, 'ehr') : 0)) * (1 - sv(target, 'res'))
  },

  /** Sets damage over time on a unit. With `stackMax` a further one of its type adds a stack. */
  addDot(src: BattleUnit, target: BattleUnit, type: BattleDotType, dmg: number, turns: number, stackMax?: number): void {
    putDot(this, src, target, type, dmg, turns, stackMax)
    if (target.side === 'enemy') this.tell('weakened', target, src, type)
  },

  /** Heals a unit; returns the health that was restored. */
  heal(src: BattleUnit | null, u: BattleUnit, given: number): number {
    if (!alive(u)) return 0
    const amount = Math.round(
      given * (src ? this.times('healing', src) : 1) * healFactor(this, src, u, u.hp, this.acting === src ? this.actKind : null),
    )
    const before = u.hp
    u.hp = Math.min(u.maxHp, u.hp + amount)
    const restored = u.hp - before
    this.push({ t: 'heal', u, v: restored, hp: u.hp })
    if (src?.side === 'ally') this.tell('healed', src, u, amount, restored)
    return restored
  },

  /** Gives a shield. A stronger one that the unit has stays, and the longer time counts. */
  giveShield(u: BattleUnit, given: number, turns: number): void {
    if (!alive(u)) return
    this.tell('shielding', u)
    const amount = this.ask('shield', u, given) ?? given
    if (amount === 'none') return
    u.shield = Math.max(u.shield, Math.round(amount))
    u.shieldT = turnEnds(this, u, 'shield', turns, u.shieldT)
    this.push({ t: 'shield', u, v: u.shield })
  },
})

type Statuses = typeof statuses
declare module '../battle.ts' {
  interface Battle extends Statuses {}
}
declare module '../unit.ts' {
  interface UnitFlags {
    /** What was counted in turn ends during the unit's running turn. */
    fresh?: readonly string[]
  }
}
