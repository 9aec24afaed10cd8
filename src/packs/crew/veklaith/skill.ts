// Veklaith: a plain thrust of his spear sends the wind through one foe.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { arc, backdrop, BAR, chestOf, during, dying, eOut, FLOOR } = Kit
const { hStreaks, lerp, lighter, line, mainFoe, placed, poly, ray, reeling } = Kit
const { rgba, seg, shine, slashMark, stageEdges, standing, unarmed, vignette } = Kit
const WIND = '#7affc8'
const GUST = '#bfffe6'

function thrustOfWind(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)
  const chest = chestOf(main)
  const lunge = eOut(seg(t, 0.25, 0.4))
  const x = lerp(66, Math.min(106, main.x - 70), lunge)
  const tip = { x: x + 40 + 30 * lunge, y: 128 }
  const blown = seg(t, 0.34, 0.7)

  backdrop(S, P, 0.5, '#04140e')
  reeling(S, P, 0.5, during(t, 0.34, 0.55))
  standing(S, P, x, 0.76, { v: unarmed(P), rot: 0.12 * lunge })
  line(g, '#c8d0d8', 2, x - 20, 150, tip.x - 8, tip.y + 2)
  placed(g, tip.x, tip.y, Math.atan2(tip.y - 150, tip.x - x + 20), 1, () => poly(g, '#e8f4ff', [2, 0, -8, -4, -12, 0, -8, 4]))
  slashMark(g, [WIND, 6, '#ffffff', 2], [x, tip.y, stageEdges(g)[1] + 40, chest.y], eOut(seg(t, 0.28, 0.36)), dying(t, 0.28, 0.6))
  lighter(g, () => {
    for (let i = 0; i < 3; i++) {
      const from = 12 * T + 2 * i
      arc(g, rgba(WIND, 0.6 - 0.15 * i), 1.5, tip.x, tip.y, 8 + 5 * i, 8 + 5 * i, from, from + Math.PI * (1 + seg(t, 0, 0.25)))
    }
    for (let i = 0; i < 9 && blown > 0; i++)
      ray(g, rgba(GUST, 1 - blown), 1, chest.x + 20, chest.y, 0.15 * (i - 4), lerp(20, 80, blown))
    hStreaks(g, T, 10, 3, 500, GUST, 0.3 * (1 - seg(t, 0.6, 0.85)), BAR, FLOOR)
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
