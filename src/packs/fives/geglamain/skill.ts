// Geglamain: one cut that parts the foes, and three under the moon.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, blastOrder, chestOf, clipPoly, crescent, during, eased, felling, foes, lerp, LH } = Kit
const { lightBeam, lighter, mainFoe, seg, shine, stageEdges, standing, vignette, waning } = Kit

/** The moon that rises behind a foe of the height `s`. */
function moon(g: Context, s: number, k: number): void {
  const y = -0.46 * s * k
  shine(g, 0, y, 0.9 * s * k, '#a8dcff', 0.6)
  Kit.ell(g, '#5a8cc8', 0, y, 0.53 * s * k, 0.53 * s * k)
  Kit.ell(g, '#84b4e4', -0.03 * s, y - 0.03 * s, 0.48 * s * k, 0.48 * s * k)
  for (const [x, high, r] of [
    [-0.28, -0.16, 0.08],
    [0.3, -0.2, 0.1],
    [0.24, 0.18, 0.07],
    [-0.06, -0.36, 0.06],
  ] as const)
    Kit.ell(g, '#6a9cd4', x * s * k, y + high * s * k, r * s * k, 0.9 * r * s * k)
}

/** It hangs in the sickle of that moon. */
const moonrise = Kit.frozenIn((g, s, k) => {
  const [r, y] = [0.54 * s * k, -0.46 * s * k]
  for (const [col, more] of [
    ['#3a70b0', 0.03],
    ['#e4f8ff', 0],
  ] as const) {
    const rim = Kit.alongEllipse(0, y, r + more * s, r + more * s, 0, -0.2, Math.PI + 0.2)
    Kit.poly(g, col, [...rim, ...Kit.alongEllipse(0, y - 0.13 * r, r, 0.93 * r, 0, Math.PI + 0.1, -0.1)])
  }
}, moon)

function cutInTwo(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const main = mainFoe(P)
  const { y } = chestOf(main)
  const [left, right] = stageEdges(g)
  const parted = eased(t, 0.32, 0.5) * waning(t, 0.6, 0.8)

  backdrop(S, P, 0.6, '#04101c')
  Kit.placed(g, main.x, main.y, 0, 1, () => moon(g, 1.2 * main.s, eased(t, 0.3, 0.55)))
  Kit.backlight(S)
  for (const side of [-1, 1]) {
    g.save()
    clipPoly(g, [left, y, right, y, right, y + side * LH, left, y + side * LH])
    g.translate(4 * side * parted, 2 * side * parted)
    foes(S, P, { flash: during(t, 0.32, 0.5) ? 0.6 : 0 })
    g.restore()
  }
  // Ice grows out of a cut that nobody has seen.
  const ice = 0.42 * main.s * eased(t, 0.46, 0.64)
  for (let i = -2; i <= 2 && ice; i++)
    Kit.crystal(g, main.x + 7 * i, y + 2, ice * (1 - 0.12 * Math.abs(i)), 0.42 * i - Math.PI / 2, 0.95)
  shine(g, 84, 134, 76, '#8adfff', 0.3)
  if (t > 0.25) lightBeam(g, '#bfefff', 3, { x: left, y }, { x: lerp(left, right, seg(t, 0.25, 0.32)), y }, waning(t, 0.4, 0.7))
  standing(S, P, 84, 0.8, { pose: t < 0.25 ? 'pounce' : t < 0.62 ? 'strike' : 'proud' })
  vignette(g, 0.4)
}

function cutByMoonlight(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const risen = eased(t, 0.02, 0.35)

  backdrop(S, P, 0.65, '#040c18')
  felling(S, P, 0.42)
  shine(g, 84, 196, 60 * risen, '#8adfff', 0.4)
  standing(S, P, 84, 0.8, { pose: t < 0.12 ? 'proud' : t < 0.4 ? 'raise' : t < 0.86 ? 'strike' : 'proud' })
  lighter(g, () => crescent(g, 84, 191, 18 * risen, Math.PI / 2, '#bfefff', 0.35 * risen))
  for (const [i, one] of blastOrder(P).entries()) {
    const since = t - 0.38 - 0.06 * i
    if (since < 0) continue
    const { x, y } = chestOf(one)
    const left = waning(since, 0.2, 0.45)
    shine(g, x, y, 0.7 * one.s, '#8adfff', 0.5 * left)
    // Only the edge of the moon is seen, and gone before the ice closes.
    const from = lerp(-2.2, -0.9, eased(since, 0, 0.12))
    lighter(g, () => {
      for (const [w, a] of [
        [5, 0.35],
        [1.5, 1],
      ])
        Kit.arc(g, Kit.rgba('#a8e4ff', a * waning(since, 0.06, 0.2)), w, x, y, 0.6 * one.s, 0.6 * one.s, from, from + 2)
    })
  }
  vignette(g, 0.45)
}

export const geglamainSkill = {
  skill: {
    line: 'Удара не было.',
    d: 0.85,
    sfx: [
      [0.02, 'glint'],
      [0.32, 'crit'],
    ],
    act: cutInTwo,
  },
  leaves: moonrise,
  cuts: {
    moon: {
      line: 'Это просто луна.',
      d: 1.05,
      sfx: [
        [0.02, 'glint'],
        [0.42, 'swing'],
        [0.56, 'crit'],
      ],
      act: cutByMoonlight,
    },
  },
} satisfies Partial<Kit.HeroFilms>
