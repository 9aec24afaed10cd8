// The siege machine under the castle: asleep, awake, and what is left of it.
import type { TilePen } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { DecorDef } from '../../decor.ts'
import type { Four } from '../lands.ts'

const { floor } = Math

const GRANITE: Four = ['#6e6e7a', '#8e8e9a', '#4a4a56', '#2e2e38']

const BRONZE = ['#b8863c', '#6a4420'] as const
const IRON = ['#4a4c60', '#8c90a8'] as const

/** Its hull lies on its side in a heap of its stones, legs up; the eye has not understood yet. */
function protoRuin(P: TilePen, [base, lit, shade, deep]: Four): void {
  P.shadow(64, 116, 62, 10)
  for (let i = 0; i < 7; i++) P.oval(96 + 3 * (i % 3), 52 - 8 * i, 7 + i, 5 + (i >> 1), `rgba(60, 58, 70, ${0.5 - 0.05 * i})`)
  // Legs point at the sky.
  for (const [hx, hy, kx, ky, fx, fy] of [
    [34, 76, 10, 46, 18, 18],
    [48, 66, 36, 30, 50, 8],
    [92, 70, 118, 48, 108, 24],
    [100, 88, 126, 78, 124, 54],
  ]) {
    P.line(hx, hy, kx, ky, deep, 8)
    P.line(hx + 1, hy, kx + 1, ky, shade, 5)
    P.line(hx + 1, hy, kx + 1, ky, lit, 2)
    P.line(kx, ky, fx, fy, deep, 5)
    P.line(kx + 1, ky, fx + 1, fy, base, 2)
    P.oval(kx + 3, ky + 2, 5, 5, deep)
    P.oval(kx + 3, ky + 2, 4, 4, base)
    P.oval(kx + 2, ky + 1, 1, 1, lit)
  }
  // The hull, torn open on the right.
  P.oval(66, 80, 40, 31, deep)
  P.oval(65, 78, 38, 29, base)
  P.oval(56, 66, 22, 12, lit)
  P.oval(60, 69, 20, 11, base)
  P.arc(65, 78, 33, 24, 0.3, 2.6, shade)
  for (let i = 0; i < 5; i++) P.line(40 + 11 * i, 56 + 2 * i, 36 + 11 * i, 100, shade)
  P.tri([80, 52, 104, 66, 98, 76, 106, 86, 92, 88, 84, 74, 88, 66], deep)
  P.tri([84, 57, 99, 67, 93, 76, 98, 83, 92, 84, 87, 74, 91, 66], '#2a1410')
  for (const [x, y] of [
    [90, 63],
    [94, 72],
    [91, 79],
  ])
    P(x, y, 3, 2, '#ff9a48')
  P.tri([98, 60, 116, 56, 110, 70, 102, 68], base)
  P.tri([98, 60, 116, 56, 112, 60, 100, 64], lit)
  // The eye.
  P.oval(56, 80, 13, 11, deep)
  P.oval(56, 80, 11, 9, '#1a1a22')
  P.oval(56, 81, 7, 5, '#7a1a1a')
  P.oval(57, 81, 3, 2, '#ff4a30')
  P(57, 80, 2, 1, '#ffd0c0')
  P.line(48, 72, 62, 88, '#5a5a6a')
  P.line(62, 88, 66, 84, '#5a5a6a')
  for (let i = 0; i < 34; i++) {
    const d = 2 * hash(i, 3, 262) - 1
    const [x, y, r] = [floor(64 + 56 * d), floor(100 + 15 * hash(i, 4, 262) + 4 * d * d), 4 + floor(5 * hash(i, 5, 262))]
    P.oval(x, y + 1, r, floor(0.7 * r), deep)
    P.oval(x, y, r - 1, floor(0.6 * r), i % 3 ? base : shade)
    P.oval(x - 1, y - 1, floor(0.5 * r), floor(0.3 * r), lit)
  }
}

/** Knee and foot of a leg on the left; those on the right mirror them. */
function legs(P: TilePen, [base, lit, shade, deep]: Four): void {
  for (let i = 0; i < 4; i++) {
    const y = 70 + 10 * i
    for (const [hip, knee, foot] of [
      [30, 4, 2],
      [98, 124, 126],
    ]) {
      P.line(hip, y - 10, knee, y + 14, deep, 6)
      P.line(hip, y - 10, knee, y + 14, shade, 4)
      P.line(hip, y - 10, knee, y + 14, base, 2)
      P.line(knee, y + 14, foot, y + 29, deep, 3)
      P.oval(knee, y + 14, 3, 3, base)
      P.oval(knee - 1, y + 13, 1, 1, lit)
    }
  }
}

/** A gun that looks out of the hull, to the left or to the right. */
function gun(P: TilePen, x: number, y: number, way: 1 | -1, hot: boolean): void {
  const tip = x + 15 * way
  P.oval(x, y, 9, 9, '#1a1a22')
  P.oval(x, y, 7, 7, BRONZE[1])
  P.oval(x, y - 1, 5, 5, BRONZE[0])
  P.line(x, y, tip, y + 7, '#1a1a22', 9)
  P.line(x, y, tip, y + 7, IRON[0], 7)
  P.line(x, y - 2, tip, y + 5, IRON[1], 2)
  P.oval(tip, y + 7, 5, 6, '#1a1a22')
  P.oval(tip, y + 7, 4, 5, BRONZE[0])
  P.oval(tip, y + 7, 2, 3, hot ? '#ff7a2a' : '#14141c')
  if (hot) P.dot(tip, y + 7, '#ffe090')
}

/** The castle on its back: a keep with lit slits between two towers. */
function keep(P: TilePen, [base, lit, shade, deep]: Four, slit: string): void {
  P(37, 25, 54, 24, deep)
  P(38, 28, 52, 20, shade)
  for (let row = 0; row < 4; row++) {
    for (let x = 39 + 4 * (row % 2); x < 86; x += 9) {
      P(x, 29 + 5 * row, 7, 3, (x + row) % 4 ? base : '#7c7c88')
      P(x, 29 + 5 * row, 7, 1, lit)
    }
  }
  for (const x of [38, 47, 56, 65, 74, 83]) {
    P(x, 23, 6, 6, deep)
    P(x + 1, 24, 5, 5, base)
    P(x + 1, 24, 5, 1, lit)
  }
  for (const x of [53, 63, 73]) {
    P(x - 1, 34, 5, 9, deep)
    P(x, 35, 3, 7, slit)
  }
  for (const x of [32, 84]) {
    P(x, 16, 13, 34, deep)
    P(x + 1, 20, 11, 29, shade)
    P(x + 1, 20, 5, 29, base)
    P(x + 1, 20, 2, 29, lit)
    P(x - 1, 15, 15, 6, deep)
    for (const dx of [0, 5, 10]) {
      P(x + dx, 13, 3, 7, base)
      P(x + dx, 13, 3, 1, lit)
    }
    P(x + 5, 27, 3, 7, deep)
    P(x + 5, 28, 2, 5, slit)
    P(x, 43, 13, 2, BRONZE[1])
  }
}

function machine(P: TilePen, asleep: boolean): void {
  const [base, lit, shade, deep] = GRANITE
  const rune = asleep ? '#4a3a5a' : '#c85aff'
  P.shadow(64, 116, 56, 12)
  legs(P, GRANITE)
  // The hull: light falls on it from the upper left.
  P.oval(64, 70, 47, 37, '#1c1c26')
  P.oval(64, 68, 45, 35, deep)
  P.oval(63, 66, 43, 32, shade)
  P.oval(61, 62, 38, 26, base)
  P.oval(55, 56, 27, 16, '#7e7e8a')
  // Its plates, and the runes in their joints.
  for (const [x0, y0, x1, y1, x2, y2] of [
    [44, 50, 34, 66, 38, 90],
    [84, 50, 94, 66, 90, 90],
  ]) {
    P.line(x0, y0, x1, y1, deep, 3)
    P.line(x1, y1, x2, y2, deep, 3)
    P.line(x0, y0, x1, y1, rune)
    P.line(x1, y1, x2, y2, rune)
  }
  for (const [x, y] of [
    [25, 62],
    [29, 80],
    [48, 57],
    [80, 57],
    [98, 80],
    [103, 62],
  ]) {
    P.oval(x, y, 2, 2, deep)
    P(x - 1, y - 1, 2, 2, lit)
  }
  keep(P, GRANITE, asleep ? '#2a2430' : '#ffb050')
  // The eye in its bronze ring.
  P.oval(64, 66, 15, 12, '#1a1a22')
  P.oval(64, 66, 14, 11, BRONZE[1])
  P.oval(63, 65, 13, 10, BRONZE[0])
  P.oval(64, 66, 10, 8, '#1a1a22')
  P.oval(64, 66, 8, 6, asleep ? '#3a1a3a' : '#8a2ac8')
  if (asleep) P(57, 66, 15, 1, '#6a3a6a')
  else {
    P.oval(64, 66, 6, 5, '#c85aff')
    P(63, 62, 3, 9, '#2a0a3a')
    P.oval(60, 63, 2, 1, '#f8e0ff')
  }
  // The furnace behind its teeth.
  P.oval(64, 91, 22, 11, '#1a1a22')
  P.oval(64, 91, 20, 10, BRONZE[1])
  P.oval(64, 90, 19, 9, BRONZE[0])
  P.oval(64, 91, 16, 7, asleep ? '#2a1014' : '#d82a1a')
  P.oval(64, 93, 11, 4, asleep ? '#5a1a1a' : '#ff8a2a')
  if (!asleep) P.oval(64, 94, 6, 2, '#ffe080')
  for (let x = 51; x < 78; x += 6) {
    const h = 5 - Math.abs(x - 63) / 5
    P.tri([x, 84 + Math.abs(x - 63) / 5, x + 5, 84 + Math.abs(x - 63) / 5, x + 2.5, 87 + h], lit)
  }
  gun(P, 31, 72, -1, !asleep)
  gun(P, 97, 72, 1, !asleep)
  if (!asleep) return
  // Birds and grass have taken it for a hill.
  for (const [x, y] of [
    [50, 22],
    [70, 22],
    [22, 54],
    [98, 54],
  ]) {
    P(x, y, 7, 2, '#5f9a3c')
    P(x + 1, y - 1, 3, 1, '#8ac452')
  }
}

export const MACHINE: Readonly<Record<string, DecorDef>> = {
  proto: {
    w: 8,
    h: 5,
    up: 53,
    side: 4,
    draw(P, v) {
      if (v === 'ruin') protoRuin(P, GRANITE)
      else machine(P, v === 'sleep')
    },
    lights: (v) =>
      v === 'ruin'
        ? [
            [56, 28, 26, '#ff4a30', 0.5, true],
            [92, 20, 30, '#ff9a48', 0.34, true],
          ]
        : v === 'sleep'
          ? [[64, 39, 18, '#ff4a30', 0.4, true]]
          : [
              [64, 60, 90, '#ff3020', 0.36, true],
              [64, 39, 34, '#ff4a30', 0.4, true],
              [64, 13, 30, '#c85aff', 0.4, true],
            ],
  },
}
