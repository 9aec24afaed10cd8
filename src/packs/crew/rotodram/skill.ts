// Rotodram: from one plucked string a flower goes to each ally.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { PETALS } from './ultimate.ts'

const { backdrop, dying, ell, eOut, flower, hx, otherAllies, path } = Kit
const { rgba, seg, shine, standing, thrown, vignette } = Kit

const DEW = '#bfefff'
const SILK = '#e8fbff'

function pluckTheString(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const allies = otherAllies(P)
  const placeOf = (i: number): number => 166 + 52 * i
  const reached = (i: number): number => eOut(seg(t - 0.08 * i, 0.3, 0.52))
  const left = 1 - seg(t, 0.9, 1.1)

  backdrop(S, P, 0.5, '#06141a')
  // She plucks a string that nobody else sees.
  const how = { pose: t < 0.28 ? 'reach' : t < 0.85 ? 'open' : 'proud', v: { closed: t < 0.28 } } as const
  const pluck = Kit.handOf(S, P.look, 70, Kit.FEET, { k: 2, s: 0.74, pose: 'reach' })
  const bent = t < 0.28 ? 9 * seg(t, 0.05, 0.25) : 9 * Math.sin(70 * t) * dying(t, 0.28, 0.7)
  for (const [col, w] of [
    [rgba(DEW, 0.3 * left), 3],
    [rgba(SILK, left), 1],
  ] as const)
    path(g, col, w, [
      pluck.x + 4,
      30,
      pluck.x + 4 - 0.6 * bent,
      70,
      pluck.x + 4 - bent,
      pluck.y,
      pluck.x + 4 - 0.6 * bent,
      160,
      pluck.x + 4,
      214,
    ])
  for (const [i, ally] of allies.entries()) {
    if (reached(i) > 0.98) shine(g, placeOf(i), 150, 56, '#ffc0dc', 0.4 * left)
    standing(
      S,
      ally,
      placeOf(i),
      0.56,
      reached(i) > 0.98 ? { pose: (['proud', 'open', 'cheer'] as const)[i], v: { mood: 'smile' } } : {},
    )
  }
  standing(S, P, 70, 0.74, how)
  for (const i of allies.keys()) {
    // It is worn over the ear.
    const ear = { x: placeOf(i) + 12, y: 119 }
    const k = reached(i)
    const at = thrown(pluck, ear, k, 34)
    if (k <= 0) continue
    for (let j = 1; j < 6 && k < 1; j++) {
      const petal = thrown(pluck, ear, Math.max(0, k - 0.06 * j), 34)
      ell(g, rgba('#ffd0e4', 0.9 - 0.15 * j), petal.x, petal.y + 3 * Math.sin(9 * T + j), 3, 1.8, 3 * T + j)
    }
    flower(g, at.x, at.y, k < 1 ? 9 : 6, k < 1 ? 8 * t : 0.3, ['#ffb0d0', '#f8f0ff', '#ffd890'][i], 1)
  }
  if (t < 0.34) flower(g, pluck.x + 4, pluck.y, 10 * eOut(seg(t, 0.02, 0.24)), T, '#ffb0d0', 1)
  for (let i = 0; i < 18 && t > 0.5; i++) {
    const life = (0.8 * t + hx(i, 1, 9)) % 1
    ell(g, rgba(PETALS[i % 2], 0.9 * (1 - life)), 60 + 15 * i + 8 * Math.sin(5 * T + i), 70 + 130 * life, 3.5, 2, 3 * T + i)
  }
  vignette(g, 0.35)
}

export const rotodramSkill = {
  skill: {
    line: 'По цветку каждому.',
    d: 1.05,
    sfx: [
      [0.02, 'strum'],
      [0.4, 'buff'],
      [0.8, 'sparkle'],
    ],
    act: pluckTheString,
  },
} satisfies Partial<Kit.HeroFilms>
