// What the goals count, and what a run notes for them.
import type { BondId, UnitId } from '../types.ts'

/** Things that are done again and again. */
export type GoalEvent =
  'diaCraft' | 'trackAdv' | 'keyP' | 'furnace' | 'projector' | 'goldWins' | 'encHard' | 'interest' | 'winQuick' | 'winStd'
/** Things that were reached once. */
export type GoalFlag = 'deploy2' | 'adv3' | 'gold' | 'rec3x3' | 'emblem2' | 'streak5'
export type GoalKey = GoalEvent | GoalFlag

export interface YurmGoals {
  /** By goal key; `a8streak` are cleared runs in a row at the last rank. */
  cnt: Record<string, number>
  /** Tasks of the guide, as "chapter:task", and chapters that were claimed. */
  done: string[]
  got: string[]
  chap: number[]
  /** Tasks of the expected income. */
  profit: string[]
  pgot: string[]
  /** The line-up that is highlighted. */
  applied?: string
}

/** Whom and what the player wants to build the run on. */
export interface YurmTracked {
  heroes: UnitId[]
  bonds: BondId[]
}

/** What a run notes for the expected income. */
export interface YurmProgress {
  /** Forms in which the keeper fought. */
  forms?: Record<string, 1>
  echoes?: number
  /** A hardest encounter was won without a rescue, with three prism strategies. */
  encIV?: boolean
  streakMax?: number
  /** Lucky days, and encores before the last boss. */
  days?: number
  finalEnc?: number
}

declare module '../types.ts' {
  interface YurmRecord {
    goals?: YurmGoals
  }
  interface YurmRun {
    prog?: YurmProgress
    tracked?: YurmTracked
  }
  interface YurmSummary {
    /** Tasks of the expected income that the run has fulfilled. */
    profit?: string[]
  }
}
