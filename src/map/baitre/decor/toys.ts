// The toys of the dungeon of Lovraim: its theatre, what was left on the floor, what hangs on strings, and a horse.
import type { TilePen } from '../../../art/tile-pen.ts'
import type { DecorDef, Overlay } from '../../decor.ts'
import { MEADOW } from '../lands.ts'

/**
 * Paints playthings out of flat shapes in pixel coordinates, where a later shape covers an earlier
 * one, so the order of calls is the order of depth. The two exported tables at the end pair the
 * painters with a size in tiles, 16 pixels to a tile, and some with lights. A toy on the floor is
 * looked up by its variant, while the theatre and the marionettes share one painter for figures on
 * strings. Nothing is kept between calls.
 */
const { PI, cos, round, sin } = Math

const [WOOD, WOOD_LIT, WOOD_DARK] = MEADOW.wood
const [DEEP, BRASS, NIGHT] = ['#3c2414', '#e8c050', '#1a1030']

/**
 * The point x, y is an anchor inside the toy and not its corner, so parts lie at negative offsets
 * too. TOYBOX passes 5, 7.
 */
type Toy = (P: TilePen, x: number, y: number) => void

const ball: Toy = (P, x, y) => {
  P.oval(x, y + 4, 5, 1, 'rgba(10, 6, 30, 0.4)')
  P.oval(x, y, 4, 4, '#c8453a')
  P(x - 4, y, 9, 2, '#f4e8c8')
  P(x - 2, y - 3, 2, 1, '#ffc0a8')
}

/** It marched until its spring ran down. */
const soldier: Toy = (P, x, y) => {
  P.oval(x + 4, y + 6, 9, 1, 'rgba(10, 6, 30, 0.4)')
  P(x - 4, y + 1, 4, 4, '#1e1a2c')
  P(x, y + 1, 3, 4, '#f8dcc4')
  P(x + 3, y, 6, 6, '#b83a3a')
  P(x + 3, y + 2, 6, 1, BRASS)
  P(x + 9, y + 1, 5, 2, '#e8e4d8')
  P(x + 9, y + 4, 5, 2, '#e8e4d8')
  P.ring(x + 6, y - 3, 2, 1, BRASS)
  P(x + 6, y - 1, 1, 2, BRASS)
}

const blocks: Toy = (P, x, y) => {
  // The third block has to stay last: its seven rows run from y - 6 to y and cover the top row of
  // the first, so it seems to stand on the others.
  for (const [dx, dy, top, front] of [
    [0, 0, '#6ab0d8', '#3a7aa8'],
    [9, 1, '#f0c860', '#b8903a'],
    [5, -6, '#d87a6a', '#a04a44'],
  ] as const) {
    P(x + dx, y + dy, 7, 3, top)
    P(x + dx, y + dy + 3, 7, 4, front)
    P(x + dx + 2, y + dy + 4, 3, 1, top)
  }
}

const cogs: Toy = (P, x, y) => {
  for (const [dx, dy, r] of [
    [0, 0, 4],
    [8, 3, 3],
  ]) {
    P.oval(x + dx, y + dy + 1, r, r - 1, 'rgba(10, 6, 30, 0.4)')
    P.oval(x + dx, y + dy, r, r - 1, BRASS)
    // For the small cog r - 3 is 0, and the lower bound of 1 keeps its hub from vanishing.
    P.oval(x + dx, y + dy, r - 2, Math.max(1, r - 3), '#8a6a2c')
    // Teeth sit one pixel outside the rim. The small cog's left one falls at x + 8 - 4 = x + 4, on
    // the edge of the large cog, so the two seem to mesh.
    for (const side of [-r - 1, r + 1]) P(x + dx + side, y + dy, 1, 1, BRASS)
  }
}

/** It sits with its back to us. */
const bear: Toy = (P, x, y) => {
  const [fur, lit, dark] = ['#a06c3c', '#c89460', '#6a4424']
  P.oval(x + 3, y + 7, 9, 2, 'rgba(10, 6, 30, 0.45)')
  // Everything is balanced about x + 3: the feet lie six pixels to either side of it, the ears
  // five.
  for (const dx of [-3, 9]) P.oval(x + dx, y + 5, 3, 2, dark)
  P.oval(x + 3, y + 2, 6, 6, dark)
  P.oval(x + 2, y + 1, 5, 5, fur)
  for (const dx of [-2, 8]) {
    P.oval(x + dx, y - 12, 2, 2, dark)
    P.oval(x + dx, y - 12, 1, 1, lit)
  }
  P.oval(x + 3, y - 8, 6, 5, dark)
  P.oval(x + 3, y - 8, 5, 4, fur)
  P.oval(x + 1, y - 10, 2, 1, lit)
  P(x - 2, y - 3, 11, 2, '#c8453a')
  // The key in its back.
  P(x + 3, y + 1, 2, 3, BRASS)
  P.ring(x + 3, y, 3, 1, BRASS)
}

/**
 * The keys are the variants that a map may name. A missing or unknown one becomes a ball where
 * TOYBOX looks it up.
 */
const TOYS: Readonly<Record<string, Toy>> = { ball, soldier, blocks, cogs, bear }

/** Somebody on strings, from the hands that aren't there down to the feet. */
function puppet(P: TilePen, x: number, y: number, hair: string, dress: string, shine: string): void {
  // The outer strings fill 14 rows and end at y + 4, just above the hands; the middle one fills 6
  // and ends at the hair.
  for (const dx of [-5, 0, 5]) P(x + dx, y - 9, 1, dx ? 14 : 6, 'rgba(220, 210, 240, 0.6)')
  for (const side of [-1, 1]) {
    P.line(x + 2 * side, y + 7, x + 5 * side, y + 5, '#f8dcc4', 2)
    // A rectangle is placed by its left edge, so the legs need an offset for each side and can't
    // be mirrored by a sign as the arms are.
    P(x + (side < 0 ? -3 : 1), y + 15, 2, 4, '#f8dcc4')
    P(x + (side < 0 ? -4 : 1), y + 18, 3, 2, NIGHT)
  }
  // Four corners, not three. The dress comes after the legs because its hem hides their upper
  // ends.
  P.tri([x - 2, y + 5, x + 3, y + 5, x + 6, y + 16, x - 5, y + 16], dress)
  P(x - 1, y + 6, 1, 9, shine)
  P(x - 4, y + 15, 10, 1, shine)
  P.oval(x, y, 5, 4, hair)
  P.oval(x, y + 1, 3, 3, '#f8dcc4')
  for (const dx of [-2, 1]) P(x + dx, y, 2, 2, NIGHT)
  P(x, y + 3, 1, 1, '#c8453a')
}

/** A puppet theatre between two performances: a princess, a knight, and a dragon that waits for its cue. */
function theatre(P: TilePen): void {
  P.oval(32, 48, 33, 2, 'rgba(10, 6, 30, 0.55)')
  P(0, 6, 64, 44, DEEP)
  P(4, 8, 56, 30, '#2a3c7a')
  P(4, 24, 56, 10, '#3f5c9a')
  // Painted scenery: a moon, stars, hills.
  P.oval(46, 14, 4, 4, '#ffe9a0')
  // This repeats the colour of the sky to cut a crescent out of the moon; change both together.
  P.oval(48, 13, 3, 3, '#2a3c7a')
  for (const [x, y] of [
    [16, 13],
    [24, 18],
    [38, 11],
    [54, 20],
  ])
    P(x, y, 1, 1, '#ffffff')
  P.oval(20, 36, 14, 7, '#2c6a4a')
  P.oval(44, 37, 16, 8, '#3c8254')
  // With y at 17 the strings begin at row 8, the top of the backdrop, and the shoes end at row 36,
  // just above the front boards.
  puppet(P, 22, 17, BRASS, '#e87aa8', '#ffc0dc')
  puppet(P, 35, 17, '#a4b0c0', '#7a8aa4', '#dce4ee')
  P.line(38, 25, 42, 18, '#ffffff')
  // The dragon looks round the curtain.
  P.oval(49, 30, 5, 6, '#4a9a3c')
  P.oval(47, 24, 5, 4, '#6abc4c')
  P(41, 25, 5, 3, '#6abc4c')
  P(41, 27, 5, 1, '#f4f0e0')
  P(46, 22, 2, 2, '#ffe040')
  P.tri([48, 21, 51, 16, 52, 22], BRASS)
  // The curtains come after the dragon, whose body reaches past x = 51 and is cut off there by the
  // right one.
  for (const left of [3, 51]) {
    P(left, 7, 10, 30, '#8a2430')
    for (const dx of [1, 4, 7]) P(left + dx, 7, 2, 30, '#d04c50')
    P(left, 25, 10, 2, BRASS)
  }
  for (let x = 3; x < 61; x += 6) {
    // x goes up by 6, so x % 12 is 3 and 9 by turns and the scallops alternate between two reds.
    P.oval(x + 3, 8, 3, 4, x % 12 === 3 ? '#b8343e' : '#d85a58')
    P(x + 2, 12, 3, 1, BRASS)
  }
  // The frame, and a crown of gold over it.
  for (const x of [0, 60]) {
    P(x, 4, 4, 46, WOOD)
    P(x, 4, 1, 46, WOOD_LIT)
  }
  P(0, 3, 64, 4, WOOD)
  P(0, 3, 64, 1, BRASS)
  P.tri([18, 4, 32, 0, 46, 4], BRASS)
  P.oval(32, 2, 3, 2, '#c8453a')
  P(0, 37, 64, 13, WOOD_DARK)
  P(0, 37, 64, 2, WOOD_LIT)
  for (let x = 4; x < 60; x += 14) {
    P(x, 41, 12, 7, WOOD)
    P.tri([x + 6, 41, x + 9, 44.5, x + 6, 48, x + 3, 44.5], BRASS)
  }
  // Footlights.
  for (let x = 7; x < 60; x += 8) {
    P(x - 1, 36, 4, 2, BRASS)
    P(x, 34, 2, 2, '#fff6c0')
  }
}

/** As large as a pony. Its springs still answer when somebody runs past. */
function rockingHorse(P: TilePen): void {
  const [hide, shine, shade, mane] = ['#e8dcc8', '#fffaf0', '#b09c90', '#a03c34']
  P.oval(16, 46, 25, 3, 'rgba(10, 6, 30, 0.5)')
  for (const [dy, colour] of [
    [0, '#e2564a'],
    [1, '#c03a38'],
    [2, '#c03a38'],
    [3, '#7c2028'],
  ] as const) {
    // Four arcs, each a row lower, make one thick runner, lit above and dark below. The last
    // bottoms out at 22 + 3 + 21 = 46, the height of the shadow.
    P.arc(16, 22 + dy, 25, 21, 0.5, PI - 0.5, colour)
  }
  // The far legs come first and in shade, so that the near ones pass in front. The body, painted
  // later, hides the tops of all four.
  for (const [x0, x1, far] of [
    [9, 4, 1],
    [24, 30, 1],
    [5, -1, 0],
    [21, 25, 0],
  ]) {
    P.line(x0, 26, x1, 39, far ? shade : hide, 4)
    P(x1, 38, 5, 3, DEEP)
  }
  // The tail, the body, the neck, the head.
  for (let i = 0; i < 5; i++) P.line(-1 - (i >> 1), 18 + i, -6 + (i >> 1), 33 - i, i % 2 ? mane : '#c8604c', 2)
  P.oval(13, 24, 15, 8, shade)
  P.oval(13, 23, 15, 7, hide)
  P.oval(11, 20, 11, 3, shine)
  P.tri([18, 22, 29, 28, 36, 10, 25, 5], hide)
  P.line(29, 26, 35, 12, shade, 2)
  P.oval(32, 9, 7, 5, hide)
  P.oval(38, 13, 4, 3, shine)
  P(40, 13, 1, 1, DEEP)
  P.tri([26, 5, 28, -1, 31, 4], hide)
  P(32, 7, 3, 3, DEEP)
  P(32, 7, 1, 1, '#ffffff')
  for (let i = 0; i < 7; i++) P.oval(25 - i, 5 + 3 * i, 3, 2, i % 2 ? mane : '#c8604c')
  for (const [x, y] of [
    [2, 23],
    [7, 27],
    [22, 25],
  ])
    P.oval(x, y, 2, 1, '#c0ac9c')
  // The saddle and the reins.
  P.oval(12, 18, 7, 4, '#2c5a9a')
  P.oval(12, 17, 6, 2, '#5a92d2')
  P(9, 20, 3, 9, '#2c5a9a')
  P(8, 28, 5, 2, BRASS)
  P.line(37, 10, 35, 16, BRASS)
  P.line(35, 15, 17, 17, BRASS)
}

/** A line that runs in a circle, with the train that everybody here has heard of. */
function railway(P: TilePen): void {
  const [cx, cy, rx, ry] = [32, 18, 27, 12]
  // Gives the whole pixel at an angle on the oval, moved outwards by out. The vertical part counts
  // 0.8, as the circle is seen at a slant: out = 3 gives x = 62 at angle 0, but y = 32 at a
  // quarter turn.
  const at = (angle: number, out = 0): [number, number] => [
    round(cx + (rx + out) * cos(angle)),
    round(cy + (ry + 0.8 * out) * sin(angle)),
  ]
  // Thirty sleepers at steps of PI / 15 close the circle without painting the first one twice.
  // They reach 3 pixels to either side, one more than the rails laid over them.
  for (let i = 0; i < 30; i++) P.line(...at((PI * i) / 15, -3), ...at((PI * i) / 15, 3), '#6a4a34', 2)
  for (const out of [-2, 2]) P.ring(cx, cy, rx + out, round(ry + 0.8 * out), '#c8ccdc')
  // A station of blocks, and a tree.
  P(26, 13, 14, 8, '#f0c860')
  P(26, 19, 14, 2, '#b8903a')
  P.tri([24, 13, 33, 6, 42, 13], '#d0564a')
  P(31, 15, 4, 6, DEEP)
  P(17, 17, 2, 4, DEEP)
  P.tri([13, 18, 18, 8, 23, 18], '#3c8a4c')
  for (const [x, colour] of [
    [16, '#a03c44'],
    [28, '#a03c44'],
    [40, '#1e1e2c'],
  ] as const) {
    P(x - 1, 33, 12, 2, 'rgba(10, 6, 30, 0.5)')
    P(x, 24, 11, 8, colour)
    P(x, 24, 11, 2, BRASS)
    for (const dx of [1, 7]) P(x + dx, 31, 3, 3, '#5a5a66')
    // The colour also tells the carriages from the engine, which gets no windows; a new red must
    // be changed here too.
    if (colour === '#a03c44') for (const dx of [2, 6]) P(x + dx, 27, 3, 3, '#ffe9a0')
  }
  P(47, 20, 3, 5, '#1e1e2c')
  P(50, 27, 2, 3, '#fff6c0')
  for (const [x, y, r] of [
    [47, 16, 2],
    [43, 12, 3],
  ])
    P.oval(x, y, r, r - 1, '#e8e4f0')
}

export const PLAYTHINGS: Readonly<Record<string, DecorDef>> = {
  theatre: {
    w: 4,
    h: 1,
    up: 35,
    side: 2,
    draw: theatre,
    lights: () => [
      [32, 2, 30, '#ffc880', 0.34, true],
      [32, 26, 62, '#ff9a60', 0.34, true],
    ],
  },
  rockinghorse: { w: 2, h: 1, up: 34, side: 10, draw: rockingHorse, lights: () => [[14, 0, 44, '#ffb070', 0.34]] },
}

/**
 * No painter here reads the colours of the land, hence the unknown palette.
 */
export const TOYBOX: Readonly<Record<string, Overlay<unknown>>> = {
  /** On a floor. */
  toy: { w: 1, h: 1, draw: (P, v) => (TOYS[String(v)] ?? ball)(P, 5, 7) },
  railway: { w: 4, h: 2, draw: railway, lights: () => [[51, 28, 20, '#ffe0a0', 0.5, true]] },
  /** On a wall: who is out of work. */
  marionettes: {
    w: 3,
    h: 2,
    draw(P, v) {
      P(0, 1, 48, 2, WOOD_DARK)
      P(0, 1, 48, 1, WOOD_LIT)
      // Any other variant, or none, falls through to the three figures below. The royal pair at 24
      // and 40 wears the same colours as the two in the theatre.
      if (v === 'royal') {
        puppet(P, 8, 9, '#f4f0e6', '#6a3f96', BRASS)
        puppet(P, 24, 12, BRASS, '#e87aa8', '#ffc0dc')
        return puppet(P, 40, 9, '#a4b0c0', '#7a8aa4', '#dce4ee')
      }
      puppet(P, 8, 11, '#c8503a', '#5a9a4a', '#9ad07a')
      puppet(P, 24, 9, '#3c3c4c', '#c8453a', BRASS)
      puppet(P, 40, 12, '#7a4aa8', '#3f8fc8', '#9ad8f4')
    },
  },
}
