// Plain relic pieces: one shape a slot, in a set's colour. They stand for pieces without a painting of their own.
import type { SlotKey } from '../../../core/content/relics.ts'
import { dark, light } from '../../colours.ts'
import { hole } from '../kit.ts'
import type { IconPen } from '../raster.ts'

const JEWEL = '#f0e090'

/** Adds what a set shows on its plain sphere or rope. */
export type SlotPainter = (p: IconPen, c: string, motif?: (p: IconPen) => void) => void

/** What is drawn shows only to the right of a vertical line. */
const rightOf = (p: IconPen, x: number, paint: () => void): void => p.clipPoly([x, 0, 32, 0, 32, 32, x, 32], paint)

export const RELIC_ART: Readonly<Record<SlotKey, SlotPainter>> = {
  head(p, c) {
    p.poly(c, [13, 5, 19, 5, 25, 11, 27, 22, 5, 22, 7, 11])
    p.poly(light(c, 0.3), [13, 5, 16, 5, 11, 12, 10, 21, 5.4, 21, 7, 11])
    p.rect(dark(c, 0.3), 4, 21, 24, 4)
    p.ell(JEWEL, 16, 15, 2.6, 2.6)
  },
  hands(p, c) {
    p.poly(
      c,
      [
        8, 28, 7, 16, 7, 7, 8.2, 5.5, 10.2, 5.5, 11.2, 7, 11.4, 13, 12, 13, 12, 5.5, 13.4, 4, 15.4, 4, 16.6, 5.5, 16.6, 13, 17.2,
        13, 17.4, 6.4, 18.6, 5, 20.4, 5, 21.6, 6.4, 21.8, 15, 25, 12, 27.4, 13.4, 26.6, 16, 22, 22, 22, 28,
      ],
    )
    p.rect(light(c, 0.3), 7.6, 7, 1.8, 12)
    p.rect(dark(c, 0.3), 7.5, 24, 15, 4)
  },
  body(p, c) {
    const plate = [5, 7, 12, 4, 16, 8, 20, 4, 27, 7, 25, 17, 24, 28, 8, 28, 7, 17]
    p.poly(c, plate)
    p.poly(dark(c, 0.3), [16, 8, 20, 4, 27, 7, 25, 17, 24, 28, 16, 28])
    p.ell(JEWEL, 16, 15, 2.8, 3.4)
  },
  feet(p, c) {
    p.poly(c, [8, 4, 17, 4, 17, 17, 19, 20, 27, 23, 28, 28, 6, 28, 8, 20])
    p.rect(light(c, 0.3), 9, 5, 4, 14)
    p.rect(dark(c, 0.35), 6, 26, 22, 2.6)
  },
  sphere(p, c, motif) {
    const tilt = -0.22
    p.ell(dark(c, 0.4), 16, 17.5, 14.6, 4.4, tilt)
    hole(p, 16, 17.5, 11.8, 2.5, tilt)
    p.ell(dark(c, 0.55), 16, 15.5, 10, 10)
    p.ell(c, 15.6, 15.1, 9.2, 9.2)
    rightOf(p, 16, () => p.ell(dark(c, 0.22), 15.6, 15.1, 9.2, 9.2))
    p.ell(light(c, 0.2), 14.2, 13.6, 6.2, 6.2)
    motif?.(p)
    p.ell(light(c, 0.6), 11.8, 10.8, 2.4, 1.8)
    p.clip(17.2, () => {
      p.ell(light(c, 0.35), 16, 17.5, 14.6, 4.4, tilt)
      hole(p, 16, 17.5, 11.8, 2.5, tilt)
    })
  },
  rope(p, c, motif) {
    p.ell(dark(c, 0.5), 16, 14.5, 11.6, 11.2)
    p.ell(c, 16, 14.5, 10.6, 10.2)
    hole(p, 16, 14.5, 6.4, 6)
    for (let i = 0; i < 12; i++) {
      const a = (i * Math.PI) / 6
      p.ell(dark(c, 0.28), 16 + 8.5 * Math.cos(a), 14.5 + 8.1 * Math.sin(a), 1.5, 0.75, a + 0.9)
    }
    p.ell(light(c, 0.35), 12, 7.5, 2.6, 1.2, -0.5)
    const strand = [13.4, 23, 15.8, 25, 14, 30.5, 11.4, 30.5]
    p.poly(dark(c, 0.15), strand)
    p.poly(
      dark(c, 0.15),
      strand.map((v, i) => (i % 2 ? v : 32 - v)),
    )
    p.ell(light(c, 0.15), 16, 24.4, 3.4, 2.6)
    motif?.(p)
  },
}
