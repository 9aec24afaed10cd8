// A friend's profile: to look at, with a way to their train, to a table, and out of the friends list.
import { inLang } from '../../core/language.ts'
import { lumox } from '../../link/client.ts'
import type { NetCard } from '../../link/messages.ts'
import { C } from '../../shell/constants.ts'
import { keptPage } from '../../shell/kept-page.ts'
import { isDirection } from '../../shell/keys.ts'
import { netAsk } from '../../shell/link/wire.ts'
import type { OpenScreen } from '../../shell/screen.ts'
import { typedText } from '../../shell/typed-text.ts'
import type { UI } from '../../shell/ui.ts'
import type { Hint } from '../../shell/widgets/marks.ts'
import { refuse } from '../../shell/widgets/question.ts'
import { type FriendEntry, liveRow } from '../friends/rows.ts'
import { SOLO_CARD } from '../friends/solo.ts'
import { cardSource, friendAgo } from '../presence/peers.ts'
import { linkPulse } from '../presence/pulse.ts'
import { agoText, statusText } from '../presence/texts.ts'
import { visitGo } from '../visits/session.ts'
import { profileCard, profileStage } from './card.ts'
import { profileFrame, profileHead, profileTab, turnProfile } from './own-profile.ts'
import { drawProfileRoom, profileStops } from './source.ts'
import { FIRST_TAB_STOP, type ProfileScreen, stopFrom, TAB_CHARS } from './stops.ts'

export interface FriendProfile extends ProfileScreen {
  row: FriendEntry
  /** The card has been seen. */
  had: boolean
  invite(): void
  remove(): void
}

const LOOK: readonly Hint[] = [
  ['←↑↓→', 'Герой'],
  ['Q E', 'Вкладка'],
]
const BACK: Hint = ['Esc', 'Назад']
const HINTS: readonly Hint[] = [...LOOK, ['I', 'Позвать'], ['Del', 'Удалить'], BACK]

const BUTTONS = {
  narrow: { x: 120, gap: 6, widths: [84, 104, 84] },
  wide: { x: 148, gap: 4, widths: [68, 92, 64] },
}

/** What the friend is doing; where that is too long, without saying first whether they are online. */
function profilePresence(ui: UI, { src: { presence = '' }, row: known }: FriendProfile, x: number, w: number): void {
  const row = liveRow(known)
  const short = row.on ? statusText(row.status) : agoText(friendAgo(row))
  const text = ui.measure(presence, 10) <= w ? presence : short
  typedText(ui, text, x, 110, w, { size: 10, col: row.on ? '#a8f0b0' : C.dim })
}

export function openFriendProfile(ui: UI, row: FriendEntry): OpenScreen<FriendProfile> {
  const { uid, solo } = row
  if (!solo) lumox.client?.send('cardOf', { uid })
  const card = (): NetCard | undefined => (solo ? SOLO_CARD : lumox.client?.cards[uid])
  const source = () => cardSource(ui, card(), liveRow(row))
  const buttons = (): void => {
    const { x, gap, widths } = BUTTONS[ui.wide() ? 'wide' : 'narrow']
    let at = x
    const actions = [
      ['В гости', () => void visitGo(ui, liveRow(row))],
      ['Позвать за стол', screen.invite],
      [screen.armed ? 'Точно?' : 'Удалить', screen.remove],
    ] as const
    actions.forEach(([label, run], i) => {
      ui.button(at, 424, widths[i], 26, label, run, { size: 10, active: i === 2 && !!screen.armed })
      at += widths[i] + gap
    })
  }
  const screen: OpenScreen<FriendProfile> = ui.push<FriendProfile>({
    name: 'friend profile',
    full: true,
    sel: FIRST_TAB_STOP,
    tab: TAB_CHARS,
    src: source(),
    row,
    had: false,
    stops: () => profileStops(ui, screen.tab),
    viewAt: (i) => {
      const { id, i: slot = 0 } = screen.stops()[i]
      return id === 'show' || id === 'comp' ? screen.src.slot(id, slot) : undefined
    },
    setTab: (i) => {
      if (i === screen.tab) return
      Object.assign(screen, { tab: i, sel: FIRST_TAB_STOP, coll: undefined })
      ui.sfx('select')
    },
    stopHit: (i) => {
      const stop = screen.stops()[i]
      if (screen.sel === i) profileFrame(ui, stop)
      ui.hit(stop.x, stop.y, stop.w, stop.h, () => {
        screen.sel = i
        ui.sfx('select')
      })
    },
    invite: () => {
      if (solo || lumox.client?.tableState() !== 'lobby') refuse(ui, 'Сначала сядьте за стол Рубежа')
      else netAsk(ui, 'invite', { uid })
    },
    remove: () => {
      if (solo) return refuse(ui)
      if (ui.sure('del') && netAsk(ui, 'unfriend', { uid })) ui.pop()
    },
    draw: keptPage(
      ui,
      (c) => {
        const has = !!card()
        if (has !== screen.had) Object.assign(screen, { had: has, coll: undefined })
        screen.src = source()
        const { name } = screen.src
        if (!drawProfileRoom(ui, c)) return
        const title = `${inLang('Профиль')}: ${name}`
        profileHead(ui, ui.wide() ? title : ui.clip(title, 240, 12, true, true), screen)
        profileStage(ui, c, screen)
        profileCard(ui, c, screen)
        const [x, w] = ui.wide() ? [ui.left + 94, 148] : [94, 88]
        profilePresence(ui, screen, x, w)
        profileTab(ui, c, screen)
        if (!has) ui.text('Загружаем карточку...', ui.wide() ? 264 : 308, 44, { size: 11, align: 'center' })
        if (!solo) buttons()
        ui.hints(solo ? [...LOOK, BACK] : HINTS, ui.left + 14, 462, { col: C.cream })
      },
      linkPulse,
    ),
    key: (key, code) => {
      if (key === 'back') ui.pop()
      else if (code === 'KeyQ' || code === 'KeyE') turnProfile(screen, code)
      else if (code === 'KeyI') screen.invite()
      else if (code === 'KeyG' && !solo) visitGo(ui, liveRow(row))
      else if (code === 'Delete') screen.remove()
      else if (isDirection(key)) {
        const stops = screen.stops().slice(FIRST_TAB_STOP)
        const to = FIRST_TAB_STOP + stopFrom(stops, screen.sel - FIRST_TAB_STOP, key)
        if (to !== screen.sel) ui.sfx('select')
        screen.sel = to
      }
    },
  })
  return screen
}
