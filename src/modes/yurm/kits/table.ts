// The kits of the auto-chess: what each unit does in a fight, and what the board says about it.
import type { UnitId } from '../types.ts'
import { type Kits, put } from './kit.ts'
import type { KitRow } from './types.ts'
import { brigevro } from './units/brigevro.ts'
import { express } from './units/express.ts'
import { glusy } from './units/glusy.ts'
import { mabreska } from './units/mabreska.ts'
import { pugrigre } from './units/pugrigre.ts'
import { rupagar } from './units/rupagar.ts'
import { saihy } from './units/saihy.ts'
import { scholars } from './units/scholars.ts'
import { shozham } from './units/shozham.ts'
import { travelers } from './units/travelers.ts'
import { tromito } from './units/tromito.ts'
import { vrofetha } from './units/vrofetha.ts'

const all: Kits = {
  ...{ ...express, ...scholars, ...mabreska, ...brigevro, ...rupagar, ...glusy },
  ...{ ...saihy, ...vrofetha, ...shozham, ...travelers, ...pugrigre, ...tromito },
}

export const KITS: Readonly<Record<UnitId, KitRow>> = Object.fromEntries(Object.entries(all).map(([id, { row }]) => [id, row]))

/** The paragraphs about each unit. */
export const KIT_TEXT: Readonly<Record<UnitId, readonly string[]>> = Object.fromEntries(
  Object.entries(all).map(([id, { lines }]) => [id, lines.map((line) => put(line))]),
)
