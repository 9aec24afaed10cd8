// What the player lets others do, among the settings of the link.
import { lumox } from '../../link/client.ts'
import { LINK_SETTINGS, type LinkSetting } from '../../shell/link/choices.ts'
import { netAsk } from '../../shell/link/wire.ts'
import type { UI } from '../../shell/ui.ts'
import { ask } from '../../shell/widgets/question.ts'
import { playerProfile } from '../../world/profile/log.ts'
import { netCardDue } from '../presence/informing.ts'

/** Somebody is there. */
const sendHome = (ui: UI, close: () => void): void =>
  ask(ui, {
    name: 'send guests home',
    title: 'Закрыть двери?',
    text: 'Гости, которые сейчас в вашем Rudazara, отправятся домой.',
    answers: [['Закрыть', close], ['Отмена']],
    choice: true,
    sel: 1,
    still: true,
  })

LINK_SETTINGS.push((ui) => {
  const rows: LinkSetting[] = []
  const { friends } = lumox.client ?? {}
  if (friends) {
    const { reqs, guests } = friends.settings
    // The new value shows when the server has taken it.
    const set = (fields: object) => () => {
      if (netAsk(ui, 'settings', fields)) ui.sfx('select')
    }
    const close = set({ guests: 'none' })
    rows.push(
      {
        label: 'Запросы в друзья',
        hint: 'Кто может прислать вам запрос в друзья.',
        right: reqs === 'all' ? 'От всех' : 'Ни от кого',
        run: set({ reqs: reqs === 'all' ? 'none' : 'all' }),
      },
      {
        label: 'Гости в Экспрессе',
        hint: 'Кто может зайти к вам в Rudazara.',
        right: guests === 'friends' ? 'Друзья' : 'Никто',
        run: guests !== 'friends' ? set({ guests: 'friends' }) : lumox.client!.room ? () => sendHome(ui, close) : close,
      },
    )
  }
  const game = ui.homeGame ?? ui.game
  if (game) {
    const profile = playerProfile(game)
    rows.push({
      label: 'День рождения в карточке',
      hint: 'Показывать день рождения друзьям в карточке профиля. Обычно он остаётся при вас.',
      right: profile.showBday ? 'Да' : 'Нет',
      run: () => {
        profile.showBday = !profile.showBday
        netCardDue(ui)
        ui.sfx('select')
      },
    })
  }
  return rows
})
