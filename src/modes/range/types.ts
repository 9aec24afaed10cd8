// The records of the training range: its set-up, which the save keeps, and what its battles are told and tell.
import type { BattleUnit } from '../../battle/unit.ts'
import type { EncounterBuff, FieldHazard } from '../../core/content/encounters.ts'
import type { ElementId } from '../../core/elements.ts'
import type { BattleOptions } from '../../world/battle-options.ts'

/** One foe of a wave. Everything but its id and level is missing while it is as usual. */
export interface RangeRow {
  id: string
  lvl: number
  /** Multipliers. */
  hp?: number
  atk?: number
  def?: number
  spd?: number
  /** Whole percents: hit points at the start, and effect resistance. */
  hpStart?: number
  res?: number
  tough?: number
  /** Both or neither. */
  weak?: ElementId[]
  resist?: ElementId[]
  /** "idle", "skill:" and its index, or "step:" and a place in its pattern. */
  act?: string
  /** It never falls below 1 HP. */
  immortal?: true
  noSummon?: true
  noFlee?: true
  noLife?: true
  /** A golem keeps the barrier that it has in the story. */
  barrier?: true
}

export type RangeFlag = 'immortal' | 'noSummon' | 'noFlee' | 'noLife' | 'barrier'
export type RangeMulKey = 'hp' | 'atk' | 'def'
export type RangeNumKey = 'lvl' | 'spd' | 'tough' | 'hpStart' | 'res'
/** What can be stepped and reset. */
export type RangeField = RangeMulKey | RangeNumKey

/** Who fights: the player's own choice, or a saved squad by its index. */
export type RangeTeam = { own: true; squad?: undefined } | { squad: number; own?: undefined }

export interface RangeCond {
  hp: 'full' | 'half' | 'quarter' | 'save'
  /** A share of the whole, or as it is outside. */
  energy: number | 'save'
  sp: number
  techs: boolean
  ambush: '' | 'player' | 'enemy'
  contact: boolean
  auto: boolean
  cine: 'game' | 'off'
  /** 0 for no limit. */
  cycles: number
  /** A backdrop and a track, or "auto". */
  bg: string
  music: string
  /** Of every battle; 0 for a new one each time. */
  seed: number
}

export type RangeCondKey = Exclude<keyof RangeCond, 'seed'>
export type RangeHackKey = 'immortal' | 'sp' | 'energy' | 'intent'
export type RangeHacks = Record<RangeHackKey, boolean>

/** The set that a line-up was loaded from, while its field effect or ally buff is in force. */
export interface RangeExtra {
  set?: string
}

export interface RangeSetup {
  waves: RangeRow[][]
  team: RangeTeam
  own: string[]
  trialLvl: number
  extra: RangeExtra
  cond: RangeCond
  hack: RangeHacks
}

export interface RangeMark {
  /** In Russian. */
  label: string
  setup: RangeSetup
}

export type RangeKind = 'win' | 'left' | 'lose' | 'limit' | 'abort'

export interface RangeLogEntry {
  at: number
  /** Fights of the same set-up share it. */
  key: string
  /** In Russian. */
  label: string
  kind: RangeKind
  cycles: number
  total: number
  perCycle: number
  seed: number
  edited: boolean
  hacked: boolean
  setup: RangeSetup
}

/** What a save keeps of the range. */
export interface RangeRecord extends RangeSetup {
  v: 1
  /** Index of the wave that is edited. */
  wave: number
  marks: (RangeMark | null)[]
  /** Newest first. */
  log: RangeLogEntry[]
}

/** What a battle of the range is told. */
export interface RangeOptions {
  /** The rows of each wave. They are only read. */
  waves: readonly (readonly RangeRow[])[]
  /** The most cycles. */
  cycles: number
  hack: Readonly<RangeHacks>
}

export type RangeDmgKind = 'basic' | 'skill' | 'ult' | 'fusion' | 'extra' | 'dot' | 'break' | 'other'

export interface RangeHeroStat {
  /** The kit. */
  id: string
  /** In Russian, as are all names here. */
  name: string
  dmg: number
  kinds: Map<RangeDmgKind, number>
  /** The greatest hit. */
  max: number
  crits: number
  hits: number
  heal: number
  taken: number
  turns: number
  ults: number
  /** How often this hero fell. */
  down: number
}

/** All foes of one kind together. */
export interface RangeFoeStat {
  id: string
  name: string
  taken: number
  breaks: number
  /** How many of them died. */
  kills: number
  /** The skills they used, in order. */
  acts: string[]
}

/** What is gathered while a battle runs. */
export interface RangeStat {
  seed: number
  /** Empty, and without a set-up, in a batch. */
  key: string
  setup: RangeSetup | null
  hacked: boolean
  total: number
  taken: number
  breaks: number
  turns: number
  downs: number
  /** The cycle of the first break; 0 before it. */
  firstBreak: number
  /** Foes that died of their own action. */
  selfKills: number
  /** The player has changed the running battle. */
  edited: boolean
  heroes: Map<BattleUnit, RangeHeroStat>
  foes: Map<string, RangeFoeStat>
  /** The action that was announced last. */
  act: { u: BattleUnit; kind: string } | null
}

/** Compared with the last fight of the same set-up. */
export interface RangeDelta {
  /** In percent; null where there was nothing to compare with. */
  perCycle: number | null
  cycles: number
}

export interface RangeReport {
  kind: RangeKind
  name: string
  cycles: number
  total: number
  perCycle: number
  breaks: number
  downs: number
  turns: number
  firstBreak: number
  selfKills: number
  edited: boolean
  hacked: boolean
  seed: number
  taken: number
  /** The wave that was reached, from 1. */
  wave: number
  waves: number
  /** The strongest first. */
  heroes: RangeHeroStat[]
  foes: RangeFoeStat[]
  delta: RangeDelta | null
  /** Foes who left, with what they had of their hit points in percent. */
  left: { name: string; hp: number }[]
}

/** A foe as a battle of the range would begin with it. */
export interface RangePreview {
  hp: number
  start: number
  atk: number
  def: number
  spd: number
  tough: number
  /** A share. */
  res: number
}

export interface RangeBatchHero {
  id: string
  name: string
  dmg: number
  /** Battles in which this hero fell. */
  down: number
}

/** A batch while it runs. */
export interface RangeBatchJob {
  n: number
  /** Of the first battle; the others follow. */
  seed0: number
  done: number
  ms: number
  base: BattleOptions
  key: string
  hacked: boolean
  kinds: Record<RangeKind, number>
  cycles: { sum: number; min: number; max: number }
  /** Sums over the battles. */
  perCycle: number
  total: number
  heroes: Map<string, RangeBatchHero>
}

export interface RangeBatchResult {
  n: number
  seed0: number
  ms: number
  hacked: boolean
  kinds: Record<RangeKind, number>
  winPct: number
  cycles: { min: number; avg: number; max: number }
  perCycle: number
  total: number
  /** The strongest first; `dmg` a battle, the rest in percent. */
  heroes: { id: string; name: string; dmg: number; share: number; downPct: number }[]
  /** Compared with the last batch of this set-up: points, and percent. */
  delta: { winPct: number; perCycle: number | null } | null
}

/** What is remembered of the last batch of a set-up. */
export type RangeBatchMemory = Pick<RangeBatchResult, 'winPct' | 'perCycle' | 'hacked'>

export type RangeSetGroup = 'boss' | 'plain' | 'echo' | 'shadow'

/** A line-up from the story or from a training domain. */
export interface RangeSet {
  id: string
  group: RangeSetGroup
  /** In Russian. */
  label: string
  /** Foes as `id:level`. */
  waves: readonly (readonly string[])[]
  bg: string
  music: string
  field: FieldHazard | null
  allyBuff: readonly EncounterBuff[] | null
  hpStart: number
  /** Rules of the story that the range leaves out. */
  dropped: string[]
  /** The foe that it is known for, and its level. */
  lead: string
  lvl: number
}

export interface RangeOrigin {
  text: string
  /** It is met in the auto-chess run alone. */
  yurmOnly: boolean
}

export interface RangeDossier {
  hp: number
  atk: number
  def: number
  spd: number
  tough: number
  /** In percent. */
  res: number
  origin: string
  skills: string[]
  order: string
  notes: string[]
  contact: boolean
  /** The databank has seen it. */
  known: boolean
}

/** A mechanic of a foe that its row can switch. */
export interface RangeMech {
  key: RangeFlag
  label: string
  /** What is shown while the row's flag is set, and while it isn't. */
  on: string
  off: string
}

declare module '../../world/state.ts' {
  interface GameState {
    range?: RangeRecord
  }
}
declare module '../../world/battle-options.ts' {
  interface BattleOptions {
    range?: RangeOptions
  }
  interface BattleOutcome {
    range?: RangeReport
  }
}
