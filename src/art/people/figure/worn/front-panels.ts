// Panels, charms and ornaments on the front of figures.
import { dark, light, mix } from '../../../colours.ts'
import { line, lozenge } from '../../shapes.ts'
import { CX, type Fig, onSide, SIDES, type Side } from '../fig.ts'
import type { FigPiece } from './piece.ts'

const BLACK = '#1c1a20'
const TEAL = '#2a7a74'
const GOLD = '#d8b050'

export const legMiddle = (f: Fig, side: Side): number => (side < 0 ? CX - f.b.legW / 2 : CX + 1 + f.b.legW / 2)

export const PANELS: readonly FigPiece[] = [
  [
    'thighcross',
    BLACK,
    ({ p, b }, colour) => {
      const y = b.hip + 2
      for (const x of [CX - b.legW, CX + 1]) {
        p.poly(colour, [x, y, x + 0.8, y, x + b.legW, y + 6, x + b.legW - 0.8, y + 6])
        p.poly(colour, [x + b.legW - 0.8, y, x + b.legW, y, x + 0.8, y + 6, x, y + 6])
      }
    },
  ],
  [
    'sheer',
    '#1e1c24',
    ({ p, b, tones }, colour) => {
      const w = b.waW - 0.6
      p.poly(mix(colour, tones.skin, 0.3), [
        CX - 1.6,
        b.chest + 2,
        CX + 1.6,
        b.chest + 2,
        CX + w,
        b.waist + 1,
        CX,
        b.hip + 1,
        CX - w,
        b.waist + 1,
      ])
      p.rect('#dcb75c', 22.6, b.chest + 2.6, 2.8, 0.8)
    },
  ],
  [
    'frontpanel',
    '#f2f2f4',
    ({ p, b, tones }, colour) => {
      const panel = [21.2, b.waist + 1, 26.4, b.waist + 1, 27, b.hip + 5, 25.4, b.knee + 4, 22.4, b.knee + 10, 21.4, b.hip + 5]
      p.poly(colour, panel)
      p.clipPoly(panel, () => {
        p.poly('#3a8a98', [20, b.knee - 2, 28, b.knee - 6, 28, b.ankle, 20, b.ankle])
        for (let y = b.hip + 2; y < b.knee + 4; y += 2.4) p.rect(tones.trim, 24.6 + 0.03 * (y - b.hip), y, 1.6, 0.5)
        p.poly(tones.trim, [26.2, b.waist + 2, 26.8, b.waist + 2, 25.8, b.knee + 6, 25.2, b.knee + 6])
      })
    },
  ],
  [
    'plumbranch',
    '#f0a0b8',
    ({ p, b, look }, colour) => {
      line(p, dark(colour, 0.35), [25.6, b.waist + 2, 24.4, b.hip + 3, 23, b.hip + 8, 23.4, b.knee + 2, 22.4, b.knee + 8], 0.7)
      for (const [x, y, r] of [
        [25.2, b.waist + 3.6, 1.1],
        [23.4, b.hip + 5, 1.3],
        [24.8, b.hip + 9, 1],
        [22.8, b.knee + 0.6, 1.3],
        [23.6, b.knee + 5.6, 1],
      ] as const) {
        p.ell(colour, x, y, r, r)
        p.snap(look.plumCore || '#e8b0b8', x - 0.4, y - 0.4, 0.8, 0.8)
      }
    },
  ],
  [
    'charmpanel',
    '#8a2438',
    ({ p, b, tones }, colour) => {
      const panel = [21, b.waist + 1, 28, b.waist + 1, 28, b.ankle - 8, 24.5, b.ankle - 5, 21, b.ankle - 8]
      p.poly(colour, panel)
      p.clipPoly(panel, () => {
        for (const x of [21, 27.2]) p.rect('#8a1426', x, b.waist + 1, 0.8, b.ankle)
        for (const [y, h] of [
          [b.hip + 1, 2.6],
          [b.hip + 6.4, 3.4],
          [b.knee + 3, 2.8],
        ] as const) {
          p.poly(tones.trim, lozenge(24.5, y, 2.5, h + 0.7))
          p.poly('#a01c30', lozenge(24.5, y, 1.7, h))
        }
      })
    },
  ],
  [
    'cloudbust',
    GOLD,
    ({ p, b, neckTop }, colour) => {
      for (const side of SIDES) {
        p.poly(BLACK, onSide(side, [1.4, neckTop + 1.6, 2, neckTop + 1.6, 3.8, b.sh + 2.2, 3, b.sh + 2.2]))
        p.poly(TEAL, onSide(side, [b.shW - 2, b.sh + 2, 1.4, b.sh + 2.8, 1.4, b.sh + 3.6, b.shW - 2, b.sh + 3]))
      }
      p.poly(colour, [22.4, b.sh + 3.6, 24.5, b.sh + 2.6, 26.6, b.sh + 3.6, 26.4, b.chest, 24.5, b.chest + 2.6, 22.6, b.chest])
      p.poly(colour, lozenge(24.5, b.waist - 1.6, 0.9, 1.4))
    },
  ],
  [
    'petalcuff',
    GOLD,
    ({ p, b, tones }, colour) => {
      for (const side of SIDES) {
        const cap = onSide(side, [b.shW - 2.6, b.sh - 0.4, b.shW + 0.6, b.sh, b.shW + 1, b.sh + 3.6, b.shW - 2.6, b.sh + 3.6])
        for (const [i, petal] of ['#dcd8de', '#f2eef0', '#dcd8de'].entries()) {
          const x = b.shW - 2.6 + 1.2 * i
          p.poly(petal, onSide(side, [x, b.sh + 3, x + 1.2, b.sh + 3, x + 1.2, b.sh + 7]))
        }
        p.poly(tones.top, cap)
        p.clipPoly(cap, () => p.rect(TEAL, 0, b.sh - 1, 48, 3.2))
        p.snap(colour, CX + side * (b.shW - 0.8) - 0.5, b.sh + 2.2, 1, 1)
      }
    },
  ],
  [
    'ropecoil',
    '#b89a6a',
    ({ p, b }, colour) => {
      const x = CX - b.shW + b.armW
      const y = b.sh + 7.4
      const w = b.armW + 0.4
      p.rect(colour, x - w, y, w, 0.8)
      p.rect(dark(colour, 0.18), x - w, y + 1.4, w, 0.8)
      p.snap(colour, x - w - 0.8, y + 0.4, 1, 1)
      p.snap(colour, x - w - 1.2, y + 1.4, 1, 1)
      p.rect(dark(colour, 0.2), x - w - 0.6, y + 2.2, 0.8, 2.6)
      p.poly(colour, [x - w - 1.2, y + 4.6, x - w + 0.4, y + 4.6, x - w + 0.6, y + 6.8, x - w - 1.4, y + 6.8])
    },
  ],
  [
    'hipbow',
    '#c8303a',
    ({ p, b }, colour) => {
      const x = CX + b.waW + 0.6
      const y = b.waist + 0.8
      const bell = '#f0c040'
      p.ell(bell, x + 1.2, b.hip + 3.4, 2.4, 2.6)
      p.ell(dark('#d8a030', 0.15), x + 1.8, b.hip + 3.8, 1.6, 2)
      p.ell(light(bell, 0.4), x + 0.4, b.hip + 2.4, 0.7, 0.9)
      const tail = dark(colour, 0.15)
      p.poly(tail, [x - 0.4, y, x + 0.5, y, x - 1.1, y + 6.4, x - 2, y + 6])
      p.poly(tail, [x - 0.4, y, x + 0.5, y, x + 3, y + 6, x + 2.1, y + 6.4])
      for (const side of SIDES) p.poly(colour, [x, y, x + side * 2.6, y - 1.6, x + side * 2.8, y + 1.6])
      p.snap(dark(colour, 0.35), x - 0.5, y - 0.5, 1, 1.2)
      p.snap(GOLD, x - 2.2, y - 0.4, 0.8, 0.8)
    },
  ],
  [
    'thighswirl',
    GOLD,
    ({ p, b, hem }, colour) => {
      const y = hem + 2.4
      const x = CX - b.legW / 2 - 0.4
      p.rect(BLACK, CX - b.legW - 0.2, y + 2, b.legW + 0.2, 0.8)
      line(p, colour, [x - 2, y + 0.4, x + 1.2, y + 0.6, x - 1.4, y + 2.2, x + 0.8, y + 3.6], 0.8)
      p.snap(colour, x + 1.2, y - 0.4, 1, 1)
    },
  ],
  [
    'anklegold',
    GOLD,
    (f, colour) => {
      const { p, b } = f
      const y = b.ankle
      for (const side of SIDES) {
        p.poly(
          colour,
          side < 0
            ? [CX - b.legW - 0.2, y - 6.8, CX + 0.4, y - 6.8, CX + 0.4, y - 6, CX - b.legW - 0.2, y - 6]
            : [CX + 0.6, y - 6.8, CX + 1.2 + b.legW, y - 6.8, CX + 1.2 + b.legW, y - 6, CX + 0.6, y - 6],
        )
        const c = legMiddle(f, side)
        p.poly(colour, [
          c - 1.4,
          y - 5.6,
          c - 0.6,
          y - 5.6,
          c,
          y - 3.4,
          c + 0.6,
          y - 5.6,
          c + 1.4,
          y - 5.6,
          c + 0.4,
          y - 2.4,
          c - 0.4,
          y - 2.4,
        ])
      }
    },
  ],
  [
    'starorb',
    '#3a3a8a',
    ({ p, b }, colour) => {
      const gold = '#d8b048'
      p.poly(colour, [21.4, b.waist - 1, 26.6, b.waist - 1, 26.2, b.hip + 5, 24, b.hip + 6.4, 21.8, b.hip + 5])
      p.rect(gold, 22.4, b.hip + 1.6, 3.2, 1.6)
      p.ell(gold, 24, b.chest - 0.6, 2.4, 2.4)
      p.ell('#7a3ae0', 24, b.chest - 0.6, 1.6, 1.6)
      p.snap('#f6eef6', 23.5, b.chest + 1.8, 1, 3.4)
      p.snap(gold, 23.5, b.sh - 0.8, 1, 1)
    },
  ],
]
