// Plagyl tosses a ball of fire, throws it and bows under a rain of coins.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, blastOn, chestOf, during, eIn, ell, embers, felling, fireTail, lerp, mainFoe, mote, seg, shine } = Kit
const { standing, thrown, vignette } = Kit

function tossTheFire(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)

  backdrop(S, P, 0.5, '#180a04')
  felling(S, P, 0.4)
  const pose = t < 0.3 ? 'raise' : t < 0.66 ? 'strike' : 'open'
  const tossed = standing(S, P, 84, 0.74, { pose, v: t > 0.66 ? { closed: true, mouth: 'open' } : undefined })
  const ball = thrown(tossed, chestOf(main), eIn(seg(t, 0.3, 0.42)))
  if (during(t, 0.3, 0.42))
    fireTail(g, ball.x, ball.y, Math.atan2(chestOf(main).y - tossed.y, main.x - tossed.x), 30, 5, '#ff7a20')
  if (t < 0.42) mote(g, ball, 4.5, '#ff7a20', '#ffe0a0')
  blastOn(S, P, 'fire', [0.42, 1], [0.5, 0.7])
  if (t >= 0.5) embers(g, T, 18, 5, main.x - 50, main.x + 50, main.y, '#ffb060')
  // The coin that he has tossed comes back when all is over.
  const toss = seg(t, 0.04, 0.82)
  const palm = Kit.handOf(S, P.look, 84, Kit.FEET, { k: 2, s: 0.74, pose: 'open' })
  const coin = {
    x: lerp(116, palm.x, toss),
    y: toss < 1 ? Math.max(60, lerp(104, palm.y, toss) - 74 * Math.sin(Math.PI * toss)) : palm.y - 6,
  }
  shine(g, coin.x, coin.y, 16, '#ffd060', 0.7)
  const turned = toss < 1 ? Math.abs(Math.cos(24 * t)) : 0.35
  ell(g, '#6a3a08', coin.x, coin.y, 7, 7 * turned + 1.5)
  ell(g, '#ffd060', coin.x, coin.y, 5.5, 5.5 * turned + 0.5)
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
