// Doors, curtains and lamps of the cars, and the tree of the parlour.
import { OUT, type TilePen, type Tones } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { DecorDef, Variant } from '../../decor.ts'
import * as c from './palette.ts'

const { abs, floor, max, PI, round, sin, sqrt } = Math

const CLOTHS: Readonly<Record<string, Tones | undefined>> = {
  red: ['#8c2630', '#b8463e', '#5c1420'],
  navy: [c.navy, c.navyHi, c.navyDk],
  plum: ['#5a2a62', '#844a88', '#3a1842'],
  cream: ['#d8c8ac', '#f4e8d0', '#a08c70'],
}

const widthOf = (v: Variant): number => max(1, Number.parseInt(String(v ?? 3), 10) || 3)

/** One half of a pair of curtains, gathered by a tie. */
function drape(P: TilePen, at: (x: number) => number, [base, lit, dark]: Tones): void {
  for (let y = 3; y < 30; y++) {
    const gather = y < 19 ? 9 - 4 * ((y - 3) / 16) ** 2 : 5 + 3 * ((y - 19) / 11)
    for (let x = 0; x < gather; x++) {
      const fold = (x * 8) / gather + (y > 19 ? 0.5 : 0)
      P.dot(at(x), y, [lit, base, dark, base][floor(fold) % 4])
    }
    P.dot(at(floor(gather)), y, dark)
  }
  for (let x = 0; x < 6; x++) P.dot(at(x), 19, c.gold)
  P.dot(at(3), 20, c.goldHi)
  P.dot(at(3), 21, c.gold)
}

/** The tree of the parlour hangs full of little lamps. */
const LAMPS = Array.from({ length: 11 }, (_, i): [number, number] => {
  const angle = 2.4 * i
  const r = sqrt((i + 0.6) / 11)
  return [round(32 + 26 * r * Math.cos(angle)), round(-22 + 17 * r * sin(angle))]
})

function crown(P: TilePen): void {
  const leaves = Array.from({ length: 230 }, (_, i): [number, number, number] => {
    const angle = 2 * PI * hash(i, 1, 53)
    const r = sqrt(hash(i, 2, 53))
    return [32 + 29 * r * Math.cos(angle), -22 + 19 * r * sin(angle), hash(i, 3, 53)]
  })
  P.oval(32, -20, 27, 17, '#173826')
  leaves.sort((a, b) => a[1] - b[1])
  for (const [x, y, k] of leaves) {
    // Light comes from above and from the left.
    const light = (-22 - y) / 40 + (32 - x) / 90 + 0.6 * (k - 0.5)
    const colour = light > 0.42 ? '#6fae52' : light > 0.14 ? '#47884a' : light > -0.14 ? '#2f6a3e' : '#1f4c32'
    P(round(x) - 1, round(y), 3, 1, colour)
    P(round(x), round(y) - 1, 1, 2, colour)
  }
}

export const FITTINGS: Readonly<Record<string, DecorDef>> = {
  /** Curtains on a window of so many tiles: "6 red". They hang over both rows of the wall. */
  curtain: {
    w: 3,
    h: 2,
    size: (v) => [widthOf(v), 2],
    up: 0,
    draw(P, v) {
      const w = 16 * widthOf(v)
      const tones = CLOTHS[String(v ?? '').split(' ')[1]] ?? CLOTHS.red!
      drape(P, (x) => x, tones)
      drape(P, (x) => w - 1 - x, tones)
      for (let x = 0; x < w; x++) {
        // A swag between the drapes.
        const depth = 2 + round(2 * abs(sin((PI * x) / 12)))
        P(x, 3, 1, depth, tones[x % 12 < 2 ? 2 : x % 12 < 7 ? 0 : 1])
        P.dot(x, 3 + depth, c.goldDk)
      }
      P(0, 2, w, 1, c.gold)
      P(0, 1, w, 1, c.goldHi)
      for (const x of [0, w - 2]) P(x, 0, 2, 4, c.goldHi)
    },
  },
  /** The door of a compartment, in a wall two tiles high. */
  cdoor: {
    w: 1,
    h: 2,
    up: 0,
    draw(P, v) {
      P(0, 1, 16, 31, c.goldDk)
      P(0, 1, 16, 1, c.gold)
      P(1, 2, 1, 30, c.gold)
      if (v === 'open') {
        P(2, 3, 12, 29, '#120c10')
        P(2, 3, 3, 29, c.wood)
        P(2, 3, 1, 29, c.woodHi)
        P(4, 3, 1, 29, c.woodDk)
        P(5, 26, 9, 6, '#4b3836')
        P(5, 26, 9, 1, '#00000060')
        return
      }
      P(2, 3, 12, 29, c.woodDk)
      P(3, 4, 10, 28, c.wood)
      P(3, 4, 1, 28, c.woodHi)
      P(3, 4, 10, 1, c.woodHi)
      // A pane of milky glass, lit from inside.
      P(5, 7, 6, 9, c.gold)
      P(6, 8, 4, 7, '#ffe6b0')
      P(6, 8, 4, 2, '#fffbe8')
      P(5, 20, 6, 8, c.woodDk)
      P(6, 21, 5, 7, c.wood)
      P(11, 17, 1, 3, c.goldHi)
      P(6, 5, 4, 1, c.goldHi)
      P(0, 31, 16, 1, OUT)
    },
    lights: (v) => (v === 'open' ? [] : [[8, 11, 16, '#ffd890', 0.3]]),
  },
  /** The door at the end of a car, seen from the side. The wall takes it in: "end" stands for one that stays shut. */
  door: {
    w: 1,
    h: 3,
    up: 0,
    draw(P, v) {
      if (v !== 'end') {
        for (const y of [12, 45]) {
          P(0, y, 16, 3, c.goldDk)
          P(0, y, 16, 1, c.gold)
        }
        return
      }
      P(0, 12, 16, 36, c.goldDk)
      P(0, 12, 16, 1, c.goldHi)
      P(2, 14, 12, 32, c.navy)
      P(2, 14, 1, 32, c.navyHi)
      P(13, 14, 1, 32, c.navyDk)
      P(5, 18, 6, 12, c.gold)
      P(6, 19, 4, 10, '#a8d0ec')
      P(6, 19, 4, 2, '#e8f8ff')
      P(6, 35, 4, 2, c.goldHi)
      P(0, 47, 16, 1, OUT)
    },
  },
  /** Luggage that travels as a passenger, or the other way round: this side up. */
  baggage: {
    w: 1,
    h: 1,
    up: 4,
    draw(P) {
      P.shadow(8, 14, 7, 2)
      P.box(1, -2, 14, 4, 11, '#b88a58', '#9a6c40', '#dcb07c')
      P(1, 2, 14, 1, '#dcb07c')
      P(1, 3, 1, 9, '#b88a58')
      P(14, 3, 1, 9, '#70482a')
      for (const x of [5, 10]) {
        P(x, 5, 1, 5, '#3a2418')
        P(x - 1, 6, 3, 1, '#3a2418')
        P.dot(x, 4, '#3a2418')
      }
      P(3, 10, 10, 1, '#3a2418')
      P.line(13, -1, 15, 3, '#c83a3a')
      P(13, 3, 3, 4, '#fff4dc')
      P.dot(14, 4, '#c83a3a')
    },
  },
  flamp: {
    w: 1,
    h: 1,
    up: 24,
    draw(P) {
      P.shadow(8, 14, 4, 2)
      P(7, -14, 2, 27, c.goldDk)
      P(7, -14, 1, 27, c.gold)
      P(5, 12, 6, 2, c.goldDk)
      P(5, 12, 6, 1, c.gold)
      P.tri([5, -23, 11, -23, 14, -13, 2, -13], '#ffd898')
      P.tri([6, -23, 9, -23, 9, -13, 4, -13], '#fff4d0')
      P(2, -13, 12, 1, c.gold)
      P(5, -24, 6, 1, c.gold)
      P(12, -12, 1, 4, c.goldHi)
    },
    lights: () => [
      [8, -2, 60, '#ffae60', 0.4],
      [8, -17, 18, '#ffe8b8', 0.4],
    ],
  },
  /** Stands in the garden bed. */
  lamptree: {
    w: 4,
    h: 1,
    up: 46,
    draw(P) {
      P.oval(32, 14, 14, 2, '#00000050')
      P.tri([25, 15, 29, 9, 30, -10, 35, -10, 36, 9, 40, 15], c.woodDk)
      P.tri([27, 14, 30, 9, 31, -10, 33, -10, 34, 14], c.wood)
      P.line(30, 11, 31, -6, c.woodHi)
      P.line(32, -3, 18, -14, c.woodDk, 2)
      P.line(33, -4, 47, -15, c.woodDk, 2)
      crown(P)
      for (const [x, y] of LAMPS) {
        P.dot(x, y - 2, c.gold)
        P(x - 1, y - 1, 3, 3, '#ffc860')
        P(x, y - 1, 1, 2, '#fffbe0')
      }
    },
    lights: () => [[32, -8, 104, '#ffb45c', 0.5], ...LAMPS.map(([x, y], i) => [x, y, 9, '#ffe0a0', 0.62, i % 2 > 0] as const)],
  },
}
