// Greglair: four tiles alike line up above her, and she throws the winning one.
// Her skill draws two tiles, and she dozes off.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, blastOn, chestOf, during, eased, eIn, flashing, lerp, mainFoe, path, placed, rgba, seg, addGlow } = Kit
const { standing, thrown, tile, vignette, waning } = Kit

const JADE = '#7affc8'

/**
 * The row rises, glows, and at 0.3 a larger tile flies at the main foe. It arrives at 0.46, where
 * the flash, the blast and the crit sound also start, so these times must move together. From 0.72
 * the row breaks up.
 */
function fourOfAKind(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const scattered = seg(t, 0.72, 0.95)

  backdrop(S, P, 0.55, '#0a1410')
  flashing(S, P, 0.6, during(t, 0.46, 0.64))
  standing(S, P, 84, 0.76)
  for (let i = 0; i < 4; i++) {
    const x = 54 + 18 * i
    // Each tile sets off 0.04 after its neighbour: the first rises from 0.02 to 0.12, the fourth
    // from 0.14 to 0.24.
    const risen = eased(t - 0.04 * i, 0.02, 0.12)
    if (risen > 0) tile(g, x, lerp(74, 54, risen), 14, 20, 1, 1 - seg(t, 0.72, 0.9))
    if (during(t, 0.2, 0.4)) addGlow(g, x, 54, 10, JADE, 0.5)
    // A second copy of each tile flies off while the one in the row fades. Subtracting 1.5 spreads
    // them evenly about the middle: at the end they have moved -15, -5, 5 and 15 sideways and 40
    // to 52 down.
    if (scattered > 0) tile(g, x + 10 * (i - 1.5) * scattered, 54 + (40 + 4 * i) * scattered, 14, 20, 1, 1 - scattered)
  }
  if (during(t, 0.3, 0.46)) {
    const k = eIn(seg(t, 0.3, 0.46))
    const { x, y } = thrown({ x: 114, y: 104 }, chestOf(mainFoe(P)), k)
    // The tile is drawn at 0, 0 because placed has already moved the origin to the point of
    // flight.
    placed(g, x, y, 8 * k, 1, () => tile(g, 0, 0, 22, 30, 1, 1))
  }
  blastOn(S, P, 'quant', [0.46, 1.1], [0.54, 0.7])
  vignette(g, 0.35)
}

/**
 * Both tiles rise together from y 160 to 110 by t 0.25, and only then does the second one turn
 * over. The glow waits for the turn to end at 0.45.
 */
function drawTwoTiles(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const y = 160 - 50 * eased(t, 0.02, 0.25)
  const turned = seg(t, 0.3, 0.45)

  backdrop(S, P, 0.55, '#0a1410')
  standing(S, P, 140, 0.76)
  tile(g, 174, y, 14, 20, 1, 1)
  // The turn is faked by narrowing the tile: 14 wide at first, about 9.9 a quarter of the way,
  // then wide again. The face is swapped at the halfway point, where the tile is thinnest, so the
  // change does not show. The floor of 0.1 keeps it at least 1.4 wide.
  tile(g, 192, y, 14 * Math.max(0.1, Math.abs(Math.cos(Math.PI * turned))), 20, turned >= 0.5 ? 1 : 0, 1)
  addGlow(g, 183, y, 20 * seg(t, 0.45, 0.6), JADE, waning(t, 0.7, 0.85))
  // The time check sits in the loop condition, so nothing is drawn until t passes 0.6. Both marks
  // have risen 12 and faded out by 0.85, the film's own length d.
  for (let i = 0; i < 2 && t > 0.6; i++) {
    placed(g, 160 + 8 * i, 84 - 10 * i - 12 * seg(t, 0.6, 0.85), 0, 1, () =>
      path(g, rgba('#ffffff', 1 - seg(t, 0.6, 0.85)), 1, [-3, -3, 3, -3, -3, 3, 3, 3]),
    )
  }
  vignette(g, 0.35)
}

// Sounds are timed on the same t as the painters: the snap at 0.32 falls just after the second
// tile starts to turn at 0.3. The spoken lines double as dictionary keys.
Kit.addFilms('greglair', {
  skill: {
    line: 'М-м... беру две.',
    d: 0.85,
    sfx: [
      [0.02, 'snap'],
      [0.32, 'snap'],
      [0.5, 'buff'],
    ],
    act: drawTwoTiles,
  },
  cuts: {
    cherry: {
      line: 'М-м... четыре в масть!',
      enhanced: true,
      d: 0.95,
      sfx: [
        [0.02, 'snap'],
        [0.32, 'whoosh'],
        [0.46, 'crit'],
      ],
      act: fourOfAKind,
    },
  },
})
