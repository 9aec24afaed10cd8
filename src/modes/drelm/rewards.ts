// The rewards of a season.
import type { Game } from '../../world/game.ts'
import { joined } from '../rewards.ts'
import { fictionPack, STAR_TIERS, tierPack } from './rewards-table.ts'
import { drelm, drelmSeason, drelmStarTotal } from './season.ts'
import type { DrelmFictionState, DrelmTierState } from './types.ts'

const waits = ({ ready, got }: { ready: boolean; got: boolean }): boolean => ready && !got

export function drelmTiers(game: Game): DrelmTierState[] {
  const [stars, { got }] = [drelmStarTotal(game), drelm(game)]
  return STAR_TIERS.map((tier) => ({ ...tier, ready: stars >= tier.need, got: got.includes(tier.need) }))
}

/** The rewards for stages that were passed. */
export function drelmFictions(game: Game): DrelmFictionState[] {
  const { st, fiction } = drelm(game)
  return drelmSeason(game).stages.map(({ n }) => ({ n, ready: !!st[n]?.clear, got: fiction.includes(n) }))
}

/** Null when the tier is still ahead or was claimed. */
export function drelmClaimTier(game: Game, need: number): string[] | null {
  const tier = drelmTiers(game).find((row) => row.need === need)
  if (!tier || !waits(tier)) return null
  drelm(game).got.push(need)
  return game.give(tierPack(tier))
}

export function drelmClaimFiction(game: Game, n: number): string[] | null {
  const row = drelmFictions(game).find((stage) => stage.n === n)
  if (!row || !waits(row)) return null
  drelm(game).fiction.push(n)
  return game.give(fictionPack())
}

/** How many rewards wait. */
export function drelmDue(game: Game): number {
  return drelmTiers(game).filter(waits).length + drelmFictions(game).filter(waits).length
}

/** Everything that waits, as one reward. */
export function drelmClaimAll(game: Game): string[] {
  const [tiers, fictions] = [drelmTiers(game).filter(waits), drelmFictions(game).filter(waits)]
  if (!tiers.length && !fictions.length) return []
  const record = drelm(game)
  record.got.push(...tiers.map(({ need }) => need))
  record.fiction.push(...fictions.map(({ n }) => n))
  return game.give(joined([...tiers.map(tierPack), ...fictions.map(fictionPack)]))
}
