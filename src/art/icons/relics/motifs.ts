// What planar sets show on a plain sphere or rope.
import type { IconPainter } from '../raster.ts'

export const SPHERE_MOTIF: Readonly<Record<string, IconPainter>> = {
  station: (p) => {
    p.rect('#3a4a6a', 8.5, 14, 15, 2.4)
    p.rect('#7ad8ff', 9, 13.4, 3, 3.6)
    p.rect('#7ad8ff', 20, 13.4, 3, 3.6)
    p.ell('#f4f6fa', 16, 15.2, 2.6, 2.6)
    p.ell('#40c8ff', 16, 15.2, 1.2, 1.2)
  },
  zequex: (p) => {
    p.ell('#f2e2a0', 12.4, 15.4, 4, 2.8, 0.3)
    p.ell('#2e8a4e', 12.2, 14.8, 3.2, 2, 0.3)
    p.ell('#3fa85a', 18.4, 19.4, 3, 1.8, -0.2)
    p.ell('#2e8a4e', 19.6, 10.6, 1.6, 1.1)
  },
  boklil: (p) => {
    p.clipPoly([0, 0, 16.5, 4, 14.5, 28, 0, 32], () => p.ell('#3a2a4a', 15.6, 15.1, 9.2, 9.2))
    for (const [x, y] of [
      [9, 13],
      [11.6, 16],
      [9, 18.4],
      [12, 11],
    ] as const)
      p.rect('#ffe080', x, y, 1.1, 1.1)
    p.rect('#fff2c0', 15, 7, 1, 16)
  },
}

export const ROPE_MOTIF: Readonly<Record<string, IconPainter>> = {
  station: (p) => {
    p.rect('#9aa8c0', 11, 3.6, 3, 2)
    p.rect('#9aa8c0', 18, 3.6, 3, 2)
    p.ell('#e8eef8', 16, 4.6, 2.6, 2.6)
    p.ell('#40c8ff', 16, 4.6, 1.2, 1.2)
  },
  zequex: (p) => {
    p.poly('#2e8a4e', [16, 2.6, 19, 5, 16, 7.6, 13, 5])
    p.poly('#5ed08a', [16, 3.6, 17.8, 5, 16, 6.6])
  },
  boklil: (p) => {
    p.ell('#ffd060', 16, 4.8, 2.8, 2.8)
    p.clipPoly([16, 0, 20, 0, 20, 9, 16, 9], () => p.ell('#3a2a4a', 16, 4.8, 2.8, 2.8))
  },
}
