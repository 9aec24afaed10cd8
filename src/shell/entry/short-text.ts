// The entry for a few words of the player's own: letter pages for the mouse, and typing in either alphabet.
import { isEn } from '../../core/language.ts'
import type { UI } from '../ui.ts'
import type { TextEntry } from './dialog.ts'
import { openTextEntry } from './entry.ts'
import type { EntryPage, TextEntryOptions } from './options.ts'

const RUSSIAN = 'абвгдеёжзийклмнопрстуфхцчшщъыьэюя.,!?-:;()«»' // no English
const LATIN = 'abcdefghijklmnopqrstuvwxyz0123456789.,!?-:;('

const TEXT_PAGES: readonly EntryPage[] = [RUSSIAN, RUSSIAN.toUpperCase(), LATIN, LATIN.toUpperCase()].map((cells) => ({
  label: cells.slice(0, 3),
  grid: [...cells],
}))

const TEXT_KEY = /^[0-9A-Za-zА-Яа-яЁё .,!?:;()«»"'+=%№-]$/

const textOfKey = (_code: string, event?: KeyboardEvent): string | undefined =>
  event && TEXT_KEY.test(event.key) ? event.key : undefined

export function openShortText(
  ui: UI,
  options: Pick<TextEntryOptions, 'title' | 'submit'> & Partial<TextEntryOptions>,
): TextEntry {
  const entry = openTextEntry(ui, {
    max: 40,
    pages: TEXT_PAGES,
    cols: 11,
    read: textOfKey,
    okLabel: 'Готово',
    okSfx: 'confirm',
    closeOnOk: true,
    ...options,
  })
  if (isEn()) entry.page = TEXT_PAGES.findIndex(({ grid }) => grid[0] === LATIN[0])
  return entry
}
