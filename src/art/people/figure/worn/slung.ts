// What stands out far behind a figure: a bushy tail, a second pair of arms, a longbow, a burning hoop.
import { dark, light } from '../../../colours.ts'
import { burningHoop, jointedArm, longbow } from '../../gear.ts'
import { edged, line, lozenge } from '../../shapes.ts'
import { CX, onSide, SIDES } from '../fig.ts'
import type { FigPiece } from './piece.ts'

const CREAM = '#f8ecd0'
const CHAIN = '#c8ccdc'
const CHAIN_TIP = '#a878f0'

export const SLUNG: readonly FigPiece[] = [
  [
    'foxtail',
    '#c88c50',
    ({ p, b }, colour) => {
      const at = (points: number[]): number[] => points.map((value, i) => (i % 2 ? b.hip + value : CX - value))
      const tail = at([2, 4, 9, 15, 16, 16, 21, 11, 23, 3, 22.4, -6, 19, -14, 14.6, -19, 15.4, -12, 13, -6, 11, 1, 4, -2])
      edged(p, colour, dark(colour, 0.25), tail, 0.8)
      p.clipPoly(tail, () => p.poly(CREAM, at([24, -3, 21, -6, 19.4, -3, 17.6, -7, 15, -4, 11, -8, 13, -21, 24, -21])))
      line(p, light(colour, 0.25), at([11, 10, 16, 10, 19, 3]), 1)
    },
  ],
  [
    'sparearms',
    '#c8a050',
    ({ p, b }, colour) => {
      for (const side of SIDES) {
        const x = CX + side * (b.shW + 10.4)
        for (let y = b.sh + 5; y < b.hip + 8; y += 2) p.ell(CHAIN, x, y, 0.7, 0.9)
        p.poly(CHAIN_TIP, lozenge(x, b.hip + 10.4, 1.7, 3.4))
        jointedArm(p, colour, onSide(side, [b.shW - 3, b.sh + 3, b.shW + 6, b.sh - 8, b.shW + 10.4, b.sh + 3]), 2)
      }
    },
  ],
  ['longbow', '#e8b440', ({ p, b }, colour) => longbow(p, colour, [CX + 15, b.head + 5, CX - 13, b.knee + 4], 9, 1.8)],
  ['firehoop', '#f4c848', ({ p, b }, colour) => burningHoop(p, colour, CX, b.chest + 2, 17, 1.4)],
]

/** An open fan in the hand at the viewer's right; `rim` is its edge. */
export const FAN: FigPiece = [
  'fan',
  '#ecc050',
  ({ p, b }, rim) => {
    const [x, y] = [CX + b.shW + 0.4, b.wrist + 0.6 * b.hand]
    const arc = (r: number): [number, number][] =>
      Array.from({ length: 7 }, (_, i) => [x + r * Math.cos(0.32 * i - 0.7), y + r * Math.sin(0.32 * i - 0.7)])
    p.poly(rim, [x, y, ...arc(11).flat()])
    p.poly(CREAM, [x, y, ...arc(9.4).flat()])
    for (const rib of arc(9.4)) line(p, dark(CREAM, 0.22), [x, y, ...rib], 0.45)
  },
]
