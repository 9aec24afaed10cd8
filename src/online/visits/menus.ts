// What a guest and a host can do on a visit: the menus, the phrases, and the question when the link stays lost.
import { extend } from '../../core/extend.ts'
import { t } from '../../core/language.ts'
import { clean, LINE_LENGTH, playerName } from '../../link/clean.ts'
import type { FriendRow, VisitPeer } from '../../link/messages.ts'
import { told } from '../../link/told.ts'
import type { OpenScreen } from '../../shell/screen.ts'
import { UI } from '../../shell/ui.ts'
import { NET } from '../train/net.ts'
import { type VisitList, type VisitRow, visitListWindow } from './list-window.ts'

type Window = OpenScreen<VisitList>

const friendOf = (uid: string): FriendRow | undefined => told.client?.friends?.list.find((row) => row.uid === uid)

const asked = (uid: string): boolean => !!told.client?.friends?.out.some((row) => row.uid === uid)

/** The host as a row of the friends list, even when the list doesn't have it. */
function hostRow({ game }: UI): FriendRow {
  const { uid, name, sign, lead } = game!.guest!
  const { gender = 'm', on = false } = told.client?.room ?? {}
  const unknown = { tl: 0, avatar: lead, fav: false, show: [], merits: [], expr: true, seenAt: performance.now() }
  return friendOf(uid) ?? { uid, name, gender, sign, on, ...unknown }
}

const OWN_TEXT = 'own'

const menus = extend(UI, {
  openVisitMenu(): Window {
    const acts: Readonly<Record<string, () => void>> = {
      go: () => this.pop(),
      say: () => {
        this.drop(screen)
        this.openVisitPhrases()
      },
      profile: () => {
        this.drop(screen)
        this.openFriendProfile(hostRow(this))
      },
      leave: () => this.visitEnd(),
    }
    const rows: VisitRow[] = [
      { id: 'go', label: 'Продолжить' },
      { id: 'say', label: 'Фраза' },
      { id: 'profile', label: 'Профиль хозяина' },
      { id: 'leave', label: 'Вернуться на свой Rudazara' },
    ]
    const screen = visitListWindow(
      this,
      { w: 300, title: 'В гостях', rows: () => rows, act: ({ id }) => acts[id]() },
      'visitMenu',
    )
    return screen
  },

  openVisitPhrases(): Window {
    const rows = (): VisitRow[] => NET.PHRASES.map((text, id) => ({ id, label: `${id + 1}. ${text}` }))
    const screen = visitListWindow(
      this,
      {
        w: 260,
        title: 'Фраза',
        hints: [
          ['1-8', 'Сказать'],
          ['Esc', 'Назад'],
        ],
        rows,
        act: ({ id }) => {
          this.drop(screen)
          this.visitSay(Number(id))
        },
      },
      'visitPhrases',
    )
    return screen
  },

  /** What can be done with somebody on the train. */
  openVisitPeer({ uid, name }: VisitPeer): Window {
    const who = playerName(name)
    const rows = (): VisitRow[] => {
      const { client } = told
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
        if (friend) this.openFriendProfile(friend)
      },
      req: () => {
        if (this.netAsk('req', { uid })) this.toast(t(`Запрос отправлен: ${who}`, `Request sent: ${who}`))
      },
      say: () => this.openVisitPhrases(),
      table: () => void this.netAsk('invite', { uid }),
    }
    const act = ({ id }: VisitRow): void => {
      this.drop(screen)
      acts[id]()
    }
    const screen = visitListWindow(this, { w: 260, title: who, rows, act }, 'visitPeer')
    return screen
  },

  openVisitSign(): Window {
    const signed = (): void => {
      this.drop(screen)
      this.toast('Запись оставлена')
    }
    const write = (): void => {
      this.openShortText({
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
          if (!told.client?.send('bookSign', { text })) return { ok: false, text: 'Нет связи' }
          signed()
          return { ok: true, text: '' }
        },
      })
    }
    const rows = (): VisitRow[] => [
      ...NET.WISHES.map((text, id) => ({ id, label: this.game?.fill(text) ?? text })),
      { id: OWN_TEXT, label: 'Свой текст...' },
    ]
    const act = ({ id }: VisitRow): void => {
      if (id === OWN_TEXT) write()
      else if (this.netAsk('bookSign', { id: Number(id) })) signed()
    }
    const screen = visitListWindow(this, { w: 400, size: 11, title: 'Запись в книге', rows, act }, 'visitSign')
    return screen
  },

  openVisitLost(): Window {
    const rows: VisitRow[] = [
      { id: 'leave', label: 'Вернуться на свой Rudazara' },
      { id: 'wait', label: 'Подождать ещё' },
    ]
    const act = ({ id }: VisitRow): void => (id === 'leave' ? this.visitEnd('Связь потеряна') : void this.pop())
    return visitListWindow(this, { w: 320, title: 'Связь не вернулась', rows: () => rows, act }, 'visitLost')
  },
})

type Menus = typeof menus
declare module '../../shell/ui.ts' {
  interface UI extends Menus {}
}
