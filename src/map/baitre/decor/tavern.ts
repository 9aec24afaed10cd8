// What stands in the houses of Baitre: the guild's tavern, the magic shop, the stable, the squads' mansion.
import type { TilePen } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { DecorDef, Variant } from '../../decor.ts'
import { MEADOW } from '../lands.ts'

const { floor } = Math

const [WOOD, WOOD_LIT, WOOD_DARK] = MEADOW.wood
const [WATER, WATER_LIT] = MEADOW.water
const BEAM_DEEP = '#4a2c18'
const IRON = '#34343e'
const GOLD = '#e8c050'
const MUG = '#c8b890'

/** The width of a counter in tiles. */
const length = (v: Variant): number => Math.min(12, Math.max(0, Math.trunc(Number(v)) || 0)) || 3

function counter(P: TilePen, v: Variant): void {
  const w = 16 * length(v)
  P.shadow(w >> 1, 25, (w >> 1) - 1, 2)
  P(0, 7, w, 7, WOOD)
  P(0, 7, w, 1, '#d8a870')
  P(0, 10, w, 1, '#b87e48')
  P(0, 14, w, 13, WOOD_DARK)
  P(0, 15, w, 1, BEAM_DEEP)
  for (let x = 2; x < w - 6; x += 12) {
    const panel = Math.min(10, w - x - 2)
    P(x, 17, panel, 8, WOOD)
    P(x, 17, panel, 1, BEAM_DEEP)
    P(x + 1, 24, panel - 1, 1, WOOD_LIT)
  }
  P(0, 26, w, 1, BEAM_DEEP)
  // A paper, a bottle, a small box.
  P(7, 8, 8, 5, '#fff6de')
  P(8, 9, 5, 1, '#a89878')
  P(8, 11, 4, 1, '#a89878')
  if (w === 16) return
  P(20, 3, 4, 9, '#3a8a5a')
  P(21, 0, 2, 3, '#2c6a44')
  P(20, 4, 1, 6, '#8ad8a0')
  P(w - 12, 5, 8, 7, '#8a3a3a')
  P(w - 12, 5, 8, 2, '#b85a50')
  P(w - 9, 7, 2, 2, GOLD)
}

function stool(P: TilePen, x: number): void {
  P.shadow(x, 25, 6, 1)
  for (const dx of [-4, 3]) P(x + dx, 18, 2, 8, BEAM_DEEP)
  P.oval(x, 18, 5, 2, WOOD_DARK)
  P.oval(x, 17, 5, 2, WOOD_LIT)
}

function mug(P: TilePen, x: number, y: number): void {
  P(x, y, 4, 5, MUG)
  P(x, y, 1, 5, '#e8dcba')
  P(x + 4, y + 1, 1, 3, '#98885e')
  P(x, y - 1, 4, 2, '#fffbee')
}

function tavernTable(P: TilePen, v: Variant): void {
  P.shadow(16, 25, 15, 2)
  stool(P, -1)
  stool(P, 33)
  for (const x of [4, 25]) P(x, 16, 3, 10, BEAM_DEEP)
  P(1, 6, 30, 9, WOOD)
  P(1, 6, 30, 1, WOOD_LIT)
  for (const y of [9, 12]) P(1, y, 30, 1, '#98643a')
  P(1, 15, 30, 3, WOOD_DARK)
  P(1, 15, 30, 1, '#d8a870')
  mug(P, 4, 5)
  mug(P, 24, 6)
  mug(P, 14, 4)
  if (v !== 'feast') return
  P.oval(16, 12, 6, 2, '#f4f0e6')
  P.oval(16, 11, 4, 1, '#c86a3a')
}

function couch(P: TilePen): void {
  const [red, lit, dark] = ['#8a2a2e', '#a83a3e', '#7a2228']
  P.shadow(24, 27, 22, 2)
  P(4, 2, 40, 14, dark)
  P(5, 1, 38, 3, lit)
  for (let i = 0; i < 3; i++) {
    P(6 + 12 * i, 4, 11, 10, red)
    P(6 + 12 * i, 4, 11, 1, lit)
    P(11 + 12 * i, 8, 1, 1, GOLD)
    P(6 + 12 * i, 14, 11, 7, lit)
    P(6 + 12 * i, 20, 11, 2, red)
  }
  P(5, 22, 38, 5, dark)
  for (const x of [0, 42]) {
    P(x, 9, 6, 18, red)
    P(x, 9, 6, 3, lit)
    P(x + 5, 12, 1, 15, dark)
  }
  for (const x of [2, 43]) P(x, 27, 3, 2, BEAM_DEEP)
}

function tub(P: TilePen, v: Variant): void {
  P.shadow(8, 19, 6, 2)
  P(1, 8, 14, 11, WOOD)
  P(1, 8, 3, 11, WOOD_LIT)
  P(12, 8, 3, 11, WOOD_DARK)
  for (const x of [5, 8, 11]) P(x, 9, 1, 10, WOOD_DARK)
  for (const y of [11, 16]) P(1, y, 14, 1, '#5a5a66')
  P(3, 19, 10, 1, BEAM_DEEP)
  P.oval(8, 7, 7, 3, WOOD_LIT)
  P.oval(8, 7, 5, 2, WATER)
  P(5, 7, 4, 1, WATER_LIT)
  if (v !== 'tadpole') return
  P.oval(8, 4, 3, 3, '#7a4aa8')
  P.oval(7, 3, 1, 1, '#a87ad2')
  for (const x of [6, 9]) {
    P(x, 3, 2, 2, '#ffffff')
    P(x, 4, 1, 1, '#1a1024')
  }
  P.line(11, 5, 13, 2, '#7a4aa8', 1)
}

function cat(P: TilePen): void {
  const [fur, wing, lit] = ['#1a1a22', '#3a2a4a', '#34343e']
  P.shadow(8, 17, 6, 2)
  // The wing, the tail, the body, the head.
  P.tri([9, 9, 15, 3, 15, 12, 12, 11], wing)
  P.line(10, 9, 15, 4, '#7a5a96')
  P.line(12, 15, 15, 11, fur, 2)
  P.oval(8, 13, 5, 4, fur)
  P.oval(6, 12, 2, 2, lit)
  P.oval(6, 7, 4, 3, fur)
  P.tri([2, 6, 3, 1, 6, 5], fur)
  P.tri([7, 5, 10, 1, 10, 7], fur)
  for (const x of [4, 8]) P(x, 7, 1, 2, '#ffe040')
  P(6, 4, 1, 3, '#e0404a')
  P(5, 5, 3, 1, '#e0404a')
  for (const x of [4, 9]) P(x, 16, 2, 2, fur)
}

const LAMPS = [-13, -5, 4, 12]

/** Hangs above everybody. */
function chandelier(P: TilePen): void {
  P(8, 0, 1, 10, IRON)
  P(7, 8, 3, 3, '#6a6a78')
  P.line(8, 11, -8, 17, IRON)
  P.line(8, 11, 24, 17, IRON)
  P.oval(8, 19, 18, 4, BEAM_DEEP)
  P.oval(8, 18, 18, 4, WOOD)
  P.ring(8, 18, 18, 4, WOOD_LIT)
  P.g.clearRect(P.ox - 5, P.oy + 17, 27, 3)
  for (const dx of LAMPS) {
    const x = 8 + dx
    const y = 12 + (Math.abs(dx) > 8 ? 0 : 3)
    P(x, y, 2, 6, '#fff4dc')
    P(x, y - 3, 2, 3, '#ffb040')
    P(x, y - 2, 1, 2, '#fff8c8')
  }
}

function cauldron(P: TilePen): void {
  P.shadow(8, 28, 11, 2)
  for (const [x, h] of [
    [1, 3],
    [5, 5],
    [9, 4],
    [13, 3],
  ]) {
    P(x, 28 - h, 3, h, '#ff7a30')
    P(x + 1, 29 - h, 1, h - 1, '#ffe070')
  }
  P.line(-2, 28, 18, 25, BEAM_DEEP, 2)
  P.line(-2, 25, 18, 28, BEAM_DEEP, 2)
  P.oval(8, 17, 11, 8, '#22222c')
  P.oval(7, 17, 9, 7, IRON)
  P.oval(3, 16, 2, 4, '#6a6a7c')
  P.oval(8, 11, 11, 3, '#4a4a58')
  P.oval(8, 11, 9, 2, '#5ad860')
  P(3, 10, 5, 1, '#c8ffb0')
  for (const [x, y, r] of [
    [5, 8, 1],
    [12, 7, 2],
    [8, 3, 1],
  ]) {
    P.oval(x, y, r, r, '#8af08a')
    P(x - r, y - r, 1, 1, '#f0ffe8')
  }
}

const [HAY, HAY_LIT, HAY_DARK] = ['#d9ad42', '#f6dc7e', '#a8822a']

function hay(P: TilePen): void {
  P.shadow(16, 23, 15, 2)
  // A bale below, a loose heap on it.
  const side = '#c2902f'
  P(0, 10, 32, 15, '#7c5a1c')
  P(1, 11, 30, 13, side)
  P(1, 11, 30, 3, HAY_LIT)
  P(1, 22, 30, 2, HAY_DARK)
  P.oval(15, 8, 13, 6, '#7c5a1c')
  P.oval(15, 8, 12, 5, HAY)
  P.oval(12, 6, 8, 3, HAY_LIT)
  for (let i = 0; i < 46; i++) {
    const [x, y] = [2 + floor(26 * hash(i, 1, 243)), 6 + floor(16 * hash(i, 2, 243))]
    P.line(x, y, x + 3, y + (i % 3) - 1, i % 2 ? HAY_DARK : y > 13 ? HAY : HAY_LIT)
  }
  for (const x of [8, 22]) P(x, 11, 2, 13, '#8a3a2a')
}

function trough(P: TilePen): void {
  P.shadow(16, 19, 15, 2)
  for (const x of [3, 25]) P(x, 15, 4, 6, BEAM_DEEP)
  P(0, 4, 32, 14, WOOD_DARK)
  P(0, 4, 32, 2, WOOD_LIT)
  P(2, 6, 28, 4, BEAM_DEEP)
  P(2, 7, 28, 4, WATER)
  P(5, 8, 8, 1, WATER_LIT)
  P(18, 9, 6, 1, WATER_LIT)
  P(0, 11, 32, 6, WOOD)
  P(0, 11, 32, 1, WOOD_LIT)
  P(0, 14, 32, 1, WOOD_DARK)
  for (const x of [2, 28]) P(x, 5, 2, 13, '#5a5a66')
}

export const TAVERN: Readonly<Record<string, DecorDef>> = {
  counter: { w: 3, h: 1, size: (v) => [length(v), 1], up: 12, draw: counter },
  tavtable: { w: 2, h: 1, up: 12, side: 8, draw: tavernTable },
  couch: { w: 3, h: 1, up: 14, draw: couch },
  tub: { w: 1, h: 1, up: 6, draw: tub },
  cat: { w: 1, h: 1, up: 4, draw: cat },
  chandelier: {
    w: 1,
    h: 1,
    up: 44,
    side: 14,
    z: 6,
    draw: chandelier,
    lights: () => [[8, 8, 74, '#ffc878', 0.24]],
  },
  cauldron: {
    w: 1,
    h: 1,
    up: 14,
    side: 5,
    draw: cauldron,
    lights: () => [
      [8, -4, 34, '#6aff7a', 0.34, true],
      [8, 13, 20, '#ff9040', 0.34, true],
    ],
  },
  hay: { w: 2, h: 1, up: 10, draw: hay },
  trough: { w: 2, h: 1, up: 6, draw: trough },
}
