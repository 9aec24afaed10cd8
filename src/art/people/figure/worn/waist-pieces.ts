// Yokes, belts, sashes, aprons and badges round the trunk of figures.
import { dark, light } from '../../../colours.ts'
import type { Colour } from '../../look.ts'
import { edged, line } from '../../shapes.ts'
import { trunkHalf } from '../anatomy.ts'
import { belt, GOLD, METAL } from '../clothes/coat-parts.ts'
import { CX, cloth, type Fig, onSide, SIDES, whole } from '../fig.ts'
import type { FigPiece } from './piece.ts'

/** Under the emblems and panels. */
export const TRUNK_PIECES: readonly FigPiece[] = [
  [
    'blackyoke',
    '#1e1c24',
    ({ p, b }, colour) => {
      for (const side of SIDES)
        p.poly(
          side < 0 ? colour : dark(colour, 0.2),
          onSide(side, [2.4, b.sh - 0.2, b.shW - 0.6, b.sh + 0.6, b.shW - 0.6, b.sh + 3.6, 4, b.sh + 3.4]),
        )
    },
  ],
  ['leotard', '#2a2630', ({ p, b }, colour) => p.rect(colour, CX - 0.4, b.sh + 2, 1.8, b.waist - b.sh - 2)],
  [
    'redpanels',
    '#b02a34',
    ({ p, b }, colour) => {
      for (const side of SIDES)
        p.poly(
          side < 0 ? colour : dark(colour, 0.2),
          onSide(side, [3, b.sh + 0.6, 5, b.sh + 0.6, b.waW, b.waist, b.waW - 2, b.waist]),
        )
    },
  ],
  [
    'tails',
    '#2a2630',
    ({ p, b, look }, colour) => {
      const end = { hip: b.hip + 8, knee: b.knee, ankle: b.ankle - 6 }[look.tailsTo ?? 'knee']
      const { part } = p
      p.part = 'cloth'
      for (const side of SIDES) {
        p.poly(
          look.tailsLining || dark(colour, 0.4),
          onSide(side, [b.waW - 1, b.waist + 1, b.hiW + 1, b.hip, b.hiW + 3.4, end, b.hiW - 0.6, end - 4]),
        )
        p.poly(
          side < 0 ? colour : dark(colour, 0.2),
          onSide(side, [b.waW, b.waist + 0.6, b.hiW + 1.6, b.hip, b.hiW + 4, end, b.hiW + 1.4, end - 2.6]),
        )
      }
      p.part = part
    },
  ],
  [
    'stripes',
    '#5aa87c',
    (f, colour) => {
      const { p, b } = f
      for (let y = b.sh + 2.6; y < b.waist; y += 2.4) {
        p.clipPoly(whole(trunkHalf(f)), () => p.rect(colour, 0, y, 48, 0.9))
        if (y < b.chest + 3) for (const side of SIDES) f.armBand(colour, side, y, y + 0.9)
      }
    },
  ],
  [
    'bibapron',
    '#2e9a5c',
    ({ p, b }, colour) => {
      const [bib, end] = [b.sh + 4, b.knee - 3]
      for (const side of SIDES) p.poly(dark(colour, 0.2), onSide(side, [3.2, b.sh - 0.4, 4.4, b.sh - 0.2, 5, bib, 3.8, bib]))
      const shape = whole([5, bib, 5.2, b.waist - 3, b.waW + 0.4, b.waist, b.hiW + 0.6, b.hip, b.hiW + 0.8, end])
      cloth(p, colour, shape, [CX + 3, bib, CX + 20, bib, CX + 20, end, CX + 4.4, end], dark(colour, 0.16))
      p.rect(dark(colour, 0.3), CX - 3.6, b.hip + 3, 7.2, 4)
      p.rect(light(colour, 0.25), CX - 3.6, b.hip + 3, 7.2, 0.8)
    },
  ],
  [
    'apronw',
    '#f4f4f8',
    (f, colour) => {
      const { p, b } = f
      const end = f.look.low === 'pants' ? b.hip + 14 : f.hem - 1.4
      const shape = whole([b.waW - 0.6, b.waist, b.waW + 1.4, b.hip, b.hiW - 0.4, end - 1, b.hiW - 2, end, 0, end + 0.6])
      cloth(p, colour, shape, [CX + 2.4, b.waist, CX + 20, b.waist, CX + 20, end + 2, CX + 3.4, end + 2], dark(colour, 0.14))
      p.rect(dark(colour, 0.24), CX - b.waW, b.waist - 0.3, 2 * b.waW, 1)
      p.rect(dark(colour, 0.2), CX - 2.4, b.hip + 2, 5.4, 0.7)
    },
  ],
  [
    'sealpanel',
    '#f0e8d0',
    ({ p, b }, colour) => {
      const end = b.knee + 4
      p.poly(dark(colour, 0.3), [20.6, b.waist + 0.6, 28.4, b.waist + 0.6, 27.8, end, 21.2, end])
      p.poly(colour, [21.2, b.waist + 0.6, 27.8, b.waist + 0.6, 27.2, end - 0.6, 21.8, end - 0.6])
      p.ell(GOLD, 24.5, b.hip + 8, 2, 2)
      p.ell('#a01c30', 24.5, b.hip + 8, 1.2, 1.2)
      p.rect('#a01c30', 23.9, b.hip + 11, 1.2, 5)
    },
  ],
]

function badge({ p, b }: Fig, colour: Colour, x: number, y = b.chest - 1.4): void {
  p.ell('#26262c', x, y, 2.2, 2.2)
  p.ell(colour, x, y, 1.7, 1.7)
  p.ell('#f4f4f8', x, y, 1, 1)
}

/** Over them. */
export const BELT_PIECES: readonly FigPiece[] = [
  [
    'sashtail',
    '#e8c040',
    (f, colour) => {
      const { p, b, look } = f
      const end = { hip: b.hip + 6, knee: b.knee + 1, ankle: b.ankle - 5 }[look.sashTo ?? 'knee']
      const side = look.sashSide === 'r' ? 1 : -1
      const w = b.waW
      p.rect(colour, CX - w - 0.6, b.waist - 0.8, 2 * w + 1.2, 2.2)
      p.rect(dark(colour, 0.28), CX - w - 0.6, b.waist + 0.7, 2 * w + 1.2, 0.7)
      p.poly(
        dark(colour, 0.28),
        onSide(side, [w - 1, b.waist + 1, w + 0.6, b.waist + 1, b.hiW + 2.6, end - 6, b.hiW + 0.6, end - 5]),
      )
      p.poly(colour, onSide(side, [w - 2.4, b.waist + 1, w - 0.4, b.waist + 1, b.hiW + 0.6, end, b.hiW - 2.4, end - 0.6]))
      p.ell(light(colour, 0.2), CX + side * (w - 1.2), b.waist + 0.4, 1.3, 1.4)
    },
  ],
  [
    'bigbelt',
    '#5a4030',
    ({ p, b }, colour) => {
      const w = b.waW + 1
      p.poly(dark(colour, 0.35), [CX - w, b.waist - 1.8, CX + w, b.waist - 0.6, CX + w, b.waist + 2.8, CX - w, b.waist + 1.4])
      p.poly(colour, [CX - w, b.waist - 1.4, CX + w, b.waist - 0.2, CX + w, b.waist + 2, CX - w, b.waist + 0.8])
      p.rect('#8a8e9a', CX - 1.6, b.waist - 1.6, 4.6, 4)
      p.rect('#d8dce8', CX - 1, b.waist - 1.2, 3.4, 2.8)
      p.rect(colour, CX - 0.2, b.waist - 0.4, 1.8, 1.2)
    },
  ],
  ['waistbelt', '#3a2e28', (f, colour) => belt(f, colour, f.b.waist - 0.8, 1.8, GOLD)],
  [
    'knifebelt',
    '#2e2c32',
    (f, colour) => {
      const { p, b } = f
      belt(f, dark(colour, 0.3), b.waist - 0.4, 1.6)
      for (let i = 0; i < 3; i++) {
        const x = CX - b.waW - 0.4 + 2.2 * i
        p.rect('#1c1a20', x, b.waist, 1.4, 2)
        p.poly(i === 1 ? METAL : '#9a9ca6', [x, b.waist + 2, x + 1.4, b.waist + 2, x + 0.7, b.waist + 6.4])
        p.rect(colour, x, b.waist + 1.4, 1.4, 0.7)
      }
    },
  ],
  [
    'skirtbuckles',
    GOLD,
    (f, colour) => {
      const { p, b } = f
      for (const y of [b.hip - 1, b.hip + 3]) {
        p.rect('#1c1a20', CX + 2, y, b.hiW, 0.9)
        p.rect(colour, CX + 3.6, y - 0.4, 1.8, 1.7)
      }
    },
  ],
  [
    'skirtbuttons',
    GOLD,
    ({ p, b }, colour) => {
      for (let y = b.waist + 2; y <= b.hip + 7; y += 1.8) p.snap(colour, CX + 1.4, y, 0.9, 0.9)
      for (const y of [b.waist + 2, b.hip + 2]) p.rect(dark(colour, 0.3), CX + 2.6, y, 1.8, 0.7)
    },
  ],
  [
    'lotussash',
    '#b82a3a',
    (f, colour) => {
      const { p, b } = f
      belt(f, colour, b.waist - 1.4, 2.6, null)
      p.ell(dark(GOLD, 0.3), CX + 0.5, b.waist, 1.9, 1.6)
      p.ell(GOLD, CX + 0.5, b.waist - 0.2, 1.4, 1.1)
      p.poly(colour, [CX - 0.4, b.waist + 1, CX + 1.2, b.waist + 1, CX + 2, b.hip + 7, CX - 0.6, b.hip + 8])
    },
  ],
  [
    'waistbow',
    '#e26396',
    ({ p, b }, colour) => {
      const x = CX - 2
      for (const side of SIDES)
        p.poly(side < 0 ? colour : dark(colour, 0.14), [
          x,
          b.waist + 0.4,
          x + side * 3.6,
          b.waist - 1.6,
          x + side * 3.4,
          b.waist + 2.4,
        ])
      p.poly(dark(colour, 0.2), [x - 0.4, b.waist + 1, x + 0.6, b.waist + 1, x + 1.6, b.hip + 4, x - 0.6, b.hip + 3])
      p.snap(light(colour, 0.3), x - 0.5, b.waist - 0.2, 1.2, 1.4)
    },
  ],
  [
    'crossbelt',
    '#5a4030',
    ({ p, b }, colour) => {
      line(p, dark(colour, 0.3), [CX - b.shW + 2.6, b.sh + 0.8, CX + b.waW + 0.4, b.waist], 2.2)
      line(p, colour, [CX - b.shW + 2.8, b.sh + 0.4, CX + b.waW + 0.4, b.waist - 0.4], 1.3)
      p.snap(GOLD, CX - 1, b.chest + 0.6, 1.6, 1.6)
    },
  ],
  [
    'mantle',
    '#5a3a2a',
    ({ p, b }, colour) => {
      for (const side of SIDES) {
        const panel = onSide(side, [
          2.2,
          b.sh - 0.6,
          b.shW - 0.4,
          b.sh - 0.2,
          b.shW + 2,
          b.sh + 4,
          b.shW + 1.8,
          b.waist - 2,
          b.shW - b.armW - 0.4,
          b.waist - 4,
          4,
          b.sh + 3,
        ])
        edged(p, side < 0 ? colour : dark(colour, 0.18), dark(colour, 0.36), panel, 0.6)
      }
      p.ell(GOLD, CX - 3, b.sh + 1.6, 1.1, 1.1)
    },
  ],
  [
    'capelet',
    '#c8303a',
    ({ p, b, look }, colour) => {
      const fur = look.capeletFur || '#f4f4f8'
      const shape = whole([2.4, b.sh - 0.8, b.shW, b.sh, b.shW + 1.8, b.sh + 5.4, 0, b.sh + 6.4])
      cloth(p, colour, shape, [CX + 4, b.sh - 1, CX + 20, b.sh - 1, CX + 20, b.sh + 7, CX + 5, b.sh + 7])
      for (let d = -b.shW - 1.2; d <= b.shW + 1.4; d += 2.2)
        p.ell(d > 3 ? dark(fur, 0.14) : fur, CX + d, b.sh + 6 - 0.01 * d * d, 1.5, 1.1)
    },
  ],
  [
    'medal',
    '#e0b848',
    ({ p, b }) => {
      const x = CX + 2.6
      const y = b.chest - 3
      for (const [i, colour] of ['#2a5ad8', '#f4f4f8', '#d83040'].entries()) p.snap(colour, x + i, y, 1, 2)
      p.ell('#e0b848', x + 1.5, y + 2.9, 1.2, 1.1)
    },
  ],
  ['gear', '#c8a050', (f, colour) => badge(f, colour, CX - f.b.waW + 1.6)],
  [
    'idbadge',
    '#5ac8f0',
    ({ p, b }, colour) => {
      const x = CX + b.waW - 2.4
      const y = b.waist + 1.2
      p.rect('#2a2a32', x + 0.8, b.waist - 0.4, 0.8, 1.8)
      p.rect(colour, x, y, 2.6, 3)
      p.rect('#2a2a32', x + 0.6, y + 0.7, 1.4, 0.6)
      p.rect('#c8a050', x + 0.6, y + 1.8, 1.4, 0.6)
    },
  ],
  [
    'hipruffle',
    '#f2eef0',
    ({ p, b }, colour) => {
      const x = CX + b.waW + 1
      p.poly(dark(colour, 0.15), [x - 2.4, b.waist, x + 1.6, b.waist - 0.6, x + 2.4, b.waist + 2.8, x - 1, b.waist + 2.2])
      p.poly(colour, [x - 2.2, b.waist - 0.4, x + 1.2, b.waist - 1, x + 1.8, b.waist + 2, x - 1, b.waist + 1.4])
    },
  ],
]
