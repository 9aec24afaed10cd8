// Deleting the account on the server. The saves stay.
import { t } from '../../core/language.ts'
import { lumox } from '../../link/client.ts'
import { W } from '../constants.ts'
import type { OpenScreen, Screen } from '../screen.ts'
import type { UI } from '../ui.ts'
import { paragraph } from '../widgets/paragraph.ts'
import { openAccountDialog } from './dialog.ts'

const BAD = '#ff9a8a'

export function openNetWipe(ui: UI): OpenScreen<Screen & { netWipe: true }> {
  let waiting = false
  let failure = ''
  const run = (): void => {
    if (waiting) return
    waiting = true
    lumox.client!.deleteAccount(({ ok, text = '' }) =>
      ui.handle(() => {
        waiting = false
        failure = text
        if (!ok) {
          if (!ui.screens.includes(screen)) ui.toast(text)
          return ui.sfx('deny')
        }
        ui.screens = ui.screens.filter((open) => !('netWipe' in open || 'netSettings' in open))
        ui.toast('Аккаунт удалён. Сохранения игры на месте')
        ui.sfx('confirm')
      }),
    )
  }
  const screen = openAccountDialog(
    ui,
    {
      title: 'Удалить аккаунт',
      w: 420,
      h: 196,
      sel: 1,
      buttons: ['Удалить', 'Отмена'],
      hints: [
        ['←→', 'Выбор'],
        ['Enter', 'Нажать'],
        ['Esc', 'Назад'],
      ],
      body: (_c, { x, y, w }) => {
        const uid = lumox.client!.uid()
        const text = t(
          `Сервер сотрёт запись UID ${uid}. Друзья потеряют вас из списка. В следующий раз у вас будет новый UID. Сохранения игры останутся.`,
          `The server will erase the record of UID ${uid}. Your friends will lose you from their lists. Next time you will have a new UID. Your saves will stay.`,
        )
        paragraph(ui, text, x + 24, y + 24, w - 48, 4, { step: 17 })
        const status = waiting ? 'Удаляем…' : failure
        ui.text(status, W / 2, y + 102, { size: 11, bold: true, align: 'center', col: waiting ? undefined : BAD })
      },
      yes: run,
      no: () => void ui.pop(),
    },
    { netWipe: true as const, name: 'net wipe' },
  )
  return screen
}
