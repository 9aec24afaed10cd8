// Why there is no link, and the button that may bring it back.
import type { PageGlobals } from '../../core/brand.ts'
import { lumox } from '../../link/client.ts'
import type { LinkState } from '../../link/lumox.ts'
import { C } from '../../shell/constants.ts'
import { netConnect } from '../../shell/link/anew.ts'
import type { UI } from '../../shell/ui.ts'
import { openUpdate } from '../../shell/update/screen.ts'
import { friendBox } from './parts.ts'

/** The desktop's own program for its modem. */
interface Host extends PageGlobals {
  appDialUp?: { selectEther(): void; open(): void }
}

const host = globalThis as Host

const LINK_TEXT: Readonly<Partial<Record<LinkState, string>>> = {
  off: 'Связь выключена',
  connecting: 'Настройка эфира...',
  modem: 'Модем отключён',
  outdated: 'Обновите игру, чтобы вернуться в эфир',
  replaced: 'Аккаунт подключился в другом месте',
  denied: 'Сервер не принял этот аккаунт',
  banned: 'Доступ закрыт',
}

const linkState = (): LinkState => lumox.client?.state ?? 'off'
const packaged = (): boolean => host.ZelkorStandalone === 'apk'

/** What may bring the link back. */
function linkButton(state: LinkState): string | undefined {
  if (state === 'connecting' || state === 'banned') return undefined
  if (state === 'modem') return host.appDialUp && 'Удалённый доступ к сети'
  if (state === 'outdated') return packaged() ? 'Обновления' : undefined
  return state === 'replaced' ? 'Подключиться здесь' : state === 'off' ? 'Подключиться' : 'Повторить'
}

export function linkAct(ui: UI): void {
  const state = linkState()
  if (state === 'outdated' && packaged()) return openUpdate(ui)
  if (state === 'modem' && host.appDialUp) {
    host.appDialUp.selectEther()
    host.appDialUp.open()
  } else if (state === 'modem' || state === 'banned' || state === 'connecting') return ui.sfx('deny')
  else if (lumox.client) netConnect(ui)
  ui.sfx('select')
}

export function drawLink(ui: UI, y: number): void {
  const state = linkState()
  const { wide, lx, lw } = friendBox(ui)
  const w = wide ? 460 : 428
  const x = Math.round(lx + (lw - w) / 2)
  const middle = x + w / 2
  ui.win(x, y, w, 120)
  const title = LINK_TEXT[state] ?? 'Нет связи с Zadavorero'
  ui.text(title, middle, y + 24, { size: 14, bold: true, serif: true, align: 'center', col: C.gold })
  if (state === 'modem') ui.text('Подключите модем в Ploxa.', middle, y + 50, { size: 11, align: 'center', col: C.sub })
  const label = linkButton(state)
  if (label) ui.button(middle - 100, y + 74, 200, 28, label, () => linkAct(ui), { active: true })
}
