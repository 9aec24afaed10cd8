// Bloravis's entrance: the pass interrupts a proof.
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
    scene(g, _T, shot, _S, _P, k) {
      Fives.lectureHall(g, 186)
      Fives.chalkboard(g, shot === 2 ? 20 : 150, 24, 130, 80, shot === 0 ? seg(k, 0, 1.4) : 1)
      Fives.plasterBust(g, shot === 2 ? 290 : 60, 206, 1.3)
    },
  }),
)
