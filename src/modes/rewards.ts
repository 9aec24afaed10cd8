// The rewards that the modes with a two-hour week share: by advancement level, and by the points of a week.
import type { GiveRecord } from '../core/content/rewards.ts'

/** A title plate in place of goods. */
export type LevelReward = GiveRecord | { plate: string }

const LEVELS: readonly (readonly [reward: GiveRecord, levels: readonly number[]])[] = [
  [{ credits: 15000 }, [1, 11, 18, 21, 31, 41]],
  [{ items: { tears: 24 } }, [2, 12, 22, 29, 42]],
  [{ items: { remains: 60 } }, [3, 13, 19, 23, 33, 43]],
  [{ items: { exp3: 6 } }, [4, 9, 14, 24, 34, 38, 44]],
  [{ jade: 120 }, [5, 15, 20, 30, 35, 45]],
  [{ items: { exp1: 12 } }, [6, 16, 26, 36, 46, 49]],
  [{ items: { exp2: 8 } }, [7, 17, 27, 37, 39, 47]],
  [{ items: { fuelv: 24 } }, [8, 28, 48]],
  [{ items: { tracks: 1 } }, [10, 32]],
  [{ items: { resin: 1 } }, [25, 50]],
]

/** By level; whoever uses them gives the missing level 40, and others if it likes, a plate. */
export const LEVEL_REWARDS: Readonly<Record<number, GiveRecord>> = Object.fromEntries(
  LEVELS.flatMap(([reward, levels]) => levels.map((level) => [level, reward])),
)

/** How long a week is. */
export const WEEK_MS = 2 * 3_600_000

/** Points of the week that each asks for. */
export const WEEK_REWARDS: readonly (readonly [points: number, reward: GiveRecord])[] = [
  [1800, { items: { fuelv: 2 } }],
  [3600, { jade: 60 }],
  [5400, { items: { exp3: 6 } }],
  [7200, { items: { pass: 1 } }],
  [9000, { items: { tears: 30 } }],
  [10800, { credits: 30000 }],
  [12600, { jade: 60 }],
  [14400, { items: { remains: 60 } }],
  [16200, { items: { resin: 1 } }],
  [18000, { items: { tracks: 1 } }],
]

/** Several packs as one. */
export function joined(packs: readonly GiveRecord[]): GiveRecord {
  const sum = { jade: 0, credits: 0, items: {} as Record<string, number> }
  for (const { jade = 0, credits = 0, items } of packs) {
    sum.jade += jade
    sum.credits += credits
    for (const [id, n] of Object.entries(items ?? {})) sum.items[id] = (sum.items[id] ?? 0) + n
  }
  return sum
}
