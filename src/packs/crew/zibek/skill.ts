// Zibek: one drop becomes a column.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, BAR, during, eased, eIn, ell, FLOOR, helpedAlly, lerp, lighter, line, poly, poseOf, rect, rgba, seg } = Kit
const { addGlow, sparks, standing, star5, vignette, waning } = Kit

const HOLDS = poseOf([0, 0, [0, 0], [6, 40, 0.45], [0, 0], [0, 0]], 'holds a staff')

function blessWithWater(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const tip = 106 - 20 * eased(t, 0.02, 0.25)
  const poured = eased(t, 0.36, 0.5)
  const left = waning(t, 0.7, 0.9)
  const droop = seg(t, 0.7, 0.9)

  backdrop(S, P, 0.45, '#061428')
  const { x } = helpedAlly(S, P)
  const hand = standing(S, P, 84, 0.74, { rot: lerp(-0.05, 0.05, droop), pose: HOLDS })
  line(g, '#c8d8f0', 2, hand.x - 2, tip + 92, hand.x + 2, tip)
  addGlow(g, hand.x + 2, tip, 12, '#9ae0ff', 1)
  if (during(t, 0.2, 0.36)) {
    const y = lerp(BAR, 64, eIn(seg(t, 0.2, 0.36)))
    ell(g, '#9ae0ff', x, y, 4, 4)
    poly(g, '#9ae0ff', [x - 3.5, y - 1, x, y - 10, x + 3.5, y - 1])
  }
  if (poured > 0) {
    lighter(g, () => {
      rect(g, rgba('#7ac8ff', 0.35 * left), x - 18 * poured, BAR, 36 * poured, FLOOR - BAR)
      rect(g, rgba('#e8fbff', 0.35 * left), x - 5 * poured, BAR, 10 * poured, FLOOR - BAR)
    })
    sparks(g, T, x, FLOOR - 4, 14, 2, '#e8fbff', 40)
  }
  for (let i = -1; i <= 1 && during(t, 0.45, 0.75); i++) star5(g, 84 + 13 * i, 66 + 5 * Math.abs(i), 3, 8 * T + i, '#fff0b0')
  for (const dx of [0, 4]) line(g, rgba('#6a8ab0', droop), 1, 70 + dx, 74, 70 + dx, 82)
  vignette(g, 0.35)
}

Kit.addFilms('zibek', {
  skill: {
    line: 'Чудо! Видели?',
    d: 0.9,
    sfx: [
      [0.02, 'glint'],
      [0.36, 'splash'],
      [0.5, 'heal'],
    ],
    act: blessWithWater,
  },
})
