// The stars of the memory challenge: what a cleared stage keeps of them, and what their tiers pay.
import type { Game } from '../../world/game.ts'
import { INSIGNIA, memoryReward } from './goods.ts'
import { newStage } from './record.ts'
import { ALL, SERIES } from './stages.ts'
import { vusk, vuskOpen, vuskRec, vuskStage } from './teams.ts'
import { TUN } from './tuning.ts'
import type { Stars, VuskClearSummary, VuskRun, VuskSeriesId, VuskTier } from './types.ts'

const STARS_A_STAGE = 3
/** So many heroes may fall for the third star. */
const MOST_DOWN = 1
const FIRST = SERIES[0].id

function vuskStars(game: Game, n: number): number {
  return vuskRec(game, n)?.stars.filter(Boolean).length ?? 0
}

/** How a claimed tier is remembered. */
const vuskTierKey = (i: number, series: VuskSeriesId): number | string => (series === FIRST ? i : `${series}:${i}`)

export function vuskTiers(game: Game, series: VuskSeriesId = FIRST): VuskTier[] {
  const stages = SERIES.find(({ id }) => id === series)?.stages.length ?? 0
  const [total, { got }] = [vuskTotal(game, series), vusk(game)]
  return Array.from({ length: Math.floor((stages * STARS_A_STAGE) / TUN.insignia) }, (_, at) => {
    const i = at + 1
    const need = i * TUN.insignia
    return { i, sid: series, need, ready: total >= need, got: got.includes(vuskTierKey(i, series)) }
  })
}

/** How many rewards wait. */
export function vuskDue(game: Game): number {
  return SERIES.flatMap(({ id }) => vuskTiers(game, id)).filter(({ ready, got }) => ready && !got).length
}

export function vuskTotal(game: Game, series: VuskSeriesId | 'all' = FIRST): number {
  return ALL.reduce((sum, { n, ser }) => sum + (series === 'all' || ser === series ? vuskStars(game, n) : 0), 0)
}

/** A run has come to its end: keeps its stars, pays the first clear, and ends the run. */
export function vuskClear(game: Game, run: VuskRun): VuskClearSummary {
  const { n, used, down } = run
  const { budget, goals } = vuskStage(n)!
  const left = Math.max(0, budget - used)
  const earned: Stars = [left >= goals[0], left >= goals[1], down <= MOST_DOWN]
  const record = vusk(game)
  const stage = record.st[n] ?? newStage()
  record.st[n] = stage
  const first = !stage.clear
  const fresh = earned.map((star, i) => star && !stage.stars[i]) as Stars
  stage.stars = earned.map((star, i) => star || stage.stars[i]) as Stars
  stage.best = Math.max(stage.best, left)
  stage.clear = true
  record.run = null
  const got = first ? game.give(memoryReward(n)) : []
  if (game.state.quests.vusk_lights === 'hall') game.setQuest('vusk_lights', 'back')
  game.emit({ t: 'autosave' })
  return { n, left, used, down, stars: earned, fresh, first, got }
}

/** Null when the tier is still ahead or was claimed. */
export function vuskClaim(game: Game, i: number, series: VuskSeriesId = FIRST): string[] | null {
  const tier = vuskTiers(game, series)[i - 1]
  if (!tier?.ready || tier.got) return null
  vusk(game).got.push(vuskTierKey(i, series))
  return game.give(INSIGNIA)
}

export function vuskClaimAll(game: Game): string[] {
  return SERIES.flatMap(({ id }) => vuskTiers(game, id).flatMap(({ i }) => vuskClaim(game, i, id) ?? []))
}

export function vuskAlert(game: Game): boolean {
  return vuskOpen(game) && vuskDue(game) > 0
}
