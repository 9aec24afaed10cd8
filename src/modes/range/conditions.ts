// Under which conditions the training range fights, with which seed, and what its hostess thinks of the line-up.
import type { Game } from '../../world/game.ts'
import { TIPS } from './lines.ts'
import { rangeOf } from './record.ts'
import { rangeRows } from './rows.ts'
import { COND } from './tables.ts'
import type { RangeCondKey } from './types.ts'
import { cycled } from './values.ts'

/** What a condition is set to, in words. */
export function rangeCondText(game: Game, key: RangeCondKey): string {
  const { cond } = rangeOf(game)
  const options = COND.find((other) => other.key === key)?.options ?? []
  return options.find(({ value }) => value === cond[key])?.label ?? ''
}

/** A remark on the edited wave, if it is worth one. */
export function rangeTip(game: Game): string {
  const rows = rangeRows(game)
  return TIPS.find(({ when }) => rows.some(when))?.text ?? ''
}

export function rangeCondStep(game: Game, key: RangeCondKey, d: number): boolean {
  const { cond } = rangeOf(game)
  const row = COND.find((other) => other.key === key)
  if (!row) return false
  const values: unknown[] = row.options.map(({ value }) => value)
  Object.assign(cond, { [key]: cycled(values, cond[key], d) })
  return true
}

/** Steps the fixed seed, or fixes that of the last battle. 0 is none. */
export function rangeSeedStep(game: Game, d: number): number {
  const { cond } = rangeOf(game)
  cond.seed = cond.seed ? Math.max(0, cond.seed + d) : (game.rangeLastSeed ?? 1)
  return cond.seed
}

/** Fixes a seed, or frees it when it is the fixed one. */
export function rangeSeedLock(game: Game, seed: number): number {
  const { cond } = rangeOf(game)
  cond.seed = cond.seed === seed ? 0 : seed
  return cond.seed
}
