// What players write about themselves, in several lines: never translated, and a word of any length stays within the width.
import { Cache } from '../../core/cache.ts'
import type { UI } from '../../shell/ui.ts'

const broken = new Cache<string[]>(300)

function breakUp(c: CanvasRenderingContext2D, text: string, maxW: number): string[] {
  const fits = (part: string): boolean => c.measureText(part).width <= maxW
  const lines: string[] = []
  let line = ''
  for (const word of text.split(' ').filter(Boolean)) {
    const longer = line ? `${line} ${word}` : word
    if (fits(longer)) {
      line = longer
      continue
    }
    if (line) lines.push(line)
    line = ''
    for (const character of word) {
      if (line && !fits(line + character)) {
        lines.push(line)
        line = ''
      }
      line += character
    }
  }
  return line ? [...lines, line] : lines
}

export function ownWords(ui: UI, text: string, maxW: number, size: number): readonly string[] {
  const font = ui.font(size)
  return broken.get(`${font}|${maxW}|${text}`, () => breakUp(ui.ctx, text, maxW))
}
