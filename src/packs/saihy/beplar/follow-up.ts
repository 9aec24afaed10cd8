// Beplar's follow-up: a thrown kunai.
import { GOLD, impact, laneOf, leap, type Motif, third } from '../../../cine/cut-ins/follow-ups/motif-kit.ts'
import { addFollowUps } from '../../../cine/cut-ins/follow-ups/table.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { eOut, lerp, lighter, line, poly, rgba, ring } = Kit

const thrownKunai: Motif = (c, F) => {
  const lane = laneOf(F, 0.6)
  const { x, y } = leap(F, lane, 20)
  const q = third(F.k, 0.38)
  const trail = [0.12, 0.08, 0.05, 0.025, 0].flatMap((ago) => Object.values(leap({ ...F, k: F.k - ago }, lane, 20)))
  lighter(c, () => Kit.path(c, rgba('#7affc8', 0.7), 2, trail))
  Kit.placed(c, x, y, lerp(-0.7, 0.7, eOut(third(F.k, 0.05))), 1, () => {
    poly(c, '#c0c4d0', [6, 0, -4, -3, -7, 0, -4, 3])
    line(c, '#6a6e7c', 2, -13, 0, -6, 0)
    ring(c, '#c0c4d0', 1, -15, 0, 2)
  })
  impact(c, F.far, lane, q, { col: GOLD, glow: [10, 26], rays: 8 })
}

addFollowUps({
  beplar: { charId: 'beplar', name: 'Атака Беплар', mark: 'follow', act: thrownKunai },
})
