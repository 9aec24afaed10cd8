// A line of a player's own words, as it was typed.
import { Cache } from '../core/cache.ts'
import { C } from './constants.ts'
import type { UI } from './ui.ts'
import type { TextStyle } from './widgets/text.ts'

export interface TypedStyle extends TextStyle {
  /** A text that is too wide loses its beginning, not its end. */
  keepEnd?: boolean
  /** Stands where the text was cut. */
  mark?: string
}

const shortened = new Cache<string>(300)

function shorten(c: CanvasRenderingContext2D, text: string, maxW: number, keepEnd: boolean, mark: string): string {
  const characters = [...text]
  let shown = text
  while (characters.length > 1 && c.measureText(shown).width > maxW) {
    characters.splice(keepEnd ? 0 : -1, 1)
    shown = keepEnd ? mark + characters.join('') : characters.join('').trimEnd() + mark
  }
  return shown
}

/** A line of a player's own words: never translated, and shortened to `maxW`. */
export function typedText(ui: UI, text: string, x: number, y: number, maxW: number, style: TypedStyle = {}): void {
  const c = ui.ctx
  const { keepEnd = false, mark = '…' } = style
  const font = ui.font(style.size ?? 12, style.bold, style.serif)
  const shown = shortened.get(`${font}|${maxW}|${keepEnd}|${mark}|${text}`, () => shorten(c, text, maxW, keepEnd, mark))
  c.textAlign = style.align ?? 'left'
  c.textBaseline = 'top'
  if (style.shadow !== false) {
    c.fillStyle = C.night
    c.fillText(shown, x + 1, y + 1)
  }
  c.fillStyle = style.col ?? C.cream
  c.fillText(shown, x, y)
}
