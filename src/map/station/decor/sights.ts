// What is as large as a room: the train at its platform, arches and towers.
import type { DecorDef } from '../../decor.ts'
import * as c from './palette.ts'

export const SIGHTS: Readonly<Record<string, DecorDef>> = {
  express: {
    w: 14,
    h: 3,
    up: 10,
    draw(P) {
      const body = '#1c2c54'
      P(2, 39, 220, 7, 'rgba(4, 6, 18, 0.6)')
      for (let x = 10; x < 214; x += 36) {
        P.oval(x + 5, 38, 5, 5, '#0c1020')
        P.oval(x + 5, 38, 3, 3, c.goldDk)
        P.oval(x + 17, 38, 5, 5, '#0c1020')
        P.oval(x + 17, 38, 3, 3, c.goldDk)
        P(x + 5, 37, 13, 2, c.steelHi)
      }
      P(0, -6, 224, 40, '#14203a')
      P(0, 0, 224, 22, body)
      P(0, -6, 224, 5, '#0e1628')
      P(0, -6, 224, 1, '#3a4c78')
      for (let x = 16; x < 200; x += 46) {
        P(x, -10, 18, 4, '#1a2644')
        P(x, -10, 18, 1, '#3a4c78')
      }
      P(0, 12, 224, 2, c.gold)
      P(0, 22, 224, 1, c.goldDk)
      P(0, 33, 224, 1, c.goldDk)
      for (let x = 6; x < 214; x += 22) {
        P(x, 0, 14, 10, '#0a1020')
        P(x + 1, 1, 12, 8, '#ffd890')
        P(x + 1, 1, 12, 2, '#fff4d0')
        P(x + 7, 1, 1, 8, c.gold)
        P(x + 2, 6, 3, 3, '#c88a4a')
      }
      for (let x = 30; x < 204; x += 72) {
        P(x - 1, -2, 14, 34, '#0a1020')
        P(x, -1, 12, 33, '#101a34')
        P(x, -1, 12, 1, c.gold)
        P(x + 2, 2, 8, 12, '#ffd890')
        P(x + 2, 2, 8, 2, '#fff4d0')
        P(x + 9, 18, 1, 4, c.gold)
        P(x - 2, 32, 16, 2, c.steelHi)
      }
      // The cab, with a rounded nose.
      P(204, -6, 20, 40, body)
      P(204, -6, 1, 40, c.goldDk)
      P(208, -1, 14, 11, '#0a1020')
      P(209, 0, 12, 9, '#c8e0ff')
      P(209, 0, 12, 2, '#ffffff')
      P(204, 12, 20, 2, c.gold)
      P(219, 18, 4, 4, c.gold)
      P(220, 19, 3, 2, '#ffffff')
      P(221, -6, 3, 2, '#05060c')
      P(223, -4, 1, 2, '#05060c')
      P(216, 30, 8, 4, c.goldDk)
    },
    lights: () => [...[13, 57, 101, 145, 189].map((x) => [x, 18, 40, '#ffcf88', 0.22] as const), [222, 20, 36, '#fff0c0', 0.5]],
  },
  spire: {
    w: 3,
    h: 2,
    up: 76,
    draw(P) {
      P(23, 0, 2, 30, 'rgba(255, 128, 255, 0.35)')
      P.tri([24, -76, 40, -40, 24, 0, 8, -40], '#a8b4cc')
      P.tri([24, -76, 24, 0, 8, -40], '#d4dcec')
      P.tri([24, -76, 32, -40, 24, -34, 16, -40], '#eef2fa')
      P.tri([8, -40, 0, -30, 12, -28], '#e8a848')
      P.tri([40, -40, 47, -30, 36, -28], '#c88430')
      P(24, -72, 1, 68, c.gold)
      P.tri([24, -50, 30, -40, 24, -30, 18, -40], '#ff80ff')
      P.oval(24, -40, 2, 3, '#ffffff')
    },
    lights: () => [[24, -40, 54, '#ff80ff', 0.45, true]],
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
