// Calls into the hook bags of a hero: its kits, shell, gifts and equipment. While a bag's hook runs, the credit key tells whose
// it is, so that damage and healing count for it.
import { extend } from '../../../core/extend.ts'
import type { HdActive, HdHero, HdMod, HdPart, HdSlot, HdTalent } from '../types.ts'
import { Arena } from './arena.ts'
import { kitOf, pieceOf } from './holdings.ts'
import { lvlK } from './stats.ts'

type Hook = (A: Arena, u: HdHero, ...rest: never[]) => unknown
export type HookName = { [K in keyof HdMod]-?: NonNullable<HdMod[K]> extends Hook ? K : never }[keyof HdMod]
type ArgsOf<F> = NonNullable<F> extends (A: Arena, u: HdHero, ...rest: infer Rest) => unknown ? Rest : never
type HookArgs<K extends HookName> = ArgsOf<HdMod[K]>
type TalentArgs<K extends keyof HdTalent> =
  NonNullable<HdTalent[K]> extends (A: Arena, u: HdHero, k: number, ...rest: infer Rest) => unknown ? Rest : never

const HOOKS = Object.keys({
  tick: 0,
  onFoeRecover: 0,
  preCast: 0,
  onCast: 0,
  basicSwap: 0,
  basicPre: 0,
  basicPost: 0,
  critBonus: 0,
  critDBonus: 0,
  penBonus: 0,
  dmgMul: 0,
  redirect: 0,
  onLose: 0,
  onHurt: 0,
  onAllyHurt: 0,
  onAllyAttack: 0,
  onFoeHurt: 0,
  onAnyBreak: 0,
  onHit: 0,
  saveAlly: 0,
  onKill: 0,
  onFoeDie: 0,
  onHeal: 0,
  healMul: 0,
  onRespawn: 0,
  onWave: 0,
  onWaveEnd: 0,
  onBreakStart: 0,
} satisfies Record<HookName, 0>) as HookName[]

/** The bags that have each hook, in their order. */
class HookIndex {
  readonly mods: readonly HdMod[]
  readonly by: Partial<Record<HookName, HdMod[]>> = {}

  constructor(mods: readonly HdMod[]) {
    this.mods = mods
    for (const hook of HOOKS) {
      const bags = mods.filter((bag) => bag[hook])
      this.by[hook] = bags.length ? bags : undefined
    }
  }
}

declare module '../types/units.ts' {
  interface HdHero {
    /** An index of `mods`. */
    hooks?: HookIndex
  }
}

/** The hero's bags that have the hook; nothing when none has it. Equipment replaces `mods` and never changes it. */
export function bagsWith(hero: HdHero, hook: HookName): readonly HdMod[] | undefined {
  if (hero.hooks?.mods !== hero.mods) hero.hooks = new HookIndex(hero.mods)
  return hero.hooks.by[hook]
}

const keyOf = (bag: HdMod, outer: string): string => (bag.eq ? 'eq' : (bag.hd ?? outer))

/** A hook with the arguments that it may have. */
type Call = (A: Arena, u: HdHero, a?: unknown, b?: unknown, c?: unknown, d?: unknown) => unknown
type Bag = Record<HookName, Call>

// Written without rest arguments: they run several times for each hit.
function each(this: Arena, hero: HdHero, hook: HookName, a?: unknown, b?: unknown, c?: unknown, d?: unknown): void {
  const bags = bagsWith(hero, hook)
  if (!bags) return
  const outer = this.from
  for (const bag of bags) {
    this.from = keyOf(bag, outer)
    ;(bag as unknown as Bag)[hook](this, hero, a, b, c, d)
  }
  this.from = outer
}

function plus(this: Arena, hero: HdHero, hook: HookName, a?: unknown, b?: unknown): number {
  const bags = bagsWith(hero, hook)
  if (!bags) return 0
  const outer = this.from
  let total = 0
  for (const bag of bags) {
    this.from = keyOf(bag, outer)
    total += (bag as unknown as Bag)[hook](this, hero, a, b) as number
  }
  this.from = outer
  return total
}

function fold(this: Arena, hero: HdHero, hook: HookName, base: number, a?: unknown, b?: unknown): number {
  const bags = bagsWith(hero, hook)
  if (!bags) return base
  const outer = this.from
  let total = base
  for (const bag of bags) {
    this.from = keyOf(bag, outer)
    const result = (bag as unknown as Bag)[hook](this, hero, a, b) as number
    total = bag.add ? total + result : total * result
  }
  this.from = outer
  return total
}

const hooks = extend(Arena, {
  /** Calls the hook in every bag of the hero. */
  each: each as <K extends HookName>(this: Arena, hero: HdHero, hook: K, ...args: HookArgs<K>) => void,
  /** The sum of what the bags answer. */
  plus: plus as <K extends 'critBonus' | 'critDBonus' | 'penBonus'>(
    this: Arena,
    hero: HdHero,
    hook: K,
    ...args: HookArgs<K>
  ) => number,
  /** The base times what the bags answer; a bag marked `add` is added. */
  fold: fold as <K extends 'healMul' | 'dmgMul'>(
    this: Arena,
    hero: HdHero,
    hook: K,
    base: number,
    ...args: HookArgs<K>
  ) => number,

  /** Runs `fn` as something that the bag does. */
  via<Result>(bag: HdMod, fn: () => Result): Result {
    const outer = this.from
    this.from = keyOf(bag, outer)
    const result = fn()
    this.from = outer
    return result
  },

  /** Calls a hook of the talent in the hero's talent slot, when it is learned. */
  talent<K extends keyof HdTalent>(hero: HdHero, hook: K, ...args: TalentArgs<K>): void {
    if (hero.abil.t < 1) return
    const talent = pieceOf(hero, 't') as HdTalent | undefined
    if (!talent?.[hook]) return
    const outer = this.from
    this.from = `${kitOf(hero, 't')}.t`
    ;(talent as unknown as Record<K, (A: Arena, u: HdHero, k: number, ...rest: TalentArgs<K>) => void>)[hook](
      this,
      hero,
      lvlK('t', hero.abil.t),
      ...args,
    )
    this.from = outer
  },

  /** The record of the piece in the slot, and its kit. */
  pieceOf(hero: HdHero, slot: HdPart): HdSlot | HdTalent | undefined {
    return pieceOf(hero, slot)
  },

  kitOf(hero: HdHero, slot: HdPart): string | undefined {
    return kitOf(hero, slot)
  },

  lvlK(slot: HdPart, lvl: number): number {
    return lvlK(slot, lvl)
  },
})

export const ACTIVE: readonly HdActive[] = ['q', 'e', 'r']

type Hooks = typeof hooks
declare module './arena.ts' {
  interface Arena extends Hooks {}
}
