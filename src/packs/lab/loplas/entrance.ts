// Loplas's entrance: the pass falls like a star before her dolls.
import { addEntrance, intro5 } from '../../scene-kit.ts'
import * as Lab from '../scenes/props.ts'

// Registers Loplas's entrance by handing intro5 the spoken line, the path of the pass, the sounds
// and two painters. The tower stands in every shot, the dolls are limited to shot 0, and the
// mirror and rune ring to shot 2, while falling stars are left to the later painter. The spoken
// line doubles as its translation key.
addEntrance(
  'loplas',
  intro5({
    line: 'Вопрос: повезло ли вам? Ответ: незаслуженно, да.',
    col: '#b48cff',
    trail: Lab.STARLIGHT,
    from: [300, 24],
    to: [150, 150],
    sfx: [
      [0.2, 'select'],
      [0.85, 'glint'],
      [1.55, 'whoosh'],
      [2.2, 'tech'],
      [2.8, 'star5'],
    ],
    scene(g, T, shot, S) {
      Lab.towerNight(g, T, shot === 2 ? 190 : 170)
      // The remainder keeps the phase between 0 and 1, so the dolls' movement repeats every 2
      // units of T.
      if (shot === 0) Lab.dollRow(S, 176, (T / 2) % 1)
      if (shot !== 2) return
      Lab.mirror(g, 70, 118, 26, T, true)
      Lab.runeRing(g, 160, 150, 92, 0.3 * T, '#b48cff', 0.35)
    },
    after: (g, T) => Lab.fallingStars(g, T, 5, 147, 0.8),
  }),
)
