// Zyzeth: one cut in falling snow. Six charges of frost go into three cuts, and the blade is back in its sheath.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { ICE } from './ultimate.ts'

const { backdrop, blastOn, blastOrder, BURST, chargePip, chestOf, during, dying, eOut, flake } = Kit
const { lerp, lightBeam, lighter, line, mainFoe, ray, flashing, rgba } = Kit
const { seg, shine, slashMark, snowfall, sparks, stageEdges, standing, strokeThrough, vignette, waning } = Kit

function letTheRimeFall(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)
  const charged = 1 - seg(t, 0.4, 0.6)

  backdrop(S, P, 0.65, '#04101e')
  flashing(S, P, 0.6, during(t, 0.4, 0.62))
  standing(S, P, 84, 0.78)
  for (let i = 0; i < 6; i++) {
    const lit = t > 0.02 + 0.04 * i
    chargePip(g, 59 + 9 * i, lit ? '#bfefff' : '#2a3a4a', (lit ? 1 : 0.6) * charged)
  }
  shine(g, 98, 148, 20, ICE, 0.6 * seg(t, 0.02, 0.3) * charged)
  for (let i = 0; i < 3; i++) {
    const drawn = seg(t - 0.04 * i, 0.34, 0.4)
    slashMark(g, [ICE, 4, '#e8fbff', 2], strokeThrough(main, (i * Math.PI) / 3), drawn, 1 - seg(t, 0.5, 0.8))
  }
  blastOn(S, P, 'ice', [0.46, 1.1], [0.54, 0.8])
  for (const one of blastOrder(P)) {
    const r = 0.5 * one.s * eOut((t - (one === main ? 0.46 : 0.54)) / 0.2)
    if (r > 0) lighter(g, () => flake(g, one.x, chestOf(one).y, r, T, rgba('#ffffff', 0.8 * (1 - seg(t, 0.8, 1)))))
  }
  if (during(t, 0.34, 0.82)) {
    const bare = 1 - seg(t, 0.75, 0.82)
    line(g, '#2a2a34', 3, 94, 148, 94 + 34 * bare, 148 - 6 * bare)
    line(g, '#e8fbff', 1, 94, 147, 94 + 34 * bare, 147 - 6 * bare)
  }
  shine(g, 96, 148, 10, '#ffffff', dying(t, 0.82, 0.95))
  snowfall(g, T, 30 + Math.floor(40 * seg(t, 0.5, 1)), 9, { a: 0.6 })
  vignette(g, 0.45)
}

function drawAndSheathe(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)
  const cutY = chestOf(main).y
  const [left, right] = stageEdges(g)

  backdrop(S, P, 0.6, '#061020')
  flashing(S, P, 0.6, during(t, 0.32, 0.55))
  standing(S, P, 84, 0.76, { rot: during(t, 0.3, 0.6) ? 0.06 : 0 })
  snowfall(g, T, 20, 3, { a: 0.4 })
  if (t < 0.3) shine(g, 96, 150, lerp(6, 10, seg(t, 0.05, 0.28)), '#bfefff', 1)
  if (t > 0.28)
    lightBeam(
      g,
      '#bfefff',
      5,
      { x: left, y: cutY },
      { x: lerp(left, right, seg(t, 0.28, 0.34)), y: cutY },
      0.6 * waning(t, 0.4, 0.7),
    )
  for (const [i, one] of t < 0.34 ? [] : blastOrder(P).entries()) {
    const { x, y } = chestOf(one)
    sparks(g, T, x, y, 8, i, '#e8fbff', 1 + 0.6 * one.s * seg(t, 0.34, 0.6))
    BURST.ice(g, x, y, (one === main ? 0.9 : 0.6) * one.s, t - 0.36, i)
  }
  if (during(t, 0.6, 0.66)) ray(g, '#2a2a34', 2, 96, 150, -0.3, 22 * waning(t, 0.6, 0.66))
  shine(g, 96, 150, 10, '#ffffff', dying(t, 0.66, 0.76))
  vignette(g, 0.4)
}

export const zyzethSkill = {
  skill: {
    line: 'Прошу не двигаться.',
    d: 0.9,
    sfx: [
      [0.02, 'glint'],
      [0.32, 'swing'],
      [0.62, 'snap'],
    ],
    act: drawAndSheathe,
  },
  cuts: {
    zyzeth3: {
      line: 'Иней, пади.',
      enhanced: true,
      d: 1,
      sfx: [
        [0.02, 'glint'],
        [0.36, 'swing'],
        [0.48, 'crit'],
      ],
      act: letTheRimeFall,
    },
  },
} satisfies Partial<Kit.HeroFilms>
