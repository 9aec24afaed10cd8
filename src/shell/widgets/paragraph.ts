// Texts of several lines, and the rule between them.
import type { Context } from '../../art/canvas.ts'
import type { UI } from '../ui.ts'
import { fitLetters, type TextStyle, textPx } from './text.ts'

export function rule(c: Context, x: number, y: number, w: number): void {
  c.fillStyle = 'rgba(201, 164, 92, 0.4)'
  c.fillRect(x, y, w, 1)
}

/** A text in at most so many lines; one that had more ends in an ellipsis. */
export function linesOf(ui: UI, text: string, w: number, most: number, { size, bold, serif }: TextStyle): string[] {
  const lines = ui.wrap(text, w, size, bold, serif)
  if (lines.length <= most) return lines
  if (most < 1) return []
  return [...lines.slice(0, most - 1), ui.clip(`${lines[most - 1]} ${lines[most]}`, w, size, bold, serif)]
}

/** Draws lines of a text that is already wrapped; returns the y below them. */
export function drawLines(ui: UI, lines: readonly string[], x: number, y: number, step: number, style: TextStyle): number {
  lines.forEach((line, i) => {
    ui.text(line, x, y + i * step, style)
  })
  return y + lines.length * step
}

export interface Paragraph extends TextStyle {
  /** From line to line. */
  step?: number
}

/** Draws a text in at most so many lines; returns the y below it. */
export function paragraph(ui: UI, text: string, x: number, y: number, w: number, most: number, style: Paragraph = {}): number {
  const { size, bold, serif } = style
  return fitLetters(ui.wrap(text, w, size, bold, serif).length <= most, () => {
    const { step = textPx(ui, size ?? 12) + 2 } = style
    return drawLines(ui, linesOf(ui, text, w, most, style), x, y, step, style)
  })
}
