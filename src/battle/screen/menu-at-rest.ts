// A menu that is asked for while the battle is busy opens as soon as it rests. Auto-battle waits for it and goes on afterwards.
import { extend, wrap } from '../../core/extend.ts'
import { UI } from '../../shell/ui.ts'
import type { SubMenu } from './state.ts'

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

/** Whether the battle goes on by itself, now or after the menu. */
export function keepsAuto(ui: UI): boolean {
  return !!ui.bt && (ui.bt.auto || !!ui.bt.autoLater)
}

const rest = extend(UI, {
  /** The next battle that shares this one's choice begins in the same way. */
  keepAuto(): void {
    const { bt } = this
    if (!bt) return
    const on = keepsAuto(this)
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
