// The owned pieces of equipment.
import type { StatKey } from '../core/content/stats.ts'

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
  main: StatKey
  mv: number
  /** Two to four sub-stats. */
  subs: [stat: StatKey, value: number][]
  lvl: number
  /** Locked pieces can't be sold. */
  lock: boolean
  trash: boolean
}
