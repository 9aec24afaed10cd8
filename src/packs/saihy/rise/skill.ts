// Thutuvrak's double reads a foe from head to foot.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, during, eased, foes, lightBeam, lighter, mainFoe, path, placed, ragefleth, rageflethCard, rect, rgba } = Kit
const { ring, seg, standing, vignette, waning } = Kit

const GOLD = '#ffe080'

function readTheFoe(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const { x, y, s } = mainFoe(P)
  const read = s * seg(t, 0.32, 0.6)
  const gold = rgba(GOLD, waning(t, 0.82, 0.9))

  backdrop(S, P, 0.55, '#141008')
  foes(S, P)
  standing(S, P, 80, 0.74)
  if (rageflethCard(g, 106, 114, t, 0.22)) ragefleth(g, 'lanux', 116, 204, 96, 0.8 * seg(t, 0.25, 0.36) * waning(t, 0.75, 0.9))
  if (during(t, 0.32, 0.62)) {
    lighter(g, () => rect(g, rgba(GOLD, 0.15), x - s / 2, y - s, s, read))
    lightBeam(g, GOLD, 2, { x: x - s / 2, y: y - s + read }, { x: x + s / 2, y: y - s + read }, 1)
  }
  if (t > 0.55) {
    placed(g, x, y - s - 8, 0, eased(t, 0.55, 0.7), () => {
      ring(g, gold, 1, 0, 0, 6)
      path(g, gold, 1, [0, -5, 0, 0, 4, 0])
    })
  }
  vignette(g, 0.35)
}

Kit.addFilms('rise', {
  skill: {
    line: 'Крупный план!',
    d: 0.9,
    sfx: [
      [0.02, 'glint'],
      [0.3, 'scan'],
      [0.6, 'debuff'],
    ],
    act: readTheFoe,
  },
})
