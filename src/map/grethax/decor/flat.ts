// What is laid into the ground of the ship-city: great inlaid circles, a game board, rails, seals, roots, the evening sky.
import { mix, rgb } from '../../../art/colours.ts'
import type { TilePen } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { Overlay, Variant } from '../../decor.ts'
import type { ShipPalette } from '../lands/palette.ts'
import { paintRoot, type RootStyle } from './roots.ts'

const { PI, abs, cos, floor, min, round, sin } = Math

type Disc = readonly [cx: number, cy: number]

const disc = (P: TilePen, [cx, cy]: Disc, r: number, colour: string): void => P.oval(cx, cy, r, r, colour)
const ring = (P: TilePen, [cx, cy]: Disc, r: number, colour: string): void => P.ring(cx, cy, r, r, colour)

const spot = ([cx, cy]: Disc, r: number, angle: number): Disc => [round(cx + r * cos(angle)), round(cy + r * sin(angle))]

/** Eight petals around a middle: discs, or rings, of each kind before the next, so that none lies over its neighbours. */
function rosette(
  P: TilePen,
  c: Disc,
  from: number,
  kinds: readonly (readonly [r: number, colour: string, line?: boolean])[],
): void {
  for (const [r, colour, line] of kinds)
    for (let i = 0; i < 8; i++) (line ? ring : disc)(P, spot(c, from, (i * PI) / 4), r, colour)
}

function spoke(P: TilePen, centre: Disc, from: number, to: number, angle: number, colour: string, width = 1): void {
  P.line(...spot(centre, from, angle), ...spot(centre, to, angle), colour, width)
}

const track = (P: TilePen, { road, seam, jade }: ShipPalette, upright: boolean): void => {
  const Q = (x: number, y: number, w: number, h: number, colour: string): void =>
    upright ? P(y, x, h, w, colour) : P(x, y, w, h, colour)
  for (const x of [2, 8, 14]) Q(x, 4, 2, 8, road[1])
  for (const y of [2, 12]) {
    Q(0, y, 16, 2, road[2])
    Q(0, y, 16, 1, seam ?? jade)
  }
}

const GREAT_ROOTS: RootStyle = {
  samples: 33,
  outline: '#0e1008',
  body: '#2c2a18',
  lit: '#565030',
  vein: '#f0b840',
  flat: 0.8,
  core: [0.2, 0.62, 0.42],
  back: [2, 2, 0.5],
  marks: [5, 2],
  ringed: true,
}

function rootsField(P: TilePen): void {
  const [cx, cy] = [224, 168]
  for (const [y, r, bend] of [
    [60, 10, -34],
    [200, 9, 30],
    [320, 10, -26],
  ] as const) {
    paintRoot(P, { from: [-48, y], via: [70, y + bend], to: [128, y + bend / 2], r: [r, 3], vein: true }, GREAT_ROOTS)
    paintRoot(P, { from: [496, y], via: [378, y - bend], to: [320, y - bend / 2], r: [r, 3], vein: true }, GREAT_ROOTS)
  }
  for (const [x, lean] of [
    [70, 40],
    [378, -40],
  ])
    paintRoot(P, { from: [x, 390], via: [x + lean, 340], to: [x + 2 * lean, 300], r: [8, 2] }, GREAT_ROOTS)
  for (let i = 0; i < 20; i++) {
    const angle = (i * PI) / 10 + 0.12
    const turn = i % 2 ? 0.8 : -0.8
    const at = (rx: number, ry: number, a: number) => [cx + rx * cos(a), cy + ry * sin(a)] as const
    const end = [26, 34, 42][i % 3]
    const from = at(128, 124, angle)
    // It comes out of a crack in the floor.
    P.oval(round(from[0]), round(from[1]), 10, 6, '#1a1c10')
    P.oval(round(from[0]), round(from[1]), 8, 4, '#070805')
    const stroke = { from, via: at(88, 84, angle + 0.4 * turn), to: at(end, end, angle + turn) }
    paintRoot(P, { ...stroke, r: [5, 2], vein: i % 4 === 0 }, GREAT_ROOTS)
  }
  heart(P, cx, cy)
}

/** It beats behind a cage of roots, and its gold runs out into them. */
function heart(P: TilePen, cx: number, cy: number): void {
  P.oval(cx, cy + 3, 27, 23, 'rgba(6, 6, 2, 0.55)')
  P.oval(cx, cy, 24, 22, '#0e1008')
  P.oval(cx, cy - 1, 21, 18, '#5a3c10')
  P.oval(cx, cy - 1, 18, 16, '#b8741c')
  P.oval(cx, cy - 1, 15, 13, '#f0b030')
  P.oval(cx - 1, cy - 3, 11, 9, '#ffd860')
  P.oval(cx - 2, cy - 5, 6, 5, '#fff4b0')
  P.oval(cx - 3, cy - 6, 2, 2, '#ffffff')
  for (const [from, to, bend] of [
    [-24, -13, -6],
    [-9, -5, -4],
    [10, 6, 4],
    [24, 14, 6],
  ]) {
    const root = { from: [cx + from, cy - 20], via: [cx + from + bend, cy], to: [cx + to, cy + 20], r: [3, 2] } as const
    paintRoot(P, root, { ...GREAT_ROOTS, vein: '#ffd060', lit: '#6a5a2c' })
  }
}

const SKY = ['#0c0f34', '#141848', '#1e2460', '#3a2e68', '#6a4068']

function duskHouse(P: TilePen, x: number, w: number, h: number): void {
  const top = 64 - h
  P(x, top, w, h, '#12102c')
  for (let i = 0; i < 7; i++) P(x - 5 + 2 * i, top - i, w + 10 - 4 * i, 1, i ? '#221c44' : '#6a4068')
  P(x + 8, top - 7, w - 16, 1, '#8a5878')
  for (const side of [x - 7, x + w + 5]) P(side, top - 1, 3, 1, '#6a4068')
  for (let y = top + 4; y < 58; y += 8) {
    for (let wx = x + 4; wx < x + w - 4; wx += 7) {
      if (hash(wx, y, 399) < 0.35) continue
      P(wx, y, 4, 5, '#ffb060')
      P(wx, y, 4, 1, '#ffe0a0')
      P(wx + 2, y, 1, 5, '#8a4a2c')
    }
  }
}

function duskLine(P: TilePen): void {
  for (const [i, colour] of SKY.entries()) {
    P(0, 13 * i, 416, i < 4 ? 13 : 12, colour)
    // It fades into the night on both sides.
    for (const x of [-16, 416]) P.dither(x, 13 * i, 16, i < 4 ? 13 : 12, colour)
  }
  for (let i = 1; i < 5; i++) P.dither(0, 13 * i - 2, 416, 2, SKY[i])
  for (let i = 0; i < 40; i++) {
    P.dot(floor(416 * hash(i, 1, 399)), floor(30 * hash(i, 2, 399)), i % 4 ? '#c8d8ff' : '#ffffff')
  }
  // The mast's spire, lit from within, with a gallery at every third storey.
  for (let y = 4; y < 64; y++) {
    const half = round((36 * (y - 4)) / 60)
    P(186 - half, y, 2 * half + 1, 1, '#0a0c28')
    if (half > 3) P(186 - half + 3, y, 2 * half - 5, 1, '#1a2450')
    if (half > 3) P(186 - half + 3, y, 2, 1, '#34488c')
  }
  for (const y of [22, 36, 50]) {
    const half = round((36 * (y - 4)) / 60) + 4
    P(186 - half, y, 2 * half + 1, 2, '#0a0c28')
    P(186 - half, y, 2 * half + 1, 1, '#4a5ca8')
    for (const x of [186 - half - 1, 186 + half]) P(x, y - 1, 2, 1, '#4a5ca8')
  }
  P(186, 0, 1, 5, '#4a5ca8')
  for (const [x, y] of [
    [186, 15],
    [182, 27],
    [190, 27],
    [177, 41],
    [186, 41],
    [195, 41],
    [173, 55],
    [186, 55],
    [199, 55],
  ]) {
    P(x - 1, y, 3, 5, '#58a8e8')
    P(x - 1, y, 3, 1, '#c8ecff')
  }
  for (const [x, w, h] of [
    [14, 46, 30],
    [76, 52, 22],
    [238, 40, 26],
    [288, 30, 18],
    [352, 50, 32],
  ])
    duskHouse(P, x, w, h)
  // A boat on its way home.
  for (let i = 0; i < 5; i++) P(318 + i, 22 + i, 28 - 2 * i, 1, i ? '#3a2a4c' : '#ffd890')
  P(326, 17, 12, 5, '#5a3a58')
  P(328, 18, 8, 3, '#ffd080')
  P(331, 8, 1, 9, '#2a2040')
  P.tri([332, 8, 342, 15, 332, 16], '#c87a6a')
  for (const x of [315, 347]) {
    P(x - 1, 20, 4, 4, 'rgba(255, 200, 110, 0.4)')
    P(x, 21, 2, 2, '#fff0b0')
  }
}

/** Places along a way from corner to corner, so many layer pixels apart. */
function alongWay(v: Variant, apart: number): Disc[] {
  const corners = String(v ?? '0,0 4,0')
    .split(' ')
    .map((corner) => corner.split(',').map((at) => 16 * Number(at) + 8))
  return corners.slice(1).flatMap(([x1, y1], i) => {
    const [x0, y0] = corners[i]
    const steps = Math.max(1, round(Math.hypot(x1 - x0, y1 - y0) / apart))
    return Array.from(
      { length: steps },
      (_, n) => [round(x0 + ((x1 - x0) * n) / steps), round(y0 + ((y1 - y0) * n) / steps)] as const,
    )
  })
}

const FIREFLIES: readonly Disc[] = Array.from({ length: 22 }, (_, i) => [
  4 + floor(134 * hash(i, 1, 404)),
  6 + floor(96 * hash(i, 2, 404)),
])

const CONSTELLATIONS: readonly (readonly Disc[])[] = [
  [
    [34, 52],
    [46, 40],
    [44, 62],
    [30, 76],
  ],
  [
    [104, 30],
    [118, 46],
    [130, 66],
    [122, 84],
    [132, 98],
  ],
  [
    [40, 108],
    [58, 122],
    [78, 116],
    [98, 128],
    [114, 112],
  ],
]

export const FLAT: Readonly<Record<string, Overlay<ShipPalette>>> = {
  /** Two fans that somebody has let fall. */
  fans: {
    w: 2,
    h: 1,
    draw(P) {
      for (const [x, y, paper, turn] of [
        [9, 11, '#e0503a', 0.5],
        [23, 9, '#48b098', -0.4],
      ] as const) {
        for (let i = 0; i <= 12; i++) {
          const angle = -PI / 2 + turn + (i - 6) * 0.2
          P.line(x, y, round(x + 7 * cos(angle)), round(y + 7 * sin(angle)), i % 3 ? paper : '#fff0d0')
        }
        P.dot(x, y, '#3a2418')
      }
    },
  },
  /** The rings of the machine that answers one question. */
  matrixcore: {
    w: 17,
    h: 17,
    draw(P, _v, { ground, ground2, lacquer, gold, jade }) {
      const c: Disc = [136, 136]
      const sector = (i: number, n: number, r: number, colour: string): void => {
        const points: number[] = [...c]
        for (let k = 0; k <= 6; k++) points.push(...spot(c, r, (2 * PI * (i + k / 6)) / n))
        P.tri(points, colour)
      }
      disc(P, c, 131, 'rgba(8, 6, 40, 0.35)')
      disc(P, c, 128, ground2[2])
      disc(P, c, 124, mix(ground[0], ground[2], 0.4))
      ring(P, c, 126, jade)
      // Each ring is divided otherwise, so that one sees that they turn.
      for (const [i, [r, n]] of [
        [100, 12],
        [72, 8],
        [44, 6],
      ].entries()) {
        const [base, other] =
          i % 2 ? [ground2[2], mix(ground2[2], ground2[0], 0.35)] : [ground[2], mix(ground[2], lacquer[1], 0.5)]
        disc(P, c, r, base)
        for (let k = 0; k < n; k += 2) sector(k + i / 3, n, r, other)
        ring(P, c, r + 1, lacquer[0])
        ring(P, c, r, ground2[1])
        ring(P, c, r - 1, jade)
        for (let k = 0; k < n; k++) {
          const angle = (2 * PI * (k + i / 3)) / n
          const [x, y] = spot(c, r, angle)
          P(x - 2, y - 2, 5, 5, lacquer[0])
          P(x - 1, y - 2, 3, 5, gold)
          P(x - 2, y - 1, 5, 3, gold)
          P(x - 1, y - 1, 3, 3, '#ffffff')
        }
      }
      for (let i = 0; i < 72; i++) spoke(P, c, i % 6 ? 116 : 108, 120, (i * PI) / 36, i % 6 ? ground2[0] : jade)
      // The questions that have been asked, in a writing of strokes; the newest still shine.
      for (const [r, n] of [
        [110, 36],
        [86, 28],
        [58, 20],
      ]) {
        for (let i = 0; i < n; i++) {
          const [x, y] = spot(c, r, (2 * PI * (i + 0.5)) / n)
          const k = hash(i, r, 396)
          const ink = k > 0.7 ? '#ffffff' : k > 0.35 ? jade : mix(jade, lacquer[0], 0.55)
          for (let row = 0; row < 5; row += 2) {
            const w = 2 + floor(4 * hash(i, r + row, 398))
            P(x - (w >> 1), y - 2 + row, w, 1, ink)
          }
          if (k > 0.45) P(x - 2 + floor(5 * hash(i, r, 400)), y - 2, 1, 5, ink)
        }
      }
      // The glass over all of it.
      for (const [r, from] of [
        [121, 3.5],
        [94, 3.7],
        [66, 3.6],
      ])
        P.arc(...c, r, r, from, from + 0.9, 'rgba(255, 255, 255, 0.5)')
      disc(P, c, 22, lacquer[0])
      ring(P, c, 22, gold)
      ring(P, c, 19, jade)
      for (let i = 0; i < 8; i++) spoke(P, c, 9, 17, (i * PI) / 4, gold)
      disc(P, c, 8, jade)
      disc(P, c, 5, '#e8fffa')
    },
    lights: () => [
      [136, 136, 46, '#7affe8', 0.28, true],
      [136, 136, 130, '#6a9aff', 0.3],
    ],
  },
  mutcircle: {
    w: 8,
    h: 8,
    draw(P, _v, { ground2, gold }) {
      const c: Disc = [64, 64]
      const [line, glow] = ['#7affc0', '#e4fff0']
      const [slab, groove] = [mix(ground2[2], '#0a1a24', 0.45), mix(ground2[2], '#04101a', 0.72)]
      disc(P, c, 62, 'rgba(4, 14, 24, 0.4)')
      disc(P, c, 60, gold)
      disc(P, c, 58, groove)
      disc(P, c, 57, slab)
      disc(P, c, 44, gold)
      disc(P, c, 43, groove)
      ring(P, c, 55, mix(slab, line, 0.5))
      // Long and short strokes between the rims count the changes.
      for (let i = 0; i < 24; i++) {
        for (const [row, r] of [47, 50, 53].entries()) {
          const angle = (i * PI) / 12
          const ink = i % 6 ? mix(slab, line, 0.7) : glow
          const whole = ((i * 5) >> row) % 2 === 0
          P.arc(64, 64, r, r, angle - 0.09, whole ? angle + 0.09 : angle - 0.04, ink)
          if (!whole) P.arc(64, 64, r, r, angle + 0.04, angle + 0.09, ink)
        }
      }
      // Two triangles, one in the other.
      for (const turn of [-90, 90]) {
        const corners = [0, 120, 240].map((at) => spot(c, 42, ((turn + at) * PI) / 180))
        for (const [i, from] of corners.entries()) P.line(...from, ...corners[(i + 1) % 3], line, 2)
      }
      ring(P, c, 21, line)
      ring(P, c, 20, line)
      // A vessel in each corner and one in the middle.
      for (const [angle, from, r] of [...[-90, -30, 30, 90, 150, 210].map((angle) => [angle, 42, 6]), [0, 0, 11]]) {
        const vessel = spot(c, from, (angle * PI) / 180)
        disc(P, vessel, r, gold)
        disc(P, vessel, r - 1, groove)
        disc(P, vessel, r - 3, line)
        disc(P, vessel, (r - 2) >> 1, glow)
      }
    },
    lights: () => [
      [64, 64, 34, '#7affc0', 0.34, true],
      [64, 64, 84, '#58e0a8', 0.22, true],
    ],
  },
  petals: {
    w: 12,
    h: 12,
    draw(P, _v, { ground, ground2, lacquer, gold, jade }) {
      const c: Disc = [96, 96]
      disc(P, c, 94, ground2[2])
      disc(P, c, 91, ground[2])
      ring(P, c, 92, gold)
      rosette(P, c, 56, [
        [32, ground2[0]],
        [28, ground[0]],
        [32, gold, true],
        [7, ground2[1]],
      ])
      disc(P, c, 28, lacquer[0])
      ring(P, c, 28, gold)
      disc(P, c, 14, ground2[1])
      disc(P, c, 6, jade)
    },
  },
  /** The board of the game that is played over a river. */
  board: {
    w: 8,
    h: 8,
    draw(P, _v, { ground, gold }) {
      P(0, 0, 128, 128, ground[2])
      P(2, 2, 124, 124, ground[0])
      for (const at of [6, 121]) {
        P(6, at, 116, 1, gold)
        P(at, 6, 1, 116, gold)
      }
      for (let x = 14; x <= 112; x += 14) {
        P(x, 18, 1, 38, gold)
        P(x, 72, 1, 38, gold)
      }
      for (const y of [18, 30, 42, 55, 72, 85, 97, 109]) P(14, y, 99, 1, gold)
      for (const y of [6, 97]) {
        P.line(50, y, 78, y + 24, gold)
        P.line(78, y, 50, y + 24, gold)
      }
    },
  },
  duskline: { w: 26, h: 4, draw: duskLine },
  rootsfield: {
    w: 28,
    h: 24,
    draw: rootsField,
    lights: () => [
      [224, 168, 60, '#ffd060', 0.5, true],
      [224, 168, 190, '#ffc050', 0.24, true],
    ],
  },
  moonring: {
    w: 20,
    h: 20,
    draw(P, _v, { ground, seam, jade }) {
      const c: Disc = [160, 160]
      const line = seam ?? jade
      ring(P, c, 150, line)
      ring(P, c, 148, ground[2])
      ring(P, c, 110, line)
      for (let i = 0; i < 60; i++) {
        const angle = (i * PI) / 30
        const [x, y] = spot(c, 124 + 12 * sin(2 * angle), angle)
        P(x - 1, y - 1, 3, 3, line)
      }
    },
  },
  octagon: {
    w: 6,
    h: 6,
    draw(P, _v, { ground, ground2, lacquer, gold, jade }) {
      const c: Disc = [48, 48]
      disc(P, c, 40, ground2[2])
      disc(P, c, 38, ground[0])
      ring(P, c, 39, gold)
      rosette(P, c, 22, [
        [13, ground2[0]],
        [13, gold, true],
      ])
      disc(P, c, 12, lacquer[0])
      ring(P, c, 12, gold)
      disc(P, c, 5, jade)
    },
    lights: () => [[48, 48, 40, '#60f0d8', 0.12, true]],
  },
  /** Flat stones that show the way, from tile to tile: "0,0 4,0". Moss shines between them. */
  stepstones: {
    w: 1,
    h: 1,
    draw(P, v, { road: [stone, lit, dark], gold }) {
      for (const [i, [x, y]] of alongWay(v, 13).entries()) {
        const [dx, dy] = [round(5 * hash(i, 1, 397)) - 2, round(3 * hash(i, 2, 397)) - 1]
        P.oval(x + dx, y + dy + 1, 8, 5, dark)
        P.oval(x + dx, y + dy, 8, 5, stone)
        P.oval(x + dx - 1, y + dy - 1, 5, 2, lit)
        P(x + dx + (i % 2 ? 9 : -10), y + dy + 3, 2, 1, gold)
      }
    },
    lights: (v) => alongWay(v, 52).map(([x, y]) => [x, y, 26, '#ffe08a', 0.26]),
  },
  /** The plan of the whole ship, spread out to be argued about. */
  blueprint: {
    w: 5,
    h: 4,
    draw(P) {
      const [paper, lines, ink] = ['#2456a0', 'rgba(160, 200, 255, 0.28)', '#e8f4ff']
      P(3, 4, 76, 57, 'rgba(6, 10, 34, 0.35)')
      P(1, 1, 76, 57, paper)
      for (let x = 7; x < 76; x += 7) P(x, 1, 1, 57, lines)
      for (let y = 7; y < 58; y += 7) P(1, y, 76, 1, lines)
      P(1, 1, 76, 1, '#7aa8e8')
      // The hull with its decks, the mast with its crown.
      for (const [i, half] of [30, 29, 27, 24, 19, 12].entries()) P(39 - half, 36 + 3 * i, 2 * half, 1, ink)
      P.line(9, 36, 27, 52, ink)
      P.line(69, 36, 51, 52, ink)
      for (let x = 14; x < 66; x += 8) P(x, 32, 5, 4, ink)
      P(38, 8, 2, 28, ink)
      for (const [x, y, r] of [
        [39, 12, 7],
        [29, 17, 5],
        [49, 17, 5],
      ])
        P.ring(x, y, r, r - 2, ink)
      P.line(39, 26, 29, 21, ink)
      P.line(39, 26, 49, 21, ink)
      // What somebody wants otherwise.
      P.ring(62, 17, 8, 6, '#ff7a5a')
      P.line(56, 22, 50, 31, '#ff7a5a')
      for (const y of [14, 17, 20]) P(58, y, 8 - (y % 3), 1, '#ff7a5a')
      // Weights on its corners, and a curl where one is missing.
      for (const [x, y] of [
        [2, 2],
        [71, 2],
        [2, 52],
      ]) {
        P(x, y, 6, 5, '#8a6a34')
        P(x, y, 6, 2, '#e8c470')
      }
      P.tri([64, 58, 77, 58, 77, 46], '#f0f6ff')
      P.tri([64, 58, 77, 46, 68, 49], '#a8c4ec')
    },
  },
  /** It works alone: an anvil, a hammer over it, and the sparks of the last blow. */
  hammer: {
    w: 2,
    h: 1,
    up: 30,
    draw(P) {
      P.oval(16, 14, 15, 4, 'rgba(4, 6, 20, 0.5)')
      // The block, the anvil with its horn, and what lies on it.
      P(7, 5, 18, 11, '#7a4e30')
      P(7, 5, 18, 2, '#b88456')
      P(7, 11, 18, 2, '#e0b458')
      P(10, 0, 12, 6, '#5a6a84')
      P(3, -6, 26, 6, '#8a9cb8')
      P(3, -6, 26, 2, '#e8f2ff')
      P.tri([29, -6, 38, -5, 29, -1], '#a8b8d0')
      P(9, -8, 13, 2, '#ff9a30')
      P(11, -8, 8, 1, '#fff4b0')
      // Nobody holds it.
      P.arc(14, -10, 20, 19, -1.9, -0.5, 'rgba(122, 255, 224, 0.55)')
      P.arc(14, -10, 17, 16, -1.8, -0.7, 'rgba(122, 255, 224, 0.3)')
      P.line(20, -16, 34, -25, '#e0a468', 3)
      P(12, -22, 11, 12, '#6a7890')
      P(12, -22, 11, 2, '#f0f8ff')
      P(12, -12, 11, 2, '#ffc870')
      for (const [x, y] of [
        [3, -10],
        [27, -11],
        [0, -14],
        [30, -16],
        [6, -16],
        [25, -8],
      ])
        P(x, y, 2, 1, '#ffe8a0')
    },
    lights: () => [[16, -4, 52, '#ffa850', 0.6, true]],
  },
  /** A coil of rope. */
  coil: {
    w: 1,
    h: 1,
    draw(P) {
      P.oval(8, 10, 7, 4, 'rgba(20, 16, 24, 0.35)')
      for (const [i, colour] of ['#8a6a3c', '#d8b070', '#a8844c', '#e4c488', '#8a6a3c'].entries())
        P.oval(8, 9 - (i >> 1), 7 - i, 4 - (i >> 1), colour)
      P.line(14, 10, 19, 13, '#c8a060')
    },
  },
  /** The painted corners of a place for freight, worn by wheels: "4x3". */
  berth: {
    w: 1,
    h: 1,
    draw(P, v) {
      const [w, h] = String(v ?? '3x3')
        .split('x')
        .map((n) => 16 * (Number(n) || 1))
      const paint = 'rgba(250, 206, 92, 0.75)'
      for (const [x, y, dx, dy] of [
        [0, 0, 1, 1],
        [w, 0, -1, 1],
        [0, h, 1, -1],
        [w, h, -1, -1],
      ]) {
        P(dx > 0 ? x : x - 12, dy > 0 ? y : y - 2, 12, 2, paint)
        P(dx > 0 ? x : x - 2, dy > 0 ? y : y - 10, 2, 10, paint)
      }
      for (let x = 20; x < w - 20; x += 10) P.line(x, h >> 1, x + 4, (h >> 1) - 4, paint, 2)
    },
  },
  /** The light of a fair that comes out below a gate, and the shadow of the gate itself: so many tiles. */
  passage: {
    w: 4,
    h: 6,
    draw(P, v) {
      const [w, h] = String(v ?? '4x6')
        .split('x')
        .map((n) => 16 * (Number(n) || 1))
      for (let y = 0; y < h; y += 2) P(0, y, w, 2, `rgba(255, 196, 110, ${(0.5 * (1 - y / h)).toFixed(2)})`)
      for (let y = 0; y < 20; y += 2) P(0, y, w, 2, `rgba(30, 14, 20, ${(0.6 * (1 - y / 20)).toFixed(2)})`)
    },
  },
  /** What comes out of the grass once the fog has gone. */
  fireflies: {
    w: 9,
    h: 7,
    draw(P) {
      for (const [x, y] of FIREFLIES) {
        P(x - 1, y + 7, 3, 1, 'rgba(4, 20, 10, 0.3)')
        P(x, y, 2, 2, '#fffbc8')
      }
    },
    lights: () => FIREFLIES.map(([x, y], i) => [x + 1, y + 1, i % 3 ? 7 : 11, i % 4 ? '#ffe070' : '#c8ff80', 0.9, true] as const),
  },
  /** The sky over forty shores, laid into the floor. */
  starmap: {
    w: 10,
    h: 10,
    draw(P, _v, { gold, jade }) {
      const c: Disc = [80, 80]
      for (const r of [44, 62]) ring(P, c, r, mix(jade, '#123240', 0.62))
      for (let i = 0; i < 70; i++) {
        const [x, y] = spot(c, 64 * Math.sqrt(hash(i, 1, 403)), 2 * PI * hash(i, 2, 403))
        P(x, y, 1, 1, i % 5 ? '#8ac8d8' : '#ffffff')
      }
      for (const [from, ...rest] of CONSTELLATIONS) {
        let last = from
        for (const star of rest) {
          P.line(...last, ...star, mix(gold, '#123240', 0.35))
          last = star
        }
        for (const [x, y] of [from, ...rest]) {
          P(x - 2, y, 5, 1, gold)
          P(x, y - 2, 1, 5, gold)
          P(x - 1, y - 1, 3, 3, '#fffbe8')
        }
      }
    },
    lights: () => CONSTELLATIONS.flatMap((stars) => stars.map(([x, y]) => [x, y, 9, '#ffe8a0', 0.5, true] as const)),
  },
  /** A groove of brass in the floor, from corner to corner: "0,0 4,0 4,3". */
  groove: {
    w: 1,
    h: 1,
    draw(P, v, { jade }) {
      const corners = String(v ?? '0,0 4,0')
        .split(' ')
        .map((corner) => corner.split(',').map((at) => 16 * Number(at) + 8))
      for (const [width, colour] of [
        [8, '#141e34'],
        [6, '#e8b858'],
        [4, '#8a5c24'],
        [2, '#0e1626'],
      ] as const) {
        for (const [i, [x1, y1]] of corners.slice(1).entries()) {
          const [x0, y0] = corners[i]
          const half = width >> 1
          P(min(x0, x1) - half, min(y0, y1) - half, abs(x1 - x0) + width, abs(y1 - y0) + width, colour)
        }
      }
      for (const [x, y] of alongWay(v, 8)) P(x - 1, y - 1, 2, 2, jade)
    },
    lights: (v) => alongWay(v, 64).map(([x, y]) => [x, y, 30, '#7affe0', 0.3]),
  },
  /** A doorway that one sees from afar: worn treads between brass edges, and the light that falls out of it: "3x2 down". */
  sill: {
    w: 1,
    h: 1,
    draw(P, v, { gold, lit }) {
      const [size, way] = String(v ?? '1x1 down').split(' ')
      const [w, h] = size.split('x').map((n) => 16 * Number(n))
      const right = way === 'right'
      const [long, wide] = right ? [w, h] : [h, w]
      const Q = (at: number, across: number, l: number, k: number, colour: string): void =>
        right ? P(at, across, l, k, colour) : P(across, at, k, l, colour)
      for (let at = 0; at < long; at += 4) {
        Q(at, 0, 4, wide, mix('#8a6a58', '#ffe0a8', 0.35 + (0.5 * at) / long))
        Q(at + 3, 0, 1, wide, 'rgba(60, 30, 30, 0.45)')
      }
      for (const across of [0, wide - 2]) Q(0, across, long, 2, gold)
      const [red, green, blue] = rgb(lit)
      for (let i = 0; i < 20; i++) {
        const [spread, alpha] = [i >> 1, 0.5 * (1 - i / 20)]
        Q(long + 2 * i, -spread, 2, wide + 2 * spread, `rgba(${red}, ${green}, ${blue}, ${alpha.toFixed(2)})`)
      }
    },
    lights(v) {
      const [w, h] = String(v ?? '1x1')
        .split(' ')[0]
        .split('x')
        .map((n) => 8 * Number(n))
      return [[w, h, 44, '#ffd090', 0.3]]
    },
  },
  /** Iron bars over running water, broad enough to walk on: so many tiles. */
  gutter: {
    w: 3,
    h: 3,
    draw(P, _v, { drop: [water, crest, deep], road: [stone, lit, dark] }) {
      P(0, 0, 48, 48, deep)
      P(5, 0, 38, 48, water)
      for (let i = 0; i < 26; i++) {
        const [x, y] = [7 + floor(33 * hash(i, 1, 402)), floor(42 * hash(i, 2, 402))]
        P(x, y, 1 + (i % 2), 5 + floor(7 * hash(i, 3, 402)), i % 3 ? crest : '#f4ffff')
      }
      for (const x of [0, 43]) {
        P(x, 0, 5, 48, stone)
        P(x, 0, 1, 48, lit)
        P(x + 4, 0, 1, 48, dark)
      }
      for (let y = 3; y < 48; y += 9) {
        P(3, y + 3, 42, 2, 'rgba(4, 14, 30, 0.4)')
        P(3, y, 42, 4, '#4a5a66')
        P(3, y, 42, 1, '#a8bcc4')
      }
    },
  },
  /** A painted stripe from a console to what it moves: "#c8552e 0,0 4,0". */
  lead: {
    w: 1,
    h: 1,
    draw(P, v) {
      const [colour, ...corners] = String(v ?? '#ffffff 0,0 4,0').split(' ')
      const way = alongWay(corners.join(' '), 1)
      for (const [x, y] of way) P(x - 2, y - 2, 5, 5, '#3a2a22')
      for (const [x, y] of way) P(x - 1, y - 1, 3, 3, colour)
      const [x, y] = way.at(-1)!
      P.oval(x, y, 4, 4, '#3a2a22')
      P.oval(x, y, 3, 3, colour)
    },
  },
  inlay: {
    w: 1,
    h: 1,
    draw(P, _v, { gold, jade }) {
      P(7, 0, 2, 16, gold)
      P(0, 7, 16, 2, gold)
      P(6, 6, 4, 4, jade)
    },
  },
  railh: { w: 1, h: 1, draw: (P, _v, Z) => track(P, Z, false) },
  railv: { w: 1, h: 1, draw: (P, _v, Z) => track(P, Z, true) },
  shards: {
    w: 1,
    h: 1,
    draw(P) {
      P(1, 13, 14, 1, '#5a2a8a')
      for (const [x, top, half] of [
        [4, 6, 2],
        [9, 2, 2],
        [13, 8, 1],
      ]) {
        for (let y = top; y < 13; y++) {
          const w = Math.min(half, floor((y - top) / 2))
          P(x - w, y, 2 * w + 1, 1, '#a060e0')
          P(x - w, y, 1, 1, '#e0c0ff')
        }
      }
    },
  },
  /** A strip of sealed paper over what must stay shut. */
  seal: {
    w: 1,
    h: 2,
    draw(P, _v, { gold }) {
      P(2, 5, 14, 25, 'rgba(6, 6, 30, 0.4)')
      P(1, 4, 13, 24, '#f0e4c4')
      P(1, 4, 2, 24, '#ffffff')
      for (const y of [2, 27]) {
        P(0, y, 15, 3, '#7c2a22')
        P(0, y, 15, 1, gold)
      }
      for (let y = 7; y < 17; y += 3) P(4, y, 7 - (y % 2), 1, '#3a3450')
      P(4, 18, 7, 7, '#d8402e')
      P(6, 20, 3, 3, '#f0e4c4')
    },
  },
  /** The back wall of a store: a rail with hooks, ropes and a pulley. */
  tackle: {
    w: 8,
    h: 2,
    draw(P) {
      P(2, 4, 124, 3, '#3a2c28')
      P(2, 4, 124, 1, '#a87c54')
      for (const [i, x] of [10, 34, 66, 92, 114].entries()) {
        P(x, 7, 2, 5, '#5a6a80')
        if (i % 2) {
          P(x, 7, 1, 13, '#c8a060')
          P.ring(x, 22, 4, 4, '#5a6a80')
          P.ring(x, 22, 3, 3, '#a8bcd0')
          P.line(x - 2, 25, x + 3, 28, '#5a6a80', 2)
        } else {
          for (const r of [7, 6, 4]) P.ring(x + 1, 18, r, r + 1, r % 2 ? '#8a6430' : '#d8b070')
        }
      }
    },
  },
  /** A number as tall as a wall, put on with a stencil. */
  stencil: {
    w: 8,
    h: 1,
    draw(P) {
      const ink = '#c8552e'
      for (let x = 0; x < 26; x += 8) P.tri([x, 13, x + 4, 3, x + 8, 3], ink)
      for (const [x, rows] of [
        [36, '010 110 010 010 111'],
        [50, '111 001 111 100 111'],
      ] as const) {
        for (const [y, row] of rows.split(' ').entries())
          for (const [i, bit] of [...row].entries()) if (bit === '1') P(x + 3 * i, 2 + 2 * y, 3, 2, ink)
      }
      P(66, 7, 40, 2, ink)
      P.tri([104, 3, 112, 8, 104, 13], ink)
    },
  },
  /** Daylight that falls in by a door on the right. */
  doorlight: {
    w: 1,
    h: 2,
    draw(P) {
      for (let i = 0; i < 112; i += 2) {
        const spread = round(0.1 * i)
        P(14 - i, 1 - spread + round(0.12 * i), 2, 30 + 2 * spread, `rgba(255, 232, 170, ${(0.5 * (1 - i / 118)).toFixed(2)})`)
      }
    },
  },
  /** The road where a root has come up and gone down again. */
  breach: {
    w: 8,
    h: 3,
    up: 16,
    draw(P) {
      for (const [x, rx] of [
        [28, 23],
        [100, 21],
      ]) {
        P.oval(x, 12, rx, 12, '#b09a74')
        P.oval(x, 12, rx - 4, 9, '#4a4038')
        P.oval(x, 13, rx - 8, 6, '#1a1418')
        // Slabs that lie as it left them.
        for (const [dx, dy, lean] of [
          [-rx - 12, 0, -4],
          [-rx + 2, -16, 3],
          [4, -17, -3],
          [rx - 4, -6, 4],
          [-rx + (x >> 3), 14, 4],
        ]) {
          const [left, top] = [x + dx, 12 + dy]
          P.tri([left, top + 3, left + 15, top + 3 + lean, left + 15, top + 12 + lean, left, top + 12], '#1e2630')
          P.tri([left, top, left + 15, top + lean, left + 15, top + 8 + lean, left, top + 8], '#7e92a0')
          P.line(left, top, left + 15, top + lean, '#d0dee6')
        }
      }
      // Its shadow lies on the road.
      for (let i = 0; i < 60; i++) P(36 + i, 16 + round(5 * sin((PI * i) / 60)), 1, 7, 'rgba(10, 14, 34, 0.4)')
    },
  },
  /** A meadow that has run out of the freight, over the pavement. */
  runners: {
    w: 13,
    h: 6,
    draw(P) {
      const [cx, cy] = [110, 58]
      // Thick by the crack, thinner farther off, in tongues.
      const reach = (angle: number): number => 58 + 16 * sin(3 * angle + 1) + 12 * sin(7 * angle)
      const scatter = (n: number, seed: number, paint: (x: number, y: number, far: number, i: number) => void): void => {
        for (let i = 0; i < n; i++) {
          const [angle, far] = [2 * PI * hash(i, 1, seed), hash(i, 2, seed) ** 0.7]
          const r = far * reach(angle)
          paint(round(cx + 1.25 * r * cos(angle)), round(cy + 0.74 * r * sin(angle)), far, i)
        }
      }
      scatter(260, 410, (x, y, far) => P.oval(x, y + 1, far > 0.8 ? 2 : 5, far > 0.8 ? 1 : 3, '#2a5a34'))
      scatter(260, 410, (x, y, far, i) => P.oval(x, y, far > 0.8 ? 2 : 5, far > 0.8 ? 1 : 3, i % 3 ? '#4c9a40' : '#3c8238'))
      scatter(420, 411, (x, y, _far, i) => {
        P(x, y - 3, 1, 4, i % 4 ? '#7cc850' : '#b8ec78')
        if (i % 3 === 0) P(x + 1, y - 2, 1, 3, '#2a5a34')
      })
      scatter(34, 412, (x, y, _far, i) => {
        P(x - 1, y - 4, 3, 1, i % 3 ? '#ffffff' : '#ffb8d8')
        P(x, y - 5, 1, 3, i % 3 ? '#ffffff' : '#ffb8d8')
        P.dot(x, y - 4, '#ffc83c')
      })
    },
  },
  /** What a golden flower has shed, thickest right below it. */
  goldfall: {
    w: 7,
    h: 5,
    draw(P) {
      for (let i = 0; i < 150; i++) {
        const [angle, far] = [2 * PI * hash(i, 1, 414), hash(i, 2, 414)]
        const [x, y] = [round(56 + 54 * far * cos(angle)), round(42 + 34 * far * sin(angle))]
        P(x, y + 1, 3, 1, 'rgba(60, 40, 30, 0.35)')
        P(x, y, i % 3 ? 3 : 2, i % 4 ? 1 : 2, ['#ffe88a', '#f0b030', '#ffc84a'][i % 3])
      }
    },
  },
  /** The plan of a seal: the order of its four lamps, inlaid between two that burn for ever. */
  sealplan: {
    w: 8,
    h: 6,
    draw(P, _v, { ground, ground2, gold, jade }) {
      const c: Disc = [64, 48]
      disc(P, c, 46, mix(ground[2], '#0c2430', 0.5))
      disc(P, c, 44, ground[1])
      disc(P, c, 41, mix(ground[2], '#12404a', 0.6))
      ring(P, c, 43, gold)
      const lamps: Disc[] = [
        [52, 32],
        [76, 68],
        [76, 32],
        [52, 68],
      ]
      for (const [i, from] of lamps.slice(0, 3).entries()) {
        P.line(...from, ...lamps[i + 1], '#1e7a64', 4)
        P.line(...from, ...lamps[i + 1], jade, 2)
      }
      for (const [i, lamp] of lamps.entries()) {
        disc(P, lamp, 10, gold)
        disc(P, lamp, 9, '#0e3038')
        for (let n = 0; n <= i; n++) P(lamp[0] - 2 * i + 4 * n - 1, lamp[1] - 4, 2, 8, '#e8fff4')
      }
      // The beach has come back over its rim.
      for (let i = 0; i < 46; i++) {
        const angle = -PI * (0.08 + 0.84 * hash(i, 1, 413))
        const [x, y] = spot(c, 45 - 9 * hash(i, 2, 413), angle)
        P.oval(x, y, 5, 2, ground2[i % 5 ? 0 : 1])
      }
    },
    lights: () => [[64, 48, 60, '#7affc8', 0.3, true]],
  },
  /** A street of the lower deck on a feast night: the fog had hidden it. */
  deepstreet: {
    w: 11,
    h: 6,
    draw(P) {
      for (let r = 0; r < 5; r++) P.oval(88, 48, 84 - 10 * r, 40 - 6 * r, 'rgba(255, 176, 84, 0.06)')
      P(12, 42, 150, 14, '#54402e')
      P(12, 44, 150, 9, '#8a6038')
      for (let x = 16; x < 158; x += 12) P.oval(x, 49, 5, 3, '#d89a50')
      for (let i = 0; i < 22; i++) {
        const x = 15 + floor(140 * hash(i, 1, 409))
        P(x, 45 + floor(7 * hash(i, 2, 409)), 1, 2, i % 3 ? '#2a1c24' : '#f0e0c0')
      }
      for (const [row, y] of [20, 58].entries()) {
        for (let i = 0; i < 7; i++) {
          const [x, w] = [12 + 21 * i + 5 * row, 16 + floor(4 * hash(i, row, 408))]
          P(x + 1, y + 9, w - 2, 12, '#2e403c')
          for (let at = 3; at < w - 4; at += 4) P(x + at, y + 13, 2, 4, at % 3 ? '#ffd070' : '#ffa848')
          P(x, y, w, 8, '#1e4a46')
          P(x + 2, y - 1, w - 4, 1, '#5a9a84')
          for (let at = 3; at < w - 2; at += 3) P(x + at, y + 1, 1, 6, '#153834')
          P(x - 2, y + 7, w + 4, 2, '#c88a3c')
          P(x - 3, y + 5, 2, 2, '#c88a3c')
          P(x + w + 1, y + 5, 2, 2, '#c88a3c')
        }
      }
      // Lanterns on strings.
      for (let x = 16; x < 156; x += 8) P(x, 42 + round(2 * sin(x / 6)), 2, 3, x % 3 ? '#ff6a40' : '#ffd060')
      P(152, 44, 2, 12, '#3a2a2c')
      P.oval(153, 38, 10, 7, '#d86a98')
      P.oval(150, 35, 6, 4, '#ffb8d0')
    },
    lights: () => [
      [88, 50, 90, '#ffb050', 0.2],
      [152, 40, 26, '#ff9ac0', 0.4, true],
    ],
  },
}
