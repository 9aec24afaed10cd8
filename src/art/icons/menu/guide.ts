// Menu icons of the guide book and of the lessons.
import { dark, light } from '../../colours.ts'
import { star4, thick } from '../kit.ts'
import { CUT, diamond, type MenuPainter, PAPER, placed, ring, SHIELD, SPARK, TRIM } from './shapes.ts'

const triangle = (y: number, r: number): number[] => [16, y - r, 16 + r * 0.98, y + r * 0.72, 16 - r * 0.98, y + r * 0.72]

export const GUIDE = {
  tut_book: (p, c) => {
    p.rect(c, 6, 2, 21, 28)
    p.rect(dark(c, 0.5), 5, 2, 5, 28)
    p.poly(CUT, [20, 2, 25, 2, 25, 12, 22.5, 9.5, 20, 12])
    star4(p, CUT, 17.5, 19.5, 6.4, 2)
  },
  tut_train: (p, c) => {
    p.poly(c, SHIELD)
    p.poly(light(c, 0.45), [16, 2.5, 4.5, 7.5, 4.5, 11, 16, 6, 27.5, 11, 27.5, 7.5])
    p.rect(CUT, 13, 8.4, 6, 14)
    p.rect(CUT, 9, 12.4, 14, 6)
  },
  tut_all: (p, c) => {
    p.rect(c, 3, 3, 11, 11)
    p.rect(c, 3, 18, 11, 11)
    p.rect(c, 18, 18, 11, 11)
    diamond(p, light(c, 0.4), 23.5, 8.5, 7.4)
  },
  tut_combat: (p, c) => {
    p.poly(dark(c, 0.35), SHIELD)
    p.poly(c, [16, 2.5, 16, 30, 4.5, 19, 4.5, 7.5])
    p.poly(CUT, [16, 4, 18.4, 8, 18.4, 19, 13.6, 19, 13.6, 8])
    p.rect(CUT, 9, 17.4, 14, 2.9)
    p.rect(CUT, 14.6, 20, 2.8, 6)
  },
  tut_adv: (p, c) => {
    star4(p, light(c, 0.5), 16, 4.5, 4.2, 1.3)
    ring(p, c, 16, 19, 10.5, 2.6)
    p.ell(c, 16, 19, 5, 5)
    p.poly(c, [1, 21.5, 31, 15.5, 31, 18.5, 1, 24.5])
  },
  tut_sys: (p, c) => {
    diamond(p, c, 16, 16, 14.5)
    diamond(p, CUT, 16, 16, 9.8)
    diamond(p, c, 16, 16, 5.4)
  },
  tut_modes: (p, c) => {
    p.poly(c, triangle(18, 16))
    p.poly(CUT, triangle(19, 10))
    p.poly(c, triangle(19.8, 5.4))
  },
  tut_special: (p, c) => {
    p.poly(c, [8, 4, 24, 4, 31, 12, 16, 30, 1, 12])
    p.poly(light(c, 0.45), [8, 4, 24, 4, 26.5, 7, 5.5, 7])
    p.poly(CUT, [9.5, 7.5, 22.5, 7.5, 26.5, 12.3, 16, 25, 5.5, 12.3])
    star4(p, c, 16, 14, 6, 1.9)
  },
  ipg: (p, c) => {
    p.rect(dark(c, 0.5), 5, 4, 24, 27)
    p.rect(PAPER, 8, 26, 19, 3)
    p.rect(c, 5, 1.5, 22, 24.5)
    p.rect(dark(c, 0.45), 3.5, 1.5, 4.5, 27)
    p.ell(CUT, 17, 11, 7, 7)
    star4(p, SPARK, 17, 11, 6, 1.8)
    p.rect(dark(c, 0.5), 12, 19.5, 10, 1.6)
    p.rect(dark(c, 0.5), 13.5, 22.5, 7, 1.6)
    p.rect(TRIM, 25, 11, 5, 6)
  },
  gdaily: (p, c) => {
    for (let i = 0; i < 8; i++) {
      const a = (i * Math.PI) / 4
      const [x, y] = [Math.cos(a), Math.sin(a)]
      p.poly(c, [
        16 + x * 15,
        16 + y * 15,
        16 + x * 9 - y * 3.4,
        16 + y * 9 + x * 3.4,
        16 + x * 9 + y * 3.4,
        16 + y * 9 - x * 3.4,
      ])
    }
    ring(p, c, 16, 16, 9.4, 2.6)
    star4(p, light(c, 0.3), 16, 16, 6.2, 2)
    p.ell(CUT, 16, 16, 1.4, 1.4)
  },
  gcosmic: (p, c) => {
    p.ell(dark(c, 0.25), 16, 16, 10, 10)
    p.ell(c, 14.5, 14.5, 8.2, 8.2)
    p.ell(light(c, 0.5), 12.5, 11.5, 3, 2.4)
    p.ell(CUT, 16, 16.5, 16.5, 6.4, -0.42)
    p.ell(c, 16, 16.5, 15.6, 4.8, -0.42)
    p.ell(CUT, 16, 15.8, 12, 2.7, -0.42)
    p.g.save()
    p.clipPoly([0, 0, 32, 0, 32, 9, 0, 23.5], () => {
      p.ell(dark(c, 0.1), 16, 16, 10, 10)
      p.ell(light(c, 0.45), 13, 11, 3.6, 2.6, -0.4)
    })
    p.g.restore()
  },
  gtreasure: (p, c) => {
    for (let i = -2; i <= 2; i++) {
      const a = (i * 38 * Math.PI) / 180
      const [x, y, length] = [Math.sin(a), -Math.cos(a), 17 - Math.abs(i) * 1.4]
      p.poly(i % 2 ? dark(c, 0.35) : c, [
        16 - y * 3.4,
        18 + x * 3.4,
        16 + x * length,
        18 + y * length,
        16 + y * 3.4,
        18 - x * 3.4,
      ])
    }
    ring(p, c, 16, 18.6, 5.6, 2.6)
    p.rect(c, 8, 23, 16, 3.4)
    p.rect(dark(c, 0.35), 4, 26.4, 24, 4)
  },
  ggrobrax: (p, c) => {
    ring(p, c, 16, 16, 13.4, 3.4)
    p.rect(CUT, 0, 11.6, 32, 9)
    p.poly(c, placed([-5.6, 0, 5.6, 0, 0, 6.6], 26.4, 13.6))
    p.poly(c, placed([-5.6, 0, 5.6, 0, 0, -6.6], 5.6, 18.4))
    p.poly(light(c, 0.45), [16, 7.6, 22, 21.6, 16, 18, 10, 21.6])
  },
  calyx: (p, c) => {
    for (let i = 0; i < 6; i++) {
      const a = (i * Math.PI) / 3
      const [x, y] = [16 + Math.sin(a) * 9.4, 16 - Math.cos(a) * 9.4]
      p.ell(dark(c, 0.55), x, y, 5.8, 5.8)
      p.ell(i % 2 ? dark(c, 0.2) : c, x, y, 4.4, 4.4)
    }
    p.ell(dark(c, 0.72), 16, 16, 6, 6)
    p.ell(SPARK, 16, 16, 4.4, 4.4)
  },
  traces: (p, c) => {
    thick(p, dark(c, 0.45), [16, 28, 16, 6], 3.2)
    thick(p, dark(c, 0.45), [4.6, 11, 4.6, 16, 16, 23, 27.4, 16, 27.4, 11], 3.2)
    p.ell(c, 4.6, 9.4, 3.7, 3.7)
    p.ell(c, 27.4, 9.4, 3.7, 3.7)
    p.ell(c, 16, 28, 3, 3)
    diamond(p, light(c, 0.3), 16, 18.6, 4.6)
    p.ell(c, 16, 6, 5, 5)
    star4(p, SPARK, 16, 6, 5, 1.8)
  },
} satisfies Record<string, MenuPainter>
