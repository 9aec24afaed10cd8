// The market of Baitre: the fountain, stalls, carts and the notice board.
import type { TilePen } from '../../../art/tile-pen.ts'
import type { DecorDef, Variant } from '../../decor.ts'
import { MEADOW } from '../lands.ts'

const { floor, round } = Math

const [WOOD, WOOD_LIT, WOOD_DARK] = MEADOW.wood
const [WATER, WATER_LIT, WATER_DARK] = MEADOW.water
const [STONE, STONE_LIT, STONE_DARK, STONE_DEEP] = MEADOW.stone
const CREAM = '#f4ecd8'
const [HAY, HAY_LIT, HAY_DARK] = ['#c8a03a', '#f4d878', '#a8822a']

function fountain(P: TilePen): void {
  P.shadow(24, 47, 23, 3)
  // The basin: its front, its rim, the water in it.
  P.oval(24, 41, 23, 9, STONE_DEEP)
  P.oval(24, 39, 23, 9, STONE_DARK)
  for (let x = 4; x < 46; x += 7) P(x, 43 + round(4 * Math.sqrt(1 - ((x - 24) / 23) ** 2)) - 3, 1, 4, STONE_DEEP)
  P.oval(24, 36, 23, 9, STONE)
  P.oval(24, 35, 23, 8, STONE_LIT)
  P.oval(24, 36, 19, 6, STONE_DARK)
  P.oval(24, 37, 19, 6, WATER)
  P.arc(24, 37, 16, 4, 0.3, 2.8, WATER_DARK)
  P.arc(24, 37, 12, 3, 3.4, 6, WATER_LIT)
  P.arc(24, 38, 8, 2, 0, Math.PI, WATER_LIT)
  // The column carries a bowl.
  P(21, 20, 7, 18, STONE)
  P(21, 20, 2, 18, STONE_LIT)
  P(26, 20, 2, 18, STONE_DARK)
  P(19, 35, 11, 3, STONE_DARK)
  P.oval(24, 20, 10, 4, STONE_DARK)
  P.oval(24, 18, 10, 3, STONE_LIT)
  P.oval(24, 18, 8, 2, WATER)
  P(22, 9, 5, 9, STONE)
  P(22, 9, 1, 9, STONE_LIT)
  P(23, 7, 3, 2, '#e8c050')
  // The jet arches to both sides.
  for (const side of [-1, 1]) {
    for (let i = 0; i <= 15; i++) {
      const y = 6 + round(0.13 * (i - 5) ** 2) - 3
      P(24 + side * i, y + (i > 12 ? 8 : 0), 1, i > 12 ? 4 : 3, i % 3 ? WATER_LIT : '#ffffff')
    }
    P(24 + side * 10, 21, 1, 12, WATER_LIT)
    for (const [x, y] of [
      [13, 29],
      [16, 33],
      [11, 34],
      [18, 13],
    ])
      P(24 + side * x, y, 1, 1, '#ffffff')
  }
  P(23, 1, 3, 4, '#ffffff')
}

const AWNINGS: Readonly<Record<string, string | undefined>> = {
  red: '#c83a3a',
  blue: '#3a6ac8',
  green: '#4a8a3a',
  yellow: '#d8a830',
}
const GOODS: Readonly<Record<string, readonly string[] | undefined>> = {
  fruit: ['#d83a3a', '#e8a030', '#8ac040'],
  cabbage: ['#7ab84a', '#a8d870', '#4a8a2a'],
  pots: ['#a85ad8', '#3a8ad8', '#e8c040'],
  fish: ['#8aa8c8', '#c8d8e8', '#5a7898'],
}

/** `v` names the goods and the awning: "fish:yellow". */
function stall(P: TilePen, v: Variant): void {
  const [kind, awning] = String(v ?? '').split(':')
  const goods = GOODS[kind] ?? GOODS.fruit!
  const stripe = AWNINGS[awning] ?? AWNINGS.red!
  P.shadow(16, 33, 15, 2)
  for (const x of [2, 28]) P(x, 8, 2, 26, WOOD_DARK)
  for (let i = 0; i < 6; i++) {
    const w = Math.min(6, 32 - 6 * i)
    P(6 * i, 2, w, 8, i % 2 ? CREAM : stripe)
    P(6 * i, 10, w, 2, i % 2 ? CREAM : stripe)
  }
  P(0, 2, 32, 1, '#2a1a10')
  P(0, 12, 32, 1, 'rgba(0,0,0,0.3)')
  P(1, 20, 30, 7, WOOD)
  P(1, 20, 30, 1, WOOD_LIT)
  P(1, 26, 30, 7, WOOD_DARK)
  for (let i = 0; i < 8; i++) {
    const [x, y] = [3 + 3 * i + (i % 2), 17 - (i % 3)]
    if (kind === 'pots') {
      P(x, y, 2, 3, goods[i % 3])
      P(x, y - 1, 2, 1, '#e8e0d0')
    } else P.oval(x + 1, y + 1, 2, 2, goods[i % 3])
  }
}

/** The plate over everything that belongs to the guild: gold on blue. */
export function guildPlate(P: TilePen, x: number, y: number, w: number, h: number): void {
  P(x, y, w, h, '#1c3c66')
  P(x + 1, y + 1, w - 2, h - 2, '#2a5a9a')
  P(x + 1, y + 1, w - 2, 1, '#5a92d2')
}

function noticeboard(P: TilePen, v: Variant): void {
  P.shadow(16, 35, 14, 2)
  for (const x of [2, 27]) {
    P(x, 6, 3, 30, WOOD_DARK)
    P(x, 6, 1, 30, WOOD)
  }
  P(1, 10, 30, 19, WOOD_DARK)
  P(1, 10, 30, 1, WOOD_LIT)
  P(3, 12, 26, 15, '#a8865a')
  P(3, 12, 26, 1, '#6e5436')
  // Wanted, with a picture; and four notes.
  P(5, 14, 8, 11, '#f6ecd0')
  P(6, 15, 6, 1, '#8a3a2a')
  P(7, 17, 4, 4, '#6a7a5a')
  P(8, 18, 1, 1, '#1a1a1a')
  P(10, 18, 1, 1, '#1a1a1a')
  P(6, 23, 6, 1, '#c0a878')
  for (const [x, y, w, h, paper] of [
    [15, 13, 6, 5, '#fff8e0'],
    [23, 14, 5, 6, '#e6eefa'],
    [15, 20, 5, 6, '#ffe8c0'],
    [22, 21, 6, 5, '#f6ecd0'],
  ] as const) {
    P(x, y, w, h, paper)
    P(x + 1, y + 2, w - 2, 1, '#a89878')
    P(x + 1, y + 4, w - 3, 1, '#a89878')
    P(x + (w >> 1), y, 1, 1, '#c84a3a')
  }
  P(8, 13, 2, 1, '#c84a3a')
  if (v !== 'guild') return
  guildPlate(P, 9, 3, 14, 7)
  P(12, 6, 8, 2, '#e8c050')
}

/** A wheel with spokes, seen from the side. */
function wheel(P: TilePen, x: number, y: number): void {
  P.oval(x, y, 5, 5, '#4a2e18')
  P.oval(x, y, 3, 3, '#c89a5a')
  P(x - 4, y, 9, 1, WOOD_DARK)
  P(x, y - 4, 1, 9, WOOD_DARK)
  P.oval(x, y, 1, 1, '#4a4a52')
}

function cart(P: TilePen): void {
  P.shadow(16, 25, 15, 2)
  P.line(24, 19, 31, 24, WOOD_DARK, 2)
  for (const [x, y, rx, ry] of [
    [9, 9, 8, 6],
    [18, 8, 7, 6],
  ]) {
    P.oval(x, y, rx, ry, HAY_DARK)
    P.oval(x, y - 1, rx - 1, ry - 1, HAY)
    P.oval(x - 2, y - 3, rx - 4, ry - 4, HAY_LIT)
    for (let i = 0; i < 6; i++) P.line(x - 5 + 2 * i, y + 1 - (i % 3), x - 4 + 2 * i, y - 2 - (i % 2), i % 2 ? HAY_DARK : HAY_LIT)
  }
  P(1, 11, 25, 10, WOOD)
  for (const y of [11, 16]) {
    P(1, y, 25, 1, WOOD_LIT)
    P(1, y + 4, 25, 1, WOOD_DARK)
  }
  for (const x of [1, 9, 17, 24]) P(x, 9, 2, 12, WOOD_DARK)
  wheel(P, 7, 21)
  wheel(P, 21, 21)
}

function well(P: TilePen): void {
  P.shadow(8, 31, 8, 2)
  for (const x of [1, 13]) P(x, 8, 2, 18, WOOD_DARK)
  P(0, 12, 16, 2, WOOD)
  P(0, 12, 16, 1, WOOD_LIT)
  P(14, 13, 2, 4, '#4a4a52')
  P(7, 13, 1, 5, '#e0d0a0')
  P(5, 17, 5, 5, WOOD)
  P(5, 17, 5, 1, '#4a4a52')
  P.oval(8, 24, 7, 2, STONE_LIT)
  P.oval(8, 24, 5, 1, '#1e4a6a')
  P(1, 25, 15, 7, STONE)
  P(1, 25, 4, 7, STONE_LIT)
  P(12, 25, 4, 7, STONE_DARK)
  P(1, 28, 15, 1, STONE_DARK)
  for (const x of [5, 10]) P(x, 25, 1, 3, STONE_DARK)
  for (const x of [3, 8, 13]) P(x, 29, 1, 3, STONE_DARK)
  P(1, 32, 15, 1, STONE_DEEP)
  for (let i = 0; i < 9; i++) {
    const w = 1 + floor(i * 0.85)
    P(8 - w, i, 2 * w, 1, '#a8402e')
    P(8 - w, i, w, 1, '#d0644a')
    if (i % 3 === 2) P(8 - w, i, 2 * w, 1, '#7c2c20')
  }
}

export const SQUARE: Readonly<Record<string, DecorDef>> = {
  fountain: { w: 3, h: 2, up: 19, draw: fountain },
  stall: { w: 2, h: 1, up: 20, draw: stall },
  noticeboard: { w: 2, h: 1, up: 22, draw: noticeboard },
  cart: { w: 2, h: 1, up: 12, draw: cart },
  well: { w: 1, h: 1, up: 18, draw: well },
}
