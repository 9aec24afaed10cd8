// Vaglol shoots a signal into the sky, and it breaks into five lights over the party.
import * as Kit from '../../../cine/cut-ins/kit.ts'

/**
 * Draws the film of her skill: she pulls the bow, the arrow goes straight up, and lights open
 * where the sky was empty. The phases are cut out of one time `t` by fixed limits, with 0.3 as the
 * release and 0.45 as the arrival, so moving one limit means moving those that repeat it.
 */
const { backdrop, BAR, eIn, lerp, lightBeam, onlookers, path, poseOf, rgba, seg, addGlow, standing, vignette, waning } = Kit
const { without } = Kit

const DRAWS = poseOf([0, 0, [0, 0], [34, 174, 0.8], [0, 0], [0, 0]], 'draws a bow upward')

function shootTheSignal(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  // Falls from 8 back to 0 at the release, which snaps the string straight and lets the arrow
  // start from 94.
  const pulled = t < 0.3 ? 8 * seg(t, 0.02, 0.3) : 0
  const tip = lerp(94 + pulled, BAR + 10, eIn(seg(t, 0.3, 0.45)))
  const sunk = seg(t, 0.45, 0.8)

  backdrop(S, P, 0.5, '#081020')
  onlookers(S, P, [180, 226, 272], 0.54)
  // The longbow is taken out of her look because the bow is drawn by hand in the two paths below,
  // where its string can bend.
  standing(S, P, 90, 0.74, { v: without(P, 'longbow'), pose: DRAWS })
  path(g, '#f0ecd8', 1, [88, 116, 106, 116 + pulled, 124, 116])
  path(g, '#a8743a', 2, [88, 116, 94, 110, 106, 108, 118, 110, 124, 116])
  if (t < 0.45) lightBeam(g, '#ffe0a0', 2, { x: 106, y: tip }, { x: 106, y: tip + 16 }, 1)
  // Nothing shows until the arrow has arrived. Then the lights sink from y = 50 to 60 and grow
  // from 6 to 16.
  for (let i = 0; i < 5 && sunk > 0; i++)
    addGlow(g, 140 + 36 * i, 50 + 10 * sunk, 6 + 10 * sunk, i % 2 ? '#ffe080' : '#ff8a40', waning(t, 0.75, 0.95))
  if (t > 0.7) {
    const ribbon = Array.from({ length: 20 }, (_, i) => [8 * i - 20, 100 + 5 * Math.sin(0.6 * i - 14 * T)]).flat()
    path(g, rgba('#bfe0ff', 0.6), 2, ribbon)
  }
  vignette(g, 0.35)
}

Kit.addFilms('vaglol', {
  skill: {
    line: 'Всем зелёный!',
    d: 0.95,
    sfx: [
      [0.02, 'swing'],
      [0.36, 'whoosh'],
      [0.5, 'buff'],
    ],
    act: shootTheSignal,
  },
})
