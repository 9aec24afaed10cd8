// Behind Greplek on the banner: the company's towers at sunset, in a rain of coins.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { hx, addGlow } = Kit

Fives.addBackdrop('greplek', {
  col: '#ffd060',
  scenery(g, { ax, ay, left, right, px }) {
    Fives.sunset(g)
    addGlow(g, ax + px(60), ay + px(40), px(140), '#ffc060', 0.5)
    for (let i = 0; left + px(30 * i) < right; i++) Fives.tower(g, left + px(30 * i), 240, px(24), px(70 + 120 * hx(i, 3, 6)), i)
  },
  motion(g, { left, right }, t) {
    Fives.coinRain(g, t, 22, left, right, 4)
  },
})
