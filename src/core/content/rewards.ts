// What the exploration level and the comet event pay.
import type { GiveRecord } from '../../world/goods.ts'

export type { GiveRecord }

export interface LevelGift {
  lvl: number
  give: GiveRecord
}

/** Rewards by exploration level. */
export const GROBRAX_WILL: LevelGift[] = [
  { lvl: 5, give: { items: { pass: 10 } } },
  { lvl: 15, give: { items: { pass: 10 } } },
  { lvl: 25, give: { items: { pass: 10 }, jade: 800 } },
  { lvl: 35, give: { items: { pass: 10 }, jade: 800 } },
  { lvl: 45, give: { items: { pass: 10 }, jade: 800 } },
  { lvl: 55, give: { items: { pass: 10 }, jade: 800 } },
  { lvl: 65, give: { items: { pass: 10 }, jade: 1000 } },
  { lvl: 70, give: { outfit: 'grobrax_trashlord', items: { pass: 10 } } },
]

/** Event passes in each of the comet's seven gifts. */
export const COMET_GIFT = [1, 1, 2, 1, 1, 1, 3]
