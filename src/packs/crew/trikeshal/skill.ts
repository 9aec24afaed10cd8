// Trikeshal: his frozen fist raises spikes under one foe.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, burstOn, chestOf, crystal, eOut, felling, hx, lerp, lighter } = Kit
const { mainFoe, seg, shine, slashMark, snowfall, standing, vignette } = Kit

const ICE = '#8adfff'

/** Knitted, with a bobble; its brim is at the point. */
const hat = Kit.thing((g) => {
  const [red, dark, cream, wool] = ['#e04048', '#a82430', '#fff0e0', '#d8c0b0']
  Kit.ell(g, red, 0, -7, 15, 14)
  for (const stripe of [-14, -9]) Kit.rect(g, cream, -12, stripe, 24, 2.4)
  for (let stitch = -10; stitch < 12; stitch += 4) Kit.rect(g, dark, stitch, -11.4, 1.6, 1.6)
  Kit.ell(g, cream, 0, -22, 6, 5.6)
  for (const [x, y] of [
    [-3, -24],
    [2, -25],
    [3, -21],
    [-2, -20],
  ] as const)
    Kit.rect(g, wool, x, y, 1.6, 1.6)
  Kit.rect(g, cream, -18, -4, 36, 9)
  for (let rib = -15; rib < 17; rib += 5) Kit.rect(g, wool, rib, -3, 1.6, 7)
})

function frozenPunch(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)
  const step = eOut(seg(t, 0.25, 0.34))
  const x = lerp(76, Math.min(96, main.x - 80), step)
  const frozen = seg(t, 0, 0.3) * (1 - seg(t, 0.5, 0.65))
  const sprung = eOut(seg(t, 0.34, 0.55))

  backdrop(S, P, 0.5, '#061220')
  snowfall(g, T, 30, 21, { a: 0.5 })
  felling(S, P, 0.34)
  const fist = standing(S, P, x, 0.82, {
    pose: t < 0.26 ? 'raise' : t < 0.64 ? 'thrust' : 'proud',
    v: Kit.during(t, 0.2, 0.64) ? { mouth: 'open' } : undefined,
  })
  shine(g, fist.x, fist.y, 18 * frozen, ICE, 0.8)
  lighter(g, () => {
    for (let i = 0; i < 4; i++) crystal(g, fist.x, fist.y, 13 * frozen, 0.7 * i - 1.3, 0.8)
  })
  slashMark(g, [ICE, 6, '#ffffff', 2], [fist.x, fist.y, main.x, chestOf(main).y], seg(t, 0.28, 0.34), 1 - seg(t, 0.34, 0.48))
  for (let i = 0; i < 7 && sprung > 0; i++) {
    const length = main.s * (0.25 + 0.35 * hx(i, 3, 7)) * sprung
    crystal(g, main.x + 7 * (i - 3), main.y, length, -Math.PI / 2 + 0.25 * (i - 3), 1 - 0.5 * seg(t, 0.75, 0.9))
  }
  burstOn(S, 'ice', main, 0.34)
  // Nobody should freeze without a hat.
  const put = seg(t, 0.54, 0.72)
  if (put > 0) {
    const at = Kit.thrown({ x: fist.x, y: fist.y - 6 }, { x: main.x, y: main.y - 0.74 * main.s }, put, 24)
    hat(S, at.x, at.y, 1.05, put < 1 ? 6 * put : 0.12)
  }
  vignette(g, 0.35)
}

export const trikeshalSkill = {
  skill: {
    line: 'Без шапки? Зря.',
    d: 0.9,
    sfx: [
      [0.02, 'shield'],
      [0.34, 'crit'],
      [0.66, 'snap'],
    ],
    act: frozenPunch,
  },
} satisfies Partial<Kit.HeroFilms>
