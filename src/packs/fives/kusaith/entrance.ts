// Kusaith's entrance: her tail gets to the pass first.
import * as Kit from '../../../draws/intros/kit.ts'
import * as Fives from '../scenes/kit.ts'

/**
 * Paints the scene for the hero's entrance and registers it with its line, path and sounds. The
 * night, the lanterns and five swaying talismans are in each shot, and the shot number decides
 * whether the tail is there: it grows in shot 0, is absent in shot 1 and stands left of centre in
 * shot 2. The scene keeps no state, so a frame depends on its arguments alone.
 */
const { CX, seg } = Kit
const { sin } = Math

Fives.addEntrance(
  'kusaith',
  Fives.intro5({
    line: 'П-привет, я Кусайт, новая судья Комиссии Хужизу.',
    col: '#5affb0',
    trail: '#c8ffe0',
    from: [20, 200],
    to: [160, 140],
    lift: 40,
    sfx: [
      [0.2, 'whoosh'],
      [0.9, 'glint'],
      [1.55, 'whoosh'],
      [2.2, 'buff'],
      [2.8, 'star5'],
    ],
    scene(g, T, shot, _S, _P, k) {
      // Used by shot 0 only: as k goes from 0.2 to 0.9 the tail's scale goes from 0.8 to 1.4, and
      // the same value is passed as its last argument.
      const grown = seg(k, 0.2, 0.9)
      Fives.greenNight(g, 0, 186)
      Fives.courtLanterns(g, T, 30)
      // Odd talismans hang 14 lower, and the index is added to the phase, so that the row doesn't
      // swing as one.
      for (let i = 0; i < 5; i++)
        Fives.talisman(g, 30 + 65 * i, 96 + 14 * (i % 2) + 5 * sin(2 * T + i), 0.25 * sin(1.5 * T + i), 0.9)
      // The tail is drawn after the talismans and so passes in front of them.
      if (shot === 0) Fives.tailSpirit(g, 160, 210, 0.8 + 0.6 * grown, T, grown)
      if (shot === 2) Fives.tailSpirit(g, CX - 40, 230, 1.1, T, 0.9)
    },
  }),
)
