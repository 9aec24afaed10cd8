// Cones: the equipment cards of the heroes.
import type { PathId } from '../elements.ts'
import { labPut } from '../lab.ts'
import { biveCones } from './cones/bive.ts'
import { gadratesCones } from './cones/gadrates.ts'
import { glaiklorCones } from './cones/glaiklor.ts'
import { glaiquaCones } from './cones/glaiqua.ts'
import { hiddenCones } from './cones/hidden.ts'
import { nydenCones } from './cones/nyden.ts'
import { sasilCones } from './cones/sasil.ts'
import { shyhaxCones } from './cones/shyhax.ts'
import { vagrenCones } from './cones/vagren.ts'
import { zebrathCones } from './cones/zebrath.ts'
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
  /** A special order: the item `kaiskyn_sup` raises its superimposition, and no copy does. */
  kaiskyn?: boolean
}

/** A cone as it is written down: `text` may come from `tpl`. */
export type ConeRow = Omit<ConeDef, 'text'> & { text?: string }

const rows: Record<string, ConeRow> = {
  ...shyhaxCones,
  ...sasilCones,
  ...nydenCones,
  ...biveCones,
  ...zebrathCones,
  ...glaiquaCones,
  ...gadratesCones,
  ...vagrenCones,
  ...glaiklorCones,
  ...hiddenCones,
}

export const CONES: Record<string, ConeDef> = {}

for (const [id, row] of Object.entries(rows)) labPut(CONES, id, { ...row, text: row.text ?? '' })
