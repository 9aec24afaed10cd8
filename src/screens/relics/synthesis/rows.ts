// What the tabs of materials and relics offer, and what each offer takes.
import { ITEMS } from '../../../core/content/items.ts'
import { CAVERN_SETS, CAVERN_SLOTS, PLANAR_SETS, PLANAR_SLOTS, RELIC_SETS, type RelicSlot } from '../../../core/content/relics.ts'
import type { Game } from '../../../world/game.ts'
import { linesOf, SWAP_RATE, SYNTH_RATE, synthList } from '../../../world/growth/material-lines.ts'
import { exchangeOk } from '../../../world/growth/materials.ts'
import { cookMax, recipeKnown } from '../../../world/synthesis/cooking.ts'
import { ingredientsOf, RECIPES } from '../../../world/synthesis/recipes.ts'
import type { TabId } from './layout.ts'

export interface SynthRow {
  to: string
  have: number
  /** The tier below, for a synthesis. */
  from?: string
  /** False for a dish whose recipe is not learned. */
  known: boolean
}

export const held = (game: Game, id: string): number => game.state.inv.items[id] ?? 0

export function synthRows(game: Game, tab: TabId): SynthRow[] {
  const row = (to: string): SynthRow => ({ to, have: held(game, to), known: tab !== 'food' || recipeKnown(game, to) })
  if (tab === 'food') return Object.keys(RECIPES).map(row)
  if (tab === 'mat') return synthList().map(({ from, to }) => ({ ...row(to), from }))
  return tab === 'swap' ? Object.keys(ITEMS).flatMap((id) => (linesOf(id).length ? row(id) : [])) : []
}

export const canGive = (game: Game, from: string, to: string): boolean => held(game, from) >= SWAP_RATE && exchangeOk(from, to)

/** What can be exchanged for an item, the most plentiful first. */
export const synthSources = (game: Game, to: string): string[] =>
  Object.keys(game.state.inv.items)
    .filter((from) => ITEMS[from]?.tier === ITEMS[to].tier && canGive(game, from, to))
    .sort((a, b) => held(game, b) - held(game, a))

/** The price of one. */
export function synthNeeds(tab: TabId, { to, from }: SynthRow, src?: string): [id: string, count: number][] {
  if (tab === 'food') return ingredientsOf(to)
  if (from) return [[from, SYNTH_RATE]]
  return src ? [[src, SWAP_RATE]] : []
}

export function synthMax(game: Game, tab: TabId, row: SynthRow, src?: string): number {
  if (tab === 'food') return cookMax(game, row.to)
  const [need] = synthNeeds(tab, row, src)
  return need ? Math.floor(held(game, need[0]) / need[1]) : 0
}

export const synthCan = (game: Game, tab: TabId, row: SynthRow): boolean =>
  (tab === 'swap' ? synthSources(game, row.to).length : synthMax(game, tab, row)) > 0

export const relicSets = (): string[] => [...CAVERN_SETS, ...PLANAR_SETS]

export const relicSlots = (set: string): RelicSlot[] => (RELIC_SETS[set].planar ? PLANAR_SLOTS : CAVERN_SLOTS)
