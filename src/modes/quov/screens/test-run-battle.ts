// Leads a look scene or a test into a battle of a blessing run.
import type { UI } from '../../../shell/ui.ts'
import { newRosterEntry } from '../../../world/state.ts'
import { quovBattleOpts } from '../battles.ts'
import { quovPartySpecs } from '../run.ts'
import type { RunPathId } from '../types.ts'
import { beginRun } from './test-runs.ts'

/** With so many blessings, the first of the run's own Path, and the resonance charged so far. */
export function runBattle(ui: UI, path: RunPathId, energy: number, blessings = 8): void {
  ui.newGame()
  const game = ui.game!
  const { state } = game
  game.script = null
  game.pending = null
  state.party = ['grobrax', 'dashas', 'veklaith', 'hook']
  for (const key of state.party) state.roster[key] = { ...newRosterEntry(), lvl: 40 }
  beginRun(ui, { path, blessings })
  game.startBattle({
    kind: 'quov',
    party: quovPartySpecs(game),
    quov: quovBattleOpts(game),
    noContact: true,
    enemies: ['soldier', 'gunner', 'hound'],
    bg: 'sim',
    lvl: 40,
    seed: 7,
  })
  game.battle!.quov!.res.energy = energy
  ui.drainGameEvents()
}
