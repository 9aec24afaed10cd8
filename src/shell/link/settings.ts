// The link's settings: what others may do, and the account.

import { rect } from '../../art/shapes.ts'
import { lumox } from '../../link/client.ts'
import { C, HGT, W } from '../constants.ts'
import type { OpenScreen, Screen } from '../screen.ts'
import { shadeStage } from '../stage.ts'
import type { UI } from '../ui.ts'
import { menuKey, menuRows } from '../widgets/rows.ts'
import { netConnect } from './anew.ts'
import { LINK_SETTINGS, type LinkSetting } from './choices.ts'
import { openNetCode, openNetCodeEntry } from './code.ts'
import { netBars, netStateText } from './signal.ts'
import { openNetWipe } from './wipe.ts'

const BOX = { w: 440, h: 352 }
const ROW_H = 24
/** The last rows are always there. */
const ACCOUNT_ROWS = 3
const RED = '#ff9a8a'
const GREEN = '#8fe08a'

/** What can be set now. */
function settingsRows(ui: UI): LinkSetting[] {
  const client = lumox.client!
  const { state } = client
  const act = (run: () => void) => () => {
    run()
    ui.sfx('select')
  }
  const linked = state === 'online' || state === 'connecting'
  return [
    {
      label: 'Подключаться при запуске',
      hint: 'Связь включается при запуске игры. Без связи игра работает как обычно.',
      right: client.auto() ? 'Вкл.' : 'Выкл.',
      run: act(() => client.setAuto(!client.auto())),
    },
    {
      label: linked ? 'Отключиться' : 'Подключиться',
      hint: 'Включить или выключить связь сейчас.',
      run: act(() => (linked ? client.disconnect('off') : netConnect(ui))),
    },
    ...LINK_SETTINGS.flatMap((settings) => settings(ui)),
    {
      label: 'Показать код аккаунта',
      hint: 'Код переносит аккаунт на другое устройство и возвращает его после переустановки.',
      run: () => void openNetCode(ui),
    },
    {
      label: 'Ввести код аккаунта',
      hint: 'Наберите код с другого устройства, чтобы играть под тем же UID.',
      run: () => void openNetCodeEntry(ui),
    },
    {
      label: 'Удалить аккаунт',
      hint: 'Сервер сотрёт ваши данные, а UID сменится. Сохранения игры останутся.',
      col: RED,
      run: () => void openNetWipe(ui),
    },
  ]
}

export function openNetSettings(ui: UI): OpenScreen<Screen & { netSettings: true }> {
  const [x, y] = [(W - BOX.w) / 2, (HGT - BOX.h) / 2]
  let { length } = settingsRows(ui)
  /** Rows before the account's come and go with the link. What is chosen of the account stays chosen. */
  const rowsNow = (): LinkSetting[] => {
    const rows = settingsRows(ui)
    if (screen.sel >= length - ACCOUNT_ROWS) screen.sel += rows.length - length
    length = rows.length
    return rows
  }
  const screen = ui.push<Screen & { netSettings: true }>({
    netSettings: true,
    name: 'net settings',
    draw: (c) => {
      const client = lumox.client!
      const rows = rowsNow()
      shadeStage(ui, c, 0.45)
      ui.win(x, y, BOX.w, BOX.h, { title: 'Эфирная связь', alpha: 1 })
      ui.closeBtn(x + BOX.w - 30, y + 8, () => ui.pop())

      rect(c, 'rgba(4, 6, 26, 0.6)', x + 14, y + 18, BOX.w - 60, 44)
      ui.text('UID', x + 24, y + 24, { size: 10, col: C.sub })
      ui.text(client.uid(), x + 50, y + 20, { size: 18, bold: true, serif: true, col: C.gold })
      netBars(c, x + 24, y + 56)
      const online = client.state === 'online'
      ui.text(netStateText(), x + 50, y + 45, { size: 11, col: online ? GREEN : C.sub })

      menuRows(ui, x + 14, y + 72, BOX.w - 28, rows, screen, { rowH: ROW_H })
      const foot = y + BOX.h - 70
      rect(c, C.brassDk, x + 14, foot, BOX.w - 28, 1)
      ui.wrap(rows[screen.sel].hint, BOX.w - 44, 11)
        .slice(0, 2)
        .forEach((line, i) => {
          ui.text(line, x + 22, foot + 7 + 14 * i, { size: 11, col: C.sub })
        })
      ui.hints(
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
      const rows = rowsNow()
      const row = rows[screen.sel]
      if (key === 'left' || key === 'right') {
        if (row?.right) row.run()
      } else menuKey(ui, key, rows, screen)
    },
  })
  return screen
}
