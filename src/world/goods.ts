// What a player can own and be given: cones, relics, reward packs.

/** An owned cone. */
export interface ConeItem {
  uid: number
  id: string
  /** Superimposition, 1 to 5. */
  sup: number
  /** Missing on old cones, whose stats follow the wearer's level. */
  lvl?: number
  exp?: number
  asc?: number
  lock?: boolean
}

/** An owned relic piece. */
export interface Relic {
  uid: number
  set: string
  slot: string
  /** The main stat and its value. */
  main: string
  mv: number
  /** Two to four sub-stats. */
  subs: [stat: string, value: number][]
  lvl: number
  /** Locked pieces can't be sold. */
  lock: boolean
  trash: boolean
}

/** A reward pack. An empty one gives nothing. */
export interface GiveRecord {
  readonly jade?: number
  readonly credits?: number
  readonly items?: Readonly<Record<string, number>> | null
  readonly cone?: string
  readonly outfit?: string | readonly string[]
  /** Costumes of the train's mascot. */
  readonly hidreskan?: string | readonly string[]
  /** Phone wallpapers. */
  readonly skin?: string | readonly string[]
  /** How many random relics, for which team level, from which sets. */
  readonly relic?: number
  readonly lvl?: number
  readonly sets?: readonly string[]
  /** Full pairs of planar relics. */
  readonly ornament?: OrnamentGift | readonly OrnamentGift[]
  /** Claims the daily key of the midnight banner. */
  readonly midnight?: boolean
}

export interface OrnamentGift {
  readonly set: string
  /** Relic level. */
  readonly rl: number
  readonly n?: number
}
