// The bedroom's furniture.
import { OUT, type TilePen } from '../../../../../art/tile-pen.ts'
import { hash } from '../../../../../core/math.ts'
import * as c from './parts.ts'
import {
  byVariant,
  conductor,
  cushion,
  drawer,
  type Extra,
  type Furniture,
  legs,
  lightOf,
  mug,
  nothing,
  orb,
  slab,
} from './parts.ts'

/**
 * Figures sit around column 24, the middle of the bed, and lean over the inner edges of both
 * pillows. `rm_pillow` calls them after the pillows for that reason.
 */
const ON_PILLOWS: Readonly<Record<string, Extra>> = {
  bear(P) {
    const [fur, furHi, furDk] = c.tones('#a06c3c')
    for (const x of [20, 28]) P.oval(x, -4, 1, 1, furDk)
    // The body comes before the head, so the head overlaps its top. The face and the bow go last.
    P.oval(24, 6, 4, 4, furDk)
    P.oval(24, 6, 2, 3, furHi)
    for (const x of [20, 28]) P.oval(x, 9, 1, 1, fur)
    P.oval(24, -1, 4, 3, fur)
    P(23, 0, 3, 2, furHi)
    for (const [x, y] of [
      [22, -2],
      [26, -2],
      [24, 0],
    ])
      P.dot(x, y, c.ink)
    for (const x of [21, 25]) P(x, 2, 3, 3, c.red)
    P.dot(24, 3, c.coralDk)
  },
  pulvet(P) {
    P.oval(24, 6, 5, 4, c.creamDk)
    P.oval(24, 6, 4, 3, c.white)
    P.oval(24, -1, 4, 3, c.white)
    for (const x of [18, 28]) cushion(P, x, -4, 3, 6, c.gold)
    P(21, -4, 7, 1, c.teal)
    for (const x of [22, 26]) P.dot(x, -1, c.ink)
    P(23, 0, 3, 1, c.creamDk)
    P.dot(24, 0, c.ink)
    P(21, 3, 7, 1, c.red)
    P.dot(24, 4, c.goldHi)
    P(24, 7, 1, 3, c.creamDk)
  },
  mossbeel(P) {
    P.oval(24, 3, 6, 6, '#8c9cc4')
    P.oval(24, 3, 5, 5, c.white)
    for (const x of [20, 23, 26]) P(x, 8, 3, 2, c.white)
    for (const x of [21, 26]) P(x, 1, 2, 2, c.ink)
    P(23, 4, 3, 2, c.blue)
    P(23, -5, 2, 3, c.blue)
    P(25, -6, 2, 2, c.cyan)
  },
}

const ON_NIGHTSTAND: Readonly<Record<string, Extra>> = {
  lamp(P) {
    P(7, -1, 2, 4, c.gold)
    P(6, 3, 4, 1, c.goldDk)
    // The shade widens on every second row: 4, 4, 6, 6, 8 and 8 pixels from row −7 to −2. The left
    // edge moves out by the same halved row, which keeps it centred, and the last row is its gold
    // hem.
    for (let row = 0; row < 6; row++) P(6 - (row >> 1), -7 + row, 4 + 2 * (row >> 1), 1, row < 5 ? '#ffeec0' : c.gold)
  },
  alarm(P) {
    for (const x of [4, 10]) P(x, -5, 3, 2, c.goldHi)
    P.oval(8, 0, 4, 3, c.red)
    P.oval(8, 0, 2, 2, c.white)
    // The hands must follow the white dial, which covers the same pixels.
    P(8, -2, 1, 3, c.ink)
    P.dot(9, 0, c.ink)
    for (const x of [5, 11]) P.dot(x, 4, c.goldDk)
  },
  book(P) {
    slab(P, 3, -1, 10, 4, c.blue)
    P(4, 3, 9, 1, c.creamHi)
    P(3, 3, 1, 2, c.navy)
    P(4, 4, 9, 1, c.navy)
    P(6, 0, 4, 1, c.goldHi)
    P(10, 3, 1, 3, c.red)
  },
}

/**
 * One sheet of paper with its two lines of writing, shared by the desk variants that need it; `x`
 * is its left edge.
 */
function sheet(P: TilePen, x: number): void {
  P(x, 0, 8, 5, c.white)
  P(x + 1, 1, 6, 1, c.chromeDk)
  P(x + 1, 3, 4, 1, c.chromeDk)
}

const ON_DESK: Readonly<Record<string, Extra>> = {
  notes(P) {
    sheet(P, 4)
    slab(P, 14, -1, 7, 6, c.navyHi)
    P(15, -1, 1, 5, c.goldHi)
    P(25, -6, 1, 4, c.red)
    P(27, -7, 1, 5, c.white)
    slab(P, 24, -2, 5, 5, c.gold)
  },
  globe(P) {
    sheet(P, 4)
    P(20, 2, 7, 2, c.goldDk)
    orb(P, 23, -4, 4, c.blue)
    for (const [x, y, w, h] of [
      [21, -5, 3, 2],
      [22, -3, 1, 2],
      [25, -3, 2, 2],
    ])
      P(x, y, w, h, c.leafHi)
    // The ring is drawn after the land, so it passes in front of the globe.
    P.ring(23, -4, 5, 5, c.gold)
  },
  camera(P) {
    P(6, -4, 4, 1, c.pinkDk)
    slab(P, 4, -3, 11, 7, c.pink)
    P.oval(9, 0, 2, 2, c.ink)
    P.dot(8, -1, c.cyan)
    P(12, -2, 2, 1, c.white)
    // Both prints share one layout and differ in place and in the colour of their upper half.
    for (const [x, y, sky] of [
      [17, -1, c.blue],
      [24, 0, c.orange],
    ] as const) {
      P(x, y, 6, 5, c.white)
      P(x + 1, y + 1, 4, 2, sky)
    }
  },
}

const ON_SOFA: Readonly<Record<string, Extra>> = {
  plaid(P) {
    slab(P, 31, -5, 12, 17, '#b83038')
    for (const x of [34, 39]) P(x, -5, 1, 16, c.gold)
    for (const y of [-2, 4, 8]) P(31, y, 11, 1, c.gold)
    P(31, 2, 11, 1, c.coralDk)
    // The fringe takes row 12, right below the cloth, which covers rows −5 to 11.
    P.dither(31, 12, 12, 1, c.goldHi)
  },
  cat(P) {
    // The ears come before the cushion, whose top edge then covers their base.
    for (const x of [7, 14]) {
      P(x, -3, 3, 2, c.pink)
      P.dot(x + 1, -4, c.pink)
    }
    cushion(P, 6, -2, 12, 9, c.pink)
    for (const x of [9, 14]) P(x, 1, 1, 2, c.ink)
    P(11, 3, 2, 1, c.pinkDk)
    cushion(P, 31, -2, 11, 9, c.mint)
    P.dot(36, 2, c.teal)
  },
  hidreskans(P) {
    for (const x of [11, 36]) conductor(P, x, 1)
  },
}

/** Each fills the ground from (4, −12) to (28, 0). */
const PICTURES: Readonly<Record<string, Extra>> = {
  stars(P) {
    // `hash` takes the place of a random number, so the ten stars keep their spots from one
    // drawing to the next. This picture fills no ground and relies on the navy one from
    // `rm_wallart`.
    for (let i = 0; i < 10; i++) P.dot(4 + Math.floor(24 * hash(i, 1, 77)), -12 + Math.floor(12 * hash(i, 2, 77)), c.white)
    P.line(5, -2, 19, -10, c.gold)
    P.dot(20, -10, c.goldHi)
    orb(P, 23, -5, 3, c.blue)
  },
  brokefas(P) {
    // The ground is filled here first, over the navy that `rm_wallart` has laid down.
    P(4, -12, 24, 12, c.purple)
    P.oval(16, -7, 4, 4, c.yellow)
    P.line(6, -11, 24, -3, c.hotPink, 2)
    P.line(6, -3, 24, -11, c.cyan, 2)
  },
  museum(P) {
    P(4, -12, 24, 12, c.woodDk)
    P.oval(16, -7, 8, 4, c.wood)
    P.oval(16, -7, 5, 3, c.gold)
    P(13, -9, 3, 1, c.goldHi)
    P(12, -2, 9, 1, c.cream)
  },
  grethax(P) {
    P(4, -12, 24, 12, c.cream)
    P.oval(22, -8, 2, 2, c.red)
    P.line(5, -4, 11, -10, c.ink, 2)
    P.line(12, -9, 19, -3, c.ink)
    P.oval(22, -3, 4, 1, c.teal)
  },
}

/**
 * These are painted before the pot, so the rim at row 7 can cover the lower ends. A plant has to
 * reach about row 6, or it would hover.
 */
const IN_POT: Readonly<Record<string, Extra>> = {
  bush(P) {
    P.oval(8, 1, 5, 5, c.leafDk)
    P.oval(7, 0, 4, 4, c.leaf)
    P.dither(5, -3, 5, 4, c.leafHi)
  },
  snow(P) {
    // The translucent glass goes under the tree and the snow, so it doesn't tint them.
    P.oval(8, 1, 6, 6, 'rgba(180, 225, 255, 0.55)')
    P(4, 5, 9, 2, c.white)
    // The tree gains a pixel on both sides every second row, from 1 wide at the top to 7 in the
    // last row, while the green changes with each row.
    for (let row = 0; row < 7; row++) P(7 - (row >> 1), -3 + row, 1 + 2 * (row >> 1), 1, row % 2 ? c.leafDk : c.leaf)
    P.oval(11, 4, 1, 1, c.white)
    for (const [x, y] of [
      [4, -1],
      [10, -3],
      [12, 0],
    ])
      P.dot(x, y, c.white)
  },
  bonsai(P) {
    P.line(7, 6, 10, 1, c.woodDk, 2)
    P.line(10, 1, 6, -4, c.woodDk, 2)
    for (const [x, y, rx] of [
      [6, -6, 5],
      [12, -2, 3],
      [3, -1, 2],
    ]) {
      // The yellow oval is smaller and moved up and left, which leaves orange as the shaded side
      // of the foliage.
      P.oval(x, y, rx, 2, c.orange)
      P.oval(x - 1, y - 1, rx - 1, 1, c.yellow)
    }
  },
}

/**
 * `rm_bench` draws its seat in rows 1 to 7 before it calls these. Things on the seat start above
 * that, while the boots stand in front of it from row 7 down.
 */
const ON_BENCH: Readonly<Record<string, Extra>> = {
  boots(P) {
    const leather = '#38303c'
    for (const x of [4, 10]) {
      slab(P, x, 7, 3, 7, leather)
      P(x, 12, 5, 3, leather)
      P(x, 7, 3, 1, c.cream)
    }
    cushion(P, 17, 1, 10, 4, c.red)
    P(23, 4, 4, 7, c.red)
    P(23, 8, 4, 1, c.creamHi)
    P.dither(23, 11, 4, 1, c.red)
  },
  chest(P) {
    cushion(P, 9, -3, 14, 5, c.woodHi)
    slab(P, 9, 1, 14, 6, c.wood)
    P(9, 1, 14, 1, c.woodDk)
    for (const x of [11, 20]) P(x, -3, 1, 9, c.gold)
    P(15, 0, 2, 3, c.goldHi)
  },
  tray(P) {
    cushion(P, 7, 2, 18, 5, c.gold)
    mug(P, 10, 4, c.white)
    P.dot(11, -2, c.glint)
    P.oval(19, 2, 3, 2, '#c07838')
    P(18, 1, 3, 1, c.creamHi)
  },
}

/**
 * Widths and heights count tiles of 16 pixels, and `up` adds rows above the first tile. That is
 * why drawing code starts at negative rows: the bed may go up to −11.
 */
export const BEDROOM: Furniture = {
  rm_bed: {
    w: 3,
    h: 2,
    up: 11,
    draw(P) {
      const [blanket, blanketHi, blanketDk] = ['#3e4052', '#585c72', '#2a2a3a']
      P.shadow(24, 29, 24, 2)
      // The headboard.
      P(1, -10, 46, 12, '#4c4e5c')
      // Panels are 10 wide at steps of 11, so they fill columns 3 to 45 with one column of
      // headboard between them.
      for (let i = 0; i < 4; i++) cushion(P, 3 + 11 * i, -9, 10, 9, '#8a8c9c')
      P(1, -11, 46, 1, c.gold)
      // The sheet and the blanket.
      P(2, 0, 44, 12, c.white)
      P(2, 0, 44, 1, c.creamDk)
      // The dark layer is two columns wider on either side than the blanket on top of it, which
      // gives the edges that hang down.
      P(1, 10, 46, 16, blanketDk)
      P(3, 10, 42, 15, blanket)
      // The fold goes over both blanket layers and hides their upper ends.
      P(2, 9, 44, 4, blanketHi)
      P(2, 13, 44, 1, blanketDk)
      for (let x = 7; x < 44; x += 6) P.dot(x, 17, blanketHi)
      P(1, 21, 46, 1, c.gold)
      // The footboard.
      P.box(0, 25, 48, 1, 4, c.woodHi, c.wood)
      for (const x of [1, 44]) P(x, 30, 3, 1, c.woodDk)
    },
  },
  /** Lies on the bed. */
  rm_pillow: {
    w: 3,
    h: 2,
    up: 6,
    draw(P, v) {
      // The pillows lie in the bed's own coordinates, since both pieces are 3 × 2 tiles. Moving
      // the bed's headboard or sheet means moving these too.
      for (const x of [5, 27]) {
        cushion(P, x, -1, 16, 9, v === 'blue' ? '#b4d4f4' : c.cream)
        P(x + 2, -1, 3, 8, v === 'blue' ? c.blue : '#4a4450')
        // The blue pillow keeps a plain front, while any other variant, or none, gets the two
        // orange stripes.
        if (v !== 'blue') for (const dx of [7, 9]) P(x + dx, 0, 1, 7, c.orange)
      }
      byVariant(v, ON_PILLOWS, nothing)(P)
    },
  },
  rm_nstand: {
    w: 1,
    h: 1,
    up: 7,
    draw(P, v) {
      P.shadow(8, 14, 7, 1)
      // The legs come before the box, whose front covers their upper part.
      legs(P, 2, 12, 12)
      P.box(1, 1, 14, 5, 7, c.woodHi, c.wood, '#c89468')
      drawer(P, 2, 7, 12, 5)
      byVariant(v, ON_NIGHTSTAND, nothing)(P)
    },
    lights: lightOf('lamp', [8, 4, 36, c.LAMPLIGHT, 0.2]),
  },
  rm_desk: {
    w: 2,
    h: 1,
    up: 9,
    draw(P, v) {
      P.shadow(16, 14, 15, 1)
      legs(P, 2, 28, 11)
      P.box(1, -2, 30, 8, 6, c.woodHi, c.wood, '#c89468')
      for (const x of [3, 17]) drawer(P, x, 6, 12, 5)
      byVariant(v, ON_DESK, nothing)(P)
    },
  },
  rm_bsofa: {
    w: 3,
    h: 1,
    up: 5,
    draw(P, v) {
      P.shadow(24, 14, 23, 1)
      legs(P, 2, 44, 12)
      cushion(P, 2, -5, 44, 10, c.navyHi)
      for (let x = 7; x < 44; x += 7) P.dot(x - 1, -2, c.navyDk)
      P(4, 2, 40, 9, c.navyDk)
      // Three seat cushions, 12 wide at steps of 13, take columns 5 to 42. They fit exactly
      // between the arms, which end at 4 and begin at 43.
      for (let i = 0; i < 3; i++) cushion(P, 5 + 13 * i, 3, 12, 7, c.cream)
      for (const x of [0, 43]) cushion(P, x, -1, 5, 12, '#3c5088')
      P(0, 10, 48, 2, c.wood)
      P(0, 10, 48, 1, c.woodHi)
      // The outline under the wooden base crosses the legs, so it has to come after them.
      P(0, 12, 48, 1, OUT)
      byVariant(v, ON_SOFA, nothing)(P)
    },
  },
  rm_wallart: {
    w: 2,
    h: 1,
    up: 14,
    draw(P, v) {
      // The shadow has the frame's size but lies one pixel to the right and down, so just a thin
      // edge of it stays visible.
      P(3, -13, 28, 16, 'rgba(6, 8, 22, 0.3)')
      slab(P, 2, -14, 28, 16, c.gold)
      P(3, -13, 26, 14, c.goldDk)
      // This 24 × 12 ground is the area a picture may use; one pixel of dark gold remains around
      // it.
      P(4, -12, 24, 12, c.navyDk)
      // An unknown or absent variant shows the stars, so the frame doesn't hang empty.
      byVariant(v, PICTURES, PICTURES.stars)(P)
    },
  },
  rm_sill: {
    w: 1,
    h: 1,
    up: 11,
    draw(P, v) {
      // The plant goes first here, unlike on the other pieces, because the pot has to stand in
      // front of it.
      byVariant(v, IN_POT, IN_POT.bush)(P)
      slab(P, 5, 8, 7, 4, c.cream)
      P(4, 7, 9, 1, c.gold)
      P(5, 12, 7, 1, OUT)
    },
  },
  rm_bench: {
    w: 2,
    h: 1,
    up: 3,
    draw(P, v) {
      P.shadow(16, 14, 15, 1)
      legs(P, 2, 28, 10)
      P.box(1, 7, 30, 1, 3, c.woodHi, c.wood)
      cushion(P, 1, 1, 30, 7, '#8a8c9c')
      for (let x = 6; x < 30; x += 5) P.dot(x, 4, '#5c5e70')
      byVariant(v, ON_BENCH, nothing)(P)
    },
  },
}
