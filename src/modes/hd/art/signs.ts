// The small signs of the arena: ability slots, attributes, kinds of attack and armour, and the devices of the shop.
import { hole, thick } from '../../../art/icons/kit.ts'
import { GRID, type IconPainter, type IconPen } from '../../../art/icons/raster.ts'
import type { Pen } from '../../../art/pen.ts'
import { ATTR_COL } from '../tables/constants.ts'
import type { HdArmor, HdAttack, HdAttr, HdPart } from '../types.ts'

/**
 * The dark tone laid over a coloured shape to draw its details: the cross of `int` and the bars of
 * the armour signs.
 */
const INK = '#05060e'
const GOLD = '#ffd471'

/** The corners of a star around (x, y), alternately `long` and `short` away, the first of them at `turn` radians. */
function star(x: number, y: number, points: number, long: number, short: number, turn = -Math.PI / 2): number[] {
  // Even corners lie `long` away and odd ones `short`, and the angle grows by half a point's share
  // of the circle. With the default `turn` the first corner points straight up: star(8, 8, 5, 7,
  // 3) starts at (8, 1) and goes on in steps of 36 degrees.
  return Array.from({ length: 2 * points }, (_, i) => [i % 2 ? short : long, turn + (i * Math.PI) / points] as const).flatMap(
    ([r, angle]) => [x + r * Math.cos(angle), y + r * Math.sin(angle)],
  )
}

/** A painter on a grid of `units` × `units`. */
const on =
  (units: number, paint: (p: Pen) => void): IconPainter =>
  (p: IconPen) =>
    paint(p.inner(GRID / units, 0, 0))

/** A gold ring around (x, y), open in the middle or filled with `inside`. */
function ring(p: Pen, x: number, y: number, r: number, w: number, inside?: string): void {
  // The gold disc comes first and its middle is then painted over or cut out, so `r` runs along
  // the centre of the band: 4.5 with a width of 1.5 gives radii of 5.25 and 3.75.
  p.ell(GOLD, x, y, r + w / 2, r + w / 2)
  if (inside) p.ell(inside, x, y, r - w / 2, r - w / 2)
  else hole(p, x, y, r - w / 2, r - w / 2)
}

// ---- Ability slots

const SLOTS: Readonly<Record<HdPart, readonly number[]>> = {
  q: [2, 14, 4, 12, 12, 4, 14, 2, 13, 6, 5, 14],
  e: star(8, 8, 5, 7, 3),
  t: [8, 1, 15, 8, 8, 15, 1, 8],
  r: star(8, 8, 8, 8, 3, 0),
}

/**
 * A slot without a shape of its own gets the star of `r`; the cast merely lets a plain string
 * index the table.
 */
export const slotSign = (slot: string, colour: string): IconPainter =>
  on(16, (p) => p.poly(colour, SLOTS[slot as HdPart] ?? SLOTS.r))

// ---- Attributes, attack, armour

const ATTRS: Readonly<Record<HdAttr, (p: Pen, colour: string) => void>> = {
  str(p, colour) {
    p.poly(colour, [1, 5, 4, 2, 8, 2, 11, 5, 11, 10, 1, 10])
  },
  agi(p, colour) {
    p.poly(colour, [1, 11, 6, 1, 8, 5, 11, 1, 9, 11])
  },
  int(p, colour) {
    p.ell(colour, 6, 6, 5, 5)
    p.rect(INK, 5, 3, 2, 6)
    p.rect(INK, 3, 5, 6, 2)
  },
}

/**
 * `attr` must be a key of the table, so there is no fallback here, unlike the signs that take a
 * plain string.
 */
export const attrSign = (attr: HdAttr): IconPainter => on(12, (p) => ATTRS[attr](p, ATTR_COL[attr]))

const ATTACKS: Readonly<Record<HdAttack, (p: Pen) => void>> = {
  weapon(p) {
    thick(p, '#dde2f0', [2, 10, 10, 2], 1.5)
    thick(p, '#dde2f0', [3, 6, 6, 9], 1.5)
  },
  magic(p) {
    // These are centres, 4 units from the middle of the grid at (6, 6); taking 1 off both
    // coordinates centres a 2 × 2 square on its point.
    for (const [x, y] of [
      [10, 6],
      [6, 10],
      [2, 6],
      [6, 2],
    ] as const)
      p.rect('#c07aff', x - 1, y - 1, 2, 2)
    p.rect('#ffffff', 5, 5, 2, 2)
  },
  divine(p) {
    ring(p, 6, 6, 4.5, 1.5)
    // The bar must follow the ring, whose open middle would otherwise be cut out of it.
    p.rect(GOLD, 5, 1, 2, 10)
  },
}

/**
 * An unknown attack gets the sign of `divine`, and the choice is made when the sign is created,
 * not when it is painted.
 */
export const attackSign = (type: string): IconPainter => on(12, ATTACKS[type as HdAttack] ?? ATTACKS.divine)

const ARMOURS: Readonly<Record<HdArmor, readonly [colour: string, bars: number]>> = {
  none: ['#3a3e50', 0],
  light: ['#8aa0c0', 1],
  medium: ['#9aa8b8', 2],
  heavy: ['#c0c8d8', 3],
  divine: [GOLD, 3],
}

export const armourSign = (type: string): IconPainter =>
  on(12, (p) => {
    // An unknown type takes the colour of `none` and no bars, but not the red stroke below, which
    // tests the type itself.
    const [colour, bars] = ARMOURS[type as HdArmor] ?? ARMOURS.none
    p.poly(colour, [6, 1, 11, 3, 10, 8, 6, 11, 2, 8, 1, 3])
    // Bars one unit high with a gap of one between them: three of them lie at y = 4, 6 and 8.
    for (let i = 0; i < bars; i++) p.rect(INK, 4, 4 + 2 * i, 4, 1)
    if (type === 'none') thick(p, '#ff5a4a', [3, 3, 9, 9], 1.4)
  })

// ---- Devices

const DEVICES: Readonly<Record<string, (p: Pen) => void>> = {
  grenade(p) {
    p.ell('#4a7a42', 12, 14, 7, 7)
    p.rect('#9ac08a', 8, 10, 3, 3)
    p.rect('#a8b0c0', 10, 4, 4, 4)
    p.rect('#a8b0c0', 14, 3, 5, 2)
    // The ring is filled with the colour of the square that `deviceSign` lays down, so it looks
    // open without a hole in that square.
    ring(p, 18, 6, 2.5, 1, '#141830')
  },
  anchor(p) {
    const steel = '#9ad0ff'
    // Nine points from 45 to 135 degrees around (12, 12). As y grows downward, this is the lower
    // arc, from about (17.7, 17.7) through (12, 20) to (6.3, 17.7).
    const arc = Array.from({ length: 9 }, (_, i) => Math.PI / 4 + (i * Math.PI) / 16).flatMap((angle) => [
      12 + 8 * Math.cos(angle),
      12 + 8 * Math.sin(angle),
    ])
    thick(p, steel, arc, 2.5)
    thick(p, steel, [12, 4, 12, 19], 2.5)
    thick(p, steel, [7, 8, 17, 8], 2.5)
    p.ell(GOLD, 12, 4, 2.5, 2.5)
  },
  garrison(p) {
    const cream = '#f4ecd2'
    const shield = [12, 3, 20, 6, 19, 14, 12, 21, 5, 14, 4, 6]
    p.poly('#3a6ac8', shield)
    // The first corner is repeated at the end so that the outline closes.
    thick(p, cream, [...shield, 12, 3], 1)
    p.rect(cream, 11, 7, 2, 9)
    p.rect(cream, 8, 10, 8, 2)
  },
  rz_key(p) {
    p.rect('#4a2a7a', 4, 6, 16, 12)
    p.rect('#c07aff', 6, 8, 12, 2)
    p.rect('#c07aff', 6, 12, 8, 2)
    p.rect('#5aff9a', 15, 12, 3, 4)
    p.rect('#8a90a4', 10, 18, 4, 3)
  },
  probe(p) {
    p.rect('#8a5a34', 11, 3, 2, 16)
    p.poly('#ff9a3a', [12, 21, 8, 15, 16, 15])
    p.ell('#5ae07a', 12, 6, 4, 4)
    p.rect('#ffffff', 11, 4, 2, 2)
  },
  quyples(p) {
    p.ell('#ffd23a', 12, 14, 8, 6)
    p.rect('#fff0a0', 8, 11, 8, 3)
    p.rect('#ff8ab0', 18, 13, 3, 3)
    p.rect('#2a1a08', 10, 7, 4, 2)
    p.rect('#2a1a08', 9, 12, 1, 1)
  },
  gold_watch(p) {
    p.ell(GOLD, 12, 13, 7, 7)
    p.ell('#fff6dc', 12, 13, 5, 5)
    p.rect('#2a1a08', 11, 9, 2, 5)
    p.rect('#2a1a08', 12, 13, 4, 1)
    p.rect(GOLD, 10, 3, 4, 3)
  },
}

/** The device on a dark square, which is all that is seen of an unknown one. */
export const deviceSign = (id: string): IconPainter =>
  on(24, (p) => {
    p.rect('#141830', 0, 0, 24, 24)
    DEVICES[id]?.(p)
  })
