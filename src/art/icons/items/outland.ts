// Keepsakes of the third world.
import type { Pen } from '../../pen.ts'
import { slab } from '../kit.ts'
import type { IconPainter } from '../raster.ts'

const stroke = (p: Pen, col: string, x0: number, y0: number, x1: number, y1: number, width: number): void =>
  p.poly(col, slab(x0, y0, x1, y1, width / 2))

/** A rectangle between two corners. */
const box = (p: Pen, col: string, x0: number, y0: number, x1: number, y1: number): void => p.rect(col, x0, y0, x1 - x0, y1 - y0)

/** A faceted lump with a hole. */
const lump =
  (col: string, face: string): IconPainter =>
  (p) => {
    p.poly(col, [8, 24, 12, 8, 24, 6, 26, 18, 18, 27])
    p.poly(face, [11, 21, 14, 11, 22, 9, 23, 17, 17, 23])
    p.ell('#14202c', 17, 16, 2, 2)
  }

export const OUTLAND = {
  lf_shards: lump('#8a94a8', '#d8dee8'),
  lf_seal: lump('#2e8a78', '#7fffd4'),
  lf_grenade: lump('#3a4a30', '#c8452a'),
  lf_rice: (p) => {
    p.poly('#8a6a44', [6, 14, 26, 14, 24, 28, 8, 28])
    p.ell('#f4efe2', 16, 13, 10, 6)
    p.ell('#ffffff', 14, 11, 5, 2.4)
  },
  lf_songcake: (p) => {
    p.ell('#c8843c', 16, 19, 12, 8)
    p.ell('#f0c878', 16, 16, 11, 7)
    p.ell('#ff9ac8', 16, 14, 5, 3)
    p.ell('#58c87a', 11, 15, 3, 2)
  },
  lf_gods: (p) => {
    box(p, '#2e4680', 7, 5, 25, 28)
    box(p, '#94a8e8', 9, 7, 23, 26)
    p.ell('#58f0e0', 16, 14, 4, 4)
    p.ell('#1a2a58', 16, 14, 2, 2)
  },
  lf_artseal: (p) => {
    p.poly('#2e8a78', [9, 5, 23, 5, 23, 22, 16, 28, 9, 22])
    p.poly('#7fffd4', [11, 7, 21, 7, 21, 21, 16, 25, 11, 21])
    p.ell('#e0b458', 16, 12, 3, 3)
  },
  lf_pill: (p) => {
    p.ell('#5a2a1a', 16, 17, 10, 10)
    p.ell('#c8452a', 16, 16, 9, 9)
    p.ell('#ff9a70', 13, 13, 3, 3)
  },
  lf_fan: (p) => {
    p.poly('#3a2e24', [16, 28, 3, 12, 8, 6, 16, 4, 24, 6, 29, 12])
    p.poly('#f4efe2', [16, 26, 5, 12, 9, 8, 16, 6, 23, 8, 27, 12])
    p.ell('#d8622e', 12, 12, 3, 2)
    p.ell('#d8622e', 20, 14, 3, 2)
    p.ell('#3a2e24', 16, 27, 2, 2)
  },
  lf_amiseal: (p) => {
    p.poly('#8a5a20', [8, 14, 24, 14, 26, 28, 6, 28])
    p.poly('#e0a040', [10, 16, 22, 16, 24, 26, 8, 26])
    box(p, '#a03a2e', 12, 6, 20, 14)
    p.ell('#7c2a22', 16, 21, 4, 3)
  },
  lf_chest: (p) => {
    box(p, '#3a2e24', 5, 12, 27, 27)
    box(p, '#7a5a34', 7, 14, 25, 25)
    box(p, '#a8824e', 5, 7, 27, 12)
    p.ell('#e8b050', 16, 13, 2, 2)
  },
  lf_knife: (p) => {
    p.poly('#e8ecf4', [6, 8, 20, 8, 22, 18, 6, 18])
    p.poly('#a8b0c0', [6, 15, 21, 15, 22, 18, 6, 18])
    p.poly('#4a2e1c', [20, 11, 29, 11, 29, 15, 21, 15])
    p.ell('#e8b050', 24, 13, 1, 1)
  },
  lf_bowset: (p) => {
    stroke(p, '#4a2e1c', 8, 4, 18, 16, 3)
    stroke(p, '#4a2e1c', 18, 16, 8, 28, 3)
    stroke(p, '#f4efe2', 8, 4, 8, 28, 1)
    stroke(p, '#c8c4bc', 6, 16, 28, 16, 2)
    p.poly('#d8622e', [28, 13, 31, 16, 28, 19])
  },
  lf_blend: (p) => {
    p.poly('#3e7e5a', [8, 8, 24, 8, 26, 27, 6, 27])
    p.poly('#5e9a6a', [10, 10, 22, 10, 24, 25, 8, 25])
    box(p, '#e8dcc0', 11, 14, 21, 21)
    p.ell('#3e7e5a', 16, 17, 2, 3)
    p.poly('#a8824e', [9, 5, 23, 5, 24, 8, 8, 8])
  },
  lf_offal: (p) => {
    p.ell('#2e2a2a', 16, 20, 13, 8)
    p.ell('#d8622e', 16, 17, 11, 6)
    p.ell('#a8342a', 12, 16, 3, 2)
    p.ell('#f0c080', 19, 18, 3, 2)
    p.ell('#a8342a', 21, 15, 2, 1)
    for (const x of [10, 16, 22]) p.ell('rgba(240,240,255,0.5)', x, 8, 1, 3)
  },
  lf_kite: (p) => {
    p.poly('#3a6ad0', [16, 3, 28, 15, 16, 25, 4, 15])
    p.poly('#f4efe2', [16, 6, 24, 15, 16, 22, 8, 15])
    stroke(p, '#d8622e', 16, 25, 21, 30, 1)
    stroke(p, '#d8622e', 21, 30, 13, 31, 1)
    stroke(p, '#3a2e24', 16, 3, 16, 25, 1)
    stroke(p, '#3a2e24', 4, 15, 28, 15, 1)
  },
  lf_abacus: (p) => {
    box(p, '#1e2a2a', 4, 8, 28, 26)
    box(p, '#2e4a4a', 6, 10, 26, 24)
    for (const y of [13, 17, 21]) {
      stroke(p, '#e8b050', 6, y, 26, y, 1)
      for (const x of [10, 16, 22]) p.ell('#7fffd4', x, y, 2, 1.5)
    }
  },
  lf_tovrinpic: (p) => {
    box(p, '#3a2e24', 5, 5, 27, 27)
    box(p, '#f4efe2', 7, 7, 25, 25)
    p.ell('#d8dee8', 16, 19, 6, 4)
    p.ell('#f4f8fa', 18, 14, 4, 3)
    p.ell('#7fffd4', 19, 14, 1, 1)
    p.poly('#2e3a4c', [15, 12, 16, 8, 18, 11])
  },
  lf_slate: (p) => {
    p.poly('#2a3640', [6, 6, 26, 6, 27, 26, 5, 26])
    p.poly('#56646e', [8, 8, 24, 8, 25, 24, 7, 24])
    for (const y of [12, 20]) for (const x of [11, 21]) p.ell('#7affc8', x, y, 2, 2)
  },
  lf_undestroyed: (p) => {
    p.poly('#3a2e20', [4, 8, 28, 6, 29, 25, 5, 27])
    p.poly('#d8ccb0', [5, 9, 27, 7, 28, 24, 6, 26])
    p.poly('#2a2018', [18, 7, 27, 7, 28, 16, 22, 12])
    for (const y of [12, 16, 20]) p.poly('#6a5a44', [8, y, 20, y - 1, 20, y, 8, y + 1])
    p.ell('#2e8a58', 11, 22, 2.4, 2.4)
  },
  lf_letter: (p) => {
    p.poly('#8a7a5a', [3, 9, 29, 7, 30, 24, 4, 26])
    p.poly('#e8dcc0', [4, 10, 28, 8, 29, 23, 5, 25])
    p.poly('#c8b890', [4, 10, 16, 18, 28, 8, 28, 10, 16, 20, 4, 12])
    p.ell('#b02a1e', 16, 19, 3, 3)
    p.ell('#e8604a', 15.4, 18.4, 1.2, 1.2)
  },
} satisfies Record<string, IconPainter>
