// Geglamain's entrance: the pass finds two swords in the snow, and nobody beside them.
import * as Kit from '../../../draws/intros/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { CX } = Kit

Fives.addEntrance(
  'geglamain',
  Fives.intro5({
    line: 'Гегламайн. Притворись, что мы не встречались.',
    col: '#a8d8ff',
    trail: '#e8f4ff',
    from: [300, 30],
    to: [150, 150],
    sfx: [
      [0.2, 'glint'],
      [0.9, 'whoosh'],
      [1.55, 'swing'],
      [2.2, 'glint'],
      [2.8, 'star5'],
    ],
    // The middle shot has a smaller moon and no swords; they stand in the first shot and are there
    // again in the last. Snow is painted last, so that it falls in front of them.
    scene(g, T, shot) {
      Fives.winterSky(g, T)
      Fives.bigMoon(g, shot === 2 ? CX + 40 : 230, 70, shot === 1 ? 44 : 56)
      Fives.snowfield(g, 186)
      if (shot !== 1) {
        Fives.stuckSword(g, 58, 198, -0.16)
        Fives.stuckSword(g, 82, 202, 0.2)
      }
      Fives.snow(g, T, 30)
    },
  }),
)
