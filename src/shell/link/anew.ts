// The way back online, and the question that comes first when the server has lost the account.
import { t } from '../../core/language.ts'
import { lumox } from '../../link/client.ts'
import type { UI } from '../ui.ts'
import { paragraph } from '../widgets/paragraph.ts'
import { openAccountDialog } from './dialog.ts'

/** Whatever button connects. */
export function netConnect(ui: UI): void {
  const client = lumox.client!
  if (!client.forgotten) return client.connect()
  const uid = client.uid()
  const screen = openAccountDialog(
    ui,
    {
      title: 'Новый аккаунт',
      w: 420,
      h: 180,
      sel: 1,
      buttons: ['Завести заново', 'Не сейчас'],
      hints: [
        ['←→', 'Выбор'],
        ['Enter', 'Нажать'],
        ['Esc', 'Назад'],
      ],
      body: (_c, { x, y, w }) => {
        const text = t(
          `Сервер больше не узнаёт вас по UID ${uid}. Можно завести аккаунт заново. Друзей тогда придётся позвать ещё раз. Сохранения игры останутся.`,
          `The server no longer knows you by UID ${uid}. You can begin the account anew, and will have to ask your friends again. Your saves will stay.`,
        )
        paragraph(ui, text, x + 24, y + 24, w - 48, 4, { step: 17 })
      },
      yes: () => {
        ui.drop(screen)
        client.renew()
        ui.sfx('confirm')
      },
      no: () => void ui.pop(),
    },
    { name: 'net anew' },
  )
}
