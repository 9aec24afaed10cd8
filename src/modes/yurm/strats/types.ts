// What a strategy card is, and what a run keeps of its cards.
import type { Game } from '../../../world/game.ts'
import type { BondId, UnitId, YurmFight, YurmGiveResult, YurmOutcome, YurmRun } from '../types.ts'

/** Silver, gold, prism. */
export type StratQ = 's' | 'g' | 'p'

/** What a card remembers. */
export interface StratState {
  /** It listens to the shop or to the levels. */
  on?: boolean
  n?: number
  big?: boolean
  used?: boolean
  /** The uid of a unit. */
  top?: number
}

export interface YurmStratDef {
  readonly q: StratQ
  /** The planes in which it can be dealt, from 1. */
  readonly pl: readonly number[]
  readonly name: string
  readonly text: string
  /** Of cards with a bond and the same first part of the id only one is dealt at a time. */
  readonly bond?: BondId
  readonly take?: (game: Game, run: YurmRun, plane: number, state: StratState) => void
  /** A later plane begins; a node begins. */
  readonly plane?: (game: Game, run: YurmRun, state: StratState) => void
  readonly node?: (game: Game, run: YurmRun, state: StratState) => void
  /** A unit was bought in the shop. */
  readonly buy?: (game: Game, run: YurmRun, id: UnitId, state: StratState, result: YurmGiveResult) => void
  /** Once for every level. */
  readonly level?: (game: Game, run: YurmRun, state: StratState) => void
  /** A fight is settled. */
  readonly after?: (game: Game, run: YurmRun, out: YurmOutcome, state: StratState, fight: YurmFight) => void
}
export type StratCards = Readonly<Record<string, YurmStratDef>>
export type StratMoment = 'plane' | 'node' | 'buy' | 'level' | 'after'

export interface YurmStratTaken {
  id: string
  q: StratQ
  plane: number
  /** The step at which it was taken. */
  at: number
}

/** An offer that waits for its step. */
export interface YurmStratJob {
  q: StratQ
  /** Rerolls of each card. */
  rolls: number
  due: number
}

export interface YurmStratPick {
  q: StratQ
  /** Null where no card of its quality was left. */
  opts: (string | null)[]
  rolls: number[]
  /** Where every card has a quality of its own. */
  qs?: StratQ[]
}

declare module '../types.ts' {
  interface YurmRun {
    strats?: YurmStratTaken[]
    stratQ?: YurmStratJob[]
    stratPick?: YurmStratPick | null
    stratSt?: Record<string, StratState>
    /** How much harder the cards have made the foes. */
    diffPlus?: number
    /** The star of each card of the shop. */
    shopStar?: number[]
    /** What had been spent in all when the node began, and whether the one before went without. */
    spentAt?: number
    noSpendLast?: boolean
    noInterest?: boolean
  }
  interface YurmFight {
    /** Whether anybody had a power of 500%, the encores, and who dealt the most damage. */
    so?: { top500: boolean; encores: number; top: number | null }
    /** The winning streak before it. */
    streak0?: number
  }
  interface YurmOutcome {
    /** The last health was lost, and a card has saved the run. */
    ace?: boolean
  }
  interface YurmBattleSpec {
    /** The cards of the run, its bonds in force, and the units that two cards are about. */
    strat?: { ids: string[]; bondN: number; roleTop: number | null; hope: number | null }
  }
}
