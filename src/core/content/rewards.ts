// The reward pack that quests, letters, chests and events pay.

export interface OrnamentGift {
  set: string
  /** Relic level. */
  rl: number
  /** Number of full pairs; 1 when absent. */
  n?: number
}

/** Everything is optional; an empty record grants nothing. */
export interface GiveRecord {
  jade?: number
  credits?: number
  /** Item id to count. */
  items?: Record<string, number> | null
  cone?: string
  outfit?: string | string[]
  /** Costumes of the conductor. */
  hidreskan?: string | string[]
  /** Phone wallpapers. */
  skin?: string | string[]
  /** Number of random cavern relics, their team level and the sets that they come from. */
  relic?: number
  lvl?: number
  sets?: string[]
  ornament?: OrnamentGift | OrnamentGift[]
  /** Claims the day's midnight key. */
  midnight?: boolean
}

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
