// Nothing goes online before the player has read what others will see, and agreed.
import { t } from '../../core/language.ts'
import { lumox } from '../../link/client.ts'
import type { OpenScreen, Screen } from '../screen.ts'
import type { UI } from '../ui.ts'
import { paragraph } from '../widgets/paragraph.ts'
import { openAccountDialog } from './dialog.ts'
import { openNetSettings } from './settings.ts'

const CONSENT = [
  'Друзья видят ваше имя, уровень, аватар, подпись, витрину героев, заслуги, коллекции, последние успехи и то, чем вы заняты в игре. Они могут зайти в копию вашего Rudazara: там ваша команда, её наряды, ваша комната и пластинка. Кто знает ваш UID, видит имя, уровень и аватар. Вашу запись в чужой гостевой книге видят хозяин и его гости.',
  'Сохранения и почта не отправляются, а день рождения увидят только друзья и только если вы это включите. IP-адрес сервер держит в памяти и не записывает. Все свои данные можно удалить в настройках связи.',
]

const serverName = (): string => {
  try {
    return new URL(lumox.client!.url()).host
  } catch {
    return ''
  }
}

/** The link's settings, or the consent that has to come first. */
export function openNetLink(ui: UI): OpenScreen {
  return lumox.client?.hasConsent() ? openNetSettings(ui) : openNetConsent(ui, () => openNetSettings(ui))
}

export function openNetConsent(ui: UI, after?: () => void): OpenScreen {
  const host = serverName()
  const whose = /^(localhost|127\.0\.0\.1|\[::1\])(:|$)/.test(host)
    ? t('сервер на этом компьютере', 'a server on this computer')
    : t('сервер автора игры', "the game author's server")
  const server = t(
    `Эфирная связь необязательна: друзья, визиты и общий Рубеж. Она идёт через ${whose}, ${host}.`,
    `The link is optional: friends, visits and the Line together. It runs through ${whose}, ${host}.`,
  )
  const screen: OpenScreen<Screen & { netConsent: true }> = openAccountDialog(
    ui,
    {
      title: 'Эфирная связь',
      w: 480,
      h: 306,
      sel: 1,
      buttons: ['Подключиться', 'Не сейчас'],
      hints: [
        ['←→', 'Выбор'],
        ['Enter', 'Нажать'],
        ['Esc', 'Не сейчас'],
      ],
      body: (_c, { x, y, w }) => {
        let at = y + 22
        for (const text of [server, ...CONSENT]) at = paragraph(ui, text, x + 22, at, w - 44, 99, { step: 17 }) + 8
      },
      yes: () => {
        ui.drop(screen)
        lumox.client?.setConsent(true)
        if (after) after()
        else ui.sfx('confirm')
      },
      no: () => void ui.pop(),
    },
    { netConsent: true, name: 'net consent' },
  )
  return screen
}
