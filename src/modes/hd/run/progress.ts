// What the games add up to: difficulties, ascension, the week and trials, and the rewards that wait there.
import type { Game } from '../../../world/game.ts'
import { weekDue } from '../../weeks.ts'
import { META, TRIALS } from '../tables/progress.ts'
import { isDiff } from './new-run.ts'
import { hd } from './record.ts'

/** Plates as they are stored: the table changes with the language. */
const PLATES: Readonly<Record<string, string>> = Object.fromEntries(
  Object.entries(META.asc).flatMap(([level, reward]) => ('plate' in reward ? [[level, reward.plate]] : [])),
)

/** Whether the difficulty can be played. */
export function hdCanDiff(game: Game, diff: string, mode?: string): boolean {
  if (!isDiff(diff)) return false
  const { hard, customHard } = hd(game).open
  return diff !== 'hard' || (mode === 'custom' ? customHard : hard) === true
}

export function hdAscLvl(game: Game): number {
  return Math.min(META.ascMax, Math.floor(hd(game).asc.pts / META.ascPer))
}

/** How many rewards of each kind wait. */
export function hdClaimable(game: Game): Record<'asc' | 'week' | 'trials', number> {
  const { asc, week, trials } = hd(game)
  const level = hdAscLvl(game)
  return {
    asc: Object.keys(META.asc).filter((key) => Number(key) <= level && !asc.got.includes(Number(key))).length,
    week: weekDue(week).length,
    trials: trials.done.filter((id) => !trials.got.includes(id)).length,
  }
}

/** The reward of a level, as lines; nothing when it can't be had. The same holds for the other two. */
export function hdClaimAsc(game: Game, level: number): string[] | undefined {
  const record = hd(game)
  const { got } = record.asc
  const reward = META.asc[level]
  if (!reward || level > hdAscLvl(game) || got.includes(level)) return undefined
  got.push(level)
  if (!('plate' in reward)) return game.give(reward)
  record.plate = PLATES[level]
  return [`плашка «${PLATES[level]}»`]
}

export function hdClaimWeek(game: Game, i: number): string[] | undefined {
  const { week } = hd(game)
  const [points = 0, reward] = META.week[i] ?? []
  if (!reward || week.pts < points || week.got.includes(i)) return undefined
  week.got.push(i)
  return game.give(reward)
}

export function hdClaimTrial(game: Game, id: string): string[] | undefined {
  const { trials, asc } = hd(game)
  if (!trials.done.includes(id) || trials.got.includes(id) || !TRIALS.some((trial) => trial.id === id)) return undefined
  trials.got.push(id)
  const { jade, asc: points } = META.trial
  asc.pts += points
  return [`${points} очков продвижения`, ...game.give({ jade })]
}
