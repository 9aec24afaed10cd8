// Tags in a room that is too small for them.
import type { UI } from '../../../shell/ui.ts'
import { fitLetters, type TextStyle } from '../../../shell/widgets/text.ts'

const NUMBER = /[+−×]?\d[\d\u00a0.,]*%?/g

/** Shortens a line of tags. What is left of a number would be another one, so it goes as a whole. */
export function fitTags(ui: UI, line: string, size: number, room: number, bold?: boolean): string {
  const fitted = ui.fitText(line, size, room, bold)
  const whole = ui.fitText(line, size, Number.POSITIVE_INFINITY, bold)
  if (fitted === whole) return whole
  const end = fitted.length - 1
  const cut = [...whole.matchAll(NUMBER)].find(({ index, 0: number }) => index < end && end < index + number.length)
  return cut ? `${whole.slice(0, cut.index).replace(/[\s·]+$/, '')}.` : fitted
}

/** Writes a line of tags, on a strip of the colour `back` where there is one. */
export function drawTags(ui: UI, line: string, x: number, y: number, room: number, style: TextStyle, back?: string): void {
  const { size = 12, bold } = style
  fitLetters(ui.measure(line, size, bold) <= room, () => {
    const shown = fitTags(ui, line, size, room, bold)
    if (back) {
      ui.ctx.fillStyle = back
      ui.ctx.fillRect(x - 2, y - 1, ui.measure(shown, size, bold) + 4, size + 3)
    }
    ui.text(shown, x, y, style)
  })
}
