// What hangs behind the body of a walking sprite: veils, tails, capes, a staff.
import { dark, light } from '../../colours.ts'
import type { Doll } from './doll.ts'

/**
 * Paints what hangs from the head, back and shoulders, choosing cells by view. The tails go on
 * before the legs and trunk, which then cover whatever they overlap. The witch's cape is split in
 * two: its lining belongs behind the body, its outside goes over the arms. A piece for which
 * doll.worn gives no colour is skipped, and fallback colours come from the look or the tones.
 */
export function tails(doll: Doll): void {
  const { R, look, flat, view, oy } = doll
  const veil = doll.worn('veil', '#f0eaf4')
  if (veil) {
    if (view === 'back') R(3, 3 + oy, 11, 15, veil)
    else if (view === 'front') {
      R(2, 4 + oy, 2, 13, veil)
      R(13, 4 + oy, 2, 13, veil)
    } else R(doll.facing(10, 2), 3 + oy, 5, 14, veil)
  }
  const cat = doll.worn('cattail', '#8a6a4a')
  if (cat) {
    // The spot's column is the one the tail curls into, x + curl: 3 + (-1) = 2 in the right view.
    // It is painted after the tail because it replaces a cell of it.
    const [x, spot] = { front: [2, 3], back: [8, 9], left: [12, 13], right: [3, 2] }[view] as [number, number]
    const curl = view === 'right' ? -1 : 1
    R(x, 15, 1, 2, cat)
    R(x + curl, 16, 1, 2, cat)
    R(x, 17, 1, 3, cat)
    R(spot, 17, 1, 1, look.spot || '#4a3424')
    if (view === 'right') R(4, 15, 1, 1, cat)
  }
  const cape = doll.worn('racape', '#f2f2f4')
  if (cape) {
    if (flat) R(view === 'front' ? 1 : 13, 13, 2, 6, cape)
    else if (view === 'right') R(4, 13, 3, 6, cape)
  }
  const ghost = doll.worn('ghosttail', '#5ad8a0')
  if (ghost) {
    // The ghost tail's tip follows the worn colour, while the dragon tail's tip below is fixed.
    const tip = light(ghost, 0.4)
    if (view === 'front') {
      R(12, 15, 3, 4, ghost)
      R(14, 14, 1, 1, tip)
    } else if (view === 'back') {
      R(7, 14, 4, 5, ghost)
      R(10, 14, 1, 2, tip)
    } else {
      R(doll.facing(12, 1), 15, 4, 4, ghost)
      R(doll.facing(15, 1), 14, 1, 2, tip)
    }
  }
  const dragon = doll.worn('dragontail', '#3a78c8')
  if (dragon) {
    const tip = '#eef2fa'
    if (view === 'front') {
      R(13, 15, 2, 4, dragon)
      R(14, 15, 1, 1, tip)
    } else if (view === 'back') {
      R(7, 14, 3, 5, dragon)
      R(7, 19, 3, 1, tip)
    } else {
      R(doll.facing(12, 1), 16, 4, 3, dragon)
      R(doll.facing(15, 1), 15, 1, 2, tip)
    }
  }
  const rings = look.back === 'twin' && doll.worn('braidrings', '#e0b84a')
  if (rings) {
    if (flat) {
      R(1, 13, 3, 1, rings)
      R(12, 13, 3, 1, rings)
    } else R(doll.facing(9, 3), 13, 3, 1, rings)
  }
}

/** The shoulder cape from behind and its inner side from elsewhere. */
export function cape(doll: Doll): void {
  const { R, look, tones, flat, view, oy } = doll
  const { top, trim } = tones
  const lining = look.sleeve ? top : look.lining || trim
  // Taking oy off the height cancels its shift of the upper edge, so the hem stays put: with oy 1
  // the back fills rows 12 to 20, with oy 0 rows 11 to 20.
  if (view === 'back') R(3, 11 + oy, 11, 10 - oy, top)
  else if (flat) {
    R(2, 11 + oy, 2, 9 - oy, lining)
    R(13, 11 + oy, 2, 9 - oy, lining)
    R(1, 11 + oy, 1, 8 - oy, top)
    R(15, 11 + oy, 1, 8 - oy, top)
  } else {
    R(doll.facing(10, 3), 11 + oy, 3, 9 - oy, lining)
    R(doll.facing(12, 3), 11 + oy, 1, 9 - oy, top)
  }
}

/** The inner side of a witch's cape, behind the body. */
export function witchCapeInside(doll: Doll): void {
  const { R, look, tones, flat, view, oy } = doll
  const colour = doll.worn('witchcape', '#221e26')
  // From behind only the outside shows, and witchCape paints that.
  if (!colour || view === 'back') return
  const lining = look.capeIn || '#6e4a52'
  const trim = look.capeTrim || tones.trim
  if (flat) {
    R(1, 12 + oy, 3, 8 - oy, lining)
    R(13, 12 + oy, 3, 8 - oy, dark(lining, 0.18))
    R(1, 12 + oy, 1, 7 - oy, colour)
    R(15, 12 + oy, 1, 7 - oy, colour)
    R(1, 20, 3, 1, trim)
    R(13, 20, 3, 1, trim)
  } else {
    R(doll.facing(10, 3), 11 + oy, 4, 9 - oy, lining)
    // The outer colour replaces the lining's outermost column, 13 of 10 to 13 or 3 of 3 to 6, so
    // it must come second.
    R(doll.facing(13, 3), 11 + oy, 1, 9 - oy, colour)
    R(doll.facing(10, 3), 20, 4, 1, trim)
  }
}

/** The same cape from outside. */
export function witchCape(doll: Doll): void {
  const { R, look, tones, view, oy, top, tx, tw } = doll
  const colour = doll.worn('witchcape', '#221e26')
  if (!colour) return
  const trim = look.capeTrim || tones.trim
  if (view === 'back') {
    R(2, 11 + oy, 13, 9 - oy, colour)
    R(9, 11 + oy, 6, 9 - oy, dark(colour, 0.16))
    R(2, 20, 13, 1, trim)
    // Steps of two make x % 4 alternate between 2 and 0, so the cells zigzag above the hem: column
    // 2 in row 18, column 4 in row 19, column 6 in row 18.
    if (look.capeZig) for (let x = 2; x <= 14; x += 2) R(x, x % 4 ? 18 : 19, 1, 1, look.capeZig)
  } else if (view === 'front') {
    R(tx - 1, top, 2, 1, colour)
    R(tx + tw - 1, top, 2, 1, dark(colour, 0.16))
    // The trim replaces the inner of the two cells on each shoulder and leaves one cell of cape
    // outside the trunk.
    R(tx, top, 1, 1, trim)
    R(tx + tw - 1, top, 1, 1, trim)
  } else R(doll.facing(9, 6), top, 2, 1, trim)
}

export function staff(doll: Doll): void {
  const { R, flat, view } = doll
  const wood = doll.worn('mstaff', '#6a4a3a')
  if (!wood) return
  const orb = '#e0304a'
  if (flat) {
    R(view === 'front' ? 2 : 14, 1, 1, 20, wood)
    R(view === 'front' ? 1 : 14, 0, 2, 1, wood)
    R(view === 'front' ? 1 : 15, 1, 1, 1, orb)
  } else {
    R(doll.facing(9, 7), 1, 1, 20, wood)
    R(doll.facing(8, 7), 0, 2, 1, wood)
    // Column 8 suits both directions: the pole stands in 9 or 7, and the orb sits beside it under
    // the crosspiece.
    R(8, 1, 1, 1, orb)
  }
}
