// The host's list of what guests wrote: entries can be taken out, and their writers blocked.

import type { Context } from '../../art/canvas.ts'
import { rect } from '../../art/shapes.ts'
import { wrap } from '../../core/extend.ts'
import { inLang, t } from '../../core/language.ts'
import { lumox } from '../../link/client.ts'
import type { BookEntry } from '../../link/messages.ts'
import { C, W } from '../../shell/constants.ts'
import { netAsk } from '../../shell/link/wire.ts'
import type { OpenScreen, Screen } from '../../shell/screen.ts'
import { typedText } from '../../shell/typed-text.ts'
import { UI } from '../../shell/ui.ts'
import { Chosen } from '../../shell/widgets/chosen.ts'
import type { ScrollState } from '../../shell/widgets/lists.ts'
import type { Hint } from '../../shell/widgets/marks.ts'
import { entryDay, entryName, entryText } from './book-entry.ts'
import { openVisitSign } from './menus.ts'

type Action = 'del' | 'block'

interface GuestEntries extends Screen {
  guestEntries: true
}

const ENTRY_ROWS = 7
const ROW_H = 44
const BOX = { x: 100, y: 62, w: 440, h: 372 }
const BUTTONS: readonly { action: Action; label: string; x: number }[] = [
  { action: 'del', label: 'Удалить', x: 250 },
  { action: 'block', label: 'Ч. список', x: 326 },
]

const HINTS: readonly Hint[] = [
  ['↑↓', 'Выбор'],
  ['Del', 'Удалить'],
  ['B', 'В чёрный список'],
  ['Esc', 'Назад'],
]

const idOf = ({ at, uid }: BookEntry): string => `${at} ${uid}`
const entries = (): readonly BookEntry[] => lumox.client?.book ?? []

export function openGuestEntries(ui: UI): OpenScreen<GuestEntries> {
  const scroll: ScrollState = {}
  const chosen = new Chosen()
  const act = (entry: BookEntry | undefined, action: Action): void => {
    if (!entry) return
    chosen.press(idOf(entry))
    if (!ui.sure(`${action} ${idOf(entry)}`)) return
    const { at, uid } = entry
    if (!netAsk(ui, 'bookDel', { at, uid })) return
    if (action === 'block') lumox.client?.send('block', { uid })
    ui.sfx('cancel')
  }

  const drawEntry = (c: Context, entry: BookEntry, y: number): void => {
    const [x, w] = [BOX.x + 14, BOX.w - 28 - (entries().length > ENTRY_ROWS ? 14 : 0)]
    const selected = chosen.has(idOf(entry))
    rect(c, selected ? 'rgba(242, 220, 154, 0.16)' : 'rgba(30, 38, 90, 0.45)', x, y, w, ROW_H - 4)
    if (selected) rect(c, C.brassHi, x, y, 2, ROW_H - 4)
    ui.hit(x, y, w, ROW_H - 4, () => {
      chosen.press(idOf(entry))
      ui.sfx('select')
    })
    typedText(ui, `${entryName(entry)} · ${entryDay(entry)}`, x + 10, y + 5, 230, { size: 11, bold: true, col: C.gold })
    typedText(ui, t(`«${entryText(entry)}»`, `“${entryText(entry)}”`), x + 10, y + 22, w - 20, { size: 11 })
    for (const { action, label, x: at } of BUTTONS) {
      const armed = screen.armed === `${action} ${idOf(entry)}`
      ui.button(x + at, y + 3, 72, 16, armed ? 'Точно?' : label, () => act(entry, action), { size: 9, active: armed })
    }
  }

  const screen = ui.push<GuestEntries>({
    guestEntries: true,
    name: 'guest entries',
    draw: (c) => {
      const list = entries()
      chosen.follow(list.map(idOf))
      const { x, y, w, h } = BOX
      ui.win(x, y, w, h, { title: 'Записи гостей', alpha: 1 })
      ui.closeBtn(x + w - 30, y - 8, () => ui.pop())
      if (!list.length) ui.text(t('Записей нет.', 'No entries.'), W / 2, y + h / 2 - 16, { align: 'center', col: C.sub })
      const top = ui.listTop(scroll, chosen.sel, list.length, ENTRY_ROWS)
      ui.wheelZone(x, y, w, h, (step) => {
        scroll.top = (scroll.top ?? 0) + step
      })
      list.slice(top, top + ENTRY_ROWS).forEach((entry, i) => {
        drawEntry(c, entry, y + 20 + i * ROW_H)
      })
      if (list.length > ENTRY_ROWS) {
        ui.scrollBar(x + w - 22, y + 20, ENTRY_ROWS * ROW_H - 4, scroll, list.length, ENTRY_ROWS)
      }
      ui.hints(HINTS, W / 2, y + h - 24, { align: 'center' })
    },
    key: (key, code) => {
      const list = entries()
      chosen.follow(list.map(idOf))
      if (code === 'Delete') act(list[chosen.sel], 'del')
      else if (code === 'KeyB') act(list[chosen.sel], 'block')
      else if (key === 'back') ui.pop()
      else ui.listNav(chosen, key, list.length)
    },
  })
  return screen
}

wrap(
  UI,
  'bookDoor',
  () =>
    function () {
      if (this.game?.guest) return { label: inLang('R: оставить запись'), open: () => openVisitSign(this) }
      return entries().length ? { label: inLang('R: записи гостей'), open: () => void openGuestEntries(this) } : undefined
    },
)
