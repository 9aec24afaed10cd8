// What levels and the content tables make of heroes and foes.
import { ENEMIES } from '../../../core/content/foes.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { ARMOR0, at, TUN } from '../tables/constants.ts'
import { FOES } from '../tables/foes.ts'
import { HEROES } from '../tables/heroes.ts'
import type { HdAttr, HdDifficulty, HdPart } from '../types.ts'
import { kitPartOf } from './holdings.ts'

/**
 * Keeps the growth per level to one decimal, so 1.23 becomes 1.2.
 */
const toTenth = (v: number): number => Math.round(v * 10) / 10

export type HdAttrs = Record<HdAttr, number>

/**
 * Start value plus growth for each level after the first. With `base.hp` 150 at level 3, str is
 * round(8 + 10) + 2 * 1.7 = 21.4; the sum itself isn't rounded.
 */
export function heroAttrs(id: string, lvl: number): HdAttrs {
  const { base, energy } = CHARS[id]
  const n = lvl - 1
  const attrs = {
    str: Math.round(8 + base.hp / 15) + n * toTenth(1.4 + (base.hp - 120) / 100),
    agi: Math.round(base.spd / 6) + n * toTenth(1.2 + (base.spd - 90) / 30),
    int: Math.round(8 + energy / 12) + n * toTenth(1.2 + (energy - 90) / 100),
  }
  // Replaces what was worked out above for the main attribute, so at equal level it is the same
  // for each hero, whatever its content stats.
  attrs[HEROES[id].main] = TUN.mainStart + TUN.mainGrow * n
  return attrs
}

export interface HdHeroStats extends HdAttrs {
  main: HdAttr
  hpMax: number
  regen: number
  armor: number
  enMax: number
  enRegen: number
  dmg: number
  bat: number
  /**
   * Moves by 1.5 for each point of `base.spd` around 90: 100 gives 165.
   */
  spd: number
  range: number
}

/** `bonus` is added to the main attribute. */
export function heroStats(id: string, lvl: number, bonus = 0): HdHeroStats {
  const { base } = CHARS[id]
  const { main, melee, range } = HEROES[id]
  const attrs = heroAttrs(id, lvl)
  // Added before the derived values are worked out: a bonus on str raises hit points and
  // regeneration as well as damage. `heroAttrs` builds a new object on each call, so no table is
  // changed.
  attrs[main] += bonus
  const { str, agi, int } = attrs
  return {
    str,
    agi,
    int,
    main,
    hpMax: 100 + base.hp + TUN.hpPerStr * str,
    regen: TUN.regenBase + TUN.regenPerStr * str,
    armor: base.def / 20 + TUN.armorPerAgi * agi,
    enMax: TUN.enBase + TUN.enPerInt * int,
    enRegen: TUN.enRegenBase + TUN.enRegenPerInt * int,
    dmg: base.atk / 3 + attrs[main],
    bat: melee ? TUN.batMelee : TUN.batRanged,
    spd: 150 + (base.spd - 90) * 1.5,
    range,
  }
}

export interface HdFoeStats extends HdAttrs {
  main: HdAttr
  hpMax: number
  dmg: number
  armor: number
  spd: number
  bat: number
  range: number
  tough: number
}

/**
 * The difficulty scales hit points and damage alone; attributes, armour and speed don't depend on
 * it.
 */
export function foeStats(id: string, lvl: number, diff: HdDifficulty): HdFoeStats {
  const foe = ENEMIES[id]
  // `hpK` and `dmgK` count only for bosses, below.
  const { main, range, armor, hpK = 1, dmgK = 1 } = FOES[id]
  // Levels under 1 count as 1, so growth never turns negative.
  const n = Math.max(0, lvl - 1)
  const attrs = {
    str: (TUN.foeStrBase + TUN.foeStrGrow * n) * foe.hp,
    agi: (foe.spd - 80) / TUN.foeAgiDiv + TUN.foeAgiGrow * n,
    int: TUN.foeIntBase + TUN.foeIntGrow * n,
  }
  // `foe.hp` enters twice, directly and through str, which is already multiplied by it.
  const hp = (TUN.foeHpK * foe.hp + TUN.hpPerStr * attrs.str) * diff.hp * TUN.foeHp
  // Level growth multiplies the attack part only; the main attribute brings its own growth and is
  // added afterwards.
  const dmg = (TUN.foeDmgK * foe.atk * (1 + TUN.foeDmgGrow * n) + attrs[main]) * diff.dmg * TUN.foeDmg
  // Only `hpMax` is rounded. A foe that is both boss and elite gets both hit point factors, and a
  // `range` of 0 falls back to `TUN.foeMelee`.
  return {
    ...attrs,
    main,
    hpMax: Math.round(hp * (foe.boss ? TUN.bossHp * hpK : 1) * (foe.elite ? TUN.eliteHp : 1)),
    dmg: dmg * (foe.boss ? TUN.bossDmg * dmgK : 1),
    armor: ARMOR0[armor] + TUN.armorPerAgi * attrs.agi,
    spd: TUN.foeSpdBase + (foe.spd - 80) * TUN.foeSpdK,
    bat: (TUN.foeBat * 100) / foe.spd,
    range: range || TUN.foeMelee,
    tough: foe.tough,
  }
}

/** Share of the damage that armour lets through; above 1 where it is negative. */
export const armorMul = (armor: number): number =>
  armor >= 0 ? TUN.armorK / (TUN.armorK + armor) : 2 - TUN.armorK / (TUN.armorK - armor)

/** Experience from this hero level to the next. */
export const expNext = (lvl: number): number => at(TUN.expNext, lvl)

/** The highest level of an ability slot at a hero level. */
export const abilCap = (slot: HdPart, lvl: number): number =>
  slot === 'r' ? TUN.ultAt.filter((from) => from <= lvl).length : Math.min(5, Math.ceil(lvl / 2))

/** Factor of an ability's level, from 1. */
export const lvlK = (slot: HdPart, lvl: number): number => (slot === 'r' ? TUN.ultLvl : TUN.abilLvl)[lvl - 1] ?? 0

/** The build mode's factor of what a single piece does, and of its healing. */
export const customPart = (key: string): number => TUN.custom.part[key] ?? 1
/**
 * Two factors multiply, one found by `kitPartOf(key)` and one by the whole key; a missing one
 * counts as 1, so 1.5 and none give 1.5.
 */
export const customHeal = (key: string): number => (TUN.custom.heal[kitPartOf(key)] ?? 1) * customPart(key)
