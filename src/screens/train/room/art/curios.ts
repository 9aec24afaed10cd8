// The gallery's curios from close by, on a grid of 32 × 32 units; their feet are at 31.
import { type IconPainter, type IconPen, sized } from '../../../../art/icons/raster.ts'

/**
 * Tones run from dark to light. `bar` reads the first three and `ball` reads four, so a new
 * palette must keep this order.
 */
const GOLD = ['#a8701c', '#e0a030', '#f8cc58', '#fff0b0'] as const
const STEEL = ['#4a5468', '#7a869c', '#a8b4c8', '#e0e8f4'] as const

/** A ball with light from the upper left. */
function ball(p: IconPen, x: number, y: number, r: number, [dark, plain, light, glint]: readonly string[]): void {
  // Four ellipses, each smaller and further to the upper left, leave a dark crescent at the lower
  // right. Offsets scale with `r`: at 4.6 the second one moves 0.46 left and about 0.55 up.
  p.ell(dark!, x, y, r, r)
  p.ell(plain!, x - 0.1 * r, y - 0.12 * r, 0.88 * r, 0.86 * r)
  p.ell(light!, x - 0.28 * r, y - 0.32 * r, 0.52 * r, 0.48 * r)
  p.ell(glint!, x - 0.4 * r, y - 0.48 * r, 0.2 * r, 0.14 * r, -0.5)
}

/** A bar that is lit from the left. */
function bar(p: IconPen, x: number, y: number, w: number, h: number, [dark, plain, light]: readonly string[]): void {
  // The plain tone fills the whole bar, then the edges go over it. At a width of 28 the light
  // strip takes 6.16 units and the dark one the last 6.72.
  p.rect(plain!, x, y, w, h)
  p.rect(light!, x, y, 0.22 * w, h)
  p.rect(dark!, x + 0.76 * w, y, 0.24 * w, h)
}

/**
 * Painters work from back to front, so the order of calls decides what covers what. The keys are
 * the ids that `curioCanvas` looks up.
 */
const CURIOS: Readonly<Record<string, IconPainter>> = {
  trash_king(p) {
    p.poly(STEEL[1], [7, 13, 21, 13, 19.6, 31, 8.4, 31])
    p.poly(STEEL[2], [8, 13, 11, 13, 11, 31, 9, 31])
    p.poly(STEEL[0], [17.6, 13, 21, 13, 19.6, 31, 17, 31])
    for (const x of [12.4, 15.2]) p.rect(STEEL[0], x, 15, 0.8, 14)
    // The rim is two ellipses, the light one 0.8 units higher, which leaves a dark lip along the
    // front.
    p.ell(STEEL[0], 14, 13, 7.8, 1.8)
    p.ell(STEEL[2], 14, 12.2, 7.8, 1.7)
    p.rect(STEEL[0], 7.6, 21, 12.6, 0.8)
    // The crown sits a little askew.
    p.poly(GOLD[1], [8, 11.6, 7, 3.6, 10.6, 7.4, 13.2, 1.8, 16, 7, 19.8, 3, 19.6, 11])
    // The same points as the left part of the crown, closed at x 13.4, put the lighter gold on the
    // lit side.
    p.poly(GOLD[2], [8, 11.6, 7, 3.6, 10.6, 7.4, 13.2, 1.8, 13.4, 11.4])
    p.poly(GOLD[0], [7.9, 10.4, 19.6, 9.6, 19.6, 11.4, 8.1, 12.2])
    for (const [x, y, col] of [
      [10.4, 9, '#e04858'],
      [13.8, 8.6, '#58b8f0'],
      [17.2, 8.2, '#e04858'],
    ] as const)
      p.ell(col, x, y, 0.9, 0.9)
    p.ell('#b8c0b0', 26.4, 25.4, 4.2, 5.6)
    p.ell('#e8ece0', 25.8, 24.8, 3.4, 4.8)
    p.ell('#ffffff', 24.8, 22.8, 1.1, 1.6)
    for (const [x, y] of [
      [27.6, 23],
      [25.6, 28],
      [28, 27],
    ])
      p.ell('#7ac0a0', x!, y!, 0.8, 0.7)
  },
  express_model(p) {
    // The rail's top at 28.6 is the line that the wheels below are worked out to touch.
    bar(p, 2, 28.6, 28, 1.4, STEEL)
    // Sleepers start at 2.5 and step by 3. The last one, at 29.5, ends at 31.3 and so stays inside
    // the grid.
    for (let x = 2.5; x < 30; x += 3) p.rect('#6a4426', x, 30, 1.8, 1)
    p.rect('#27408a', 3, 14, 17, 9)
    p.rect('#3f5cb8', 3, 14, 17, 3)
    p.rect('#1a2c64', 3, 21.4, 17, 1.6)
    p.rect('#27408a', 19, 8, 9, 15)
    p.rect('#3f5cb8', 19, 8, 3, 15)
    p.poly('#b03838', [17.6, 8.4, 18.6, 6, 28.4, 6, 29.4, 8.4])
    // Somebody is at home on the upper floor.
    p.rect('#ffe890', 22, 10.4, 4, 4)
    p.rect('#a07820', 23.8, 10.4, 0.5, 4)
    p.ell('#3a2a20', 25, 13.4, 0.8, 1.1)
    for (const x of [5, 9, 13]) p.rect('#9fd4ff', x, 16, 2.4, 2.6)
    // The gold strip runs from 3 to 28, across both blue boxes, and ties them into one body.
    p.rect(GOLD[2], 3, 19.6, 25, 0.9)
    bar(p, 5, 8, 2.6, 6, GOLD)
    p.rect(GOLD[2], 4.2, 7.4, 4.2, 1.2)
    p.ell(GOLD[1], 12.4, 14, 2, 1.8)
    p.poly(STEEL[1], [1, 28, 3.4, 22, 5, 28])
    for (const [x, r] of [
      [7.2, 3],
      [14, 3],
      [20.4, 2.4],
      [25.8, 2.4],
    ] as const) {
      // Taking `r` off the height puts the bottom of a wheel at 28.6 whatever its radius. The
      // centre is at 25.6 for a radius of 3 and at 26.2 for 2.4.
      p.ell(STEEL[0], x, 28.4 - r + 0.2, r, r)
      p.ell('#b03838', x, 28.4 - r + 0.2, 0.66 * r, 0.66 * r)
      p.ell(GOLD[2], x, 28.4 - r + 0.2, 0.26 * r, 0.26 * r)
    }
    // Drawn after the wheels so that the rod lies across them.
    p.rect(STEEL[2], 6.6, 25.6, 14, 0.9)
    for (const [x, y, r] of [
      [7, 4.4, 1.7],
      [10, 2.6, 2.2],
    ] as const)
      p.ell('#e8ecf4', x, y, r, 0.8 * r)
  },
  dazazar_gold(p) {
    // The legs go first. The body reaches down to 28 and hides their upper ends, which start at
    // 25.
    for (const x of [8, 12.6, 19, 23]) bar(p, x, 25, 3, 6, GOLD)
    p.ell(GOLD[0], 16, 18.6, 12.4, 9.4)
    p.ell(GOLD[1], 15.6, 18, 11.6, 8.6)
    p.ell(GOLD[2], 13.4, 15.2, 7.6, 4.8)
    p.ell(GOLD[3], 12, 12.8, 3, 1.2, -0.2)
    p.rect('#6a4010', 13.4, 9.4, 5.4, 1)
    p.poly(GOLD[0], [6, 12.6, 5.4, 6, 10.6, 9.8])
    p.poly(GOLD[2], [7, 11.6, 6.3, 7.8, 9.4, 10])
    p.ell('#e88878', 5, 19.6, 3.2, 3)
    p.ell('#f8b0a0', 4.6, 19, 2.5, 2.2)
    for (const x of [3.8, 5.6]) p.ell('#8a3a38', x, 19.2, 0.5, 0.8)
    p.ell('#201410', 8.8, 16.2, 1, 1.2)
    p.ell('#ffffff', 8.5, 15.8, 0.4, 0.4)
    p.poly(GOLD[0], [27.4, 17, 30.6, 14.4, 31, 16.6, 28.6, 18.6])
    // The one coin that rings inside has a sister on top.
    p.ell(GOLD[0], 16.2, 6, 3, 3.4)
    p.ell(GOLD[2], 15.8, 5.8, 2.4, 2.8)
    p.rect(GOLD[0], 15.4, 4.2, 0.9, 3.2)
    // The red band must follow the body and its highlights, or they would cover it.
    p.poly('#c03448', [19, 10.4, 22, 11.6, 22.4, 26.4, 19.2, 27.2])
    p.ell('#e85868', 20.6, 18.6, 1.7, 1.9)
  },
  kaiskyn_curio(p) {
    for (const [x, tones] of [
      [7, ['#4a2a80', '#7a48c0', '#a878e8', '#f0e0ff']],
      [25, ['#1a6a44', '#38a868', '#78d898', '#e0ffe8']],
    ] as const) {
      bar(p, x - 3, 28.6, 6, 2.4, GOLD)
      // The ball reaches down to 29.2, past the top of its foot at 28.6, so it looks set in and
      // not balanced on an edge.
      ball(p, x, 24.6, 4.6, tones)
    }
    p.ell(GOLD[0], 16, 12, 10.6, 10.6)
    p.ell(GOLD[1], 15.8, 11.8, 10, 10)
    p.ell('#141a38', 16, 12, 7.2, 7.2)
    p.ell('#28408a', 16, 12, 5.8, 5.8)
    p.ell('#50b8e8', 15, 11, 3.4, 3.2)
    p.ell('#d8f8ff', 14, 9.8, 1.4, 1.1)
    // Eight beads sit 45° apart, turned by 0.2 radians. Their orbit of 8.8 with a radius of 0.9
    // keeps them between 7.9 and 9.7, on the gold band outside the dark disc of 7.2. The first one
    // lands near (24.6, 13.7).
    for (let i = 0; i < 8; i++) {
      const angle = (i * Math.PI) / 4 + 0.2
      p.ell(i % 2 ? GOLD[3] : '#c04050', 16 + 8.8 * Math.cos(angle), 12 + 8.8 * Math.sin(angle), 0.9, 0.9)
    }
    // The stem starts at 22, just inside the ring's lower edge at 22.6, so no gap shows between
    // them.
    bar(p, 14.4, 22, 3.2, 6, GOLD)
    bar(p, 12, 28, 8, 3, GOLD)
  },
  durnastel(p) {
    p.ell(STEEL[0], 16, 29, 13, 2.6)
    p.ell('#6a6470', 14, 28, 10, 2.2)
    // The large middle crystal comes last in the list because it has to stand in front of the
    // other two.
    for (const [x, half, top, foot, lean] of [
      [8, 3, 15, 29, -2.4],
      [24.4, 3.2, 13, 29, 2.6],
      [16, 5.6, 2, 30, 0.4],
    ] as const) {
      // The lean moves just the tip and leaves the foot where it is: the left crystal stands at 8
      // and points to 5.6.
      const tip = x + lean
      // The full outline is filled first in the middle tone. The lit left face, the glint and the
      // dark right face then cover parts of it, so small gaps between them show orange and not the
      // background.
      p.poly('#e05818', [tip, top, x + half, top + 8, x + half * 0.8, foot, x - half * 0.8, foot, x - half, top + 8])
      p.poly('#ffa040', [tip, top, x - half, top + 8, x - half * 0.8, foot, x - 0.2 * half, foot, x - 0.1 * half, top + 9])
      p.poly('#ffe0a0', [tip, top + 1.6, x - 0.1 * half, top + 9, x - half * 0.6, top + 8.4])
      p.poly('#a83008', [x + half, top + 8, x + half * 0.8, foot, x + half * 0.3, foot, x + half * 0.45, top + 10])
    }
    for (const [x, y] of [
      [5, 9],
      [11, 5],
      [21, 6.4],
      [28, 8],
    ])
      p.ell('#ffc070', x!, y!, 0.6, 0.9)
  },
  tresodrun_hand(p) {
    bar(p, 10, 24, 12, 7, ['#8a5418', '#d08a30', '#f4be60'])
    p.rect('#5a3408', 10, 25.4, 12, 0.8)
    p.poly(STEEL[1], [8.6, 13.4, 23.4, 13.4, 22, 25, 10, 25])
    p.poly(STEEL[2], [8.6, 13.4, 12.6, 13.4, 12.6, 25, 10, 25])
    p.poly(STEEL[0], [20, 13.4, 23.4, 13.4, 22, 25, 19.4, 25])
    for (const [x, top] of [
      [8.6, 4.6],
      [12.5, 2],
      [16.4, 2.4],
      [20.3, 5.2],
    ] as const) {
      // A finger starts at `top + 2` and is `12 - top` high, so all four end at 14 whatever their
      // length. The palm starts at 13.4, which gives an overlap of 0.6.
      bar(p, x, top + 2, 3.2, 12 - top, STEEL)
      // The radius of 1.6 is half the finger's width, which rounds the tip without a step at the
      // sides.
      p.ell(STEEL[2], x + 1.6, top + 2, 1.6, 1.6)
      p.rect(STEEL[0], x, top + 5.6, 3.2, 0.7)
      p.ell(GOLD[2], x + 1.6, 13.2, 1, 1)
    }
    p.poly(STEEL[1], [23, 22, 28.6, 16.4, 30, 12.6, 27.4, 11.6, 25.6, 15.2, 22.6, 17])
    p.poly(STEEL[3], [26, 15.4, 27.6, 12.2, 28.6, 12.6, 27, 16])
    p.ell('#7a1420', 16, 19.4, 3, 3)
    p.ell('#f04050', 15.8, 19.2, 2.2, 2.2)
    p.ell('#ffc0c0', 15.2, 18.4, 0.8, 0.7)
  },
  star_skiff(p) {
    for (const x of [3, 29]) {
      bar(p, x - 0.8, 13, 1.6, 18, GOLD)
      p.ell('#ff9040', x, 11.6, 2.2, 2.8)
      p.ell('#ffe0a0', x - 0.4, 11, 1.2, 1.7)
    }
    p.poly('#7a4420', [5, 20.4, 27, 20.4, 23.6, 27.4, 9, 27.4])
    p.poly('#a8683a', [5, 20.4, 27, 20.4, 26, 22.6, 6.2, 22.6])
    p.poly('#5a2e12', [7.8, 25.4, 24.4, 25.4, 23.6, 27.4, 9, 27.4])
    p.rect(GOLD[2], 5, 19.8, 22, 1)
    p.poly(GOLD[1], [27, 20.4, 30, 16.6, 28.4, 21.4])
    bar(p, 15.4, 2, 1.3, 18, ['#5a2e12', '#8a5a34', '#b88a5a'])
    p.poly('#38a8a0', [16.8, 3, 26.4, 17.4, 16.8, 18.4])
    p.poly('#70d8c8', [16.8, 3, 20.6, 17.8, 16.8, 18.4])
    // The seams grow with the sail: 3.3 units at height 8 and 6.05 at 13. Both stop short of its
    // slanted edge, so a change to the sail's points needs a new factor here.
    for (const y of [8, 13]) p.rect('#1e6a68', 16.8, y, (y - 2) * 0.55, 0.5)
    p.poly('#e8e0c8', [15.2, 5.6, 15.2, 18.4, 7.2, 18])
    p.poly('#c03848', [16.6, 1, 21, 2.2, 16.6, 3.4])
    // Ten points, outer and inner by turns, make a five-pointed star.
    p.poly(
      GOLD[2],
      [12, 10.6, 12.7, 12.4, 14.5, 12.5, 13, 13.6, 13.6, 15.4, 12, 14.3, 10.4, 15.4, 11, 13.6, 9.5, 12.5, 11.3, 12.4],
    )
    bar(p, 13.4, 27.4, 5.2, 3.6, GOLD)
  },
  yelm_leaf(p) {
    // The sheet comes first so that the leaf can overlap its left edge.
    p.poly('#e8dcb8', [20, 17, 30, 15.6, 31, 30, 21.4, 31])
    for (const y of [19, 21, 23]) p.rect('#8a7a58', 22, y, 7, 0.6)
    p.ell('#c02838', 27.6, 27.4, 2.2, 2.2)
    p.ell('#f06070', 27.2, 27, 1.2, 1.2)
    p.poly('#146858', [12, 1, 19, 7, 21.6, 14, 18.6, 22, 12, 27, 5.4, 22, 2.4, 14, 5, 7])
    // The left half repeats the outline's points and closes along x 12, the line the midrib then
    // hides.
    p.poly('#28a080', [12, 1, 12, 27, 5.4, 22, 2.4, 14, 5, 7])
    p.poly('#70d8a8', [11, 4, 11, 12, 4.6, 13, 6.4, 8])
    // The midrib runs on to 31, below the leaf's tip at 27, and so serves as its stand too.
    p.rect(GOLD[2], 11.6, 3, 0.9, 28)
    for (const y of [9, 14, 19]) {
      // The right vein uses a darker gold than the left one, in keeping with light from the left.
      p.poly(GOLD[2], [12, y + 1, 18, y - 3, 18.3, y - 2.3, 12, y + 2])
      p.poly(GOLD[3], [12, y + 1, 6, y - 3, 5.7, y - 2.3, 12, y + 2])
    }
  },
  pixel_heart(p) {
    // Somebody of eight dots, each as large as it can be.
    const side = 5.6
    for (const [column, row] of [
      [1, 0],
      [0, 1],
      [1, 1],
      [2, 1],
      [1, 2],
      [0, 3],
      [2, 3],
      [1, 3],
    ] as const) {
      if (row === 3 && column === 1) continue
      const [x, y] = [7.6 + side * column, 5 + side * row]
      // The dark square keeps the full side and the yellow one is 0.8 smaller, which leaves an
      // edge at the right and bottom of a dot.
      p.rect('#c88a10', x, y, side, side)
      p.rect('#ffd428', x, y, side - 0.8, side - 0.8)
      p.rect('#fff4a0', x + 0.6, y + 0.6, 1.6, 1.2)
    }
    // The face belongs to the dot in column 1, row 0, whose corner is at (13.2, 5). It has to wait
    // until the loop has painted that dot.
    const [x, y] = [7.6 + side, 5]
    for (const dx of [1.2, 3.2]) p.rect('#2a1a08', x + dx, y + 1.8, 0.9, 1.4)
    p.rect('#2a1a08', x + 1.6, y + 4, 2.2, 0.6)
    p.poly('#e83858', [26.4, 9.4, 23, 5.8, 23.4, 3.4, 25.2, 3, 26.4, 4.4, 27.6, 3, 29.4, 3.4, 29.8, 5.8])
    p.rect('#ffc0c8', 24.2, 4, 1, 0.9)
    p.rect('#ffffff', 23, 11.6, 1, 2.6)
    p.rect('#ffffff', 24.8, 11.6, 1, 2.6)
  },
}

/** The picture of a curio, `size` pixels wide and high. */
export const curioCanvas = (id: string, size: number): HTMLCanvasElement | undefined => {
  // An id without a painter gives undefined here, and the `&&` below hands that on to the caller,
  // who must expect it.
  const art = CURIOS[id]
  return art && sized(`curio ${id}`, size, art)
}
