// What shows who lives, or has lived, in the rooms around Baitre: horses behind their half-doors, four sleepers' hollows in
// the straw, forgotten toys, and the torches by which they are seen.
import { mix } from '../../../art/colours.ts'
import type { TilePen } from '../../../art/tile-pen.ts'
import type { Overlay, Variant } from '../../decor.ts'
import { MEADOW, type TownPalette } from '../lands.ts'

const [WOOD, WOOD_LIT, WOOD_DARK] = MEADOW.wood
const [DEEP, NIGHT, IRON, BRASS] = ['#3c2414', '#1e1410', '#5a5a66', '#e8c050']

interface Coat {
  readonly hide: string
  readonly lit: string
  readonly dark: string
  readonly mane: string
}
const COATS: readonly Coat[] = [
  { hide: '#8a5230', lit: '#b0744a', dark: '#5c3420', mane: '#2c1a14' },
  { hide: '#b8b0a8', lit: '#dcd6cc', dark: '#827a74', mane: '#f4f0e6' },
]

/** It looks over the door with its ears up. */
function horse(P: TilePen, { hide, lit, dark, mane }: Coat): void {
  P.tri([18, 26, 19, 8, 31, 8, 34, 26], dark)
  P(28, 6, 5, 16, mane)
  for (const x of [19, 28]) {
    P.tri([x, 6, x + 1, -1, x + 4, 6], dark)
    P(x + 1, 2, 1, 4, lit)
  }
  P(19, 5, 12, 9, hide)
  P(20, 13, 10, 8, hide)
  P(19, 20, 12, 6, lit)
  P(19, 25, 12, 1, dark)
  P(23, 6, 4, 13, '#f6ecd8')
  P(22, 2, 6, 6, mane)
  P(23, 7, 2, 2, mane)
  for (const x of [20, 28]) {
    P(x, 9, 2, 3, '#140c0c')
    P(x, 9, 1, 1, '#ffffff')
  }
  for (const x of [21, 27]) P(x, 22, 2, 1, dark)
  // The halter.
  P(19, 17, 12, 1, '#a03c34')
  P(18, 8, 1, 10, '#a03c34')
}

function loosebox(P: TilePen, v: Variant): void {
  P(1, 1, 46, 30, DEEP)
  P(4, 4, 40, 27, NIGHT)
  for (const x of [1, 44]) {
    P(x, 1, 3, 30, WOOD)
    P(x, 1, 1, 30, WOOD_LIT)
  }
  P(0, 0, 48, 4, WOOD)
  P(0, 0, 48, 1, WOOD_LIT)
  P(0, 3, 48, 1, DEEP)
  horse(P, COATS[v === 'grey' ? 1 : 0])
  P(4, 23, 15, 8, WOOD_DARK)
  P(31, 23, 13, 8, WOOD_DARK)
  P(4, 25, 40, 6, WOOD)
  P(4, 25, 40, 1, WOOD_LIT)
  P.line(5, 30, 22, 26, WOOD_LIT)
  P.line(42, 30, 25, 26, WOOD_LIT)
  P(4, 30, 40, 1, DEEP)
  P(22, 26, 3, 3, IRON)
}

/** The straw is pressed into the shape of four people, one of whom slept in armour. */
function sleepers(P: TilePen): void {
  const [hollow, deep, rim] = ['rgba(110, 72, 16, 0.42)', 'rgba(84, 50, 10, 0.4)', '#fbe9a4']
  for (const [i, blanket] of ['#8a3a44', '#3f6fa8', '', '#5c8a3c'].entries()) {
    const [x, y, isArmoured] = [10 + 18 * i, i % 2 ? 3 : 0, !blanket]
    const half = isArmoured ? 7 : 5
    P.oval(x, y + 6, 4, 4, hollow)
    P.oval(x, y + 20, half, 11, hollow)
    P.oval(x, y + 21, half - 2, 8, deep)
    for (const side of [-1, 1]) {
      P(x + side * (half + 1), y + 12, 1, 16, rim)
      if (isArmoured) P(x + side * 7 - 2, y + 11, 5, 5, deep)
    }
    P.arc(x, y + 6, 5, 5, 3.4, 6, rim)
    if (isArmoured) {
      // A gauntlet was left behind.
      P(x + 9, y + 27, 6, 5, '#8a94a4')
      P(x + 9, y + 27, 6, 1, '#dce4ee')
      P(x + 14, y + 25, 2, 4, '#6a7484')
      continue
    }
    // The blanket was thrown back.
    for (let row = 0; row < 11; row++) {
      const wave = [0, 1, 1, 0, -1, 0][(row + i) % 6]
      P(x - half - 1 + wave, y + 19 + row, 2 * half + 3, 1, row % 4 === 3 ? mix(blanket, '#ffffff', 0.35) : blanket)
    }
    P(x - half - 1, y + 18, 2 * half + 3, 2, mix(blanket, '#ffffff', 0.55))
    P(x - half, y + 30, 2 * half + 2, 1, 'rgba(60, 30, 10, 0.5)')
  }
}

function torch(P: TilePen): void {
  P(6, 6, 4, 2, IRON)
  P(7, 3, 2, 9, WOOD_DARK)
  P(7, 3, 1, 9, WOOD)
  P(5, 1, 6, 3, IRON)
  P.tri([4, 2, 8, -7, 12, 2], '#ff8a30')
  P.tri([6, 2, 8, -4, 10, 2], '#ffe070')
  P(8, -1, 1, 2, '#ffffff')
}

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
    P.oval(x + dx, y + dy, r - 2, Math.max(1, r - 3), '#8a6a2c')
    for (const side of [-r - 1, r + 1]) P(x + dx + side, y + dy, 1, 1, BRASS)
  }
}

const TOYS: Readonly<Record<string, Toy>> = { ball, soldier, blocks, cogs }

export const TRACES: Readonly<Record<string, Overlay<TownPalette>>> = {
  /** On a wall. */
  loosebox: { w: 3, h: 2, up: 2, draw: loosebox },
  torch: {
    w: 1,
    h: 1,
    up: 8,
    draw: torch,
    lights: () => [
      [8, -2, 18, '#ffc070', 0.5, true],
      [8, 18, 58, '#ff9a50', 0.34, true],
    ],
  },
  /** On a floor. */
  sleepers: { w: 5, h: 2, draw: sleepers },
  toy: { w: 1, h: 1, draw: (P, v) => (TOYS[String(v)] ?? ball)(P, 5, 7) },
}
