// Drahubrem: locked on one foe, her tablet freezes it and strikes out its blessing.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { FROST } from './ultimate.ts'

const { backdrop, brackets, burstOn, chestOf, cl, during, eased, flashing, lerp, line, mainFoe, placed, poly, poseOf } = Kit
const { rect, rgba, seg, standing, vignette } = Kit

const READS = poseOf([0, 0, [0, 0], [4, 50, 0.6], [0, 0], [0, 0]], 'reads a tablet')

function tablet(g: Context, t: number, T: number, x: number, y: number): void {
  rect(g, '#2a3040', x, y, 14, 18)
  rect(g, rgba(FROST, 0.45 + 0.2 * Math.sin(10 * T)), x + 1, y + 1, 12, 16)
  for (let row = 0; row < 3; row++) rect(g, '#bfefff', x + 3, y + 4 + 4 * row, 8 * cl(3 * seg(t, 0.65, 0.85) - row), 2)
}

function strikeOutABlessing(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)
  const { x, y } = chestOf(main)
  const half = lerp(60, 0.5 * main.s, eased(t, 0.02, 0.28))
  const aiming = 1 - seg(t, 0.36, 0.5)

  backdrop(S, P, 0.5, '#061220')
  flashing(S, P, 0.5, during(t, 0.34, 0.52))
  const hand = standing(S, P, 80, 0.74, { pose: READS })
  tablet(g, t, T, Math.round(hand.x) - 4, Math.round(hand.y) - 14)
  brackets(g, x, y, half, half, rgba(FROST, aiming), 8)
  rect(g, rgba(FROST, 0.3 * aiming), x - half, y, 2 * half, 1)
  rect(g, rgba(FROST, 0.3 * aiming), x, y - half, 1, 2 * half)
  burstOn(S, 'ice', main, 0.34)
  if (during(t, 0.3, 0.7)) {
    const a = 1 - seg(t, 0.52, 0.62)
    placed(g, x + 0.5 * main.s, y - 0.6 * main.s, 0, 1, () => {
      poly(g, rgba('#80ff90', a), [0, -8, 7, 0, 3, 0, 3, 8, -3, 8, -3, 0, -7, 0])
      if (t > 0.4) line(g, rgba('#ff5050', a), 2, -10, -10, 10, 10)
    })
  }
  vignette(g, 0.35)
}

Kit.addFilms('drahubrem', {
  skill: {
    line: 'Не положено!',
    d: 0.85,
    sfx: [
      [0.02, 'scan'],
      [0.34, 'crit'],
      [0.48, 'debuff'],
    ],
    act: strikeOutABlessing,
  },
})
