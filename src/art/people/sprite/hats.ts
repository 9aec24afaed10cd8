// Hats, caps, hoods and crowns of walking sprites.
import { dark, light } from '../../colours.ts'
import type { Colour } from '../look.ts'
import type { Doll } from './doll.ts'
import type { HeadPiece } from './headwear.ts'

const GOLD = '#d8b050'

/**
 * Each entry is a name, a default colour and a painter that gets the hair's top row as y.
 * headwear() walks them in array order, so when a doll wears several pieces, a later one covers an
 * earlier one. The entries with an empty default ignore the colour argument and use fixed colours.
 */
export const HATS: readonly HeadPiece[] = [
  [
    'headphones',
    '#2a2a34',
    ({ R, look, view }, colour, y) => {
      R(4, y - 2, 9, 1, colour)
      R(2, y + 3, 2, 3, colour)
      R(13, y + 3, 2, 3, colour)
      // The cups show from behind but their rings do not. The fallback uses ||, so an empty
      // cupRing also gives the gold.
      if (view === 'back') return
      R(2, y + 4, 1, 1, look.cupRing || '#d8a830')
      R(14, y + 4, 1, 1, look.cupRing || '#d8a830')
    },
  ],
  [
    'maidcap',
    '#f4f4f8',
    ({ R, look, tones, view }, colour, y) => {
      R(4, y - 1, 8, 1, colour)
      R(5, y - 2, 6, 1, colour)
      if (view === 'back') return
      // These recolour the two end cells of the row painted above, which spans columns 4 to 11, so
      // they must come after it.
      R(4, y - 1, 1, 1, look.capRibbon || tones.trim)
      R(11, y - 1, 1, 1, look.capRibbon || tones.trim)
    },
  ],
  [
    'catband',
    '#2c2a3a',
    ({ R, look, view }, colour, y) => {
      R(3, y - 2, 2, 2, colour)
      R(12, y - 2, 2, 2, colour)
      R(3, y - 3, 1, 1, colour)
      R(13, y - 3, 1, 1, colour)
      if (view === 'back') return
      // Columns 4 and 12 lie inside the two-wide ears at 3 to 4 and 12 to 13, so the ears have to
      // be painted first.
      R(4, y - 2, 1, 1, look.neon || '#fb2894')
      R(12, y - 2, 1, 1, look.neon || '#fb2894')
    },
  ],
  [
    'beret',
    '#3a3444',
    (doll, colour, y) => {
      const { R } = doll
      R(3, y - 1, 12, 2, colour)
      R(5, y - 2, 8, 1, colour)
      // This accessory has an effect only through the beret's painter. Its gold shows in every
      // view, and the return keeps the flower from covering the right-hand piece, which uses the
      // same cells.
      if (doll.has('beretgold')) {
        R(2, y + 1, 2, 2, GOLD)
        R(13, y + 1, 2, 2, GOLD)
        return
      }
      // If worn() gives no colour, the same violet stands in, so a beret without a flower colour
      // of its own still shows the spot.
      if (doll.view !== 'back') R(13, y + 1, 2, 2, doll.worn('flower', '#8c5ae8') ?? '#8c5ae8')
    },
  ],
  [
    'ushanka',
    '#8a5a3a',
    ({ R }, colour, y) => {
      R(2, y - 2, 13, 4, colour)
      R(11, y, 2, 2, '#d2aa52')
    },
  ],
  [
    'grenkhat',
    '',
    ({ R, view }, _, y) => {
      if (view !== 'back') {
        for (const x of [1, 14]) {
          R(x, y + 2, 2, 6, '#4e3a2e')
          // The flap runs for six rows from y + 2 to y + 7, so this recolours its last row.
          R(x, y + 7, 2, 1, '#f0eadc')
        }
        if (view === 'front') R(14, y - 1, 1, 2, '#d85030')
      }
      R(1, y - 3, 15, 5, '#ece6d8')
      R(1, y + 1, 15, 1, '#5c4030')
      if (view === 'back') return
      R(5, y - 2, 2, 2, '#2a2024')
      R(10, y - 2, 2, 2, '#2a2024')
    },
  ],
  [
    'tiara',
    '#e8d8a0',
    ({ R }, colour, y) => {
      R(6, y - 1, 5, 1, colour)
      R(7, y - 2, 1, 1, colour)
      R(9, y - 2, 1, 1, colour)
      // The white stone is two rows high: its lower cell fills the gap between the points in
      // columns 7 and 9, and its upper cell rises above them.
      R(8, y - 3, 1, 2, '#ffffff')
    },
  ],
  [
    'crown',
    '',
    ({ R }, _, y) => {
      R(5, y - 2, 7, 2, '#e8d070')
      for (const x of [5, 8, 11]) R(x, y - 3, 1, 1, '#e8d070')
    },
  ],
  [
    'helmet',
    '#8a8e9a',
    ({ R }, colour, y) => {
      R(3, y - 1, 11, 5, colour)
      // Row y + 3 is the last of the helmet's five rows, y - 1 to y + 3, and becomes a lighter
      // rim.
      R(3, y + 3, 11, 1, light(colour, 0.3))
      R(7, y - 2, 3, 2, '#e8e8f0')
    },
  ],
  [
    'laurel',
    '#6ab04a',
    ({ R, view }, colour, y) => {
      if (view !== 'back') R(view === 'left' ? 3 : 10, y - 3, 3, 1, colour)
    },
  ],
  [
    'nmhairpin',
    '#3a9a8a',
    ({ R }, colour, y) => {
      R(5, y - 4, 2, 2, colour)
      R(10, y - 4, 2, 2, colour)
      R(3, y - 2, 11, 1, '#d8b048')
      R(2, y - 1, 1, 3, colour)
      R(14, y - 1, 1, 3, colour)
    },
  ],
  [
    'talismancap',
    '#2a6a4a',
    ({ R }, colour, y) => {
      R(4, y - 3, 9, 2, colour)
      R(2, y - 5, 2, 3, '#f0d050')
    },
  ],
  [
    'hat',
    '#4a3a2e',
    ({ R }, colour, y) => {
      R(2, y - 1, 13, 2, colour)
      R(4, y - 3, 9, 3, colour)
    },
  ],
]

/** Over hair ornaments. */
export const TALL_HATS: readonly HeadPiece[] = [
  ['lohat', '#4a3a9a', wideHat],
  ['witchhat', '#5a3c2c', witchHat],
  [
    'minerhat',
    '#e8b030',
    ({ R, view }, colour, y) => {
      R(3, y - 2, 11, 4, colour)
      if (view !== 'back') R(7, y - 1, 3, 2, '#fff4c0')
    },
  ],
  [
    'trashlid',
    '#8a929e',
    ({ R }, colour, y) => {
      // The rim is darkened from the worn colour, as are the handle and the highlight below, so a
      // recoloured lid keeps its shading.
      R(1, y - 2, 15, 2, dark(colour, 0.2))
      R(3, y - 4, 11, 2, colour)
      R(6, y - 5, 5, 1, dark(colour, 0.35))
      R(4, y - 4, 3, 1, light(colour, 0.3))
    },
  ],
  [
    'flamehorn',
    '#2a2630',
    ({ R, view }, colour, y) => {
      if (view === 'back') return
      R(view === 'right' ? 11 : 3, y - 4, 2, 3, colour)
      // The flame stands on the outer side of the horn: at column 13 beside 11 to 12 from the
      // right, at column 2 beside 3 to 4 otherwise.
      R(view === 'right' ? 13 : 2, y - 5, 1, 2, '#ff9a2a')
    },
  ],
  [
    'doghood',
    '#f0e8dc',
    (doll, colour, y) => {
      const { R, look, view } = doll
      hood(doll, colour, y, 7, 8)
      // Each row holds an ear's left column, its tip and its inner column. The second ear covers
      // 12 to 13, with the tip on the outside at 13 and the lining on the inside at 12.
      for (const [x, tip, inner] of [
        [3, 3, 4],
        [12, 13, 12],
      ] as const) {
        R(x, y - 4, 2, 3, colour)
        R(tip, y - 5, 1, 1, colour)
        if (view !== 'back') R(inner, y - 3, 1, 2, look.earIn || '#f0b4b0')
      }
    },
  ],
  [
    'minecap',
    '#5a4a3a',
    (doll, colour, y) => {
      const { R, look, view } = doll
      R(3, y - 3, 11, 3, colour)
      R(4, y - 4, 9, 1, colour)
      R(2, y, 13, 2, look.capFur || '#eeeae2')
      if (view === 'front') {
        // The casing fills columns 7 to 9. The light then takes the middle column and the upper
        // left cell, so the order matters.
        R(7, y - 2, 3, 2, '#c89a48')
        R(8, y - 2, 1, 2, '#fff0a0')
        R(7, y - 2, 1, 1, '#fff0a0')
      } else if (view !== 'back') R(doll.facing(3, 12), y - 2, 2, 2, '#fff0a0')
    },
  ],
]

/**
 * Paints a rim above the hair and a one-cell strip down each side, leaving columns 3 to 13 open so
 * that the face shows. From behind that gap is filled for `back` rows. With 7 and 8 the sides end
 * at y + 6 and the back at y + 7, one row lower.
 */
export function hood({ R, view }: Doll, colour: Colour, y: number, sides: number, back: number): void {
  R(2, y - 1, 13, 1, colour)
  R(2, y, 1, sides, colour)
  R(14, y, 1, sides, colour)
  if (view === 'back') R(3, y, 11, back, colour)
}

/** Pointed hats lean to one side: the same one from behind and from the right. */
const lean = ({ view }: Doll): boolean => view === 'front' || view === 'left'

/**
 * As a function declaration it is hoisted, so TALL_HATS can name it further up; a const arrow
 * function here would fail when the module loads.
 */
function wideHat(doll: Doll, colour: Colour, y: number): void {
  const { R, view } = doll
  const right = lean(doll)
  const lavender = '#b8a4ec'
  R(0, y + 2, 17, 1, lavender)
  R(0, y + 1, 17, 1, lavender)
  // The brim is one cell narrower on each side than the lavender under it, so lavender stays
  // visible at columns 0 and 16 and along the whole row below.
  R(1, y + 1, 15, 1, colour)
  R(4, y, 9, 1, '#b02a3a')
  if (view !== 'back') {
    R(5, y, 2, 1, '#8a5ae8')
    R(11, y, 1, 1, '#8a5ae8')
    R(8, y, 2, 1, '#c8a8ff')
  }
  R(5, y - 1, 7, 1, colour)
  // Each row is narrower and shifts to the leaning side. Leaning right, the rows cover columns 6
  // to 10, 8 to 10 and 9; leaning left, 5 to 9, 5 to 7 and 6.
  R(right ? 6 : 5, y - 2, 5, 1, colour)
  R(right ? 8 : 5, y - 3, 3, 1, colour)
  R(right ? 9 : 6, y - 4, 1, 1, colour)
}

function witchHat(doll: Doll, colour: Colour, y: number): void {
  const { R, view } = doll
  const right = lean(doll)
  const band = '#d03a2c'
  const pattern = '#f8a030'
  if (view !== 'back') {
    R(1, y + 2, 2, 1, '#6a5a6c')
    R(14, y + 2, 2, 1, '#6a5a6c')
  }
  R(1, y + 1, 15, 1, '#f0b030')
  // Covers the yellow row except for its end cells at columns 1 and 15, which remain as an edging.
  R(2, y + 1, 13, 1, colour)
  R(4, y, 9, 1, band)
  for (const x of [5, 8, 11]) R(x, y, 1, 1, pattern)
  R(5, y - 1, 7, 1, colour)
  if (view === 'front') {
    R(6, y - 1, 1, 1, band)
    R(10, y - 1, 1, 1, band)
  }
  R(right ? 7 : 5, y - 2, 5, 1, colour)
  R(right ? 10 : 5, y - 3, 2, 1, colour)
  // The tip hangs beside the row below it: that row ends at column 11 when leaning right and
  // starts at 5 when leaning left, so 12 and 4 touch it.
  R(right ? 12 : 4, y - 3, 1, 2, pattern)
}
