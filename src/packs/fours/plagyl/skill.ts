// Plagyl tosses a ball of fire, throws it and bows under a rain of coins.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, BAR, blastOn, chestOf, during, eIn, ell, embers, flashing, FLOOR, lerp, mainFoe, poseOf, seg, addGlow } = Kit
const { standing, thrown, vignette } = Kit

const TOSSES = poseOf([0, 0, [0, 0], [0, 40, 0.8], [0, 0], [0, 0]], 'tosses a fireball')

function tossTheFire(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)

  backdrop(S, P, 0.5, '#180a04')
  flashing(S, P, 0.5, during(t, 0.4, 0.6))
  const hand = standing(S, P, 84, 0.74, { rot: 0.2 * seg(t, 0.7, 0.9), pose: t < 0.45 ? TOSSES : 'stand' })
  if (t < 0.42) {
    const tossed = { x: hand.x, y: hand.y - 40 * seg(t, 0.02, 0.3) }
    const { x, y } = thrown(tossed, chestOf(main), eIn(seg(t, 0.3, 0.42)))
    addGlow(g, x, y, 14, '#ff7a20', 1)
    ell(g, '#ffe0a0', x, y, 4, 4)
  }
  blastOn(S, P, 'fire', [0.42, 1], [0.5, 0.7])
  if (t >= 0.5) embers(g, T, 18, 5, main.x - 50, main.x + 50, main.y, '#ffb060')
  for (let i = 0; i < 6; i++) {
    const fallen = seg(t - 0.02 * i, 0.7, 0.85)
    if (fallen > 0) ell(g, '#ffd060', 44 + 18 * ((5 * i + 2) % 6), lerp(BAR, FLOOR - 3, fallen), 2, 3)
  }
  vignette(g, 0.35)
}

Kit.addFilms('plagyl', {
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
})
