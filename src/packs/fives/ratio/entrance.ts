// Bloravis's entrance: the pass interrupts a proof.

import { billow, impact } from '../../../cine/kit/elements.ts'
import { DEEDS, halves } from '../../../draws/intros/deeds.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { seg } = Kit

Fives.addEntrance(
  'ratio',
  Fives.intro5({
    line: 'Доктор Блоравис. Порой я веду себя словно глупец.',
    col: '#ffd860',
    trail: '#fff4c0',
    from: [40, 20],
    to: [200, 120],
    lift: 10,
    sfx: [
      [0.2, 'select'],
      [0.9, 'text'],
      [1.55, 'text'],
      [2.2, 'glint'],
      [2.8, 'star5'],
    ],
    scene(g, T, shot, _S, _P, k) {
      Fives.lectureHall(g, 186)
      Fives.chalkboard(g, shot === 2 ? 20 : 150, 24, 130, 80, shot === 0 ? seg(k, 0, 1.4) : 1, T)
      if (shot !== 2) Fives.plasterBust(g, 60, 206, 1.3)
    },
  }),
)

const DUST = ['#8c8498', '#bcb4c0', '#dcd6dc', '#f4f0ec']

const chalk = Kit.thing((g) => {
  Kit.rect(g, '#f8f4ec', -8, -3, 16, 6)
  Kit.rect(g, '#d0c8d8', -8, 1, 16, 2)
})

const opponent = Kit.thing((g) => Fives.plasterBust(g, 0, 0, 1))

// A piece of chalk is all that it takes to convince whoever never answers.
DEEDS.ratio = {
  from: 'raise',
  to: 'thrust',
  x: 84,
  at: [120, 204],
  v: { mood: 'stern' },
  before({ g, S, t, hand }) {
    const hit = { x: 258, y: 122 }
    Kit.shadow(g, 262, 224, 60)
    if (t < 0.16) opponent(g, 262, 224, 2.3)
    else {
      halves(g, 262, 154, 0.12, t - 0.16, () => opponent(g, 0, 70, 2.3))
      billow(g, 262, 206, 60, DUST, { k: seg(t, 0.16, 1.3), a: 0.9 * (1 - seg(t, 0.5, 1.3)), flat: 0.5 })
    }
    const k = t / 0.14
    if (k <= 1) {
      const at = Kit.thrown(hand, hit, Math.max(0, k), 12)
      if (k > 0) Kit.line(g, 'rgba(255, 255, 255, 0.6)', 3, hand.x, hand.y, at.x, at.y)
      chalk(g, at.x, at.y, 1.2, k > 0 ? 9 * k : -0.6)
    }
    impact(g, hit.x, hit.y, 46, (t - 0.13) / 0.5, '#f0e4ff')
    if (t > 0.13) S.shake(t - 0.13, 5 * (1 - seg(t, 0.13, 0.5)))
  },
}
