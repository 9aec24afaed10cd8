// Seven white dancers around a heart with a golden star in it.
import { hash } from '../../../core/math.ts'
import type { ConeBrush, ConeScene } from '../brush.ts'
import { band, scaled, trace } from '../curves.ts'
import { polar, stipple } from '../pens.ts'

const WHITE = '#eceaf8'
const SHADE = '#b8b8dc'

export const chorus: ConeScene = (b) => {
  night(b)
  stage(b)

  b.front()
  star(b)
  const heart = trace(60, (t, i) => {
    const s = 2 * Math.PI * t
    const up = 13 * Math.cos(s) - 5 * Math.cos(2 * s) - 2 * Math.cos(3 * s) - Math.cos(4 * s)
    return [50 + 2.4 * 16 * Math.sin(s) ** 3 + 0.8 * Math.sin(0.9 * i), 58 - 2.6 * up]
  })
  b.line('#8a88c0', heart, 2.4)
  b.line(WHITE, heart, 1.4)
  b.at(16, 40, { turn: -0.5, scale: 1.05, flip: true }, () => dancer(b))
  b.at(38, 26, { turn: -0.25, scale: 0.95 }, () => dancer(b))
  b.at(70, 28, { turn: 0.35, scale: 0.95, flip: true }, () => dancer(b))
  b.at(86, 54, { turn: 0.5, scale: 1.05 }, () => dancer(b))
  b.at(16, 70, { turn: -0.9, flip: true }, () => dancer(b))
  b.at(82, 80, { turn: 0.75 }, () => dancer(b))
  b.at(50, 88, { scale: 1.25 }, () => dancer(b, true))
}

function night(b: ConeBrush): void {
  b.sky(['#1a1630', '#262246', '#2a3266'])
  for (let i = 0; i < 26; i++) {
    const angle = -Math.PI + (i * Math.PI) / 25
    b.line('#2e4a8a', [...polar(50, 64, angle, 52, 70), ...polar(50, 64, angle, 62, 82)], 1.2)
  }
  b.ring('#b8963c', 50, 64, 49, 66, 1.4)
  b.ell('#14122a', 50, 64, 48, 65)

  // The halo.
  stipple(b, 180, 71, [50, 50, 40, 44], (_, radius) => (radius < 22 ? '#8a6a30' : '#3a3050'))
  b.ell('#5a4428', 50, 50, 22, 24)
  b.ell('#8a6a34', 50, 50, 14, 15)
  b.ell('#c09848', 50, 50, 7, 8)
  for (let i = 0; i < 28; i++) {
    const angle = 2 * Math.PI * hash(i, 73, 1)
    b.line(i % 2 ? '#d8b456' : '#a88434', [...polar(50, 50, angle, 6), ...polar(50, 50, angle, 18 + 26 * hash(i, 73, 2))], 0.5)
  }
}

function stage(b: ConeBrush): void {
  const drape = (x: number, width: number, colour: string, phase: number): void => {
    const edge = (side: number): number[] =>
      trace(20, (_, i) => [x + 3 * Math.sin(0.45 * i + phase) + side * width * (1 - i / 26), 140 - 4 * i])
    b.poly(colour, band(edge(-1), edge(1)))
  }
  drape(-6, 22, '#2a3478', 0)
  drape(106, 22, '#2a3478', 1)
  drape(6, 14, '#4a5ab0', 0.6)
  drape(94, 14, '#4a5ab0', 1.8)
  drape(16, 9, '#7a98d8', 1.2)
  drape(84, 9, '#7a98d8', 2.6)
  drape(26, 6, '#a8c0ec', 2)
  drape(74, 6, '#a8c0ec', 0.4)
  b.poly('#3a4aa0', [20, 140, 34, 112, 44, 100, 56, 100, 66, 112, 80, 140])
  b.poly('#6a84d0', [30, 140, 40, 116, 48, 106, 52, 106, 60, 116, 70, 140])
  b.ell('#c8d0f0', 50, 134, 10, 12)
  b.ell('#e8ecfa', 50, 136, 6, 8)
}

function star(b: ConeBrush): void {
  const spikes = (length: number, width: number, first: number, colour: string): void => {
    for (let i = 0; i < 4; i++) {
      const angle = first + (i * Math.PI) / 2
      const shoulder = (side: number) => polar(50, 50, angle + side * Math.atan2(1, 0.4), width * Math.hypot(1, 0.4))
      b.poly(colour, [50, 50, ...shoulder(1), ...polar(50, 50, angle, length, 1.1 * length), ...shoulder(-1)])
    }
  }
  spikes(38, 3.4, -Math.PI / 2, '#b08a34')
  spikes(24, 2.6, -Math.PI / 4, '#c89c40')
  spikes(30, 2.2, -Math.PI / 2, '#f0c860')
  spikes(18, 1.8, -Math.PI / 4, '#f4d070')
  for (let i = 0; i < 8; i++) {
    const angle = (i * Math.PI) / 4 + 0.2
    b.poly('#fce890', [50, 50, ...polar(50, 50, angle, 6), ...polar(50, 50, angle + 0.5, 4)])
  }
  b.ell('#5a4428', 50, 50, 1.6, 1.6)
}

/** Around the neck at (0, 0). Only one shows her long legs. */
function dancer(b: ConeBrush, legs = false): void {
  b.poly(WHITE, [-1.6, 0, 1.6, 0, 2.4, 8, 1, 14, 3.2, 24, 1.2, 24, 0, 16, -1.2, 24, -3.2, 24, -1, 14, -2.4, 8])
  b.poly(SHADE, [0.5, 1, 1.6, 0, 2.4, 8, 1, 14, 3.2, 24, 1.2, 24, 0.6, 15])
  if (legs) {
    b.poly(WHITE, [-1.6, 22, 1.6, 22, 2.4, 40, 0.4, 60, -0.4, 60, -2.4, 40])
    b.poly(SHADE, [0.4, 24, 1.6, 22, 2.4, 40, 0.4, 60])
  }
  const arm = [-1.6, 2, -6, -1, -10, -4, -10.6, -2.6, -6, 1.6, -2.2, 6]
  b.poly(WHITE, arm)
  b.poly(WHITE, scaled(arm, 0, 0, -1, 1))

  // The head, under a crest of flame.
  b.ell(WHITE, 0, -3, 2.8, 3)
  b.ell(SHADE, 0.9, -2.4, 1.4, 2)
  b.poly('#f8f6ff', [-2.2, -5, -0.6, -10, 0.4, -8, 1.6, -13, 2.2, -5, 0, -3.6])
  b.poly('#d8d4f0', [0.4, -8, 1.6, -13, 2.2, -5, 0.6, -5])
}
