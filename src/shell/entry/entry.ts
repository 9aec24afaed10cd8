// Asking the player for a short text.
import type { UI } from '../ui.ts'
import type { Hint } from '../widgets/marks.ts'
import { TextEntry } from './dialog.ts'
import type { LatinEntryOptions, TextEntryOptions } from './options.ts'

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

export function openTextEntry(ui: UI, options: TextEntryOptions): TextEntry {
  return ui.push(new TextEntry(ui, options))
}

/** For codes: capitals and digits. */
export function openLatinEntry(ui: UI, options: LatinEntryOptions): TextEntry {
  const hints = latinHints(!!options.paste)
  return openTextEntry(ui, { grid: LATIN, cols: 6, read: readLatin, hints, ...options })
}
