// The friends screen: the list with what everybody is doing, and the tab on which new friends are found.
import type { Context } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { inLang, t } from '../../core/language.ts'
import { lumox } from '../../link/client.ts'
import { C } from '../../shell/constants.ts'
import { kept } from '../../shell/kept.ts'
import { keptPage } from '../../shell/kept-page.ts'
import { openNetConsent } from '../../shell/link/consent.ts'
import { netBars, profileUid } from '../../shell/link/signal.ts'
import type { OpenScreen, Screen } from '../../shell/screen.ts'
import type { UI } from '../../shell/ui.ts'
import { Chosen } from '../../shell/widgets/chosen.ts'
import type { ScrollState } from '../../shell/widgets/lists.ts'
import type { Hint } from '../../shell/widgets/marks.ts'
import { linkPulse } from '../presence/pulse.ts'
import { addKey, drawAdd } from './add-tab.ts'
import { drawList, listKey } from './list-tab.ts'
import { friendBox, friendGround } from './parts.ts'
import { type FriendEntry, SORTS, sortRows } from './rows.ts'
import { SOLO } from './solo.ts'

export interface FriendsScreen extends Screen {
  friends: true
  /** 0 is the list, 1 the search. */
  tab: number
  /** Who is chosen of the list, and what of the search. */
  list: Chosen
  add: Chosen
  /** The first visible row of the list. */
  scroll: ScrollState
  /** How copying the own number went. */
  note?: string
  rows(): readonly FriendEntry[]
}

const TABS = ['Мои друзья', 'Добавить']
const LIST_HINTS: readonly Hint[] = [
  ['↑↓', 'Выбор'],
  ['Enter', 'Действия'],
  ['G', 'В гости'],
  ['F', 'Избранное'],
  ['V', 'Профиль'],
  ['Q E', 'Вкладка'],
  ['Esc', 'Назад'],
]
const ADD_HINTS: readonly Hint[] = [
  ['↑↓', 'Выбор'],
  ['Enter', 'Нажать'],
  ['Q E', 'Вкладка'],
  ['Esc', 'Назад'],
]

function friendList(ui: UI): FriendEntry[] {
  return [SOLO, ...sortRows(lumox.client?.friends?.list ?? [], (ui.friendSort ?? 0) % SORTS.length)]
}

function friendsHead(ui: UI, c: Context, tab: number, turn: (to: number) => void): void {
  const { lx, rx } = friendBox(ui)
  const { list = [], max = 100 } = lumox.client?.friends ?? {}
  Gfx.menuIcon(c, 'friends', lx, 8, 22, C.gold)
  const after = lx + 30 + ui.plate(lx + 28, 10, 'Друзья') + 10
  TABS.forEach((label, i) => {
    ui.button(after + 112 * i, 8, 108, 22, label, () => turn(i), { size: 11, active: i === tab })
  })
  const count = `${inLang('Мои друзья')}: ${list.length}/${max}`
  ui.text(count, rx - 32, 13, { size: 11, align: 'right', col: C.sub })
  ui.closeBtn(rx - 22, 8, () => ui.pop())
}

/** The own number, the state of the link, and the keys. */
function friendsFoot(ui: UI, c: Context, hints: readonly Hint[]): void {
  const { lx, rx } = friendBox(ui)
  const { state, rtt } = lumox.client ?? {}
  c.fillStyle = 'rgba(4, 6, 20, 0.6)'
  c.fillRect(ui.left, 434, ui.vw, 20)
  ui.text(`UID ${profileUid()}`, lx, 438, { size: 11, bold: true, col: C.gold })
  netBars(c, rx - 20, 450)
  ui.hints(hints, lx, 462)
  if (state !== 'online') return
  const signal = rtt === undefined ? inLang('На связи') : t(`${Math.round(rtt)} мс`, `${Math.round(rtt)} ms`)
  ui.text(signal, rx - 28, 439, { size: 10, align: 'right', col: C.sub })
}

export function openFriends(ui: UI, tab = 0): OpenScreen | undefined {
  const { client } = lumox
  if (!client) {
    ui.sfx('deny')
    return undefined
  }
  if (!client.hasConsent()) return openNetConsent(ui, () => void openFriends(ui, tab))
  if (client.state === 'off') client.connect()
  const turn = (to: number): void => {
    if (to === screen.tab) return
    screen.tab = to
    ui.sfx('select')
  }
  const screen: OpenScreen<FriendsScreen> = ui.push<FriendsScreen>({
    friends: true,
    name: 'friends',
    full: true,
    tab,
    list: new Chosen(),
    add: new Chosen(),
    scroll: {},
    // One invitation comes up where another was answered.
    instead: () => (screen.tab ? undefined : client.activeInvites()[0]),
    get asks(): boolean {
      return !!screen.instead?.()
    },
    rows: kept(
      ui,
      () => friendList(ui),
      () => client.state,
    ),
    draw: keptPage(
      ui,
      (c) => {
        friendGround(ui, c)
        friendsHead(ui, c, screen.tab, turn)
        if (screen.tab) drawAdd(ui, c, screen)
        else drawList(ui, c, screen)
        friendsFoot(ui, c, screen.tab ? ADD_HINTS : LIST_HINTS)
      },
      linkPulse,
    ),
    key: (key, code) => {
      if (key === 'back') ui.pop()
      else if (code === 'KeyQ' || code === 'KeyE') turn(1 - screen.tab)
      else if (screen.tab) addKey(ui, screen, key)
      else listKey(ui, screen, key, code)
    },
  })
  return screen
}

declare module '../../shell/ui.ts' {
  interface UI {
    /** The order of the friends list; kept while the program runs. */
    friendSort?: number
  }
}
