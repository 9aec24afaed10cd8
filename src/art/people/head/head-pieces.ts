// What is worn on the head, over face and hair, in painting order.
import { dark, light } from '../../colours.ts'
import type { Pen } from '../../pen.ts'
import type { Look } from '../look.ts'
import type { PaletteTones } from '../palette.ts'
import { type Piece, paintPieces } from '../piece.ts'
import { both, lozenge, mirror } from '../shapes.ts'
import { HEADWEAR } from './headwear.ts'
import { GLASSES, TRINKETS } from './trinkets.ts'

const GOLD = '#d8b048'

export function paintHeadAcc(p: Pen, tones: PaletteTones, look: Look): void {
  for (const pieces of [GLASSES, TRINKETS, HEADWEAR, OVER_ALL]) paintPieces(pieces, p, tones, look)
}

const HELMET: Piece = [
  'helmet',
  '#8a8e9a',
  (p, colour) => {
    p.poly(colour, [15.5, 23, 15.5, 11, 21.5, 4.5, 42.5, 4.5, 48.5, 11, 48.5, 23, 44, 18.5, 20, 18.5])
    p.poly(light(colour, 0.25), [17.6, 15.6, 18, 11.6, 22.6, 6.6, 28, 6.4, 24, 9.4, 21.4, 15.6])
    p.rect('#e8e8f0', 15.5, 17.5, 33, 1.6)
    p.poly('#e8e8f0', [30, 4.5, 34, 4.5, 33, -1, 31, -1])
  },
]

const HAT: Piece = [
  'hat',
  '#4a3a2e',
  (p, colour) => {
    p.ell(colour, 32, 13, 17.5, 7.5)
    p.rect(dark(colour, 0.25), 13.5, 16.5, 37, 3.2)
  },
]

const MINER_HAT: Piece = [
  'minerhat',
  '#e8b030',
  (p, colour) => {
    p.poly(colour, [15, 22, 16, 9, 23, 3.5, 41, 3.5, 48, 9, 49, 22])
    p.rect(dark(colour, 0.3), 13.5, 19.5, 37, 3)
  },
]

/** They cover the back of the head as well. */
export const HATS: readonly Piece[] = [HELMET, HAT, MINER_HAT]

const OVER_ALL: readonly Piece[] = [
  [
    'elfears',
    '#ffffff',
    (p, _colour, look, { skin, skinSh }) => {
      const e = look.earLen ?? 9.4
      for (const s of [-1, 1]) {
        const x = 32 + 13.4 * s
        p.poly(skin, [x - 0.6 * s, 28.6, x + e * s, 28.6 - 0.42 * e, x + 1.6 * s, 35.6, x - 0.6 * s, 34.6])
        p.poly(skinSh, [x + 0.8 * s, 30.6, x + 0.7 * e * s, 30.6 - 0.38 * e, x + 1.6 * s, 33.8])
      }
    },
  ],
  HELMET,
  [
    'nmhairpin',
    '#3a9a8a',
    (p, colour) => {
      both([31, 7, 26.4, 1.4, 21, 0, 22.6, 4.4, 27, 7.6], (leaf, side) => {
        p.poly(dark(colour, 0.3), leaf)
        const face = [29.4, 6.4, 25.8, 2.3, 22.4, 1.2, 23.6, 3.9, 27.2, 6.7]
        p.poly(colour, side < 0 ? face : mirror(face))
      })
      both([25, 5.2, 25.2, 6.6, 14.6, 10.2, 14.2, 8.8], (bar) => p.poly(GOLD, bar))
      for (const at of [(x: number) => x, (x: number) => 64 - x]) {
        p.ell(GOLD, at(14.4), 9.6, 2, 1.6)
        p.snap(GOLD, at(14.4) - 0.5, 10.4, 1, 2.4)
        p.ell(GOLD, at(14.4), 14, 1.1, 1.3)
        p.poly(colour, [at(14.4), 15.4, at(16.2), 18, at(14.4), 22, at(12.6), 18])
        p.poly(light(colour, 0.3), [at(14.4), 16.2, at(14.4), 19.6, at(13.4), 18])
      }
      p.ell(GOLD, 32, 8.6, 2.6, 2)
      p.poly(GOLD, [32, 15.4, 33.8, 17.7, 32, 20, 30.2, 17.7])
      p.poly('#8a3ad0', lozenge(32, 17.7, 1, 1.3))
    },
  ],
  [
    'talismancap',
    '#2a6a4a',
    (p, colour) => {
      p.ell(dark(colour, 0.3), 34, 9.6, 13.4, 6.4, 0.12)
      p.ell(colour, 34, 9, 12.4, 5.6, 0.12)
      p.ell(light(colour, 0.25), 30, 6.6, 5, 1.6, 0.12)
      p.rect('#c8ccd8', 31, 7.4, 6, 1)
      p.ell(GOLD, 23.6, 12.4, 2, 2)
      p.poly('#f0d050', [18.6, 1.4, 24.2, 2.6, 22, 10.6, 16.4, 9.4])
      p.poly('#c8302a', [19.4, 3.4, 22.6, 4.1, 22.4, 5, 19.2, 4.3])
      p.poly('#c8302a', [20, 5.4, 20.9, 5.6, 20.1, 8.8, 19.2, 8.6])
      for (const x of [14.6, 49.4]) {
        p.snap('#c8302a', x - 0.5, 36, 1, 2.6)
        p.poly(GOLD, lozenge(x, 41, 1.8, 2.6))
        p.poly('#5ac8e0', lozenge(x, 41, 0.9, 1.4))
      }
    },
  ],
  HAT,
  MINER_HAT,
  [
    'minerhat',
    '#e8b030',
    (p) => {
      p.ell('#6a5a30', 32, 9, 4.4, 4)
      p.ell('#fff8d8', 32, 9, 2.6, 2.3)
    },
  ],
]
