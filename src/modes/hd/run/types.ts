// What is left of the games: results, records and progress.
import type { Week } from '../../weeks.ts'
import type { HdRecordRow } from '../tables/progress.ts'
import type { HdDiffId, HdKitPieces, HdRun } from '../types.ts'

/** What the hero wore in the end. */
export interface HdBuild {
  /** Six cells. */
  items: ({ id: string; set?: string; slot?: string; up: number; n: number } | null)[]
  cone: { id: string; sup: number } | null
  /** Indexes of the trace and of the eidolon picked. */
  tr?: number
  ei?: number
  /** Build mode. */
  kit?: HdKitPieces
  gifts?: string[]
}

export interface HdCrewRow {
  seat: number
  me: boolean
  name: string
  hero: string
  lvl: number
  dmg: number
  heal: number
  kills: number
  gold: number
  deaths: number
}

/** What a result has brought. */
export interface HdResultMeta {
  /** Place on the record board of its difficulty, from 1; 0 for none. */
  place: number
  rec: HdRecordRow
  /** Ascension points, and the level before and after. */
  asc: number
  ascLvl: [before: number, after: number]
  week: number
  /** Trials met by this game. */
  trials: string[]
}

export interface HdSummary {
  win: boolean
  /** The wave at which it ended, of so many, and those cleared. */
  wave: number
  waves: number
  cleared: number
  hero: string
  lvl: number
  diff: HdDiffId
  threats: string[]
  base: number
  baseMax: number
  /** Turrets standing, and how many fell. */
  towers: number
  tfell: number
  /** Seconds of waves. */
  time: number
  kills: number
  dmg: number
  heal: number
  /** Seconds of the shortest boss fight. */
  bossMin?: number
  gold: number
  spent: number
  raid: number
  deaths: number
  date: number
  build: HdBuild
  mode?: 'custom'
  stars: number
  /** Damage by credit key, of a build. */
  byFrom?: Record<string, number>
  /** A table: names by seat, whether everybody stayed, and what each seat did. */
  crew?: string[]
  crewStay?: boolean
  crewRows?: HdCrewRow[]
  /** Not in the history. */
  meta?: HdResultMeta
}

export interface HdHistoryEntry extends Pick<HdSummary, 'hero' | 'diff' | 'wave' | 'win' | 'base' | 'stars' | 'date' | 'crew'> {
  sum: HdSummary
}

/** All that a save keeps of the arena. */
export interface HdRecord {
  run?: HdRun
  /** Newest first. */
  hist: HdHistoryEntry[]
  opts: { aim: 'auto' | 'cursor' | 'target'; diff?: HdDiffId }
  last?: HdSummary
  recs: HdRecordRow[]
  /** The hard difficulty is open, in the standard and in the build mode. */
  open: { hard?: true; customHard?: true }
  asc: { pts: number; got: number[] }
  trials: { done: string[]; got: string[] }
  week?: Week
  /** Pieces and gifts of winning builds. */
  won?: string[]
  /** The title on the cabinet. */
  plate?: string
}
