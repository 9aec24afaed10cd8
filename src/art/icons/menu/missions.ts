// Menu icons of missions and of finding the way.
import { dark, light } from '../../colours.ts'
import { slab, star4, thick } from '../kit.ts'
import { CUT, diamond, heart, type MenuPainter, PAPER, ring, SHIELD, SPARK, TRIM } from './shapes.ts'

export const MISSIONS = {
  mgrobrax: (p, c) => {
    p.ell(dark(c, 0.5), 16, 16, 14, 14)
    p.ell(c, 16, 16, 11.6, 11.6)
    p.ell(dark(c, 0.72), 16, 16, 8.4, 8.4)
    star4(p, dark(c, 0.72), 16, 16, 15.4, 5)
    star4(p, SPARK, 16, 16, 13.6, 3.2)
    p.ell(c, 16, 16, 2.6, 2.6)
  },
  mcomp: (p, c) => {
    diamond(p, dark(c, 0.4), 16, 16, 15.5)
    diamond(p, c, 16, 16, 13)
    heart(p, dark(c, 0.72), 16, 15.6, 9)
    heart(p, '#ffc4d0', 16, 15.4, 6.8)
  },
  madv: (p, c) => {
    p.ell(c, 16, 16, 14, 14)
    p.ell(dark(c, 0.35), 16, 16, 11.4, 11.4)
    p.ell(CUT, 16, 16, 10, 10)
    p.poly(PAPER, [23, 7, 19.6, 19.6, 12.4, 12.4])
    p.poly(c, [9, 25, 19.6, 19.6, 12.4, 12.4])
    p.ell('#ffffff', 16, 16, 1.8, 1.8)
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
    thick(p, CUT, [6, 20, 11, 12.4, 20, 20, 25, 11], 2.1)
    for (const [x, y] of [
      [6, 20],
      [11, 12.4],
      [20, 20],
      [25, 11],
    ] as const)
      p.ell(CUT, x, y, 2.5, 2.5)
    star4(p, CUT, 25, 10.5, 5.4, 2)
  },
  foes: (p, c) => {
    for (const s of [1, -1]) {
      p.poly(light(c, 0.35), [16 + 14 * s, 1.4, 16 + 15 * s, 5, 16 - 5 * s, 24.6, 16 - 8 * s, 21.4, 16 + 10 * s, 2])
      p.poly(dark(c, 0.3), slab(16 - 12.4 * s, 18.6, 16 - 5.6 * s, 27.6, 1.7))
      p.poly(dark(c, 0.3), slab(16 - 14 * s, 29.4, 16 - 9 * s, 23, 1.7))
    }
    p.poly(CUT, [6, 8.4, 16, 5.4, 26, 8.4, 25.6, 19.4, 16, 29.6, 6.4, 19.4])
    p.poly(dark(c, 0.3), [8, 10, 16, 7.6, 24, 10, 23.6, 18.6, 16, 26.8, 8.4, 18.6])
    p.poly(light(c, 0.2), [8, 10, 16, 7.6, 16, 26.8, 8.4, 18.6])
    p.poly(CUT, [9.6, 13, 14.8, 15.4, 13.6, 19, 10, 17])
    p.poly(CUT, [22.4, 13, 17.2, 15.4, 18.4, 19, 22, 17])
  },
  fusions: (p, c) => {
    ring(p, dark(c, 0.4), 22, 16, 9.4, 2.6)
    ring(p, c, 10, 16, 9.4, 2.6)
    star4(p, SPARK, 8.4, 16, 5.4, 1.9)
    star4(p, light(c, 0.4), 23.6, 16, 5.4, 1.9)
    diamond(p, CUT, 16, 16, 5, 9)
    diamond(p, SPARK, 16, 16, 3.2, 6.6)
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
    p.rect(light(c, 0.5), 3, 2, 5, 25)
    p.ell(dark(c, 0.55), 17.6, 13.4, 8, 8)
    star4(p, SPARK, 17.6, 13.4, 8, 2.6)
    p.ell(c, 17.6, 13.4, 1.8, 1.8)
  },
  gindex: (p, c) => {
    p.poly(c, SHIELD)
    p.poly(light(c, 0.35), [16, 2.5, 4.5, 7.5, 4.5, 19, 8, 19, 8, 9.5, 16, 6])
    p.poly(dark(c, 0.3), [16, 6, 24.5, 9.5, 24.5, 18, 16, 26.5, 7.5, 18, 7.5, 9.5])
    thick(p, CUT, [10.5, 15, 14.5, 19.5, 21.5, 11], 3.6)
  },
} satisfies Record<string, MenuPainter>
