// The tab on which friends are found: by their number, or among those met at a table.

import type { Context } from '../../art/canvas.ts'
import { inLang } from '../../core/language.ts'
import { clamp } from '../../core/math.ts'
import { playerName } from '../../link/clean.ts'
import { lumox } from '../../link/client.ts'
import type { PlayerRow } from '../../link/messages.ts'
import { copyText } from '../../shell/clipboard.ts'
import { C } from '../../shell/constants.ts'
import type { Key } from '../../shell/keys.ts'
import { profileUid } from '../../shell/link/signal.ts'
import { netAsk } from '../../shell/link/wire.ts'
import type { UI } from '../../shell/ui.ts'
import { paragraph } from '../../shell/widgets/paragraph.ts'
import { openFriendFind } from './find.ts'
import type { FriendsScreen } from './friends.ts'
import { friendBox, friendStub } from './parts.ts'

type AddItem = { id: 'copy' } | { id: 'enter' } | { id: 'send' } | { id: 'recent'; row: PlayerRow }

const GOOD = '#8fe08a'
const BAD = '#ff9a8a'
const MOST = { narrow: 5, wide: 8 }

const RELATION: Readonly<Record<string, string>> = {
  self: 'Это вы.',
  friend: 'Уже в друзьях.',
  out: 'Запрос уже отправлен.',
  blocked: 'В вашем чёрном списке.',
}

const wide = (ui: UI): 'wide' | 'narrow' => (ui.wide() ? 'wide' : 'narrow')

/** Whom the last search found can be asked, or answered. */
function canAsk(): boolean {
  const { ok, rel, open } = lumox.client?.found ?? {}
  return !!ok && (rel === 'in' || (rel === 'none' && !!open))
}

/** Those who are on show: nobody else can be selected. */
function addItems(ui: UI): AddItem[] {
  const recent = lumox.client?.friends?.recent.slice(0, MOST[wide(ui)]) ?? []
  return [
    { id: 'copy' },
    { id: 'enter' },
    ...(canAsk() ? [{ id: 'send' } as const] : []),
    ...recent.map((row) => ({ id: 'recent', row }) as const),
  ]
}

const idOf = (item: AddItem): string => (item.id === 'recent' ? item.row.uid : item.id)

function act(ui: UI, screen: FriendsScreen, item: AddItem): void {
  const { client } = lumox
  if (item.id === 'enter') openFriendFind(ui)
  else if (item.id === 'copy') {
    const tell = (text: string, sound: string) => () => {
      screen.note = text
      ui.sfx(sound)
    }
    copyText(profileUid()).then(tell('UID скопирован', 'select'), tell('Не вышло. Перепишите UID вручную', 'deny'))
  } else if (item.id === 'send') {
    if (!netAsk(ui, 'req', { uid: client!.found!.uid })) return
    client!.found = undefined
    ui.toast('Запрос отправлен')
    ui.sfx('confirm')
  } else if (netAsk(ui, 'req', { uid: item.row.uid })) {
    const name = playerName(item.row.name)
    ui.toast(`${inLang('Запрос отправлен')}: ${name}`)
    ui.sfx('confirm')
  }
}

function press(ui: UI, screen: FriendsScreen, item: AddItem, byKey?: boolean): void {
  if (screen.add.press(idOf(item), byKey)) act(ui, screen, item)
  else ui.sfx('select')
}

/** The boxes of the tab in either layout. */
function boxes(ui: UI) {
  const { lx, lw } = friendBox(ui)
  if (ui.wide()) {
    const w = 400
    const right = { x: lx + w + 12, w: lw - w - 12 }
    return { own: { x: lx, y: 50, w, h: 150 }, find: { x: lx, y: 218, w, h: 204 }, recent: { ...right, y: 50, h: 372 } }
  }
  const w = (lw - 12) / 2
  return {
    own: { x: lx, y: 50, w, h: 164 },
    find: { x: lx + w + 12, y: 50, w, h: 164 },
    recent: { x: lx, y: 232, w: lw, h: 194 },
  }
}

export function drawAdd(ui: UI, c: Context, screen: FriendsScreen): void {
  const items = addItems(ui)
  const { add: chosen } = screen
  chosen.follow(items.map(idOf))
  const { own, find, recent } = boxes(ui)
  const button = (item: AddItem, label: string, x: number, y: number, w: number, h = 26): void =>
    ui.button(x, y, w, h, label, () => press(ui, screen, item), { size: 11, active: chosen.has(idOf(item)) })

  ui.win(own.x, own.y, own.w, own.h, { title: 'Ваш UID' })
  const { note } = screen
  ui.text(profileUid(), own.x + own.w / 2, own.y + 22, { size: 26, bold: true, serif: true, align: 'center', col: C.gold })
  button({ id: 'copy' }, 'Копировать', own.x + own.w / 2 - 70, own.y + 62, 140)
  const col = note ? GOOD : C.sub
  const lines = ui.wrap(note ?? 'Передайте его другу: так он пришлёт запрос.', own.w - 24, 11)
  lines.slice(0, 2).forEach((line, i) => {
    ui.text(line, own.x + own.w / 2, own.y + 98 + 14 * i, { size: 11, align: 'center', col })
  })
  if (ui.wide()) {
    const modes = 'Совместный режим Рубежа и визиты на Rudazara.'
    ui.text(modes, own.x + own.w / 2, own.y + 126, { size: 10, align: 'center', col: C.dim })
  }

  ui.win(find.x, find.y, find.w, find.h, { title: 'Найти по UID' })
  button({ id: 'enter' }, 'Ввести UID', find.x + find.w / 2 - 70, find.y + 22, 140)
  drawFound(ui, c, find.x + 16, find.y + 62, find.w - 32, (label, x, y, w) => button({ id: 'send' }, label, x, y, w))

  ui.win(recent.x, recent.y, recent.w, recent.h, { title: 'Недавно вместе' })
  const met = items.filter((item) => item.id === 'recent')
  chosen.show(met.map(idOf))
  if (!met.length) {
    paragraph(
      ui,
      'Здесь появятся те, с кем вы сидели за столом Рубежа.',
      recent.x + recent.w / 2,
      recent.y + 40,
      recent.w - 40,
      99,
      { size: 11, align: 'center', col: C.dim, step: 15 },
    )
    return
  }
  const step = ui.wide() ? 43 : 35
  met.forEach((item, i) => {
    const y = recent.y + 14 + step * i
    friendStub(ui, c, item.row, `Ур. ${item.row.tl}`, recent.x + 14, y, recent.w - 140, chosen.has(idOf(item)))
    button(item, 'В друзья', recent.x + recent.w - 112, y + 5, 98, 22)
  })
}

type Place = (label: string, x: number, y: number, w: number) => void

/** What the last search brought. */
function drawFound(ui: UI, c: Context, x: number, y: number, w: number, button: Place): void {
  const { found } = lumox.client ?? {}
  const middle = { size: 11, align: 'center' } as const
  if (!found) return ui.text('Девять цифр, первая 7.', x + w / 2, y, { ...middle, col: C.sub })
  if (!found.ok) return ui.text('Такого Гробракс нет.', x + w / 2, y, { ...middle, col: BAD })
  const { stub, uid, rel } = found
  const line = `${inLang('Ур. Rarorezo')} ${stub.tl} · UID ${uid}`
  friendStub(ui, c, stub, line, x, y, w)
  if (canAsk()) return button(rel === 'in' ? 'Принять запрос' : 'Отправить запрос', x + w / 2 - 80, y + 52, 160)
  ui.text(RELATION[rel] ?? 'Не принимает запросы.', x + w / 2, y + 54, { ...middle, col: C.sub })
}

export function addKey(ui: UI, screen: FriendsScreen, key: Key | undefined): void {
  const items = addItems(ui)
  const { add } = screen
  add.follow(items.map(idOf))
  if (key === 'up' || key === 'down') {
    add.sel = clamp(add.sel + (key === 'down' ? 1 : -1), 0, items.length - 1)
    ui.sfx('select')
  } else if (key === 'ok') press(ui, screen, items[add.sel], true)
}
