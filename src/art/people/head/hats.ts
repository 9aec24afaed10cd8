// Pointed hats: the witch's with its drooping tip, and the wide one with flowers.
import { dark, light } from '../../colours.ts'
import type { Pen, Points } from '../../pen.ts'
import type { Colour } from '../look.ts'
import { line, moved, petals } from '../shapes.ts'

/** A brim that tilts up on the right. */
function brim(x: number, y: number, rx: number, ry: number, tilt: number): Points {
  // Y grows downward, so subtracting the tilt raises the right end and lowers the left. For
  // brim(31, 18, 30, 6.2, 1.4) the first point is (61, 16.6) and the opposite one (1, 19.4). The
  // result is a flat list of x and y.
  return Array.from({ length: 28 }, (_, i) => {
    const angle = (i / 28) * Math.PI * 2
    return [x + rx * Math.cos(angle), y + ry * Math.sin(angle) - tilt * Math.cos(angle)]
  }).flat()
}

export function witchHat(p: Pen, colour: Colour): void {
  const band = '#d03a2c'
  const pattern = '#f8a030'
  // The yellow ellipse is the trim. Its top is level with that of the coloured brim at 11.8, but
  // it reaches 1.6 lower, so it shows mainly along the front edge.
  p.poly('#f0b030', brim(31, 18, 30, 6.2, 1.4))
  const top = brim(31, 17.2, 29.4, 5.4, 1.4)
  p.poly(colour, top)
  p.clipPoly(top, () => {
    p.poly('#6a5a6c', [0, 18.6, 12.6, 20.4, 10, 25, 0, 25])
    p.poly('#6a5a6c', [64, 16, 51.4, 18.6, 54, 23, 64, 23])
    p.poly(light(colour, 0.14), [7.4, 16.6, 14, 13.4, 21.6, 12.4, 20.4, 16, 10, 17.6])
    p.poly(dark(colour, 0.22), [44, 12.4, 54, 12.6, 60, 14.6, 56, 16.6, 46, 16])
  })
  // The crown rises to y −3.8, above the head's grid, and then bends down to its tip at (58, 6.4).
  // The shadow starts at −6 so that it covers the full height.
  const crown = [
    17.4, 16.4, 19.6, 9, 23.4, 3, 28.4, -1.4, 34.4, -3.8, 40.8, -3.6, 47.6, -1.4, 54.8, 2.8, 58, 6.4, 53.6, 5.6, 49.6, 3.6, 46.2,
    4.6, 44.4, 9, 45.4, 16,
  ]
  p.poly(colour, crown)
  p.clipPoly(crown, () => {
    p.poly(dark(colour, 0.28), [38.4, -6, 43.4, 8, 41.4, 18, 60, 18, 60, -6])
    p.poly(light(colour, 0.16), [20.6, 14, 22, 9, 25, 3.4, 28.4, -0.4, 27.4, 4, 24.4, 9, 23.4, 14])
  })
  const ribbonShape = [17.8, 12.6, 31.2, 11.2, 45, 12.2, 45.4, 16.4, 31.4, 15.4, 17.4, 16.6]
  p.poly(band, ribbonShape)
  p.clipPoly(ribbonShape, () => {
    for (let x = 17.6, k = 0; x < 46; x += 3.4, k++) {
      // Triangles pointing down and up take turns, each 3.4 wide. The ninth starts at 44.8 and
      // would end at 48.2; the clip cuts it off at the ribbon's edge.
      p.poly(pattern, k % 2 ? [x, 15.8, x + 1.7, 12.6, x + 3.4, 15.8] : [x, 11.4, x + 1.7, 14.6, x + 3.4, 11.4])
    }
  })
  for (const [x, y] of [
    [25.4, 7.2],
    [36.8, 5.4],
  ]) {
    p.ell(dark(band, 0.4), x!, y!, 3.3, 3.3)
    p.ell(band, x!, y!, 2.7, 2.7)
    line(p, pattern, moved([-1.8, -1.2, 1.8, 1.2], x!, y!), 0.9)
    line(p, pattern, moved([1.8, -1.2, -1.8, 1.2], x!, y!), 0.9)
  }
  p.poly('#f08a30', [56.2, 5.4, 60.8, 9.6, 60.2, 15.8, 57.6, 12.4, 56, 16, 55, 9.8])
  p.poly('#f8d040', [57, 7.6, 59.6, 10.4, 59, 14.2, 57.4, 11.6])
}

export function loHat(p: Pen, colour: Colour): void {
  const lavender = '#b8a4ec'
  const deep = '#7a5ac8'
  // Three brims, each smaller and a little higher than the one before, leave two coloured edges.
  // Their lowest points are 25, 24.2 and 21.6.
  p.poly(deep, brim(31, 18, 31, 7, 1.6))
  p.poly(lavender, brim(31, 17.8, 30.4, 6.4, 1.6))
  const top = brim(31, 16.6, 29.6, 5, 1.6)
  p.poly(colour, top)
  p.clipPoly(top, () => {
    p.poly(light(colour, 0.16), [6, 17, 12, 13.8, 20, 12.4, 18.6, 15.6, 9, 17.8])
    p.poly('#9a8cc8', [4.4, 12, 5.6, 12, 5.2, 24, 4, 24])
    p.poly('#9a8cc8', [56.6, 10, 57.8, 10, 58.2, 22, 57, 22])
  })
  const crown = [19, 15.6, 21.6, 9.6, 26, 4.6, 31, 1, 37, -2.2, 45, -4.6, 46.4, -3.4, 44, 0, 43.4, 4.6, 44.4, 9.6, 45.2, 15.4]
  p.poly(colour, crown)
  p.clipPoly(crown, () => {
    p.poly(dark(colour, 0.3), [42, -6, 50, -6, 50, 18, 40, 18, 41.4, 6])
    // The bands may run past the crown because the clip trims their ends.
    line(p, deep, [22, 9.4, 33, 6.6, 44, 7.6], 0.9)
    line(p, deep, [27, 4, 35.6, 1.6, 44, 2], 0.9)
  })
  p.poly('#b02a3a', [19.4, 12.8, 31.2, 11.6, 44.8, 12.6, 45.2, 14.8, 31.2, 13.8, 19, 15])
  for (const [x, y, r] of [
    [23.8, 11.8, 4.2],
    [30.6, 13.2, 3.6],
    [36.8, 12, 3.2],
  ]) {
    // All parts of a flower scale with r: at 4.2 the petals get 2.6 and 2.35, and the middle a
    // radius of about 1. The paler petals are shifted up and left by 0.2, so more of the deep
    // violet shows at the lower right.
    petals(p, '#8a5ae8', x!, y!, 0.62 * r!, 0.56 * r!, -0.4)
    petals(p, '#c8a8ff', x! - 0.2, y! - 0.2, 0.52 * r!, 0.28 * r!, -0.4)
    p.ell('#f4d86a', x!, y!, 0.24 * r!, 0.24 * r!)
  }
}
