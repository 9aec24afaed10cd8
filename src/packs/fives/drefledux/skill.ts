// Drefledux: he rises from the floor, and seven jets of water strike the foes in turn.
// His skill calls up the waters of his court, and his horns grow.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { arc, backdrop, blastOrder, burstOn, chargePip, chestOf, during, eased, eIn, eOut } = Kit
const { FEET, FLOOR, hero, hx, lerp, lighter, mainFoe, mote, placed, poly } = Kit
const { rect, flashing, rgba, seg, shine, slack, slashMark, standing, thrown, vignette } = Kit
const WATER = '#9ae8ff'
const FOAM = '#7affff'

function sevenJets(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const targets = P.foes.length ? blastOrder(P) : [mainFoe(P)]
  const landed = eIn(seg(t, 0.8, 0.92))
  const x = lerp(90, 110, landed)
  const y = lerp(lerp(FEET, 172, eOut(seg(t, 0.05, 0.3))), FEET, landed)
  const hand = { x: x + 10, y: y - 64 }
  const splash = seg(t, 0.88, 1.05)

  backdrop(S, P, 0.6, '#04121a')
  flashing(S, P, 0.5, during(t, 0.4, 0.78) && Math.floor(30 * t) % 2 === 1)
  shine(g, x, y - 60, 70, FOAM, 0.25 * seg(t, 0.05, 0.3) * (1 - landed))
  hero(S, P, x, y, { s: 0.74, rot: during(t, 0.3, 0.8) ? -0.2 : 0 })
  for (let i = 0; i < 3; i++) chargePip(g, 44 + 10 * i, FOAM, 1 - seg(t, 0.15, 0.3))
  for (let i = 0; i < 7; i++) {
    const target = targets[i % targets.length]
    const at = 0.36 + 0.06 * i
    const k = eIn(seg(t, at, at + 0.08))
    const head = thrown(hand, { x: target.x + 3 * (i - 3), y: chestOf(target).y }, k)
    if (k > 0) slashMark(g, [WATER, 3, '#ffffff', 1], [hand.x, hand.y, head.x, head.y], 1, 0.9 * (1 - seg(t - at, 0.08, 0.16)))
    if (during(k, 0, 1)) shine(g, head.x, head.y, 6, FOAM, 0.8)
    burstOn(S, 'imag', target, at + 0.08, 0.6, i)
  }
  if (splash > 0) lighter(g, () => arc(g, rgba(WATER, 1 - splash), 2, 110, 208, 20 + 80 * splash, 4 + 10 * splash))
  vignette(g, 0.45)
}

function raiseTheWaters(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const lit = eased(t, 0.02, 0.3)
  const risen = eased(t, 0.3, 0.65)

  backdrop(S, P, 0.6, '#04121a')
  shine(g, 150, 140, 90 * risen, '#2a90c0', 0.4)
  standing(S, P, 150, 0.8)
  shine(g, 184, 146, 22, '#7affff', 0.5 * lit)
  for (let i = 0; i < 4; i++) {
    placed(g, 179 + 10 * (i % 2), i < 2 ? 141 : 151, Math.PI / 4, lit, () => rect(g, '#7affff', -2.5, -2.5, 5, 5))
  }
  lighter(g, () => {
    for (let i = g._wide ? -2 : 0; i < (g._wide ? 14 : 12); i++) {
      const x = 20 + 26 * i
      const tip = { x: x + 4 * Math.sin(7 * T + i), y: FLOOR - 30 * (0.5 + hx(i, 2, 6)) * risen }
      poly(g, rgba('#7ad8ff', 0.4 * risen), [x - 6, FLOOR, tip.x - 2, tip.y, tip.x + 2, tip.y, x + 6, FLOOR])
      mote(g, tip, 1.5, '#7ad8ff', '#e8fbff', risen)
    }
    for (const side of [-1, 1]) {
      const root = { x: 150 + 7 * side, y: 76 }
      const bend = { x: root.x + 22 * side * risen, y: root.y - 16 * risen }
      const tip = { x: root.x + 10 * side * risen, y: root.y - 40 * risen }
      slack(g, rgba('#9ae8ff', 0.25 * risen), 6, root, bend, tip)
      slack(g, rgba('#9ae8ff', 0.9 * risen), 2, root, bend, tip)
      if (t > 0.65) shine(g, 150 + 4 * side, 91, 5, '#7affff', 1)
    }
  })
  vignette(g, 0.45)
}

export const drefleduxSkill = {
  skill: {
    line: 'Вода помнит меня.',
    d: 0.9,
    sfx: [
      [0.02, 'splash'],
      [0.4, 'buff'],
    ],
    act: raiseTheWaters,
  },
  cuts: {
    leap: {
      line: 'Прошу с дороги.',
      enhanced: true,
      d: 1.05,
      sfx: [
        [0.02, 'whoosh'],
        [0.34, 'splash'],
        [0.5, 'crit'],
        [0.7, 'hit'],
      ],
      act: sevenJets,
    },
  },
} satisfies Partial<Kit.HeroFilms>
