// What the player pays with.
import { dark, light } from '../../colours.ts'
import { Card, disc, gem, quarters, solid, sparkle, star4, thick } from '../kit.ts'
import type { IconPainter } from '../raster.ts'

export const CURRENCIES = {
  jade: (p) => {
    solid(p, '#5a5ae0', [3, 14, 7.6, 8.6, 12.4, 16, 13, 29.4, 8, 29.4])
    p.poly('#9aa0ff', [3, 14, 7.6, 8.6, 8.6, 17, 8.6, 29.4, 8, 29.4])
    solid(p, '#e868a8', [29, 16, 24.6, 11, 19.6, 18, 19, 29.4, 25, 29.4])
    p.poly('#ffb0d4', [24.6, 11, 19.6, 18, 19, 29.4, 22.4, 29.4, 23.4, 18])
    solid(p, '#58b4f0', [16, 1.4, 22, 8.6, 20.6, 30, 11.4, 30, 10, 8.6])
    p.poly('#b8ecff', [16, 1.4, 18.4, 9.4, 17.4, 30, 11.4, 30, 10, 8.6])
    p.poly('#f4feff', [16, 1.4, 14, 9.4, 13.6, 30, 11.4, 30, 10, 8.6])
    gem(p, '#ffab28', 16, 25.4, 4.8)
    sparkle(p)
  },
  starlight: (p) => {
    const corners = [3.4, 3.4, 16, 9.6, 28.6, 3.4, 22.4, 16, 28.6, 28.6, 16, 22.4, 3.4, 28.6, 9.6, 16]
    solid(p, '#f0a828', corners)
    p.poly('#ffe088', [3.4, 3.4, 16, 9.6, 16, 16, 3.4, 28.6, 9.6, 16])
    star4(p, '#141e58', 16, 16, 16, 5.8)
    quarters(p, ['#b4a8f8', '#b0ecff', '#2a52d0', '#5488f0'], 16, 16, 13.4, 4.2)
    star4(p, '#ffffff', 16, 16, 5.6, 1.7)
    star4(p, '#fff0b0', 26, 5.4, 3, 0.9)
  },
  embers: (p) => {
    star4(p, '#2c2438', 16, 16, 16, 5.8)
    quarters(p, ['#a094ac', '#ccc0d4', '#7c6e8c', '#54465f'], 16, 16, 13.4, 4.2)
    thick(p, '#2c1424', [16.6, 4, 14.8, 9, 17, 12.4, 16, 16, 20.6, 17.4, 25, 16.6], 1.9)
    p.ell('#6a1c10', 16, 16.4, 5.6, 5.6)
    p.ell('#ff7020', 16, 16.2, 4.3, 4.3)
    p.ell('#ffc850', 15.2, 15.2, 2.6, 2.5)
    p.ell('#fffbd0', 14.7, 14.5, 1.2, 1.1)
  },
  credits: (p) => {
    const back = new Card(6, 11, 30, 5.4, 6.8)
    solid(p, '#2c3a78', back.part())
    p.poly('#6a80cc', back.part(0, 1, -1, -0.66))
    const front = new Card(2, 22.4, 28, 17, 7.6)
    solid(p, '#344a98', front.part())
    p.poly('#8aa4f0', front.part(0, 1, -1, -0.7))
    p.poly('#26346c', front.part(0, 1, 0.68, 1))
    p.poly('#d8dce8', front.part(0.08, 0.26, -0.4, 0.36))
    const [x, y] = front.at(0.63, 0)
    p.ell('#7a4c10', x + 0.3, y + 0.4, 6.4, 6.2)
    p.ell('#f8c040', x, y, 5.7, 5.5)
    p.ell('#344a98', x, y, 3.9, 3.7)
    star4(p, '#fff0a8', x, y, 4.2, 1.3)
  },
  power: (p) => {
    thick(p, '#fff0c0', [4, 28, 28, 4], 1.5)
    disc(p, '#f088d8', 16, 16, 11.6)
    p.ell('#7434cc', 16, 16, 9.8, 9.8)
    p.ell('#a470f0', 13.6, 13, 6.4, 6)
    p.ell('#e0ccff', 11.4, 10.4, 2.6, 1.9, -0.7)
    star4(p, '#5a2c10', 16, 16, 15.8, 4.2)
    star4(p, '#ffeaa0', 16, 16, 14.4, 3)
    star4(p, '#f8b430', 16, 16, 8.4, 2.2)
    p.ell('#ffffff', 16, 16, 1.8, 1.8)
  },
  frag: (p) => {
    const [top, right, low, left, tip] = [
      [16, 2],
      [29, 12],
      [23, 28.6],
      [3, 12],
      [9, 28.6],
    ] as const
    const mid = [15, 13.4] as const
    solid(p, '#6030b8', [...top, ...right, ...low, ...tip, ...left])
    p.poly('#c8a0ff', [...top, ...left, ...mid])
    p.poly('#9058e8', [...top, ...right, ...mid])
    p.poly('#48d8f0', [...right, ...low, ...mid])
    p.poly('#3468e0', [...low, ...tip, ...mid])
    p.poly('#7040d0', [...tip, ...left, ...mid])
    p.poly('#f0e4ff', [13.6, 5.6, 6.4, 11.4, 12.4, 11.6])
    sparkle(p)
    star4(p, '#b0e8ff', 4.4, 26.6, 3, 0.9)
  },
  tp: (p) => {
    solid(p, '#1c88c0', [16, 1.6, 27.4, 16, 16, 30.4, 4.6, 16])
    p.poly('#48d0f4', [16, 6, 23.8, 16, 16, 26, 8.2, 16])
    p.poly('#e0fcff', [16, 6, 16, 16, 8.2, 16])
    p.poly(light('#48d0f4', 0.35), [16, 6, 23.8, 16, 16, 16])
    p.poly(dark('#1c88c0', 0.35), [27.4, 16, 16, 30.4, 16, 26, 23.8, 16])
  },
} satisfies Record<string, IconPainter>
