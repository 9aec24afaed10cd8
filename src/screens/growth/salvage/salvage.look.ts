/*
 * Builds the scenes of the salvage grid: each opens the screen on a prepared game and then plays a
 * string of keys.
 */
import type { Looks, Scene } from '../../../look.ts'
import { rich } from '../../../world/test-rich-save.ts'
import { openConeSalvage } from './screen.ts'

/** Most of a real bag is as it came from the draws. */
const salvage = (play: string): Scene =>
  rich((ui) => {
    // Resets the cones whose uid isn't a multiple of 3: 7 and 8 change, 6 stays as saved.
    for (const cone of ui.game!.state.inv.cones) if (cone.uid % 3) Object.assign(cone, { lvl: 1, asc: 0, sup: 1 })
    openConeSalvage(ui)
  }, play)

export default {
  'cone-salvage': salvage('Enter ArrowRight*2 Enter ArrowDown Enter ArrowRight 0.5'),
  'cone-salvage-all': salvage('KeyT KeyD KeyA KeyS ArrowDown*3 0.5'),
  'cone-salvage-empty': {
    show(ui) {
      ui.newGame()
      openConeSalvage(ui)
    },
    play: '0.2',
  },
  'cone-salvage-question': salvage('KeyT KeyA KeyX 0.3'),
  'cone-salvage-locks': salvage('KeyM 0.3'),
  'cone-salvage-rules': salvage('KeyI 0.3'),
} satisfies Looks
