// Behind Drefledux on the banner: the dragon over a moonlit sea.
import * as Fives from '../scenes/kit.ts'

Fives.addBackdrop('drefledux', {
  col: '#7ae8e0',
  scenery(g, { ax, across }) {
    Fives.deepWater(g, 170)
    Fives.bigMoon(g, ax + across(40), 50, 26)
  },
  motion(g, { ax, across }, t) {
    Fives.waterLines(g, t, 170, 10)
    Fives.waterDragon(g, across(136), 210, ax + across(32), 116, 1, 0.55, 0.3 * t)
  },
})
