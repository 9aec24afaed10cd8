// Kusaith trembles, and the spirit of her tail sends a talisman to an ally.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, dying, eased, fireTail, helpedAlly, hx, path, poly, rgba } = Kit
const { seg, shine, sparks, standing, talisman, thrown, vignette, waning } = Kit

function spirit(g: Context, a: number, glee: number): void {
  const green = '#7aff9a'
  shine(g, 60, 72, 30, green, 0.3 * a)
  for (const side of [-1, 1]) poly(g, rgba(green, a), [60 + 3 * side, 70, 60 + 12 * side, 63, 60 + 9 * side, 71])
  path(g, rgba(green, a * (0.5 + 0.5 * glee)), 1.5, [48, 75, 53, 81, 56, 78, 60, 83, 64, 78, 67, 81, 72, 75])
}

function throwTheTalisman(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const flames = dying(t, 0.45, 0.65)

  backdrop(S, P, 0.5, '#081a10')
  const mate = helpedAlly(S, P)
  standing(S, P, 84 + 1.5 * Math.sin(60 * T) * waning(t, 0, 0.35), 0.7)
  spirit(g, seg(t, 0.02, 0.25), seg(t, 0.7, 0.85))
  if (t < 0.45) {
    const { x, y } = thrown({ x: 88, y: 70 }, mate, eased(t, 0.25, 0.45), 20)
    shine(g, x, y, 18, '#7aff9a', 0.4)
    talisman(g, x, y, t < 0.25 ? 0 : 10 * T, 1)
  } else {
    for (let i = 0; i < 6 && flames > 0; i++) {
      fireTail(g, mate.x + 10 * (i - 2.5), 196, Math.PI / 2, (50 + 50 * hx(i, 4, 2)) * (1.4 - flames), 6, '#5aff8a', flames)
    }
    shine(g, mate.x, mate.y, 30, '#60ff90', 0.7 * waning(t, 0.8, 0.95))
    sparks(g, T, mate.x, mate.y, 12, 4, '#a0ffc0', 36)
  }
  vignette(g, 0.35)
}

export const kusaithSkill = {
  skill: {
    line: 'Д-держитесь!',
    d: 0.95,
    sfx: [
      [0.02, 'snap'],
      [0.44, 'heal'],
      [0.6, 'buff'],
    ],
    act: throwTheTalisman,
  },
} satisfies Partial<Kit.HeroFilms>
