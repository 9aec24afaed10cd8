// Beplar's double sends a whirlwind through the foes.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { arc, backdrop, blastOrder, burstOn, chestOf, felling, lighter, line, mainFoe, placed, ragefleth } = Kit
const { rageflethCard, rgba, seg, shine, standing, vignette } = Kit

function callSaiplyr(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const whirl = seg(t, 0.42, 0.75)
  const there = seg(t, 0.3, 0.4)
  // It lands before them, and leaves by a leap over their heads.
  const off = Kit.eIn(seg(t, 0.72, 0.9))

  backdrop(S, P, 0.5, '#061a10')
  felling(S, P, 0.48)
  standing(S, P, 72, 0.78, Kit.breakingCard(t, 0.25))
  if (rageflethCard(g, 106, 114, t, 0.25)) {
    shine(g, 120, 140, 56, '#5fe0a8', 0.45 * there)
    const lands = Math.min(mainFoe(P).x, ...P.foes.map((one) => one.x - 0.5 * one.s)) - 16
    const x = Kit.lerp(116, lands, Math.min(1, 1.6 * whirl)) + 70 * off
    Kit.shadow(g, x, 186, 40 * there * (1 - 0.7 * off))
    ragefleth(g, 'saiplyr', x, 186 - 46 * Kit.hump(Math.min(1, 1.6 * whirl)) - 190 * off, 84, there)
  }
  for (const { x, y } of whirl > 0 ? blastOrder(P).map(chestOf) : []) {
    lighter(g, () => {
      for (let i = 1; i <= 3; i++) {
        const r = 6 * i * (0.5 + whirl)
        arc(g, rgba('#7affc8', 1 - whirl), 2, x, y, r, r, 10 * T + 2 * i, 10 * T + 2 * i + 3.6)
      }
    })
  }
  burstOn(S, 'wind', mainFoe(P), 0.48)
  if (t > 0.7) placed(g, 99, 152, 6 * Math.PI * seg(t, 0.7, 0.9), 1, () => line(g, '#c8c8d0', 2, -8, 0, 8, 0))
  vignette(g, 0.35)
}

export const beplarSkill = {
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
} satisfies Partial<Kit.HeroFilms>
