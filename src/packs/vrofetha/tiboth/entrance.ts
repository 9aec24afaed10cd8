// Tiboth at home: he strikes the Star Knight's pose, and the star comes.
import { DEEDS } from '../../../draws/intros/deeds.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { GOLD } from '../scenes/kit.ts'

const { eOut, hx, placed, poly, seg, shine } = Kit
const { sin, cos, PI } = Math

/** Each of its points has a lit side and one in the shade. */
const star = Kit.thing((g) => {
  for (let i = 0; i < 10; i++) {
    const [tip, waist] = [
      (2 * PI * Math.floor(i / 2)) / 5 - PI / 2,
      (2 * PI * Math.floor(i / 2)) / 5 - PI / 2 + (i % 2 ? PI / 5 : -PI / 5),
    ]
    poly(g, i % 2 ? '#e09020' : '#ffe070', [0, 0, 80 * cos(tip), 80 * sin(tip), 33 * cos(waist), 33 * sin(waist)])
  }
})

DEEDS.tiboth = {
  from: 'kneel',
  to: 'lift',
  x: 150,
  at: [168, 204],
  v: { mouth: 'open' },
  behind({ g, T, t, x }) {
    if (t < 0) return
    const grown = eOut(t / 0.4)
    shine(g, x, 104, 150 * grown, GOLD, 0.9)
    placed(g, x, 110, 0.12 * sin(1.5 * T), grown, () => star(g, 0, 0))
  },
  before({ g, T, t }) {
    for (let i = 0; i < 12 && t > 0; i++) {
      const k = (0.7 * t + hx(i, 1, 3)) % 1
      const angle = (PI * i) / 6
      Kit.star5(
        g,
        150 + (50 + 130 * k) * cos(angle),
        110 + (50 + 90 * k) * sin(angle),
        7 * seg(1 - k, 0, 0.4),
        3 * T + i,
        '#fff0a0',
      )
    }
  },
}
