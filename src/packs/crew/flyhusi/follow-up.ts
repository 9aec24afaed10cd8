// Flyhusi's follow-up: a thread is drawn taut, and lightning runs down it.
import { impact, laneOf, type Motif, running, third, VIOLET } from '../../../cine/cut-ins/follow-ups/motif-kit.ts'
import { addFollowUps } from '../../../cine/cut-ins/follow-ups/table.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

/**
 * Draws one cut-in and registers it under `gentle`, the `fid` that the rules pass when she attacks
 * out of turn. The thread starts drawing out at 0.05 of `k`; from 0.35 a second phase, `q`, drives
 * the bolt and the impact at the thread's far end.
 */
const { eOut, lerp } = Kit

const threadAndBolt: Motif = (c, F) => {
  const { k, t, far } = F
  const lane = laneOf(F, 0.55)
  const from = F.bx + 70
  const drawn = eOut(third(k, 0.05))
  const end = lerp(from, far, drawn)
  const q = third(k, 0.35)
  c.strokeStyle = '#d8c8ff'
  c.lineWidth = 1
  c.beginPath()
  c.moveTo(from, lane)
  // A quadratic curve sags half as far as its control point, so the thread hangs about 7 deep
  // while slack and 2 once it is drawn.
  c.quadraticCurveTo((from + end) / 2, lane - lerp(14, 4, drawn), end, lane)
  c.stroke()
  if (running(q)) Kit.bolt(c, far, F.y + 4, far, lane, Math.floor(30 * t), VIOLET, 2)
  impact(c, far, lane, q, { col: VIOLET, glow: [10, 22] })
}

addFollowUps({
  gentle: { charId: 'flyhusi', name: 'Тихий отклик', mark: 'follow', act: threadAndBolt },
})
