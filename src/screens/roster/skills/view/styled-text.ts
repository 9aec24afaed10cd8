// Text with highlighted numbers and underlined terms, wrapped and drawn.
import type { Context } from '../../../../art/canvas.ts'
import { C } from '../../../../shell/constants.ts'
import type { UI } from '../../../../shell/ui.ts'
import { textPx } from '../../../../shell/widgets/text.ts'
import type { RichSegment } from '../model/segments.ts'

type StyledWord = RichSegment[]
export type StyledLine = StyledWord[]

const UNDERLINE = 'rgba(242, 220, 154, 0.75)'

/** A word may run over several segments. One that is wider than `maxW` stands alone. */
export function wrapStyledLines(ui: UI, segs: readonly RichSegment[], maxW: number, size = 11): StyledLine[] {
  const words: StyledWord[] = [[]]
  for (const seg of segs) {
    seg.t.split(' ').forEach((t, i) => {
      if (i) words.push([])
      if (t) words[words.length - 1].push({ ...seg, t })
    })
  }
  const blank = ui.measure(' ', size)
  const lines: StyledLine[] = []
  let taken = 0
  for (const word of words.filter((parts) => parts.length)) {
    // Numbers are drawn in bold, and take that room.
    const width = word.reduce((sum, { t, hot }) => sum + ui.measure(t, size, hot), 0)
    const fits = lines.length > 0 && taken + blank + width <= maxW
    if (fits) lines[lines.length - 1].push(word)
    else lines.push([word])
    taken = fits ? taken + blank + width : width
  }
  return lines
}

export function drawStyledLine(
  ui: UI,
  c: Context,
  line: StyledLine,
  x: number,
  y: number,
  { size = 11, bold = false, col = C.cream, hot = C.gold }: { size?: number; bold?: boolean; col?: string; hot?: string } = {},
): void {
  const blank = ui.measure(' ', size, bold)
  const underline = (from: number, width: number): void => {
    c.fillStyle = UNDERLINE
    c.fillRect(from, y + textPx(ui, size) + 1, width, 1)
  }
  let at = x
  line.forEach((word, i) => {
    if (i) {
      if (word[0].ul && line[i - 1].at(-1)?.ul) underline(at, blank)
      at += blank
    }
    for (const part of word) {
      const heavy = bold || !!part.hot
      const width = ui.measure(part.t, size, heavy)
      ui.text(part.t, at, y, { size, bold: heavy, col: part.hot ? hot : (part.col ?? col) })
      if (part.ul) underline(at, width)
      at += width
    }
  })
}
