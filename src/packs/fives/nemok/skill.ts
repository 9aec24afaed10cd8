// Nemok counts on her abacus, and a lattice closes over the party.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { abacus, backdrop, eased, FLOOR, lerp, lighter, line, onlookers } = Kit
const { rgba, seg, shine, standing, vignette, waning, without } = Kit

function castTheLattice(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const swept = eased(t, 0.3, 0.7)
  const faint = waning(t, 0.85, 1)
  const [left, right] = Kit.stageEdges(g)
  const front = lerp(left, right, swept)
  const violet = rgba('#c07aff', 0.55 * faint)

  backdrop(S, P, 0.55, '#0e0818')
  onlookers(S, P, [170, 220, 270], 0.56)
  const hand = standing(S, P, 84, 0.76, { pose: t < 0.3 ? 'reach' : t < 0.85 ? 'open' : 'proud', v: without(P, 'abacus') })
  shine(g, hand.x + 22, hand.y - 30, 32, '#c07aff', 0.4)
  abacus(g, hand.x + 22, hand.y - 30 + Math.round(2 * Math.sin(4 * T)), seg(t, 0.02, 0.4))
  if (swept > 0)
    lighter(g, () => {
      for (let i = 0; i < 6; i++) line(g, violet, 1, left, 132 + 14 * i, front, 132 + 14 * i)
      for (let x = left; x <= front; x += 28) line(g, violet, 1, x, 132, x + 0.3 * (x - 160), FLOOR)
    })
  shine(g, 200, 160, 80 * swept, '#c07aff', 0.4 * faint)
  vignette(g, 0.4)
}

export const nemokSkill = {
  skill: {
    line: 'Вы уже уцелели.',
    d: 1,
    party: true,
    sfx: [
      [0.02, 'scan'],
      [0.42, 'shield'],
      [0.76, 'snap'],
    ],
    act: castTheLattice,
  },
} satisfies Partial<Kit.HeroFilms>
