// Bigar's follow-up: a sword falls.
import { ICE, impact, laneOf, type Motif, running, third } from '../../../cine/cut-ins/follow-ups/motif-kit.ts'
import { addFollowUps } from '../../../cine/cut-ins/follow-ups/table.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { eIn, lerp, lighter, line, rgba, seg } = Kit

const fallingSword: Motif = (c, F) => {
  const { k, far } = F
  const lane = laneOf(F, 0.6)
  const tip = lerp(F.y - 30, lane, eIn(seg(k, 0.05, 0.336)))
  const q = third(k, 0.32)
  lighter(c, () => line(c, rgba(ICE, 0.4 * (1 - q)), 4, far, tip - 60, far, tip - 10))
  Kit.sword(c, far, tip - 26, Math.PI / 2, 26, 1)
  impact(c, far, lane, q, { col: ICE, glow: [28, 14] })
  for (let i = 0; running(q) && i < 5; i++) Kit.crystal(c, far, lane, 26 * (1 - q / 2), -Math.PI / 2 + 0.65 * (i - 2), 1 - q)
}

addFollowUps({
  vantrel: { charId: 'bigar', name: 'Удар мечей', mark: 'follow', act: fallingSword },
})
