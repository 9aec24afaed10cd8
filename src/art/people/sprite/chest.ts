// What the front of a walking sprite shows on its chest and down to the knees.
import type { AccessoryName } from '../accessories.ts'
import type { Colour, Look } from '../look.ts'
import type { Doll } from './doll.ts'

/**
 * Adds the front of the garment to a trunk that is already painted, and does nothing in the other
 * views. An open coat's inside and lapels come first, then the zip, the coat's own front, the
 * accessories of the DETAILS table and at last the fastenings and collars. Each step may replace
 * cells of the one before, so the order matters. Most places are fixed columns around the middle
 * one, 8, with rows counted from the trunk's top.
 */
const GOLD = '#d8b048'
const RED = '#a01c30'

/**
 * The plain colour is handed to doll.worn as its second argument, and the painter runs only if a
 * colour comes back. Some painters, such as that of 'zqcharm', ignore the colour and use their
 * own.
 */
type Detail = readonly [name: AccessoryName, plain: Colour, paint: (doll: Doll, colour: Colour) => void]

const OPEN: readonly Look['coat'][] = ['jacket', 'long', 'mid', 'robe', 'split']
const LAPELS: readonly Look['collar'][] = ['v', 'hood', 'high', 'bow', 'fur']

/**
 * An openvest is open with any collar. The other coats need a fitting collar too: a jacket with
 * 'v' is open, a jacket with 'shirt' is not.
 */
const isOpen = ({ coat, collar }: Look): boolean => coat === 'openvest' || (OPEN.includes(coat) && LAPELS.includes(collar))

export function chest(doll: Doll): void {
  const { R, look, tones, top, view } = doll
  if (view !== 'front') return
  const open = isOpen(look)
  // The height is capped so that nothing passes row 16: with top 11 it is 5 rows, with top 13 only
  // 4. A bare collar shows this inside without lapels.
  if (open || look.collar === 'bare') R(7, top, 3, Math.min(5, 17 - top), tones.inner)
  if (open) {
    // A split coat prefers its edge colour, then its lining; the others use the trim.
    const lapel = look.coat === 'split' ? look.edge || look.lining || tones.trim : tones.trim
    R(6, top, 1, Math.min(5, 17 - top), lapel)
    R(10, top, 1, Math.min(5, 17 - top), lapel)
  }
  const zip = doll.worn('zip', '#c8ccd4')
  if (zip) R(8, top, 1, 3, zip)
  coatFront(doll)
  // The table's order is the order of painting. When both are worn, 'blackyoke' covers the dark
  // cells that 'armorpad' put on the shoulders, because it stands later.
  for (const [name, plain, paint] of DETAILS) {
    const colour = doll.worn(name, plain)
    if (colour) paint(doll, colour)
  }
  // Collars have to follow the accessories, as a fur or hood collar covers their cells in the top
  // row.
  fastenings(doll)
}

function coatFront(doll: Doll): void {
  const { R, look, tones, top, tx, tw } = doll
  const { trim, skin, innerSh } = tones
  switch (look.coat) {
    case 'raglan':
      R(7, top, 3, 1, look.sleeve || trim)
      break
    case 'avia':
      R(8, top + 1, 1, 3, look.inset || '#6792c4')
      // This coat has its stone even when no gem collar is worn; wearing one only sets the colour.
      R(8, top, 1, 1, doll.worn('gemcollar', '#4a90e0') ?? '#4a90e0')
      break
    case 'ranger':
      R(8, top, 1, 4, trim)
      break
    case 'suit':
      R(8, top, 1, 4, look.neon || trim)
      R(tx, top, 1, 1, look.neon || trim)
      R(tx + tw - 1, top, 1, 1, look.neon2 || '#5ae8f8')
  }
  const tie = doll.worn('tie', '#b02a3a')
  if (tie) {
    // A shirt collar gets a shaded cell on either side of the knot, in columns 7 and 9, and the
    // tie runs between them.
    if (look.collar === 'shirt') {
      R(7, top, 1, 1, innerSh)
      R(9, top, 1, 1, innerSh)
    }
    R(8, top, 1, 3, tie)
  }
  const magia = doll.worn('magia', '#e26396')
  if (magia) {
    R(7, top + 2, 3, 1, magia)
    R(8, top + 2, 1, 1, '#1e1c26')
  }
  if (look.coat === 'heartcorset') {
    // Bare skin replaces the whole top row, including the first cell of a zip or tie painted
    // before.
    R(tx, top, tw, 1, skin)
    R(8, top + 1, 1, 1, look.bow || '#e26396')
    R(8, top + 3, 1, 1, trim)
  }
}

function fastenings(doll: Doll): void {
  const { R, look, tones, top } = doll
  const { trim, inner } = tones
  if (look.coat === 'closed') R(8, top + 1, 1, 4, trim)
  if (look.coat === 'parka') R(8, top, 1, 1, inner)
  if (look.coat === 'tabard') {
    R(7, top, 3, 2, inner)
    R(8, top + 2, 1, 1, trim)
  }
  const clasps = doll.worn('clasps', GOLD)
  if (clasps) {
    R(6, top, 1, 2, clasps)
    R(10, top, 1, 2, clasps)
  }
  // The collar covers columns 5 to 11 of the top row, so only the lower cell of each clasp still
  // shows beneath it.
  if (look.collar === 'fur') R(5, top, 7, 1, trim)
  if (look.collar === 'hood') R(5, top, 7, 1, inner)
}

/**
 * The table is read when chest is called, not while the module loads, so it can stand below the
 * functions that use it. Rows counted from top move with the trunk, while plain numbers such as 15
 * stay where they are.
 */
const DETAILS: readonly Detail[] = [
  [
    'chestpouch',
    '#8a5a3a',
    ({ R, top }, colour) => {
      R(6, top + 1, 3, 2, colour)
      R(9, top + 3, 2, 1, colour)
    },
  ],
  ['chevron', '#5ac08a', ({ R, top }, colour) => R(10, top + 1, 1, 1, colour)],
  ['iceemblem', '#62c4f4', ({ R, top }, colour) => R(8, top + 1, 1, 3, colour)],
  ['apronw', '#f4f4f8', ({ R }, colour) => R(6, 15, 4, 4, colour)],
  [
    'starorb',
    '#7a3ae0',
    ({ R, top }, colour) => {
      R(7, top + 1, 2, 1, GOLD)
      R(7, top + 2, 2, 1, '#7a3ae0')
      // Only this lower part takes the worn colour; the two rows above keep theirs.
      R(7, top + 5, 2, 3, colour)
    },
  ],
  [
    'zqcharm',
    GOLD,
    ({ R, top }) => {
      R(7, top + 1, 2, 2, '#2aa8b0')
      R(7, top + 3, 1, 2, '#c8302a')
      R(11, top + 5, 2, 2, GOLD)
    },
  ],
  [
    'lunarbodice',
    GOLD,
    ({ R, top }) => {
      R(7, top + 4, 2, 2, '#e8eef8')
      R(7, top + 6, 2, 3, '#14141c')
    },
  ],
  [
    'klarmor',
    '#5a4a8a',
    ({ R, look, top }, colour) => {
      R(6, top + 1, 5, 4, colour)
      R(7, top + 5, 3, 1, GOLD)
      // A plate hangs at each hip, in columns 3 and 4 and in 12 and 13.
      for (const x of [3, 12]) R(x, top + 6, 2, 4, look.inner || '#ecebe6')
    },
  ],
  ['lionpad', GOLD, ({ R, top }, colour) => R(1, top, 3, 2, colour)],
  [
    'qvdrape',
    GOLD,
    ({ R, top }, colour) => {
      // The index serves as the row, so the cloth falls slantwise: columns 6 and 7 in row top, 7
      // and 8 in the next, then 9 and 10, then 10 and 11.
      for (const [i, x] of [6, 7, 9, 10].entries()) R(x, top + i, 2, 1, colour)
      R(5, top, 1, 1, GOLD)
      R(13, top + 1, 2, 1, colour)
    },
  ],
  [
    'qvtassels',
    GOLD,
    ({ R, top }, colour) => {
      R(5, top + 4, 7, 1, '#26262c')
      R(5, top + 5, 1, 3, colour)
      R(11, top + 5, 1, 3, colour)
    },
  ],
  [
    'dxfront',
    '#2a8a80',
    ({ R, tones: { skin }, top }, colour) => {
      R(8, top, 1, 1, skin)
      R(8, top + 1, 1, 2, colour)
      R(13, top, 2, 1, skin)
      R(13, top + 1, 2, 1, colour)
      R(2, top + 2, 1, 2, '#c8303a')
    },
  ],
  [
    'dxsash',
    '#2a8a80',
    ({ R, top }, colour) => {
      R(5, top + 3, 7, 1, colour)
      R(8, top + 3, 1, 1, '#5ae0e8')
      R(4, top + 4, 1, 4, colour)
      R(12, top + 4, 1, 4, colour)
      R(10, top + 4, 1, 2, '#eef0ee')
    },
  ],
  [
    'nfarmor',
    '#c8ccd8',
    ({ R, top }, colour) => {
      R(6, top, 5, 2, colour)
      R(8, top, 1, 2, GOLD)
      R(5, top + 2, 7, 1, '#26222a')
      R(7, top + 3, 1, 1, '#d8283a')
      R(2, top, 2, 2, colour)
      R(13, top, 2, 2, colour)
      R(1, top - 1, 1, 1, GOLD)
      R(15, top - 1, 1, 1, GOLD)
    },
  ],
  [
    'ratoga',
    GOLD,
    ({ R, tones: { skin }, top }) => {
      const blue = '#3a48c0'
      const white = '#f2f2f4'
      R(8, top, 1, 1, skin)
      R(6, top, 1, 4, blue)
      R(2, top, 2, 3, blue)
      R(2, top - 1, 2, 1, GOLD)
      R(10, top, 1, 2, white)
      // The white band replaces the last cell of the blue strip, and the gold clasp then replaces
      // the band's middle, so the three keep this order.
      R(5, top + 3, 7, 1, white)
      R(8, top + 3, 1, 1, GOLD)
      R(11, top + 4, 2, 3, white)
      R(13, top, 2, 3, skin)
    },
  ],
  [
    'charmpanel',
    '#8a2438',
    ({ R }, colour) => {
      R(7, 15, 3, 6, colour)
      R(8, 16, 1, 1, RED)
      R(8, 18, 1, 1, RED)
    },
  ],
  [
    'hipbow',
    '#c8303a',
    ({ R }, colour) => {
      R(10, 14, 2, 1, colour)
      R(11, 15, 1, 2, '#f0c040')
    },
  ],
  [
    'sealpanel',
    '#f0e8d0',
    ({ R }, colour) => {
      R(7, 15, 3, 6, colour)
      R(8, 18, 1, 1, '#d8b050')
      R(8, 19, 1, 1, RED)
    },
  ],
  [
    'lotussash',
    '#e26396',
    ({ R, top }, colour) => {
      R(6, top + 4, 5, 1, colour)
      R(8, top + 4, 1, 1, '#d8b050')
    },
  ],
  [
    'armorpad',
    GOLD,
    ({ R, top, tx, tw }, colour) => {
      // Measured from the trunk's edges: with tx 4 and tw 9 the dark cells are 4, 5, 11 and 12,
      // and the coloured ones sit just outside in 3 and 13.
      R(tx, top, 2, 1, '#1c1a22')
      R(tx + tw - 2, top, 2, 1, '#1c1a22')
      R(tx - 1, top, 1, 1, colour)
      R(tx + tw, top, 1, 1, colour)
    },
  ],
  ['onimask', '#c8303a', ({ R, top }, colour) => R(8, top + 4, 1, 1, colour)],
  [
    'cravat',
    '#f4f2f2',
    ({ R, top }, colour) => {
      R(7, top + 1, 3, 1, colour)
      R(8, top + 2, 1, 2, colour)
    },
  ],
  [
    'blackyoke',
    '#1e1c24',
    ({ R, top, tx, tw }, colour) => {
      R(tx, top, 2, 2, colour)
      R(tx + tw - 2, top, 2, 2, colour)
    },
  ],
  ['vestv', '#f4f2f2', ({ R, top }, colour) => R(7, top + 1, 3, 2, colour)],
  ['stars', '#f0d050', ({ R, top }, colour) => R(9, top + 2, 1, 1, colour)],
  [
    'flap',
    '#3a3a44',
    ({ R, top }, colour) => {
      R(7, top + 3, 3, 1, colour)
      R(6, 15, 2, 2, colour)
    },
  ],
  [
    'hipbelt',
    '#8a5a3a',
    ({ R, top }, colour) => {
      // The belt hangs aslant: with top 10 its left half lies in row 14 and its right half in row
      // 15.
      R(7, top + 4, 2, 1, colour)
      R(9, 15, 2, 1, colour)
    },
  ],
  [
    'waistcorset',
    '#3a3444',
    ({ R, top }, colour) => {
      R(5, top + 4, 7, 2, colour)
      R(8, top + 4, 1, 1, '#d8b050')
    },
  ],
]
