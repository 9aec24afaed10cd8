// Baifam: a warm tin, tossed through the snow to whoever needs it.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, ell, eOut, helpedAlly, path, placed, poly, rect, rgba, seg, snowfall, standing, thrown, vignette } = Kit

function tin(g: Context): void {
  rect(g, '#c8c8d0', -4, -5, 8, 10)
  rect(g, '#d04040', -4, -2, 8, 4)
  rect(g, '#ffffff', -3, -5, 1, 10)
}

/** It is warm inside; snow lies on the roof. */
function tent(g: Context): void {
  poly(g, '#7a2c24', [-84, 0, -6, -142, 6, -142, 84, 0])
  poly(g, '#c85440', [-84, 0, -6, -142, 0, -142, -46, 0])
  poly(g, '#a84234', [84, 0, 6, -142, 0, -142, 46, 0])
  poly(g, '#3a1814', [-46, 0, 0, -136, 46, 0])
  poly(g, '#ffb860', [-38, 0, 0, -116, 38, 0])
  poly(g, '#ffe0a0', [-26, 0, 0, -92, 26, 0])
  for (const side of [-1, 1]) {
    poly(g, '#f4f8ff', [0, -148, 10 * side, -142, 52 * side, -64, 40 * side, -74, 34 * side, -92, 20 * side, -112])
    path(g, '#d8c8a0', 1, [70 * side, -26, 98 * side, 0])
  }
}

function tossATin(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const flown = seg(t, 0.22, 0.45)
  const warm = seg(t, 0.46, 0.6)

  backdrop(S, P, 0.45, '#081620')
  snowfall(g, T, 40, 31, { a: 0.6, wind: 20 })
  const pose = t < 0.2 ? 'raise' : t < 0.45 ? 'strike' : 'proud'
  const hand = standing(S, P, 84, 0.7, { pose, v: t > 0.2 ? { mouth: 'open' } : undefined })
  // Whoever is fed gets a roof as well.
  placed(g, Kit.mateOf(P).x, Kit.FEET - 4, 0, eOut(seg(t, 0.42, 0.58)), () => tent(g))
  const ally = helpedAlly(S, P, Kit.SHOWING)
  const { x, y } = thrown(hand, ally.hand, flown, 40)
  placed(g, x + 2, y - 9, flown < 1 ? 10 * flown : 0, 1.6, () => tin(g))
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
