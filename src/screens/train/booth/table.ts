// What the conductor has put by for each account level.
import { LEVEL_ASC_ITEMS, LEVEL_TRACE_ITEMS } from '../../../world/growth/level-gifts.ts'
import { TL_MAX } from '../../../world/levels.ts'

const RL_OF_STARS = { 3: 3, 4: 6, 5: 9 } as const

export interface LevelRelic {
  set: string
  slot: string
  stars: keyof typeof RL_OF_STARS
  /** The relic's level. */
  rl: number
}

export interface BoothReward {
  credits: number
  jade?: number
  /** In the order in which the ticket shows them. */
  items?: Record<string, number>
  cone?: string
  relics?: LevelRelic[]
}

type Row = Omit<BoothReward, 'credits'>

const pieces = (set: string, stars: LevelRelic['stars'], ...slots: string[]): LevelRelic[] =>
  slots.map((slot) => ({ set, slot, stars, rl: RL_OF_STARS[stars] }))

const CREDITS_BY_TEN = [2000, 4000, 6000, 8000, 9000, 10_000, 11_000]
const credit = (level: number): number => CREDITS_BY_TEN[Math.ceil(level / 10) - 1]
const tier = (level: number): number => Math.floor((level - 1) / 10) - 1

const EARLY: Readonly<Record<number, Row | undefined>> = {
  2: { items: { exp1: 2 } },
  3: { jade: 50, items: { exp1: 2 } },
  4: { items: { exp1: 2 } },
  5: { items: { pass: 1, exp1: 2 } },
  6: { items: { exp1: 4 } },
  7: { items: { exp1: 2 } },
  8: { jade: 50, items: { exp1: 4 } },
  9: { items: { exp1: 2 } },
  10: { items: { pass: 1, exp1: 4 } },
  11: { items: { exp1: 2 } },
  12: { items: { fuel: 1, exp2: 2, thermos: 3 } },
  13: { jade: 50, items: { exp1: 4 } },
  14: { items: { fuel: 1, exp2: 2 } },
  15: { items: { pass: 1, exp1: 4 } },
  16: { items: { fuel: 1, exp2: 2 } },
  17: { items: { exp1: 4 }, relics: pieces('knight', 3, 'head', 'hands', 'body', 'feet') },
  18: { jade: 50, items: { fuel: 1, exp2: 2 } },
  19: { items: { exp1: 4 } },
  20: { items: { pass: 1, fuel: 1 }, cone: 'postop' },
  21: { items: { exp2: 1 } },
  22: { items: { fuel: 1, exp3: 1 } },
  23: { jade: 100, items: { exp2: 1 } },
  24: { items: { fuel: 1, exp3: 1 } },
  25: { items: { pass: 1, fuel: 1, exp2: 1 } },
  26: { items: { fuel: 1, exp3: 1 }, relics: pieces('passerby', 4, 'head', 'feet') },
  27: { items: { fuel: 1, exp2: 1 }, relics: pieces('passerby', 4, 'hands', 'body') },
  28: { jade: 100, items: { fuel: 1, exp3: 2 } },
  29: { items: { fuel: 1, exp2: 2 } },
  30: { items: { pass: 1, fuel: 1, exp3: 2 } },
}

const LATE_RELICS: Readonly<Record<number, LevelRelic[] | undefined>> = {
  32: pieces('knight', 4, 'head'),
  33: pieces('knight', 4, 'body'),
  34: pieces('knight', 4, 'hands'),
  35: pieces('knight', 4, 'feet'),
  44: pieces('knight', 5, 'head'),
  47: pieces('knight', 5, 'body'),
}

function lateRow(level: number): Row {
  const relics = LATE_RELICS[level]
  return {
    ...(level % 5 === 3 && { jade: 100 }),
    items: { fuel: 1, ...(level % 5 === 0 && { pass: 1 }), [level % 2 ? 'exp2' : 'exp3']: tier(level) + 1 },
    ...(relics && { relics }),
  }
}

function reward(level: number): BoothReward {
  const row = EARLY[level] ?? lateRow(level)
  return { credits: credit(level), ...row, items: { ...row.items, ...LEVEL_TRACE_ITEMS[level], ...LEVEL_ASC_ITEMS[level] } }
}

/** The levels that have a ticket, from the lowest. */
export const REWARD_LEVELS: readonly number[] = Array.from({ length: TL_MAX - 1 }, (_, i) => i + 2)

export const BOOTH_REWARDS: Readonly<Record<number, BoothReward>> = Object.fromEntries(
  REWARD_LEVELS.map((level) => [level, reward(level)]),
)
