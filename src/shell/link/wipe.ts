// Deleting the account on the server. The saves stay.
import { extend } from '../../core/extend.ts'
import { t } from '../../core/language.ts'
import { told } from '../../link/told.ts'
import { W } from '../constants.ts'
import type { OpenScreen, Screen } from '../screen.ts'
import { UI } from '../ui.ts'
import { paragraph } from '../widgets/paragraph.ts'
import { openAccountDialog } from './dialog.ts'

const BAD = '#ff9a8a'

const wipe = extend(UI, {
  openNetWipe(): OpenScreen<Screen & { netWipe: true }> {
    const uid = told.client!.uid()
    let waiting = false
    let failure = ''
    const run = (): void => {
      if (waiting) return
      waiting = true
      told.client!.deleteAccount(({ ok, text = '' }) =>
        this.handle(() => {
          waiting = false
          failure = text
          if (!ok) return this.sfx('deny')
          this.screens = this.screens.filter((open) => !('netWipe' in open || 'netSettings' in open))
          this.toast('Аккаунт удалён. Сохранения игры на месте')
          this.sfx('confirm')
        }),
      )
    }
    return openAccountDialog(
      this,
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
          const text = t(
            `Сервер сотрёт запись UID ${uid}. Друзья потеряют вас из списка. В следующий раз у вас будет новый UID. Сохранения игры останутся.`,
            `The server will erase the record of UID ${uid}. Your friends will lose you from their lists. Next time you will have a new UID. Your saves will stay.`,
          )
          paragraph(this, text, x + 24, y + 24, w - 48, 4, { step: 17 })
          const status = waiting ? 'Удаляем…' : failure
          this.text(status, W / 2, y + 102, { size: 11, bold: true, align: 'center', col: waiting ? undefined : BAD })
        },
        yes: run,
        no: () => void this.pop(),
      },
      { netWipe: true as const, name: 'net wipe' },
    )
  },
})

type Wipe = typeof wipe
declare module '../ui.ts' {
  interface UI extends Wipe {}
}
