// What is gathered from run to run: the points of a level, a week's rewards, and one for every rank.
import type { GiveRecord } from '../../../core/content/rewards.ts'
import { LEVEL_REWARDS, type LevelReward, WEEK_MS, WEEK_REWARDS } from '../../rewards.ts'

const PLATE = 'Последний победитель'

type RankReward = GiveRecord & { readonly pts: number }
const early: RankReward = { pts: 500, items: { exp2: 6 } }
const middle: RankReward = { pts: 1000, jade: 100 }
const late: RankReward = { pts: 500, jade: 50 }

export const META = {
  /** Points of a level, and the highest level. */
  ascPer: 800,
  ascMax: 50,
  /** Points of a cleared run by its rank; a lost one earns this share of them × how far it came. */
  ascWin: [600, 800, 1000, 1300, 1600, 2000, 2300, 2500, 2700],
  ascLoss: 0.5,
  ascQuick: 0.75,
  /** Points that count twice in a week. */
  dbl: 3000,
  /** Points of the week for a cleared run, which are also the most of a week. */
  weekMax: 18000,
  weekQuick: 0.67,
  weekMs: WEEK_MS,
  week: WEEK_REWARDS,
  rank: [early, early, middle, middle, middle, middle, middle, late, late] as readonly RankReward[],
  /** Banknotes: for a cleared run, for one at A5 or above, for a lost one. */
  notesWin: 40,
  notesWinA5: 60,
  notesLoss: 10,
  notesQuick: 2 / 3,
  asc: { ...LEVEL_REWARDS, 40: { plate: PLATE } } as Readonly<Record<number, LevelReward>>,
} as const
