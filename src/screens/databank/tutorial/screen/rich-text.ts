// Text in which marked words stand out, bold and orange.
import type { Context } from '../../../../art/canvas.ts'
import { Cache } from '../../../../core/cache.ts'
import { inLang } from '../../../../core/language.ts'
import type { UI } from '../../../../shell/ui.ts'
import { fontName, type TextStyle } from '../../../../shell/widgets/text.ts'
import { TONE } from '../../screen/panels.ts'
import { HUE } from './colours.ts'

export interface MarkedLine {
  /** Neighbouring words of one kind, drawn at once; `at` is where they begin in the line. */
  runs: { words: string; hot: boolean; at: number }[]
  w: number
}

export interface MarkedStyle extends Omit<TextStyle, 'serif'> {
  lineH?: number
  /** The colour of the marked words. */
  hot?: string
  maxLines?: number
}

const broken = new Cache<MarkedLine[]>(200)

/** Gives the number of lines that the whole text needs. */
export function drawRichTutorialText(
  ui: UI,
  _c: Context,
  text: string,
  x: number,
  y: number,
  maxW: number,
  style: MarkedStyle = {},
): number {
  const { size = 10, lineH = size + 4, align = 'center', col = TONE.ink, shadow = false, bold = false, maxLines = 8 } = style
  const plain = { size, bold, col, shadow }
  const marked = { size, bold: true, col: style.hot ?? HUE.orange, shadow }
  const lines = wrapRichTutorial(ui, text, maxW, size, bold)
  lines.slice(0, maxLines).forEach(({ runs, w }, i) => {
    const left = x - (align === 'center' ? w / 2 : align === 'right' ? w : 0)
    for (const { words, hot, at } of runs) ui.text(words, left + at, y + lineH * i, hot ? marked : plain)
  })
  return lines.length
}

export function wrapRichTutorial(ui: UI, text: string, maxW: number, size: number, bold = false): MarkedLine[] {
  const shown = inLang(text)
  return broken.get(`${fontName(ui, size, bold)}|${maxW}|${shown}`, () => {
    const blank = ui.measure(' ', size, bold)
    const lines: MarkedLine[] = []
    shown.split(/<orange>(.*?)<\/orange>/s).forEach((segment, i) => {
      const hot = i % 2 === 1
      for (const word of segment.split(/\s+/).filter(Boolean)) {
        const w = ui.measure(word, size, bold || hot)
        const line = lines.at(-1)
        if (line && line.w + blank + w <= maxW) {
          const run = line.runs[line.runs.length - 1]
          if (run.hot === hot) run.words += ` ${word}`
          else line.runs.push({ words: word, hot, at: line.w + blank })
          line.w += blank + w
        } else lines.push({ runs: [{ words: word, hot, at: 0 }], w })
      }
    })
    return lines
  })
}
