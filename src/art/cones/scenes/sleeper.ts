// A girl has fallen asleep over a book, and a hand reaches in to cover her.
import type { ConeBrush, ConeScene } from '../brush.ts'
import { moved } from '../curves.ts'

const HAIR = { dark: '#2e2440', body: '#4c3e5e', light: '#7a6a92', shine: '#a898bc' }
const SKIN = { body: '#f6e0d4', shade: '#e2bcb0', light: '#fff2ea' }
const HAND = ['#e8c4b4', '#fce4d8', '#9a6a5e'] as const
const LASH = '#2a1820'

export const goodnight: ConeScene = (b) => {
  room(b)
  b.front()
  bedding(b)
  hair(b)
  b.about(50, 64, { turn: -0.22 }, () => face(b))
  ornaments(b)
  curtain(b)
  hand(b)
  glassesAndPen(b)
}

function room(b: ConeBrush): void {
  b.sky(['#120e18', '#1e1824', '#2e2430'])
  b.glow(76, 30, 46, 'rgba(255,214,150,0.35)')
  b.poly('#3a2c2a', [0, 96, 100, 84, 100, 140, 0, 140])
  b.poly('#d8c4a6', [8, 104, 56, 92, 70, 122, 22, 136])
  b.poly('#eadcc2', [44, 98, 96, 90, 100, 118, 56, 128])
  for (let i = 0; i < 7; i++) {
    b.line('#a89074', [14 + 1.6 * i, 108 + 3.6 * i, 50 + 1.6 * i, 98 + 3.6 * i], 0.45)
    b.line('#b8a084', [52 + i, 101 + 3.2 * i, 90 + i, 94 + 3.2 * i], 0.45)
    // Slats at the edge of the room.
    b.poly(i % 2 ? '#7a7e8e' : '#9a9eae', moved([0, 0, 14, -2, 15, 1.6, 0, 3.6], 0, 64 + 4.6 * i))
  }
}

function bedding(b: ConeBrush): void {
  b.poly('#2a2228', [6, 98, 30, 84, 62, 82, 92, 92, 98, 104, 70, 112, 30, 112])
  b.poly('#3c3238', [12, 98, 32, 88, 60, 86, 86, 94, 66, 102, 32, 104])
  b.line('#c8a048', [20, 101, 40, 94, 62, 93], 0.8)
  b.poly('#e8e2d6', [56, 70, 74, 62, 90, 70, 96, 90, 86, 96, 66, 88])
  b.poly('#c8c0b2', [66, 88, 86, 96, 96, 90, 92, 98, 70, 96])
  b.line('#d8b050', [70, 64, 78, 82, 84, 94], 0.9)
}

function hair(b: ConeBrush): void {
  b.poly(HAIR.dark, [16, 50, 22, 30, 36, 18, 54, 16, 70, 24, 80, 38, 82, 56, 76, 74, 66, 86, 50, 90, 34, 88, 22, 78, 16, 64])
  b.poly(HAIR.body, [22, 46, 28, 30, 40, 22, 56, 21, 68, 28, 74, 40, 70, 44, 58, 36, 44, 34, 32, 40])
  for (const [x0, y0, x1, y1] of [
    [30, 30, 22, 54],
    [42, 24, 36, 44],
    [56, 22, 58, 40],
    [66, 28, 72, 46],
  ]) {
    b.line(HAIR.light, [x0, y0, (x0 + x1) / 2 + 1, (y0 + y1) / 2, x1, y1], 0.8)
  }
  b.line(HAIR.shine, [36, 26, 48, 22, 60, 24], 0.8)
}

function face(b: ConeBrush): void {
  b.poly(SKIN.body, [30, 50, 70, 50, 72, 64, 66, 78, 56, 86, 44, 86, 34, 78, 28, 64])
  b.poly(SKIN.shade, [30, 50, 36, 50, 34, 66, 40, 80, 34, 78, 28, 64])
  b.poly(SKIN.light, [56, 56, 68, 55, 68, 66, 60, 66])
  closedEye(b, 40, 1)
  closedEye(b, 60, -1)
  for (const x of [36, 64]) b.ell('#f2a8a0', x, 70, 4, 1.8)
  b.line('#c8888a', [47, 76, 50, 77.4, 53, 76.6], 0.7)
  b.line('#d8a8a4', [50, 69, 50.6, 71], 0.5)
  // The fringe.
  const front = [26, 54, 28, 42, 40, 37, 50, 39, 60, 37, 72, 42, 74, 54]
  b.poly(HAIR.body, [...front, 70, 50, 67, 57, 63, 51, 57, 56, 52, 50, 47, 57, 42, 51, 37, 58, 32, 51])
  b.line(HAIR.light, [40, 40, 38, 52], 0.6)
  b.line(HAIR.light, [50, 40, 50, 54], 0.6)
  b.line(HAIR.light, [60, 40, 62, 52], 0.6)
}

function closedEye(b: ConeBrush, x: number, side: number): void {
  b.line(LASH, [x - 6 * side, 62, x - 2 * side, 65, x + 3 * side, 65.4, x + 6 * side, 63.4], 1)
  for (const t of [0.2, 0.45, 0.7, 0.92]) {
    b.line(LASH, moved([0, 0, -0.4 * side, 1.6], x + side * (12 * t - 6), 62 + 3.2 * Math.sin(Math.PI * t)), 0.5)
  }
  b.line('#c0928a', [x - 4 * side, 58.6, x + 3 * side, 57.6], 0.6)
}

function ornaments(b: ConeBrush): void {
  // The side locks.
  b.poly(HAIR.dark, [18, 56, 26, 52, 28, 70, 24, 86, 18, 80])
  b.poly(HAIR.dark, [74, 50, 82, 54, 84, 72, 78, 84, 74, 70])
  // A pin, a hair stick and a jewel at the throat.
  b.line('#d8dce8', [70, 40, 76, 36], 1.1)
  b.rect('#f8f8fc', 74.6, 36.2, 1.4, 1.4)
  b.line('#8a6a2a', [28, 22, 29, 36, 28, 44], 2.4)
  b.line('#e8c868', [28, 22, 29, 36, 28, 44], 1.3)
  b.poly('#3ac0d0', [25.6, 19, 30, 18, 31, 23, 26.6, 24])
  b.poly('#e8c868', [27, 44, 30, 44, 28.6, 48])
  b.poly('#5ac0b0', [44, 86, 54, 84, 49, 92])
  b.poly('#3a9a8c', [49, 86, 54, 84, 50.6, 90])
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
  b.poly(edge, [64, 26, 74, 22, 82, 26, 80, 34, 72, 36, 66, 32])
  b.poly(skin, [65, 26.6, 74, 23, 81, 27, 79, 33.6, 72, 35, 67, 31.6])
  b.poly(light, [68, 26, 74, 24, 78, 27, 72, 29])
  b.finger([67, 31, 63, 35, 60, 39], 2.6, HAND, nail)
  b.finger([71, 34, 68, 39, 66, 43], 2.6, HAND, nail)
  b.finger([75, 35, 73, 40, 72, 44], 2.5, HAND, nail)
  b.finger([79, 33, 79, 38, 79, 42], 2.3, HAND, nail)
  b.finger([66, 27, 61, 27, 58, 30], 2.6, HAND, nail)
  b.poly('#d8d6e4', [78, 18, 100, 6, 100, 28, 84, 30])
  b.line('#a8a6b8', [82, 20, 98, 12], 0.6)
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
