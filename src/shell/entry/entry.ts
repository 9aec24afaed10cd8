// Asking the player for a short text, showing such a text as it was typed, and the clipboard.
import { Cache } from '../../core/cache.ts'
import { extend } from '../../core/extend.ts'
import { C } from '../constants.ts'
import { phoneBridge } from '../phone-bridge.ts'
import { UI } from '../ui.ts'
import type { Hint } from '../widgets/marks.ts'
import type { TextStyle } from '../widgets/text.ts'
import { TextEntry } from './dialog.ts'
import type { LatinEntryOptions, TextEntryOptions } from './options.ts'

export interface TypedStyle extends TextStyle {
  /** A text that is too wide loses its beginning, not its end. */
  keepEnd?: boolean
}

const LATIN = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789']

/** By the place of the key, so the keyboard's layout doesn't matter. */
function readLatin(code: string): string | undefined {
  if (code === 'Space' || code === 'Minus') return ''
  return /^(?:Key|Digit|Numpad)([A-Z\d])$/.exec(code)?.[1]
}

const latinHints = (pastes: boolean): readonly Hint[] => [
  ['A-Z 0-9', 'Ввод'],
  ...(pastes ? [['Ctrl+V', 'Вставить'] as const] : []),
  ['Backspace', 'Стереть'],
  ['↑↓←→', 'Сетка'],
  ['Enter', 'Нажать'],
  ['Esc', 'Назад'],
]

const shortened = new Cache<string>(300)

function shorten(c: CanvasRenderingContext2D, text: string, maxW: number, keepEnd: boolean): string {
  const characters = [...text]
  let shown = text
  while (characters.length > 1 && c.measureText(shown).width > maxW) {
    characters.splice(keepEnd ? 0 : -1, 1)
    shown = keepEnd ? `…${characters.join('')}` : `${characters.join('')}…`
  }
  return shown
}

export function openTextEntry(ui: UI, options: TextEntryOptions): TextEntry {
  return ui.push(new TextEntry(ui, options))
}

/** For codes: capitals and digits. */
export function openLatinEntry(ui: UI, options: LatinEntryOptions): TextEntry {
  const hints = latinHints(!!options.paste)
  return openTextEntry(ui, { grid: LATIN, cols: 6, read: readLatin, hints, ...options })
}

export async function copyText(text: string): Promise<void> {
  const bridge = phoneBridge()
  if (bridge?.copyText) return bridge.copyText(text)
  if (!navigator.clipboard?.writeText) throw new Error('no clipboard')
  return navigator.clipboard.writeText(text)
}

const entry = extend(UI, {
  /** A line of a player's own words: never translated, and shortened to `maxW`. */
  typedText(text: string, x: number, y: number, maxW: number, style: TypedStyle = {}): void {
    const c = this.ctx
    const { keepEnd = false } = style
    const font = this.font(style.size ?? 12, style.bold, style.serif)
    const shown = shortened.get(`${font}|${maxW}|${keepEnd}|${text}`, () => shorten(c, text, maxW, keepEnd))
    c.textAlign = style.align ?? 'left'
    c.textBaseline = 'top'
    if (style.shadow !== false) {
      c.fillStyle = C.night
      c.fillText(shown, x + 1, y + 1)
    }
    c.fillStyle = style.col ?? C.cream
    c.fillText(shown, x, y)
  },

  async clipboardText(): Promise<string> {
    const bridge = phoneBridge()
    if (bridge?.clipboardText) return String(bridge.clipboardText() ?? '')
    if (!navigator.clipboard?.readText) throw new Error('no clipboard')
    return navigator.clipboard.readText()
  },
})

type Entry = typeof entry
declare module '../ui.ts' {
  interface UI extends Entry {}
}
