// What a hero carries becomes its stats, effects and hooks.
import { RELIC_SETS } from '../../../core/content/relics.ts'
import { extend } from '../../../core/extend.ts'
import { Arena } from '../arena/arena.ts'
import { baseMods } from '../arena/holdings.ts'
import { heroStats } from '../arena/stats.ts'
import { dropFx } from '../heroes/frame.ts'
import { at } from '../tables/constants.ts'
import { type HdStatValue, RELIC } from '../tables/goods.ts'
import type { HdEquip, HdHero, HdMod } from '../types.ts'
import { CONE_MODE, coneMod, coneStats, coneVals, isArenaCone } from './cones/index.ts'
import { bodyValue, relicCount } from './items.ts'
import { SET_MODS } from './sets.ts'

declare module '../types/units.ts' {
  interface HdEquip {
    /** Stats that last as effects. */
    fx: HdStatValue[]
    mods: HdMod[]
  }
}

const PIG_GOLD = 0.2
const WATCH_GOLD = 60

const watch: HdMod = {
  eq: true,
  onBreakStart: (A, u) => A.giveGold(u, WATCH_GOLD, 'watch'),
}

function give(eq: HdEquip, kind: string, value: number): void {
  if (kind === 'hp' || kind === 'hpP' || kind === 'armor' || kind === 'armorP') eq[kind] += value
  else eq.fx.push([kind, value])
}

function wearRelics(eq: HdEquip, hero: HdHero): void {
  const { spd } = heroStats(hero.key, hero.lvl)
  for (const item of hero.items) {
    if (item?.id !== 'relic') continue
    const { up = 0 } = item
    eq.attr += at(RELIC.main, up)
    if (item.slot === 'body') {
      give(eq, RELIC.body[item.set!][0], bodyValue(item.set!, up))
      continue
    }
    const { k, v } = RELIC.slot[item.slot!]
    const value = at(v, up)
    if (k === 'mspdPx') give(eq, 'mspd', value / spd)
    else if (k === 'elemDmg') give(eq, `dmgE_${hero.elem}`, value)
    else give(eq, k, value)
  }
}

function joinSets(eq: HdEquip, hero: HdHero): void {
  for (const [set, n] of Object.entries(relicCount(hero))) {
    const { two, four } = SET_MODS[set] ?? {}
    if (n < 2) continue
    for (const [kind, value] of RELIC.two[set] ?? []) give(eq, kind, value)
    if (two) eq.mods.push({ ...two, eq: true })
    if (n < 4 || !four || RELIC_SETS[set].planar) continue
    const { st = [], ...hooks } = four
    for (const [kind, value] of st) give(eq, kind, value)
    eq.mods.push({ ...hooks, eq: true })
  }
}

function wearCone(eq: HdEquip, { cone, elem }: HdHero): void {
  if (!cone || !isArenaCone(cone.id)) return
  const { atkFlat, hp, armor } = coneStats(cone.id)
  const values = coneVals(cone.id, cone.sup)
  const { st = [], stE } = CONE_MODE[cone.id]
  give(eq, 'atkFlat', atkFlat)
  eq.hp += hp
  eq.armor += armor
  for (const [kind, letter] of st) give(eq, kind, values[letter])
  if (stE) give(eq, `dmgE_${elem}`, values[stE])
  eq.mods.push(coneMod(cone.id, values))
}

const equipment = extend(Arena, {
  /** Reapplies all that the hero carries. `fresh` fills up its hit points. */
  equip(hero: HdHero, fresh: boolean): void {
    const eq: HdEquip = { attr: 0, hp: 0, hpP: 0, armor: 0, armorP: 0, fx: [], mods: [] }
    wearRelics(eq, hero)
    joinSets(eq, hero)
    for (const item of hero.items) {
      if (item?.id === 'quyples') give(eq, 'goldP', PIG_GOLD)
      else if (item?.id === 'gold_watch') eq.mods.push(watch)
    }
    wearCone(eq, hero)
    hero.eq = eq
    hero.mods = [...baseMods(hero), ...eq.mods]
    this.heroStatsApply(hero, fresh)
    dropFx(hero, (f) => f.eq === true)
    for (const [i, [k, v]] of eq.fx.entries()) this.addFx(hero, { n: `eq${i}${k}`, k, v, t: Infinity, eq: true })
  },
})

type Equipment = typeof equipment
declare module '../arena/arena.ts' {
  interface Arena extends Equipment {}
}
