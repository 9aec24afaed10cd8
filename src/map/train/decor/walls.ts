// What hangs on the walls of the cars.
import type { TilePen } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { Overlay } from '../../decor.ts'
import type { CarPalette } from '../car-palettes.ts'
import * as c from './palette.ts'

const BULBS = ['#ffd070', '#ff8a9a', '#7ad8ff', '#b8f090']

const DRINKS = ['#3aa860', '#e8dcc0', '#a04ad0', '#c83a4a', '#3a7ac8', '#f0c040']

/** A face of 34 × 25 pixels: cat ears, one eye behind the fringe, and a smile that knows the password. */
function skofyblak(P: TilePen, x: number, y: number): void {
  const { ox, oy } = P
  P.at(ox + x, oy + y)
  const [hair, skin, blue] = ['#1c1730', '#f2d8d8', '#8a9aff']
  P.tri([2, 10, 5, 0, 13, 6], hair)
  P.tri([32, 10, 29, 0, 21, 6], hair)
  P.tri([5, 7, 6, 3, 10, 6], blue)
  P.tri([29, 7, 28, 3, 24, 6], blue)
  P.oval(17, 13, 12, 10, hair)
  P(5, 13, 25, 12, hair)
  P(5, 19, 4, 6, '#3ad0e8')
  P(26, 19, 4, 6, '#3ad0e8')
  P(10, 11, 15, 9, skin)
  P(11, 20, 13, 2, skin)
  P(13, 22, 9, 1, skin)
  P(15, 23, 5, 1, '#d0a8b4')
  P.tri([9, 8, 26, 8, 26, 11, 20, 12, 17, 15, 15, 19, 12, 17, 9, 20], hair)
  P(10, 5, 14, 1, '#4a4470')
  P(18, 13, 6, 1, hair)
  P(18, 14, 6, 4, '#ffffff')
  P(19, 14, 4, 4, '#8a5ae0')
  P(20, 15, 2, 2, '#2a1a50')
  P.dot(19, 14, '#ffffff')
  P(22, 19, 2, 1, '#f0a0b0')
  P(16, 21, 4, 1, '#c04868')
  P.dot(20, 20, '#c04868')
  P.at(ox, oy)
}

function photo(P: TilePen, x: number, y: number, i: number): void {
  const sky = ['#8ac0e0', '#f0c890', '#c8a0d8', '#a0d0b0'][Math.floor(4 * hash(i, 1, 47))]
  P(x, y, 6, 6, '#fff8ea')
  P(x + 1, y + 1, 4, 3, sky)
  P(x + 1, y + 3, 4, 1, '#4a5a4a')
  if (hash(i, 2, 47) > 0.3) P(x + 2 + Math.floor(2 * hash(i, 3, 47)), y + 2, 1, 2, '#5a3040')
  P.dot(x + 2, y - 1, '#c04040')
}

export const ON_WALLS: Readonly<Record<string, Overlay<CarPalette>>> = {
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
      [8, 20, 52, '#ffa654', 0.32],
      [8, 8, 13, '#ffe0a8', 0.4],
    ],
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
        for (let i = 0; i < 7; i++) P.dot(2 + Math.floor(12 * hash(i, 1, 49)), 4 + Math.floor(8 * hash(i, 2, 49)), '#c8dcff')
        P.line(3, 11, 13, 5, trim)
      }
    },
  },
  /** Snapshots on strings, over three tiles of wall. */
  photos: {
    w: 3,
    h: 2,
    draw(P, _v, { trim }) {
      for (const [row, y] of [4, 12, 20].entries()) {
        P(2, y, 44, 1, trim)
        for (let i = 0; i < 6; i++) {
          if (hash(i, row, 48) > 0.12) photo(P, 3 + 7 * i + (row % 2), y + 1, i + 7 * row)
        }
      }
    },
    lights: () => [[24, 14, 40, '#ffd8a0', 0.2]],
  },
  /** What is to become of a room, pinned to the wall. */
  plan: {
    w: 2,
    h: 2,
    draw(P, _v, { trim, trimDk }) {
      P(2, 5, 28, 20, trimDk)
      P(3, 6, 26, 18, trim)
      P(4, 7, 24, 16, '#2c4a7a')
      for (let x = 8; x < 28; x += 4) P(x, 7, 1, 16, '#35568a')
      for (let y = 11; y < 23; y += 4) P(4, y, 24, 1, '#35568a')
      for (const [x, y, w, h] of [
        [6, 9, 20, 1],
        [6, 20, 20, 1],
        [6, 9, 1, 12],
        [25, 9, 1, 12],
        [14, 9, 1, 7],
        [18, 15, 7, 1],
      ]) {
        P(x, y, w, h, '#e8f2ff')
      }
      P(8, 11, 4, 3, '#ffd070')
      P(20, 17, 3, 2, '#ff8a9a')
      P.dot(4, 7, '#e04040')
      P.dot(27, 7, '#e04040')
    },
  },
  /** An unfinished episode, thrown onto the wall. */
  cinema: {
    w: 2,
    h: 2,
    draw(P, _v, { trimDk }) {
      P(1, 3, 30, 21, trimDk)
      P(2, 4, 28, 19, '#efe6cc')
      P(3, 5, 26, 17, '#d8e4ec')
      P(3, 16, 26, 6, '#a8c0a0')
      // A small hero before a large hill, both in one line.
      P.line(5, 17, 13, 9, '#4a4456')
      P.line(13, 9, 20, 16, '#4a4456')
      P.line(20, 16, 27, 12, '#4a4456')
      P(8, 15, 2, 3, '#4a4456')
      P(8, 13, 2, 2, '#c04a4a')
      P.oval(24, 8, 2, 2, '#f0c060')
      for (let y = 5; y < 22; y += 4) {
        P(2, y, 1, 2, '#4a4456')
        P(29, y, 1, 2, '#4a4456')
      }
    },
    lights: () => [[16, 14, 44, '#e8e0ff', 0.34, true]],
  },
  /** Small lamps on a string along so many tiles of wall. */
  garland: {
    w: 1,
    h: 1,
    draw(P, v) {
      const w = 16 * (Number(v) || 4)
      for (let x = 0; x < w; x++) {
        const y = Math.round(4 + 4 * Math.sin((Math.PI * (x % 32)) / 32))
        P.dot(x, y, '#2a2030')
        if (x % 8 === 4) P(x - 1, y + 1, 2, 3, BULBS[(x >> 3) % 4])
      }
    },
    lights: (v) =>
      Array.from({ length: 2 * (Number(v) || 4) }, (_, i) => {
        const x = 8 * i + 4
        return [x, Math.round(6 + 4 * Math.sin((Math.PI * (x % 32)) / 32)), 9, BULBS[i % 4], 0.5, i % 2 > 0] as const
      }),
  },
  /** Shelves of bottles behind a bar, lit from behind. */
  backbar: {
    w: 7,
    h: 2,
    draw(P, _v, { trim, trimDk }) {
      P(0, 2, 112, 26, trimDk)
      P(1, 3, 110, 24, trim)
      P(2, 4, 108, 22, '#2a1220')
      for (const [row, y] of [13, 24].entries()) {
        P(2, y - 9, 108, 9, '#8a4420')
        P(2, y - 6, 108, 6, '#c8702c')
        P(2, y - 3, 108, 3, '#f0a048')
        for (let x = 4, i = 0; x < 106; i++) {
          const [w, h] = [3, 5 + Math.floor(3 * hash(i, row, 57))]
          const colour = DRINKS[Math.floor(6 * hash(i, row, 58))]
          P(x, y - h, w, h, colour)
          P(x + 1, y - h - 2, 1, 2, colour)
          P(x, y - h, 1, h, '#ffffff60')
          x += 4 + Math.floor(3 * hash(i, row, 59))
        }
        P(2, y, 108, 1, trim)
      }
      for (const x of [37, 73]) P(x, 3, 2, 24, trim)
    },
    lights: () => [16, 56, 96].map((x) => [x, 14, 46, '#ff9a48', 0.34] as const),
  },
  /** The hostess of the test car: a face on a wall of screen, between remarks about the last patch. */
  hostess: {
    w: 6,
    h: 2,
    draw(P, _v, { glow }) {
      const pink = '#ff7ad8'
      P(0, 0, 96, 29, '#05080e')
      P(1, 1, 94, 27, '#3a4a5c')
      P(2, 2, 92, 25, '#0a0f26')
      P(31, 2, 34, 25, '#4a36a4')
      P.oval(48, 15, 15, 11, '#6a50d0')
      skofyblak(P, 31, 2)
      for (let y = 3; y < 27; y += 2) P(2, y, 92, 1, 'rgba(4, 6, 30, 0.16)')
      for (const x of [30, 65]) P(x, 2, 1, 25, pink)
      for (const [i, w] of [21, 13, 24, 9, 17].entries()) P(5, 5 + 4 * i, w, 1, i % 2 ? glow : '#3a8aa8')
      for (const [i, w] of [12, 22, 8, 19, 14].entries()) P(67, 5 + 4 * i, w, 1, i % 2 ? '#a04a90' : pink)
      P(5, 24, 3, 1, '#e8f8ff')
    },
    lights: () => [
      [48, 14, 62, '#a070ff', 0.36, true],
      [48, 34, 52, '#8a6cff', 0.24],
    ],
  },
  /** The outer door, two tiles wide, in the far wall. */
  outdoor: {
    w: 2,
    h: 2,
    draw(P, _v, { trim, trimDk }) {
      P(1, 2, 30, 30, trimDk)
      P(2, 3, 28, 29, trim)
      P(3, 4, 26, 28, '#14101a')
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
