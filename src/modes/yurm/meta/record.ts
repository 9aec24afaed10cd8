// What the save keeps between the runs, and the weeks of two hours.
import type { Game } from '../../../world/game.ts'
import { between, listOf, MOST, recordLike, strict, text, whole, withOthers, yesNo } from '../../../world/saves/checks.ts'
import { turnWeek, type Week } from '../../weeks.ts'
import { yurm } from '../run/record.ts'
import { savedFields } from '../run/stored.ts'
import { RANKS, rankAt, rankIndex } from '../tables/ranks.ts'
import type { YurmRecord } from '../types.ts'
import { META } from './table.ts'

export interface YurmWeek extends Week {
  /** Points that still count twice. */
  dbl: number
}

/** What a closed run has brought beyond itself. */
export interface YurmMetaResult {
  rankFrom: number
  rankTo: number
  /** It was a match for the next tier. */
  promo: boolean
  asc: number
  ascBonus: number
  ascLvl: [before: number, after: number]
  week: number
  notes: number
}

interface Kept {
  /** The best rank as an index over all sub-levels. */
  rank: { best: number }
  /** All points ever earned, and the levels whose reward was claimed. */
  asc: { pts: number; got: number[] }
  rankGot: number[]
  notes: number
  week: YurmWeek
}
export type YurmMeta = YurmRecord & Kept

const count = between(0, MOST)
const lastTier = RANKS.length - 1
const lastRank = rankIndex(lastTier, RANKS[lastTier].subs)
const rank = between(0, lastRank)
const indices = listOf(whole)

savedFields('record', {
  rank: recordLike({ best: 0 }, { best: rank }),
  asc: recordLike({ pts: 0, got: [] }, { pts: count, got: indices }),
  rankGot: indices,
  notes: count,
  week: withOthers(strict({ key: whole, pts: count, got: indices, dbl: between(0, META.dbl) })),
  plate: text,
})
savedFields('run', { atBest: yesNo, promo: strict({ tier: between(0, lastTier - 1) }) })
savedFields('summary', {
  meta: strict({
    ...{ rankFrom: rank, rankTo: rank, promo: yesNo, asc: count, ascBonus: count, week: count, notes: count },
    ascLvl: listOf(between(0, META.ascMax)),
  }),
})

/** The record with all that is kept between the runs. A new week begins here. */
export function yurmMeta(game: Game): YurmMeta {
  const kept = yurm(game)
  kept.rank ??= { best: 0 }
  kept.asc ??= { pts: 0, got: [] }
  kept.rankGot ??= []
  kept.notes ??= 0
  turnWeek(game, kept, (week) => ({ ...week, dbl: META.dbl }))
  return kept as YurmMeta
}

/** Milliseconds until the next week. */
export function yurmWeekLeft(game: Game): number {
  return META.weekMs - (game.now() % META.weekMs)
}

export function yurmRankBest(game: Game): { tier: number; sub: number } {
  return rankAt(yurmMeta(game).rank.best)
}

/** Whether only a match leads from the best rank to the next tier. */
export function yurmGate(game: Game): boolean {
  const { tier, sub } = yurmRankBest(game)
  return tier >= 5 && tier < lastTier && sub === RANKS[tier].subs
}

export function yurmAscLvl(game: Game): number {
  return Math.min(META.ascMax, Math.floor(yurmMeta(game).asc.pts / META.ascPer))
}

declare module '../types.ts' {
  interface YurmRecord extends Partial<Kept> {
    /** A title that was won. */
    plate?: string
  }
  interface YurmRun {
    /** It began at the best rank. */
    atBest?: boolean
    /** It is a match for the tier after this one. */
    promo?: { tier: number }
  }
  interface YurmSummary {
    meta?: YurmMetaResult
  }
}
