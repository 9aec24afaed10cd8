// Leads a look scene or a test into a battle.
import type { UI } from '../../shell/ui.ts'
import type { BattleStart } from '../../world/battle-options.ts'
import { newRosterEntry } from '../../world/state.ts'

/** A battle of these heroes at level `lvl`. */
export const fight =
  (party: string[], start: Partial<BattleStart>, lvl = 10, change?: (ui: UI) => void) =>
  (ui: UI): void => {
    ui.newGame()
    const game = ui.game!
    const { state } = game
    for (const key of party) state.roster[key] = { ...newRosterEntry(), lvl }
    state.party = party
    state.flags.seen_glaiklor = true
    game.script = null
    game.pending = null
    game.startBattle({ kind: 'field', lvl, seed: 7, ...start })
    change?.(ui)
    ui.drainGameEvents()
  }
