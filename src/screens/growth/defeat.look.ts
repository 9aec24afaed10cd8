import type { Looks } from '../../look.ts'
import { outmatched } from './test-defeat.ts'

export default {
  'battle-lost-advice': {
    show(ui) {
      ui.game = outmatched()
      ui.drainGameEvents()
    },
    play: '1 KeyV KeyX KeyX 40',
  },
} satisfies Looks
