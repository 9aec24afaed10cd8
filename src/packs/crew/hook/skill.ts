// Todrem: her hot shovel hits one foe, and in a rage it cracks the floor under three.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { FLAME } from './ultimate.ts'

const { arc, backdrop, blastOn, burstOn, chestOf, during, dying, ell, embers, eOut, FEET } = Kit
const { FLOOR, floorCrack, lerp, lighter, LW, mainFoe, placed, poly, rect, reeling } = Kit
const { rgba, seg, shine, shovel, slashMark, stageEdges, standing, vignette } = Kit
const GRIP = { x: 98, y: 154 }
const GLOWING = '#ffb060'

function swingTheShovel(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)
  const chest = chestOf(main)
  const swing = eOut(seg(t, 0.28, 0.4))
  const rot = t < 0.28 ? -1.2 + 0.6 * Math.sin(16 * T) : lerp(lerp(-2.4, 0.3, swing), -1.4, eOut(seg(t, 0.65, 0.85)))

  backdrop(S, P, 0.55, '#1a0800')
  reeling(S, P, 0.5, during(t, 0.38, 0.6))
  shovelsTrail(S, swing, 0.3)
  shovel(g, GRIP.x + 6 * swing, GRIP.y, rot, 30, lerp(0.4, 1, seg(t, 0, 0.3)))
  standing(S, P, 86, 0.72, { rot: 0.12 * swing * (1 - seg(t, 0.65, 0.9)) })
  slashMark(g, [GLOWING, 4, '#fff0c0', 1], [126, 110, chest.x + 12, chest.y], 1, dying(t, 0.38, 0.6))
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

/** One of her gang, come to watch. */
function shade(g: Context, x: number, a: number): void {
  const dark = rgba('#5a1410', a)
  shine(g, x, 186, 26, '#ff4a10', 0.3 * a)
  poly(g, dark, [x - 9, FLOOR, x - 6, 184, x + 6, 184, x + 9, FLOOR])
  ell(g, dark, x, 177, 7, 7)
  rect(g, rgba('#ff6a30', a), x - 4, 176, 9, 2)
}

function swingInARage(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const swing = eOut(seg(t, 0.3, 0.42))
  const lean = 0.14 * swing
  const rot = t < 0.3 ? -1.2 + 0.5 * Math.sin(20 * T) : lerp(-2.4, 0.4, swing)

  backdrop(S, P, 0.65, '#2a0400')
  for (const x of [26, 48, 70]) shade(g, x, seg(t, 0.7, 1))
  reeling(S, P, 0.6, during(t, 0.4, 0.65))
  shine(g, 86 + 10 * swing, 140, 30 + 10 * Math.sin(12 * T), '#ff4a10', 0.35)
  shovelsTrail(S, swing, 0.4)
  shovel(g, GRIP.x + 6 * swing, GRIP.y, rot, 32, 1)
  standing(S, P, 86, 0.74, { rot: lean })
  placed(g, 86, FEET, lean, 1, () => {
    for (const eye of [-4, 5]) shine(g, eye, -88, lerp(3, 6, seg(t, 0, 0.25)), '#ff3020', 1)
  })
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
