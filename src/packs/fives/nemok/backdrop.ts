// Behind Nemok on the banner: her rings, and the eye that has seen you already.
import * as Fives from '../scenes/kit.ts'

Fives.addBackdrop('nemok', {
  col: '#c8a8ff',
  scenery(g) {
    Fives.violetNight(g, 0, 100)
  },
  motion(g, { ax }, t) {
    Fives.divRing(g, ax, 100, 96, 0.6 * t, 0.55)
    Fives.thirdEye(g, ax, 22, 1.6, 1, 1)
  },
})
