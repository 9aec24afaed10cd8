// Tregegli's double warms an ally with petals of fire.
import * as Kit from '../../../cine/cut-ins/kit.ts'

/**
 * Paints the skill's film, in which the double appears from a card and petals of fire fly from it
 * to the helped ally. Everything is computed from t, and the later steps need the places that
 * helpedAlly and standing return.
 */
const { backdrop, during, eOut, healMark, helpedAlly, mote, ragefleth, rageflethCard, ray, seg, standing, thrown } = Kit
const { vignette, waning, without } = Kit

function callRefamai(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const open = seg(t, 0.72, 0.9)

  backdrop(S, P, 0.45, '#1a0806')
  const mate = helpedAlly(S, P)
  const hand = standing(S, P, 80, 0.74, { v: without(P, 'handfan') })
  if (rageflethCard(g, 106, 114, t, 0.25))
    ragefleth(g, 'refamai', 116, 204, 100, 0.85 * seg(t, 0.3, 0.42) * waning(t, 0.72, 0.88))
  // Each petal starts 0.02 after the last, so the first lands at 0.56, just after the heal mark
  // appears.
  for (let i = 0; i < 8; i++) {
    const flown = seg(t - 0.02 * i, 0.36, 0.56)
    if (during(flown, 0, 1)) mote(g, thrown({ x: 120, y: 104 }, mate, eOut(flown), 26), 2, '#ff8a40', '#ffb060')
  }
  if (t >= 0.55) healMark(g, mate, 1, waning(t, 0.75, 0.9))
  // Five ribs open the fan that was left off her figure.
  for (let i = -2; i <= 2 && open > 0; i++) ray(g, '#c84040', 3, hand.x, hand.y, 0.4 * i * open - 0.7, 10 * open)
  vignette(g, 0.35)
}

Kit.addFilms('tregegli', {
  skill: {
    line: 'Рефамай, к гостю!',
    d: 0.9,
    sfx: [
      [0.02, 'glint'],
      [0.3, 'snap'],
      [0.5, 'heal'],
    ],
    act: callRefamai,
  },
})
