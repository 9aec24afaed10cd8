// Klidryfax shows her badge, stamps a warrant on the foe, and her officers line up.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, burstOn, chestOf, during, eased, ell, lightBeam, mainFoe, path, placed } = Kit
const { poly, rect, felling, seg, shine, standing, star5, vignette, waning } = Kit

/** In armour, with a baton. */
const officer = Kit.prop((g) => {
  const [plate, light, deep, gold, visor] = ['#4a5a98', '#7a8ac8', '#1c2448', '#e0c060', '#bfefff']
  path(g, '#c8d4f0', 2.4, [-10, -25, -16, -35])
  for (const side of [-1, 1]) {
    rect(g, deep, side < 0 ? -6 : 1, -17, 5, 15)
    rect(g, plate, side < 0 ? -6 : 1, -10, 5, 4)
    rect(g, '#0e1430', side < 0 ? -7 : 1, -3, 6, 3)
    path(g, deep, 4, side < 0 ? [-8, -30, -11, -24, -10, -23] : [8, -30, 11, -22, 8, -17])
    ell(g, light, 8.6 * side, -31, 4, 3)
  }
  poly(g, plate, [-8, -32, -3, -34, 3, -34, 8, -32, 7, -15, -7, -15])
  poly(g, light, [-6, -31, 6, -31, 4, -24, -4, -24])
  rect(g, deep, -4, -23, 8, 1)
  rect(g, deep, -4, -20.6, 8, 1)
  poly(g, gold, [3, -29, 5, -30, 7, -29, 6.4, -26, 5, -25, 3.6, -26])
  rect(g, deep, -7.4, -18, 14.8, 3)
  rect(g, gold, -1.6, -18, 3.2, 3)
  ell(g, light, 0, -39, 5.6, 6.4)
  rect(g, deep, -5.6, -42, 11.2, 5)
  rect(g, visor, -4.4, -41, 8.8, 2.4)
  rect(g, gold, -1, -46.4, 2, 3)
})

function showTheBadge(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const main = mainFoe(P)
  const backup = seg(t, 0.5, 0.65)

  backdrop(S, P, 0.55, '#0a0a1a')
  // They have come up behind whoever is arrested.
  for (const [i, at] of [-62, 50, -36].entries()) {
    Kit.shadow(g, main.x + at, 172 - 3 * i, 40)
    officer(S, main.x + at, 172 - 3 * i, { s: 2.1, a: backup, flip: at > 0 })
  }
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
