// What is laid into the ground of the ship-city: great inlaid circles, a game board, rails, seals, roots, the evening sky.
import type { TilePen } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { Overlay } from '../../decor.ts'
import type { ShipPalette } from '../lands/palette.ts'
import { paintRoot, type RootStyle } from './roots.ts'

const { PI, cos, floor, round, sin } = Math

type Disc = readonly [cx: number, cy: number]

const disc = (P: TilePen, [cx, cy]: Disc, r: number, colour: string): void => P.oval(cx, cy, r, r, colour)
const ring = (P: TilePen, [cx, cy]: Disc, r: number, colour: string): void => P.ring(cx, cy, r, r, colour)

/**
 * The point at distance `r` from the middle, in whole pixels. Since y runs downward, an angle of 0
 * points right and growing angles turn clockwise; straight up is -PI / 2.
 */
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

/**
 * `from` and `to` are distances from the centre, not points, so a spoke can start at the middle
 * with 0 or at an inner ring.
 */
function spoke(P: TilePen, centre: Disc, from: number, to: number, angle: number, colour: string, width = 1): void {
  P.line(...spot(centre, from, angle), ...spot(centre, to, angle), colour, width)
}

const track = (P: TilePen, { road, seam, jade }: ShipPalette, upright: boolean): void => {
  // One drawing serves both directions. For the upright track x and y change places, and so do
  // width and height: the sleeper at (2, 4), 2 by 8, becomes one at (4, 2), 8 by 2.
  const Q = (x: number, y: number, w: number, h: number, colour: string): void =>
    upright ? P(y, x, h, w, colour) : P(x, y, w, h, colour)
  for (const x of [2, 8, 14]) Q(x, 4, 2, 8, road[1])
  for (const y of [2, 12]) {
    // The rails go over the sleepers and run the full 16 pixels, so they meet those of the next
    // tile.
    Q(0, y, 16, 2, road[2])
    Q(0, y, 16, 1, seam ?? jade)
  }
}

const GREAT_ROOTS: RootStyle = {
  samples: 33,
  outline: '#0e1008',
  body: '#262a18',
  lit: '#3a4022',
  vein: '#a8c050',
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
    paintRoot(P, { from: [0, y], via: [70, y + bend], to: [128, y + bend / 2], r: [r, 3], vein: true }, GREAT_ROOTS)
    // The partner from the right edge: each x is 448 less the left one's. The bend changes its
    // sign as well, so where the left root arches up, this one sags.
    paintRoot(P, { from: [448, y], via: [378, y - bend], to: [320, y - bend / 2], r: [r, 3], vein: true }, GREAT_ROOTS)
  }
  for (const [x, lean] of [
    [70, 40],
    [378, -40],
  ])
    paintRoot(P, { from: [x, 384], via: [x + lean, 340], to: [x + 2 * lean, 300], r: [8, 2] }, GREAT_ROOTS)
  for (let i = 0; i < 20; i++) {
    const angle = (i * PI) / 10 + 0.12
    // Neighbouring roots wind in opposite senses, which weaves the ring. For i 0 the root starts
    // at angle 0.12, passes -0.2 and ends at -0.68, at 26 from the middle. The next two end at 34
    // and 42, so the tips do not form a plain circle.
    const turn = i % 2 ? 0.8 : -0.8
    const at = (rx: number, ry: number, a: number) => [cx + rx * cos(a), cy + ry * sin(a)] as const
    const end = [26, 34, 42][i % 3]
    const stroke = { from: at(128, 124, angle), via: at(88, 84, angle + 0.4 * turn), to: at(end, end, angle + turn) }
    paintRoot(P, { ...stroke, r: [5, 2], vein: i % 4 === 0 }, GREAT_ROOTS)
  }
  P.oval(cx, cy, 22, 20, '#0e1008')
  P.oval(cx, cy - 1, 19, 16, '#262a18')
  P.oval(cx - 2, cy - 5, 13, 8, '#3a4022')
  P.oval(cx, cy, 9, 7, '#a8c050')
  P.oval(cx, cy, 5, 4, '#d8f080')
}

const SKY = ['#0c0f34', '#141848', '#1e2460', '#3a2e68', '#6a4068']

function duskHouse(P: TilePen, x: number, w: number, h: number): void {
  // Houses are measured up from y 64, the lower edge of a strip 4 tiles high.
  const top = 64 - h
  P(x, top, w, h, '#12102c')
  // The roof's seven rows go upward, each 2 shorter at either side: the eave is w + 10 wide, the
  // top row w - 14. Row 0 alone has the lighter tone.
  for (let i = 0; i < 7; i++) P(x - 5 + 2 * i, top - i, w + 10 - 4 * i, 1, i ? '#221c44' : '#6a4068')
  P(x + 8, top - 7, w - 16, 1, '#8a5878')
  for (const side of [x - 7, x + w + 5]) P(side, top - 1, 3, 1, '#6a4068')
  for (let y = top + 4; y < 58; y += 8) {
    for (let wx = x + 4; wx < x + w - 4; wx += 7) {
      // The window's place decides whether it is dark, so the pattern differs between houses of
      // the same shape.
      if (hash(wx, y, 399) < 0.35) continue
      P(wx, y, 4, 5, '#ffb060')
      P(wx, y, 4, 1, '#ffe0a0')
      P(wx + 2, y, 1, 5, '#8a4a2c')
    }
  }
}

function duskLine(P: TilePen): void {
  for (const [i, colour] of SKY.entries()) {
    // Four bands of 13 and a last one of 12 add up to the 64 rows.
    P(0, 13 * i, 416, i < 4 ? 13 : 12, colour)
  }
  for (let i = 0; i < 40; i++) {
    P.dot(floor(416 * hash(i, 1, 399)), floor(30 * hash(i, 2, 399)), i % 4 ? '#c8d8ff' : '#ffffff')
  }
  // The mast's spire, lit from within.
  for (let y = 4; y < 64; y++) {
    // The spire widens in a straight line from a single pixel at y 4 to 71 at y 63. The lit core
    // keeps 3 pixels from either edge and so starts only once half is above 3.
    const half = round((36 * (y - 4)) / 60)
    P(186 - half, y, 2 * half + 1, 1, '#0a0c28')
    if (half > 3) P(186 - half + 3, y, 2 * half - 5, 1, '#1a2450')
  }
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
        // Thirteen ribs, 0.2 apart, spread 1.2 to either side of straight up, and `turn` tips the
        // whole fan. Every third rib is pale, both outer ones among them.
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
      disc(P, c, 128, ground2[2])
      disc(P, c, 124, ground[0])
      // This ring lies in the middle of the band that the discs of 128 and 124 leave between them.
      ring(P, c, 126, jade)
      for (const r of [100, 72, 44]) {
        ring(P, c, r, ground2[1])
        ring(P, c, r - 1, jade)
      }
      // The spokes span the gap from the innermost ring to the outermost and cross the one at 72.
      for (let i = 0; i < 12; i++) spoke(P, c, 44, 100, (i * PI) / 6, ground2[1])
      disc(P, c, 20, lacquer[0])
      ring(P, c, 20, gold)
      disc(P, c, 8, jade)
    },
  },
  mutcircle: {
    w: 8,
    h: 8,
    draw(P, _v, { ground, ground2, jade }) {
      const c: Disc = [64, 64]
      disc(P, c, 62, '#c8d8e0')
      disc(P, c, 56, ground2[2])
      disc(P, c, 50, '#a8905a')
      disc(P, c, 44, ground[2])
      // With y running down, -90 points up and the other two point down to the sides, a third of a
      // turn apart.
      for (const angle of [-90, 30, 150]) spoke(P, c, 0, 44, (angle * PI) / 180, jade, 2)
      ring(P, c, 30, ground2[1])
      ring(P, c, 44, jade)
    },
  },
  petals: {
    w: 12,
    h: 12,
    draw(P, _v, { ground, ground2, lacquer, gold, jade }) {
      const c: Disc = [96, 96]
      disc(P, c, 94, ground2[2])
      disc(P, c, 91, ground[2])
      ring(P, c, 92, gold)
      // The petals' middles are about 43 apart, less than two radii of 32, so neighbours overlap
      // and the gold rings cross. They reach 56 + 32 = 88 from the centre and stay inside the disc
      // of 91.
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
      // The upright lines come in two pieces, rows 18 to 55 and 72 to 109, and end on cross lines.
      // The rows between stay empty for the river, so a single long line would bridge it.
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
  rootsfield: { w: 28, h: 24, draw: rootsField, lights: () => [[224, 168, 190, '#c8f070', 0.18, true]] },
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
        // The distance swings twice per turn between 112 and 136, so the sixty dots form a
        // wavering loop that stays between the rings at 110 and 148.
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
  inlay: {
    w: 1,
    h: 1,
    draw(P, _v, { gold, jade }) {
      P(7, 0, 2, 16, gold)
      P(0, 7, 16, 2, gold)
      // The stone comes last to cover the crossing; the gold bars reach all four edges and join
      // those of neighbouring tiles.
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
          // A shard gains a pixel on each side every second row until it reaches `half`. With top
          // 6 and half 2 the rows are 1, 1, 3, 3, 5 wide and then stay at 5.
          const w = Math.min(half, floor((y - top) / 2))
          P(x - w, y, 2 * w + 1, 1, '#a060e0')
          P(x - w, y, 1, 1, '#e0c0ff')
        }
      }
    },
  },
  /** A plate over what must stay shut. */
  seal: {
    w: 1,
    h: 2,
    draw(P, _v, { trim, gold }) {
      P(1, 3, 14, 22, trim[1])
      P(2, 4, 12, 20, trim[0])
      for (let y = 5; y < 18; y += 4) P(4, y, 8, 1, gold)
    },
  },
}
