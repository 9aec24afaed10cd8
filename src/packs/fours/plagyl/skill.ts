// Plagyl tosses a ball of fire, throws it and bows under a rain of coins.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, BAR, blastOn, chestOf, during, eased, eIn, ell, embers, fireTail } = Kit
const { FLOOR, lerp, mainFoe, mote, flashing, seg, standing, thrown, vignette } = Kit

function tossTheFire(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)
  const tossed = { x: 106, y: 146 - 40 * eased(t, 0.02, 0.3) }
  const ball = thrown(tossed, chestOf(main), eIn(seg(t, 0.3, 0.42)))

  backdrop(S, P, 0.5, '#180a04')
  flashing(S, P, 0.5, during(t, 0.4, 0.6))
  standing(S, P, 84, 0.74, { rot: 0.2 * seg(t, 0.7, 0.9) })
  if (during(t, 0.3, 0.42))
    fireTail(g, ball.x, ball.y, Math.atan2(chestOf(main).y - tossed.y, main.x - tossed.x), 30, 5, '#ff7a20')
  if (t < 0.42) mote(g, ball, 4.5, '#ff7a20', '#ffe0a0')
  blastOn(S, P, 'fire', [0.42, 1], [0.5, 0.7])
  if (t >= 0.5) embers(g, T, 18, 5, main.x - 50, main.x + 50, main.y, '#ffb060')
  for (let i = 0; i < 6; i++) {
    const fallen = seg(t - 0.02 * i, 0.7, 0.85)
    if (fallen > 0) ell(g, '#ffd060', 44 + 18 * ((5 * i + 2) % 6), lerp(BAR, FLOOR - 3, fallen), 3, fallen < 1 ? 4 : 1.5)
  }
  vignette(g, 0.35)
}

export const plagylSkill = {
  skill: {
    line: 'Восьмой, смотри!',
    d: 0.95,
    sfx: [
      [0.02, 'whoosh'],
      [0.4, 'crit'],
      [0.7, 'sparkle'],
    ],
    act: tossTheFire,
  },
} satisfies Partial<Kit.HeroFilms>
