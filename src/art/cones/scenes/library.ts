// A library: a golden emblem over an open book, and two ladders that lead up to it.
import { dark, mix } from '../../colours.ts'
import type { ConeBrush, ConeScene } from '../brush.ts'
import { arc, band, diamond, each, moved, trace } from '../curves.ts'
import { polar } from '../pens.ts'

const WOOD = { body: '#8a6e4a', light: '#b09468', dark: '#4a3a2a' }
const GOLD = { body: '#f0c858', light: '#fce68c', dark: '#b88a2c' }
const WALL = '#1e3a42'

type Book = readonly [w: number, h: number, colour: string, tilt?: number]

// biome-ignore format: a shelf a row
const SHELVES: readonly (readonly Book[])[] = [
  [[9, 22, '#6a2a24', -0.6], [8, 24, '#8a3a2c'], [9, 23, '#7a5a3a'], [8, 21, '#5a2420'], [9, 24, '#9a4a34'], [8, 22, '#6a4a32'], [9, 23, '#7a2e28']],
  [[10, 30, '#8a2e26'], [10, 29, '#8a6a46', 0.6], [3, 4, WALL], [10, 27, '#5a3428'], [10, 29, '#6a2a26'], [10, 28, '#7a4430'], [10, 29, '#5a2624']],
  [[10, 26, '#5a3a2a'], [10, 28, '#6a2824'], [10, 27, '#7a4a32'], [10, 26, '#8a3a2c'], [10, 27, '#5a2a24'], [10, 28, '#6a4a30']],
]

export const databank: ConeScene = (b) => {
  b.sky(['#3a3026', '#2e2820', '#262018'])
  b.specks(160, 81, 0.7, (i) => (i % 3 ? '#4a3e30' : '#1e1812'))
  b.poly(WALL, [28, 54, 86, 44, 86, 108, 28, 118])
  for (let row = 0; row < 8; row++) {
    for (let column = 0; column < 8; column++) {
      b.poly('#2a4e58', diamond(30 + 7 * column + 3.5 * (row % 2), 56 + 8 * row - 1.3 * column, 2, 2.4))
    }
  }
  for (const [i, books] of SHELVES.entries()) shelf(b, 44 + 40 * i, books)
  woodwork(b)

  b.front()
  ladder(b, [8, 22, 24, 112], 8, 13)
  ladder(b, [48, 112, 52, 140], 7, 5)
  emblem(b)
  openBook(b, 46)
  drifts(b)
}

function shelf(b: ConeBrush, level: number, books: readonly Book[]): void {
  let x = 30
  for (const book of books) {
    spine(b, x, level - book[1] + 0.2 * (x - 30), book)
    x += book[0] + 0.4
  }
  b.poly(WOOD.dark, moved([26, 0.4, 90, 13.4, 90, 17, 26, 4], 0, level))
  b.poly(WOOD.light, moved([26, -0.6, 90, 12.4, 90, 13.4, 26, 0.4], 0, level))
}

function spine(b: ConeBrush, x: number, y: number, [w, h, colour, tilt = 0]: Book): void {
  const strip = (left: number, right: number, inset: number): number[] =>
    moved([left, tilt + inset, right, inset, right, h - inset, left, h + tilt - inset], x, y)
  b.poly(dark(colour, 0.5), strip(0, w, 0))
  b.poly(colour, strip(0.4, w - 0.8, 0.4))
  b.poly(mix(colour, '#ffffff', 0.25), strip(0.6, 1.6, 0.6))
  b.poly('#d8b46a', diamond(x + w / 2, y + 0.42 * h + tilt / 2, 1, 2.6))
  b.rect('#c8a058', x + 1, y + 0.15 * h + 0.8 * tilt, w - 2, 0.6)
}

function woodwork(b: ConeBrush): void {
  // The next bookcase, in the dark.
  for (const y of [30, 60, 90, 120]) {
    b.poly('#2a2218', moved([0, 0, 22, 2, 22, 4, 0, 3], 0, y))
    for (let i = 0; i < 4; i++) b.rect(i % 2 ? '#3a2018' : '#2e2420', 1 + 5 * i, y - 20, 4, 21)
  }
  for (const x of [22, 86]) {
    b.rect(WOOD.body, x, 0, 8, 140)
    b.rect(WOOD.light, x, 0, 2, 140)
    b.rect(WOOD.dark, x + 6, 0, 2, 140)
  }
  b.poly(WOOD.dark, [0, 18, 100, 6, 100, 10, 0, 22])
  b.poly(WOOD.light, [0, 17, 100, 5, 100, 6, 0, 18])

  // Two lamps.
  b.ell('#e8e0c8', 34, 4, 9, 3)
  b.ell('#fffaf0', 34, 4, 5, 1.8)
  b.line(WOOD.dark, [86, 24, 88, 40], 1)
  b.ell('#9a8a6a', 86, 22, 6, 3.6)
  b.ell('#e8e4d4', 86, 24, 4.4, 1.6)
}

function ladder(b: ConeBrush, stile: [x0: number, y0: number, x1: number, y1: number], width: number, steps: number): void {
  const [x0, y0, x1, y1] = stile
  for (const dx of [0, width]) {
    b.line('#3a2e22', moved(stile, dx, 0), 2)
    b.line('#e0d4b4', moved(stile, dx, 0), 1.1)
  }
  for (let i = 1; i < steps; i++) {
    b.line('#e8dcbc', moved([0, 0, width, -0.6], x0 + ((x1 - x0) * i) / steps, y0 + ((y1 - y0) * i) / steps), 0.9)
  }
}

function emblem(b: ConeBrush): void {
  for (let i = 0; i < 22; i++) {
    const angle = Math.PI * (1.1 + 0.037 * i)
    b.line(GOLD.body, [...polar(50, 28, angle, 14), ...polar(50, 28, angle, 20)], 0.6)
  }
  b.line(GOLD.dark, [-2, 24, 102, 24], 2)
  b.line(GOLD.body, [-2, 23.6, 102, 23.6], 1.1)
  for (const x of [4, 96]) star(b, x, 24, 5)
  for (const side of [-1, 1]) {
    const lens = arc(50, 24, 30 * side, 22, -Math.PI / 2, Math.PI / 2, 20)
    b.line(GOLD.dark, lens, 3)
    b.line(GOLD.body, lens, 1.8)
    b.line(GOLD.light, moved(lens, -0.6 * side, 0), 0.5)
  }
  for (const [x, y, r] of each([28, 9, 5, 72, 9, 5, 28, 39, 5, 72, 39, 5, 35, 24, 6, 65, 24, 6], 3)) star(b, x, y, r)
  b.poly('#6a4a1c', diamond(50, 24, 4, 13))
  star(b, 50, 24, 12)
  b.poly(GOLD.light, [50, 14, 51, 24, 50, 30])
}

function star(b: ConeBrush, x: number, y: number, r: number): void {
  const waist = 0.28 * r
  b.poly(GOLD.body, moved([0, -r, waist, -waist, r, 0, waist, waist, 0, r, -waist, waist, -r, 0, -waist, -waist], x, y))
}

function openBook(b: ConeBrush, y: number): void {
  for (const side of [-1, 1]) {
    const edge = (down: number, rise: number, bulge: number): number[] =>
      trace(10, (t) => [50 + 24 * side * t, y + down - rise * t ** 1.6 - bulge * Math.sin(Math.PI * t)])
    const page = [50, y + 6, ...band(edge(4, 9, 2), edge(8, 7, 1))]
    b.poly(GOLD.dark, moved(page, 0, 1))
    b.poly(GOLD.body, page)
    for (const k of [1, 2]) {
      const row = [50 + 3 * side, y + 3.6 + 1.2 * k, 50 + 12 * side, y - 0.6 + 1.4 * k, 50 + 22 * side, y - 0.8 + 1.2 * k]
      b.line(GOLD.light, row, 0.45)
    }
  }
  b.line(GOLD.dark, [50, y + 2, 50, y + 9], 0.8)
}

function drifts(b: ConeBrush): void {
  const [rim, cream, fold] = ['#e8a830', '#fbf2dc', '#a88a5a']
  b.poly(rim, [0, 90, 6, 104, 16, 114, 28, 120, 40, 124, 52, 132, 58, 140, 0, 140])
  b.poly(cream, [0, 96, 7, 108, 18, 116, 30, 122, 44, 128, 52, 140, 0, 140])
  b.poly('#d8c4a0', [0, 118, 12, 124, 24, 128, 36, 134, 40, 140, 0, 140])
  b.poly(rim, [100, 74, 96, 96, 86, 116, 74, 126, 62, 134, 56, 140, 100, 140])
  b.poly(cream, [100, 82, 96, 102, 88, 120, 76, 130, 62, 140, 100, 140])
  b.poly('#c8b08a', [100, 112, 92, 124, 82, 132, 76, 140, 100, 140])
  b.line(rim, [0, 112, 10, 118, 22, 124, 36, 130], 0.8)
  b.line(fold, [4, 126, 14, 130, 26, 134], 0.6)
  b.line(fold, [96, 118, 88, 128, 80, 134], 0.6)
}
