// What an ability is worth at the level that a hero's traces give it. Numbers are written for level 10, of basic attacks for
// level 6, and are smaller before.
import type { AbilityDef, AbilityEffect, EffectKinds } from './content/abilities.ts'
import { TRACES, type TraceDef } from './content/traces.ts'
import { afterLangSwitch } from './english/tables.ts'
import { clamp } from './math.ts'

/** The abilities that have levels, and the level at which their numbers hold as they are written. */
export const WRITTEN_FOR = { basic: 6, skill: 10, ult: 10, talent: 10 }
export type TracedAbility = keyof typeof WRITTEN_FOR

/** From level 1 on. Blows grow faster than help. */
const BLOWS = [0.6, 0.64, 0.68, 0.72, 0.76, 0.8, 0.85, 0.9, 0.95, 1, 1.04, 1.08]
const HELP = [0.75, 0.775, 0.8, 0.825, 0.85, 0.875, 0.90625, 0.9375, 0.96875, 1, 1.025, 1.05]
const BASIC_BLOWS = [0.6, 0.68, 0.76, 0.84, 0.92, 1, 1.08]
const BASIC_HELP = [0.75, 0.8, 0.85, 0.9, 0.95, 1, 1.05]

/** The numbers that grow, by kind of effect; those of a hero's own kinds stand in its traces. */
const GROWS: { [K in keyof EffectKinds]?: readonly (keyof AbilityEffect)[] } = {
  dmg: ['m', 'plusDef', 'hpM', 'tallyM', 'adj', 'adjDef', 'adjHp', 'adjTally', 'vsSlow'],
  dot: ['m'],
  debuff: ['v'],
  buff: ['v'],
  heal: ['m', 'flat'],
  hot: ['m', 'flat'],
  shield: ['m', 'flat'],
}
export const HELPS = new Set<keyof EffectKinds>(['buff', 'heal', 'hot', 'shield'])
/** Buffs and debuffs of these stats are the same at every level. */
const STEADY = new Set(['spd', 'spdP', 'aggro', 'breakEff'])

/** What the third and the fifth eidolon of most kits add. */
const EID_UP = { 3: { skill: 2, talent: 2 }, 5: { ult: 2, basic: 1 } }

export const curveAt = (curve: readonly number[], level: number): number => curve[clamp(Math.round(level), 1, curve.length) - 1]

/** What the numbers of an ability are multiplied by at a level. `help` for heals, shields and buffs. */
export function traceRatio(ability: TracedAbility, level: number, help?: boolean): number {
  if (ability === 'basic') return curveAt(help ? BASIC_HELP : BASIC_BLOWS, level)
  return curveAt(help ? HELP : BLOWS, level)
}

/** The same for a kit that has a curve of its own for this ability; else nothing. */
export function traceKitRatio(kit: string, ability: TracedAbility, level: number): number | undefined {
  const curve = TRACES[kit]?.curves?.[ability]
  return curve && curveAt(curve, level) / curveAt(curve, WRITTEN_FOR[ability])
}

/** Levels that a number of eidolons adds to each ability. */
export function traceEidUp(kit: string, eidolons: number): Record<TracedAbility, number> {
  const up = { basic: 0, skill: 0, ult: 0, talent: 0 }
  const all: NonNullable<TraceDef['up']> = TRACES[kit]?.up ?? EID_UP
  for (const [count, more] of Object.entries(all)) {
    if (eidolons < Number(count)) continue
    for (const ability of Object.keys(up) as TracedAbility[]) up[ability] += more[ability] ?? 0
  }
  return up
}

/** Copies by kit, then by ability and level. */
let scaled = new WeakMap<AbilityDef, Map<string, AbilityDef[]>>()
const PLACE = { basic: 0, skill: 1, ult: 2 }
/** More than there are levels. */
const LEVELS = 20
// The copies carry names.
afterLangSwitch(() => {
  scaled = new WeakMap()
})

/** An ability at a level of its kind. Each copy is made once. */
export function traceScaleAb(ab: AbilityDef, ability: TracedAbility, level: number, kit: string): AbilityDef {
  if (ability === 'talent') return ab
  let byKit = scaled.get(ab)
  if (!byKit) {
    byKit = new Map()
    scaled.set(ab, byKit)
  }
  let copies = byKit.get(kit)
  if (!copies) {
    copies = []
    byKit.set(kit, copies)
  }
  const at = LEVELS * PLACE[ability] + level
  copies[at] ??= scaleAb(ab, ability, level, kit)
  return copies[at]
}

function scaleAb(ab: AbilityDef, ability: keyof typeof PLACE, level: number, kit: string): AbilityDef {
  const own = traceKitRatio(kit, ability, level)
  const blows = own ?? traceRatio(ability, level)
  const help = own ?? traceRatio(ability, level, true)
  const copy = alikeAbility(ab)
  copy.fx = ab.fx.map((effect) => scaleEffect(effect, HELPS.has(effect.k) ? help : blows, kit))
  return copy
}

function scaleEffect(effect: AbilityEffect, ratio: number, kit: string): AbilityEffect {
  const copy = alikeEffect(effect)
  const own = TRACES[kit]?.scaled?.[effect.k]
  const grows = own ?? GROWS[effect.k]
  if (!grows || effect.fixed || (!own && effect.s && STEADY.has(effect.s))) return copy
  for (const key of grows) {
    const value = effect[key]
    if (typeof value === 'number') Object.assign(copy, { [key]: value * ratio })
  }
  return copy
}

// Battles read the copies all the time, and much faster when all have the same fields in the same order, whatever their rows
// leave out.

function alikeAbility(ab: AbilityDef): AbilityDef {
  return {
    name: ab.name,
    target: ab.target,
    fx: ab.fx,
    cut: undefined,
    cost: undefined,
    energy: undefined,
    noSelf: undefined,
    revive: undefined,
    keepTurn: undefined,
    noSp: undefined,
    lv: undefined,
    punch: undefined,
    support: undefined,
    tier: undefined,
    glaiklorRider: undefined,
    plolokAdv: undefined,
    short: undefined,
    text: undefined,
    desc: undefined,
    price: undefined,
    ...(ab as Partial<AbilityDef>),
  }
}

function alikeEffect(effect: AbilityEffect): AbilityEffect {
  return {
    k: effect.k,
    m: undefined,
    e: undefined,
    tough: undefined,
    anyTough: undefined,
    statOf: undefined,
    plusDef: undefined,
    hpM: undefined,
    adj: undefined,
    adjTough: undefined,
    adjDef: undefined,
    adjHp: undefined,
    hits: undefined,
    vsHalf: undefined,
    vsSlow: undefined,
    chance: undefined,
    turns: undefined,
    type: undefined,
    s: undefined,
    v: undefined,
    name: undefined,
    who: undefined,
    flat: undefined,
    bounce: undefined,
    decay: undefined,
    quiet: undefined,
    cond: undefined,
    onCrit: undefined,
    fixed: undefined,
    volt: undefined,
    luck: undefined,
    holy: undefined,
    ...(effect as Partial<AbilityEffect>),
  }
}
