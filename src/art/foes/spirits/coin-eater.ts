// The winged money box that hops away with other people's coins.
import type { Pen } from '../../pen.ts'
import { bez, curve, mass as massOf, seg } from '../kit.ts'
import { movedPen } from '../moved-pen.ts'
import type { FoePainter } from '../table.ts'

/**
 * Draws a dark, three-legged body under a white hood with gold trimmings, from back to front. The
 * order of the calls decides what covers what, and nothing is kept between two drawings. In the
 * second frame the whole figure is lifted by 1.6 units without changing its shape, because each
 * part is drawn through the same moved pen.
 */
const E = '#0c0c10'
const [W, Wl, Ws, Au, Auh, Aud] = ['#ececf2', '#ffffff', '#bcbccc', '#d2aa58', '#f0d690', '#8e6c2c'] as const

/**
 * Lays the light and the shaded side over the inked outline, then the hoof. The first two corners
 * of the hoof must be its upper edge and the third its tip, since the cleft is worked out from
 * them: (72, 81), (79, 80), (76, 86) gives a line from (75.5, 80.5) to (76, 86).
 */
function leg(
  p: Pen,
  outline: readonly number[],
  lit: readonly number[],
  shaded: readonly number[],
  hoof: readonly [number, number, number, number, number, number],
): void {
  massOf(p, E, '#f4e6c4', outline)
  p.poly('#fff8e6', lit)
  p.poly('#cdb88a', shaded)
  p.poly('#2a221c', hoof)
  const [x0, y0, x1, y1, tipX, tipY] = hoof
  seg(p, '#8e7c56', (x0 + x1) / 2, (y0 + y1) / 2, tipX, tipY, 0.6)
}

export const dazazar: FoePainter = (still, frame) => {
  const p = frame ? movedPen(still, 0, -1.6) : still
  // Bound to the moved pen, so it must come after p is chosen; drawing with still instead would
  // leave a part behind when the rest rises.
  const mass = (colour: string, points: readonly number[]): void => massOf(p, E, colour, points)

  mass(W, [16, 36, 17, 22, 22, 9, 28, 3, 31, 10, 32, 22, 28, 33, 20, 38])
  p.poly(Wl, [17, 30, 18, 21, 22.6, 10, 26, 6, 23, 17, 21, 28])
  p.poly(Ws, [28, 6, 31, 11, 32, 22, 28, 28, 29, 17])
  // This leg comes before the body, which hides its upper end; the other two come after the body
  // and stand in front of it.
  leg(
    p,
    [65, 52, 74, 49, 82, 56, 80, 70, 79, 80, 76, 86, 72, 81, 70, 68],
    [69, 54, 74, 52, 79, 57, 77, 70, 73, 64],
    [67, 64, 71, 63, 74, 81, 72.4, 82, 70, 70],
    [72, 81, 79, 80, 76, 86],
  )

  mass('#17161a', [12, 50, 20, 41, 36, 40, 54, 42, 66, 50, 68, 62, 62, 74, 48, 82, 30, 81, 16, 72, 10, 61])
  curve(p, '#2c2a2e', bez(22, 50, 32, 48, 44, 49, 8), 2, 1.2)
  curve(p, '#2c2a2e', bez(60, 56, 64, 62, 62, 70, 6), 1.6, 1)
  leg(
    p,
    [12, 48, 20, 46, 26, 54, 27, 70, 27, 84, 23, 91, 18, 84, 14, 68, 10, 56],
    [13, 50, 18, 48, 22, 56, 21, 68, 16, 66, 12, 56],
    [23, 52, 26, 56, 27, 70, 26, 82, 22, 82, 21, 68],
    [18, 84, 27, 84, 23, 91],
  )
  leg(
    p,
    [46, 52, 54, 49, 61, 53, 62, 63, 56, 74, 51, 89, 46, 96, 43, 88, 44, 70],
    [49, 53, 54, 51, 59, 55, 56, 66, 50, 63],
    [57, 62, 59, 64, 55, 74, 51, 90, 51, 74],
    [43, 88, 51, 89, 46, 96],
  )

  const hood = [
    10, 40, 13, 32, 18, 26, 24, 21, 30, 18, 36, 17, 44, 17, 52, 20, 60, 26, 66, 34, 70, 43, 72, 52, 70, 54, 66, 49, 58, 48, 50,
    47.6, 42, 46, 34, 44.6, 26, 43.6, 18, 43,
  ]
  mass(W, hood)
  // The same outline is filled and then used as the clip, because the shade and the folds are
  // drawn roughly: the shade's corner at (72, 54) lies outside the hood.
  p.clipPoly(hood, () => {
    p.poly(Ws, [58, 38, 64, 38, 72, 50, 72, 54, 56, 50])
    for (const [x0, y0, cx, cy, x1, y1] of [
      [16, 41, 20, 30, 30, 21],
      [22, 43, 27, 32, 36, 22],
      [30, 46, 36, 34, 44, 24],
      [38, 47, 46, 36, 54, 27],
    ] as const) {
      curve(p, Ws, bez(x0, y0, cx, cy, x1, y1, 8), 0.7, 0.5)
    }
    curve(p, Au, bez(24, 30, 27, 24, 32, 20, 6), 1.6, 1)
    curve(p, Au, bez(41, 31, 46, 26, 53, 23, 8), 2, 1.4)
    curve(p, Au, bez(45, 34, 51, 30, 59, 28, 8), 1.8, 1.2)
    curve(p, Auh, bez(41, 30, 46, 26, 53, 23, 8), 0.6, 0.4)
  })
  seg(p, Au, 18, 43, 56, 48, 1, 0.8)
  // Four ellipses with one tilt, from large to small: ink, gold, a light set one unit higher, and
  // the dark opening. Changing the tilt of one alone would break the ring.
  p.ell(E, 39, 23, 7, 3.4, -0.32)
  p.ell(Au, 39, 23, 6.2, 2.7, -0.32)
  p.ell(Auh, 39, 22, 4.8, 1.4, -0.32)
  p.ell('#2a221c', 40, 23, 4.6, 1.3, -0.32)

  mass(Au, [32, 45, 40, 39, 54, 34, 72, 26, 91, 16, 84, 28, 72, 37, 58, 43, 44, 46])
  p.poly(Wl, [38, 41, 54, 34, 72, 26, 91, 16, 74, 27, 56, 36])
  p.poly(Auh, [44, 40, 56, 36, 74, 27, 89, 18, 76, 30, 58, 38])
  p.poly(Aud, [44, 45, 58, 42, 72, 37, 80, 35, 71, 37.8, 58, 42.6])
  curve(p, Aud, bez(50, 41, 64, 36, 82, 28, 8), 0.6, 0.4)
  seg(p, E, 14, 41, 14, 34, 2.2, 0.4)
  seg(p, Au, 14, 41, 14, 35, 1.2, 0.3)
  mass(Au, [21, 47, 26, 39, 31, 48])
  p.poly(Auh, [22, 46.4, 26, 40.4, 26, 46.8])
}
