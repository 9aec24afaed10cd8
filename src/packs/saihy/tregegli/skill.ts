// Tregegli's double warms an ally with petals of fire.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, eOut, healMark, helpedAlly, mote, ragefleth, rageflethCard, ray } = Kit
const { seg, shine, standing, thrown, vignette, waning, without } = Kit

function callRefamai(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const open = seg(t, 0.72, 0.9)
  const there = seg(t, 0.3, 0.42) * waning(t, 0.72, 0.88)

  backdrop(S, P, 0.45, '#1a0806')
  const mate = helpedAlly(S, P)
  if (rageflethCard(g, 106, 114, t, 0.25)) {
    shine(g, 116, 140, 56, '#ff8a40', 0.45 * there)
    ragefleth(g, 'refamai', 116, 204, 100, 0.85 * there)
  }
  standing(S, P, 80, 0.74, { v: without(P, 'handfan') })
  for (let i = 0; i < 8; i++) {
    const flown = seg(t - 0.02 * i, 0.36, 0.56)
    if (flown > 0 && flown < 1) mote(g, thrown({ x: 120, y: 104 }, mate, eOut(flown), 26), 2.5, '#ff8a40', '#ffb060')
  }
  if (t >= 0.55) healMark(g, mate, 1, waning(t, 0.75, 0.9))
  for (let i = -2; i <= 2; i++) ray(g, i % 2 ? '#e86a50' : '#c84040', 4, 100, 152, 0.4 * i * open - 0.7, 10 + 4 * open)
  vignette(g, 0.35)
}

export const tregegliSkill = {
  skill: {
    line: 'Рефамай, к гостю!',
    d: 0.9,
    sfx: [
      [0.02, 'glint'],
      [0.3, 'snap'],
      [0.5, 'heal'],
    ],
    act: callRefamai,
  },
} satisfies Partial<Kit.HeroFilms>
