// What a guest and a host can do on a visit: the menus, the phrases, and the question when the link stays lost.

import { inLang } from '../../core/language.ts'
import { clean, LINE_LENGTH, playerName } from '../../link/clean.ts'
import { lumox } from '../../link/client.ts'
import type { FriendRow, VisitPeer } from '../../link/messages.ts'
import { openShortText } from '../../shell/entry/short-text.ts'
import { netAsk } from '../../shell/link/wire.ts'
import type { OpenScreen } from '../../shell/screen.ts'
import type { UI } from '../../shell/ui.ts'
import { openFriendProfile } from '../profile/friend-profile.ts'
import { NET } from '../train/net.ts'
import { type VisitList, type VisitRow, visitListWindow } from './list-window.ts'
import { visitEnd } from './session.ts'

const SAY_GAP_MS = 1000

type Window = OpenScreen<VisitList>

const friendOf = (uid: string): FriendRow | undefined => lumox.client?.friends?.list.find((row) => row.uid === uid)

const asked = (uid: string): boolean => !!lumox.client?.friends?.out.some((row) => row.uid === uid)

/** The host as a row of the friends list, even when the list doesn't have it. */
function hostRow({ game }: UI): FriendRow {
  const { uid, name, sign, lead } = game!.guest!
  const { gender = 'm', on = false } = lumox.client?.room ?? {}
  const unknown = { tl: 0, avatar: lead, fav: false, show: [], merits: [], expr: true, seenAt: performance.now() }
  return friendOf(uid) ?? { uid, name, gender, sign, on, ...unknown }
}

const OWN_TEXT = 'own'

export function openVisitMenu(ui: UI): Window {
  const acts: Readonly<Record<string, () => void>> = {
    go: () => ui.pop(),
    say: () => {
      ui.drop(screen)
      openVisitPhrases(ui)
    },
    profile: () => {
      ui.drop(screen)
      openFriendProfile(ui, hostRow(ui))
    },
    leave: () => visitEnd(ui),
  }
  const rows: VisitRow[] = [
    { id: 'go', label: 'Продолжить' },
    { id: 'say', label: 'Фраза' },
    { id: 'profile', label: 'Профиль хозяина' },
    { id: 'leave', label: 'Вернуться на свой Rudazara' },
  ]
  const screen = visitListWindow(ui, { w: 300, title: 'В гостях', rows: () => rows, act: ({ id }) => acts[id]() }, 'visitMenu')
  return screen
}

export function openVisitPhrases(ui: UI): Window {
  const rows = (): VisitRow[] => NET.PHRASES.map((text, id) => ({ id, label: `${id + 1}. ${text}` }))
  const screen = visitListWindow(
    ui,
    {
      w: 260,
      title: 'Фраза',
      hints: [
        ['1-8', 'Сказать'],
        ['Esc', 'Назад'],
      ],
      rows,
      act: ({ id }) => {
        ui.drop(screen)
        visitSay(ui, Number(id))
      },
    },
    'visitPhrases',
  )
  return screen
}

/** What can be done with somebody on the train. */
export function openVisitPeer(ui: UI, { uid, name }: VisitPeer): Window {
  const who = playerName(name)
  const rows = (): VisitRow[] => {
    const { client } = lumox
    const friends = client?.friends
    const friend = friendOf(uid)
    const first = friend ? { id: 'profile', label: 'Профиль' } : { id: 'req', label: 'В друзья' }
    return [
      ...(friend || (friends && !asked(uid)) ? [first] : []),
      { id: 'say', label: 'Фраза' },
      ...(friend && client?.tableState() === 'lobby' ? [{ id: 'table', label: 'Позвать за стол' }] : []),
    ]
  }
  const acts: Readonly<Record<string, () => void>> = {
    profile: () => {
      const friend = friendOf(uid)
      if (friend) openFriendProfile(ui, friend)
    },
    req: () => {
      if (netAsk(ui, 'req', { uid })) ui.toast(`${inLang('Запрос отправлен')}: ${who}`)
    },
    say: () => openVisitPhrases(ui),
    table: () => void netAsk(ui, 'invite', { uid }),
  }
  const act = ({ id }: VisitRow): void => {
    ui.drop(screen)
    acts[id]()
  }
  const screen = visitListWindow(ui, { w: 260, title: who, asks: !friendOf(uid), rows, act }, 'visitPeer')
  return screen
}

export function openVisitSign(ui: UI): Window {
  const signed = (): void => {
    ui.drop(screen)
    ui.toast('Запись оставлена')
  }
  const write = (): void => {
    openShortText(ui, {
      title: 'Запись в книге',
      hint: 'До 40 знаков. Запись видят хозяин и его гости.',
      hints: [
        ['Буквы', 'Ввод'],
        ['Backspace', 'Стереть'],
        ['←↑↓→', 'Сетка'],
        ['Enter', 'Нажать'],
        ['Esc', 'Назад'],
      ],
      submit: (typed) => {
        const text = clean(typed, LINE_LENGTH)
        if (!text) return { ok: false, text: 'Пустую запись не оставить.' }
        if (!lumox.client?.send('bookSign', { text })) return { ok: false, text: 'Нет связи' }
        signed()
        return { ok: true, text: '' }
      },
    })
  }
  const rows = (): VisitRow[] => [
    ...NET.WISHES.map((text, id) => ({ id, label: ui.game?.fill(text) ?? text, twice: true })),
    { id: OWN_TEXT, label: 'Свой текст...' },
  ]
  const act = ({ id }: VisitRow): void => {
    if (id === OWN_TEXT) write()
    else if (netAsk(ui, 'bookSign', { id: Number(id) })) signed()
  }
  const screen = visitListWindow(ui, { w: 400, size: 11, title: 'Запись в книге', asks: true, rows, act }, 'visitSign')
  return screen
}

export function openVisitLost(ui: UI): Window {
  const rows: VisitRow[] = [
    { id: 'leave', label: 'Вернуться на свой Rudazara' },
    { id: 'wait', label: 'Подождать ещё' },
  ]
  const act = ({ id }: VisitRow): void => (id === 'leave' ? visitEnd(ui, 'Связь потеряна') : void ui.pop())
  return visitListWindow(ui, { w: 320, title: 'Связь не вернулась', asks: true, rows: () => rows, act }, 'visitLost')
}

/** Says one of the phrases. The bubble comes when the server has passed it on. */
function visitSay(ui: UI, id: number): void {
  const now = performance.now()
  if (now - (ui.visitSayAt ?? Number.NEGATIVE_INFINITY) < SAY_GAP_MS || !lumox.client?.send('visitSay', { id })) {
    ui.sfx('deny')
    return
  }
  ui.visitSayAt = now
}
