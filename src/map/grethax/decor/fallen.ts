// What lies about after a fight, and what people drop.
import type { TilePen } from '../../../art/tile-pen.ts'
import type { DecorDef, Variant } from '../../decor.ts'

const [WHITE, WHITE_DARK, BLUE, BLUE_LIT, SKIN, HAIR] = ['#eef2f4', '#a8b4c0', '#3a6ab0', '#7aa8e0', '#f0c8a0', '#3a2a2a']

/**
 * The figure on its back with its head to the left. It serves twice: as what `fallen` shows for a
 * variant without an entry, null included, and as the body under the sheet of variant 2.
 */
function lying(P: TilePen): void {
  P.shadow(8, 14, 8, 3)
  P(0, 11, 4, 3, HAIR)
  P(2, 10, 4, 4, SKIN)
  P(5, 9, 6, 6, WHITE)
  P(5, 13, 6, 2, WHITE_DARK)
  P(6, 9, 2, 6, BLUE)
  P(6, 9, 2, 1, BLUE_LIT)
  P(11, 10, 4, 2, BLUE)
  P(11, 13, 4, 2, BLUE)
  P(14, 10, 2, 5, '#2a2e38')
  P(8, 15, 5, 1, SKIN)
}

const FALLEN: Readonly<Record<number, ((P: TilePen) => void) | undefined>> = {
  1(P) {
    P.shadow(8, 16, 6, 1)
    P(5, 7, 7, 7, WHITE)
    P(10, 7, 2, 7, WHITE_DARK)
    P(5, 9, 7, 2, BLUE)
    P(4, 13, 4, 3, BLUE)
    P(10, 13, 4, 3, BLUE)
    P(3, 15, 3, 2, '#2a2e38')
    P(12, 15, 3, 2, '#2a2e38')
    P(4, 3, 5, 5, SKIN)
    P(4, 2, 6, 3, HAIR)
    P(3, 10, 2, 4, WHITE_DARK)
  },
  2(P) {
    // The body has to be there first, because the sheet is translucent and lets it show through.
    // The sheet covers x 1 to 14, so a column of hair sticks out at the left and one of boots at
    // the right.
    lying(P)
    P(1, 8, 14, 8, 'rgba(150, 158, 170, 0.6)')
    P.dither(1, 8, 14, 8, '#8a929e')
    P(1, 8, 14, 1, '#c8ced6')
    P(0, 15, 16, 1, '#5a626e')
  },
}

const LITTER: Readonly<Record<string, ((P: TilePen) => void) | undefined>> = {
  blade(P) {
    P.line(3, 12, 11, 4, '#8a96a4', 2)
    P.line(4, 11, 11, 4, '#ffffff')
    P(2, 11, 3, 3, '#6a3a26')
    P(4, 10, 2, 2, '#e0b458')
  },
  tag(P) {
    P(5, 5, 6, 8, '#c8ced6')
    P(5, 5, 6, 1, '#ffffff')
    P(7, 6, 2, 2, '#3a4658')
    P(6, 9, 4, 1, '#6a7a90')
    P(6, 11, 3, 1, '#6a7a90')
    P.line(8, 5, 12, 2, '#8a929e')
  },
  grenade(P) {
    P.oval(8, 10, 4, 4, '#2a3a2e')
    P.oval(7, 9, 3, 3, '#4a6a4c')
    P(7, 4, 3, 3, '#8a929e')
    P(10, 4, 3, 1, '#c8ced6')
    P(5, 9, 7, 1, '#2a3a2e')
    P.dot(6, 8, '#9ac890')
  },
  iron(P) {
    P(3, 10, 10, 3, '#4a525e')
    P.tri([3, 10, 12, 6, 13, 10], '#8a929e')
    P(6, 4, 6, 2, '#3a2018')
    P(6, 5, 1, 3, '#3a2018')
    P(3, 12, 11, 1, '#c8ced6')
  },
  clay(P) {
    P.oval(8, 10, 5, 3, '#7a4a34')
    P.oval(7, 9, 4, 2, '#b47454')
    P(5, 8, 3, 1, '#dca080')
    P(9, 10, 3, 1, '#5a3424')
  },
  ad(P) {
    P(4, 4, 9, 10, '#2a6a54')
    P(4, 4, 8, 9, '#3e9a78')
    P(5, 5, 6, 2, '#ffd870')
    P(5, 8, 6, 3, '#f4efe2')
    P(6, 9, 3, 1, '#c8452a')
  },
  tea(P) {
    P.oval(8, 12, 5, 2, '#a8b4bc')
    P(5, 7, 7, 5, '#f4f8f6')
    P(6, 12, 5, 1, '#c8d2d6')
    P(5, 7, 7, 1, '#8a5a2c')
    P(12, 8, 2, 3, '#f4f8f6')
    P(7, 9, 2, 2, '#3a6ac0')
    P(8, 3, 1, 3, 'rgba(255, 255, 255, 0.5)')
  },
}

function paper(P: TilePen): void {
  // The same outline one pixel lower, painted first, so that just a thin edge of it shows below
  // the sheet as thickness.
  P.tri([3, 6, 11, 4, 13, 12, 5, 14], '#b8b4a4')
  P.tri([3, 5, 11, 3, 13, 11, 5, 13], '#f8f4e6')
  P.line(5, 7, 10, 6, '#6a7a90')
  P.line(6, 9, 11, 8, '#6a7a90')
  P.line(6, 11, 9, 10, '#6a7a90')
}

/**
 * A sheet of paper is what remains when the variant is null, a number or a word without an entry.
 * 'paper' itself has none in `LITTER` and gets here that way, so a misspelt variant shows as paper
 * too and raises no error.
 */
const litter = (P: TilePen, v: Variant): void => ((typeof v === 'string' && LITTER[v]) || paper)(P)

export const LYING: Readonly<Record<string, DecorDef>> = {
  monsterbody: {
    w: 2,
    h: 1,
    up: 4,
    draw(P) {
      const [hide, lit, dark] = ['#6a6e7a', '#9aa0ac', '#3e424e']
      P.shadow(16, 17, 15, 2)
      P.oval(15, 12, 12, 6, dark)
      P.oval(14, 11, 11, 5, hide)
      P.oval(11, 9, 6, 2, lit)
      P.oval(27, 14, 4, 3, dark)
      P.oval(26, 13, 4, 3, hide)
      P(28, 13, 2, 1, dark)
      // Each leg runs from the body at y 15 to a foot at y 18. [6, 2] points away from the trunk
      // at the left, while [19, 21] slants to the right.
      for (const [x, to] of [
        [6, 2],
        [10, 7],
        [19, 21],
      ])
        P.line(x, 15, to, 18, dark, 2)
      // The wound.
      P.oval(17, 11, 4, 2, '#4a1c7c')
      P.line(14, 11, 20, 10, '#a85ae0')
      P(18, 13, 1, 3, '#7a3ac0')
    },
  },
  beastbody: {
    w: 2,
    h: 1,
    up: 6,
    draw(P) {
      const [hide, lit, dark] = ['#4a7a44', '#7ab06a', '#27452a']
      P.shadow(16, 19, 15, 2)
      P.oval(17, 14, 12, 6, dark)
      P.oval(16, 13, 11, 5, hide)
      P.oval(13, 10, 6, 2, lit)
      P.oval(4, 16, 4, 3, dark)
      P.oval(4, 15, 3, 2, hide)
      P(2, 15, 1, 1, '#e8e0b0')
      P.line(1, 12, 4, 14, '#d8cc98')
      for (const x of [10, 15, 23]) P(x, 17, 3, 4, dark)
      for (const [x, h] of [
        [12, 8],
        [17, 10],
        [21, 7],
      ]) {
        // The stalks grow out of the back: each ends at y 10 and is h high, so the one of 10
        // starts at y 1. One leaf sits at the tip on the left, the other two rows lower on the
        // right.
        P(x, 10 - h + 1, 1, h, '#8ad060')
        P(x - 2, 10 - h + 1, 2, 1, '#c8f090')
        P(x + 1, 10 - h + 3, 2, 1, '#c8f090')
      }
    },
  },
  fallen: { w: 1, h: 1, up: 2, draw: (P, v) => (FALLEN[Number(v)] ?? lying)(P) },
  litter: { w: 1, h: 1, up: 0, draw: litter },
  vresoleegg: {
    w: 1,
    h: 1,
    up: 8,
    draw(P) {
      P.shadow(8, 21, 6, 2)
      // The offsets count from the egg's middle (8, 12), the same point that `lights` uses. The
      // layers shrink and drift up and left, so the dark first one remains as an outline that is
      // heavier below and at the right.
      for (const [dx, dy, rx, ry, colour] of [
        [0, 0, 6, 9, '#3a5a80'],
        [0, 0, 5, 8, '#a0b8e0'],
        [-1, -1, 4, 7, '#c8d8f0'],
        [-2, -4, 1, 2, '#ffffff'],
      ] as const)
        P.oval(8 + dx, 12 + dy, rx, ry, colour)
      // One jagged line in three pieces: each piece must start where the last one ended, at (7,
      // 11) and (9, 14), or the crack falls apart.
      for (const [x0, y0, x1, y1] of [
        [4, 13, 7, 11],
        [7, 11, 9, 14],
        [9, 14, 12, 12],
      ])
        P.line(x0, y0, x1, y1, '#7a9ac0')
    },
    lights: () => [[8, 12, 18, '#a8d0ff', 0.28, true]],
  },
}
