// Robots in the shape of a bear and of a girl.
import { SS } from '../../pen.ts'
import { gem, mass, seg } from '../kit.ts'
import type { FoePainter } from '../table.ts'

export const grizzly: FoePainter = (p, frame) => {
  const [Bo, Bh, Bd, J, Y] = ['#6474b8', '#9aaae8', '#343e76', '#1c1e2c', '#ffe040'] as const
  for (const x of [29, 75]) {
    p.ell(Bd, x, 31, 6.4, 6.4)
    p.ell(Bo, x, 31, 5.2, 5.2)
    p.ell(J, x, 32, 2.8, 2.8)
  }
  p.poly(J, [53, 0, 57, 0, 60, 24, 52, 24])
  p.poly('#5c6072', [54, 2, 55.6, 2, 57, 22, 53, 22])
  for (const x of [26, 56]) {
    p.poly(Bd, [x + 3, 80, x + 17, 80, x + 20, 97, x, 97])
    p.poly(Bo, [x + 4, 86, x + 9, 86, x + 8, 93, x + 2.6, 93])
    p.poly(J, [x + 0.7, 93, x + 19.3, 93, x + 20, 97, x, 97])
  }

  // A body like a kettle, riveted along its seams.
  p.ell(Bd, 52, 54, 36, 30)
  p.ell('#4c5a9a', 52, 52.6, 35, 28.6)
  p.ell(Bo, 50, 51, 32, 26.4)
  p.ell(Bh, 44, 40, 20, 11)
  p.ell('#c4ceff', 38, 36, 8, 3.6, -0.4)
  for (const [x0, x1] of [
    [30, 26],
    [52, 52],
    [74, 78],
  ] as const) {
    const [y0, y1] = x0 === 52 ? [24, 78] : [30, 70]
    seg(p, Bd, x0, y0, x1, y1, 2)
    for (let t = 0.14; t < 1; t += 0.24) p.rect(Bh, x0 + (x1 - x0) * t + 2, y0 + (y1 - y0) * t, 1.4, 1.4)
  }

  p.poly(J, [62, 20, 74, 18, 80, 30, 60, 32])
  p.ell(J, 66, 26.8, 8.8, 5.6)
  p.ell('#8a90a4', 66, 26, 8, 5)
  p.ell('#b8bed0', 64, 24, 4.4, 1.8)
  seg(p, J, 70, 22, 93, 10, 6, 5)
  seg(p, '#5c6072', 71, 20.4, 92, 9.2, 1.2)
  p.ell(J, 93, 10, 4, 4)
  p.ell('#3a3e4e', 93, 10, 3, 3)
  p.ell('#0c0d14', 94, 9.6, 1.6, 1.8)

  // It frowns.
  p.poly(J, [28, 47, 46, 45, 49, 60, 29, 63, 27, 55])
  gem(p, '#fff8c0', Y, 34, 55, 2.6)
  gem(p, '#fff8c0', Y, 42, 54, 2.6)
  seg(p, J, 38, 49, 38.4, 61, 1.6)
  p.poly(J, [27.6, 48, 38, 53, 47, 46, 46, 45, 28, 47])
  p.poly('#2c3044', [29, 48, 38, 51.4, 46, 46, 46, 47.6, 38, 52.8, 29, 50])

  for (const s of [-1, 1]) {
    const x = (d: number): number => 50 + s * d
    const [upper, lower, lit] = s < 0 ? [Bh, Bo, '#c4ceff'] : [Bo, Bd, Bh]
    seg(p, Bd, x(s < 0 ? 28 : 32), 56, x(s < 0 ? 36 : 38), 78, 12, 10)
    const shoulder = s < 0 ? [13, 54, 26, 58, 22, 82, 4, 78] : [78, 58, 88, 54, 96, 78, 80, 82]
    mass(p, '#252c58', upper, shoulder)
    p.poly(lit, s < 0 ? [13, 55, 17, 56, 10, 78, 5, 77] : [79, 58, 82, 57, 84, 80, 81, 81])
    mass(p, '#252c58', lower, s < 0 ? [14, 74, 26, 75, 24, 86, 12, 84] : [76, 75, 88, 74, 90, 84, 78, 86])
    p.poly(J, [x(44), 82, x(28), 82, x(27), 92, x(33), 88, x(38), 97, x(45), 90])
    p.poly('#3a3e4e', [x(42), 83, x(38), 83, x(39), 93, x(43), 88])
  }
  p.ell(J, 58, 64, 9.4, 9.4)
  gem(p, '#ffe0b0', '#ff7a30', 58, 64, frame ? 5 : 4)
}

export const gynoid: FoePainter = (p, frame) => {
  const [W, Ws, Wd, K, J] = ['#e2e5fa', '#bbc8e7', '#8e9cc4', '#16203c', '#14161e'] as const
  const [F, Fh, B, Br, S] = ['#1d3074', '#3a52a8', '#1a2236', '#2c3650', '#6ccefb'] as const
  const { g } = p
  g.save()
  // Painted narrow, shown with its proper shoulders.
  g.translate(p.X(50) * SS * -0.3, 0)
  g.scale(1.3, 1)
  for (const s of [-1, 1]) {
    const c = s < 0 ? W : Ws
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
    p.rect(J, Math.min(x(6.4), x(7.6)), 92, 1.2, 4)
  }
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
