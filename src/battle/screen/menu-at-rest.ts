// A menu that is asked for while the battle is busy opens as soon as it rests. Auto-battle waits for it and goes on afterwards.
import { extend, wrap } from '../../core/extend.ts'
import { UI } from '../../shell/ui.ts'
import type { SubMenu } from './state.ts'

const rest = extend(UI, {
  /** Opens this menu as soon as it can, or closes it. */
  askMenu(menu: SubMenu): void {
    const { bt } = this
    if (!bt || bt.result) return
    if (bt.sub) {
      if (bt.sub.type !== menu.type) return
      bt.sub = null
      this.sfx('cancel')
      return
    }
    bt.menuWant = menu
    if (!bt.auto) return
    bt.auto = false
    bt.autoLater = true
  },

  /** Whether the battle goes on by itself, now or after the menu. */
  keepsAuto(): boolean {
    return !!this.bt && (this.bt.auto || !!this.bt.autoLater)
  },

  /** The next battle that shares this one's choice begins in the same way. */
  keepAuto(): void {
    const { bt } = this
    if (!bt) return
    const on = this.keepsAuto()
    if (bt.kind?.auto) bt.kind.auto.set(this, on)
    else bt.autoSticky = on
  },
})

wrap(
  UI,
  'updateBattle',
  (previous) =>
    function (dt) {
      const { bt } = this
      if (bt && !bt.result && !bt.sub) {
        if (bt.menuWant) {
          if (this.takesCommands()) {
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

type Rest = typeof rest
declare module '../../shell/ui.ts' {
  interface UI extends Rest {}
}
declare module './state.ts' {
  interface BattleScreenState {
    menuWant?: SubMenu
    autoLater?: boolean
  }
}
