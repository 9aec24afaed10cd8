// The set-up of the training range as a whole: kept in the save, cleaned at its first use, marked, undone and compared.
import { isRecord } from '../../core/records.ts'
import type { Game } from '../../world/game.ts'
import { MAX_LVL, PARTY, SQUADS } from '../../world/levels.ts'
import { squadOf } from '../../world/roster/squads.ts'
import { anything } from '../../world/saves/checks.ts'
import { ownRecord } from '../../world/state.ts'
import { cleanCond, cleanHacks, cleanLog, cleanMarks, cleanTrialLvl, cleanWaves, isKit, isTrial, trialKit } from './cleaning.ts'
import { labelOf } from './foes.ts'
import { TUN } from './tables.ts'
import type { RangeExtra, RangeRecord, RangeSetup, RangeTeam } from './types.ts'
import { hashOf } from './values.ts'

// Its parts depend on the roster and on tables: `rangeFix` cleans them.
const stored = ownRecord(
  'range',
  () => ({}) as RangeRecord,
  (value) => (isRecord(value) ? anything(value) : undefined),
)

/** What one step back restores. */
type Undo = Pick<RangeRecord, 'waves' | 'wave' | 'extra'> & Pick<RangeRecord['cond'], 'bg' | 'music'>

/** Makes a set-up that can be fought of whatever is stored. */
function rangeFix(game: Game): void {
  const range = stored(game.state)
  const { team, wave } = range as { team?: Partial<RangeTeam>; wave?: unknown }
  range.v = 1
  range.own = rangeOwn(game, range.own)
  range.trialLvl = cleanTrialLvl(range.trialLvl, MAX_LVL)
  range.marks = cleanMarks(range.marks)
  const { own, squad } = isRecord(team) ? team : {}
  const known = Number.isInteger(squad) && squad! >= 0 && squad! < SQUADS
  range.team = own ? { own: true } : { squad: known ? squad! : rangeFullest(game) }
  const waves = cleanWaves(range.waves)
  range.waves = waves.some(({ length }) => length) ? waves : [[{ id: TUN.foe, lvl: game.rangeTeamLvl() }]]
  range.wave = Number.isInteger(wave) ? Math.min(Math.max(0, wave as number), range.waves.length - 1) : 0
  range.cond = cleanCond(range.cond)
  range.hack = cleanHacks(range.hack)
  range.log = cleanLog(range.log)
  range.extra = rangeCleanExtra(game, range.extra)
  game.rangeClear()
}

/** The keys of an own team that can fight, each hero once. */
function rangeOwn(game: Game, keys: unknown): string[] {
  const own = (Array.isArray(keys) ? keys : []).filter((key) => typeof key === 'string' && rangeValid(game, key))
  return [...new Set(own.map((key) => rangeJoined(game, key)))].slice(0, PARTY)
}

/** The key under which a hero fights now: one who was lent may have joined since. */
function rangeJoined(game: Game, key: string): string {
  return isTrial(key) && Object.hasOwn(game.state.roster, trialKit(key)) ? trialKit(key) : key
}

function rangeCleanExtra(game: Game, extra: unknown): RangeExtra {
  const set = isRecord(extra) && game.rangeSets().find(({ id }) => id === extra.set)
  return set && (set.field || set.allyBuff) ? { set: set.id } : {}
}

/** The saved squad with the most members. */
export function rangeFullest(game: Game): number {
  let best = 0
  for (let i = 1; i < SQUADS; i++) if (squadOf(game, i).length > squadOf(game, best).length) best = i
  return best
}

/** Whether a key stands for somebody who can fight. */
export function rangeValid(game: Game, key: string): boolean {
  return isTrial(key) ? isKit(trialKit(key)) : Object.hasOwn(game.state.roster, key)
}

/** Takes up a set-up that was kept. */
function rangeApply(game: Game, setup: RangeSetup): void {
  const range = rangeOf(game)
  rangeMark(game)
  const { waves, team, own, trialLvl, extra, cond, hack } = setup
  Object.assign(range, structuredClone({ waves, team, own, trialLvl, extra, cond, hack }), { wave: 0 })
  rangeFix(game)
}

/** Keeps the line-up of now for one step back. */
export function rangeMark(game: Game): void {
  const { waves, wave, extra, cond } = rangeOf(game)
  game.rangeUndoText = JSON.stringify({ waves, wave, extra, bg: cond.bg, music: cond.music } satisfies Undo)
}

/** Names the set-up: equal ones can be compared. What changes only the looks of a battle isn't in it. */
export function rangeSetupKey(game: Game): string {
  const { waves, extra, trialLvl, cond } = rangeOf(game)
  const { hp, energy, sp, techs, ambush, contact, cycles } = cond
  // Rows have their fields in one order, whatever was set first.
  const filled = cleanWaves(waves).filter(({ length }) => length)
  const all = [filled, extra.set ?? '', game.rangeKeys(), trialLvl, hp, energy, sp, techs, ambush, contact, cycles]
  return hashOf(JSON.stringify(all))
}

export function rangeSnapshot(game: Game): RangeSetup {
  const { waves, team, own, trialLvl, extra, cond, hack } = rangeOf(game)
  return structuredClone({ waves, team, own, trialLvl, extra, cond, hack })
}

/** One step back, and with the next call forward again. */
export function rangeUndo(game: Game): boolean {
  const range = rangeOf(game)
  if (!game.rangeUndoText) return false
  const { bg, music, ...lineUp }: Undo = JSON.parse(game.rangeUndoText)
  rangeMark(game)
  Object.assign(range, lineUp)
  Object.assign(range.cond, { bg, music })
  return true
}

export function rangeLogLoad(game: Game, i: number): boolean {
  const setup = rangeOf(game).log[i]?.setup
  if (!setup) return false
  rangeApply(game, setup)
  return true
}

/** Keeps the set-up in a slot. False without a foe. */
export function rangeMarkSave(game: Game, i: number): boolean {
  const { marks, waves } = rangeOf(game)
  if (!(i in marks) || !game.rangeReady()) return false
  marks[i] = { label: labelOf(waves), setup: rangeSnapshot(game) }
  return true
}

export function rangeMarkLoad(game: Game, i: number): boolean {
  const mark = rangeOf(game).marks[i]
  if (!mark) return false
  rangeApply(game, mark.setup)
  return true
}

export function rangeMarkDrop(game: Game, i: number): boolean {
  const { marks } = rangeOf(game)
  if (!marks[i]) return false
  marks[i] = null
  return true
}

/** The set-up. */
export function rangeOf(game: Game): RangeRecord {
  const range = stored(game.state)
  if (range !== game.rangeChecked) {
    game.rangeChecked = range
    rangeFix(game)
  } else if (range.own.some((key) => rangeJoined(game, key) !== key)) range.own = rangeOwn(game, range.own)
  return range
}

declare module '../../world/game.ts' {
  interface Game {
    /** The record that was cleaned last. */
    rangeChecked?: RangeRecord
    rangeUndoText?: string
  }
}
