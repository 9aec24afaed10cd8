// A battle of the range on the battle screen: its menus open when it comes to rest, it begins anew, and it leads back to the table.
import { extend } from '../../../../core/extend.ts'
import { UI } from '../../../../shell/ui.ts'

export function rangeToTable(ui: UI): void {
  ui.keepAuto()
  ui.game!.dropBattle()
  ui.lastBattle = undefined
  ui.mode = 'field'
  ui.openRangeTable()
}

const flow = extend(UI, {
  /** Begins the fight again, with a seed or as the conditions say. What was fought so far isn't entered. */
  rangeRestart(seed?: number): void {
    this.keepAuto()
    this.game!.dropBattle()
    this.lastBattle = undefined
    this.game!.rangeFight(seed)
    this.drainGameEvents()
  },

  /** Opens a menu as soon as the battle can wait for it, or closes it. */
  rangeAsk(type: 'range' | 'pause'): void {
    this.askMenu({ type, sel: 0, skill: 0 })
  },
})

type Flow = typeof flow
declare module '../../../../shell/ui.ts' {
  interface UI extends Flow {}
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
