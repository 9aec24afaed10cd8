// Bigar: a thrust, after which five swords keep circling him.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, burstOn, chestOf, during, eased, felling, lerp } = Kit
const { lightBeam, mainFoe, ray, standing, sword, thrown, vignette, waning } = Kit

function thrustAndCircle(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)
  const lunging = during(t, 0.28, 0.5)
  const circling = eased(t, 0.5, 0.75)

  backdrop(S, P, 0.5, '#061220')
  felling(S, P, 0.34)
  // They fly round him, never across his face.
  const swords = (near: boolean): void => {
    for (let i = 0; i < 5; i++) {
      const turn = 3 * T + 0.4 * Math.PI * i
      const waiting = { x: 80 + 17 * (i - 2), y: 74 + 6 * Math.abs(i - 2) }
      const orbit = { x: 80 + 44 * Math.cos(turn), y: 152 + 12 * Math.sin(turn) }
      if (near !== (circling === 1 && Math.sin(turn) > 0)) continue
      const { x, y } = thrown(waiting, orbit, circling)
      sword(g, x, y, lerp(0.2 * (i - 2) - Math.PI / 2, Math.atan2(12 * Math.cos(turn), -44 * Math.sin(turn)), circling), 24, 1)
    }
  }
  swords(false)
  const hand = standing(S, P, 78, 0.76, {
    pose: t < 0.12 ? 'proud' : t < 0.28 ? 'raise' : t < 0.62 ? 'thrust' : 'proud',
    v: lunging ? { mouth: 'open' } : undefined,
  })
  swords(true)
  if (lunging) lightBeam(g, '#bfefff', 3, hand, chestOf(main), waning(t, 0.3, 0.5))
  burstOn(S, 'ice', main, 0.34)
  if (t > 0.7) ray(g, '#d04040', 3, hand.x, hand.y, Math.PI / 2 + 0.6 * Math.sin(14 * T), 12)
  vignette(g, 0.35)
}

export const bigarSkill = {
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
} satisfies Partial<Kit.HeroFilms>
