// The horrors from beyond space: giants of splintered crystal on a single leg.
import { crystal } from '../kit.ts'
import type { FoePainter } from '../table.ts'

/**
 * Describes the palette that tells two otherwise identical crystal giants apart. One function
 * takes such a palette and returns a painter; both exported foes come from it and share each
 * coordinate. The painter lays crystals from back to front, and a set frame lifts only the right
 * arm and the parts fixed to it. New shapes on that arm need the same vertical offset, or they
 * would stay behind when it moves.
 */
interface Horror {
  body: string
  bodyL: string
  bodyD: string
  edge: string
  glow: string
  glowL: string
  spike: string
  spikeL: string
  core: string
  coreL: string
  mark: string
  blade: string
}

const horror =
  (c: Horror): FoePainter =>
  (p, frame) => {
    // It breathes with its right arm.
    const up = frame ? -1.4 : 0
    // Takes end points as pairs, unlike crystal, and supplies the palette's edge colour.
    const kite = (
      [x0, y0]: readonly [number, number],
      [x1, y1]: readonly [number, number],
      w: number,
      lit: string,
      dim: string,
      t?: number,
    ): void => crystal(p, c.edge, x0, y0, x1, y1, w, lit, dim, t)
    // Turns a length and an angle in radians into an end point. About 1.57 points straight down:
    // from (13.6, 48.6), length 7.4 at 1.78 ends near (12.1, 55.8).
    const claw = (x: number, y: number, length: number, angle: number, w: number): void =>
      kite([x, y], [x + length * Math.cos(angle), y + length * Math.sin(angle)], w, c.glowL, c.glow, 0.3)

    // Both ends carry the offset, so the crystal shifts by 1.4 without changing shape.
    kite([61, 38 + up], [76, 37 + up], 9.6, c.bodyL, c.bodyD, 0.35)
    kite([56, 34], [71, 18], 5.6, c.body, c.bodyD)
    kite([60, 35], [71, 23], 4.2, c.bodyD, c.edge)
    kite([53, 22], [55, 8], 2.8, c.bodyL, c.body)
    kite([40, 25], [29, 16], 6.4, c.bodyL, c.body)
    kite([39, 31], [26, 27], 5.4, c.body, c.bodyD)
    kite([45, 39], [44, 18], 12, c.bodyL, c.body, 0.5)
    kite([51, 35], [56, 17], 6.6, c.body, c.bodyD)
    kite([38, 31], [38, 3], 5.8, c.spikeL, c.spike, 0.25)
    kite([47, 34], [68, 4], 5.8, c.spikeL, c.spike, 0.25)
    kite([38, 37], [38, 24], 5, c.spikeL, c.spike, 0.5)

    kite([34, 31], [17, 33], 7, c.bodyL, c.body)
    kite([32, 36], [20, 39], 5, c.body, c.bodyD)
    kite([30, 43], [12, 45], 10.4, c.body, c.bodyD, 0.45)
    kite([16, 45], [10, 50], 5, c.glowL, c.glow, 0.5)
    claw(13.6, 48.6, 7.4, 1.78, 3)
    claw(18.6, 49, 7, 1.44, 3)
    claw(26.4, 45.6, 6, 1.18, 3)
    // When blade and glow are the same string, the lit side takes the light glow; otherwise it
    // takes the light body colour. The first palette below goes the first way, the second the
    // other. The test compares text, so the same colour in other letter case would not match.
    kite([26.6, 45.8], [53, 31.4], 4, c.blade === c.glow ? c.glowL : c.bodyL, c.blade, 0.6)

    kite([52, 36], [51, 58], 7.4, c.body, c.bodyD)
    kite([54, 45], [61, 52], 5, c.bodyL, c.body)
    kite([42, 43], [33, 70], 11, c.coreL, c.core)
    // The specks lie on the core crystal just drawn, so mark has to stand out against core and
    // coreL.
    for (const [x, y] of [
      [36.6, 52.6],
      [38.6, 58],
      [39.6, 48],
      [36, 62.6],
      [34.6, 57],
    ] as const) {
      p.rect(c.mark, x, y, 0.9, 0.9)
    }
    kite([33, 71], [53, 68], 7.4, c.body, c.bodyD, 0.5)
    claw(33.6, 66.4, 10, 3.05, 3.6)
    claw(32.6, 64.6, 7.6, -2.7, 3.6)
    claw(32.6, 68.4, 7, 2.55, 3.6)
    kite([52, 54], [50, 97], 12.4, c.body, c.bodyD, 0.32)
    kite([55, 55], [49, 65], 7.4, c.coreL, c.core)
    kite([46, 73], [59, 72], 8, c.glowL, c.glow, 0.45)

    kite([71, 46 + up], [73, 79 + up], 19, c.body, c.bodyD, 0.35)
    kite([59, 52 + up], [81, 46 + up], 9.6, c.bodyL, c.body, 0.45)
    kite([86, 47 + up], [85, 73 + up], 8.4, c.bodyL, c.body, 0.35)
    kite([81, 49 + up], [83, 41 + up], 3, c.bodyD, c.edge)
    const y = 53.4 + up
    // d pulls in only the four tips, while the four inner corners stay put. The dark gem with d =
    // 0 therefore shows past the one with d = 1 at the points: the right tip goes from 80 to 79.
    const gem = (colour: string, d: number): void =>
      p.poly(colour, [
        75,
        y - 8.8 + d,
        76.4,
        y - 1.6,
        80 - d,
        y,
        76.4,
        y + 1.6,
        75,
        y + 9.6 - d,
        73.6,
        y + 1.6,
        70 + d,
        y,
        73.6,
        y - 1.6,
      ])
    gem(c.edge, 0)
    gem(c.glow, 1)
    // Lights the upper right quarter. Its tips repeat those of the gem with d = 1, so they must
    // change together.
    p.poly(c.glowL, [75, y - 7.8, 76.2, y - 1.4, 79, y, 75, y])
    kite([67, 62 + up], [59, 60 + up], 4, c.glowL, c.glow, 0.3)
    kite([65, 70 + up], [72, 82 + up], 6, c.body, c.bodyD)
    kite([68, 80 + up], [80, 79 + up], 4.6, c.glowL, c.glow, 0.6)
    kite([69, 85 + up], [81, 83 + up], 4.6, c.glowL, c.glow, 0.6)
  }

export const zheklera = horror({
  body: '#3a5ae0',
  bodyL: '#6a9cff',
  bodyD: '#1e2a8a',
  edge: '#0e1240',
  glow: '#4ae0ff',
  glowL: '#c8f6ff',
  spike: '#5aa8ff',
  spikeL: '#c8eeff',
  core: '#1a1e5e',
  coreL: '#2c3488',
  mark: '#9ad8ff',
  blade: '#4ae0ff',
})

export const quaiblox = horror({
  body: '#4a3c5c',
  bodyL: '#6e5e86',
  bodyD: '#2a2034',
  edge: '#120c18',
  glow: '#ff4a5a',
  glowL: '#ffb0b8',
  spike: '#e83a52',
  spikeL: '#ff9aa8',
  core: '#e8384a',
  coreL: '#ff7a86',
  mark: '#3a1018',
  blade: '#3a2e4a',
})
