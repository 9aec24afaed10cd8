// Shelves, desks and small tables, and what their owners left on them.
import { OUT, type TilePen, type Tones } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { DecorDef } from '../../decor.ts'
import * as c from './palette.ts'

const { floor } = Math

/**
 * The bookcase scales its hash by 8 and the etagere wraps at 8, so a change in the number of
 * colours has to be made in both.
 */
const BOOKS = ['#9a3440', '#3c5c94', '#d0a650', '#4a8050', '#744c98', '#e0d6c0', '#c8703c', '#2c6c74']
const LACQUER: Tones = ['#6c2024', '#984038', '#45141a']

/** A cabinet front with doors, each with a knob. */
export function doors(P: TilePen, x: number, y: number, w: number, h: number, n: number, [base, lit, dark]: Tones): void {
  // Sets aside n + 1 pixels for the gaps and shares out the rest. For w 14 and n 2 that is
  // floor(11 / 2) = 5; with x 1 the doors start at columns 2 and 8, and the spare pixel stays at
  // the right.
  const each = floor((w - n - 1) / n)
  for (let i = 0; i < n; i++) {
    const left = x + 1 + i * (each + 1)
    P(left, y, each, h, dark)
    P(left + 1, y + 1, each - 1, h - 1, base)
    P(left + 1, y + 1, each - 1, 1, lit)
    // Doors of the left half carry the knob near their right edge, the others near their left, so
    // a pair opens from the middle. In the example above the knobs are at columns 5 and 9. With an
    // odd n the middle door counts as a left one.
    P.dot(i < n / 2 ? left + each - 2 : left + 1, y + floor(h / 2), c.goldHi)
  }
}

/** A table top with a front in which there are drawers. */
function desk(P: TilePen, w: number, top: string, [base, lit, dark]: Tones, drawers: number): void {
  // This has to run before the things on the desk are drawn, since the top would cover them.
  P.shadow(w / 2, 14, w / 2 - 1, 2)
  P.box(0, 0, w, 5, 9, top, base, lit)
  // One pixel at each side stays free. A desk 32 wide with two drawers gets 15 for each, at
  // columns 1 and 16; a drawer is painted one pixel narrower, which leaves the gap between them.
  const each = floor((w - 2) / drawers)
  for (let i = 0; i < drawers; i++) {
    const x = 1 + each * i
    P(x, 6, each - 1, 6, dark)
    P(x + 1, 7, each - 2, 5, base)
    P(x + floor(each / 2) - 1, 9, 2, 1, c.goldHi)
  }
}

function flower(P: TilePen, x: number, y: number, foot: number, colour: string, lit: string): void {
  // The stem is drawn first so that the bloom hides its upper end. It runs to row 0 at column
  // foot; flowers given the same foot spread from one point like a bunch.
  P.line(x + 1, y + 2, foot, 0, c.leaf)
  P(x, y, 3, 3, colour)
  P.dot(x + 1, y, lit)
}

/**
 * Row 0 is the top of the footprint, and what stands higher has negative rows. A taller drawing
 * needs a larger up: the bookcase starts at row -22 and has up 22.
 */
export const CABINETS: Readonly<Record<string, DecorDef>> = {
  lectern: {
    w: 1,
    h: 1,
    up: 10,
    draw(P) {
      P.shadow(8, 14, 5, 2)
      P(6, 3, 4, 10, c.wood)
      P(6, 3, 1, 10, c.woodHi)
      P(3, 12, 10, 2, c.woodDk)
      P(3, 12, 10, 1, c.wood)
      // Eight numbers are four corners, here a board that narrows from columns 1 to 15 at the
      // bottom to 2 to 14 at the top.
      P.tri([1, 3, 2, -5, 14, -5, 15, 3], c.woodDk)
      P(1, 2, 14, 2, c.wood)
      P(2, -5, 6, 6, '#fffaf0')
      P(8, -5, 6, 6, '#f0e6d4')
      P(8, -5, 1, 6, '#c0b09a')
      for (const y of [-4, -2, 0]) {
        P(3, y, 4, 1, '#9a9490')
        P(10, y, 3, 1, '#9a9490')
      }
      // The ribbon comes after both pages, as it lies over the fold between them.
      P(7, -5, 1, 9, '#d83a3a')
      P.line(13, -1, 15, -7, c.gold)
      P.dot(15, -8, c.goldHi)
    },
  },
  bookcase: {
    w: 3,
    h: 1,
    up: 22,
    draw(P) {
      P.shadow(24, 14, 23, 2)
      P(0, -22, 48, 35, c.woodDk)
      P(0, -22, 48, 2, c.wood)
      P(0, -22, 48, 1, c.woodHi)
      // These are the rows on which the books stand. The dark recess begins nine rows higher, and
      // the lit edge of the board lies one row below.
      for (const y of [-11, 0, 11]) {
        P(2, y - 9, 44, 10, '#24140e')
        // Two counters run here: x is the pixel reached so far, i the number of the slot, which
        // feeds the hash. Only x ends the loop, so both a gap and a book must move it on.
        for (let x = 3, i = 0; x < 44; i++) {
          if (hash(i, y, 41) > 0.88) {
            x += 3
            continue
          }
          // A book is one to three pixels wide but is cut off at column 44. At x 43 the limit is
          // 45 - 43 = 2; as x stays below 44, the limit never falls under 2.
          const w = Math.min(1 + floor(3 * hash(i, y, 42)), 45 - x)
          // Heights run from 7 to 9, so even the tallest book leaves one dark row under the shelf
          // above. This, like the choice of colour, needs a hash below 1.
          const h = 7 + floor(3 * hash(i, y, 43))
          P(x, y + 1 - h, w, h, BOOKS[floor(8 * hash(i, y, 44))])
          P(x, y + 1 - h, 1, h, '#ffffff38')
          // On a book one pixel wide the band would lie wholly on the light edge, so it is left
          // out.
          if (w > 1) P(x, y + 3 - h, w, 1, '#ffe8a070')
          x += w
        }
        P(1, y + 1, 46, 1, c.woodHi)
      }
      // The uprights come last because the books are laid without regard to them and may run
      // across columns 16 and 31.
      for (const x of [0, 16, 31, 46]) {
        P(x, -22, 2, 35, c.wood)
        P(x, -22, 1, 35, c.woodHi)
      }
      P(0, 13, 48, 1, OUT)
    },
  },
  pinkdesk: {
    w: 2,
    h: 1,
    up: 12,
    draw(P) {
      desk(P, 32, '#ffd0e0', [c.pink, '#fff0f6', c.pinkDk], 1)
      P(2, -10, 13, 10, '#f4f0f4')
      P(3, -9, 11, 7, '#5ab0e8')
      P(3, -9, 11, 3, '#a8e0ff')
      P(5, -6, 5, 1, '#ffffff')
      P(7, 0, 3, 2, '#c8c0cc')
      P(18, -3, 7, 5, '#ffffff')
      P(18, -4, 7, 2, c.pink)
      P(20, -2, 3, 3, '#3a3a5a')
      P.dot(21, -1, '#a8d8ff')
      P(27, -5, 4, 4, '#fff8e8')
      P(28, -4, 2, 2, '#6aa0c8')
      P(26, 1, 4, 3, '#fff8e8')
      P(27, 2, 2, 1, '#d88a5a')
    },
    // The light sits at the middle of the screen, which covers columns 3 to 13 and rows -9 to -3.
    lights: () => [[8, -6, 14, '#8ad0ff', 0.24]],
  },
  etagere: {
    w: 1,
    h: 1,
    up: 14,
    draw(P) {
      P.shadow(8, 14, 6, 2)
      P(2, 1, 12, 3, c.woodHi)
      P(2, 3, 12, 1, c.woodDk)
      P(2, 10, 12, 3, c.wood)
      P(2, 12, 12, 1, OUT)
      // The step 2 * i + 1 takes every second colour, 1, 3, 5 and 7, so the four books differ.
      for (const [i, x] of [3, 5, 8, 10].entries()) P(x, 5, 2, 5, BOOKS[(2 * i + 1) % 8])
      for (const x of [1, 14]) {
        P(x, 0, 1, 14, c.gold)
        P.dot(x, -1, c.goldHi)
      }
      flower(P, 1, -11, 5, '#d83a44', '#ff9a90')
      flower(P, 6, -12, 5, '#d83a44', '#ff9a90')
      // The vase covers the foot of both stems at column 5, so it must follow the flowers.
      P(4, -5, 4, 6, '#ffffff')
      P(7, -4, 1, 5, '#c0c8d4')
      P(9, -1, 4, 2, '#b82c34')
      P(10, -4, 3, 3, '#d84a44')
      P(9, 0, 4, 1, '#7a1c24')
    },
  },
  vasetable: {
    w: 1,
    h: 1,
    up: 13,
    draw(P) {
      P.shadow(8, 14, 5, 2)
      P(7, 4, 2, 9, c.goldDk)
      P(7, 4, 1, 9, c.gold)
      P(4, 12, 8, 2, c.goldDk)
      P.oval(8, 3, 7, 3, c.creamDk)
      P.oval(8, 2, 7, 3, c.cream)
      P(4, 0, 8, 1, c.creamHi)
      flower(P, 2, -8, 8, '#d83a44', '#ff9a90')
      flower(P, 6, -12, 8, c.pink, '#ffe0ec')
      flower(P, 11, -9, 8, '#d83a44', '#ff9a90')
      flower(P, 5, -7, 8, c.pink, '#ffe0ec')
      // All four stems meet at column 8, inside the vase, which is painted over them for that
      // reason.
      P(6, -4, 4, 6, '#ffffff')
      P(9, -3, 1, 5, '#c0c8d4')
    },
  },
  wardrobe: {
    w: 4,
    h: 1,
    up: 24,
    draw(P) {
      P.shadow(32, 14, 31, 2)
      for (const x of [1, 44]) {
        P(x, -22, 2, 35, c.goldDk)
        P(x, -22, 1, 35, c.gold)
        P(x - 1, 12, 4, 2, c.goldDk)
      }
      P(1, -20, 45, 2, c.goldDk)
      P(1, -20, 45, 1, c.goldHi)
      const coats = [
        ['#1c2846', '#c9a35a'],
        ['#8a2a2c', '#f0d28a'],
        ['#2a5a4a', '#e6dccb'],
        ['#1c2846', '#e04050'],
        ['#5a3a6a', '#f0d28a'],
      ]
      coats.forEach(([body, trim], i) => {
        // Coats are 7 wide and 8 apart, so five of them fill columns 4 to 42 and end just before
        // the right post at 44.
        const x = 4 + 8 * i
        // Hems hang unevenly: the heights go 21, 22, 23, 21, 22. The trim at -16 + h is the last
        // row of the coat whatever its height.
        const h = 21 + (i % 3)
        P(x + 3, -22, 1, 4, c.chrome)
        P.tri([x, -15, x + 3, -18, x + 4, -18, x + 7, -15], body)
        P(x, -15, 7, h, body)
        P(x, -14, 1, h - 2, '#ffffff30')
        P(x + 6, -14, 1, h - 2, '#00000050')
        P(x + 3, -17, 1, h, trim)
        P(x, -16 + h, 7, 1, trim)
      })
      // Each position is a pair of shoes, two blocks with a pixel between them. Colours go by the
      // same index, so a further pair needs a further colour.
      for (const [i, x] of [6, 18, 30].entries()) {
        const colour = ['#3a2418', '#7a2a2c', '#1c2030'][i]
        P(x, 10, 3, 3, colour)
        P(x + 4, 10, 3, 3, colour)
        P(x, 10, 3, 1, '#ffffff40')
        P(x + 4, 10, 3, 1, '#ffffff40')
      }
      // The mirror.
      P(50, -21, 13, 33, c.goldDk)
      P(50, -22, 13, 2, c.goldHi)
      P(51, -19, 11, 29, '#8cb4cc')
      P.dither(51, -19, 11, 29, '#a4cadc')
      // The glint follows the dither, which would otherwise speckle it.
      P.line(53, -4, 59, -16, '#e8f8ff', 2)
      P(51, -19, 11, 1, '#5a7c98')
      P(49, 12, 15, 2, c.goldDk)
    },
  },
  lampcab: {
    w: 1,
    h: 1,
    up: 14,
    draw(P) {
      P.shadow(8, 14, 7, 2)
      P.box(1, 0, 14, 4, 9, '#8c3030', LACQUER[0], '#c05a4c')
      // The doors fill the front that the box leaves below its top, with the same x and width as
      // the box.
      doors(P, 1, 5, 14, 7, 2, LACQUER)
      P(5, -8, 1, 10, c.gold)
      P(3, 1, 5, 1, c.goldDk)
      P.oval(5, -8, 2, 2, '#ffeec0')
      P.oval(6, -3, 3, 3, '#ffe0a0')
      P.oval(6, -3, 2, 2, '#fffbe8')
      P(6, -3, 1, 2, '#ff9a3a')
      P(10, -1, 4, 3, '#b82c34')
      P(10, -2, 4, 1, c.goldHi)
    },
    lights: () => [[6, -6, 44, '#ffcf88', 0.34]],
  },
  chartdesk: {
    w: 2,
    h: 1,
    up: 4,
    draw(P) {
      desk(P, 32, '#8c3030', LACQUER, 2)
      P(3, -1, 17, 5, c.navyDk)
      P(3, -1, 17, 1, c.navyHi)
      P.line(5, 2, 9, 1, c.gold)
      P.line(9, 1, 13, 3, c.gold)
      P.line(13, 3, 18, 0, c.gold)
      // The first four points are the corners of the gold line and are dotted over it; the last
      // two stand apart from it.
      for (const [x, y] of [
        [5, 2],
        [9, 1],
        [13, 3],
        [18, 0],
        [7, 0],
        [16, 2],
      ]) {
        P.dot(x, y, '#ffffff')
      }
      P(22, 1, 5, 3, '#a82c34')
      P(22, 1, 5, 1, '#e06a5a')
      P(28, -2, 3, 4, c.pink)
      P(28, -2, 3, 1, '#5a3020')
    },
  },
  curiocase: {
    w: 1,
    h: 1,
    up: 16,
    draw(P) {
      P.shadow(8, 14, 7, 2)
      P(1, -15, 14, 28, c.wood)
      P(1, -15, 14, 1, c.woodHi)
      P(1, -15, 1, 28, c.woodHi)
      P(14, -14, 1, 27, c.woodDk)
      P(3, -13, 10, 22, c.navyDk)
      P(4, -12, 1, 20, '#ffffff28')
      // The gold rows are shelves, and things rest on them: the red one ends at row -5, just above
      // the shelf at -4.
      P(3, -4, 10, 1, c.gold)
      P(3, 4, 10, 1, c.gold)
      P(5, -11, 3, 3, '#ffffff')
      P(5, -10, 3, 1, '#5ad8ff')
      P(4, -8, 5, 4, '#d83a44')
      P(6, -8, 1, 4, '#ffffff')
      P.oval(5, 2, 1, 1, '#98a0b0')
      P.oval(10, 2, 1, 1, '#98a0b0')
      P(6, 6, 5, 3, c.gold)
      P(6, 6, 5, 1, c.goldHi)
      P(3, 10, 10, 2, c.woodDk)
      P(1, 12, 14, 1, OUT)
    },
    lights: () => [[8, -6, 12, '#a8c8ff', 0.18]],
  },
  sketchdesk: {
    w: 2,
    h: 1,
    up: 6,
    draw(P) {
      desk(P, 32, c.woodHi, c.WOOD, 2)
      P(3, -4, 14, 8, c.goldDk)
      P(4, -3, 12, 6, '#cfe4f4')
      P.line(6, 1, 9, -2, c.navyDk)
      P.line(9, -2, 11, 1, c.navyDk)
      P(12, -1, 2, 2, '#c83a3a')
      P(5, 2, 9, 1, '#8aa8c4')
      P(20, 0, 6, 3, c.navy)
      P(20, 0, 6, 1, c.navyHi)
      P.line(27, 3, 30, 0, c.gold)
      P.dot(27, 3, '#1c1410')
    },
  },
  canestand: {
    w: 1,
    h: 1,
    up: 14,
    draw(P) {
      P.shadow(8, 14, 7, 2)
      P.box(1, 2, 10, 4, 7, c.woodHi, c.wood, '#d09a6a')
      P(2, 7, 8, 4, c.woodDk)
      P(3, 8, 7, 3, c.wood)
      P(5, 9, 2, 1, c.goldHi)
      P(2, -2, 7, 5, '#2a2c3c')
      P(2, -2, 7, 1, '#5a5e78')
      P(7, -1, 3, 3, '#14161f')
      P.dot(8, 0, '#a8d8ff')
      // The cane: it sleeps lightly.
      P(13, -9, 1, 22, '#241c28')
      P(13, -3, 1, 2, c.gold)
      P(12, -12, 3, 3, c.gold)
      P(13, -12, 1, 2, '#b86aff')
      P.dot(12, -13, c.goldHi)
    },
    // The light is centred on the head of the cane, which covers columns 12 to 14 and rows -12 to
    // -10.
    lights: () => [[13, -11, 11, '#b86aff', 0.5, true]],
  },
  chesstable: {
    w: 1,
    h: 1,
    up: 4,
    draw(P) {
      P.shadow(8, 14, 6, 2)
      P(3, 8, 2, 5, c.woodDk)
      P(11, 8, 2, 5, c.woodDk)
      P.box(1, 1, 14, 6, 3, c.woodHi, c.wood, '#d09a6a')
      // The sum of column and row alternates between even and odd, which gives the chequers.
      // Squares are 2 by 1, so the board covers columns 3 to 10 and rows 2 to 4; the pieces come
      // after it.
      for (let i = 0; i < 4; i++) for (let j = 0; j < 3; j++) P(3 + 2 * i, 2 + j, 2, 1, (i + j) % 2 ? '#3a2418' : c.cream)
      P(3, 0, 1, 3, '#fff8e8')
      P(7, 1, 1, 3, '#2a1a20')
      P(9, 0, 1, 3, '#fff8e8')
      P(12, 3, 2, 2, c.navy)
      P.dot(12, 3, '#5ad8ff')
    },
  },
}
