// What the inventory and the pickers draw alike.
import { C } from '../../../shell/constants.ts'
import type { Screen } from '../../../shell/screen.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'

export const NAME_STYLE = { size: 13, bold: true, serif: true, col: C.gold }

/** The window of a picker. */
export const PICKER = { x: 24, y: 22, w: 592, h: 440 }

/** Hints of which those for a single letter can be clicked in place of the key. */
export function drawKeyHints(ui: UI, screen: Screen, hints: readonly Hint[], x: number, y: number): void {
  let at = x
  for (const hint of hints) {
    const end = ui.hints([hint], at, y)
    if (/^[A-Z]$/.test(hint[0])) ui.hit(at, y - 3, end - at - 8, 19, () => screen.key?.(undefined, `Key${hint[0]}`))
    at = end
  }
}

export function drawPickerWindow(ui: UI, screen: Screen, title: string, hints: readonly Hint[]): void {
  const { x, y, w, h } = PICKER
  ui.win(x, y, w, h, { title, alpha: 0.98 })
  ui.closeBtn(x + w - 30, y - 10, () => ui.pop())
  drawKeyHints(ui, screen, hints, x + 18, y + h - 23)
}
