// Gladryn turns the foes' charges against them.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, blastOn, chestOf, crackle, crossMark, during, flanksOf, flashing, line, mainFoe, placed, poly, rect } = Kit
const { rgba, ring, seg, standing, unarmed, vignette, waning } = Kit

const VIOLET = '#c07aff'

function changeTheStance(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  // The sign fades in from 0.1 to 0.2, stays, and fades out from 0.55 to 0.7; the product joins
  // both ramps into one opacity.
  const signed = seg(t, 0.1, 0.2) * waning(t, 0.55, 0.7)

  backdrop(S, P, 0.6, '#0a0a14')
  flashing(S, P, 0.5, during(t, 0.38, 0.58))
  const hand = standing(S, P, 84, 0.76, { v: unarmed(P) })
  if (t < 0.34) {
    // The pen makes two full turns, starting and ending upright, and is gone at 0.34, just as the
    // sparks leave the same hand.
    placed(g, hand.x, hand.y, 4 * Math.PI * seg(t, 0.02, 0.32) - Math.PI / 2, 1, () => {
      line(g, '#3a3a4a', 3, -24, 0, 24, 0)
      poly(g, '#e0e0f0', [24, -3, 38, 0, 24, 3])
    })
  }
  if (during(t, 0.1, 0.7)) {
    ring(g, rgba(VIOLET, signed), 1, 58, 70, 8)
    // Rounding T down makes the crescent flip by half a turn at each whole step instead of
    // spinning.
    Kit.crescent(g, 58, 70, 5, Math.PI * Math.floor(T), '#e0c0ff', signed)
  }
  if (during(t, 0.34, 0.6)) crackle(S, VIOLET, 2, hand, chestOf(mainFoe(P)))
  blastOn(S, P, 'elec', [0.38, 1], [0.48, 0.6])
  for (const { x, y, s } of t > 0.5 ? flanksOf(P) : []) {
    const left = waning(t, 0.8, 0.95)
    rect(g, rgba('#ff6a8a', left), x - 10, y - s - 7, 7, 2)
    crossMark(g, x + 6, y - s - 6, 4, '#6ab0ff', left)
  }
  vignette(g, 0.4)
}

// The sound times are matched by hand to the picture: the swing to the pen, the crit to the blast
// at 0.38, and the debuff to the marks that appear after 0.5. Shifting one in changeTheStance
// means shifting the other.
Kit.addFilms('gladryn', {
  skill: {
    line: 'Разряд по графику.',
    d: 0.95,
    sfx: [
      [0.02, 'swing'],
      [0.38, 'crit'],
      [0.52, 'debuff'],
    ],
    act: changeTheStance,
  },
})
