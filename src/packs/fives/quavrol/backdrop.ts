// Behind Quavrol on the banner: the coffin in a field of white flowers.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { clip } from '../../../draws/intros/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { flower, hx, lerp, rect, shine } = Kit

Fives.addBackdrop('quavrol', {
  col: '#f0d070',
  putDown: 'coffin',
  scenery(g, { ax, left, right }) {
    const x = ax - 84
    Fives.meadowNight(g, 0, 166, 50)
    shine(g, x, 66, 58, '#f0d070', 0.5)
    Fives.coffin(g, x, 214, 70, 130)
    clip(g, left, 0, right, 240, () => Fives.irisField(g, 0, 170, 70))
  },
  motion(g, { ax, left, right }, t) {
    flower(g, ax - 84, 66, 13, 0.3 * t, '#f8dc80', 1)
    for (let i = 0; i < 20; i++)
      rect(g, '#fff4c8', lerp(left, right, hx(i, 4, 1)), 240 * ((hx(i, 4, 2) + 0.04 * t) % 1), 1.6, 1.6)
  },
})
