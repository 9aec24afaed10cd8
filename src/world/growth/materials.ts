// Making up a shortage of materials from the rest of the stock: swaps within a tier, syntheses from the tier below.
import { ITEMS } from '../../core/content/items.ts'
import { TRACES } from '../../core/content/traces.ts'
import { extend } from '../../core/extend.ts'
import { Game } from '../game.ts'
import { guideTarget } from '../guide/chosen.ts'
import { addItem } from '../rewards/give.ts'
import { type Items, linesOf, SWAP_RATE, SYNTH_RATE } from './material-lines.ts'

/** `times` counts what is made. */
export type MatOp = { op: 'swap'; from: string; to: string; times: number } | { op: 'synth'; from: string; times: number }

/** Records the steps that make so many of an item out of the surplus in `balance`. False when that isn't enough. */
function make(id: string, count: number, balance: Items, steps: MatOp[]): boolean {
  const lines = linesOf(id)
  if (!lines.length) return false
  const { line, tier = 1 } = ITEMS[id]
  const surplus = (item: string): number => Math.max(0, balance[item] ?? 0)
  const turn = (from: string, rate: number, times: number): void => {
    balance[from] -= rate * times
    balance[id] = (balance[id] ?? 0) + times
  }
  let missing = count
  for (const other of lines) {
    const from = other + tier
    const times = other === line ? 0 : Math.min(missing, Math.floor(surplus(from) / SWAP_RATE))
    if (!times) continue
    turn(from, SWAP_RATE, times)
    steps.push({ op: 'swap', from, to: id, times })
    missing -= times
  }
  if (!missing) return true
  if (tier === 1) return false
  const lower = `${line}${tier - 1}`
  const lacking = SYNTH_RATE * missing - surplus(lower)
  if (lacking > 0 && !make(lower, lacking, balance, steps)) return false
  turn(lower, SYNTH_RATE, missing)
  steps.push({ op: 'synth', from: lower, times: missing })
  return true
}

/** Gives `rate` of one item for each of another. */
function trade(game: Game, from: string, to: string, rate: number, times: number): boolean {
  if (!Number.isInteger(times) || times < 1 || (game.state.inv.items[from] ?? 0) < rate * times) return false
  addItem(game, from, -rate * times)
  addItem(game, to, times)
  return true
}

/** The steps after which all of `need` is held; null when there are none such. */
export function matPlan(game: Game, need: Items): MatOp[] | null {
  const balance = { ...game.state.inv.items }
  for (const [id, count] of Object.entries(need)) balance[id] = (balance[id] ?? 0) - count
  const steps: MatOp[] = []
  return Object.keys(need).every((id) => balance[id] >= 0 || make(id, -balance[id], balance, steps)) ? steps : null
}

/** Carries out the plan. */
export function matGather(game: Game, need: Items): boolean {
  return !!matPlan(game, need)?.every((step) =>
    step.op === 'swap' ? game.exchange(step.from, step.to, step.times) : game.synth(step.from, step.times),
  )
}

/** One of the own heroes, or the one whom the guide develops, ascends with this shadow material. */
export function ascMatNeeded(game: Game, id: string): boolean {
  const uses = (key?: string): boolean => !!key && TRACES[game.kitOf(key)]?.growth.shadow === id
  return Object.entries(game.state.roster).some(([key, { guest }]) => !guest && uses(key)) || uses(guideTarget(game))
}

export function ascSynthCovers(game: Game, need: Items): boolean {
  return matPlan(game, need) !== null
}

/** Two lines of one kind, and one tier. */
export function exchangeOk(from: string, to: string): boolean {
  return from !== to && linesOf(to).some((line) => line + ITEMS[to].tier === from)
}

const materials = extend(Game, {
  /** Makes `times` of the next tier. */
  synth(id: string, times = 1): boolean {
    if (!linesOf(id).length) return false
    const { line, tier = 1 } = ITEMS[id]
    return tier < 3 && trade(this, id, `${line}${tier + 1}`, SYNTH_RATE, Math.max(1, times))
  },

  exchange(from: string, to: string, times = 1): boolean {
    return exchangeOk(from, to) && trade(this, from, to, SWAP_RATE, times)
  },
})

type Materials = typeof materials
declare module '../game.ts' {
  interface Game extends Materials {}
}
