// Zhiragan pours from her gourd.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { cloud } from './props.ts'

const { backdrop, breath, eIn, ell, helpedAlly, line } = Kit
const { mote, rect, seg, thrown, vignette } = Kit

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
    line(g, Kit.rgba('#a0ffc0', 0.8 * (1 - fallen)), 1.5, x, 96 + 100 * fallen, x - 2, 108 + 100 * fallen)
  }
  const mate = helpedAlly(S, P, 'open')
  if (rains > 0) cloud(g, over, 92, 1.1 * rains, '#e8f0ff', '#a8c8e4')
  for (let i = 0; i < 10 && rains > 0; i++) {
    const splash = (3 * t + 0.31 * i) % 1
    const side = i % 2 ? 1 : -1
    const from = i % 3 ? { x: mate.hand.x, y: mate.hand.y - 3 } : { x: over, y: 106 }
    ell(g, Kit.rgba('#c8fff0', 1 - splash), from.x + side * 14 * splash, from.y - 22 * splash * (1 - splash) * 2, 1.6, 1.6)
  }
  cloud(g, 80, feet + 1, 0.9, '#e8f0ff', '#a8c8e4')
  const hand = Kit.acted(S, P, 80, feet, {
    s: 0.74,
    pose: t < 0.24 ? 'raise' : t < 0.75 ? 'reach' : 'cheer',
    v: t > 0.75 ? { closed: true, mouth: 'open' } : undefined,
  })
  const gourd = { x: hand.x + 2, y: hand.y - 2 }
  ell(g, '#bfe0ff', 88, feet + 3, 14, 4)
  ell(g, '#8a5a2a', gourd.x + 3, gourd.y + 8, 6, 6)
  ell(g, '#a8743a', gourd.x, gourd.y, 4, 4)
  rect(g, '#d04040', gourd.x - 2, gourd.y + 3, 7, 1)
  for (let i = 0; i < 6; i++) {
    const flown = seg(t, 0.3 + 0.02 * i, 0.48 + 0.02 * i)
    if (flown > 0 && flown < 1) mote(g, thrown(gourd, mate, eIn(flown), 30), 2, '#3a90d0', '#9ad8ff')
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
