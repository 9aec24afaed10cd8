/*
 * Opens the cone page and the wearer list in set states, with the keys to play on them. Most take
 * the cone that one hero of the rich save wears.
 */
import { CONES } from '../../../core/content/cones.ts'
import type { Looks } from '../../../look.ts'
import type { UI } from '../../../shell/ui.ts'
import type { ConeItem } from '../../../world/goods.ts'
import { coneOf } from '../../../world/growth/cone-levels.ts'
import { rich } from '../../../world/test-rich-save.ts'
import { openConeView } from './view.ts'
import { openConeTarget } from './wearer.ts'

/**
 * Relies on this hero being in the save with a cone on; otherwise the looks fail on reading its
 * id.
 */
const worn = ({ game }: UI): ConeItem => coneOf(game!, game!.state.roster.dashas.cone)!
const length = (id: string): number => CONES[id].text.length + (CONES[id].desc?.length ?? 0)

export default {
  'cone-view': rich((ui) => openConeView(ui, worn(ui).id, worn(ui).uid), 'ArrowLeft 0.3'),
  'cone-view-longest': {
    show(ui) {
      ui.newGame()
      // Sorts from longest to shortest, so the first is the hardest to fit.
      openConeView(ui, Object.keys(CONES).sort((a, b) => length(b) - length(a))[0])
    },
    play: 'ArrowRight*4 ArrowDown 0.3',
  },
  'cone-view-art': rich((ui) => openConeView(ui, 'night', null, { art: true }), '0.3'),
  'cone-wearer': rich((ui) => openConeTarget(ui, worn(ui).uid), 'ArrowDown*7 0.3'),
} satisfies Looks
