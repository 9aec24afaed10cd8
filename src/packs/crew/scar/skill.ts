// Lithux: something creeps along the floor and seals a foe.
import * as Kit from '../../../cine/cut-ins/kit.ts'

/**
 * Draws the cut-in of the skill, one frame at a time, purely from the clock in `S`. `sealTheFoe`
 * first turns the time into progress values, then paints from back to front: creeping shadows, the
 * hero, a double slash, the burst and the seal over the foe. Nothing is kept between frames, so
 * the order of the drawing calls alone decides what covers what.
 */
const { backdrop, burstOn, chestOf, crescent, during, eased, ell, flashing, FLOOR, lerp, lighter, mainFoe, placed, rect } = Kit
const { rgba, ring, seg, standing, vignette, waning } = Kit

function sealTheFoe(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)
  const { x, y } = chestOf(main)
  const crept = eased(t, 0.02, 0.3)
  // The slash swings between 0.3 and 0.45, and `left` only starts to fade it at 0.5, once the
  // swing is complete.
  const sweep = lerp(-1.6, 1.2, eased(t, 0.3, 0.45))
  const left = waning(t, 0.5, 0.75)
  const red = rgba('#ff5040', waning(t, 0.85, 0.95))

  backdrop(S, P, 0.65, '#140404')
  // Five pools 40 apart grow to a radius of 40, so in the end they overlap into one dark strip
  // along the floor.
  for (let i = 0; i < 5; i++) ell(g, rgba('#000000', 0.4 * crept), 114 + 40 * i, FLOOR - 8, lerp(10, 40, crept), 7)
  flashing(S, P, 0.6, during(t, 0.4, 0.6))
  standing(S, P, 84, 0.76, { rot: 0.15 * seg(t, 0.75, 0.95) })
  if (t > 0.3) {
    lighter(g, () => {
      crescent(g, x, y, 0.7 * main.s, sweep, '#ff7a30', 0.8 * left)
      crescent(g, x, y, 0.5 * main.s, sweep, '#fff0c0', 0.6 * left)
    })
  }
  burstOn(S, 'fire', main, 0.4)
  if (t > 0.5) {
    // The seal hangs 6 above the foe's height and grows while it spins. Ring and notches share
    // this local origin, so they turn as one.
    placed(g, x, main.y - main.s - 6, 2 * T, eased(t, 0.5, 0.65), () => {
      ring(g, red, 1, 0, 0, 7)
      for (let i = 0; i < 4; i++) placed(g, 0, 0, (i * Math.PI) / 2, 1, () => rect(g, red, 9, -2, 4, 4))
    })
  }
  vignette(g, 0.45)
}

// The `crit` sound at 0.4 goes with the burst that `sealTheFoe` sets off at 0.4; shift both
// together.
Kit.addFilms('scar', {
  skill: {
    line: 'Жил-был ты...',
    d: 0.95,
    sfx: [
      [0.02, 'whoosh'],
      [0.4, 'crit'],
    ],
    act: sealTheFoe,
  },
})
