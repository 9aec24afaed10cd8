// Small things that a figure holds in its hand.
import { dark, light } from '../../../colours.ts'
import { CX, type Fig } from '../fig.ts'
import type { FigPiece } from './piece.ts'

const CYAN = '#5ae8f8'

/** The middle of the hand at the viewer's left. */
function hand(f: Fig): [x: number, y: number] {
  const [inner, outer] = f.armAt(f.b.wrist)
  return [CX - (inner + outer) / 2, f.b.wrist + 1.6]
}

export const PROPS: readonly FigPiece[] = [
  [
    'gadget',
    '#e8e4ee',
    (f, colour) => {
      const [x, y] = hand(f)
      f.p.rect(dark(colour, 0.6), x - 0.6, y, 2.8, 1.6)
      f.p.rect(colour, x - 2.4, y - 0.4, 2.6, 6.6)
      f.p.rect('#ff5aa0', x - 1.6, y + 0.4, 1, 4.6)
      f.p.rect(CYAN, x - 2, y + 6.2, 1.8, 1.2)
    },
  ],
  [
    'raygun',
    '#f2f4fa',
    (f, colour) => {
      const [x, y] = hand(f)
      f.p.poly('#e85a48', [x - 1, y, x - 5, y - 1.4, x - 3, y + 3.4])
      f.p.ell(dark(colour, 0.25), x - 1, y + 2.4, 2.3, 3)
      f.p.ell(colour, x - 1.3, y + 2.1, 1.7, 2.4)
      f.p.rect('#e8c458', x - 2.8, y + 5.2, 3.6, 1)
      f.p.ell(CYAN, x - 1, y + 7.6, 1.5, 1.5)
    },
  ],
  [
    'device',
    '#c8c8d0',
    (f, colour) => {
      const [x, y] = hand(f)
      f.p.rect(colour, x - 2, y - 0.4, 3.6, 4.6)
      f.p.rect('#2a2a34', x - 1.4, y + 0.2, 2.4, 3)
    },
  ],
  [
    'lantern',
    '#ffc070',
    (f, colour) => {
      const [x, y] = hand(f)
      f.p.rect('#4a3028', x - 0.4, y, 0.8, 4)
      f.p.rect('#4a3028', x - 1.8, y + 3.2, 3.6, 9)
      f.p.ell(dark(colour, 0.15), x, y + 7.7, 3.8, 3.8)
      f.p.ell(light(colour, 0.55), x, y + 7.7, 2, 3)
    },
  ],
]
