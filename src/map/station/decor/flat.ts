// What lies flat on the station's floors or hangs on its walls.
import { rgb } from '../../../art/colours.ts'
import { OUT, type Tones } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { Overlay, Variant } from '../../decor.ts'
import { glowSprite } from '../../lights.ts'
import type { Zone } from '../zones.ts'
import * as c from './palette.ts'

const linePoints = (v: Variant): (readonly [number, number])[] =>
  String(v ?? '0,0 4,0')
    .split(' ')
    .map((corner) => corner.split(',').map((at) => 16 * Number(at) + 8) as [number, number])

export const lampColour = (v: Variant): string => (typeof v === 'string' && /^#[0-9a-f]{6}$/.test(v) ? v : '#ffe8c0')

const LANES: Readonly<Record<string, string>> = { amber: '#f4b848', teal: '#48d4c8', rose: '#f08a9a' }
const WOOLS: Readonly<Record<string, Tones | undefined>> = {
  wine: ['#86364a', '#a85064', '#5c2234'],
  ochre: ['#a87838', '#c8984e', '#7a5424'],
  pine: ['#3a7264', '#549080', '#285246'],
}

/** How many layer pixels "5x3 wine" covers, and its colour. */
function stretch(v: Variant): [size: number[], colour?: string] {
  const [size, colour] = String(v ?? '3x2').split(' ')
  return [size.split('x').map((n) => 16 * (Number(n) || 1)), colour]
}

export const FLAT: Readonly<Record<string, Overlay<Zone>>> = {
  /** A chart of the stars let into the floor of a hall. */
  starmap: {
    w: 8,
    h: 4,
    draw(P, _v, Z) {
      P.oval(64, 32, 60, 30, Z.trimDk)
      P.oval(64, 32, 59, 29, Z.trim)
      P.oval(64, 32, 57, 28, '#14204a')
      P.oval(64, 32, 40, 19, '#1a2a5c')
      for (const [rx, ry] of [
        [50, 24],
        [40, 19],
        [28, 13],
        [15, 7],
      ]) {
        P.ring(64, 32, rx, ry, '#4a70b0')
      }
      for (let i = 0; i < 8; i++) {
        const angle = (Math.PI * i) / 4
        P.line(
          64 + 15 * Math.cos(angle),
          32 + 7 * Math.sin(angle),
          64 + 56 * Math.cos(angle),
          32 + 27 * Math.sin(angle),
          '#2c4684',
        )
      }
      const stars = [
        [30, 20],
        [44, 41],
        [58, 14],
        [84, 22],
        [98, 38],
        [76, 47],
        [24, 36],
        [104, 27],
      ]
      for (const [i, [x, y]] of stars.slice(1, 6).entries()) P.line(stars[i][0], stars[i][1], x, y, '#7aa0dc')
      for (const [x, y] of stars) {
        P(x - 1, y, 3, 1, '#bcd8ff')
        P(x, y - 1, 1, 3, '#bcd8ff')
        P.dot(x, y, '#ffffff')
      }
      P.tri([64, 23, 67, 30, 78, 32, 67, 34, 64, 41, 61, 34, 50, 32, 61, 30], Z.trim)
      P.tri([64, 26, 66, 31, 64, 32, 62, 31], '#fff0c0')
      P.tri([64, 32, 72, 32, 66, 33, 64, 37], '#a87c38')
    },
    lights: () => [[64, 32, 70, '#6aa0ff', 0.22]],
  },
  /** A line of light that shows the way out, from tile to tile. It is meant to be green. */
  escapeline: {
    w: 20,
    h: 21,
    draw(P, v) {
      const corners = linePoints(v)
      for (const [i, [x1, y1]] of corners.slice(1).entries()) {
        const [x0, y0] = corners[i]
        const [left, top, w, h] = [Math.min(x0, x1), Math.min(y0, y1), Math.abs(x1 - x0), Math.abs(y1 - y0)]
        P(left - 2, top - 2, w + 4, h + 4, 'rgba(255, 90, 200, 0.3)')
        P(left - 1, top - 1, w + 2, h + 2, '#ff5ac8')
        P(left, top, Math.max(1, w), Math.max(1, h), '#ffd0f0')
      }
    },
    lights: (v) => linePoints(v).map(([x, y]) => [x, y, 30, '#ff5ac8', 0.35, true]),
  },
  /** The way out, by the direction. */
  arrow: {
    w: 1,
    h: 1,
    draw(P, v) {
      const shapes: Record<string, readonly number[]> = {
        up: [8, 3, 14, 9, 11, 9, 11, 13, 5, 13, 5, 9, 2, 9],
        down: [8, 13, 14, 7, 11, 7, 11, 3, 5, 3, 5, 7, 2, 7],
        left: [3, 8, 9, 2, 9, 5, 13, 5, 13, 11, 9, 11, 9, 14],
        right: [13, 8, 7, 2, 7, 5, 3, 5, 3, 11, 7, 11, 7, 14],
      }
      P.tri(shapes[String(v)] ?? shapes.up, 'rgba(120, 240, 170, 0.55)')
    },
    lights: () => [[8, 8, 12, '#70ffb0', 0.16, true]],
  },
  /** A number as on a loading bay. */
  bay: {
    w: 2,
    h: 1,
    draw(P, v) {
      const n = Math.max(1, Number(v) || 1) % 10
      const colour = 'rgba(255, 214, 110, 0.6)'
      // Seven strokes, as on a stencil.
      const strokes = [0x77, 0x24, 0x5d, 0x6d, 0x2e, 0x6b, 0x7b, 0x25, 0x7f, 0x6f][n]
      const parts = [
        [10, 1, 6, 2],
        [8, 2, 2, 5],
        [16, 2, 2, 5],
        [10, 7, 6, 2],
        [8, 9, 2, 5],
        [16, 9, 2, 5],
        [10, 13, 6, 2],
      ] as const
      for (const [i, [x, y, w, h]] of parts.entries()) if (strokes & (1 << i)) P(x, y, w, h, colour)
    },
  },
  /** A striped edge: "2" is two tiles long. */
  hazard: {
    w: 1,
    h: 1,
    draw(P, v) {
      for (let x = 0; x < 16 * (Number(v) || 1); x += 8) {
        P.tri([x, 16, x + 4, 16, x + 8, 12, x + 4, 12], 'rgba(242, 198, 72, 0.75)')
        P.tri([x + 4, 16, x + 8, 16, x + 8, 12], 'rgba(20, 20, 26, 0.6)')
      }
    },
  },
  /** Loose cables. */
  cables: {
    w: 2,
    h: 1,
    draw(P) {
      for (const [y, colour] of [
        [5, '#1a2030'],
        [8, '#7a3a34'],
        [10, '#1a2030'],
      ] as const) {
        for (let x = 0; x < 32; x++) P.dot(x, Math.round(y + 2 * Math.sin(x / 5 + y)), colour)
      }
    },
  },
  /** A painted lane from door to door, so many tiles in a colour: "12x1 amber". */
  lane: {
    w: 1,
    h: 1,
    draw(P, v) {
      const [[w, h], colour = 'amber'] = stretch(v)
      const paint = rgb(LANES[colour] ?? LANES.amber).join(', ')
      P(0, 0, w, h, `rgba(${paint}, 0.3)`)
      const Q = (x: number, y: number, w: number, h: number): void => P(x, y, w, h, `rgb(${paint})`)
      // A line of light in the middle shows that it leads somewhere.
      for (const [wide, colour] of [
        [6, `rgba(${paint}, 0.3)`],
        [2, '#fff4d0'],
      ] as const) {
        if (w > h) P(0, (h - wide) / 2, w, wide, colour)
        else P((w - wide) / 2, 0, wide, h, colour)
      }
      if (w > h) for (const y of [0, h - 2]) Q(0, y, w, 2)
      else for (const x of [0, w - 2]) Q(x, 0, 2, h)
    },
    lights(v) {
      const [[w, h], colour = 'amber'] = stretch(v)
      const [dx, dy] = w > h ? [64, 0] : [0, 64]
      const count = Math.ceil(Math.max(w, h) / 64)
      return Array.from({ length: count }, (_, i) => [
        Math.min(w, h) / 2 + i * dx,
        Math.min(w, h) / 2 + i * dy,
        40,
        LANES[colour] ?? LANES.amber,
        0.16,
      ])
    },
  },
  /** A rug of so many tiles: "5x3", or "5x3 wine" in a colour that the room doesn't have. */
  rug: {
    w: 1,
    h: 1,
    draw(P, v, Z) {
      const [[w, h], colour = ''] = stretch(v)
      const [base, lit, dark] = WOOLS[colour] ?? Z.mat
      P(1, 2, w - 2, h - 4, dark)
      P(2, 3, w - 4, h - 6, Z.trim)
      P(3, 4, w - 6, h - 8, base)
      P(6, 7, w - 12, h - 14, lit)
      P(7, 8, w - 14, h - 16, base)
      for (let x = 16; x < w - 8; x += 16) {
        for (let y = 16; y < h - 8; y += 16) P.tri([x, y - 4, x + 4, y, x, y + 4, x - 4, y], lit)
      }
      for (let y = 3; y < h - 3; y += 2) {
        P.dot(0, y, Z.trimDk)
        P.dot(w - 1, y, Z.trimDk)
      }
    },
  },
  /** The hatch in the airlock's floor: stars behind thick glass, in a ring that nobody should stand on. */
  hatch: {
    w: 4,
    h: 3,
    draw(P) {
      P.oval(32, 25, 31, 22, 'rgba(6, 8, 22, 0.5)')
      P.oval(32, 24, 31, 22, '#20242e')
      for (let i = 0; i < 32; i += 2) {
        const at = (k: number, r: number): number[] => {
          const angle = (Math.PI * (i + k)) / 16
          return [32 + r * Math.cos(angle), 24 + 0.71 * r * Math.sin(angle)]
        }
        P.tri([...at(0, 30), ...at(1, 30), ...at(1.5, 25), ...at(0.5, 25)], c.yellow)
      }
      P.oval(32, 24, 25, 17, c.steelDk)
      P.oval(32, 23, 25, 17, c.steelHi)
      P.oval(32, 23, 22, 15, c.steel)
      P.oval(32, 24, 18, 12, c.steelDk)
      P.oval(32, 24, 17, 11, '#0a0e2a')
      for (let i = 0; i < 26; i++) {
        const [angle, r] = [6.28 * hash(i, 1, 77), Math.sqrt(hash(i, 2, 77))]
        P.dot(Math.round(32 + 15 * r * Math.cos(angle)), Math.round(24 + 9 * r * Math.sin(angle)), i % 3 ? '#a8c0ff' : '#ffffff')
      }
      // The pane over them: its bars, and the lamps that it mirrors.
      P.oval(32, 24, 17, 11, 'rgba(120, 190, 255, 0.16)')
      for (const [x, w] of [
        [20, 5],
        [28, 2],
        [38, 4],
      ])
        P.tri([x + 5, 15, x + 5 + w, 15, x + w - 3, 33, x - 3, 33], 'rgba(200, 236, 255, 0.34)')
      P(15, 23, 35, 2, c.steel)
      P(15, 23, 35, 1, c.steelHi)
      P(31, 13, 2, 23, c.steel)
      P(31, 13, 1, 23, c.steelHi)
      P.arc(32, 24, 16, 10, 3.3, 4.8, '#e0f6ff')
      for (const [x, y] of [
        [9, 21],
        [51, 21],
        [30, 7],
        [30, 36],
      ]) {
        P(x, y, 5, 5, c.steelDk)
        P(x, y, 5, 1, c.whiteHi)
        P(x + 2, y + 2, 1, 1, '#ff5a4a')
      }
    },
    lights: () => [[32, 24, 40, '#ffc860', 0.22, true]],
  },
  /** The light of a lamp that is turned on somebody, or on what is to be seen. */
  spot: {
    w: 4,
    h: 2,
    draw(P, v) {
      const light = rgb(lampColour(v)).join(', ')
      for (const [rx, ry] of [
        [31, 15],
        [26, 12],
        [20, 9],
      ])
        P.oval(32, 16, rx, ry, `rgba(${light}, 0.2)`)
    },
    lights: (v) => [[32, 10, 44, lampColour(v), 0.3]],
  },
  /** The yellow strip with knobs along a platform, so many tiles long: "14x1", or "1x12" down its side. */
  edge: {
    w: 1,
    h: 1,
    draw(P, v) {
      const [[w, h]] = stretch(v)
      const [right, bottom] = w > h ? [w, 7] : [7, h]
      P(0, 0, right, bottom, '#8a6a1c')
      P(0, 0, right, bottom - 1, '#e8b634')
      for (let x = 1; x < right - 1; x += 3) for (let y = 1; y < bottom - 1; y += 3) P(x, y, 2, 1, '#fff0a0')
    },
  },
  /** The wall newspaper, half of its headline eaten. */
  news: {
    w: 2,
    h: 1,
    draw(P) {
      // Each row ends where somebody stopped eating.
      for (const [y, w] of [24, 22, 18, 17, 18, 21, 23, 20, 17, 16, 17, 20].entries()) P(1, 1 + y, w, 1, '#f4eeda')
      P(1, 13, 20, 1, 'rgba(0, 0, 0, 0.4)')
      P(3, 2, 11, 3, '#b8463a')
      for (const y of [6, 8, 10]) P(3, y, 11, 1, '#8a8474')
      P(15, 2, 3, 3, '#6a94b8')
    },
  },
  /** The seal that officials leave on a wall where a hole was. */
  seal: {
    w: 2,
    h: 1,
    draw(P) {
      P.ring(16, 6, 13, 6, '#c8384a')
      P.ring(16, 6, 11, 5, '#c8384a')
      for (const [i, w] of [3, 2, 4, 3].entries()) P(8 + 4 * i, 5, w, 3, '#c8384a')
    },
  },
  /** Bare feet in the dust, on their way up. */
  footprints: {
    w: 1,
    h: 3,
    draw(P) {
      for (let i = 0; i < 5; i++) {
        const [x, y] = [i % 2 ? 10 : 4, 42 - 9 * i]
        P(x, y, 3, 4, 'rgba(30, 22, 14, 0.45)')
        P(x, y - 2, 1, 1, 'rgba(30, 22, 14, 0.45)')
        P(x + 2, y - 2, 1, 1, 'rgba(30, 22, 14, 0.45)')
      }
    },
  },
  /** A lit board on a wall, in one of a few colours. */
  board: {
    w: 2,
    h: 1,
    draw(P, v) {
      const colour = v === 'r' ? '#ff6a6a' : v === 'a' ? '#ffc060' : '#7fe4ff'
      P(1, 0, 30, 10, c.navy)
      P(1, 0, 30, 1, c.steel)
      for (const [i, w] of [18, 24, 12].entries()) P(4, 2 + 3 * i, w, 1, colour)
      P(26, 8, 3, 1, '#ffffff')
    },
    lights: (v) => [[16, 5, 24, v === 'r' ? '#ff5a5a' : v === 'a' ? '#ffb050' : '#5ac8ff', 0.3, v === 'r']],
  },
  /** Pipes that run along the upper half of a wall, so many tiles long. */
  pipes: {
    w: 1,
    h: 1,
    draw(P, v) {
      const w = 16 * (Number(v) || 1)
      for (const [y, colour, lit] of [
        [4, '#5c6678', '#9aa6b8'],
        [8, '#7a4c34', '#b47a54'],
      ] as const) {
        P(0, y, w, 3, colour)
        P(0, y, w, 1, lit)
        for (let x = 6; x < w; x += 24) P(x, y - 1, 3, 5, lit)
      }
    },
  },
  /** A red lamp on the upper half of a wall. */
  alarm: {
    w: 1,
    h: 1,
    draw(P) {
      P(5, 6, 6, 6, '#2a1418')
      P(6, 7, 4, 4, '#ff4a4a')
      P(6, 7, 2, 2, '#ffd0c0')
      P(5, 12, 6, 1, c.steel)
    },
    lights: () => [
      [8, 28, 52, '#ff3a3a', 0.36, true],
      [8, 9, 10, '#ff9a8a', 0.5],
    ],
  },
  /** The closed doors of a lift, two tiles high. */
  lift: {
    w: 2,
    h: 2,
    draw(P, _v, { metal: [base, lit, dark], strip }) {
      P(0, 0, 32, 32, '#0c1222')
      P(10, 2, 12, 4, c.navy)
      P.tri([13, 5, 15, 2, 17, 5], strip)
      P.tri([17, 3, 21, 3, 19, 6], c.orange)
      P(1, 8, 30, 23, dark)
      for (const x of [2, 16]) {
        P(x, 8, 14, 22, base)
        P(x, 8, 1, 22, lit)
        P(x + 3, 11, 8, 8, dark)
        P(x + 4, 12, 6, 6, '#18263e')
        P(x + 4, 12, 2, 6, '#4a78a8')
        P(x + 2, 23, 10, 1, dark)
      }
      P(15, 8, 2, 22, '#0c1222')
      P(0, 30, 32, 2, strip)
    },
    lights: () => [[16, 22, 34, '#a8e8ff', 0.3]],
  },
  /** Where somebody was put down and filled with light: the box has fallen open on all sides. */
  imprint: {
    w: 4,
    h: 3,
    draw(P) {
      for (const [x, y, w, h] of [
        [19, -2, 26, 15],
        [-1, 14, 19, 21],
        [46, 14, 19, 21],
        [19, 36, 26, 15],
        [19, 14, 26, 21],
      ]) {
        P(x + 1, y + 2, w, h, 'rgba(8, 6, 18, 0.5)')
        P(x, y, w, h, '#6e4826')
        for (let row = 1; row < h - 1; row += 5) {
          P(x + 1, y + row, w - 2, 4, '#a87440')
          P(x + 1, y + row, w - 2, 1, '#cf9c60')
        }
        for (const side of [x + 2, x + w - 4]) {
          P(side, y, 2, h, '#8a5c30')
          for (const end of [y + 2, y + h - 4]) P.dot(side, end, '#e8dcc0')
        }
      }
      // Straw, and the light that went into whoever lay here.
      for (let i = 0; i < 60; i++) {
        const [angle, far] = [2.4 * i, 0.5 + 0.6 * hash(i, 1, 85)]
        const [x, y] = [Math.round(32 + 27 * far * Math.cos(angle)), Math.round(24 + 20 * far * Math.sin(angle))]
        P.line(x, y, x + 3 - (i % 6), y + 1, i % 3 ? '#e8c460' : '#fff0a8')
      }
      for (const [rx, ry] of [
        [15, 11],
        [12, 8],
      ])
        P.oval(32, 27, rx, ry, 'rgba(255, 214, 110, 0.45)')
      P.ring(32, 27, 15, 11, '#fff0b0')
      // "This side up".
      P(49, 17, 13, 14, '#f4ecd4')
      P(49, 17, 13, 1, '#c8453a')
      P(49, 30, 13, 1, '#c8453a')
      for (const x of [52, 57]) {
        P(x + 1, 20, 1, 8, '#b0342c')
        P(x, 21, 3, 1, '#b0342c')
      }
    },
    lights: () => [[32, 32, 44, '#ffc860', 0.08]],
  },
  /** The owner's stock-taking, thrown onto the carpet: worlds in their orbits, and a tag on each. */
  orbits: {
    w: 9,
    h: 7,
    draw(P) {
      const [cx, cy] = [72, 56]
      for (const [rx, ry, a] of [
        [62, 45, 0.3],
        [46, 33, 0.38],
        [30, 21, 0.46],
        [15, 10, 0.54],
      ]) {
        P.ring(cx, cy, rx, ry, `rgba(255, 210, 250, ${a})`)
        P.ring(cx, cy, rx - 1, ry - 1, `rgba(150, 110, 255, ${a / 2})`)
      }
      for (let i = 0; i < 40; i++) {
        const [x, y] = [6 + Math.floor(132 * hash(i, 1, 73)), 6 + Math.floor(100 * hash(i, 2, 73))]
        P(x, y, 1, 1, i % 3 ? 'rgba(255, 220, 255, 0.5)' : '#ffffff')
      }
      P.oval(cx, cy, 6, 5, 'rgba(255, 220, 140, 0.4)')
      P.oval(cx, cy, 4, 3, '#ffe6a0')
      const worlds: readonly (readonly [angle: number, rx: number, ry: number, r: number, base: string, lit: string])[] = [
        [3.7, 62, 45, 6, '#7ac4e8', '#e8f8ff'],
        [0.5, 46, 33, 5, '#58b8a0', '#c8fff0'],
        [2.2, 46, 33, 4, '#7cc04a', '#d8f8a0'],
        [5.3, 30, 21, 4, '#d8844a', '#ffd0a0'],
        [0.95, 62, 45, 4, '#8a7ab8', '#d0c4f0'],
      ]
      for (const [angle, rx, ry, r, base, lit] of worlds) {
        const [x, y] = [Math.round(cx + rx * Math.cos(angle)), Math.round(cy + ry * Math.sin(angle))]
        P.oval(x, y, r, r - 1, base)
        P.oval(x - 1, y - 1, r - 2, Math.max(1, r - 3), lit)
        P.line(x + r, y, x + r + 3, y + 3, '#e8c470')
        P(x + r + 3, y + 2, 9, 6, '#fff8e4')
        P(x + r + 4, y + 4, 6, 1, '#8a6a8a')
        P(x + r + 4, y + 6, 4, 1, '#8a6a8a')
      }
    },
    lights: () => [[72, 56, 60, '#d8a0ff', 0.2]],
  },
  /** What people drop who run: papers, a shoe, or a bear that somebody will come back for. */
  dropped: {
    w: 2,
    h: 1,
    draw(P, v) {
      const shade = 'rgba(6, 6, 22, 0.35)'
      if (v === 'shoe') {
        P(5, 10, 10, 2, shade)
        P(5, 7, 9, 3, '#b8443e')
        P(5, 4, 4, 4, '#b8443e')
        P(5, 4, 4, 1, '#f0a090')
        P(4, 9, 11, 1, '#f4f0e4')
      } else if (v === 'bear') {
        P.oval(11, 11, 8, 2, shade)
        P.oval(14, 8, 5, 3, '#a8713e')
        P.oval(7, 8, 3, 3, '#c08a52')
        for (const y of [5, 11]) P(5, y, 2, 2, '#a8713e')
        for (const [x, y] of [
          [11, 5],
          [11, 11],
          [18, 5],
          [18, 11],
        ])
          P(x, y, 3, 2, '#8a5a30')
        P(5, 7, 1, 1, OUT)
        P(5, 9, 1, 1, OUT)
        P(10, 6, 1, 5, '#d8484a')
      } else {
        for (const [x, y, w, h] of [
          [1, 3, 8, 6],
          [12, 8, 7, 6],
          [20, 1, 8, 5],
          [23, 10, 6, 5],
        ]) {
          P(x + 1, y + 1, w, h, shade)
          P(x, y, w, h, '#eef0f6')
          for (let row = 1; row < h - 1; row += 2) P(x + 1, y + row, w - 3 + (row % 3), 1, '#8a94b4')
        }
        P.tri([9, 2, 19, 4, 11, 7], '#ffffff')
        P.line(10, 4, 18, 4, '#a8b4d0')
      }
    },
  },
  /** A lamp in the ceiling: its pool of light on floor and walls, in the colour given. */
  lights: {
    w: 1,
    h: 1,
    draw({ g, ox, oy }, v) {
      const r = 96
      g.save()
      g.globalCompositeOperation = 'soft-light'
      g.drawImage(glowSprite(r, lampColour(v)), ox + 8 - r, oy + 8 - r)
      g.restore()
    },
    lights: (v) => [[8, 0, 56, lampColour(v), 0.14]],
  },
}
