// Baifam: a warm tin, tossed through the snow to whoever needs it.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, eOut, FEET, helpedAlly, lerp, placed, poly, rect } = Kit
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
  standing(S, P, 84, 0.7)
  const ally = helpedAlly(S, P)
  if (flown < 1) {
    const { x, y } = thrown({ x: 104, y: FEET - lerp(60, 90, seg(t, 0, 0.2)) }, ally, flown, 40)
    placed(g, x, y, 10 * flown, 1.4, () => tin(g))
  } else {
    shine(g, ally.x, ally.y, 34 * fed, WARMTH, 0.6 * left)
    placed(g, ally.x, ally.y - 10, 0, fed, () => {
      poly(g, rgba('#1a8a48', left), [0, -12, 12, 8, -12, 8])
      poly(g, rgba('#a0ffc0', left), [0, -9, 9, 6, -9, 6])
    })
    sparks(g, T, ally.x, ally.y, 12, 3, WARMTH, 34)
  }
  if (t > 0.7) {
    // Her tent comes down: the office is closed.
    placed(g, 84, lerp(70, 98, eOut(seg(t, 0.7, 0.88))), 0, 1, () => {
      poly(g, '#d06050', [0, -14, 14, 0, -14, 0])
      poly(g, '#5a2018', [0, -8, 4, 0, -4, 0])
    })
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
