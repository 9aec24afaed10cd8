// A menu that is asked for while the battle is busy opens as soon as it rests. Auto-battle waits for it and goes on afterwards.
import { wrap } from '../../core/extend.ts'
import { UI } from '../../shell/ui.ts'
import { type SubMenu, takesCommands } from './state.ts'

/** Opens this menu as soon as it can, or closes it. */
export function askMenu(ui: UI, menu: SubMenu): void {
  const { bt } = ui
  if (!bt || bt.result) return
  if (bt.sub) {
    if (bt.sub.type !== menu.type) return
    bt.sub = null
    ui.sfx('cancel')
    return
  }
  bt.menuWant = menu
  if (!bt.auto) return
  bt.auto = false
  bt.autoLater = true
}

wrap(
  UI,
  'updateBattle',
  (previous) =>
    function (dt) {
      const { bt } = this
      if (bt && !bt.result && !bt.sub) {
        if (bt.menuWant) {
          if (takesCommands(this)) {
            bt.sub = bt.menuWant
            bt.menuWant = undefined
            this.sfx('confirm')
          }
        } else if (bt.autoLater) {
          bt.auto = true
          bt.autoLater = false
        }
      }
      previous.call(this, dt)
    },
)

declare module './state.ts' {
  interface BattleScreenState {
    menuWant?: SubMenu
    autoLater?: boolean
  }
}
