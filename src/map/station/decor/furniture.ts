// Plants, desks, shelves, boxes: what people of the station put into a room.
import { OUT, type TilePen } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { DecorDef } from '../../decor.ts'
import * as c from './palette.ts'

const { floor, round } = Math

/** A monitor in its frame, on a stand. */
export function monitor(P: TilePen, x: number, y: number, w: number, h: number, seed: number, colour?: string): void {
  P(x + floor(w / 2) - 1, y + h, 2, 3, c.steelDk)
  P(x, y, w, h, c.navy)
  P.screen(x + 1, y + 1, w - 2, h - 2, colour, seed)
  P(x, y, w, 1, c.steel)
}

const BOOKS = ['#8a3040', '#3a5a8a', '#c8a050', '#4a7a4a', '#6a4a8a', '#d8d0c0']
const BOXES = ['#c8a050', '#5a6a8a', '#8a4a3a', '#a8b0c0', '#4a8a5a']
const pick = (colours: readonly string[], share: number): string => colours[floor(share * colours.length)]

function legs(P: TilePen, x: number, y: number, w: number, h: number): void {
  P(x, y, 2, h, c.steelDk)
  P(x + w - 2, y, 2, h, c.steelDk)
  P(x, y, 1, h, c.steel)
  P(x + w - 2, y, 1, h, c.steel)
}

export const FURNITURE: Readonly<Record<string, DecorDef>> = {
  planter: {
    w: 1,
    h: 1,
    up: 12,
    draw(P, v) {
      P.shadow(8, 14, 7, 1)
      P.box(1, 7, 14, 2, 6, '#3a2c28', c.white, c.whiteHi)
      P(14, 9, 1, 5, c.whiteDk)
      P(1, 13, 14, 1, c.gold)
      P(1, 14, 14, 1, OUT)
      for (let i = 0; i < 7; i++) {
        const from = round(3 + 1.7 * i)
        const to = round(3 + 1.7 * i + 1.4 * (i - 3))
        const top = -6 - floor(6 * hash(i, 3, 44))
        const [base, dark, lit] = i % 2 && v !== 'g' ? [c.pink, c.pinkDk, c.pinkHi] : [c.leaf, c.leafDk, c.leafHi]
        P.line(from, 6, to, top, dark, 2)
        P.line(from, 6, to, top, base)
        P.dot(to, top, lit)
      }
    },
  },
  pottedpalm: {
    w: 1,
    h: 1,
    up: 23,
    draw(P) {
      P.shadow(8, 14, 6, 1)
      P(7, 2, 2, 6, c.woodDk)
      const tips = [
        [-1, -2],
        [17, -2],
        [1, -10],
        [15, -10],
        [5, -18],
        [11, -19],
        [8, -22],
      ]
      tips.forEach(([x, y], i) => {
        P.line(8, 7, x, y, c.leafDk, 2)
        P.line(8, 7, x, y, i % 2 ? c.leafHi : c.leaf)
      })
      P.box(3, 7, 10, 2, 6, '#3a2c28', c.white, c.whiteHi)
      P(12, 9, 1, 5, c.whiteDk)
      P(3, 11, 10, 1, c.gold)
    },
  },
  ctrldesk: {
    w: 2,
    h: 1,
    up: 11,
    draw(P, v) {
      P.shadow(16, 14, 15, 1)
      P.box(0, 4, 32, 3, 8, c.white, c.whiteDk, c.whiteHi)
      P(0, 8, 32, 1, c.gold)
      P(0, 12, 32, 1, c.steel)
      P(15, 9, 2, 5, c.steel)
      for (let i = 0; i < 4; i++) P(3 + 7 * i, 5, 3, 1, i % 2 ? '#4a8ac8' : '#c8a050')
      monitor(P, 3, -11, 12, 13, 3, v === 'r' ? '#5a1a2a' : undefined)
      monitor(P, 17, -11, 12, 13, 7)
    },
    lights: (v) => [
      [9, -4, 16, v === 'r' ? '#ff5a70' : '#5ac8ff', 0.2],
      [23, -4, 16, '#5ac8ff', 0.2],
    ],
  },
  longdesk: {
    w: 6,
    h: 1,
    up: 8,
    draw(P) {
      P.shadow(48, 14, 46, 1)
      P.box(2, 4, 92, 3, 8, c.white, c.whiteDk, c.whiteHi)
      P(2, 9, 92, 1, c.cyan)
      for (const x of [0, 92]) P.box(x, 3, 4, 3, 9, c.white, c.steel, c.whiteHi)
      for (const x of [6, 43, 80]) {
        P(x, -7, 11, 10, c.navy)
        P.screen(x + 1, -6, 9, 8, undefined, x)
      }
      for (const x of [24, 62]) {
        P(x, 4, 7, 3, '#fffdf2')
        P(x + 1, 5, 5, 1, '#8a94a6')
      }
    },
    lights: () => [11, 48, 85].map((x) => [x, -2, 14, '#5ac8ff', 0.18] as const),
  },
  frontdesk: {
    w: 3,
    h: 1,
    up: 9,
    draw(P) {
      P.shadow(24, 15, 23, 1)
      P.box(0, 1, 48, 6, 8, c.white, c.whiteDk, c.whiteHi)
      P(0, 10, 48, 1, c.gold)
      for (const x of [12, 24, 36]) P(x, 7, 1, 7, c.steel)
      P(4, -8, 11, 10, c.navy)
      P.screen(5, -7, 9, 8, undefined, 31)
      P(33, -8, 11, 10, c.navy)
      P.screen(34, -7, 9, 8, undefined, 33)
      P.oval(24, 3, 3, 1, c.goldDk)
      P(22, -1, 5, 4, c.gold)
      P(23, -3, 3, 2, c.gold)
      P.dot(23, -2, '#fff0b8')
    },
  },
  sidetable: {
    w: 1,
    h: 1,
    up: 0,
    draw(P) {
      P.shadow(8, 14, 6, 1)
      legs(P, 2, 8, 12, 6)
      P.box(1, 3, 14, 5, 2, c.white, c.whiteDk, c.whiteHi)
      P(3, 4, 5, 3, '#fffdf2')
      P(4, 5, 3, 1, '#8a94a6')
      P(7, 5, 4, 3, '#f4f0e4')
      P(12, 4, 2, 2, c.yellow)
    },
  },
  itemshelf: {
    w: 1,
    h: 1,
    up: 9,
    draw(P) {
      P.shadow(8, 14, 7, 1)
      for (const [row, y] of [-3, 4, 11].entries()) {
        for (let x = 3; x < 13; x += 4) {
          const h = 2 + floor(3 * hash(x, row, 16))
          P(x, y - h, 3, h, pick(BOXES, hash(x, row, 17)))
          P(x, y - h, 3, 1, '#ffffff55')
        }
        P(1, y, 14, 2, c.white)
        P(1, y + 1, 14, 1, c.whiteDk)
      }
      P(0, -9, 2, 24, c.steelHi)
      P(14, -9, 2, 24, c.steel)
      P(0, 14, 16, 1, OUT)
    },
  },
  storerack: {
    w: 2,
    h: 1,
    up: 20,
    draw(P) {
      P.shadow(16, 14, 15, 1)
      P(2, -16, 28, 30, '#24262e')
      for (const y of [-14, -4, 6]) {
        for (let x = 3; x < 27; x += 5) {
          const h = 3 + floor(4 * hash(x, y, 6))
          const colour = pick(BOXES, hash(x, y, 7))
          P(x, y - h, 4, h, colour)
          P(x, y - h, 4, 1, '#ffffff60')
          P(x + 3, y - h, 1, h, '#00000040')
          if (h > 4) P(x + 1, y - h + 2, 2, 1, '#f4f0e4')
        }
        P(1, y, 30, 2, c.steel)
        P(1, y, 30, 1, c.steelHi)
      }
      for (const x of [0, 29]) {
        P(x, -19, 3, 34, c.steelDk)
        P(x, -19, 1, 34, c.steel)
        for (let y = -17; y < 12; y += 4) P.dot(x + 1, y, '#20242e')
      }
      P(0, 14, 32, 1, OUT)
    },
  },
  bookcase: {
    w: 2,
    h: 1,
    up: 22,
    draw(P) {
      P.shadow(16, 14, 15, 1)
      P(0, -22, 32, 37, c.woodDk)
      P(0, -22, 32, 1, c.woodHi)
      P(0, -22, 1, 36, c.wood)
      for (const s of [-20, -10, 0]) {
        P(2, s, 28, 8, '#1e1410')
        for (let x = 3; x < 28; ) {
          const w = 1 + floor(2 * hash(x, s, 21))
          const h = 5 + floor(3 * hash(5 * x, s, 22))
          const colour = pick(BOOKS, hash(3 * x, s, 23))
          P(x, s + 8 - h, w, h, colour)
          P(x, s + 9 - h, w, 1, '#ffffff50')
          x += w + 1
        }
        P(1, s + 8, 30, 1, c.woodHi)
      }
      P(0, 14, 32, 1, OUT)
    },
  },
  hazardbox: {
    w: 1,
    h: 1,
    up: 2,
    draw(P, v) {
      const [top, front, rim] = v === 'o' ? ['#8a5a2a', '#6a3a1a', '#c88a4a'] : [c.steel, c.steelDk, c.steelHi]
      P.shadow(8, 14, 7, 1)
      P.box(1, -1, 14, 5, 10, top, front, rim)
      for (let x = 2; x < 14; x += 4) {
        P(x, 5, 2, 8, c.yellow)
        P(x + 2, 5, 2, 8, '#2a2a30')
      }
      P(14, 4, 1, 9, front)
      P(1, 4, 14, 1, OUT)
      P(2, 1, 11, 1, 'rgba(255, 255, 255, 0.3)')
    },
  },
  cargolocker: {
    w: 2,
    h: 1,
    up: 20,
    draw(P) {
      P(0, -20, 32, 35, c.steel)
      P(0, -20, 32, 2, c.steelHi)
      P(0, -20, 1, 34, c.steelHi)
      P(31, -18, 1, 32, c.steelDk)
      for (const x of [2, 17]) {
        P(x, -16, 13, 25, c.steelDk)
        P(x, -16, 12, 24, '#8c9aae')
        P(x + 2, -13, 8, 1, c.steelDk)
        P(x + 2, -11, 8, 1, c.steelDk)
      }
      P(15, -17, 2, 27, '#1c2434')
      P(12, -3, 2, 5, c.yellow)
      P(18, -3, 2, 5, c.yellow)
      P(22, -6, 5, 7, '#1c2434')
      for (let i = 0; i < 3; i++) P.dot(23 + i, -5, '#ff5050')
      for (let x = 2; x < 31; x += 4) P(x, 11, 2, 2, c.yellow)
      P(0, 14, 32, 1, OUT)
    },
  },
  greenbed: {
    w: 2,
    h: 1,
    up: 14,
    draw(P) {
      P.shadow(16, 14, 15, 1)
      P.box(0, 5, 32, 3, 7, '#3a2a22', c.steel, c.steelHi)
      P(0, 11, 32, 1, c.cyan)
      for (let x = 2; x < 30; x += 3) {
        const h = 4 + floor(8 * hash(x, 2, 7))
        const colour = x % 2 ? c.leafHi : c.leaf
        P(x, 6 - h, 1, h, c.leafDk)
        P(x - 1, 7 - h, 3, 2, colour)
        if (h > 7) P(x + 1, 3, 2, 1, colour)
        P.dot(x, 5 - h, '#d8ffb0')
      }
      P(0, -14, 32, 1, '#c8e8ff90')
      P(0, -14, 1, 20, '#c8e8ff70')
      P(31, -14, 1, 20, '#c8e8ff70')
      P(1, -13, 30, 18, '#a8e0ff18')
      P(4, -12, 1, 10, '#ffffff50')
    },
    lights: () => [[16, -8, 24, '#b8ffa0', 0.16]],
  },
  plantcolumn: {
    w: 1,
    h: 4,
    up: 6,
    draw(P) {
      P.shadow(8, 61, 7, 2)
      P(1, -2, 14, 62, '#12384a')
      for (let y = 4; y < 56; y += 14) {
        P(3, y, 10, 9, c.leafDk)
        P(4, y - 2, 8, 9, c.leaf)
        P(5, y - 1, 3, 3, c.leafHi)
        P(10, y + 3, 2, 2, c.pink)
        P.dot(6, y + 5, c.leafHi)
      }
      P(2, 0, 1, 58, '#c8f4ff60')
      P(0, -2, 1, 62, c.gold)
      P(15, -2, 1, 62, c.gold)
      P(1, -2, 1, 62, '#2a6a8a')
      P(14, -2, 1, 62, '#2a6a8a')
      P(0, -6, 16, 4, c.white)
      P(0, -3, 16, 1, c.whiteDk)
      P(0, 58, 16, 4, c.white)
      P(0, 61, 16, 1, OUT)
    },
    lights: () => [[8, 28, 40, '#7affc0', 0.12]],
  },
}
