// Whether the next battle fights by itself as this one did.
import { GLANCE, type UI } from '../../shell/ui.ts'
import type { BattleScreenState } from './state.ts'

/** Whether the battle goes on by itself, now or after the menu. */
export function keepsAuto(ui: UI): boolean {
  return !!ui.bt && (ui.bt.auto || !!ui.bt.autoLater)
}

/** Whoever has hit the wrong key can still take it back. */
export function switchAuto(bt: BattleScreenState): void {
  if (bt.autoLater) bt.autoLater = false
  else bt.auto = !bt.auto
  bt.autoWait = GLANCE
}

/** The next battle that shares this one's choice begins in the same way. */
export function keepAuto(ui: UI): void {
  const { bt } = ui
  if (!bt) return
  const on = keepsAuto(ui)
  if (bt.kind?.auto) bt.kind.auto.set(ui, on)
  else bt.autoSticky = on
}
