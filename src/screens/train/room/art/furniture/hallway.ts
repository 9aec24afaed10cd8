// The hallway's furniture, and the boxes that stand about before there is any.
import { OUT, type TilePen } from '../../../../../art/tile-pen.ts'
import { CARS } from '../../../../../map/train/car-palettes.ts'
import { ON_FLOORS } from '../../../../../map/train/decor/floors.ts'
import * as c from './parts.ts'
import { byVariant, conductor, cushion, type Extra, type Furniture, nothing, slab, tones, trashCan } from './parts.ts'

/**
 * Paints the hallway's furniture and offers it as a table of decor pieces, merged with those of
 * the other rooms. Most pieces paint what their variants share and let the variant choose the
 * rest: a painter from a table, a colour, or a branch in `draw`. Painters use the piece's own
 * columns and rows, with negative rows above the tile, and later paint covers earlier, so the
 * place of a call within `draw` decides what hides what. The rug differs: its variant also sets
 * its size, and the train's floor decor draws it.
 */
function carton(P: TilePen, x: number, y: number, w: number, h: number, tape = '#ecdcb0'): void {
  // The tape is two wide, hence the 1 taken off: a carton 14 wide at column 17 gets it on columns
  // 23 and 24, its exact middle. An odd width puts it half a column to the left.
  const middle = x + Math.floor(w / 2) - 1
  P.box(x, y, w, 4, h - 4, '#d4a868', '#ac7c44', '#e8c488')
  P(x + w - 1, y + 4, 1, h - 5, '#845a30')
  // Seven rows run over the four of the lid and three down the front.
  P(middle, y, 2, 7, tape)
  P(x + 1, y + h - 4, 4, 2, c.white)
}

function coat(P: TilePen, x: number, colour: string): void {
  const [cloth, lit, shaded] = tones(colour)
  P(x + 3, -10, 2, 2, c.goldDk)
  cushion(P, x, -8, 8, 13, cloth)
  P(x + 2, -8, 4, 2, lit)
  for (const dx of [1, 6]) P(x + dx, -5, 1, 7, shaded)
  for (const y of [-4, -1, 2]) P.dot(x + 4, y, c.goldHi)
}

const ON_RACK: Readonly<Record<string, Extra>> = {
  hats(P) {
    for (const [x, felt, band] of [
      [5, c.red, c.gold],
      [17, '#d0a870', c.woodDk],
    ] as const) {
      slab(P, x + 2, -15, 6, 3, felt)
      P(x + 2, -13, 6, 1, band)
      P(x, -12, 10, 1, felt)
    }
  },
  umb(P) {
    P(26, -5, 1, 19, c.woodDk)
    P(24, -6, 3, 1, c.woodHi)
    P.dot(24, -5, c.woodHi)
    // `row >> 2` steps once in four rows, so the closed cloth is 5, then 3, then 1 wide, always
    // around the shaft's column 26.
    for (let row = 0; row < 12; row++) P(24 + (row >> 2), row, 5 - 2 * (row >> 2), 1, c.pink)
    P(26, 0, 1, 9, c.pinkDk)
  },
  bags(P) {
    // The handle is the upper half of a circle and comes first, so that the bag covers its ends.
    P.arc(16, 3, 3, 3, Math.PI, 2 * Math.PI, c.woodDk)
    cushion(P, 10, 2, 13, 8, '#e8a038')
    for (const x of [12, 20]) P(x, 2, 1, 7, c.wood)
    P(16, 4, 1, 2, c.goldHi)
  },
}

/** What is seen in a panel of the screen that begins at `x`. */
const PANELS: Readonly<Record<string, readonly [ground: string, paint: (P: TilePen, x: number, i: number) => void]>> = {
  wood: [
    '#7a4e2d',
    (P, x) => {
      for (const dx of [2, 4, 6]) P(x + dx, -7, 1, 14, c.woodDk)
    },
  ],
  silk: [
    '#e8dec4',
    (P, x, i) => {
      // The branch climbs three rows in each panel and goes on in the next: it ends at row 2 in
      // the first and starts at row 2 in the second. The blossoms shift by the same 3 * `i`.
      P.line(x + 1, 5 - 3 * i, x + 8, 2 - 3 * i, c.woodDk)
      for (const [dx, dy] of [
        [2, 1],
        [5, 4],
        [6, 0],
      ])
        P(x + dx, dy - 3 * i + 1, 2, 2, c.pink)
    },
  ],
  glass: [
    '#5a98b8',
    (P, x, i) => {
      for (let row = -4; row <= 4; row++) {
        // Half the width of a diamond: 3 in the middle row, 2 one or two rows away, 1 beyond that.
        // Doubling it keeps the shape even around the panel's middle.
        const half = Math.ceil((5 - Math.abs(row)) / 2)
        P(x + 5 - half, row, 2 * half, 1, i === 1 ? c.yellow : c.coralHi)
      }
      P.line(x + 2, -10, x + 4, -12, c.glint)
    },
  ],
}

const PLANTS: Readonly<Record<string, Extra>> = {
  palm(P) {
    P(7, -8, 2, 15, c.wood)
    for (let y = -5; y < 6; y += 3) P(7, y, 2, 1, c.woodDk)
    // Each frond goes from the crown to a bend and from there to its tip; the thin light line on
    // the outer part needs the thick one beneath it.
    for (const [bendX, bendY, tipX, tipY] of [
      [3, -8, 0, -3],
      [11, -8, 14, -3],
      [4, -13, 0, -11],
      [10, -13, 14, -11],
      [7, -12, 7, -16],
    ]) {
      P.line(7, -8, bendX, bendY, c.leafDk, 2)
      P.line(bendX, bendY, tipX, tipY, c.leaf, 2)
      P.line(bendX, bendY, tipX, tipY, c.leafHi)
    }
  },
  bamboo(P) {
    for (const [x, top] of [
      [4, -10],
      [7, -16],
      [10, -13],
    ]) {
      // Whatever its `top`, a stem ends at row 6, where the pot's rim will cover the end.
      P(x, top, 2, 7 - top, c.leaf)
      P(x, top, 1, 7 - top, c.leafHi)
      // Joints are counted from the top, so they differ from stem to stem: rows -7, -2 and 3 on
      // the shortest, -13, -8, -3 and 2 on the tallest.
      for (let y = top + 3; y < 6; y += 5) P(x, y, 2, 1, c.leafDk)
    }
    for (const [x, y, dx] of [
      [3, -6, -3],
      [12, -9, 3],
      [6, -12, -3],
      [12, -2, 3],
    ])
      P.line(x, y, x + dx, y - 2, c.leafHi)
  },
  ficus(P) {
    P(7, -4, 2, 11, c.wood)
    P.oval(8, -8, 7, 7, c.leafDk)
    P.oval(7, -9, 5, 5, c.leaf)
    for (const [x, y] of [
      [4, -11],
      [8, -13],
      [7, -9],
      [3, -7],
      [11, -9],
      [9, -5],
    ])
      P(x, y, 2, 1, c.leafHi)
  },
}

export const HALLWAY: Furniture = {
  rm_clutter: {
    w: 2,
    h: 1,
    up: 8,
    draw(P, v) {
      P.shadow(16, 14, 15, 1)
      carton(P, 1, 2, 15, 13)
      carton(P, 17, -4, 14, 19, c.red)
      // The third carton ends at row 3, on the lid of the first, which begins at row 2; it must
      // therefore be painted after it.
      if (v === 'tall') carton(P, 3, -8, 12, 12)
    },
  },
  /** A rug of the train that comes with a build: "7x3 sand". */
  rm_rug: {
    w: 1,
    h: 1,
    up: 0,
    z: 2 * c.UNDERFOOT,
    size(v) {
      // "7x3 sand" splits into 7, 3 and a word that becomes NaN and is dropped. A variant has to
      // begin with both numbers, or the size itself is NaN.
      const [w, h] = String(v).split(/[x ]/).map(Number)
      return [w, h]
    },
    // The variant is passed on whole, as the floor decor gets no other word of the rug's look.
    // `CARS` must keep its `room` entry.
    draw: (P, v) => ON_FLOORS.rug.draw(P, v, CARS.room!),
  },
  rm_mat: {
    w: 2,
    h: 1,
    up: 0,
    z: c.UNDERFOOT,
    draw(P, v) {
      P(2, 2, 28, 12, c.gold)
      P(3, 3, 26, 10, byVariant(v, { hidreskan: c.navyHi, trash: '#484c58' }, '#7c1e26'))
      P.dither(3, 3, 26, 10, '#00000018')
      // At row 8 the face takes up rows 3 to 12, exactly the inner field; the can on row 13
      // reaches up to row 2, into the gold border.
      if (v === 'hidreskan') conductor(P, 16, 8)
      else if (v === 'trash') trashCan(P, 16, 13)
      else {
        P.oval(16, 8, 6, 3, c.gold)
        P.oval(16, 8, 4, 2, c.coralDk)
        P(6, 8, 21, 1, c.goldHi)
      }
    },
  },
  rm_coat: {
    w: 2,
    h: 1,
    up: 15,
    draw(P, v) {
      P.shadow(16, 14, 15, 1)
      for (const x of [2, 28]) slab(P, x, -12, 2, 19, c.wood)
      P(1, -11, 30, 1, c.goldHi)
      P(1, -10, 30, 1, c.goldDk)
      // The bench, with shoes under it.
      P.box(1, 6, 30, 3, 6, c.woodHi, c.wood)
      P(3, 10, 26, 3, c.woodDk)
      for (const [x, shoe] of [
        [5, c.cream],
        [9, c.cream],
        [18, c.coral],
        [22, c.coral],
      ] as const)
        P(x, 11, 3, 2, shoe)
      coat(P, 6, c.navyHi)
      coat(P, 16, c.coral)
      // Comes last, so that a bag or an umbrella stands in front of the coats and the bench.
      // Without a known variant the rack keeps just its coats.
      byVariant(v, ON_RACK, nothing)(P)
    },
  },
  rm_screen: {
    w: 2,
    h: 1,
    up: 14,
    draw(P, v) {
      const [ground, paint] = byVariant(v, PANELS, PANELS.wood)
      P.shadow(16, 14, 15, 1)
      P(0, -14, 32, 28, c.woodDk)
      for (const [i, x] of [1, 11, 21].entries()) {
        P(x, -14, 10, 28, c.goldDk)
        P(x + 1, -13, 8, 26, ground)
        paint(P, x, i)
        // These bars go over the picture, so a painter may run beneath them without spoiling the
        // frame.
        for (const y of [-9, 8]) P(x + 1, y, 8, 1, c.gold)
        // The middle leaf is folded away from the light.
        if (i === 1) P(x, -14, 10, 28, 'rgba(6, 8, 22, 0.16)')
        // Follows the shade of the middle leaf, so the upper edge is equally bright on all three.
        P(x, -14, 10, 1, c.goldHi)
        P(x, 14, 10, 1, OUT)
      }
    },
  },
  rm_hplant: {
    w: 1,
    h: 1,
    up: 16,
    draw(P, v) {
      P.shadow(8, 14, 6, 1)
      // The plant comes before its pot, whose rim at row 6 hides the foot of the trunk or stems.
      byVariant(v, PLANTS, PLANTS.palm)(P)
      slab(P, 4, 7, 8, 7, c.navyHi)
      slab(P, 3, 6, 10, 2, c.gold)
      P(4, 14, 8, 1, OUT)
    },
  },
}
