// Mitolar unfolds two more arms, and their beam leaps from foe to foe.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, blastOn, chestOf, dying, eased, felling, flanksOf, lerp, lightBeam, mainFoe, mechArm, mote, seg } = Kit
const { shine, standing, vignette, waning, without } = Kit

function voteWithAllArms(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const body = chestOf(mainFoe(P))
  const open = eased(t, 0.02, 0.28) * waning(t, 0.65, 0.9)

  backdrop(S, P, 0.55, '#0e0618')
  felling(S, P, 0.36)
  shine(g, 84, 108, 84, '#c07aff', 0.3 + 0.5 * open)
  // They unfold to both sides, and then point where the hand points.
  const aimed = Kit.sm(seg(t, 0.2, 0.32))
  const claws = [-1, 1].map((side) =>
    mechArm(g, 80 + 8 * side, 112, lerp(side < 0 ? -2.7 : -1, side < 0 ? -0.95 : -0.4, aimed), lerp(26, 62, open), 1),
  )
  for (const claw of claws) mote(g, claw, 3.5 * open, '#c07aff', '#e0c0ff')
  const hand = standing(S, P, 84, 0.76, { ...Kit.reaching(t, 0.24, 0.7), v: without(P, 'sparearms') })
  if (t >= 0.3) lightBeam(g, '#c07aff', 4, hand, body, waning(t, 0.36, 0.55))
  for (const [i, one] of flanksOf(P).entries()) lightBeam(g, '#ff8ae0', 4, claws[i % 2], chestOf(one), dying(t, 0.4, 0.72))
  blastOn(S, P, 'quant', [0.36, 1], [0.46, 0.7])
  vignette(g, 0.4)
}

export const mitolarSkill = {
  skill: {
    line: 'Все руки — за.',
    d: 0.9,
    sfx: [
      [0.02, 'tech'],
      [0.36, 'crit'],
      [0.46, 'hit'],
    ],
    act: voteWithAllArms,
  },
} satisfies Partial<Kit.HeroFilms>
