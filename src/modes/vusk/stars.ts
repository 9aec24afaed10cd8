// The stars of the memory challenge: what a cleared stage keeps of them, and what their tiers pay.
import { extend } from '../../core/extend.ts'
import { Game } from '../../world/game.ts'
import { INSIGNIA, memoryReward } from './goods.ts'
import { newStage } from './record.ts'
import { ALL, SERIES } from './stages.ts'
import { TUN } from './tuning.ts'
import type { Stars, VuskClearSummary, VuskRun, VuskSeriesId, VuskStageRecord, VuskTier } from './types.ts'

const STARS_A_STAGE = 3
/** So many heroes may fall for the third star. */
const MOST_DOWN = 1
const FIRST = SERIES[0].id

const stars = extend(Game, {
  vuskRec(n: number): VuskStageRecord | undefined {
    return this.vusk().st[n]
  },

  vuskStars(n: number): number {
    return this.vuskRec(n)?.stars.filter(Boolean).length ?? 0
  },

  vuskTotal(series: VuskSeriesId | 'all' = FIRST): number {
    return ALL.reduce((sum, { n, ser }) => sum + (series === 'all' || ser === series ? this.vuskStars(n) : 0), 0)
  },

  /** A run has come to its end: keeps its stars, pays the first clear, and ends the run. */
  vuskClear(run: VuskRun): VuskClearSummary {
    const { n, used, down } = run
    const { budget, goals } = this.vuskStage(n)!
    const left = Math.max(0, budget - used)
    const earned: Stars = [left >= goals[0], left >= goals[1], down <= MOST_DOWN]
    const record = this.vusk()
    const stage = record.st[n] ?? newStage()
    record.st[n] = stage
    const first = !stage.clear
    const fresh = earned.map((star, i) => star && !stage.stars[i]) as Stars
    stage.stars = earned.map((star, i) => star || stage.stars[i]) as Stars
    stage.best = Math.max(stage.best, left)
    stage.clear = true
    record.run = null
    const got = first ? this.give(memoryReward(n)) : []
    if (this.state.quests.vusk_lights === 'hall') this.setQuest('vusk_lights', 'back')
    this.emit({ t: 'autosave' })
    return { n, left, used, down, stars: earned, fresh, first, got }
  },

  /** How a claimed tier is remembered. */
  vuskTierKey: (i: number, series: VuskSeriesId): number | string => (series === FIRST ? i : `${series}:${i}`),

  vuskTiers(series: VuskSeriesId = FIRST): VuskTier[] {
    const stages = SERIES.find(({ id }) => id === series)?.stages.length ?? 0
    const [total, { got }] = [this.vuskTotal(series), this.vusk()]
    return Array.from({ length: Math.floor((stages * STARS_A_STAGE) / TUN.insignia) }, (_, at) => {
      const i = at + 1
      const need = i * TUN.insignia
      return { i, sid: series, need, ready: total >= need, got: got.includes(this.vuskTierKey(i, series)) }
    })
  },

  /** Null when the tier is still ahead or was claimed. */
  vuskClaim(i: number, series: VuskSeriesId = FIRST): string[] | null {
    const tier = this.vuskTiers(series)[i - 1]
    if (!tier?.ready || tier.got) return null
    this.vusk().got.push(this.vuskTierKey(i, series))
    return this.give(INSIGNIA)
  },

  vuskClaimAll(): string[] {
    return SERIES.flatMap(({ id }) => this.vuskTiers(id).flatMap(({ i }) => this.vuskClaim(i, id) ?? []))
  },

  /** How many rewards wait. */
  vuskDue(): number {
    return SERIES.flatMap(({ id }) => this.vuskTiers(id)).filter(({ ready, got }) => ready && !got).length
  },

  vuskAlert(): boolean {
    return this.vuskOpen() && this.vuskDue() > 0
  },
})

type StarRules = typeof stars
declare module '../../world/game.ts' {
  interface Game extends StarRules {}
}
