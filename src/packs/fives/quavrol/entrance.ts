// Quavrol's entrance: the pass comes down among the flowers by the coffin.
import * as Kit from '../../../draws/intros/kit.ts'
import * as Fives from '../scenes/kit.ts'

/**
 * Both names come from the intro kit, while the coffin, the irises and the night come from the
 * fives' own scene kit.
 */
const { flower, shadow, addGlow } = Kit

Fives.addEntrance(
  'quavrol',
  Fives.intro5({
    line: 'Кваврол, странствующий торговец. Всего лишь прохожу мимо.',
    // The scene below paints a coffin of its own, so the one listed in his look is taken off the
    // figure.
    v: (P) => Kit.without(P, 'coffin'),
    col: '#f0d070',
    trail: '#fff4c8',
    from: [300, 20],
    to: [150, 150],
    sfx: [
      [0.2, 'step'],
      [0.8, 'glint'],
      [1.55, 'whoosh'],
      [2.2, 'heal'],
      [2.8, 'star5'],
    ],
    // Shot 2 sets the coffin at x 70, the others at 240. Shot 1 returns early, so it shows the
    // closed setting without the golden flower and its glow.
    scene(g, T, shot) {
      const x = shot === 2 ? 70 : 240
      Fives.greenNight(g, T, 156, 30)
      shadow(g, x, 200, 44)
      Fives.coffin(g, x, 200, 58, 110)
      Fives.irisField(g, T, 160, 36)
      if (shot === 1) return
      addGlow(g, x, 80, 36, '#f0d070', 0.5)
      flower(g, x, 80, 14, 0.5 * T, '#f8dc80', 1)
    },
  }),
)
