// Nemok counts on her abacus, and a lattice closes over the party.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { abacus, backdrop, eased, FLOOR, LH, lighter, line, onlookers, rgba, seg, shine, vignette, without } = Kit

function castTheLattice(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const swept = eased(t, 0.3, 0.7)
  const faint = 1 - 0.5 * seg(t, 0.85, 1)
  const [left, right] = Kit.stageEdges(g)
  // The lattice lies on the floor's own lines.
  const horizon = g._wide ? 94 : 132

  backdrop(S, P, 0.55, '#0e0818')
  g.save()
  g.beginPath()
  g.rect(left, horizon + 14, right - left, LH)
  g.clip()
  // It runs out from her feet.
  g.beginPath()
  g.ellipse(80, FLOOR, swept * (right - left), swept * LH, 0, 0, 2 * Math.PI)
  g.clip()
  lighter(g, () => {
    for (let i = -12; i <= 12; i++) line(g, rgba('#c07aff', 0.6 * faint), 1.5, 160 + 6 * i, horizon, 160 + 52 * i, FLOOR + 10)
    for (let i = 1; i < 9; i++) {
      const y = horizon + (FLOOR + 10 - horizon) * (i / 8) ** 2
      line(g, rgba('#c07aff', 0.6 * faint), 1.5, left, y, right, y)
    }
  })
  g.restore()
  onlookers(S, P, [172, 222, 272], 0.56)
  const how: Kit.FigureOptions = { pose: Kit.CARRYING, v: { ...without(P, 'abacus'), mood: t > 0.5 ? 'smile' : undefined } }
  const count = ({ x, y }: Kit.Point): void => {
    shine(g, x - 12, y + 7, 50, '#c07aff', 0.5)
    Kit.placed(g, x - 12, y + 7, -0.06, 1, () => abacus(g, 0, 0, seg(t, 0.02, 0.7)))
  }
  const frame = Kit.holding(S, P, 80, 0.74, how, count, true)
  // A bead for each of them.
  for (const [i, x] of [172, 222, 272].entries()) {
    const flown = eased(t, 0.3 + 0.08 * i, 0.5 + 0.08 * i)
    const bead = Kit.thrown(frame, { x, y: 98 }, flown, 24)
    if (flown > 0 && i < Kit.otherAllies(P).length) Kit.mote(g, bead, 3.5, '#ffd060', '#fff4c8')
  }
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
