// Nefeth's rose bursts into petals, six for every foe.
import * as Kit from '../../../cine/cut-ins/kit.ts'

/**
 * Plays the skill's cut-in as a function of time alone: each frame is worked out afresh from t,
 * with no state kept between frames. The rose swells in his hand, vanishes as petals leave the
 * same point, the petals reach the foes, and he bows. These phases are bound by hand-set times, so
 * shifting one means shifting its neighbours. Backdrop, foes and hero are drawn first, so that
 * petals and glows lie over them.
 */
const { backdrop, chestOf, eased, eIn, ell, flashOf, foes, hitAll, lightBeam, poseOf, rgba, rose, seg, addGlow, standing } = Kit
const { thrown, unarmed, vignette, waning } = Kit

/**
 * Both the held rose and every petal's flight start here, so the burst seems to come from the
 * flower itself.
 */
const HAND = { x: 104, y: 116 }
const OFFERS = poseOf([0, 0, [0, 0], [8, 132, 0.45], [0, 0], [0, 0]], 'offers a rose')

function scatterTheRose(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const bow = seg(t, 0.75, 1)
  const left = waning(t, 0.6, 0.8)

  backdrop(S, P, 0.55, '#140a14')
  foes(S, P, { flash: flashOf(P, t, 0.45, 0.04, 0.2) })
  standing(S, P, 80, 0.78, { rot: -0.04 * bow, v: unarmed(P), pose: t < 0.6 ? OFFERS : 'stand' })
  if (t < 0.32) {
    addGlow(g, HAND.x, HAND.y, 16, '#ffd0d8', 0.5)
    // The size is growth times fading: full by 0.25, then down to nothing between 0.28 and 0.32,
    // just after the first petal sets off at 0.3.
    rose(g, HAND.x, HAND.y, 5 * eased(t, 0.02, 0.25) * waning(t, 0.28, 0.32), '#d02040')
  }
  for (const [i, one] of P.foes.entries()) {
    for (let j = 0; j < 6; j++) {
      // Foes follow each other by 0.04 and the petals of one foe by 0.015. A flight lasts 0.16, so
      // the first petal reaches the first foe at 0.46, the start given to hitAll below, which also
      // uses a step of 0.04. Changing one of these times would part the petals from the blow.
      const since = t - 0.3 - 0.04 * i - 0.015 * j
      if (since < 0) continue
      const flown = eIn(seg(since, 0, 0.16))
      // The six petals spread from 15 left to 15 right of the foe and alternate 6 above and below
      // the chest. The last argument grows with j, from 16 to 36, which sets their paths apart.
      const { x, y } = thrown(HAND, { x: one.x + 6 * (j - 2.5), y: chestOf(one).y + (j % 2 ? 6 : -6) }, flown, 16 + 4 * j)
      ell(g, rgba('#e03050', left), x, y, 4, 2, 12 * T + j)
      // A landed petal leaves a short white slash, which fades with the petals between 0.6 and
      // 0.8.
      if (flown >= 1) lightBeam(g, '#ffffff', 1, { x: x - 5, y: y + 4 }, { x: x + 5, y: y - 4 }, left)
    }
  }
  hitAll(g, P, t, 0.46, 0.04, 'phys')
  if (bow > 0) rose(g, 110, 206, 3, '#d02040')
  addGlow(g, 80, 126, 12, '#ffe0a0', 0.4 * bow)
  vignette(g, 0.35)
}

Kit.addFilms('nefeth', {
  skill: {
    line: 'Позвольте розу?',
    d: 1,
    sfx: [
      [0.02, 'sparkle'],
      [0.4, 'swing'],
      [0.52, 'crit'],
    ],
    act: scatterTheRose,
  },
})
