// The rewards that wait for the player between the runs. Each is given once.
import { extend } from '../../../core/extend.ts'
import { Game } from '../../../world/game.ts'
import { weekDue } from '../../weeks.ts'
import { META } from './table.ts'

const claims = extend(Game, {
  /** The reward of a level, as lines; nothing when it can't be had. */
  yurmClaimAsc(level: number): string[] | undefined {
    const record = this.yurmMeta()
    const { got } = record.asc
    const reward = META.asc[level]
    if (!reward || level > this.yurmAscLvl() || got.includes(level)) return undefined
    got.push(level)
    if (!('plate' in reward)) return this.give(reward)
    record.plate = reward.plate
    return [`плашка «${reward.plate}»`]
  },

  yurmClaimWeek(at: number): string[] | undefined {
    const { week } = this.yurmMeta()
    const [points, reward] = META.week[at] ?? []
    if (!reward || points === undefined || week.pts < points || week.got.includes(at)) return undefined
    week.got.push(at)
    return this.give(reward)
  },

  yurmClaimRank(tier: number): string[] | undefined {
    const { rankGot, asc } = this.yurmMeta()
    const reward = META.rank[tier]
    if (!reward || this.yurmRankBest().tier < tier || rankGot.includes(tier)) return undefined
    rankGot.push(tier)
    const { pts, ...goods } = reward
    asc.pts += pts
    return [`${pts} очков продвижения`, ...this.give(goods)]
  },

  /** How many rewards of each kind wait. */
  yurmClaimable(): Record<'asc' | 'week' | 'rank' | 'links' | 'bank' | 'profit' | 'guide', number> {
    const { asc, week, rankGot } = this.yurmMeta()
    const level = this.yurmAscLvl()
    const { tier } = this.yurmRankBest()
    const { profit, pgot, done, got } = this.yurmGoals()
    return {
      asc: Object.keys(META.asc).filter((key) => Number(key) <= level && !asc.got.includes(Number(key))).length,
      week: weekDue(week).length,
      rank: META.rank.filter((_, at) => at <= tier && !rankGot.includes(at)).length,
      ...this.yurmClaimMore(),
      profit: profit.filter((id) => !pgot.includes(id)).length,
      guide: done.filter((task) => !got.includes(task)).length,
    }
  },
})

type Claims = typeof claims
declare module '../../../world/game.ts' {
  interface Game extends Claims {}
}
