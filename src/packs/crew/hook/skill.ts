// Todrem: her hot shovel hits one foe, and in a rage it cracks the floor under three.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { FLAME } from './ultimate.ts'

const { arc, backdrop, blastOn, burstOn, chestOf, dying, embers, eOut, felling, FLOOR } = Kit
const { floorCrack, lerp, lighter, LW, mainFoe, rgba, seg, shine, shovel, slashMark } = Kit
const { stageEdges, standing, vignette } = Kit

/** How she holds it in each pose. */
const SHOVEL = { raise: -2, strike: 0.25, proud: -1.2 } as const
const GRIP = { x: 98, y: 154 }
const GLOWING = '#ffb060'

function swingTheShovel(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)
  const chest = chestOf(main)
  const swing = eOut(seg(t, 0.28, 0.4))
  const pose = t < 0.3 ? 'raise' : t < 0.7 ? 'strike' : 'proud'

  backdrop(S, P, 0.55, '#1a0800')
  felling(S, P, 0.38)
  shovelsTrail(S, swing, 0.3)
  const hand = standing(S, P, 86, 0.76, { pose, v: pose === 'strike' ? { mouth: 'open' } : undefined })
  shovel(g, hand.x, hand.y, SHOVEL[pose], 32, lerp(0.4, 1, seg(t, 0, 0.3)))
  slashMark(g, [GLOWING, 4, '#fff0c0', 1], [hand.x + 34, hand.y + 4, chest.x + 12, chest.y], 1, dying(t, 0.38, 0.6))
  burstOn(S, 'fire', main, 0.38)
  if (t > 0.38) embers(g, T, 14, 2, main.x - 30, main.x + 30, main.y, GLOWING)
  vignette(g, 0.35)
}

function shovelsTrail({ g, t }: Kit.CineStage, swing: number, end: number): void {
  if (swing > 0)
    lighter(g, () =>
      arc(g, rgba(FLAME, 0.5 * (1 - seg(t, 0.4, 0.6))), 12, GRIP.x + 6, GRIP.y, 44, 44, -2.4, lerp(-2.4, end, swing)),
    )
}

/** One of her gang, a shadow in the glow, who swings along. */
function shade(S: Kit.CineStage, P: Kit.SkillProps, x: number, y: number, late: number): void {
  const { g, t } = S
  const own = t - late
  const pose = own < 0.32 ? 'raise' : own < 0.85 ? 'strike' : 'cheer'
  const how = { s: 0.56, k: 2, pose } as const
  const hand = Kit.handOf(S, P.look, x, y, how)
  Kit.shadow(g, x, y, 36)
  shovel(g, hand.x, hand.y, pose === 'cheer' ? -1.2 : SHOVEL[pose], 26, 0.5)
  Kit.hero(S, P, x, y, { ...how, tint: '#4a0c0a', ta: 0.82 })
}

function swingInARage(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const swing = eOut(seg(t, 0.3, 0.42))
  const pose = t < 0.32 ? 'raise' : t < 0.85 ? 'strike' : 'proud'

  backdrop(S, P, 0.65, '#2a0400')
  for (const [i, x] of [30, 118, 66].entries()) shade(S, P, x, 176 - 6 * i, 0.04 + 0.03 * i)
  felling(S, P, 0.4)
  shine(g, 86 + 10 * swing, 140, 30 + 10 * Math.sin(12 * T), '#ff4a10', 0.35)
  shovelsTrail(S, swing, 0.4)
  const hand = standing(S, P, 86, 0.78, { pose, v: { mouth: 'open', mood: 'stern' } })
  shovel(g, hand.x, hand.y, SHOVEL[pose], 34, 1)
  floorCrack(g, { x: 116, y: 200 }, { x: stageEdges(g)[1] + 10, y: 200 }, 10, seg(t, 0.42, 0.62), '#ff8a30', 1 - seg(t, 0.8, 1))
  blastOn(S, P, 'fire', [0.42, 1.1], [0.5, 0.8])
  embers(g, T, 26, 6, 0, LW, FLOOR, GLOWING)
  vignette(g, 0.45)
}

export const hookSkill = {
  skill: {
    line: 'Мрак копает!',
    d: 0.9,
    sfx: [
      [0.02, 'swing'],
      [0.38, 'crit'],
    ],
    act: swingTheShovel,
  },
  cuts: {
    rage: {
      line: 'Мрак рассвирепнул!',
      d: 1,
      sfx: [
        [0.02, 'rumble'],
        [0.4, 'crit'],
        [0.52, 'hit'],
      ],
      act: swingInARage,
    },
  },
} satisfies Partial<Kit.HeroFilms>
