// Bows, belts, straps, pouches and charms on figures.
import { dark, light } from '../../../colours.ts'
import { line, lozenge } from '../../shapes.ts'
import { CX, SIDES } from '../fig.ts'
import { legMiddle } from './front-panels.ts'
import type { FigPiece } from './piece.ts'

const GOLD = '#d8b050'
const METAL = '#c8ccd4'

export const STRAPS: readonly FigPiece[] = [
  [
    'thighbow',
    '#e26396',
    ({ p, b, hem }, colour) => {
      const x = CX - 0.6 * b.legW
      const y = hem - 1
      p.ell(dark(colour, 0.15), x, y, 2.2, 1.6)
      p.ell(colour, x - 0.4, y - 0.3, 1.8, 1.2)
      p.poly(colour, [x - 0.6, y + 0.6, x + 0.6, y + 0.6, x, y + 3])
    },
  ],
  [
    'feathers',
    '#f8f6f8',
    ({ p, b }, colour) => {
      const x = CX - b.shW
      for (const [dx, dy, turn] of [
        [-0.6, -1.2, -0.9],
        [1.2, -2, -0.5],
        [-1.8, 0.6, -1.3],
      ] as const) {
        p.ell(dark(colour, 0.3), x + dx, b.sh + dy, 2.4, 0.9, turn)
        p.ell(colour, x + dx - 0.2, b.sh + dy - 0.2, 2, 0.6, turn)
      }
      p.snap(GOLD, x + 0.6, b.sh - 0.4, 0.8, 2.4)
    },
  ],
  [
    'xstraps',
    '#2a2630',
    ({ p, b }, colour) => {
      const w = b.waW
      p.poly(colour, [
        CX - w - 0.8,
        b.chest + 2.6,
        CX + w + 0.8,
        b.chest + 3.6,
        CX + w + 0.8,
        b.chest + 4.6,
        CX - w - 0.8,
        b.chest + 3.6,
      ])
      p.poly(colour, [
        CX - w - 0.6,
        b.waist - 3,
        CX + w + 0.6,
        b.waist - 4.4,
        CX + w + 0.6,
        b.waist - 3.4,
        CX - w - 0.6,
        b.waist - 2,
      ])
      p.snap(METAL, 21.6, b.chest + 2.8, 1.4, 1.2)
    },
  ],
  [
    'tattoo',
    '#3a3a4a',
    ({ p, b }, colour) =>
      p.poly(colour, [
        25.4,
        b.waist - 3.4,
        26.4,
        b.waist - 2.6,
        26.2,
        b.waist - 1.8,
        27,
        b.waist - 1.2,
        26,
        b.waist - 0.2,
        26.2,
        b.waist - 1.2,
        25.4,
        b.waist - 1.8,
      ]),
  ],
  [
    'beltstrap',
    '#5a4a3a',
    ({ p, b }, colour) => {
      p.rect(colour, CX - b.waW - 0.8, b.waist - 0.4, 2 * (b.waW + 0.8), 1.4)
      p.snap(METAL, 21.8, b.waist - 0.4, 1.4, 1.4)
      p.poly(colour, [26.6, b.waist + 0.6, 27.8, b.waist + 0.6, 28.6, b.knee - 1, 27.4, b.knee - 1])
      for (let y = b.hip + 4; y < b.knee - 2; y += 2.6) p.snap('#8a8e9a', 27.4 + 0.03 * (y - b.waist), y, 0.6, 0.6)
    },
  ],
  [
    'pegs',
    '#c8a070',
    ({ p, b }, colour) => {
      for (let i = 0; i < 3; i++) {
        const x0 = CX - b.waW - 1 + 0.8 * i
        const x1 = CX - b.waW - 1.2 + i
        const y = b.hip + 3 + 0.6 * i
        p.poly(i === 1 ? dark(colour, 0.2) : colour, [x0, b.waist + 0.6, x0 + 0.4, b.waist + 0.6, x1 + 0.4, y, x1, y])
      }
    },
  ],
  [
    'vestclasp',
    GOLD,
    ({ p, b }, colour) => {
      for (const y of [b.waist + 1, b.hip + 1.6]) {
        for (const side of SIDES) {
          p.ell('#14141c', CX + side * 3.8, y, 1.1, 1.1)
          p.ell(colour, CX + side * 3.8, y, 0.6, 0.6)
        }
      }
    },
  ],
  [
    'leafclasp',
    GOLD,
    ({ p, b }, colour) => {
      for (const side of SIDES) {
        p.poly(colour, lozenge(CX + side * 2.4, b.sh + 4, 0.8, 0.8))
        p.poly(colour, lozenge(CX + side * 2.6, b.sh + 6.6, 0.8, 0.8))
      }
    },
  ],
  [
    'jade',
    '#5ac0a0',
    ({ p, b }, colour) => {
      p.ell(dark(colour, 0.3), 26.6, b.waist + 1.4, 1.2, 1.2)
      p.ell(colour, 26.5, b.waist + 1.2, 0.9, 0.9)
    },
  ],
  [
    'thighorn',
    '#e8e4dc',
    (f, colour) => {
      const { p, b } = f
      const c = legMiddle(f, 1)
      p.poly(colour, [
        c,
        b.hip + 4,
        c + 1.6,
        b.hip + 6.6,
        c + 0.6,
        b.hip + 6.4,
        c,
        b.hip + 10,
        c - 0.6,
        b.hip + 6.4,
        c - 1.6,
        b.hip + 6.6,
      ])
      p.poly(dark(colour, 0.3), [c - 0.2, b.hip + 6.4, c + 0.2, b.hip + 6.4, c, b.hip + 9.6])
    },
  ],
  [
    'neckstraps',
    '#1e1c24',
    ({ p, b, neckTop }, colour) => {
      for (const d of [-1.6, 0, 1.6]) {
        p.poly(colour, [
          CX + d - 0.35,
          neckTop + 1,
          CX + d + 0.35,
          neckTop + 1,
          CX + 1.8 * d + 0.4,
          b.sh + 1.4,
          CX + 1.8 * d - 0.4,
          b.sh + 1.4,
        ])
      }
    },
  ],
  [
    'chestpouch',
    '#8a5a3a',
    ({ p, b }, colour) => {
      p.poly(dark(colour, 0.25), [20, b.sh + 0.4, 21.2, b.sh, CX + b.waW + 1, b.chest + 3.6, CX + b.waW, b.chest + 4.4])
      p.poly(colour, [21, b.sh + 1.6, 26.2, b.sh + 3, 25.4, b.chest + 2.6, 20.4, b.chest + 1.2])
      p.rect(light(colour, 0.25), 21.4, b.sh + 2.2, 4, 0.6)
      p.snap(GOLD, 23.6, b.chest + 2, 1, 1)
    },
  ],
  [
    'legstraps2',
    '#1e1c24',
    ({ p, b }, colour) => {
      for (const y of [b.hip + 4, b.hip + 9]) {
        for (const x of [CX - b.legW - 0.6, 24.6]) {
          p.rect(colour, x, y, b.legW + 0.6, 1.4)
          p.snap('#8a8e9a', x + b.legW / 2 - 0.3, y + 0.3, 0.8, 0.8)
        }
      }
    },
  ],
  [
    'vial',
    '#5ac86a',
    ({ p, b }, colour) => {
      p.snap(colour, 23.3, b.sh + 0.4, 1.4, 1.6)
      p.snap(GOLD, 23.5, b.sh - 0.4, 1, 0.8)
    },
  ],
  [
    'corset',
    METAL,
    ({ p, b }, colour) => {
      p.snap(colour, 21.2, b.chest + 1, 0.8, 0.8)
      p.snap(colour, 26, b.chest + 1, 0.8, 0.8)
      p.snap(colour, 23.6, b.chest + 3.6, 0.8, 0.8)
    },
  ],
  [
    'shoulderbow',
    '#e26396',
    ({ p, b }, colour) => {
      const x = CX - b.shW - 0.4
      const y = b.sh + 0.6
      p.poly(colour, [x, y, x - 3, b.sh - 1.4, x - 2.6, b.sh + 2])
      p.poly(colour, [x, y, x + 2.4, b.sh - 1.8, x + 2.6, b.sh + 1.6])
      p.poly(dark(colour, 0.2), [x - 0.4, y, x + 0.4, y, x - 3.6, b.sh + 5.2, x - 4.4, b.sh + 4.4])
      p.snap(dark(colour, 0.35), x - 0.5, b.sh, 1, 1)
    },
  ],
  [
    'sigil',
    GOLD,
    ({ p, b }, colour) => {
      for (const y of [b.waist + 3, b.hip + 3]) {
        p.snap(colour, 21.4, y, 2.2, 0.6)
        p.snap(colour, 22.2, y - 1, 0.6, 2.6)
      }
    },
  ],
  [
    'pincushion',
    '#d03848',
    (f, colour) => {
      const { p, b } = f
      const [x, y] = [CX + f.armAt(b.wrist)[1], b.wrist - 2]
      f.armBand(dark(colour, 0.6), 1, y - 0.7, y + 0.7, 0.2)
      for (const dy of [-2.4, 0, 2.4]) {
        line(p, '#d8dce8', [x, y, x + 3.2, y + dy], 0.4)
        p.ell(GOLD, x + 3.2, y + dy, 0.6, 0.6)
      }
      p.ell(colour, x, y, 1.9, 1.9)
    },
  ],
  [
    'handfan',
    '#d8303c',
    (f, colour) => {
      const { p, b } = f
      const [x, y] = [CX - f.armAt(b.wrist)[0] - 1.4, b.wrist + 2]
      const rib = (i: number, r: number) => [x + r * Math.cos(0.9 + 0.32 * i), y + r * Math.sin(0.9 + 0.32 * i)]
      for (let i = 0; i < 6; i++) {
        p.poly(GOLD, [x, y, ...rib(i, 10), ...rib(i + 1, 10)])
        p.poly(i % 2 ? dark(colour, 0.2) : colour, [...rib(i, 3), ...rib(i, 9.1), ...rib(i + 1, 9.1), ...rib(i + 1, 3)])
      }
    },
  ],
  [
    'bear',
    '#a8784a',
    ({ p, b }, colour) => {
      const x = CX - b.hiW - 2.2
      const y = b.hip + 1
      p.ell(dark(colour, 0.25), x, y + 3.6, 2.4, 2.8)
      for (const side of SIDES) p.ell(colour, x + side * 1.6, y - 1.6, 0.9, 0.9)
      p.ell(colour, x, y, 2.2, 2)
      p.ell(light(colour, 0.4), x, y + 0.7, 1, 0.7)
      p.snap('#1e1416', x - 1.1, y - 0.4, 0.6, 0.6)
      p.snap('#1e1416', x + 0.5, y - 0.4, 0.6, 0.6)
    },
  ],
  [
    'hourglass',
    GOLD,
    ({ p, b }, colour) => {
      const x = CX + b.shW + 0.8
      const y = b.wrist + b.hand - 1
      p.poly('#b8e848', [x - 1.2, y + 0.6, x + 1.2, y + 0.6, x, y + 3.8])
      p.poly('#b8e848', [x, y + 3.8, x + 1.2, y + 7, x - 1.2, y + 7])
      p.rect(colour, x - 1.4, y, 2.8, 0.6)
      p.rect(colour, x - 1.4, y + 7, 2.8, 0.6)
      p.rect(colour, x - 1.5, y, 0.5, 7.6)
      p.rect(colour, x + 1, y, 0.5, 7.6)
    },
  ],
  ['zip', METAL, ({ p, b, neckTop }, colour) => p.snap(colour, 23.5, neckTop + 1.2, 1, b.waist - 2.6 - neckTop)],
  [
    'stars',
    '#f0d050',
    ({ p, b }, colour) => {
      p.snap(colour, 26.2, b.sh + 3, 0.8, 0.8)
      p.snap(colour, 27.8, b.sh + 4.6, 0.8, 0.8)
      p.snap(colour, 26.8, b.sh + 6.6, 0.8, 0.8)
    },
  ],
  [
    'flap',
    '#3a3a44',
    ({ p, b }, colour) => {
      p.rect(colour, CX - b.waW - 0.6, b.waist - 2.4, 2 * (b.waW + 0.6), 2)
      p.rect(dark(colour, 0.25), 25, b.waist - 2.4, b.waW - 0.4, 2)
      p.poly(colour, [17.8, b.waist - 0.6, 23, b.waist - 0.6, 22.6, b.hip + 3, 20.4, b.hip + 5.4, 18.2, b.hip + 3])
      p.poly(light(colour, 0.25), [17.8, b.waist - 0.6, 18.6, b.waist - 0.6, 19, b.hip + 3.4, 18.2, b.hip + 3])
      p.snap(GOLD, 20, b.waist + 1, 1, 1)
      p.snap(GOLD, 20, b.waist + 3.6, 1, 1)
    },
  ],
  [
    'waistcorset',
    '#3a3444',
    ({ p, b }, colour) => {
      const w = b.waW
      p.poly(colour, [
        CX - w - 0.8,
        b.chest + 2.6,
        CX + w + 0.8,
        b.chest + 2.6,
        CX + w + 0.6,
        b.waist + 1.2,
        CX - w - 0.6,
        b.waist + 1.2,
      ])
      p.rect(light(colour, 0.2), CX - w - 0.8, b.chest + 2.6, 2 * w + 1.6, 0.6)
      p.ell(GOLD, CX, b.chest + 4.6, 1.2, 1.2)
      p.ell(colour, CX, b.chest + 4.6, 0.5, 0.5)
      p.rect('#3a3a44', CX - w - 0.6, b.waist - 0.4, 2 * w + 1.2, 0.8)
    },
  ],
  [
    'chainbelt',
    '#2c2a38',
    ({ p, b }, colour) => {
      const w = b.waW
      const y = b.waist - 0.4
      p.rect(colour, CX - w - 1, y, 2 * w + 2, 1.8)
      for (let x = CX - w; x < CX + w; x += 1.8) p.snap('#9a9ca6', x, y + 0.6, 0.6, 0.6)
      p.rect(METAL, 21.6, y - 0.2, 1.6, 2.2)
      for (let i = 0; i < 5; i++) p.ell('#b8bcc8', CX + w - 0.4 + 0.8 * Math.sin(0.9 * i), y + 2.6 + 1.5 * i, 0.9, 0.7)
    },
  ],
]
