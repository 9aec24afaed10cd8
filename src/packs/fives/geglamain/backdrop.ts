// Behind Geglamain on the banner: the full moon over the snow.
import * as Fives from '../scenes/kit.ts'

Fives.addBackdrop('geglamain', {
  col: '#a8d8ff',
  scenery(g, { ax }) {
    Fives.winterSky(g, 0)
    Fives.bigMoon(g, ax, 90, 64)
    Fives.snowfield(g, 196)
  },
  motion(g, _stage, t) {
    Fives.snow(g, t, 40)
  },
})
