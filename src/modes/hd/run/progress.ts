// What the games add up to: difficulties, ascension, the week and trials, and the rewards that wait there.
import { extend } from '../../../core/extend.ts'
import { Game } from '../../../world/game.ts'
import { weekDue } from '../../weeks.ts'
import { META, TRIALS } from '../tables/progress.ts'
import { isDiff } from './new-run.ts'

/** Plates as they are stored: the table changes with the language. */
const PLATES: Readonly<Record<string, string>> = Object.fromEntries(
  Object.entries(META.asc).flatMap(([level, reward]) => ('plate' in reward ? [[level, reward.plate]] : [])),
)

const progress = extend(Game, {
  /** Whether the difficulty can be played. */
  hdCanDiff(diff: string, mode?: string): boolean {
    if (!isDiff(diff)) return false
    const { hard, customHard } = this.hd().open
    return diff !== 'hard' || (mode === 'custom' ? customHard : hard) === true
  },

  hdAscLvl(): number {
    return Math.min(META.ascMax, Math.floor(this.hd().asc.pts / META.ascPer))
  },

  /** How many rewards of each kind wait. */
  hdClaimable(): Record<'asc' | 'week' | 'trials', number> {
    const { asc, week, trials } = this.hd()
    const level = this.hdAscLvl()
    return {
      asc: Object.keys(META.asc).filter((key) => Number(key) <= level && !asc.got.includes(Number(key))).length,
      week: weekDue(week).length,
      trials: trials.done.filter((id) => !trials.got.includes(id)).length,
    }
  },

  /** The reward of a level, as lines; nothing when it can't be had. The same holds for the other two. */
  hdClaimAsc(level: number): string[] | undefined {
    const record = this.hd()
    const { got } = record.asc
    const reward = META.asc[level]
    if (!reward || level > this.hdAscLvl() || got.includes(level)) return undefined
    got.push(level)
    if (!('plate' in reward)) return this.give(reward)
    record.plate = PLATES[level]
    return [`плашка «${PLATES[level]}»`]
  },

  hdClaimWeek(i: number): string[] | undefined {
    const { week } = this.hd()
    const [points = 0, reward] = META.week[i] ?? []
    if (!reward || week.pts < points || week.got.includes(i)) return undefined
    week.got.push(i)
    return this.give(reward)
  },

  hdClaimTrial(id: string): string[] | undefined {
    const { trials, asc } = this.hd()
    if (!trials.done.includes(id) || trials.got.includes(id) || !TRIALS.some((trial) => trial.id === id)) return undefined
    trials.got.push(id)
    const { jade, asc: points } = META.trial
    asc.pts += points
    return [`${points} очков продвижения`, ...this.give({ jade })]
  },
})

type Progress = typeof progress
declare module '../../../world/game.ts' {
  interface Game extends Progress {}
}
