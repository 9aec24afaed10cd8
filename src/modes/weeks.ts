// The weeks of two hours, whose points earn rewards in the auto-chess and in the arena.
import { turned } from '../world/days.ts'
import type { Game } from '../world/game.ts'
import { WEEK_MS, WEEK_REWARDS } from './rewards.ts'

export interface Week {
  /** Its number since the clock began. */
  key: number
  pts: number
  /** Rewards that were claimed. */
  got: number[]
  /** Other weeks. */
  was?: this[]
}

/** The rewards that were earned and not claimed yet. */
export const weekDue = ({ pts, got }: Week): number[] =>
  WEEK_REWARDS.flatMap(([points], at) => (pts >= points && !got.includes(at) ? at : []))

/** Begins the week of now in a record. What the last one still owed is lost with it. */
export function turnWeek<W extends Week>(game: Game, record: { week?: W }, begin: (week: Omit<Week, 'was'>) => W): void {
  const { week: last } = record
  const key = Math.floor(game.now() / WEEK_MS)
  if (last?.key === key) return
  const week = begin({ key, pts: 0, got: [] })
  record.week = last ? turned(last, 'key', week) : week
}
