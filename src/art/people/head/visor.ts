// The visor that some wear, or are made with, in place of a face.
import { dark, light } from '../../colours.ts'
import type { Pen } from '../../pen.ts'
import type { Look } from '../look.ts'
import type { PaletteTones } from '../palette.ts'

/**
 * The coordinates lie on a 64-unit grid with its middle at x = 32. Later shapes cover earlier
 * ones, so the order of painting is the order of depth.
 */
export function paintVisor(p: Pen, { eye, eye2 }: PaletteTones, look: Look): void {
  const plate = look.visor || '#1c1d24'
  const ear = look.earCol || '#d8302e'
  // Painted before the frame, whose edge then overlaps the inner part of each disc.
  for (const x of [15.6, 48.4]) {
    p.ell(dark(ear, 0.3), x, 31.4, 3, 3.6)
    p.ell(ear, x, 31, 2.6, 3.2)
    p.ell(plate, x, 31, 1.2, 1.6)
  }
  p.poly(look.visorFrame || '#e8eaf0', [17, 19.6, 47, 19.6, 47.6, 33, 44.4, 37, 19.6, 37, 16.4, 33])
  p.poly(plate, [19, 21.2, 45, 21.2, 45.6, 32.6, 41, 40.8, 32, 48.6, 23, 40.8, 18.4, 32.6])
  p.poly(light(plate, 0.18), [20.4, 22.4, 28.4, 22.4, 23, 30.4, 19.8, 31])
  p.rect(light(plate, 0.1), 31.6, 22, 0.8, 24)
  for (const side of [-1, 1]) {
    // Mirrors an offset about the middle: 3.6 becomes 28.4 on one side and 35.6 on the other.
    const at = (x: number): number => 32 + side * x
    if (look.closed) {
      p.poly(eye, [at(3.6), 32.2, at(9.6), 31.2, at(9.6), 32, at(3.6), 33])
    } else {
      p.poly(eye, [at(3.4), 32.2, at(9.8), 29.4, at(9.4), 32, at(4.2), 34])
      p.poly(eye2, [at(4.4), 32.5, at(7), 31.4, at(6.8), 32.3, at(4.7), 33.2])
    }
  }
}
