// Menu icons of people and of what they wear, say and send.
import { dark, light } from '../../colours.ts'
import { star4, thick } from '../kit.ts'
import { CUT, heart, type MenuPainter, PAPER, PINK, person, ring, SPARK, TRIM } from './shapes.ts'

export const PEOPLE = {
  friends: (p, c) => {
    person(p, dark(c, 0.45), 22, 14, 0.95)
    person(p, CUT, 11, 14.5, 1.25)
    person(p, c, 11, 14.5, 1.05)
    heart(p, PINK, 17.5, 6, 5)
  },
  chars: (p, c) => {
    p.poly(dark(c, 0.35), [3, 30, 4, 23.5, 10, 20, 19, 20, 25, 23.5, 26, 30])
    p.poly(c, [3, 30, 4, 23.5, 10, 20, 15, 20, 18, 30])
    p.ell(c, 14.5, 11.5, 6.6, 7.2)
    p.ell(light(c, 0.45), 12.5, 9, 2.6, 2.8)
    star4(p, SPARK, 25.5, 7, 5.5, 1.6)
  },
  team: (p, c) => {
    person(p, dark(c, 0.45), 7, 13, 0.9)
    person(p, dark(c, 0.45), 25, 13, 0.9)
    person(p, CUT, 16, 11.5, 1.35)
    person(p, c, 16, 11.5, 1.15)
  },
  outfit: (p, c) => {
    p.poly(dark(c, 0.3), [13, 16, 5, 29, 11, 27.5, 14, 30, 17, 18])
    p.poly(dark(c, 0.15), [19, 16, 27, 29, 21, 27.5, 18, 30, 15, 18])
    p.poly(c, [16, 12, 4, 4, 2, 12, 4, 20, 16, 15])
    p.poly(c, [16, 12, 28, 4, 30, 12, 28, 20, 16, 15])
    p.poly(dark(c, 0.5), [14, 13, 6, 9, 5, 12, 6, 16])
    p.poly(dark(c, 0.5), [18, 13, 26, 9, 27, 12, 26, 16])
    p.ell(CUT, 16, 13, 5, 5.2)
    p.ell(c, 16, 13, 3.9, 4.2)
    p.ell(light(c, 0.55), 15, 11.5, 1.8, 1.6)
  },
  pet: (p, c) => {
    const toes = [6, 13, 12, 6.5, 20, 6.5, 26, 13]
    for (let i = 0; i < toes.length; i += 2) {
      p.ell(dark(c, 0.45), toes[i]!, toes[i + 1]! + 1.2, 3.3, 4.2)
      p.ell(c, toes[i]!, toes[i + 1]! - 0.2, 3.1, 3.8)
    }
    p.ell(dark(c, 0.45), 16, 23, 8.4, 6.8)
    p.ell(c, 16, 22, 8, 6.2)
    p.ell(light(c, 0.5), 13.5, 19.8, 3, 1.8, -0.4)
  },
  chat: (p, c) => {
    p.poly(dark(c, 0.45), [13, 3, 27, 3, 30, 6, 30, 16, 28, 18, 28, 23, 22, 18, 13, 18])
    p.poly(CUT, [3, 8, 21, 8, 24.5, 11, 24.5, 23, 21, 26, 12, 26, 4, 31.5, 4, 26, 1, 23, 1, 11])
    p.poly(c, [4, 9.5, 20.5, 9.5, 23, 12, 23, 22, 20.5, 24.5, 11.5, 24.5, 6, 28.5, 6, 24.5, 4, 24.5, 2, 22, 2, 12])
    p.rect(light(c, 0.5), 4, 10, 16, 1.6)
    for (const x of [7, 12.5, 18]) p.ell(dark(c, 0.55), x, 17.5, 1.9, 1.9)
  },
  info: (p, c) => {
    p.rect(c, 2, 5, 28, 22)
    p.rect(light(c, 0.5), 2, 5, 28, 2.5)
    p.rect(CUT, 4, 10, 11, 14)
    p.ell(c, 9.5, 14.5, 2.8, 3)
    p.poly(c, [5, 24, 6, 20.5, 8.5, 18.8, 10.5, 18.8, 13, 20.5, 14, 24])
    for (const [y, w] of [
      [10, 11],
      [14, 8],
      [18, 11],
      [22, 6],
    ] as const)
      p.rect(dark(c, 0.55), 17, y, w, 2)
  },
  mail: (p, c) => {
    p.rect(c, 2, 6, 28, 21)
    p.poly(dark(c, 0.25), [2, 27, 12, 17, 20, 17, 30, 27])
    p.poly(dark(c, 0.55), [2, 6, 30, 6, 16, 20])
    p.poly(light(c, 0.3), [3.5, 5, 28.5, 5, 16, 17])
    thick(p, light(c, 0.65), [3, 6.5, 16, 18.5, 29, 6.5], 1.6)
  },
  phone: (p, c) => {
    p.poly(dark(c, 0.35), [9, 1.5, 23, 1.5, 25.5, 4, 25.5, 28, 23, 30.5, 9, 30.5, 6.5, 28, 6.5, 4])
    p.poly(c, [9, 1.5, 21.5, 1.5, 23.5, 4, 23.5, 28, 21.5, 30.5, 9, 30.5, 6.5, 28, 6.5, 4])
    p.rect(CUT, 9, 5, 12, 20)
    p.rect(c, 10.5, 8, 9, 2)
    p.rect(c, 10.5, 12, 6, 2)
    p.rect(c, 10.5, 16, 8, 2)
    p.rect(CUT, 12, 27, 6, 1.6)
  },
  gift: (p, c) => {
    p.rect(dark(c, 0.25), 4, 14, 24, 16)
    p.rect(CUT, 6, 16, 20, 12)
    p.rect(c, 13, 14, 6, 16)
    p.rect(c, 2, 9, 28, 6)
    p.rect(light(c, 0.5), 2, 9, 28, 1.8)
    p.rect(dark(c, 0.4), 13, 10.8, 6, 4.2)
    p.poly(c, [16, 9, 7, 8, 5, 4, 8, 1.5, 13, 3])
    p.poly(c, [16, 9, 25, 8, 27, 4, 24, 1.5, 19, 3])
    p.poly(CUT, [13.5, 7, 8.5, 6, 8.5, 4, 11, 4.2])
    p.poly(CUT, [18.5, 7, 23.5, 6, 23.5, 4, 21, 4.2])
  },
  pass: (p, c) => {
    p.ell(c, 16, 9, 12.5, 7)
    p.rect(dark(c, 0.45), 6, 10, 20, 5)
    p.poly(dark(c, 0.2), [4, 15, 28, 15, 25, 18, 7, 18])
    ring(p, TRIM, 16, 10, 3.8, 1.6, CUT)
    p.poly(c, [1, 21, 31, 21, 31, 30, 1, 30])
    p.rect(light(c, 0.5), 1, 21, 30, 1.6)
    for (const x of [5.5, 12.5, 19.5, 26.5]) p.ell(CUT, x, 26, 1.8, 1.8)
  },
  contract: (p, c) => {
    p.poly(c, [4, 1.5, 21, 1.5, 27, 7.5, 27, 30, 4, 30])
    p.poly(dark(c, 0.45), [21, 1.5, 27, 7.5, 21, 7.5])
    for (const [y, w] of [
      [6, 11],
      [10, 17],
      [14, 17],
      [18, 13],
      [22, 8],
    ] as const)
      p.rect(dark(c, 0.5), 7, y, w, 1.8)
    p.poly('#8a1c2c', [20, 25, 18, 32, 22, 30, 26, 32, 25, 25])
    p.ell('#d8384a', 22, 23, 5.6, 5.6)
    star4(p, SPARK, 22, 23, 3.6, 1.1)
  },
  events: (p, c) => {
    p.rect(dark(c, 0.5), 5, 7, 25, 23)
    p.rect(c, 2, 5, 25, 23)
    p.rect(dark(c, 0.45), 2, 5, 25, 7)
    for (const x of [8, 21]) {
      p.ell(CUT, x, 8.5, 2.6, 2.6)
      p.rect(light(c, 0.4), x - 1, 1.5, 2.4, 7)
    }
    p.ell(dark(c, 0.6), 14.5, 20, 7, 7)
    star4(p, SPARK, 14.5, 20, 7.4, 2.4)
  },
  shop: (p, c) => {
    p.rect(dark(c, 0.45), 3, 10, 26, 20)
    p.rect(c, 4, 14, 24, 16)
    p.rect(CUT, 6, 18, 8, 12)
    p.rect(light(c, 0.4), 11.2, 23, 1.8, 1.8)
    p.rect(CUT, 17, 18, 9, 8)
    star4(p, SPARK, 21.5, 22, 3.4, 1)
    for (let i = 0; i < 6; i++) {
      const col = i % 2 ? dark(c, 0.45) : PAPER
      p.rect(col, 1 + i * 5, 3, 5, 9)
      p.ell(col, 3.5 + i * 5, 12, 2.5, 2.6)
    }
  },
} satisfies Record<string, MenuPainter>
