// A battle of the range on the battle screen: its menus open when it comes to rest, it begins anew, and it leads back to the table.

import { keepAuto } from '../../../../battle/screen/auto.ts'
import { askMenu } from '../../../../battle/screen/menu-at-rest.ts'
import type { UI } from '../../../../shell/ui.ts'
import { dropBattle } from '../../../../world/battles/ending.ts'
import { openRangeTable } from '../table.ts'

export function rangeToTable(ui: UI): void {
  keepAuto(ui)
  dropBattle(ui.game!)
  ui.lastBattle = undefined
  ui.mode = 'field'
  openRangeTable(ui)
}

/** Begins the fight again, with a seed or as the conditions say. What was fought so far isn't entered. */
export function rangeRestart(ui: UI, seed?: number): void {
  keepAuto(ui)
  dropBattle(ui.game!)
  ui.lastBattle = undefined
  ui.game!.rangeFight(seed)
  ui.drainGameEvents()
}

/** Opens a menu as soon as the battle can wait for it, or closes it. */
export function rangeAsk(ui: UI, type: 'range' | 'pause'): void {
  askMenu(ui, { type, sel: 0, skill: 0 })
}

declare module '../../../../battle/screen/state.ts' {
  interface SubMenuTypes {
    /** What can be changed in a battle of the training range. */
    range: true
  }
  interface SubMenu {
    /** The skill that the range's panel would give to a foe. */
    skill?: number
  }
}
