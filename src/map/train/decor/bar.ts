// The party car: counters, tables, the column of light and the stairs.
import { OUT, type TilePen } from '../../../art/tile-pen.ts'
import type { DecorDef } from '../../decor.ts'
import * as c from './palette.ts'

const { cos, sin, round, sqrt, PI } = Math

/**
 * The bowl's top left corner is x, y, and the foot is four rows lower, so a glass drawn at y -3
 * stands on row 1.
 */
function glass(P: TilePen, x: number, y: number, colour: string): void {
  P(x, y, 3, 3, colour)
  P(x, y, 1, 3, '#ffffff80')
  P.dot(x + 1, y + 3, '#d8e8f0')
  P(x, y + 4, 3, 1, '#d8e8f0a0')
}

/**
 * Here y is the top of the body, not of the bottle: neck and cap reach four rows higher. At y -3
 * the cap is at -7 and the body ends at row 2.
 */
function bottle(P: TilePen, x: number, y: number, colour: string): void {
  P(x + 1, y - 3, 1, 3, colour)
  P(x + 1, y - 4, 1, 1, c.cream)
  P(x, y, 3, 6, colour)
  P(x, y, 1, 6, '#ffffff60')
  P(x, y + 2, 3, 2, '#f4e8d0')
}

/**
 * Coordinates are pixels, 16 to a tile, and negative rows rise above the footprint. Later strokes
 * cover earlier ones, so the order within a draw matters.
 */
export const BAR: Readonly<Record<string, DecorDef>> = {
  cocktail: {
    w: 1,
    h: 1,
    up: 6,
    draw(P) {
      P.shadow(8, 14, 5, 2)
      P(7, 5, 2, 8, c.chrome)
      P(7, 5, 1, 8, c.chromeHi)
      P.oval(8, 13, 4, 1, c.chromeDk)
      P.oval(8, 4, 7, 3, '#120c1a')
      P.oval(8, 3, 7, 3, '#2c2038')
      P.ring(8, 3, 7, 3, c.gold)
      glass(P, 4, -3, '#ff7ab0')
      P(9, 2, 4, 2, '#ffd040')
      P(9, 2, 4, 1, '#fff0a0')
    },
  },
  stool: {
    w: 1,
    h: 1,
    up: 0,
    draw(P) {
      P.shadow(8, 14, 4, 1)
      P(7, 6, 2, 7, c.chrome)
      P(7, 6, 1, 7, c.chromeHi)
      P.ring(8, 11, 3, 1, c.chromeDk)
      P.oval(8, 13, 3, 1, c.chromeDk)
      P.oval(8, 5, 5, 2, c.purpleDk)
      P.oval(8, 4, 5, 2, c.purple)
      P(5, 3, 5, 1, c.purpleHi)
    },
  },
  /** A round counter about a column that glows like a fireplace. */
  pillarbar: {
    w: 3,
    h: 3,
    up: 32,
    draw(P) {
      P.shadow(24, 44, 23, 4)
      // The skirt, ribbed along its curve.
      P.oval(24, 34, 23, 11, OUT)
      P.oval(24, 33, 23, 11, '#2c1838')
      P.oval(24, 26, 23, 11, '#2c1838')
      // Fills the space between the two ovals, which turns them into the side of a drum.
      P(1, 26, 47, 7, '#2c1838')
      for (let x = 3; x < 47; x += 6) {
        // The ellipse's front edge gives each rib its top. At x 3 the root is about 0.45, so y is
        // 31; at x 21 it is about 0.99, so y is 37.
        const y = round(26 + 11 * sqrt(Math.max(0, 1 - ((x - 24) / 23.5) ** 2)))
        P(x, y, 1, 7, '#5a3470')
        P(x + 1, y, 1, 7, '#3c2250')
      }
      // The top.
      P.oval(24, 24, 23, 12, c.goldDk)
      P.oval(24, 23, 23, 12, c.gold)
      P.oval(24, 23, 22, 11, c.wood)
      P.oval(24, 22, 21, 10, c.woodHi)
      P.oval(24, 23, 20, 9, c.wood)
      P.oval(24, 22, 14, 6, c.goldDk)
      P.oval(24, 22, 13, 5, '#140a1c')
      // The column.
      P(16, -28, 17, 49, '#8a3a14')
      for (let x = 0; x < 17; x++) {
        // The sine runs from about 0.09 at the outer columns to 1 at the middle one, x 8, so the
        // steps below shade a flat strip as a round, glowing tube.
        const k = sin((PI * (x + 0.5)) / 17)
        P(16 + x, -26, 1, 46, k > 0.9 ? '#fff0c0' : k > 0.7 ? '#ffc868' : k > 0.4 ? '#ff9a3c' : '#d8682a')
      }
      for (let y = -22; y < 18; y += 8) {
        P(16, y, 17, 1, '#b85a24')
        P(18, y + 1, 13, 1, '#ffffff50')
      }
      P(14, -30, 21, 4, '#24142c')
      P(14, -30, 21, 1, '#5a3470')
      P(14, -27, 21, 1, c.gold)
      P(14, 17, 21, 4, '#a82a34')
      P(14, 17, 21, 1, '#e86a5a')
      glass(P, 5, 20, '#7ad8ff')
      glass(P, 39, 22, '#ff7ab0')
    },
    lights: () => [
      [24, 0, 96, '#ff9a4a', 0.5, true],
      [24, -4, 40, '#ffd890', 0.4],
    ],
  },
  longbar: {
    w: 7,
    h: 1,
    up: 12,
    draw(P) {
      P.shadow(56, 14, 55, 2)
      P.box(0, 1, 112, 5, 8, c.wood, '#2c1838', c.woodHi)
      P(0, 5, 112, 1, c.gold)
      P(0, 2, 112, 1, '#c48c5c')
      for (let x = 6; x < 112; x += 14) {
        P(x, 6, 2, 7, c.goldDk)
        P(x + 2, 8, 12, 3, '#3c2250')
      }
      P(0, 13, 112, 3, OUT)
      const drinks = ['#3aa860', '#ff9a3c', '#9a5ad8', '#f0e0b8']
      for (let i = 0; i < 6; i++) {
        bottle(P, 6 + 18 * i, -3, drinks[i % 4])
        glass(P, 12 + 18 * i, 0, drinks[(i + 1) % 4])
      }
    },
    lights: () => [18, 56, 94].map((x) => [x, 0, 26, '#ffb060', 0.2] as const),
  },
  spiral: {
    w: 4,
    h: 3,
    up: 27,
    draw(P) {
      P.shadow(32, 44, 26, 4)
      // A point on an ellipse about 32, 26, raised by lift. Rows grow downward, so lifting means
      // subtracting.
      const rim = (a: number, lift: number): [number, number] => [32 + 25 * cos(a), 26 + 15 * sin(a) - lift]
      // Each step turns by 0.36 and climbs 3.2 pixels, starting near the front and going round by
      // the left. Both ends of a step share one lift, which keeps its tread level.
      for (let i = 0; i < 14; i++) {
        const a = 0.55 * PI + 0.36 * i
        const lift = 3.2 * i
        const [x0, y0] = rim(a, lift)
        const [x1, y1] = rim(a + 0.36, lift)
        P.tri([32, 26 - lift, x0, y0, x1, y1], i % 2 ? '#7a5232' : '#6a4228')
        P.tri([x0, y0, x1, y1, x1, y1 + 3, x0, y0 + 3], '#3a2414')
        P.line(round(x0), round(y0), round(x1), round(y1), c.gold)
      }
      // The post comes after the treads, because it has to cover the point where they all meet.
      P(30, -26, 4, 54, c.goldDk)
      P(30, -26, 1, 54, c.goldHi)
      // Posts of the railing come at half steps: 0.18 and 1.6 are half of 0.36 and 3.2. The last,
      // i 28, thus lands on the far end of the last tread, at lift 44.8.
      for (let i = 0; i < 29; i++) {
        // Math.round reads only its first argument, so the index that map also passes has no
        // effect.
        const [x, y] = rim(0.55 * PI + 0.18 * i, 1.6 * i).map(round)
        P(x, y - 9, 1, 9, c.goldDk)
        P(x, y - 10, 2, 1, c.gold)
      }
    },
  },
}
