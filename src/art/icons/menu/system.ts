// Menu icons of the title menu, the saves and the settings.
import { dark, light } from '../../colours.ts'
import type { Pen } from '../../pen.ts'
import { star4, thick } from '../kit.ts'
import { arrow, CUT, CYAN, type MenuPainter, PAPER, ring, SPARK, TRIM } from './shapes.ts'

/** A data card with its label and contacts. */
function card(p: Pen, c: string, x: number, y: number, w: number, h: number): void {
  const cut = w / 5
  p.poly(c, [x, y, x + w - cut, y, x + w, y + cut, x + w, y + h, x, y + h])
  p.rect(dark(c, 0.45), x, y + h * 0.68, w, h * 0.32)
  const contacts = w > 20 ? 4 : 3
  const gap = w / contacts
  for (let i = 0; i < contacts; i++) p.rect(TRIM, x + gap * (i + 0.25), y + h * 0.76, gap * 0.5, h * 0.24)
}

export const SYSTEM = {
  save: (p, c) => {
    card(p, c, 4, 2, 24, 28)
    p.rect(PAPER, 7, 6, 15, 12)
    p.rect('#8a8a9a', 9, 9, 11, 2)
    p.rect('#8a8a9a', 9, 13, 8, 2)
  },
  load: (p, c) => {
    card(p, c, 4, 2, 24, 28)
    p.poly(CUT, [16, 2.5, 25, 12, 20, 12, 20, 20, 12, 20, 12, 12, 7, 12])
    p.poly(PAPER, [16, 4.5, 22, 11, 18, 11, 18, 19, 14, 19, 14, 11, 10, 11])
  },
  transfer: (p, c) => {
    card(p, c, 9, 8, 14, 17)
    p.rect(PAPER, 11, 11, 8, 6)
    p.poly(CUT, [3, 3, 18, 3, 18, 0, 28, 6.5, 18, 13, 18, 10, 3, 10])
    p.poly(PAPER, [4, 4.5, 20, 4.5, 20, 2, 27, 6.5, 20, 11, 20, 8.5, 4, 8.5])
    p.poly(CUT, [29, 22, 14, 22, 14, 19, 4, 25.5, 14, 32, 14, 29, 29, 29])
    p.poly(CYAN, [28, 23.5, 12, 23.5, 12, 21, 5, 25.5, 12, 30, 12, 27.5, 28, 27.5])
  },
  update: (p, c) => {
    p.poly(c, [2, 17, 9, 17, 11, 21, 21, 21, 23, 17, 30, 17, 30, 30, 2, 30])
    p.rect(dark(c, 0.5), 5, 24.5, 16, 2.5)
    p.rect(TRIM, 24, 24, 3.5, 3.5)
    arrow(p, CYAN, 16, 9.5, 1.4, 1)
  },
  settings: (p, c) => {
    for (let i = 0; i < 8; i++) {
      const a = (i * Math.PI) / 4
      p.ell(i % 4 < 2 ? dark(c, 0.2) : c, 16 + Math.cos(a) * 11.2, 16 + Math.sin(a) * 11.2, 3.2, 3.2)
    }
    p.ell(c, 16, 16, 10.6, 10.6)
    p.ell(light(c, 0.4), 13.5, 12.5, 6, 5.5)
    p.ell(c, 15.5, 15.5, 7.5, 7.5)
    p.ell(CUT, 16, 16, 4.8, 4.8)
  },
  guide: (p, c) => {
    p.ell(c, 16, 12, 10, 10)
    p.poly(c, [8.5, 17, 12, 24, 20, 24, 23.5, 17])
    p.ell(PAPER, 12, 8.5, 3, 3.8, 0.6)
    p.rect(dark(c, 0.4), 11.5, 23.5, 9, 3)
    p.rect(CUT, 11.5, 26.2, 9, 1.1)
    p.rect(dark(c, 0.4), 12.5, 27.2, 7, 3)
  },
  gamepad: (p, c) => {
    p.poly(dark(c, 0.4), [7, 8, 25, 8, 29, 12, 31, 25, 27, 28, 21, 22, 11, 22, 5, 28, 1, 25, 3, 12])
    p.poly(c, [7, 6.5, 25, 6.5, 29, 10, 30.5, 22, 27, 25, 21, 19.5, 11, 19.5, 5, 25, 1.5, 22, 3, 10])
    p.rect(CUT, 5, 11.5, 8, 2.6)
    p.rect(CUT, 7.7, 9, 2.6, 8)
    p.ell(CUT, 21, 14.6, 2.4, 2.4)
    p.ell(CUT, 25.4, 11, 2.4, 2.4)
    p.ell(PAPER, 21, 14.2, 1.4, 1.4)
    p.ell(TRIM, 25.4, 10.6, 1.4, 1.4)
    p.rect(dark(c, 0.55), 14.5, 9, 3, 2)
  },
  exit: (p, c) => {
    ring(p, c, 16, 17.5, 12.5, 4)
    p.poly(CUT, [16, 17, 8.5, 0, 23.5, 0])
    p.rect(c, 14, 2, 4, 14)
    p.rect(light(c, 0.5), 14, 2, 1.6, 14)
  },
  disc: (p, c) => {
    p.ell(c, 14, 17, 13, 13)
    ring(p, CUT, 14, 17, 10.8, 1.2, c)
    ring(p, CUT, 14, 17, 7.8, 1.2, dark(c, 0.4))
    p.poly(light(c, 0.6), [14, 17, 3.5, 12, 8, 6.5])
    p.ell(dark(c, 0.4), 14, 17, 4.6, 4.6)
    p.ell(CUT, 14, 17, 1.8, 1.8)
    thick(p, CUT, [24, 20.5, 24, 4, 30, 7], 5)
    p.ell(CUT, 21.8, 20.6, 5, 4.4)
    thick(p, SPARK, [24.2, 20, 24.2, 4, 29.5, 7.5], 2.4)
    p.ell(SPARK, 22, 20.6, 3.4, 2.8)
  },
  warp: (p, c) => {
    p.poly(light(c, 0.25), [3, 30, 1.5, 28.5, 17, 9, 21, 13])
    p.poly(light(c, 0.5), [13, 30, 11, 28.5, 20, 15, 23, 17])
    star4(p, c, 20.5, 11.5, 11, 3.6)
    p.ell(PAPER, 20.5, 11.5, 2.6, 2.6)
  },
} satisfies Record<string, MenuPainter>
