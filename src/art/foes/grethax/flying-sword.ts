// A sword that flies by itself, point up.
import type { FoePainter } from '../table.ts'
import { InkedPen } from './inked-pen.ts'

const [blue, blueLight, blueShade] = ['#5a88ee', '#7ab2fc', '#3058c0']
const [glow, pale, violet] = ['#68e2fc', '#b4f2ff', '#8c8cf8']

export const quesuk: FoePainter = (p, frame) => {
  const d = new InkedPen(p, '#101a3c')
  const white = frame ? '#ffffff' : '#e8fcff'
  // In the second frame the whole sword lies higher.
  const at = (points: number[]): number[] => points.map((v, i) => (i % 2 ? v - 1.6 * frame : v))
  const y = (v: number): number => v - 1.6 * frame
  // Steel
  d.mass(
    blue,
    at([65.6, 3, 66.6, 6, 64, 16, 60.6, 28, 56.6, 40, 52.8, 50, 49.4, 58.4, 44.4, 57.6, 47, 48, 50.6, 38, 55, 26, 59.6, 14]),
    [blueLight, at([65.6, 3, 67, 6, 61, 28, 53, 50, 49.6, 58.6, 47, 58, 55.6, 33, 62, 13])],
    [glow, at([56.4, 30, 57, 39, 52.8, 50, 49.6, 58.4, 46, 58, 52, 46])],
    [violet, at([65.6, 6, 67, 7, 64, 18, 61, 28, 61, 25, 63.4, 15])],
  )
  d.arc(white, [64.6, y(6), 57.6, y(24), 49.6, y(50)], 0.6, 1)
  // Guard and gem
  d.mass(blueShade, at([41, 57, 45.4, 55.4, 50, 57, 52, 61, 51.4, 67, 48, 71, 44, 72, 40, 70, 38.4, 65, 39, 60.4]))
  d.disc(blueShade, 45.2, y(64), 5.1, 6.1, 0)
  p.ell(glow, 45.2, y(64), 4.6, 5.6)
  p.ell(blueShade, 45.4, y(64.2), 3, 3.8)
  p.ell(blue, 45.4, y(64.2), 2.5, 3.3)
  p.poly(white, at([45.4, 61, 46.2, 63.2, 49, 64.2, 46.2, 65, 45.4, 67, 44.6, 65, 43, 64.2, 44.6, 63.2]))
  d.lines(blueLight, 0.8, at([41, 60.4, 40.2, 66, 49.4, 58.6, 49.6, 64]))
  for (const [x0, y0, x1, y1] of [
    [40.6, 68.6, 36.6, 66.6],
    [42.4, 70.4, 39.4, 72.2],
    [49.6, 67, 52.2, 68.6],
  ])
    d.limb(blue, [x0, y(y0), 1.1, x1, y(y1), 0.4], 0.8)
  // Grip
  d.mass(blue, at([41, 71, 44.4, 71.6, 41.6, 80, 38.4, 89, 36, 88, 38.6, 79]), [
    blueLight,
    at([43, 71, 45, 71.6, 42, 80, 38.6, 89, 37.4, 88.6, 40.6, 80]),
  ])
  d.lines(blueShade, 0.7, at([39.6, 75, 42.4, 76, 38.4, 79, 41.2, 80, 37.2, 83, 40, 84]))
  d.mass(violet, at([36, 87, 40, 88.6, 38.4, 93, 35.2, 97, 33, 91.6]), [pale, at([36.4, 88, 39, 89, 37, 92, 35.4, 91])])
}
