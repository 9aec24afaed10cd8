import type { Looks, Scene } from '../../look.ts'
import type { UI } from '../../shell/ui.ts'
import type { BattleStart } from '../../world/battle-options.ts'
import { newRosterEntry } from '../../world/state.ts'

/** A battle of these heroes at level `lvl`. */
const fight =
  (party: string[], start: BattleStart, lvl = 10, change?: (ui: UI) => void): Scene['show'] =>
  (ui) => {
    ui.newGame()
    const game = ui.game!
    const { state } = game
    for (const key of party) state.roster[key] = { ...newRosterEntry(), lvl }
    state.party = party
    game.script = null
    game.pending = null
    game.startBattle({ lvl, seed: 7, ...start })
    change?.(ui)
    ui.drainGameEvents()
  }

const PARTY = ['grobrax', 'dashas', 'peretrain', 'trikeshal']

export default {
  battle: { show: fight(PARTY, { enemies: ['reaver', 'derizo', 'trampler'], bg: 'station' }), play: '2.5' },
} satisfies Looks
