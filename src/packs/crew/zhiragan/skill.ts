// Zhiragan pours from her gourd.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { cloud } from './ultimate.ts'

const { backdrop, breath, crackle, eased, eIn, ell, FLOOR, healMark, helpedAlly, hero } = Kit
const { mote, rect, seg, thrown, vignette, waning } = Kit

function pourTheMedicine(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const feet = 196 + Math.round(3 * Math.sin(4 * T))
  const gourd = { x: 90, y: feet - 76 + 4 * seg(t, 0, 0.3) }

  backdrop(S, P, 0.45, '#081420')
  const mate = helpedAlly(S, P)
  cloud(g, 80, feet + 1, 0.9, '#e8f0ff', '#a8c8e4')
  hero(S, P, 80, feet, { s: 0.68 })
  ell(g, '#bfe0ff', 88, feet + 3, 14, 4)
  ell(g, '#8a5a2a', gourd.x + 3, gourd.y + 8, 6, 6)
  ell(g, '#a8743a', gourd.x, gourd.y, 4, 4)
  rect(g, '#d04040', gourd.x - 2, gourd.y + 3, 7, 1)
  for (let i = 0; i < 6; i++) {
    const flown = seg(t, 0.3 + 0.02 * i, 0.48 + 0.02 * i)
    if (flown > 0 && flown < 1) mote(g, thrown(gourd, mate, eIn(flown), 30), 2, '#3a90d0', '#9ad8ff')
  }
  if (t >= 0.48) {
    crackle(S, '#a0ffc0', 1, { x: mate.x, y: 122 }, { x: mate.x, y: FLOOR })
    healMark(g, mate, eased(t, 0.48, 0.75), waning(t, 0.75, 0.95))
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
