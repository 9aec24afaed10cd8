// The account's code: shown, to be typed in elsewhere, and taken from another device.
import { rect } from '../../art/shapes.ts'
import { t } from '../../core/language.ts'
import { readCode } from '../../link/account.ts'
import { lumox } from '../../link/client.ts'
import { copyText } from '../clipboard.ts'
import { C, W } from '../constants.ts'
import type { TextEntry } from '../entry/dialog.ts'
import { openLatinEntry } from '../entry/entry.ts'
import type { EntryResult } from '../entry/result.ts'
import type { OpenScreen, Screen } from '../screen.ts'
import { typedText } from '../typed-text.ts'
import type { UI } from '../ui.ts'
import { paragraph } from '../widgets/paragraph.ts'
import { openAccountDialog } from './dialog.ts'

const CODE_LENGTH = 25
const WARNING =
  'Кто знает этот код, тот входит под вашим UID. Не показывайте его другим. Буквы и цифры набираются без пробелов и дефисов.'
const GOOD = '#8fe08a'
const BAD = '#ff9a8a'

/** Whoever takes a picture of the game can have this screen removed first. */
function guardCodeScreen<S extends Screen>(ui: UI, screen: S): S {
  const { client } = lumox
  if (!client) return screen
  const closed = screen.onClose
  const hide = (): void => {
    ui.drop(screen)
    screen.onClose?.()
    ui.render()
  }
  client.codeScreen = hide
  screen.onClose = () => {
    if (client.codeScreen === hide) client.codeScreen = undefined
    closed?.call(screen)
  }
  return screen
}

/** The server has looked at a code. */
function netCodeAnswered(ui: UI, entry: TextEntry, result: EntryResult): void {
  const open = ui.screens.includes(entry)
  if (result.ok && open) {
    ui.drop(entry)
    entry.onClose()
  }
  if (result.ok || !open) ui.toast(result.text)
  else entry.note = result
  ui.sfx(result.ok ? 'chest' : 'deny')
}

export function openNetCode(ui: UI): OpenScreen<Screen & { netCode: true }> {
  const [uid, ...groups] = lumox.client!.code().split('-')
  let note: EntryResult | undefined
  const tell = (ok: boolean, text: string): void => {
    if (!ui.screens.includes(screen)) return
    note = { ok, text }
    ui.sfx(ok ? 'select' : 'deny')
  }
  const screen = openAccountDialog(
    ui,
    {
      title: 'Код аккаунта',
      w: 440,
      h: 246,
      sel: 0,
      buttons: ['Скопировать', 'Закрыть'],
      hints: [
        ['←→', 'Выбор'],
        ['Enter', 'Нажать'],
        ['Esc', 'Назад'],
      ],
      body: (c, { x, y, w }) => {
        rect(c, '#04061a', x + 30, y + 24, w - 60, 58)
        ui.frameLine(x + 30, y + 24, w - 60, 58, C.brassHi)
        const style = { bold: true, align: 'center' } as const
        typedText(ui, uid, W / 2, y + 31, w - 70, { ...style, size: 16, col: C.gold })
        typedText(ui, groups.join(' - '), W / 2, y + 55, w - 70, { ...style, size: 16 })
        paragraph(ui, WARNING, x + 30, y + 94, w - 60, 3, { step: 17, col: C.sub })
        if (note) ui.text(note.text, W / 2, y + 156, { ...style, size: 11, col: note.ok ? GOOD : BAD })
      },
      yes: () =>
        void copyText(uid + groups.join('')).then(
          () => tell(true, 'Код скопирован'),
          () => tell(false, 'Не вышло. Перепишите код вручную'),
        ),
      no: () => void ui.pop(),
    },
    { netCode: true as const, name: 'net code' },
  )
  return guardCodeScreen(ui, screen)
}

export function openNetCodeEntry(ui: UI): TextEntry {
  let warnedOf = ''
  const submit = (typed: string): EntryResult => {
    const client = lumox.client!
    const { confirmed } = client.account()
    const uid = client.uid()
    const other = readCode(typed)?.uid ?? uid
    if (confirmed && !client.forgotten && other !== uid && other !== warnedOf) {
      warnedOf = entry.armed = other
      const text = t(
        `К UID ${uid} вернёт только его код. Ещё раз: сменить аккаунт`,
        `Only its code leads back to UID ${uid}. Once more: change accounts`,
      )
      return { ok: false, text }
    }
    let now: EntryResult | undefined
    let waiting = false
    client.useCode(typed, ({ ok, text = '' }) => {
      if (waiting) ui.handle(() => netCodeAnswered(ui, entry, { ok, text }))
      else now = { ok, text }
    })
    waiting = !now
    return now ?? { ok: false, text: 'Проверяем код…', wait: true }
  }
  const entry: TextEntry & Pick<Screen, 'armed'> = openLatinEntry(ui, {
    title: 'Код аккаунта',
    max: CODE_LENGTH,
    okLabel: 'Подтвердить',
    hint: 'Латиница и цифры, без пробелов и дефисов.',
    paste: (text) => {
      const plain = text.toUpperCase().replace(/[^0-9A-Z]/g, '')
      return plain.length === CODE_LENGTH ? plain : ''
    },
    pasteMiss: 'В буфере обмена нет кода аккаунта.',
    submit,
  })
  return guardCodeScreen(ui, entry)
}
