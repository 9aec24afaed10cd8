// What the kits find their targets and deal their blows with.

import type { Battle } from '../../../battle/battle.ts'
import type { HitOptions } from '../../../battle/hit-options.ts'
import { alive, atkOf, best, defOf, leastHealthy } from '../../../battle/stats.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { type Stat, type StatSheet, statEntries } from '../../../core/content/stats.ts'
import { clamp } from '../../../core/math.ts'
import { lasting } from '../battle/lasting.ts'
import { aside } from '../battle/units.ts'
import { yurmHurt } from '../bonds/acts.ts'

type U = BattleUnit

/** From so many stacks on a wind is a storm. */
const STORM = 5

export const yurmAtk = (u: U): number => atkOf(u)

export function yurmLowAlly(battle: Battle): U | undefined {
  return leastHealthy(battle.livingAllies)
}

export function yurmTopAtk(battle: Battle): U | undefined {
  return best(battle.livingAllies, atkOf)
}

/** The foes that the current action has struck. */
export function yurmHitList(battle: Battle): U[] {
  return [...battle.hitThisAction].filter(({ side }) => side === 'enemy')
}

/** Opens an action of a unit that nobody commands. */
export function yurmAct(battle: Battle, h: U, name: string, kind?: 'ult'): void {
  battle.beginAction(h, kind ?? 'summon')
  battle.push({ t: 'act', u: h, name: `${h.name}: ${name}`, kind: kind ?? 'summon' })
  if (kind) battle.yurmInfo?.ultQ.push(h)
}

export function yurmShear(battle: Battle, src: U, t: U, m: number, turns: number, chance: number): void {
  if (alive(t) && battle.rng() < chance) battle.addDot(src, t, 'shear', atkOf(src) * m, turns, STORM)
}

/** A storm strikes at once with a share of its damage. */
export function yurmGale(battle: Battle, src: U, t: U, k: number): void {
  const wind = alive(t) && t.dots.find(({ type }) => type === 'shear')
  if (!wind || wind.stacks < STORM) return
  battle.hit(src, t, 0, { fixed: wind.dmg * wind.stacks * k, e: 'wind', isDot: true, label: 'Глаз бури' })
}

export const yurmDef = (u: U): number => defOf(u)

/** The foe with the most health. */
export function yurmStrong(battle: Battle): U | undefined {
  return best(battle.living, ({ hp }) => hp)
}

export function yurmLastTarget(battle: Battle): U | undefined {
  return yurmHitList(battle).find(alive)
}

/** The place of a unit in the lists of its kit. */
export function starOf({ yurmU }: U): number {
  if (!yurmU) return 0
  return yurmU.lv ? Math.min(2, yurmU.star) : clamp(yurmU.star - 1, 0, 3)
}

/** An attack out of turn. */
export function follow(battle: Battle, u: U, name: string, run: () => void): void {
  aside(battle, u, 'follow', () => {
    battle.push({ t: 'act', u, name, kind: 'follow' })
    run()
  })
}

/** What `run` gives comes from `u`, whoever's turn it is. */
export function as(battle: Battle, u: U, run: () => void): void {
  const { acting } = battle
  battle.acting = u
  run()
  battle.acting = acting
}

export function shieldAll(battle: Battle, u: U, v: number, turns: number): void {
  as(battle, u, () => {
    for (const ally of battle.livingAllies) battle.giveShield(ally, v, turns)
  })
}

/** A blow on a foe, and another on each of its neighbours. Returns everybody it was meant for. */
export function blast(battle: Battle, u: U, foe: U, m: number, beside: number, o: HitOptions, tough?: number): U[] {
  const others = battle.adjacent(battle.living, foe)
  battle.hit(u, foe, m, o)
  for (const other of others) battle.hit(u, other, beside, { ...o, tough })
  return [foe, ...others]
}

/** The same blow on every foe. */
export function sweep(battle: Battle, u: U, m: number, o: HitOptions, then?: (foe: U) => void): void {
  for (const foe of battle.living) {
    battle.hit(u, foe, m, o)
    if (then && alive(foe)) then(foe)
  }
}

/** Blows on foes by chance, while there are any. */
export function scatter(battle: Battle, u: U, count: number, m: number, o: HitOptions): void {
  for (let n = 0; n < count; n++) {
    const { living } = battle
    if (!living.length) return
    battle.hit(u, battle.rng.pick(living), m, o)
  }
}

/** A buff that shows only among the buffs. */
export function give(battle: Battle, u: U, name: string, s: Stat, v: number, turns: number, src?: U): void {
  battle.addBuff(u, { s, v, turns, name, src }, true)
}

export function weaken(battle: Battle, foe: U, name: string, s: Stat, v: number, turns: number, src?: U): void {
  battle.addBuff(foe, { s, v, turns, name, src, debuff: true }, true)
}

/** Lasts the whole fight, in place of what bore the same name. */
export function keep(u: U, name: string, stats: StatSheet, debuff = false): void {
  u.buffs = u.buffs.filter((buff) => buff.name !== name)
  for (const [s, v] of statEntries(stats)) lasting(u, name, s, v, debuff)
}

export const wears = ({ buffs }: U, name: string): boolean => buffs.some((buff) => buff.name === name)

/** Whether the unit stands on the field. */
export const onField = (u: U): boolean => !u.summon && alive(u)

/** Pays with health, and never with all of it. Returns what was paid. */
export function bleed(u: U, share: number): number {
  const before = u.hp
  u.hp = Math.max(1, u.hp - Math.round(u.maxHp * share))
  return before - u.hp
}

/** An ally on the field pays like that, and everybody sees it. */
export function tax(battle: Battle, u: U, share: number): void {
  const v = bleed(u, share)
  if (!v) return
  const { hp, shield, elem: e } = u
  battle.push({ t: 'dmg', u, src: u, v, crit: false, e, hp, shield, dot: true, hold: 0.05 })
  yurmHurt(battle, { u, lost: v })
}

/** Those beside the field fight without health. Whoever pays with it brings a share of their own. */
export function embody(u: U, share: number): void {
  u.maxHp = Math.max(1, Math.round((u.base.hp ?? 1) * share))
  u.hp = u.maxHp
}
