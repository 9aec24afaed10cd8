// Baifam: a warm tin, tossed through the snow to whoever needs it.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, ell, helpedAlly, rect, rgba, seg, shine, snowfall, standing, thrown, vignette } = Kit

const tin = Kit.thing((g) => {
  const [steel, light, label, cream] = ['#a8acb8', '#dce0ea', '#d04040', '#fff0d8']
  rect(g, steel, -5, -6, 10, 12)
  ell(g, light, 0, -6, 5, 1.6)
  ell(g, steel, 0, 6, 5, 1.4)
  rect(g, label, -5, -3.4, 10, 6.8)
  ell(g, cream, 0, 0, 2.6, 2.4)
  ell(g, '#8a4a2c', 0, 0.2, 1.5, 1.2)
  rect(g, light, 1, -8, 3, 1.6)
})

function tossATin(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const flown = seg(t, 0.22, 0.45)
  const warm = seg(t, 0.46, 0.6)

  backdrop(S, P, 0.45, '#081620')
  snowfall(g, T, 40, 31, { a: 0.6, wind: 20 })
  const pose = t < 0.2 ? 'raise' : t < 0.45 ? 'strike' : 'proud'
  const hand = standing(S, P, 84, 0.7, { pose, v: t > 0.2 ? { mouth: 'open' } : undefined })
  // Around whoever is fed the snow melts.
  const { x: at } = Kit.mateOf(P)
  shine(g, at, Kit.FEET - 62, 110, '#ffa850', 0.75 * warm)
  ell(g, rgba('#ffd9a0', 0.4 * warm), at, Kit.FEET - 3, 64 * warm, 9 * warm)
  const ally = helpedAlly(S, P, Kit.SHOWING)
  const { x, y } = thrown(hand, ally.hand, flown, 40)
  tin(S, x + 2, y - 7, 1.3, flown < 1 ? 10 * flown : 0)
  // The dinner is hot.
  for (let i = 0; i < 4 && warm > 0; i++) {
    const risen = (1.6 * t + i / 4) % 1
    ell(
      g,
      rgba('#fff4e0', 0.6 * warm * (1 - risen)),
      x + 4 * Math.sin(9 * t + 2 * i),
      y - 20 - 26 * risen,
      3 + 4 * risen,
      3 + 3 * risen,
    )
  }
  vignette(g, 0.35)
}

export const baifamSkill = {
  skill: {
    line: 'Приём. Лови паёк.',
    d: 0.9,
    sfx: [
      [0.02, 'snap'],
      [0.42, 'heal'],
      [0.6, 'buff'],
    ],
    act: tossATin,
  },
} satisfies Partial<Kit.HeroFilms>
