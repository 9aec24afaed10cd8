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
    card(p, c, 8, 9.4, 16, 13.4)
    p.rect(PAPER, 10, 11.4, 9, 5.6)
    p.poly(PAPER, [4, 3.4, 19, 3.4, 19, 0, 29, 4.6, 19, 9.2, 19, 6, 4, 6])
    p.poly(CYAN, [28, 26, 13, 26, 13, 22.8, 3, 27.4, 13, 32, 13, 28.6, 28, 28.6])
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
    p.poly(c, [7, 6, 25, 6, 29, 10, 30.5, 22, 27, 25, 21, 20, 11, 20, 5, 25, 1.5, 22, 3, 10])
    p.rect(CUT, 4, 11, 9, 3)
    p.rect(CUT, 7, 8, 3, 9)
    p.ell(CUT, 20.4, 14.6, 2.6, 2.6)
    p.ell(CUT, 25.4, 10.6, 2.6, 2.6)
    p.ell(PAPER, 20.4, 14.4, 1.5, 1.5)
    p.ell(TRIM, 25.4, 10.4, 1.5, 1.5)
    p.rect(dark(c, 0.55), 14, 9, 3, 2)
  },
  exit: (p, c) => {
    const ring: number[] = []
    for (let i = 0; i <= 12; i++) {
      const a = ((-50 + i * 23.4) * Math.PI) / 180
      ring.push(16 + Math.cos(a) * 10.4, 17.6 + Math.sin(a) * 10.4)
    }
    p.ell(CUT, 16, 17.6, 10, 10)
    thick(p, c, ring, 4.2)
    p.rect(CUT, 12, 2, 8, 14)
    p.rect(c, 14, 1.6, 4, 14.4)
    p.rect(light(c, 0.5), 14, 1.6, 2, 14.4)
  },
  disc: (p, c) => {
    p.ell(c, 14, 17, 13.4, 13.4)
    ring(p, CUT, 14, 17, 10, 2.2, c)
    p.poly(light(c, 0.6), [14, 17, 3, 12.6, 7.4, 6.4])
    p.ell(dark(c, 0.45), 14, 17, 5, 5)
    p.ell(CUT, 14, 17, 2, 2)
    thick(p, CUT, [24, 20.5, 24, 4, 30, 7], 5.6)
    p.ell(CUT, 21.8, 20.6, 5.6, 5)
    thick(p, SPARK, [24.4, 20, 24.4, 3.6, 29.4, 7], 2.8)
    p.ell(SPARK, 22, 20.6, 3.7, 3.1)
  },
  warp: (p, c) => {
    p.poly(light(c, 0.25), [3, 30, 1.5, 28.5, 17, 9, 21, 13])
    p.poly(light(c, 0.5), [13, 30, 11, 28.5, 20, 15, 23, 17])
    star4(p, c, 20.5, 11.5, 11, 3.6)
    p.ell(PAPER, 20.5, 11.5, 2.6, 2.6)
  },
} satisfies Record<string, MenuPainter>
