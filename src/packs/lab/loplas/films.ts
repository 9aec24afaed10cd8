// Loplas: ice that spreads from the foe she has marked, and an idea that rains on all of them.
import * as Kit from '../../../cine/cut-ins/kit.ts'

/**
 * Draws the two films of Loplas's skill, the plain one and the enhanced one, and registers them
 * under her id. Both painters work out the whole picture from t alone and keep nothing between
 * frames. They share an order: backdrop and flash, then the figure, then marks, ice and bursts foe
 * by foe, and the vignette over it all. The times in the painters and in the sound lists belong to
 * one clock and have to be moved together.
 */
const { backdrop, BAR, burstOn, chestOf, crystal, during, dying, eased, eIn, eOut, flashing, interp, lerp, lighter, line } = Kit
const { mainFoe, poseOf, seg, addGlow, signDoll, standing, vignette } = Kit

const RAISES = poseOf([0, 0, [0, 0], [6, 10], [0, 0], [0, 0]], 'raises a staff')
/**
 * The waves start at 0.34, 0.50 and 0.66. The three hit sounds in the film's list follow each of
 * them by 0.02.
 */
const waveAt = (wave: number): number => 0.34 + 0.16 * wave

function threeWaves(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const main = mainFoe(P)
  const others = P.foes.filter((one) => one !== main)
  // The target, then the next two foes, then the rest: five foes make waves of 1, 2 and 2. With a
  // single foe the last two waves are empty, and the length check below keeps them from flashing
  // the screen.
  const waves = [[main], others.slice(0, 2), others.slice(2)]
  const raised = eased(t, 0.02, 0.25)
  const hit = waves.some((wave, i) => wave.length > 0 && during(t - waveAt(i), 0, 0.1))

  backdrop(S, P, 0.55, '#061424')
  flashing(S, P, 0.5, hit)
  standing(S, P, 80, 0.78, { rot: -0.04 * seg(t, 0.85, 1), pose: RAISES })
  line(g, '#c8c0d8', 2, 98, 154, 102, 114 - 20 * raised)
  addGlow(g, 102, 110 - 20 * raised, 8 * raised, '#bfefff', 0.8)
  if (t > 0.15) lighter(g, () => interp(g, main.x, main.y - main.s - 6, seg(t, 0.15, 0.3)))
  for (const [i, wave] of waves.entries()) {
    const since = t - waveAt(i)
    // A wave that has not begun yields an empty list, so nothing of it is drawn before its time.
    for (const [place, one] of since > 0 ? wave.entries() : []) {
      const length = 0.3 * one.s * eOut(since / 0.2)
      // Five crystals fan out around straight up, leaning as much as 0.6 radians to either side.
      // They grow for 0.2 and fade over the next 0.15, so those of the last wave are almost gone
      // when the film ends at 1.
      for (let j = -2; j <= 2; j++)
        crystal(g, one.x + 6 * j, one.y, length, -Math.PI / 2 + 0.3 * j, 0.85 * (1 - seg(since, 0.2, 0.35)))
      burstOn(S, 'ice', one, waveAt(i), 0.7, i + 1 + place)
    }
  }
  vignette(g, 0.35)
}

function rainOfIdeas(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S

  backdrop(S, P, 0.6, '#040e1c')
  // Ice reaches foe i at 0.48 + 0.05 * i, so this span covers the impacts on up to five foes.
  flashing(S, P, 0.5, during(t, 0.4, 0.7))
  standing(S, P, 80, 0.78)
  signDoll(g, 30, 196, eased(t, 0.02, 0.3) * (1 - 0.5 * seg(t, 0.9, 1.1)))
  for (const [i, one] of P.foes.entries()) {
    const { x, y } = chestOf(one)
    // Each foe runs 0.05 behind the one before it, which makes the ice fall as a ripple along the
    // row.
    const own = t - 0.05 * i
    // The fall ends at 0.48 of the foe's own clock, the very moment given to burstOn below. Change
    // both together, or the burst will come apart from its impact.
    const fallen = eIn(seg(own, 0.38, 0.48))
    if (t < 0.45) lighter(g, () => interp(g, x, one.y - one.s - 6, seg(own, 0.1, 0.25)))
    if (during(fallen, 0, 1)) {
      lighter(g, () => {
        // The shards point down here, at +PI / 2, where those of the plain skill point up.
        for (const aside of [-6, 0, 6]) crystal(g, x + aside, lerp(BAR, y, fallen), 12, Math.PI / 2, 0.9)
      })
    }
    burstOn(S, 'ice', one, 0.48 + 0.05 * i, 1, i)
    // The fading follows the shared t and not the foe's own clock, so all the glows go out
    // together however late their ice fell.
    addGlow(g, x, y, 0.8 * one.s, '#8adfff', 0.4 * dying(t, 0.6, 0.9) * (1 - seg(t, 0.85, 1.05)))
  }
  vignette(g, 0.45)
}

// The plain film is the skill's own, and the enhanced one sits among the cuts under the name idea.
// Both spoken lines are also the keys of their English versions.
Kit.addFilms('loplas', {
  skill: {
    line: 'Смотрите и учитесь.',
    d: 1,
    sfx: [
      [0.02, 'scan'],
      [0.36, 'crit'],
      [0.52, 'hit'],
      [0.68, 'hit'],
    ],
    act: threeWaves,
  },
  cuts: {
    idea: {
      line: 'Идея? Ответ: есть!',
      enhanced: true,
      d: 1.1,
      sfx: [
        [0.02, 'glint'],
        [0.4, 'crit'],
        [0.6, 'rumble'],
      ],
      act: rainOfIdeas,
    },
  },
})
