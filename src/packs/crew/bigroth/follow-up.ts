// Bigroth's follow-up: her robot strikes back.
import { impact, laneOf, type Motif, streak, third } from '../../../cine/cut-ins/follow-ups/motif-kit.ts'
import { addFollowUps } from '../../../cine/cut-ins/follow-ups/table.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { eOut, lerp, rect, rgba } = Kit

const tresodrunCounter =
  (strong: boolean): Motif =>
  (c, F) => {
    const { k, bx, far, dir } = F
    const pink = '#ff6a8a'
    const lane = laneOf(F, 0.62)
    const hand = lerp(bx - 20, far + 30, eOut(4 * (k - 0.05)))
    if (strong) rect(c, rgba('#ff2040', 0.18), F.x, F.y, F.w, F.h)
    streak(c, pink, 0.5, strong ? 10 : 6, bx - 10, hand, lane)
    // The hand is painted with its fingers down: this turn sends them ahead.
    Kit.placed(c, hand, lane + 8, (-dir * Math.PI) / 2, 1, () => Kit.tresodrunHand(c, 0, 0, strong ? 0.3 : 0.24))
    for (let i = 0; i < (strong ? 3 : 1); i++)
      impact(c, far + 22 * i, lane - 6, third(k, 0.3), { col: pink, glow: [8, 24], ring: [4, 22] })
  }

addFollowUps({
  tresodrun: { charId: 'bigroth', name: 'Тресодрун отвечает', mark: 'counter', act: tresodrunCounter(false) },
  tresodrunP: { charId: 'bigroth', name: 'Тресодрун обещал', mark: 'counter', act: tresodrunCounter(true) },
})
