// Mitolar's follow-up: three chains.
import { laneOf, type Motif, VIOLET } from '../../../cine/cut-ins/follow-ups/motif-kit.ts'
import { addFollowUps } from '../../../cine/cut-ins/follow-ups/table.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { cl, lerp, line, poly, addGlow } = Kit

/**
 * Three chains shoot out from the free side towards the far one and draw back, each on its own
 * delay.
 */
const threeChains: Motif = (c, F) => {
  const { k, free, far } = F
  for (let i = 0; i < 3; i++) {
    // The lanes lie at -10, 0 and +10 around the shared one, and the chains start at 0.08, 0.18
    // and 0.28.
    const y = laneOf(F, 0.55) + 10 * (i - 1)
    const since = k - 0.08 - 0.1 * i
    // The pull-back begins at 0.12, before the throw would be complete at 1/6, so reach peaks near
    // 0.74 and is back at 0 by about 0.29.
    const out = 1 - cl(6 * (since - 0.12))
    const reach = cl(6 * since) * out
    if (reach <= 0) continue
    const tip = lerp(free, far, reach)
    line(c, '#3a2a4a', 3, free, y, tip, y)
    for (let x = tip - 4; x > free; x -= 7) Kit.arc(c, '#8a70a8', 1, x, y, 3, 2)
    poly(c, VIOLET, [tip - 1, y - 4, tip + 8, y, tip - 1, y + 4])
    if (since >= 1 / 6) addGlow(c, far, y, 10, VIOLET, out)
  }
}

addFollowUps({
  karmic: { charId: 'mitolar', name: 'Взыскание цепью', mark: 'follow', act: threeChains },
})
