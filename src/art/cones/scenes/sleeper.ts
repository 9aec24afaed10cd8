// A girl has fallen asleep over her book, and a hand comes to stroke her hair.
import type { ConeBrush, ConeScene } from '../brush.ts'
import { moved, rounded } from '../curves.ts'
import { spindle } from '../pens.ts'

const HAIR = { dark: '#2e2440', body: '#4c3e5e', light: '#7a6a92', shine: '#a898bc' }
const SKIN = { body: '#f6e0d4', shade: '#e2bcb0', light: '#fff2ea' }
const HAND = ['#e8c4b4', '#fce4d8', '#9a6a5e'] as const
const GOWN = { body: '#b8b0dc', light: '#dcd8f4', fold: '#8278b0' }
const LASH = '#2a1820'

export const goodnight: ConeScene = (b) => {
  room(b)

  b.front()
  bedding(b)
  shoulder(b)
  hair(b)
  foldedArm(b)
  b.about(50, 64, { turn: -0.22 }, () => face(b))
  ornaments(b)
  curtain(b)
  hand(b)
  glassesAndPen(b)
}

function room(b: ConeBrush): void {
  b.sky(['#120e18', '#1e1824', '#2e2430'])
  b.glow(46, 44, 70, 'rgba(255,190,140,0.9)')
  b.glow(76, 30, 46, 'rgba(255,214,150,0.35)')
  b.poly('#3a2c2a', [0, 96, 100, 84, 100, 140, 0, 140])

  // The open book.
  b.poly('#6a2028', [4, 106, 98, 92, 104, 122, 58, 133, 20, 140])
  b.poly('#d8c4a6', [8, 104, 56, 92, 70, 122, 22, 136])
  b.poly('#eadcc2', [44, 98, 96, 90, 100, 118, 56, 128])
  for (let i = 0; i < 7; i++) {
    b.line('#a89074', moved([14, 108, 43, 100], 1.6 * i, 3.6 * i), 0.45)
    b.line('#b8a084', moved([52, 101, 90, 94], i, 3.2 * i), 0.45)
  }
  b.line('#a89074', [44, 98, 56, 128], 0.8)
  for (let i = 0; i < 7; i++) b.poly(i % 2 ? '#7a7e8e' : '#9a9eae', moved([0, 0, 14, -2, 15, 1.6, 0, 3.6], 0, 46 + 4.6 * i))
}

function bedding(b: ConeBrush): void {
  b.poly('#2a2228', rounded([6, 98, 30, 84, 62, 82, 92, 92, 98, 104, 70, 112, 30, 112]))
  b.poly('#3c3238', rounded([12, 98, 32, 88, 60, 86, 86, 94, 66, 102, 32, 104]))
  b.line('#c8a048', rounded([16, 101, 40, 109, 70, 107, 92, 100], false), 0.8)
  b.poly('#c8c0b2', rounded([24, 86, 66, 80, 98, 84, 94, 100, 70, 99, 34, 100]))
  b.poly('#e8e2d6', rounded([26, 80, 74, 58, 94, 64, 98, 92, 86, 96, 60, 94, 26, 98]))
  b.line('#d8b050', rounded([86, 66, 91, 80, 88, 94], false), 0.9)
}

function shoulder(b: ConeBrush): void {
  b.poly(GOWN.fold, rounded([-14, 74, 8, 62, 30, 58, 50, 80, 40, 104, -14, 108]))
  b.poly(GOWN.body, rounded([-14, 76, 8, 63, 30, 60, 30, 84, -14, 96]))
}

/** Her cheek lies on it. */
function foldedArm(b: ConeBrush): void {
  b.limb([14, 76, 9, 96, 34, 96, 60, 92], 13, GOWN.body, GOWN.light, GOWN.fold)
  b.line(GOWN.fold, rounded([17, 89, 21, 94, 20, 100], false), 0.7)
  const skin = [SKIN.body, SKIN.light, HAND[2]] as const
  for (let i = 0; i < 4; i++) b.finger(moved([75, 87, 81, 87, 85, 89.6], -0.7 * i, 2.5 * i), 2.4, skin)
  b.poly(HAND[2], rounded([59, 86, 78, 83, 78, 98, 59, 98]))
  b.poly(SKIN.body, rounded([60, 87, 78, 84, 78, 97, 60, 97]))
  for (let i = 0; i < 5; i++) b.ell('#f8f8fc', 64 + 0.4 * i, 86.4 + 2.9 * i, 2.6, 1.9)
}

function hair(b: ConeBrush): void {
  b.poly(
    HAIR.dark,
    rounded([16, 50, 22, 30, 36, 18, 54, 16, 70, 24, 80, 38, 82, 56, 76, 74, 66, 86, 50, 90, 34, 88, 22, 78, 16, 64]),
  )
  b.poly(HAIR.body, rounded([20, 58, 26, 30, 40, 21, 56, 20, 68, 27, 76, 42, 70, 50, 46, 44, 30, 56]))
  for (const [x0, y0, x1, y1] of [
    [32, 28, 22, 54],
    [42, 24, 34, 44],
    [54, 22, 56, 38],
    [64, 26, 72, 46],
  ] as const) {
    b.poly(HAIR.light, spindle([x0, y0, (x0 + 3 * x1) / 4, (y0 + y1) / 2, x1, y1], 0.8))
  }
  b.poly(HAIR.shine, spindle([32, 30, 44, 20, 60, 25], 1.1))
}

function face(b: ConeBrush): void {
  b.poly(SKIN.shade, rounded([28, 44, 72, 44, 72, 64, 68, 77, 54, 86, 46, 86, 32, 77, 28, 64]))
  b.poly(SKIN.body, rounded([33, 55, 72, 53, 72, 64, 68, 77, 54, 85.4, 47, 85, 35, 77, 32, 64]))
  b.ell(SKIN.light, 64, 68, 5, 4)
  for (const [x, side] of [
    [40, 1],
    [60, -1],
  ] as const) {
    b.line(LASH, rounded([x - 6 * side, 62, x - 2 * side, 65, x + 3 * side, 65.4, x + 6 * side, 63.4], false), 1.3)
    for (const t of [0.2, 0.45, 0.7]) {
      b.line(LASH, moved([0, 0, -0.9 * side, 1.8], x + side * (12 * t - 6), 62 + 3.2 * Math.sin(Math.PI * t)), 0.6)
    }
    b.line('#c0928a', [x - 4 * side, 58.6, x + 3 * side, 57.6], 0.6)
    b.ell('#f2a8a0', x - 3 * side, 70.6, 4, 1.8)
  }
  b.line('#c8707a', rounded([47, 76, 50, 77.8, 53, 76.4], false), 0.9)
  b.line('#d8a8a4', [50, 69, 50.6, 71], 0.6)

  // The fringe.
  b.poly(
    HAIR.body,
    [
      26, 54, 28, 42, 40, 37, 50, 39, 60, 37, 72, 42, 74, 54, 70, 50, 67, 57, 63, 51, 57, 56, 52, 50, 47, 57, 42, 51, 37, 58, 32,
      51,
    ],
  )
  b.poly(HAIR.light, spindle([41, 38, 38, 46, 37.5, 55], 0.6))
  b.poly(HAIR.light, spindle([50, 38, 48, 46, 47.5, 54], 0.6))
  b.poly(HAIR.light, spindle([60, 38, 64, 45, 66, 54], 0.6))
}

function ornaments(b: ConeBrush): void {
  // Long locks spill over the pillow.
  b.poly(HAIR.dark, spindle([22, 44, 24, 70, 6, 80], 4.4))
  b.poly(HAIR.body, spindle([25, 48, 24, 78, 36, 98], 3.6))
  b.poly(HAIR.light, spindle([25, 56, 25, 76, 31, 89], 0.7))
  b.poly(HAIR.dark, spindle([76, 42, 78, 72, 90, 86], 4))
  b.poly(HAIR.body, spindle([70, 42, 80, 64, 72, 84], 3))
  b.poly(HAIR.light, spindle([73, 52, 77, 66, 74, 78], 0.6))

  // A pin, a hair stick and a jewel at the throat.
  b.line('#d8dce8', [70, 48, 76, 44], 1.1)
  b.rect('#f8f8fc', 74.6, 44.2, 1.4, 1.4)
  b.line('#8a6a2a', [28, 22, 29, 36, 28, 44], 2.4)
  b.line('#e8c868', [28, 22, 29, 36, 28, 44], 1.3)
  b.poly('#3ac0d0', [25.6, 19, 30, 18, 31, 23, 26.6, 24])
  b.poly('#e8c868', [27, 44, 30, 44, 28.6, 48])
  b.poly('#5ac0b0', [51, 87.6, 61, 85.6, 56, 93.6])
  b.poly('#3a9a8c', [56, 87.6, 61, 85.6, 57.6, 91.6])
}

function curtain(b: ConeBrush): void {
  b.poly('#8a1a26', [62, 0, 100, 0, 100, 60, 92, 48, 84, 28, 74, 14])
  b.poly('#b8283a', [68, 0, 100, 0, 100, 50, 92, 40, 86, 22, 78, 10])
  for (let i = 0; i < 4; i++) {
    const [x, y] = [86 + 2 * i, 8 + 10 * i]
    b.line('#e0b860', moved([-6, 0, 0, 4, 6, 0], x, y), 0.6)
    b.rect('#f0d070', x - 0.6, y + 4.4, 1.4, 1.4)
  }
}

function hand(b: ConeBrush): void {
  const [skin, light, edge] = HAND
  const nail = '#7a6aa0'
  b.poly(edge, [64, 26, 74, 22, 82, 19, 85, 28, 80, 34, 72, 36, 66, 32])
  b.finger([79, 33, 78, 38, 76.5, 41], 2.3, HAND, nail)
  b.finger([75, 34, 72, 40, 69, 43.4], 2.5, HAND, nail)
  b.finger([71, 33, 66, 39, 62.4, 42.4], 2.6, HAND, nail)
  b.finger([67, 31, 62, 35, 58, 38.6], 2.6, HAND, nail)
  b.finger([68, 26, 62, 26.4, 58, 29], 2.6, HAND, nail)
  b.poly(skin, [65, 26.6, 74, 22.8, 82, 20, 84, 28, 79.4, 35, 72, 35.6, 65.6, 32])
  b.poly(light, [68, 26, 74, 24, 78, 27, 72, 29])
  b.poly('#d8d6e4', [78, 18, 100, 6, 100, 28, 84, 30])
  b.line('#a8a6b8', [82, 20, 98, 12], 0.6)
  b.line('#f8f8fc', [78.6, 18.6, 84, 29.4], 1.6)
}

function glassesAndPen(b: ConeBrush): void {
  b.ring('#e0e0e8', 30, 120, 7, 5, 1)
  b.ring('#e0e0e8', 48, 118, 7, 5, 1)
  b.line('#d0d0d8', [37, 119.6, 41, 119], 0.9)
  b.line('#d0d0d8', [55, 117, 62, 112], 0.8)
  b.ell('#fbf6ee', 28, 118, 2.4, 1.2)
  b.ell('#fbf6ee', 46, 116, 2.4, 1.2)
  b.line('#1e3050', [64, 124, 92, 112], 2.2)
  b.line('#4a6a9a', [64, 124, 92, 112], 1.4)
  b.line('#a8c4e8', [64, 123.4, 90, 112.4], 0.4)
}
