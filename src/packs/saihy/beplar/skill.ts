// Beplar's double sends a whirlwind through the foes.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { arc, backdrop, blastOrder, burstOn, chestOf, during, flashing, lighter, line, mainFoe, placed, ragefleth } = Kit
const { rageflethCard, rgba, seg, standing, vignette, waning } = Kit

function callSaiplyr(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const whirl = seg(t, 0.42, 0.75)

  backdrop(S, P, 0.5, '#061a10')
  flashing(S, P, 0.4, during(t, 0.48, 0.65))
  const hand = standing(S, P, 80, 0.74)
  if (rageflethCard(g, 106, 114, t, 0.25)) ragefleth(g, 'saiplyr', 120, 204, 100, 0.85 * seg(t, 0.3, 0.42) * waning(t, 0.7, 0.85))
  for (const { x, y } of whirl > 0 ? blastOrder(P).map(chestOf) : []) {
    lighter(g, () => {
      for (let i = 1; i <= 3; i++) {
        const r = 6 * i * (0.5 + whirl)
        arc(g, rgba('#7affc8', 1 - whirl), 1, x, y, r, r, 10 * T + 2 * i, 10 * T + 2 * i + 3.6)
      }
    })
  }
  burstOn(S, 'wind', mainFoe(P), 0.48)
  if (t > 0.7) placed(g, hand.x, hand.y, 6 * Math.PI * seg(t, 0.7, 0.9), 1, () => line(g, '#c8c8d0', 2, -8, 0, 8, 0))
  vignette(g, 0.35)
}

Kit.addFilms('beplar', {
  skill: {
    line: 'Сайплир, акция!',
    d: 0.9,
    sfx: [
      [0.02, 'glint'],
      [0.3, 'snap'],
      [0.48, 'whoosh'],
    ],
    act: callSaiplyr,
  },
})
