// Queblik: a free sample bounces over three foes, and he bows.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, bottle, chestOf, during, eased, ell, flashing, hopPath, poseOf, rgba, seg, standing, star5, thrown } = Kit
const { vignette } = Kit

const THROWN_FROM = { x: 100, y: 118 }
const WARES = ['#e06060', '#60a0e0', '#e0c060']
const TOSSES = poseOf([0, 0, [0, 0], [0, 118, 0.6], [0, 0], [0, 0]], 'tosses a bottle')

function bounceTheSample(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const { pos, targets } = hopPath(P, THROWN_FROM, 0.28, 0.14, t)
  const sinceLanding = (i: number): number => t - 0.42 - 0.14 * i
  const hit = targets.some((_, i) => during(sinceLanding(i), 0, 0.12))
  const at = t < 0.28 ? thrown({ x: 94, y: 146 }, THROWN_FROM, eased(t, 0.02, 0.2)) : pos

  backdrop(S, P, 0.5, '#081a10')
  flashing(S, P, 0.35, hit)
  for (const [i, one] of targets.entries()) {
    const k = seg(sinceLanding(i), 0, 0.3)
    const { x, y } = chestOf(one)
    for (let j = 0; j < 4 && k > 0; j++)
      ell(
        g,
        rgba('#60c060', 0.35 * (1 - seg(t, 0.85, 1))),
        x + 9 * (j - 1.5) * k,
        y - (8 + 12 * (j % 2)) * k,
        5 + 9 * k,
        4 + 7 * k,
      )
  }
  if (t > 0.75) for (const [i, col] of WARES.entries()) bottle(g, 42 + 10 * i, 150, 0, col)
  standing(S, P, 76, 0.76, { rot: 0.25 * seg(t, 0.75, 0.95), pose: t < 0.28 ? TOSSES : 'stand' })
  if (at) {
    bottle(g, at.x, at.y, (t < 0.28 ? 8 : 20) * T, '#60e070')
    if (t < 0.28) star5(g, at.x + 7, at.y - 8, 3, 6 * T, '#ffffff')
  }
  vignette(g, 0.35)
}

Kit.addFilms('queblik', {
  skill: {
    line: 'Пробник бесплатно!',
    d: 1,
    sfx: [
      [0.02, 'snap'],
      [0.4, 'hit'],
      [0.54, 'hit'],
      [0.68, 'debuff'],
    ],
    act: bounceTheSample,
  },
})
