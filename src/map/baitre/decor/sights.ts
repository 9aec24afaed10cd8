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

/** What is seen over the walls of the stable: boards, tools on their pegs, and a loft full of hay. */
function barn(P: TilePen): void {
  const [half, w, top, bottom, h] = [214, 112, 40, 200, 240]
  P.g.save()
  P.g.beginPath()
  P.g.rect(P.ox - half, P.oy, 2 * half, h)
  P.g.clip()
  const [board, joint, beam, beamLit] = ['#3a2518', '#2a1a12', '#5a3a24', '#80583a']
  for (const [x, y, wide, high] of [
    [-half, 0, 2 * half, top],
    [-half, bottom, 2 * half, h - bottom],
    [-half, top, half - w, bottom - top],
    [w, top, half - w, bottom - top],
  ]) {
    P(x, y, wide, high, board)
    for (let at = Math.ceil(x / 9) * 9; at < x + wide; at += 9) P(at, y, 1, high, joint)
  }
  for (const side of [-1, 1]) {
    for (const at of [120, 190]) {
      P(side * at - 4, 0, 9, h, beam)
      P(side * at - 4, 0, 2, h, beamLit)
      P.line(side * (at - 4), 58, side * (at - 30 * (at > 150 ? 1 : -1)), 34, beam, 4)
    }
    // Horseshoes, a coil of rope, a fork and a rake.
    for (const y of [76, 92]) {
      P.arc(side * 140, y, 4, 5, Math.PI - 0.5, 2 * Math.PI + 0.5, '#9a9aa8')
      P.arc(side * 140, y, 3, 4, Math.PI - 0.5, 2 * Math.PI + 0.5, '#5a5a66')
    }
    P(side * 162, 74, 2, 70, WOOD)
    for (const dx of [-5, 0, 5]) P(side * 162 + dx, 62, 2, 12, '#9a9aa8')
    P(side * 162 - 5, 73, 12, 2, '#9a9aa8')
  }
  for (const r of [7, 5]) P.ring(-143, 120, r, r + 3, r > 5 ? '#c8a468' : '#98784a')
  P.oval(143, 122, 11, 6, '#5a2c1c')
  P.oval(143, 119, 10, 4, '#a05a34')
  P(140, 126, 2, 14, '#5a2c1c')
  P(137, 140, 8, 2, '#9a9aa8')
  // Hay beyond the light of the room.
  const [hay, shine, shade] = ['#8f6c30', '#b08a44', '#5e4420']
  const heap = (x: number, y: number, rx: number, ry: number): void => {
    P.oval(x, y, rx, ry, shade)
    P.oval(x - 1, y - 2, rx - 2, ry - 2, hay)
    P.oval(x - 4, y - 4, rx - 8, ry - 5, shine)
    for (let i = 0; i < rx; i++) {
      const at = x - rx + 2 * i
      P.line(at, y + (i % 5) - 2, at + 2, y + (i % 4) - 5, i % 2 ? shade : shine)
    }
  }
  for (let i = 0; i < 9; i++) heap(-196 + 49 * i, 20, 27, 9 + (i % 3) * 3)
  // The edge of the loft, and what hangs over it.
  P(-half, 29, 2 * half, 8, beam)
  P(-half, 29, 2 * half, 2, beamLit)
  P(-half, 36, 2 * half, 2, joint)
  for (let x = -half; x < half; x += 5) P(x, 28, 1, 3 + ((x * x) % 7), x % 2 ? hay : shine)
  for (const x of [-150, -60, 50, 160]) heap(x, 240, 30, 13)
  P.g.restore()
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

/** A cabbage in somebody's hands. */
function cabbage(P: TilePen): void {
  P.oval(0, 10, 6, 5, '#2c5e2a')
  P.oval(0, 9, 6, 5, '#5aa83c')
  P.oval(-1, 8, 4, 3, '#9ad86a')
  P.line(0, 5, 0, 13, '#dcf4b8')
  P.line(0, 9, -4, 6, '#dcf4b8')
  P.line(0, 9, 4, 6, '#dcf4b8')
}

/** The washing of a whole street, from roof to roof. */
function laundry(P: TilePen): void {
  const sag = (x: number): number => Math.round(3 + 9 * (1 - ((x - 72) / 72) ** 2))
  for (let x = 0; x < 144; x++) P(x, sag(x), 1, 1, '#f4ecdc')
  const shirt = (x: number, cloth: string, shine: string): void => {
    const y = sag(x)
    P(x - 7, y, 15, 5, cloth)
    P(x - 4, y, 9, 14, cloth)
    P(x - 4, y, 2, 14, shine)
    P(x - 1, y, 3, 2, '#5a3a30')
  }
  shirt(20, '#f0f4fa', '#ffffff')
  shirt(92, '#d8584a', '#f49a88')
  // A sheet, a pair of trousers, socks, and a cape that belongs to somebody brave.
  P(33, sag(40), 22, 17, '#a8d0ec')
  for (const x of [33, 40, 47]) P(x, sag(40), 2, 17, '#d8f0ff')
  const y = sag(70)
  P(62, y, 14, 5, '#4a5a8a')
  for (const x of [62, 70]) P(x, y + 4, 6, 12, '#4a5a8a')
  P(62, y, 2, 16, '#7a8aba')
  for (const [i, colour] of ['#ffd060', '#8ac452', '#ffd060'].entries()) {
    P(104 + 7 * i, sag(108), 3, 7, colour)
    P(104 + 7 * i, sag(108) + 6, 5, 2, colour)
  }
  P.tri([126, sag(130), 138, sag(130), 141, sag(130) + 17, 123, sag(130) + 15], '#7a3fa0')
  P(128, sag(130), 2, 14, '#a870c8')
}

export const SIGHTS: Readonly<Record<string, DecorDef>> = {
  boat: { w: 1, h: 1, up: 6, side: 14, draw: boat },
  scarecrow: { w: 1, h: 1, up: 24, side: 8, draw: scarecrow },
  /** Its place is the middle of the lower edge. */
  barn: { w: 0, h: 0, up: 240, side: 214, z: -20, draw: barn },
  /** Its place is between the feet of whoever holds it. */
  cabbage: { w: 0, h: 0, up: 16, side: 8, z: 0.5, draw: cabbage },
  /** It hangs over everybody's heads; its shadow lies in the street. */
  laundry: {
    w: 9,
    h: 0,
    up: 32,
    z: 4,
    draw: laundry,
    below(P) {
      for (const [x, w, h] of [
        [20, 15, 8],
        [38, 22, 10],
        [66, 14, 9],
        [91, 15, 8],
        [108, 16, 5],
      ])
        P(x, 24, w, h, 'rgba(40, 30, 60, 0.22)')
    },
  },
  hatch: { w: 1, h: 1, up: 4, side: 4, draw: hatch },
  toybox: { w: 3, h: 1, up: 18, draw: toybox },
}
