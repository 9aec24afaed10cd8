// What lies flat on the floors of the cars.
import type { Tones } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { Overlay } from '../../decor.ts'
import type { CarPalette } from '../car-palettes.ts'
import * as c from './palette.ts'

const RUGS: Readonly<Record<string, Tones | undefined>> = {
  red: ['#7c1e26', '#a03834', '#561018'],
  navy: [c.navy, c.navyHi, c.navyDk],
  plum: ['#5a2a5e', '#80447e', '#3c1a42'],
  teal: ['#24605e', '#3c8a80', '#164240'],
  pink: ['#d07a9c', '#f0a8c0', '#a04c74'],
  sand: ['#a88454', '#ccaa78', '#7c5c38'],
}

/**
 * Each pair is the base of a pane and its lit tone. The lights take the second, so the order
 * within a pair matters.
 */
const PANES = [
  ['#4a2458', '#7a3e88'],
  ['#5a2440', '#92405e'],
  ['#34265e', '#58449a'],
  ['#6a3a24', '#b06a34'],
  ['#3c1e4c', '#5e3470'],
]

export const ON_FLOORS: Readonly<Record<string, Overlay<CarPalette>>> = {
  /** A carpet of so many tiles and its colour: "5x3 navy". */
  rug: {
    w: 1,
    h: 1,
    draw(P, v, { trim }) {
      const [size, colour] = String(v ?? '3x2').split(' ')
      // Each side is read on its own, so "4x0" becomes 64 by 16 pixels instead of a rug without
      // height.
      const [w, h] = size.split('x').map((n) => 16 * (Number(n) || 1))
      const [base, lit, dark] = RUGS[colour] ?? RUGS.red!
      for (let y = 2; y < h - 2; y += 2) {
        P(0, y, 2, 1, trim)
        P(w - 2, y, 2, 1, trim)
      }
      // Each rectangle lies inside the one before and leaves a rim of it in view, so the order
      // runs from the outside in.
      P(2, 1, w - 4, h - 2, dark)
      P(3, 2, w - 6, h - 4, trim)
      P(4, 3, w - 8, h - 6, dark)
      P(6, 5, w - 12, h - 10, lit)
      P(7, 6, w - 14, h - 12, base)
      P.dither(7, 6, w - 14, h - 12, '#00000014')
      for (let x = 16; x <= w - 16; x += 16) {
        for (let y = 16; y <= h - 16; y += 16) {
          // Three layers make a lozenge, dark, then lit, then a dark centre, each smaller than the
          // last.
          P.tri([x, y - 5, x + 5, y, x, y + 5, x - 5, y], dark)
          P.tri([x, y - 3, x + 3, y, x, y + 3, x - 3, y], lit)
          P(x - 1, y - 1, 2, 2, dark)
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
  /** Panes in the floor that glow in turn: "9x5" is so many tiles. */
  dancefloor: {
    w: 1,
    h: 1,
    draw(P, v, { trim, trimDk }) {
      // The value holds the size alone. Unlike the rug there is no fallback for a part that is no
      // number, so a colour after the size would spoil the height.
      const [w, h] = String(v ?? '5x3')
        .split('x')
        .map(Number)
      P(0, 0, 16 * w, 16 * h, trimDk)
      P(1, 1, 16 * w - 2, 16 * h - 2, trim)
      P(2, 2, 16 * w - 4, 16 * h - 4, '#1a0e24')
      for (let y = 0; y < h; y++) {
        for (let x = 0; x < w; x++) {
          // The tile's place picks the pair. The lights repeat this very call, seed 61 included,
          // so the two must change together or the glow no longer matches its pane.
          const [base, lit] = PANES[Math.floor(PANES.length * hash(x, y, 61))]
          // A pane is 11 pixels in a step of 16, which leaves dark joints of 5 between neighbours.
          P(16 * x + 3, 16 * y + 3, 11, 11, base)
          P(16 * x + 3, 16 * y + 3, 11, 1, lit)
          P(16 * x + 3, 16 * y + 3, 1, 11, lit)
          P(16 * x + 6, 16 * y + 6, 5, 5, lit)
        }
      }
    },
    lights(v) {
      const [w, h] = String(v ?? '5x3')
        .split('x')
        .map(Number)
      // A quarter of the panes, rounded up, get a light: 5x3 has 15 panes and so 4 lights. Two
      // lights may fall on the same pane, as nothing sorts out repeats.
      return Array.from({ length: Math.ceil((w * h) / 4) }, (_, i) => {
        const [x, y] = [Math.floor(w * hash(i, 1, 62)), Math.floor(h * hash(i, 2, 62))]
        // The offset 8 is the middle of a pane, which runs from 3 to 13 within its tile.
        return [16 * x + 8, 16 * y + 8, 14, PANES[Math.floor(PANES.length * hash(x, y, 61))][1], 0.5, true] as const
      })
    },
  },
  /** Where one trains: a ring on the floor. */
  ring: {
    w: 5,
    h: 3,
    draw(P, _v, { glow }) {
      P.oval(40, 24, 38, 21, '#0e141c50')
      // The const assertion further down keeps radii as numbers and the colour apart from them; a
      // plain array would mix both types.
      for (const [rx, ry, colour] of [
        [38, 21, glow],
        [36, 19, '#2f6f86'],
        [20, 11, '#2f6f86'],
      ] as const) {
        P.ring(40, 24, rx, ry, colour)
      }
      // Four short marks cut across the outer ring at left, right, top and bottom; the ring itself
      // reaches from column 2 to 78.
      for (const [x, y, w, h] of [
        [0, 24, 8, 1],
        [73, 24, 8, 1],
        [40, 2, 1, 5],
        [40, 42, 1, 5],
      ]) {
        P(x, y, w, h, glow)
      }
    },
    lights: () => [[40, 24, 46, '#5ad8ff', 0.2]],
  },
  /** Loose cables along two tiles. */
  cables: {
    w: 2,
    h: 1,
    draw(P) {
      for (const [y, colour] of [
        [5, '#10161f'],
        [8, '#8a3a5c'],
        [10, '#10161f'],
      ] as const) {
        // The cable's own row also shifts the phase of its wave, so the three do not run parallel.
        // Each strays up to two rows, and later ones lie on top where they cross.
        for (let x = 0; x < 32; x++) P.dot(x, Math.round(y + 2 * Math.sin(x / 5 + y)), colour)
      }
    },
  },
  /** Only light, of this colour. */
  glow: {
    w: 1,
    h: 1,
    // Nothing is painted here; the entry works through its light alone, which takes v as its
    // colour or a warm default.
    draw() {},
    lights: (v) => [[8, 8, 72, String(v ?? '#ffb86a'), 0.26]],
  },
}
