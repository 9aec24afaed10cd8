// The rewards of a season, and what the guide tells of it.
import { extend } from '../../core/extend.ts'
import { Game } from '../../world/game.ts'
import { joined } from '../rewards.ts'
import { fictionPack, STAR_TIERS, tierPack } from './rewards-table.ts'
import {
  drelm,
  drelmBlocked,
  drelmDaysLeft,
  drelmMapInfo,
  drelmRefresh,
  drelmSeason,
  drelmStarTotal,
  drelmUnlocked,
} from './season.ts'
import type { DrelmFictionState, DrelmGuideRow, DrelmTierState } from './types.ts'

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

/** Whether a new season or a reward waits. */
export function drelmAlert(game: Game): boolean {
  return drelmUnlocked(game) && (!drelm(game).seen[drelmSeason(game).id] || drelmDue(game) > 0)
}

export function guideDrelm(game: Game): DrelmGuideRow {
  const total = STAR_TIERS.length
  if (!drelmUnlocked(game)) {
    const why = 'Гриплут откроется после прохождения миссии «Мастерское приукрашивание Флизирон»'
    return { kind: 'drelm', id: 'drelm', open: false, why, stars: 0, total }
  }
  drelmRefresh(game)
  const why = drelmBlocked(game)
  const { id, name, whim } = drelmSeason(game)
  return {
    kind: 'drelm',
    id: 'drelm',
    open: !why,
    why,
    name,
    whim: whim.name,
    shield: id,
    stars: drelmStarTotal(game),
    total,
    days: drelmDaysLeft(game),
    stages: drelmMapInfo(game),
    tiers: drelmTiers(game),
    fictions: drelmFictions(game),
    due: drelmDue(game),
  }
}

const rewards = extend(Game, {
  /** Everything that waits, as one reward. */
  drelmClaimAll(): string[] {
    const [tiers, fictions] = [drelmTiers(this).filter(waits), drelmFictions(this).filter(waits)]
    if (!tiers.length && !fictions.length) return []
    const record = drelm(this)
    record.got.push(...tiers.map(({ need }) => need))
    record.fiction.push(...fictions.map(({ n }) => n))
    return this.give(joined([...tiers.map(tierPack), ...fictions.map(fictionPack)]))
  },
})

type Rewards = typeof rewards
declare module '../../world/game.ts' {
  interface Game extends Rewards {}
}
