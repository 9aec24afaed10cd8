// Gamagyn's case shoots a sweet, and her field opens under the foes.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { arc, backdrop, blastOn, chestOf, during, eased, eIn, ell, flashing, lighter, mainFoe, placed, poly, poseOf, rect } = Kit
const { rgba, seg, standing, thrown, vignette, waning, without } = Kit

const CARRIES = poseOf([0, 0, [0, 0], [12, 20], [0, 0], [0, 0]], 'carries a case')

function fireTheCandy(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)
  const places = P.foes.length ? P.foes.map(({ x }) => x) : [main.x]
  const [first, last] = [Math.min(...places), Math.max(...places)]
  const open = eased(t, 0.45, 0.62)
  const candy = thrown({ x: 106, y: 142 }, chestOf(main), eIn(seg(t, 0.28, 0.4)))
  const smile = seg(t, 0.75, 0.9)

  backdrop(S, P, 0.55, '#120618')
  if (open > 0) {
    const violet = rgba('#c07aff', waning(t, 0.82, 0.95))
    lighter(g, () => arc(g, violet, 2, (first + last) / 2, main.y + 4, open * ((last - first) / 2 + 40), 10 * open))
  }
  flashing(S, P, 0.5, during(t, 0.4, 0.58))
  standing(S, P, 80, 0.74, { v: without(P, 'mechcase'), pose: CARRIES })
  rect(g, '#2a2a3a', 96, 144, 20, 12)
  rect(g, '#e05090', 96, 141 - 6 * seg(t, 0.02, 0.25), 20, 3)
  if (during(t, 0.28, 0.4)) {
    placed(g, candy.x, candy.y, 20 * T, 1, () => {
      poly(g, '#ffd0f0', [-9, -4, 9, 4, 9, -4, -9, 4])
      ell(g, '#ff9ad0', 0, 0, 5, 4)
    })
  }
  blastOn(S, P, 'quant', [0.4, 1], [0.48, 0.7])
  if (t >= 0.75) rect(g, rgba('#ff7a9a', 1 - smile / 2), 79, 108, 4, 4 - 1.5 * smile)
  vignette(g, 0.35)
}

Kit.addFilms('gamagyn', {
  skill: {
    line: 'С вас двести!',
    d: 0.95,
    sfx: [
      [0.02, 'tech'],
      [0.4, 'crit'],
      [0.56, 'debuff'],
    ],
    act: fireTheCandy,
  },
})
