// The siege machine under the castle: asleep, awake, and what is left of it.
import type { TilePen } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { DecorDef } from '../../decor.ts'
import type { Four } from '../lands.ts'

const { floor } = Math

const GRANITE: Four = ['#6e6e7a', '#8e8e9a', '#4a4a56', '#2e2e38']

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

function machine(P: TilePen, asleep: boolean): void {
  const [base, lit, shade, deep] = GRANITE
  P.shadow(64, 116, 56, 12)
  legs(P, GRANITE)
  P.oval(64, 70, 46, 36, deep)
  P.oval(64, 66, 44, 33, base)
  P.oval(64, 52, 26, 14, lit)
  P.oval(66, 55, 24, 12, base)
  P.arc(64, 66, 40, 29, 0.2, 2.9, shade)
  for (let i = 0; i < 6; i++) {
    P(26 + 13 * i, 70, 8, 2, shade)
    P(26 + 13 * i, 72, 8, 1, lit)
  }
  P(40, 34, 48, 14, shade)
  P(40, 47, 48, 1, deep)
  P(44, 30, 40, 6, base)
  P(44, 30, 40, 1, lit)
  for (let x = 44; x < 86; x += 8) P(x, 39, 3, 5, deep)
  for (const x of [46, 62, 78]) {
    P(x, 24, 6, 8, shade)
    P(x, 24, 2, 8, base)
    P(x + 1, 22, 4, 2, lit)
  }
  P.oval(64, 92, 18, 10, deep)
  P.oval(64, 92, 16, 8, shade)
  P.oval(64, 92, 10, 5, asleep ? '#4a1a1a' : '#ff3a2a')
  if (asleep) P.oval(64, 92, 3, 2, '#d8382a')
  P(62, 90, 3, 2, asleep ? '#ff8a70' : '#ffd0c0')
  P.oval(64, 66, 10, 8, '#1a1a22')
  P.oval(64, 66, 7, 5, asleep ? '#3a1a3a' : '#c85aff')
  if (!asleep) P.oval(62, 64, 2, 1, '#f0c8ff')
  for (let i = 0; i < 12; i++) P(20 + floor(88 * hash(i, 1, 261)), 50 + floor(40 * hash(i, 2, 261)), 3, 1, deep)
  if (!asleep) return
  // Birds and grass have taken it for a hill.
  for (const [x, y] of [
    [50, 29],
    [70, 29],
    [30, 49],
    [94, 50],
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
