// A made-up run's past, for the scenes and tests of the guide. No English: no player reads this.
import type { UI } from '../../shell/ui.ts'

export function addTestRuns({ game }: UI): void {
  const { state } = game!
  for (const flag of ['quov_open', 'quov_clear_1', 'first_trikeshal']) state.flags[flag] = true
  delete state.flags.quov_clear_2
  state.quovPaths = ['glaiqua', 'vagren', 'glaiklor']
  state.quovClaims = [{ world: 1, sets: [{ set: 'station', rl: 3 }] }]
}
