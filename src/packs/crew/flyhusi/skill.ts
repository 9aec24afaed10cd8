// Flyhusi sends the lightning down three threads.
import * as Kit from '../../../cine/cut-ins/kit.ts'

/**
 * Kit is unpacked once here so that the drawing code below can call its helpers by their bare
 * names.
 */
const { backdrop, blastOrder, burstOn, crackle, during, eased, ell, flashing, lighter, mainFoe, poseOf, rgba, seg, addGlow } = Kit
const { standing, thread, vignette, waning } = Kit

const VIOLET = '#c07aff'
const HAND = { x: 102, y: 118 }
const PLUCKS = poseOf([0, 0, [0, 0], [0, 86, 0.6], [0, 0], [0, 0]], 'plucks threads')

/**
 * Layers go down from back to front: sky and moon first, then the figure, so the threads, sparks
 * and burst lie over her and the vignette darkens the lot.
 */
function pluckThreeThreads(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const main = mainFoe(P)
  const moonrise = seg(t, 0, 0.3)

  backdrop(S, P, 0.6, '#0e0418')
  addGlow(g, 250, 60, 40, '#e8e0ff', 0.4 * moonrise)
  lighter(g, () => ell(g, rgba('#f0ecff', 0.5 * moonrise), 250, 60, 12, 12))
  flashing(S, P, 0.5, during(t, 0.4, 0.6))
  standing(S, P, 80, 0.78, { rot: -0.03 * moonrise, pose: PLUCKS })
  // The index staggers the threads by 0.04 each: the first stretches from 0.2 to 0.38, a third one
  // from 0.28 to 0.46. Each ends 0.45 of its target's size above the foot point.
  for (const [i, one] of blastOrder(P).entries()) {
    const knot = { x: one.x, y: one.y - 0.45 * one.s }
    const reach = eased(t - 0.04 * i, 0.2, 0.38)
    thread(g, rgba('#d8c8ff', 0.7 * waning(t, 0.75, 1)), HAND, knot, 30 + 8 * i, reach)
    // Sparks wait until the thread has arrived, so a third target starts crackling at 0.46
    // although the window opens at 0.4. The main foe gets the stronger crackle.
    if (reach >= 1 && during(t, 0.4, 0.62)) crackle(S, VIOLET, one === main ? 2 : 1, { x: knot.x, y: knot.y - 30 }, knot, i)
  }
  burstOn(S, 'elec', main, 0.4)
  // Four glows rise from 0.2 to 0.8 of the main foe's height, at -15, -5, 5 and 15 from its
  // centre. Each fades as it climbs and is gone at the top.
  for (let i = 0; i < 4; i++) {
    const climbed = seg(t - 0.03 * i, 0.42, 0.6)
    if (climbed > 0) addGlow(g, main.x + 10 * (i - 1.5), main.y - main.s * (0.2 + 0.6 * climbed), 6, '#ff60c0', 1 - climbed)
  }
  vignette(g, 0.4)
}

// The line is also the key in skill.en.ts, so reword both together. The 'crit' sound at 0.4 goes
// with the burst drawn at that moment.
Kit.addFilms('flyhusi', {
  skill: {
    line: 'Аллегро. Дрожите.',
    d: 1,
    sfx: [
      [0.02, 'glint'],
      [0.4, 'crit'],
      [0.52, 'hit'],
    ],
    act: pluckThreeThreads,
  },
})
