// Gladryn turns the foes' charges against them.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { VIOLET } from './ultimate.ts'

const { arc, backdrop, blastOn, chestOf, crackle, crossMark, during, flanksOf } = Kit
const { lighter, line, mainFoe, placed, poly, rect, flashing } = Kit
const { rgba, ring, seg, shine, standing, unarmed, vignette, waning } = Kit

function changeTheStance(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const signed = seg(t, 0.1, 0.2) * waning(t, 0.55, 0.7)
  const charged = t > 0.5 ? waning(t, 0.8, 0.95) : 0

  backdrop(S, P, 0.6, '#0a0a14')
  flashing(S, P, 0.5, during(t, 0.38, 0.58))
  shine(g, 84, 134, 76, '#c07aff', 0.3)
  standing(S, P, 84, 0.76, { v: unarmed(P) })
  placed(g, 102, 150, 4 * Math.PI * seg(t, 0.02, 0.32) - 0.4, 1, () => {
    if (t >= 0.34) return
    lighter(g, () => arc(g, rgba(VIOLET, 0.4), 4, 0, 0, 30, 30, -1.6, 0))
    line(g, '#3a3a4a', 3, -24, 0, 24, 0)
    line(g, '#9a9ab0', 1, -24, -1, 24, -1)
    poly(g, '#e0e0f0', [22, -3, 38, -2, 22, 3])
  })
  shine(g, 58, 70, 18, VIOLET, 0.4 * signed)
  ring(g, rgba(VIOLET, signed), 1, 58, 70, 8)
  Kit.crescent(g, 58, 70, 5, Math.PI * Math.floor(T), '#e0c0ff', signed)
  if (during(t, 0.34, 0.6)) crackle(S, VIOLET, 2, { x: 102, y: 146 }, chestOf(mainFoe(P)))
  blastOn(S, P, 'elec', [0.38, 1], [0.48, 0.6])
  for (const { x, y, s } of flanksOf(P)) {
    rect(g, rgba('#ff6a8a', charged), x - 10, y - s - 7, 7, 2)
    crossMark(g, x + 6, y - s - 6, 4, '#6ab0ff', charged)
  }
  vignette(g, 0.4)
}

export const gladrynSkill = {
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
} satisfies Partial<Kit.HeroFilms>
