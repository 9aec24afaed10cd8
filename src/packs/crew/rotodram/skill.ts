// Rotodram: from one plucked string a flower goes to each ally.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, ell, eOut, flower, glow, hx, lighter, line, MATE_CHEST } = Kit
const { otherAllies, path, rgba, seg, standing, thrown, vignette } = Kit
const HAND = { x: 90, y: 118 }
const DEW = '#bfefff'
const SILK = '#e8fbff'

function pluckTheString(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const allies = otherAllies(P)
  const placeOf = (i: number): number => 160 + 56 * i
  const reached = (i: number): number => eOut(seg(t - 0.06 * i, 0.32, 0.55))
  const left = 1 - seg(t, 0.85, 1.05)
  const after = seg(t, 0.8, 1.05)

  backdrop(S, P, 0.5, '#06141a')
  for (const [i, ally] of allies.entries()) standing(S, ally, placeOf(i), 0.56, { a: 0.85 })
  standing(S, P, 72, 0.76)
  lighter(g, () => {
    glow(g, HAND.x, HAND.y, 26, DEW, 0.3 * left)
    line(g, rgba(SILK, left), 1, HAND.x - 30, HAND.y + 2 * Math.sin(40 * T) * (1 - seg(t, 0, 0.4)), HAND.x + 30, HAND.y)
    for (const i of allies.keys()) {
      const chest = { x: placeOf(i), y: MATE_CHEST }
      const k = reached(i)
      const thread = Array.from({ length: 13 }, (_, j) => thrown(HAND, chest, (k * j) / 12, 26))
      path(
        g,
        rgba(DEW, 0.6 * left),
        1,
        thread.flatMap(({ x, y }) => [x, y]),
      )
      if (k > 0.98) glow(g, chest.x, chest.y, 28, DEW, 0.35 * left)
    }
    for (let i = 0; i < 10 && after > 0; i++) {
      const y = 70 + 70 * hx(i, 1, 9) + 30 * after
      ell(g, rgba(SILK, 1 - after), 120 + 20 * i + 4 * Math.sin(6 * T + i), y, 3, 1.5, 3 * T + i)
    }
  })
  flower(g, HAND.x, HAND.y, 9 * eOut(seg(t, 0.02, 0.3)), T, DEW, 1)
  for (const i of allies.keys()) if (reached(i) > 0.98) flower(g, placeOf(i), MATE_CHEST, 2 + 8 * left, T + i, '#d8f6ff', 1)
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
