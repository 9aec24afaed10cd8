// The set-up of the training range: kept in the save, cleaned at its first use, and who fights by it.
import { isRecord } from '../../core/outside-data.ts'
import type { Game } from '../../world/game.ts'
import { MAX_LVL, PARTY, SQUADS } from '../../world/levels.ts'
import { squadOf } from '../../world/roster/squads.ts'
import { anything } from '../../world/saves/checks.ts'
import { ownRecord } from '../../world/state.ts'
import { cleanCond, cleanHacks, cleanLog, cleanMarks, cleanTrialLvl, cleanWaves, isKit, isTrial, trialKit } from './cleaning.ts'
import { rangeSets } from './sets.ts'
import { TUN } from './tables.ts'
import type { RangeExtra, RangePreview, RangeRecord, RangeTeam } from './types.ts'
import { lvlOf } from './values.ts'

// Its parts depend on the roster and on tables: `rangeFix` cleans them.
const stored = ownRecord(
  'range',
  () => ({}) as RangeRecord,
  (value) => (isRecord(value) ? anything(value) : undefined),
)

/** The player's own hero. */
export const PLAYER = 'grobrax'

/** Makes a set-up that can be fought of whatever is stored. */
export function rangeFix(game: Game): void {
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
  range.waves = waves.some(({ length }) => length) ? waves : [[{ id: TUN.foe, lvl: rangeTeamLvl(game) }]]
  range.wave = Number.isInteger(wave) ? Math.min(Math.max(0, wave as number), range.waves.length - 1) : 0
  range.cond = cleanCond(range.cond)
  range.hack = cleanHacks(range.hack)
  range.log = cleanLog(range.log)
  range.extra = rangeCleanExtra(range.extra)
  rangeClear(game)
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

function rangeCleanExtra(extra: unknown): RangeExtra {
  const set = isRecord(extra) && rangeSets().find(({ id }) => id === extra.set)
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

/** The set-up. */
export function rangeOf(game: Game): RangeRecord {
  const range = stored(game.state)
  if (range !== game.rangeChecked) {
    game.rangeChecked = range
    rangeFix(game)
  } else if (range.own.some((key) => rangeJoined(game, key) !== key)) range.own = rangeOwn(game, range.own)
  return range
}

/** Who was chosen. */
function rangeMembers(game: Game): string[] {
  const { team, own } = rangeOf(game)
  const keys = team.own ? own : squadOf(game, team.squad)
  return keys.filter((key) => rangeValid(game, key)).slice(0, PARTY)
}

export function rangeHeroLvl(game: Game, key: string): number {
  return isTrial(key) ? rangeOf(game).trialLvl : game.state.roster[key].lvl
}

/** Who fights: the player's hero alone when nobody was chosen. */
export function rangeKeys(game: Game): string[] {
  const members = rangeMembers(game)
  return members.length ? members : [PLAYER]
}

/** The mean level of those who fight. */
export function rangeTeamLvl(game: Game): number {
  const members = rangeMembers(game)
  const levels = (members.length ? members : [PLAYER]).map((key) => rangeHeroLvl(game, key))
  return lvlOf(levels.reduce((sum, lvl) => sum + lvl, 0) / levels.length)
}

/** Whether there is anybody to fight. */
export function rangeReady(game: Game): boolean {
  return rangeOf(game).waves.some(({ length }) => length)
}

/** Forgets the preview. */
export function rangeClear(game: Game): void {
  game.rangeSeen = undefined
}

declare module '../../world/game.ts' {
  interface Game {
    /** The record that was cleaned last. */
    rangeChecked?: RangeRecord
    /** The preview of the battle, and what it was made for. */
    rangeSeen?: { key: string; rows: readonly (readonly RangePreview[])[] }
  }
}
