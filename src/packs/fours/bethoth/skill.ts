// Bethoth opens the record, binds the accused and writes it down.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { arc, backdrop, burstOn, chestOf, during, eased, flashing, lerp, lightBeam, mainFoe, placed, poseOf, rect, rgba } = Kit
const { seg, standing, vignette, waning } = Kit

const READS = poseOf([0, 0, [0, 0], [12, 22, 0.8], [0, 0], [0, 0]], 'reads a verdict')

/**
 * The film runs in three steps: the record opens, the beam strikes at 0.36, and the rings close
 * from 0.4 to 0.6. The writing comes last, from 0.65.
 */
function enterTheVerdict(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const main = mainFoe(P)
  const body = chestOf(main)
  const open = eased(t, 0.02, 0.2)
  const closed = eased(t, 0.4, 0.6)
  // The product of the two lets the gold come in as the rings close and go out by 0.9, when the
  // film ends.
  const gold = rgba('#c0a060', closed * waning(t, 0.8, 0.9))

  backdrop(S, P, 0.55, '#120808')
  flashing(S, P, 0.5, during(t, 0.36, 0.55))
  standing(S, P, 84, 0.74, { pose: READS })
  // The left edge moves by half the width, so the book opens evenly about x = 108: half open, it
  // spans 101 to 115.
  rect(g, '#3a1a1a', 108 - 14 * open, 126, 28 * open, 16)
  rect(g, '#f0e8d8', 108 - 12 * open, 127, 24 * open, 13)
  for (let i = 0; i < 3; i++) rect(g, '#2a1418', 110, 130 + 3 * i, 8 * seg(t - 0.07 * i, 0.65, 0.72), 1)
  if (during(t, 0.3, 0.45)) lightBeam(g, '#ffd0a0', 3, { x: 108, y: 132 }, body, waning(t, 0.36, 0.45))
  burstOn(S, 'phys', main, 0.36)
  // Three rings, 12 apart and each tilted differently, shrink from 0.9 to 0.42 of the foe's size.
  for (let i = -1; i <= 1; i++) {
    placed(g, body.x, body.y + 12 * i, 0.12 * i + 0.05, 1, () =>
      arc(g, gold, 2, 0, 0, main.s * lerp(0.9, 0.42, closed), 4, -0.6, Math.PI + 0.6),
    )
  }
  vignette(g, 0.35)
}

// 'crit' at 0.36 has to stay on the moment of the burst in `enterTheVerdict`.
Kit.addFilms('bethoth', {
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
})
