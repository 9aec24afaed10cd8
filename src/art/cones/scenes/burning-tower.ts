// A tower in flames leans before a huge sun.
import { hash } from '../../../core/math.ts'
import type { Points } from '../../pen.ts'
import type { ConeBrush, ConeScene } from '../brush.ts'
import { type Bow, each, mapped, moved, scaled, trace } from '../curves.ts'
import { polar, stipple, tapered } from '../pens.ts'

const STONE = { body: '#463630', lit: '#6a5248', dark: '#2a201c', hole: '#140e0a' }
/** From the rim of a flame to its root. */
const SHELLS = [
  [1.07, '#4a100a'],
  [1, '#b8301a'],
  [0.84, '#e05a1e'],
  [0.66, '#f08a2a'],
  [0.48, '#f6b23c'],
  [0.3, '#fcd868'],
  [0.14, '#fff2c0'],
] as const

export const collapsing: ConeScene = (b) => {
  b.sky(['#1c1410', '#281c16', '#20160f'])
  b.specks(110, 31, 0.6, (i) => (i % 3 ? '#3a2a20' : '#100a08'))
  sun(b)

  b.front()
  fire(b)
  rubble(b)
  tower(b)
  blaze(b, [48, 110, 50, 102, 53, 104, 55, 96, 58, 102, 61, 98, 63, 106, 60, 112], 56, 110)
  smoke(b)
}

function sun(b: ConeBrush): void {
  b.ell('#b85a1a', 54, 50, 48, 46)
  b.ell('#e88e28', 54, 49, 46, 44)
  stipple(b, 220, 33, [54, 49, 45, 43.2], (i, radius) => (radius < 30 ? '#f8c050' : i % 2 ? '#f4a838' : '#c8681c'))
  b.ell('#f2a838', 50, 46, 32, 30)
  stipple(b, 160, 37, [50, 46, 30, 30], (i) => (i % 3 ? '#f8c458' : '#e8902a'))
  for (const [x, y] of each([18, 26, 40, 20, 72, 60], 2)) b.poly('#3a1a10', moved([0, 0, 2.4, -0.8, 1, 0.8], x, y))
  tongue(b, [56, 6, 76, -2, 100, 8], 3.4, 1.4, '#6a1610')
  tongue(b, [70, 10, 86, 16, 94, 30], 2.6, -1.2, '#7a1c12')
  b.ell('#f8d070', 68, 62, 16, 24)
  b.ell('#fce8a0', 64, 66, 9, 15)
  b.ell('#fff6d0', 62, 68, 4, 8)
}

function tongue(b: ConeBrush, bow: Bow, width: number, wave: number, colour: string): void {
  const swell = (t: number): number => 0.75 + 0.25 * Math.sin((Math.min(1, 4 * t) * Math.PI) / 2)
  const half = (t: number): number => width * (1 - t) ** 0.85 * swell(t) * (1 + 0.16 * Math.sin(9 * Math.PI * t + width))
  const sway = (t: number): number => Math.sin(2.2 * Math.PI * t) * wave * (0.4 + t)
  b.poly(colour, tapered(bow, 16, half, sway))
}

function blaze(b: ConeBrush, outline: Points, rootX: number, rootY: number): void {
  for (const [scale, colour] of SHELLS) b.poly(colour, scaled(outline, rootX, rootY, scale))
}

function fire(b: ConeBrush): void {
  const great = [
    58, 94, 55, 80, 59, 72, 56, 62, 60, 54, 58, 44, 63, 36, 61, 26, 67, 31, 69, 40, 73, 33, 76, 24, 78, 30, 76, 38, 80, 44, 84,
    38, 88, 44, 85, 52, 90, 58, 93, 66, 89, 72, 94, 80, 88, 86, 86, 96, 76, 100, 66, 99,
  ]
  blaze(b, great, 70, 92)
  blaze(b, [42, 86, 38, 80, 34, 82, 30, 76, 32, 70, 28, 64, 33, 66, 34, 60, 38, 64, 40, 58, 42, 66, 44, 74, 46, 82], 40, 84)
  for (const gap of [
    [80, 52, 84, 48, 86, 56, 82, 60],
    [74, 40, 77, 36, 77, 46],
    [86, 72, 90, 70, 89, 78],
    [64, 46, 66, 42, 66, 52],
  ]) {
    b.poly('#4a100a', gap)
    b.poly('#a82a16', moved(gap, 0.5, 0.8))
  }
}

function rubble(b: ConeBrush): void {
  b.poly('#36261f', [18, 140, 26, 118, 36, 100, 42, 90, 62, 90, 66, 104, 74, 120, 82, 140])
  b.poly('#4a362c', [28, 140, 34, 120, 42, 102, 52, 94, 54, 114, 48, 140])
  for (let i = 0; i < 10; i++) b.line('#22180f', [34 + 4 * i, 98 + 4 * (i % 3), 31 + 4 * i + 6 * hash(i, 35, 1), 138], 0.5)
}

function tower(b: ConeBrush): void {
  const leaning = (points: Points): number[] => mapped(points, (x, y) => [x - 0.14 * (96 - y), y])
  const wall = (colour: string, points: Points): void => b.poly(colour, leaning(points))
  const box = (colour: string, x: number, y: number, w: number, h: number): void =>
    wall(colour, [x, y, x + w, y, x + w, y + h, x, y + h])

  wall(STONE.body, [42, 94, 41, 36, 57, 33, 60, 92])
  wall(STONE.lit, [41, 36, 46, 35, 47, 94, 42, 94])
  wall(STONE.dark, [55, 34, 57, 33, 60, 92, 57, 93])

  // The battlements, their windows and the mast.
  wall(STONE.body, [37, 36, 36, 26, 61, 23, 61, 33])
  for (let i = 0; i < 6; i++) box(i % 2 ? STONE.body : STONE.lit, 36 + 4.4 * i, 21, 2.6, 5)
  wall(STONE.dark, [37, 34, 61, 31, 61, 33, 37, 36])
  for (const [x, y] of each([41, 27, 47, 26.4, 53, 25.8], 2)) {
    box(STONE.hole, x, y, 2.4, 4)
    box('#f8b850', x + 0.5, y + 2.4, 1.4, 1)
  }
  for (const [x, y] of each([46, 48, 50, 60, 44, 70], 2)) box(STONE.hole, x, y, 1.8, 3)
  b.line(STONE.dark, [...leaning([44, 22]), 30, 2], 1.3)
  tongue(b, [31, 4, 38, 4, 46, 12], 3, 1.2, '#2a1612')

  // Glowing cracks, and the chips that fall from them.
  wall('#f8e8a0', [57, 46, 60, 42, 60, 54, 56, 58, 59, 66, 55, 72, 53, 62])
  wall('#fcf6d0', [57.5, 50, 59, 48, 58.5, 56, 56, 60])
  wall('#f8e8a0', [47, 80, 52, 77, 55, 85, 50, 88])
  for (const [x, y] of each([62, 40, 64, 52, 60, 86], 2)) wall(STONE.body, moved([0, 0, 3, 1, 1, 3], x, y))
}

function smoke(b: ConeBrush): void {
  puffs(b, [2, 120, 13, 16, 108, 10, 28, 122, 11, 12, 134, 12, 34, 136, 10, 0, 98, 8, 26, 140, 10], [0, 1, 5])
  puffs(b, [72, 130, 11, 86, 118, 12, 98, 108, 9, 92, 134, 13, 100, 126, 10, 62, 140, 10], [0, 1, 2])
  for (const [x, y, r] of each([14, 114, 4, 84, 124, 5, 4, 98, 3], 3)) {
    const curl = trace(24, (t) => polar(x, y, 3.2 * Math.PI * t, r * (1 - 0.8 * t), 0.75 * r * (1 - 0.8 * t)))
    b.line('#fff2cc', curl, 0.7)
  }
  b.line('#fff4d0', [0, 100, 12, 96, 24, 98, 34, 108, 46, 118, 62, 124, 80, 124, 96, 116], 1)
  b.line('#f0e0b8', [6, 140, 22, 130, 40, 126, 54, 132], 0.8)
  b.line('#f8d070', [0, 128, 4, 140], 1.6)
}

/** One cloud of round puffs; `lit` are the numbers of those that catch the light. */
function puffs(b: ConeBrush, places: Points, lit: readonly number[]): void {
  const all = each(places, 3)
  for (const [x, y, r] of all) b.ell('#c8442a', x, y, r + 0.8, 0.8 * r + 0.8)
  for (const [x, y, r] of all) b.ell('#9c845e', x, y + 0.12 * r, r, 0.76 * r)
  for (const [x, y, r] of all) b.ell('#c8b48c', x - 0.12 * r, y - 0.12 * r, 0.84 * r, 0.6 * r)
  for (const [x, y, r] of lit.map((i) => all[i]!)) {
    b.ell('#e8dab4', x - 0.25 * r, y - 0.3 * r, 0.55 * r, 0.34 * r)
    b.ell('#fbf0d0', x - 0.35 * r, y - 0.42 * r, 0.26 * r, 0.14 * r)
  }
}
