// Made-up stars, for the scenes and tests of the guide. No English: no player reads this.
import type { UI } from '../../shell/ui.ts'
import { vusk } from './teams.ts'

/** Nineteen in seven stages, with four of their six tiers claimed. */
export function addTestStars({ game }: UI): void {
  game!.state.flags.vusk_met = true
  const { st, got } = vusk(game!)
  for (let n = 1; n <= 7; n++) st[n] = { clear: true, stars: [true, true, n < 6], best: 14 }
  got.push(1, 2, 3, 4)
}
