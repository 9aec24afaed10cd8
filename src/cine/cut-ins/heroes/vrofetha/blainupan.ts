// Blainupan: she leaps over a foe, comes down with the lightning and is already behind it.
import * as Kit from '../../kit.ts'

const { backdrop, BAR, bolt, burstOn, chargePip, chestOf, during, eIn, eOut, FEET, hero } = Kit
const { lerp, mainFoe, reeling, seg, shine, sparks, stageEdges, standing, thrown, vignette } = Kit
const VOLT = '#c07aff'
const WHITE_HOT = '#e0c0ff'

function diveWithThunder(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)
  const { x, y } = chestOf(main)
  const above = thrown({ x: 80, y: FEET }, { x: x - 54, y: 156 }, eOut(seg(t, 0.05, 0.3)))

  backdrop(S, P, 0.6, '#0e0a18')
  for (let i = 0; i < 3; i++) chargePip(g, 64 + 10 * i, VOLT, 1 - seg(t, 0.2, 0.35))
  reeling(S, P, 0.7, during(t, 0.36, 0.58))
  if (t < 0.6) hero(S, P, above.x, lerp(above.y, main.y + 30, eIn(seg(t, 0.3, 0.38))), { s: 0.7, rot: t < 0.3 ? -0.1 : 0.3 })
  else standing(S, P, Math.min(stageEdges(g)[1] - 40, x + 60), 0.74, { flip: true, a: seg(t, 0.6, 0.7) })
  if (during(t, 0.34, 0.6)) {
    const zigzag = Math.floor(30 * T)
    bolt(g, x, BAR, x, main.y, zigzag, WHITE_HOT, 3)
    bolt(g, x + 6, BAR, x + 4, main.y, zigzag + 3, VOLT, 1)
    shine(g, x, y, 40, VOLT, 0.7 * (1 - seg(t, 0.36, 0.6)))
  }
  burstOn(S, 'elec', main, 0.36, 1.2)
  if (t > 0.6) sparks(g, T, x, main.y, 12, 4, WHITE_HOT, 30)
  vignette(g, 0.45)
}

Kit.addFilms('blainupan', {
  cuts: {
    thunder: {
      line: 'Гром.',
      enhanced: true,
      d: 0.9,
      sfx: [
        [0.02, 'whoosh'],
        [0.36, 'crit'],
        [0.5, 'hit'],
      ],
      act: diveWithThunder,
    },
  },
})
