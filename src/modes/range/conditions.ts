// Under which conditions the training range fights, with which seed, and what its hostess thinks of the line-up.
import { extend } from '../../core/extend.ts'
import { Game } from '../../world/game.ts'
import { TIPS } from './lines.ts'
import { COND } from './tables.ts'
import type { RangeCondKey } from './types.ts'
import { cycled } from './values.ts'

/** What a condition is set to, in words. */
export function rangeCondText(game: Game, key: RangeCondKey): string {
  const { cond } = game.range()
  const options = COND.find((other) => other.key === key)?.options ?? []
  return options.find(({ value }) => value === cond[key])?.label ?? ''
}

/** A remark on the edited wave, if it is worth one. */
export function rangeTip(game: Game): string {
  const rows = game.rangeRows()
  return TIPS.find(({ when }) => rows.some(when))?.text ?? ''
}

const conditions = extend(Game, {
  rangeCondStep(key: RangeCondKey, d: number): boolean {
    const { cond } = this.range()
    const row = COND.find((other) => other.key === key)
    if (!row) return false
    const values: unknown[] = row.options.map(({ value }) => value)
    Object.assign(cond, { [key]: cycled(values, cond[key], d) })
    return true
  },

  /** Steps the fixed seed, or fixes that of the last battle. 0 is none. */
  rangeSeedStep(d: number): number {
    const { cond } = this.range()
    cond.seed = cond.seed ? Math.max(0, cond.seed + d) : (this.rangeLastSeed ?? 1)
    return cond.seed
  },

  /** Fixes a seed, or frees it when it is the fixed one. */
  rangeSeedLock(seed: number): number {
    const { cond } = this.range()
    cond.seed = cond.seed === seed ? 0 : seed
    return cond.seed
  },
})

type Conditions = typeof conditions
declare module '../../world/game.ts' {
  interface Game extends Conditions {}
}
