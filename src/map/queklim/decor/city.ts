// The city on the eve of its feast: benches, the tree, the calendar with its one leaf, the portal of the fort.
import type { TilePen } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { DecorDef } from '../../decor.ts'
import { count } from './variants.ts'

const { PI, abs, cos, floor, round, sin } = Math

const SNOW = ['#e2eaf2', '#ffffff', '#a8b8cc'] as const
const GOLD = '#e8b850'
const BULBS = ['#ffd080', '#ff6a5a', '#8ad0ff', '#fff0c0', '#8ae08a'] as const

function legs(P: TilePen, xs: readonly number[], y: number, h: number): void {
  for (const x of xs) {
    P(x, y, 2, h, '#2a2c34')
    P(x, y, 1, h, '#5a5e6a')
  }
}

export const CITY: Readonly<Record<string, DecorDef>> = {
  bench: {
    w: 2,
    h: 1,
    up: 2,
    draw(P, v) {
      P.shadow(16, 16, 14, 1)
      legs(P, [3, 27], 8, 8)
      P(1, 3, 30, 3, '#8a5e3c')
      P(1, 3, 30, 1, '#b08050')
      P(1, 9, 30, 3, '#7a5034')
      P(1, 9, 30, 1, '#a8784a')
      if (v === 'dry') return
      P(2, 2, 20, 1, SNOW[0])
      P(18, 8, 12, 1, SNOW[0])
    },
  },
  barrel: {
    w: 1,
    h: 1,
    up: 4,
    draw(P, v) {
      P.shadow(8, 18, 6, 1)
      P.oval(8, 13, 5, 5, '#6a4a30')
      P(3, 5, 11, 12, '#6a4a30')
      P(4, 5, 3, 12, '#8c6644')
      P(12, 5, 2, 12, '#4a3220')
      for (const y of [8, 14]) P(3, y, 11, 1, '#2a2c34')
      P.oval(8, 4, 5, 2, v === 'dry' ? '#3a2818' : SNOW[0])
    },
  },
  /** The tree of the feast. It has been dressed every year, over the old dress. */
  feasttree: {
    w: 4,
    h: 2,
    up: 104,
    draw(P, v) {
      P.shadow(32, 130, 27, 4)
      P(28, 112, 8, 18, '#4a3a2e')
      P(28, 112, 2, 18, '#6e5846')
      P(20, 122, 24, 9, '#7a3a34')
      P(20, 122, 24, 2, '#a85a4a')
      P(20, 129, 24, 2, '#4e2420')
      for (let tier = 5; tier >= 0; tier--) {
        const top = 8 + 16 * tier
        const half = 8 + 4 * tier
        const h = 27
        for (let x = -half; x <= half; x++) {
          const from = top + round((abs(x) / (half + 1)) * h * 0.8)
          const to = top + h - round(2 * hash(x, tier, 41))
          if (to <= from) continue
          P(32 + x, from, 1, to - from, x > half * 0.2 ? '#24483e' : '#38685a')
          P(32 + x, to, 1, 1, '#16302c')
          const load = Math.min(to - from, round(3 + 2 * sin(0.9 * x + tier)))
          if (load > 0 && v !== 'dry') P(32 + x, from, 1, load, x > half * 0.3 ? SNOW[2] : SNOW[0])
        }
        // Bulbs hang in arcs round every tier.
        for (let x = -half + 2; x <= half - 2; x += 5) {
          const y = top + h - 6 + round(3 * cos((PI * x) / (half + 4)))
          const colour = BULBS[floor(5 * hash(x, tier, 42))]
          P(32 + x, y, 3, 3, colour)
          P(32 + x, y, 1, 1, '#ffffff')
        }
      }
      // A sun, not a star.
      for (let i = 0; i < 12; i++) P.line(32, 9, round(32 + 9 * cos((PI * i) / 6)), round(9 + 8 * sin((PI * i) / 6)), '#ffe890')
      P.oval(32, 9, 4, 4, GOLD)
      P.oval(31, 8, 2, 2, '#fff4c0')
    },
    lights: () => [
      [32, -94, 34, '#ffe890', 0.45, true],
      [32, -30, 70, '#ffb070', 0.25, true],
    ],
  },
  /** The calendar at the monument, before and after its leaf came off. */
  calendar: {
    w: 2,
    h: 1,
    up: 26,
    draw(P, v) {
      const torn = v === 'torn' || v === 'dry'
      P.shadow(16, 39, 14, 2)
      legs(P, [5, 25], 26, 14)
      P(2, 3, 28, 26, '#5a3a24')
      P(2, 3, 28, 1, '#8a6038')
      P(2, 28, 28, 1, '#38220f')
      P(0, 0, 32, 4, v === 'dry' ? '#6e4a2c' : SNOW[0])
      P(1, 0, 28, 1, v === 'dry' ? '#8a6038' : SNOW[1])
      P(5, 7, 22, 20, '#f4ecd8')
      P(5, 7, 22, 5, torn ? '#2a5aa8' : '#a8302a')
      for (const x of [9, 14, 19]) P(x, 9, 3, 1, '#f8e8d0')
      if (torn) {
        // Under it stands today.
        for (const [x, w] of [
          [8, 4],
          [13, 3],
          [17, 4],
          [22, 2],
        ])
          P(x, 16, w, 3, '#2a3450')
        P.tri([5, 27, 5, 22, 12, 27], '#d0c4a8')
      } else {
        P.oval(16, 19, 4, 4, GOLD)
        for (let i = 0; i < 8; i++) P(round(16 + 6 * cos((PI * i) / 4)), round(19 + 6 * sin((PI * i) / 4)), 1, 1, GOLD)
      }
    },
    lights: () => [[16, -8, 26, '#ffe8b0', 0.25]],
  },
  /** Stairs and portal of the fort. */
  fortgate: {
    w: 10,
    h: 1,
    up: 122,
    draw(P) {
      const foot = 138
      const [stone, lit, dark, deep] = ['#b4c2d4', '#d2deea', '#8494ac', '#5a6a86']
      P(8, 40, 144, foot - 40, stone)
      P(8, 40, 3, foot - 40, lit)
      P(146, 40, 6, foot - 40, dark)
      for (let y = 48; y < foot; y += 8) P(8, y, 144, 1, dark)
      // Pediment with the sun of the feast.
      P.tri([0, 42, 80, 2, 160, 42], dark)
      P.tri([8, 41, 80, 5, 152, 41], stone)
      for (let i = 0; i < 78; i++) {
        const y = 40 - round(i / 2)
        P(2 + i, y - 2, 2, 3, SNOW[0])
        P(157 - i, y - 2, 2, 2, SNOW[2])
      }
      P.oval(80, 28, 8, 8, '#a88030')
      P.oval(80, 28, 6, 6, GOLD)
      P.oval(78, 26, 3, 3, '#fff0b0')
      for (let i = 0; i < 12; i++) P(round(80 + 11 * cos((PI * i) / 6)), round(28 + 10 * sin((PI * i) / 6)), 2, 2, GOLD)
      P(2, 42, 156, 5, lit)
      P(2, 46, 156, 1, deep)
      P(2, 41, 156, 2, SNOW[1])
      // Columns, tall windows between them.
      for (const x of [18, 42, 104, 128]) {
        P(x, 50, 14, foot - 56, lit)
        P(x + 9, 50, 5, foot - 56, dark)
        for (const at of [3, 6]) P(x + at, 54, 1, foot - 64, stone)
        P(x - 2, 48, 18, 4, lit)
        P(x - 2, 51, 18, 1, deep)
        P(x - 2, foot - 10, 18, 6, stone)
        P(x - 2, foot - 10, 18, 1, lit)
      }
      for (const x of [34, 120]) {
        P(x - 1, 56, 8, 58, deep)
        P(x, 57, 6, 56, '#ffd690')
        P(x, 57, 6, 6, '#fff4d8')
        P(x + 3, 57, 1, 56, deep)
      }
      // The doors.
      P(60, 62, 40, foot - 62, deep)
      P.oval(80, 64, 19, 10, deep)
      P.oval(80, 66, 16, 8, '#ffd690')
      for (const x of [72, 80, 88]) P(x, 58, 1, 14, deep)
      P(64, 74, 32, foot - 74, '#2a4a84')
      P(64, 74, 32, 2, '#5a80c0')
      P(79, 74, 2, foot - 74, '#182c54')
      for (const x of [67, 83]) {
        for (const y of [80, 102]) {
          P(x, y, 10, 18, '#1e3868')
          P(x + 1, y + 1, 8, 16, '#34589a')
        }
      }
      P(76, 98, 2, 5, GOLD)
      P(82, 98, 2, 5, GOLD)
      for (const x of [56, 100]) {
        P(x, 84, 5, 9, '#2a2c34')
        P(x + 1, 85, 3, 7, '#ffe8a0')
      }
      for (const x of [46, 106]) {
        P(x, 58, 8, 40, '#1a3a7a')
        P(x, 58, 1, 40, '#3a5ea8')
        P.tri([x, 98, x + 4, 98, x, 104], '#0e2450')
        P.tri([x + 8, 98, x + 4, 98, x + 8, 104], '#0e2450')
        P(x + 3, 68, 2, 14, '#ffffff')
        P(x + 1, 73, 6, 2, '#ffffff')
      }
      P(8, foot - 4, 144, 4, deep)
    },
    lights: () => [
      [58, -32, 30, '#ffe8a0', 0.35],
      [102, -32, 30, '#ffe8a0', 0.35],
      [80, -56, 40, '#ffd690', 0.25],
    ],
  },
  /** The fort to the left and right of its portal. */
  fortwing: {
    w: 6,
    h: 1,
    size: (v) => [count(v, 6), 1],
    up: 68,
    draw(P, v) {
      const w = 16 * count(v, 6)
      const foot = 84
      const [stone, lit, dark, deep] = ['#b4c2d4', '#d2deea', '#8494ac', '#5a6a86']
      P(0, 14, w, foot - 14, stone)
      for (let y = 20; y < foot; y += 8) P(0, y, w, 1, dark)
      P(0, 10, w, 5, lit)
      P(0, 14, w, 1, deep)
      for (let x = 0; x < w; x++) {
        const h = round(4 + 1.5 * sin(x / 7) + sin(x / 3))
        P(x, 11 - h, 1, h, SNOW[0])
        P(x, 11 - h, 1, 1, SNOW[1])
      }
      for (let x = 8; x + 10 < w; x += 20) {
        for (const [y, h] of [
          [22, 18],
          [50, 20],
        ]) {
          const on = hash(x, y + w, 43) > 0.55
          P(x - 1, y - 1, 12, h + 2, deep)
          P(x, y, 10, h, on ? '#ffd690' : '#34486a')
          P(x, y, on ? 10 : 3, on ? 4 : h, on ? '#fff4d8' : '#6a8cb8')
          P(x + 5, y, 1, h, deep)
          P(x - 2, y + h + 1, 14, 2, SNOW[0])
        }
      }
      P(0, foot - 5, w, 5, dark)
      P(0, foot - 5, w, 1, lit)
      P(0, foot - 1, w, 1, deep)
    },
  },
  /** Bulbs across a street, above everybody. */
  wires: {
    w: 4,
    h: 1,
    size: (v) => [count(v, 4), 1],
    up: 40,
    z: 2,
    draw(P, v) {
      const w = 16 * count(v, 4)
      for (const [sag, from, old] of [
        [12, 3, true],
        [9, 0, false],
      ] as const) {
        for (let x = 0; x < w; x++) {
          const y = from + round(sag * sin((PI * x) / w))
          P(x, y, 1, 1, old ? '#5a5e6a' : '#2a2420')
          if (x % 10 !== (old ? 2 : 5)) continue
          P(x - 1, y + 1, 3, old ? 3 : 4, old ? '#8a8e9a' : BULBS[floor(x / 10) % 5])
          if (!old) P(x, y + 1, 1, 1, '#ffffff')
        }
      }
    },
    lights: (v) =>
      Array.from({ length: (count(v, 4) + 1) >> 1 }, (_, i) => [32 * i + 16, -30, 32, '#ffd080', 0.16, true] as const),
  },
}
