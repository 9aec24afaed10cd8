// What is as large as a room: the train at its platform, arches and towers.
import type { DecorDef } from '../../decor.ts'
import { EXPRESS } from './express.ts'
import * as c from './palette.ts'

export const SIGHTS: Readonly<Record<string, DecorDef>> = {
  express: EXPRESS,
  spire: {
    w: 3,
    h: 2,
    up: 76,
    draw(P) {
      // Starts at row 0, where the lower tip of the spire ends.
      P(23, 0, 2, 30, 'rgba(255, 128, 255, 0.35)')
      P.tri([24, -76, 40, -40, 24, 0, 8, -40], '#a8b4cc')
      // Covers just the left half of the diamond, which leaves the right half in shade.
      P.tri([24, -76, 24, 0, 8, -40], '#d4dcec')
      P.tri([24, -76, 32, -40, 24, -34, 16, -40], '#eef2fa')
      P.tri([8, -40, 0, -30, 12, -28], '#e8a848')
      P.tri([40, -40, 47, -30, 36, -28], '#e8a848')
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
          // Runs from half a turn to a full one, which is the upper half of the circle because y
          // grows downward. For r 92 the arch starts at x 4, y 14, peaks at i 60 with 14 - 0.66 *
          // 92, rounded to -47, and ends at x 188. That peak is what up 47 has to cover.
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
