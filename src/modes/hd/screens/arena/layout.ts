// Where the parts of the live screen lie, in logical pixels of the 640 band. In the wide layout the field reaches past it.
import type { HdFoe } from '../../types.ts'

/** The field lies between the top bar and the hero's panel. */
export const FY = 20
export const FIELD_H = 372
export const PY = FY + FIELD_H

/** Half of the height at which the camera holds the hero. */
export const HALF_H = FIELD_H / 2

export const SHOP_W = 300
/** The shop's window begins so far below the top of the field. */
export const SHOP_DROP = 10

export const MINI = { w: 120, h: 76, fromRight: 126, drop: 4 } as const

/** Width of a foe's picture. */
export const foeSize = ({ kind, elite, pig }: HdFoe): number => (kind === 'boss' ? 96 : elite ? 64 : pig ? 40 : 48)
