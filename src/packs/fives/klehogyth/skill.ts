// Klehogyth lifts his glaive, and the one who watches from the sky strikes every foe.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, BAR, chestOf, crackle, during, felling, hitAll, hx, line, poly, rgba, seg, shine, standing } = Kit
const { vignette, waning, without } = Kit

function presence(S: Kit.CineStage, a: number): void {
  const { g, T } = S
  shine(g, 250, 80, 90, '#6a4aff', 0.3 * a)
  for (const side of [-1, 1]) {
    shine(g, 250 + 12 * side, 74, 4, '#e0d0ff', 0.9 * a)
    poly(g, rgba('#e0d0ff', 0.8 * a), [250 + 6 * side, 76, 250 + 19 * side, 70, 250 + 14 * side, 76])
  }
  for (const [i, foot] of [210, 256, 302].entries()) {
    if (Math.floor(12 * T + i) % 4 === 0) crackle(S, '#a090ff', 1, { x: 200 + 50 * i, y: BAR }, { x: foot, y: 110 }, i)
  }
}

function callTheSky(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const dark = seg(t, 0, 0.35)

  backdrop(S, P, 0.5 + 0.2 * dark, '#0a0818')
  if (dark > 0) presence(S, dark * waning(t, 0.85, 1.05))
  felling(S, P, 0.42)
  const pose = t < 0.38 ? 'raise' : t < 0.66 ? 'strike' : t < 0.84 ? 'reel' : 'stand'
  const hand = standing(S, P, 74, 0.74, {
    pose,
    v: { ...without(P, 'glaive'), ...(during(t, 0.3, 0.84) && { mouth: 'open' }), closed: t > 0.9 },
  })
  Kit.placed(g, hand.x, hand.y, pose === 'strike' ? 1.2 : 0.12, 1, () => {
    line(g, '#8a6a3a', 2, 0, 70, 0, -12)
    poly(g, '#e0c060', [-5, -10, 0, -32, 5, -10])
    shine(g, 0, -22, 18, '#a090ff', 0.7 * dark * waning(t, 0.6, 0.9))
  })
  for (const [i, one] of P.foes.entries()) {
    if (during(t - 0.07 * i, 0.4, 0.6)) crackle(S, '#e0b0ff', 2, { x: one.x + 20 * (hx(i, 1, 3) - 0.5), y: BAR }, chestOf(one), i)
  }
  hitAll(g, P, t, 0.42, 0.07, 'elec')
  // It has struck his glaive as well.
  const smoked = seg(t, 0.7, 1.05)
  for (let i = 0; i < 9 && smoked > 0; i++) {
    const life = Math.min(1, smoked * 1.2 - 0.04 * i)
    if (life <= 0) continue
    const [x, y] = [76 + 12 * (hx(i, 1, 6) - 0.5) + 16 * (hx(i, 2, 6) - 0.5) * life, 82 - 16 * life - i]
    Kit.ell(g, rgba(i % 2 ? '#8e88a4' : '#c8c4d8', 0.95 * (1 - 0.6 * life)), x, y, 5 + 6 * life, 4 + 5 * life)
  }
  vignette(g, 0.4)
}

export const klehogythSkill = {
  skill: {
    line: 'Ваш ход был лишним.',
    d: 1.05,
    sfx: [
      [0.02, 'rumble'],
      [0.42, 'crit'],
      [0.56, 'hit'],
    ],
    act: callTheSky,
  },
} satisfies Partial<Kit.HeroFilms>
