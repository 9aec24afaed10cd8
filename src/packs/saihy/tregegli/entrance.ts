// Tregegli's entrance: the pass arrives late at night, and is welcomed before she wakes.
import * as Kit from '../../../draws/intros/kit.ts'
import * as Saihy from '../scenes/kit.ts'

/**
 * Plays an entrance in which the hero sleeps until WAKES, then opens her eyes and mouth while
 * sparks fly. The arrival shot computes each frame from k and T and keeps nothing between frames.
 * The pass lands at 0.7, on the glint cue and before she wakes.
 */
const { hump, seg } = Kit

const WAKES = 1.3

const arrival: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  const asleep = k < WAKES
  Saihy.inn(g)
  Kit.flash(g, '#100818', 0.45)
  S.bust(P.look, 112, Kit.BASELINE + 4 + 12 * hump(seg(k, 0.6, WAKES)), 168, { v: asleep ? { closed: true } : { mouth: 'open' } })
  // Three Z strokes rise a third of a cycle apart. At T = 0 the second has up = 1/3 and sits near
  // (184.7, 81.3).
  for (let i = 0; i < 3 && asleep; i++) {
    const up = (0.6 * T + i / 3) % 1
    Kit.placed(g, 176 + 26 * up, 100 - 56 * up, 0.2, 0.6 + up, () =>
      Kit.path(g, Kit.rgba('#fff4dc', hump(up)), 1.5, [-4, -4, 4, -4, -4, 4, 4, 4]),
    )
  }
  Kit.fly(S, P, k, 0.05, 0.7, [350, 80], [226, 140], { s: 1.5, trail: '#ffb0c8' })
  if (!asleep) Kit.sparks(g, T, 226, 140, 14, 89, '#ffb040')
}

Saihy.addEntrance(
  'tregegli',
  Saihy.introWithDouble({
    line: 'Добро пожаловать! Ах, это я к вам? Всё равно разувайтесь.',
    spirit: 'refamai',
    sfx: [
      [0.1, 'whoosh'],
      [0.7, 'glint'],
      [WAKES, 'snap'],
      [1.8, 'star4'],
    ],
    arrival,
    scene({ g, T }) {
      Saihy.inn(g)
      Kit.flash(g, '#200810', 0.45)
      Saihy.petals(g, T, 24, 85, '#ff8ab0')
    },
  }),
)
