// Doors, curtains and lamps of the cars, and the tree of the parlour.
import { hash } from '../../../core/math.ts'
import type { DecorDef, Variant } from '../../decor.ts'
import { OUT, type TilePen } from '../../pen.ts'
import * as c from './palette.ts'

const { abs, floor, max, PI, round, sin, sqrt } = Math

const CLOTHS: Readonly<Record<string, c.Tones | undefined>> = {
  red: ['#8c2630', '#b8463e', '#5c1420'],
  navy: [c.navy, c.navyHi, c.navyDk],
  plum: ['#5a2a62', '#844a88', '#3a1842'],
  cream: ['#d8c8ac', '#f4e8d0', '#a08c70'],
}

const widthOf = (v: Variant): number => max(1, Number.parseInt(String(v ?? 3), 10) || 3)

/** One half of a pair of curtains, gathered by a tie. */
function drape(P: TilePen, at: (x: number) => number, [base, lit, dark]: c.Tones): void {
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
const LAMPS = Array.from({ length: 13 }, (_, i): [number, number] => {
  const angle = 2.4 * i
  const r = sqrt((i + 0.6) / 13)
  return [round(32 + 25 * r * Math.cos(angle)), round(-13 + 17 * r * sin(angle))]
})

function crown(P: TilePen): void {
  const leaves = Array.from({ length: 230 }, (_, i): [number, number, number] => {
    const angle = 2 * PI * hash(i, 1, 53)
    const r = sqrt(hash(i, 2, 53))
    return [32 + 28 * r * Math.cos(angle), -13 + 19 * r * sin(angle), hash(i, 3, 53)]
  })
  P.oval(32, -11, 26, 17, '#173826')
  leaves.sort((a, b) => a[1] - b[1])
  for (const [x, y, k] of leaves) {
    // Light comes from above and from the left.
    const light = (-13 - y) / 40 + (32 - x) / 90 + 0.6 * (k - 0.5)
    const colour = light > 0.38 ? c.leafHi : light > 0.12 ? '#5ea24e' : light > -0.16 ? '#3a7a44' : '#265a38'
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
  /** Between two cars: the frame of a passage that is seen from the side. */
  door: {
    w: 1,
    h: 3,
    up: 0,
    draw(P, v) {
      const shut = v === 'end'
      P(3, 12, 10, 36, c.goldDk)
      P(3, 12, 10, 2, c.goldHi)
      P(3, 12, 1, 36, c.gold)
      if (shut) {
        P(5, 16, 6, 30, c.navy)
        P(5, 16, 1, 30, c.navyHi)
        P(10, 16, 1, 30, c.navyDk)
        P(7, 22, 2, 8, '#a8d0ec')
        P(7, 34, 2, 3, c.goldHi)
      }
      P(3, 47, 10, 1, OUT)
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
      [8, -15, 62, '#ffbc70', 0.46],
      [8, -17, 18, '#ffe8b8', 0.4],
    ],
  },
  /** Stands in the garden bed. */
  lamptree: {
    w: 4,
    h: 1,
    up: 36,
    draw(P) {
      P.oval(32, 14, 14, 2, '#00000050')
      P.tri([27, 15, 30, -6, 35, -6, 38, 15], c.woodDk)
      P.tri([28, 15, 30, -6, 33, -6, 33, 15], c.wood)
      P.line(29, 12, 31, -4, c.woodHi)
      P.line(32, 2, 20, -8, c.woodDk, 2)
      P.line(33, 0, 45, -9, c.woodDk, 2)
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
