// Nemok counts on her abacus, and a lattice closes over the party.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { abacus, backdrop, eased, FLOOR, lerp, lighter, line, onlookers, rgba, seg, addGlow, standing, vignette, waning } = Kit
const { without } = Kit

function castTheLattice(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const swept = eased(t, 0.3, 0.7)
  const left = waning(t, 0.85, 1)
  const front = lerp(40, 300, swept)
  const violet = rgba('#c07aff', 0.55 * left)

  backdrop(S, P, 0.55, '#0e0818')
  onlookers(S, P, [170, 220, 270], 0.56)
  standing(S, P, 84, 0.76, { v: without(P, 'abacus') })
  abacus(g, 122, 96, seg(t, 0.02, 0.4))
  if (swept > 0) {
    lighter(g, () => {
      for (let i = 0; i < 6; i++) line(g, violet, 1, 40, 120 + 16 * i, front, 120 + 16 * i - 8 * swept)
      for (let i = 0; i < 10; i++) if (40 + 28 * i <= front) line(g, violet, 1, 40 + 28 * i, 120, 20 + 28 * i, FLOOR)
    })
    addGlow(g, 200, 160, 80 * swept, '#c07aff', 0.4 * left)
  }
  vignette(g, 0.4)
}

Kit.addFilms('nemok', {
  skill: {
    line: 'Вы уже уцелели.',
    d: 1,
    sfx: [
      [0.02, 'scan'],
      [0.42, 'shield'],
      [0.76, 'snap'],
    ],
    act: castTheLattice,
  },
})
