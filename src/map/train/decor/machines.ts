// The machines of the test car, and those that one plays with.
import { OUT, type TilePen } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { DecorDef, Variant } from '../../decor.ts'
import * as c from './palette.ts'

const { floor } = Math

interface Terminal {
  readonly glow: string
  screen(P: TilePen, glow: string): void
}

const TERMINALS: Readonly<Record<string, Terminal | undefined>> = {
  jade: {
    glow: '#4ef0a0',
    screen(P, glow) {
      P.tri([8, -12, 11, -8, 8, -4, 5, -8], '#2aa070')
      P.tri([8, -10, 10, -8, 8, -6, 6, -8], glow)
      P.dot(7, -9, '#e8fff4')
    },
  },
  yurm: {
    glow: '#ffd471',
    screen(P, glow) {
      P.tri([8, -12, 11, -9, 8, -5, 5, -9], '#a8782a')
      P.tri([8, -12, 8, -5, 5, -9], glow)
      P.dot(7, -9, '#fff4c8')
      P(4, -4, 8, 1, '#5cff8a')
    },
  },
  hd: {
    glow: '#ff7a5a',
    screen(P, glow) {
      P(4, -10, 8, 3, '#3a4258')
      P(4, -7, 8, 2, '#c8d4f0')
      P(4, -7, 8, 1, '#ffd890')
      for (const x of [5, 8, 10]) P.dot(x, -11, glow)
      P.dot(6, -9, '#ff3a2a')
      P.dot(9, -9, '#ff3a2a')
      P(4, -4, 8, 1, '#5cff8a')
    },
  },
  range: {
    glow: '#ff7ad8',
    screen(P, glow) {
      for (let row = 0; row < 4; row++) {
        P(4, -12 + 2 * row, 8, 1, '#3a2a5a')
        P.dot(4, -12 + 2 * row, '#7a6a9a')
        P.dot(7, -12 + 2 * row, '#5ad8ff')
      }
      P(10, -8, 2, 1, glow)
    },
  },
  warp: {
    glow: '#c88aff',
    screen(P, glow) {
      P(4, -12, 8, 6, glow)
      P(5, -11, 6, 4, '#d8a840')
      P(5, -11, 6, 1, '#ffe08a')
      P(7, -9, 2, 1, '#fff4c8')
      P(4, -4, 8, 1, '#e8e4ff')
    },
  },
}

const TEXT: Terminal = {
  glow: '#5ad8ff',
  screen(P, glow) {
    for (const [i, w] of [6, 4, 7, 3].entries()) P(4, -12 + 2 * i, w, 1, i % 2 ? '#2f6f86' : glow)
    P(8, -4, 2, 1, '#e8f8ff')
  },
}

const terminal = (v: Variant): Terminal => TERMINALS[String(v)] ?? TEXT
export const MACHINES: Readonly<Record<string, DecorDef>> = {
  modeterm: {
    w: 1,
    h: 1,
    up: 21,
    draw(P, v) {
      const { glow, screen } = terminal(v)
      P.shadow(8, 14, 7, 2)
      P.box(1, 6, 14, 2, 6, '#2a2238', '#1a1424', c.purpleHi)
      P(2, -16, 12, 22, '#120e1a')
      P(2, -16, 1, 22, c.purple)
      P(13, -16, 1, 22, c.purple)
      P(3, -14, 10, 12, '#05080c')
      P(3, -14, 10, 1, glow)
      screen(P, glow)
      P(3, 0, 10, 4, '#1a1424')
      for (let i = 0; i < 4; i++) P(4 + 2 * i, 1, 1, 2, i % 2 ? c.pink : glow)
      P(12, -19, 1, 4, c.purpleHi)
      P.dot(12, -20, c.pink)
    },
    lights: (v) => [[8, -7, 24, terminal(v).glow, 0.34, true]],
  },
  labdesk: {
    w: 2,
    h: 1,
    up: 13,
    draw(P) {
      P.shadow(16, 14, 15, 2)
      P.box(0, 1, 32, 4, 9, '#e8eef4', '#aeb9c8', '#ffffff')
      P(0, 8, 32, 1, '#8a97a8')
      P(13, 7, 6, 2, c.gold)
      P(3, -12, 13, 12, '#18202e')
      P(4, -11, 11, 9, '#16528c')
      for (const [i, w] of [8, 5, 9, 6].entries()) P(5, -10 + 2 * i, w, 1, i % 2 ? '#6ac0f0' : '#d8f4ff')
      P(8, 0, 3, 2, '#5c6780')
      P(20, -6, 8, 9, '#7c8798')
      P(20, -6, 8, 1, '#b4becc')
      P(22, -4, 4, 5, '#142430')
      P(23, -3, 2, 3, '#5ad8ff')
      P(18, 2, 1, 1, '#5cff8a')
      P(30, 2, 1, 1, '#ffb050')
      P(13, 2, 4, 1, '#2a3444')
    },
    lights: () => [
      [9, -7, 18, '#5ab8ff', 0.3],
      [24, -2, 12, '#5ad8ff', 0.3, true],
    ],
  },
  codedesk: {
    w: 2,
    h: 1,
    up: 13,
    draw(P) {
      P.shadow(16, 14, 15, 2)
      P.box(0, 2, 32, 4, 8, '#3a4a74', c.navyDk, '#6a7eb0')
      P(0, 10, 32, 1, c.navy)
      for (const [i, x] of [0, 11, 22].entries()) {
        const y = i === 1 ? -12 : -9
        P(x + 4, y + 9, 2, 3, '#141a2c')
        P(x, y, 10, 10, '#10162a')
        P(x + 1, y + 1, 8, 8, '#061410')
        for (let row = 0; row < 4; row++) {
          P(x + 2 + (row % 2), y + 1 + 2 * row, 1 + floor(5 * hash(row, i, 37)), 1, row % 3 ? '#3ad880' : '#b8ffd0')
        }
      }
      P(9, 3, 13, 2, '#c8d0e0')
      for (let x = 10; x < 21; x += 2) P.dot(x, 3, '#6a7488')
    },
    lights: () => [[16, -6, 24, '#5affa0', 0.2]],
  },
  target: {
    w: 1,
    h: 1,
    up: 12,
    draw(P) {
      P.shadow(8, 14, 5, 2)
      P(7, 6, 2, 8, c.chromeDk)
      P(4, 12, 8, 2, c.chromeDk)
      P(4, 12, 8, 1, c.chrome)
      P(3, -2, 10, 10, '#8c95a6')
      P(3, -2, 10, 1, '#c0c8d6')
      P(12, -1, 1, 9, '#5f6879')
      P(1, 0, 2, 5, '#747d8e')
      P(13, 0, 2, 5, '#747d8e')
      P.oval(8, -7, 4, 4, '#8c95a6')
      P.oval(7, -8, 2, 2, '#b4bccb')
      for (const [y, r] of [
        [-7, 2],
        [3, 3],
      ]) {
        P.oval(8, y, r, r, '#f0c83c')
        P.ring(8, y, r, r, '#d83a3a')
        P.dot(8, y, '#d83a3a')
      }
      P(10, -4, 2, 1, '#4c5464')
      P(4, 6, 2, 1, '#4c5464')
      P(11, 0, 1, 2, '#4c5464')
    },
  },
  arcadecab: {
    w: 1,
    h: 1,
    up: 25,
    draw(P) {
      P.shadow(8, 14, 7, 2)
      P(1, -24, 14, 37, c.purple)
      P(1, -24, 1, 37, c.purpleHi)
      P(14, -24, 1, 37, c.purpleDk)
      P(2, -23, 12, 5, c.pinkDk)
      P(2, -23, 12, 4, c.pink)
      for (let x = 3; x < 13; x += 3) P(x, -22, 2, 2, '#fff0f8')
      P(2, -17, 12, 11, '#0c0818')
      P(3, -16, 10, 9, '#143a6a')
      P(3, -9, 10, 2, '#2a8a5a')
      P(5, -12, 3, 3, '#ffd040')
      P(9, -14, 2, 2, '#ff5a5a')
      P(11, -11, 2, 2, '#ff5a5a')
      P.box(1, -5, 14, 4, 3, '#3a2a54', c.purpleDk, c.purpleHi)
      P(4, -6, 1, 3, c.chrome)
      P(3, -8, 3, 2, '#ff3a4a')
      P(9, -4, 2, 2, '#5ad8ff')
      P(12, -4, 2, 2, '#ffd040')
      P(5, 3, 6, 5, '#1c1428')
      P(7, 4, 2, 3, c.gold)
      P(1, 12, 14, 1, OUT)
    },
    lights: () => [
      [8, -21, 16, '#ff8ac0', 0.4, true],
      [8, -11, 16, '#5ab0ff', 0.3],
    ],
  },
}
