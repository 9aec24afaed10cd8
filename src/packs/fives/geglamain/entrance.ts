// Geglamain's entrance: the pass finds two swords in the snow, and nobody beside them.

import { swoosh } from '../../../cine/kit/elements.ts'
import { DEEDS } from '../../../draws/intros/deeds.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import * as Fives from '../scenes/kit.ts'

Fives.addEntrance(
  'geglamain',
  Fives.intro5({
    line: 'Гегламайн. Притворись, что мы не встречались.',
    col: '#a8d8ff',
    trail: '#e8f4ff',
    from: [300, 30],
    to: [150, 150],
    sfx: [
      [0.2, 'glint'],
      [0.9, 'whoosh'],
      [1.55, 'swing'],
      [2.2, 'glint'],
      [2.8, 'star5'],
    ],
    scene(g, T, shot) {
      Fives.winterSky(g, T)
      if (shot !== 2) Fives.bigMoon(g, 230, 70, shot === 1 ? 44 : 56)
      Fives.snowfield(g, 186)
      if (!shot) {
        Fives.stuckSword(g, 58, 198, -0.16)
        Fives.stuckSword(g, 82, 202, 0.2)
      }
      Fives.snow(g, T, 30)
    },
  }),
)

const moon = Kit.thing((g) => {
  for (const [r, col] of [
    [50, '#b4c6e8'],
    [46, '#d4e0f6'],
    [38, '#eef4ff'],
  ] as const)
    Kit.ell(g, col, r / 12 - 4, r / 12 - 4, r, r)
  for (const [x, y, r] of [
    [-18, -14, 10],
    [16, 14, 8],
    [10, -24, 5],
    [-14, 22, 6],
  ]) {
    Kit.ell(g, '#a8bce0', x, y, r, 0.9 * r)
    Kit.ell(g, '#c4d4f0', x + 1.5, y + 1.5, 0.75 * r, 0.65 * r)
  }
})

/** The cut's direction. */
const SLOPE = -0.5

// The moon hangs low, and she does not stop in time. Or she does.
DEEDS.geglamain = {
  from: 'raise',
  to: 'strike',
  x: 92,
  at: [150, 204],
  v: { mood: 'stern' },
  behind({ g, t }) {
    const apart = Kit.eOut(Kit.seg(t, 0.15, 0.7))
    Kit.shine(g, 234, 92, 130, '#a8c8ff', 0.7)
    for (const side of [-1, 1])
      Kit.placed(g, 234 + 22 * side * apart, 92 + 12 * side * apart, SLOPE, 1, () => {
        g.beginPath()
        g.rect(-90, side > 0 ? 0 : -90, 180, 90)
        g.clip()
        moon(g, 0, 0, 1.45, -SLOPE)
      })
    if (apart > 0) Kit.slashMark(g, ['#70b0ff', 14, '#ffffff', 5], [150, 138, 318, 46], 1, 1 - Kit.seg(t, 0.2, 0.5))
  },
  before({ g, T, t }) {
    if (t > 0 && t < 0.35) {
      swoosh(g, '#4a90f0', 34, 160, 120, 110, 84, -2.6, -2.6 + 3.4 * Kit.eOut(t / 0.15))
      swoosh(g, '#f0f8ff', 16, 160, 120, 106, 80, -2.6, -2.6 + 3.4 * Kit.eOut(t / 0.15))
    }
    Fives.snow(g, T, 30)
  },
}
