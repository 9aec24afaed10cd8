// Robots in the shape of a bear and of a girl.
import { SS } from '../../pen.ts'
import { gem, seg } from '../kit.ts'
import type { FoePainter } from '../table.ts'

/**
 * Holds two independent painters that lay flat shapes over one another from back to front. The
 * bear is written in plain coordinates, while the girl is mirrored about x = 50 by a loop and
 * widened by a transform on the canvas itself. In both, `frame` changes only lights and moves no
 * limb: the lamp on the bear's chest grows, and the girl's chest panel and visor light up.
 */
export const grizzly: FoePainter = (p, frame) => {
  const [Bo, Bh, Bd, J, Y] = ['#6474b8', '#9aaae8', '#343e76', '#1c1e2c', '#ffe040'] as const
  p.poly(J, [53, 0, 57, 0, 60, 24, 52, 24])
  p.poly('#5c6072', [54, 2, 55.6, 2, 57, 22, 53, 22])
  p.poly(Bd, [29, 80, 43, 80, 46, 97, 26, 97])
  p.poly(Bd, [59, 80, 73, 80, 76, 97, 56, 97])
  // The blue ellipse is 2 smaller in both radii and 2 higher. Both tops therefore meet at y = 24,
  // while 2 of the dark one shows at the sides and 4 at the bottom, as shade.
  p.ell(Bd, 52, 54, 36, 30)
  p.ell(Bo, 52, 52, 34, 28)
  p.ell(Bh, 44, 40, 20, 11)
  seg(p, Bd, 30, 30, 26, 70, 2)
  seg(p, Bd, 52, 24, 52, 78, 2)
  seg(p, Bd, 74, 30, 78, 70, 2)

  p.poly(J, [62, 20, 74, 18, 80, 30, 60, 32])
  p.ell('#8a90a4', 66, 26, 8, 5)
  seg(p, J, 70, 22, 93, 10, 5)
  p.ell('#3a3e4e', 93, 10, 3, 3)
  p.poly(J, [27, 48, 46, 45, 49, 60, 29, 63])
  p.poly('#2c3044', [29, 49, 46, 47, 46, 51, 29, 53])
  gem(p, '#fff8c0', Y, 34, 55, 2.6)
  gem(p, '#fff8c0', Y, 42, 54, 2.6)

  // The dark bar is only the joint; the plates and claws that follow cover most of it, so they
  // must come later.
  seg(p, Bd, 22, 56, 14, 78, 12, 10)
  p.poly(Bh, [13, 54, 26, 58, 22, 82, 4, 78])
  p.poly(Bo, [14, 74, 26, 75, 24, 86, 12, 84])
  p.poly(J, [6, 82, 22, 82, 23, 92, 17, 88, 12, 97, 5, 90])
  seg(p, Bd, 82, 56, 88, 78, 12, 10)
  p.poly(Bo, [76, 58, 88, 54, 96, 78, 78, 82])
  p.poly(Bd, [76, 75, 88, 74, 90, 84, 78, 86])
  p.poly(J, [94, 82, 78, 82, 77, 92, 83, 88, 88, 97, 95, 90])
  // `gem` makes the ring 1.7 times the radius, so the whole lamp grows from 6.8 to 8.5.
  gem(p, '#ffe0b0', '#ff7a30', 58, 64, frame ? 5 : 4)
}

export const gynoid: FoePainter = (p, frame) => {
  const [W, Ws, Wd, K, J] = ['#e2e5fa', '#bbc8e7', '#8e9cc4', '#16203c', '#14161e'] as const
  const [F, Fh, B, Br, S] = ['#1d3074', '#3a52a8', '#1a2236', '#2c3650', '#6ccefb'] as const
  const { g } = p
  // The transform below lasts until `restore` at the end. An early return between the two would
  // leave it on for whatever is painted next.
  g.save()
  // Painted narrow, shown with its proper shoulders.
  g.translate(p.X(50) * SS * -0.3, 0)
  g.scale(1.3, 1)
  // The left side is painted first and in the lighter colour, the right one in the darker, so the
  // light seems to come from the left.
  for (const s of [-1, 1]) {
    const c = s < 0 ? W : Ws
    // Turns a distance from the middle line into a position: x(5) is 45 on the left and 55 on the
    // right.
    const x = (d: number): number => 50 + s * d
    p.poly(F, [x(5), 12, x(8), 13, x(12.6), 1, x(7), 10])
    p.poly(Fh, [x(6.4), 11.6, x(7.4), 11.8, x(11.4), 3.4])
    p.ell(F, x(9), 16, 2, 3.2)
    p.poly(Wd, [x(12), 32, x(17), 31, x(18), 44, x(13), 45])
    p.poly(c, [x(13), 32.6, x(16.4), 32, x(17), 43.4, x(13.8), 44])
    p.ell(J, x(15), 45, 2.4, 2.1)
    p.poly(Wd, [x(13), 46, x(17.4), 46, x(18), 57, x(14), 57])
    p.poly(c, [x(13.8), 46.8, x(16.8), 46.8, x(17.2), 56.2, x(14.6), 56.2])
    p.poly(J, [x(13.4), 57, x(17.6), 57, x(18), 61, x(15), 64, x(13), 61])
    p.ell(Wd, x(13.6), 31, 5.4, 4.6)
    p.ell(c, x(13.4), 30, 4.8, 3.9)
    p.poly(c, [x(2), 56, x(10), 56, x(8), 72, x(3), 72])
    p.ell(J, x(5), 74, 3, 2.4)
    p.poly(F, [x(8.6), 72, x(11.6), 70, x(9.8), 76])
    p.poly(c, [x(3), 75, x(8), 75, x(7), 89, x(3.6), 89])
    p.poly(Wd, [x(7), 75, x(8), 75, x(7.2), 89, x(6.4), 89])
    p.poly(c, [x(3), 88, x(7), 88, x(7), 95, x(1), 95])
    // A rectangle is given by its left edge, and mirroring swaps the edges. The smaller value is
    // 42.4 on the left and 56.4 on the right, each with the width 1.2.
    p.rect(J, Math.min(x(6.4), x(7.6)), 92, 1.2, 4)
  }
  // Neck, trunk and head follow the loop so that they cover the inner ends of both sides.
  p.rect(J, 47, 23, 6, 5)
  p.rect(Br, 47.6, 24, 4.8, 0.8)
  p.poly(W, [40, 28, 60, 28, 62, 33, 57, 38, 50, 42, 43, 38, 38, 33])
  p.poly(Ws, [52, 28, 60, 28, 62, 33, 57, 38, 52, 41])
  p.rect(Wd, 49.4, 29, 1.2, 13)
  for (const s of [-1, 1]) seg(p, Wd, 50 + 3 * s, 37, 50 + 9.6 * s, 33, 1)
  p.rect('#2a3a66', 46.6, 31, 6.8, 4.4)
  p.rect(frame ? S : '#4a8ab8', 47.6, 32, 4.8, 2.4)
  p.rect('#e4f8ff', 48, 32.6, 1.4, 0.8)
  p.poly(B, [42, 41, 58, 41, 56, 50, 44, 50])
  for (const y of [43.4, 45.8, 48.2]) p.rect(Br, 43.4, y, 13.2, 0.7)
  p.poly(B, [44, 55, 56, 55, 53, 60, 47, 60])
  p.poly(W, [41, 49, 59, 49, 61, 55, 55, 58, 50, 55, 45, 58, 39, 55])
  p.poly(Ws, [52, 49, 59, 49, 61, 55, 55, 58, 52, 56.2])
  p.poly(K, [47, 52, 53, 52, 50, 55])

  p.ell(Ws, 50, 15, 9.2, 10.2)
  p.ell(W, 49, 14, 8, 9.2)
  p.poly(K, [41, 12, 59, 12, 59, 20, 54, 23, 46, 23, 41, 20])
  p.poly('#3a4a78', [43, 13, 50, 13, 46, 19, 43, 19])
  if (frame) p.rect(S, 53, 14, 3.2, 0.8)
  g.restore()
}
