// What shows who lives, or has lived, in the rooms around Baitre: horses behind their half-doors, four sleepers' hollows in
// the straw, forgotten toys, and the torches by which they are seen.
import { mix } from '../../../art/colours.ts'
import type { TilePen } from '../../../art/tile-pen.ts'
import type { Overlay, Variant } from '../../decor.ts'
import { MEADOW, type TownPalette } from '../lands.ts'

const { round } = Math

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

/** Four sheets in the straw, pressed into the shape of those who slept there, one of them in armour. */
function sleepers(P: TilePen): void {
  const [sheet, fold, deep] = ['#efe8dc', '#c4b8ae', '#a2969a']
  for (const [i, blanket] of ['#8a3a44', '#3f6fa8', '', '#5c8a3c'].entries()) {
    const [x, y, isArmoured] = [10 + 18 * i, i % 2 ? 3 : 0, !blanket]
    P(x - 8, y - 2, 17, 36, 'rgba(70, 40, 10, 0.55)')
    P(x - 8, y - 3, 16, 35, sheet)
    P(x - 8, y + 31, 16, 1, fold)
    // The pillow, and where a head lay.
    P(x - 6, y - 1, 12, 8, '#ffffff')
    P(x - 6, y + 6, 12, 1, fold)
    P.oval(x, y + 3, 3, 2, fold)
    P.oval(x, y + 17, isArmoured ? 6 : 4, 8, fold)
    P.oval(x, y + 18, isArmoured ? 4 : 2, 6, isArmoured ? deep : fold)
    if (isArmoured) {
      for (const side of [-1, 1]) P(x + side * 6 - 2, y + 10, 4, 4, deep)
      P.line(x - 5, y + 26, x + 2, y + 31, '#8a6a3a')
      // A gauntlet was left behind.
      P(x, y + 24, 7, 6, '#6a7484')
      P(x, y + 24, 7, 1, '#dce4ee')
      P(x + 6, y + 21, 2, 5, '#8a94a4')
      continue
    }
    // The blanket was thrown back.
    for (let row = 0; row < 14; row++) {
      const wave = [0, 1, 1, 0, -1, 0][(row + i) % 6]
      P(x - 8 + wave, y + 18 + row, 17, 1, row % 5 === 3 ? mix(blanket, '#ffffff', 0.35) : blanket)
    }
    P(x - 8, y + 16, 17, 3, mix(blanket, '#ffffff', 0.55))
    P(x - 8, y + 32, 17, 1, mix(blanket, '#000000', 0.4))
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
  loosebox: { w: 3, h: 2, up: 2, draw: loosebox, lights: () => [[24, 16, 46, '#c88a48', 0.3]] },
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
  /** A red cloth with what there is for lunch. */
  picnic: {
    w: 3,
    h: 2,
    draw(P) {
      P(1, 3, 46, 27, 'rgba(20, 50, 20, 0.35)')
      for (let y = 0; y < 7; y++) {
        for (let x = 0; x < 12; x++) P(4 * x, 4 * y, 4, 4, (x + y) % 2 ? '#f8f0e2' : y % 2 || x % 2 ? '#e8a098' : '#d0564a')
      }
      // Bread, cheese, apples, a jug, and four plates.
      for (const [x, y] of [
        [8, 7],
        [39, 7],
        [8, 21],
        [39, 21],
      ]) {
        P.oval(x, y, 4, 3, '#c8d4e0')
        P.oval(x, y - 1, 4, 3, '#ffffff')
        P.oval(x, y - 1, 2, 1, '#e8a860')
      }
      P.oval(22, 9, 7, 4, '#8a5426')
      P.oval(22, 8, 7, 4, '#d89448')
      for (const x of [18, 22, 26]) P.line(x, 6, x + 1, 10, '#f4cc88')
      P.tri([16, 22, 26, 16, 28, 22], '#ffd850')
      P(16, 22, 12, 3, '#e0a830')
      for (const x of [19, 24]) P(x, 23, 2, 1, '#a87818')
      for (const [x, y] of [
        [31, 13],
        [34, 15],
        [30, 17],
      ]) {
        P.oval(x, y, 2, 2, '#c83a30')
        P(x - 1, y - 1, 1, 1, '#ffb0a0')
      }
      P(12, 11, 5, 8, '#4a7ab0')
      P(12, 11, 1, 8, '#8ab8e8')
      P(11, 10, 7, 2, '#8ab8e8')
    },
    lights: () => [[26, 4, 60, '#a89050', 0.3]],
  },
  /** Cabbages that have been counted. */
  baskets: {
    w: 2,
    h: 2,
    draw(P) {
      for (const [x, y] of [
        [8, 8],
        [23, 12],
        [10, 23],
      ]) {
        P.oval(x, y + 5, 8, 3, 'rgba(20, 50, 20, 0.4)')
        P(x - 7, y, 14, 7, '#8a5a2c')
        for (let i = -6; i < 7; i += 3) P(x + i, y + 1, 1, 6, '#c89050')
        P(x - 7, y + 3, 14, 1, '#5e3a1a')
        for (const [dx, dy] of [
          [-4, -2],
          [3, -2],
          [0, -4],
        ]) {
          P.oval(x + dx, y + dy, 4, 3, '#3f8a3c')
          P.oval(x + dx, y + dy - 1, 3, 2, '#9ad86a')
          P(x + dx, y + dy - 2, 1, 3, '#dcf4b8')
        }
        P(x - 8, y, 16, 1, '#e0b070')
      }
    },
  },
  /** The leaf of a gate that stands open, to the right or 'left' of its post. */
  fieldgate: {
    w: 2,
    h: 1,
    up: 6,
    draw(P, v) {
      const at = (x: number, w: number): number => (v === 'left' ? 32 - x - w : x)
      P(at(3, 27), 14, 27, 2, 'rgba(20, 50, 20, 0.4)')
      for (const y of [-1, 5, 11]) {
        P(at(2, 27), y, 27, 3, WOOD)
        P(at(2, 27), y, 27, 1, WOOD_LIT)
      }
      P.line(at(4, 1), 12, at(27, 1), 0, WOOD_DARK, 2)
      for (const x of [4, 26]) {
        P(at(x, 3), -3, 3, 18, WOOD)
        P(at(x, 1), -3, 1, 18, WOOD_LIT)
      }
      P(at(0, 4), -6, 4, 22, WOOD_DARK)
      P(at(0, 4), -6, 4, 2, WOOD_LIT)
    },
  },
  /** Wet stones, as wide as a street. */
  puddle: {
    w: 5,
    h: 2,
    draw(P) {
      for (const [x, y, rx, ry] of [
        [38, 18, 36, 11],
        [18, 11, 15, 6],
        [62, 23, 14, 6],
      ]) {
        P.ell(x, y, rx, ry, 'rgba(70, 140, 190, 0.5)')
        P.ell(x - 1, y - 1, rx - 4, ry - 3, 'rgba(130, 200, 240, 0.5)')
      }
      for (const [x, y, w] of [
        [14, 12, 9],
        [44, 10, 12],
        [56, 22, 9],
      ])
        P(x, y, w, 1, '#ffffff')
    },
  },
  /** What is awake in dark water: eyes, and the ridge behind them. */
  gators: {
    w: 5,
    h: 4,
    draw(P) {
      for (const [x, y, side] of [
        [10, 12, 1],
        [58, 8, -1],
        [44, 44, -1],
      ]) {
        P.ring(x + 6 * side, y + 4, 15, 4, 'rgba(220, 240, 210, 0.45)')
        for (let i = 0; i < 5; i++) P(x - side * (7 + 4 * i), y + 1 + (i >> 1), 3, 2, '#2e4a2a')
        P.oval(x, y + 2, 6, 2, '#3e6234')
        P.oval(x + 9 * side, y + 4, 6, 1, '#3e6234')
        P(x + 13 * side, y + 2, 2, 1, '#1e3220')
        for (const dx of [-2, 3]) {
          P(x + dx * side - 1, y - 2, 4, 4, '#55803f')
          P(x + dx * side, y - 1, 2, 2, '#ffe040')
          P(x + dx * side, y - 1, 1, 2, '#1a1410')
        }
      }
    },
  },
  /** Somebody fishes here, and is at lunch. */
  rod: {
    w: 4,
    h: 2,
    draw(P) {
      P.line(44, 26, 18, 4, '#5e3a1a', 2)
      P.line(44, 25, 18, 3, '#c89050')
      P.line(18, 4, 8, 18, 'rgba(255, 255, 255, 0.8)')
      P.ring(8, 21, 6, 2, 'rgba(255, 255, 255, 0.8)')
      P(7, 17, 3, 2, '#ffffff')
      P(7, 19, 3, 2, '#d8402e')
      P.line(40, 18, 38, 28, '#5e3a1a')
      P.line(36, 18, 38, 24, '#5e3a1a')
      P.oval(53, 29, 7, 2, 'rgba(20, 50, 20, 0.4)')
      P(48, 19, 11, 10, '#6a7484')
      P(48, 19, 2, 10, '#a4b0c0')
      P.oval(53, 19, 6, 2, '#dce4ee')
      P.oval(53, 19, 4, 1, '#3690cc')
      P(53, 14, 3, 5, '#8aa8b8')
      P(52, 13, 5, 2, '#c8dce4')
    },
  },
  /** Steam of an engine that waits. */
  steam: {
    w: 5,
    h: 3,
    draw(P) {
      for (const [colour, dy, less] of [
        ['#c4d2d6', 2, 0],
        ['#f6faf8', 0, 1],
      ] as const) {
        for (let i = 0; i < 9; i++) {
          const r = 2 + (i % 3 === 1 ? i : round(0.8 * i)) - less
          P.oval(74 - 8 * i, 42 - round(4.2 * i) + dy + (i % 2), r + 2, r, colour)
        }
      }
    },
  },
  /** A puppet theatre between two performances. */
  puppets: {
    w: 2,
    h: 2,
    draw(P) {
      P(0, 0, 32, 32, '#6a4222')
      P(0, 0, 32, 1, '#c89050')
      P(2, 3, 28, 27, '#1a1030')
      P(2, 25, 28, 5, WOOD)
      P(2, 25, 28, 1, WOOD_LIT)
      // She waits on her strings.
      for (const [x, y] of [
        [12, 17],
        [19, 17],
      ])
        P(x, 5, 1, y - 5, '#a89ac0')
      P.oval(16, 13, 4, 4, BRASS)
      P.oval(16, 14, 3, 3, '#f8dcc4')
      for (const x of [14, 17]) P(x, 13, 1, 2, '#1a1030')
      P.tri([16, 16, 21, 25, 11, 25], '#5aa8d8')
      P.line(12, 17, 15, 18, '#f8dcc4')
      P.line(20, 17, 17, 18, '#f8dcc4')
      for (const x of [2, 24]) {
        P(x, 4, 6, 22, '#a8303a')
        for (const dx of [1, 4]) P(x + dx, 4, 1, 22, '#d85a58')
        P(x, 18, 6, 2, BRASS)
      }
      for (let x = 2; x < 30; x += 4) {
        P(x, 3, 4, 4, x % 8 === 2 ? '#a8303a' : '#c84848')
        P(x + 1, 7, 2, 1, BRASS)
      }
    },
    lights: () => [[16, 17, 30, '#ffb878', 0.34, true]],
  },
  /** On a floor. */
  sleepers: { w: 5, h: 2, draw: sleepers },
  toy: { w: 1, h: 1, draw: (P, v) => (TOYS[String(v)] ?? ball)(P, 5, 7) },
}
