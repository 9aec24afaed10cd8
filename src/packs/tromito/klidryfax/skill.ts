// Klidryfax shows her badge, stamps a warrant on the foe, and her officers line up.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, burstOn, chestOf, during, eased, ell, flashing, FLOOR, lightBeam, mainFoe, placed, poly, poseOf, rect } = Kit
const { rgba, seg, addGlow, standing, star5, vignette, waning } = Kit

const BADGE = { x: 110, y: 110 }
const SHOWS = poseOf([0, 0, [0, 0], [56, 122], [0, 0], [0, 0]], 'shows a badge')

function officer(g: Context, x: number, a: number): void {
  const uniform = rgba('#8a9ac8', a)
  poly(g, uniform, [x - 6, FLOOR, x - 8, 184, x - 3, 180, x + 3, 180, x + 8, 184, x + 6, FLOOR])
  ell(g, uniform, x, 174, 5, 6)
  rect(g, rgba('#bfefff', a), x - 4, 173, 8, 2)
}

function showTheBadge(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const main = mainFoe(P)
  const body = chestOf(main)

  backdrop(S, P, 0.55, '#0a0a1a')
  flashing(S, P, 0.5, during(t, 0.38, 0.56))
  standing(S, P, 80, 0.76, { pose: t < 0.5 ? SHOWS : 'stand' })
  if (t < 0.25) addGlow(g, BADGE.x, BADGE.y, 20, '#ffe080', 1)
  if (t < 0.5) {
    placed(g, BADGE.x, BADGE.y, 0, seg(t, 0.02, 0.2), () => {
      poly(g, '#e0c060', [0, -10, 10, -3, 6, 9, -6, 9, -10, -3])
      star5(g, 0, 0, 6, 0, '#fff0b0')
    })
  }
  if (during(t, 0.3, 0.5)) lightBeam(g, '#c07aff', 3, BADGE, body, waning(t, 0.38, 0.5))
  burstOn(S, 'quant', main, 0.38)
  if (t > 0.45) {
    placed(g, main.x + 0.5 * main.s, body.y - 0.6 * main.s, 0, eased(t, 0.45, 0.6), () => {
      g.globalAlpha *= waning(t, 0.8, 0.9)
      rect(g, '#c07aff', -7, -7, 14, 14)
      rect(g, '#1a0a2a', -5, -5, 10, 10)
      star5(g, 0, 0, 4.5, 0, '#e0c0ff')
    })
  }
  for (const x of [22, 40, 58]) officer(g, x, seg(t, 0.65, 0.85))
  vignette(g, 0.35)
}

Kit.addFilms('klidryfax', {
  skill: {
    line: 'Стоять! По уставу!',
    d: 0.9,
    sfx: [
      [0.02, 'snap'],
      [0.38, 'crit'],
      [0.56, 'debuff'],
    ],
    act: showTheBadge,
  },
})
