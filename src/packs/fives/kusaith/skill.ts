// Kusaith trembles, and the spirit of her tail sends a talisman to an ally.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, dying, eased, helpedAlly, hx, path, poly, seg, shine, sparks, standing, talisman, thrown } = Kit
const { vignette, waning } = Kit

const GREEN = '#7aff9a'

/** All eyes and teeth; its mouth opens with its `glee`. */
function spirit(g: Context, { x, y }: Kit.Point, a: number, glee: number): void {
  shine(g, x, y, 44, GREEN, 0.45 * a)
  Kit.placed(g, x, y, 0.08 * glee, 1.25, () => {
    g.globalAlpha *= 0.88 * a
    const wisp = 5 * glee
    poly(g, '#1a6a46', [
      -17,
      -8,
      -15,
      -22 - wisp,
      -5,
      -15,
      0,
      -26 - wisp,
      6,
      -15,
      15,
      -21 - wisp,
      17,
      -7,
      14,
      12,
      4,
      19,
      -3,
      30,
      -6,
      18,
      -14,
      12,
    ])
    poly(g, '#3ab87c', [-14, -8, -12, -17, -4, -12, 0, -20, 5, -12, 12, -16, 14, -7, 11, 8, -11, 8])
    for (const side of [-1, 1]) poly(g, '#d8ffe0', [3 * side, -3, 12 * side, -10, 10 * side, -2])
    poly(g, '#04140a', [-10, 3, 10, 3, 6, 7 + 8 * glee, -6, 7 + 8 * glee])
    path(g, '#d8ffe0', 1.5, [-10, 3, -7, 7, -4, 3, -1, 7, 2, 3, 5, 7, 8, 3, 10, 4])
  })
}

function throwTheTalisman(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const flames = dying(t, 0.45, 0.75)
  const stuck = t > 0.46
  const scared = t < 0.14 || t > 0.72

  backdrop(S, P, 0.5, '#081a10')
  // It looks over her shoulder, goes along with the paper and laughs behind whoever gets it.
  const way = eased(t, 0.27, 0.5)
  const laugh = stuck ? 0.5 + 0.5 * Math.sin(34 * t) : 0.2
  spirit(g, thrown({ x: 50, y: 100 }, { x: Kit.mateOf(P).x + 48, y: 116 }, way, 14), seg(t, 0, 0.16), laugh)
  const tongues = Array.from({ length: 11 }, (_, i): Kit.Tongue => {
    const x = Kit.mateOf(P).x + 10 * (i - 5)
    return [x, 206, 10, (50 + 50 * hx(i, 4, 2)) * flames, 5 * Math.sin(11 * T + i)]
  })
  if (flames > 0) Kit.blaze(g, ['#1a8a58', '#4ae08a', '#d8ffe4'], tongues)
  const mate = helpedAlly(S, P)
  const hand = standing(S, P, 84 + 1.5 * Math.sin(60 * T) * waning(t, 0, 0.35), 0.72, {
    pose: scared ? 'guard' : t < 0.27 ? 'raise' : 'strike',
    v: { closed: scared },
  })
  const { x, y } = stuck ? mate : thrown(hand, mate, eased(t, 0.25, 0.45), 20)
  talisman(g, x, y + (stuck ? 8 : 0), stuck ? 0.12 : t < 0.25 ? 0 : 10 * T, 1)
  if (stuck) sparks(g, T, mate.x, mate.y + 30, 12, 4, '#a0ffc0', 36)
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
