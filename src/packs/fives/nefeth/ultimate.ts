// Nefeth's ultimate: he bows to the garden, and his lance of light leaves roses behind it.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fives from '../scenes/kit.ts'

/**
 * Draws the ultimate's cut-in from the time t, keeping nothing between frames. The garden and its
 * light come first, then the hero, then the lance over him with roses along its path. One progress
 * value drives the tip and the roses, and one fading value takes the whole lance away, so they
 * stay together when the timing is changed.
 */
const { eased, flare, FLOOR, hero, lerp, poly, rgba, addGlow, waning } = Kit

function thrustOfRoses(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  // The thrust runs from 0.95 to 1.35 and the fading from there to 1.6, the film's full length.
  // Lengthening the film means moving these times too.
  const thrust = eased(t, 0.95, 1.35)
  const left = waning(t, 1.35, 1.6)
  // Maps a share of the lance's path to a point: 0 is (150, 130) at the base and 1 is (330, 110)
  // at full reach. The tip and the roses both use it and so keep to one line.
  const along = (share: number): [x: number, y: number] => [lerp(150, 330, share), lerp(130, 110, share)]

  Fives.garden(g, 190)
  Fives.wideBeam(g, 160, 80, '#ffd8b0', 0.25 * eased(t, 0.2, 0.8))
  Fives.roseBed(g, T, FLOOR, 9)
  Fives.petals(g, T, 40, 2, '#ff9ab0', ...Kit.stageEdges(g), 20, 220)
  hero(S, P, 120, Fives.COMBO_FEET)
  if (thrust > 0) {
    const [x, y] = along(thrust)
    // A long triangle: the base stays at x = 150, eight high, and its point travels with the tip.
    poly(g, rgba('#ffffff', left), [150, 126, x, y, 150, 134])
    addGlow(g, x, y, 30, '#ff8aa0', left)
    for (let i = 0; i < 12; i++) {
      // The half step puts each rose in the middle of its twelfth, so none sits on the base or the
      // tip. Multiplying by thrust spreads them out as the lance grows: at full reach they stand
      // from about 0.04 to 0.96 of the way.
      const [roseX, roseY] = along((thrust * (i + 0.5)) / 12)
      Fives.rose(g, roseX, roseY + (i % 2 ? 8 : -8), 4, undefined, left)
    }
  }
  flare(S, '#ffd0d8', 0.5, 0.95, 0.998)
}

// The 'swing' sound at 0.95 falls on the first moment of the thrust, and 'crit' and 'break' come
// before it ends at 1.35.
Kit.addFilms('nefeth', {
  ult: {
    line: 'Пока не увижу это сияние ещё раз...',
    side: 'r',
    d: 1.6,
    sfx: [
      [0.1, 'glint'],
      [0.4, 'strum'],
      [0.95, 'swing'],
      [1.1, 'crit'],
      [1.3, 'break'],
    ],
    act: thrustOfRoses,
  },
})
