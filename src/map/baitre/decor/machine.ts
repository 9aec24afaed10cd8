// The siege machine under the castle: asleep, awake, and what is left of it.
import type { TilePen } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { DecorDef } from '../../decor.ts'
import type { Four } from '../lands.ts'

const { floor } = Math

const GRANITE: Four = ['#6e6e7a', '#8e8e9a', '#4a4a56', '#2e2e38']

/** A heap of its stones, highest in the middle. */
function protoRuin(P: TilePen, [base, lit, shade, deep]: Four): void {
  P.shadow(64, 116, 62, 10)
  for (const [x0, y0, x1, y1, x2, y2] of [
    [6, 92, 22, 74, 30, 84],
    [122, 98, 108, 78, 100, 90],
  ]) {
    P.line(x0, y0, x1, y1, shade, 4)
    P.line(x1, y1, x2, y2, deep, 3)
  }
  P.line(16, 120, 34, 110, shade, 3)
  P.oval(64, 96, 56, 22, deep)
  P.oval(64, 90, 50, 26, shade)
  for (let i = 0; i < 70; i++) {
    const [a, b] = [hash(i, 3, 262), hash(i, 4, 262)]
    const d = 2 * a - 1
    const top = 100 - 58 * (1 - d * d)
    const [x, y, r] = [64 + 54 * d, top + b * (114 - top), 3 + floor(7 * hash(i, 5, 262))]
    P.oval(x, y + 1, r, 0.7 * r, deep)
    P.oval(x, y, r - 1, 0.6 * r, i % 3 ? base : shade)
    P.oval(x - 1, y - 1, 0.5 * r, 0.3 * r, lit)
  }
  P(40, 40, 24, 8, shade)
  P(42, 38, 20, 3, base)
  P(48, 32, 6, 8, shade)
  P(49, 30, 4, 2, lit)
  P.oval(78, 58, 9, 7, '#1a1a22')
  P.oval(78, 58, 6, 4, '#3a2a3e')
  P.line(72, 54, 84, 63, deep)
  for (let i = 0; i < 12; i++) P.oval(16 + floor(96 * hash(i, 6, 262)), 108 + floor(14 * hash(i, 7, 262)), 2, 1, deep)
}

function machine(P: TilePen, asleep: boolean): void {
  const [base, lit, shade, deep] = GRANITE
  for (let i = 0; i < 4; i++) {
    const y = 70 + 10 * i
    for (const [hip, knee, foot] of [
      [30, 4, 2],
      [98, 124, 126],
    ]) {
      P.line(hip, y - 10, knee, y + 14, shade, 4)
      P.line(knee, y + 14, foot, y + 30, deep, 3)
    }
  }
  P.oval(64, 70, 46, 36, deep)
  P.oval(64, 66, 44, 33, base)
  P.oval(56, 52, 26, 14, lit)
  for (let i = 0; i < 6; i++) P(26 + 13 * i, 70, 8, 2, shade)
  P(40, 34, 48, 14, shade)
  P(44, 30, 40, 6, base)
  for (const x of [46, 62, 78]) {
    P(x, 24, 6, 8, shade)
    P(x + 1, 22, 4, 2, lit)
  }
  P.oval(64, 92, 16, 8, shade)
  P.oval(64, 92, 10, 5, asleep ? '#4a1a1a' : '#ff3a2a')
  P(62, 90, 3, 2, asleep ? '#6a2a2a' : '#ffd0c0')
  P.oval(64, 66, 10, 8, '#1a1a22')
  P.oval(64, 66, 7, 5, asleep ? '#3a1a3a' : '#c85aff')
  for (let i = 0; i < 12; i++) P(20 + floor(88 * hash(i, 1, 261)), 50 + floor(40 * hash(i, 2, 261)), 3, 1, deep)
}

export const MACHINE: Readonly<Record<string, DecorDef>> = {
  proto: {
    w: 8,
    h: 5,
    up: 53,
    draw(P, v) {
      if (v === 'ruin') protoRuin(P, GRANITE)
      else machine(P, v === 'sleep')
    },
    lights: (v) =>
      v === 'ruin' || v === 'sleep'
        ? []
        : [
            [64, 39, 34, '#ff4a30', 0.4, true],
            [64, 13, 30, '#c85aff', 0.4, true],
          ],
  },
}
