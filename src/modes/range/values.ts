// The numbers of a row: what is usual for its foe, how they are stored and stepped.
import { ENEMIES } from '../../core/content/foes.ts'
import { ELEMENT_KEYS, type ElementId } from '../../core/elements.ts'
import { clamp } from '../../core/math.ts'
import { TUNING } from '../../core/tuning.ts'
import { LISTS, NUMS, TUN } from './tables.ts'
import type { RangeField, RangeMulKey, RangeNumKey, RangeRow } from './types.ts'

/** How well the bosses of the engine resist effects. */
const BOSS_RES = 30

export const isMul = (key: string): key is RangeMulKey => Object.hasOwn(LISTS, key)
export const isNum = (key: string): key is RangeNumKey => Object.hasOwn(NUMS, key)

export const lvlOf = (value: unknown): number => clamp(Math.round(Number(value)) || TUN.minLvl, TUN.minLvl, TUN.maxLvl)

export function defaultOf({ id }: RangeRow, key: string): number {
  const { spd, tough, boss } = ENEMIES[id]
  if (key === 'spd') return spd
  if (key === 'tough') return tough
  if (key === 'hpStart') return 100
  if (key === 'res') return boss ? BOSS_RES : Math.round(100 * TUNING.enemyEffectRes)
  return 1
}

export const numOf = (row: RangeRow, key: RangeField): number => row[key] ?? defaultOf(row, key)

/** Stores a value, or nothing when it is the usual one. */
export function setValue(row: RangeRow, key: RangeField, value: number): void {
  if (key === 'lvl') row.lvl = lvlOf(value)
  else if (value === defaultOf(row, key)) delete row[key]
  else row[key] = value
}

/** A whole number within the bounds of its key. */
export const bounded = (key: RangeNumKey, value: number): number => clamp(Math.round(value), NUMS[key].min, NUMS[key].max)

/** The value so many places further. One that the list lacks stands between its neighbours. */
export function stepList(list: readonly number[], value: number, d: number): number {
  const next = list.findIndex((other) => other >= value)
  const at = next < 0 ? list.length : next
  return list[clamp(at + (d > 0 && list[at] !== value ? d - 1 : d), 0, list.length - 1)]
}

/** What comes so many places after a value, round and round. */
export const cycled = <T>(list: readonly T[], value: T, d: number): T => {
  const at = Math.max(0, list.indexOf(value)) + d
  return list[((at % list.length) + list.length) % list.length]
}

/** The elements of a stored list, each once. */
export function cleanElems(value: unknown): ElementId[] | undefined {
  return Array.isArray(value) ? [...new Set<ElementId>(value)].filter((e) => ELEMENT_KEYS.includes(e)) : undefined
}

/** The same elements in one order, whatever was set first. */
export const inOrder = (elements: readonly ElementId[]): ElementId[] => ELEMENT_KEYS.filter((e) => elements.includes(e))

/** A short name for a long text. */
export function hashOf(text: string): string {
  let h = 5381
  for (let i = 0; i < text.length; i++) h = (Math.imul(h, 33) + text.charCodeAt(i)) >>> 0
  return h.toString(36)
}
