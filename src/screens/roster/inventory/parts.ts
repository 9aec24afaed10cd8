// What the inventory and the pickers draw alike.
import { C } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'

export const NAME_STYLE = { size: 13, bold: true, serif: true, col: C.gold }

/** The window of a picker. */
export const PICKER = { x: 24, y: 22, w: 592, h: 440 }

export function drawPickerWindow(ui: UI, title: string, hints: readonly Hint[]): void {
  const { x, y, w, h } = PICKER
  ui.win(x, y, w, h, { title, alpha: 0.98 })
  ui.closeBtn(x + w - 30, y - 10, () => ui.pop())
  ui.hints(hints, x + 18, y + h - 23)
}
