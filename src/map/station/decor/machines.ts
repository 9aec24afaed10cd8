// The station's machinery.
import { OUT, type TilePen } from '../../../art/tile-pen.ts'
import type { DecorDef } from '../../decor.ts'
import * as c from './palette.ts'

/** An upright cylinder whose bottom lies at `y + h`. */
function tank(P: TilePen, x: number, y: number, w: number, h: number, colour = c.steel): void {
  const r = Math.floor(w / 2)
  P(x, y, w, h, colour)
  P(x, y, 2, h, c.steelHi)
  P(x + w - 2, y, 2, h, c.steelDk)
  P.oval(x + r, y, r - 1, 2, c.steelHi)
  P.oval(x + r, y, r - 3, 1, colour)
  P(x, y + h - 1, w, 1, OUT)
}

export const MACHINES: Readonly<Record<string, DecorDef>> = {
  reactor: {
    w: 2,
    h: 2,
    up: 24,
    draw(P) {
      P.shadow(16, 30, 15, 2)
      P(2, 4, 28, 26, '#2a3040')
      P(2, 4, 28, 2, c.steel)
      P(2, 4, 1, 26, c.steel)
      P(8, -24, 16, 32, c.steel)
      P(8, -24, 3, 32, c.steelHi)
      P(21, -24, 3, 32, c.steelDk)
      P.oval(16, -23, 7, 1, c.steelHi)
      for (let y = -18; y < 8; y += 6) P(8, y, 16, 1, '#2a3040')
      P(11, -14, 10, 18, '#3a1a08')
      P(12, -13, 8, 16, '#ff7a20')
      P(13, -11, 6, 12, '#ffd0a0')
      P(15, -9, 2, 8, '#ffffff')
      for (const x of [3, 23]) {
        P(x, 9, 6, 11, c.steelDk)
        P(x, 9, 6, 1, c.steelHi)
        P(x + 2, 12, 2, 2, c.green)
        P(x + 1, 16, 4, 1, '#1a2030')
      }
      P(11, 11, 10, 9, '#1a2030')
      for (let y = 13; y < 19; y += 2) P(12, y, 8, 1, '#4a566e')
      P(2, 24, 28, 3, c.yellow)
      for (let x = 3; x < 30; x += 4) P(x, 24, 2, 3, '#2a2a30')
      P(2, 29, 28, 1, OUT)
    },
    lights: () => [[16, -5, 54, '#ff8a30', 0.55, true]],
  },
  liftcolumn: {
    w: 4,
    h: 3,
    up: 70,
    draw(P) {
      P.shadow(32, 41, 31, 6)
      P.oval(32, 38, 30, 9, '#5a667a')
      P.oval(32, 36, 30, 9, '#8a96aa')
      P.ring(32, 36, 30, 9, c.white)
      P.oval(32, 36, 24, 6, '#6a768a')
      const rings = [
        [-4, 32, '#a87c24'],
        [-5, 32, '#e0b030'],
        [-6, 31, '#ffe080'],
      ] as const
      for (const [y, r, colour] of rings) P.arc(32, y, r, 8, Math.PI, 2 * Math.PI, colour)
      P(14, -68, 36, 104, c.white)
      P(14, -68, 6, 104, c.whiteHi)
      P(43, -68, 7, 104, c.whiteDk)
      P.oval(32, 35, 18, 3, c.whiteDk)
      P(27, -68, 10, 103, '#1c2640')
      P(27, -68, 1, 103, '#0c1224')
      P(31, -68, 2, 103, c.yellow)
      for (const y of [-52, -20, 12]) {
        P(14, y, 36, 4, c.steel)
        P(14, y, 36, 1, c.steelHi)
        P(17, y + 1, 3, 2, c.cyan)
        P(44, y + 1, 3, 2, c.orange)
      }
      for (const [y, r, colour] of rings) P.arc(32, y, r, 8, 0, Math.PI, colour)
      P.oval(32, -67, 19, 2, c.steel)
      P.oval(32, -68, 19, 2, c.steelHi)
    },
    lights: () => [[32, -10, 60, '#ffe080', 0.26]],
  },
  scanner: {
    w: 4,
    h: 3,
    up: 60,
    draw(P) {
      P.oval(32, 30, 28, 14, 'rgba(60, 220, 255, 0.18)')
      P.ring(32, 30, 28, 14, '#7fe4ffb0')
      P.ring(32, 30, 20, 10, '#7fe4ff80')
      P.ring(32, 30, 10, 5, '#7fe4ff80')
      for (let i = 0; i < 6; i++) P.line(14 + 7 * i, -12, 6 + 10 * i, 30, 'rgba(127, 228, 255, 0.16)')
      P(29, -60, 6, 27, c.steel)
      P(29, -60, 2, 27, c.steelHi)
      P(8, -34, 48, 22, c.white)
      P(8, -34, 48, 2, c.whiteHi)
      P(53, -32, 3, 20, c.whiteDk)
      P(8, -14, 48, 2, c.cyan)
      P(12, -29, 12, 8, c.navy)
      P(40, -29, 12, 8, c.navy)
      P(13, -28, 4, 2, '#6aa0d8')
      P(41, -28, 4, 2, '#6aa0d8')
      P.screen(26, -30, 12, 11, undefined, 41)
    },
    lights: () => [[32, 28, 60, '#5fe0ff', 0.4, true]],
  },
  /** A yellow forklift with a crate on its fork. */
  loader: {
    w: 2,
    h: 1,
    up: 18,
    draw(P) {
      P.shadow(16, 13, 15, 2)
      P(18, -16, 11, 1, c.steelDk)
      P(18, -15, 1, 16, c.steel)
      P(28, -15, 1, 16, c.steelDk)
      P(14, 0, 17, 10, '#e0a830')
      P(14, 0, 17, 2, '#ffd870')
      P(14, 8, 17, 2, '#9a6c18')
      P(20, -5, 6, 6, '#2a3040')
      P(25, -7, 2, 8, '#3c4458')
      P(17, -3, 1, 4, c.steel)
      P(15, -4, 4, 1, c.steelHi)
      P(27, 3, 3, 2, '#ff5a4a')
      P(11, -17, 2, 29, c.steelDk)
      P(11, -17, 1, 29, c.steelHi)
      P(0, 10, 12, 2, c.steel)
      P.box(0, -1, 11, 3, 8, '#a07848', '#7a5632', '#c89c64')
      P(3, 4, 5, 3, '#f0ead8')
      for (const [x, r] of [
        [17, 3],
        [27, 3],
      ]) {
        P.oval(x, 11, r, r, '#14161e')
        P.oval(x, 11, 1, 1, c.steelHi)
      }
    },
  },
  robotarm: {
    w: 1,
    h: 1,
    up: 22,
    draw(P) {
      P.shadow(8, 14, 6, 1)
      P.box(2, 7, 12, 2, 5, c.steel, c.steelDk, c.steelHi)
      P(3, 11, 10, 1, c.yellow)
      P.line(6, 5, 3, -8, c.whiteDk, 3)
      P.line(5, 5, 2, -8, c.white, 2)
      P.line(3, -9, 10, -18, c.whiteDk, 3)
      P.line(3, -10, 10, -19, c.white, 2)
      P(5, 3, 4, 4, c.orange)
      P(2, -11, 4, 4, c.orange)
      P(10, -20, 4, 4, c.orange)
      P(11, -16, 1, 4, c.steelHi)
      P(13, -16, 1, 4, c.steelHi)
      P.dot(6, 4, '#ffe0b0')
      P.dot(3, -10, '#ffe0b0')
    },
  },
  serverrack: {
    w: 1,
    h: 1,
    up: 20,
    draw(P) {
      P.shadow(8, 14, 7, 1)
      P(1, -20, 14, 32, '#2a3654')
      P(1, -20, 14, 2, '#4a5a80')
      P(1, -20, 1, 31, '#4a5a80')
      P(14, -18, 1, 30, '#1a2238')
      for (let y = -16; y < 8; y += 3) P(3, y, 10, 1, '#7a8cb0')
      P(4, -15, 1, 19, c.cyan)
      P(9, -12, 1, 16, '#7fe4ffa0')
      P.box(0, 10, 16, 1, 4, c.steel, c.steelDk, c.steelHi)
    },
    lights: () => [[7, -4, 20, '#5ac8ff', 0.2, true]],
  },
  tankrow: {
    w: 2,
    h: 1,
    up: 22,
    draw(P) {
      P.shadow(16, 14, 15, 1)
      for (const [x, h] of [
        [1, 30],
        [11, 34],
        [21, 28],
      ]) {
        const top = 14 - h
        tank(P, x, top, 10, h)
        P(x, top + 7, 10, 2, c.yellow)
        P(x + 2, top + 13, 6, 5, '#1e2638')
        P(x + 3, top + 15, 4, 1, c.white)
      }
    },
  },
  hourtower: {
    w: 4,
    h: 5,
    up: 30,
    draw(P) {
      P.shadow(32, 75, 30, 4)
      P.box(6, 64, 52, 6, 7, c.steel, c.steelDk, c.steelHi)
      P.tri([4, -26, 60, -26, 36, 22, 28, 22], c.whiteDk)
      P.tri([4, -26, 46, -26, 34, 22, 28, 22], c.white)
      P.tri([28, 22, 36, 22, 58, 66, 6, 66], c.whiteDk)
      P.tri([28, 22, 34, 22, 46, 66, 6, 66], c.white)
      P.tri([18, -18, 46, -18, 34, 20, 30, 20], '#1a3a8a')
      P.tri([30, 24, 34, 24, 46, 58, 18, 58], '#1a3a8a')
      P.tri([24, -10, 40, -10, 33, 20, 31, 20], '#3a70d8')
      P(31, -10, 2, 66, c.cyan)
      P.oval(32, 22, 5, 5, c.cyan)
      P.oval(32, 22, 3, 3, '#ffffff')
      for (const [y, w] of [
        [-14, 42],
        [0, 28],
        [40, 26],
        [54, 40],
      ]) {
        P(32 - w / 2, y, 5, 2, c.orange)
        P(32 + w / 2 - 5, y, 5, 2, c.orange)
      }
      P(2, -30, 60, 5, c.gold)
      P(2, -30, 60, 1, '#fff0b8')
      P(4, 62, 56, 4, c.gold)
      P(4, 62, 56, 1, '#fff0b8')
    },
    lights: () => [[32, 22, 80, '#6fd8ff', 0.5, true]],
  },
  medpad: {
    w: 3,
    h: 3,
    up: 8,
    draw(P) {
      P.tri([12, 6, 36, 6, 46, 26, 36, 46, 12, 46, 2, 26], '#00000048')
      P.tri([12, 4, 36, 4, 46, 24, 36, 44, 12, 44, 2, 24], c.whiteDk)
      P.tri([13, 5, 35, 5, 44, 24, 35, 42, 13, 42, 4, 24], c.white)
      P.tri([16, 10, 32, 10, 39, 24, 32, 37, 16, 37, 9, 24], '#1f6a70')
      P(21, 15, 6, 18, '#40e080')
      P(15, 21, 18, 6, '#40e080')
      P(22, 16, 4, 16, '#c0ffd8')
      P(16, 22, 16, 4, '#c0ffd8')
      for (const [x, seed] of [
        [3, 5],
        [35, 9],
      ]) {
        P(x + 4, 3, 2, 5, c.steelDk)
        P.screen(x, -6, 10, 9, undefined, seed)
      }
      P(24, -2, 1, 7, c.steel)
      P.oval(24, -4, 2, 3, '#b070ff')
      P.dot(23, -5, '#f0e0ff')
    },
    lights: () => [[24, 24, 44, '#60ffb0', 0.3, true]],
  },
}
