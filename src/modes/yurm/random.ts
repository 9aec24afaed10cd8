// The run's own generator: its state is a field of the run, so that a seed and the same choices repeat everything.
import type { YurmRun } from './types.ts'

/** A number in [0, 1). */
export function rnd(run: Pick<YurmRun, 'rng'>): number {
  const state = (run.rng + 0x6d2b79f5) >>> 0
  run.rng = state
  let mixed = Math.imul(state ^ (state >>> 15), state | 1)
  mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61)
  return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32
}

/** A whole number below `n`. */
export const rint = (run: Pick<YurmRun, 'rng'>, n: number): number => Math.floor(rnd(run) * n)

export const pick = <T>(run: Pick<YurmRun, 'rng'>, list: readonly T[]): T => list[rint(run, list.length)]

/** A whole number from `lo` to `hi`. */
export const range = (run: Pick<YurmRun, 'rng'>, [lo, hi]: readonly number[]): number => lo + rint(run, hi - lo + 1)
