// What the papers of the squad exchange have in common.
import type { UI } from '../../shell/ui.ts'
import type { TextStyle } from '../../shell/widgets/text.ts'

/** Letters on paper. */
export const ink = (size: number, col: string, style?: TextStyle): TextStyle => ({ size, col, shadow: false, ...style })

export interface Paragraph extends TextStyle {
  /** From one line to the next. */
  step: number
  most?: number
}

/** Wrapped text; returns the y below it. */
export function lines(ui: UI, text: string, x: number, y: number, w: number, style: Paragraph): number {
  const { step, most, size, bold, serif } = style
  const rows = ui.wrap(text, w, size, bold, serif).slice(0, most)
  rows.forEach((row, i) => {
    ui.text(row, x, y + i * step, style)
  })
  return y + rows.length * step
}
