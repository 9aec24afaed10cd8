// Signs of what heroes leave on a foe, in one colour on a grid of 16 units. Black is cut out.
import { slab, star4 } from './kit.ts'
import type { GlyphPainter } from './raster.ts'

const CUT = '#000000'

export const MARK_ART: Readonly<Record<string, GlyphPainter>> = {
  /** A coin. */
  debt: (p, c) => {
    p.ell(c, 8, 8, 7.6, 7.6)
    p.ell(CUT, 8, 8, 4.4, 4.4)
    p.ell(c, 8, 8, 2.2, 2.2)
    p.rect(c, 9, 6.2, 4, 3.6)
    p.poly(CUT, slab(8, 2, 8, 14, 0.8))
  },
  /** A plaster head without a thought in it. */
  folly: (p, c) => {
    p.rect(c, 1, 0.6, 14, 14.8)
    for (const x of [5, 11]) p.poly(CUT, slab(x, 4.6, x, 8.2, 1.1))
    p.poly(CUT, slab(5.4, 11.8, 10.6, 11.8, 0.9))
  },
  wet: (p, c) => {
    p.ell(c, 8, 10, 5.6, 5.6)
    p.poly(c, [8, 0, 13, 7.6, 3, 7.6])
    p.ell(CUT, 5.8, 10.6, 1.1, 2.2)
  },
  /** A robot's hand. */
  tresodrunMark: (p, c) => {
    for (const [i, top] of [2.6, 0.4, 1.6].entries()) p.rect(c, 4 + 4.2 * i, top, 2.9, 8)
    p.poly(c, [4, 7.6, 15.3, 7.6, 15.3, 12, 12.6, 15.8, 7, 15.8, 0.4, 9.4, 2.2, 7.4, 4, 8.6])
    p.ell(CUT, 9.8, 11.2, 1.7, 1.7)
  },
  moonlit: (p, c) => {
    p.ell(c, 7.4, 8.6, 7.2, 7.2)
    p.ell(CUT, 11, 5.6, 6.2, 6.2)
    star4(p, c, 12.2, 4, 3.6, 1.1)
  },
  /** A weight with its handle. */
  burden: (p, c) => {
    p.ell(c, 8, 4, 4.4, 4)
    p.ell(CUT, 8, 4.4, 2.2, 2)
    p.poly(c, [3.4, 6.6, 12.6, 6.6, 15.6, 15.6, 0.4, 15.6])
  },
  /** A flower. */
  bloom: (p, c) => {
    for (let i = 0; i < 5; i++) {
      const angle = (2 * Math.PI * i) / 5 - Math.PI / 2
      p.ell(c, 8 + 4.7 * Math.cos(angle), 8.4 + 4.7 * Math.sin(angle), 3.1, 3.1)
    }
    p.ell(CUT, 8, 8.4, 1.9, 1.9)
  },
  /** A butterfly. */
  mark: (p, c) => {
    p.poly(c, [7.4, 7.6, 0.4, 0.8, 0.4, 8, 4, 9.2])
    p.poly(c, [8.6, 7.6, 15.6, 0.8, 15.6, 8, 12, 9.2])
    p.poly(c, [7.2, 8.8, 2, 10.2, 4.2, 15])
    p.poly(c, [8.8, 8.8, 14, 10.2, 11.8, 15])
    p.poly(c, slab(8, 4, 8, 13.4, 0.8))
  },
}
