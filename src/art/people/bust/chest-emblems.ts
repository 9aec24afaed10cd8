// Badges, medals, bows and cords on the chest of the bust.
import { dark, light } from '../../colours.ts'
import type { Piece } from '../piece.ts'
import { star } from '../shapes.ts'

const GOLD = '#d8b050'

export const EMBLEMS: readonly Piece[] = [
  [
    'badge',
    '#f2f2f4',
    (p) => {
      p.rect('#f2f2f4', 39, 55, 4.5, 5.6)
      p.snap('#2e5bd2', 39.6, 56.2, 3.2, 1)
      p.snap('#8a8aa0', 39.6, 58.2, 3.2, 1)
    },
  ],
  [
    'starbadge',
    '#e8c458',
    (p, colour) => {
      p.poly(dark(colour, 0.4), star(43, 58, 5.4, 0.81))
      p.poly(colour, star(43, 58, 4.5, 0.81))
      p.poly('#fff6c8', star(43, 58, 3.4))
    },
  ],
  [
    'catsticker',
    '#ff3a5a',
    (p, colour) => {
      const [x, y] = [45, 58.6]
      for (const [r, tone] of [
        [4.2, '#fff4f0'],
        [3.2, colour],
      ] as const) {
        p.ell(tone, x, y, r, 0.85 * r)
        for (const side of [-1, 1]) p.poly(tone, [x + side * r, y, x + side * r, y - 1.5 * r, x, y - 0.5 * r])
      }
      for (const dx of [-2, 1]) p.snap('#ffd850', x + dx, y - 0.6, 1, 1.2)
    },
  ],
  [
    'medal',
    '#e0b848',
    (p) => {
      p.poly('#2a5ad8', [50.6, 55.4, 60.6, 54.4, 61.6, 64, 51.2, 64])
      for (const [i, colour] of ['#d83040', '#f4f4f8', '#d83040', '#f4f4f8'].entries()) {
        const x = 52.2 + 1.6 * i
        p.poly(colour, [x, 55.5, x + 1.6, 55.5, x + 2, 61.1, x + 0.4, 61.1])
      }
      p.ell('#e0b848', 55.6, 62.4, 2, 1.6)
    },
  ],
  [
    'icebow',
    '#5a9ad8',
    (p, colour) => {
      const shade = dark(colour, 0.3)
      p.poly(colour, [35, 57.4, 25.6, 52.8, 26.6, 61.8])
      p.poly(shade, [35, 57.4, 26.1, 57.3, 26.6, 61.8])
      p.poly(colour, [35, 57.4, 43.4, 52.4, 43, 61])
      p.poly(shade, [35, 57.4, 43.2, 56.8, 43, 61])
      p.poly(colour, [33.8, 58.4, 36.2, 58.4, 39, 64, 35.6, 64])
      p.ell(GOLD, 35, 57.4, 2.6, 2.2)
      p.ell(light(GOLD, 0.4), 34.6, 56.9, 1.1, 0.9)
      for (const [x, h] of [
        [36.6, 7.4],
        [38.8, 9.2],
        [41, 6.6],
      ]) {
        const tip = 57.4 - 2.6 - h!
        p.poly('#62c4f4', [x! - 1.3, 54.8, x! + 0.2, tip, x! + 1.3, 54.6])
        p.poly('#c8f0ff', [x! - 0.6, 54.4, x! + 0.2, tip + 1.4, x! + 0.2, 54.4])
      }
    },
  ],
  [
    'aiguillette',
    '#e8c860',
    (p, colour) => {
      p.poly(colour, [40, 51, 42, 51, 50, 60, 48, 60])
      p.poly(colour, [42, 53, 44, 53, 48, 63, 46, 63])
      p.ell(colour, 40.8, 51.5, 1.8, 1.8)
    },
  ],
  [
    'clasps',
    '#f09a4a',
    (p, colour) => {
      const cord = '#e8b030'
      for (const x of [23.4, 40.6]) {
        p.ell(dark(colour, 0.3), x, 50.4, 3.4, 2.2)
        p.ell(colour, x, 50, 3, 1.8)
        p.ell(light(colour, 0.45), x - 0.8, 49.4, 1.2, 0.7)
        p.ell('#f4f2ec', x, 53, 1.1, 1.1)
        p.poly(cord, [x - 1.3, 54, x + 1.3, 54, x + 1.6, 63, x - 1.6, 63])
        p.poly(light(cord, 0.35), [x - 1.3, 54, x - 0.2, 54, x - 0.2, 63, x - 1.6, 63])
      }
    },
  ],
]
