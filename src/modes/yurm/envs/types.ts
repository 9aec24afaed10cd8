// What an environment is, and what the run, its units and fights keep of one.
import type { Game } from '../../../world/game.ts'
import type { BondId, YurmRun } from '../types.ts'

/** What an environment counts over the run. */
export type EnvState = Record<string, number>
type EnvHook = (game: Game, run: YurmRun, state: EnvState) => void

export interface YurmEnvDef {
  readonly name: string
  readonly text: string
  /** The card takes the colour of this bond. */
  readonly bond?: BondId
  /** Without it the environment fits every run. */
  readonly fits?: (run: YurmRun) => boolean
  readonly take?: EnvHook
  /** At the start of every node after the first. */
  readonly node?: EnvHook
  /** After every new set of cards, and after those that cost something. */
  readonly refresh?: EnvHook
  readonly paid?: EnvHook
}

declare module '../types.ts' {
  interface YurmRun {
    /** In the order in which they were taken. */
    envs?: string[]
    envSt?: Record<string, EnvState>
    envPick?: { opts: string[] } | null
    /** The cost that is in fashion. */
    rotCost?: Cost
    /** A refresh costs one coin. */
    cheapRefresh?: boolean
    /** Before this step nothing can be bought or refreshed. */
    noBuy?: number
    reserveIds?: UnitId[]
    /** What makes the foes of the run harder, and which of it is switched off. */
    affixes?: string[]
    affixOff?: string[]
  }
  interface YurmUnit {
    /** Nodes for which it can neither fight nor be sold. */
    lockN?: number
  }
}
