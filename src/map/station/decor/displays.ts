// Screens, signs and pictures of light.
import { OUT } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { DecorDef } from '../../decor.ts'
import { monitor } from './furniture.ts'
import * as c from './palette.ts'

export const DISPLAYS: Readonly<Record<string, DecorDef>> = {
  kiosk: {
    w: 1,
    h: 1,
    up: 11,
    draw(P, v) {
      P.shadow(8, 14, 6, 1)
      P(3, 3, 10, 9, c.steel)
      P(3, 3, 2, 9, c.steelHi)
      P(11, 3, 2, 9, c.steelDk)
      P(2, 3, 12, 2, c.white)
      P(3, 6, 10, 1, c.cyan)
      P.box(2, 11, 12, 1, 3, c.steelDk, c.navy, c.steel)
      monitor(P, 2, -11, 12, 12, 11, v === 'a' ? '#4a2a10' : undefined)
    },
    lights: (v) => [[8, -5, 18, v === 'a' ? '#ffb050' : '#5ac8ff', 0.28]],
  },
  terminal: {
    w: 1,
    h: 1,
    up: 8,
    draw(P, v) {
      P.shadow(8, 14, 7, 1)
      P.box(1, 3, 14, 3, 8, c.steel, c.steelDk, c.steelHi)
      for (let x = 3; x < 13; x += 3) P(x, 4, 2, 1, x % 2 ? c.cyan : c.yellow)
      P(4, 9, 8, 1, '#2a3448')
      P(4, 11, 8, 1, '#2a3448')
      monitor(P, 2, -8, 12, 9, 13, v === 'r' ? '#5a1a2a' : '#0f4a50')
    },
    lights: (v) => [[8, -3, 16, v === 'r' ? '#ff5a70' : '#60e8e0', 0.24]],
  },
  bigscreen: {
    w: 2,
    h: 1,
    up: 28,
    draw(P, v) {
      P.shadow(16, 13, 9, 1)
      P(14, 2, 4, 9, c.steelDk)
      P(14, 2, 1, 9, c.steel)
      P.box(8, 10, 16, 1, 3, c.steel, c.steelDk, c.steelHi)
      P(0, -28, 32, 30, c.navy)
      P(0, -28, 32, 1, c.steel)
      P.screen(1, -27, 30, 28, v === 'map' ? '#0a2a4a' : undefined, 21)
      if (v !== 'map') return
      P(2, -25, 28, 24, '#0a2a4a')
      P.ring(16, -13, 9, 9, c.cyan)
      P.ring(16, -13, 4, 4, '#ffd060')
      P(16, -25, 1, 24, '#7fe4ff80')
    },
    lights: () => [[16, -13, 34, '#5ac8ff', 0.24]],
  },
  chartboard: {
    w: 2,
    h: 1,
    up: 24,
    draw(P) {
      P.shadow(16, 13, 8, 1)
      P(15, 0, 3, 11, c.steelDk)
      P(15, 0, 1, 11, c.steel)
      P.box(10, 10, 12, 1, 3, c.steel, c.steelDk, c.steelHi)
      P(0, -24, 32, 24, c.navy)
      P(0, -24, 32, 1, c.steel)
      P(1, -22, 30, 20, '#0c1a30')
      const points = [
        [4, -6],
        [12, -16],
        [22, -10],
        [28, -20],
      ]
      for (const [i, [x, y]] of points.slice(1).entries()) P.line(points[i][0], points[i][1], x, y, '#ffd060')
      for (const [x, y] of points) P(x - 1, y - 1, 3, 3, '#ffffff')
    },
    lights: () => [[16, -12, 26, '#ffd060', 0.16]],
  },
  archframe: {
    w: 2,
    h: 1,
    up: 28,
    draw(P) {
      P(0, -28, 32, 5, c.white)
      P(0, -28, 32, 1, c.whiteHi)
      P(0, -24, 32, 1, c.whiteDk)
      for (const x of [0, 27]) {
        P(x, -23, 5, 38, c.white)
        P(x + 4, -23, 1, 38, c.whiteDk)
        P(x, 14, 5, 1, OUT)
      }
      P(5, -23, 1, 37, c.cyan)
      P(26, -23, 1, 37, c.cyan)
      P(5, -23, 22, 1, c.cyan)
      P(12, -27, 8, 3, c.navy)
      P(15, -26, 2, 1, c.green)
    },
    lights: () => [
      [5, -4, 22, '#7fe4ff', 0.24],
      [27, -4, 22, '#7fe4ff', 0.24],
    ],
  },
  platesign: {
    w: 1,
    h: 1,
    up: 40,
    draw(P) {
      P.shadow(8, 14, 4, 1)
      P(7, -26, 2, 39, c.steel)
      P(7, -26, 1, 39, c.steelHi)
      P.box(5, 12, 6, 1, 2, c.steel, c.steelDk)
      P(-2, -40, 20, 14, '#141c2c')
      P(0, -40, 16, 1, c.steel)
      P(2, -37, 4, 1, '#ffb040')
      P(4, -37, 2, 8, '#ffb040')
      P(8, -37, 1, 8, '#ffb040')
      P(8, -37, 3, 1, '#ffb040')
      P(10, -37, 1, 8, '#ffb040')
      for (const y of [-36, -33, -30]) P(12, y, 3, 1, '#56d4ff')
    },
    lights: () => [[8, -33, 18, '#ffb040', 0.26]],
  },
  hangsign: {
    w: 2,
    h: 1,
    up: 70,
    draw(P) {
      P(15, -70, 2, 23, c.steel)
      P(15, -70, 1, 23, c.steelHi)
      P(1, -47, 30, 20, '#ff9a30')
      P(1, -47, 30, 3, '#ffe0b0')
      P(1, -28, 30, 1, '#a85a14')
      P.arc(9, -34, 5, 5, Math.PI, 2 * Math.PI, '#ffffff')
      P.arc(9, -34, 4, 4, Math.PI, 2 * Math.PI, '#d06410')
      for (const [i, w] of [12, 9, 11].entries()) P(17, -41 + 4 * i, w, 1, '#3a2410')
    },
    lights: () => [[16, -37, 26, '#ff9a30', 0.22]],
  },
  hologlobe: {
    w: 2,
    h: 2,
    up: 20,
    draw(P) {
      P.shadow(16, 29, 13, 2)
      P.oval(16, 25, 12, 4, c.steelDk)
      P.oval(16, 23, 12, 4, c.steel)
      P(8, 15, 16, 8, c.whiteDk)
      P.oval(16, 22, 8, 2, c.whiteDk)
      P(8, 15, 4, 8, c.white)
      P.oval(16, 15, 8, 3, c.white)
      P.oval(16, 15, 6, 2, c.cyan)
      P.tri([10, 15, 22, 15, 29, -4, 3, -4], 'rgba(255, 216, 130, 0.16)')
      P.oval(16, -6, 13, 13, 'rgba(240, 180, 80, 0.2)')
      P.ring(16, -6, 14, 14, '#c89a4a')
      P.ring(16, -6, 13, 13, '#ffe090')
      P.ring(16, -6, 16, 5, '#fff0b8')
      for (let i = 0; i < 40; i++) {
        const angle = 6.28 * hash(i, 1, 66)
        const reach = 11 * hash(i, 2, 66)
        const [x, y] = [16 + reach * Math.cos(angle), -6 + reach * Math.sin(angle)]
        P.dot(Math.round(x), Math.round(y), i % 3 ? '#ffe090' : '#80e0ff')
      }
    },
    lights: () => [
      [16, -6, 64, '#ffca70', 0.5, true],
      [16, 18, 24, '#7fe4ff', 0.2],
    ],
  },
  hexholo: {
    w: 2,
    h: 1,
    up: 24,
    draw(P) {
      P.shadow(16, 14, 10, 1)
      P.box(7, 7, 18, 2, 5, c.white, c.whiteDk, c.whiteHi)
      P(8, 8, 16, 1, c.cyan)
      P.tri([10, 7, 22, 7, 28, -10, 4, -10], 'rgba(255, 216, 130, 0.16)')
      const corners = [...Array(6)].map((_, i) => {
        const angle = (Math.PI * i) / 3 + Math.PI / 6
        return [Math.round(16 + 11 * Math.cos(angle)), Math.round(-12 + 10 * Math.sin(angle))] as const
      })
      corners.forEach(([x, y], i) => {
        const [nx, ny] = corners[(i + 1) % 6]
        P.line(x, y, nx, ny, '#e8b86090')
      })
      for (const [x, y] of corners) P(x - 1, y - 1, 3, 3, c.gold)
      P.ring(16, -12, 7, 7, '#ffe090')
      P.arc(16, -12, 5, 5, 0.4, 2.4, '#ffe090')
      P.line(10, -7, 20, -17, c.gold, 2)
      P.tri([23, -20, 22, -14, 17, -19], '#ffffff')
    },
    lights: () => [[16, -12, 34, '#ffca70', 0.34, true]],
  },
}
