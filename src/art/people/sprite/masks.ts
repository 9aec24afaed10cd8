// What lies over everything else on a walking sprite: hoods, masks, scarves, mantles.
import { dark, light } from '../../colours.ts'
import { hood } from './hats.ts'
import type { HeadPiece } from './headwear.ts'

/**
 * These come last among the head pieces, so they cover hats, hair and glasses. Painters that leave
 * out y belong to the body and take their rows from the doll's `top` or `oy` instead.
 */
export const MASKS: readonly HeadPiece[] = [
  [
    'mantle',
    '#3a3a6a',
    (doll, colour) => {
      const { R, view, top } = doll
      if (view === 'front') {
        // Two strips leave the chest open from the front, while the back is covered across its
        // full width.
        R(2, top, 2, 8, colour)
        R(13, top, 2, 8, colour)
        R(2, top, 1, 2, '#d8b050')
      } else if (view === 'back') R(3, top, 11, 8, colour)
      else R(doll.facing(10, 3), top, 4, 8, colour)
    },
  ],
  ['visor', '#20202a', ({ R }, colour, y) => R(3, y, 11, 1, colour)],
  ['vyrnhood', '#3a3a48', (doll, colour, y) => hood(doll, colour, y, 8, 9)],
  [
    'cathood',
    '#3a3444',
    (doll, colour, y) => {
      // The hood comes first; the ears then stand on its rim, ending at row y - 2 just above it.
      hood(doll, colour, y, 7, 8)
      doll.R(3, y - 3, 2, 2, colour)
      doll.R(12, y - 3, 2, 2, colour)
    },
  ],
  [
    'capelet',
    '#c8303a',
    (doll, colour) => {
      const { R, look, flat, top } = doll
      const fur = look.capeletFur || '#f4f4f8'
      if (flat) {
        R(2, top, 13, 2, colour)
        R(2, top + 2, 4, 1, fur)
        R(11, top + 2, 4, 1, fur)
      } else {
        R(doll.facing(6, 5), top, 6, 2, colour)
        R(doll.facing(6, 5), top + 2, 6, 1, fur)
      }
    },
  ],
  [
    'mecharm',
    '#8a8e9a',
    (doll, colour) => {
      const { look, flat, view, armH } = doll
      const pad = look.padCol || '#c8a858'
      if (flat) {
        doll.arm(1, 0, armH, colour)
        doll.arm(1, armH, 1, '#9aa0ac')
        // Repaints the first row of the arm, so it has to follow the call that paints the whole
        // arm.
        doll.arm(1, 0, 1, pad)
      } else if (view === 'right') {
        doll.sideArm(1, armH, colour)
        doll.sideArm(1, 1, pad)
      }
    },
  ],
  [
    'vyrnmask',
    '#8ad0e8',
    (doll, colour, y) => {
      const { R, view } = doll
      if (view === 'back') return
      if (view === 'front') {
        R(5, y + 2, 7, 6, colour)
        R(5, y + 2, 3, 2, light(colour, 0.4))
        // Shades the lower right corner: columns 9 to 11 and rows y + 5 to y + 7 of a mask that
        // covers 5 to 11 and y + 2 to y + 7.
        R(9, y + 5, 3, 3, dark(colour, 0.2))
      } else R(doll.facing(4, 7), y + 2, 6, 6, colour)
      // The band is one cell wider than the mask on each side: columns 4 to 12 over 5 to 11 from
      // the front, and eight cells over six in profile. The row under it is two cells narrower
      // again.
      const x = view === 'front' ? 4 : doll.facing(3, 6)
      const w = view === 'front' ? 9 : 8
      R(x, y + 3, w, 2, colour)
      R(x + 1, y + 5, w - 2, 1, colour)
      R(x + 1, y + 3, 2, 1, light(colour, 0.5))
    },
  ],
  [
    'patchl',
    '#2a2630',
    ({ R, view }, colour, y) => {
      if (view === 'front') R(9, y + 4, 3, 3, colour)
      else if (view === 'left') R(4, y + 4, 3, 3, colour)
    },
  ],
  [
    'tuglolmask',
    '#e8e4dc',
    (doll, colour, y) => {
      const { R, view } = doll
      if (view === 'front') {
        // The mask has a dark half and a coloured one. The front shows both, and each profile
        // shows only the half on its side: dark from the left, coloured from the right.
        R(5, y + 2, 4, 4, '#18161e')
        R(9, y + 2, 4, 4, colour)
      } else if (view !== 'back') R(doll.facing(4, 7), y + 2, 6, 4, view === 'left' ? '#18161e' : colour)
    },
  ],
  [
    'blindfold',
    '#1e1c24',
    (doll, colour, y) => {
      const { R, view } = doll
      if (view === 'front') R(3, y + 4, 11, 2, colour)
      else if (view !== 'back') R(doll.facing(2, 3), y + 4, 9, 2, colour)
    },
  ],
  [
    'eyepatch',
    '#2a2630',
    ({ R, view }, colour, y) => {
      // Columns 5 to 7 are centred on the eye that head.ts paints at column 6. The right and back
      // views paint nothing, because the patch is on the far side or out of sight.
      if (view === 'front') R(5, y + 4, 3, 3, colour)
      else if (view === 'left') R(4, y + 4, 3, 3, colour)
    },
  ],
  [
    'redlily',
    '#d02a34',
    (doll, colour, y) => {
      if (doll.view !== 'front' && doll.view !== 'left') return
      const x = doll.view === 'left' ? 4 : 2
      doll.R(x, y + 7, 2, 2, colour)
      // Lightens the upper left cell of the flower just painted.
      doll.R(x, y + 7, 1, 1, light(colour, 0.3))
    },
  ],
  [
    'tailbow',
    '#3a3a8a',
    ({ R }, colour, y) => {
      // The second number starts the upper part, one cell further out: 5 over 6 on one side, 10
      // over 9 on the other.
      for (const [x, tip] of [
        [6, 5],
        [9, 10],
      ] as const) {
        R(x, y - 2, 2, 1, colour)
        R(tip, y - 3, 2, 1, light(colour, 0.3))
      }
    },
  ],
  [
    'shades',
    '',
    ({ R }, _, y) => {
      R(4, y - 1, 4, 1, '#141018')
      R(9, y - 1, 4, 1, '#141018')
      // Bridges the gap at column 8 between lenses that cover 4 to 7 and 9 to 12.
      R(8, y - 1, 1, 1, '#5a4a66')
    },
  ],
  [
    'scarf',
    '#c8303a',
    (doll, colour) => {
      const { R, view, flat, oy } = doll
      R(flat ? 4 : 5, 11 + oy, flat ? 9 : 7, 1, colour)
      if (view === 'front') {
        R(9, 12 + oy, 2, 3, colour)
        R(10, 15 + oy, 1, 1, dark(colour, 0.3))
      } else if (view === 'back') R(5, 12 + oy, 2, 4, colour)
      else R(doll.facing(5, 10), 12 + oy, 2, 2, colour)
    },
  ],
  [
    'claw',
    '#3a2a4a',
    (doll, colour) => {
      const { R, flat, view, top, aL, aR } = doll
      if (view === 'right') return
      // Front and back use opposite arms on the picture, which keeps the claw on the same arm of
      // the person. The table can omit 'right' because of the return above.
      const x = { front: aL - 1, back: aR - 1, left: 8 }[view]
      // From the front or back the claw starts a row higher and is a row taller, so in every view
      // it ends at top + 2.
      const row = flat ? top - 1 : top
      const h = flat ? 4 : 3
      R(x, row, 3, h, colour)
      R(x, row + h - 1, 3, 1, dark(colour, 0.35))
      if (flat) R(x + 1, row - 2, 1, 2, '#a050e0')
    },
  ],
  [
    'earcuff',
    '#d8b050',
    ({ R, view }, colour, y) => {
      // The left view is excluded first, which leaves exactly the three keys of the table.
      if (view !== 'left') R({ front: 13, back: 3, right: 6 }[view], y + 4, 1, 1, colour)
    },
  ],
]
