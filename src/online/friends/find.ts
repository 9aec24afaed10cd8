// Looking for a player by their number.
import { lumox } from '../../link/client.ts'
import { isUid } from '../../link/messages.ts'
import type { TextEntry } from '../../shell/entry/dialog.ts'
import { openTextEntry } from '../../shell/entry/entry.ts'
import type { UI } from '../../shell/ui.ts'

const DIGITS = [...'1234567890']

/** Letters neither type nor move in the grid. */
export function digitOfKey(code: string): string | undefined {
  const digit = /^(?:Digit|Numpad)(\d)$/.exec(code)
  return digit ? digit[1] : /^(?:Key[A-Z]|Space|Minus)$/.test(code) ? '' : undefined
}

/** The number in a pasted text, if there is one. */
export const uidIn = (text: string): string => /(?<!\d)7\d{8}(?!\d)/.exec(text)?.[0] ?? ''

export function openFriendFind(ui: UI): TextEntry {
  return openTextEntry(ui, {
    title: 'UID друга',
    max: 9,
    grid: DIGITS,
    cols: 5,
    read: digitOfKey,
    okLabel: 'Найти',
    okSfx: 'confirm',
    closeOnOk: true,
    hint: 'Девять цифр, первая 7.',
    hints: [
      ['0-9', 'Ввод'],
      ['Ctrl+V', 'Вставить'],
      ['Backspace', 'Стереть'],
      ['↑↓←→', 'Сетка'],
      ['Enter', 'Нажать'],
      ['Esc', 'Назад'],
    ],
    paste: uidIn,
    pasteMiss: 'В буфере обмена нет UID.',
    submit: (uid) => {
      if (!isUid(uid)) return { ok: false, text: 'UID: девять цифр, первая 7.' }
      const { client } = lumox
      if (!client?.send('find', { uid })) return { ok: false, text: 'Нет связи' }
      client.found = undefined
      return { ok: true, text: '' }
    },
  })
}
