// The kitchen corner of the living room.
import { OUT } from '../../../../../art/tile-pen.ts'
import * as c from './parts.ts'
import { bottle, byVariant, cushion, drawer, type Extra, type Furniture, mug, nothing, slab } from './parts.ts'

/**
 * Paints the kitchen pieces of the living room and offers them as a table that joins the train's
 * decor. A `draw` lays down the body first, then its fittings, and the variant adds a painter's
 * extras or just a colour. The painters for the fridge and the island rely on where those bodies
 * lie: they use the same columns and rows, so moving a door or the worktop means moving the extras
 * too. An unknown variant leaves the fridge bare but puts lunch on the island.
 */
const ON_FRIDGE: Readonly<Record<string, Extra>> = {
  stickers(P) {
    for (const [x, y, colour] of [
      [4, -11, c.red],
      [7, -2, c.yellow],
      [4, 4, c.blue],
    ] as const)
      slab(P, x, y, 3, 3, colour)
  },
  notes(P) {
    for (const [x, y, paper] of [
      [3, -12, c.pink],
      [3, -2, c.leafHi],
      [6, 4, c.yellow],
    ] as const) {
      // Five columns from 3 or 6 end at column 10 at the latest, clear of the handles on column
      // 12.
      P(x, y, 5, 5, paper)
      P(x + 1, y + 1, 3, 1, c.chromeDk)
      P(x + 1, y + 3, 2, 1, c.chromeDk)
    }
  },
  ice(P) {
    // The dispenser sits in the lower door, which begins at row -4.
    P(3, -2, 7, 9, c.chromeDk)
    P(4, 1, 5, 5, c.navyDk)
    P(4, -1, 3, 1, c.cyan)
    P(5, 4, 2, 2, '#c8f0ff')
    P.dot(7, 2, c.white)
  },
}

const ON_ISLAND: Readonly<Record<string, Extra>> = {
  lunch(P) {
    P.box(13, -3, 9, 2, 4, c.white, c.creamDk)
    // The ribbon runs over the lid and down the front, but stops one row short of the box's lower
    // edge.
    P(17, -3, 1, 5, c.red)
    P.oval(31, 1, 5, 2, c.gold)
    P.oval(31, 0, 3, 1, c.goldHi)
  },
  cake(P) {
    P.oval(24, 2, 9, 1, c.chrome)
    P(18, -1, 13, 4, c.pinkDk)
    P(18, 1, 13, 1, c.creamHi)
    P.oval(24, -1, 6, 1, c.pink)
    P(23, -3, 2, 2, c.red)
  },
  hotpot(P) {
    // One bar makes both handles: the pot covers columns 16 to 32 of it, and two columns stick out
    // on either side.
    P(14, -1, 21, 1, c.goldDk)
    P.oval(24, 1, 7, 2, c.goldDk)
    P.oval(24, -1, 8, 2, c.gold)
    P.oval(24, -1, 6, 1, c.red)
    for (const [x, y, bit] of [
      [20, -1, c.white],
      [24, -2, c.leafHi],
      [27, 0, c.yellow],
    ] as const)
      P(x, y, 2, 1, bit)
  },
  pizza(P) {
    // Crust, cheese and topping are laid in this order; the cheese is smaller by 2 and 1, which
    // leaves the crust as a rim.
    P.oval(24, 0, 10, 3, '#c07838')
    P.oval(24, 0, 8, 2, c.yellow)
    for (const [x, y] of [
      [18, 0],
      [22, -2],
      [23, 1],
      [27, -1],
      [29, 1],
    ])
      P(x, y, 2, 1, c.red)
    for (const x of [21, 26]) P.dot(x, 0, c.leaf)
  },
}

export const LIVING: Furniture = {
  rm_fridge: {
    w: 1,
    h: 1,
    up: 16,
    draw(P, v) {
      P.shadow(8, 14, 7, 1)
      P.box(1, -16, 14, 2, 29, c.white, '#98a2b8')
      slab(P, 1, -14, 14, 9, '#e4e8f0')
      // The doors end at row -6 and begin again at row -4, so the body shows through as the gap
      // between them.
      slab(P, 1, -4, 14, 17, '#e4e8f0')
      P(12, -11, 1, 4, c.gold)
      P(12, -2, 1, 6, c.gold)
      byVariant(v, ON_FRIDGE, nothing)(P)
    },
  },
  rm_minibar: {
    w: 3,
    h: 1,
    up: 8,
    draw(P, v) {
      const drink = byVariant(v, { tea: '#68c888', soda: '#ff6080', juice: '#ffa830' }, '#60c8ff')
      P.shadow(24, 14, 23, 1)
      P.box(0, 0, 48, 5, 10, '#4c4458', '#2a2434', '#6c6278')
      P(0, 5, 48, 1, c.gold)
      // Starting at 6 with steps of 12 gives columns 6, 18, 30 and 42, the middles of four equal
      // fronts.
      for (let x = 6; x < 48; x += 12) P(x, 6, 1, 8, c.gold)
      // The coffee machine.
      slab(P, 4, -8, 13, 12, c.chrome)
      P(6, -3, 9, 6, c.ink)
      P(9, -4, 3, 2, c.chromeHi)
      P(6, -6, 2, 1, c.red)
      P(13, -6, 2, 1, c.leafHi)
      // The mug stands on row 2, the last row of the dark opening, and so has to follow it.
      mug(P, 9, 3, c.white)
      // Bottles at columns 24, 29, 34 and 39 stand on row 3, still on the worktop, whose front
      // begins at row 5.
      for (let i = 0; i < 4; i++) bottle(P, 24 + 5 * i, 4, 10, drink)
    },
    lights: () => [[24, 0, 30, c.LAMPLIGHT, 0.18]],
  },
  rm_candy: {
    w: 1,
    h: 1,
    up: 13,
    draw(P) {
      P.shadow(8, 14, 6, 1)
      slab(P, 4, 0, 9, 12, c.red)
      P.box(3, 11, 11, 1, 3, c.red, c.coralDk)
      slab(P, 6, 2, 5, 4, c.gold)
      P(8, 3, 1, 2, c.ink)
      P(7, 8, 3, 2, c.ink)
      P.oval(8, -5, 6, 5, c.white)
      // One less in both radii than the white oval, which remains as the rim of the globe.
      P.oval(8, -5, 5, 4, '#acd4ec')
      for (const [x, y, sweet] of [
        [5, -3, c.red],
        [8, -2, c.yellow],
        [11, -3, c.leaf],
        [6, -6, c.blue],
        [10, -6, c.hotPink],
      ] as const) {
        // A cushion of 3 × 3 without corners is a small cross; the 1 taken off centres it on the
        // listed point.
        cushion(P, x - 1, y - 1, 3, 3, sweet)
      }
      // The lid comes after the globe to cover its top, which reaches row -11.
      slab(P, 5, -12, 7, 2, c.gold)
      P.dot(8, -13, c.goldHi)
    },
  },
  rm_buffet: {
    w: 2,
    h: 1,
    up: 14,
    draw(P, v) {
      const dish = byVariant(v, { porcelain: '#70c8e8', snacks: '#ff9848' }, '#f4d890')
      P.shadow(16, 14, 15, 1)
      P.box(1, -14, 30, 2, 27, c.woodHi, c.wood)
      P(3, -11, 26, 17, '#262438')
      P(3, -2, 26, 1, c.gold)
      for (const x of [8, 16, 24]) {
        P.oval(x - 0.6, -6, 3, 3, dish)
        P.ring(x - 1, -6, 1, 1, c.tones(dish)[2])
        P(x - 4, 3, 7, 2, c.white)
        P(x - 3, 5, 5, 1, c.creamDk)
      }
      // The glass doors.
      for (const x of [11, 20]) P(x, -11, 1, 17, c.woodDk)
      P.line(4, 2, 7, -1, c.glint)
      for (const x of [3, 17]) drawer(P, x, 7, 12, 6)
    },
  },
  rm_island: {
    w: 3,
    h: 1,
    up: 3,
    draw(P, v) {
      P.shadow(24, 13, 23, 2)
      P.box(0, -2, 48, 7, 8, c.white, c.navy)
      P(0, 4, 48, 1, c.creamDk)
      P(0, 5, 48, 1, c.navyDk)
      // The stools are 15 columns apart around the middle one at 24. They come after the counter
      // because they stand in front of it.
      for (const x of [9, 24, 39]) {
        for (const dx of [-3, 2]) P(x + dx, 11, 1, 4, c.gold)
        P(x - 3, 15, 6, 1, OUT)
        cushion(P, x - 4, 7, 8, 4, c.coralHi)
      }
      byVariant(v, ON_ISLAND, ON_ISLAND.lunch)(P)
    },
  },
}
