// Behind Greplek on the banner: the company's towers at sunset, in a rain of coins.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { hx, shine } = Kit

Fives.addBackdrop('greplek', {
  col: '#ffd060',
  scenery(g, { ax, left, right }) {
    Fives.sunset(g)
    shine(g, ax + 50, 130, 116, '#ffc060', 0.5)
    for (let i = 0; left + 25 * i < right; i++) Fives.tower(g, left + 25 * i, 240, 20, 58 + 100 * hx(i, 3, 6), i)
  },
  motion(g, { left, right }, t) {
    Fives.coinRain(g, t, 22, left, right, 4)
  },
})
