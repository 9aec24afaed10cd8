// Menu icons of missions and of finding the way.
import { dark, light } from '../../colours.ts'
import { slab, star4, thick } from '../kit.ts'
import { CUT, diamond, heart, type MenuPainter, PAPER, ring, SHIELD, SPARK, TRIM } from './shapes.ts'

export const MISSIONS = {
  mgrobrax: (p, c) => {
    p.ell(dark(c, 0.4), 16, 16, 13.5, 13.5)
    p.ell(c, 16, 16, 10.6, 10.6)
    p.ell(dark(c, 0.55), 16, 16, 7, 7)
    star4(p, SPARK, 16, 16, 14, 3.4)
    p.ell(c, 16, 16, 2.6, 2.6)
  },
  mcomp: (p, c) => {
    diamond(p, dark(c, 0.4), 16, 16, 14.5)
    diamond(p, c, 16, 16, 11)
    heart(p, '#ffc4d0', 16, 16, 6.2)
  },
  madv: (p, c) => {
    p.ell(c, 16, 16, 13.5, 13.5)
    p.ell(dark(c, 0.3), 16, 16, 11, 11)
    p.ell(CUT, 16, 16, 9.6, 9.6)
    p.poly(PAPER, [22.5, 6.5, 18.8, 18.8, 13.2, 13.2])
    p.poly(c, [9.5, 25.5, 18.8, 18.8, 13.2, 13.2])
    p.ell(PAPER, 16, 16, 1.8, 1.8)
  },
  mission: (p, c) => {
    p.rect(dark(c, 0.45), 4, 4, 24, 26)
    p.rect(PAPER, 7, 8, 18, 19)
    p.rect(c, 10, 2, 12, 6.5)
    p.rect(light(c, 0.5), 10, 2, 12, 2)
    thick(p, '#2f9a58', [10, 15, 14, 19, 22, 11.5], 3.2)
    p.rect('#9a9aaa', 10, 22.5, 12, 2)
  },
  nav: (p, c) => {
    p.ell(dark(c, 0.4), 16, 27, 9.5, 4)
    p.ell(CUT, 16, 27, 7, 2.4)
    p.poly(c, [6.8, 15, 16, 28, 25.2, 15])
    p.ell(c, 16, 11.5, 10, 10)
    p.ell(light(c, 0.45), 12, 8, 3.4, 4, 0.7)
    p.ell(CUT, 16, 11.5, 4.6, 4.6)
  },
  atlas: (p, c) => {
    p.poly(dark(c, 0.45), [1, 8, 16, 11, 31, 8, 31, 28, 16, 31, 1, 28])
    p.poly(c, [2.5, 4, 15, 7, 15, 28, 2.5, 25])
    p.poly(light(c, 0.25), [29.5, 4, 17, 7, 17, 28, 29.5, 25])
    p.poly(dark(c, 0.5), [14.5, 7, 17.5, 7, 17.5, 28, 14.5, 28])
    thick(p, CUT, [6, 20, 11, 12, 20, 18], 1.8)
    thick(p, CUT, [20, 18, 25, 11], 1.8)
    for (const [x, y] of [
      [6, 20],
      [11, 12],
      [20, 18],
    ] as const)
      p.ell(CUT, x, y, 2, 2)
    star4(p, CUT, 25, 10.5, 4.6, 1.5)
  },
  foes: (p, c) => {
    for (const s of [1, -1]) {
      thick(p, light(c, 0.35), [16 - 13 * s, 29, 16 + 12.5 * s, 3.5], 3)
      p.poly(dark(c, 0.3), slab(16 - 11.5 * s, 22, 16 - 5.5 * s, 27.5, 1.6))
    }
    p.poly(CUT, [5.5, 5.5, 16, 2.5, 26.5, 5.5, 26, 18, 16, 28.5, 6, 18])
    p.poly(dark(c, 0.25), [7.5, 7, 16, 4.5, 24.5, 7, 24, 17, 16, 26, 8, 17])
    p.poly(light(c, 0.2), [7.5, 7, 16, 4.5, 16, 26, 8, 17])
    p.poly(CUT, [9.5, 11.5, 14.5, 14, 13, 17, 10, 15.5])
    p.poly(CUT, [22.5, 11.5, 17.5, 14, 19, 17, 22, 15.5])
  },
  fusions: (p, c) => {
    ring(p, dark(c, 0.4), 21, 16, 10, 3.2)
    ring(p, c, 11, 16, 10, 3.2)
    star4(p, SPARK, 9.5, 16, 4.4, 1.3)
    star4(p, light(c, 0.4), 23.5, 16, 4.2, 1.3)
    diamond(p, CUT, 16, 16, 4.8, 7)
    diamond(p, SPARK, 16, 16, 3.2, 5.4)
  },
  bag: (p, c) => {
    ring(p, dark(c, 0.45), 16, 9, 7, 2.8)
    p.poly(c, [5, 9, 27, 9, 30, 27, 27, 30, 5, 30, 2, 27])
    p.poly(dark(c, 0.3), [3, 20, 29, 20, 30, 27, 27, 30, 5, 30, 2, 27])
    p.poly(light(c, 0.4), [5, 9, 27, 9, 27.5, 11.5, 4.5, 11.5])
    p.rect(CUT, 12, 15, 8, 9)
    p.rect(TRIM, 13, 16, 6, 7)
    p.rect(CUT, 15.2, 18, 1.8, 3)
  },
  archive: (p, c) => {
    p.poly(dark(c, 0.5), [7, 4, 29, 4, 29, 30, 7, 30, 4, 27, 4, 7])
    p.rect(PAPER, 7, 25.5, 20, 2.5)
    p.rect(c, 7, 2, 20, 23)
    p.rect(light(c, 0.5), 4, 2, 4, 25)
    star4(p, CUT, 17.5, 13.5, 8.6, 2.6)
    star4(p, SPARK, 17.5, 13.5, 7, 2)
    p.ell(c, 17.5, 13.5, 1.6, 1.6)
  },
  gindex: (p, c) => {
    p.poly(c, SHIELD)
    p.poly(light(c, 0.35), [16, 2.5, 4.5, 7.5, 4.5, 19, 8, 19, 8, 9.5, 16, 6])
    p.poly(dark(c, 0.3), [16, 6, 24.5, 9.5, 24.5, 18, 16, 26.5, 7.5, 18, 7.5, 9.5])
    thick(p, CUT, [10.5, 15, 14.5, 19.5, 21.5, 11], 3.6)
  },
} satisfies Record<string, MenuPainter>
