// Zhiragan pours from her gourd.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { cloud } from '../../../cine/kit/elements.ts'

const { backdrop, breath, eIn, ell, helpedAlly, line } = Kit
const { mote, poly, rect, seg, thrown, vignette } = Kit

/** White on top, and heavy with rain below. */
const RAINY = ['#5a6c98', '#8fa4c8', '#c8d8ec', '#f8fcff']

const gourd = Kit.thing((g) => {
  ell(g, '#a8642c', 0, 9, 9, 8.4)
  ell(g, '#c8843c', 0, -3, 5.6, 5.2)
  rect(g, '#c83030', -5, 1.4, 10, 2.4)
  poly(g, '#d84848', [4, 3, 9, 9, 6, 9.6, 3, 4])
  rect(g, '#5a3418', -1.8, -11, 3.6, 4)
  ell(g, '#f0c078', -3, 7, 1.8, 3)
  rect(g, '#7a4018', 2, 12, 3, 1.2)
})

function pourTheMedicine(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const feet = 196 + Math.round(3 * Math.sin(4 * T))

  backdrop(S, P, 0.45, '#081420')
  // A cloud of their own rains on whoever takes it.
  const over = Kit.mateOf(P).x
  const rains = seg(t, 0.42, 0.52)
  for (let i = 0; i < 16 && rains > 0; i++) {
    const fallen = (2.2 * t + 0.37 * i) % 1
    const x = over - 34 + 4.5 * i
    line(g, Kit.rgba('#b8ecff', 0.9 * (1 - fallen ** 3)), 1, x, 86 + 114 * fallen, x - 2, 95 + 114 * fallen)
    if (fallen > 0.85) ell(g, Kit.rgba('#b8ecff', 0.7), x - 3, 207, 12 * (fallen - 0.7), 1.4)
  }
  const mate = helpedAlly(S, P, 'open')
  if (rains > 0) cloud(g, over, 88, 84 * rains, RAINY, 3)
  for (let i = 0; i < 10 && rains > 0; i++) {
    const splash = (3 * t + 0.31 * i) % 1
    const side = i % 2 ? 1 : -1
    const from = i % 3 ? { x: mate.hand.x, y: mate.hand.y - 3 } : { x: over, y: 106 }
    ell(g, Kit.rgba('#c8fff0', 1 - splash), from.x + side * 14 * splash, from.y - 22 * splash * (1 - splash) * 2, 1.6, 1.6)
  }
  cloud(g, 80, feet + 10, 74, undefined, 2)
  const hand = Kit.acted(S, P, 80, feet, {
    s: 0.74,
    pose: t < 0.24 ? 'raise' : t < 0.75 ? 'reach' : 'cheer',
    v: t > 0.75 ? { closed: true, mouth: 'open' } : undefined,
  })
  const mouth = { x: hand.x + 4, y: hand.y - 4 }
  gourd(S, mouth.x, mouth.y, 1.1, t < 0.24 ? 0.2 : t < 0.75 ? 1.9 : -0.3)
  for (let i = 0; i < 6; i++) {
    const flown = seg(t, 0.3 + 0.02 * i, 0.48 + 0.02 * i)
    if (flown > 0 && flown < 1) mote(g, thrown(mouth, mate, eIn(flown), 30), 2, '#3a90d0', '#9ad8ff')
  }
  breath(g, 92, feet - 104, seg(t, 0.75, 0.95))
  vignette(g, 0.35)
}

export const zhiraganSkill = {
  skill: {
    line: 'Пить, не спорить!',
    d: 0.95,
    sfx: [
      [0.02, 'splash'],
      [0.44, 'heal'],
    ],
    act: pourTheMedicine,
  },
} satisfies Partial<Kit.HeroFilms>
