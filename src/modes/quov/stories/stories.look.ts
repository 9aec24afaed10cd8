import type { Looks } from '../../../look.ts'
import type { UI } from '../../../shell/ui.ts'
import { rich } from '../../../world/test-rich-save.ts'
import { quovEnter } from '../domains.ts'
import { beginRun } from '../screens/test-runs.ts'
import { EVENTS } from '../tables.ts'

/** A scene of a run in the domain that it belongs to, read on so far. */
const scene = (script: string, play = '') =>
  rich((ui: UI) => {
    beginRun(ui, { world: 3, domain: 4 })
    const game = ui.game!
    const event = Object.keys(EVENTS).find((id) => EVENTS[id].script === script)
    if (event) {
      quovEnter(game, EVENTS[event].kind)
      game.state.quov!.dom.event = event
    }
    ui.drainGameEvents()
    ui.toasts = []
    ui.banner = undefined
    game.runScript(script)
  }, `0.1 ${play} 0.4`)

export default {
  'run-trade': scene('quov_ev_merchant', 'Tab 0.2 Tab'),
  'run-event-talk': scene('quov_ev_zizhat', 'Enter 0.2 Enter 0.2 Enter 3'),
  'run-event-doll': scene('quov_ev_puppet', 'Enter 0.2 Enter 0.2 Enter 3'),
  'run-doll': scene('quov_kaiskyn', '3'),
} satisfies Looks
