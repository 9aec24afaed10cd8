// Bigar: a thrust, after which five swords keep circling him.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, burstOn, chestOf, during, eased, flashing, lerp, lightBeam, mainFoe, poseOf, ray, standing, sword } = Kit
const { thrown, vignette, waning } = Kit

const THRUSTS = poseOf([0, 0, [0, 0], [72, 88], [0, 0], [0, 0]], 'thrusts')

function thrustAndCircle(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)
  const lunging = during(t, 0.28, 0.5)
  const circling = eased(t, 0.5, 0.75)

  backdrop(S, P, 0.5, '#061220')
  flashing(S, P, 0.5, during(t, 0.34, 0.55))
  const hand = standing(S, P, 80, 0.74, { rot: lunging ? 0.12 : 0, pose: lunging ? THRUSTS : 'stand' })
  for (let i = 0; i < 5; i++) {
    const turn = 3 * T + 0.4 * Math.PI * i
    const waiting = { x: 80 + 13 * (i - 2), y: 70 + 4 * Math.abs(i - 2) }
    const { x, y } = thrown(waiting, { x: 80 + 34 * Math.cos(turn), y: 134 + 14 * Math.sin(turn) }, circling)
    const along = Math.atan2(14 * Math.cos(turn), -34 * Math.sin(turn))
    sword(g, x, y, lerp(0.2 * (i - 2) - Math.PI / 2, along, circling), 22, 1)
  }
  if (lunging) lightBeam(g, '#bfefff', 3, hand, chestOf(main), waning(t, 0.3, 0.5))
  burstOn(S, 'ice', main, 0.34)
  if (t > 0.7) ray(g, '#d04040', 2, hand.x, hand.y, Math.PI / 2 + 0.6 * Math.sin(14 * T), 12)
  vignette(g, 0.35)
}

Kit.addFilms('bigar', {
  skill: {
    line: 'Этот — последний!',
    d: 0.85,
    sfx: [
      [0.02, 'glint'],
      [0.3, 'swing'],
      [0.36, 'crit'],
    ],
    act: thrustAndCircle,
  },
})
