// Drefledux's entrance: the dragon brings the pass over the water.
import * as Kit from '../../../draws/intros/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { seg } = Kit

Fives.addEntrance(
  'drefledux',
  Fives.intro5({
    line: 'Не волнуйся, я всё тот же Веклайт.',
    col: '#7ae8e0',
    trail: '#c8fff4',
    from: [20, 200],
    to: [170, 140],
    lift: 60,
    sfx: [
      [0.2, 'splash'],
      [0.9, 'whoosh'],
      [1.55, 'glint'],
      [2.2, 'splash'],
      [2.8, 'star5'],
    ],
    scene(g, T, shot, _S, _P, k) {
      Fives.deepWater(g, 160)
      Fives.bigMoon(g, 250, 46, 16)
      Fives.waterLines(g, T, 160, 8)
      if (shot === 0) Fives.waterDragon(g, -20, 210, 340, 120, seg(k, 0.1, 1.2), 1, T, 70)
      if (shot === 2) Fives.waterDragon(g, -10, 190, 284, 76, 1, 0.45, 0.4 * T, 50)
    },
  }),
)
