// Quadyk points her sword, and a far greater one falls from the sky.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { arc, backdrop, BAR, burstOn, during, eIn, flashing, lerp, mainFoe, poly, poseOf, rgba, seg, shards, standing } = Kit
const { sword, unarmed, vignette, waning } = Kit

const HOLDS = poseOf([0, 0, [0, 0], [2, 14, 0.6], [0, 0], [0, 0]], 'holds a sword')

function dropTheBlade(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const main = mainFoe(P)
  const swung = t >= 0.3
  const point = lerp(BAR - 10, main.y, eIn(seg(t, 0.2, 0.42)))
  const left = waning(t, 0.5, 0.75)

  backdrop(S, P, 0.55, '#100a08')
  if (t > 0.2) {
    poly(g, rgba('#5a5a6a', 0.7 * left), [main.x - 60, point - 170, main.x + 60, point - 170, main.x, point])
    poly(g, rgba('#8a8a9a', 0.7 * left), [main.x - 6, point - 170, main.x + 6, point - 170, main.x, point])
  }
  flashing(S, P, 0.6, during(t, 0.42, 0.6))
  const hand = standing(S, P, 84, 0.74, { rot: swung ? 0.08 : -0.05, v: unarmed(P), pose: HOLDS })
  sword(g, hand.x, hand.y, swung ? 0.4 : -Math.PI / 2, 34, 1)
  burstOn(S, 'phys', main, 0.42, 1.2)
  if (t >= 0.42) shards(g, t - 0.42, main.x, main.y, 14, 6, '#8a8a9a', 60, '#d8d8e0')
  if (t > 0.65) for (const side of [-1, 1]) arc(g, '#ffffff', 1.5, 84 + 6 * side, 66, 6, 4, Math.PI, 2 * Math.PI)
  vignette(g, 0.35)
}

Kit.addFilms('quadyk', {
  skill: {
    line: 'Доброе дело! Раз!',
    d: 0.9,
    sfx: [
      [0.02, 'swing'],
      [0.34, 'rumble'],
      [0.42, 'crit'],
    ],
    act: dropTheBlade,
  },
})
