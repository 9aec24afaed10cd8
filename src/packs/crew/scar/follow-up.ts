// Lithux's follow-up: three seals burst.
import { fireBurst, impact, laneOf, type Motif } from '../../../cine/cut-ins/follow-ups/motif-kit.ts'
import { addFollowUps } from '../../../cine/cut-ins/follow-ups/table.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { cl, lerp, lighter, rgba, ring, seg } = Kit

const threeSeals: Motif = (c, F) => {
  const lane = laneOf(F, 0.58)
  for (const [i, along] of [0.2, 0.55, 0.9].entries()) {
    const x = lerp(F.free, F.far, along)
    const q = cl(4 * (F.k - 0.3 - 0.05 * i))
    lighter(c, () => ring(c, rgba('#ff5040', seg(F.k, 0.05, 0.3) * (1 - q)), 2, x, lane, 6))
    impact(c, x, lane, q, fireBurst([8, 26]))
  }
}

addFollowUps({
  elysium: { charId: 'scar', name: 'Разрыв Элизиума', mark: 'follow', act: threeSeals },
})
