// Zyzeth: one cut in falling snow. Six charges of frost go into three cuts, and the blade is back in its sheath.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, blastOn, blastOrder, BURST, chargePip, chestOf, during, eased, flake, flashing, lerp, lightBeam } = Kit
const { lighter, line, mainFoe, ray, rgba, seg, addGlow, snowfall, sparks, stageEdges, standing, strokeThrough, thrown } = Kit
const { vignette, waning } = Kit

const FROST = '#bfefff'
const DARK = '#2a2a34'

function letTheRimeFall(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)
  const charged = 1 - seg(t, 0.4, 0.6)

  backdrop(S, P, 0.65, '#04101e')
  flashing(S, P, 0.6, during(t, 0.4, 0.62))
  standing(S, P, 84, 0.78)
  for (let i = 0; i < 6; i++) {
    const lit = t > 0.02 + 0.04 * i
    chargePip(g, 59 + 9 * i, lit ? FROST : '#2a3a4a', (lit ? 1 : 0.6) * charged)
  }
  for (let i = 0; i < 3; i++) {
    const [x0, y0, x1, y1] = strokeThrough(main, (i * Math.PI) / 3)
    const cut = thrown({ x: x0, y: y0 }, { x: x1, y: y1 }, seg(t - 0.04 * i, 0.34, 0.4))
    lightBeam(g, '#e8fbff', 2, { x: x0, y: y0 }, cut, 1 - seg(t, 0.5, 0.8))
  }
  blastOn(S, P, 'ice', [0.46, 1.1], [0.54, 0.8])
  for (const one of blastOrder(P)) {
    const r = 0.5 * one.s * eased(t - (one === main ? 0.46 : 0.54), 0, 0.2)
    if (r > 0) lighter(g, () => flake(g, one.x, chestOf(one).y, r, T, rgba('#ffffff', 0.8 * (1 - seg(t, 0.8, 1)))))
  }
  if (t > 0.75) line(g, DARK, 2, 94, 148, 94 + 22 * (1 - seg(t, 0.75, 0.82)), 144)
  snowfall(g, T, 30 + Math.floor(40 * seg(t, 0.5, 1)), 9, { a: 0.6 })
  vignette(g, 0.45)
}

function drawAndSheathe(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)
  const { y } = chestOf(main)
  const [left, right] = stageEdges(g)
  const cut = { x: lerp(left, right, seg(t, 0.28, 0.34)), y }

  backdrop(S, P, 0.6, '#061020')
  flashing(S, P, 0.6, during(t, 0.32, 0.55))
  standing(S, P, 84, 0.76, { rot: during(t, 0.3, 0.6) ? 0.06 : 0 })
  snowfall(g, T, 20, 3, { a: 0.4 })
  if (t < 0.3) addGlow(g, 96, 150, lerp(6, 10, seg(t, 0.05, 0.28)), FROST, 1)
  if (t > 0.28) {
    lightBeam(g, FROST, 5, { x: left, y }, cut, 0.6 * waning(t, 0.4, 0.7))
    lightBeam(g, '#ffffff', 1, { x: left, y }, cut, waning(t, 0.4, 0.7))
  }
  for (const [i, one] of t < 0.34 ? [] : blastOrder(P).entries()) {
    const chest = chestOf(one)
    sparks(g, T, chest.x, chest.y, 8, i, '#e8fbff', 0.6 * one.s * seg(t, 0.34, 0.6))
    BURST.ice(g, chest.x, chest.y, (one === main ? 0.9 : 0.6) * one.s, t - 0.36, i)
  }
  if (during(t, 0.6, 0.66)) ray(g, DARK, 2, 96, 150, -0.3, 22 * waning(t, 0.6, 0.66))
  vignette(g, 0.4)
}

Kit.addFilms('zyzeth', {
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
})
