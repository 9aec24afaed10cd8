// A white horned beast in a forest glade, and five spears that point at it.
import { hash } from '../../../core/math.ts'
import type { ConeBrush, ConeScene } from '../brush.ts'
import { alongBow, arc, type Bow, band, each, moved } from '../curves.ts'
import { polar, scatter } from '../pens.ts'

const BEAST = { body: '#f6ecd8', light: '#fffaf0', shade: '#d2c2a0', dark: '#a8946e', edge: '#6a5640', gold: '#e8c860' }

export const arrows: ConeScene = (b) => {
  b.sky(['#080c0a', '#101814', '#18221c'])
  canopy(b)
  clearing(b)
  trees(b)
  mound(b)

  b.front()
  b.about(50, 84, { scale: 1.14 }, () => {
    body(b)
    head(b)
    mane(b)
  })
  spear(b, -6, 98, 26, 86)
  spear(b, 26, 150, 34, 118)
  spear(b, 106, 108, 84, 96)
  spear(b, 80, 150, 70, 120)
  spear(b, -4, 130, 18, 116)
  for (const [x, y] of each([10, 40, 18, 128, 72, 130], 2)) {
    b.ell('#5a78c8', x, y, 3.4, 2.8)
    b.ell('#8aa8e8', x, y, 2.6, 2.1)
    b.ell('#e8f0ff', x - 0.3, y - 0.3, 1.4, 1.1)
  }
}

function canopy(b: ConeBrush): void {
  for (const [x, y, r] of each([8, 14, 16, 24, 8, 12, 4, 40, 14, 20, 30, 10, 12, 62, 11, 34, 18, 8], 3)) {
    b.ell('#0c1410', x, y, r, 0.8 * r)
    b.ell('#121c16', x + 0.2 * r, y - 0.2 * r, 0.6 * r, 0.45 * r)
  }
  scatter(9, 7, [4, 8, 30, 50], (x, y, i) => b.ell(i % 3 ? '#6a2a1c' : '#a8502a', x, y, 0.7, 0.7))
}

function clearing(b: ConeBrush): void {
  // The light on the ground.
  b.ell('#6a5a2a', 50, 84, 48, 26)
  b.ell('#c8a440', 50, 83, 45, 23)
  b.ell('#e2c25a', 51, 81, 38, 18)
  b.ell('#f0d878', 53, 78, 26, 11)
  scatter(14, 9, [14, 66, 72, 30], (x, y) => b.rect('#d8b44c', x, y, 1.2, 0.8))

  // The pool.
  b.ell('#24686a', 42, 104, 54, 17)
  b.ell('#2e8482', 40, 101, 46, 11)
  b.ell('#3e9a94', 36, 99, 30, 6)
  for (let i = 0; i < 10; i++) {
    const [x, y] = [6 + 72 * hash(i, 11, 2), 96 + 14 * hash(i, 11, 1)]
    b.line('#5ab0a8', [x, y, x + 6 + 6 * hash(i, 11, 3), y], 0.6)
  }

  // The near bank.
  b.poly('#18241a', [0, 112, 18, 104, 40, 110, 62, 104, 84, 110, 100, 104, 100, 140, 0, 140])
  b.poly('#223222', [0, 124, 26, 116, 52, 124, 76, 116, 100, 122, 100, 140, 0, 140])
  scatter(26, 13, [0, 108, 100, 32], (x, y, i) =>
    b.line(i % 2 ? '#3a4c34' : '#2e3e2a', moved([-2, 1.5, -0.5, -1.5, 0.5, 1.2, 2, -1], x, y), 0.6),
  )
}

function trees(b: ConeBrush): void {
  const bark = '#2a2218'
  const trunk = [95, 140, 91, 104, 87, 76, 81, 56, 77, 36]
  b.line(bark, trunk, 3.2)
  b.line('#4a3a26', moved(trunk, -1, 0), 1.4)
  b.line(bark, [86, 76, 97, 63], 2)
  b.line(bark, [82, 60, 70, 50], 1.8)
  b.line(bark, [90, 100, 99, 92], 1.6)
  for (const [x, y, r] of each([72, 22, 18, 94, 32, 13, 58, 38, 10, 90, 56, 14, 99, 78, 9, 10, 112, 15, 27, 122, 9], 3)) {
    pine(b, x, y, r)
    if (r > 12) pine(b, x + 0.15 * r, y - 0.5 * r, r * 0.6)
  }
}

function pine(b: ConeBrush, x: number, y: number, r: number): void {
  const dome = (cx: number, cy: number, rx: number, ry: number): number[] => arc(cx, cy, rx, ry, Math.PI, 2 * Math.PI)
  const high = 0.72 * r
  b.poly('#b89a54', dome(x, y + 0.8, r + 1.2, high + 1.2))
  b.poly('#e0c878', dome(x - 0.1 * r, y - 0.2, r + 0.6, high + 0.6))
  b.poly('#22382a', dome(x, y, r, high))
  for (let q = 1; q <= 3; q++) {
    b.line(q === 1 ? '#5a7c50' : '#3e5e40', dome(x, y - 0.08 * r * q, r * (1 - 0.22 * q), high * (1 - 0.24 * q)), 0.8)
  }
  for (let n = 0; n < Math.round(1.4 * r); n++) {
    const out = 0.35 + 0.55 * hash(n, r, 2)
    const [nx, ny] = polar(x, y, Math.PI * (1.08 + 0.84 * hash(n, r, 1)), r * out, high * out)
    b.line('#2e4a34', [nx, ny, nx + 1, ny + 1.2], 0.5)
  }
  b.rect('#142016', x - r, y - 0.4, 2 * r, 1.4)
  for (let n = -3; n <= 3; n++) b.ell('#1a2c20', x + 0.28 * r * n, y + 0.8, 0.15 * r, 0.11 * r)
}

function mound(b: ConeBrush): void {
  b.ell('#2a4488', 88, 92, 6, 3.4)
  b.ell('#3a58a0', 93, 88, 9, 6)
  b.ell('#4a6cb8', 92, 86, 6, 3.6)
  b.line('#8aa8e8', [86, 88, 90, 84, 96, 85, 97, 89, 93, 91, 91, 88], 0.7)
}

function body(b: ConeBrush): void {
  for (const farLeg of [
    [42, 82, 40, 92, 41, 102, 38, 118],
    [62, 84, 66, 98, 62, 114],
  ]) {
    b.line(BEAST.dark, farLeg, 4)
    b.line(BEAST.shade, farLeg, 2.2)
  }
  b.poly(BEAST.body, [38, 58, 46, 52, 56, 64, 66, 66, 70, 74, 68, 84, 58, 88, 44, 88, 38, 78])
  b.poly(BEAST.shade, [40, 80, 46, 86, 58, 86, 66, 82, 68, 84, 58, 88, 44, 88, 38, 78])
  b.poly(BEAST.light, [46, 54, 56, 64, 66, 66, 68, 69, 56, 66, 47, 57])
  b.line(BEAST.edge, [46, 70, 52, 76, 60, 76], 0.6)
  b.line(BEAST.edge, [60, 70, 64, 76], 0.5)
  b.line(BEAST.shade, [42, 66, 44, 76], 0.9)

  // The near legs, and all four hooves.
  b.line(BEAST.body, [47, 84, 48, 94, 50, 102, 48, 120], 4.6)
  b.line(BEAST.body, [66, 82, 72, 96, 70, 116], 4.6)
  b.line(BEAST.shade, [49, 86, 50, 94, 51, 102, 49, 118], 1.2)
  b.line(BEAST.shade, [68, 84, 73, 96, 71, 114], 1.2)
  b.line(BEAST.edge, [46, 94, 49, 95], 0.5)
  b.line(BEAST.edge, [70, 96, 73, 97], 0.5)
  for (const [x, y] of each([38, 119, 48, 121, 62, 115, 70, 117], 2)) {
    b.rect('#3a2c20', x - 2.2, y - 1, 4.4, 2.4)
    b.rect(BEAST.gold, x - 2.4, y - 2, 4.8, 1)
  }
}

function head(b: ConeBrush): void {
  b.poly(BEAST.body, [36, 46, 42, 38, 50, 38, 58, 44, 60, 49, 54, 50, 50, 52, 44, 58, 38, 60, 34, 54])
  b.poly(BEAST.shade, [44, 50, 54, 50, 50, 52, 44, 58, 40, 58])
  b.poly(BEAST.light, [42, 40, 50, 39, 56, 44, 48, 42])
  b.poly(BEAST.body, [40, 40, 36, 32, 44, 38])
  b.poly(BEAST.shade, [40, 39, 38, 34, 42, 38])

  // The horn.
  b.poly('#fbf4e4', [45, 41, 50, 41, 70, 10])
  for (let n = 0; n < 7; n++) {
    const t = 0.12 + 0.12 * n
    const half = 2.4 * (1 - t)
    b.line(BEAST.dark, moved([-half, 0.4, 0.6 * half, -0.8], 47.5 + 22.5 * t, 41 - 31 * t), 0.45)
  }
}

function mane(b: ConeBrush): void {
  lock(b, [45, 64, 38, 72, 40, 85], 3.8, 1.2)
  lock(b, [42, 60, 33, 68, 30, 80], 4.2, -1.4)
  lock(b, [40, 56, 29, 62, 24, 73], 4.4, 1.6)
  lock(b, [40, 51, 27, 55, 17, 64], 4.8, -1.8)
  lock(b, [41, 46, 28, 45, 15, 53], 5, 2)
  lock(b, [43, 42, 31, 37, 20, 43], 4.4, 1.6)
  lock(b, [45, 39, 36, 30, 27, 31], 3.4, 1.2)
  lock(b, [47, 38, 42, 31, 39, 25], 2.6, 0.8)

  // The tail.
  lock(b, [68, 79, 78, 82, 84, 90], 3, 1)
  lock(b, [69, 75, 82, 70, 91, 75], 3.4, -1.2)
  lock(b, [67, 71, 76, 61, 88, 58], 3.8, 1.4)
}

function lock(b: ConeBrush, bow: Bow, width: number, wave: number): void {
  const half = (t: number): number => width * (1 - t) ** 0.75 * (0.55 + 0.45 * Math.sin((Math.min(1, 3 * t) * Math.PI) / 2))
  const along = (aside: number): number[] => alongBow(bow, 14, (t) => Math.sin(1.6 * Math.PI * t) * wave + aside * half(t))
  b.poly(BEAST.body, band(along(1), along(-1)))
  b.poly(BEAST.shade, band(along(0), along(-1)))
  b.line(BEAST.light, along(0.5).slice(2, 20), 0.45)
}

function spear(b: ConeBrush, x0: number, y0: number, x1: number, y1: number): void {
  const end = -Math.hypot(x1 - x0, y1 - y0)
  b.at(x1, y1, { turn: Math.atan2(y1 - y0, x1 - x0) }, () => {
    b.line('#5a4836', [end, 0, -13, 0], 2.8)
    b.line('#9a8462', [end, 0.4, -13, 0.4], 1)
    for (const x of [-16, -19]) b.line(BEAST.gold, [x, -1.6, x, 1.6], 0.8)
    b.poly(BEAST.body, [0, 0, -13, 4.8, -16, 0, -13, -4.8])
    b.poly(BEAST.shade, [0, 0, -16, 0, -13, -4.8])
    b.line(BEAST.dark, [-1.5, 0, -15, 0], 0.5)
  })
}
