// Things around Baitre that somebody has something to say about.
import type { TilePen } from '../../../art/tile-pen.ts'
import type { DecorDef } from '../../decor.ts'
import { MEADOW } from '../lands.ts'

const [WOOD, WOOD_LIT, WOOD_DARK] = MEADOW.wood
const [, STONE_LIT, STONE_DARK, STONE_DEEP] = MEADOW.stone
const DEEP = '#4a2c18'
const [HAY, HAY_LIT, HAY_DARK] = ['#d9ad42', '#f6dc7e', '#a8822a']

/** Pulled ashore. */
function boat(P: TilePen): void {
  P.shadow(8, 20, 19, 2)
  // Rows of the hull grow narrower towards the keel.
  for (let row = 0; row < 13; row++) {
    const inset = Math.round(row * row * 0.07)
    P(-12 + inset, 8 + row, 40 - 2 * inset, 1, row % 4 === 3 ? DEEP : row > 6 ? WOOD_DARK : WOOD)
  }
  P.oval(8, 8, 20, 3, WOOD_LIT)
  P.oval(8, 8, 18, 2, DEEP)
  for (const x of [-2, 13]) {
    P(x, 6, 5, 4, WOOD)
    P(x, 6, 5, 1, WOOD_LIT)
  }
  P.line(-4, 9, 24, 3, WOOD_LIT, 2)
  P.oval(25, 3, 3, 2, WOOD_LIT)
}

function scarecrow(P: TilePen): void {
  P.shadow(8, 37, 6, 2)
  P(7, 10, 2, 27, DEEP)
  P(-5, 16, 26, 2, WOOD_DARK)
  P.tri([0, 14, 16, 14, 14, 30, 2, 30], '#3f6fa8')
  P(-4, 14, 24, 5, '#3f6fa8')
  P(-4, 14, 24, 1, '#6a9ad2')
  P(5, 21, 5, 5, '#c8564a')
  P(5, 21, 5, 1, '#ea8a78')
  for (const x of [-6, -5, 20, 21]) P(x, 14 + (x % 2 ? 1 : 0), 1, 6, HAY_LIT)
  for (let x = 2; x < 14; x += 2) P(x, 30, 1, 3 + (x % 4), x % 4 ? HAY : HAY_DARK)
  P.oval(8, 9, 5, 5, '#e6c88a')
  P.oval(7, 8, 3, 3, '#f6e0ac')
  for (const x of [5, 10]) P(x, 8, 2, 2, '#2a1a14')
  for (let x = 5; x < 12; x += 2) P(x, 12, 1, 1, '#6a3a24')
  P(0, 4, 17, 2, HAY_DARK)
  P(0, 4, 17, 1, HAY)
  P.tri([4, 4, 7, -1, 11, -1, 13, 4], HAY)
  P(4, 3, 9, 1, '#b03c3a')
}

/** A trapdoor between old stones. */
function hatch(P: TilePen): void {
  P.oval(8, 13, 12, 7, STONE_DEEP)
  P(-3, 4, 22, 16, STONE_DARK)
  P(-3, 4, 22, 2, STONE_LIT)
  P(-3, 4, 2, 16, STONE_LIT)
  P(-1, 6, 18, 12, DEEP)
  P(0, 7, 16, 10, WOOD)
  for (const x of [4, 8, 12]) P(x, 7, 1, 10, WOOD_DARK)
  for (const y of [9, 14]) {
    P(0, y, 16, 1, '#3a3a44')
    P(0, y + 1, 16, 1, '#5a5a66')
  }
  P.ring(12, 12, 2, 2, '#c8c8d2')
}

/** Nobody has wound them up for years. */
function toybox(P: TilePen): void {
  const heads: readonly (readonly [x: number, y: number, hair: string, dress: string])[] = [
    [9, 10, '#e8c050', '#c8564a'],
    [21, 7, '#7a4aa8', '#3f8fc8'],
    [34, 10, '#c8503a', '#5a9a4a'],
  ]
  P.shadow(24, 31, 23, 3)
  P(3, 1, 42, 14, WOOD_DARK)
  P(3, 1, 42, 2, WOOD_LIT)
  P(5, 4, 38, 11, DEEP)
  for (const [x, y, hair, dress] of heads) {
    P(x - 4, y + 5, 9, 9, dress)
    P.oval(x, y + 1, 5, 5, hair)
    P.oval(x, y + 2, 3, 3, '#f8dcc4')
    for (const dx of [-2, 1]) P(x + dx, y + 1, 2, 2, '#2a1a2a')
    P(x - 2, y + 4, 1, 1, '#f09a9a')
    P(x + 2, y + 4, 1, 1, '#f09a9a')
  }
  // A key that winds up what lies below.
  P(42, 6, 2, 9, '#e8c050')
  P.ring(42, 5, 3, 2, '#e8c050')
  P(1, 16, 46, 15, WOOD)
  P(1, 16, 46, 2, WOOD_LIT)
  P(1, 30, 46, 1, DEEP)
  for (const x of [1, 12, 34, 44]) P(x, 16, 3, 15, '#5a5a6e')
  P(20, 20, 8, 7, '#e8c050')
  P(23, 22, 2, 3, DEEP)
}

export const SIGHTS: Readonly<Record<string, DecorDef>> = {
  boat: { w: 1, h: 1, up: 6, side: 14, draw: boat },
  scarecrow: { w: 1, h: 1, up: 24, side: 8, draw: scarecrow },
  hatch: { w: 1, h: 1, up: 4, side: 4, draw: hatch },
  toybox: { w: 3, h: 1, up: 18, draw: toybox },
}
