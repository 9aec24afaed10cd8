import type { Looks } from '../../../look.ts'
import type { UI } from '../../../shell/ui.ts'
import { newRosterEntry } from '../../../world/state.ts'
import type { RunPathId } from '../types.ts'
import { beginRun } from './test-runs.ts'

/** A battle of a run with several blessings of its Path, the resonance charged so far. */
const resonance =
  (path: RunPathId, energy: number) =>
  (ui: UI): void => {
    ui.newGame()
    const game = ui.game!
    const { state } = game
    game.script = null
    game.pending = null
    state.party = ['grobrax', 'dashas', 'veklaith', 'hook']
    for (const key of state.party) state.roster[key] = { ...newRosterEntry(), lvl: 40 }
    beginRun(ui, { path })
    game.startBattle({ quov: true, enemies: ['soldier', 'gunner', 'hound'], bg: 'sim', lvl: 40, seed: 7 })
    game.battle!.quov!.res.energy = energy
    ui.drainGameEvents()
  }

export default {
  'run-resonance': { show: resonance('vagren', 35), play: '2.5' },
  'run-resonance-ready': { show: resonance('glaiklor', 100), play: '2.5' },
  'run-resonance-fired': { show: resonance('glaiklor', 100), play: '2.5 KeyF 0.5' },
  'run-resonance-short': { show: resonance('sasil', 35), play: '2.5 KeyF 0.3' },
} satisfies Looks
