// What lies flat on the floors of the cars or hangs on their walls.
import { hash } from '../../../core/math.ts'
import type { Overlay } from '../../decor.ts'
import type { TilePen } from '../../pen.ts'
import type { CarPalette } from '../cars.ts'
import * as c from './palette.ts'

/**
 * Tones stand in the order base, lit, dark. The undefined in the type makes the compiler ask for a
 * fallback where a colour is looked up by name.
 */
const RUGS: Readonly<Record<string, c.Tones | undefined>> = {
  red: ['#7c1e26', '#a03834', '#561018'],
  navy: [c.navy, c.navyHi, c.navyDk],
  plum: ['#5a2a5e', '#80447e', '#3c1a42'],
  teal: ['#24605e', '#3c8a80', '#164240'],
  pink: ['#d07a9c', '#f0a8c0', '#a04c74'],
  sand: ['#a88454', '#ccaa78', '#7c5c38'],
}

/**
 * The number i decides sky and figure through the hash, so the same i gives the same snapshot. The
 * pin lies one row above y, which puts it on the string when the caller passes the row below that
 * string.
 */
function photo(P: TilePen, x: number, y: number, i: number): void {
  const sky = ['#8ac0e0', '#f0c890', '#c8a0d8', '#a0d0b0'][Math.floor(4 * hash(i, 1, 47))]
  P(x, y, 6, 6, '#fff8ea')
  P(x + 1, y + 1, 4, 3, sky)
  P(x + 1, y + 3, 4, 1, '#4a5a4a')
  if (hash(i, 2, 47) > 0.3) P(x + 2 + Math.floor(2 * hash(i, 3, 47)), y + 2, 1, 2, '#5a3040')
  P.dot(x + 2, y - 1, '#c04040')
}

export const FLAT: Readonly<Record<string, Overlay<CarPalette>>> = {
  /** A carpet of so many tiles and its colour: "5x3 navy". */
  rug: {
    w: 1,
    h: 1,
    draw(P, v, { trim }) {
      const [size, colour] = String(v ?? '3x2').split(' ')
      // Tiles become pixels: "5x3 navy" gives 80 by 48. A side that reads as 0 or as no number
      // counts as one tile, but both sides must be there, as a missing one is not filled in.
      const [w, h] = size.split('x').map((n) => 16 * (Number(n) || 1))
      // An unknown or absent colour falls back to red, and so does the default "3x2", which names
      // none.
      const [base, lit, dark] = RUGS[colour] ?? RUGS.red!
      // Fringes go on every second row at both ends; the carpet proper starts at column 2.
      for (let y = 2; y < h - 2; y += 2) {
        P(0, y, 2, 1, trim)
        P(w - 2, y, 2, 1, trim)
      }
      P(2, 1, w - 4, h - 2, dark)
      P(3, 2, w - 6, h - 4, trim)
      P(4, 3, w - 8, h - 6, dark)
      P(6, 5, w - 12, h - 10, lit)
      P(7, 6, w - 14, h - 12, base)
      P.dither(7, 6, w - 14, h - 12, '#00000014')
      // Lozenges sit on the inner corners of the tiles. A rug of 80 by 48 has them at x 16, 32,
      // 48, 64 and y 16, 32, eight in all; a rug one tile wide or high has none.
      for (let x = 16; x <= w - 16; x += 16) {
        for (let y = 16; y <= h - 16; y += 16) {
          P.tri([x, y - 5, x + 5, y, x, y + 5, x - 5, y], lit)
          P.tri([x, y - 3, x + 3, y, x, y + 3, x - 3, y], dark)
          P(x - 1, y - 1, 2, 2, trim)
        }
      }
    },
  },
  /** In front of a door. */
  mat: {
    w: 2,
    h: 1,
    draw(P, _v, { trim }) {
      P(3, 2, 26, 11, '#3a2a22')
      P(4, 3, 24, 9, '#5a4434')
      P.dither(4, 3, 24, 9, '#4a3628')
      P(6, 5, 20, 1, trim)
      P(6, 9, 20, 1, trim)
    },
  },
  /** A lamp on the upper half of a wall. */
  sconce: {
    w: 1,
    h: 1,
    draw(P, _v, { trim, trimDk }) {
      P(7, 8, 2, 6, trimDk)
      P(6, 13, 4, 1, trim)
      P(5, 12, 6, 1, trim)
      P(5, 5, 6, 7, '#ffe2a4')
      P(4, 7, 8, 3, '#ffd080')
      P(6, 5, 4, 5, '#fff8dc')
      P(5, 4, 6, 1, trim)
      P(7, 3, 2, 1, trim)
    },
    lights: () => [
      [8, 8, 46, '#ffb86a', 0.42],
      [8, 8, 14, '#ffe8b8', 0.5],
    ],
  },
  /** Snapshots on strings, over three tiles of wall. */
  photos: {
    w: 3,
    h: 2,
    draw(P, _v, { trim }) {
      // Strings are 8 rows apart and a snapshot ends 6 rows below its own, so it stays clear of
      // the next.
      for (const [row, y] of [4, 12, 20].entries()) {
        P(2, y, 44, 1, trim)
        for (let i = 0; i < 6; i++) {
          // Some places stay empty. Odd rows shift by one pixel, and i + 7 * row never repeats, as
          // i stops at 5: the rows use 0 to 5, 7 to 12 and 14 to 19.
          if (hash(i, row, 48) > 0.12) photo(P, 3 + 7 * i + (row % 2), y + 1, i + 7 * row)
        }
      }
    },
    lights: () => [[24, 14, 40, '#ffd8a0', 0.2]],
  },
  /** A framed picture, by what it shows. */
  picture: {
    w: 1,
    h: 1,
    draw(P, v, { trim, trimDk }) {
      P(1, 3, 14, 11, trimDk)
      P(1, 3, 14, 10, trim)
      P(2, 4, 12, 8, '#20304c')
      if (v === 'hills') {
        P(2, 4, 12, 4, '#f0b070')
        P.tri([2, 12, 6, 6, 10, 12], '#5a6a90')
        P.tri([6, 12, 11, 7, 14, 10, 14, 12], '#3c4a70')
        P(10, 5, 2, 2, '#fff0c0')
      } else if (v === 'cup') {
        P(2, 4, 12, 8, '#e8d8b8')
        P(5, 7, 5, 4, '#a03030')
        P(10, 8, 2, 2, '#a03030')
        P(6, 5, 1, 1, '#b09a80')
        P(8, 4, 1, 2, '#b09a80')
      } else {
        // Any other value, null included, gives a night sky. The factors 12 and 8 are the size of
        // the opening, so the stars stay within the frame.
        for (let i = 0; i < 7; i++) P.dot(2 + Math.floor(12 * hash(i, 1, 49)), 4 + Math.floor(8 * hash(i, 2, 49)), '#c8dcff')
        P.line(3, 11, 13, 5, trim)
      }
    },
  },
  /** The outer door, two tiles wide, in the far wall. */
  outdoor: {
    w: 2,
    h: 2,
    draw(P, _v, { trim, trimDk }) {
      P(1, 2, 30, 30, trimDk)
      P(2, 3, 28, 29, trim)
      P(3, 4, 26, 28, '#14101a')
      // The leaves cover columns 4 to 14 and 17 to 27. Between them two columns of the dark ground
      // remain as the slit, and the handles at 13 and 18 stand on either side of it.
      for (const x of [4, 17]) {
        P(x, 5, 11, 26, c.navy)
        P(x, 5, 11, 1, c.navyHi)
        P(x, 5, 1, 26, c.navyHi)
        P(x + 10, 5, 1, 26, c.navyDk)
        P(x + 2, 8, 7, 9, trim)
        P(x + 3, 9, 5, 7, '#a8d0ec')
        P(x + 3, 9, 5, 2, '#e8f8ff')
        P(x + 2, 22, 7, 6, c.navyDk)
        P(x + 3, 23, 5, 5, c.navy)
      }
      P(13, 18, 1, 4, c.goldHi)
      P(18, 18, 1, 4, c.goldHi)
      P(12, 0, 8, 3, '#10301c')
      P(13, 1, 6, 1, '#7affa0')
    },
    lights: () => [
      [16, 12, 26, '#a8d8ff', 0.22],
      [16, 1, 12, '#7affa0', 0.3],
    ],
  },
}
