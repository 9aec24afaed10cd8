// Zhiragan pours from her gourd.
import * as Kit from '../../../cine/cut-ins/kit.ts'

/**
 * Plays one short film: she floats on a cloud, tips the gourd, and the drops fly to a wounded
 * ally. One-shot moves run on t and the endless sway on T, so pourTheMedicine keeps nothing
 * between frames and paints strictly back to front. The healing starts at 0.48, close to its sound
 * at 0.44, and the film ends at 0.95, when the last fades do too.
 */
const { backdrop, breath, crackle, during, eased, eIn, ell, FLOOR, healMark, helpedAlly, hero, poseOf, seg, thrown } = Kit
const { vignette, waning } = Kit

const DRINKS = poseOf([0, 0, [0, 0], [72, 196], [0, 0], [0, 0]], 'drinks from a gourd')

function pourTheMedicine(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const feet = 196 + Math.round(3 * Math.sin(4 * T))
  // Hangs from feet, so the gourd bobs with her while it sinks 4 pixels over the first 0.3. The
  // drops start from this same point.
  const gourd = { x: 90, y: feet - 76 + 4 * seg(t, 0, 0.3) }

  backdrop(S, P, 0.45, '#081420')
  const mate = helpedAlly(S, P)
  // The remainder keeps the sign of i, so puff -1 sits 3 pixels lower, puff 1 sits 3 higher and
  // the other three are level. That makes the cloud lumpy.
  for (let i = -2; i <= 2; i++) ell(g, '#e8f0ff', 80 + 11 * i, feet + 2 - 3 * (i % 2), 11, 7)
  hero(S, P, 80, feet, { s: 0.68, pose: DRINKS })
  ell(g, '#bfe0ff', 88, feet + 3, 14, 4)
  ell(g, '#8a5a2a', gourd.x + 3, gourd.y + 8, 6, 6)
  ell(g, '#a8743a', gourd.x, gourd.y, 4, 4)
  // Each drop leaves 0.02 after the one before. Drop 0 flies from 0.3 to 0.48 and drop 5 from 0.4
  // to 0.58, so the heal begins while the last ones are still in the air.
  for (let i = 0; i < 6; i++) {
    const flown = seg(t - 0.02 * i, 0.3, 0.48)
    const drop = thrown(gourd, mate, eIn(flown), 30)
    if (during(flown, 0, 1)) ell(g, '#9ad8ff', drop.x, drop.y, 2, 2)
  }
  if (t >= 0.48) {
    crackle(S, '#a0ffc0', 1, { x: mate.x, y: 122 }, { x: mate.x, y: FLOOR })
    healMark(g, mate, eased(t, 0.48, 0.75), waning(t, 0.75, 0.95))
  }
  breath(g, 92, feet - 104, seg(t, 0.75, 0.95))
  vignette(g, 0.35)
}

Kit.addFilms('zhiragan', {
  skill: {
    line: 'Пить, не спорить!',
    d: 0.95,
    sfx: [
      [0.02, 'splash'],
      [0.44, 'heal'],
    ],
    act: pourTheMedicine,
  },
})
