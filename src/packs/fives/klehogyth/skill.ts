// Klehogyth lifts his glaive, and the one who watches from the sky strikes every foe.
import * as Kit from '../../../cine/cut-ins/kit.ts'

/**
 * Draws the short film of the skill, one frame for each call of callTheSky, from the film's time t
 * and the running clock T. The sky darkens and a pair of eyes appears, the glaive goes up, then
 * lightning runs along the row of foes and the picture fades. Layers are painted from back to
 * front, so the order of the calls decides what covers what. The times of bolts, flashes, hits and
 * sounds are separate numbers that have to be moved together.
 */
const { backdrop, BAR, breath, chestOf, crackle, during, eased, flashOf, foes, hitAll, hx, line, poly, poseOf, seg } = Kit
const { addGlow, standing, vignette, waning, without } = Kit

/**
 * Made once when the module loads, since the pose stays the same through the film; only the glaive
 * moves, and it is drawn apart from the figure.
 */
const HOLDS = poseOf([0, 0, [0, 0], [-6, -18], [0, 0], [0, 0]], 'holds a glaive')

/** Somebody looks down from the clouds. */
function presence(S: Kit.CineStage, a: number): void {
  const { g, T } = S
  // The strength a multiplies the alpha of the halo and of both eyes, so they fade in and out as
  // one. The arcs below don't take it: they are either drawn or not.
  addGlow(g, 250, 80, 90, '#6a4aff', 0.3 * a)
  for (const eye of [238, 262]) addGlow(g, eye, 74, 4, '#e0d0ff', 0.9 * a)
  for (const [i, foot] of [210, 256, 302].entries()) {
    // The clock is cut into steps of 1/12, and an arc shows in one step out of four. The index
    // shifts the steps, so the arcs take turns: step 0 shows arc 0, step 1 none, step 2 arc 2,
    // step 3 arc 1.
    if (Math.floor(12 * T + i) % 4 === 0) crackle(S, '#a090ff', 1, { x: 200 + 50 * i, y: BAR }, { x: foot, y: 110 }, i)
  }
}

/**
 * One frame of the film. It keeps nothing between calls: all that moves is worked out again from t
 * and T.
 */
function callTheSky(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const dark = seg(t, 0, 0.35)
  // Height of the blade's point. Y grows downwards, so going from 90 to 50 lifts the glaive by 40.
  const tip = 90 - 40 * eased(t, 0.05, 0.35)

  backdrop(S, P, 0.5 + 0.2 * dark, '#0a0818')
  // The presence comes with the darkness and goes over the last 0.2 of the film, from 0.85 to
  // 1.05, along with the breath.
  if (dark > 0) presence(S, dark * waning(t, 0.85, 1.05))
  // The start 0.42 and the step 0.07 are the same as in hitAll below. If only one of the two were
  // changed, foes would flash apart from their hits.
  foes(S, P, { flash: flashOf(P, t, 0.42, 0.07, 0.2) })
  // The glaive is taken off the figure because the next two calls draw it by hand as it rises;
  // otherwise he would have two.
  standing(S, P, 76, 0.78, { v: without(P, 'glaive'), pose: HOLDS })
  line(g, '#8a6a3a', 2, 86, 154, 101, tip + 14)
  // Drawn after the shaft to cover the join: the shaft ends at tip + 14, and the blade reaches
  // down to tip + 18, so they overlap by 4 at any height.
  poly(g, '#e0c060', [96, tip + 18, 102, tip, 106, tip + 18])
  for (const [i, one] of P.foes.entries()) {
    // Each foe's bolt starts 0.02 before its hit and lasts 0.2. For the third foe, i = 2, that is
    // from 0.54 to 0.74, with the hit at 0.56. The sideways shift of the bolt's top depends on the
    // index and not on time, so it isn't a source of movement from frame to frame.
    if (during(t - 0.07 * i, 0.4, 0.6)) crackle(S, '#e0b0ff', 2, { x: one.x + 20 * (hx(i, 1, 3) - 0.5), y: BAR }, chestOf(one), i)
  }
  hitAll(g, P, t, 0.42, 0.07, 'elec')
  breath(g, 80, 72, seg(t, 0.85, 1.05))
  // Comes last, so that it darkens the edges over all that was drawn before.
  vignette(g, 0.4)
}

// The spoken line is also the key of its translation in skill.en.ts, so both must be changed
// together. The sounds at 0.42 and 0.56 fall on the hits of the first and the third foe, and the
// length 1.05 is where the fades in callTheSky end.
Kit.addFilms('klehogyth', {
  skill: {
    line: 'Ваш ход был лишним.',
    d: 1.05,
    sfx: [
      [0.02, 'rumble'],
      [0.42, 'crit'],
      [0.56, 'hit'],
    ],
    act: callTheSky,
  },
})
