// Klehogyth's ultimate: the giant rises over the city, and the sky makes its move.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fives from '../scenes/kit.ts'

/**
 * Draws the cut-in of the ultimate in two overlapping stages: a giant rises behind the general,
 * then four bolts fall one after another. Both stages are progress values taken from the film's
 * time, so callTheGiant can draw a frame without knowing the one before. The night and the floor
 * go first, then the giant, the hero and the lightning, each over the last.
 */
const { during, eased, flare, FLOOR, hero, hx, liveBolt, seg } = Kit

function callTheGiant(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  // Drives both the giant's height, from 292 up to 252, and the value that lordGiant gets for how
  // far he has come.
  const risen = eased(t, 0.15, 0.8)
  // The bolts are timed in shares of this stretch of 0.65, not in film time. The last one, i = 3,
  // runs from 0.54 to 0.94 of it, which is about 1.20 to 1.46 of the film, before the end at 1.6.
  const storm = seg(t, 0.85, 1.5)

  Fives.grethaxNight(g, T, 170)
  Fives.floor(g, 170)
  Fives.lordGiant(g, 200, 292 - 40 * risen, 1.25, risen, T, storm > 0 ? 0.4 : 0)
  hero(S, P, 96, Fives.COMBO_FEET)
  for (let i = 0; i < 4; i++) {
    // Bolts land about 70 apart with an uneven shift on top, taken from the index alone so that a
    // bolt keeps its place while it lasts.
    const x = 40 + 70 * i + 30 * hx(i, 3, 9)
    if (during(storm, 0.18 * i, 0.18 * i + 0.4)) liveBolt(S, [275, 40, x, FLOOR], i, Fives.LIGHTNING, 3)
  }
  // The flash begins at 0.85, the moment the storm does, and is over by 0.928.
  flare(S, '#e0d0ff', 0.6, 0.85, 0.928)
}

Kit.addFilms('klehogyth', {
  ult: {
    line: 'Блистательный дух, внемли моим словам.',
    side: 'l',
    v: { mouth: 'open' },
    d: 1.6,
    sfx: [
      [0.1, 'tech'],
      [0.35, 'ult'],
      [0.9, 'crit'],
      [1.05, 'crit'],
      [1.2, 'crit'],
      [1.35, 'break'],
    ],
    act: callTheGiant,
  },
})
