// The brass toad that squats on a lit lantern.
import { mass } from '../kit.ts'
import type { FoePainter } from '../table.ts'
import { groups, InkedPen, scaled } from './inked-pen.ts'

/**
 * Paints one squatting figure from back to front with plain polygons, so whatever is called later
 * covers what came before. The painter wraps its pen in an InkedPen, lays down a rear limb and the
 * torso, then hands that same wrapper to the lantern and later to the head. Limbs and fingers come
 * after the lantern, so they lie across it. The frame picks the colour of the lit panes and moves
 * nothing.
 */
const [brass, brassLight, brassShine, brassShade, groove] = ['#a8906c', '#d8c49a', '#fce4a8', '#7e6a4e', '#4a3a2a']
const [hide, hideLight, hideGlint, hideShade] = ['#5a4440', '#7c6460', '#a08880', '#3a2828']

function lantern(d: InkedPen, glow: string): void {
  const { p } = d
  // A pane goes straight to the kit's mass so that its rim takes the groove colour, which d.mass
  // would replace with the pen's ink. The inner polygon is the same frame shrunk to 0.72 around
  // the mean of its corners, which leaves an even-looking border of amber.
  const pane = (frame: number[], lit: boolean): void => {
    mass(p, groove, '#e0a050', frame, 0.7)
    p.poly(lit ? glow : '#8a3a22', scaled(frame, 0.72))
  }
  const body = [
    34, 46, 40, 45.2, 46, 45, 52, 45, 58, 45.2, 65, 46, 69, 48.6, 71.6, 52, 72.8, 56, 73, 59, 72.6, 63, 71, 67, 68, 70.6, 63.6,
    73.2, 58, 74.6, 50, 75, 42, 74.6, 36.4, 73.2, 32, 70.6, 29, 67, 27.4, 63, 27, 59, 27.6, 54, 30, 49.4,
  ]
  d.mass(brass, body)
  // The shade ellipse runs from x 16 to 76 while the body spans only 27 to 73, so without this
  // clip it would spill past the rim.
  p.clipPoly(body, () => {
    p.ell(brassShade, 46, 74, 30, 9)
    p.ell(brassLight, 49, 52, 15, 8)
    p.ell(brassShine, 49, 54, 9, 6)
    p.ell('#fff0c0', 48, 56, 5, 4)
    pane([40, 64, 40, 57.6, 43.6, 55, 47.5, 57.4, 51.4, 55, 55, 57.6, 55, 64, 47.5, 64.2], true)
    pane([39.4, 55, 39, 49.6, 42.4, 48, 46, 49.4, 45.6, 54.6], true)
    pane([56, 62, 55, 56.4, 58.6, 54, 63, 55.6, 62.4, 61.4], false)
    pane([31.4, 60, 31, 55.6, 33.6, 54, 36, 55, 35.8, 60], false)
    // Fourteen points step from x 28 to 72.2, alternating between y 66.8 and 63.8. The second,
    // lighter call is raised by 1.1 and reads as a lit edge above the groove.
    const zigzag = (up: number): number[] =>
      Array.from({ length: 14 }, (_, i) => [28 + 3.4 * i, (i % 2 ? 63.8 : 66.8) - up]).flat()
    d.line(groove, zigzag(0), 1.1)
    d.line(brassLight, zigzag(1.1), 0.6)
    d.arc(groove, [28, 68, 50, 74, 72, 68], 1.2)
    d.arc(groove, [29, 55, 50, 60, 71, 55], 0.9)
    d.lines(groove, 0.9, [47, 45, 48, 56, 38, 46, 38, 54, 62, 46, 61, 55])
  })
}

function toadHead(d: InkedPen): void {
  const { p } = d
  d.mass(
    hide,
    [
      34, 3, 40, 3, 46, 4.2, 51, 6, 56, 9, 60, 9.6, 63, 12, 64, 16, 63, 20.4, 60, 23, 56, 24.6, 51, 25, 45, 25, 39, 24, 35, 22,
      32, 19, 31, 15, 31.6, 8,
    ],
    [hideLight, [44, 6, 49, 6.4, 55, 9.4, 50, 9.6, 45, 8.6]],
    [hideShade, [36, 12.6, 46, 11, 55, 12.2, 47, 13.4, 37, 14]],
  )
  const mouth = [34, 5, 37, 4, 37.4, 10, 41, 13.4, 48, 13.4, 54, 15, 53.4, 20, 51, 25, 43, 24.6, 36, 22.6, 32, 18, 31, 12.6]
  p.poly(brass, mouth)
  p.clipPoly(mouth, () => p.poly(brassShade, [31, 19, 42, 23, 54, 21.6, 54, 26, 31, 26]))
  d.thin(brass, [34, 3, 37, 2, 39, 5, 38.4, 10, 36, 14, 32.6, 12, 32, 7], 0.6)
  p.poly(brassLight, [34, 5, 36.4, 4, 35, 9, 34.6, 14, 37, 19, 33.6, 16, 33, 10])
  p.poly(brassShine, [41, 16.4, 45, 14.4, 51, 15.4, 49, 18, 44, 19])
  d.line(groove, [38, 19, 53, 13], 0.6)
  d.line(groove, [34, 21, 51, 25], 0.8)
  d.line(brassLight, [57, 9.4, 60, 7.4], 0.8)
  // The eye stays closed: the lantern is bright.
  d.disc(hideShade, 60, 16, 5.2, 5.4, 0.8)
  // The lid sits 0.6 higher than the dark disc beneath it, so about 1.4 of shade shows below and
  // only 0.2 above.
  p.ell(hide, 60, 15.4, 4.4, 4.6)
  p.ell(hideGlint, 58.4, 13, 1.8, 1.3)
  d.line(d.ink, [56, 16.4, 64, 15.4], 1.7)
  p.ell(brassLight, 65, 15.4, 0.9, 1.8)
}

export const drigryhu: FoePainter = (p, frame) => {
  const d = new InkedPen(p, '#140c0a')
  const [red, redLight, redShade] = ['#9c3c3c', '#c45a58', '#6c2424']
  // Takes four numbers per finger, root then tip, and adds the widths itself: 1.3 narrowing to 1.
  const fingers = (colour: string, list: number[]): void => {
    for (const [x0, y0, x1, y1] of groups(list, 4)) d.limb(colour, [x0, y0, 1.3, x1, y1, 1], 0.85)
  }
  d.limb(hide, [60, 27, 3.2, 67, 33, 3.2, 68, 40, 3.2, 65, 45, 3.2])
  d.mass(
    hide,
    [42, 24, 52, 23, 59, 26, 61, 34, 60, 43, 50, 44, 40, 43, 38, 34],
    [hideShade, [38, 36, 50, 34, 61, 36, 61, 45, 38, 45]],
  )
  lantern(d, frame ? '#fffcc0' : '#fcf090')
  // Arms that hold on to it
  d.mass(
    brass,
    [38, 28, 41.4, 29, 42, 35, 41, 41, 37.6, 40.6, 37, 34],
    [brassShade, [40, 28, 43, 28, 43, 41, 39.6, 41]],
    [brassLight, [37.4, 28, 41.4, 28, 41, 30.4, 37.6, 31]],
  )
  fingers(hide, [38, 42, 33, 44, 40, 42, 35, 47, 41, 42, 38, 47])
  d.limb(hide, [65, 45, 2.8, 58, 46, 2.8, 53, 49, 2.8])
  d.disc(brass, 50, 50, 2.4, 2.2)
  p.ell(brassLight, 49.6, 49.6, 1.2, 1)
  fingers(brassLight, [49, 51, 43, 53, 49.4, 51.4, 45, 56, 50, 52, 49, 58, 51, 51.4, 54, 56, 51.6, 49.4, 55, 47])
  d.limb(hide, [65, 36, 2.6, 69, 42, 2.6, 69, 47, 2.6])
  fingers(brassLight, [68, 47, 64, 50, 69, 48, 67, 52, 69, 47, 71, 51])
  d.thin(brass, [51, 26, 56, 27, 58, 32, 56, 36, 52, 34, 50, 30], 0.6)
  d.line(brassLight, [53, 28, 56, 33], 0.6)
  toadHead(d)
  // Feet and tassel
  for (const [x, y, rx, ry] of groups([39, 77, 3, 2.6, 44, 79, 3.2, 2.8, 56, 78, 3.4, 2.8, 61, 76, 2.8, 2.4], 4)) {
    d.disc(brass, x, y, rx, ry)
    p.ell(brassLight, x - 0.6, y - 0.8, rx / 2, 0.4 * ry)
  }
  d.thin(red, [46.6, 80, 50.4, 80, 51, 88, 50.6, 96, 48.4, 94.6, 46, 96, 46, 87], 0.6)
  p.poly(redLight, [46.8, 81, 48, 81, 47.6, 88, 47.4, 94.4, 46.4, 95, 46.4, 88])
  d.line(redShade, [50, 82, 50, 95], 0.7)
  // The knot comes after the tassel because it has to cover the tassel's flat top edge at y 80.
  d.disc(red, 48.4, 79.4, 2, 1.7)
  p.ell(redLight, 47.8, 78.8, 0.8, 0.6)
}
