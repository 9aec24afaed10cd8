// What people left standing: crates, lamps, luggage, half-packed boxes, beds, benches.
import { OUT, type TilePen } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { DecorDef } from '../../decor.ts'
import * as c from './palette.ts'

function suitcase(P: TilePen, x: number, y: number, w: number, h: number, colours: readonly [string, string]): void {
  const [base, lit] = colours
  P(x + w / 2 - 2, y - 2, 4, 1, '#2a2024')
  P(x + w / 2 - 2, y - 2, 1, 2, '#2a2024')
  P(x + w / 2 + 1, y - 2, 1, 2, '#2a2024')
  P(x, y, w, h, base)
  P(x, y, w, 1, lit)
  P(x + 2, y, 1, h, '#00000050')
  P(x + w - 3, y, 1, h, '#00000050')
  P(x, y + h - 1, w, 1, OUT)
}

function crate(P: TilePen, x: number, y: number, v: 0 | 1): void {
  const [top, front, lit] = v ? ['#8a90a0', '#5c6474', '#aab2c2'] : ['#a07848', '#7a5632', '#c89c64']
  P.box(x, y, 14, 4, 9, top, front, lit)
  P(x, y + 4, 14, 1, lit)
  P(x + 1, y + 8, 12, 1, '#00000038')
  P(x, y + 5, 1, 7, '#00000030')
  P(x + 5, y + 6, 5, 4, '#f0ead8')
  P(x + 6, y + 7, 3, 1, '#8a7a6a')
}

export const BELONGINGS: Readonly<Record<string, DecorDef>> = {
  crate: {
    w: 1,
    h: 1,
    up: 12,
    draw(P, v) {
      P.shadow(8, 14, 7, 1)
      crate(P, 1, 2, v === 'steel' ? 1 : 0)
      if (v === 'two') crate(P, 2, -9, 1)
    },
  },
  lamp: {
    w: 1,
    h: 1,
    up: 24,
    draw(P) {
      P.shadow(8, 14, 4, 1)
      P(7, -16, 2, 29, c.steel)
      P(7, -16, 1, 29, c.steelHi)
      P.box(5, 11, 6, 1, 3, c.steel, c.steelDk, c.steelHi)
      P(3, -23, 10, 8, c.steelDk)
      P(4, -22, 8, 6, '#fff4c8')
      P(4, -22, 8, 2, '#ffffff')
      P(3, -24, 10, 1, c.steelHi)
    },
    lights: () => [[8, -19, 48, '#ffe0a0', 0.42]],
  },
  table: {
    w: 1,
    h: 1,
    up: 0,
    draw(P) {
      P.shadow(8, 14, 6, 1)
      P(3, 9, 2, 5, c.steelDk)
      P(11, 9, 2, 5, c.steelDk)
      P.box(1, 3, 14, 6, 2, c.white, c.whiteDk, c.whiteHi)
      P(4, 3, 3, 4, c.orange)
      P(4, 3, 3, 1, '#ffe0b0')
      P(10, 5, 3, 2, '#5a6a8a')
    },
  },
  bench: {
    w: 2,
    h: 1,
    up: 2,
    draw(P) {
      P.shadow(16, 13, 14, 1)
      for (const x of [4, 26]) P(x, 8, 2, 5, c.steelDk)
      P(1, -2, 30, 4, c.steel)
      P(1, -2, 30, 1, c.steelHi)
      P.box(1, 3, 30, 4, 3, '#4a6a94', '#34507a', '#7a9ac4')
      P(11, 3, 1, 6, '#34507a')
      P(21, 3, 1, 6, '#34507a')
    },
  },
  bunk: {
    w: 1,
    h: 2,
    up: 4,
    draw(P, v) {
      P.shadow(8, 30, 7, 1)
      P(0, -4, 16, 33, c.steelDk)
      P(0, -4, 16, 2, c.steelHi)
      P(1, -1, 14, 27, '#e4e8f0')
      P(3, 0, 10, 6, '#ffffff')
      P(3, 5, 10, 1, '#b4c0d0')
      const [base, lit, dark] = v === 'r' ? ['#a04a5a', '#c06a78', '#7a3444'] : ['#3f6494', '#5c84b6', '#2c4a72']
      P(1, 9, 14, 17, base)
      P(1, 9, 14, 3, lit)
      P(5, 12, 1, 14, dark)
      P(11, 14, 1, 12, dark)
      P(0, 26, 16, 3, c.steel)
      P(0, 28, 16, 1, OUT)
    },
  },
  luggage: {
    w: 1,
    h: 1,
    up: 8,
    draw(P, v) {
      P.shadow(8, 14, 7, 1)
      if (v === 'one') {
        suitcase(P, 2, 4, 12, 10, ['#8a5a3a', '#b88258'])
        P(9, 7, 3, 3, '#f4ecd0')
        return
      }
      suitcase(P, 3, -5, 10, 8, ['#3f7a74', '#6aaaa0'])
      suitcase(P, 1, 4, 14, 10, ['#9a4a4a', '#c87468'])
      P(9, 7, 4, 3, '#f4ecd0')
      P(10, 8, 2, 1, '#7a6a5a')
    },
  },
  /** Somebody was packing. */
  packing: {
    w: 1,
    h: 1,
    up: 4,
    draw(P, v) {
      P.shadow(8, 14, 7, 1)
      P.tri([2, 4, 0, 0, 7, 1, 8, 4], '#d0a878')
      P.tri([8, 4, 9, 1, 15, 0, 14, 4], '#c09868')
      P(2, 4, 12, 10, '#b08858')
      P(2, 4, 12, 3, '#4a3524')
      if (v === 'cake') {
        P(3, 0, 10, 6, '#f4e4d0')
        P(3, 3, 10, 1, '#d0506a')
        P(3, 0, 10, 1, '#ffffff')
        for (const x of [5, 8, 11]) P(x, -2, 1, 2, '#d05a5a')
      } else {
        P(4, 1, 3, 5, '#5a8ab8')
        P(8, 2, 4, 4, '#f0e8d8')
        P(9, 0, 1, 4, '#d05a5a')
      }
      P(2, 7, 12, 1, '#d0a878')
      P(7, 8, 2, 5, '#d8c8a0')
      P(2, 13, 12, 1, OUT)
    },
  },
  /** What used to be the ceiling. */
  rubble: {
    w: 2,
    h: 2,
    up: 10,
    draw(P) {
      P.shadow(16, 29, 15, 2)
      P(12, -8, 3, 30, '#39435a')
      P(12, -8, 1, 30, '#6e7c96')
      P.line(29, 24, 17, -6, '#39435a', 3)
      P.line(29, 23, 17, -7, '#6e7c96')
      for (let row = 4; row >= 0; row--) {
        const half = 15 - 2 * row
        for (let i = 0; i < 5 - (row >> 1); i++) {
          const w = 8 + Math.floor(5 * hash(i, row, 31))
          const x = Math.round(16 - half + ((2 * half - w) * i) / (4 - (row >> 1)))
          const y = 24 - 5 * row + Math.floor(3 * hash(i, row, 32))
          const [base, lit] = [
            ['#55617a', '#8a98b2'],
            ['#465068', '#74829c'],
            ['#66728c', '#9eabc4'],
          ][(i + row) % 3]
          P.tri([x, y + 6, x + 2, y, x + w - 2, y + 1, x + w, y + 6], base)
          P(x + 2, y, w - 4, 1, lit)
          P(x, y + 5, w, 1, '#262e42')
        }
      }
      P(5, 12, 6, 2, c.goldDk)
      P(20, 17, 7, 1, c.cyan)
      P.dot(13, -9, c.orange)
    },
    lights: () => [[13, -6, 14, '#ff9a40', 0.5, true]],
  },
  /** Somebody sleeps in it, upright, without a name yet. */
  capsule: {
    w: 1,
    h: 1,
    up: 26,
    draw(P, v) {
      const empty = v === 'empty'
      P.shadow(8, 14, 7, 1)
      P(2, -20, 12, 30, empty ? '#1a2238' : '#1c3a6a')
      if (!empty) {
        P(3, -19, 10, 28, '#2a5a98')
        P(6, -15, 4, 5, '#e4e0ea')
        P(5, -16, 6, 2, '#aab4d0')
        P(5, -15, 1, 3, '#aab4d0')
        P(6, -12, 1, 1, '#5a6a90')
        P(9, -12, 1, 1, '#5a6a90')
        P(5, -9, 6, 9, '#c8d0e4')
        P(4, -8, 1, 7, '#a8b4d0')
        P(11, -8, 1, 7, '#a8b4d0')
        P(5, 0, 6, 7, '#8c9abc')
        P(8, 0, 1, 7, '#2a5a98')
      }
      P(3, -18, 1, 26, '#d8f0ff90')
      P(11, -17, 1, 20, '#d8f0ff40')
      P(1, -25, 14, 6, c.white)
      P(1, -25, 14, 1, c.whiteHi)
      P(3, -21, 10, 1, empty ? c.steel : c.cyan)
      P(0, -24, 1, 36, c.gold)
      P(15, -24, 1, 36, c.goldDk)
      P.box(0, 8, 16, 2, 5, c.white, c.whiteDk, c.whiteHi)
      P(6, 11, 4, 1, empty ? '#ff5a5a' : c.green)
    },
    lights: (v) => (v === 'empty' ? [] : [[8, -6, 34, '#6ab8ff', 0.42, true]]),
  },
}
