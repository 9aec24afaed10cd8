// What heroes and cones have in common: the climb through levels, the state of an ascension, and the plan that reaches a
// level in one step.
import { ascCap } from '../../core/growth.ts'
import { clamp } from '../../core/math.ts'
import { TUNING } from '../../core/tuning.ts'
import type { Game } from '../game.ts'
import { grobraxLevel } from '../rewards/experience.ts'
import type { GameState } from '../state.ts'
import { ASC, LAST_PHASE } from './asc-table.ts'
import type { Items } from './material-lines.ts'
import { ascSynthCovers } from './materials.ts'

export interface ExpBook {
  id: string
  exp: number
  have: number
}

export interface AscCost {
  to: number
  credits: number
  /** The account level needed. */
  tl: number
  items: Items
}

export interface AscInfo {
  asc: number
  cost: AscCost | null
  atCap: boolean
  why: 'max' | 'lvl' | 'tl' | 'mats' | 'credits' | null
  short: string[]
  /** Swaps and syntheses can make up all that is short. */
  synth: boolean
}

export interface Progress {
  lvl: number
  /** Towards the next level. */
  exp: number
}

/** What spending books or aether did. */
export interface ExpSpent {
  from: number
  to: number
  gain: number
  cost: number
}

/** Experience to leave a level. */
type Need = (level: number) => number

export interface PlanSubject extends Progress {
  asc: number
  /** The highest level that the plan may aim at. */
  limit: number
  need: Need
  books: readonly ExpBook[]
  credit(experience: number): number
  /** Of leaving a phase. */
  cost(phase: number): AscCost | null
}

export interface UpPlan {
  from: number
  target: number
  /** The books may overshoot the target. */
  to: number
  exp: number
  ascFrom: number
  ascTo: number
  /** Experience needed, and that of the chosen books. */
  need: number
  sum: number
  books: Items
  items: Items
  credits: number
  short: string[]
  expShort: number
  creditsShort: number
  ok: boolean
  /** Passes given, once a hero's plan is paid. */
  pass?: number
}

export function expTo({ lvl, exp }: Progress, target: number, need: Need): number {
  let sum = -exp
  for (let level = lvl; level < target; level++) sum += need(level)
  return Math.max(0, sum)
}

/** What is beyond the cap is lost. */
export function climb(from: Progress, gain: number, cap: number, need: Need): Progress {
  let { lvl } = from
  let exp = from.exp + gain
  while (lvl < cap && exp >= need(lvl)) exp -= need(lvl++)
  return { lvl, exp: lvl >= cap ? 0 : exp }
}

export const shortOf = (items: Items, held: Items): string[] => Object.keys(items).filter((id) => (held[id] ?? 0) < items[id])

/** The chosen books and their experience; null when a count can't be taken. */
export function pickedBooks(books: readonly ExpBook[], picks: Partial<Items>): { items: Items; gain: number } | null {
  const items: Items = {}
  let gain = 0
  for (const { id, exp, have } of books) {
    const count = picks[id] ?? 0
    if (!Number.isInteger(count) || count < 0 || count > have) return null
    items[id] = count
    gain += count * exp
  }
  return { items, gain }
}

/** Takes what was checked to be there. */
export function pay(state: GameState, credits: number, items: Items): void {
  const held = state.inv.items
  state.credits -= credits
  for (const [id, count] of Object.entries(items)) {
    if (!count) continue
    held[id] -= count
    if (held[id] <= 0) delete held[id]
  }
}

export const ascensionCost = (phase: number, cr: number, items: Items): AscCost => ({
  to: phase + 1,
  credits: Math.round(cr * TUNING.upCredit),
  tl: ASC.tl[phase + 1],
  items,
})

/** `able` is false for whoever may not ascend at any level. */
export function ascensionState(game: Game, lvl: number, asc: number, cost: AscCost | null, able = true): AscInfo {
  const info: AscInfo = { asc, cost, atCap: lvl >= ascCap(asc), why: null, short: [], synth: false }
  if (!cost) return { ...info, why: 'max' }
  if (!able || !info.atCap) return { ...info, why: 'lvl' }
  info.short = shortOf(cost.items, game.state.inv.items)
  info.synth = info.short.length > 0 && ascSynthCovers(game, cost.items)
  if (grobraxLevel(game) < cost.tl) info.why = 'tl'
  else if (info.short.length) info.why = 'mats'
  else if (game.state.credits < cost.credits) info.why = 'credits'
  return info
}

/** The cap of the last phase that the account level allows. */
export function limitOf(asc: number, accountLevel: number): number {
  let phase = asc
  while (phase < LAST_PHASE && accountLevel >= ASC.tl[phase + 1]) phase++
  return ascCap(phase)
}

/** Small books go first; those that turn out not to be needed are put back. */
export function pickExp(need: number, books: readonly ExpBook[], held: Items): { out: Items; sum: number } {
  const out: Items = {}
  let sum = 0
  for (const { id, exp } of books) {
    out[id] = Math.min(held[id] ?? 0, Math.ceil(Math.max(0, need - sum) / exp))
    sum += out[id] * exp
  }
  for (const { id, exp } of books) {
    const spare = clamp(Math.floor((sum - need) / exp), 0, out[id])
    out[id] -= spare
    sum -= spare * exp
  }
  return { out, sum }
}

export function planFor(subject: PlanSubject, asked: number, state: GameState): UpPlan {
  const { lvl, asc } = subject
  const held = state.inv.items
  const target = Math.max(lvl, Math.min(Math.floor(asked) || lvl, subject.limit))
  const ascTo = Math.max(asc, Math.ceil((target - ascCap(0)) / 10))
  const need = expTo(subject, target, subject.need)
  const { out: books, sum } = pickExp(need, subject.books, held)
  const items: Items = {}
  let credits = subject.credit(Math.max(need, sum))
  for (let phase = asc; phase < ascTo; phase++) {
    const cost = subject.cost(phase)
    credits += cost?.credits ?? 0
    for (const [id, count] of Object.entries(cost?.items ?? {})) items[id] = (items[id] ?? 0) + count
  }
  const { lvl: to, exp } = climb(subject, sum, ascCap(ascTo), subject.need)
  const short = shortOf(items, held)
  const expShort = Math.max(0, need - sum)
  const creditsShort = Math.max(0, credits - state.credits)
  const ok = target > lvl && !short.length && !expShort && !creditsShort
  return { from: lvl, target, to, exp, ascFrom: asc, ascTo, need, sum, books, items, credits, short, expShort, creditsShort, ok }
}

/** The highest target that can be paid; the level itself when none can. */
export function reachOf(level: number, limit: number, plan: (target: number) => UpPlan): number {
  let [low, high] = [level, limit]
  while (low < high) {
    const middle = Math.ceil((low + high) / 2)
    if (plan(middle).ok) low = middle
    else high = middle - 1
  }
  return low
}

/** The target that is proposed first. */
export const defaultOf = (level: number, reach: number, limit: number, cap: number): number =>
  reach > level ? reach : Math.min(limit, level < cap ? cap : cap + 10)

/** A hero is given a pass for every odd phase reached. Tells how many. */
export function givePasses({ inv }: GameState, from: number, to: number): number {
  const passes = Math.ceil(to / 2) - Math.ceil(from / 2)
  if (passes) inv.items.pass = (inv.items.pass ?? 0) + passes
  return passes
}

/** Tells how many passes were given. */
export function payPlan(state: GameState, plan: UpPlan, passes: boolean): number {
  pay(state, plan.credits, { ...plan.books, ...plan.items })
  return passes ? givePasses(state, plan.ascFrom, plan.ascTo) : 0
}
