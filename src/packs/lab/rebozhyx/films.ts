// Rebozhyx: three of her look for the presents, which land elsewhere; and three of her run to deliver them.
import type { Context } from '../../../art/canvas.ts'
import { addFollowUps, type PanelFrame } from '../../../cine/cut-ins/follow-ups/table.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, cl, during, dying, eIn, ell, gift, hump, lerp, lighter, otherAllies, poly, rgba, seg, addGlow, standing } = Kit
const { star5, vignette } = Kit
const GOLD = '#ffe080'

/**
 * Later calls paint over earlier ones, so the backdrop comes first and the vignette last. Her
 * three figures stand at 44, 84 and 124, while the presents come down from 180 rightwards, among
 * the other allies.
 */
function loseThePresents(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const shrug = 0.05 * hump(seg(t, 0.02, 0.3))
  const after = seg(t, 0.72, 0.95)

  backdrop(S, P, 0.45, '#1a1406')
  // The outer two lean 0.06 to either side, and the middle one shrugs against them.
  for (let i = 0; i < 3; i++) standing(S, P, 44 + 40 * i, 0.6, { rot: 0.06 * (i - 1) + (i === 1 ? -shrug : shrug) })
  for (const [i, ally] of otherAllies(P).entries()) standing(S, ally, 190 + 44 * i, 0.54, { a: 0.85 })
  for (let i = 0; i < 5; i++) {
    const x = 180 + 28 * i
    // Each present starts 0.05 after the one before and falls for 0.22. The last starts at 0.5 and
    // lands at 0.72, just when the stars over her heads begin, so shift these numbers together
    // with `after`.
    const since = t - 0.3 - 0.05 * i
    if (since > 0.22) gift(g, x, 202, 6, 0)
    else if (since > 0) gift(g, x, lerp(20, 200, eIn(since / 0.22)), 5, 6 * T + i)
    addGlow(g, x, 198, 14, GOLD, 0.4 * dying(since, 0.22, 0.5))
  }
  if (after > 0) {
    lighter(g, () => {
      for (let i = 0; i < 3; i++) star5(g, 60 + 40 * i, 94 - 6 * after, 3, 6 * T, rgba('#fff0b0', 1 - 0.5 * after))
    })
  }
  vignette(g, 0.35)
}

function runErrands(c: Context, { y, h, k, t, dir, far, free }: PanelFrame): void {
  const ground = y + 0.62 * h
  // Stays 0 until k = 0.4 and reaches 1 at about 0.73, where the glow has faded out.
  const burst = cl(3 * (k - 0.4))
  for (let i = 0; i < 3; i++) {
    // The leader arrives at k = 0.625. The inner clamp stops the shared progress at 1, so the
    // other two halt at 0.88 and 0.76 of the way instead of piling up on the same spot.
    const x = lerp(free, far, cl(cl(1.6 * k) - 0.12 * i))
    // The absolute value makes every swing a hop upwards, so the feet never sink below the ground.
    const feet = ground - 4 * Math.abs(Math.sin(18 * t + i))
    ell(c, '#f0d8a0', x, feet - 10, 4, 4)
    poly(c, '#e0a040', [x - 5, feet, x, feet - 8, x + 5, feet])
    gift(c, x + 6 * dir, feet - 14, 2.5, 0)
    if (during(burst, 0, 1)) addGlow(c, far - 20 * i * dir, ground - 6, 8 + 12 * burst, GOLD, 1 - burst)
  }
}

// The key `busy` is the `fid` that rebozhyxFollow in rules.ts hands to outOfTurn, and the name
// equals its BUSY label.
addFollowUps({ busy: { charId: 'rebozhyx', name: 'У Ребожикс столько дел', mark: 'follow', act: runErrands } })

Kit.addFilms('rebozhyx', {
  skill: {
    line: 'Подарки... где-то тут!',
    d: 0.95,
    sfx: [
      [0.02, 'sparkle'],
      [0.4, 'buff'],
      [0.7, 'snap'],
    ],
    act: loseThePresents,
  },
})
