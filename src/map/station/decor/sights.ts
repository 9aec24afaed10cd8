// What is as large as a room: the train at its platform, arches and towers.
import type { DecorDef } from '../../decor.ts'
import { EXPRESS } from './express.ts'
import * as c from './palette.ts'

export const SIGHTS: Readonly<Record<string, DecorDef>> = {
  express: EXPRESS,
  spire: {
    w: 3,
    h: 2,
    up: 46,
    draw(P) {
      // The cradle that holds it: two arms on a foot, with a clamp each.
      for (const [side, lit] of [
        [-1, c.steelHi],
        [1, c.steel],
      ] as const) {
        P.line(24 + 4 * side, 25, 24 + 21 * side, 12, c.steelDk, 4)
        P.line(24 + 4 * side, 24, 24 + 21 * side, 11, lit, 2)
        P.line(24 + 21 * side, 12, 24 + 15 * side, -8, c.steelDk, 4)
        P.line(24 + 21 * side, 11, 24 + 15 * side, -9, lit, 2)
        P(22 + 21 * side, 9, 5, 5, c.gold)
      }
      P(20, 12, 8, 9, 'rgba(255, 128, 255, 0.6)')
      P.box(4, 20, 40, 5, 7, c.steel, c.steelDk, c.steelHi)
      for (let x = 6; x < 42; x += 6) P(x, 27, 3, 3, c.yellow)
      P.tri([24, -46, 40, -14, 24, 18, 8, -14], '#a8b4cc')
      P.tri([24, -46, 24, 18, 8, -14], '#d4dcec')
      P.tri([24, -46, 32, -14, 24, -8, 16, -14], '#eef2fa')
      P.tri([8, -14, 0, -3, 12, -2], '#e8a848')
      P.tri([40, -14, 47, -3, 36, -2], '#c88430')
      P(24, -42, 1, 56, c.gold)
      P.tri([24, -24, 30, -14, 24, -4, 18, -14], '#ff80ff')
      P.oval(24, -14, 2, 3, '#ffffff')
      for (const x of [7, 36]) {
        P(x, -11, 5, 6, c.gold)
        P(x + 1, -10, 2, 2, c.green)
      }
    },
    lights: () => [[24, -14, 54, '#ff80ff', 0.24, true]],
  },
  bluearch: {
    w: 12,
    h: 1,
    up: 47,
    draw(P) {
      const bands = [
        [92, '#1a3a7a', 3],
        [80, '#4ab0ff', 2],
        [70, '#b8e8ff', 1],
        [58, '#2a6ad0', 2],
        [46, '#4ab0ff', 1],
      ] as const
      P.tri([84, 14, 108, 14, 116, -47, 76, -47], 'rgba(120, 200, 255, 0.12)')
      for (const [r, colour, w] of bands) {
        for (let i = 0; i <= 120; i++) {
          const angle = Math.PI * (1 + i / 120)
          const x = Math.round(96 + r * Math.cos(angle))
          if (x >= 0 && x < 192) P(x, Math.round(14 + 0.66 * r * Math.sin(angle)), w, w, colour)
        }
      }
      P.ring(96, -4, 9, 9, c.cyan)
      P.tri([96, -12, 104, 3, 88, 3], '#ffffff')
      P.tri([96, -7, 101, 2, 91, 2], '#1a3a7a')
      P.tri([96, -4, 98, 0, 94, 0], '#b8e8ff')
      P.dot(96, -2, '#ffffff')
    },
    lights: () => [[96, -8, 90, '#4ab0ff', 0.4, true]],
  },
}
