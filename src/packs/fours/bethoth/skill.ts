// Bethoth opens the record, binds the accused and writes it down.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { arc, backdrop, burstOn, chestOf, during, eased, lerp, lightBeam, mainFoe } = Kit
const { placed, rect, flashing, rgba, seg, shine, standing, vignette, waning } = Kit

function enterTheVerdict(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const main = mainFoe(P)
  const body = chestOf(main)
  const open = eased(t, 0.02, 0.2)
  const closed = eased(t, 0.4, 0.6)
  const gold = rgba('#c0a060', closed * waning(t, 0.8, 0.9))

  backdrop(S, P, 0.55, '#120808')
  flashing(S, P, 0.5, during(t, 0.36, 0.55))
  shine(g, 84, 134, 76, '#c0a060', 0.3)
  standing(S, P, 84, 0.74)
  rect(g, '#3a1a1a', 110 - 14 * open, 136, 28 * open, 18)
  for (const side of [-1, 1]) rect(g, '#f0e8d8', 110 + 0.5 * side, 137, 12 * side * open, 15)
  for (let i = 0; i < 3; i++) rect(g, '#2a1418', 112, 140 + 4 * i, 9 * seg(t - 0.07 * i, 0.65, 0.72), 1)
  if (t >= 0.3) lightBeam(g, '#ffd0a0', 3, { x: 110, y: 142 }, body, waning(t, 0.36, 0.45))
  burstOn(S, 'phys', main, 0.36)
  for (let i = -1; i <= 1; i++) {
    placed(g, body.x, body.y + 12 * i, 0.12 * i + 0.05, 1, () =>
      arc(g, gold, 2, 0, 0, main.s * lerp(0.9, 0.42, closed), 4, -0.6, Math.PI + 0.6),
    )
  }
  vignette(g, 0.35)
}

export const bethothSkill = {
  skill: {
    line: 'Записано: виновен.',
    d: 0.9,
    sfx: [
      [0.02, 'swing'],
      [0.36, 'crit'],
      [0.48, 'debuff'],
    ],
    act: enterTheVerdict,
  },
} satisfies Partial<Kit.HeroFilms>
