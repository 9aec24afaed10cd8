// Behind Quavrol on the banner: the coffin in a field of white flowers.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { hx, lerp, rect, addGlow } = Kit

Fives.addBackdrop('quavrol', {
  col: '#f0d070',
  putDown: 'coffin',
  scenery(g, { ax, ay, across, px }) {
    Fives.greenNight(g, 0, 166, 50)
    Fives.irisField(g, 0, 170, 70)
    Fives.coffin(g, ax + across(80), 214, 70, 130)
    addGlow(g, ax + px(130), ay - px(50), px(70), '#f0d070', 0.5)
  },
  motion(g, { left, right }, t) {
    for (let i = 0; i < 20; i++)
      rect(g, '#fff4c8', lerp(left, right, hx(i, 4, 1)), 240 * ((hx(i, 4, 2) + 0.04 * t) % 1), 1.6, 1.6)
  },
})
