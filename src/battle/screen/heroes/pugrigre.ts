// What Pugrigre steals.
import { C } from '../../../shell/constants.ts'
import { onScreen } from '../on-screen.ts'

onScreen('pugrigre', {
  events: {
    loot(ui, { u, text }) {
      ui.floatAt(u, text, C.gold, 11)
      ui.sfx('glint')
    },
  },
  holds: { loot: 0.3 },
})
