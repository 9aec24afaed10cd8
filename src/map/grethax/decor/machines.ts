// Jade and light at work: projections, barriers, terminals, and the pillar that answers one question.
import type { TilePen } from '../../../art/tile-pen.ts'
import type { DecorDef, Variant } from '../../decor.ts'

const { abs, max, min, round } = Math
const [JADE, JADE_LIT, JADE_DARK, GOLD] = ['#58f0d8', '#c8fff4', '#14505a', '#e0b458']

/** A diamond in whole pixels. */
export function gem(P: TilePen, cx: number, cy: number, rx: number, ry: number, colour: string): void {
  // The added 0.5 keeps the tips from vanishing and the division valid even for ry = 0. With rx =
  // 9 and ry = 10 the middle row is 19 pixels wide and the last one a single pixel. Rows are
  // always odd in width, so the gem stays centred on cx.
  for (let y = -ry; y <= ry; y++) {
    const half = round(rx * (1 - abs(y) / (ry + 0.5)))
    P(cx - half, cy + y, 2 * half + 1, 1, colour)
  }
}

/**
 * Turns a variant into a whole number of at least 1: a missing or unreadable one becomes NaN and
 * then 1, '2.9' becomes 2, and negative numbers end at 1.
 */
const growth = (v: Variant): number => max(1, Math.trunc(Number(v)) || 1)

/**
 * Growth sets both the number of ribs and the space between them: three ribs 3 apart for n = 1,
 * five 4 apart for n = 2, seven 5 apart for n = 3.
 */
function stage(P: TilePen, v: Variant): void {
  const n = growth(v)
  const ribs = 2 * n + 1
  const apart = min(n + 2, 5)
  const tip = n > 2 ? '#7affe0' : '#6aee8a'
  P.shadow(24, 36, 17, 1)
  P(10, 32, 28, 5, '#2a3a52')
  P(10, 32, 28, 1, '#7a92b2')
  P(14, 34, 20, 1, JADE)
  // Rib 0 is the lowest; a higher index lies further up.
  const height = (i: number): number => 31 - apart * i
  // Half the width of a rib. At n = 1 the ribs widen upwards: 2, 4, 6. Later they bulge in the
  // middle: 4, 8, 12, 12, 8 for n = 2, and 4, 10, 16, 21, 21, 16, 10 for n = 3. The limit of 21
  // keeps them within the 48 pixels of the art.
  const reach = (i: number): number =>
    n === 1 ? 2 + 2 * i : min(21, round(4 + (ribs - 2 * abs(i - ribs / 2)) * (n === 2 ? 2 : 3)))
  const top = height(ribs - 1) - 2
  for (let i = 0; i < ribs; i++) {
    const [half, y] = [reach(i), height(i)]
    // A film of light between this rib and the next one up; the topmost rib has none above it and
    // is left out.
    if (n > 2 && i < ribs - 1) P(24 - half, y - apart + 1, 2 * half, apart - 1, 'rgba(88, 240, 216, 0.28)')
    P(24 - half, y, 2 * half + 1, 1, '#9ab0c8')
    P(24 - half, y + 1, 2 * half + 1, 1, '#3e5270')
    for (const x of [24 - half, 24 + half - 1]) P(x, y - 1, 2, 2, tip)
  }
  // The mast is painted after the ribs so that it covers their middles.
  P(23, top, 3, 32 - top, '#566c8a')
  P(23, top, 1, 32 - top, '#c8d8ea')
  // At n = 3 top is -1, so the cap is held at row 0 instead of leaving the picture.
  if (n > 1) P(21, max(0, top - 1), 7, 2, GOLD)
}

function matrixPillar(P: TilePen): void {
  const [steel, steelLit, steelDark] = ['#1c2060', '#4a54b0', '#0e1036']
  // The disc that it stands over.
  P.oval(64, 120, 56, 18, '#0e0a3a')
  P.oval(64, 118, 54, 17, '#3a2a8c')
  P.oval(64, 118, 44, 13, '#5a40c0')
  P.oval(64, 118, 28, 8, '#8a6aff')
  P.oval(64, 118, 14, 4, '#d0c0ff')
  // Rings are flattened to about the same slant as the disc: r = 36 gives a height of 11. The pale
  // copy one pixel higher reads as a lit edge.
  for (const r of [50, 36]) {
    P.ring(64, 118, r, round(0.31 * r), GOLD)
    P.ring(64, 117, r, round(0.31 * r), '#fff0b8')
  }
  // The frame.
  for (const x of [6, 112]) {
    P(x, 8, 10, 112, '#1e6a80')
    P(x, 8, 2, 112, '#7affe8')
    P(x + 8, 8, 2, 112, JADE_DARK)
    for (let y = 18; y < 112; y += 12) P(x + 3, y, 4, 5, JADE)
    P(x - 3, 116, 16, 7, '#1e6a80')
    P(x - 3, 116, 16, 1, '#7affe8')
    P(x - 3, 122, 16, 2, steelDark)
  }
  P(4, 4, 120, 7, '#1e6a80')
  P(4, 4, 120, 1, '#c8fff4')
  P(4, 10, 120, 1, JADE_DARK)
  for (let x = 12; x < 118; x += 13) P(x, 6, 6, 2, JADE)
  // Beams between the frame and the column.
  for (const [x, w] of [
    [24, 5],
    [36, 4],
    [88, 4],
    [99, 5],
  ])
    P(x, 12, w, 100, 'rgba(200, 230, 255, 0.55)')
  // The column.
  P(44, 0, 40, 20, steel)
  P(44, 0, 40, 1, steelLit)
  P(44, 0, 3, 20, steelLit)
  P(80, 0, 4, 20, steelDark)
  gem(P, 64, 10, 8, 6, JADE)
  gem(P, 64, 10, 4, 3, '#ffffff')
  P(50, 20, 28, 74, '#1e6a80')
  P(50, 20, 5, 74, '#4ac0c8')
  P(72, 20, 6, 74, '#124656')
  // Seven bands, ten rows apart, each a dark groove with a bright line below and a lamp.
  for (let y = 24; y < 92; y += 10) {
    P(50, y, 28, 2, '#0e3444')
    P(50, y + 2, 28, 1, '#8afff0')
    P(58, y + 5, 12, 2, JADE)
    P(58, y + 5, 4, 1, '#ffffff')
  }
  // The column narrows to a point: half is 14 at y = 94, 7 at y = 104 and 1 at y = 113. The white
  // bar drawn next covers the tip and reaches down to the middle of the disc.
  for (let y = 94; y < 114; y++) {
    const half = round(14 * (1 - (y - 94) / 20))
    P(64 - half, y, 2 * half + 1, 1, steel)
    P(64 - half, y, min(2, 2 * half + 1), 1, steelLit)
  }
  P(62, 108, 4, 10, '#ffffff')
}

function gateBar(P: TilePen, v: Variant): void {
  const [jade, lit, dark] = ['#2e9a88', '#a8fff0', '#0e4a46']
  // Variant 1 is a single post and ends here; anything else, a missing variant included, gets the
  // full barrier with its lock.
  if (Number(v) === 1) {
    P(19, 0, 10, 34, dark)
    P(20, 0, 8, 33, '#1e6a64')
    for (let y = 3; y < 32; y += 8) {
      P(17, y, 14, 3, JADE)
      P(17, y, 14, 1, lit)
    }
    return
  }
  P(0, 0, 48, 33, dark)
  P(1, 1, 46, 31, 'rgba(88, 240, 216, 0.3)')
  for (let i = 0; i < 6; i++) {
    P(3 + 8 * i, 1, 3, 31, jade)
    P(3 + 8 * i, 1, 1, 31, lit)
  }
  for (const y of [0, 30]) {
    P(0, y, 48, 3, jade)
    P(0, y, 48, 1, lit)
  }
  P(18, 11, 12, 11, '#8a6430')
  P(19, 12, 10, 9, GOLD)
  P(23, 14, 2, 5, '#4a3010')
  P(19, 12, 10, 1, '#fff0b8')
  P(0, 33, 48, 1, dark)
}

/**
 * Only stage and gatebar read their variant. The stage's light grows with it too: its third number
 * is 22, 28 and 34 for growth 1, 2 and 3.
 */
export const MACHINES: Readonly<Record<string, DecorDef>> = {
  stage: { w: 3, h: 2, up: 6, draw: stage, lights: (v) => [[24, 24, 16 + 6 * growth(v), JADE, 0.2, true]] },
  hologram: {
    w: 2,
    h: 2,
    up: 8,
    draw(P) {
      P(2, 10, 28, 30, 'rgba(88, 240, 216, 0.18)')
      for (const x of [2, 28]) P(x, 10, 2, 30, JADE)
      for (const y of [10, 38]) P(2, y, 28, 2, JADE)
      gem(P, 16, 24, 9, 10, 'rgba(88, 240, 216, 0.35)')
      gem(P, 16, 24, 5, 6, JADE_DARK)
    },
    lights: () => [[16, 22, 30, JADE, 0.26, true]],
  },
  matrixpillar: {
    w: 8,
    h: 9,
    up: 0,
    draw: matrixPillar,
    lights: () => [
      [64, 56, 66, '#58f0e0', 0.3, true],
      [64, 118, 34, '#8a6aff', 0.26, true],
    ],
  },
  gatebar: { w: 3, h: 1, up: 18, draw: gateBar, lights: () => [[24, 16, 24, '#58f0e0', 0.2, true]] },
  abacus: {
    w: 2,
    h: 1,
    up: 2,
    draw(P) {
      P(2, 4, 28, 12, GOLD)
      P(3, 5, 26, 10, '#14503e')
      for (const y of [7, 10, 13]) {
        P(3, y, 26, 1, '#3e9a78')
        // Odd rows start one pixel further right, so the beads of neighbouring rods do not line
        // up. The last bead, at x = 26, ends exactly at the edge of the board.
        for (let x = 5 + (y % 2); x < 27; x += 5) P(x, y - 1, 3, 3, '#7fffd4')
      }
    },
    lights: () => [[16, 10, 16, '#7fffd4', 0.2, true]],
  },
  roundaltar: {
    w: 5,
    h: 4,
    up: 4,
    draw(P) {
      P.shadow(40, 48, 38, 18)
      // The same oval twice, four rows apart: what shows of the lower one is the side of the
      // altar.
      P.oval(40, 40, 36, 18, '#445aa0')
      P.oval(40, 36, 36, 18, '#94a8e8')
      P.ring(40, 36, 34, 17, '#e8d080')
      P.oval(40, 36, 24, 12, '#1e2860')
      P.oval(40, 36, 18, 9, '#f4fbff')
      P.oval(40, 36, 11, 5, '#58f0e0')
    },
    lights: () => [[40, 34, 40, '#58f0e0', 0.2, true]],
  },
  jadepanel: {
    w: 2,
    h: 1,
    up: 6,
    draw(P) {
      P(0, 0, 32, 22, '#0e1838')
      P(2, 2, 28, 18, '#7affe8')
      P(2, 2, 28, 1, JADE_LIT)
      P(3, 3, 26, 16, '#1e6a80')
      gem(P, 16, 11, 6, 6, '#7affe8')
      gem(P, 16, 11, 3, 3, '#0e3a48')
    },
    lights: () => [[16, 10, 18, '#7affe8', 0.26, true]],
  },
  sealgate: {
    w: 1,
    h: 3,
    up: 18,
    draw(P) {
      P(3, 0, 10, 66, '#202a34')
      P(5, 1, 6, 64, '#56646e')
      for (let y = 6; y < 62; y += 8) P(4, y, 8, 2, '#7affc8')
      P(7, 28, 2, 10, '#e8ffd0')
    },
    lights: () => [[8, 30, 26, '#7affc8', 0.24, true]],
  },
  revslate: {
    w: 1,
    h: 1,
    up: 0,
    draw(P) {
      P(1, 2, 14, 12, '#2a3640')
      P(2, 3, 12, 9, '#56646e')
      for (const x of [4, 10]) for (const y of [4, 9]) P(x, y, 2, 2, '#7affc8')
    },
  },
  lightcol: {
    w: 1,
    h: 3,
    up: 32,
    draw(P) {
      P.oval(8, 76, 7, 3, '#245058')
      P.oval(8, 75, 6, 2, '#7ae8ff')
      // Both beams are see-through, so the foot shines through them, and where the narrow one lies
      // over the wide one the core is brighter.
      P(2, 0, 12, 80, 'rgba(122, 232, 255, 0.34)')
      P(5, 0, 6, 80, 'rgba(190, 244, 255, 0.5)')
    },
    lights: () => [[8, 30, 34, '#7ae8ff', 0.26, true]],
  },
  scrollfall: {
    w: 3,
    h: 3,
    up: 0,
    draw(P) {
      const [ink, sheet] = ['#0e1c3c', '#2a6ab0']
      for (const y of [1, 42]) {
        P(2, y, 44, 5, ink)
        P(2, y, 44, 1, '#58708e')
        for (const x of [0, 45]) P(x, y + 1, 3, 3, JADE)
      }
      P(6, 6, 36, 36, sheet)
      P(6, 6, 10, 36, '#3a82c8')
      P(6, 6, 36, 2, 'rgba(6, 10, 30, 0.4)')
      for (const x of [6, 40]) P(x, 6, 2, 36, JADE)
      gem(P, 24, 18, 9, 9, JADE)
      gem(P, 24, 18, 6, 6, '#144a80')
      gem(P, 24, 18, 3, 3, JADE_LIT)
      // Odd lines are indented by 3 and shortened by 6, which keeps all four centred on x = 24.
      for (let i = 0; i < 4; i++) P(12 + (i % 2) * 3, 30 + 3 * i, 24 - (i % 2) * 6, 1, '#8afff0')
    },
    lights: () => [[24, 24, 30, '#58d8f8', 0.3, true]],
  },
  desk: {
    w: 6,
    h: 1,
    up: 6,
    draw(P) {
      P(2, 6, 92, 16, '#14262c')
      P(2, 6, 92, 1, GOLD)
      P(2, 14, 92, 8, '#0c181c')
      for (const x of [10, 42, 74]) {
        // The screens reach down to row 6 and cover the desk's gold edge, so they come after it.
        P(x, 1, 12, 6, '#7ae8ff')
        P(x, 1, 12, 1, '#ffffff')
      }
    },
  },
}
