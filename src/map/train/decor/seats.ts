// What one sits or sleeps on.
import { OUT, type TilePen, type Tones } from '../../../art/tile-pen.ts'
import type { DecorDef, Variant } from '../../decor.ts'
import * as c from './palette.ts'

/** Buttons in rows, every other row shifted by half a step. */
function tufts(P: TilePen, x: number, y: number, w: number, rows: number, step: readonly [number, number], tones: Tones): void {
  const [dx, dy] = step
  for (let row = 0; row < rows; row++) {
    for (let i = x + (row % 2 ? dx / 2 : 0); i < x + w; i += dx) {
      P.dot(Math.round(i), y + dy * row, tones[2])
      P.dot(Math.round(i), y + dy * row + 1, tones[1])
    }
  }
}

/** From behind: only its back is seen. */
function backOf(P: TilePen, w: number, up: number, tones: Tones): void {
  const [base, lit, dark] = tones
  P(2, 13, 2, 2, c.woodDk)
  P(w - 4, 13, 2, 2, c.woodDk)
  P(0, 0, w, 12, dark)
  P(0, 0, 2, 1, base)
  P(w - 2, 0, 2, 1, base)
  P(1, -up + 1, w - 2, 12 + up, base)
  P(2, -up, w - 4, 1, lit)
  P(2, -up + 1, w - 4, 1, lit)
  P(1, -up + 2, 1, 9 + up, lit)
  P(w - 2, -up + 2, 1, 10 + up, dark)
  P(1, 10, w - 2, 2, dark)
  P(1, 12, w - 2, 1, c.goldDk)
  P(1, 13, w - 2, 1, OUT)
}

/** Towards the viewer, with so many cushions. */
function frontOf(P: TilePen, w: number, up: number, cushions: number, tones: Tones): void {
  const [base, lit, dark] = tones
  P(2, 13, 2, 2, c.woodDk)
  P(w - 4, 13, 2, 2, c.woodDk)
  P(2, -up + 1, w - 4, 6 + up, base)
  P(3, -up, w - 6, 1, lit)
  P(3, -up + 1, w - 6, 1, lit)
  P(4, 2, w - 8, 2, dark)
  P(4, 4, w - 8, 5, lit)
  P(4, 4, w - 8, 1, '#fff8e850')
  P(4, 7, w - 8, 2, base)
  P(4, 9, w - 8, 4, dark)
  P(4, 9, w - 8, 1, base)
  for (let i = 1; i < cushions; i++) {
    const x = Math.round(4 + ((w - 8) * i) / cushions)
    P(x, 4, 1, 8, dark)
    P(x, -up + 2, 1, up, dark)
  }
  for (const x of [0, w - 4]) {
    P(x, 0, 4, 13, base)
    P(x, 0, 4, 2, lit)
    P(x + 3, 2, 1, 11, dark)
  }
  P(0, 2, 1, 10, lit)
  P(0, 13, w, 1, OUT)
}

/** From the side, with the back on the left. */
function sideOf(P: TilePen, flip: boolean, [base, lit, dark]: Tones): void {
  const at = (x: number, y: number, w: number, h: number, colour: string): void => P(flip ? 16 - x - w : x, y, w, h, colour)
  at(2, 13, 2, 2, c.woodDk)
  at(12, 13, 2, 2, c.woodDk)
  at(1, -5, 5, 17, base)
  at(2, -6, 3, 1, lit)
  at(2, -5, 3, 1, lit)
  at(5, -4, 1, 6, dark)
  at(6, 1, 9, 3, lit)
  at(6, 3, 9, 1, base)
  at(4, 4, 11, 8, base)
  at(4, 4, 11, 2, lit)
  at(14, 6, 1, 6, dark)
  at(1, 10, 14, 2, dark)
  at(7, 7, 1, 1, dark)
  at(11, 7, 1, 1, dark)
  at(1, 13, 14, 1, OUT)
}

interface Linen {
  readonly frame: Tones
  readonly sheet: string
  readonly blanket: Tones
}

const BEDS: Readonly<Record<string, Linen | undefined>> = {
  quainyk: { frame: [c.woodDk, c.wood, '#341e14'], sheet: '#efe2cc', blanket: ['#7e2630', '#a83e40', '#5a1a26'] },
  lablun: { frame: ['#a87a50', '#d0a474', '#74502e'], sheet: '#efe8d8', blanket: [c.navy, c.navyHi, c.navyDk] },
}
const PINK: Linen = { frame: [c.pinkDk, c.pink, '#843660'], sheet: '#fff4f8', blanket: ['#f4b4cc', '#ffd6e4', '#d07ea4'] }

function bed(P: TilePen, v: Variant): void {
  const { frame, sheet, blanket } = BEDS[String(v)] ?? PINK
  const [base, lit, dark] = blanket
  P.shadow(16, 29, 15, 3)
  // The headboard with its posts.
  P(1, -10, 30, 14, frame[0])
  P(1, -10, 30, 1, frame[1])
  P(3, -7, 26, 8, frame[2])
  P(4, -6, 24, 6, frame[0])
  for (const x of [0, 29]) {
    P(x, -11, 3, 41, frame[0])
    P(x, -11, 1, 41, frame[1])
    P(x, -12, 3, 1, c.gold)
  }
  // Sheet and pillows.
  P(3, 1, 26, 26, sheet)
  P(3, 1, 26, 1, '#00000030')
  for (const x of [4, 17]) {
    P(x, 2, 11, 6, '#ffffff')
    P(x, 7, 11, 1, '#c8c0c8')
    P(x + 2, 4, 6, 1, '#e4dee4')
  }
  // The blanket, turned back.
  P(3, 10, 26, 17, base)
  P(3, 10, 26, 3, lit)
  P(3, 13, 26, 1, dark)
  P(28, 13, 1, 14, dark)
  P(0, 26, 32, 3, frame[0])
  P(0, 26, 32, 1, frame[1])
  P(0, 29, 32, 1, OUT)
  if (v === 'quainyk') {
    P(3, 12, 26, 1, c.gold)
    // Thrown over the foot of the bed.
    P(14, 18, 15, 8, '#b83a3a')
    P(14, 18, 15, 1, '#e0685a')
    for (let x = 15; x < 29; x += 3) P(x, 25, 1, 2, '#e0685a')
  } else if (v === 'lablun') {
    for (let x = 8; x < 28; x += 5) P(x, 14, 1, 12, dark)
    for (let y = 17; y < 26; y += 4) P(3, y, 26, 1, dark)
    P(20, 3, 6, 4, '#8a3030')
    P(20, 3, 6, 1, '#c05a4a')
    P(21, 6, 5, 1, '#f4ecd8')
  } else {
    for (let i = 0; i < 8; i++) P.dot(5 + 3 * i, 17 + 4 * (i % 2), '#ffffff')
    bunny(P, 7, 3)
    bear(P, 20, 4)
    P(12, 6, 4, 3, '#a8e0d8')
    P(16, 7, 3, 3, '#ffe08a')
  }
}

function bunny(P: TilePen, x: number, y: number): void {
  P(x, y - 5, 2, 5, '#ffffff')
  P(x + 3, y - 5, 2, 5, '#ffffff')
  P(x + 3, y - 4, 1, 3, c.pink)
  P(x, y, 5, 4, '#ffffff')
  P(x, y + 3, 5, 4, '#e8e4ec')
  P.dot(x + 1, y + 1, '#3a2a3a')
  P.dot(x + 3, y + 1, '#3a2a3a')
  P.dot(x + 2, y + 2, c.pink)
}

function bear(P: TilePen, x: number, y: number): void {
  P(x, y - 1, 2, 2, '#7a4e30')
  P(x + 4, y - 1, 2, 2, '#7a4e30')
  P(x, y, 6, 4, '#9a6a44')
  P(x + 1, y + 4, 4, 3, '#8a5a38')
  P(x + 2, y + 2, 2, 2, '#d8b088')
  P.dot(x + 1, y + 1, '#2a1810')
  P.dot(x + 4, y + 1, '#2a1810')
}

export const SEATS: Readonly<Record<string, DecorDef>> = {
  armchair: {
    w: 1,
    h: 1,
    up: 7,
    draw(P, v) {
      P.shadow(8, 14, 7, 2)
      if (v === 'u') {
        backOf(P, 16, 6, c.CORAL)
        tufts(P, 5, -2, 8, 2, [6, 5], c.CORAL)
      } else if (v === 'd') {
        frontOf(P, 16, 6, 1, c.CORAL)
        tufts(P, 6, -2, 6, 1, [4, 4], c.CORAL)
      } else sideOf(P, v !== 'r', c.CORAL)
    },
  },
  sofa: {
    w: 3,
    h: 1,
    up: 8,
    draw(P, v) {
      P.shadow(24, 14, 23, 2)
      if (v === 'u') {
        backOf(P, 48, 7, c.CORAL)
        tufts(P, 6, -2, 38, 2, [8, 5], c.CORAL)
      } else {
        frontOf(P, 48, 7, 3, c.CORAL)
        tufts(P, 10, -3, 34, 1, [13.5, 4], c.CORAL)
      }
    },
  },
  lounge: {
    w: 3,
    h: 1,
    up: 10,
    draw(P, v) {
      P.shadow(24, 14, 23, 2)
      if (v === 'u') {
        backOf(P, 48, 9, c.PURPLE)
        tufts(P, 5, -4, 40, 3, [6, 5], c.PURPLE)
      } else {
        frontOf(P, 48, 9, 3, c.PURPLE)
        tufts(P, 7, -5, 36, 2, [6, 4], c.PURPLE)
      }
      P(1, 12, 46, 1, c.gold)
    },
  },
  bunnychair: {
    w: 1,
    h: 1,
    up: 13,
    draw(P) {
      const tones: Tones = [c.pink, '#ffc4da', c.pinkDk]
      P.shadow(8, 14, 7, 2)
      for (const x of [3, 9]) {
        P(x, -11, 4, 7, tones[0])
        P(x, -11, 1, 7, tones[1])
        P(x + 1, -10, 2, 5, '#ffe4ee')
      }
      frontOf(P, 16, 5, 1, tones)
      bear(P, 5, 0)
    },
  },
  futon: {
    w: 2,
    h: 2,
    up: 0,
    draw(P) {
      P(0, 1, 32, 30, '#00000040')
      P(1, 1, 30, 28, '#f0ece4')
      P(1, 1, 30, 1, '#ffffff')
      P(1, 28, 30, 2, '#b8b0b4')
      P(8, 3, 16, 7, '#ffffff')
      P(8, 9, 16, 1, '#c4bec8')
      P(10, 5, 10, 1, '#e2dee6')
      P(1, 12, 30, 16, c.navy)
      P(1, 12, 30, 3, c.navyHi)
      P(1, 15, 30, 1, c.navyDk)
      for (let x = 6; x < 30; x += 6) P(x, 16, 1, 12, c.navyDk)
      P(1, 21, 30, 1, c.navyDk)
      // A corner is folded back.
      P.tri([23, 12, 31, 12, 31, 20], '#f0ece4')
      P.tri([24, 13, 31, 20, 24, 20], c.navyHi)
    },
  },
  crewbed: { w: 2, h: 2, up: 13, draw: bed },
}
