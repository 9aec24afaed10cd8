// Times pieces of work, and the fixed piece that all figures are compared with, since machines differ.
import type { Benches } from '../../src/bench.ts'

export interface Figure {
  name: string
  ms: number
  /** Why there is no figure. */
  error?: string
}

export const median = (values: readonly number[], share = 0.5): number =>
  [...values].sort((a, b) => a - b)[Math.floor(values.length * share)]

/** Milliseconds of the fixed piece of work: numbers, records and texts as the game handles them. */
export function yardstick(now: () => number): number {
  const times = Array.from({ length: 25 }, () => {
    const start = now()
    let word = 1
    const rows = Array.from({ length: 20000 }, (_, id) => {
      word = Math.imul(word ^ (word >>> 15), 0x2c1b3c6d) + id
      return { id, weight: Math.sin(word) * 100, name: `r${word & 1023}` }
    })
    const names = new Map<string, number>()
    for (const { name, weight } of rows.sort((a, b) => a.weight - b.weight)) names.set(name, (names.get(name) ?? 0) + weight)
    return now() - start
  })
  return median(times)
}

export function measure(name: string, pieces: Benches[string], now: () => number): Figure {
  try {
    const works = pieces()
    const start = now()
    for (const work of works) work()
    return { name, ms: (now() - start) / works.length }
  } catch (error) {
    return { name, ms: 0, error: String(error) }
  }
}
