// The records of the score attack: its tables, what the save keeps of it, and what its battles are told and tell.
import type { ElementId } from '../../core/elements.ts'

/** Points for a foe: `d` as it is worn down, `k` when it falls. */
export interface DrelmValue {
  readonly d: number
  readonly k: number
}

export type DrelmKind = 'normal' | 'elite' | 'boss' | 'dazazar'

export interface DrelmWave {
  /** Foes on the field at once. */
  readonly max: number
  /** Foes and how many of each, in their order. */
  readonly pool: readonly (readonly [foe: string, count: number])[]
  /** Kept by `valuesOf`. */
  vals?: Readonly<Record<string, DrelmValue>>
}

export interface DrelmNode {
  readonly waves: readonly DrelmWave[]
}

export interface DrelmStage {
  /** From 1. */
  readonly n: number
  /** The foes' level, and the multipliers of their hit points and attack. */
  readonly lvl: number
  readonly hp: number
  readonly atk: number
  /** So many cycles a battle lasts. */
  readonly cycles: number
  readonly nodes: readonly DrelmNode[]
}

export type DrelmEffectId = 'shatter' | 'erupt' | 'excite' | 'rupture' | 'sharp' | 'slander' | 'rumor' | 'defame'

/** A whim, which rules the whole season, or a cacophony, which the player sets for a node. */
export interface DrelmEffectDef {
  readonly id: DrelmEffectId
  readonly name: string
  readonly text: string
  /** A sentence of advice with a whim. */
  readonly note?: string
}

export type DrelmSeasonId = 's1' | 's2'

export interface DrelmSeason {
  readonly id: DrelmSeasonId
  readonly name: string
  /** Whose portrait opens the season. */
  readonly hero: string
  readonly whim: DrelmEffectDef
  readonly caco: readonly DrelmEffectDef[]
  readonly stages: readonly DrelmStage[]
}

/** A heading, or a paragraph; one that begins with "●" follows the one before without a blank line. */
export type DrelmRulesBlock = { readonly h: string } | { readonly p: string; readonly col?: 'gold' }

export interface DrelmRulesPage {
  /** The title of its tab. */
  readonly tab: string
  readonly blocks: readonly DrelmRulesBlock[]
}

export interface DrelmStarTier {
  /** Stars of the season. */
  readonly need: number
  readonly jade: number
  readonly credits: number
  readonly feather: number
}

export interface DrelmTale {
  readonly lines: readonly string[]
  /** It is told only while this condition holds. */
  readonly need?: string
}

export type Stars = [boolean, boolean, boolean]

/** Who fights in the nodes of a stage, and with which cacophony, by its index in the season. */
export interface DrelmPlan {
  team: string[][]
  caco: number[]
}

/** The best run through a stage in this season. */
export interface DrelmStageRecord {
  best: number
  /** By node. */
  nodes: number[]
  stars: Stars
  clear: boolean
  /** It came over from the last season without a run. */
  quick: boolean
  team: string[][]
  /** Ids. */
  caco: string[]
}

export interface DrelmRun {
  /** The period in which it began. */
  period: number
  season: string
  n: number
  /** Index of the node that is fought. */
  node: number
  /** By node. */
  scores: number[]
  team: string[][]
  caco: string[]
  /** Of the latest battle; 0 before the first. */
  seed: number
}

export interface DrelmHistEntry {
  period: number
  season: string
  stars: number
  /** By stage. */
  best: number[]
}

/** What belongs to one season. */
export interface DrelmSeasonRecord {
  /** By stage number. */
  st: Record<string, DrelmStageRecord>
  run: DrelmRun | null
  /** Seasons whose opening was shown. */
  seen: Record<string, true>
  /** Stages whose chain was seen to break. */
  free: Record<string, true>
  /** Star tiers, by their need, and stages whose rewards were claimed. */
  got: number[]
  fiction: number[]
  /** The last seasons, oldest first. */
  hist: DrelmHistEntry[]
  /** So many stages came over from the last season. */
  top3: number
  /** The period that all this belongs to; below 0 before the first use. */
  period: number
  /** Other seasons. */
  was?: DrelmSeasonRecord[]
}

export interface DrelmRecord extends DrelmSeasonRecord {
  /** By stage number. */
  plan: Record<string, DrelmPlan>
  /** The tutorial was read. */
  tut: boolean
  /** Where the telling of tales goes on. */
  tale: number
}

export interface DrelmStageInfo {
  n: number
  open: boolean
  clear: boolean
  quick: boolean
  best: number
  stars: number
  free: boolean
}

export interface DrelmTierState extends DrelmStarTier {
  ready: boolean
  got: boolean
}

export interface DrelmFictionState {
  /** The stage. */
  n: number
  ready: boolean
  got: boolean
}

interface GuideRowHead {
  kind: 'drelm'
  id: 'drelm'
  /** What keeps it closed. */
  why: string | null
  stars: number
  total: number
}

export type DrelmGuideRow =
  | (GuideRowHead & { open: false; name?: undefined })
  | (GuideRowHead & {
      open: boolean
      name: string
      /** The whim's name. */
      whim: string
      /** The season, by its emblem. */
      shield: DrelmSeasonId
      days: number
      stages: DrelmStageInfo[]
      tiers: DrelmTierState[]
      fictions: DrelmFictionState[]
      /** Rewards that wait. */
      due: number
    })

/** What a finished run came to. */
export interface DrelmStageResult {
  n: number
  scores: number[]
  total: number
  oldBest: number
  best: number
  beat: boolean
  /** Held now; held now and not before. */
  stars: Stars
  fresh: Stars
  clear: boolean
  /** The run has opened the next stage. */
  opened: boolean
}

export type DrelmEnd = 'clear' | 'cycles' | 'wiped'

/** What a battle came to. */
export interface DrelmReport {
  season: string
  n: number
  node: number
  seed: number
  caco: string
  score: number
  end: DrelmEnd
  cycles: number
  maxCycles: number
  /** Index of the wave that was reached. */
  wave: number
  byWave: number[]
  /** The most that each wave pays. */
  values: number[]
  /** Foes defeated, and all of the node. */
  kills: number
  total: number
  /** Heroes fallen. */
  down: number
  /** The run's total with this battle. */
  sum?: number
  /** The season ended while it was fought. */
  expired?: boolean
}

/** What a battle of the score attack is told. */
export interface DrelmBattleOptions {
  season: DrelmSeasonId
  n: number
  /** Index of the node. */
  node: number
  lvl: number
  cycles: number
  waves: readonly DrelmWave[]
  /** The elements that the player is told to bring. */
  rec: readonly ElementId[]
  whim: DrelmEffectId | ''
  caco: DrelmEffectId | ''
}

declare module '../../world/state.ts' {
  interface GameState {
    drelm?: DrelmRecord
  }
}
declare module '../../world/battle-options.ts' {
  interface BattleOptions {
    drelm?: DrelmBattleOptions
  }
  interface BattleOutcome {
    drelm?: DrelmReport
  }
}
