// Baifam: a warm tin, tossed through the snow to whoever needs it.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, eOut, helpedAlly, placed, poly, rect } = Kit
const { rgba, seg, shine, snowfall, sparks, standing, thrown, vignette } = Kit
const WARMTH = '#60ff90'

function tin(g: Context): void {
  rect(g, '#c8c8d0', -4, -5, 8, 10)
  rect(g, '#d04040', -4, -2, 8, 4)
  rect(g, '#ffffff', -3, -5, 1, 10)
}

function tossATin(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const flown = seg(t, 0.22, 0.45)
  const fed = eOut(seg(t, 0.45, 0.6))
  const left = 1 - seg(t, 0.75, 0.9)

  backdrop(S, P, 0.45, '#081620')
  snowfall(g, T, 40, 31, { a: 0.6, wind: 20 })
  const hand = standing(S, P, 84, 0.7, { pose: t < 0.2 ? 'raise' : t < 0.45 ? 'strike' : 'proud' })
  // Whoever is fed gets a roof as well.
  placed(g, Kit.mateOf(P).x, Kit.FEET - 2, 0, 3.6 * eOut(seg(t, 0.5, 0.7)), () => {
    poly(g, '#d06050', [0, -30, 20, 0, -20, 0])
    poly(g, '#f08870', [0, -30, -20, 0, -8, 0])
    poly(g, '#5a2018', [0, -18, 8, 0, -8, 0])
  })
  const ally = helpedAlly(S, P)
  if (flown < 1) {
    const { x, y } = thrown(hand, ally, flown, 40)
    placed(g, x, y, 10 * flown, 1.4, () => tin(g))
  } else {
    shine(g, ally.x, ally.y, 34 * fed, WARMTH, 0.6 * left)
    placed(g, ally.x, ally.y - 10, 0, fed, () => {
      poly(g, rgba('#1a8a48', left), [0, -12, 12, 8, -12, 8])
      poly(g, rgba('#a0ffc0', left), [0, -9, 9, 6, -9, 6])
    })
    sparks(g, T, ally.x, ally.y, 12, 3, WARMTH, 34)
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
