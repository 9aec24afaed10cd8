// Friend requests, those that came and those that went out.
import type { Context } from '../../art/canvas.ts'
import { rect } from '../../art/shapes.ts'
import { clamp } from '../../core/math.ts'
import { lumox } from '../../link/client.ts'
import type { PlayerRow } from '../../link/messages.ts'
import { C, SCROLL_W } from '../../shell/constants.ts'
import { keptPage } from '../../shell/kept-page.ts'
import { netAsk } from '../../shell/link/wire.ts'
import type { OpenScreen, Screen } from '../../shell/screen.ts'
import type { UI } from '../../shell/ui.ts'
import type { ScrollState } from '../../shell/widgets/lists.ts'
import type { Hint } from '../../shell/widgets/marks.ts'
import { linkPulse } from '../presence/pulse.ts'
import { friendBox, friendGround, friendStub } from './parts.ts'

export interface FriendRequests extends Screen {
  friendRequests: true
  /** 0 came in, 1 went out. */
  col: number
}

const COLUMNS = [
  { list: 'in', title: 'Входящие', none: 'Запросов нет.' },
  { list: 'out', title: 'Исходящие', none: 'Вы никого не звали.' },
] as const
const MOST = 8
const ROW_H = 45
const TOP = 38
const LIST_Y = TOP + 22

const HINTS: readonly Hint[] = [
  ['←→', 'Столбец'],
  ['↑↓', 'Выбор'],
  ['Enter', 'Принять или отменить'],
  ['X', 'Отказать'],
  ['Esc', 'Назад'],
]

const rowsOf = (col: number): readonly PlayerRow[] => lumox.client?.friends?.[COLUMNS[col].list] ?? []

export function openFriendRequests(ui: UI): OpenScreen<FriendRequests> {
  const scrolls: ScrollState[] = [{}, {}]
  const answer = (yes: boolean): void => {
    const row = rowsOf(screen.col)[screen.sel]
    if (!row) return ui.sfx('deny')
    const { uid } = row
    const sent = screen.col ? netAsk(ui, 'cancelReq', { uid }) : netAsk(ui, 'answer', { uid, yes })
    if (sent) ui.sfx(yes && !screen.col ? 'confirm' : 'cancel')
  }
  const column = (c: Context, col: number, x: number, w: number): void => {
    const { title, none } = COLUMNS[col]
    const rows = rowsOf(col)
    const scroll = scrolls[col]
    const own = col === screen.col
    ui.win(x, TOP, w, 396, { title: `${ui.clip(title, w, 12)} ${rows.length}` })
    if (!rows.length) ui.text(none, x + w / 2, TOP + 40, { size: 11, align: 'center', col: C.dim })
    const top = ui.listTop(scroll, own ? screen.sel : (scroll.sel ?? 0), rows.length, MOST)
    const barred = rows.length > MOST
    const room = w - 16 - (barred ? SCROLL_W + 4 : 0)
    ui.wheelZone(x, LIST_Y, w, MOST * ROW_H, (step) => {
      scroll.top = top + step
    })
    if (barred) ui.scrollBar(x + w - SCROLL_W - 8, LIST_Y, MOST * ROW_H - 2, scroll, rows.length, MOST)
    rows.slice(top, top + MOST).forEach((row, k) => {
      const i = top + k
      const y = LIST_Y + ROW_H * k
      const lit = own && i === screen.sel
      const press = (yes: boolean) => () => {
        screen.col = col
        screen.sel = i
        answer(yes)
      }
      rect(c, lit ? 'rgba(242, 220, 154, 0.2)' : 'rgba(255, 255, 255, 0.04)', x + 8, y, room, ROW_H - 3)
      if (lit) ui.frameLine(x + 8, y, room, ROW_H - 3, C.brassHi)
      const [first, second] = [x + 8 + room - 142, x + 8 + room - 70]
      const end = col ? second - 8 : first
      const level = `Ур. ${row.tl}`
      const line = ui.wide() ? `${level} · UID ${row.uid}` : level
      friendStub(ui, c, row, line, x + 14, y + 5, end - x - 18, lit)
      ui.hit(x + 8, y, end - x - 12, ROW_H - 3, () => {
        Object.assign(screen, { col, sel: i })
        ui.sfx('select')
      })
      if (col) ui.button(second - 8, y + 10, 74, 22, 'Отменить', press(false), { size: 10 })
      else {
        ui.button(first, y + 10, 68, 22, 'Принять', press(true), { size: 10, active: lit })
        ui.button(second, y + 10, 66, 22, 'Отказать', press(false), { size: 10 })
      }
    })
  }
  const screen = ui.push<FriendRequests>({
    friendRequests: true,
    name: 'friend requests',
    full: true,
    col: 0,
    draw: keptPage(
      ui,
      (c) => {
        screen.sel = clamp(screen.sel, 0, Math.max(0, rowsOf(screen.col).length - 1))
        const { wide, lx, rx } = friendBox(ui)
        const [w, step] = wide ? [410, 420] : [304, 312]
        friendGround(ui, c)
        ui.plate(lx, 8, 'Запросы')
        ui.closeBtn(rx - 22, 6, () => ui.pop())
        COLUMNS.forEach((_, col) => {
          column(c, col, lx + step * col, w)
        })
        ui.hints(HINTS, lx, 462)
      },
      linkPulse,
    ),
    key: (key, code) => {
      if (key === 'back') ui.pop()
      else if (key === 'left' || key === 'right') {
        Object.assign(screen, { col: 1 - screen.col, sel: 0 })
        ui.sfx('select')
      } else if (code === 'KeyX') {
        if (!screen.col) answer(false)
      } else if (key === 'ok') answer(true)
      else ui.listNav(screen, key, rowsOf(screen.col).length)
    },
  })
  return screen
}
