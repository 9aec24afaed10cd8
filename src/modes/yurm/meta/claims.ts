// The rewards that wait for the player between the runs. Each is given once.
import type { Game } from '../../../world/game.ts'
import { weekDue } from '../../weeks.ts'
import { yurmGoals } from '../goals/goals.ts'
import { yurmClaimMore } from '../perks/shop.ts'
import { yurmAscLvl, yurmMeta, yurmRankBest } from './record.ts'
import { META } from './table.ts'

/** The reward of a level, as lines; nothing when it can't be had. */
export function yurmClaimAsc(game: Game, level: number): string[] | undefined {
  const record = yurmMeta(game)
  const { got } = record.asc
  const reward = META.asc[level]
  if (!reward || level > yurmAscLvl(game) || got.includes(level)) return undefined
  got.push(level)
  if (!('plate' in reward)) return game.give(reward)
  record.plate = reward.plate
  return [`плашка «${reward.plate}»`]
}

export function yurmClaimWeek(game: Game, at: number): string[] | undefined {
  const { week } = yurmMeta(game)
  const [points, reward] = META.week[at] ?? []
  if (!reward || points === undefined || week.pts < points || week.got.includes(at)) return undefined
  week.got.push(at)
  return game.give(reward)
}

export function yurmClaimRank(game: Game, tier: number): string[] | undefined {
  const { rankGot, asc } = yurmMeta(game)
  const reward = META.rank[tier]
  if (!reward || yurmRankBest(game).tier < tier || rankGot.includes(tier)) return undefined
  rankGot.push(tier)
  const { pts, ...goods } = reward
  asc.pts += pts
  return [`${pts} очков продвижения`, ...game.give(goods)]
}

/** How many rewards of each kind wait. */
export function yurmClaimable(game: Game): Record<'asc' | 'week' | 'rank' | 'links' | 'bank' | 'profit' | 'guide', number> {
  const { asc, week, rankGot } = yurmMeta(game)
  const level = yurmAscLvl(game)
  const { tier } = yurmRankBest(game)
  const { profit, pgot, done, got } = yurmGoals(game)
  return {
    asc: Object.keys(META.asc).filter((key) => Number(key) <= level && !asc.got.includes(Number(key))).length,
    week: weekDue(week).length,
    rank: META.rank.filter((_, at) => at <= tier && !rankGot.includes(at)).length,
    ...yurmClaimMore(game),
    profit: profit.filter((id) => !pgot.includes(id)).length,
    guide: done.filter((task) => !got.includes(task)).length,
  }
}
