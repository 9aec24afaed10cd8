// The interface as the player meets it.
import type { Looks } from '../look.ts'
import { Game } from '../world/game.ts'
import { standing } from '../world/maps/test-standing.ts'
import { recruit } from '../world/scenes/party.ts'
import { rich } from '../world/test-rich-save.ts'

/** The snow before the fort, with a full party: as much as the field ever shows. */
const field = standing('j_plains', 43, 13, 'plains_met mabreska_intro calyx_seen drift_seen', 'up')

export default {
  title: { show() {} },
  // The random player comes in by these four doors more often than by any other.
  'start-new': { show: (ui) => ui.newGame() },
  'start-new-phone': {
    show(ui) {
      ui.game = new Game({ seed: 1 })
      ui.enterField()
      ui.openMenu()
    },
  },
  'start-rich': rich(),
  'start-rich-phone': rich((ui) => ui.openMenu()),
  field: {
    ...field,
    async show(ui) {
      await field.show(ui)
      for (const hero of ['flyhusi', 'quainyk', 'dashas']) ui.game && recruit(ui.game, hero)
      ui.game?.events.splice(0)
    },
  },
} satisfies Looks
