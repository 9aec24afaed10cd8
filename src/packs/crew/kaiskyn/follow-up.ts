// Kaiskyn's follow-up: the doll and her needles.
import type { Context } from '../../../art/canvas.ts'
import { FROST, ICE, impact, laneOf, type Motif, running, third } from '../../../cine/cut-ins/follow-ups/motif-kit.ts'
import { addFollowUps } from '../../../cine/cut-ins/follow-ups/table.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

/**
 * Draws the follow-up attack: a small doll spins in place, sends six needles across to the far
 * side, and three icy impacts answer there. The motif is registered under the key doll, the same
 * word that rules.ts passes as fid when the doll strikes.
 */
const { cl, eIn, ell, lerp, poly, rect, addGlow } = Kit

function puppet(c: Context, x: number, y: number, turn: number): void {
  const dress = '#8a5ad0'
  const hat = '#5a3a8a'
  addGlow(c, x, y, 14, ICE, 0.6)
  Kit.placed(c, x, y, 0, 1, () => {
    // The width follows the turn but stops at half, so the doll never shrinks to a line: a turn of
    // 0.2 still gives 0.5. The sign of the turn picks the eye colour.
    c.scale(Math.max(0.5, Math.abs(turn)), 1)
    poly(c, dress, [0, -5, 9, 12, -9, 12])
    ell(c, '#f4e8e4', 0, -6, 5, 5)
    ell(c, hat, 0, -11, 8, 2)
    rect(c, hat, -4, -16, 8, 5)
    for (const eye of [-3, 1]) rect(c, turn > 0 ? '#c89020' : '#3a9ae0', eye, -7, 2, 2)
  })
}

const dollAndNeedles: Motif = (c, F) => {
  const { k, free, far } = F
  const lane = laneOf(F, 0.55)
  puppet(c, free, lane, Math.cos(11 * F.t))
  for (let i = 0; i < 6; i++) {
    // Needle i starts at k = 0.12 + 0.05 * i and needs 0.25 to cross, so the last one flies from
    // 0.37 to 0.62. The rows repeat after three needles, 14 apart.
    const flown = cl(4 * (k - 0.12 - 0.05 * i))
    if (running(flown)) Kit.needle(c, lerp(free + 14, far, eIn(flown)), lane + 14 * ((i % 3) - 1), 14, 0, 1)
  }
  for (let i = 0; i < 3; i++) impact(c, far - 18 * i, lane + 14 * (i - 1), third(k, 0.45), { col: FROST, glow: [6, 16] })
}

addFollowUps({
  doll: { charId: 'kaiskyn', name: 'Кукла Кайскин', mark: 'follow', act: dollAndNeedles },
})
