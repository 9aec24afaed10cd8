// Made-up modes, for the scenes and tests of the guide's pages about them. No English: no player reads this.
import type { UI } from '../shell/ui.ts'

export function addTestModes(ui: UI): void {
  const { state } = ui.game!
  for (const flag of ['quov_open', 'quov_clear_1', 'first_trikeshal']) state.flags[flag] = true
  delete state.flags.quov_clear_2
  state.quovPaths = ['glaiqua', 'vagren', 'glaiklor']
  state.quovClaims = [{ world: 1, sets: [{ set: 'station', rl: 3 }] }]
  state.flags.vusk_met = true
  // Nineteen stars in seven stages, and four of their six tiers claimed.
  const { st, got } = ui.game!.vusk()
  for (let n = 1; n <= 7; n++) st[n] = { clear: true, stars: [true, true, n < 6], best: 14 }
  got.push(1, 2, 3, 4)
}
