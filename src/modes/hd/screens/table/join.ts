// The way to a friend's table: its code is typed in.
import { extend } from '../../../../core/extend.ts'
import { t } from '../../../../core/language.ts'
import { told } from '../../../../link/told.ts'
import type { TextEntry } from '../../../../shell/entry/dialog.ts'
import { UI } from '../../../../shell/ui.ts'

const CODE_LENGTH = 4

const join = extend(UI, {
  openHdJoin(): TextEntry {
    const entry = this.openLatinEntry({
      title: 'Код стола',
      max: CODE_LENGTH,
      okLabel: t('Войти', 'Join'),
      hint: 'Код из четырёх знаков: его видит хозяин стола.',
      paste: (text) => {
        const plain = text.toUpperCase().replace(/[^0-9A-Z]/g, '')
        return plain.length === CODE_LENGTH ? plain : ''
      },
      pasteMiss: 'В буфере обмена нет кода стола.',
      closeOnOk: false,
      submit: (code) => {
        if (code.length < CODE_LENGTH) return { ok: false, text: 'В коде четыре знака' }
        const sent = told.client?.send('tableJoin', { code, name: this.game!.state.name })
        return sent ? { ok: false, text: 'Ищем стол…', wait: true } : { ok: false, text: 'Нет связи' }
      },
    })
    const closed = entry.onClose
    entry.onClose = () => {
      if (this.netEntry === entry) this.netEntry = undefined
      closed?.call(entry)
    }
    this.netEntry = entry
    return entry
  },
})

type Join = typeof join
declare module '../../../../shell/ui.ts' {
  interface UI extends Join {}
}
