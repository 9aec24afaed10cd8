// Gamagyn's case shoots a sweet, and her field opens under the foes.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Vrofetha from '../scenes/kit.ts'

const { arc, backdrop, blastOn, chestOf, during, eased, eIn, ell, felling, lighter, mainFoe, placed, poly, rgba, seg } = Kit
const { shine, standing, thrown, vignette, waning, without } = Kit

function fireTheCandy(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)
  const places = P.foes.length ? P.foes.map(({ x }) => x) : [main.x]
  const [first, last] = [Math.min(...places), Math.max(...places)]
  const open = eased(t, 0.45, 0.62)
  const field = open * waning(t, 0.82, 0.95)

  backdrop(S, P, 0.55, '#120618')
  lighter(g, () => {
    const half = open * ((last - first) / 2 + 40)
    ell(g, rgba('#c07aff', 0.2 * field), (first + last) / 2, main.y + 4, half, 10 * open)
    arc(g, rgba('#c07aff', field), 2, (first + last) / 2, main.y + 4, half, 10 * open)
  })
  felling(S, P, 0.4)
  const armed = t < 0.66
  const kick = 6 * Kit.dying(t, 0.28, 0.42)
  const carry = ({ x, y }: Kit.Point): void => {
    Kit.line(g, '#2a2030', 3, 66, 112, x - 10, y - 6)
    Vrofetha.caseGun(g, x + 15 - kick, y + 3, eased(t, 0.02, 0.2))
  }
  const set = { x: 116, y: 176 }
  const v = without(P, 'mechcase')
  const at = armed
    ? Kit.holding(S, P, 76, 0.76, { pose: Kit.CARRYING, v }, carry, true)
    : standing(S, P, 76, 0.76, { pose: 'cheer', v: { ...v, closed: true, mouth: 'open' } })
  if (!armed) {
    Kit.shadow(g, set.x, set.y + 12, 44)
    Vrofetha.caseGun(g, set.x, set.y, 0)
  }
  const candy = thrown({ x: at.x + 54, y: at.y }, chestOf(main), eIn(seg(t, 0.28, 0.4)))
  shine(g, at.x + 56, at.y, 26, '#ffb0e0', Kit.dying(t, 0.28, 0.36))
  if (during(t, 0.28, 0.4))
    placed(g, candy.x, candy.y, 20 * T, 1, () => {
      poly(g, '#ffd0f0', [-9, -4, 9, 4, 9, -4, -9, 4])
      ell(g, '#ff9ad0', 0, 0, 5, 4)
    })
  blastOn(S, P, 'quant', [0.4, 1], [0.48, 0.7])
  vignette(g, 0.35)
}

export const gamagynSkill = {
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
} satisfies Partial<Kit.HeroFilms>
