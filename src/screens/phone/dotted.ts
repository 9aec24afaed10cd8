// A line as the phone shortens it: cut to its room, it ends in three dots.
import type { UI } from '../../shell/ui.ts'
import { clipText, fitLetters, type TextStyle } from '../../shell/widgets/text.ts'

/** As `text` with its own `within`, which ends in an ellipsis. */
export function dotted(ui: UI, text: string, x: number, y: number, within: number, style: TextStyle): void {
  const { size, bold, serif } = style
  fitLetters(ui.measure(text, size, bold, serif) <= within, () =>
    ui.text(clipText(ui, text, within, size, bold, serif), x, y, style),
  )
}
