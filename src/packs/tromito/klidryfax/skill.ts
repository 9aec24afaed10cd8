// Klidryfax shows her badge, stamps a warrant on the foe, and her officers line up.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, burstOn, chestOf, during, eased, ell, lightBeam, mainFoe, path, placed } = Kit
const { poly, rect, felling, seg, shine, standing, star5, vignette, waning } = Kit

/** In armour, with a baton; stands on the point. */
function officer(g: Context, x: number, y: number, a: number): void {
  placed(g, x, y, 0, 2.2, () => {
    g.globalAlpha *= a
    ell(g, 'rgba(0, 0, 0, 0.4)', 0, 0, 10, 2)
    for (const side of [-1, 1]) rect(g, '#1c2448', side < 0 ? -5 : 1, -16, 4, 16)
    poly(g, '#4a5a98', [-9, -31, -3, -34, 3, -34, 9, -31, 7, -14, -7, -14])
    poly(g, '#7a8ac8', [-9, -31, -3, -34, 0, -34, -2, -14, -7, -14])
    rect(g, '#e0c060', -2, -28, 4, 4)
    rect(g, '#1c2448', -7, -17, 14, 2)
    ell(g, '#8a9ac8', 0, -39, 5, 6)
    rect(g, '#1a2040', -5, -42, 10, 4)
    rect(g, '#bfefff', -4, -41, 8, 2)
    path(g, '#d8e8ff', 1.5, [-8, -24, -14, -32])
  })
}

function showTheBadge(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const main = mainFoe(P)
  const backup = seg(t, 0.5, 0.65)

  backdrop(S, P, 0.55, '#0a0a1a')
  // They have come up behind whoever is arrested.
  for (const [i, at] of [-62, 50, -36].entries()) officer(g, main.x + at, 172 - 3 * i, backup)
  felling(S, P, 0.38)
  const hand = standing(S, P, 76, 0.8, {
    pose: t < 0.5 ? 'reach' : 'proud',
    v: during(t, 0.06, 0.5) ? { mouth: 'open', mood: 'stern' } : undefined,
  })
  const badge = { x: hand.x + 2, y: hand.y - 4 }
  if (t < 0.25) shine(g, badge.x, badge.y, 24, '#ffe080', 0.7)
  if (t >= 0.3) lightBeam(g, '#c07aff', 3, badge, chestOf(main), waning(t, 0.38, 0.5))
  if (during(t, 0.02, 0.5))
    placed(g, badge.x, badge.y, 0, seg(t, 0.02, 0.2), () => {
      poly(g, '#e0c060', [0, -10, 10, -3, 6, 9, -6, 9, -10, -3])
      star5(g, 0, 0, 6, 0, '#fff0b0')
    })
  burstOn(S, 'quant', main, 0.38)
  if (t > 0.45)
    placed(g, main.x + 0.45 * main.s, main.y - 0.9 * main.s, 0, eased(t, 0.45, 0.6), () => {
      g.globalAlpha *= waning(t, 0.8, 0.9)
      rect(g, '#c07aff', -7, -7, 14, 14)
      rect(g, '#1a0a2a', -5, -5, 10, 10)
      star5(g, 0, 0, 4.5, 0, '#e0c0ff')
    })
  vignette(g, 0.35)
}

export const klidryfaxSkill = {
  skill: {
    line: 'Стоять! По уставу!',
    d: 0.9,
    sfx: [
      [0.02, 'snap'],
      [0.38, 'crit'],
      [0.56, 'debuff'],
    ],
    act: showTheBadge,
  },
} satisfies Partial<Kit.HeroFilms>
