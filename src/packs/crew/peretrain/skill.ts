// Peretrain: he leaps at one foe and a bolt follows him down; his dog approves.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { SPARK } from './ultimate.ts'

const { backdrop, BAR, burstOn, chestOf, during, eOut, FEET, felling, hump } = Kit
const { lerp, liveBolt, mainFoe, placed, pup, rect, seg, shine, thrown, vignette } = Kit

const CHARGE = '#c07aff'

function leapWithTheBolt(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)
  const chest = chestOf(main)
  const leap = eOut(seg(t, 0.25, 0.38))
  const { x, y } = thrown({ x: 70, y: FEET }, { x: Math.min(110, main.x - 70), y: FEET }, leap, 30)

  backdrop(S, P, 0.55, '#100818')
  felling(S, P, 0.38)
  // His dog sits by him, leaps at the thunder and looks out from behind him.
  const start = hump(seg(t, 0.36, 0.56))
  const hides = eOut(seg(t, 0.4, 0.62))
  Kit.shadow(g, lerp(34, x - 26, hides), 168, 30)
  placed(g, lerp(34, x - 26, hides), 156 - 34 * start, -0.5 * start, 1.5, () => pup(g, 0, 0, during(t, 0.36, 0.6) || t > 0.74))
  const hand = Kit.acted(S, P, x, y, { s: 0.76, pose: t < 0.24 ? 'raise' : t < 0.36 ? 'leap' : t < 0.74 ? 'strike' : 'proud' })
  if (t < 0.36) {
    // The sky strikes his blade.
    const tip = { x: hand.x + 26, y: hand.y - 30 }
    for (let i = 0; i < 3; i++) liveBolt(S, [tip.x - 10 + 20 * i, BAR - 10, tip.x, tip.y], i, CHARGE, 1, 0.8)
    shine(g, tip.x, tip.y, 26 * seg(t, 0.02, 0.3), CHARGE, 0.9)
    if (Math.sin(20 * T) > 0) rect(g, '#ff3040', x - 10 + 18 * leap, y - 92, 6, 2)
  }
  if (during(t, 0.36, 0.62)) {
    liveBolt(S, [chest.x, BAR, chest.x, chest.y], 5, SPARK, 3)
    shine(g, chest.x, chest.y, 40, CHARGE, 1 - seg(t, 0.38, 0.62))
  }
  burstOn(S, 'elec', main, 0.38)
  vignette(g, 0.4)
}

export const peretrainSkill = {
  skill: {
    line: 'Потерплю. Ты — нет.',
    d: 0.9,
    sfx: [
      [0.02, 'swing'],
      [0.38, 'crit'],
      [0.7, 'snap'],
    ],
    act: leapWithTheBolt,
  },
} satisfies Partial<Kit.HeroFilms>
