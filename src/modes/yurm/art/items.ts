// The picture of every item of the auto-chess.
import { dark } from '../../../art/colours.ts'
import type { IconPainter } from '../../../art/icons/raster.ts'
import { ITEMS } from '../items/table.ts'
import { bondOf } from '../tables/bonds.ts'
import { BASIC, OTHER } from './basics.ts'
import { paintBond } from './bonds.ts'
import { GEAR } from './gear.ts'
import { corners } from './shapes.ts'
import { USE } from './tools.ts'
import { WEAPONS } from './weapons.ts'

export const ADV_PIC: Readonly<Record<string, IconPainter>> = { ...WEAPONS, ...GEAR }
const PICTURES: Readonly<Record<string, IconPainter>> = { ...BASIC, ...ADV_PIC, ...USE, ...OTHER }

/** A plate in the colour of the bond, with its sign. */
function emblem(bond: string): IconPainter {
  const col = bondOf(bond)?.col ?? '#ffffff'
  return (p) => {
    p.poly('#141018', corners(16, 16, 6, 15))
    p.poly(dark(col, 0.45), corners(16, 16, 6, 15 * 0.86))
    paintBond(p, bond, col, 0.62)
  }
}

/** The painter of an item; nothing when nobody knows it. */
export function itemArt(id: string): IconPainter | undefined {
  if (!Object.hasOwn(ITEMS, id)) return undefined
  const { bond } = ITEMS[id]
  return PICTURES[id] ?? (bond ? emblem(bond) : undefined)
}
