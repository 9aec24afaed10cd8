// Veklaith: a plain thrust of his spear sends the wind through one foe.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { LEVELLED } from './ultimate.ts'

const { arc, backdrop, chestOf, dying, eOut, felling, FLOOR, hStreaks, lerp } = Kit
const { lighter, mainFoe, placed, poly, ray, rect, rgba, seg, shine, slashMark, stageEdges } = Kit
const { standing, unarmed, vignette } = Kit

const WIND = '#7affc8'
const GUST = '#bfffe6'

function thrustOfWind(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)
  const chest = chestOf(main)
  const lunge = eOut(seg(t, 0.25, 0.4))
  const x = lerp(66, Math.min(106, main.x - 70), lunge)
  const blown = seg(t, 0.34, 0.7)

  backdrop(S, P, 0.5, '#04140e')
  felling(S, P, 0.34)
  const pose = t < 0.24 ? LEVELLED : t < 0.7 ? 'thrust' : 'proud'
  const hand = standing(S, P, x, 0.8, { v: unarmed(P), pose })
  const tip = pose === 'proud' ? { x: hand.x + 12, y: hand.y - 58 } : { x: hand.x + 22, y: hand.y - (pose === LEVELLED ? 2 : 0) }
  placed(g, tip.x, tip.y, Math.atan2(tip.y - hand.y, tip.x - hand.x), 1, () => {
    rect(g, '#34485c', -104, -1.5, 98, 3)
    rect(g, '#c8d0d8', -104, -1.5, 98, 1)
    poly(g, '#e8f4ff', [4, 0, -10, -5, -15, 0, -10, 5])
  })
  slashMark(g, [WIND, 6, '#ffffff', 2], [x, tip.y, stageEdges(g)[1] + 40, chest.y], eOut(seg(t, 0.28, 0.36)), dying(t, 0.28, 0.6))
  lighter(g, () => {
    for (let i = 0; i < 3; i++) {
      const from = 12 * T + 2 * i
      arc(g, rgba(WIND, 0.6 - 0.15 * i), 1.5, tip.x, tip.y, 8 + 5 * i, 8 + 5 * i, from, from + Math.PI * (1 + seg(t, 0, 0.25)))
    }
    for (let i = 0; i < 9 && blown > 0; i++)
      ray(g, rgba(GUST, 1 - blown), 1, chest.x + 20, chest.y, 0.15 * (i - 4), lerp(20, 80, blown))
    hStreaks(g, T, 10, 3, 500, GUST, 0.3 * (1 - seg(t, 0.6, 0.85)), 146, FLOOR)
  })
  shine(g, chest.x, chest.y, 0.7 * main.s, WIND, 0.7 * dying(t, 0.34, 0.6))
  vignette(g, 0.35)
}

export const veklaithSkill = {
  skill: {
    line: 'Насквозь. Записано.',
    d: 0.85,
    sfx: [
      [0.02, 'whoosh'],
      [0.3, 'swing'],
      [0.36, 'crit'],
    ],
    act: thrustOfWind,
  },
} satisfies Partial<Kit.HeroFilms>
