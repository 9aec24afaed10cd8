// Signs of stats: one colour, on a grid of 16 units. Black is cut out.
import { ELEMENT_KEYS } from '../../core/elements.ts'
import type { Pen } from '../pen.ts'
import { ELEM_ART } from './emblems/element-art.ts'
import { CanvasEmblemPen } from './emblems/pen.ts'
import { slab, star4 } from './kit.ts'
import { type GlyphPainter, glyph } from './raster.ts'

const CUT = '#000000'

const SHIELD = [8, 0.4, 14.6, 2.8, 14.6, 8.4, 8, 15.8, 1.4, 8.4, 1.4, 2.8]
const BOLT = [9.6, 0.4, 2.6, 9, 7, 9, 5.4, 15.8, 13.4, 6.4, 8.8, 6.4, 11.6, 0.4]

function burst(p: Pen, col: string, n: number, R: number, r: number, x = 8, y = 8): void {
  const points: number[] = []
  for (let i = 0; i < 2 * n; i++) {
    const angle = (i * Math.PI) / n - Math.PI / 2
    points.push(x + Math.cos(angle) * (i % 2 ? r : R), y + Math.sin(angle) * (i % 2 ? r : R))
  }
  p.poly(col, points)
}

const drop = (p: Pen, col: string, x: number, y: number, r: number): void => {
  p.ell(col, x, y, r, r)
  p.poly(col, [x, y - 2.3 * r, x + 0.92 * r, y - 0.4 * r, x - 0.92 * r, y - 0.4 * r])
}

const signs: Record<string, GlyphPainter> = {
  hp: (p, c) => {
    p.ell(c, 4.7, 5.4, 4, 4)
    p.ell(c, 11.3, 5.4, 4, 4)
    p.poly(c, [1, 6.8, 8, 4, 15, 6.8, 8, 15.2])
  },
  atk: (p, c) => {
    p.poly(c, [15.6, 0.4, 15, 4.4, 6.8, 12.6, 3.4, 9.2, 11.6, 1])
    p.poly(c, slab(2.2, 7.8, 8.2, 13.8, 1.1))
    p.poly(c, slab(1.2, 14.8, 4.4, 11.6, 1.1))
  },
  def: (p, c) => {
    p.poly(c, SHIELD)
    p.poly(CUT, [8, 3, 8, 12.2, 3.8, 7.6, 3.8, 4.6])
  },
  spd: (p, c) => {
    for (const x of [0.8, 7.4]) p.poly(c, [x, 1.6, x + 3.4, 1.6, x + 8, 8, x + 3.4, 14.4, x, 14.4, x + 4.4, 8])
  },
  critR: (p, c) => {
    p.ell(c, 8, 8, 6.4, 6.4)
    p.ell(CUT, 8, 8, 4.6, 4.6)
    p.rect(c, 7, 0, 2, 5)
    p.rect(c, 7, 11, 2, 5)
    p.rect(c, 0, 7, 5, 2)
    p.rect(c, 11, 7, 5, 2)
  },
  critD: (p, c) => burst(p, c, 6, 8, 4),
  breakE: (p, c) => {
    p.poly(c, [8, 0, 15.6, 8, 8, 16, 0.4, 8])
    p.poly(CUT, [8.4, 0, 9.8, 0.6, 7.8, 5.4, 10.6, 8.2, 7.4, 12.2, 8, 16, 6.6, 15.4, 5.6, 12, 8.2, 8.6, 5.6, 5.6])
  },
  energy: (p, c) => p.poly(c, BOLT),
  ehr: (p, c) => {
    p.ell(c, 6.6, 9.4, 6.4, 6.4)
    p.ell(CUT, 6.6, 9.4, 4.4, 4.4)
    p.ell(c, 6.6, 9.4, 2.2, 2.2)
    p.poly(c, slab(6.6, 9.4, 13.6, 2.4, 0.9))
    p.poly(c, [15.8, 0.2, 15, 5.4, 10.6, 1])
  },
  res: (p, c) => {
    p.poly(c, SHIELD)
    p.poly(CUT, slab(8, 3.6, 8, 11.6, 1.1))
    p.poly(CUT, slab(4, 7.4, 12, 7.4, 1.1))
  },
  healP: (p, c) => {
    p.rect(c, 5.5, 0.8, 5, 14.4)
    p.rect(c, 0.8, 5.5, 14.4, 5)
  },
  err: (p, c) => {
    p.ell(c, 8, 8, 7, 7)
    p.ell(CUT, 8, 8, 5.4, 5.4)
    p.poly(
      c,
      BOLT.map((v) => 8 + (v - 8) * 0.56),
    )
  },
  dmgP: (p, c) => star4(p, c, 8, 8, 8, 2.4),
  glaiklor: (p, c) => {
    p.poly(c, [0.4, 0.4, 7, 3, 2.4, 8])
    p.poly(c, [15.6, 0.4, 9, 3, 13.6, 8])
    p.ell(c, 8, 9.2, 6.6, 6.4)
    p.poly(CUT, [3.6, 5.8, 7.2, 8, 4, 8.8])
    p.poly(CUT, [12.4, 5.8, 8.8, 8, 12, 8.8])
    p.poly(CUT, [3.6, 10.2, 12.4, 10.2, 10.4, 13.4, 5.6, 13.4])
  },
  merry: (p, c) => {
    p.poly(c, [0.4, 15.6, 3.8, 5.2, 10.8, 12.2])
    p.ell(c, 8.4, 2.2, 1.5, 1.5)
    p.ell(c, 14.2, 7.6, 1.5, 1.5)
    p.ell(c, 10, 6.4, 1.3, 1.3)
    p.rect(c, 12.2, 1.2, 2.8, 2.8)
  },
  ultP: (p, c) => {
    p.ell(c, 8, 8, 7.8, 7.8)
    star4(p, CUT, 8, 8, 7, 2.2)
  },
  skillP: (p, c) => {
    p.ell(c, 7.6, 8.4, 7.4, 7.4)
    p.ell(CUT, 10.4, 5.6, 6.4, 6.4)
    star4(p, c, 11, 5, 4.6, 1.4)
  },
  followP: (p, c) => {
    p.poly(c, [15.4, 0.6, 10.4, 9.6, 0.6, 15.4, 6.6, 6.4])
    p.poly(c, [7, 0.6, 4, 5.4, 0.6, 7.2, 2.6, 2.6])
    p.poly(c, [15.4, 9, 12, 13.4, 8.8, 15.4, 10.8, 11])
  },
  dotP: (p, c) => {
    drop(p, c, 6, 10.8, 4.6)
    drop(p, c, 12.8, 5.4, 2.3)
    p.ell(CUT, 4.4, 11.6, 1, 1.6)
  },
  dr: (p, c) => {
    p.poly(c, [5, 0.4, 11, 0.4, 11, 5, 15.4, 5, 8, 12, 0.6, 5, 5, 5])
    p.rect(c, 0.6, 13, 14.8, 2.6)
  },
  allRes: (p, c) => {
    p.ell(c, 8, 8, 7.6, 7.6)
    p.ell(CUT, 8, 8, 6, 6)
    star4(p, c, 8, 8, 5.4, 1.9)
  },
  breakDmgP: (p, c) => {
    p.poly(c, [6, 1, 4.6, 5.6, 7.4, 8.6, 4.8, 15, 0.2, 8])
    p.poly(c, [10.4, 1, 15.8, 8, 9, 15, 11, 8.4, 8.4, 5.2])
  },
  shieldOut: (p, c) => {
    p.poly(c, SHIELD)
    p.poly(CUT, [8, 2.4, 12.6, 4.2, 12.6, 7.6, 8, 13, 3.4, 7.6, 3.4, 4.2])
    p.poly(c, [8, 4.4, 10.8, 5.6, 10.8, 7, 8, 10.4, 5.2, 7, 5.2, 5.6])
  },
}

/** An element's emblem in one colour, its dark parts cut out, `size` units large. */
function sign(g: CanvasRenderingContext2D, element: (typeof ELEMENT_KEYS)[number], col: string, at: number, size: number): void {
  g.save()
  g.translate(at, at)
  g.scale(size / 32, size / 32)
  ELEM_ART[element](new CanvasEmblemPen(g), { c: col, lo: col, mid: col, hi: col, deep: col, dk: null }, 0)
  g.restore()
}

for (const element of ELEMENT_KEYS) {
  signs[`${element}P`] = (p, c, g) => {
    sign(g, element, c, 0, 12.4)
    p.poly(CUT, [9, 9.2, 16, 9.2, 16, 16, 9, 16])
    for (const y of [12.7, 16]) p.poly(c, [12.8, y - 3.2, 15.8, y - 1.5, 15.8, y, 12.8, y - 1.6, 9.8, y, 9.8, y - 1.5])
  }
  signs[`${element}Res`] = (p, c, g) => {
    p.ell(c, 8, 8, 7.4, 7.4)
    p.ell(CUT, 8, 8, 5.8, 5.8)
    sign(g, element, c, 3, 10)
  }
}

export const STAT_ART: Readonly<Record<string, GlyphPainter>> = signs

/** The sign of a stat; flat amounts and shares without one of their own use that of the stat itself. */
export function statCanvas(stat: string, size: number, col: string): HTMLCanvasElement {
  const id = Object.hasOwn(STAT_ART, stat) ? stat : stat.replace(/[FP]$/, '')
  return glyph('stat', id, STAT_ART, size, col)
}
