// The way to a friend's table: its code is typed in.
import { t } from '../../../../core/language.ts'
import { lumox } from '../../../../link/client.ts'
import type { TextEntry } from '../../../../shell/entry/dialog.ts'
import { openLatinEntry } from '../../../../shell/entry/entry.ts'
import type { UI } from '../../../../shell/ui.ts'
import { netMissedAt, netRejoin, netSeatWarning } from '../../net/play/way-back.ts'

const CODE_LENGTH = 4

export function openHdJoin(ui: UI): TextEntry {
  // The dialog stays open after a code is sent, because `closeOnOk` is off. `submit` only returns
  // the line to show: a refusal, or the waiting text while the answer is due.
  const entry = openLatinEntry(ui, {
    title: 'Код стола',
    max: CODE_LENGTH,
    okLabel: t('Войти', 'Join'),
    hint: 'Код из четырёх знаков: его видит хозяин стола.',
    paste: (text) => {
      // Spaces and dashes drop out before the length is checked, so "ab-3k" becomes "AB3K". Longer
      // text is turned down whole, not cut to its first four characters.
      const plain = text.toUpperCase().replace(/[^0-9A-Z]/g, '')
      return plain.length === CODE_LENGTH ? plain : ''
    },
    pasteMiss: 'В буфере обмена нет кода стола.',
    closeOnOk: false,
    submit: (code) => {
      if (code.length < CODE_LENGTH) return { ok: false, text: 'В коде четыре знака' }
      const looking = { ok: false, text: 'Ищем стол…', wait: true }
      // This comes before the seat warning: the code of the table where a seat is still held leads
      // back to that seat, and takes no new one.
      if (code === netMissedAt()) {
        netRejoin(ui)
        return looking
      }
      const warning = netSeatWarning(ui)
      if (warning) return { ok: false, text: warning }
      return lumox.client?.send('tableJoin', { code, name: ui.game!.state.name }) ? looking : { ok: false, text: 'Нет связи' }
    },
  })
  const closed = entry.onClose
  // Wraps the handler the entry already had, which still runs with the entry as `this`.
  entry.onClose = () => {
    // Another entry may have taken the field since then, and closing this one must not clear it.
    if (ui.netEntry === entry) ui.netEntry = undefined
    closed?.call(entry)
  }
  ui.netEntry = entry
  return entry
}
