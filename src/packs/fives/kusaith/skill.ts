// Kusaith trembles, and the spirit of her tail sends a talisman to an ally.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, dying, eased, helpedAlly, hx, poly, rect, seg, shine, sparks, standing, talisman, thrown } = Kit
const { vignette, waning } = Kit

const GREEN = '#7aff9a'

/** All eyes and teeth; its mouth opens with its `glee`. */
const tail = Kit.prop((g, { glee }: { glee: number }) => {
  const [rim, body, core, dark, bone] = ['#1c7a50', '#3cc884', '#90f4bc', '#04140a', '#eafff0']
  const wisp = 5 * glee
  poly(g, rim, [-17, -8, -21, -16, -15, -22 - wisp, -5, -15, 0, -28 - wisp, 6, -15, 15, -22 - wisp, 21, -15, 17, -7])
  poly(g, rim, [-17, -9, 17, -9, 19, 3, 14, 13, 5, 20, 1, 27, -5, 32, -3, 25, -6, 18, -14, 12, -19, 2])
  poly(g, body, [-14, -8, -12, -18, -4, -12, 0, -21, 5, -12, 12, -17, 14, -7, 12, 9, 4, 15, -1, 23, -4, 14, -12, 9])
  poly(g, core, [-8, -7, -3, -10, 0, -15, 4, -10, 9, -7, 4, -4, -4, -4])
  for (const side of [-1, 1]) {
    poly(g, bone, [3 * side, -3, 13 * side, -11, 11 * side, -1])
    rect(g, '#c82838', 7 * side - 1, -6, 2.4, 3.4)
  }
  poly(g, dark, [-11, 3, 11, 3, 7, 8 + 8 * glee, -7, 8 + 8 * glee])
  for (let tooth = 0; tooth < 5; tooth++) poly(g, bone, [4.2 * tooth - 10.4, 3, 4.2 * tooth - 6.4, 3, 4.2 * tooth - 8.4, 7.4])
  for (let tooth = 0; tooth < 3; tooth++) {
    const y = 8 + 8 * glee
    poly(g, bone, [4 * tooth - 6, y, 4 * tooth - 2, y, 4 * tooth - 4, y - 3])
  }
})

function spirit(S: Kit.CineStage, { x, y }: Kit.Point, a: number, glee: number): void {
  shine(S.g, x, y, 44, GREEN, 0.45 * a)
  tail(S, x, y, { s: 1.25, rot: 0.08 * glee, a: 0.92 * a, glee })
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
  spirit(S, thrown({ x: 50, y: 100 }, { x: Kit.mateOf(P).x + 48, y: 116 }, way, 14), seg(t, 0, 0.16), laugh)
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
