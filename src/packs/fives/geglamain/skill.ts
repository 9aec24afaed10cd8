// Geglamain: one cut that parts the foes, and three under the moon.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, blastOrder, burstOn, chestOf, clipPoly, crescent, crystal, during, eased, flashing, lerp, LH } = Kit
const { lightBeam, mainFoe, seg, addGlow, stageEdges, standing, vignette, waning } = Kit

function cutInTwo(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const main = mainFoe(P)
  const { x, y } = chestOf(main)
  const [left, right] = stageEdges(g)
  const parted = eased(t, 0.32, 0.5) * waning(t, 0.6, 0.8)
  const grown = 0.3 * main.s * seg(t, 0.5, 0.7)

  backdrop(S, P, 0.6, '#04101c')
  for (const side of [-1, 1]) {
    g.save()
    clipPoly(g, [left, y, right, y, right, y + side * LH, left, y + side * LH])
    g.translate(4 * side * parted, 2 * side * parted)
    flashing(S, P, 0.6, during(t, 0.32, 0.5))
    g.restore()
  }
  standing(S, P, 84, 0.78)
  const cut = { x: lerp(left, right, seg(t, 0.25, 0.32)), y }
  for (const [col, w] of [
    ['#bfefff', 3],
    ['#ffffff', 1],
  ] as const)
    if (t > 0.25) lightBeam(g, col, w, { x: left, y }, cut, waning(t, 0.4, 0.7))
  for (let i = -2; i <= 2 && grown > 0; i++) crystal(g, x + 8 * i, y, grown, 0.35 * i - Math.PI / 2, 0.8 * waning(t, 0.75, 0.85))
  vignette(g, 0.4)
}

function cutByMoonlight(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const risen = eased(t, 0.02, 0.35)

  backdrop(S, P, 0.65, '#040c18')
  flashing(S, P, 0.5, during(t, 0.42, 0.7))
  standing(S, P, 84, 0.78, { rot: -0.06 * seg(t, 0.8, 1.05) })
  crescent(g, 84, 191, 18 * risen, Math.PI / 2, '#bfefff', 0.35 * risen)
  for (const [i, one] of blastOrder(P).entries()) {
    const since = t - 0.38 - 0.06 * i
    if (since < 0) continue
    const { x, y } = chestOf(one)
    const left = waning(since, 0.2, 0.45)
    crescent(g, x, y, 0.55 * one.s, lerp(-0.6, 0.6, eased(since, 0, 0.12)), '#d8f6ff', left)
    addGlow(g, x, y, 0.55 * one.s, '#8adfff', 0.5 * left)
    burstOn(S, 'ice', one, 0.46 + 0.06 * i, 0.8, i)
  }
  vignette(g, 0.45)
}

Kit.addFilms('geglamain', {
  skill: {
    line: 'Удара не было.',
    d: 0.85,
    sfx: [
      [0.02, 'glint'],
      [0.32, 'crit'],
    ],
    act: cutInTwo,
  },
  cuts: {
    moon: {
      line: 'Это просто луна.',
      d: 1.05,
      sfx: [
        [0.02, 'glint'],
        [0.42, 'swing'],
        [0.56, 'crit'],
      ],
      act: cutByMoonlight,
    },
  },
})
