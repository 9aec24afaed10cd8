// Quainyk's follow-up: a line of fire.
import { fireBurst, impact, laneOf, type Motif, streak } from '../../../cine/cut-ins/follow-ups/motif-kit.ts'
import { addFollowUps } from '../../../cine/cut-ins/follow-ups/table.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { cl, eOut, lerp, seg, addGlow } = Kit

const lineOfFire: Motif = (c, F) => {
  const { k, far } = F
  const lane = laneOf(F, 0.62)
  const from = F.bx + 70
  const head = lerp(from, far, eOut(k / 0.417))
  streak(c, '#ff6a20', 0.7, 5, from, head, lane)
  streak(c, '#ffe0b0', 0.7, 2, from, head, lane)
  addGlow(c, head, lane, 14, '#ffb060', 1 - seg(k, 0.42, 0.67))
  for (let i = 0; i < 3; i++)
    impact(c, lerp(from, far, 0.55 + 0.18 * i), lane - 10, cl(5 * (k - 0.38 - 0.07 * i)), fireBurst([10, 28]))
}

addFollowUps({
  victory: { charId: 'quainyk', name: 'Полный пар', mark: 'follow', act: lineOfFire },
})
