// Tickets, keys and coins that draws cost.
import type { Pen } from '../../pen.ts'
import { Card, disc, fine, halo, hole, slab, solid, sparkle, star4, thick } from '../kit.ts'
import type { IconPainter } from '../raster.ts'

function ticket(p: Pen, paper: string, low: string): Card {
  const card = new Card(2, 20.6, 30, 11.4, 7.8)
  solid(p, paper, card.part())
  p.poly(low, card.part(0, 1, 0.66, 1))
  p.poly('#ffffff', card.part(0, 1, -1, -0.76))
  p.poly('#c8801c', card.part(0.74, 0.86))
  p.poly('#ffd060', card.part(0.75, 0.83))
  for (const t of [0, 1]) hole(p, ...card.at(t, 0), 2.3, 2.3)
  return card
}

/** One band of a ring: full at its middle, narrower at both ends. Angles are in degrees. */
export function arcBand(p: Pen, col: string, cx: number, cy: number, r0: number, r1: number, a0: number, a1: number): void {
  const outer: number[] = []
  const inner: number[] = []
  for (let i = 0; i < 15; i++) {
    const angle = ((a0 + ((a1 - a0) * i) / 14) * Math.PI) / 180
    const r = r1 - (r1 - r0) * 0.6 * Math.abs(i / 14 - 0.5)
    outer.push(cx + Math.cos(angle) * r, cy + Math.sin(angle) * r)
    inner.unshift(cx + Math.cos(angle) * r0, cy + Math.sin(angle) * r0)
  }
  p.poly(col, [...outer, ...inner])
}

/** Half of a ring around something: a cream band on a bronze one. */
function tide(p: Pen, cx: number, cy: number, r0: number, r1: number, a0: number, a1: number): void {
  arcBand(p, '#5e3c20', cx, cy, r0, r1, a0, a1)
  arcBand(p, '#fff0cc', cx, cy, r0 + 0.4, r1 - 0.6, a0 + 4, a1 - 5)
}

export const PASSES = {
  pass: (p) => {
    const card = ticket(p, '#9ceadc', '#4cb0b0')
    const [x, y] = card.at(0.38, 0)
    star4(p, '#1c6a74', x, y, 7.8, 2.6)
    star4(p, '#ffffff', x, y, 6.4, 1.9)
    p.ell('#f8b830', x, y, 1.7, 1.7)
    p.poly('#1c6a74', card.part(0.9, 0.94, -0.7, -0.3))
    p.poly('#1c6a74', card.part(0.9, 0.94, 0.3, 0.7))
  },
  spass: (p) => {
    const card = ticket(p, '#fbeccc', '#d8b080')
    p.poly('#a81c30', card.part(0.08, 0.24, -1, -0.4))
    p.poly('#e83c48', card.part(0.08, 0.24, -0.4, 1))
    p.ell('#ffe4c0', ...card.at(0.16, 0.1), 1.4, 1.4)
    const [x, y] = card.at(0.48, 0)
    star4(p, '#8a4410', x, y, 7.6, 2.7)
    star4(p, '#ffb020', x, y, 6.4, 2)
    star4(p, '#ffffff', x, y, 4, 1.2)
  },
  tape: (p) => {
    const card = new Card(2, 20, 29, 12.6, 9.2)
    solid(p, '#2c2a3c', card.part())
    p.poly('#56546c', card.part(0, 1, -1, -0.84))
    p.poly('#f0a030', card.part(0.08, 0.92, -0.72, 0.5))
    p.poly('#ffe098', card.part(0.08, 0.92, -0.72, -0.48))
    p.poly('#d83c30', card.part(0.08, 0.92, 0.26, 0.5))
    p.poly('#1a1826', card.part(0.18, 0.82, -0.36, 0.16))
    for (const t of [0.31, 0.69]) {
      const [x, y] = card.at(t, -0.1)
      p.ell('#f4f0ec', x, y, 2.7, 2.7)
      p.ell('#1a1826', x, y, 1.1, 1.1)
    }
    p.ell('#50e0f0', ...card.at(0.5, -0.1), 1.1, 1.1)
    p.poly('#56546c', card.part(0.26, 0.74, 0.72, 1))
    sparkle(p)
  },
  badge: (p) => {
    thick(p, '#1c3078', [6, 1.4, 16, 10, 26, 1.4], 3.6)
    thick(p, '#4a78e0', [6, 1, 15.6, 9.2], 1.8)
    p.rect('#14121c', 4.4, 10, 23.2, 21)
    p.rect('#f8f8fc', 5.4, 11, 21.2, 19)
    p.rect('#e03848', 5.4, 11, 21.2, 4.6)
    p.rect('#ff90b0', 5.4, 15.6, 21.2, 1.2)
    p.rect('#58a8f0', 5.4, 16.8, 21.2, 1.2)
    p.rect('#c0c4d0', 13.2, 7.8, 5.6, 4.4)
    p.rect('#8a90a4', 7.2, 19.2, 8.6, 9.2)
    p.ell('#30344c', 11.5, 22.2, 2, 2.2)
    p.poly('#30344c', [7.8, 28.4, 8.6, 25.6, 10.4, 24.6, 12.6, 24.6, 14.4, 25.6, 15.2, 28.4])
    for (const [y, w] of [
      [19.8, 7.4],
      [22.8, 5],
      [25.8, 6.4],
    ] as const)
      p.rect('#585c78', 17.6, y, w, 1.5)
  },
  vkey: (p) => {
    thick(p, '#101c5c', [13, 13, 28, 28], 5)
    thick(p, '#101c5c', [21, 21, 17.6, 25.6], 4.6)
    thick(p, '#101c5c', [26, 26, 22.6, 30], 4.6)
    thick(p, '#3c74f0', [21, 21, 18, 24.8], 2.6)
    thick(p, '#3c74f0', [26, 26, 23, 29.2], 2.6)
    thick(p, '#3c74f0', [13, 13, 28, 28], 3)
    thick(p, '#a8d4ff', [14, 13, 28, 27], 1)
    p.ell('#101c5c', 10.4, 10.4, 9.4, 9.4)
    p.ell('#3c74f0', 10.4, 10.4, 8, 8)
    p.ell('#a8d4ff', 9.2, 9, 5.8, 5.4)
    p.ell('#3c74f0', 10.6, 10.6, 5.4, 5.2)
    p.ell('#101c5c', 10.4, 10.4, 4.2, 4.2)
    p.ell('#ffd050', 10.4, 10.4, 1.8, 1.8)
    star4(p, '#ffffff', 5, 5, 3.8, 1)
  },
  lpass: (p) => {
    const card = new Card(4, 25.4, 27, 7, 8)
    solid(p, '#3c2260', card.part())
    p.poly('#9a60e0', card.part(0, 1, -1, -0.72))
    p.poly('#c8a8f8', card.part(0, 1, 0.6, 0.74))
    const [x, y] = card.at(0.44, 0)
    star4(p, '#f8c848', x, y, 8.6, 1.9)
    star4(p, '#fff4c0', x, y, 4, 1)
    disc(p, '#f058a0', ...card.at(0.88, -0.4), 3.8)
    p.ell('#ffc0dc', card.at(0.88, -0.4)[0] - 1, card.at(0.88, -0.4)[1] - 1, 1.6, 1.4)
  },
  kaiskyn_bond: (p) => {
    const card = new Card(2, 19.6, 30, 12.4, 9)
    solid(p, '#30225c', card.part(), '#0c0818')
    p.poly('#ffd860', card.part(0, 1, -1, -0.78))
    p.poly('#a87420', card.part(0, 1, 0.8, 1))
    p.poly('#58d8f0', card.part(0.08, 0.42, -0.44, -0.24))
    p.poly('#c0a0f0', card.part(0.08, 0.34, 0.1, 0.3))
    const [x, y] = card.at(0.68, 0)
    p.ell('#0c0818', x, y, 7, 7)
    p.ell('#8a50e0', x, y, 6, 6)
    p.ell('#20143c', x, y, 4.6, 4.6)
    star4(p, '#fff0a0', x, y, 6, 1.7)
    p.ell('#40d8f8', x, y, 1.5, 1.5)
    star4(p, '#ffffff', 5.4, 7, 3, 0.8)
  },
  kaiskyn_sup: (p) => {
    solid(p, '#6a34c4', [16, 2, 27, 8.6, 27, 23.4, 16, 30, 5, 23.4, 5, 8.6])
    p.poly('#a878f4', [16, 2, 27, 8.6, 16, 15])
    p.poly('#d8c0ff', [16, 2, 5, 8.6, 16, 15])
    p.poly('#9460e4', [5, 8.6, 16, 15, 16, 30, 5, 23.4])
    p.rect('#6a4210', 3.4, 13, 25.2, 7)
    p.rect('#f0b030', 3.4, 13.6, 25.2, 5.4)
    p.rect('#fff0b0', 3.4, 13.6, 25.2, 1.5)
    p.poly('#1a1034', [16, 7.6, 23.4, 16, 16, 24.4, 8.6, 16])
    p.poly('#30b8e8', [16, 10.2, 21.2, 16, 16, 21.8, 10.8, 16])
    p.poly('#b0f4ff', [16, 10.2, 16, 16, 10.8, 16])
    star4(p, '#fff4b8', 16, 16, 5, 1.4)
    sparkle(p)
  },
  rtide: (p) => {
    tide(p, 16, 16, 8.4, 14, 196, 380)
    disc(p, '#c87a18', 16, 16, 10.4)
    p.ell('#f4ac30', 15.6, 15.4, 9.2, 9.2)
    p.ell('#ffd468', 14, 13.4, 6.8, 6.6)
    p.ell('#fff4c0', 10.4, 10, 2.2, 1.4, -0.7)
    star4(p, '#4a2408', 16, 16, 7.6, 2.3)
    star4(p, '#8a4c18', 16, 16, 4.6, 1.5)
    p.ell('#ffffff', 13.2, 13, 1.1, 1.1)
    tide(p, 16, 16, 8.4, 14, 96, 196)
    sparkle(p)
    star4(p, '#ffe8a0', 28, 27, 2.6, 0.8)
  },
  ftide: (p) => {
    tide(p, 15, 15, 10.8, 15.4, 150, 280)
    thick(p, '#3c2818', [5.6, 26.4, 26.4, 5.6], 3)
    thick(p, '#fff0d4', [5.6, 26.4, 26.4, 5.6], 1.5)
    disc(p, '#fff0d4', 5, 27, 1.9)
    disc(p, '#fff0d4', 27, 5, 1.9)
    solid(p, '#e8981c', [3, 6.4, 6.4, 3, 25.4, 15.4, 30.6, 30.6, 15.4, 25.4], '#4a2408')
    p.poly('#ffe490', [6.4, 3, 25.4, 15.4, 30.6, 30.6, 4.7, 4.7])
    p.poly('#fffbe0', [6.4, 3, 16, 9.4, 13, 11, 4.7, 4.7])
    star4(p, '#3c1c08', 15.6, 15.6, 6.8, 2.6)
    star4(p, '#a85c1c', 15.6, 15.6, 4.4, 1.6)
    tide(p, 17, 17, 10.8, 15.4, -40, 70)
    star4(p, '#ffffff', 28.6, 11, 2.8, 0.8)
  },
  mana: (p) => {
    const ring = [16, 1.6, 26.6, 9, 26.6, 23, 16, 30.4, 5.4, 23, 5.4, 9]
    const cols = ['#f04858', '#c01c38', '#7c0c28', '#a01430', '#e03048', '#ffb0b8']
    solid(p, '#c01c38', ring)
    for (const [i, col] of cols.entries()) {
      const [a, b] = [(2 * i) % 12, (2 * i + 2) % 12]
      p.poly(col, [16, 16, ring[a]!, ring[a + 1]!, ring[b]!, ring[b + 1]!])
    }
    p.poly('#ffe8e8', [14.4, 5, 14.4, 11, 7.8, 10.4])
    p.rect('#6a3c08', 4, 15.6, 24, 5.4)
    p.rect('#f0b030', 4, 16.2, 24, 4)
    p.rect('#fff0b0', 4, 16.2, 24, 1.2)
    disc(p, '#ffc840', 16, 18.2, 3.3)
    p.ell('#d02038', 16, 18.2, 1.6, 1.6)
    sparkle(p)
    star4(p, '#ffc0c8', 4.4, 27.6, 2.8, 0.8)
  },
  lucent: (p) => {
    solid(p, '#f0a830', [3, 15, 7, 10.6, 11.6, 17, 11.6, 29.4, 6, 29.4])
    p.poly('#ffe898', [3, 15, 7, 10.6, 8, 18, 8, 29.4, 6, 29.4])
    solid(p, '#8a48e0', [29, 13, 24.6, 7.6, 20, 15, 20, 29.4, 26, 29.4])
    p.poly('#c8a0ff', [24.6, 7.6, 20, 15, 20, 29.4, 23, 29.4, 24, 15])
    solid(p, '#3478e8', [15.6, 1.6, 21, 9, 20.4, 30, 10.8, 30, 10.2, 9])
    p.poly('#88c4ff', [15.6, 1.6, 17, 10, 16.4, 30, 10.8, 30, 10.2, 9])
    p.poly('#e4f6ff', [15.6, 1.6, 13, 10, 13, 17, 11, 20, 10.2, 9])
    p.ell('#ffc870', 15.6, 20.6, 3.8, 5)
    p.ell('#fff8d8', 15.6, 20, 2, 3)
    sparkle(p)
    star4(p, '#fff0d0', 5, 6, 2.8, 0.8)
  },
  feather: (p) => {
    const vane = [27.6, 2.6, 29, 9, 25.4, 17, 18, 23.6, 9.4, 26, 6.4, 25, 7.4, 20, 11, 12.6, 18, 6]
    solid(p, '#1c9c90', vane)
    p.poly('#68e0c8', [27.6, 2.6, 18, 6, 11, 12.6, 7.4, 20, 6.4, 25])
    p.poly('#c4fff0', [24, 4.4, 18, 7.4, 12.6, 12.6, 14.4, 13.4, 20, 8.4])
    thick(p, '#0c5c58', [5.4, 27, 25, 6], 1.2)
    for (const [x, y] of [
      [27.6, 12.4],
      [23.4, 19],
      [17, 23.6],
      [9.6, 15.4],
    ] as const)
      p.poly('#0c5c58', slab(x, y, x + (x > 12 ? -3.4 : 3), y + (x > 12 ? -0.6 : 1.4), 0.8))
    thick(p, '#f0b030', [2.6, 29.4, 6.6, 25.4], 2.4)
    star4(p, '#ffffff', 26.6, 26.4, 3.6, 1)
  },
  resin: (p) => {
    halo(p, '#f8c850', 16, 20, 13.4)
    solid(p, '#f4d888', [6.4, 1.8, 25.6, 1.8, 18.4, 9.6, 18.4, 12.4, 13.6, 12.4, 13.6, 9.6])
    p.poly('#fffbe0', [6.4, 1.8, 14, 1.8, 15, 10, 13.6, 9.6])
    p.rect('#b8842c', 7, 1.6, 18, 1.6)
    disc(p, '#e8a830', 16, 20.6, 9.6)
    p.ell('#fff4d8', 16, 20.6, 7.6, 7.6)
    fine(p, () => {
      for (let i = 0; i < 12; i++) {
        const [x, y] = [Math.sin((i * Math.PI) / 6), -Math.cos((i * Math.PI) / 6)]
        p.poly('#8a6030', slab(16 + x * 5.8, 20.6 + y * 5.8, 16 + x * 7.2, 20.6 + y * 7.2, 0.4))
      }
    })
    thick(p, '#5a3010', [16, 15.4, 16, 20.6, 20, 22.4], p.u < 0.99 ? 2.6 : 1.7)
    for (const [x, y] of [
      [3.4, 13],
      [28.6, 13],
      [3.4, 28.4],
      [28.6, 28.4],
    ] as const)
      p.ell('#ffd050', x, y, 1.2, 1.2)
    sparkle(p)
  },
} satisfies Record<string, IconPainter>
