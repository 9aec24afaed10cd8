// The lands of the ship-city: its towns, and what lies below them.
import { DEPTHS } from './depths.ts'
import type { ShipPalette } from './palette.ts'
import { DAY, TOWN } from './town.ts'

export const LANDS: Readonly<Record<string, ShipPalette>> = { ...TOWN, ...DEPTHS }

/** The colours of the land that a placement names, else those of the town by day. */
export const landNamed = (v: unknown): ShipPalette => (typeof v === 'string' && Object.hasOwn(LANDS, v) ? LANDS[v] : DAY)
