// Dashas's follow-up: an arrow of ice flies back.
import { FROST, ICE, impact, laneOf, type Motif, streak, third, WHITE } from '../../../cine/cut-ins/follow-ups/motif-kit.ts'
import { addFollowUps } from '../../../cine/cut-ins/follow-ups/table.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { eIn, lerp, poly, rgba, addGlow } = Kit

/**
 * One number moves the arrow and another ends it: `flown` carries x from 70 units ahead of F.bx to
 * `far`, and `q` fades trail, glow and head while it drives the burst at `far`. Everything along
 * the flight is multiplied by `dir`, so the same drawing serves both directions.
 */
const iceArrow: Motif = (c, F) => {
  const { k, far, dir } = F
  const lane = laneOf(F, 0.6)
  const from = F.bx + 70 * dir
  const flown = eIn(third(k, 0.08))
  const x = lerp(from, far, flown)
  const q = third(k, 0.42)
  // The trail starts two fifths of the way along the distance covered: flying from 100 and now at
  // 200, it runs from 140 to 200.
  streak(c, ICE, 0.8 * (1 - q), 2, lerp(from, x, 0.4), x, lane)
  addGlow(c, x, lane, 8, ICE, 1 - q)
  poly(c, rgba(WHITE, 1 - q), [x + 6 * dir, lane, x - 4 * dir, lane - 4, x - 4 * dir, lane + 4])
  impact(c, far, lane, q, { col: FROST, glow: [10, 26], rays: 6 })
}

// The key is the `fid` that rules.ts passes with the answer; the two must stay the same for this
// arrow to be found.
addFollowUps({
  girlpower: { charId: 'dashas', name: 'Вспышка', mark: 'counter', act: iceArrow },
})
