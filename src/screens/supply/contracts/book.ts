// The book of contracts: how often each was bought in its period, and buying one.
import type { Game } from '../../../world/game.ts'
import { amount, mapOf, recordLike, whole } from '../../../world/saves/checks.ts'
import { ownRecord } from '../../../world/state.ts'
import { type Bundle, CONTRACT_PERIODS, CONTRACTS, type ContractDef } from './table.ts'

/** `n` purchases in the period numbered `slot`. Those of another period count for nothing. */
export interface ContractTally {
  slot: number
  n: number
}

export interface ContractView {
  c: ContractDef
  left: number
  /** When the period ends; null without one. */
  ends: number | null
  block: 'limit' | 'jade' | null
}

export interface ContractResult {
  c: ContractDef
  pack: Bundle
  /** What was received, a line a thing. */
  got: string[]
}

const bookOf = ownRecord('contracts', () => ({}), mapOf(recordLike({ slot: 0, n: 0 }, { slot: whole, n: amount }, ['slot', 'n'])))

function merged(bundles: readonly Bundle[]): Bundle {
  const items: Record<string, number> = {}
  let credits = 0
  for (const bundle of bundles) {
    for (const [id, n] of Object.entries(bundle.items ?? {})) items[id] = (items[id] ?? 0) + n
    credits += bundle.credits ?? 0
  }
  return credits ? { items, credits } : { items }
}

function contractBook(game: Game): Record<string, ContractTally> {
  return bookOf(game.state)
}

function contractSlot(game: Game, { period }: ContractDef): number {
  return period ? Math.floor(game.now() / CONTRACT_PERIODS[period].ms) : 0
}

function contractEnds(game: Game, def: ContractDef): number | null {
  return def.period && (contractSlot(game, def) + 1) * CONTRACT_PERIODS[def.period].ms
}

function contractLeft(game: Game, def: ContractDef): number {
  const tally = game.state.contracts?.[def.id]
  return def.limit - (tally?.slot === contractSlot(game, def) ? tally.n : 0)
}

export function contractList(game: Game): ContractView[] {
  return CONTRACTS.map(({ id }) => contractView(game, id)!)
}

export function contractView(game: Game, id: string): ContractView | undefined {
  const c = CONTRACTS.find((def) => def.id === id)
  if (!c) return undefined
  const left = contractLeft(game, c)
  return { c, left, ends: contractEnds(game, c), block: left <= 0 ? 'limit' : game.state.jade < c.price ? 'jade' : null }
}

/** `picks` are places among the contract's options. A refusal changes nothing. */
export function contractBuy(game: Game, id: string, picks: readonly number[] = []): ContractResult | undefined {
  const view = contractView(game, id)
  if (!view || view.block) return undefined
  const { c } = view
  const chosen = [...new Set(picks)].flatMap((place) => c.from?.[place] ?? [])
  if (chosen.length !== (c.pick ?? 0)) return undefined
  contractBook(game)[id] = { slot: contractSlot(game, c), n: c.limit - view.left + 1 }
  game.state.jade -= c.price
  const pack = merged([c.give, ...chosen])
  return { c, pack, got: game.give(pack) }
}

declare module '../../../world/state.ts' {
  interface GameState {
    contracts?: Record<string, ContractTally>
  }
}
