import { ascPhase } from '../../../core/growth.ts'
import type { Looks, Scene } from '../../../look.ts'
import { fillTraces } from '../../../world/growth/traces.ts'
import type { GameState } from '../../../world/state.ts'
import { rich } from '../../../world/test-rich-save.ts'

/** A hero of `lvl` who has the traces of `grown`; the tree has the keys. */
const tree = (key: string, lvl: number, grown: number, play: string, change?: (state: GameState) => void): Scene =>
  rich((ui) => {
    const game = ui.game!
    const entry = Object.assign(game.state.roster[key], { lvl: grown })
    fillTraces(game, key)
    Object.assign(entry, { lvl, asc: ascPhase(lvl) })
    change?.(game.state)
    ui.openChars(key)
  }, `ArrowDown Enter ${play} 0.2`)

export default {
  traces: tree('dashas', 55, 40, 'Enter'),
  'traces-short': tree('grobrax', 80, 60, 'ArrowRight', (state) => {
    state.inv.items = { tears: 2, fuelv: 12 }
  }),
  'traces-tears': tree('lablun', 60, 30, 'ArrowRight*2', (state) => {
    state.inv.items.tears = 40
    for (const id of Object.keys(state.inv.items))
      if (/^(sasil|shyhax|nyden|bive|zebrath|glaiqua|gadrates|vagren)\d/.test(id)) delete state.inv.items[id]
  }),
  'traces-locked': tree('dashas', 25, 1, 'ArrowRight ArrowDown*3'),
  'traces-full': tree('bigar', 80, 80, 'ArrowRight*2'),
  'traces-longest': tree('pazhaglyn', 80, 60, '', (state) => {
    state.inv.items = {}
  }),
  'traces-rare': tree('dashas', 80, 60, 'Enter'),
  'traces-given': rich((ui) => {
    ui.game!.state.trBack = { shadow_shyhax: 1, sasil1: 5, echo_doom: 2, tracks: 3 }
    ui.openChars('dashas')
  }, '0.2'),
} satisfies Looks
