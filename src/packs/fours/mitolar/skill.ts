// Mitolar unfolds two more arms, and their beam leaps from foe to foe.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, blastOn, chestOf, during, eased, flanksOf, flashing, lerp, lightBeam, mainFoe, mechArm, placed } = Kit
const { standing, vignette, waning, without } = Kit

function voteWithAllArms(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const body = chestOf(mainFoe(P))
  // The product of opening and waning unfolds the arms by 0.28, holds them, and folds them from
  // 0.65 to 0.9, the film's end.
  const open = eased(t, 0.02, 0.28) * waning(t, 0.65, 0.9)

  backdrop(S, P, 0.55, '#0e0618')
  flashing(S, P, 0.5, during(t, 0.36, 0.56))
  // Her look loses its own spare arms here, since the loop below draws moving ones; with both she
  // would have two sets.
  standing(S, P, 84, 0.74, { v: without(P, 'sparearms') })
  for (const side of [-1, 1]) {
    placed(g, 84 + 10 * side, 116, 0, 1, () => {
      // Mirroring the left arm lets one set of angles serve both sides.
      g.scale(side, 1)
      mechArm(g, 0, 0, lerp(0.3, 1.2, open) - Math.PI / 2, lerp(20, 40, open), 1)
    })
  }
  if (during(t, 0.3, 0.55)) lightBeam(g, '#c07aff', 4, { x: 96, y: 128 }, body, waning(t, 0.36, 0.55))
  // These beams start at the main foe's chest, not at her, and 0.1 after the first beam, which
  // makes the leap.
  for (const one of flanksOf(P)) if (during(t, 0.4, 0.65)) lightBeam(g, '#e0c0ff', 1, body, chestOf(one), 1)
  // The blast times 0.36 and 0.46 match the crit and hit sounds below.
  blastOn(S, P, 'quant', [0.36, 1], [0.46, 0.7])
  vignette(g, 0.4)
}

Kit.addFilms('mitolar', {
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
})
