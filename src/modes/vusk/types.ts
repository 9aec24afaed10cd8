// The records of the memory challenge: its tables, what the save keeps of it, and what its battles are told and tell.
import type { Stat } from '../../core/content/stats.ts'
import type { ElementId } from '../../core/elements.ts'

/** What a stage's turbulence does at the start of every cycle; `stat` lasts the whole battle. */
export type VuskTurbFx =
  | { readonly k: 'stat'; readonly s: Stat; readonly v: number }
  | { readonly k: 'sp' | 'energy' | 'topAtk' | 'break' | 'healLow' | 'dmg' | 'shield' | 'vuln'; readonly v: number }
  | { readonly k: 'crit'; readonly v: number; readonly max: number }
  | { readonly k: 'critBoth'; readonly r: number; readonly d: number }

export interface VuskTurbulence {
  readonly text: string
  readonly fx: readonly VuskTurbFx[]
}

export interface VuskBattleDef {
  readonly waves: readonly (readonly string[])[]
  /** The mode's usual track when missing. */
  readonly music?: string
}

/** One battle; two battles of one team in any order; two battles of a team each. */
export type VuskKind = 'one' | 'pair' | 'nodes'
export type VuskSeriesId = 'vestiges' | 'grethax'

export interface VuskStage {
  /** From 1 through both series. */
  readonly n: number
  /** Its place in its series, from 1. */
  readonly i: number
  readonly ser: VuskSeriesId
  /** The nominal level of the first series. */
  readonly L?: number
  /** The foes' level. */
  readonly lvl: number
  readonly kind: VuskKind
  /** The battles of each node. */
  readonly nodes: readonly (readonly VuskBattleDef[])[]
  readonly turb: VuskTurbulence
  /** Cycles for the whole stage, and how many have to be left for the first two stars. */
  readonly budget: number
  readonly goals: readonly [first: number, second: number]
  /** Elements that are told to the player, by node. Without them the foes' weaknesses are counted. */
  readonly rec?: readonly (readonly ElementId[])[]
  /** Multipliers of the foes' hit points and attack. */
  readonly hp?: number
  readonly atk?: number
}

export interface VuskSeries {
  readonly id: VuskSeriesId
  readonly name: string
  readonly world: string
  readonly text: string
  readonly stages: readonly VuskStage[]
  readonly regions: readonly string[]
  /** The flag that opens it, and when that is, as "Серия откроется …" goes on. */
  readonly need?: string
  readonly why: string
}

export type VuskTabId = 'cones' | 'jokes'

export interface VuskShopRow {
  readonly cone?: string
  readonly item?: string
  readonly credits?: number
  readonly price: number
  /** Units in a shop period. */
  readonly lim?: number
  /** Index of the row that has to be sold out first. */
  readonly after?: number
}

export interface VuskShopTab {
  readonly name: string
  /** The item that it takes. */
  readonly cur: string
  readonly rows: readonly VuskShopRow[]
}

export type Stars = [boolean, boolean, boolean]

export interface VuskStageRecord {
  clear: boolean
  stars: Stars
  /** The most cycles ever left. */
  best: number
}

export interface VuskRun {
  n: number
  /** Index of the node that is fought. */
  node: number
  /** Cycles used and heroes fallen in the battles won so far. */
  used: number
  down: number
  /** By node, the indexes of the battles won. */
  done: number[][]
}

/** Units bought in a shop period. */
export interface VuskShopPeriod {
  per: number | null
  n: Record<string, number>
  /** Other periods. */
  was?: VuskShopPeriod[]
}

/** Echo bonuses paid in a week. */
export interface VuskEchoWeek {
  wk: number | null
  n: number
  /** Other weeks. */
  was?: VuskEchoWeek[]
}

export interface VuskRecord {
  /** By stage number; a stage is here once it was cleared. */
  st: Record<string, VuskStageRecord>
  /** Keys of the star tiers that were claimed. */
  got: (number | string)[]
  /** By stage number, a list of roster keys for each node. */
  team: Record<string, string[][]>
  /** Lives only while the game runs. */
  run: VuskRun | null
  shop: VuskShopPeriod
  echo: VuskEchoWeek
}

/** What a cleared stage came to. */
export interface VuskClearSummary {
  n: number
  /** Cycles. */
  left: number
  used: number
  /** Heroes fallen. */
  down: number
  /** Earned by this run; held now and not before. */
  stars: Stars
  fresh: Stars
  first: boolean
  /** What the first clear paid. */
  got: string[]
}

export interface VuskTier {
  /** From 1. */
  i: number
  sid: VuskSeriesId
  /** Stars. */
  need: number
  ready: boolean
  got: boolean
}

export interface VuskShopLine {
  /** Index in the tab. */
  i: number
  row: VuskShopRow
  name: string
  price: number
  cur: string
  /** Units left in this period; Infinity without a limit. */
  left: number
  /** 0 without a limit. */
  lim: number
  hidden: boolean
  afford: boolean
  own: number
}

/** What a run tells its battles. */
export interface VuskOptions {
  /** The stage. */
  n: number
  budget: number
  /** Cycles that the run had used before. */
  used: number
  turb: VuskTurbulence | null
  /** Index of the node, and of the battle in it. */
  node: number
  bi: number
}

/** What came of one battle of a run. */
export interface VuskOutcome {
  /** The stage. */
  n: number
  node: number
  bi: number
  /** Cycles used and heroes fallen in this battle. */
  cyc: number
  down: number
  /** Lost because the cycles ran out. */
  out: boolean
  /** What comes now; nothing after a defeat. */
  next?: 'battle' | 'node' | 'clear'
  clear?: VuskClearSummary
}

declare module '../../world/state.ts' {
  interface GameState {
    vusk?: VuskRecord
  }
}
declare module '../../world/battle-options.ts' {
  interface BattleOptions {
    vusk?: VuskOptions | null
  }
  interface BattleOutcome {
    vusk?: VuskOutcome
  }
}
