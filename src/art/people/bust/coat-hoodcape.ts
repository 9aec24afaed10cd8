// The hooded cape, whose hood lies behind the neck, over a laced shirt.
import { dark, light, mix } from '../../colours.ts'
import type { Pen, Points } from '../../pen.ts'
import type { Colour, Look } from '../look.ts'
import type { PaletteTones } from '../palette.ts'
import { both, line, lozenge, mirror, moved, ribbon } from '../shapes.ts'

/** The hood's inner side round the back of the neck. */
export function bustHoodBack(p: Pen, { topSh }: PaletteTones, look: Look): void {
  // An empty lining counts as not set and falls back to the shaded top colour.
  const lining = look.lining || topSh
  p.poly(lining, [18.4, 51, 20.4, 42.4, 24.6, 38.2, 39.4, 38.2, 43.6, 42.4, 45.6, 51])
  both([24.6, 38.2, 26.6, 38.2, 26.6, 46, 25.4, 44], (shade) => p.poly(dark(lining, 0.3), shade))
}

const PANEL: Points = [
  0, 64, 0.5, 55, 6.5, 50.2, 15.4, 48.2, 19.4, 44.8, 22.4, 42.2, 24.4, 44.8, 26.4, 49.4, 29.8, 52.6, 28, 56.6, 25.8, 64,
]
/**
 * Points are flat pairs of x and y, so dropping 10 numbers drops five points and the edge starts
 * at 22.4 by 42.2. Adding a point before that one, or cutting at an odd number, would break the
 * trim.
 */
const PANEL_EDGE: Points = PANEL.slice(10)

export function bustHoodcape(p: Pen, tones: PaletteTones, look: Look, shoulders: Points): void {
  const { skin, skinSh, inner, innerSh, top, topSh, topHi, trim } = tones
  const lace = look.lace || '#5a3424'
  p.poly(inner, shoulders)
  p.poly(innerSh, [38.6, 50, 45, 50, 43, 64, 37.4, 64])
  p.poly(skin, [30, 52, 34, 52, 32, 61.4])
  p.poly(skinSh, [30, 52, 34, 52, 33.6, 53.8, 30.4, 53.8])
  // Each cross is 3 high and they start 3.4 apart, which leaves 0.4 between them.
  for (const y of [54.2, 57.6]) {
    line(p, lace, [29.4, y, 34.6, y + 3], 1.4)
    line(p, lace, [34.6, y, 29.4, y + 3], 1.4)
  }
  p.rect(lace, 30.4, 61, 3.2, 1.2)
  p.poly(lace, [31, 62, 32, 62, 31, 64, 29.8, 64])
  p.poly(lace, [32, 62, 33, 62, 34.2, 64, 33, 64])

  both(PANEL, (panel, side) => {
    const left = side < 0
    p.poly(left ? top : mix(top, topSh, 0.4), panel)
    // Clipping lets the folds and the shade overshoot, since nothing leaves the panel.
    p.clipPoly(panel, () => {
      if (left) ribbon(p, topHi, [1.4, 55.6, 6.8, 51.2, 15.4, 49.2, 20, 46.7], 1.2)
      else p.poly(topSh, [54, 49.6, 64, 49, 64, 64, 58.6, 64])
      for (const fold of [
        [9.4, 64, 11.4, 64, 19, 53],
        [16.8, 64, 18.6, 64, 22.6, 56.1],
      ]) {
        // The folds are written for the left panel, so the right one needs them mirrored.
        p.poly(topSh, left ? fold : mirror(fold))
      }
    })
    const edge = left ? PANEL_EDGE : mirror(PANEL_EDGE)
    // Mirroring reverses which side of the path is inward, so the width changes sign with side:
    // 1.6 on the left, -1.6 on the right.
    ribbon(p, trim, edge, -side * 1.6)
    ribbon(p, dark(trim, 0.22), edge.slice(4), -side * 0.6)
  })
  capeGems(p, 32, 52.6, 2.3, look.gems)
}

function capeGems(p: Pen, x: number, y: number, r: number, gems: readonly Colour[] = []): void {
  for (const [i, colour] of [gems[0] || '#e8862a', gems[1] || '#34a45a'].entries()) {
    // With r 2.3 the stones sit at about 29.8 and 34.2, right on the innermost corners of the two
    // panels.
    const at = x + (i ? 0.95 : -0.95) * r
    p.poly(dark('#d8b050', 0.3), lozenge(at, y, r, 1.2 * r))
    p.poly(colour, lozenge(at, y, 0.62 * r, 0.8 * r))
    p.poly(light(colour, 0.45), moved([-0.1 * r, -0.6 * r, 0.3 * r, -0.15 * r, -0.1 * r, 0], at, y))
  }
}
