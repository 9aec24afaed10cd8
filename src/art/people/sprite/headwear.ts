// What walking sprites wear on the head. Rows count from the top of the hair.
import type { AccessoryName } from '../accessories.ts'
import type { Colour } from '../look.ts'
import type { Doll } from './doll.ts'
import { HATS, TALL_HATS } from './hats.ts'
import { MASKS } from './masks.ts'

/**
 * The name is looked up on the doll, `plain` is the colour used when the look gives none, and
 * `paint` gets the hair's top row as y. Pieces worn on the body ignore y.
 */
export type HeadPiece = readonly [name: AccessoryName, plain: Colour, paint: (doll: Doll, colour: Colour, y: number) => void]

export function headwear(doll: Doll): void {
  for (const [name, plain, paint] of PIECES) {
    // Painters expect a string, so a missing colour becomes an empty one. Painters such as the
    // bun's test for that.
    if (doll.has(name)) paint(doll, doll.worn(name, plain) ?? '', doll.hy)
    // The tail is painted at this place in the order whether or not a hat is worn: over the hat,
    // under all later pieces. Removing or renaming the 'hat' entry would make high tails
    // disappear.
    if (name === 'hat') highTail(doll)
  }
}

/** The tie of a high tail; from behind the tail itself. */
function highTail({ R, look, tones, hy, view }: Doll): void {
  if (look.back !== 'hightail') return
  const { hair, hairSh, tips } = tones
  R(6, hy - 2, 4, 2, hair)
  R(7, hy - 2, 2, 1, hairSh)
  if (view !== 'back') return
  R(7, hy + 6, 3, 10, hair)
  R(8, hy + 7, 1, 8, hairSh)
  // The tail covers rows hy + 6 to hy + 15. The tips take its last three rows and are painted
  // last, over the end of the shaded stripe.
  if (tips) R(7, hy + 13, 3, 3, tips)
}

const EARS: readonly HeadPiece[] = [
  [
    'foxears',
    '#b87848',
    ({ R, view }, colour, y) => {
      for (const [x, tip, inner] of [
        [3, 3, 4],
        [12, 13, 12],
      ] as const) {
        R(x, y - 3, 2, 3, colour)
        R(tip, y - 4, 1, 1, colour)
        if (view !== 'back') R(inner, y - 2, 1, 1, '#d8ccd4')
      }
    },
  ],
  [
    'horns',
    '#b8d8e8',
    ({ R }, colour, y) => {
      R(4, y - 2, 1, 2, colour)
      R(12, y - 2, 1, 2, colour)
      R(3, y - 3, 1, 1, colour)
      R(13, y - 3, 1, 1, colour)
    },
  ],
  [
    'sweephorns',
    '#2a2630',
    ({ R }, colour, y) => {
      // The second number is the tip's column, one cell inwards: 2 leans to 3 and 13 to 12.
      for (const [x, tip] of [
        [2, 3],
        [13, 12],
      ] as const) {
        R(x, y - 1, 1, 3, colour)
        R(tip, y - 2, 1, 1, '#9a1c2c')
      }
    },
  ],
]

const GLASS: readonly HeadPiece[] = [
  ['glasses', '#20202a', glasses],
  ['roundglasses', '#20202a', glasses],
  [
    'bubble',
    '#a8d8f0',
    ({ R }, colour, y) => {
      // Only the top and two sides are painted, so the head stays visible inside the bubble.
      R(1, y - 2, 15, 1, colour)
      R(1, y - 2, 1, 11, colour)
      R(15, y - 2, 1, 11, colour)
      R(3, y - 1, 1, 1, '#ffffff')
    },
  ],
]

function glasses(doll: Doll, colour: Colour, y: number): void {
  const { R, view } = doll
  if (view === 'front') R(5, y + 5, 7, 1, colour)
  else if (view !== 'back') R(doll.facing(4, 9), y + 5, 4, 1, colour)
}

const HAIR_PIECES: readonly HeadPiece[] = [
  [
    'xclips',
    '#d82c3c',
    (doll, colour, y) => {
      const { R, view } = doll
      if (view === 'front') {
        R(4, y + 3, 1, 1, colour)
        R(12, y + 3, 1, 1, colour)
      } else if (view !== 'back') R(doll.facing(5, 11), y + 3, 1, 1, colour)
    },
  ],
  [
    'rzflowers',
    '#f8f4ec',
    ({ R, view }, colour, y) => {
      if (view === 'back') return
      // The index from entries() is the row offset. From the left the flowers start at columns 4,
      // 7 and 2 in rows y, y + 1 and y + 2.
      for (const [row, x] of (view === 'left' ? [4, 7, 2] : [8, 11, 13]).entries()) R(x, y + row, 2, 1, colour)
    },
  ],
  ['rztuft', '#f4f0fc', ({ R, view }, colour, y) => R(view === 'left' ? 2 : 12, y - 2, 3, 2, colour)],
]

const BOWS: readonly HeadPiece[] = [
  ['goggles', '#5a4a3a', ({ R }, colour, y) => R(3, y, 11, 1, colour)],
  [
    'hairbow',
    '#c8303a',
    ({ R }, colour, y) => {
      R(1, y - 2, 2, 2, colour)
      R(4, y - 2, 2, 2, colour)
    },
  ],
  [
    'heartbow',
    '#e26396',
    (doll, colour, y) => {
      // All parts are placed relative to this column. With 2, the white loops cover 2 to 3 and 5
      // to 6, the knot is at 4, and the coloured lower cells at 3 and 5 overlap the loops, so they
      // come last.
      const at = doll.flat ? 2 : doll.facing(9, 4)
      doll.R(at, y - 2, 2, 2, '#fbf4f8')
      doll.R(at + 3, y - 2, 2, 2, '#fbf4f8')
      doll.R(at + 2, y - 2, 1, 2, colour)
      doll.R(at + 1, y - 1, 1, 1, colour)
      doll.R(at + 3, y - 1, 1, 1, colour)
    },
  ],
  [
    'twintails',
    '',
    ({ R, tones: { hair, hairSh }, flat, view }, _, y) => {
      // Both tails show from the front and back; in profile there is one, at the back of the head.
      if (flat) {
        R(1, y - 1, 2, 5, hair)
        R(13, y - 1, 2, 5, hair)
        R(1, y + 3, 1, 3, hairSh)
        R(14, y + 3, 1, 3, hairSh)
      } else {
        R(view === 'right' ? 2 : 11, y, 3, 2, hair)
        R(view === 'right' ? 2 : 12, y + 2, 2, 4, hairSh)
      }
    },
  ],
  [
    'sidetail',
    '',
    ({ R, tones: { hair, hairSh }, view }, _, y) => {
      if (view === 'front') {
        R(13, y - 1, 2, 5, hair)
        R(14, y + 3, 1, 3, hairSh)
      } else if (view === 'back') {
        // Columns 2 to 3 here mirror 13 to 14 in the front view, so the tail stays on the same
        // side of the person when they turn around.
        R(2, y - 1, 2, 5, hair)
        R(2, y + 3, 1, 3, hairSh)
      } else if (view === 'right') {
        R(2, y, 3, 2, hair)
        R(2, y + 2, 2, 4, hairSh)
      } else R(11, y - 1, 3, 1, hair)
    },
  ],
  [
    'hairloop',
    '#3a78e0',
    (doll, colour, y) => {
      const { R, tones, flat } = doll
      const x = doll.view === 'left' ? 7 : 8
      R(x, y - 3, 3, 1, tones.hair)
      R(x, y - 2, 1, 1, tones.hair)
      R(x + 2, y - 2, 1, 2, tones.hairSh)
      R(x, y - 1, 2, 1, colour)
      if (flat) R(x + 2, y - 1, 1, 1, '#f0c050')
    },
  ],
  [
    'bun',
    '',
    ({ R, tones, view }, colour, y) => {
      const x = { left: 11, right: 3, back: 3, front: 12 }[view]
      R(x, y - 1, 3, 3, tones.hair)
      R(x + 1, y - 1, 1, 1, tones.hairHi)
      // With no colour of its own the bun arrives with an empty string and gets no ribbon. The
      // ribbon goes on the outer column: a bun at 11 has it at 13, one at 3 has it at 3.
      if (colour) R(x > 8 ? x + 2 : x, y - 2, 1, 1, colour)
    },
  ],
]

/**
 * This order is the layering: ears lie under hats, masks over everything. The constant has to stay
 * below the arrays it spreads, since they cannot be read before they are initialised.
 */
const PIECES: readonly HeadPiece[] = [...EARS, ...GLASS, ...HATS, ...HAIR_PIECES, ...TALL_HATS, ...BOWS, ...MASKS]
