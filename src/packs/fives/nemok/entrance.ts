// Nemok's entrance: the pass falls exactly where it was foreseen.
import * as Kit from '../../../draws/intros/kit.ts'
import * as Fives from '../scenes/kit.ts'

/**
 * Registers Nemok's entrance, a scene in three shots over a violet night. The pass falls straight
 * down, since from and to share x = 160, and a ring is drawn in each shot around that same line or
 * the stage's centre.
 */
const { CX, seg } = Kit

Fives.addEntrance(
  'nemok',
  Fives.intro5({
    line: 'Немок. Это наша двадцать вторая первая встреча.',
    col: '#c8a8ff',
    trail: '#f0d8ff',
    from: [160, -10],
    to: [160, 120],
    lift: 0,
    sfx: [
      [0.2, 'scan'],
      [0.9, 'glint'],
      [1.55, 'select'],
      [2.2, 'glint'],
      [2.8, 'star5'],
    ],
    scene(g, T, shot, _S, _P, k) {
      Fives.violetNight(g, T, 70)
      if (shot === 2) Fives.divRing(g, CX, 120, 90, T, 0.7)
      else Fives.divRing(g, 160, 110, shot === 1 ? 70 : 90, T, shot === 1 ? 0.7 : 0.7 * seg(k, 0, 0.8))
      // The eye belongs to the first shot and begins at k = 0.4, when the ring is half faded in.
      if (shot === 0) Fives.thirdEye(g, 160, 60, 2, seg(k, 0.6, 1.2), seg(k, 0.4, 0.7))
    },
  }),
)
