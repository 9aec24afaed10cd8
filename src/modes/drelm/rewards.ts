// The rewards of a season, and what the guide tells of it.
import { extend } from '../../core/extend.ts'
import { Game } from '../../world/game.ts'
import { joined } from '../rewards.ts'
import { fictionPack, STAR_TIERS, tierPack } from './rewards-table.ts'
import { drelmBlocked, drelmMapInfo } from './season.ts'
import type { DrelmFictionState, DrelmGuideRow, DrelmTierState } from './types.ts'

const waits = ({ ready, got }: { ready: boolean; got: boolean }): boolean => ready && !got

export function drelmTiers(game: Game): DrelmTierState[] {
  const [stars, { got }] = [game.drelmStarTotal(), game.drelm()]
  return STAR_TIERS.map((tier) => ({ ...tier, ready: stars >= tier.need, got: got.includes(tier.need) }))
}

/** The rewards for stages that were passed. */
export function drelmFictions(game: Game): DrelmFictionState[] {
  const { st, fiction } = game.drelm()
  return game.drelmSeason().stages.map(({ n }) => ({ n, ready: !!st[n]?.clear, got: fiction.includes(n) }))
}

const rewards = extend(Game, {
  /** Null when the tier is still ahead or was claimed. */
  drelmClaimTier(need: number): string[] | null {
    const tier = drelmTiers(this).find((row) => row.need === need)
    if (!tier || !waits(tier)) return null
    this.drelm().got.push(need)
    return this.give(tierPack(tier))
  },

  drelmClaimFiction(n: number): string[] | null {
    const row = drelmFictions(this).find((stage) => stage.n === n)
    if (!row || !waits(row)) return null
    this.drelm().fiction.push(n)
    return this.give(fictionPack())
  },

  /** Everything that waits, as one reward. */
  drelmClaimAll(): string[] {
    const [tiers, fictions] = [drelmTiers(this).filter(waits), drelmFictions(this).filter(waits)]
    if (!tiers.length && !fictions.length) return []
    const record = this.drelm()
    record.got.push(...tiers.map(({ need }) => need))
    record.fiction.push(...fictions.map(({ n }) => n))
    return this.give(joined([...tiers.map(tierPack), ...fictions.map(fictionPack)]))
  },

  /** How many rewards wait. */
  drelmDue(): number {
    return drelmTiers(this).filter(waits).length + drelmFictions(this).filter(waits).length
  },

  /** Whether a new season or a reward waits. */
  drelmAlert(): boolean {
    return this.drelmUnlocked() && (!this.drelm().seen[this.drelmSeason().id] || this.drelmDue() > 0)
  },

  guideDrelm(): DrelmGuideRow {
    const total = STAR_TIERS.length
    if (!this.drelmUnlocked()) {
      const why = 'Гриплут откроется после прохождения миссии «Мастерское приукрашивание Флизирон»'
      return { kind: 'drelm', id: 'drelm', open: false, why, stars: 0, total }
    }
    this.drelmRefresh()
    const why = drelmBlocked(this)
    const { id, name, whim } = this.drelmSeason()
    return {
      kind: 'drelm',
      id: 'drelm',
      open: !why,
      why,
      name,
      whim: whim.name,
      shield: id,
      stars: this.drelmStarTotal(),
      total,
      days: this.drelmDaysLeft(),
      stages: drelmMapInfo(this),
      tiers: drelmTiers(this),
      fictions: drelmFictions(this),
      due: this.drelmDue(),
    }
  },
})

type Rewards = typeof rewards
declare module '../../world/game.ts' {
  interface Game extends Rewards {}
}
