// The line-up of the training range: its waves, and the rows of the one that is edited.
import { ENEMIES } from '../../core/content/foes.ts'
import { ELEMENTS, type ElementId } from '../../core/elements.ts'
import { clamp } from '../../core/math.ts'
import type { Game } from '../../world/game.ts'
import { actsOf, GAME_ACT, IDLE_ACT, isFoe, tierOf, widthOf } from './foes.ts'
import { rangeOf, rangeTeamLvl } from './record.ts'
import { rangeMark } from './setup.ts'
import { FLAGS, LISTS, NUMS, type RangeTier, TUN } from './tables.ts'
import type { RangeField, RangeFlag, RangeRow } from './types.ts'
import { bounded, cycled, isMul, isNum, lvlOf, numOf, setValue, stepList } from './values.ts'

const TIER_ORDER: readonly RangeTier[] = ['boss', 'elite', 'normal']

export type RangeElemState = 'normal' | 'weak' | 'resist'
const ELEM_CYCLE: readonly RangeElemState[] = ['normal', 'weak', 'resist']

const same = (a: readonly ElementId[], b: readonly ElementId[]): boolean => a.length === b.length && a.every((e) => b.includes(e))

/** Whether a foe may stand in a row, or in a new one behind the last. */
function rangeCanPut(game: Game, id: string, row: number): boolean {
  const ids = rangeRows(game).map((other) => other.id)
  if (row < ids.length) ids[row] = id
  else if (ids.length >= TUN.maxRows) return false
  else ids.push(id)
  return widthOf(ids) <= TUN.stageW
}

/** Leaves a row nothing but its foe and level. */
export function rangeReset(game: Game, row: number): boolean {
  const rows = rangeRows(game)
  if (!rows[row]) return false
  rangeMark(game)
  const { id, lvl } = rows[row]
  rows[row] = { id, lvl }
  return true
}

/** Brings one setting back to the usual. */
export function rangeClearField(game: Game, row: number, key: keyof RangeRow): boolean {
  const found = rangeRows(game)[row]
  if (!found) return false
  if (key === 'lvl') found.lvl = rangeTeamLvl(game)
  else if (key !== 'id') delete found[key]
  return true
}

export function rangeToggle(game: Game, row: number, flag: RangeFlag): boolean {
  const found = rangeRows(game)[row]
  if (!found || !FLAGS.includes(flag)) return false
  if (found[flag]) delete found[flag]
  else found[flag] = true
  return true
}

export function rangeActStep(game: Game, row: number, d: number): boolean {
  const found = rangeRows(game)[row]
  if (!found) return false
  const act = cycled(actsOf(ENEMIES[found.id]), found.act ?? GAME_ACT, d)
  if (act === GAME_ACT) delete found.act
  else found.act = act
  return true
}

export function rangeDropWave(game: Game, wave: number): boolean {
  const range = rangeOf(game)
  const { waves } = range
  if (waves.length < 2 || !waves[wave]) return false
  rangeMark(game)
  waves.splice(wave, 1)
  range.wave = clamp(range.wave, 0, waves.length - 1)
  return true
}

/** The foes of a tier, bosses first. */
export function rangeFoes(tier: RangeTier | 'all' = 'all'): string[] {
  // Those that the lists of known foes leave out, too.
  const ids = Object.getOwnPropertyNames(ENEMIES).filter(isFoe)
  return TIER_ORDER.filter((one) => tier === 'all' || tier === one).flatMap((one) =>
    ids.filter((id) => tierOf(ENEMIES[id]) === one),
  )
}

/** The rows of the edited wave. */
export function rangeRows(game: Game): RangeRow[] {
  const { waves, wave } = rangeOf(game)
  return waves[wave]
}

/** Puts a foe into a row, or adds one. */
export function rangePut(game: Game, id: string, row: number): boolean {
  const rows = rangeRows(game)
  if (!isFoe(id) || !rangeCanPut(game, id, row)) return false
  if (rows[row]) {
    rangeMark(game)
    rows[row] = { id, lvl: rows[row].lvl }
  } else rows.push({ id, lvl: rows.at(-1)?.lvl ?? rangeTeamLvl(game) })
  return true
}

export function rangeRemove(game: Game, row: number): boolean {
  const rows = rangeRows(game)
  if (!rows[row]) return false
  rangeMark(game)
  rows.splice(row, 1)
  return true
}

export function rangeCopy(game: Game, row: number): boolean {
  const rows = rangeRows(game)
  if (!rows[row] || !rangeCanPut(game, rows[row].id, rows.length)) return false
  rows.splice(row + 1, 0, structuredClone(rows[row]))
  return true
}

/** Makes the foe of a row stand there and take blows. */
export function rangeDummy(game: Game, row: number): boolean {
  const found = rangeRows(game)[row]
  if (!found) return false
  Object.assign(found, { act: IDLE_ACT, immortal: true })
  return true
}

/** Steps a number of a row. */
export function rangeStep(game: Game, row: number, key: RangeField, d: number, big = false): boolean {
  const found = rangeRows(game)[row]
  if (!found) return false
  const value = numOf(found, key)
  if (isMul(key)) setValue(found, key, stepList(LISTS[key], value, d))
  else if (key === 'tough' && value >= NUMS.tough.max && (d > 0 || value === TUN.inf)) {
    // Beyond the greatest toughness lies the unbreakable one.
    setValue(found, key, d > 0 ? TUN.inf : NUMS.tough.max)
  } else setValue(found, key, bounded(key, value + d * NUMS[key][big ? 'big' : 'step']))
  return true
}

/** Sets a number that was typed. */
export function rangeType(game: Game, row: number, key: string, value: number): boolean {
  const found = rangeRows(game)[row]
  if (!found || !isNum(key) || !Number.isFinite(value)) return false
  setValue(found, key, bounded(key, value))
  return true
}

/** What an element does to the foe of a row. */
export function rangeElem({ id, weak, resist }: RangeRow, e: ElementId): RangeElemState {
  if ((weak ?? ENEMIES[id].weak).includes(e)) return 'weak'
  return (resist ?? ENEMIES[id].resist).includes(e) ? 'resist' : 'normal'
}

export function rangeElemStep(game: Game, row: number, e: ElementId, d: number): boolean {
  const found = rangeRows(game)[row]
  if (!found || !Object.hasOwn(ELEMENTS, e)) return false
  const own = ENEMIES[found.id]
  const state = cycled(ELEM_CYCLE, rangeElem(found, e), d)
  const weak = (found.weak ?? own.weak).filter((other) => other !== e)
  const resist = (found.resist ?? own.resist).filter((other) => other !== e)
  if (state === 'weak') weak.push(e)
  else if (state === 'resist') resist.push(e)
  if (same(weak, own.weak) && same(resist, own.resist)) {
    delete found.weak
    delete found.resist
  } else Object.assign(found, { weak, resist })
  return true
}

/** Chooses the wave that is edited. */
export function rangeWave(game: Game, wave: number): boolean {
  const range = rangeOf(game)
  if (!range.waves[wave]) return false
  range.wave = wave
  return true
}

export function rangeAddWave(game: Game): boolean {
  const range = rangeOf(game)
  if (range.waves.length >= TUN.maxWaves) return false
  range.wave = range.waves.push([]) - 1
  return true
}

/** @public */
export function rangeLevel(game: Game, row: number, value: number): boolean {
  const found = rangeRows(game)[row]
  if (!found) return false
  found.lvl = lvlOf(value)
  return true
}
