/*
 * Lists named views of the inventory and its pickers, each with the way to open it. Most start
 * from the well-stocked save of `rich` and then press keys to reach a certain selection. The empty
 * ones start from a new game through `fresh`.
 */
import type { Looks } from '../../../look.ts'
import type { UI } from '../../../shell/ui.ts'
import { rich } from '../../../world/test-rich-save.ts'
import { openConePick } from './cone-pick.ts'
import { openRelicPick } from './relic-pick.ts'
import { openInventory } from './screen.ts'
import { useKaiskynSupFlow } from './use-flow.ts'

/**
 * A new game has nothing to list, which brings up the empty texts. The game must be started before
 * `open`, as the pickers need one.
 */
const fresh = (open: (ui: UI) => unknown) => ({
  show(ui: UI) {
    ui.newGame()
    open(ui)
  },
})

/**
 * The number given to `openInventory` is the index of a tab, and the one given to `openRelicPick`
 * that of a slot.
 */
export default {
  'inventory-food': rich((ui) => void openInventory(ui, 0), 'ArrowRight*3 0.3'),
  'inventory-materials': rich((ui) => void openInventory(ui, 2), 'ArrowDown*5 0.3'),
  'inventory-relics': rich((ui) => void openInventory(ui, 3), 'KeyS*2 KeyD ArrowDown*2 0.3'),
  'inventory-split': rich((ui) => void openInventory(ui, 3), 'ArrowDown*3 KeyX 0.3'),
  'inventory-cones': rich((ui) => void openInventory(ui, 4), 'ArrowDown*5 0.3'),
  'inventory-keys': rich((ui) => void openInventory(ui, 5), 'ArrowDown*2 0.3'),
  'inventory-empty': fresh((ui) => openInventory(ui, 3)),
  'inventory-use': rich((ui) => void openInventory(ui, 1), 'Enter ArrowDown*2 0.3'),
  'inventory-superimposer': rich((ui) => useKaiskynSupFlow(ui), 'ArrowDown 0.3'),
  'pick-cone': rich((ui) => openConePick(ui, 'dashas'), 'ArrowRight*2 0.3'),
  'pick-cone-foreign': rich((ui) => openConePick(ui, 'dashas'), 'ArrowLeft 0.3'),
  'pick-cone-none': fresh((ui) => openConePick(ui, 'grobrax')),
  'pick-relic': rich((ui) => openRelicPick(ui, 'dashas', 2), 'ArrowDown*40 KeyV 0.3'),
  'pick-relic-planar': rich((ui) => openRelicPick(ui, 'dashas', 4), 'ArrowUp*9 0.3'),
  'pick-relic-none': fresh((ui) => openRelicPick(ui, 'grobrax', 5)),
} satisfies Looks
