// Cones: the equipment cards of the heroes.
import type { PathId } from '../elements.ts'
import type { BonusStat } from './stats.ts'

export interface ConeDef {
  name: string
  /** Bonus and passive act only on a wearer of the same Path. */
  path: PathId
  rarity: 3 | 4 | 5
  /** Catalogue number of the card. */
  ref: number
  /** Stats at level 1; fractions count. */
  stats: { hp: number; atk: number; def: number }
  /** Title of the passive. */
  skill?: string
  /** Description with marks: `#2%` is the second parameter as a percentage. */
  tpl?: string
  /** Five rows of parameters, one a superimposition. */
  p?: number[][]
  /** Written from `tpl` where there is one. */
  text: string
  /** With `p` a parameter number (from 1) for each stat; without it the value itself. */
  bonus: Partial<Record<BonusStat, number>>
  /** Names the passive; the cone's own id for most. */
  fx: string
  /** Whose signature cone it is. */
  sig?: string
  /** Lore, paragraphs on lines of their own. */
  desc?: string
  /** The station shop can raise its superimposition. */
  kaiskyn?: boolean
}

/** A cone as it is written down: `text` may come from `tpl`. */
export type ConeRow = Omit<ConeDef, 'text'> & { text?: string }

export const CONES: Record<string, ConeDef> = {}
