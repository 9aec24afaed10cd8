// Where the chart lies on the screen, and the ways that lead from it.
import type { UI } from '../../../shell/ui.ts'
import { advanceScript } from '../../../world/scenes/begin.ts'
import { type Destination, travel } from '../../../world/travel/travel.ts'
import { type NavBox, PANEL, VIEW, WIDE_PANEL, WIDE_VIEW } from './view.ts'

export function navBox(ui: UI): NavBox {
  if (!ui.wide()) return { wide: false, lx: 12, rx: 630, view: VIEW, panel: PANEL }
  return { wide: true, lx: ui.left + 12, rx: ui.right - 12, view: WIDE_VIEW, panel: WIDE_PANEL }
}

/** Every fast travel goes through here. All screens go, unanswered; the sound is the game's. */
export function navTravel(ui: UI, dest: Destination): void {
  const game = ui.game!
  ui.screens = []
  ui.changed()
  if (game.pending?.type === 'ui') game.pending = null
  travel(game, dest)
  if (game.script) advanceScript(game)
}
