// Greplek's follow-up: his pet runs after a coin.
import { GOLD, impact, laneOf, leap, type Motif, third } from '../../../cine/cut-ins/follow-ups/motif-kit.ts'
import { addFollowUps } from '../../../cine/cut-ins/follow-ups/table.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { lighter, line, rect, rgba } = Kit

const petAfterACoin: Motif = (c, F) => {
  const lane = laneOf(F, 0.6)
  const { x, y } = leap(F, lane, 14)
  lighter(c, () => line(c, rgba('#ff8a20', 0.5), 4, F.free, lane, x, y))
  Kit.dethain(c, x, y, 1.5, 0.15 * Math.sin(30 * F.t))
  rect(c, '#ffd040', x + 19, y - 6, 4, 4)
  impact(c, F.far, lane, third(F.k, 0.4), { col: GOLD, glow: [10, 26], ring: [4, 22], ringCol: GOLD })
}

addFollowUps({
  dethain: { charId: 'greplek', name: 'Детайн', mark: 'follow', act: petAfterACoin },
})
