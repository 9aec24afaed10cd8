import type { Looks } from '../../look.ts'
import { outmatched } from './test-defeat.ts'

export default {
  'battle-lost-story': {
    show(ui) {
      ui.game = outmatched()
      ui.drainGameEvents()
    },
    play: '1 KeyV KeyX KeyX 40',
  },
} satisfies Looks
