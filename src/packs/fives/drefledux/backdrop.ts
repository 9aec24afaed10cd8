// Behind Drefledux on the banner: the dragon over a moonlit sea.
import * as Fives from '../scenes/kit.ts'

Fives.addBackdrop('drefledux', {
  col: '#7ae8e0',
  scenery(g, { ax, across }) {
    Fives.deepWater(g, 170)
    Fives.bigMoon(g, ax + across(70), 50, 26)
  },
  motion(g, { across }, t) {
    Fives.waterLines(g, t, 170, 10)
    Fives.waterDragon(g, across(120), 210, across(330), 60, 1, 0.35, 0.3 * t)
  },
})
