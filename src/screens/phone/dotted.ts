// A line as missions and messages shorten it: where `text` ends in an ellipsis, it ends in three dots.
import type { UI } from '../../shell/ui.ts'
import { clipText, fitLetters, type TextStyle } from '../../shell/widgets/text.ts'

export function dotted(ui: UI, text: string, x: number, y: number, within: number, style: TextStyle): void {
  const { size, bold, serif } = style
  fitLetters(ui.measure(text, size, bold, serif) <= within, () =>
    ui.text(clipText(ui, text, within, size, bold, serif), x, y, style),
  )
}
