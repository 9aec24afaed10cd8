// The seeded generator of everything that is rolled. Battles replay from their seed, so it is exact to the bit.

export interface Random {
  /** The next number in [0, 1). */
  (): number
  /** A whole number from 0 to n - 1. */
  int(n: number): number
  /** One element of the list; nothing for an empty one. */
  pick<T>(list: readonly T[]): T
  /** True with probability `p`. */
  chance(p: number): boolean
  /** The state word: a generator made from it goes on with the same sequence. */
  state(): number
}

const SEED_OF_ZERO = 0x9e3779b9

export function makeRandom(seed?: number): Random {
  let word = Number(seed) >>> 0 || SEED_OF_ZERO
  const next = (): number => {
    word = (word + 0x6d2b79f5) | 0
    let t = Math.imul(word ^ (word >>> 15), word | 1)
    t = (t + Math.imul(t ^ (t >>> 7), t | 61)) ^ t
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296
  }
  return Object.assign(next, {
    int: (n: number) => Math.floor(next() * n),
    pick: <T>(list: readonly T[]) => list[Math.floor(next() * list.length)],
    chance: (p: number) => next() < p,
    state: () => word,
  })
}
