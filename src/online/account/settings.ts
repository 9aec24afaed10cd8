// The link's settings: what others may do, and the account.
import { rect } from '../../art/shapes.ts'
import { extend } from '../../core/extend.ts'
import { C, HGT, W } from '../../shell/constants.ts'
import type { OpenScreen, Screen } from '../../shell/screen.ts'
import { shadeStage } from '../../shell/stage.ts'
import { UI } from '../../shell/ui.ts'
import type { ListItem } from '../../shell/widgets/lists.ts'
import { told } from '../link/told.ts'

interface SettingsRow extends ListItem {
  id: keyof typeof HINTS
  run(): void
}

const HINTS = {
  auto: 'Связь включается при запуске игры. Без связи игра работает как обычно.',
  link: 'Включить или выключить связь сейчас.',
  reqs: 'Кто может прислать вам запрос в друзья.',
  guests: 'Кто может зайти к вам в Rudazara, когда появятся визиты.',
  bday: 'Показывать день рождения друзьям в карточке профиля. Обычно он остаётся при вас.',
  code: 'Код переносит аккаунт на другое устройство и возвращает его после переустановки.',
  enter: 'Наберите код с другого устройства, чтобы играть под тем же UID.',
  wipe: 'Сервер сотрёт ваши данные, а UID сменится. Сохранения игры останутся.',
}

const BOX = { w: 440, h: 352 }
const ROW_H = 24
const RED = '#ff9a8a'
const GREEN = '#8fe08a'

/** What can be set now. */
function settingsRows(ui: UI): SettingsRow[] {
  const client = told.client!
  const { state, friends } = client
  const act = (run: () => void) => () => {
    run()
    ui.sfx('select')
  }
  const rows: SettingsRow[] = [
    {
      id: 'auto',
      label: 'Подключаться при запуске',
      right: client.auto() ? 'Вкл.' : 'Выкл.',
      run: act(() => client.setAuto(!client.auto())),
    },
  ]
  const linked = state === 'online' || state === 'connecting'
  rows.push({
    id: 'link',
    label: linked ? 'Отключиться' : 'Подключиться',
    run: act(() => (linked ? client.disconnect('off') : client.connect())),
  })
  if (friends) {
    const { reqs, guests } = friends.settings
    // The new value shows when the server has taken it.
    const set = (fields: object) => () => {
      if (ui.netAsk('settings', fields)) ui.sfx('select')
    }
    rows.push(
      {
        id: 'reqs',
        label: 'Запросы в друзья',
        right: reqs === 'all' ? 'От всех' : 'Ни от кого',
        run: set({ reqs: reqs === 'all' ? 'none' : 'all' }),
      },
      {
        id: 'guests',
        label: 'Гости в Экспрессе',
        right: guests === 'friends' ? 'Друзья' : 'Никто',
        run: set({ guests: guests === 'friends' ? 'none' : 'friends' }),
      },
    )
  }
  const game = ui.homeGame ?? ui.replayHome ?? ui.game
  if (game) {
    const profile = game.profile()
    const show = act(() => {
      profile.showBday = !profile.showBday
      ui.netCardDue()
    })
    rows.push({ id: 'bday', label: 'День рождения в карточке', right: profile.showBday ? 'Да' : 'Нет', run: show })
  }
  rows.push(
    { id: 'code', label: 'Показать код аккаунта', run: () => void ui.openNetCode() },
    { id: 'enter', label: 'Ввести код аккаунта', run: () => void ui.openNetCodeEntry() },
    { id: 'wipe', label: 'Удалить аккаунт', col: RED, run: () => void ui.openNetWipe() },
  )
  return rows
}

const settings = extend(UI, {
  openNetSettings(): OpenScreen<Screen & { netSettings: true }> {
    const [x, y] = [(W - BOX.w) / 2, (HGT - BOX.h) / 2]
    const screen = this.push<Screen & { netSettings: true }>({
      netSettings: true,
      name: 'net settings',
      draw: (c) => {
        const client = told.client!
        const rows = settingsRows(this)
        screen.sel = Math.min(screen.sel, rows.length - 1)
        shadeStage(this, c, 0.45)
        this.win(x, y, BOX.w, BOX.h, { title: 'Эфирная связь', alpha: 1 })
        this.closeBtn(x + BOX.w - 30, y + 8, () => this.pop())

        rect(c, 'rgba(4, 6, 26, 0.6)', x + 14, y + 18, BOX.w - 60, 44)
        this.text('UID', x + 24, y + 24, { size: 10, col: C.sub })
        this.text(client.uid(), x + 50, y + 20, { size: 18, bold: true, serif: true, col: C.gold })
        this.netBars(c, x + 24, y + 56)
        const online = client.state === 'online'
        this.text(this.netStateText(), x + 50, y + 45, { size: 11, col: online ? GREEN : C.sub })

        this.menuRows(x + 14, y + 72, BOX.w - 28, rows, screen, { rowH: ROW_H })
        const foot = y + BOX.h - 70
        rect(c, C.brassDk, x + 14, foot, BOX.w - 28, 1)
        this.wrap(HINTS[rows[screen.sel].id], BOX.w - 44, 11)
          .slice(0, 2)
          .forEach((line, i) => {
            this.text(line, x + 22, foot + 7 + 14 * i, { size: 11, col: C.sub })
          })
        this.hints(
          [
            ['↑↓', 'Выбор'],
            ['Enter', 'Нажать'],
            ['Esc', 'Назад'],
          ],
          W / 2,
          y + BOX.h - 24,
          { align: 'center' },
        )
      },
      key: (key) => {
        const rows = settingsRows(this)
        const row = rows[screen.sel]
        if (key === 'left' || key === 'right') {
          if (row?.right) row.run()
        } else this.menuKey(key, rows, screen)
      },
    })
    return screen
  },
})

type Settings = typeof settings
declare module '../../shell/ui.ts' {
  interface UI extends Settings {}
}
