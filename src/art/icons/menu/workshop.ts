// Menu icons of cones, relics and the synthesis machine.
import { dark, light } from '../../colours.ts'
import type { Pen } from '../../pen.ts'
import { star4, thick } from '../kit.ts'
import { arrow, CUT, CYAN, diamond, type MenuPainter, ring, SPARK } from './shapes.ts'

const CARD = [10, 1.5, 28.5, 5.5, 22.5, 30.5, 3.5, 26]
const FACE = [12, 5, 24.8, 7.8, 20.2, 26.8, 7.2, 23.6]

const RELIC = [6, 9, 9, 3, 13, 7, 16, 1.5, 19, 7, 23, 3, 26, 9, 26, 20, 16, 30.5, 6, 20]

const chip = (p: Pen, col: string, x: number, y: number): void => {
  diamond(p, CUT, x, y, 3.8)
  diamond(p, col, x, y, 2.6)
}

export const WORKSHOP = {
  sfood: (p, c) => {
    p.rect(dark(c, 0.4), 12, 1, 8, 4.5)
    p.rect(c, 11, 4.5, 10, 3)
    p.poly(c, [12.5, 7, 19.5, 7, 19.5, 12, 28, 25, 26, 30.5, 6, 30.5, 4, 25, 12.5, 12])
    p.poly(CUT, [14.5, 8, 17.5, 8, 17.5, 13, 25, 25.5, 24.5, 28, 7.5, 28, 7, 25.5, 14.5, 13])
    p.poly(CYAN, [11, 20, 21.3, 20, 24.2, 25, 23.5, 27, 8.5, 27, 7.8, 25])
    p.ell('#ffffff', 13.5, 23.5, 1.6, 1.6)
    p.ell('#ffffff', 18.5, 22, 1.1, 1.1)
  },
  smat: (p, c) => {
    thick(p, dark(c, 0.45), [6, 9, 16, 15, 26, 9], 3)
    thick(p, dark(c, 0.45), [16, 7, 16, 22], 3)
    diamond(p, c, 16, 6.5, 5)
    diamond(p, c, 6, 10, 5)
    diamond(p, c, 26, 10, 5)
    diamond(p, CUT, 16, 23, 9)
    diamond(p, SPARK, 16, 23, 7.4)
    diamond(p, '#e0b050', 16, 24.6, 4.6)
  },
  sswap: (p, c) => {
    ring(p, c, 9.5, 11, 8, 2.6, dark(c, 0.5))
    p.ell(light(c, 0.4), 9.5, 11, 2.4, 2.4)
    ring(p, c, 22.5, 21, 8, 2.6, dark(c, 0.5))
    p.ell(light(c, 0.4), 22.5, 21, 2.4, 2.4)
    arrow(p, light(c, 0.3), 25, 6, 0.95)
    arrow(p, light(c, 0.3), 7, 26, 0.95, 2)
  },
  cones: (p, c) => {
    p.poly(
      dark(c, 0.5),
      CARD.map((v, i) => v + (i % 2 ? 0 : 2.5)),
    )
    p.poly(c, CARD)
    p.poly(CUT, FACE)
    star4(p, light(c, 0.4), 16, 15.8, 6.6, 2)
  },
  csalv: (p, c) => {
    p.poly(dark(c, 0.45), CARD)
    p.poly(c, [10, 1.5, 28.5, 5.5, 26, 16, 4.5, 20.5])
    p.poly(CUT, FACE)
    thick(p, CUT, [2, 25.5, 29, 9], 5)
    thick(p, SPARK, [2, 25.5, 29, 9], 2.4)
    chip(p, CYAN, 25, 26)
    chip(p, SPARK, 28, 19)
  },
  synth: (p, c) => {
    p.poly(c, [8, 1.5, 24, 1.5, 20, 8, 12, 8])
    p.rect(dark(c, 0.35), 3, 8, 26, 19)
    p.rect(c, 3, 8, 26, 3)
    p.rect(CUT, 6, 13, 13, 11)
    p.ell(CYAN, 12.5, 18.5, 3.8, 3.8)
    p.ell('#ffffff', 11.5, 17.2, 1.2, 1.2)
    p.rect(dark(c, 0.7), 22, 13, 4, 4)
    p.rect(dark(c, 0.7), 22, 20, 4, 4)
    p.rect(c, 1, 27, 30, 3.5)
    star4(p, SPARK, 27, 5, 4.4, 1.3)
  },
  relic: (p, c) => {
    p.poly(c, RELIC)
    p.poly(dark(c, 0.35), [16, 1.5, 19, 7, 23, 3, 26, 9, 26, 20, 16, 30.5])
    p.poly(light(c, 0.4), [6, 9, 9, 3, 10.5, 4.5, 9, 10, 9, 19, 6, 20])
    diamond(p, CUT, 16, 16, 6, 7)
    diamond(p, SPARK, 16, 16, 4.2, 5.2)
  },
  rsalv: (p, c) => {
    p.poly(
      c,
      [6, 9, 9, 3, 13, 7, 16, 1.5, 13.5, 9, 17, 14, 12.5, 19, 14, 27.5, 6, 20].map((v, i) => v - (i % 2 ? 0 : 2.5)),
    )
    p.poly(
      dark(c, 0.35),
      [16, 1.5, 19, 7, 23, 3, 26, 9, 26, 20, 16, 28, 14.5, 19, 19, 14, 15.5, 9].map((v, i) => v + (i % 2 ? 0 : 2.5)),
    )
    thick(p, CUT, [16, 4, 14, 9, 17.5, 14, 13.5, 19, 15, 25], 5)
    thick(p, SPARK, [16, 4, 14, 9, 17.5, 14, 13.5, 19, 15, 25], 2.4)
    chip(p, CYAN, 11, 28)
    chip(p, SPARK, 19, 28.5)
  },
} satisfies Record<string, MenuPainter>
