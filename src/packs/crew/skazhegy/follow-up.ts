// Skazhegy's follow-up: three cuts.
import { laneOf, type Motif, third, WHITE } from '../../../cine/cut-ins/follow-ups/motif-kit.ts'
import { addFollowUps } from '../../../cine/cut-ins/follow-ups/table.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { cl, lerp, lighter, line, rgba, seg } = Kit

const threeCuts: Motif = (c, F) => {
  const { k, bx } = F
  const lane = laneOf(F, 0.5)
  const a = 1 - third(k, 0.5)
  lighter(c, () => {
    for (const [i, along] of [0.25, 0.55, 0.85].entries()) {
      const x = lerp(bx + 90, F.far, along)
      const half = 16 * cl(5 * (k - 0.08 - 0.06 * i))
      if (half <= 0) continue
      line(c, rgba('#2affa0', 0.8 * a), 4, x - 14, lane + half, x + 14, lane - half)
      line(c, rgba(WHITE, a), 1, x - 14, lane + half, x + 14, lane - half)
    }
  })
  if (k < 0.5) return
  const belt = F.y + F.h - 8
  line(c, '#4a3e48', 4, bx + 60, belt, bx + 90, belt)
  line(c, '#e0e8e8', 2, bx + 90, belt, bx + 90 + 18 * (1 - seg(k, 0.55, 0.8)), belt)
}

addFollowUps({
  pidrazem: { charId: 'skazhegy', name: 'Дар Пидразем', mark: 'follow', act: threeCuts },
})
