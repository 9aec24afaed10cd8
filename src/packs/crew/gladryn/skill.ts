// Gladryn turns the foes' charges against them.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { clock, VIOLET } from './props.ts'

const { arc, backdrop, blastOn, chestOf, crackle, during, felling, lighter, line } = Kit
const { mainFoe, placed, poly, rgba, seg, shine, unarmed, vignette } = Kit

function changeTheStance(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const strikes = seg(t, 0.02, 0.36)

  backdrop(S, P, 0.6, '#0a0a14')
  // Behind her the hand of a great clock comes to twelve.
  placed(g, 80, 116, 0, 1, () => {
    g.globalAlpha *= seg(t, 0, 0.1)
    g.translate(-160, -120)
    shine(g, 160, 120, 110, VIOLET, 0.5 + 0.5 * Kit.dying(t, 0.36, 0.6))
    clock(g, 62, 2 * Math.PI * (0.45 + 0.55 * strikes ** 2), t < 0.36)
  })
  felling(S, P, 0.38)
  const pose = t < 0.32 ? 'reach' : t < 0.72 ? 'thrust' : 'proud'
  const turned = t < 0.32 ? 4 * Math.PI * seg(t, 0.02, 0.32) : t < 0.72 ? 0 : -1.3
  const spear = ({ x, y }: Kit.Point): void =>
    placed(g, x, y, turned, 1.15, () => {
      if (t < 0.34) lighter(g, () => arc(g, rgba(VIOLET, 0.5), 5, 0, 0, 30, 30, -1.6, 0))
      line(g, '#1a1424', 5, -30, 0, 26, 0)
      line(g, '#8a7ab8', 2.5, -30, 0, 26, 0)
      poly(g, '#1a1424', [22, -6, 46, 0, 22, 6])
      poly(g, '#ece4ff', [24, -4, 43, 0, 24, 4])
    })
  const how = { pose, v: unarmed(P) } as const
  // While it spins it passes behind her.
  if (t < 0.32) spear(Kit.handOf(S, P.look, 80, Kit.FEET, { k: 2, s: 0.76, ...how }))
  const hand = Kit.holding(S, P, 80, 0.76, how, t < 0.32 ? () => {} : spear)
  if (during(t, 0.34, 0.6)) crackle(S, VIOLET, 2, { x: hand.x + 46, y: hand.y }, chestOf(mainFoe(P)))
  blastOn(S, P, 'elec', [0.38, 1], [0.48, 0.6])
  vignette(g, 0.4)
}

export const gladrynSkill = {
  skill: {
    line: 'Разряд по графику.',
    d: 0.95,
    sfx: [
      [0.02, 'swing'],
      [0.38, 'crit'],
      [0.52, 'debuff'],
    ],
    act: changeTheStance,
  },
} satisfies Partial<Kit.HeroFilms>
