// Quavrol's follow-up: a healing sign.
import { GOLD, laneOf, type Motif, TURN, third } from '../../../cine/cut-ins/follow-ups/motif-kit.ts'
import { addFollowUps } from '../../../cine/cut-ins/follow-ups/table.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { ell, eOut, lighter, rect, rgba, ring } = Kit

/**
 * The sign stands 16 past `F.free` but is capped at `F.far`. `opened` scales the glow, the rings
 * and the orbit, while `a` weakens everything drawn, so the whole sign fades as one.
 */
const healingSign: Motif = (c, F) => {
  const { k, t } = F
  const x = Math.min(F.free + 16, F.far)
  const y = laneOf(F, 0.6)
  const opened = eOut(third(k, 0.05))
  const a = 1 - third(k, 0.7)
  lighter(c, () => {
    Kit.glow(c, x, y, 30 * opened, GOLD, 0.35 * a)
    ring(c, rgba(GOLD, a), 1.5, x, y, 16 * opened)
    ring(c, rgba('#ffd060', a), 1, x, y, 10 * opened)
    // Six dots sit a sixth of a turn apart on an orbit 23 wide and 7 high, which makes it look
    // tilted.
    for (let i = 0; i < 6; i++) {
      const angle = 3 * t + (TURN * i) / 6
      ell(c, rgba('#fff8e0', a * opened), x + 23 * opened * Math.cos(angle), y + 7 * opened * Math.sin(angle), 1.5, 1.5)
    }
    // Four sparks run a quarter cycle apart, twice over k. At k 0.3 spark 1 has risen 0.85: it is
    // 20.4 up and keeps 0.15 of its strength, so the jump back to 0 is not seen.
    for (let i = 0; i < 4; i++) {
      const risen = (2 * k + i / 4) % 1
      rect(c, rgba(GOLD, a * (1 - risen)), x - 13 + 8 * i, y - 24 * risen, 2, 2)
    }
  })
}

// The key must stay equal to the `fid` that rules.ts pushes when he prays unasked.
addFollowUps({
  abyss: { charId: 'quavrol', name: 'Молитва в дорогу', mark: 'action', act: healingSign },
})
